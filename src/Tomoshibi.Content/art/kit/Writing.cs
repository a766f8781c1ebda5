using SkiaSharp;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Art;

/// <summary>Writes into pictures, in the game's own rounded letters.</summary>
static class Writing
{
    // Only one thread at a time may ask the system for its fonts.
    static readonly Lazy<SKTypeface> s_face = new(() => Font.Rounded);

    public static SKTypeface Face => s_face.Value;

    /// <summary>A line with an edge around its letters. The point lies halfway up, and where the alignment says.</summary>
    public static void Write(
        SKCanvas canvas, string text, float x, float y, float size, SKColor color, SKColor edge, SKTextAlign align = SKTextAlign.Center)
    {
        using var font = new SKFont(Face, size);
        var baseline = y - (font.Metrics.Ascent + font.Metrics.Descent) / 2;
        using var rim = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = size * 0.16f, StrokeJoin = SKStrokeJoin.Round, Color = edge };
        canvas.DrawText(text, x, baseline, align, font, rim);
        using var ink = new SKPaint { IsAntialias = true, Color = color };
        canvas.DrawText(text, x, baseline, align, font, ink);
    }
}
