using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A single feather that is large enough to be seen as one.</summary>
static class Feather
{
    /// <param name="colors">From the root to the tip.</param>
    public static void Paint(SKCanvas canvas, SKPoint root, SKPoint tip, float half, SKColor line, params ReadOnlySpan<SKColor> colors)
    {
        var way = tip - root;
        canvas.Save();
        canvas.Translate(root.X, root.Y);
        canvas.RotateDegrees(way.Direction());
        var length = way.Length;
        using var shape = Brush.Path($"M0 {-half * 0.4f} C{length * 0.3f} {-half * 1.1f} {length * 0.7f} {-half * 1.15f} {length * 0.93f} {-half * 0.62f} Q{length * 1.03f} 0 {length * 0.95f} {half * 0.5f} L{length * 0.84f} {half * 0.5f} L{length * 0.86f} {half * 0.8f} C{length * 0.6f} {half * 1.1f} {length * 0.3f} {half} 0 {half * 0.4f} Z");
        canvas.Contour(shape, 5, line);
        canvas.Fill(shape, SKShader.CreateLinearGradient(default, new(length, 0), colors.ToArray(), SKShaderTileMode.Clamp));
        canvas.Within(shape, _ =>
        {
            // The half behind the quill lies lower.
            using (var low = Brush.Path($"M0 0 H{length * 1.1f} V{half * 2} H0 Z")) canvas.Fill(low, line.WithAlpha(80));
            for (var t = 0.3f; t < 0.92f; t += 0.13f)
                canvas.Stroke($"M{length * t} 0 L{length * t + half * 0.9f} {-half * 1.2f} M{length * t} 0 L{length * t + half * 0.9f} {half * 1.2f}", 1.2f, line.WithAlpha(90));
        });
        canvas.Stroke($"M0 0 H{length * 0.9f}", 1.8f, colors[^1].Lighter(0.35f).WithAlpha(190));
        canvas.Restore();
    }
}
