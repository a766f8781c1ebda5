namespace Tomoshibi.Content.Models;

/// <summary>The tail of ももか.</summary>
static class CatTail
{
    static readonly Vector3[] s_way =
        [new(0, 440, -100), new(30, 400, -215), new(96, 420, -290), new(150, 510, -310), new(150, 620, -290), new(120, 690, -280)];

    // In the middle, so that it fits mirrored figures as well.
    public static Strand Strand { get; } = Strand.Along("cat", "hips", Array.ConvertAll(s_way, point => point with { X = 0 })) with { Pace = 2.4f, Hold = 1 };

    public static void Build(Sculpture sculpture, Look hair) =>
        sculpture.Tube(6, 8, hair with { Follow = Follows.Chain(Strand.Bones), Surface = "cat", Soften = null }, s_way, [16, 17, 18, 19, 21, 4]);
}
