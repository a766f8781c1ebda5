using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Paints hair as a cap and locks that share one gradient: they grow out of it without an edge and part at their tips.</summary>
static class Hair
{
    const string Nape = "M-100 -40 C-110 -130 80 -170 128 -50 C146 4 136 62 106 92 C84 112 50 112 16 106 L-40 100 Z";

    public static void PaintBehind(SKCanvas canvas, Looks looks, Lock[] locks)
    {
        Tone shaded = Palette.Mix(looks.Hair, ((Tone)looks.Hair).Shade, 0.35f);
        using var nape = Brush.Path(Nape);
        canvas.Stroke(nape, Ink.Line, shaded.Line);
        canvas.Fill(nape, ((Tone)looks.Hair).Shade);
        foreach (var one in locks)
        {
            Paint(canvas, one, shaded);
            if (one.IsTied) PaintShine(canvas, one, looks.Hair.Lighter(0.4f));
        }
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
        var whorl = looks.Style.Whorl;
        using var cap = Cap(looks.Style);
        canvas.Stroke(cap, Ink.Line, tone.Line);
        canvas.Fill(cap, Fall(tone));
        canvas.Within(cap, _ =>
        {
            // It grows out of the whorl and turns dark there and at the back.
            canvas.Fill(cap, SKShader.CreateRadialGradient(whorl, 76, [tone.Shade.WithAlpha(150), tone.Shade.WithAlpha(0)], SKShaderTileMode.Clamp));
            canvas.Fill(cap, SKShader.CreateLinearGradient(new(40, -60), new(136, -20), [tone.Shade.WithAlpha(0), tone.Shade.WithAlpha(200)], SKShaderTileMode.Clamp));
            for (var i = 0; i < 34; i++)
            {
                var end = Ribbon.At(new(-128, 20), new(-104, -110), new(80, -110), new(132, 30), (i + 0.5f) / 34);
                var width = 1.4f + 4 * (i * 0.618f % 1);
                using var strand = Ribbon.Along(whorl, Between(whorl, end, 0.3f, -16), Between(whorl, end, 0.7f, -14), end, t => width * MathF.Sin(MathF.PI * t));
                canvas.Fill(strand, i % 3 == 1 ? tone.Lit.WithAlpha(110) : Palette.Mix(tone.Shade, tone.Line, 0.3f).WithAlpha(110));
            }
        });
        foreach (var one in looks.Style.Standing) Paint(canvas, one, tone);
    }

