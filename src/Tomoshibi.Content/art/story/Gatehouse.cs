/*
 * Draws the checkpoint's gate on a canvas whose origin is the middle of the threshold, with y
 * negative upwards. Paint bends the canvas into perspective and lays the parts from back to front,
 * because later ones hide the raw ends of earlier ones. A generator with a fixed seed passes
 * through most of the parts, so the gate looks the same each time, and a draw added in one part
 * changes what comes after it. Print has a generator of its own.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The gate of the checkpoint, seen from its foot: barred from inside, with the print of the hand that shut it.</summary>
static class Gatehouse
{
    public static readonly SKColor Edge = new(0x08, 0x0c, 0x22);
    public static readonly SKColor Lacquer = new(0x94, 0x40, 0x48);
    public static readonly SKColor Iron = new(0x54, 0x60, 0x88);

    static readonly SKColor s_wood = new(0x68, 0x48, 0x5c);

    /// <param name="isWatched">Somebody has opened the hatch, and looks out of it.</param>
    public static void Paint(SKCanvas canvas, bool isWatched)
    {
        // Whoever stands below sees it narrow towards the sky.
        canvas.Concat(new SKMatrix { ScaleX = 1, ScaleY = 1, Persp1 = -0.0013f, Persp2 = 1 });
        // Points are now divided by 1 - 0.0013 * y: at the top, where y is -398, by about 1.52, so
        // an x of 98 lands near 65. The matrix stays on the canvas after Paint, so a caller that
        // draws more has to save and restore around it.
        var random = new Random(8);
        Shape(canvas, "M-170 0 V-206 H170 V0 Z", new(0x2c, 0x28, 0x50), new(0x34, 0x30, 0x58), 2);
        foreach (var side in new[] { -1, 1 })
        {
            Bay(canvas, random, side);
            Leaf(canvas, random, side);
        }

        Seam(canvas);
        Hatch(canvas, random, isWatched);
        Print(canvas);
        // These hide the joints: a leaf ends at 88.8 and a bay begins at 110, and the post at 100
        // covers 88 to 112.
        foreach (var (x, half) in new[] { (-168f, 10f), (168, 10), (-100, 12), (100, 12) }) Post(canvas, random, x, half);
        Shape(canvas, "M-196 -178 H196 L200 -198 H-200 Z", Lacquer.Lighter(0.08f), Lacquer.Darker(0.5f));
        Winter.Lie(canvas, random, new(-192, -197), new(192, -197), 4);
        // It goes in before both roofs, since the lower one hides its foot at -268 and the upper
        // one its top at -318.
        UpperFloor(canvas);
        Roof(canvas, random, 176, -202, 240, -228, 134, -272, 104);
        Roof(canvas, random, 126, -312, 200, -334, 98, -398, 50, hasRidge: true);
    }

    static void Post(SKCanvas canvas, Random random, float x, float half)
    {
        using var post = Brush.Box(new(x - half, -200, x + half, 2), 0);
        canvas.Fill(post, Brush.Across(new(x - half, -1, x + half, 0), Lacquer.Lighter(0.25f), Lacquer, Lacquer.Darker(0.6f)));
        canvas.Stroke(post, 2, Edge);
        // The grain starts at most 149 up and is at most 49 long, so it ends by -198, inside the
        // post's top at -200.
        for (var i = 0; i < 5; i++) Line(canvas, $"M{x + (random.NextSingle() - 0.5f) * half} {-random.Next(150)} v{-20 - random.Next(30)}", 1, Edge.WithAlpha(110));
        Shape(canvas, $"M{x - half - 3} 2 V-16 H{x + half + 3} V2 Z", Iron.Lighter(0.1f), Iron.Darker(0.5f));
    }

    /// <summary>
    /// A rectangle starts at its left side, so the two bays need different starts, -160 and 110.
    /// What follows is mirrored by multiplying x with side.
    /// </summary>
    static void Bay(SKCanvas canvas, Random random, int side)
    {
        for (var row = 0; row < 8; row++)
        {
            using var board = Brush.Box(SKRect.Create(side < 0 ? -160 : 110, -22 - row * 22, 50, 22), 0);
            var tone = s_wood.Darker(0.25f + random.NextSingle() * 0.1f);
            canvas.Fill(board, Brush.Down(board.Bounds, tone, tone.Darker(0.2f)));
            canvas.Stroke(board, 1.4f, Edge);
        }

        // What a checkpoint holds people with, unused for long.
        foreach (var (x, head) in new[] { (122, "M0 0 V-8 M-7 -20 C-8 -10 -4 -8 0 -8 C4 -8 8 -10 7 -20"), (135, "M0 0 V-6 M-8 -6 H8 M-8 -6 V-12 M-3 -6 V-12 M3 -6 V-12 M8 -6 V-12"), (148, "M0 0 V-20 M-6 -4 L6 -7 M-6 -10 L6 -13 M-5 -16 L5 -19") })
        {
            Line(canvas, $"M{side * x} 0 V-126", 4.4f, Edge);
            Line(canvas, $"M{side * x} 0 V-126", 2.4f, Lacquer.Lighter(0.3f));
            canvas.Save();
            // Moving the canvas mirrors the place of a head but not its shape, so both bays show
            // the heads the same way round.
            canvas.Translate(side * x, -124);
            Line(canvas, head, 3.4f, Edge);
            Line(canvas, head, 1.6f, Iron.Lighter(0.5f));
            canvas.Restore();
        }

        Shape(canvas, $"M{side * 110} -62 H{side * 160} V-70 H{side * 110} Z", Lacquer, Lacquer.Darker(0.5f), 1.6f);
        Winter.Lie(canvas, random, new(side * 135 - 24, -70), new(side * 135 + 24, -70), 4);
        // Select is lazy: these numbers are drawn while Ferns walks through the sequence. Making
        // an array of it first could change the order of the draws, and with it the picture.
        Winter.Ferns(canvas, random, Enumerable.Range(0, 8).Select(i => (new SKPoint(side * (112 + i * 6), -4), -90f + random.Next(-20, 20), 24f + random.Next(30))), Winter.Ice.WithAlpha(120));
    }

    /// <summary>
    /// Six planks of 14.8 fill a leaf from the seam to 88.8. Frost at the posts grows at 90 + side
    /// * 90 degrees, which is 180 on the right leaf and 0 on the left, so towards the seam on both.
    /// </summary>
    static void Leaf(SKCanvas canvas, Random random, int side)
    {
        for (var i = 0; i < 6; i++)
        {
            var (x, tone) = (side * (7.4f + i * 14.8f), random.NextSingle() * 0.1f);
            using var plank = Brush.Box(new(x - 7.4f, -180, x + 7.4f, 0), 0);
            canvas.Fill(plank, Brush.Down(plank.Bounds, s_wood.Darker(0.55f).Lighter(tone), s_wood.Lighter(tone)));
            canvas.Stroke(plank, 1.4f, Edge);
            // A stroke may begin as high as -165 and run 31 further, past the plank's top at -180.
            // The beam that Paint adds later covers that up to -198.
            for (var y = -8f; y > -166; y -= 30 + random.Next(40)) Line(canvas, $"M{x - 4 + random.Next(8)} {y} v{-12 - random.Next(20)}", 0.8f, Edge.WithAlpha(120));
        }

        foreach (var y in new[] { -14f, -142 })
        {
            Shape(canvas, $"M{side * 90} {y} H{side * 18} L{side * 8} {y - 8} L{side * 18} {y - 16} H{side * 90} Z", Iron.Lighter(0.15f), Iron.Darker(0.5f), 1.6f);
            for (var x = 26; x < 90; x += 14)
            {
                using var stud = Brush.Circle(side * x, y - 8, 3.2f);
                canvas.Fill(stud, Brush.Down(stud.Bounds, Winter.Snow, Iron.Darker(0.4f)));
            }

            Winter.Lie(canvas, random, new(side * 19, y - 16), new(side * 89, y - 16), 2.4f);
        }

        // Frost creeps in from the foot and from where the posts are.
        Winter.Ferns(canvas, random,
            Enumerable.Range(0, 12).Select(i => (new SKPoint(side * (6 + i * 7.4f), -1), -90f + random.Next(-24, 24), 20f + random.Next(26)))
                .Concat(Enumerable.Range(0, 11).Select(i => (new SKPoint(side * 88, -20f - i * 14), 90 + side * 90f + random.Next(-24, 24), 14f + random.Next(22)))),
            Winter.Ice.WithAlpha(150));
    }

    /// <summary>The light between the gate's leaves. The bar behind them interrupts it.</summary>
    static void Seam(SKCanvas canvas)
    {
        Line(canvas, "M0 0 V-178", 5, Edge);
        // The gap from -56 to -66 lets the dark line below show through; both strokes of light
        // need the same gap.
        Line(canvas, "M0 -2 V-56 M0 -66 V-176", 8, Palette.Flame.WithAlpha(90), 3);
        Line(canvas, "M0 -2 V-56 M0 -66 V-176", 1.6f, Palette.Flame);
    }

    /// <summary>
    /// Neither branch draws from random, so the snow here and all that Paint adds afterwards stay
    /// the same whether the hatch is open or shut.
    /// </summary>
    static void Hatch(SKCanvas canvas, Random random, bool isOpen) => canvas.At(-48, -82, 1.3f, hatch =>
    {
        Shape(hatch, "M-18 16 V-16 H18 V16 Z", Iron, Iron.Darker(0.5f));
        if (isOpen) Watcher(hatch);
        else
        {
            Shape(hatch, "M-14 12 V-12 H14 V12 Z", s_wood.Lighter(0.06f), s_wood.Darker(0.3f), 1.4f);
            Line(hatch, "M-7 12 V-12 M0 12 V-12 M7 12 V-12", 1.4f, Edge);
        }

        Winter.Lie(hatch, random, new(-20, -16), new(20, -16), 3);
    });

    /// <summary>An empty helmet, red with rust, and round its dent the neatest bow.</summary>
    static void Watcher(SKCanvas canvas)
    {
        canvas.Glow(0, 0, 60, Palette.Flame, 0.9f);
        Shape(canvas, "M-15 13 V-13 H15 V13 Z", Palette.FlameHeart, Palette.Flame, 1.4f);
        // The filter multiplies each channel and then adds to it: a grey of 128 becomes about 176,
        // 80, 64. It acts when the layer is restored, so it tints the helmet and not the light
        // behind it. The bandage comes after that and stays clean.
        using (var rust = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(new(0xff, 0x98, 0x80), new(0x30, 0x04, 0)) })
        {
            canvas.SaveLayer(new SKRect(-15, -13, 15, 13), rust);
            canvas.At(0, 4, 0.082f, static helmet => GuardHelmet.Paint(helmet, isInhabited: false, isWhole: true));
            canvas.Restore();
        }

        Line(canvas, "M-10 -2 L9 -7", 3.4f, Edge);
        Line(canvas, "M-10 -2 L9 -7", 2.2f, GuardArmour.Bandage);
        canvas.At(6, -7, 0.46f, GuardArmour.Bow);
        // The shutter has swung aside.
        Shape(canvas, "M-18 14 L-30 19 V-11 L-18 -15 Z", s_wood.Lighter(0.2f), s_wood.Darker(0.3f), 1.4f);
    }

    /// <summary>Of the hand that shut it: nothing has frozen where it lay.</summary>
    static void Print(SKCanvas canvas)
    {
        var random = new Random(3);
        canvas.Save();
        canvas.Translate(56, -86);
        canvas.Glow(0, 0, 90, Palette.Flame, 0.7f);
        // Roots lie on an oval, 0.24 radians apart, and 13.8 degrees is nearly the same step, so
        // each fern points outwards; 26 steps make almost a full turn. The second round has the
        // same roots but new random numbers, which thickens the frost.
        for (var ring = 0; ring < 2; ring++)
            Winter.Ferns(canvas, random, Enumerable.Range(0, 26).Select(i => (new SKPoint(10 * MathF.Cos(i * 0.24f), 13 * MathF.Sin(i * 0.24f)), i * 13.8f + random.Next(-14, 14), 12f + random.Next(26))), Winter.Snow.WithAlpha(120));
        canvas.Scale(0.31f);
        // The path is disposed of here, so Hand has to make a new one for each call. The strokes
        // go first, and the fill then covers their inner halves.
        using var hand = ClosedGate.Hand();
        canvas.Stroke(hand, 18, new(0x3c, 0x1c, 0x28, 0xe0), 4);
        canvas.Stroke(hand, 5, Palette.FlameEdge, 2);
        canvas.Fill(hand, SKShader.CreateRadialGradient(new(0, 24), 70, [SKColors.White, Palette.FlameHeart, Palette.Flame], SKShaderTileMode.Clamp));
        // Only what touched the wood has left its mark.
        Line(canvas, "M-34 8 L-12 0 L12 0 L36 10 M-32 -10 L-20 -14 M-16 -19 H0 M6 -17 L20 -16 M24 -6 L36 -2 M-44 6 L-32 26 M-14 50 C-4 38 -2 26 -16 18 M-6 18 C8 14 22 16 30 22", 4.4f, new(0x7c, 0x3c, 0x2c));
        canvas.Restore();
    }

    static void UpperFloor(SKCanvas canvas)
    {
        Shape(canvas, "M-122 -268 V-318 H122 V-268 Z", s_wood.Darker(0.2f), s_wood.Darker(0.5f));
        for (var i = -2; i <= 2; i++)
        {
            // Only one window is lit.
            var isLit = i == 1;
            var x = i * 44f;
            if (isLit) canvas.Glow(x, -292, 44, Palette.Flame, 0.7f);
            Shape(canvas, $"M{x - 15} -280 V-306 H{x + 15} V-280 Z", isLit ? Palette.FlameHeart : Edge.Lighter(0.08f), isLit ? Palette.Flame : Edge.Lighter(0.12f), 2.4f);
            if (isLit) Shape(canvas, $"M{x - 9} -280 C{x - 8} -287 {x - 5} -288 {x - 5} -290 L{x - 10} -289 C{x - 8} -300 {x + 8} -300 {x + 10} -289 L{x + 5} -290 C{x + 5} -288 {x + 8} -287 {x + 9} -280 Z M{x + 2} -296 L{x + 9} -304 L{x + 6} -295 Z", Edge, Edge, 0);
            if (isLit) Line(canvas, $"M{x - 2.6f} -289 v0.1 M{x + 2.6f} -289 v0.1", 2, Palette.Flame);
            // The bars come after the figure, so that it sits behind them.
            Line(canvas, $"M{x - 5} -280 V-306 M{x + 5} -280 V-306 M{x - 15} -293 H{x + 15}", 1.4f, Edge);
        }

        // Each post stands between two windows: the one from 18 to 26 fits between window edges at
        // 15 and 29.
        for (var i = -3; i < 3; i++) Shape(canvas, $"M{i * 44 + 18} -268 V-318 h8 V-268 Z", Lacquer, Lacquer.Darker(0.5f), 1.6f);
    }

    /// <summary>From below one sees the rafters, then the snow that hangs over the eaves.</summary>
    static void Roof(SKCanvas canvas, Random random, float wall, float low, float eave, float edge, float ridge, float top, float icicles, bool hasRidge = false)
    {
        // The corners of the eaves rise by this much. Wall and low say where the rafters meet the
        // wall, eave and edge where they end, ridge and top where the roof closes; the widths are
        // halves. Edge lies above low, which is why the underside shows.
        const float Lift = 16;
        // This has no starting point of its own: whoever uses it must first move to the left
        // corner, at -eave and edge - Lift.
        var rim = $"C{-eave * 0.7f} {edge + 2} {-eave * 0.3f} {edge + 2} 0 {edge + 2} C{eave * 0.3f} {edge + 2} {eave * 0.7f} {edge + 2} {eave} {edge - Lift}";
        Shape(canvas, $"M{-eave} {edge - Lift} {rim} C{eave * 0.8f} {edge - 20} {ridge * 1.1f} {top + 16} {ridge} {top} H{-ridge} C{-ridge * 1.1f} {top + 16} {-eave * 0.8f} {edge - 20} {-eave} {edge - Lift} Z", new(0xd0, 0xe4, 0xff), Winter.Shade, 2);
        Shape(canvas, $"M{-eave} {edge - Lift} {rim} L{wall} {low} H{-wall} Z", Edge.Lighter(0.05f), new(0x34, 0x2c, 0x54), 2);
        for (var i = -14; i <= 14; i++)
        {
            var way = i / 14f;
            Line(canvas, $"M{wall * way} {low} L{eave * way * 0.98f} {edge + 3 - Lift * way * way * MathF.Abs(way)}", 3, Lacquer.Darker(0.2f));
        }

        if (hasRidge)
        {
            foreach (var side in new[] { -1, 1 }) Shape(canvas, $"M{side * (ridge - 10)} {top + 2} C{side * (ridge - 4)} {top - 14} {side * (ridge + 2)} {top - 26} {side * (ridge + 16)} {top - 32} C{side * (ridge + 12)} {top - 16} {side * (ridge + 14)} {top - 6} {side * (ridge + 8)} {top + 6} Z", Iron, Iron.Darker(0.5f));
            Shape(canvas, $"M{-ridge} {top + 4} V{top - 8} H{ridge} V{top + 4} Z", Iron, Iron.Darker(0.5f));
            Winter.Lie(canvas, random, new(-ridge + 8, top - 7), new(ridge - 8, top - 7), 7);
        }

        // Drawn after the rafters, to cover their tips.
        Line(canvas, $"M{-eave} {edge - Lift} {rim}", 6, Edge);
        Line(canvas, $"M{-eave} {edge - Lift} {rim}", 3.6f, Lacquer.Lighter(0.1f));
        for (var i = -5; i < 5; i++) Winter.Icicles(canvas, random, At(i / 5f), At((i + 1) / 5f), icicles * (0.4f + random.NextSingle() * 0.6f), 8);
        Winter.LieAlong(canvas, random, part => At(part * 2 - 1) + new SKPoint(0, -2), eave * 2, 8);

        // Follows the rim closely enough for snow and icicles: way runs from -1 to 1, the middle
        // lies at edge + 2 and the corners 16 higher. Without Abs, a negative way with this
        // exponent would give NaN.
        SKPoint At(float way) => new(eave * way, edge + 2 - Lift * MathF.Pow(MathF.Abs(way), 3.4f));
    }
}
