using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>Stands for the game in task bars and lists of windows, where it is often only 32 pixels wide: few parts, all of them large.</summary>
static class WindowIcon
{
    public static Picture Picture { get; } = new("WindowIcon", 128, 128, 0, static (canvas, area) => Paint(canvas, area, Lantern)) { Scale = 1 };

    static void Lantern(SKCanvas canvas)
    {
        using var night = Brush.Box(new(-200, -200, 200, 200), 84);
        canvas.ClipPath(night, antialias: true);
        canvas.Fill(night, Brush.Down(night.Bounds, Palette.NightLow, Palette.Night, Palette.NightTop));
        canvas.Glow(0, 20, 250, Palette.Flame, 0.7f);
        canvas.Translate(0, 7);
        Line(canvas, "M-54 -112 C-54 -184 54 -184 54 -112", 20, Matter.Gold);
        Shape(canvas, "M-88 -70 H88 L100 122 H-100 Z", new(0x48, 0x14, 0x30), new(0x98, 0x30, 0x20), 0);
        canvas.Fire(0, 124, 196, Palette.Flame);
        Line(canvas, "M-88 -70 L-100 122 M88 -70 L100 122", 18, Matter.Gold);
        canvas.Metal("M-124 -64 C-108 -112 -60 -130 0 -130 C60 -130 108 -112 124 -64 Z M-124 116 H124 V156 H-124 Z", Matter.Gold, 6);
    }
}
