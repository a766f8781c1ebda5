using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>What is somebody's own on the band that their skill opens with.</summary>
/// <param name="Drift">The shape of what drifts over it.</param>
sealed record BandSign(Action<SKCanvas, SKPaint> Pattern, string Drift)
{
    /// <summary>The room for the skill's name, where it isn't the usual one.</summary>
    public float? NameWidth { get; init; }
}

/// <summary>What somebody's skill opens with: a wedge of their colour, from the night at the name to the light behind their head.</summary>
static class SkillBands
{
    // Pixels a unit: all is soft but the thin pattern.
    const float Scale = 0.75f;

    static readonly SKColor s_night = new(0x14, 0x0c, 0x34);

    public static SkillBandLook Of(Comrade who)
    {
        var (person, band) = (who.InBattle, who.Band);
        using var ground = Paint(person.Light, person.Band, band.Pattern);
        var look = new SkillBandLook { Ground = SplitPicture.Split(ground).Colors, Light = ToColor(person.Light), Band = ToColor(person.Band), Drift = band.Drift };
        if (band.NameWidth is { } width) look.NameWidth = width;
        return look;
    }

    static SKBitmap Paint(SKColor light, SKColor band, Action<SKCanvas, SKPaint> pattern)
    {
        var area = BandShape.Ground;
        var bitmap = new SKBitmap((int)(area.Width * Scale), (int)(area.Height * Scale), SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        canvas.Scale(Scale);
        canvas.Translate(-area.X, -area.Y);
        PaintColours(canvas, light, band);
        PaintPattern(canvas, light, pattern);
        PaintHeart(canvas, light);
        return bitmap;
    }

    static void PaintColours(SKCanvas canvas, SKColor light, SKColor band)
    {
        var shade = new SKColor((byte)(band.Red * 0.66f), (byte)(band.Green * 0.56f), (byte)(band.Blue * 0.74f));
        var dark = Palette.Mix(shade.Darker(0.62f), s_night, 0.33f);
        SKColor[] colours = [dark, Palette.Mix(dark, band, 0.5f), band, Palette.Mix(band, light, 0.7f), Palette.Mix(band, light, 0.25f), band];
        using var paint = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(new(0, 420), new(1280, 230), colours, [0, 0.26f, 0.46f, 0.68f, 0.86f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawPaint(paint);
    }

    /// <summary>Fades towards the person.</summary>
    static void PaintPattern(SKCanvas canvas, SKColor light, Action<SKCanvas, SKPaint> pattern)
    {
        canvas.SaveLayer();
        using (var line = new SKPaint { Color = light, Style = SKPaintStyle.Stroke, StrokeWidth = 2, IsAntialias = true }) pattern(canvas, line);
        using var fade = new SKPaint
        {
            BlendMode = SKBlendMode.DstIn,
            Shader = SKShader.CreateLinearGradient(new(0, 0), new(760, 0), [SKColors.White.WithAlpha(95), SKColors.Transparent], SKShaderTileMode.Clamp),
        };
        canvas.DrawPaint(fade);
        canvas.Restore();
    }

    static void PaintHeart(SKCanvas canvas, SKColor light)
    {
        using var heart = new SKPaint
        {
            BlendMode = SKBlendMode.Screen,
            Shader = SKShader.CreateRadialGradient(
                new(850, 225), 470, [SKColors.White, light.Lighter(0.6f), light.WithAlpha(120), light.WithAlpha(0)], [0, 0.34f, 0.62f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawPaint(heart);
    }

    static Engine.Color ToColor(SKColor color) => new Engine.Color32(color.Red, color.Green, color.Blue, 255);
}
