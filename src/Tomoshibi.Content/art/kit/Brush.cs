using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>
/// The strokes that all pictures share: lit surfaces, brass edges, paper, glows and soft shadows. Whole forms with their light are
/// made by <see cref="Ink"/> for people, <see cref="Hide"/> for creatures, <see cref="Matter"/> for things in icons, and
/// <see cref="Scenery"/> for places.
/// </summary>
static class Brush
{
    public static SKShader Down(SKRect area, params SKColor[] colors) =>
        SKShader.CreateLinearGradient(new(area.Left, area.Top), new(area.Left, area.Bottom), colors, SKShaderTileMode.Clamp);

    public static SKShader Across(SKRect area, params SKColor[] colors) =>
        SKShader.CreateLinearGradient(new(area.Left, area.Top), new(area.Right, area.Bottom), colors, SKShaderTileMode.Clamp);

    public static void Fill(this SKCanvas canvas, SKPath shape, SKShader shader, SKBlendMode mode = SKBlendMode.SrcOver)
    {
        using var paint = new SKPaint { IsAntialias = true, Shader = shader, BlendMode = mode };
        canvas.DrawPath(shape, paint);
    }

    public static void Fill(this SKCanvas canvas, SKPath shape, SKColor color, SKBlendMode mode = SKBlendMode.SrcOver)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = color, BlendMode = mode };
        canvas.DrawPath(shape, paint);
    }

    public static void Stroke(this SKCanvas canvas, SKPath shape, float width, SKColor color, float blur = 0)
    {
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = width,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
            Color = color,
            MaskFilter = blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) : null,
        };
        canvas.DrawPath(shape, paint);
    }

    /// <summary>A stroke with plain corners, for hundreds of outlines in one path: round ones would take too long.</summary>
    public static void Edge(this SKCanvas canvas, SKPath shapes, float width, SKColor color)
    {
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeMiter = 2, Color = color };
        canvas.DrawPath(shapes, paint);
    }

    /// <summary>Paints the night below everything. Soft edges leave it slightly transparent, which nobody sees, but only opaque pictures are stored small.</summary>
    public static void Ground(this SKCanvas canvas) => canvas.DrawColor(Palette.NightTop, SKBlendMode.DstOver);

    /// <summary>A metal band along an outline: dark rims, a bright back that catches the light from above left.</summary>
    public static void BrassEdge(this SKCanvas canvas, SKPath shape, float width)
    {
        var area = shape.Bounds;
        Stroke(canvas, shape, width + 1.2f, Palette.BrassDark.Darker(0.35f));
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeJoin = SKStrokeJoin.Round,
            StrokeWidth = width,
            Shader = SKShader.CreateLinearGradient(
                new(area.Left, area.Top), new(area.Right, area.Bottom),
                [Palette.BrassLight, Palette.Brass, Palette.BrassDark.Lighter(0.1f), Palette.Brass, Palette.BrassLight.Darker(0.08f), Palette.Brass],
                [0, 0.22f, 0.45f, 0.62f, 0.8f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawPath(shape, paint);
        Stroke(canvas, shape, width * 0.22f, Palette.BrassLight.WithAlpha(170));
    }

    /// <summary>Light that comes from inside the picture: adds up where glows meet.</summary>
    public static void Glow(this SKCanvas canvas, float x, float y, float radius, SKColor color, float strength = 1)
    {
        using var paint = new SKPaint
        {
            BlendMode = SKBlendMode.Screen,
            Shader = SKShader.CreateRadialGradient(
                new(x, y), radius,
                [color.WithAlpha((byte)(255 * strength)), color.WithAlpha((byte)(110 * strength)), color.WithAlpha((byte)(28 * strength)), color.WithAlpha(0)],
                [0, 0.25f, 0.6f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawCircle(x, y, radius, paint);
    }

    public static void Shadow(this SKCanvas canvas, SKPath shape, float blur, float down, byte alpha = 150)
    {
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Color = new(0x05, 0x07, 0x18, alpha),
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur),
        };
        canvas.Save();
        canvas.Translate(0, down);
        canvas.DrawPath(shape, paint);
        canvas.Restore();
    }

    /// <summary>A darker rim inside the shape, as if its edge stood above the surface.</summary>
    public static void InnerShadow(this SKCanvas canvas, SKPath shape, float blur, SKColor color)
    {
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        Stroke(canvas, shape, blur * 1.6f, color, blur * 0.7f);
        canvas.Restore();
    }

    /// <summary>A shape in the words of SVG: "M0 0 H10 V10 Z".</summary>
    /// <exception cref="FormatException">It can't be read. The message says which, as a painting has many.</exception>
    public static SKPath Path(string words) => SKPath.ParseSvgPathData(words) ?? throw new FormatException($"\"{words}\" is no shape.");

    public static SKPath Box(SKRect area, float radius)
    {
        using var builder = new SKPathBuilder();
        builder.AddRoundRect(new SKRoundRect(area, radius));
        return builder.Detach();
    }

    /// <summary>A panel outline whose corners curve inwards, like an old ticket or a lantern's frame.</summary>
    public static SKPath Ticket(SKRect area, float notch)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(area.Left + notch, area.Top);
        path.LineTo(area.Right - notch, area.Top);
        path.ArcTo(notch, notch, 0, SKPathArcSize.Small, SKPathDirection.CounterClockwise, area.Right, area.Top + notch);
        path.LineTo(area.Right, area.Bottom - notch);
        path.ArcTo(notch, notch, 0, SKPathArcSize.Small, SKPathDirection.CounterClockwise, area.Right - notch, area.Bottom);
        path.LineTo(area.Left + notch, area.Bottom);
        path.ArcTo(notch, notch, 0, SKPathArcSize.Small, SKPathDirection.CounterClockwise, area.Left, area.Bottom - notch);
        path.LineTo(area.Left, area.Top + notch);
        path.ArcTo(notch, notch, 0, SKPathArcSize.Small, SKPathDirection.CounterClockwise, area.Left + notch, area.Top);
        path.Close();
        return path.Detach();
    }

    public static SKPath Circle(float x, float y, float radius)
    {
        using var path = new SKPathBuilder();
        path.AddCircle(x, y, radius);
        return path.Detach();
    }

    /// <summary>One outline round parts that touch each other. Disposes the parts.</summary>
    public static SKPath Joined(IEnumerable<SKPath> parts)
    {
        var all = new SKPath();
        foreach (var part in parts)
        {
            all.Op(part, SKPathOp.Union, all);
            part.Dispose();
        }

        return all;
    }

    /// <summary>A lantern's flame, 96 by 144.</summary>
    public static SKPath Flame() =>
        Path("M60 3 C50 26 84 50 84 90 C84 122 66 140 44 140 C20 140 8 120 12 96 C15 76 32 70 30 44 C42 54 44 66 44 76 C56 60 58 34 60 3 Z");

    public static SKPath Polygon(params ReadOnlySpan<SKPoint> points)
    {
        using var path = new SKPathBuilder();
        path.AddPoly(points, true);
        return path.Detach();
    }

    public static SKPath Star(float x, float y, float outer, float inner, int points = 5)
    {
        var corners = new SKPoint[points * 2];
        for (var i = 0; i < corners.Length; i++)
        {
            var angle = MathF.PI * i / points - MathF.PI / 2;
            var radius = i % 2 == 0 ? outer : inner;
            corners[i] = new(x + MathF.Cos(angle) * radius, y + MathF.Sin(angle) * radius);
        }

        return Polygon(corners);
    }
}