    public static void Paint(SKCanvas canvas, Lock hair, Tone tone)
    {
        using var shape = hair.Outline();
        Under(canvas, hair, shape, tone);
        Edge(canvas, shape, Fading(hair, tone.Line), SKBlendMode.SrcOver);
        using (var root = Fading(hair, SKColors.Black, 0, 0.2f)) canvas.Fill(shape, SKShader.CreateCompose(Fall(tone), root, SKBlendMode.DstIn));
        // Where there is no hair below its root, it ends there.
        canvas.Fill(shape, Fall(tone), SKBlendMode.DstOver);
        Edge(canvas, shape, SKShader.CreateColor(tone.Line), SKBlendMode.DstOver);

        // The shaded side: down and to the right of the middle, wherever the lock points.
        var way = hair.Tip - hair.Root;
        var outer = way.X * 0.75f - way.Y > 0 ? 1 : -1;
        var deep = Palette.Mix(tone.Shade, tone.Line, 0.35f);
        canvas.Within(shape, _ =>
        {
            Strand(0.5f, 0.36f, tone.Shade.WithAlpha(215));
            Strand(0.16f, 0.47f, deep.WithAlpha(190));
            // Hair has strands of all widths.
            Strand(0.16f, -0.32f, tone.Lit.WithAlpha(150));
            Strand(0.035f, -0.14f, deep.WithAlpha(150));
            Strand(0.06f, 0.1f, tone.Lit.WithAlpha(120));
            Strand(0.03f, 0.24f, deep.WithAlpha(170));
            Strand(0.02f, -0.4f, deep.WithAlpha(110));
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
        canvas.Fill(shape, Fading(hair, warm.WithAlpha(140), 0.66f, 1));
    }

    /// <summary>Hairs that have come loose and go their own way.</summary>
    public static void PaintLoose(SKCanvas canvas, Lock hair, Tone tone)
    {
        using var shape = new SKPathBuilder();
        foreach (var (from, to, aside) in ((float, float, float)[])[(0.3f, 1.04f, 0.44f), (0.45f, 1.03f, -0.4f)])
        {
            using var hairs = (hair with { Curl = hair.Curl * 1.3f }).Hairs(from, to, 2.3f, hair.Width * aside);
            shape.AddPath(hairs);
        }

        using var loose = shape.Detach();
        canvas.Fill(loose, Palette.Mix(tone.Shade, tone.Line, 0.3f));
    }

    /// <summary>Strokes of light on a lock where it bends over the crown or away from its tie, on the side from which the light comes.</summary>
    public static void PaintShine(SKCanvas canvas, Lock hair, SKColor color)
    {
        var at = hair.IsTied ? 0.26f : Enumerable.Range(0, 16).Select(static i => i * 0.05f).MinBy(t => MathF.Abs(Above(hair.At(t))));
        var place = hair.At(at);
        var strength = hair.IsTied ? 0.5f : Math.Clamp((84 - place.X) / 120, 0, 1);
        if (strength == 0 || !hair.IsTied && MathF.Abs(Above(place)) > 16) return;

        var length = (hair.Tip - hair.Root).Length;
        var chance = MathF.Abs(hair.Tip.X * 0.618f + hair.Root.X * 0.27f) % 1;
        foreach (var (aside, up, down, width) in ((float, float, float, float)[])[(-0.25f, 22, 38, 8), (0.03f, 13, 28, 7), (-0.11f, 30, 22, 3), (0.2f, 8, 36 * chance, 4)])
        {
            using var shine = hair.Hairs(at - up * (0.7f + 0.6f * chance) / length, at + down * (1.2f - 0.6f * chance) / length, width, hair.Width * aside);
            canvas.Fill(shine, color.WithAlpha((byte)(225 * strength)));
        }

        static float Above(SKPoint point) => point.Y - Crown(point.X);
    }

    /// <summary>Where hair grows out of the forehead: skin between its roots, or it would look like a cap.</summary>
    public static void PaintRoots(SKCanvas canvas, Looks looks)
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

    /// <summary>The gradient over a whole head of hair.</summary>
    public static SKShader Fall(Tone tone) => SKShader.CreateLinearGradient(
        new(-60, -150), new(40, 110), [Palette.Mix(tone.Color, tone.Lit, 0.6f), tone.Color, Palette.Mix(tone.Color, tone.Shade, 0.5f)], [0, 0.45f, 1], SKShaderTileMode.Clamp);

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

    /// <summary>Its line is thick on the side that looks away from the light, and thin on the other.</summary>
    static void Edge(SKCanvas canvas, SKPath shape, SKShader ink, SKBlendMode mode)
    {
        var way = canvas.OnPicture(0.8f, 1);
        canvas.Save();
        canvas.Translate(way.X, way.Y);
        using var line = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 4.4f, StrokeJoin = SKStrokeJoin.Round, Shader = ink, BlendMode = mode };
        canvas.DrawPath(shape, line);
        canvas.Restore();
    }

    /// <summary>Round the head, where hair bends over the crown and mirrors the light.</summary>
    static float Crown(float x) => -70 - 32 * (1 - x * x / 15400);

    static SKPoint Between(SKPoint from, SKPoint to, float t, float up) => new(from.X + (to.X - from.X) * t, from.Y + (to.Y - from.Y) * t + up);

    static SKShader Fading(Lock hair, SKColor color, float from = 0.1f, float to = 0.5f) =>
        SKShader.CreateLinearGradient(hair.Root, hair.Tip, [color.WithAlpha(0), color], [from, to], SKShaderTileMode.Clamp);
}
