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
        Rays(canvas, area, glow.Lighter(0.4f).WithAlpha(52));
        Lights(canvas, area);
    }

    /// <summary>Behind things: calm, so that the smallest ones are recognised.</summary>
    public static void Plate(SKCanvas canvas, SKRect area, SKColor air)
    {
        using (var paint = new SKPaint { Shader = Brush.Down(area, air, air.Shaded(0.72f)), IsDither = true }) canvas.DrawRect(area, paint);
        canvas.Glow(area.MidX, area.MidY, area.Width * 0.52f, air.Lighter(0.5f), 0.5f);
    }

    /// <summary>Rays behind people, and behind what is rare.</summary>
    public static void Rays(SKCanvas canvas, SKRect area, SKColor light)
    {
        var middle = new SKPoint(area.MidX, area.Top + area.Height * 0.45f);
        using var rays = new SKPathBuilder();
        for (var i = 0; i < 12; i++)
        {
            var angle = MathF.Tau * i / 12 + 0.13f;
            rays.AddPoly([middle, On(angle), On(angle + 0.22f)], true);
        }

        using var all = rays.Detach();
        canvas.Save();
        canvas.ClipRect(area);
        canvas.Fill(all, SKShader.CreateRadialGradient(middle, area.Height * 0.8f, [light, light.WithAlpha(0)], SKShaderTileMode.Clamp), SKBlendMode.Screen);
        canvas.Restore();

        SKPoint On(float angle) => new(middle.X + MathF.Cos(angle) * area.Height, middle.Y + MathF.Sin(angle) * area.Height);
    }

    /// <summary>Lies under stars that are shown without the picture they belong to: only an icon's lower edge is there.</summary>
    public static Picture StarPlate(string name) => new(name, 128, 128, 0, static (canvas, _) =>
    {
        using var plate = Brush.Box(new(3, 100, 125, 127), 8);
        canvas.Fill(plate, Brush.Down(plate.Bounds, Palette.NightTop, Palette.Night));
        canvas.BrassEdge(plate, 2);
    }) { Scale = 2 };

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
