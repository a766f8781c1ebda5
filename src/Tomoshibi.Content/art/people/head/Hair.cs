using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Paints hair as caps and locks that share one gradient: they melt at their roots and part at their tips.</summary>
static class Hair
{
    const string Cap = "M-116 -16 C-138 -110 -70 -158 4 -156 C92 -154 142 -92 134 -14 C132 24 120 54 104 70 C104 30 92 0 78 -30 C40 -60 -60 -70 -116 -16 Z";
    const string Nape = "M-100 -40 C-110 -130 80 -170 128 -50 C146 4 136 62 106 92 C84 112 50 112 16 106 L-40 100 Z";

    public static void PaintBehind(SKCanvas canvas, Looks looks, Lock[] locks)
    {
        Tone shaded = Palette.Mix(looks.Hair, ((Tone)looks.Hair).Shade, 0.35f);
        using var nape = Brush.Path(Nape);
        canvas.Stroke(nape, Ink.Line, shaded.Line);
        canvas.Fill(nape, ((Tone)looks.Hair).Shade);
        foreach (var one in locks) Paint(canvas, one, shaded);
    }

    public static void PaintCap(SKCanvas canvas, Looks looks)
    {
        using var cap = Brush.Path(Cap);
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
        });
    }

    /// <summary>The ring of light round the crown.</summary>
    public static void PaintShine(SKCanvas canvas, Looks looks, SKColor light)
    {
        const int Strokes = 19;
        var crown = new SKPoint(14, -150);
        using var ring = new SKPathBuilder();
        for (var i = 0; i < Strokes; i++)
        {
            var middle = Ribbon.At(new(-118, -30), new(-92, -106), new(66, -118), new(122, -36), (i + 0.5f) / Strokes);
            var away = middle - crown;
            var (x, y) = (away.X / away.Length, away.Y / away.Length);
            var length = 13 + 17 * (i * 0.618f % 1);
            ring.MoveTo(middle.X - x * length, middle.Y - y * length);
            ring.QuadTo(middle.X - y * 13, middle.Y + x * 13, middle.X + x * length, middle.Y + y * length);
            ring.QuadTo(middle.X + y * 13, middle.Y - x * 13, middle.X - x * length, middle.Y - y * length);
            ring.Close();
        }

        using var shine = ring.Detach();
        var color = Palette.Mix(looks.Hair.Lighter(0.5f), light, 0.2f);
        canvas.Fill(shine, SKShader.CreateLinearGradient(
            new(-118, 0), new(122, 0), [color.WithAlpha(120), color.WithAlpha(190), color.WithAlpha(40)], SKShaderTileMode.Clamp));
    }

    /// <summary>The gradient over a whole head of hair.</summary>
    public static SKShader Fall(Tone tone) => SKShader.CreateLinearGradient(
        new(-60, -150), new(40, 110), [tone.Color.Lighter(0.2f), tone.Color, Palette.Mix(tone.Color, tone.Shade, 0.5f)], [0, 0.45f, 1], SKShaderTileMode.Clamp);

    static SKShader Fading(Lock hair, SKColor color) =>
        SKShader.CreateLinearGradient(hair.Root, hair.Tip, [color.WithAlpha(0), color], [0.1f, 0.5f], SKShaderTileMode.Clamp);
}
