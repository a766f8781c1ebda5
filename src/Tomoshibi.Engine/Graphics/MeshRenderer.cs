/*
 * Offers a mesh to cameras while it is shown: OnShown and OnHidden keep it in Camera.Drawables,
 * and Draw adds one item for each sub-mesh that has a material.
 */
namespace Tomoshibi.Engine;

/// <summary>Shows a mesh where its node stands, each sub-mesh in the material of the same place.</summary>
public sealed class MeshRenderer : Component, IDrawable
{
    public Mesh? Mesh;

    public Material[] Materials = [];

    void IDrawable.Draw(DrawList list, Camera camera)
    {
        if (!Mesh.Alive()) return;

        var start = 0;
        for (var i = 0; i < Mesh.SubMeshes.Count; i++)
        {
            var count = Mesh.SubMeshes[i].Length;
            if (i < Materials.Length)
            {
                list.Add(new DrawItem
                {
                    Geometry = Mesh,
                    Start = start,
                    Count = count,
                    Material = Materials[i],
                    World = Node.WorldMatrix,
                });
            }

            // Sub-meshes without a material count too, since Start is a place among the indices of
            // the whole mesh: after lengths 6 and 9 the third starts at 15.
            start += count;
        }
    }

    protected override void OnShown() => Camera.Drawables.Add(this);

    protected override void OnHidden() => Camera.Drawables.Remove(this);
}
