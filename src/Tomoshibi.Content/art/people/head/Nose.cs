/*
 * Holds the shapes of noses as shared, unchanging presets, and paints one in three layers: shade,
 * line and light. Everything is measured from the tip, so the caller moves the canvas there before
 * Paint.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A nose round its tip, (0, 0).</summary>
/// <param name="Line">The outline that one sees, often only the tip.</param>
/// <param name="Under">The shade below it.</param>
/// <param name="Light">On the side of the tip.</param>
sealed record Nose(string Line, string Under, SKPoint Light, float Width = 2.3f)
{
    /// <summary>
    /// In each preset Line is an open stroke and Under a closed area, since the one is stroked and
    /// the other filled.
    /// </summary>
    public static Nose Button { get; } = new("M-1 -5 C-3 -2 -2 1 2 1", "M0 0 C4 4 10 4 13 0 Z", new(5, -5), 2.6f);

    public static Nose Soft { get; } = new("M5 -15 C1 -9 -3 -3 0 0 L6 2", "M0 0 C5 5 13 5 18 1 Z", new(7, -8));

    public static Nose Fine { get; } = new("M9 -27 C6 -17 0 -8 -4 -1 L4 2", "M-3 0 C4 5 12 4 16 0 Z", new(6, -9), 2.1f);

    /// <summary>Hardly more than its shadow.</summary>
    public static Nose Slight { get; } = new("M4 -11 C2 -7 -2 -3 -1 0 C0 2 3 2 5 2", "M0 0 C5 4 11 4 15 1 Z", new(7, -9), 2);

    public static Nose Pointed { get; } = new("M16 -34 C12 -24 3 -13 -7 -5 C-7 -2 -2 0 4 2", "M-5 -2 C4 6 14 5 19 0 Z", new(5, -10), 2.2f);

    public static Nose Upturned { get; } = new("M10 -18 C9 -11 4 -8 -3 -7 C-7 -5 -5 1 3 2", "M-3 -1 C5 6 14 5 19 0 Z", new(5, -7), 2.6f);

    public static Nose Straight { get; } = new("M18 -50 C13 -34 4 -15 -4 -2 L6 3", "M-3 0 C6 6 14 6 20 1 L14 -8 Z", new(7, -14), 2.6f);

    /// <summary>
    /// The second M lifts the pen to draw the wing on the other side as a stroke of its own.
    /// </summary>
    public static Nose Broad { get; } = new("M14 -44 C10 -32 2 -24 -6 -14 C-13 -5 -10 3 0 3 L5 4 M20 -12 C27 -8 27 3 19 5", "M-4 3 C6 9 18 9 24 2 L19 -10 Z", new(5, -11), 2.8f);

    public static Nose Long { get; } = new("M14 -44 C12 -30 -3 -22 -8 -8 C-11 2 -5 6 3 4 M15 -7 C20 -4 20 4 14 5", "M-5 4 C4 9 13 8 18 3 L13 -6 Z", new(3, -9), 2.4f);

    public static Nose Round { get; } = new("M12 -26 C6 -24 -8 -20 -11 -9 C-13 1 -5 7 4 5 M18 -11 C26 -8 26 4 17 5", "M-5 4 C5 11 17 10 22 3 L17 -8 Z", new(2, -11), 2.6f);

    /// <summary>
    /// The shade goes first, so that the line stays clear above it.
    /// </summary>
    public void Paint(SKCanvas canvas, Tone skin)
    {
        using (var under = Brush.Path(Under)) canvas.Fill(under, skin.Shade);
        // Mixed with some of the shade, which makes it softer than the skin's own line.
        canvas.Stroke(Line, Width, Palette.Mix(skin.Line, skin.Shade, 0.25f));
        // Light must come last, as it lies over both.
        canvas.Glow(Light.X, Light.Y, 9, SKColors.White, 0.6f);
    }
}
