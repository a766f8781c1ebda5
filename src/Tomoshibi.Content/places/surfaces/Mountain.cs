/*
 * Paints rock, snowy roofs, gate wood, distant peaks and flagstones. Most begin with a ground that
 * fills everything, add marks in near tones, and put hard lines or chamfered edges on top, so the
 * order of calls decides what stays visible. The peaks have a transparent ground instead. The
 * flagstones are laid so that their left and right ends fit together.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Places;

/// <summary>High up: rock, snow, and the red wood of the gates.</summary>
static class Mountain
{
    public static readonly Surface Rock = new(116, 116, (canvas, area) =>
    {
        canvas.Ground(area, 0x9498a4, 0x747888);
        canvas.Marks(area, 0x848896, 70, 0.3f, new(24, 30), 90);
        // Marks seeds its random numbers with the count. As both calls ask for 26, each light
        // streak starts where a dark one does and is shorter, 30 against 44, so the dark one looks
        // out below it. Another count in one of them would scatter the pairs.
        canvas.Marks(area, 0x545868, 26, 0.2f, new(3, 44), 150);
        canvas.Marks(area, 0xb4b8c0, 26, 0.2f, new(3, 30), 120);
    });

    /// <summary>Tiles under snow: only their rows show.</summary>
    public static readonly Surface SnowyRoof = new(116, 116, (canvas, area) =>
    {
        canvas.Ground(area, 0xf4f6fc, 0xd8e0f0);
        for (var i = 0; i < 7; i++) canvas.Line(area.Left + i * area.Width / 7 + 8, area.Top - 6, area.Left + i * area.Width / 7 + 8, area.Bottom + 6, 3.4f, new(0x98, 0xa8, 0xcc, 110));
        // These come after the rows, so that snow partly covers them.
        canvas.Marks(area, 0xe8eefa, 60, 0.12f, new(16, 20), 110);
    });

    public static readonly Surface RedWood = new(52, 116, (canvas, area) =>
    {
        canvas.Ground(area, 0xb4483c, 0x8c3434);
        canvas.Marks(area, 0xa04038, 60, 0.3f, new(2.4f, 50), 110);
        // The chamfer comes last, or the grain would run over the lit edges.
        canvas.Chamfer(area, 4);
    });

    /// <summary>One wing of a gate, with rows of brass.</summary>
    public static readonly Surface Door = new(116, 116, (canvas, area) =>
    {
        canvas.Ground(area, 0xa43c34, 0x7c2c30);
        canvas.Marks(area, 0x903834, 70, 0.28f, new(2.4f, 50), 110);
        // Six joints bound five boards of 23.2; the outer two lie on the edges.
        for (var i = 0; i <= 5; i++) canvas.Line(area.Left + area.Width * i / 5, area.Top - 6, area.Left + area.Width * i / 5, area.Bottom + 6, 2.4f, new(0x40, 0x14, 0x1c, 200));
        foreach (var y in new[] { 15f, 56f, 99f })
        {
            canvas.Block(area.Left - 6, area.Top + y - 6, 130, 12, Strokes.Rgb(0x94702c));
            // A thin bright strip on the band's upper edge gives it thickness, lit from above like
            // the chamfer.
            canvas.Block(area.Left - 6, area.Top + y - 6, 130, 2.4f, Strokes.Rgb(0xe8c468));
            for (var i = 0; i < 8; i++) canvas.Dot(area.Left + 8 + i * 14.4f, area.Top + y, 3.6f, 3.6f, Strokes.Rgb(0xf0d07c));
        }

        canvas.Chamfer(area, 3);
    });

    public static readonly Surface Peaks = new(244, 116, (canvas, area) =>
    {
        canvas.Clear(SKColors.Transparent);
        var random = new Random(9);
        foreach (var (count, low, color) in new[] { (5, 0.08f, 0x8ca4ccu), (6, 0.38f, 0x7c94c0u) })
        {
            for (var i = 0; i < count; i++)
            {
                // Half a peak is 0.9 of the spacing, so neighbours overlap and leave no gaps at
                // the foot: with five, 43.9 to each side at a spacing of 48.8. The second row
                // starts lower and hides the feet of the first.
                var (x, top, half) = (area.Left + (i + 0.5f) * area.Width / count, area.Top + (low + random.NextSingle() * 0.3f) * area.Height, area.Width / count * 0.9f);
                using var peak = Brush.Polygon(new(x, top), new(x + half, area.Bottom + 8), new(x - half, area.Bottom + 8));
                // The lit face shares the summit and the left foot with the peak, and its bent
                // right side forms the ridge.
                using var lit = Brush.Polygon(new(x, top), new(x + half * 0.12f, top + 24), new(x - half * 0.1f, top + 44), new(x - half * 0.3f, area.Bottom + 8), new(x - half, area.Bottom + 8));
                canvas.Fill(peak, Strokes.Rgb(color));
                canvas.Fill(lit, Strokes.Rgb(color).Lighter(0.3f));
            }
        }
    });

    /// <summary>Flagstones, worn by a thousand years of visitors.</summary>
    public static readonly Surface Flagstones = new(256, 256, (canvas, area) =>
    {
        canvas.Ground(area, 0xb0b0b8, 0xb0b0b8);
        for (var row = 0; row < 5; row++)
        {
            var count = 3 + row % 2;
            // One stone more on either side covers what the row's shift leaves open.
            for (var i = -1; i <= count; i++)
            {
                // The remainder gives a stone that leaves on one side the tone of the one that
                // comes in on the other: with three in a row, -1 becomes 2 and 3 becomes 0. Tones
                // end at 239, so adding 6 still fits a byte.
                var tone = (byte)(0xc0 + new Random(row * 17 + (i + count) % count).Next(0x30));
                var (width, height) = (area.Width / count, area.Height / 5);
                // Positions count from 0 and not from the area's corner, so they fit an area that
                // begins there. The shift is always less than one stone.
                using var stone = Brush.Box(SKRect.Create(i * width + row * 23 % width + 2, row * height + 2, width - 4, height - 4), 4);
                canvas.Fill(stone, new SKColor(tone, tone, (byte)(tone + 6)));
                canvas.Stroke(stone, 1.6f, new(0xff, 0xff, 0xff, 56));
            }
        }

        canvas.Marks(area, 0xd0d0d4, 200, 0.14f, new(22, 9), 50);
    });
}
