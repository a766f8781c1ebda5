using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>Somebody of the company in a scene, from head to foot.</summary>
static class Standing
{
    // Portraits end at the thighs.
    const float Cut = -200;

    /// <param name="x">Between their feet.</param>
    /// <param name="y">The ground.</param>
    /// <param name="size">1 for somebody 205 units tall.</param>
    /// <param name="light">On the side to which they look, and on their back.</param>
    /// <param name="outline">Such as a <see cref="BurningEdge"/>.</param>
    public static void Draw(SKCanvas canvas, Character who, float x, float y, float size, (SKColor Front, SKColor Back) light, bool looksRight = false, Expression? expression = null, Pose pose = Pose.InStories, SKPaint? outline = null)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size * (looksRight ? -0.145f : 0.145f), size * 0.145f);
        Line(canvas, "M-180 20 H190", 70, new(0x10, 0x0e, 0x28, 0xaa), 24);
        SKRect whole = new(-460, -1430, 460, 40);
        canvas.SaveLayer(whole, outline);
        Legs(canvas, Legwear.Of(who));
        Hem(canvas, who, pose, looksRight);
        Portrait(canvas, who, pose, looksRight, expression);
        using (var tint = new SKPaint { BlendMode = SKBlendMode.Modulate, Shader = Brush.Across(new(-300, -500, 240, -400), light.Front, Palette.Mix(light.Front, light.Back, 0.6f), light.Back) })
            canvas.DrawRect(whole, tint);
        canvas.Restore();
        canvas.Restore();
    }

    static void Legs(SKCanvas canvas, (Tone Legs, Tone Shoes) wear)
    {
        foreach (var x in (float[])[80, -56])
        {
            canvas.Form($"M{x - 42} -300 L{x - 34} -90 H{x + 36} L{x + 42} -300 Z", wear.Legs, 12);
            Legwear.Boot(
                canvas, wear.Shoes, $"M{x - 48} -172 C{x - 20} -160 {x + 22} -160 {x + 50} -172 C{x + 42} -110 {x + 40} -60 {x + 46} 0 C{x + 46} 18 {x + 30} 20 {x + 10} 20 H{x - 56} C{x - 96} 20 {x - 96} -22 {x - 62} -34 C{x - 44} -42 {x - 38} -60 {x - 40} -90 Z",
                $"M{x - 60} -150 C{x - 20} -138 {x + 22} -138 {x + 60} -150", $"M{x - 50} -62 C{x - 24} -42 {x + 10} -46 {x + 40} -70", $"M{x - 110} 18 H{x + 60}");
        }
    }

    static void Portrait(SKCanvas canvas, Character who, Pose pose, bool isTurned, Expression? expression = null) =>
        Portraits.Draw(canvas, new(-450, -1430, 450, Cut), who, Crop.Full, expression, pose, isTurned);

    /// <summary>Folds, staffs and swords go on straight down, so the last of what is seen is mirrored, stretched and spread.</summary>
    static void Hem(SKCanvas canvas, Character who, Pose pose, bool isTurned)
    {
        var costume = who.Costume;
        var foot = costume is { IsShort: true } ? -190 : -80;
        using var cloth = Brush.Path($"M-460 -202 H460 V{foot} C200 {foot + 60} -160 {foot + 60} -460 {foot} Z");
        canvas.SaveLayer(cloth.Bounds, null);
        canvas.ClipPath(cloth, antialias: true);
        canvas.Save();
        canvas.Translate(0, Cut);
        canvas.Concat(new SKMatrix { ScaleX = 1, ScaleY = 1, Persp1 = -0.0008f, Persp2 = 1 });
        canvas.Scale(1, -9);
        canvas.Translate(0, -Cut);
        Portrait(canvas, who, pose, isTurned);
        canvas.Restore();
        if (costume is not null) Trim(canvas, costume.Trim, $"M-460 {foot - 18} C-160 {foot + 42} 200 {foot + 42} 460 {foot - 18}");
        canvas.Restore();
    }

    /// <summary>A band on whatever cloth is there.</summary>
    static void Trim(SKCanvas canvas, Tone tone, string edge)
    {
        using var hem = Brush.Path(edge);
        foreach (var (width, color) in new[] { (34f, tone.Line), (23, tone.Color) })
        {
            using var band = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, Color = color, BlendMode = SKBlendMode.SrcATop };
            canvas.DrawPath(hem, band);
        }
    }
}
