/*
 * Sorts the pieces that have a mesh into three groups when it is made. Join hands over their
 * meshes group by group, with the sizes of the first two groups, and Materials goes through the
 * groups in the same order. The two must stay in step, or parts of the joined mesh get the wrong
 * materials.
 */
namespace Tomoshibi;

/// <summary>
/// Costume pieces in the order in which they are joined. Those of one composite material are drawn in pairs, which halves
/// the draws of a dressed figure.
/// </summary>
sealed class Wardrobe
{
    readonly List<EquipMeshRoot> _composite;
    readonly List<EquipMeshRoot> _bumped;
    readonly List<EquipMeshRoot> _others;

    public Wardrobe(List<EquipMeshRoot> pieces)
    {
        // A piece without a renderer fails this pattern too, which is why the code below may use
        // both without asking.
        var shown = pieces.FindAll(static piece => piece.m_SkinnedMeshRenderer is { Mesh: not null });
        _composite = shown.FindAll(static piece => IsOfOne(piece, MatCapShaders.Composite));
        _bumped = shown.FindAll(static piece => IsOfOne(piece, MatCapShaders.CompositeBumped));
        // Pieces with several materials, with none, or with another shader.
        _others = [.. shown.Except(_composite).Except(_bumped)];
    }

    public IEnumerable<EquipMeshRoot> Pieces => [.. _composite, .. _bumped, .. _others];

    public Mesh Join() => MeshTool.CopyMeshWithCompositeMaterial_BindMesh(
        [.. Pieces.Select(static piece => piece.m_SkinnedMeshRenderer!.Mesh!)], _composite.Count, _bumped.Count);

    /// <summary>A material for each part of the joined mesh.</summary>
    public Material?[] Materials() =>
    [
        .. InPairs(_composite, MatCapShaders.TwoMeshes),
        .. InPairs(_bumped, MatCapShaders.TwoMeshesBumped),
        .. _others.SelectMany(static piece => OnePerPart(piece.m_SkinnedMeshRenderer!)),
    ];

    static bool IsOfOne(EquipMeshRoot piece, string shader) =>
        piece.m_SkinnedMeshRenderer!.Materials is [{ } material] && material.Shader.Name == shader;

    /// <summary>
    /// Five pieces give three materials: two made by Both, and the fifth piece's own, which Chunk
    /// leaves alone.
    /// </summary>
    static IEnumerable<Material> InPairs(List<EquipMeshRoot> pieces, string shader) =>
        pieces.ConvertAll(static piece => piece.m_SkinnedMeshRenderer!.Materials[0]!).Chunk(2)
            .Select(pair => pair is [var first, var second] ? Both(first, second, shader) : pair[0]);

    static Material Both(Material first, Material second, string shader)
    {
        var both = new Material(shader);
        foreach (var name in (ReadOnlySpan<string>)["_MainTex", "_BumpMap", "_MatCap"])
        {
            // A texture that a piece lacks stays unset in its place.
            if (first.GetTexture(name) is { } texture) both.SetTexture(name + "0", texture);
            if (second.GetTexture(name) is { } other) both.SetTexture(name + "1", other);
        }

        return both;
    }

    /// <summary>
    /// A part beyond the end of the material list gets null, so that the later ones keep their
    /// places.
    /// </summary>
    static IEnumerable<Material?> OnePerPart(SkinnedMeshRenderer renderer) =>
        renderer.Mesh!.SubMeshes.Select((_, i) => renderer.Materials.ElementAtOrDefault(i));
}
