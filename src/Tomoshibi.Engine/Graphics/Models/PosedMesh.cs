/*
 * Deforms a mesh on the processor: Follow turns the source's vertices into world-space positions,
 * normals and tangents. SkinnedMeshRenderer calls it at each draw, and a sum of move counts lets
 * it return early while nothing has moved. With bone weights each vertex gets a blend of bone
 * matrices from Mix; without them all follow one node. As the results are already in the world,
 * they are drawn with an identity matrix.
 */
namespace Tomoshibi.Engine;

/// <summary>What bones make of a mesh, in the world. Everything else is taken from the mesh itself.</summary>
sealed class PosedMesh(Mesh source) : Geometry
{
    readonly Matrix4x4[] _bones = new Matrix4x4[source.BindPoses.Length];
    /// <summary>
    /// The arrays are sized for this version of the mesh. Once it changes, IsOf fails and the
    /// renderer builds a new PosedMesh.
    /// </summary>
    readonly int _sourceVersion = source.Version;
    (Node?[]? Bones, long Moves) _pose;

    public Mesh Source => source;

    public Vector3[] Positions { get; } = new Vector3[source.VertexCount];

    public Vector3[]? Normals { get; } = source.Normals is null ? null : new Vector3[source.VertexCount];

    public Vector4[]? Tangents { get; } = source.Tangents is null ? null : new Vector4[source.VertexCount];

    /// <summary>Whether it shows that mesh as it is now.</summary>
    public bool IsOf(Mesh mesh) => mesh == source && mesh.Version == _sourceVersion;

    /// <summary>Moves the vertices, if anything has moved since the last time.</summary>
    /// <param name="bones">Where one is missing, <paramref name="other"/> takes its place.</param>
    public void Follow(Node?[] bones, Node other)
    {
        long moves = other.MoveCount;
        foreach (var bone in bones) moves += bone?.MoveCount ?? 0;
        // The first call always gets past this, as the remembered array is still null.
        if (_pose == (bones, moves)) return;

        _pose = (bones, moves);
        if (source.BoneWeights is not { } weights)
        {
            var place = other.WorldMatrix;
            for (var i = 0; i < Positions.Length; i++) Move(i, place);
            MarkChanged();
            return;
        }

        // The bind pose applies first, then the bone's world matrix. Bones that are null, dead or
        // past the end of the array fall back to the other node.
        for (var i = 0; i < _bones.Length; i++)
            _bones[i] = source.BindPoses[i] * ((i < bones.Length ? bones[i].OrNull() : null) ?? other).WorldMatrix;
        for (var i = 0; i < weights.Length; i++) Move(i, Mix(weights[i]));
        MarkChanged();
    }

    Matrix4x4 Mix(in BoneWeight weight)
    {
        var share = weight.Weights;
        if (share.X >= 1) return _bones[weight.Bone0];

        // Shares are not normalised, so they must add up to 1: 0.5 and 0.25 would draw the vertex
        // a quarter of the way to the world's origin.
        var mixed = _bones[weight.Bone0] * share.X;
        if (share.Y > 0) mixed += _bones[weight.Bone1] * share.Y;
        if (share.Z > 0) mixed += _bones[weight.Bone2] * share.Z;
        if (share.W > 0) mixed += _bones[weight.Bone3] * share.W;
        return mixed;
    }

    void Move(int vertex, in Matrix4x4 place)
    {
        Positions[vertex] = Vector3.Transform(source.Positions[vertex], place);
        if (Normals is not null) Normals[vertex] = Vector3.TransformNormal(source.Normals![vertex], place);
        if (Tangents is null) return;

        var tangent = source.Tangents![vertex];
        // Only the direction turns; W is carried over as it is.
        Tangents[vertex] = new(Vector3.TransformNormal(tangent.AsVector3(), place), tangent.W);
    }
}
