/*
 * Paints cobbles, earth and raked sand as squares of 256 whose opposite edges fit together. Each
 * ground has the same colour above and below, as a gradient would show a step at the seam. Cobbles
 * and rake lines are counted out to fill the square, and Marks carries its spots over the edges.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Places;

/// <summary>What one walks on. Joints are hardly darker than the stones: figures have to stand out.</summary>
static class Paving
{
    public static readonly Surface Cobbles = new(256, 256, (canvas, area) =>
    {
        canvas.Ground(area, 0xb8b0b0, 0xb8b0b0);
        const int Rows = 10;
        var height = area.Height / Rows;
        for (var row = 0; row < Rows; row++)
        {
            var random = new Random(row);
            var count = 6 + row % 2;
            var width = area.Width / count;
            for (var i = -1; i <= count; i++)
            {
                // Stones -1 and count take the tone of the last and the first in the row, as they
                // are the same stones one width of the square away. The highest tone is 0xf7, so
                // no byte overflows.
                var tone = (byte)(0xc4 + new Random(row * 31 + (i + count) % count).Next(0x34));
                // Rows shift by 0, 11 or 22, less than the narrowest stone of 36.6, so one extra
                // on the left is enough.
                var stone = SKRect.Create(i * width + row % 3 * 11 + 2, row * height + 2, width - 4, height - 4);
                using var shape = Brush.Box(stone, 8);
                canvas.Fill(shape, new SKColor(tone, (byte)(tone - 4), (byte)(tone - 8)));
                canvas.Stroke(shape, 1.4f, new(0xff, 0xff, 0xff, 60));
            }
        }

        canvas.Marks(area, 0xd0c8c4, 260, 0.12f, new(14, 8), 46);
    });

    public static readonly Surface Earth = new(256, 256, (canvas, area) =>
    {
        canvas.Ground(area, 0xe4e0d8, 0xe4e0d8);
        // Three different counts also mean three different seeds, so the layers don't lie on the
        // same spots.
        canvas.Marks(area, 0xdcd6ce, 420, 0.16f, new(26, 10), 70);
        canvas.Marks(area, 0xccc4bc, 200, 0.2f, new(7, 3.5f), 110);
        canvas.Marks(area, 0xf0ece4, 90, 0.1f, new(5, 2.6f), 150);
    });

    /// <summary>Sand with the rake's lines in it.</summary>
    public static readonly Surface RakedSand = new(256, 256, (canvas, area) =>
    {
        canvas.Ground(area, 0xe4ddd0, 0xe4ddd0);
        canvas.Marks(area, 0xdcd4c8, 300, 0.12f, new(12, 5), 80);
        for (var i = 0; i < 16; i++)
        {
            // Sixteen lines at 16 fill the 256, so the spacing goes on across the seam. They run 8
            // past both sides, which keeps their round ends out of the picture.
            canvas.Line(-8, i * 16 + 8, 264, i * 16 + 8, 3, new(0xb4, 0xa8, 0x9c, 90));
            canvas.Line(-8, i * 16 + 11, 264, i * 16 + 11, 2, new(0xff, 0xfc, 0xf4, 110));
        }
    });
}
