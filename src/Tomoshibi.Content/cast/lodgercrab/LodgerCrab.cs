/*
 * Paints the crab in layers from back to front, so the order of calls decides what hides what:
 * glow, legs, lantern, shell, face, curtain and last the claws. The full picture and the icon
 * share one private Paint and differ in the number of hoops, from which House works out the
 * lantern's height. The helpers draw around their own origin, and the caller places, turns or
 * mirrors them. Each Save needs its Restore, or later layers shift.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content;

/// <summary>It lives in an inn's lantern, on which stands "empty". The kettle is on.</summary>
sealed partial class LodgerCrab() : Monster(3001200, "宿蟹")
{
    /// <summary>
    /// The light and dark of the body. Legs, lids and claws derive their tones from this pair by
    /// Darker and Lighter, so a change here recolours the whole animal but leaves the cloth alone.
    /// </summary>
    static readonly SKColor s_shell = new(0xff, 0x74, 0x4c);
    static readonly SKColor s_shade = new(0xbc, 0x34, 0x3c);
    static readonly SKColor s_cloth = new(0x54, 0x84, 0xdc);
    static readonly SKColor s_clothShade = new(0x2c, 0x38, 0x88);

    public override void Paint(SKCanvas canvas) => Paint(canvas, 9);

    // A lower lantern leaves more room for the face.
    public override void PaintIcon(SKCanvas canvas)
    {
        canvas.Scale(1.1f);
        // This comes after the scaling, so the shift is scaled as well: 17 up becomes 18.7 in the
        // caller's units.
        canvas.Translate(0, -17);
        Paint(canvas, 6);
    }

    /// <param name="hoops">Of the lantern: each makes it higher.</param>
    static void Paint(SKCanvas canvas, int hoops)
    {
        canvas.Glow(8, -60, 205, Palette.Flame, 0.5f);
        canvas.Save();
        canvas.Translate(4, 4);
        canvas.Scale(0.9f);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Save();
            // The legs are written for the right side. A factor of -1 mirrors them to the left,
            // and the Save inside the loop keeps the second pass from starting out mirrored.
            canvas.Scale(side, 1);
            foreach (var (curve, width) in new[] { ("M86 108 C136 76 168 116 176 176", 28f), ("M78 124 C116 100 136 134 138 188", 27), ("M60 136 C84 126 98 150 96 194", 25) }) Leg(canvas, curve, width);
            canvas.Restore();
        }

        // Goes before the shell, which then covers the lantern's foot, so that it seems to stand
        // on the crab's back.
        canvas.At(8, 22, 6, 0.9f, house => House(house, hoops));
        // One outline for both the body and the warm light on it, so that the light ends where the
        // shell does.
        const string Shell = "M0 34 C84 34 126 62 128 98 C128 136 78 164 0 166 C-78 164 -128 136 -128 98 C-126 62 -84 34 0 34 Z";
        canvas.Body(Shell, s_shell, s_shade, 4, 15, 5);
        canvas.Warm(Shell, 0, 40, 130, Palette.Flame, 0.75f);
        foreach (var (x, y, size) in new[] { (-104f, 112f, 6f), (-94, 130, 4), (-114, 96, 4), (104, 110, 6), (92, 130, 5), (114, 94, 3.4f) }) canvas.Dot(x, y, size, size * 0.8f, new(0xff, 0xe4, 0xb8, 0xd0));
        Face(canvas);
        Curtain(canvas);
        canvas.At(-130, 112, -12, 1, Claw);
        // The other one holds the curtain aside.
        canvas.Save();
        canvas.Scale(-1, 1);
        // Under the mirroring, x -121 lands at 121 on the right. At 0.66 this claw is smaller than
        // the left one, which is drawn at full size.
        canvas.At(-121, 98, 16, 0.66f, Claw);
        canvas.Restore();
        canvas.Restore();
    }

    static void Leg(SKCanvas canvas, string curve, float width)
    {
        // The width falls with the square of t, so the leg stays thick for long and thins near its
        // end: 28 at the root, about 22 halfway, about 4 at the tip.
        using var leg = Ribbon.Along(curve, t => width * (1 - 0.86f * t * t));
        canvas.Body(leg, s_shell.Darker(0.1f), s_shade, 3.4f, 7, 3);
    }

    /// <summary>It stands at (0, 0).</summary>
    static void House(SKCanvas canvas, int hoops)
    {
        const float Between = 23.6f;
        // Up is negative, and the foot stays at 0, so more hoops grow upwards: 9 give -212.4, 6
        // give -141.6. The handle, the writing, the patch and the upper cap are placed from this
        // and move along.
        var top = -hoops * Between;
        SKColor lacquer = new(0x58, 0x38, 0x50), black = new(0x1c, 0x10, 0x24);
        Rod(canvas, $"M-44 {top - 6} C-40 {top - 44} 40 {top - 44} 44 {top - 6}", 6, new(0x90, 0x78, 0x98), black);
        // Its paper bulges between the hoops.
        using var paper = Brush.Joined(Enumerable.Range(0, hoops).Select(i =>
        {
            var (y, half) = Hoop(i);
            // Each box is 27 high while the hoops are 23.6 apart, so neighbours overlap by 3.4 and
            // join without gaps. Keep the height above Between.
            return Brush.Box(new(-half, y - 13.5f, half, y + 13.5f), 12);
        }));
        canvas.Contour(paper, 8, new(0x60, 0x20, 0x20));
        // The light has a fixed centre and radius, whatever the height. With 9 hoops the top is
        // about 140 away and nearly at the last, dark red colour; with 6 it is about 70 away and
        // stays yellow. Colours and positions must be equal in number.
        canvas.Fill(paper, SKShader.CreateRadialGradient(new(0, -72), 150, [SKColors.White, Palette.FlameHeart, new(0xff, 0xcc, 0x70), new(0xf4, 0x84, 0x44), new(0xb8, 0x48, 0x40)], [0, 0.25f, 0.5f, 0.82f, 1], SKShaderTileMode.Clamp));
        canvas.Within(paper, _ =>
        {
            // Who calls that empty?
            canvas.At(58, -54, 0, 1, Kettle);
            // One crease fewer than there are hoops, as creases belong between two of them. The
            // dark line and the light one 3 below it make a fold.
            for (var i = 0; i < hoops - 1; i++)
            {
                var (y, half) = Hoop(i);
                Line(canvas, $"M{-half - 4} {y + 10} C{-half * 0.5f} {y + 17} {half * 0.5f} {y + 17} {half + 4} {y + 10}", 2.6f, new(0x9c, 0x40, 0x30, 0xa0));
                Line(canvas, $"M{-half - 4} {y + 13} C{-half * 0.5f} {y + 20} {half * 0.5f} {y + 20} {half + 4} {y + 13}", 2, new(0xff, 0xf4, 0xc8, 0x80));
            }

            canvas.InnerShadow(paper, 20, new(0x90, 0x24, 0x30, 0x90));
        });
        canvas.FillBeyond(paper, canvas.OnPicture(-2.6f, 1.8f), new(0xe0, 0xd8, 0xff, 0xd0));
        Writing.Write(canvas, "空", -8, top + 70, 92, new(0x38, 0x10, 0x1c), SKColors.Transparent);
        // Mended by somebody with two claws.
        canvas.At(72, top + 52, 24, 1, _ =>
        {
            canvas.Body("M-22 -10 L20 -12 L22 10 L-20 12 Z", new(0xff, 0xf0, 0xd8), new(0xe0, 0xb0, 0x88), 2.4f, 3, 0);
            Line(canvas, "M-12 -5 V5 M0 -6 V6 M12 -6 V6", 2.4f, new(0xb8, 0x48, 0x40));
        });
        // The caps come after the paper and hide its cut ends. The lower one is wider, 70 to each
        // side against 58.
        foreach (var (y, half, high) in new[] { (top - 6, 58f, 20f), (0, 70, 20) })
        {
            canvas.Body($"M{-half} {y - high / 2} C{-half * 0.5f} {y - high / 2 + 6} {half * 0.5f} {y - high / 2 + 6} {half} {y - high / 2} V{y + high / 2} C{half * 0.5f} {y + high / 2 + 6} {-half * 0.5f} {y + high / 2 + 6} {-half} {y + high / 2} Z", lacquer, black, 3.4f, 6, 3);
            canvas.Gleam($"M{-half + 8} {y - 1} C{-half * 0.5f} {y + 5} {-half * 0.2f} {y + 6} {half * 0.2f} {y + 6}", 5, new(0xf0, 0xd0, 0xe0, 0xd0));
        }

        (float Y, float Half) Hoop(int i)
        {
            // Puts the middle of hoop i between -1 at the top and 1 at the foot. With 9 hoops, i =
            // 0 gives t -0.89, y -200.6 and a half width of about 80; i = 4 gives t 0, y -106.2
            // and the full 112. Even at t = 1 the root is taken of 0.24, so it can't become
            // negative.
            var t = (i + 0.5f) / hoops * 2 - 1;
            return (top * (1 - t) / 2, 112 * MathF.Sqrt(1 - 0.66f * t * t * t * t - 0.1f * t * t));
        }
    }

    /// <summary>Its shadow on the paper.</summary>
    static void Kettle(SKCanvas canvas)
    {
        using var kettle = Brush.Path("M-24 12 C-28 -12 -12 -22 4 -22 C20 -22 34 -12 30 12 C20 20 -14 20 -24 12 Z M-24 -2 L-42 -14 L-46 -8 L-26 12 Z M0 -30 H8 V-20 H0 Z");
        using var shadow = new SKPaint { Color = new(0xa0, 0x48, 0x28, 0xb0), IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 1.6f) };
        canvas.DrawPath(kettle, shadow);
    }

    /// <summary>As inns hang it before their doors. It looks out from below.</summary>
    static void Curtain(SKCanvas canvas)
    {
        // Panels share their side edges, so a moved edge has to be moved in its neighbour too. The
        // second ends near y 50 and leaves the left eye almost free; the fourth hangs to about 77
        // and covers the upper half of the right one, whose centre is at 76.
        foreach (var (panel, crest, turn) in new[]
        {
            ("M-118 18 L-76 14 C-78 46 -82 72 -86 94 L-124 90 C-120 68 -118 42 -118 18 Z", new SKPoint(-99, 44), 2f),
            ("M-76 14 L-22 12 C-20 28 -18 42 -16 54 C-36 46 -60 48 -80 58 C-78 44 -76 30 -76 14 Z", new(-48, 34), 4),
            ("M-22 12 L24 12 C23 40 22 62 20 84 L-17 84 C-18 60 -21 36 -22 12 Z", new(1, 46), 0),
            ("M24 12 L78 14 C84 38 92 58 104 74 C80 82 48 80 22 68 C23 48 24 30 24 12 Z", new(56, 46), -8),
            ("M78 14 L118 18 C120 40 122 60 126 78 L104 76 C92 58 84 38 78 14 Z", new(101, 42), -6),
        })
        {
            canvas.Body(panel, s_cloth, s_clothShade, 3.2f, 7, 3);
            // A wave.
            canvas.At(crest.X, crest.Y, turn, 1, _ => Line(canvas, "M-15 7 A15 15 0 0 1 15 7 M-8 7 A8 8 0 0 1 8 7", 3.6f, new(0xf0, 0xf4, 0xff)));
        }

        foreach (var fold in new[] { "M-72 18 C-68 32 -70 42 -74 54", "M84 22 C92 40 98 54 108 72", "M30 18 C34 36 32 52 34 70" }) canvas.Fold(fold, 9, new Tone(s_cloth, s_clothShade));
        // The lantern lights its upper edge.
        canvas.Glow(8, 8, 110, Palette.Flame, 0.3f);
        // The rod comes last, to cover the upper edges of the panels.
        Rod(canvas, "M-128 17 C-60 10 60 10 128 17", 11, new(0xd8, 0x9c, 0x60), new(0x48, 0x20, 0x20));
    }

    static void Face(SKCanvas canvas)
    {
        foreach (var x in new[] { -46f, 46 })
        {
            // The lid's radius is 39 and the eye's 32, so a rim of 7 is left around it. The lid
            // must be painted first.
            using (var lid = Brush.Circle(x, 76, 39)) canvas.Body(lid, s_shell.Lighter(0.1f), s_shade, 3.6f, 6, 3);
            canvas.Look(x, 76, 32, new(0x58, 0xe0, 0xb8), new(0.16f, 0.08f), glow: 0.4f);
        }

        foreach (var side in new[] { -1, 1 }) canvas.Glow(side * 84, 120, 24, new(0xff, 0xb0, 0x70), 0.5f);
        // It says nothing.
        canvas.Gleam("M-19 136 C-11 127 11 127 19 136", 8, new(0x50, 0x10, 0x24));
        foreach (var (x, y, size) in new[] { (28f, 138f, 8f), (40, 129, 5), (39, 146, 5.4f), (52, 138, 3.6f) })
        {
            using var bubble = Brush.Circle(x, y, size);
            canvas.Fill(bubble, new SKColor(0xd8, 0xf4, 0xff, 0x90));
            canvas.Stroke(bubble, 1.8f, new(0xf4, 0xfc, 0xff));
            // The glint sits up and to the left, in proportion to the bubble: for size 8 it is 2.4
            // off the centre with a radius of 2.
            canvas.Dot(x - size * 0.3f, y - size * 0.3f, size * 0.25f, size * 0.25f, SKColors.White);
        }
    }

    /// <summary>Points up, and opens there.</summary>
    static void Claw(SKCanvas canvas)
    {
        // The small finger goes first, so that the big pincer overlaps it at the joint and the gap
        // between their points stays open at the top.
        canvas.Body("M14 -20 C4 -44 18 -74 46 -84 C66 -56 62 -14 34 8 Z", s_shell.Darker(0.06f), s_shade, 4, 10, 4);
        canvas.Body("M-30 46 C-66 18 -64 -48 -20 -86 C-22 -66 -16 -58 -8 -52 C-14 -44 -8 -36 0 -32 C-2 -22 6 -18 16 -16 C36 -16 44 4 34 28 C22 56 -10 62 -30 46 Z", s_shell.Lighter(0.08f), s_shade, 4, 16, 5);
        canvas.Gleam("M-42 10 C-50 -16 -44 -42 -30 -60", 9, new(0xff, 0xe4, 0xd0, 0xc0), 1);
        foreach (var (x, y, size) in new[] { (-14f, 20f, 5f), (2, 30, 4), (8, 12, 3.4f) }) canvas.Dot(x, y, size, size * 0.8f, new(0xff, 0xe4, 0xb8, 0xd0));
    }
}
