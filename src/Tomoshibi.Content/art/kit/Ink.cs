using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>The strokes that all painted people are made of: round forms with a dark line, polished steel and soft folds.</summary>
static class Ink
{
    /// <summary>How thick the line round a form is. Half of it lies outside of the form.</summary>
    public const float Line = 6;

    // Night, from the ground and from what stands around.
    static readonly SKColor s_thrownBack = new(0x90, 0x8c, 0xe0);
    static readonly SKColor s_cast = new(0x1c, 0x10, 0x38, 0x80);

    public static void Form(this SKCanvas canvas, string outline, Tone tone, float depth = 10, float line = Line)
    {
        using var form = Brush.Path(outline);
        canvas.Form(form, tone, depth, line);
    }

    /// <param name="depth">How broad the shaded side is: 5 for fingers, 10 for sleeves, 20 for chest and cape.</param>
    public static void Form(this SKCanvas canvas, SKPath form, Tone tone, float depth = 10, float line = Line)
    {
        if (line > 0) canvas.Stroke(form, line, tone.Line);
        if (depth > 0) canvas.Model(form, tone, depth);
        else canvas.Fill(form, Fall(form.Bounds, tone));
    }

    /// <summary>Cloth that ends over something else: one sees how thick it is, and it throws a shadow on what is there.</summary>
    public static void Overhang(this SKCanvas canvas, SKPath form, Tone tone, float depth = 10, float line = Line)
    {
        var (fall, under) = (canvas.OnPicture(5, 12), canvas.OnPicture(0, 6));
        canvas.Save();
        canvas.Translate(fall.X, fall.Y);
        using (var shadow = new SKPaint { IsAntialias = true, Color = s_cast, BlendMode = SKBlendMode.SrcATop, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5) }) canvas.DrawPath(form, shadow);
        canvas.Translate(under.X - fall.X, under.Y - fall.Y);
        canvas.Form(form, Tone.Flat(Palette.Mix(tone.Shade, tone.Line, 0.3f)), 0, line);
        canvas.Restore();
        canvas.Form(form, tone, depth, line);
    }

    /// <summary>
    /// Makes a form round in three values: a dark side with light thrown back at its very edge, a middle one, and a soft light one
    /// towards the upper left.
    /// </summary>
    static void Model(this SKCanvas canvas, SKPath form, Tone tone, float depth)
    {
        var way = canvas.OnPicture(-depth, -depth * 0.75f);
        canvas.Fill(form, Palette.Mix(tone.Shade, s_thrownBack, 0.2f));
        canvas.Save();
        canvas.ClipPath(form, antialias: true);
        Lay(0.3f, depth * 0.16f, Brush.Down(form.Bounds, tone.Shade, Palette.Mix(tone.Shade, tone.Line, 0.22f)));
        Lay(1, depth * 0.14f, Fall(form.Bounds, tone));
        Lay(2.6f, depth * 0.9f, SKShader.CreateColor(tone.Lit.WithAlpha(130)));
        canvas.Restore();

        void Lay(float far, float blur, SKShader colors)
        {
            canvas.Save();
            canvas.Translate(way.X * far, way.Y * far);
            // On small things the blur can't be seen, but takes long.
            using var paint = new SKPaint { IsAntialias = true, Shader = colors, MaskFilter = blur > 1.3f ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) : null };
            canvas.DrawPath(form, paint);
            canvas.Restore();
        }
    }

    /// <summary>A form of polished metal, in which the sky, the dark ground and a lamp are seen as bands.</summary>
    public static void Steel(this SKCanvas canvas, SKPath form, Tone tone, float depth = 10, float line = Line)
    {
        canvas.Form(form, tone, depth, line);
        var (area, white, dark) = (form.Bounds, SKColors.White, tone.Line);
        canvas.Fill(form, SKShader.CreateLinearGradient(
            new(area.Left, area.Top), new(area.Left + area.Width * 0.7f, area.Bottom),
            [white.WithAlpha(0), white.WithAlpha(40), white.WithAlpha(165), white.WithAlpha(10), dark.WithAlpha(0), dark.WithAlpha(110), dark.WithAlpha(20), white.WithAlpha(70), white.WithAlpha(0)],
            [0.05f, 0.17f, 0.24f, 0.29f, 0.42f, 0.56f, 0.66f, 0.76f, 0.88f], SKShaderTileMode.Clamp));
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

    /// <summary>0 before one value, 1 after the other, and softly in between.</summary>
    public static float Rise(float from, float to, float value)
    {
        var part = Math.Clamp((value - from) / (to - from), 0, 1);
        return part * part * (3 - 2 * part);
    }

    /// <summary>One of many places on a disc of radius 1. They lie like the seeds of a sunflower: nowhere a gap, and no rows.</summary>
    public static SKPoint Seed(int number, int count, float turn)
    {
        var ((sin, cos), far) = (MathF.SinCos(number * 2.39996f + turn), MathF.Sqrt((number + 0.5f) / count));
        return new(far * cos, far * sin);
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

    /// <summary>A crease in cloth, broadest in its middle: a soft valley, its dark ground, and the ridge beside it that catches light.</summary>
    public static void Fold(this SKCanvas canvas, string curve, float width, Tone cloth, float strength = 0.8f)
    {
        using var path = Brush.Path(curve);
        var points = path.Points;
        canvas.Fold(points[0], points[1], points[2], points[3], t => width * MathF.Sin(MathF.PI * t), cloth, strength);
    }

    /// <param name="width">From the beginning (0) to the end (1).</param>
    public static void Fold(this SKCanvas canvas, SKPoint from, SKPoint leaving, SKPoint arriving, SKPoint to, Func<float, float> width, Tone cloth, float strength = 0.8f)
    {
        var most = Enumerable.Range(1, 9).Max(i => width(i / 10f));
        // It darkens what is there, so that bands and patterns fold with their cloth.
        var dark = new SKColor(Part(cloth.Shade.Red, cloth.Color.Red), Part(cloth.Shade.Green, cloth.Color.Green), Part(cloth.Shade.Blue, cloth.Color.Blue));
        using (var valley = Ribbon.Along(from, leaving, arriving, to, width)) Soft(valley, dark, strength, most * 0.1f, SKBlendMode.Multiply);
        // The ground lies at the side that looks away from the light, the ridge beyond the other.
        using (var ground = Beside(0.22f, 0.36f)) Soft(ground, dark, strength * 0.9f, most * 0.05f, SKBlendMode.Multiply);
        using (var ridge = Beside(-0.78f, 0.34f)) Soft(ridge, cloth.Color, strength * 0.36f, most * 0.1f, SKBlendMode.Screen);

        static byte Part(byte shade, byte color) => (byte)Math.Min(255, shade * 255 / Math.Max(color, (byte)1));

        SKPath Beside(float aside, float breadth)
        {
            var side = new SKPoint(most * aside * (to.Y < from.Y ? 1 : -1), 0);
            return Ribbon.Along(from - side, leaving - side, arriving - side, to - side, t => width(t) * breadth);
        }

        void Soft(SKPath area, SKColor color, float much, float blur, SKBlendMode mode)
        {
            using var paint = new SKPaint { IsAntialias = true, Color = color.WithAlpha((byte)(255 * Math.Min(much, 1))), BlendMode = mode, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) };
            canvas.DrawPath(area, paint);
        }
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

    public static void Place(this SKCanvas canvas, Placement place) => canvas.Place(place.X, place.Y, place.Turn, place.Size);

    /// <summary>Paints such a part, and comes back.</summary>
    public static void At(this SKCanvas canvas, float x, float y, float turn, float size, Action<SKCanvas> part) => canvas.At(new Placement(x, y, turn, size), part);

    public static void At(this SKCanvas canvas, Placement place, Action<SKCanvas> part)
    {
        canvas.Save();
        canvas.Place(place);
        part(canvas);
        canvas.Restore();
    }

    static SKShader Fall(SKRect area, Tone tone) => SKShader.CreateLinearGradient(
        new(area.Left, area.Top), new(area.MidX, area.Bottom),
        [Palette.Mix(tone.Color, tone.Lit, 0.7f), tone.Color, Palette.Mix(tone.Color, tone.Shade, 0.45f)], [0, 0.45f, 1], SKShaderTileMode.Clamp);
}
