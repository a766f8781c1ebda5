/*
 * Builds the selector, whose capsule catches the ray of a tap, and the mark, a flat mesh that Ring
 * computes as a closed strip between an inner and an outer edge.
 */
namespace Tomoshibi;

/// <summary>What lies at the enemies' feet: the place to tap, and the ring of the chosen one.</summary>
static class TargetTemplates
{
    /// <summary>
    /// Must be a multiple of 4, or the tips in Ring aren't a quarter turn apart.
    /// </summary>
    const int Corners = 40;

    /// <summary>
    /// ChooseTarget looks for UnitSelect on the node of the collider it hit, so both must stay on
    /// one node.
    /// </summary>
    public static Node Selector() => Templates.Build(() => new Node("Selector")
    {
        Layer = LayerSettings.UI,
        Components = { new UnitSelect(), new CapsuleCollider { Center = new(0, 0.7f, 0), Radius = 0.6f, Height = 1.8f } },
    });

    public static Node Mark() => Templates.Build(() => new Node("Target")
    {
        Layer = LayerSettings.MapField,
        Components = { new MeshRenderer { Mesh = Ring(), Materials = [new Material(MapShaders.Card)] } },
    });

    /// <summary>A flat ring with four tips that point inwards.</summary>
    static Mesh Ring()
    {
        var (positions, colors, triangles) = (new List<Vector3>(), new List<Color>(), new List<int>());
        for (var i = 0; i <= Corners; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / Corners);
            var inner = i % (Corners / 4) == 0 ? 0.42f : 0.66f;
            positions.AddRange([new(cos * inner, 0.03f, sin * inner), new(cos * 0.78f, 0.03f, sin * 0.78f)]);
            colors.AddRange([new(1, 0.55f, 0.2f), new(1, 0.82f, 0.45f)]);
            // Corner i has vertex 2i inside and 2i + 1 outside, so i = 0 gives 0, 1, 2 and 2, 1,
            // 3. The last corner repeats the first to close the ring and has no next one to join.
            if (i < Corners) triangles.AddRange([i * 2, i * 2 + 1, i * 2 + 2, i * 2 + 2, i * 2 + 1, i * 2 + 3]);
        }

        var mesh = new Mesh { Positions = [.. positions], Colors = [.. colors], Uv0 = [.. Enumerable.Repeat(new Vector2(0.5f), positions.Count)] };
        mesh.SubMeshes.Add([.. triangles]);
        mesh.RecalculateBounds();
        return mesh;
    }
}
