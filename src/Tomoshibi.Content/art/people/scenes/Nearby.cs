using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>What one remembers from near: a face, and one's own hands.</summary>
static class Nearby
{
    // Pixels a unit of the scene, a little more than the largest card has.
    const float Sharpness = 2.3f;

    static readonly SKSamplingOptions s_smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    public static Tone OwnSkin { get; } = Tone.Warm(new(0xff, 0xdc, 0xc4));

    /// <summary>Somebody down to the thighs.</summary>
    /// <param name="x">The middle of their head.</param>
    /// <param name="size">1 for a head 270 units wide.</param>
    /// <param name="light">Multiplies their colours, in the units of their portrait.</param>
    public static void Draw(SKCanvas canvas, AtRest person, Face face, float x, float y, float size, SKShader light, float turn = 0, bool looksRight = false)
    {
        using var lit = Lit(person, face, size * Sharpness, light);
        canvas.Save();
        canvas.Place(x, y, turn, size);
        if (looksRight) canvas.Scale(-1, 1);
        canvas.DrawImage(lit, SKRect.Create(-person.Head.X, -person.Head.Y, AtRest.Width, AtRest.Height), s_smooth);
        canvas.Restore();
    }

    /// <summary>An image of the size in which it is seen: lighting a portrait takes long, and scenes are drawn many times.</summary>
    static SKImage Lit(AtRest person, Face face, float scale, SKShader light)
    {
        using var portrait = person.Paint(face);
        using var surface = SKSurface.Create(new SKImageInfo((int)(AtRest.Width * scale), (int)(AtRest.Height * scale)));
        surface.Canvas.Scale(scale);
        SKRect area = new(0, 0, AtRest.Width, AtRest.Height);
        surface.Canvas.DrawImage(portrait, area, s_smooth);
        using var tint = new SKPaint { BlendMode = SKBlendMode.Modulate, Shader = light };
        surface.Canvas.DrawRect(area, tint);
        return surface.Snapshot();
    }

    /// <summary>The right sleeve of whoever looks, from the wrist down to the edge of the picture.</summary>
    public static void OwnSleeve(SKCanvas canvas)
    {
        Shape(canvas, "M36 98 C54 84 84 72 104 74 C160 112 236 196 290 300 H112 C102 210 72 140 36 98 Z", new(0x50, 0x60, 0xa4), new(0x24, 0x28, 0x58), 2.4f);
        Line(canvas, "M64 104 C104 150 136 210 150 280 M98 90 C146 134 196 196 226 270 M84 98 C104 116 120 136 132 158", 5, new(0x20, 0x24, 0x54, 0x90), 1.6f);
        Shape(canvas, "M32 96 C52 80 84 68 106 70 L112 82 C88 80 58 92 38 110 Z", new(0xf0, 0xc8, 0x80), new(0xa0, 0x68, 0x48), 2);
    }
}
