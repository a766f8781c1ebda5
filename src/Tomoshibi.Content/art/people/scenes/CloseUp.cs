using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>What one remembers from near: a face, and one's own hands.</summary>
static class CloseUp
{
    // Pixels a unit of the scene, a little more than the largest card has.
    const float Sharpness = 2.3f;

    static readonly SKSamplingOptions s_smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    static readonly Tone s_coat = new SKColor(0x48, 0x5a, 0xa8);
    static readonly Tone s_brass = new SKColor(0xf0, 0xb4, 0x60);

    public static Tone OwnSkin { get; } = Tone.Warm(new(0xff, 0xdc, 0xc4));

    /// <summary>Somebody down to the thighs.</summary>
    /// <param name="x">The middle of their head.</param>
    /// <param name="size">1 for a head 270 units wide.</param>
    /// <param name="light">Multiplies their colours, in the units of their portrait.</param>
    public static void Draw(SKCanvas canvas, Portrait person, Face face, float x, float y, float size, SKShader light, float turn = 0, bool looksRight = false)
    {
        using var lit = Lit(person, face, size * Sharpness, light);
        canvas.Save();
        canvas.Place(x, y, turn, size);
        if (looksRight) canvas.Scale(-1, 1);
        canvas.DrawImage(lit, SKRect.Create(-person.Head.X, -person.Head.Y, Portrait.Width, Portrait.Height), s_smooth);
        canvas.Restore();
    }

    /// <summary>An image of the size in which it is seen: lighting a portrait takes long, and scenes are drawn many times.</summary>
    static SKImage Lit(Portrait person, Face face, float scale, SKShader light)
    {
        using var portrait = person.Paint(face);
        using var surface = SKSurface.Create(new SKImageInfo((int)(Portrait.Width * scale), (int)(Portrait.Height * scale)));
        surface.Canvas.Scale(scale);
        SKRect area = new(0, 0, Portrait.Width, Portrait.Height);
        surface.Canvas.DrawImage(portrait, area, s_smooth);
        using var tint = new SKPaint { BlendMode = SKBlendMode.Modulate, Shader = light };
        surface.Canvas.DrawRect(area, tint);
        return surface.Snapshot();
    }

    /// <summary>The right sleeve of whoever looks, from the wrist down to the edge of the picture: the company's coat, with flames round its cuff.</summary>
    public static void OwnSleeve(SKCanvas canvas)
    {
        using var sleeve = Brush.Path("M36 98 C54 84 84 72 104 74 C160 112 236 196 290 300 H112 C102 210 72 140 36 98 Z");
        canvas.Form(sleeve, s_coat, 12, 3);
        canvas.Within(sleeve, _ =>
        {
            canvas.Sew("M46 122 C70 106 104 94 130 94", Needlework.Flame, 15, 0.62f, s_brass.Color);
            foreach (var (fold, width) in new[] { ("M60 112 C104 160 136 220 150 300", 15f), ("M92 98 C150 146 206 214 232 300", 19), ("M74 104 C100 124 128 130 160 124", 9), ("M112 190 C130 206 160 206 196 184", 10) }) canvas.Fold(fold, width, s_coat);
        });
        using var cuff = Brush.Path("M32 96 C52 80 84 68 106 70 L114 86 C88 84 60 96 40 114 Z");
        canvas.Form(cuff, s_brass, 5, 3);
        canvas.Stitch("M39 106 C58 90 88 78 110 80", s_brass.Lit, 1.4f);
    }
}
