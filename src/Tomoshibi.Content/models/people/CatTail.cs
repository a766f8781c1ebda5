namespace Tomoshibi.Content.Models;

/// <summary>The cat of the roofs has one.</summary>
static class CatTail
{
    static readonly Vector3[] s_way =
        [new(0, 440, -100), new(30, 400, -215), new(96, 420, -290), new(150, 510, -310), new(150, 620, -290), new(120, 690, -280)];

    public static Joint[] Joints { get; } =
        [.. Enumerable.Range(0, s_way.Length - 1).Select(i => new Joint($"cat{i + 1}", i == 0 ? "hips" : $"cat{i}", s_way[i]))];

    public static void Build(Sculpture sculpture, Look hair) =>
        sculpture.Tube(7, 9, hair with { Follow = Follows.Chain(Joints), Surface = "cat", Soften = null }, s_way, [16, 17, 18, 19, 21, 4]);
}
