using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>What lies behind people and things: night air with lantern light in it.</summary>
static class Backdrop
{
    /// <param name="glow">The colour of the light that the picture stands in.</param>
    public static void Night(SKCanvas canvas, SKRect area, SKColor glow)
    {
        using var paint = new SKPaint { Shader = Brush.Down(area, Palette.Mix(Palette.NightTop, glow, 0.42f), Palette.Mix(Palette.Night, glow, 0.72f)), IsDither = true };
        canvas.DrawRect(area, paint);
        canvas.Glow(area.MidX, area.Top + area.Height * 0.45f, area.Width * 0.62f, glow.Lighter(0.25f), 0.75f);
        Rays(canvas, area, glow);
        Lights(canvas, area);
    }

    /// <summary>Lies under stars that are shown without the picture they belong to: only an icon's lower edge is there.</summary>
    public static Picture StarPlate(string name) => new(name, 128, 128, 0, static (canvas, _) =>
    {
        using var plate = Brush.Box(new(3, 100, 125, 127), 8);
        canvas.Fill(plate, Brush.Down(plate.Bounds, Palette.NightTop, Palette.Night));
        canvas.BrassEdge(plate, 2);
    }) { Scale = 2 };

    static void Rays(SKCanvas canvas, SKRect area, SKColor glow)
    {
        var (x, y, reach) = (area.MidX, area.Top + area.Height * 0.45f, area.Width + area.Height);
        for (var i = 0; i < 12; i++)
        {
            var angle = MathF.Tau * i / 12 + 0.13f;
            using var ray = Brush.Polygon(
                new(x, y), new(x + MathF.Cos(angle) * reach, y + MathF.Sin(angle) * reach),
                new(x + MathF.Cos(angle + 0.2f) * reach, y + MathF.Sin(angle + 0.2f) * reach));
            canvas.Fill(ray, glow.Lighter(0.4f).WithAlpha(26), SKBlendMode.Screen);
        }
    }

    // Far lanterns, out of focus; the same ones in every picture of a size.
    static void Lights(SKCanvas canvas, SKRect area)
    {
        var random = new Random(11);
        for (var i = 0; i < 14; i++)
        {
            var (x, y) = (area.Left + random.NextSingle() * area.Width, area.Top + random.NextSingle() * area.Height);
            using var light = Brush.Circle(x, y, area.Width * (0.012f + 0.03f * random.NextSingle()));
            canvas.Fill(light, Palette.FlameHeart.WithAlpha((byte)random.Next(20, 70)), SKBlendMode.Screen);
        }
    }
}
