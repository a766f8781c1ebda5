namespace Tomoshibi.Engine;

/// <summary>Shows a mesh where its node stands.</summary>
public sealed class MeshRenderer : Renderer
{
    public Mesh? Mesh;

    internal override void Draw(DrawList list, Camera? camera)
    {
        if (!Mesh.Alive()) return;

        var place = new Placement(Node.WorldMatrix, Node.WorldMatrix, Mesh.Bounds);
        if (camera?.Sees(place.Center, place.Radius) != false) Add(list, Mesh, Mesh, place);
    }
}
