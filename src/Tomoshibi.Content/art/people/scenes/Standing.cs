using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>Somebody of the company in a scene, from head to foot.</summary>
static class Standing
{
    // Portraits end at the thighs.
    const float Cut = -200;

    static readonly SKColor s_leather = new(0x70, 0x48, 0x44);

    /// <param name="x">Between their feet.</param>
    /// <param name="y">The ground.</param>
    /// <param name="size">1 for somebody 205 units tall.</param>
    /// <param name="light">On the side to which they look, and on their back.</param>
    /// <param name="outline">Such as a <see cref="BurningEdge"/>.</param>
    public static void Draw(SKCanvas canvas, int series, float x, float y, float size, (SKColor Front, SKColor Back) light, bool looksRight = false, Expression? expression = null, Pose pose = Pose.InStories, SKPaint? outline = null)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size * (looksRight ? -0.145f : 0.145f), size * 0.145f);
        Line(canvas, "M-180 20 H190", 70, new(0x10, 0x0e, 0x28, 0xaa), 24);
        SKRect whole = new(-460, -1430, 460, 40);
        canvas.SaveLayer(whole, outline);
        Shape(canvas, "M-90 -90 V-20 C-150 -10 -160 20 -150 26 H-40 V-90 Z M40 -90 V-20 C0 -10 -20 20 -10 26 H110 V-90 Z", s_leather, s_leather.Darker(0.6f), 8);
        Hem(canvas, series, pose, looksRight);
        Portrait(canvas, series, pose, looksRight, expression);
        using (var tint = new SKPaint { BlendMode = SKBlendMode.Modulate, Shader = Brush.Across(new(-300, -500, 240, -400), light.Front, Palette.Mix(light.Front, light.Back, 0.6f), light.Back) })
            canvas.DrawRect(whole, tint);
        canvas.Restore();
        canvas.Restore();
    }

    static void Portrait(SKCanvas canvas, int series, Pose pose, bool isTurned, Expression? expression = null) =>
        Portraits.Draw(canvas, new(-450, -1430, 450, Cut), series, Crop.Full, expression, pose, isTurned);

    /// <summary>Folds, staffs and swords go on straight down, so the last of what is seen is mirrored, stretched and spread.</summary>
    static void Hem(SKCanvas canvas, int series, Pose pose, bool isTurned)
    {
        using var cloth = Brush.Path("M-460 -202 H460 V-80 C200 -20 -160 -20 -460 -80 Z");
        canvas.SaveLayer(cloth.Bounds, null);
        canvas.ClipPath(cloth, antialias: true);
        canvas.Translate(0, Cut);
        canvas.Concat(new SKMatrix { ScaleX = 1, ScaleY = 1, Persp1 = -0.0008f, Persp2 = 1 });
        canvas.Scale(1, -9);
        canvas.Translate(0, -Cut);
        Portrait(canvas, series, pose, isTurned);
        canvas.Restore();
    }
}
