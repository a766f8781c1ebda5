using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>
/// What small landscapes for cards and pages are painted with. Each is drawn round the middle of a field of 400 by 400 and goes on
/// beyond it, so that it fits tall cards, square icons and wide pages.
/// </summary>
static class Scenery
{
    const float Field = 400;
    const float Reach = 600;

    /// <summary>Pixels a unit on cards, the largest pictures that show whole scenes.</summary>
    public const float Detail = 2.4f;

    // Dark gets darker, light gets brighter.
    static readonly SKColorFilter s_depth = SKColorFilter.CreateTable([.. Enumerable.Range(0, 256).Select(static value =>
    {
        var light = MathF.Pow(value / 255f, 1.1f);
        return (byte)(255 * (light + Ink.Rise(0, 1, light)) / 2);
    })]);

    public static void Paint(SKCanvas canvas, SKRect area, Action<SKCanvas> scene)
    {
        canvas.Save();
        canvas.ClipRect(area);
        canvas.Translate(area.MidX, area.MidY);
        canvas.Scale(Math.Min(area.Width, area.Height) / Field);
        scene(canvas);
        canvas.Restore();
    }

    /// <summary>Lets a place step back behind the people before it, while its fires, lamps and moons go on shining.</summary>
    public static void PaintBehind(SKCanvas canvas, SKRect area, Action<SKCanvas> scene)
    {
        using var depth = new SKPaint { ColorFilter = s_depth };
        canvas.SaveLayer(area, depth);
        Paint(canvas, area, scene);
        canvas.Restore();
    }

