using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>
/// Hands in units of their own, about 100 high. All are left hands seen from the front: scale by −1 across for the other side.
/// </summary>
static class Hands
{
    const float Line = 5;

    /// <summary>A fist round a grip that runs upright through (0, 0).</summary>
    /// <param name="size">How high the fist is; what it holds keeps its own size.</param>
    public static void Fist(SKCanvas canvas, Tone skin, float size, Action<SKCanvas>? held = null)
    {
        canvas.Save();
        canvas.Scale(size / 100);
        canvas.Form("M6 -46 C40 -50 58 -30 60 0 C60 34 44 52 6 48 C-10 40 -10 -40 6 -46 Z", skin, 12, Line);
        canvas.Restore();
        canvas.Save();
        held?.Invoke(canvas);
        canvas.Restore();
        canvas.Save();
        canvas.Scale(size / 100);
        // From the little finger up: bent at the left, the tips at the palm.
        foreach (var (left, y, thick, tip) in ((float, float, float, float)[])[(-30, 34, 10.6f, 20), (-37, 13, 12.4f, 26), (-39, -10, 13, 29), (-35, -33, 12.6f, 27)])
        {
            using var finger = Ribbon.Limb(new(left + thick, y), thick, new(tip, y + 2), thick * 0.78f);
            canvas.Form(finger, skin, 6, Line);
            using var knuckle = Brush.Path($"M{left + thick + 4} {y - thick * 0.7f} C{left + thick - 2} {y - 3} {left + thick - 2} {y + 4} {left + thick + 4} {y + thick * 0.75f}");
            canvas.Stroke(knuckle, 3, skin.Shade.WithAlpha(150), 0.8f);
            Nail(canvas, skin, new(tip + 1, y + 1), 180, thick * 0.55f);
        }

        canvas.Form("M50 -30 C44 -54 20 -62 -6 -58 C-20 -55 -20 -40 -6 -38 C8 -38 20 -34 30 -18 Z", skin, 6, Line);
        canvas.Restore();
    }

    /// <summary>The palm to the viewer, fingers up; the wrist lies at (0, 36).</summary>
    public static void Open(SKCanvas canvas, Tone skin)
    {
        Finger(canvas, skin, new(20, 8), 12, new(56, -26), 8.5f);
        Finger(canvas, skin, new(-25, -14), 8.5f, new(-40, -62), 7);
        Finger(canvas, skin, new(-10, -18), 9.5f, new(-18, -82), 7.6f);
        Finger(canvas, skin, new(8, -18), 9.5f, new(8, -88), 7.8f);
        Finger(canvas, skin, new(24, -14), 9.5f, new(33, -76), 7.6f);
        const string Palm = "M-36 -20 C-30 -30 26 -32 34 -18 C40 -4 34 22 26 42 H-24 C-32 26 -38 2 -36 -20 Z";
        using var palm = Brush.Path(Palm);
        canvas.Form(palm, skin, 0, 0);
        canvas.Within(palm, _ => canvas.Form("M-40 0 C-20 20 -8 34 -10 50 H-50 Z", Tone.Flat(skin.Shade), 0, 0));
        canvas.Stroke("M-36 -20 C-38 2 -32 26 -24 42 M26 42 C32 26 34.6 17 35.6 9", Line / 2, skin.Line);
        canvas.Stroke("M-22 -8 C-8 -2 8 -4 20 -12 M4 -2 C14 8 14 22 8 32", 2, skin.Line.WithAlpha(110));
        canvas.Stroke("M-38 -36 L-27 -39 M-20 -46 L-7 -47 M1 -48 L15 -48 M22 -42 L35 -40", 1.8f, skin.Line.WithAlpha(80));
    }

