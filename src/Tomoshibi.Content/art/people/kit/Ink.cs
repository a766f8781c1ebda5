using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>The strokes that all painted people are made of: forms with a dark line, two hard tones and soft folds.</summary>
static class Ink
{
    /// <summary>How thick the line round a form is. Half of it lies outside of the form.</summary>
    public const float Line = 6;

    public static void Form(this SKCanvas canvas, string outline, Tone tone, float depth = 10, float line = Line)
    {
        using var form = Brush.Path(outline);
        canvas.Form(form, tone, depth, line);
    }

    /// <param name="depth">How broad the shaded side is: 5 for fingers, 10 for sleeves, 20 for chest and cape.</param>
    public static void Form(this SKCanvas canvas, SKPath form, Tone tone, float depth = 10, float line = Line)
    {
        if (line > 0) canvas.Stroke(form, line, tone.Line);
        canvas.Fill(form, Fall(form.Bounds, tone));
        if (depth > 0) canvas.Shade(form, tone.Shade, depth);
    }

    /// <summary>The side of a form that looks away from the light, with a hard edge.</summary>
    public static void Shade(this SKCanvas canvas, SKPath form, SKColor color, float depth)
    {
        canvas.FillBeyond(form, canvas.OnPicture(-depth, -depth * 0.75f), color);
    }

    /// <summary>The part of a form that the same form, moved, doesn't cover.</summary>
    public static void FillBeyond(this SKCanvas canvas, SKPath form, SKPoint move, SKColor color)
    {
        using var moved = new SKPath(form);
        moved.Transform(SKMatrix.CreateTranslation(move.X, move.Y));
        canvas.Save();
        canvas.ClipPath(form, antialias: true);
        canvas.ClipPath(moved, SKClipOperation.Difference, antialias: true);
        canvas.DrawColor(color, SKBlendMode.SrcATop);
        canvas.Restore();
    }

    /// <summary>A way on the picture in the units of what is painted now, so that turned and mirrored things have the same light.</summary>
    public static SKPoint OnPicture(this SKCanvas canvas, float x, float y)
    {
        var way = canvas.TotalMatrix.Invert().MapVector(x, y);
        var length = MathF.Sqrt(x * x + y * y) / way.Length;
        return new(way.X * length, way.Y * length);
    }

    /// <summary>Where it points, in degrees: 0 is right, 90 down.</summary>
    public static float Direction(this SKPoint way) => MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;

    /// <summary>What lies on a form and ends where it ends: seams, plates, patterns.</summary>
    public static void Within(this SKCanvas canvas, SKPath form, Action<SKCanvas> paint)
    {
        canvas.Save();
        canvas.ClipPath(form, antialias: true);
        paint(canvas);
        canvas.Restore();
    }

    /// <summary>A crease in cloth, broadest in its middle.</summary>
    public static void Fold(this SKCanvas canvas, string curve, float width, Tone cloth, float strength = 0.8f)
    {
        using var fold = Ribbon.Along(curve, t => width * MathF.Sin(MathF.PI * t));
        canvas.Fill(fold, cloth.Shade.WithAlpha((byte)(255 * strength)));
    }

    public static void Stroke(this SKCanvas canvas, string outline, float width, SKColor color)
    {
        using var line = Brush.Path(outline);
        canvas.Stroke(line, width, color);
    }

    /// <summary>Round things: stones, beads, buttons, knobs.</summary>
    public static void Ball(this SKCanvas canvas, float x, float y, float radius, Tone tone, float line = 4)
    {
        using var ball = Brush.Circle(x, y, radius);
        canvas.Form(ball, tone, radius * 0.4f, line);
        using var gleam = Brush.Circle(x - radius * 0.34f, y - radius * 0.36f, radius * 0.24f);
        canvas.Fill(gleam, SKColors.White.WithAlpha(220));
    }

    /// <summary>Moves on to a part that has units of its own: where its origin lies, how it is turned and how large it is.</summary>
    public static void Place(this SKCanvas canvas, float x, float y, float turn = 0, float size = 1)
    {
        canvas.Translate(x, y);
        canvas.RotateDegrees(turn);
        canvas.Scale(size);
    }

    public static void Place(this SKCanvas canvas, Place place) => canvas.Place(place.X, place.Y, place.Turn, place.Size);

    static SKShader Fall(SKRect area, Tone tone) => SKShader.CreateLinearGradient(
        new(area.Left, area.Top), new(area.MidX, area.Bottom),
        [tone.Color.Lighter(0.16f), tone.Color, Palette.Mix(tone.Color, tone.Shade, 0.33f)], [0, 0.45f, 1], SKShaderTileMode.Clamp);
}
