using System.Globalization;

namespace Tomoshibi;

// Many surfaces in one draw: the colours of the vertices say which cell of a composite material each belongs to.
public static partial class MeshTool
{
    /// <summary>Materials with this name are the body's own; the number after it is their cell.</summary>
    const string CharacterBody = "CharacterBody";

    /// <summary>Those after the ninth share a cell that lies outside the picture.</summary>
    const int LastCell = 9;

    /// <summary>Packs the surfaces of the first materials into one; each further material keeps a surface of its own.</summary>
    /// <param name="compositeMaterialCount">How many are packed: one for each cell, in their order.</param>
    public static Mesh CopyMeshWithCompositeMaterial(Mesh src, IReadOnlyList<MaterialIndex> materiallist, int compositeMaterialCount)
    {
        var builder = VertexBuilder.Rebuild(src);
        var packed = VerticesOf(src, builder);
        var colors = builder.Pick(src.Colors) ?? White(packed);
        packed.Colors = colors;
        packed.SubMeshes.Add(Join(materiallist.Take(compositeMaterialCount).SelectMany(static (material, cell) =>
            material.submesh.Select(surface => (surface, (Color?)ColorOf(cell, surface.mask))))));
        foreach (var material in materiallist.Skip(compositeMaterialCount))
            packed.SubMeshes.Add(Join(material.submesh.Select(static surface => (surface, (Color?)null))));
        return packed;

        int[] Join(IEnumerable<(MaterialIndexSubmeshInfo Surface, Color? Color)> surfaces)
        {
            var all = new List<int>();
            foreach (var (surface, color) in surfaces)
            {
                var triangles = builder.dstSubmesh[surface.index];
                (surface.startindex, surface.indexcount) = (all.Count, triangles.Length);
                all.AddRange(triangles);
                if (color is { } own) Paint(colors, triangles, own);
            }

            return [.. all];
        }
    }

    /// <summary>Parts a figure into its body, whose materials are called "CharacterBody" with the number of their cell, and all the rest.</summary>
    /// <param name="remapmaterials">The rest's: the first are packed into one surface, the others keep their own.</param>
    /// <returns>The rest; and the body as one surface, unless there is none.</returns>
    public static (Mesh Others, Mesh? Body) CopyMeshWithCompositeMaterial_SeparateCharacterBody(
        Mesh src, IReadOnlyList<Material> srcmaterials, IReadOnlyList<Material> remapmaterials, int compositeMaterialCount)
    {
        var others = VertexBuilder.Rebuild(src, srcmaterials, mat_discontain: CharacterBody);
        var rest = VerticesOf(src, others);
        rest.Colors = new Color[rest.VertexCount];
        var surfaces = remapmaterials.Select(SurfaceOf).ToArray();
        for (var i = 0; i < compositeMaterialCount; i++) Paint(rest.Colors, surfaces[i], ColorOf(i, mask: 0));
        rest.SubMeshes.Add([.. surfaces.Take(compositeMaterialCount).SelectMany(static triangles => triangles)]);
        rest.SubMeshes.AddRange(surfaces.Skip(compositeMaterialCount));

        var own = VertexBuilder.Rebuild(src, srcmaterials, mat_contain: CharacterBody);
        if (own.dstSubmesh.Count == 0) return (rest, null);

        var body = VerticesOf(src, own);
        body.Colors = new Color[body.VertexCount];
        for (var i = 0; i < own.dstSubmesh.Count; i++)
            Paint(body.Colors, own.dstSubmesh[i], ColorOf(CellOf(srcmaterials[own.dstSubmeshRevMap[i]]), mask: 0));
        body.SubMeshes.Add([.. own.dstSubmesh.SelectMany(static triangles => triangles)]);
        return (rest, body);

        // An unknown material is taken for the first.
        int[] SurfaceOf(Material material) =>
            others.dstSubmesh.ElementAtOrDefault(Math.Max(0, others.dstSubmeshRevMap.FindIndex(surface => srcmaterials[surface] == material))) ?? [];
    }

    static int CellOf(Material body) =>
        int.TryParse(body.Name.AsSpan(CharacterBody.Length), NumberStyles.None, CultureInfo.InvariantCulture, out var cell) ? cell : 0;

    static Color ColorOf(int cell, float mask)
    {
        cell = Math.Min(cell, LastCell);
        return new(cell % 3 * 0.5f, cell / 3 * 0.5f, mask);
    }

    static Color[] White(Mesh mesh)
    {
        var colors = new Color[mesh.VertexCount];
        Array.Fill(colors, Color.White);
        return colors;
    }

    static void Paint(Color[] colors, int[] triangles, Color color)
    {
        foreach (var vertex in triangles) colors[vertex] = color;
    }

    /// <summary>All that the vertices carry but their colours. Two bones are enough for each.</summary>
    static Mesh VerticesOf(Mesh src, VertexBuilder builder) => new()
    {
        Name = src.Name,
        Positions = builder.Pick(src.Positions) ?? [],
        Normals = builder.Pick(src.Normals),
        Tangents = builder.Pick(src.Tangents),
        Uv0 = builder.Pick(src.Uv0),
        Uv1 = builder.Pick(src.Uv1),
        BoneWeights = builder.Pick(src.BoneWeights) is { } weights ? Array.ConvertAll(weights, ByTwoBones) : null,
        BindPoses = [.. src.BindPoses],
    };

    static BoneWeight ByTwoBones(BoneWeight weight)
    {
        var (first, second) = (weight.Weights.X, weight.Weights.Y);
        return weight with { Weights = first + second > 0 ? new(first / (first + second), second / (first + second), 0, 0) : Vector4.UnitX };
    }
}
