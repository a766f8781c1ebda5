using Tomoshibi.Engine;

namespace Tomoshibi.Content.Models;

/// <summary>Some triangles of one material that belong to one surface.</summary>
readonly record struct SurfaceRange(string Surface, int Material, int Start, int Count);

/// <summary>A finished sculpture as the engine draws it, in metres.</summary>
/// <param name="Bones">The names that the mesh's bone numbers mean.</param>
/// <param name="Surfaces">Every triangle is in one of them.</param>
sealed record SculptedMesh(Mesh Mesh, string[] Bones, SurfaceRange[] Surfaces)
{
    const int BonesPerPoint = 4;

    /// <summary>A mesh that follows the bones of a skeleton, all of them: what is worn over it may need others than it does.</summary>
    public static SculptedMesh Skinned(Sculpture sculpture, Skeleton skeleton)
    {
        var made = Rigid(sculpture, default, out var vertices);
        string[] bones = [.. skeleton.Joints.Select(joint => joint.Name)];
        made.Mesh.BoneWeights = Array.ConvertAll(vertices, vertex => ToWeight(vertex.Look.Follow!(vertex.Position), bones));
        made.Mesh.BindPoses = [.. skeleton.Joints.Select(joint => Matrix4x4.CreateTranslation(-joint.Position / 1000))];
        return made with { Bones = bones };
    }

    /// <summary>A mesh that hangs on a single bone.</summary>
    /// <param name="origin">Where that bone is.</param>
    public static SculptedMesh Rigid(Sculpture sculpture, Vector3 origin = default) => Rigid(sculpture, origin, out _);

    /// <summary>The triangles whose middle is in some place, of a shape whose surfaces don't matter.</summary>
    public SculptedMesh Where(Func<Vector3, bool> isKept)
    {
        var part = new Mesh
        {
            Positions = Mesh.Positions,
            Normals = Mesh.Normals,
            Tangents = Mesh.Tangents,
            Uv0 = Mesh.Uv0,
            Uv1 = Mesh.Uv1,
            Colors = Mesh.Colors,
            BoneWeights = Mesh.BoneWeights,
            BindPoses = Mesh.BindPoses,
        };
        foreach (var triangles in Mesh.SubMeshes)
            part.SubMeshes.Add([.. triangles.Chunk(3).Where(corners => isKept(Middle(corners))).SelectMany(corners => corners)]);
        return new(part, Bones, []);

        Vector3 Middle(int[] corners) => (Mesh.Positions[corners[0]] + Mesh.Positions[corners[1]] + Mesh.Positions[corners[2]]) / 3;
    }

    static SculptedMesh Rigid(Sculpture sculpture, Vector3 origin, out Sculpture.Vertex[] vertices)
    {
        var triangles = sculpture.Triangles.OrderBy(triangle => triangle.Look.Material)
            .ThenBy(triangle => triangle.Look.Surface, StringComparer.Ordinal).ToArray();
        var used = triangles.SelectMany(triangle => triangle.Corners).Distinct().ToArray();
        var numbers = new int[sculpture.Vertices.Length];
        for (var i = 0; i < used.Length; i++) numbers[used[i]] = i;
        vertices = Array.ConvertAll(used, vertex => sculpture.Vertices[vertex]);
        var mesh = new Mesh
        {
            Positions = Array.ConvertAll(vertices, vertex => (vertex.Position - origin) / 1000),
            Normals = Array.ConvertAll(vertices, vertex => vertex.Normal),
            Tangents = Array.ConvertAll(vertices, vertex => new Vector4(vertex.Hull, vertex.Look.Outline)),
            Uv0 = Array.ConvertAll(vertices, vertex => vertex.Uv),
            Uv1 = Array.ConvertAll(vertices, vertex => new Vector2(Packed(vertex.Tint), vertex.Look.IsAngular ? 1 : 0)),
            Colors = Array.ConvertAll(vertices, vertex => ColorOf(vertex.Look.Sphere)),
        };
        foreach (var material in triangles.GroupBy(triangle => triangle.Look.Material))
            mesh.SubMeshes.Add([.. material.SelectMany(triangle => triangle.Corners).Select(corner => numbers[corner])]);
        return new(mesh, [], [.. RangesOf(triangles)]);
    }

    // The picture of the painted balls has three rows of three, and the mesh tells the ball by red and green.
    static Color ColorOf(Sphere sphere) => new((int)sphere % 3 * 0.5f, (int)sphere / 3 * 0.5f, 0);

    /// <summary>A tint, whose parts go from 0 to 2, as one number: joining costumes needs the vertex colours for something else.</summary>
    static float Packed(Vector3 tint)
    {
        var part = Vector3.Clamp(tint * 127.5f + new Vector3(0.5f), default, new(255));
        return (int)part.X * 65536 + (int)part.Y * 256 + (int)part.Z;
    }

    static BoneWeight ToWeight(Pull[] pulls, string[] bones)
    {
        Pull[] kept = [.. pulls.Where(pull => pull.Share > 0.01f).OrderByDescending(pull => pull.Share).Take(BonesPerPoint)];
        var sum = kept.Sum(pull => pull.Share);
        Span<int> numbers = stackalloc int[BonesPerPoint];
        var shares = Vector4.Zero;
        for (var i = 0; i < kept.Length; i++)
        {
            numbers[i] = Array.IndexOf(bones, kept[i].Bone);
            shares[i] = kept[i].Share / sum;
        }

        return new(numbers[0], numbers[1], numbers[2], numbers[3], shares);
    }

    static IEnumerable<SurfaceRange> RangesOf(Sculpture.Triangle[] triangles)
    {
        foreach (var material in triangles.GroupBy(triangle => triangle.Look.Material))
        {
            var start = 0;
            foreach (var surface in material.GroupBy(triangle => triangle.Look.Surface))
            {
                var count = surface.Count() * 3;
                yield return new(surface.Key, material.Key, start, count);
                start += count;
            }
        }
    }
}
