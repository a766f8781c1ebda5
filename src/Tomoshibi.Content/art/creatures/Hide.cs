using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>What the things of the night are made of, beside fur: round forms in the night's light, eyes that live, gleams and firelight.</summary>
static class Hide
{
    /// <summary>The night's own light, which everything catches at its upper right edge.</summary>
    public static readonly SKColor Moon = new(0xa8, 0xc0, 0xff);

    /// <summary>A round form: darker towards its edges, one hard shade on its far side, the night's rim on the other.</summary>
    /// <param name="round">How deep its edges fall off; 0 for what is flat.</param>
    public static void Body(this SKCanvas canvas, string outline, SKColor top, SKColor low, float line = 4, float round = 16, float rim = 4)
    {
        using var part = Brush.Path(outline);
        canvas.Body(part, top, low, line, round, rim);
    }

    /// <inheritdoc cref="Body(SKCanvas, string, SKColor, SKColor, float, float, float)"/>
    public static void Body(this SKCanvas canvas, SKPath part, SKColor top, SKColor low, float line = 4, float round = 16, float rim = 4)
    {
        var dark = ((Tone)low).Line;
        if (line > 0) canvas.Contour(part, line * 1.8f, ((Tone)Palette.Mix(low, top, 0.5f)).Line);
        canvas.Fill(part, Brush.Down(part.Bounds, top, low));
        if (round > 0)
        {
            canvas.InnerShadow(part, round, dark.WithAlpha(150));
            canvas.Shade(part, dark.WithAlpha(70), round * 0.8f);
        }

        if (rim > 0) canvas.FillBeyond(part, canvas.OnPicture(-rim, rim * 0.7f), Palette.Mix(top.Lighter(0.4f), Moon, 0.55f).WithAlpha(220));
    }