    /// <summary>The forefinger points to the left, from the knuckle at (0, −20).</summary>
    /// <param name="withSecond">The middle finger goes with it.</param>
    public static void Pointing(SKCanvas canvas, Tone skin, bool withSecond = false)
    {
        canvas.Form("M2 -38 C40 -42 62 -24 64 4 C64 32 44 46 10 42 C-8 34 -10 -30 2 -38 Z", skin, 11, Line);
        Finger(canvas, skin, new(34, -32), 13, new(-6, -56), 9);
        if (withSecond) Finger(canvas, skin, new(10, -8), 12, new(-74, -15), 9);
        foreach (var (left, y) in ((float, float)[])[(-8, 33), (-14, 14), (-18, -5)])
        {
            if (withSecond && y < 0) continue;

            using var finger = Brush.Box(new(left, y - 10.5f, 36, y + 10.5f), 10);
            canvas.Form(finger, skin, 5, Line);
        }

        Finger(canvas, skin, new(6, -24), 12, new(-68, -27), 9);
        using var knuckle = Brush.Path("M0 -37 C20 -40 34 -38 42 -28 L30 -12 L4 -12 C-3 -18 -4 -30 0 -37 Z");
        canvas.Fill(knuckle, skin.Color);
        canvas.Stroke("M4 -14 C-4 -20 -4 -30 0 -36", Line / 2, skin.Line);
    }

    /// <summary>A fist that comes at the viewer, 200 wide, with caps of bronze on its knuckles.</summary>
    public static void FistAtViewer(SKCanvas canvas, Tone skin, Tone glove, Tone caps)
    {
        canvas.Form("M-92 -60 C-60 -92 70 -96 96 -70 C112 -20 104 60 76 96 C30 118 -40 112 -76 84 C-100 40 -104 -20 -92 -60 Z", glove, 14);
        foreach (var (x, top) in ((float, float)[])[(-76, -66), (-27, -80), (23, -82), (72, -74)])
        {
            using var finger = Brush.Box(new(x - 23, top, x + 23, 52), 20);
            canvas.Form(finger, skin, 9);
            canvas.Form($"M{x - 24} {top + 64} C{x - 30} {top + 30} {x - 24} {top - 8} {x} {top - 10} C{x + 24} {top - 8} {x + 30} {top + 30} {x + 24} {top + 64} C{x + 8} {top + 68} {x - 8} {top + 68} {x - 24} {top + 64} Z", caps, 9);
            using var gleam = Brush.Path($"M{x - 12} {top + 14} C{x - 8} {top + 6} {x + 4} {top + 6} {x + 5} {top + 14} C{x + 3} {top + 21} {x - 9} {top + 21} {x - 12} {top + 14} Z");
            canvas.Fill(gleam, SKColors.White.WithAlpha(200));
        }

        canvas.Form("M-98 34 C-104 4 -72 0 -56 20 C-40 44 6 36 34 32 C56 30 66 52 48 66 C20 88 -40 98 -72 84 C-90 74 -96 54 -98 34 Z", skin, 12);
        canvas.Stroke("M34 40 C44 42 48 50 44 58", 2.6f, skin.Line.WithAlpha(140));
    }

    /// <param name="degrees">Where the finger points.</param>
    public static void Nail(SKCanvas canvas, Tone skin, SKPoint tip, float degrees, float size)
    {
        // Gloves have none, and are darker than any skin.
        if (skin.Color.Red < 0xd0) return;

        canvas.Save();
        canvas.Place(tip.X, tip.Y, degrees, size / 6);
        using var nail = Brush.Path("M-6 -4.4 C0 -6 7 -4 7 0 C7 4 0 6 -6 4.4 C-8 2 -8 -2 -6 -4.4 Z");
        canvas.Fill(nail, Palette.Mix(skin.Lit, new(0xff, 0xc8, 0xc4), 0.45f));
        canvas.Stroke(nail, 1.2f, skin.Shade.WithAlpha(190));
        canvas.Restore();
    }

    static void Finger(SKCanvas canvas, Tone skin, SKPoint root, float radius, SKPoint tip, float end)
    {
        using var finger = Ribbon.Limb(root, radius, tip, end);
        canvas.Form(finger, skin, 4, Line);
    }
}