    /// <summary>Paints a part that has its own origin there, in another size.</summary>
    public static void At(this SKCanvas canvas, float x, float y, float scale, Action<SKCanvas> part)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(scale);
        part(canvas);
        canvas.Restore();
    }

    /// <summary>Many pages show the same scenes, and some take long to paint: such a one is painted once, and then repeated.</summary>
    public static Action<SKCanvas> Once(Action<SKCanvas> scene)
    {
        var picture = new Lazy<SKPicture>(() =>
        {
            using var recorder = new SKPictureRecorder();
            scene(recorder.BeginRecording(new(-Reach, -Reach, Reach, Reach)));
            return recorder.EndRecording();
        });
        return canvas =>
        {
            canvas.Save();
            // DarkEdges ends here, so what a scene paints beyond would be too bright.
            canvas.ClipRect(new(-Reach, -Reach, Reach, Reach));
            canvas.DrawPicture(picture.Value);
            canvas.Restore();
        };
    }

    /// <summary>For a part with filters, which would take long in each picture: in a scene that is painted once, it becomes an image.</summary>
    public static void Still(SKCanvas canvas, SKRect area, Action<SKCanvas> part)
    {
        using var bitmap = new SKBitmap((int)(area.Width * Detail), (int)(area.Height * Detail), SKColorType.Rgba8888, SKAlphaType.Premul);
        using (var still = new SKCanvas(bitmap))
        {
            still.Clear(SKColors.Transparent);
            still.Scale(Detail);
            still.Translate(-area.Left, -area.Top);
            part(still);
        }

        using var image = SKImage.FromBitmap(bitmap);
        canvas.DrawImage(image, area, new SKSamplingOptions(SKFilterMode.Linear));
    }

    /// <summary>Everything behind the rest, from the top down.</summary>
    public static void Sky(SKCanvas canvas, params SKColor[] colors)
    {
        using var paint = new SKPaint { Shader = Brush.Down(new(0, -280, 0, 240), colors), IsDither = true };
        canvas.DrawRect(-Reach, -Reach, Reach * 2, Reach * 2, paint);
    }

    public static void Stars(SKCanvas canvas, int seed, float lowest = 60)
    {
        var random = new Random(seed);
        for (var i = 0; i < 260; i++)
        {
            var (x, y) = ((random.NextSingle() - 0.5f) * Reach * 2, lowest - MathF.Sqrt(random.NextSingle()) * 360);
            var size = 0.5f + MathF.Pow(random.NextSingle(), 6) * 1.8f;
            using var star = Brush.Circle(x, y, size);
            canvas.Fill(star, Palette.Mix(new(0xc4, 0xd4, 0xff), Palette.FlameHeart, random.NextSingle()).WithAlpha((byte)random.Next(90, 255)));
            if (size > 1.5f) canvas.Glow(x, y, size * 6, SKColors.White, 0.5f);
        }
    }

    public static void Moon(SKCanvas canvas, float x, float y, float radius)
    {
        canvas.Glow(x, y, radius * 5, new(0x9f, 0xb4, 0xff), 0.42f);
        canvas.Glow(x, y, radius * 2, new(0xff, 0xf2, 0xd0), 0.5f);
        using var disc = Brush.Circle(x, y, radius);
        canvas.Fill(disc, SKShader.CreateRadialGradient(
            new(x - radius * 0.3f, y - radius * 0.3f), radius * 1.5f,
            [new(0xff, 0xfb, 0xea), new(0xf4, 0xe6, 0xc4), new(0xc8, 0xb8, 0xb0)], [0, 0.55f, 1], SKShaderTileMode.Clamp));
        canvas.Save();
        canvas.ClipPath(disc, antialias: true);
        var random = new Random(4);
        for (var i = 0; i < 16; i++)
        {
            var (angle, way) = (random.NextSingle() * MathF.Tau, random.NextSingle() * radius * 0.9f);
            using var sea = Brush.Circle(x + MathF.Cos(angle) * way, y + MathF.Sin(angle) * way, 6 + random.NextSingle() * 18);
            canvas.Stroke(sea, 9, new(0xb4, 0xa0, 0x98, 0x22), 5);
        }

        canvas.Restore();
    }

    /// <summary>A rolling line of ground with all below it.</summary>
    public static void Ground(SKCanvas canvas, float height, float swing, int seed, SKColor top, SKColor low)
    {
        var random = new Random(seed);
        var (phase, phase2) = (random.NextSingle() * 6, random.NextSingle() * 6);
        using var path = new SKPathBuilder();
        path.MoveTo(-Reach, Reach);
        for (var x = -Reach; x <= Reach; x += 8)
            path.LineTo(x, height + swing * (MathF.Sin(x / 110 + phase) + 0.4f * MathF.Sin(x / 37 + phase2)));
        path.LineTo(Reach, Reach);
        path.Close();
        using var ground = path.Detach();
        canvas.Fill(ground, Brush.Down(new(0, height - swing, 0, 260), top, low));
        canvas.Stroke(ground, 1.4f, top.Lighter(0.35f).WithAlpha(110));
    }

    /// <summary>A glow that lies flat: light on the ground, mist, or a cloud.</summary>
    public static void FlatGlow(SKCanvas canvas, float x, float y, float width, float flatness, SKColor color, float strength)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(1, flatness);
        canvas.Glow(0, 0, width, color, strength);
        canvas.Restore();
    }

    /// <summary>Under what stands on the ground: glows can't darken.</summary>
    public static void Shade(SKCanvas canvas, float x, float y, float half, SKColor dark)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(1, 0.25f);
        using (var paint = new SKPaint { Shader = SKShader.CreateRadialGradient(default, half, [dark.WithAlpha(210), dark.WithAlpha(150), dark.WithAlpha(0)], SKShaderTileMode.Clamp) })
            canvas.DrawCircle(0, 0, half, paint);
        canvas.Restore();
    }

    /// <summary>
    /// Makes the edge of a layer glow where it faces a light: the part that isn't covered by the same layer, moved away from the light.
    /// That one is soft, so the glow is broad on what is round, thin in hollows, and gone where the edge turns away.
    /// </summary>
    /// <param name="away">For each light, how far the layer is moved away from it.</param>
    public static SKPaint BurningEdge(SKColor light, params ReadOnlySpan<(float X, float Y)> away)
    {
        using var color = SKColorFilter.CreateBlendMode(light, SKBlendMode.SrcIn);
        using var glow = SKImageFilter.CreateColorFilter(color);
        using var clear = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 2.4f, -0.9f]);
        SKImageFilter? lit = null;
        foreach (var (x, y) in away)
        {
            var blur = MathF.Sqrt(x * x + y * y) * 0.5f;
            using var moved = SKImageFilter.CreateOffset(x, y);
            using var soft = SKImageFilter.CreateBlur(blur, blur, moved);
            using var free = SKImageFilter.CreateBlendMode(SKBlendMode.DstOut, glow, soft);
            using var edge = SKImageFilter.CreateColorFilter(clear, free);
            using var before = lit;
            lit = SKImageFilter.CreateBlendMode(SKBlendMode.SrcATop, before, edge);
        }

        using (lit) return new() { ImageFilter = lit };
    }

    /// <summary>The last stroke of a scene: its edges lead the eye to the middle.</summary>
    public static void DarkEdges(SKCanvas canvas, SKColor dark, float radius = 430)
    {
        using var paint = new SKPaint { Shader = SKShader.CreateRadialGradient(new(0, 0), radius, [dark.WithAlpha(0), dark.WithAlpha(0), dark.WithAlpha(185)], SKShaderTileMode.Clamp) };
        canvas.DrawRect(-Reach, -Reach, Reach * 2, Reach * 2, paint);
    }

    /// <summary>The farther from a scene's light, the darker and bluer all colours: this keeps snow and skin from turning grey.</summary>
    /// <param name="reach">How far to the side and down the night is complete.</param>
    public static void Nightfall(SKCanvas canvas, SKPoint light, SKSize reach, SKColor near, SKColor middle, SKColor far)
    {
        using var night = new SKPaint
        {
            BlendMode = SKBlendMode.Modulate,
            Shader = SKShader.CreateRadialGradient(
                new(0, 0), 1, [SKColors.White, near, middle, far], [0, 0.4f, 0.72f, 1], SKShaderTileMode.Clamp,
                SKMatrix.CreateScale(reach.Width, reach.Height).PostConcat(SKMatrix.CreateTranslation(light.X, light.Y))),
        };
        canvas.DrawRect(-Reach, -Reach, Reach * 2, Reach * 2, night);
    }

    /// <summary>A shape from an outline, lit from above, with a dark edge.</summary>
    public static void Shape(SKCanvas canvas, string outline, SKColor top, SKColor low, float edge = 2)
    {
        using var shape = Brush.Path(outline);
        canvas.Fill(shape, Brush.Down(shape.Bounds, top, low));
        if (edge > 0) canvas.Stroke(shape, edge, low.Darker(0.55f));
    }

    public static void Line(SKCanvas canvas, string outline, float width, SKColor color, float blur = 0)
    {
        using var line = Brush.Path(outline);
        canvas.Stroke(line, width, color, blur);
    }

    /// <summary>A thick line with a dark edge: a stick, a cord or a tail.</summary>
    public static void Rod(SKCanvas canvas, string outline, float width, SKColor color, SKColor edge)
    {
        Line(canvas, outline, width * 1.7f, edge);
        Line(canvas, outline, width, color);
    }

    /// <summary>A line of twisted strands.</summary>
    public static void Rope(SKCanvas canvas, string outline, float width, SKColor gaps, SKColor strands)
    {
        using var rope = Brush.Path(outline);
        canvas.Stroke(rope, width, gaps);
        using var strand = Brush.Polygon(new(-width * 0.6f, -width * 0.4f), new(-width * 0.2f, -width * 0.4f), new(width * 0.6f, width * 0.4f), new(width * 0.2f, width * 0.4f));
        using var twist = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, Color = strands, PathEffect = SKPathEffect.Create1DPath(strand, width * 0.9f, 0, SKPath1DPathEffectStyle.Rotate) };
        canvas.DrawPath(rope, twist);
    }
}
