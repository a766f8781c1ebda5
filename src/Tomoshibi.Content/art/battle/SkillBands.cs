using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>What somebody's skill opens with: a wedge of their colour, from the night at the name to the light behind their head.</summary>
static class SkillBands
{
    // Pixels a unit: all is soft but the thin pattern.
    const float Scale = 0.75f;

    /// <summary>The name of his skill gets less room, as his fist needs it.</summary>
    const int Ken = 100500;

    static readonly SKColor s_night = new(0x14, 0x0c, 0x34);

    static readonly Dictionary<int, (Action<SKCanvas, SKPaint> Pattern, string Drift)> s_signs = new()
    {
        [100100] = (BandPatterns.Rings, "DriftFlame"),
        [100200] = (BandPatterns.Tortoise, "DriftChip"),
        [100300] = (BandPatterns.Arrows, "DriftLeaf"),
        [100400] = (BandPatterns.Waves, "DriftDrop"),
        [100500] = (BandPatterns.Checks, "DriftGlint"),
        [100600] = (BandPatterns.Scales, "DriftHeart"),
        [100700] = (BandPatterns.Rings, "DriftGlint"),
        [100800] = (BandPatterns.Tortoise, "DriftPage"),
        [100900] = (BandPatterns.Waves, "DriftDrop"),
        [101000] = (BandPatterns.Scales, "DriftChip"),
        [101100] = (BandPatterns.Checks, "DriftGlint"),
        [101200] = (BandPatterns.Rings, "DriftGlint"),
    };

    public static SkillBandLook Of(int series)
    {
        var (person, (pattern, drift)) = (BattlePortraits.All[series], s_signs[series]);
        using var ground = Paint(person.Light, person.Band, pattern);
        var look = new SkillBandLook { Ground = SplitPicture.Split(ground).Colors, Light = ToColor(person.Light), Band = ToColor(person.Band), Drift = drift };
        if (series == Ken) look.NameWidth = 462;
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
