using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>The things of the night, and companions who are no people. Each fills a field of 400 by 400 round its middle.</summary>
static class Creatures
{
    const float Field = 400;

    /// <summary>By the series of the unit.</summary>
    public static IReadOnlyDictionary<int, Action<SKCanvas>> All { get; } = new Dictionary<int, Action<SKCanvas>>
    {
        [3000100] = SootMouse.Paint,
        [3000200] = ShadowWolf.Paint,
        [3000300] = NightMoth.Paint,
        [3000400] = InkGhost.Paint,
        [3000500] = RustyArmour.Paint,
        [3000600] = StoneLantern.Paint,
        [3000700] = HoodedCrow.Paint,
        [3000800] = LostFlame.Paint,
        [3000900] = CoinFrog.Paint,
        [3001000] = LightEater.Paint,
        [3001100] = GateCrow.Paint,
        [3010400] = Kiln.Paint,
        [9000000] = StrawFigure.Paint,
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
