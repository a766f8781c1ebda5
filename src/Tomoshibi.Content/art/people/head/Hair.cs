using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Paints hair as caps and locks that share one gradient: they melt at their roots and part at their tips.</summary>
static class Hair
{
    const string Nape = "M-100 -40 C-110 -130 80 -170 128 -50 C146 4 136 62 106 92 C84 112 50 112 16 106 L-40 100 Z";

    static readonly SKPoint s_whorl = new(14, -150);

    public static void PaintBehind(SKCanvas canvas, Looks looks, Lock[] locks)
    {
        Tone shaded = Palette.Mix(looks.Hair, ((Tone)looks.Hair).Shade, 0.35f);
        using var nape = Brush.Path(Nape);
        canvas.Stroke(nape, Ink.Line, shaded.Line);
        canvas.Fill(nape, ((Tone)looks.Hair).Shade);
        foreach (var one in locks) Paint(canvas, one, shaded);
    }

    /// <summary>All of the hair in front but its locks.</summary>
    public static SKPath Cap(Hairstyle style) => Brush.Path($"M-116 -16 C-138 -110 -70 -158 4 -156 C92 -154 142 -92 134 -14 C132 24 120 54 104 70 {style.Hairline} Z");

    /// <summary>Locks that are combed back begin at the hairline, except for the first, before the ear.</summary>
    public static void KeepOffForehead(SKCanvas canvas, Hairstyle style)
    {
        using var forehead = Brush.Path($"M104 70 {style.Hairline} L-170 -16 V200 H104 Z");
        canvas.ClipPath(forehead, SKClipOperation.Difference, antialias: true);
    }

    public static void PaintCap(SKCanvas canvas, Looks looks)
    {
        Tone tone = looks.Hair;
        using var cap = Cap(looks.Style);
        canvas.Stroke(cap, Ink.Line, tone.Line);
        canvas.Fill(cap, Fall(tone));
        canvas.Within(cap, _ =>
        {
            // It grows out of the whorl and turns dark there and at the back.
            canvas.Fill(cap, SKShader.CreateRadialGradient(s_whorl, 70, [tone.Shade.WithAlpha(150), tone.Shade.WithAlpha(0)], SKShaderTileMode.Clamp));
            canvas.Fill(cap, SKShader.CreateLinearGradient(new(50, -60), new(136, -20), [tone.Shade.WithAlpha(0), tone.Shade.WithAlpha(190)], SKShaderTileMode.Clamp));
            for (var i = 0; i < 26; i++)
            {
                var end = Ribbon.At(new(-128, 20), new(-104, -110), new(80, -110), new(132, 30), (i + 0.5f) / 26);
                var width = 2 + 5 * (i * 0.618f % 1);
                using var strand = Ribbon.Along(s_whorl, Between(s_whorl, end, 0.3f, -16), Between(s_whorl, end, 0.7f, -14), end, t => width * MathF.Sin(MathF.PI * t));
                canvas.Fill(strand, i % 3 == 1 ? tone.Lit.WithAlpha(120) : Palette.Mix(tone.Shade, tone.Line, 0.3f).WithAlpha(110));
            }
        });
        foreach (var one in looks.Style.Standing) Paint(canvas, one, tone);
    }

    public static void Paint(SKCanvas canvas, Lock hair, Tone tone)
    {
        using var shape = hair.Outline();
        Under(canvas, hair, shape, tone);
        using (var line = new SKPaint
        {
            IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = Ink.Line, StrokeJoin = SKStrokeJoin.Round, Shader = Fading(hair, tone.Line),
        }) canvas.DrawPath(shape, line);
        canvas.Fill(shape, Fall(tone));

        // The shaded side: down and to the right of the middle, wherever the lock points.
        var way = hair.Tip - hair.Root;
        var outer = way.X * 0.75f - way.Y > 0 ? 1 : -1;
        var deep = Palette.Mix(tone.Shade, tone.Line, 0.35f);
        canvas.Within(shape, _ =>
        {
            Strand(0.5f, 0.34f, tone.Shade.WithAlpha(215));
            Strand(0.16f, 0.46f, deep.WithAlpha(190));
            // Hair has strands of all widths.
            Strand(0.2f, -0.3f, tone.Lit.WithAlpha(170));
            Strand(0.05f, -0.12f, deep.WithAlpha(170));
            Strand(0.07f, 0.08f, tone.Lit.WithAlpha(150));
            Strand(0.035f, 0.22f, deep.WithAlpha(190));
            Strand(0.03f, -0.4f, deep.WithAlpha(120));
        });

        void Strand(float breadth, float aside, SKColor color)
        {
            using var strand = hair.Outline(breadth, outer * hair.Width * aside);
            canvas.Fill(strand, Fading(hair, color));
        }
    }

