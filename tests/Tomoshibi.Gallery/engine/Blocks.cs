/*
 * Makes coloured blocks from one shared unit cube, and slabs from any convex outline. MakeSlab
 * builds the top and then a wall for each edge through its local Add; there is no face underneath.
 */
namespace Tomoshibi.Gallery;

/// <summary>Clay blocks, from which scenes build their little worlds.</summary>
static class Blocks
{
    /// <summary>
    /// One unit wide and centred on the origin, so a block's scale is its size and its position is
    /// its middle.
    /// </summary>
    static readonly Mesh s_cube =
        MakeSlab(1, [new(-0.5f, 0.5f, -0.5f), new(-0.5f, 0.5f, 0.5f), new(0.5f, 0.5f, 0.5f), new(0.5f, 0.5f, -0.5f)]);

    public static Node Block(Color color, int layer, Vector3 position, Vector3 size) => new("Block")
    {
        Layer = layer,
        LocalPosition = position,
        LocalScale = size,
        Components = { Clay(s_cube, color) },
    };

    public static MeshRenderer Clay(Mesh mesh, Color color) => new() { Mesh = mesh, Materials = [new("Gallery/Clay") { Color = color }] };

    /// <summary>A slab with a top of that outline, clockwise from above, that goes straight down.</summary>
    public static Mesh MakeSlab(float depth, ReadOnlySpan<Vector3> top)
    {
        var (positions, normals, triangles) = (new List<Vector3>(), new List<Vector3>(), new List<int>());
        Add(top);
        for (var i = 0; i < top.Length; i++)
        {
            // Seen from outside, the next corner of a clockwise outline is on the left, which
            // keeps the wall clockwise too.
            var (left, right) = (top[(i + 1) % top.Length], top[i]);
            Add([left - new Vector3(0, depth, 0), left, right, right - new Vector3(0, depth, 0)]);
        }

        return new Mesh { Positions = [.. positions], Normals = [.. normals], SubMeshes = { triangles.ToArray() } };

        void Add(ReadOnlySpan<Vector3> face)
        {
            var normal = Vector3.Normalize(Vector3.Cross(face[1] - face[0], face[2] - face[0]));
            // A fan from the face's first corner. The indices must be taken before the corners are
            // added: with 4 positions already there, a square gives 4, 5, 6 and 4, 6, 7.
            for (var i = 2; i < face.Length; i++) triangles.AddRange([positions.Count, positions.Count + i - 1, positions.Count + i]);
            // Corners are repeated for each face, so edges stay sharp: the cube has 20, not 8.
            foreach (var corner in face)
            {
                positions.Add(corner);
                normals.Add(normal);
            }
        }
    }
}
