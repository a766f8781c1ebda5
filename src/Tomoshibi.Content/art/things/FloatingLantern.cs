using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>Paper on a raft, with a wish on it. Nobody reads the wishes of others, so they are only strokes.</summary>
static class FloatingLantern
{
    static readonly SKColor s_wood = new(0xa4, 0x68, 0x44);
    static readonly SKColor s_ink = new(0x90, 0x38, 0x30, 0xb0);
    static readonly SKColor[] s_papers = [new(0xff, 0xe8, 0xb0), new(0xff, 0xd0, 0x90), new(0xff, 0xc0, 0xb0), new(0xff, 0xf0, 0xc8)];

    /// <param name="y">Of the water round it.</param>
    /// <param name="size">1 for one 45 high.</param>
    /// <param name="number">Gives it its paper, its lean and its wish.</param>
    public static void Paint(SKCanvas canvas, float x, float y, float size, int number)
    {
        FlatGlow(canvas, x, y + 4 * size, 74 * size, 0.34f, Palette.Flame, 0.6f);
        canvas.Glow(x, y - 18 * size, 62 * size, new(0xff, 0x98, 0x48), 0.55f);
        if (size < 0.14f)
        {
            // A light is all that one sees of it.
            Line(canvas, $"M{x} {y} v{-26 * size}", 20 * size, Palette.FlameHeart);
            return;
        }

        canvas.At(x, y, size, lantern =>
        {
            for (var i = 0; i < 9; i++)
            {
                var half = 17 - i * 1.5f + (i + number) % 3 * 4;
                Line(lantern, $"M{-half + number % 3} {7 + i * 5} H{half}", 2.6f, Palette.Mix(Palette.FlameHeart, Palette.FlameEdge, i / 9f).WithAlpha((byte)(210 - i * 22)));
            }

            lantern.RotateDegrees(number * 37 % 9 - 4);
            Shape(lantern, "M-27 -5 L-2 3 L27 -6 L24 0 L-1 9 L-24 1 Z", s_wood, s_wood.Darker(0.6f), 1.4f);
            var paper = s_papers[number % s_papers.Length];
            Shape(lantern, "M-17 -5 L-18 -41 L0 -35 L0 1 Z", paper, Palette.FlameHeart, 1.2f);
            Shape(lantern, "M0 1 V-35 L18 -42 L17 -6 Z", Palette.Mix(paper, Palette.FlameEdge, 0.35f), Palette.Flame, 1.2f);
            Shape(lantern, "M-18 -41 L0 -35 L18 -42 L1 -47 Z", SKColors.White, Palette.FlameHeart, 1.2f);
            lantern.Glow(-4, -12, 20, SKColors.White, 0.6f);
            if (size > 0.3f) Line(lantern, number % 2 == 0 ? "M-12 -31 l5 2 M-10 -33 v11 M-13 -24 l6 2 M-9 -18 v7" : "M-12 -32 l6 2 M-12 -27 l6 2 M-9 -30 v10 M-12 -17 q3 4 6 2", 1.5f, s_ink);
        });
    }
}
