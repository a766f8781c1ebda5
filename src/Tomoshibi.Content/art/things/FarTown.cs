/*
 * Draws one distant house as a wall, a roof and a row of lit windows, with its measures and its
 * lights taken from the caller's random numbers, so the same seed and order of calls give the same
 * town.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A town that is so far away that one sees little more of it than its windows.</summary>
static class FarTown
{
    public static void House(SKCanvas canvas, Random random, float x, float y, float size)
    {
        // Width is 16 to 29 and height 12 to 23, times the size.
        var (w, h) = ((16 + random.Next(14)) * size, (12 + random.Next(12)) * size);
        using var wall = Brush.Box(new(x, y - h, x + w, y + 4), 0);
        using var roof = Brush.Polygon(new(x - 4 * size, y - h), new(x + w * 0.3f, y - h - 9 * size), new(x + w * 0.7f, y - h - 9 * size), new(x + w + 4 * size, y - h));
        canvas.Fill(wall, new SKColor(0x24, 0x22, 0x48));
        canvas.Fill(roof, Brush.Down(roof.Bounds, new(0x3c, 0x40, 0x7c), new(0x1a, 0x1c, 0x40)));
        // At size 1 a house 20 wide has places at 3, 9 and 15.
        for (var wx = x + 3 * size; wx < x + w - 3 * size; wx += 6 * size)
        {
            // About one window in four stays dark.
            if (random.Next(4) == 0) continue;

            using var window = Brush.Box(new(wx, y - h + 4 * size, wx + 3.2f * size, y - h + 8.5f * size), 0.5f);
            canvas.Fill(window, Palette.Mix(Palette.Flame, Palette.FlameHeart, random.NextSingle()));
            canvas.Glow(wx + 1.6f * size, y - h + 6 * size, 11 * size, Palette.Flame, 0.4f);
        }
    }
}