    /// <summary>The line round a form: thick in the shadow, and nearly gone on the side of the light.</summary>
    /// <param name="join">Round corners would make the tips of fur blunt.</param>
    public static void Contour(this SKCanvas canvas, SKPath part, float width, SKColor color, SKStrokeJoin join = SKStrokeJoin.Round)
    {
        // What is small needs a strong one; on what is large, it would be thicker than that of people.
        width *= 1 - 0.34f * Ink.Rise(0.6f, 1.2f, canvas.TotalMatrix.MapRadius(1));
        var away = canvas.OnPicture(-width * 0.2f, width * 0.16f);
        using var line = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeJoin = join, StrokeMiter = 5, Color = color };
        canvas.Save();
        canvas.Translate(away.X, away.Y);
        canvas.DrawPath(part, line);
        canvas.Restore();
    }

    /// <summary>Light that ends where the form ends.</summary>
    public static void Warm(this SKCanvas canvas, string outline, float x, float y, float radius, SKColor color, float strength = 0.7f)
    {
        using var part = Brush.Path(outline);
        canvas.Within(part, _ => canvas.Glow(x, y, radius, color, strength));
    }

    /// <summary>A soft mirror of the light on what is wet, polished or waxen.</summary>
    public static void Gleam(this SKCanvas canvas, string curve, float width, SKColor color, float blur = 0)
    {
        using var gleam = Ribbon.Along(curve, t => width * MathF.Sin(MathF.PI * (0.08f + 0.84f * t)));
        using var paint = new SKPaint { IsAntialias = true, Color = color, MaskFilter = blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) : null };
        canvas.DrawPath(gleam, paint);
    }

    public static void Dot(this SKCanvas canvas, float x, float y, float wide, float high, SKColor color)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = color };
        canvas.DrawOval(x, y, wide, high, paint);
    }

    /// <summary>Dark above and bright below, as if a fire stood before it, with two lights in it.</summary>
    /// <param name="gaze">Where it looks, in parts of its size.</param>
    /// <param name="lid">How far it is shut, and in whose colour.</param>
    /// <param name="slant">Of the lid, in degrees: positive falls to the right.</param>
    /// <param name="slit">How narrow the pupil is; 1 is round.</param>
    public static void Look(this SKCanvas canvas, float x, float y, float size, SKColor iris, SKPoint gaze = default, (float Shut, SKColor Color) lid = default, float slant = 0, float slit = 1, float glow = 0.5f)
    {
        if (glow > 0) canvas.Glow(x, y, size * 2.3f, iris, glow);
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size);
        using var socket = Brush.Circle(0, 0.02f, 1.14f);
        canvas.Fill(socket, iris.Darker(0.9f));
        using var ball = Brush.Circle(0, 0, 1);
        canvas.Fill(ball, SKShader.CreateLinearGradient(new(0, -1), new(0, 1), [iris.Darker(0.62f), iris, iris.Lighter(0.62f)], [0, 0.5f, 1], SKShaderTileMode.Clamp));
        canvas.Within(ball, _ =>
        {
            canvas.Glow(gaze.X * 0.5f, 0.75f, 0.8f, iris.Lighter(0.8f), 0.75f);
            using (var rays = new SKPaint { IsAntialias = true, StrokeWidth = 0.04f, Color = iris.Lighter(0.45f).WithAlpha(100) })
            {
                for (var i = 0; i < 18; i++)
                {
                    var (sin, cos) = MathF.SinCos(i * MathF.Tau / 18);
                    canvas.DrawLine(gaze.X + cos * 0.4f, gaze.Y + sin * 0.4f, gaze.X * 0.4f + cos * 0.86f, gaze.Y * 0.4f + sin * 0.86f, rays);
                }
            }

            canvas.Stroke(ball, 0.3f, iris.Darker(0.7f).WithAlpha(120), 0.08f);
            canvas.Dot(gaze.X, gaze.Y, 0.52f * slit, 0.56f, iris.Darker(0.9f));
            if (lid.Shut > 0)
            {
                canvas.Save();
                canvas.RotateDegrees(slant);
                using var cover = Brush.Path($"M-3 -3 H3 V{lid.Shut * 2 - 1.12f} Q0 {lid.Shut * 2 - 0.88f} -3 {lid.Shut * 2 - 1.12f} Z");
                canvas.Stroke(cover, 0.3f, iris.Darker(0.92f));
                canvas.Fill(cover, lid.Color);
                canvas.Restore();
            }
        });
        using var light = Brush.Circle(0.34f + gaze.X * 0.4f, Math.Max(-0.3f + gaze.Y * 0.4f, lid.Shut * 2 - 0.74f), 0.25f);
        using var second = Brush.Circle(-0.36f + gaze.X * 0.4f, 0.42f, 0.13f);
        canvas.Fill(light, SKColors.White);
        canvas.Fill(second, SKColors.White.WithAlpha(210));
        canvas.Restore();
    }

    /// <summary>Stains with ragged edges: rust, soot, moss, lichen.</summary>
    /// <param name="size">Of a stain, about.</param>
    /// <param name="share">How much of the form they cover, from 0 to 1.</param>
    public static void Stains(this SKCanvas canvas, string outline, int seed, float size, float share, SKColor color)
    {
        using var part = Brush.Path(outline);
        using var noise = SKShader.CreatePerlinNoiseFractalNoise(0.5f / size, 0.4f / size, 3, seed);
        // The noise's red tells where they are, its green how bright.
        var (red, green, blue) = (color.Red / 255f, color.Green / 255f, color.Blue / 255f);
        using var stains = SKColorFilter.CreateColorMatrix([0, red * 1.4f, 0, 0, red * 0.35f, 0, green * 1.6f, 0, 0, green * 0.2f, 0, blue * 1.6f, 0, 0, blue * 0.2f, 16, 0, 0, 0, -16 * (0.68f - 0.36f * share)]);
        using var colored = noise.WithColorFilter(stains);
        // Below zero the noise repeats itself like a mirror.
        using var moved = colored.WithLocalMatrix(SKMatrix.CreateTranslation(-900, -900));
        using var paint = new SKPaint { IsAntialias = true, Shader = moved };
        canvas.DrawPath(part, paint);
    }

    /// <summary>Iron that has stood in the rain.</summary>
    public static void Rust(this SKCanvas canvas, string outline, int seed)
    {
        canvas.Stains(outline, seed, 34, 0.5f, new(0x50, 0x2c, 0x30));
        canvas.Stains(outline, seed, 34, 0.36f, new(0x90, 0x50, 0x38));
    }

    /// <summary>A burning wick: the flame stands on (0, 0) and is 60 high.</summary>
    public static void Wick(this SKCanvas canvas, float x, float y, float size, SKColor? color = null, float lean = 0)
    {
        var fire = color ?? Palette.Flame;
        canvas.Glow(x, y - 26 * size, 110 * size, fire, 0.75f);
        canvas.Save();
        canvas.Place(x, y, lean, size);
        canvas.Stroke("M0 4 V-8", 4, new(0x30, 0x1c, 0x1c));
        canvas.Body("M0 2 C-17 2 -20 -14 -12 -28 C-6 -38 0 -46 3 -62 C10 -46 20 -32 18 -16 C16 -4 10 2 0 2 Z", fire, fire.Darker(0.12f), 0, 0, 0);
        canvas.Body("M0 0 C-9 0 -11 -11 -5 -20 C-1 -27 2 -32 3 -40 C7 -30 12 -20 10 -10 C9 -3 6 0 0 0 Z", SKColors.White, fire.Lighter(0.55f), 0, 0, 0);
        canvas.Restore();
    }
}
