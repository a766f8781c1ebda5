using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>
/// The weapons of the company. All stand upright on their grip at (0, 0) and widen towards the top, as if they came at the
/// viewer. Each has a groove or a stone in the light of whoever carries it.
/// </summary>
static partial class Weapons
{
    static readonly Tone s_wood = new SKColor(0x8c, 0x58, 0x38);
    static readonly Tone s_paper = Tone.Warm(new(0xff, 0xf8, 0xe8));
    static readonly SKColor s_steel = new(0xdf, 0xe8, 0xf8);
    static readonly SKColor s_steelLow = new(0x9f, 0xb0, 0xd4);

    /// <summary>A blade: bright on the left of its ridge, darker on the right, with gleams across it.</summary>
    static void Blade(SKCanvas canvas, string outline, string dark, float size = 1, bool isBlack = false)
    {
        using var blade = Brush.Path(outline);
        var (top, low) = isBlack ? (new SKColor(0xa4, 0xac, 0xc8), new SKColor(0x5c, 0x64, 0x84)) : (s_steel, s_steelLow);
        canvas.Stroke(blade, Ink.Line, new(0x28, 0x28, 0x50));
        canvas.Fill(blade, Brush.Down(blade.Bounds, top, low));
        canvas.Within(blade, _ =>
        {
            using (var side = Brush.Path(dark)) canvas.Fill(side, Brush.Down(side.Bounds, top.Darker(0.22f), Palette.Mix(low, new(0x38, 0x3c, 0x70), 0.5f)));
            var area = blade.Bounds;
            foreach (var (at, width) in ((float, float)[])[(0.34f, 34), (0.52f, 12)])
            {
                var y = area.Top + area.Height * at;
                using var gleam = Brush.Polygon(new(area.Left, y + 40), new(area.Right, y - 60), new(area.Right, y - 60 + width * size), new(area.Left, y + 40 + width * size));
                canvas.Fill(gleam, SKColors.White.WithAlpha(isBlack ? (byte)60 : (byte)130));
            }

            using var inner = new SKPath(blade);
            inner.Transform(SKMatrix.CreateTranslation(5 * size, 0));
            canvas.ClipPath(inner, SKClipOperation.Difference, antialias: true);
            canvas.DrawColor(SKColors.White.WithAlpha(isBlack ? (byte)150 : (byte)235), SKBlendMode.SrcATop);
        });
    }

    /// <summary>A groove that glows.</summary>
    static void Groove(SKCanvas canvas, string outline, float width, SKColor light)
    {
        canvas.Stroke(outline, width, light.Darker(0.25f));
        canvas.Stroke(outline, width * 0.45f, light.Lighter(0.6f));
    }

    /// <summary>A grip wound with cord.</summary>
    static void Grip(SKCanvas canvas, float top, float foot, float width, Tone leather, SKColor cord)
    {
        using var grip = Brush.Box(new(-width / 2, top, width / 2, foot), 3);
        canvas.Form(grip, leather, 6, 5);
        canvas.Within(grip, _ =>
        {
            for (var y = top + 8; y < foot + 10; y += 15) canvas.Stroke($"M{-width / 2} {y} L{width / 2} {y - 8}", 3, cord);
        });
    }

    static void Shaft(SKCanvas canvas, float top, float foot, float width, Tone tone)
    {
        using var shaft = Brush.Polygon(new(-width * 0.6f, top), new(width * 0.6f, top), new(width * 0.5f, foot), new(-width * 0.5f, foot));
        canvas.Form(shaft, tone, width * 0.3f, 5);
        canvas.Within(shaft, _ =>
        {
            canvas.Stroke($"M{-width * 0.26f} {top} L{-width * 0.2f} {foot}", width * 0.16f, tone.Lit.WithAlpha(200));
            // The grain.
            for (var y = top + 14; y < foot; y += 46) canvas.Stroke($"M{width * 0.08f} {y} C{width * 0.2f} {y + 12} {width * 0.02f} {y + 22} {width * 0.14f} {y + 34}", 1.8f, tone.Line.WithAlpha(130));
        });
        for (var y = top + 60; y < foot - 20; y += 150)
        {
            using var ring = Brush.Box(new(-width * 0.72f, y, width * 0.72f, y + 9), 3);
            canvas.Form(ring, Tone.Brass, 3, 3.4f);
        }
    }

    /// <summary>Ribbons and tassels that fly to the right from where they are tied.</summary>
    static void Streamers(SKCanvas canvas, Tone tone, float width, params ReadOnlySpan<string> curves)
    {
        foreach (var curve in curves)
        {
            using var streamer = Ribbon.Along(curve, t => width * (0.55f + 0.6f * t));
            canvas.Form(streamer, tone, 5, 4);
        }
    }
}