    /// <summary>Skin shines through the tips of a fringe.</summary>
    public static void PaintTip(SKCanvas canvas, Lock hair, Tone tone, SKColor skin)
    {
        using var shape = hair.Outline();
        var warm = Palette.Mix(tone.Lit, skin, 0.36f);
        canvas.Fill(shape, SKShader.CreateLinearGradient(hair.Root, hair.Tip, [warm.WithAlpha(0), warm.WithAlpha(140)], [0.66f, 1], SKShaderTileMode.Clamp));
    }

    /// <summary>Where hair grows out of the forehead: skin between its roots, or it would look like a cap.</summary>
    static void Roots(SKCanvas canvas, Looks looks)
    {
        const int Strands = 30;
        Tone tone = looks.Hair;
        using var edge = Brush.Path("M104 70 " + looks.Style.Hairline);
        using var line = new SKPathMeasure(edge);
        for (var i = 0; i < Strands; i++)
        {
            var start = line.GetPosition(line.Length * (0.4f + 0.56f * i / Strands));
            var way = new SKPoint(30 - start.X, -180 - start.Y);
            var much = 0.2f + 0.3f * (i * 0.618f % 1);
            var end = new SKPoint(start.X + way.X * much, start.Y + way.Y * much);
            using var strand = Ribbon.Along(start, new(start.X + 0.1f * way.X * much, start.Y + 0.4f * way.Y * much), end, end, static t => 4.2f * (1 - t));
            canvas.Fill(strand, (i % 3) switch
            {
                0 => Palette.Mix(tone.Color, Tone.Warm(looks.Skin).Shade, 0.5f).WithAlpha(170),
                1 => Palette.Mix(tone.Shade, tone.Line, 0.3f).WithAlpha(150),
                _ => tone.Lit.WithAlpha(110),
            });
        }
    }

    /// <summary>The shadow on the hair below it: without depth between them, locks are a saw.</summary>
    static void Under(SKCanvas canvas, Lock hair, SKPath shape, Tone tone)
    {
        var way = canvas.OnPicture(5, 7);
        canvas.Save();
        canvas.Translate(way.X, way.Y);
        using var dark = new SKPaint
        {
            IsAntialias = true, BlendMode = SKBlendMode.SrcATop, Shader = Fading(hair, Palette.Mix(tone.Shade, tone.Line, 0.5f).WithAlpha(190)),
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 4),
        };
        canvas.DrawPath(shape, dark);
        canvas.Restore();
    }

    /// <summary>The ring of light round the crown, broken up by the strands, and some single hairs that the light catches.</summary>
    public static void PaintShine(SKCanvas canvas, Looks looks, SKColor light)
    {
        const int Strokes = 44;
        if (looks.Style.IsCombedBack) Roots(canvas, looks);
        var color = Palette.Mix(looks.Hair.Lighter(0.45f), light, 0.22f);
        using (var band = Brush.Path("M-100 -78 C-60 -106 50 -110 106 -74")) canvas.Stroke(band, 26, color.WithAlpha(50), 9);
        using var ring = new SKPathBuilder();
        for (var i = 0; i < Strokes; i++)
        {
            var at = 0.1f + 0.78f * i / Strokes;
            // Locks part it.
            if (i % 9 is 4 or 5) continue;
            var middle = Ribbon.At(new(-120, -66), new(-70, -108), new(60, -114), new(126, -62), at);
            var away = middle - s_whorl;
            var (x, y) = (away.X / away.Length, away.Y / away.Length);
            var (up, down, half) = (9 + 9 * (i * 0.618f % 1), 9 + 16 * (i * 0.381f % 1), 7 + 6 * (i * 0.27f % 1));
            ring.MoveTo(middle.X - x * up, middle.Y - y * up);
            ring.QuadTo(middle.X - y * half, middle.Y + x * half, middle.X + x * down, middle.Y + y * down);
            ring.QuadTo(middle.X + y * half, middle.Y - x * half, middle.X - x * up, middle.Y - y * up);
            ring.Close();
        }

        using var shine = ring.Detach();
        if (looks.Style.IsCombedBack) shine.Transform(SKMatrix.CreateTranslation(14, -24));
        canvas.Fill(shine, SKShader.CreateLinearGradient(
            new(-118, 0), new(122, 0), [color.WithAlpha(110), color.WithAlpha(190), color.WithAlpha(70)], SKShaderTileMode.Clamp));
    }

    static SKPoint Between(SKPoint from, SKPoint to, float t, float up) => new(from.X + (to.X - from.X) * t, from.Y + (to.Y - from.Y) * t + up);

    /// <summary>The gradient over a whole head of hair.</summary>
    public static SKShader Fall(Tone tone) => SKShader.CreateLinearGradient(
        new(-60, -150), new(40, 110), [Palette.Mix(tone.Color, tone.Lit, 0.6f), tone.Color, Palette.Mix(tone.Color, tone.Shade, 0.5f)], [0, 0.45f, 1], SKShaderTileMode.Clamp);

    static SKShader Fading(Lock hair, SKColor color) =>
        SKShader.CreateLinearGradient(hair.Root, hair.Tip, [color.WithAlpha(0), color], [0.1f, 0.5f], SKShaderTileMode.Clamp);
}
