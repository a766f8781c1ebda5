using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Models;

/// <summary>
/// What is sewn onto cloth, in millimetres from the middle of the front, and down from the top. Both halves of a garment show the
/// same: what lies on the middle itself is painted by half.
/// </summary>
static class FabricDetails
{
    static readonly SKColor s_seam = new(0x20, 0x14, 0x38, 0xb0);

    /// <summary>A row of buttons down the front.</summary>
    public static void Buttons(this SKCanvas canvas, SKColor color, float from, float to, int count, float loop = 0)
    {
        for (var i = 0; i < count; i++)
        {
            var y = from + (to - from) * i / Math.Max(count - 1, 1);
            if (loop > 0)
            {
                using var cord = Brush.Path($"M0 {y} H{loop}");
                canvas.Stroke(cord, 9, s_seam);
                canvas.Stroke(cord, 6, color);
            }

            using var button = Brush.Circle(0, y, 7.5f);
            canvas.Stroke(button, 4, s_seam);
            canvas.Fill(button, color.Lighter(0.35f));
        }
    }

    /// <summary>A pale front, laced up crosswise.</summary>
    public static void Laces(this SKCanvas canvas, SKColor front, SKColor lace, float from, float to, float half = 24, int count = 4)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = front };
        canvas.DrawRect(-20, from, half + 20, to - from, paint);
        using var border = Brush.Path($"M{half} {from} V{to}");
        canvas.Stroke(border, 6, lace.Darker(0.25f));
        var step = (to - from) / count;
        for (var i = 0; i < count; i++)
        {
            var y = from + i * step;
            using var cross = Brush.Path($"M{half} {y + 2} L0 {y + step / 2} L{half} {y + step - 2}");
            canvas.Stroke(cross, 5.5f, lace);
        }
    }

    /// <summary>One sign, large.</summary>
    public static void Sew(this SKCanvas canvas, string sign, SKColor color, float x, float y, float size)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size / 10);
        using var shape = Brush.Path(sign);
        canvas.Fill(shape, color);
        canvas.Restore();
    }

    /// <summary>Signs all over the cloth, more of them towards its lower edge.</summary>
    public static void Strew(this SKCanvas canvas, string sign, SKColor color, float width, float from, float to, float size, int count)
    {
        for (var i = 0; i < count; i++)
        {
            // Steps of the golden section lie evenly, and in no rows.
            var place = (i + 0.5f) / count;
            canvas.Sew(sign, color, i * 0.618f % 1 * width, from + (to - from) * MathF.Sqrt(place), size * (0.75f + i % 3 * 0.2f));
        }
    }

    /// <summary>A pocket with a flap.</summary>
    public static void Pocket(this SKCanvas canvas, SKColor cloth, SKColor flap, float x, float y, float size)
    {
        using var bag = Brush.Box(SKRect.Create(x, y, size, size * 0.95f), size * 0.16f);
        canvas.Fill(bag, cloth.Lighter(0.08f));
        canvas.Stroke(bag, 4, s_seam);
        using var lid = Brush.Path($"M{x - 3} {y} h{size + 6} v{size * 0.3f} l{-size / 2 - 3} {size * 0.16f} l{-size / 2 - 3} {-size * 0.16f} Z");
        canvas.Fill(lid, flap);
        canvas.Stroke(lid, 3, s_seam);
        using var button = Brush.Circle(x + size / 2, y + size * 0.3f, 4.5f);
        canvas.Fill(button, Palette.BrassLight);
    }

    /// <summary>An apron with a pocket and a few sewn blossoms. It is painted, so that no skirt comes through it.</summary>
    public static void Apron(this SKCanvas canvas)
    {
        SKColor linen = new(0xf6, 0xec, 0xdc), shade = new(0xd8, 0xc4, 0xc8), thread = new(0xd0, 0x78, 0x70);
        using var apron = Brush.Path("M-20 -20 H102 C112 120 122 230 118 322 C80 346 30 352 -20 352 Z");
        canvas.Stroke(apron, 9, s_seam);
        canvas.Fill(apron, linen);
        using var folds = Brush.Path("M34 20 C38 140 40 240 38 340 M70 10 C78 120 84 230 84 336");
        canvas.Stroke(folds, 7, shade);
        using var pocket = Brush.Path("M-20 112 H46 V172 C44 186 20 190 -20 190 Z");
        canvas.Stroke(pocket, 6, shade.Darker(0.2f));
        canvas.Fill(pocket, linen.Lighter(0.4f));
        foreach (var x in (ReadOnlySpan<float>)[20, 56, 92]) canvas.Sew(Sign.Petals, thread, x, 312, 12);
    }
}
