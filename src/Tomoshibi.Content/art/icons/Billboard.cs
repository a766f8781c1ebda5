using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>What all wide banners share: a place, dark at the left, where words stand, and somebody who looks into it from the right.</summary>
static class Billboard
{
    /// <param name="place">Where it lies on the banner.</param>
    /// <param name="light">Of the place, on the guest's face.</param>
    /// <param name="hasBrass">Entries of lists have a thin line instead, and what can't be pressed.</param>
    public static void Paint(SKCanvas canvas, SKRect area, Action<SKCanvas> place, Character? guest, SKColor light, bool hasBrass = true)
    {
        using var shape = Brush.Box(SKRect.Inflate(area, -1, -1), area.Height * 0.12f);
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        place(canvas);
        using (var shade = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(
                new(area.Left, 0), new(area.Right, 0), [Palette.NightTop.WithAlpha(240), Palette.NightTop.WithAlpha(170), Palette.NightTop.WithAlpha(0)], [0.08f, 0.36f, 0.7f], SKShaderTileMode.Clamp),
        }) canvas.DrawRect(area, shade);
        if (guest is not null) Visitor.Draw(canvas, new(area.Right - area.Height * 1.84f, area.Top, area.Right, area.Bottom), guest, Crop.Banner, light);
        canvas.Restore();
        if (hasBrass) canvas.BrassEdge(shape, 2.4f);
        else canvas.Stroke(shape, 1.6f, Palette.Moonlight.WithAlpha(0x70));
    }
}
