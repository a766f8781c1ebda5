using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>The things of the night, and companions who are no people. Each fills a field of 400 by 400 round its middle.</summary>
static partial class Creatures
{
    static readonly SKColor s_ember = new(0xff, 0x8c, 0x3c);
    static readonly SKColor s_cold = new(0x8c, 0xd8, 0xff);

    const float Field = 400;

    /// <summary>By the series of the unit.</summary>
    public static IReadOnlyDictionary<int, Action<SKCanvas>> All { get; } = new Dictionary<int, Action<SKCanvas>>
    {
        [3000100] = SootMouse,
        [3000200] = ShadowWolf,
        [3000300] = NightMoth,
        [3000400] = InkGhost,
        [3000500] = RustyArmour,
        [3000600] = StoneLantern,
        [3000700] = HoodedCrow,
        [3000800] = LostFlame,
        [3000900] = CoinFrog,
        [3001000] = LightEater,
        [3001100] = GateCrow,
        [3010400] = Kiln,
        [9000000] = StrawFigure,
    };

    /// <summary>In tall pictures from the lower edge up, so that nothing is cut off in the air.</summary>
    public static void Draw(SKCanvas canvas, SKRect area, int series)
    {
        var isTall = area.Height > area.Width;
        var scale = Math.Min(area.Width, area.Height) / Field * (isTall ? 1.12f : 1);
        canvas.Save();
        canvas.ClipRect(area);
        canvas.Translate(area.MidX, isTall ? area.Bottom - area.Width / 2 - 20 * scale : area.MidY);
        canvas.Scale(scale);
        All[series](canvas);
        canvas.Restore();
    }
}
