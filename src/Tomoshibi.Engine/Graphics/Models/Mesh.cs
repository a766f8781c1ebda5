namespace Tomoshibi.Engine;

/// <summary>The bones that move a vertex, and how much each does. Weights add up to 1.</summary>
public record struct BoneWeight(int Bone0, int Bone1, int Bone2, int Bone3, Vector4 Weights);

/// <summary>
/// A solid shape: an array for each kind of vertex data (all but positions may be missing) and triangles, three indices
/// each, in one list for each material. Front faces wind clockwise.
/// </summary>
public sealed class Mesh : Geometry, ICheckedAsset
{
    [Saved] Vector3[] _positions = [];
    [Saved] (Vector3 Min, Vector3 Max)? _bounds;

    public Vector3[] Positions
    {
        get => _positions;
        set => (_positions, _bounds) = (value, null);
    }

    [field: Saved]
    public Vector3[]? Normals { get; set; }

    /// <summary>Direction of the texture's x axis; w is the handedness.</summary>
    [field: Saved]
    public Vector4[]? Tangents { get; set; }

    [field: Saved]
    public Vector2[]? Uv0 { get; set; }

    [field: Saved]
    public Vector2[]? Uv1 { get; set; }

    /// <summary>Parts above 1 make a texture brighter than it is.</summary>
    [field: Saved]
    public Color[]? Colors { get; set; }

    [field: Saved]
    public BoneWeight[]? BoneWeights { get; set; }

    /// <summary>For each bone the matrix that takes the resting shape into the bone's space.</summary>
    [field: Saved]
    public Matrix4x4[] BindPoses { get; set; } = [];

    [field: Saved]
    public List<int[]> SubMeshes { get; } = [];

    /// <summary>
    /// The same shape with more triangles, which renderers show to cameras that are near. It has the same parts, and follows the same bones.
    /// </summary>
    public Mesh? FromNear { get; set; }

    public int VertexCount => Positions.Length;

    /// <summary>The box around all vertices, unless another one is set.</summary>
    public (Vector3 Min, Vector3 Max) Bounds
    {
        get => _bounds ??= Measure();
        set => _bounds = value;
    }

    public override void MarkChanged()
    {
        base.MarkChanged();
        RecalculateBounds();
    }

    /// <summary>Forgets a box that was set.</summary>
    public void RecalculateBounds() => _bounds = null;

    // Without this check, drawing in software could read memory beyond the vertices. A null where none may be throws here, too.
    void ICheckedAsset.Check()
    {
        Fits(Normals);
        Fits(Tangents);
        Fits(Uv0);
        Fits(Uv1);
        Fits(Colors);
        Fits(BoneWeights);
        ICheckedAsset.DemandFinite<Vector3>(Positions);
        ICheckedAsset.DemandFinite<Vector3>(Normals);
        ICheckedAsset.DemandFinite<Vector4>(Tangents);
        ICheckedAsset.DemandFinite<Vector2>(Uv0);
        ICheckedAsset.DemandFinite<Vector2>(Uv1);
        ICheckedAsset.DemandFinite<Color>(Colors);
        ICheckedAsset.DemandFinite<Matrix4x4>(BindPoses);
        ICheckedAsset.DemandFinite<(Vector3, Vector3)>([Bounds]);

        foreach (var triangles in SubMeshes)
        {
            ICheckedAsset.Demand(triangles.Length % 3 == 0, "Triangles without three corners.");
            foreach (var index in triangles) ICheckedAsset.Demand((uint)index < (uint)VertexCount, "A corner that is missing.");
        }

        foreach (var (bone0, bone1, bone2, bone3, weights) in BoneWeights ?? [])
        {
            foreach (var bone in (ReadOnlySpan<int>)[bone0, bone1, bone2, bone3])
                ICheckedAsset.Demand((uint)bone < (uint)BindPoses.Length, "A bone that is missing.");
            ICheckedAsset.DemandFinite<Vector4>([weights]);
        }

        void Fits(Array? data) =>
            ICheckedAsset.Demand(data is null || data.Length == VertexCount, "Vertex data for another number of vertices.");
    }

    (Vector3 Min, Vector3 Max) Measure()
    {
        if (Positions.Length == 0) return default;

        var (min, max) = (Positions[0], Positions[0]);
        foreach (var position in Positions) (min, max) = (Vector3.Min(min, position), Vector3.Max(max, position));
        return (min, max);
    }
}
