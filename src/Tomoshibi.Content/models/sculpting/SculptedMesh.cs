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

    public static SculptedMesh From(Sculpture sculpture, Skeleton skeleton)
    {
        var triangles = sculpture.Triangles.OrderBy(triangle => triangle.Look.Material)
            .ThenBy(triangle => triangle.Look.Surface, StringComparer.Ordinal).ToArray();
        var used = triangles.SelectMany(triangle => (int[])[triangle.A, triangle.B, triangle.C]).Distinct().ToArray();
        var numbers = new int[sculpture.Vertices.Length];
        for (var i = 0; i < used.Length; i++) numbers[used[i]] = i;
        var vertices = Array.ConvertAll(used, vertex => sculpture.Vertices[vertex]);

        var pulls = Array.ConvertAll(vertices, vertex => Strongest(vertex.Look.Follow(vertex.Position)));
        string[] bones = [.. pulls.SelectMany(pull => pull).Select(pull => pull.Bone).Distinct().Order(StringComparer.Ordinal)];
        var mesh = new Mesh
        {
            Positions = Array.ConvertAll(vertices, vertex => vertex.Position / 1000),
            Normals = Array.ConvertAll(vertices, vertex => vertex.Normal),
            Tangents = Array.ConvertAll(vertices, vertex => new Vector4(vertex.Hull, vertex.Look.Outline)),
            Uv0 = Array.ConvertAll(vertices, vertex => vertex.Uv),
            Uv1 = Array.ConvertAll(vertices, vertex => new Vector2(Packed(vertex.Tint), 0)),
            Colors = Array.ConvertAll(vertices, vertex => ColorOf(vertex.Look.Sphere)),
            BoneWeights = Array.ConvertAll(pulls, pull => ToWeight(pull, bones)),
            BindPoses = Array.ConvertAll(bones, bone => Matrix4x4.CreateTranslation(-skeleton[bone].Position / 1000)),
        };
        foreach (var material in triangles.GroupBy(triangle => triangle.Look.Material))
            mesh.SubMeshes.Add([.. material.SelectMany(triangle => (int[])[numbers[triangle.A], numbers[triangle.B], numbers[triangle.C]])]);
        return new(mesh, bones, [.. RangesOf(triangles)]);
    }

    // The picture of the painted balls has three rows of three, and the mesh tells the ball by red and green.
    static Color ColorOf(Sphere sphere) => new((int)sphere % 3 * 0.5f, (int)sphere / 3 * 0.5f, 0);

    /// <summary>Three parts from 0 to 2 in one number: joining costumes takes over a vertex's colour for its own ends.</summary>
    static float Packed(Vector3 tint)
    {
        var part = Vector3.Clamp(tint * 127.5f + new Vector3(0.5f), default, new(255));
        return (int)part.X * 65536 + (int)part.Y * 256 + (int)part.Z;
    }

    static Pull[] Strongest(Pull[] pulls)
    {
        Pull[] kept = [.. pulls.Where(pull => pull.Share > 0.01f).OrderByDescending(pull => pull.Share).Take(BonesPerPoint)];
        var sum = kept.Sum(pull => pull.Share);
        return Array.ConvertAll(kept, pull => pull with { Share = pull.Share / sum });
    }

    static BoneWeight ToWeight(Pull[] pulls, string[] bones)
    {
        Span<int> numbers = stackalloc int[BonesPerPoint];
        var shares = Vector4.Zero;
        for (var i = 0; i < pulls.Length; i++)
        {
            numbers[i] = Array.IndexOf(bones, pulls[i].Bone);
            shares[i] = pulls[i].Share;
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
