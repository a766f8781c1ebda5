/*
 * Paints far rows of houses, hills, a town at its feast and folded paper, each on a transparent
 * ground so that only the shapes show on their sheet. The painters work from back to front, since
 * nearer things hide the feet of farther ones. Where chance decides, the random numbers start from
 * a fixed seed, so a picture comes out the same each time. Adding or removing a draw changes all
 * that is drawn after it.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Places;

/// <summary>What stands far behind a place, on sheets. Fog and night do the rest.</summary>
static class Distance
{
    /// <summary>Roofs behind roofs, with somebody up here and there.</summary>
    public static readonly Surface Roofs = new(244, 76, (canvas, area) =>
    {
        canvas.Clear(SKColors.Transparent);
        var random = new Random(8);
        for (var row = 0; row < 3; row++)
        {
            // Nearer rows have fewer and wider houses and start 18 lower: 244 / 9 = 27.1 for the
            // first row, 244 / 7 = 34.9 for the last.
            var (step, y) = (area.Width / (9 - row), area.Top + 14 + row * 18);
            var wall = Strokes.Rgb(0x5c5478).Darker(row * 0.12f);
            // Starting at -1 fills the gap that the row's shift of 0.4 or 0.8 of a step leaves on
            // the left.
            for (var i = -1; i < 9; i++)
            {
                var (x, top) = (area.Left + (i + row * 0.4f) * step, y + random.Next(9));
                canvas.Block(x + 3, top + 8, step - 5, 60, wall);
                using var roof = Brush.Polygon(new(x - 2, top + 11), new(x + step * 0.22f, top), new(x + step * 0.78f, top), new(x + step + 2, top + 11));
                canvas.Fill(roof, Strokes.Rgb(0x343858).Darker(row * 0.1f));
                // Two of three windows are lit. The draw happens for dark ones too, so each house
                // uses up three numbers.
                if (random.Next(3) > 0) canvas.Block(x + step * 0.3f, top + 14, 4.5f, 5, Strokes.Rgb(0xffc878));
                if (random.Next(3) > 0) canvas.Block(x + step * 0.6f, top + 14, 4.5f, 5, Strokes.Rgb(0xf0a850));
            }
        }
    });

    public static readonly Surface Hills = new(244, 76, (canvas, area) =>
    {
        canvas.Clear(SKColors.Transparent);
        for (var row = 0; row < 2; row++)
        {
            using var outline = new SKPathBuilder();
            outline.MoveTo(area.Left - 8, area.Bottom + 8);
            for (var x = -8; x <= 252; x += 4)
            {
                // The ends meet.
                var part = x / 244f * MathF.Tau;
                // Whole multiples of one turn (2, 5 and 13) give the same height at x = 0 and x =
                // 244; a fraction would break the seam. The sum stays between 0.09 and 0.91, so
                // the ridge never sinks below the cell's foot.
                var height = 0.5f + 0.22f * MathF.Sin(part * 2 + row * 2) + 0.14f * MathF.Sin(part * 5 + row) + 0.05f * MathF.Sin(part * 13);
                outline.LineTo(area.Left + x, area.Top + 8 + row * 16 + 44 * (1 - height));
            }

            outline.LineTo(area.Right + 8, area.Bottom + 8);
            outline.Close();
            using var hills = outline.Detach();
            canvas.Fill(hills, Strokes.Rgb(row == 0 ? 0x6c74a0u : 0x545c88u));
        }
    });

    /// <summary>A town on the evening of its feast: every window lit, lanterns on ropes, and fireworks.</summary>
    public static readonly Surface Feast = new(488, 76, (canvas, area) =>
    {
        canvas.Clear(SKColors.Transparent);
        using (var light = new SKPaint { Shader = Brush.Down(area, new(0x50, 0x30, 0x80, 0), new(0x50, 0x30, 0x80, 0x12), new(0x90, 0x40, 0x90, 0x78), new(0xff, 0x80, 0x58, 0xe0)) }) canvas.DrawPaint(light);
        foreach (var (x, y, size, color) in new[] { (64f, 26f, 20f, 0xff7cb4u), (104f, 15f, 11f, 0xffc850u), (286f, 20f, 16f, 0xffc850u), (420f, 24f, 13f, 0x7cc8ffu) })
            for (var i = 0; i < 32; i++)
            {
                // Two rings of 16 sparks at the same angles, the inner one at 0.55 of the reach.
                // At size 20 the outer strokes run from 14 to 20 and the inner ones from 7.7 to
                // 11.
                var ((sin, cos), reach) = (MathF.SinCos(i * MathF.Tau / 16), i < 16 ? 1 : 0.55f);
                canvas.Line(area.Left + x + cos * size * reach * 0.7f, area.Top + y + sin * size * reach * 0.7f, area.Left + x + cos * size * reach, area.Top + y + sin * size * reach, 1.3f, Strokes.Rgb(color));
            }

        var random = new Random(3);
        for (var i = 0; i < 20; i++)
        {
            // Twenty houses at 24.4 fill the 488 exactly. Their walls run on below the cell, so
            // differing heights leave no gap at the foot.
            var (x, top) = (area.Left + i * 24.4f + 2, area.Bottom - 22 - random.Next(16));
            canvas.Block(x, top + 6, 21, 60, Strokes.Rgb(0x6c2c3c));
            using var roof = Brush.Polygon(new(x - 4, top + 8), new(x + 5, top - 3), new(x + 16, top - 3), new(x + 25, top + 8));
            canvas.Fill(roof, Strokes.Rgb(0x30244c));
            // Two by two windows. In the lowest houses the second row starts at the cell's foot
            // and isn't seen.
            for (var window = 0; window < 4; window++) canvas.Block(x + 3 + window % 2 * 9, top + 11 + window / 2 * 11, 6, 8, Strokes.Rgb(0xffb43c));
        }

        // The rope swings once in 8 lanterns, so 40 of them make 5 whole waves and the ends meet.
        for (var i = 0; i < 40; i++) canvas.Dot(area.Left + 6 + i * 12.2f, area.Bottom - 43 + 4 * MathF.Sin(i * MathF.PI / 4), 2.4f, 3.2f, Strokes.Rgb(i % 3 == 0 ? 0xff7c50u : 0xffd070u));
    }) { Shines = true };

    /// <summary>Folded paper, as it hangs on ropes round what is holy.</summary>
    public static readonly Surface Paper = new(52, 52, (canvas, area) =>
    {
        canvas.Clear(SKColors.Transparent);
        var (x, y) = (area.Left + 8, area.Top);
        for (var i = 0; i < 4; i++)
        {
            // Each fold is 16 high but only 13 below the last, so they overlap by 3. It leans 4 to
            // the left while the next starts 6 to the right, which makes the zigzag.
            using var fold = Brush.Polygon(new(x + i * 6, y + i * 13 - 4), new(x + i * 6 + 18, y + i * 13 - 4), new(x + i * 6 + 14, y + i * 13 + 12), new(x + i * 6 - 4, y + i * 13 + 12));
            canvas.Fill(fold, Strokes.Rgb(i % 2 == 0 ? 0xfff8ecu : 0xdcd4d4u));
        }
    });
}
