using SkiaSharp;

namespace Tomoshibi.Content;

/// <summary>A thing of the night, or one that has learned to walk. They have one face.</summary>
abstract class Monster(int series, string name) : Creature(series, name)
{
    const float Field = 400;

    /// <summary>Fills a field of 400 by 400 round its middle.</summary>
    public abstract void Paint(SKCanvas canvas);

    /// <summary>For pictures as small as a face.</summary>
    public virtual void PaintIcon(SKCanvas canvas) => Paint(canvas);

    /// <summary>In tall pictures from the lower edge up, so that nothing is cut off in the air.</summary>
    public void Paint(SKCanvas canvas, SKRect area, bool isIcon)
    {
        var isTall = area.Height > area.Width;
        var scale = Math.Min(area.Width, area.Height) / Field * (isTall ? 1.12f : 1);
        canvas.Save();
        canvas.ClipRect(area);
        canvas.Translate(area.MidX, isTall ? area.Bottom - area.Width / 2 - 20 * scale : area.MidY);
        canvas.Scale(scale);
        if (isIcon) PaintIcon(canvas);
        else Paint(canvas);
        canvas.Restore();
    }
}
