using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Models;

/// <summary>Paints one lock, from the crown down: dark edges, fine hairs, and a ragged ring of light.</summary>
static class HairPainter
{
    public static Action<SKCanvas, SKRect> Paint(SKColor hair) => (canvas, area) =>
    {
        canvas.Translate(area.Left, area.Top);
        canvas.Scale(area.Width / 100, area.Height / 800);
        SKRect all = new(-6, -20, 106, 820);
        var deep = Palette.Mix(hair.Darker(0.28f), new(0x50, 0x20, 0x58), 0.22f);
        using (var ground = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 800), [hair.Darker(0.1f), hair, hair.Lighter(0.06f), hair, deep], [0, 0.1f, 0.24f, 0.4f, 0.85f], SKShaderTileMode.Clamp),
        })
            canvas.DrawRect(all, ground);

        // Few broad strokes that run out to points, as a brush leaves them; all meet in the lock's tip.
        foreach (var (x, from, width, strength) in s_strokes)
        {
            using var stroke = Brush.Path(
                $"M{x} {from} C{x + width} {from + 90} {x + width} {from + 260} {x + width * 0.7f} 800 H{x - width * 0.5f} C{x - width * 0.4f} {from + 260} {x} {from + 90} {x} {from} Z");
            canvas.Fill(stroke, (strength > 0 ? hair.Lighter(0.3f) : deep).WithAlpha((byte)(Math.Abs(strength) * 255)));
        }

        // Darker towards the grooves.
        using (var edges = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(new(0, 0), new(100, 0), [deep.Darker(0.2f).WithAlpha(190), deep.WithAlpha(0), deep.WithAlpha(0), deep.Darker(0.2f).WithAlpha(190)], [0, 0.22f, 0.84f, 1], SKShaderTileMode.Clamp),
        })
        {
            canvas.Save();
            using var fade = new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, 60), new(0, 230), [SKColors.Transparent, SKColors.White], SKShaderTileMode.Clamp), BlendMode = SKBlendMode.DstIn };
            canvas.SaveLayer();
            canvas.DrawRect(all, edges);
            canvas.DrawRect(all, fade);
            canvas.Restore();
            canvas.Restore();
        }

        Ring(canvas, hair);
    };

    // Where each begins, how wide it grows, and how strong it is: below 0 it is dark.
    static readonly (float X, float From, float Width, float Strength)[] s_strokes =
    [
        (12, 190, 5, -0.4f), (24, 260, 7, -0.3f), (37, 210, 3, -0.45f), (46, 170, 6, 0.22f), (55, 290, 8, -0.26f), (66, 180, 3, -0.45f),
        (74, 230, 5, 0.2f), (82, 240, 6, -0.36f), (90, 200, 4, -0.42f), (31, 420, 8, -0.25f), (70, 460, 9, -0.25f),
    ];

    static void Ring(SKCanvas canvas, SKColor hair)
    {
        var light = Palette.Mix(hair.Lighter(0.5f), new(0xff, 0xf0, 0xd0), 0.3f);
        using var soft = Brush.Path("M-10 96 C30 78 70 78 110 96 V130 C70 118 30 118 -10 130 Z");
        using var glow = new SKPaint { Color = light.WithAlpha(110), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9) };
        canvas.DrawPath(soft, glow);
        // From edge to edge, so that it runs on over the next lock; it melts into the strands below.
        using var ring = Brush.Path("M-6 104 C30 94 70 94 106 104 V122 Q94 121 87 146 Q82 121 72 118 Q60 119 53 168 Q47 119 38 117 Q29 118 23 140 Q17 121 -6 121 Z");
        canvas.Fill(ring, Brush.Down(new(0, 96, 100, 168), light.WithAlpha(170), light.WithAlpha(110), light.WithAlpha(20)));
    }
}
