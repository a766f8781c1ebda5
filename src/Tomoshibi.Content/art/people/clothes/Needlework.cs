using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>What is sewn on cloth: trimmed hems, motifs in a row, seams, patterns. Folds are painted over it.</summary>
static class Needlework
{
    // Motifs, about 18 high; the hem runs from left to right below them.
    public const string Flame = "M1 -10 C2 -4 8 -1 6 5 C4 10 -5 10 -6 4 C-7 0 -3 0 -3 -4 C-1 -3 1 -5 1 -10 Z";
    public const string Diamond = "M0 -9 L5.5 0 L0 9 L-5.5 0 Z";
    public const string Star = "M0 -10 L2.6 -3 L10 -3 L4 1.6 L6.4 9 L0 4.6 L-6.4 9 L-4 1.6 L-10 -3 L-2.6 -3 Z";
    public const string Spark = "M0 -11 L2 -2 L9 0 L2 2 L0 11 L-2 2 L-9 0 L-2 -2 Z";
    public const string Crescent = "M3 -9 C-9 -8 -9 8 3 9 C-3 5 -3 -5 3 -9 Z";
    public const string Wave = "M-11 6 C-9 -7 5 -10 8 -1 C8 4 2 4 2 0 C-2 2 2 7 11 6 Z";
    public const string Petals = "M0 -3 C-6 -12 6 -12 0 -3 C9 -9 12 1 2 0 C10 6 3 12 0 3 C-3 12 -10 6 -2 0 C-12 1 -9 -9 0 -3 Z";
    public const string Leaf = "M-9 4 C-6 -7 4 -9 10 -6 C8 4 0 8 -9 4 Z";

    public static readonly SKColor LeatherThread = new(0xd8, 0xa4, 0x74, 0xc8);

    /// <summary>A band along an edge, with a thread near both of its own edges.</summary>
    public static void Hem(this SKCanvas canvas, string curve, float width, Tone band, SKColor thread)
    {
        canvas.Stroke(curve, width + 5, band.Line);
        canvas.Stroke(curve, width, band.Color);
        canvas.Stroke(curve, width * 0.72f, thread);
        canvas.Stroke(curve, width * 0.72f - 4, band.Color);
    }

    /// <summary>Motifs in a row.</summary>
    /// <param name="above">How far they stand from the curve.</param>
    public static void Sew(this SKCanvas canvas, string curve, string motif, float step, float size, SKColor color, float above = 0)
    {
        using var path = Brush.Path(curve);
        using var way = new SKPathMeasure(path);
        using var one = Brush.Path(motif);
        for (var at = step / 2; at < way.Length; at += step)
        {
            if (!way.GetPositionAndTangent(at, out var place, out var tangent)) break;
            canvas.Save();
            canvas.Place(place.X, place.Y, tangent.Direction(), size);
            canvas.Translate(0, -above / size);
            canvas.Fill(one, color);
            canvas.Restore();
        }
    }

    /// <summary>A seam, or the thread that quilts leather.</summary>
    public static void Stitch(this SKCanvas canvas, string curve, SKColor color, float width = 2.4f)
    {
        using var path = Brush.Path(curve);
        using var dashes = SKPathEffect.CreateDash([8, 6], 0);
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeCap = SKStrokeCap.Round, Color = color, PathEffect = dashes };
        canvas.DrawPath(path, paint);
    }

    /// <summary>A motif all over an area, every second row moved by half a step.</summary>
    public static void Pattern(this SKCanvas canvas, SKRect area, string motif, float step, float size, SKColor color)
    {
        using var one = Brush.Path(motif);
        var isOdd = false;
        for (var y = area.Top; y < area.Bottom; y += step * 0.8f, isOdd = !isOdd)
        {
            for (var x = area.Left + (isOdd ? step / 2 : 0); x < area.Right; x += step)
            {
                canvas.At(x, y, 0, size, _ => canvas.Fill(one, color));
            }
        }
    }

    /// <summary>A twisted cord.</summary>
    public static void Cord(this SKCanvas canvas, string curve, float width, Tone tone)
    {
        canvas.Stroke(curve, width + 4, tone.Line);
        canvas.Stroke(curve, width, tone.Color);
        using var path = Brush.Path(curve);
        using var turns = SKPathEffect.CreateDash([2.4f, width * 0.75f], 0);
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, Color = tone.Shade, PathEffect = turns };
        canvas.DrawPath(path, paint);
    }

    /// <summary>Hangs from (x, y).</summary>
    public static void Tassel(this SKCanvas canvas, float x, float y, float size, Tone tone, float turn = 0)
    {
        canvas.Save();
        canvas.Place(x, y, turn, size);
        canvas.Form("M-7 12 C-12 34 -14 50 -13 64 L-6 60 L0 66 L6 60 L13 64 C14 50 12 34 7 12 Z", tone, 5, 4);
        canvas.Stroke("M-3 20 L-5 56 M3 20 L4 58", 1.8f, tone.Shade);
        canvas.Form("M-8 0 H8 V14 H-8 Z", Tone.Brass, 4, 4);
        canvas.Restore();
    }
}
