/*
 * Holds the measures of the title's layers and the painters that its scenes draw with, and paints
 * the logo itself. A scene hands its painter to Layer, and that painter calls the helpers here on
 * one canvas from back to front, so whatever comes later covers what came before. Dusk has to
 * follow what it is to darken, since it changes only pixels that are already painted. Stars and
 * hills start from a seed on each call, so the same arguments give the same shapes again.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>The title's name, and what its living pictures share.</summary>
static class TitleScenery
{
    /// <summary>Of each layer: wider than the screen, so that it can drift.</summary>
    public const float Width = 1400;
    public const float Height = 720;

    public static IEnumerable<Picture> All =>
        [new("TitleLogo", 760, 220, 0, Logo), new("WaterLantern", 64, 112, 0, TitleHarbour.WaterLantern)];

    /// <summary>
    /// The painter gets no area, so it has to work in units of 1400 by 720.
    /// </summary>
    public static Picture Layer(string name, Action<SKCanvas> paint) => new(name, Width, Height, 0, (canvas, _) => paint(canvas)) { Scale = 1.5f };

    /// <summary>Thin clouds with light in them.</summary>
    public static void Veil(SKCanvas canvas, SKPoint size, float seed, SKColor color, float strength)
    {
        using var noise = SKShader.CreatePerlinNoiseFractalNoise(size.X, size.Y, 5, seed);
        // The matrix drops the noise's own colours: red, green and blue become the given colour,
        // and the noise's red alone makes the alpha, as 2 * strength * red - strength. Noise below
        // 0.5 ends under zero and shows nothing, which leaves gaps between the clouds; with a
        // strength of 0.5, a red of 0.8 gives 0.3.
        using var filter = SKColorFilter.CreateColorMatrix(
        [
            0, 0, 0, 0, color.Red / 255f,
            0, 0, 0, 0, color.Green / 255f,
            0, 0, 0, 0, color.Blue / 255f,
            strength * 2, 0, 0, 0, -strength,
        ]);
        using var paint = new SKPaint { Shader = noise, ColorFilter = filter, BlendMode = SKBlendMode.Screen };
        canvas.Save();
        canvas.RotateDegrees(-14, Width / 2, Height / 2);
        // Starts well above and to the left of the layer: turned by 14 degrees, a rectangle of the
        // layer's own size would leave the upper corners bare.
        canvas.DrawRect(-200, -300, Width + 400, Height + 400, paint);
        canvas.Restore();
    }

    public static void Stars(SKCanvas canvas, int seed = 11)
    {
        var random = new Random(seed);
        for (var i = 0; i < 700; i++)
        {
            // The power crowds the stars towards the top: a draw of 0.25 lands at 60, not at 120.
            var (x, y) = (random.NextSingle() * Width, MathF.Pow(random.NextSingle(), 1.5f) * 480);
            // The ninth power keeps nearly all stars close to 0.35. Only draws above about 0.93
            // pass 1.2 and get a glow below, some 7 stars in 100.
            var size = 0.35f + MathF.Pow(random.NextSingle(), 9) * 1.7f;
            var tint = Palette.Mix(new(0xc4, 0xd4, 0xff), Palette.FlameHeart, random.NextSingle());
            using var star = Brush.Circle(x, y, size);
            canvas.Fill(star, tint.WithAlpha((byte)(90 + random.Next(165))));
            if (size > 1.2f) canvas.Glow(x, y, size * 9, tint, 0.5f);
        }
    }

    public static void Range(SKCanvas canvas, float baseline, float height, int seed, SKColor top, SKColor low)
    {
        using var shape = Hills(baseline, height, seed, roughness: 0.55f);
        canvas.Fill(shape, Brush.Down(new(0, baseline - height, Width, baseline + 120), top, low));
        canvas.Stroke(shape, 1.4f, new(0xb8, 0xc4, 0xff, 0x55));
    }

    public static void Mist(SKCanvas canvas, float y, float height, SKColor color, float strength)
    {
        using var band = Brush.Box(new(0, y - height, Width, y + height), 0);
        // The strength runs from 0 to 1, as the product has to fit into a byte.
        var full = color.WithAlpha((byte)(255 * strength));
        // Both ends keep the colour and lose only their alpha, so the band fades without changing
        // its hue and is densest at y.
        canvas.Fill(band, Brush.Down(band.Bounds, color.WithAlpha(0), full, color.WithAlpha(0)));
    }

    /// <summary>The light on those of the company who are seen from behind.</summary>
    public static Light Lanterns { get; } = Light.Ahead(Palette.FlameHeart);

    /// <summary>One of the company, with the fire at their right.</summary>
    /// <param name="lean">To the right, in degrees.</param>
    public static void Companion(SKCanvas canvas, Character who, float x, float y, float size, float lean, bool looksRight, Expression? face = null)
    {
        using var outline = Scenery.BurningEdge(new(0xff, 0xd8, 0x98), (looksRight ? 8 : -8, 5));
        canvas.Save();
        // The turn is about the very point where the figure is placed, so that point stays put
        // whatever the lean.
        canvas.RotateDegrees(lean, x, y);
        Standing.Draw(canvas, who, x, y, size, (new(0xff, 0xf0, 0xe0), new(0x74, 0x68, 0xb0)), looksRight, face, outline: outline);
        canvas.Restore();
    }

    /// <summary>The company's fire, in a lantern that stands at (0, 0).</summary>
    public static void Fire(SKCanvas canvas)
    {
        Wayside.HandLantern(canvas, Palette.FlameHeart, Palette.Flame, new(0xf0, 0xb0, 0x60));
        canvas.Glow(0, -17, 125, Palette.Flame, 0.8f);
        canvas.Glow(0, -17, 22, SKColors.White, 0.9f);
    }

    /// <summary>The farther from the light, the less one sees of what the layer has so far.</summary>
    public static void Dusk(SKCanvas canvas, float x)
    {
        var dark = new SKColor(0x0c, 0x0c, 0x26);
        // SrcATop keeps the alpha of what is there, so empty pixels stay empty. The gradient is a
        // circle of radius 1, first stretched to 860 by 340 and then moved to (x, 440): it is
        // clear up to 0.6, that is 516 to either side and 204 up or down, and darkest from its rim
        // outwards.
        using var dusk = new SKPaint
        {
            BlendMode = SKBlendMode.SrcATop,
            Shader = SKShader.CreateRadialGradient(
                default, 1, [dark.WithAlpha(0), dark.WithAlpha(0), dark.WithAlpha(215)], [0, 0.6f, 1], SKShaderTileMode.Clamp,
                SKMatrix.CreateScale(860, 340).PostConcat(SKMatrix.CreateTranslation(x, 440))),
        };
        canvas.DrawRect(0, 0, Width, Height, dusk);
    }

    /// <summary>One of those that are let go into the sky.</summary>
    public static void SkyLantern(SKCanvas canvas, SKRect area)
    {
        canvas.Glow(area.MidX, area.MidY + 4, 31, Palette.Flame, 0.7f);
        // Paper and ribs have fixed coordinates around x = 32. The area places only the glow, so
        // its middle has to lie there too, as that of an area from 0 to 64 does.
        using var paper = Brush.Path("M22 20 C28 15 36 15 42 20 C47 32 45 48 41 60 L23 60 C19 48 17 32 22 20 Z");
        canvas.Fill(paper, Brush.Down(paper.Bounds, Palette.FlameEdge, Palette.Flame, Palette.FlameHeart));
        canvas.Stroke(paper, 0.8f, Palette.FlameHeart.WithAlpha(160));
        using var ribs = Brush.Path("M32 16.5 V60 M27 17 C24 32 25 48 28 60 M37 17 C40 32 39 48 36 60");
        canvas.Stroke(ribs, 0.7f, Palette.FlameEdge.WithAlpha(130));
    }

    static void Logo(SKCanvas canvas, SKRect area)
    {
        using var large = new SKFont(Writing.Face, 116) { Embolden = true };
        using var small = new SKFont(Writing.Face, 76) { Embolden = true };
        using var path = new SKPathBuilder();
        var x = 44f;
        // Two sizes share one baseline, so each letter moves x on by its own measured width and
        // the gap. All outlines go into one path, so that shadow, rims and gradient treat the name
        // as a whole.
        foreach (var (text, font, gap) in new[] { ("灯火", large, 4f), ("の", small, 4f), ("旅団", large, 4f) })
        {
            foreach (var letter in text)
            {
                using var glyph = font.GetTextPath(letter.ToString(), new SKPoint(x, 146));
                path.AddPath(glyph);
                x += font.MeasureText(letter.ToString()) + gap;
            }
        }

        using var letters = path.Detach();
        canvas.Save();
        // The inner save is for the glow alone, squeezed to about 101 in height while it reaches
        // 375 to each side. The outer one is for the centring of the letters, so that the line
        // below them can use area.MidX as it is.
        canvas.Save();
        canvas.Translate(area.MidX, 108);
        canvas.Scale(1, 0.27f);
        canvas.Glow(0, 0, 375, new(0xff, 0x9a, 0x3c), 0.5f);
        canvas.Restore();
        // Centred by the bounds of the finished outlines, so the start at 44 does not matter.
        canvas.Translate(area.MidX - letters.Bounds.MidX, 0);
        canvas.Shadow(letters, 8, 5, 230);
        // From wide to narrow, as each stroke covers the middle of the one before. Half of a
        // stroke lies outside the letter, which leaves rims of 2.5, 1.5 and 2.5 from the outside
        // in; the fill then hides the inner halves.
        canvas.Stroke(letters, 13, Palette.NightTop);
        canvas.Stroke(letters, 8, Palette.Brass);
        canvas.Stroke(letters, 5, Palette.BrassDark.Darker(0.3f));
        canvas.Fill(letters, Brush.Down(letters.Bounds, SKColors.White, Palette.FlameHeart, Palette.Flame, Palette.FlameEdge));
        canvas.Restore();

        using var font2 = new SKFont(Writing.Face, 19);
        using var ink = new SKPaint { IsAntialias = true, Color = Palette.FlameHeart };
        canvas.DrawText("― 明けない夜を、灯りとともに ―", area.MidX, 198, SKTextAlign.Center, font2, ink);
    }

    static SKPath Hills(float baseline, float height, int seed, float roughness)
    {
        var random = new Random(seed);
        // Two to the seventh and one more, so that halving the step from 64 down to 1 reaches each
        // point exactly once.
        var heights = new float[129];
        (heights[0], heights[128]) = (random.NextSingle(), random.NextSingle());
        var spread = 1f;
        // Each round sets the points midway between known ones to their mean plus a random shift
        // of up to half the spread, which then shrinks: 1, 0.55, 0.30 for a roughness of 0.55.
        // Ends of 0.2 and 0.6 give a middle of 0.4, give or take 0.5, so a peak may rise past the
        // given height.
        for (var step = 64; step > 0; step /= 2, spread *= roughness)
            for (var i = step; i < 128; i += step * 2)
                heights[i] = (heights[i - step] + heights[i + step]) / 2 + (random.NextSingle() - 0.5f) * spread;

        using var path = new SKPathBuilder();
        path.MoveTo(0, Height);
        for (var i = 0; i <= 128; i++) path.LineTo(Width * i / 128, baseline - heights[i] * height);
        path.LineTo(Width, Height);
        path.Close();
        // The detached path outlives its builder and belongs to the caller, who has to dispose it.
        return path.Detach();
    }
}
