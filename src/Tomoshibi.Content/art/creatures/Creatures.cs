using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>The things of the night, and companions who are no people.</summary>
static class Creatures
{
    const float Field = 400;

    /// <summary>In tall pictures from the lower edge up, so that nothing is cut off in the air.</summary>
    public static void Draw(SKCanvas canvas, SKRect area, Monster monster)
    {
        var isTall = area.Height > area.Width;
        var scale = Math.Min(area.Width, area.Height) / Field * (isTall ? 1.12f : 1);
        canvas.Save();
        canvas.ClipRect(area);
        canvas.Translate(area.MidX, isTall ? area.Bottom - area.Width / 2 - 20 * scale : area.MidY);
        canvas.Scale(scale);
        monster.Paint(canvas);
        canvas.Restore();
    }
}
