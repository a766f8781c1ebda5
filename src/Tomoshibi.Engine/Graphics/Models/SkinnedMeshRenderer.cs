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
    PosedMesh? _posedFromNear;

    Node Root => RootBone.OrNull() ?? Node;

    /// <summary>The mesh as the bones have it now; null without a mesh.</summary>
    internal PosedMesh? Pose() => Mesh.Alive() ? Pose(Mesh, ref _posed) : null;

    internal override void Draw(DrawList list, Camera? camera)
    {
        if (!Mesh.Alive()) return;

        var place = new Placement(Matrix4x4.Identity, Root.WorldMatrix, LocalBounds);
        if (LocalBounds != default && camera?.Sees(place.Center, place.Radius) == false) return;

        var mesh = ShapeFor(camera, Mesh, place);
        Add(list, mesh == Mesh ? Pose(mesh, ref _posed) : Pose(mesh, ref _posedFromNear), mesh, place);
    }

    PosedMesh Pose(Mesh mesh, ref PosedMesh? posed)
    {
        if (posed?.IsOf(mesh) != true) posed = new PosedMesh(mesh);
        posed.Follow(Bones, Node);
        return posed;
    }
}
