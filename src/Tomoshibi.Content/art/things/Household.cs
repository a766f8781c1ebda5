/*
 * Draws single props from path strings in fixed local units, with y growing downwards, so what
 * stands above the ground has negative heights. A caller moves and scales the canvas first, then
 * calls one method; they don't depend on each other's order. Within a method the order of the
 * calls is the depth: shadow on the ground, then what is behind, then what is in front, then fine
 * lines. The colours at the top are the only thing they share, and chance plays a part only in
 * DarkLantern, through the caller's random numbers.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>What stands about in the houses of 灯守の里, and before them. Each thing stands on its origin, with about a hundred units to the metre.</summary>
static class Household
{
    /// <summary>
    /// Outlines things, and with a lower alpha serves as the shadow below them.
    /// </summary>
    public static readonly SKColor Edge = new(0x20, 0x10, 0x1c);
    public static readonly SKColor Wood = new(0xc0, 0x94, 0x74);
    public static readonly SKColor Paper = new(0xf8, 0xe8, 0xc8);
    public static readonly SKColor Straw = new(0xe8, 0xc0, 0x80);
    public static readonly SKColor Stone = new(0xa8, 0xa0, 0xb0);
    public static readonly SKColor Moss = new(0x78, 0xa0, 0x60);

    /// <summary>
    /// One red for bowls, straps, umbrella, bib and comb, so that a change here shows in all of
    /// them.
    /// </summary>
    static readonly SKColor s_lacquer = new(0xe0, 0x58, 0x48);

    /// <summary>A paper lantern that doesn't burn: it is bright only where it is turned to the fire.</summary>
    /// <param name="fire">On which side the fire is, −1 or 1.</param>
    /// <param name="hangs">From its origin.</param>
    public static void DarkLantern(SKCanvas canvas, Random random, int fire, bool hangs = false)
    {
        // Every fifth is folded.
        var (half, high) = (13 + random.Next(8), random.Next(5) == 0 ? 13 : 32 + random.Next(14));
        // This is only the control point of the side. The curve itself reaches 0.175 of half plus
        // 0.75 of bulge: from exactly half, where the ribs end, to 1.375 times half.
        var bulge = half * (1.1f + random.NextSingle() * 0.5f);
        // One in five is reddish; the others are paper, darkened by up to 0.12.
        var tone = random.Next(5) == 0 ? new(0xf0, 0x80, 0x68) : Paper.Darker(random.NextSingle() * 0.12f);
        canvas.Save();
        // The drawing hangs down from y = 0 and its lower cap ends at high + 4. Lifting it by that
        // much puts it on its origin.
        if (!hangs) canvas.Translate(0, -high - 4);
        using var paper = Brush.Path($"M{-half * 0.7f} 3 H{half * 0.7f} C{bulge} 8 {bulge} {high - 5} {half * 0.7f} {high} H{-half * 0.7f} C{-bulge} {high - 5} {-bulge} 8 {-half * 0.7f} 3 Z");
        // This white stays visible as a thin rim on the side of the fire: the shaded paper on top
        // of it is shifted 2.6 away from there and 2 up, and clipped to the same outline.
        canvas.Fill(paper, SKColors.White);
        canvas.Save();
        canvas.ClipPath(paper, antialias: true);
        canvas.Translate(fire * -2.6f, -2);
        // Runs from the lower corner at the fire, in full tone, to the upper one across from it,
        // 0.62 darker.
        canvas.Fill(paper, SKShader.CreateLinearGradient(new(fire * half, high), new(fire * -half, 0), [tone, tone.Darker(0.24f), tone.Darker(0.62f)], SKShaderTileMode.Clamp));
        // Only wide and tall ones have room for a crest; a folded one is just 13 high.
        if (high > 36 && half > 15)
        {
            using var crest = Symbols.Flame(SKRect.Create(-8, high * 0.5f - 10, 16, 20));
            canvas.Fill(crest, new SKColor(0x90, 0x38, 0x30, 0xb0));
        }

        // Ends the clip and the shift, so that ribs and outline lie on the true edge of the paper.
        canvas.Restore();
        var ribs = "";
        // Folded ribs lie 3 apart instead of 6: with a height of 13 there are two, at 7 and 10.
        for (var y = 7; y < high - 2; y += high < 20 ? 3 : 6) ribs += $"M{-half} {y} Q0 {y + 3} {half} {y}";
        Line(canvas, ribs, 0.9f, tone.Darker(0.6f).WithAlpha(150));
        canvas.Stroke(paper, 1.8f, Edge);
        Shape(canvas, $"M{-half * 0.7f} 0 H{half * 0.7f} V5 H{-half * 0.7f} Z M{-half * 0.7f} {high - 1} H{half * 0.7f} V{high + 4} H{-half * 0.7f} Z", Edge.Lighter(0.3f), Edge, 1);
        canvas.Restore();
    }

    /// <summary>Somebody is in the middle of a new lantern: its ribs are still bare.</summary>
    public static void Workbench(SKCanvas canvas)
    {
        Line(canvas, "M-50 2 H60", 10, Edge.WithAlpha(150), 5);
        Shape(canvas, "M-56 0 V-26 H-48 V0 Z M48 0 V-26 H56 V0 Z", Wood, Wood.Darker(0.4f));
        Shape(canvas, "M-66 -26 L-52 -40 H60 L70 -26 V-19 H-66 Z", Wood.Lighter(0.25f), Wood.Darker(0.1f), 2.4f);
        // Five ribs leave one point and meet again in another. Their control points lie up to 34
        // to either side, which makes the outer ones bulge by about 25.
        for (var i = -2; i < 3; i++) Line(canvas, $"M-18 -34 C{-18 + i * 17} -42 {-18 + i * 17} -80 -18 -90", 2, Straw);
        // Hoops around the same axis at x = −18: the lowest starts at −26.5 and is 17 wide, the
        // third starts at −32.5 and is 29 wide.
        for (var i = 0; i < 6; i++) Line(canvas, $"M{-34 + MathF.Abs(i - 2.5f) * 3} {-42 - i * 8} h{32 - MathF.Abs(i - 2.5f) * 6}", 1.6f, Straw.Darker(0.2f));
        // The two end pieces come after the ribs and hide where these meet.
        Shape(canvas, "M-28 -32 H-8 V-37 H-28 Z M-26 -88 H-10 V-93 H-26 Z", Edge.Lighter(0.2f), Edge, 1);
        Shape(canvas, "M22 -32 V-46 H42 V-32 Q32 -27 22 -32 Z", new(0x98, 0xb0, 0xc8), new(0x50, 0x64, 0x90));
        Rod(canvas, "M34 -44 L48 -66", 3, Straw, Edge);
        Shape(canvas, "M8 -29 L18 -36 L56 -33 L48 -26 Z", Paper, Paper.Darker(0.1f), 1.2f);
    }

    /// <summary>It is also a stair, and bowls stand on its steps.</summary>
    public static void Chest(SKCanvas canvas)
    {
        // Left edge, right edge and height of the two steps.
        foreach (var (left, right, high) in new[] { (-58, 0, 66), (0, 58, 108) })
        {
            Shape(canvas, $"M{left} 0 V{-high} H{right} V0 Z", Wood.Darker(0.2f), Wood.Darker(0.45f), 3);
            // Drawers are 26 high and 33 apart. The low step gets two, at −59 and −26, the high
            // one three; the limit of −6 keeps out one that would reach below the floor.
            for (var top = -high + 7; top < -6; top += 33)
            {
                Shape(canvas, $"M{left + 6} {top} H{right - 6} V{top + 26} H{left + 6} Z", new(0xe0, 0x98, 0x64), new(0xa0, 0x60, 0x48));
                Line(canvas, $"M{(left + right) / 2 - 7} {top + 10} q7 9 14 0", 3, Edge);
            }
        }

        // The heights −66 and −108 are the tops of the steps. Stacked bowls follow 6 higher each
        // and are listed from below, so that the upper one covers the rim of the lower.
        foreach (var (x, y) in new[] { (-38, -66), (-38, -72), (-38, -78), (-14, -66), (-14, -72), (22, -108), (42, -108) }) canvas.At(x, y, 0.72f, Bowl);
    }

    /// <summary>
    /// The foot is at the origin, so whoever places it gives the height of the surface below. The
    /// opening is painted after the body and covers its upper edge.
    /// </summary>
    public static void Bowl(SKCanvas canvas)
    {
        Shape(canvas, "M-14 -13 C-13 -2 -8 0 0 0 C8 0 13 -2 14 -13 Z", s_lacquer, s_lacquer.Darker(0.5f), 1.6f);
        Shape(canvas, "M-14 -13 C-10 -18 10 -18 14 -13 C10 -9 -10 -9 -14 -13 Z", Paper, Straw, 1.4f);
    }

    /// <summary>A large bowl, 46 wide: steaming, or empty with the chopsticks across it.</summary>
    public static void Soup(SKCanvas canvas, bool isEaten)
    {
        Shade(canvas, 0, 2, 30, Edge);
        Shape(canvas, "M-23 -20 C-22 -4 -13 0 0 0 C13 0 22 -4 23 -20 Z", s_lacquer, s_lacquer.Darker(0.5f), 2);
        Shape(canvas, "M-23 -20 C-20 -29 20 -29 23 -20 C20 -11 -20 -11 -23 -20 Z", s_lacquer.Lighter(0.3f), s_lacquer, 1.6f);
        // A little smaller than the rim painted before it, which stays visible around it. Both the
        // empty bowl and the full one use it.
        const string inside = "M-19 -20 C-16 -26 16 -26 19 -20 C16 -14 -16 -14 -19 -20 Z";
        if (isEaten)
        {
            Shape(canvas, inside, s_lacquer.Darker(0.7f), s_lacquer.Darker(0.2f), 0);
            Rod(canvas, "M-30 -19 L26 -26 M-30 -15 L26 -23", 1.6f, Straw, Edge);
            // Leaves before broth, herbs and steam are painted.
            return;
        }

        Shape(canvas, inside, new(0xf0, 0xc8, 0x80), new(0xc0, 0x84, 0x50), 0);
        Line(canvas, "M-11 -21 h3 M0 -23 h3 M7 -19 h3 M-4 -18 h3", 2.4f, new(0x70, 0xa8, 0x60));
        // Starts just above the far side of the rim, at 0.6 of its usual size.
        canvas.At(0, -24, 0.6f, static steam => FirstEvening.Steam(steam, 0, 0));
    }

    /// <summary>On a line under the roof.</summary>
    public static void Washing(SKCanvas canvas)
    {
        // The washing below is placed by hand on this curve: at x = 40 the line is at about −236
        // and the cloth begins at −234. Whoever moves the line must move them too.
        Line(canvas, "M-80 -250 Q110 -214 310 -262", 2, Edge);
        foreach (var (x, y, wide, high, color) in new[] { (40, -234, 46, 62, new SKColor(0x60, 0x78, 0xd0)), (104, -231, 34, 40, Paper) })
        {
            // The steps are relative and lead back to the start, so size and place can change
            // without the outline breaking. Both sides bend the same way, as in a wind.
            Shape(canvas, $"M{x} {y} h{wide} q4 {high / 2} -2 {high} q{-wide / 2} 7 {-wide} -1 q4 {-high / 2} 2 {-high} Z", color, color.Darker(0.25f), 2.4f);
            Line(canvas, $"M{x + 1} {y + high - 12} q{wide / 2} 8 {wide - 2} 1", 4, Paper.WithAlpha(200));
        }

        foreach (var x in new[] { 150, 174 }) Shape(canvas, $"M{x} -236 h13 v24 q9 3 9 10 h-18 q-5 -6 -4 -14 Z", new(0xf0, 0xb0, 0x50), new(0xb8, 0x70, 0x40), 2.2f);
    }

    /// <summary>Baskets, bundles and bedding: all that シフ will have to carry.</summary>
    public static void Luggage(SKCanvas canvas)
    {
        // One shadow for the whole pile, as only the lowest things touch the ground.
        Line(canvas, "M-78 2 H100", 13, Edge.WithAlpha(150), 6);
        Shape(canvas, "M-83 0 V-56 H4 V0 Z M-74 -56 V-94 H-9 V-56 Z", Straw, Straw.Darker(0.45f), 3);
        for (var x = -74; x < 0; x += 12) Line(canvas, $"M{x} -2 V-54 M{x + 7} -58 V-92", 1.4f, Edge.WithAlpha(120));
        // Listed from the ground up, because later bundles cover the knots of those they lie on.
        // The third number is half the width; Bundle is drawn with a half of 30, so 40 means a
        // scale of 1.33 and the next can lie at −63.
        foreach (var (x, y, half, cloth) in new[]
                 {
                     (42, 0, 40, new SKColor(0x68, 0x9c, 0x88)), (-38, -94, 31, new(0xd8, 0x78, 0x60)), (27, -63, 38, new(0x70, 0x80, 0xc8)), (74, -34, 29, new(0xe0, 0xb0, 0x60)),
                     (-22, -130, 29, new(0xa0, 0x70, 0xb0)), (22, -121, 27, new(0x68, 0x9c, 0x88)), (2, -170, 27, new(0xd8, 0x78, 0x60)),
                 })
            canvas.At(x, y, half / 30f, bundle => Bundle(bundle, cloth));
        // The bedding lies on top of it all, so it is painted after the bundles.
        Shape(canvas, "M-45 -208 H49 C60 -208 60 -237 49 -237 H-45 C-56 -237 -56 -208 -45 -208 Z", Paper, new(0x90, 0xa0, 0xd0), 3);
        Line(canvas, "M-22 -237 C-16 -228 -16 -217 -22 -208 M27 -237 C34 -228 34 -217 27 -208", 5, s_lacquer);
    }

    /// <summary>A cloth with its corners tied.</summary>
    static void Bundle(SKCanvas canvas, SKColor cloth)
    {
        Shape(canvas, "M-30 -6 C-30 -36 -8 -39 0 -45 C8 -39 30 -36 30 -6 C30 3 -30 3 -30 -6 Z", cloth, cloth.Darker(0.45f), 3);
        // Multiplying the sideways steps by −1 or 1 mirrors one corner of the cloth into the
        // other.
        foreach (var side in new[] { -1, 1 })
            Shape(canvas, $"M0 -43 q{side * 12} -12 {side * 24} -2 q{side * 2} 8 {side * -3} 10 q{side * -10} -8 {side * -21} -3 Z", cloth.Lighter(0.25f), cloth);
        // Covers the point where both corners begin.
        Shape(canvas, "M-5 -40 a5 5 0 1 1 10 0 a5 5 0 1 1 -10 0 Z", cloth.Lighter(0.3f), cloth.Darker(0.2f));
    }

    public static void Cushion(SKCanvas canvas, SKColor color)
    {
        Line(canvas, "M-40 5 H40", 12, Edge.WithAlpha(170), 5);
        using var cloth = Brush.Path("M-43 0 C-40 -8 -34 -18 -30 -24 C-16 -28 16 -28 30 -24 C34 -18 40 -8 43 0 C24 8 -24 8 -43 0 Z");
        canvas.Fill(cloth, Brush.Down(cloth.Bounds, color.Lighter(0.2f), color, color.Darker(0.4f)));
        canvas.Save();
        // The pattern is drawn longer than the cloth and cut off at its edge here.
        canvas.ClipPath(cloth, antialias: true);
        var pattern = "M-40 -19 H40 M-40 -11 Q0 -9 40 -11";
        // The lines are 6.4 apart at the back and 9.6 at the front, which makes the cushion lie
        // flat: the outermost runs from 32 to 48.
        for (var i = -5; i < 6; i++) pattern += $"M{i * 6.4f} -30 L{i * 9.6f} 8";
        Line(canvas, pattern, 1.5f, Paper.WithAlpha(110));
        canvas.Restore();
        // Only after the clip has ended, or the outer half of the outline would be cut away.
        canvas.Stroke(cloth, 2.2f, Edge);
        Line(canvas, "M-3 -16 L3 -11 M3 -16 L-3 -11", 2, Paper);
        Line(canvas, "M-42 0 l-5 5 M42 0 l5 5", 3, Straw);
    }

    /// <summary>Half asleep, and facing the fire.</summary>
    /// <param name="shadow">Paints only its outline.</param>
    public static void Cat(SKCanvas canvas, SKColor? shadow = null)
    {
        // Cat and shadow share this outline, so they can't drift apart.
        const string outline = "M-17 0 C-25 -12 -18 -30 -12 -36 C-17 -44 -17 -52 -15 -62 L-7 -56 Q0 -58 7 -56 L15 -62 C17 -52 17 -44 12 -36 C18 -30 25 -12 17 0 Z";
        if (shadow is { } dark)
        {
            // One flat colour with an outline of no width, and neither tail nor face.
            Shape(canvas, outline, dark, dark, 0);
            return;
        }

        var fur = new SKColor(0xf8, 0xb0, 0x68);
        Line(canvas, "M-16 2 H18", 8, Edge.WithAlpha(150), 4);
        // The tail is painted twice: here with its edge, behind the body, and after the body
        // without one, so that it curls over the fur with no line where it begins.
        Rod(canvas, "M14 -4 C40 -4 38 10 6 6", 5.6f, fur, Edge);
        Shape(canvas, outline, fur, fur.Darker(0.2f), 2.4f);
        Line(canvas, "M14 -4 C40 -4 38 10 6 6", 5.6f, fur);
        Shape(canvas, "M-7 -33 Q0 -38 7 -33 C9 -20 8 -8 5 -1 H-5 C-8 -8 -9 -20 -7 -33 Z", Paper, Paper, 0);
        Line(canvas, "M-9 -46 q3 3 6 0 M3 -46 q3 3 6 0 M-2 -41 L0 -39 L2 -41", 1.8f, Edge);
        Line(canvas, "M-3 -57 V-52 M3 -57 V-52 M-17 -20 h6 M17 -20 h-6", 2.4f, fur.Darker(0.4f));
    }

    /// <summary>Split logs in a woven basket.</summary>
    public static void Firewood(SKCanvas canvas)
    {
        Line(canvas, "M-46 2 H48", 14, Edge.WithAlpha(170), 6);
        // Place and lean in degrees. The logs come before the basket, whose front hides their
        // lower ends.
        foreach (var (x, y, lean) in new[] { (-24, -46, -14), (4, -58, -2), (28, -48, 9), (-12, -40, -6), (16, -40, 5) })
        {
            // Without saving and restoring, the place and lean of one log would add to those of
            // the next.
            canvas.Save();
            canvas.Translate(x, y);
            canvas.RotateDegrees(lean);
            Shape(canvas, "M-13 40 L-11 -16 L3 -8 L12 -18 L13 40 Z", Straw, Wood.Darker(0.2f));
            Shape(canvas, "M3 -8 L12 -18 L13 40 H4 Z", Wood.Darker(0.3f), Wood.Darker(0.5f), 1.4f);
            Shape(canvas, "M-11 -16 C-6 -24 6 -26 12 -18 L3 -8 Z", Straw.Lighter(0.5f), Straw.Lighter(0.2f), 1.6f);
            Line(canvas, "M-5 -17 Q2 -20 7 -16 M-1 -14 L4 -14 M-6 2 V24 M-1 8 V32", 1, Wood.Darker(0.4f));
            canvas.Restore();
        }

        Shape(canvas, "M-46 -40 C-20 -34 20 -34 46 -40 L38 0 C16 6 -16 6 -38 0 Z", Straw, Straw.Darker(0.45f), 2.2f);
        for (var row = 0; row < 5; row++)
            for (var i = -6; i < 6; i++)
            {
                // Rows get narrower downwards like the basket: twelve pieces of 7.4 make 88.8 at
                // the top, of 6.12 about 73 at the bottom. The tones alternate like a chessboard;
                // for a negative i the remainder is −1, which counts as odd here too.
                var (wide, tone) = (7.4f - row * 0.32f, (i + row) % 2 == 0 ? Straw.Lighter(0.24f) : Straw.Darker(0.3f));
                // Subtracting i * i * 0.08 lifts the ends of a row, by 2.9 at the far left, to
                // follow the curve of the rim.
                Shape(canvas, $"M{i * wide} {-34 + row * 7 - i * i * 0.08f} h{wide} v6 h{-wide} Z", tone, tone.Darker(0.2f), 0.8f);
            }

        // The rim covers the upper edge of the weave and the logs behind it.
        Rod(canvas, "M-46 -40 C-20 -34 20 -34 46 -40", 2.8f, Straw.Lighter(0.2f), Wood.Darker(0.5f));
    }

    /// <summary>Open to dry, seen from above.</summary>
    public static void Umbrella(SKCanvas canvas)
    {
        const int Ribs = 22;
        Line(canvas, "M-80 60 Q0 110 90 60", 26, Edge.WithAlpha(170), 10);
        for (var i = 0; i < Ribs; i++)
        {
            // The two edges of one segment. The next begins at the angle where this one ends, and
            // the last ends after a full turn, so the circle closes.
            var ((sin, cos), (sin2, cos2)) = (MathF.SinCos(MathF.Tau * i / Ribs), MathF.SinCos(MathF.Tau * (i + 1) / Ribs));
            // From large to small: each smaller triangle covers the inner part of the one before,
            // which leaves a red rim, a ring of paper and a red middle.
            foreach (var (radius, color) in new[] { (104, s_lacquer), (74, Paper), (56, s_lacquer) })
            {
                using var cloth = Brush.Polygon(new(0, 0), new(cos * radius, sin * radius), new(cos2 * radius, sin2 * radius));
                // Light comes from the left: there cos is −1 and nothing is darkened, on the right
                // it is 0.36. Every second segment is 0.08 darker, so that the folds show.
                canvas.Fill(cloth, color.Darker(0.18f + cos * 0.18f + i % 2 * 0.08f));
            }

            Line(canvas, $"M0 0 L{cos * 104} {sin * 104} L{cos2 * 104} {sin2 * 104}", 1.6f, Edge);
        }

        Shape(canvas, "M-11 0 a11 11 0 1 1 22 0 a11 11 0 1 1 -22 0 Z M-4 -2 a4 4 0 1 1 8 0 a4 4 0 1 1 -8 0 Z", Straw, Wood.Darker(0.5f));
    }

    /// <summary>An iron pot on its hook, which a wooden fish holds at any height. Its origin is the bottom of the pot.</summary>
    public static void Pot(SKCanvas canvas)
    {
        // Ends at −60, just below the top of the handle, which is at about −62.
        Line(canvas, "M0 -172 V-60", 3, Edge);
        Shape(canvas, "M-4 -122 H4 V-66 H-4 Z", Wood.Lighter(0.2f), Wood, 1.4f);
        Shape(canvas, "M-34 -82 C-20 -94 8 -92 20 -82 L35 -91 C31 -82 31 -78 35 -69 L20 -78 C8 -67 -20 -67 -34 -77 L-28 -80 Z", Wood.Lighter(0.35f), Wood.Darker(0.1f), 1.8f);
        Line(canvas, "M-24 -84 h1 M-14 -88 q5 8 0 17 M-4 -85 q4 5 0 10 M4 -84 q4 4 0 8 M12 -82 q3 3 0 5", 1.5f, Edge);
        Line(canvas, "M-33 -38 C-30 -70 30 -70 33 -38", 2.8f, Edge);
        using var iron = Brush.Path("M-37 -40 H37 C45 -22 33 -2 17 0 H-17 C-33 -2 -45 -22 -37 -40 Z");
        // The last colour is warm: the fire is below the pot, and only its bottom reflects it. The
        // bright line along the bottom edge does the same.
        canvas.Fill(iron, Brush.Down(iron.Bounds, new(0x34, 0x2a, 0x40), new(0x44, 0x34, 0x48), new(0xc0, 0x68, 0x40)));
        canvas.Stroke(iron, 2.4f, Edge);
        Line(canvas, "M-32 -12 C-26 -4 -20 -3 -14 -3 H14 C20 -3 26 -4 32 -12", 2.4f, new(0xff, 0xc0, 0x78));
        Line(canvas, "M-36 -30 Q0 -22 36 -30", 1.4f, new(0x88, 0x70, 0x80));
        Shape(canvas, "M-40 -40 C-26 -51 26 -51 40 -40 C26 -34 -26 -34 -40 -40 Z M-6 -49 V-54 H6 V-49 Z", Wood.Lighter(0.2f), Wood.Darker(0.2f));
    }

    /// <summary>Peeled, and strung up to dry.</summary>
    public static void Persimmons(SKCanvas canvas, int count)
    {
        // Ends 3 units below the middle of the last fruit, which covers the end: with three fruits
        // at 16, 29 and 42 it is 45 long. With none, a bare string of 6 is left.
        Line(canvas, $"M0 0 v{count * 13 + 6}", 1.4f, Straw);
        for (var y = 16; y < 16 + count * 13; y += 13)
        {
            Shape(canvas, $"M0 {y - 6} C9 {y - 6} 8 {y + 5} 0 {y + 7} C-8 {y + 5} -9 {y - 6} 0 {y - 6} Z", new(0xf0, 0x98, 0x48), new(0xa8, 0x44, 0x34), 1.4f);
            Line(canvas, $"M3 {y - 3} q3 3 0 6", 1.6f, new(0xff, 0xd8, 0x90));
            Line(canvas, $"M-4 {y - 6} h8", 2, new(0x60, 0x70, 0x50));
        }
    }

    /// <summary>A small stone figure with a bib, which looks after travellers.</summary>
    public static void Guardian(SKCanvas canvas)
    {
        Shape(canvas, "M-5 0 C-7 -12 -5 -16 0 -16 C5 -16 7 -12 5 0 Z M-4.4 -17 C-5 -26 5 -26 4.4 -17 C3.6 -13 -3.6 -13 -4.4 -17 Z", Stone.Lighter(0.2f), Stone.Darker(0.3f), 1);
        // The bib comes after body and head, as it covers the neck where they meet.
        Shape(canvas, "M-5 -15 H5 L3.6 -6 Q0 -4 -3.6 -6 Z", s_lacquer, s_lacquer.Darker(0.3f), 0.8f);
        Line(canvas, "M-2.8 -19 q1 1 2 0 M0.8 -19 q1 1 2 0", 0.8f, Edge);
    }

    /// <summary>On guard for the morning, at which it will crow.</summary>
    public static void Rooster(SKCanvas canvas)
    {
        // The tail comes first, so that the body covers its root; the neck then covers the front
        // of the body. It faces left.
        Shape(canvas, "M8 -14 C20 -34 34 -30 36 -12 C30 -18 26 -14 20 -4 Z", new(0x60, 0x90, 0x90), new(0x28, 0x40, 0x60), 1.4f);
        Shape(canvas, "M-16 -10 C-18 -26 -6 -26 0 -18 C8 -14 16 -14 18 -8 C14 2 -10 4 -16 -10 Z", Paper, Paper.Darker(0.3f), 1.4f);
        Shape(canvas, "M-18 -20 C-20 -30 -8 -32 -5 -22 L-4 -12 H-15 Z", new(0xf0, 0xb8, 0x70), new(0xc0, 0x78, 0x48), 1.2f);
        Shape(canvas, "M-17 -26 q-2 -8 3 -5 q1 -6 5 -2 q4 -3 3 5 Z M-19 -19 q-3 6 1 7 q3 -1 2 -6 Z", s_lacquer, s_lacquer.Darker(0.3f), 1);
        Shape(canvas, "M-18 -23 L-25 -19 L-18 -18 Z", Palette.Flame, Palette.FlameEdge, 1);
        Line(canvas, "M-15 -23 q2 2 4 0 M-4 -10 q6 4 12 0 M-3 2 V6 M4 2 V6", 1.3f, Edge);
    }

    /// <summary>Hats and staffs for whoever goes. They are lent.</summary>
    public static void HatRack(SKCanvas canvas)
    {
        Line(canvas, "M-50 2 H60", 9, Edge.WithAlpha(150), 4);
        // The remainder is taken before the subtraction, so the staffs are 92, 99, 106, 97, 104
        // and 95 high: uneven, but the same every time.
        for (var i = 0; i < 6; i++) Rod(canvas, $"M{-40 + i * 16} 2 L{-34 + i * 15} {-92 - i * 7 % 16}", 3, i % 2 == 0 ? Wood.Lighter(0.3f) : Straw, Edge);
        // The frame comes after the staffs, so that they stand behind its bars, and before the
        // hats, which hang in front.
        Shape(canvas, "M-58 4 V-82 H-51 V4 Z M53 4 V-82 H60 V4 Z M-62 -66 H64 V-59 H-62 Z M-62 -22 H64 V-16 H-62 Z", Wood, Wood.Darker(0.4f), 1.6f);
        foreach (var (x, y) in new[] { (-28, -50), (14, -46), (44, -52) })
            canvas.At(x, y, 1, static hat =>
            {
                Shape(hat, "M0 -12 C8 -8 20 4 25 12 C10 19 -10 19 -25 12 C-20 4 -8 -8 0 -12 Z", Straw.Lighter(0.3f), Straw.Darker(0.25f), 1.6f);
                Line(hat, "M-3 -9 L-18 12 M-1.5 -9 L-9 14 M0 -9 V15 M1.5 -9 L9 14 M3 -9 L18 12", 0.9f, Straw.Darker(0.5f));
            });
    }
}
