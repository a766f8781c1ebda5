/*
 * Paints a shrine's hall, gate and stone lamp, and the straw rope, from fixed outlines in which
 * height above the ground is negative y. The flag isKept chooses between two states: it swaps the
 * colours, and it decides whether light and rope or snow and ice are added. In each method later
 * shapes cover earlier ones, so the order of the calls is part of the picture. Hall passes its
 * colours on to Roof, and Gate hangs Rope under its beams when it is kept. No state passes from
 * one drawing to the next.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>A shrine's hall and its gate, as people know them or as time has left them. They stand on y = 0.</summary>
static class Shrine
{
    /// <summary>
    /// Both the rope's outline and the darkness in an open door or a dead lamp, so a change here
    /// shows in all of them.
    /// </summary>
    static readonly SKColor s_edge = new(0x10, 0x0c, 0x20);
    /// <summary>
    /// Used only where isKept is false.
    /// </summary>
    static readonly SKColor s_snow = new(0xd8, 0xe4, 0xf8);

    /// <summary>200 wide and 150 high.</summary>
    /// <param name="isKept">Somebody lives there: it is painted and lit. Otherwise it is grey, and under snow.</param>
    public static void Hall(SKCanvas canvas, bool isKept)
    {
        var (wood, roof, wall) = isKept
            ? (new SKColor(0xc8, 0x58, 0x44), new SKColor(0x50, 0x70, 0x8c), new SKColor(0xff, 0xd0, 0x80))
            : (new SKColor(0x5c, 0x5c, 0x78), new SKColor(0x3c, 0x48, 0x6c), new SKColor(0x20, 0x26, 0x44));
        Shape(canvas, "M-104 0 V-10 H104 V0 Z", new(0x90, 0x90, 0xa8), new(0x40, 0x40, 0x60), 1.4f);
        Shape(canvas, "M-92 -10 V-74 H92 V-10 Z", wall, isKept ? new(0xe0, 0x84, 0x48) : wall.Darker(0.5f), 1.4f);
        // Paper doors, with the grille before them.
        Line(canvas, string.Concat(Enumerable.Range(0, 18).Select(i => $"M{-85 + i * 10} -24 V-72")) + "M-92 -40 H92 M-92 -56 H92", 0.9f, wood.Darker(0.5f));
        // A dark doorway, 26 wide. It has to hide the grille, and so comes after those lines.
        if (!isKept) Shape(canvas, "M-12 -24 V-72 H14 V-24 Z", s_edge, s_edge, 0);
        Shape(canvas, "M-100 -10 V-26 H100 V-10 Z", wood, wood.Darker(0.5f), 1.4f);
        foreach (var x in new[] { -92, -46, -16, 16, 46, 92 }) Shape(canvas, $"M{x - 3.5f} -10 V-78 H{x + 3.5f} V-10 Z", wood.Lighter(0.12f), wood.Darker(0.35f), 1.2f);
        // Each step is 6 high and starts 6 lower than the one before, so they join without a gap.
        // The half width grows from 22 to 28, and the last step reaches down to y = 4, in front of
        // the hall's base.
        for (var step = 0; step < 4; step++)
            Shape(canvas, $"M{-22 - step * 2} {-20 + step * 6} H{22 + step * 2} V{-14 + step * 6} H{-22 - step * 2} Z", new(0xb0, 0x9c, 0xa4), new(0x50, 0x48, 0x64), 1);
        // The posts reach up to −78, above the eaves at −70, so the roof must come after them to
        // hide their tops. Lanterns and icicles hang in front of the eaves and come later still.
        Roof(canvas, roof, wood, isKept);
        if (isKept)
            foreach (var x in new[] { -70, -30, 30, 70 }) Wayside.Lantern(canvas, x, -74, 0.42f);
        else
            Line(canvas, "M-84 -70 l1 12 M-60 -70 v9 M-34 -70 l1 14 M28 -70 v10 M56 -70 l1 15 M82 -70 v8", 2, s_snow.WithAlpha(200));
    }

    static void Roof(SKCanvas canvas, SKColor roof, SKColor wood, bool isKept)
    {
        const string eaves = "M-126 -80 C-100 -82 -72 -104 -58 -132 H58 C72 -104 100 -82 126 -80 C122 -72 112 -69 104 -70 H-104 C-112 -69 -122 -72 -126 -80 Z";
        Shape(canvas, eaves, roof.Lighter(0.14f), roof.Darker(0.45f), 1.8f);
        // Nineteen lines that fan out, 6 apart at the ridge and 11.6 at the eaves. The outermost
        // runs from 54 to 104.4 and so stays on the roof.
        Line(canvas, string.Concat(Enumerable.Range(-9, 19).Select(i => $"M{i * 6} -130 C{i * 7.4f} -104 {i * 9.4f} -84 {i * 11.6f} -72")), 1.1f, roof.Darker(0.6f));
        Shape(canvas, "M-40 -74 C-24 -80 -10 -92 0 -106 C10 -92 24 -80 40 -74 L36 -69 C20 -72 8 -80 0 -90 C-8 -80 -20 -72 -36 -69 Z", roof.Lighter(0.24f), roof.Darker(0.3f), 1.4f);
        // This snow covers the tiles and the small gable, but its upper edge goes under the ridge
        // that is painted next. The ridge has its own snow at the end.
        if (!isKept)
            Shape(canvas, "M-60 -136 H60 C70 -112 84 -96 100 -88 C92 -84 86 -92 76 -88 C66 -98 56 -90 46 -96 C34 -104 26 -92 12 -100 C0 -106 -8 -96 -22 -98 C-34 -104 -44 -90 -56 -96 C-70 -92 -80 -88 -98 -86 C-82 -96 -70 -112 -60 -136 Z", s_snow, new(0x94, 0xa8, 0xd4), 0);
        Shape(canvas, "M-62 -130 V-140 H62 V-130 Z", wood.Darker(0.2f), wood.Darker(0.6f), 1.4f);
        foreach (var side in new[] { -1, 1 }) Line(canvas, $"M{side * 50} -128 L{side * 68} -160 M{side * 62} -128 L{side * 46} -158", 4, wood.Darker(0.3f));
        for (var x = -30; x <= 30; x += 20) Shape(canvas, $"M{x - 4} -136 V-146 H{x + 4} V-136 Z", Palette.Brass.Darker(isKept ? 0 : 0.5f), Palette.BrassDark, 1);
        // In three pieces: the middle one lies on the short logs, whose tops are at −146, the
        // outer ones lower, on the ridge itself.
        if (!isKept) Line(canvas, "M-60 -141 H-34 M-26 -146 H26 M34 -141 H60", 3, s_snow);
    }

    /// <summary>160 high, and 110 wide between its posts.</summary>
    public static void Gate(SKCanvas canvas, bool isKept)
    {
        var wood = isKept ? new SKColor(0xe0, 0x58, 0x40) : new SKColor(0x78, 0x5c, 0x74);
        var cap = isKept ? new SKColor(0x40, 0x34, 0x54) : new SKColor(0x3c, 0x40, 0x60);
        foreach (var side in new[] { -1, 1 })
        {
            // Multiplying x by the side mirrors the post. It leans inwards: its outer edge is at
            // 62 on the ground and at 55 on top.
            Shape(canvas, $"M{side * 46} -138 L{side * 55} -138 L{side * 62} 0 H{side * 50} Z", wood.Lighter(0.1f), wood.Darker(0.4f), 1.8f);
            Shape(canvas, $"M{side * 48} 0 L{side * 49} -16 H{side * 62} L{side * 64} 0 Z", cap, cap.Darker(0.4f), 1.4f);
        }

        Shape(canvas, "M-72 -108 H72 V-97 H-72 Z", wood, wood.Darker(0.35f), 1.8f);
        // It laps over the lower beam by 2, and its top vanishes behind the upper beam, which
        // therefore has to come next.
        Shape(canvas, "M-8 -134 H8 V-106 H-8 Z", wood.Darker(0.1f), wood.Darker(0.5f), 1.4f);
        Shape(canvas, "M-84 -148 C-40 -138 40 -138 84 -148 L80 -134 C40 -127 -40 -127 -80 -134 Z", wood.Lighter(0.08f), wood.Darker(0.3f), 1.8f);
        Shape(canvas, "M-90 -161 C-40 -148 40 -148 90 -161 L86 -147 C40 -136 -40 -136 -86 -147 Z", cap.Lighter(0.1f), cap.Darker(0.3f), 1.8f);
        Line(canvas, "M-53 -96 L-57 -40 M-50 -60 L-53 -20 M52 -92 L56 -30 M55 -128 L56 -112 M-52 -130 L-53 -112 M-60 -104 H-20 M-44 -101 H-4 M8 -104 H50 M24 -101 H64 M-60 -142 C-40 -138 -20 -136 0 -136 M16 -140 C36 -140 50 -142 66 -144", 1, wood.Darker(0.5f).WithAlpha(150));
        if (isKept) canvas.At(0, -100, 1, Rope);
        else
        {
            // The lower edge repeats the curve of the cap's upper edge, one higher at the ends. If
            // the cap's curve changes, this one must follow, or the snow floats.
            Shape(canvas, "M-90 -162 C-70 -170 -54 -158 -38 -160 C-20 -164 -8 -154 10 -157 C30 -162 50 -156 62 -162 C74 -168 84 -166 90 -162 C40 -148 -40 -148 -90 -162 Z", s_snow, new(0xa0, 0xb4, 0xdc), 0);
            Line(canvas, "M-70 -109 H-20 M24 -109 H70", 3, s_snow);
        }
    }

    /// <summary>Of straw, 100 wide, with paper that keeps the night outside.</summary>
    public static void Rope(SKCanvas canvas)
    {
        const string rope = "M-50 0 C-24 16 24 16 50 0";
        Line(canvas, rope, 7, s_edge);
        // The same curve, 2 narrower than the dark one below it, which leaves an outline of 1 on
        // both sides.
        Line(canvas, rope, 5, new(0xf0, 0xd0, 0x88));
        Line(canvas, "M-44 1 l4 5 M-36 4 l4 5 M-28 7 l3 5 M-20 9 l3 5 M-12 10 l3 5 M-4 10 l3 5 M5 10 l2 5 M13 10 l2 4 M21 9 l2 4 M29 7 l1 4 M37 4 l1 4", 1, new(0x90, 0x60, 0x40));
        // The rope sags to y = 12 in its middle, so the paper there starts at 16, lower than its
        // neighbours, to hang from the rope's underside.
        foreach (var (x, y) in new[] { (-30f, 12f), (0, 16), (30, 12) })
            Shape(canvas, $"M{x - 3} {y} h6 v7 h4 v8 h-5 v8 h-7 v-8 h4 v-7 h-2 Z", SKColors.White, new(0xd0, 0xd4, 0xf0), 0.8f);
    }

    /// <summary>70 high.</summary>
    public static void Lamp(SKCanvas canvas, bool isKept)
    {
        SKColor light = isKept ? new(0xd0, 0xb8, 0xb4) : new(0x78, 0x80, 0xa4), dark = isKept ? new(0x68, 0x50, 0x68) : new(0x34, 0x38, 0x60);
        // The glow comes first, so that the stone stands before it.
        if (isKept) canvas.Glow(0, -40, 80, Palette.Flame, 0.6f);
        Shape(canvas, "M-15 2 V-4 L-11 -9 H11 L15 -4 V2 Z M-6 -9 L-5 -28 H5 L6 -9 Z M-13 -28 L-9 -23 H9 L13 -28 V-32 H-13 Z M-10 -32 V-49 H10 V-32 Z", light, dark, 1.4f);
        Shape(canvas, "M-6 -34 V-46 H6 V-34 Z", isKept ? Palette.FlameHeart : s_edge, isKept ? Palette.Flame : s_edge, 0);
        Shape(canvas, "M-22 -47 C-14 -51 -8 -56 -5 -62 H5 C8 -56 14 -51 22 -47 L19 -44 H-19 Z M-3 -62 C-5 -67 -2 -69 0 -73 C2 -69 5 -67 3 -62 Z", light.Lighter(0.1f), dark, 1.4f);
        if (!isKept) Shape(canvas, "M-21 -48 C-14 -58 -8 -66 0 -66 C8 -66 14 -58 21 -48 C14 -46 8 -52 2 -49 C-6 -46 -14 -52 -21 -48 Z", s_snow, new(0xa0, 0xb4, 0xdc), 0);
    }
}
