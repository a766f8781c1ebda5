namespace Tomoshibi.Engine;

/// <summary>The bones that move a vertex, and how much each does.</summary>
public record struct BoneWeight(int Bone0, int Bone1, int Bone2, int Bone3, Vector4 Weights);

/// <summary>
/// A solid shape: an array for each kind of vertex data (all but positions may be missing) and triangles, three indices
/// each, in one list for each material. Front faces wind clockwise.
/// </summary>
public sealed class Mesh : Geometry
{
    [field: Saved]
    public Vector3[] Positions { get; set; } = [];

    [field: Saved]
    public Vector3[]? Normals { get; set; }

    /// <summary>Direction of the texture's x axis; w is the handedness.</summary>
    [field: Saved]
    public Vector4[]? Tangents { get; set; }

    [field: Saved]
    public Vector2[]? Uv0 { get; set; }

    [field: Saved]
    public Vector2[]? Uv1 { get; set; }

    [field: Saved]
    public Color[]? Colors { get; set; }

    [field: Saved]
    public BoneWeight[]? BoneWeights { get; set; }

    /// <summary>For each bone the matrix that takes the resting shape into the bone's space.</summary>
    [field: Saved]
    public Matrix4x4[] BindPoses { get; set; } = [];

    [field: Saved]
    public List<int[]> SubMeshes { get; } = [];

    public int VertexCount => Positions.Length;

    /// <summary>The box around all vertices.</summary>
    [field: Saved]
    public (Vector3 Min, Vector3 Max) Bounds { get; set; }

    public void RecalculateBounds()
    {
        if (Positions.Length == 0)
        {
            Bounds = default;
            return;
        }

        var (min, max) = (Positions[0], Positions[0]);
        foreach (var position in Positions)
        {
            min = Vector3.Min(min, position);
            max = Vector3.Max(max, position);
        }

        Bounds = (min, max);
    }
}
