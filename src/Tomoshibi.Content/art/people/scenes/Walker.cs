using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>One of the company, seen from behind against the valley's light: cloak, hood, and a lantern held ahead.</summary>
static class Walker
{
    public static void Draw(SKCanvas canvas, float x, float y, float size, bool lantern, bool staff)
    {
        var dark = new SKColor(0x0a, 0x0b, 0x1e);
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size);
        if (lantern)
        {
            canvas.Glow(26, -42, 120, Palette.Flame, 0.55f);
            canvas.Glow(26, -42, 34, Palette.FlameHeart, 0.9f);
        }

        using var cloak = Brush.Path("M-4 -74 C4 -76 9 -70 8 -62 C15 -56 17 -40 20 -6 C16 2 8 4 6 12 L2 12 L1 3 L-6 3 L-9 13 L-13 13 L-12 2 C-18 0 -20 -2 -21 -5 C-17 -34 -16 -54 -10 -62 C-12 -69 -9 -74 -4 -74 Z");
        canvas.Fill(cloak, Brush.Across(cloak.Bounds, dark, dark, lantern ? new(0x4e, 0x2c, 0x28) : new(0x1e, 0x1c, 0x3c)));
        canvas.Stroke(cloak, 1, lantern ? new(0xff, 0xb4, 0x68, 0xa0) : new(0x9a, 0x90, 0xd8, 0x50));
        using var arm = Brush.Path("M8 -52 C14 -52 20 -54 27 -55");
        canvas.Stroke(arm, 5, dark);
        if (staff)
        {
            using var pole = Brush.Path("M-22 14 L-18 -92");
            canvas.Stroke(pole, 2.4f, dark);
        }

        if (lantern) HandLantern(canvas, 27, -54);
        canvas.Restore();
    }

    static void HandLantern(SKCanvas canvas, float x, float y)
    {
        using var cage = Brush.Box(new(x - 5, y + 5, x + 5, y + 19), 3);
        canvas.Fill(cage, Brush.Down(cage.Bounds, Palette.FlameHeart, Palette.Flame, Palette.FlameEdge));
        canvas.Stroke(cage, 1.2f, Palette.BrassDark);
        using var handle = Brush.Path($"M{x} {y} L{x} {y + 5} M{x - 4} {y + 5} L{x + 4} {y + 5}");
        canvas.Stroke(handle, 1.4f, Palette.BrassDark);
    }
}
