namespace Tomoshibi.Engine;

/// <summary>Shows a mesh that follows bones. For now it shows the resting shape.</summary>
public sealed class SkinnedMeshRenderer : Renderer
{
    public Mesh? Mesh;

    /// <summary>The nodes that the mesh's bone numbers mean; a missing one is the renderer's own node.</summary>
    public Node?[] Bones = [];

    /// <summary>Carries <see cref="LocalBounds"/>; none is the renderer's own node.</summary>
    public Node? RootBone;

    /// <summary>A box that holds the shape in every pose, in the root bone's space.</summary>
    public (Vector3 Min, Vector3 Max) LocalBounds;

    private protected override void Draw(DrawList list, Camera camera)
    {
        if (Mesh.Alive()) Draw(list, Mesh, Node.WorldMatrix);
    }
}
