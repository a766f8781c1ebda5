namespace Tomoshibi.Engine;

/// <summary>
/// Shows a mesh that follows bones. The processor moves the vertices, once for all cameras that see them: so shaders
/// know nothing of bones, and there may be any number of them.
/// </summary>
public sealed class SkinnedMeshRenderer : Renderer
{
    public Mesh? Mesh;

    /// <summary>The nodes that the mesh's bone numbers mean; a missing one is the renderer's own node.</summary>
    public Node?[] Bones = [];

    /// <summary>Carries <see cref="LocalBounds"/>; none is the renderer's own node.</summary>
    public Node? RootBone;

    /// <summary>A box that holds the shape in every pose, in the root bone's space. Without one the shape is always drawn.</summary>
    public (Vector3 Min, Vector3 Max) LocalBounds;

    PosedMesh? _posed;
    (Node?[] Bones, long Moves, int Version) _pose;

    Node Root => RootBone.OrNull() ?? Node;

    /// <summary>The mesh as the bones have it now; null without a mesh.</summary>
    internal PosedMesh? Pose()
    {
        if (!Mesh.Alive()) return null;
        if (_posed?.Source != Mesh || _pose.Version != Mesh.Version) (_posed, _pose) = (new PosedMesh(Mesh), default);

        long moves = Node.MoveCount;
        foreach (var bone in Bones) moves += bone?.MoveCount ?? 0;
        if (_pose.Bones == Bones && _pose.Moves == moves) return _posed;

        _posed.Follow(Bones, Node);
        _pose = (Bones, moves, Mesh.Version);
        return _posed;
    }

    internal override void Draw(DrawList list, Camera? camera)
    {
        if (!Mesh.Alive()) return;

        var place = new Placement(Matrix4x4.Identity, Root.WorldMatrix, LocalBounds);
        if (LocalBounds == default || camera?.Sees(place.Center, place.Radius) != false) Add(list, Pose()!, Mesh, place);
    }
}
