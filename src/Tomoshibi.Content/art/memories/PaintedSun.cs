/*
 * Paints the room of Nursery with a round, backlit window in it, on which a sun of finger paint
 * and handprints is stuck. Paint goes from back to front: room, window, sill, toys, then the child
 * if she is wanted, and last the darkness and glow over everything. Window works round its own
 * middle and hands over to Outside, which stacks the light, the bearer's shadow, the lattice and
 * the sun. Alone and WithPainter are the two ways in and differ only in the child.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Nursery;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// The window of 暁宮, tied shut so that nobody frightens the morning. The smallest of the house has never seen one, and has made one
/// with her hands; whoever passes outside holds a lantern behind it.
/// </summary>
static class PaintedSun
{
    // Of the window.
    const float MiddleX = -40, MiddleY = -70, Radius = 126;

    public static Action<SKCanvas> Alone { get; } = Once(static canvas => Paint(canvas, isBeingPainted: false));

    public static Action<SKCanvas> WithPainter { get; } = Once(static canvas => Paint(canvas, isBeingPainted: true));

    static void Paint(SKCanvas canvas, bool isBeingPainted)
    {
        // The floor's light has the window's x, so that it falls straight below and the mats fan
        // out from there.
        Nursery.Paint(canvas, new(MiddleX, 236));
        canvas.At(MiddleX, MiddleY, 1, Window);
        Sill(canvas);
        Toys(canvas);
        if (isBeingPainted)
        {
            var child = new HinataAsChild();
            // Drawn after the toys, so that she stands in front of the cushions piled up round x
            // 126, and before the darkness, so that it falls on her too. The dabs of gold below
            // are in the room's coordinates and must be moved along with her.
            CloseUp.Draw(canvas, child, child.Face, 122, -24, 0.32f, Brush.Across(new(300, 400, 780, 620), new(0xff, 0xf4, 0xd0), new(0xff, 0xe4, 0xcc), new(0x98, 0x78, 0xb8)));
            // Paint on her face, where it itched.
            Line(canvas, "M129 3 l9 -3 M130 7 l8 -2.6", 2.4f, Gold);
        }

        // Night goes over the finished scene, brightest round the window. The warm glow comes
        // afterwards, or it would be dimmed as well.
        Nightfall(canvas, new(MiddleX, MiddleY), new(560, 620), new(0xff, 0xf0, 0xdc), new(0xcc, 0xa4, 0xc4), new(0x64, 0x54, 0x98));
        canvas.Glow(MiddleX, MiddleY, 210, new(0xff, 0xc0, 0x60), 0.34f);
        DarkEdges(canvas, Edge, 460);
    }

    /// <summary>Round (0, 0).</summary>
    static void Window(SKCanvas canvas)
    {
        // The frame is a full disc of radius 140. The paper of radius 126 covers its middle and
        // leaves a ring 14 wide.
        using var frame = Brush.Circle(0, 0, Radius + 14);
        canvas.Shadow(frame, 10, 6);
        canvas.Fill(frame, Brush.Down(frame.Bounds, Lacquer, Lacquer.Darker(0.5f)));
        canvas.BrassEdge(frame, 4);
        using var paper = Brush.Circle(0, 0, Radius);
        canvas.Within(paper, Outside);
        // Drawn after the paper, so that the brass covers the cut edge.
        canvas.BrassEdge(paper, 4);
    }

    /// <summary>What the paper lets through.</summary>
    static void Outside(SKCanvas canvas)
    {
        using (var night = new SKPaint
        {
            Shader = SKShader.CreateRadialGradient(new(0, 0), Radius, [new(0xff, 0xf0, 0xc0), new(0xff, 0xcc, 0x80), new(0xd0, 0x90, 0x9c), new(0x78, 0x74, 0xc8), new(0x40, 0x48, 0x98)], [0, 0.36f, 0.58f, 0.8f, 1], SKShaderTileMode.Clamp),
        })
            canvas.DrawCircle(0, 0, Radius, night);
        // The order is that of the real things: the bearer stands outside behind the lattice, and
        // the sun is stuck on the inside, over both.
        Bearer(canvas);
        Lattice(canvas);
        canvas.At(0, -8, 1, Sun);
    }

    /// <summary>Somebody in wide sleeves holds up a lantern.</summary>
    static void Bearer(SKCanvas canvas)
    {
        // The lantern's foot, the arm and the lantern's cap in one path, so that they make one
        // even shadow. The sun's face hides the lantern between them: it spans about y -53 to 37
        // here, while the cap ends at -54 and the foot starts at 36.
        using var arm = Brush.Path("M-19 36 H19 V45 H0 L-14 62 C-8 64 -6 70 -9 74 C-5 78 -6 84 -11 87 C-11 92 -15 95 -20 94 L-24 98 C-8 104 2 118 6 140 H-150 C-122 104 -84 88 -54 86 L-50 82 C-54 70 -44 62 -34 62 L-28 60 L-15 45 H-19 Z M-16 -54 H16 V-63 H-16 Z");
        using var shadow = new SKPaint { IsAntialias = true, Color = new(0x2c, 0x24, 0x68), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 0.8f) };
        canvas.DrawPath(arm, shadow);
        // Between the fingers it is bright.
        Line(canvas, "M-32 70 L-12 68 M-33 78 L-11 77 M-31 86 L-13 87", 1.8f, new(0xc0, 0xa0, 0xd0));
        Line(canvas, "M-62 90 C-48 90 -34 94 -24 98", 1.8f, new(0x90, 0x88, 0xd0));
    }

    static void Lattice(SKCanvas canvas)
    {
        var bars = $"M0 {-Radius} V{Radius} ";
        for (var i = 0; i < 40; i++)
        {
            // The half step keeps the 40 short bars off the axes: they stand at 4.5, 13.5 and so
            // on, 9 degrees apart, and the upright in the middle falls between two of them.
            var (sin, cos) = MathF.SinCos(MathF.Tau * (i + 0.5f) / 40);
            bars += $"M{cos * Radius} {sin * Radius} L{cos * 113} {sin * 113}";
        }

        Line(canvas, bars, 2.4f, Lacquer.Darker(0.5f));
        using var ring = Brush.Circle(0, 0, 113);
        canvas.Stroke(ring, 3, Lacquer.Darker(0.5f));
        Line(canvas, $"M0 {-Radius} V{Radius}", 7, Lacquer.Darker(0.4f));
        // A thin dark line down the thick bar, where the two halves of the window meet.
        Line(canvas, $"M0 {-Radius} V{Radius}", 1.2f, Edge);
    }

    static void Sun(SKCanvas canvas)
    {
        SKColor[] paints = [Gold, new(0xff, 0x9c, 0x40), new(0xff, 0xb4, 0x48), new(0xf8, 0x7c, 0x4c)];
        // A fixed seed, so the prints are in the same disorder each time. Another call to it
        // within the loop would move all that follow.
        var random = new Random(5);
        // Handprints for rays. The last one is still missing.
        for (var i = 0; i < 7; i++)
        {
            canvas.Save();
            // Angles count from straight up. The prints go from about -116 to 82 degrees, each up
            // to 4 off; the next would be near 115, and the space below stays empty.
            canvas.RotateDegrees(-116 + i * 33 + random.Next(-4, 5));
            // Acts after the turn and so moves the hand outwards along the ray, 72 to 75 from the
            // middle, with the fingers pointing away from the face.
            canvas.Place(0, -72 - random.Next(4), random.Next(-12, 12), 0.4f);
            // Mirrors every second print, so that left and right hands take turns.
            if (i % 2 == 0) canvas.Scale(-1, 1);
            Print(canvas, paints[i % 4]);
            canvas.Restore();
        }

        // The two drips start inside the face at y 26 and run down to 43 and 51. They are joined
        // to it so that the outline goes round them instead of across.
        using var face = Brush.Joined([Brush.Path("M-45 -2 C-46 -28 -22 -46 2 -45 C28 -45 46 -24 45 0 C46 26 24 46 -2 44 C-28 45 -46 24 -45 -2 Z"), .. new[] { (-27f, 43f), (29, 51) }.Select(static drip => Ribbon.Limb(new(drip.Item1, 26), 2.6f, new(drip.Item1, drip.Item2), 2))]);
        // Stroked before the fill, which covers the inner half and leaves 2.5 of the outline
        // outside.
        canvas.Stroke(face, 5, new(0xe0, 0x60, 0x30));
        canvas.Fill(face, Brush.Down(face.Bounds, Gold.Lighter(0.3f), new(0xff, 0xa8, 0x40)));
        canvas.Within(face, strokes =>
        {
            // Strokes of fingers.
            Line(strokes, "M-40 -10 C-30 -40 0 -46 26 -34 M-34 -6 C-24 -32 0 -36 20 -28 M40 12 C30 36 4 42 -18 36 M34 8 C26 28 6 34 -10 30 M-42 8 C-40 22 -34 30 -24 36 M42 -12 C40 -22 36 -28 30 -32", 2.4f, SKColors.White.WithAlpha(90));
            // The edges of the lattice bar behind the paper: it is 7 wide, hence 3.5 to either
            // side. The lines fit only while the sun is centred on the bar.
            Line(strokes, "M-3.5 -50 V50 M3.5 -50 V50", 1, new(0xd0, 0x70, 0x30, 0x90));
        });
        foreach (var side in new[] { -1, 1 })
        {
            using var cheek = Brush.Circle(side * 29, 11, 6);
            canvas.Fill(cheek, new SKColor(0xf8, 0x70, 0x58, 0xc0));
            // The eyes are the pulls of the window, one on each half.
            using var pull = Brush.Circle(side * 17, -7, 8);
            canvas.Fill(pull, new SKColor(0x40, 0x18, 0x28));
            canvas.BrassEdge(pull, 2.4f);
        }

        // The cord that ties the window shut is also the mouth. Its ends lie at y 1, the lower rim
        // of the pulls, whose middle is at -7 and radius 8, so it must be drawn after them.
        Rope(canvas, "M-17 1 C-16 30 16 30 17 1", 5, new(0x90, 0x20, 0x28), new(0xf8, 0x70, 0x60));
    }

    /// <summary>Of a small hand, 100 high round the middle of its palm.</summary>
    static void Print(SKCanvas canvas, SKColor paint)
    {
        // Hand makes a new path on each call, and it is disposed here.
        using var hand = Hand();
        canvas.Fill(hand, Brush.Down(hand.Bounds, paint.Lighter(0.3f), paint));
        canvas.FillBeyond(hand, new(2, 2.4f), SKColors.White.WithAlpha(90));
    }

    /// <summary>Only what touches leaves paint: there is none between palm and fingers, nor in the hollow of the hand.</summary>
    static SKPath Hand()
    {
        (SKPoint Root, SKPoint Tip, float Thick)[] fingers = [(new(-24, -32), new(-31, -50), 8.6f), (new(-9, -38), new(-11, -60), 9), (new(9, -38), new(12, -58), 9), (new(25, -29), new(32, -44), 8), (new(-38, 2), new(-49, -9), 9)];
        using var hollow = Brush.Path("M-8 4 C-4 -6 14 -6 17 6 C17 12 10 10 6 15 C2 24 -4 22 -6 16 C-10 12 -10 8 -8 4 Z");
        using var hand = Brush.Joined([Brush.Path("M-29 -14 C-24 -26 24 -26 31 -12 C38 6 32 32 14 38 C0 42 -18 40 -27 28 C-36 14 -35 -4 -29 -14 Z"), .. fingers.Select(static finger => Ribbon.Limb(finger.Root, finger.Thick, finger.Tip, finger.Thick * 0.94f))]);
        // Cut out rather than painted over, so that whatever is below shows through the hollow.
        // The result is a new path that belongs to the caller.
        return hand.Op(hollow, SKPathOp.Difference);
    }

    /// <summary>
    /// Drawn after the window, as its ledge at y 52 hides the foot of the frame, which reaches down
    /// to 70.
    /// </summary>
    static void Sill(SKCanvas canvas)
    {
        Shape(canvas, "M-600 58 H600 V110 H-600 Z", Lacquer.Darker(0.36f), Lacquer.Darker(0.7f), 2.4f);
        Shape(canvas, "M-600 52 H600 V62 H-600 Z", Lacquer.Lighter(0.3f), Lacquer, 1.6f);
        FlatGlow(canvas, MiddleX, 57, 150, 0.05f, Gold, 0.9f);
        foreach (var x in new[] { -350, -220, 220, 350 })
        {
            using var plate = Brush.Star(x, 85, 15, 10, 6);
            canvas.Fill(plate, Brush.Down(plate.Bounds, Palette.BrassLight, Palette.Brass));
            canvas.Stroke(plate, 1.6f, Edge);
            canvas.Ball(x, 85, 4, Tone.Brass, 1.4f);
        }

        canvas.Glow(-140, 86, 64, Gold, 0.6f);
        canvas.Save();
        // A single stray print at half size, about 50 high, laid over its own glow.
        canvas.Place(-140, 88, -14, 0.5f);
        Print(canvas, Gold);
        canvas.Restore();
    }
}
