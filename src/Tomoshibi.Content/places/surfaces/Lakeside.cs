/*
 * Paints a pine bough, copper tiles and reeds. The bough and the reeds are many single strokes on
 * a transparent ground, placed by random numbers from a fixed seed, so their outline comes from
 * where strokes may start or end. The tiles fill their cell, with ribs and seams that run past its
 * edges.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Places;

/// <summary>What grows and floats by the water.</summary>
static class Lakeside
{
    /// <summary>One level bough of a pine: a cushion of needles.</summary>
    public static readonly Surface PineBough = new(116, 52, (canvas, area) =>
    {
        canvas.Clear(SKColors.Transparent);
        var random = new Random(3);
        // From dark to light: each later layer has fewer and shorter needles and ends higher up,
        // so the dark one stays visible below as shade.
        foreach (var (color, count, low, length) in new[] { (0x1c3840u, 240, 0.78f, 13f), (0x34605cu, 170, 0.62f, 10f), (0x6c9c84u, 90, 0.48f, 7f) })
        {
            for (var i = 0; i < count; i++)
            {
                var across = random.NextSingle() * 2 - 1;
                // The upper outline is an arch: 0.2 of the height in the middle, about 0.62 at the
                // ends, with a small wave on it.
                var top = 0.2f + 0.42f * across * across + 0.07f * MathF.Sin(across * 14);
                // Near the ends the arch can lie below the layer's limit, for the lightest about
                // 0.69 against 0.48. Max then keeps the needles on the outline rather than above
                // it.
                var (x, y) = (area.MidX + across * (area.Width / 2 - 9), area.Top + (top + Math.Max(low - top, 0) * random.NextSingle()) * area.Height);
                canvas.Line(x, y, x + (across + random.NextSingle() - 0.5f) * length * 0.6f, y - length * 0.7f, 1.8f, Strokes.Rgb(color));
            }
        }
    });

    /// <summary>Copper that has turned green, in long ribs.</summary>
    public static readonly Surface GreenTiles = new(116, 116, (canvas, area) =>
    {
        canvas.Ground(area, 0x5c9088, 0x44706c);
        canvas.Marks(area, 0x548480, 50, 0.25f, new(8, 30), 80);
        for (var i = 0; i < 8; i++)
        {
            var x = area.Left + i * area.Width / 8 + 6;
            canvas.Line(x, area.Top - 6, x, area.Bottom + 6, 4, Strokes.Rgb(0x7cb4a4));
            // A dark line close to the right of each light one makes the rib stand out.
            canvas.Line(x + 3.4f, area.Top - 6, x + 3.4f, area.Bottom + 6, 2.4f, new(0x1c, 0x38, 0x40, 190));
        }

        for (var y = 0; y < 3; y++) canvas.Line(area.Left - 6, area.Top + y * area.Height / 3, area.Right + 6, area.Top + y * area.Height / 3, 1.6f, new(0x1c, 0x38, 0x40, 130));
    });

    public static readonly Surface Reeds = new(116, 52, (canvas, area) =>
    {
        canvas.Clear(SKColors.Transparent);
        var random = new Random(11);
        for (var i = 0; i < 54; i++)
        {
            var x = area.Left + 5 + random.NextSingle() * (area.Width - 10);
            // Reeds get shorter towards the sides, by up to 53 * 0.2 = 10.6, so the clump is
            // rounded.
            var top = area.Top + 4 + random.NextSingle() * 26 + MathF.Abs(x - area.MidX) * 0.2f;
            canvas.Line(x, area.Bottom + 4, x + random.Next(-6, 7), top, 2.2f, Strokes.Rgb(i % 3 == 0 ? 0x7c9c80u : 0x3c5c58u));
        }
    });
}
