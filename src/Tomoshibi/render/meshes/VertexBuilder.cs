namespace Tomoshibi;

/// <summary>Gives each surface of a mesh vertices of its own, whose colours can then name the surface: one that two surfaces share is doubled.</summary>
public sealed class VertexBuilder
{
    // For each new vertex the one of the source that it copies.
    readonly List<int> _sources = [];

    /// <summary>The triangles of the surfaces that were kept.</summary>
    public List<int[]> dstSubmesh { get; } = [];

    /// <summary>For each of them its number in the source.</summary>
    public List<int> dstSubmeshRevMap { get; } = [];

    /// <param name="srcmaterials">Those of the surfaces, when names choose among them.</param>
    /// <param name="mat_contain">Only surfaces whose material's name begins so are kept.</param>
    /// <param name="mat_discontain">Those whose material's name begins so are left out.</param>
    public static VertexBuilder Rebuild(
        Mesh src, IReadOnlyList<Material>? srcmaterials = null, string? mat_contain = null, string? mat_discontain = null)
    {
        var builder = new VertexBuilder();
        for (var surface = 0; surface < src.SubMeshes.Count; surface++)
            if (srcmaterials is null || IsWanted(srcmaterials[surface].Name)) builder.Add(surface, src.SubMeshes[surface]);
        return builder;

        bool IsWanted(string name) =>
            (mat_contain is null || name.StartsWith(mat_contain, StringComparison.Ordinal))
            && (mat_discontain is null || !name.StartsWith(mat_discontain, StringComparison.Ordinal));
    }

    /// <summary>The new vertices' part of an array of the source.</summary>
    public T[]? Pick<T>(T[]? all) => all is { Length: > 0 } ? [.. _sources.Select(vertex => all[vertex])] : null;

    void Add(int surface, int[] triangles)
    {
        var numbers = new Dictionary<int, int>();
        dstSubmeshRevMap.Add(surface);
        dstSubmesh.Add(Array.ConvertAll(triangles, vertex =>
        {
            if (numbers.TryGetValue(vertex, out var known)) return known;

            _sources.Add(vertex);
            return numbers[vertex] = _sources.Count - 1;
        }));
    }
}
