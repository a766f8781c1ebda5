/*
 * Paints the festival's prizes, each by a method that works in fixed coordinates and layers its
 * parts from back to front. The clear things, bag and bottle, are filled, given their liquid under
 * a clip, and edged once that clip is lifted. Scattered sparks and threads come from Random with a
 * fixed seed, so a picture is the same at each drawing. ConsolationPrize calls Ring twice, with
 * the seed drawn in between.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>What the festival's stalls give, and what they take for it. Each prize looks as its stall tells about it.</summary>
static partial class ItemPictures
{
    public static void Sparkler(SKCanvas canvas)
    {
        canvas.Glow(20, 34, 200, Palette.Flame, 1);
        Line(canvas, "M-150 -150 L16 30", 15, new(0x3c, 0x14, 0x38));
        // The steps of 25 and 27 follow the slope of the stick, so that the five bands stay on it;
        // they run from (-150, -150) to (-28, -18).
        foreach (var (i, color) in new SKColor[] { new(0xe8, 0x48, 0x58), new(0xf8, 0xd0, 0x58), new(0x58, 0xb0, 0x70), new(0x58, 0x90, 0xe8), new(0xb0, 0x68, 0xd0) }.Index())
            Line(canvas, $"M{-150 + i * 25} {-150 + i * 27} l22 24", 9, color);
        Line(canvas, "M-24 -12 L14 28", 9, new(0x90, 0x48, 0x30));
        // Each spark takes seven numbers, two for itself and five for its needles. One more call
        // inside the loop would change the sparks after it.
        var random = new Random(9);
        for (var i = 0; i < 26; i++)
        {
            // Each spark has its own slot of a 26th of the circle and strays over at most 0.6 of
            // it, which leaves at least some 5.5 degrees to the next.
            var (sin, cos) = MathF.SinCos(MathF.Tau * (i + random.NextSingle() * 0.6f) / 26);
            var reach = 74 + random.NextSingle() * 70;
            var (x, y) = (20 + cos * reach, 34 + sin * reach);
            // The spark starts 30 from the centre at (20, 34) and ends 74 to 144 away. Its middle
            // point is measured from y 28 instead of 34, which bends the line upward. The wide,
            // half-clear stroke goes under the thin one as its halo.
            Line(canvas, $"M{20 + cos * 30} {34 + sin * 30} Q{20 + cos * reach * 0.6f} {28 + sin * reach * 0.6f} {x} {y}", 7, Palette.FlameEdge.WithAlpha(150), 3);
            Line(canvas, $"M{20 + cos * 30} {34 + sin * 30} Q{20 + cos * reach * 0.6f} {28 + sin * reach * 0.6f} {x} {y}", 3, Palette.FlameHeart);
            // Each spark bursts once more, like a pine needle.
            for (var k = 0; k < 5; k++)
            {
                var (s, c) = MathF.SinCos(random.NextSingle() * MathF.Tau);
                Line(canvas, $"M{x} {y} l{c * 20} {s * 20}", 3, new(0xff, 0xd8, 0x80));
            }

            canvas.Glow(x, y, 15, SKColors.White, 0.9f);
        }

        canvas.Glow(20, 34, 70, SKColors.White, 0.9f);
        using var drop = Brush.Circle(20, 36, 26);
        // The centre of the gradient lies 10 up and to the left of the drop's own, so the far edge
        // is 36 away from it; Clamp fills what is beyond 30 with the last orange.
        canvas.Fill(drop, SKShader.CreateRadialGradient(new(14, 28), 30, [SKColors.White, new(0xff, 0xd0, 0x60), new(0xf0, 0x60, 0x20)], [0, 0.5f, 1], SKShaderTileMode.Clamp));
    }

    /// <summary>A goldfish in its bag of water, and the ticket that hangs on it.</summary>
    public static void GoldfishPrize(SKCanvas canvas)
    {
        canvas.Silk("M-38 -86 C-60 -160 30 -190 44 -140 C54 -100 0 -100 -10 -84", 9, new(0xe8, 0x40, 0x48));
        using var bag = Brush.Path("M-44 -86 C-60 -98 -76 -122 -70 -134 C-40 -120 10 -120 32 -136 C38 -120 22 -98 6 -86 C70 -62 116 -10 112 60 C108 128 50 152 -20 152 C-96 152 -146 124 -148 56 C-150 -10 -104 -62 -44 -86 Z");
        canvas.Shadow(bag, 9, 8, 120);
        canvas.Fill(bag, Brush.Across(bag.Bounds, new(0xe8, 0xf8, 0xff, 0xd0), new(0x90, 0xc8, 0xf0, 0xa0), new(0x50, 0x78, 0xc8, 0xc0)));
        canvas.Save();
        canvas.ClipPath(bag, antialias: true);
        Shape(canvas, "M-160 -22 C-90 -8 30 -38 130 -18 V160 H-160 Z", new(0x8c, 0xe0, 0xf8), new(0x28, 0x78, 0xc8), 0);
        Line(canvas, "M-160 -22 C-90 -8 30 -38 130 -18", 6, SKColors.White.WithAlpha(220));
        canvas.Restore();
        // The fish is not clipped, so place and scale have to keep it in the bag: at 1.1 it spans
        // x from about -112 to 86.
        canvas.At(-24, 54, 1.1f, static fish =>
        {
            fish.Solid("M36 -6 C66 -46 100 -40 98 -22 C92 -8 92 4 100 24 C92 44 60 34 36 8 Z", new(0xff, 0x98, 0x70), 5);
            fish.Solid("M-80 4 C-66 -44 10 -52 48 0 C14 46 -60 46 -80 4 Z", new(0xff, 0x58, 0x38), 5);
            fish.Solid("M-22 -34 C-12 -60 22 -58 26 -34 C12 -28 -8 -32 -22 -34 Z M-20 14 C-8 18 6 28 4 44 C-14 42 -24 30 -20 14 Z", new(0xff, 0xa0, 0x78), 4);
            Line(fish, "M-34 -22 C-26 -8 -26 8 -34 22 M-8 -12 q8 8 0 16 M10 -10 q8 8 0 16 M-4 14 q8 8 0 12", 4, new(0xc0, 0x28, 0x28, 0xc0));
            using var eye = Brush.Circle(-54, -8, 10);
            fish.Fill(eye, new SKColor(0x20, 0x10, 0x28));
            using var light = Brush.Circle(-57, -12, 4);
            fish.Fill(light, SKColors.White);
        });
        foreach (var (x, y, size) in new[] { (-116f, 26f, 7f), (-106, 2, 5), (-122, -4, 4) })
        {
            using var bubble = Brush.Circle(x, y, size);
            canvas.Stroke(bubble, 3, SKColors.White.WithAlpha(220));
        }

        canvas.Stroke(bag, 5, new(0x28, 0x40, 0x80));
        Line(canvas, "M-118 10 C-110 -26 -84 -50 -52 -62", 11, SKColors.White.WithAlpha(220), 1);
        Line(canvas, "M-50 -86 H10", 13, new(0xe8, 0x40, 0x48));
        canvas.At(98, -50, 0.5f, static ticket =>
        {
            ticket.RotateDegrees(22);
            Ticket(ticket);
        });
    }

    /// <summary>A bottle of lemonade, with the end of the night in it.</summary>
    public static void BottlePrize(SKCanvas canvas)
    {
        canvas.Glow(0, 50, 180, new(0xff, 0xa8, 0x80), 0.9f);
        canvas.Save();
        canvas.RotateDegrees(9);
        using var glass = Brush.Path("M-30 -172 H30 L32 -116 C32 -104 20 -94 20 -84 C20 -70 62 -54 66 -16 V140 C66 160 54 168 36 168 H-36 C-54 168 -66 160 -66 140 V-16 C-62 -54 -20 -70 -20 -84 C-20 -94 -32 -104 -32 -116 Z");
        canvas.Shadow(glass, 9, 8, 130);
        canvas.Fill(glass, Brush.Across(glass.Bounds, new(0xc8, 0xf8, 0xf4), new(0x58, 0xc0, 0xd0), new(0x20, 0x68, 0xa0)));
        // This second Save holds only the clip, within the first, which holds the tilt. The first
        // Restore frees the marble and the edges from the clip; the second sets the canvas upright
        // for the glint.
        canvas.Save();
        canvas.ClipPath(glass, antialias: true);
        Shape(canvas, "M-80 -18 C-30 -8 30 -28 80 -14 V180 H-80 Z", new(0x78, 0x78, 0xe0), new(0xff, 0xc0, 0x80), 0);
        canvas.Glow(0, 84, 96, new(0xff, 0xf0, 0xb0));
        canvas.Restore();
        canvas.At(0, 72, 0.46f, Dew);
        using (var marble = Brush.Circle(0, -104, 17)) canvas.CutStone(marble, new(0x70, 0xc8, 0xff), 8, 0.5f, 4);
        canvas.LitEdges(glass, 8);
        canvas.Stroke(glass, 6, new(0x18, 0x38, 0x68));
        Line(canvas, "M-48 0 V130 M-14 -152 V-120", 10, SKColors.White.WithAlpha(200), 1);
        canvas.Solid("M-38 -188 H38 V-158 H-38 Z", new(0x48, 0x90, 0xe8));
        canvas.Restore();
        canvas.Glint(76, -38, 30);
    }

    /// <summary>From the shooting gallery: the cork is still in it.</summary>
    static void TargetPrize(SKCanvas canvas)
    {
        canvas.At(0, -52, 0.74f, static crystals => Crystals(crystals, s_quartz, 2));
        canvas.Wood("M-136 30 H136 L124 156 H-124 Z", new(0xc8, 0x88, 0x50), 6);
        canvas.Solid("M-146 22 H146 V50 H-146 Z", new(0xe0, 0x48, 0x48));
        // Largest first, since each smaller disc covers the middle of the one before; what remains
        // are bands 14 wide.
        foreach (var (radius, color) in new[] { (50f, new SKColor(0xf8, 0xf0, 0xe0)), (36, new(0xe0, 0x48, 0x48)), (22, new(0xf8, 0xf0, 0xe0)) })
        {
            using var ring = Brush.Circle(0, 100, radius);
            canvas.Solid(ring, color, 3);
        }

        canvas.Solid("M-2 88 L44 62 L60 88 L12 114 C-2 116 -10 98 -2 88 Z", new(0xd8, 0xa0, 0x68));
        Line(canvas, "M16 92 l6 4 M32 82 l7 3 M28 98 l5 3 M44 76 l5 6", 4, new(0x80, 0x50, 0x30));
        Line(canvas, "M-62 62 L-46 76 M-70 100 H-56 M-58 134 L-46 124", 6, Palette.FlameHeart);
    }

    /// <summary>Candy floss in the shape of a star, or so the stall says.</summary>
    public static void FlossPrize(SKCanvas canvas)
    {
        canvas.Glow(0, -30, 180, new(0xa0, 0xc0, 0xff), 0.8f);
        canvas.Wood("M-9 60 H9 L6 188 H-6 Z", new(0xe8, 0xc0, 0x88));
        var floss = new List<SKPath>();
        for (var i = 0; i < 10; i++)
        {
            // Ten directions, 36 degrees apart, beginning straight up because y grows downward. An
            // even i makes an arm of three shrinking puffs, the first arm reaching up to y -172
            // (-26 - 124 - 22); an odd one fills the hollow between two arms with a single puff.
            var (sin, cos) = MathF.SinCos(MathF.PI * i / 5 - MathF.PI / 2);
            if (i % 2 == 1) floss.Add(Brush.Circle(cos * 50, -26 + sin * 50, 40));
            else foreach (var (way, size) in new[] { (54f, 44f), (92, 34), (124, 22) }) floss.Add(Brush.Circle(cos * way, -26 + sin * way, size));
        }

        floss.Add(Brush.Circle(0, -26, 70));
        // The 21 circles become one path, which serves both as the filled star and as the clip for
        // tints and threads. The puff between the two lower arms reaches y 64 and so hides the top
        // of the stick, which starts at 60.
        using var star = Brush.Joined(floss);
        canvas.Solid(star, new(0xc8, 0xc8, 0xff), 6);
        canvas.Save();
        canvas.ClipPath(star, antialias: true);
        canvas.Glow(-60, -80, 120, new(0xff, 0xc8, 0xe8), 0.8f);
        canvas.Glow(70, 50, 110, new(0x90, 0xe0, 0xff), 0.7f);
        var random = new Random(2);
        for (var i = 0; i < 46; i++)
        {
            var (x, y) = (random.Next(-140, 130), random.Next(-150, 100));
            Line(canvas, $"M{x} {y} q14 -14 30 -2 q8 12 -6 18", 4, SKColors.White.WithAlpha((byte)random.Next(70, 190)), 0.6f);
        }

        canvas.Restore();
        canvas.At(0, -24, 0.34f, static soul =>
        {
            using var stone = Brush.Star(0, 0, 150, 76, 5);
            soul.CutStone(stone, new(0x70, 0x90, 0xff), 10, 0.5f, 12);
        });
        canvas.Glint(-70, -78, 26);
        canvas.Glint(84, -10, 20);
    }

    /// <summary>A ring that missed its peg, and the seed that consoles.</summary>
    static void ConsolationPrize(SKCanvas canvas)
    {
        canvas.Wood("M-150 118 H150 L136 160 H-136 Z", new(0xb8, 0x78, 0x48));
        canvas.Solid("M78 -92 H106 L110 122 H74 Z", new(0x58, 0x90, 0xe0));
        canvas.Solid("M76 -40 H108 L109 -10 H75 Z M75 34 H109 L110 66 H74 Z", new(0xf8, 0xf0, 0xe0), 4);
        using (var knob = Brush.Circle(92, -102, 24)) canvas.Solid(knob, new(0xf0, 0xc0, 0x48));
        // The far half has to be there before the seed and the near half after it, or the ring
        // would not seem to lie around the seed.
        Ring(canvas, false);
        canvas.At(-44, 24, 0.78f, static seed => Seeds(seed, 0, 1));
        Ring(canvas, true);
    }

    /// <param name="front">The half that is nearer.</param>
    static void Ring(SKCanvas canvas, bool front)
    {
        canvas.Save();
        canvas.Translate(-42, 84);
        canvas.RotateDegrees(-8);
        canvas.Scale(1, 0.36f);
        using var ring = Brush.Circle(0, 0, 104);
        // The clip is set after the moving, tilting and flattening, so it cuts the ring along its
        // own long axis. From y 0 downward is the near half; Difference leaves the far one. Both
        // calls draw the whole ring, so edges and stripes meet at the cut.
        canvas.ClipRect(new(-200, 0, 200, 200), front ? SKClipOperation.Intersect : SKClipOperation.Difference);
        canvas.Stroke(ring, 36, new(0x50, 0x18, 0x30));
        canvas.Stroke(ring, 24, new(0xf0, 0x58, 0x58));
        // A stripe and its gap take 82 and the ring measures about 653 round, so nearly eight
        // pairs fit and the pattern closes almost evenly. Another radius or dash would upset this.
        using var stripes = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 24, Color = new(0xff, 0xf0, 0xe0), PathEffect = SKPathEffect.CreateDash([34, 48], 0) };
        canvas.DrawPath(ring, stripes);
        canvas.Restore();
    }
}
