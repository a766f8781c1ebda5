using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Paints hair as caps and locks that share one gradient: they melt at their roots and part at their tips.</summary>
static class Hair
{
    const string Nape = "M-100 -40 C-110 -130 80 -170 128 -50 C146 4 136 62 106 92 C84 112 50 112 16 106 L-40 100 Z";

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
        using var cap = Cap(looks.Style);
        canvas.Stroke(cap, Ink.Line, ((Tone)looks.Hair).Line);
        canvas.Fill(cap, Fall(looks.Hair));
        foreach (var one in looks.Style.Standing) Paint(canvas, one, looks.Hair);
    }

    public static void Paint(SKCanvas canvas, Lock hair, Tone tone)
    {
        using var shape = hair.Outline();
        using (var line = new SKPaint
        {
            IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = Ink.Line, StrokeJoin = SKStrokeJoin.Round, Shader = Fading(hair, tone.Line),
        }) canvas.DrawPath(shape, line);
        canvas.Fill(shape, Fall(tone));

        // The shaded side: down and to the right of the middle, wherever the lock points.
        var way = hair.Tip - hair.Root;
        var outer = way.X * 0.75f - way.Y > 0 ? 1 : -1;
        canvas.Within(shape, _ =>
        {
            using var shade = hair.Outline(0.42f, outer * hair.Width * 0.36f);
            canvas.Fill(shade, Fading(hair, tone.Shade.WithAlpha(170)));
            using var strand = hair.Outline(0.05f, outer * hair.Width * -0.06f);
            canvas.Fill(strand, Fading(hair, tone.Line.WithAlpha(120)));
            using var lit = hair.Outline(0.13f, outer * hair.Width * -0.27f);
            var gleam = tone.Color.Lighter(0.3f);
            canvas.Fill(lit, SKShader.CreateLinearGradient(hair.Root, hair.Tip, [gleam.WithAlpha(0), gleam.WithAlpha(130), gleam.WithAlpha(0)], [0.2f, 0.55f, 0.95f], SKShaderTileMode.Clamp));
        });
    }

    /// <summary>Skin shines through the tips of a fringe.</summary>
    public static void PaintTip(SKCanvas canvas, Lock hair, Tone tone, SKColor skin)
    {
        using var shape = hair.Outline();
        var warm = Palette.Mix(tone.Color.Lighter(0.12f), skin, 0.36f);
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
                _ => tone.Color.Lighter(0.4f).WithAlpha(110),
            });
        }
    }

    /// <summary>Strands from the whorl down into the locks.</summary>
    static void Comb(SKCanvas canvas, Tone tone)
    {
        const int Strands = 19;
        for (var i = 0; i < Strands; i++)
        {
            var (t, isLit) = ((i + 0.5f) / Strands, i % 3 == 1);
            var end = Ribbon.At(new(-112, -6), new(-104, -84), new(74, -98), new(126, -6), t);
            var root = new SKPoint(14 + 0.24f * (end.X - 14), -150);
            using var strand = Ribbon.Along(root, new(root.X + 0.5f * (end.X - root.X), -142), new(end.X, end.Y - 40), end, at => (isLit ? 6 : 4.4f) * MathF.Sin(MathF.PI * at));
            canvas.Fill(strand, isLit ? tone.Color.Lighter(0.36f).WithAlpha(70) : Palette.Mix(tone.Shade, tone.Line, 0.2f).WithAlpha(105));
        }
    }

    /// <summary>The ring of light round the crown, with teeth where strands part.</summary>
    public static void PaintShine(SKCanvas canvas, Looks looks, SKColor light)
    {
        // No two heads have the same.
        var own = (looks.Hair.Red + 2 * looks.Hair.Green + 3 * looks.Hair.Blue) % 100 / 100f;
        var teeth = 9 + (int)(own * 7);
        if (looks.Style.IsCombedBack) Roots(canvas, looks);
        else Comb(canvas, looks.Hair);
        using var ring = new SKPathBuilder();
        ring.MoveTo(At(0, 0));
        for (var i = 0; i < teeth; i++) Tooth(Gap(i), Gap(i + 1), -10 - 10 * ((i * 0.618f + own) % 1));
        for (var i = teeth; i > 0; i--) Tooth(Gap(i), Gap(i - 1), 13 + 22 * ((i * 0.618f + own) % 1));
        ring.Close();
        using var shine = ring.Detach();
        if (looks.Style.IsCombedBack) shine.Transform(SKMatrix.CreateTranslation(14, -24));
        var color = Palette.Mix(looks.Hair.Lighter(0.55f), light, 0.16f);
        canvas.Fill(shine, SKShader.CreateLinearGradient(
            new(-104, 0), new(110, 0), [color.WithAlpha(40), color.WithAlpha(200), color.WithAlpha(170), color.WithAlpha(20)], [0, 0.35f, 0.6f, 1], SKShaderTileMode.Clamp));

        // Strands aren't equally broad.
        float Gap(int tooth) => tooth == 0 || tooth == teeth ? tooth : tooth + 0.6f * ((tooth * 0.382f + own) % 1) - 0.3f;

        void Tooth(float from, float to, float length)
        {
            var side = MathF.Sign(length) * 5;
            ring.QuadTo(At(0.72f * from + 0.28f * to, 0.5f * length), At(0.5f * (from + to), length));
            ring.QuadTo(At(0.28f * from + 0.72f * to, 0.5f * length), At(to, side));
        }

        // So far below the middle of the ring, which gets thinner towards its ends.
        SKPoint At(float tooth, float below)
        {
            var t = tooth / teeth;
            var middle = Ribbon.At(new(-104, -40), new(-84, -104), new(62, -116), new(110, -44), t);
            var away = middle - new SKPoint(10, -210);
            var much = below * MathF.Sin(MathF.PI * t) / away.Length;
            return new(middle.X + away.X * much, middle.Y + away.Y * much);
        }
    }

    /// <summary>The gradient over a whole head of hair.</summary>
    public static SKShader Fall(Tone tone) => SKShader.CreateLinearGradient(
        new(-60, -150), new(40, 110), [tone.Color.Lighter(0.2f), tone.Color, Palette.Mix(tone.Color, tone.Shade, 0.5f)], [0, 0.45f, 1], SKShaderTileMode.Clamp);

    static SKShader Fading(Lock hair, SKColor color) =>
        SKShader.CreateLinearGradient(hair.Root, hair.Tip, [color.WithAlpha(0), color], [0.1f, 0.5f], SKShaderTileMode.Clamp);
}
