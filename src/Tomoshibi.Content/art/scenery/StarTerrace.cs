/*
 * Paints a night scene on a fixed field of 1600 by 960, from back to front: sky, star figures,
 * clouds, floor, dial, telescope, loose pages. Paint is the one way in and calls the private
 * painters in turn, where a later one covers what an earlier one left. X ties the sky's glow, the
 * floor's joints and the dial to the same middle. Heaven, Dial, Telescope and Calendar save the
 * canvas before they move or turn it and restore it afterwards, so the next painter starts in
 * plain field coordinates.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// The star readers' terrace above the clouds. Whoever tries or grows their strength stands on its dial, between the signs of
/// the six classes. The sky stays calm: much is to be read there.
/// </summary>
static class StarTerrace
{
    /// <summary>
    /// The lower edge of the field cuts the dial: 650 * 0.18 is 117, so it spans y from 827 to 1061
    /// on a height of 960, and its far half stays in view.
    /// </summary>
    const float Width = 1600, Height = 960;
    // The dial lies flat. Its middle is where people stand.
    const float X = 958, Y = 944, Across = 650, Flat = 0.18f;

    static readonly SKColor s_edge = new(0x0c, 0x0e, 0x2c);
    static readonly SKColor s_gold = new(0xf0, 0xc0, 0x78);

    /// <summary>Over the whole field of a menu's place.</summary>
    public static void Paint(SKCanvas canvas)
    {
        Heaven(canvas);
        Constellations(canvas);
        Clouds(canvas);
        Floor(canvas);
        Dial(canvas);
        Telescope(canvas);
        Calendar(canvas);
    }

    static void Heaven(SKCanvas canvas)
    {
        using (var all = Brush.Box(new(0, 0, Width, Height), 0))
            canvas.Fill(all, Brush.Down(new(0, 0, Width, 840), new(0x08, 0x0b, 0x2a), new(0x0f, 0x16, 0x48), new(0x18, 0x22, 0x60), new(0x22, 0x28, 0x6c), new(0x54, 0x48, 0x90)));
        // The patches of light turn about (X, 500), with the same centre and the same -24 degrees
        // that MilkyWay is given. The canvas is restored before that call, or the band would be
        // turned twice.
        canvas.Save();
        canvas.RotateDegrees(-24, X, 500);
        // Places are offsets from the turning centre. The first tuple spells out float and SKColor
        // and so fixes the array's type, on which the later whole numbers and bare new rely.
        foreach (var (x, y, wide, color) in new[]
                 {
                     (-620f, 20f, 420f, new SKColor(0x60, 0x50, 0xd0)), (-300, -50, 380, new(0x40, 0x70, 0xd0)), (40, 50, 420, new(0x80, 0x50, 0xc0)),
                     (330, -50, 440, new(0x50, 0x70, 0xe0)), (640, 30, 420, new(0xa0, 0x58, 0xb8)),
                 }) FlatGlow(canvas, X + x, 500 + y, wide, 0.36f, color, 0.26f);
        canvas.Restore();
        Landscapes.MilkyWay(canvas, X, 500, -24, new(0x70, 0x80, 0xe0));
        canvas.Glow(X, 600, 560, new(0x50, 0x68, 0xd8), 0.2f);
    }

    /// <summary>As the readers see them: a lantern, and シフ on the run. Tall windows show them.</summary>
    static void Constellations(SKCanvas canvas)
    {
        foreach (var (x, y, size, lines) in new[]
                 {
                     (430f, 170f, 1.1f, "M0 -62 L0 -40 M-26 -40 L26 -40 L44 0 L26 44 L-26 44 L-44 0 Z M-10 18 L0 -16 L12 18 Z"),
                     (1040, 160, 1.3f, "M-96 34 L-70 0 L-40 -10 L30 -8 L56 -34 L84 -28 M56 -34 L48 -62 L30 -74 M48 -62 L64 -80 M30 -8 L44 26 L78 38 M-40 -10 L-30 24 L-62 46 M-70 0 L-92 -8"),
                 })
            canvas.At(x, y, size, sky =>
            {
                using var figure = Brush.Path(lines);
                sky.Stroke(figure, 1.6f, new(0xa8, 0xb8, 0xff, 0x80));
                // The same path gives the lines and the stars: its points are the corners.
                // Distinct drops corners where two strokes meet, such as 56 -34 in the second
                // figure, which would otherwise glow twice. Use straight lines only, since the
                // control points of a curve would become stars too.
                foreach (var point in figure.Points.Distinct())
                {
                    sky.Glow(point.X, point.Y, 13, SKColors.White, 0.8f);
                    using var star = Brush.Circle(point.X, point.Y, 2.4f);
                    sky.Fill(star, SKColors.White);
                }
            });
    }

    /// <summary>Only the highest peaks come through, and none where there is most to read.</summary>
    static void Clouds(SKCanvas canvas)
    {
        // A peak's top is at 850 - tall and its foot at 880, so 150 reaches up to y 700. The
        // slopes leave x from 542 to 1257 free.
        foreach (var (x, tall) in new[] { (330f, 130f), (430, 80), (1452, 150), (1560, 90), (40, 110) })
        {
            Shape(canvas, $"M{x - tall * 1.3f} 880 L{x - tall * 0.3f} {850 - tall * 0.66f} L{x} {850 - tall} L{x + tall * 0.36f} {850 - tall * 0.6f} L{x + tall * 1.4f} 880 Z", new(0x50, 0x58, 0xb0), new(0x70, 0x78, 0xc0), 0);
            // The snow shares its top and both shoulders with the mountain's outline above; change
            // those factors in both paths, or the cap slips off the rock.
            Shape(canvas, $"M{x} {850 - tall} L{x + tall * 0.36f} {850 - tall * 0.6f} L{x + tall * 0.14f} {850 - tall * 0.66f} L{x - tall * 0.04f} {850 - tall * 0.5f} L{x - tall * 0.3f} {850 - tall * 0.66f} Z", new(0xe8, 0xe4, 0xff), new(0xb0, 0xac, 0xe0), 0);
        }

        // The haze begins with alpha 0 at 824, above the peaks' feet at 880, so the mountains sink
        // into it without a hard line.
        using (var deep = Brush.Box(new(0, 824, Width, Height), 0)) canvas.Fill(deep, Brush.Down(deep.Bounds, new(0x78, 0x74, 0xb8, 0), new(0x68, 0x6c, 0xb4), new(0x30, 0x38, 0x78)));
        foreach (var (y, seed) in new[] { (806f, 3), (838, 4), (880, 6) }) Landscapes.CloudSea(canvas, y, seed, 0.7f);
    }

    static void Floor(SKCanvas canvas)
    {
        Shape(canvas, "M-180 984 A1100 150 0 0 1 2020 984 Z", s_edge, s_edge, 0);
        // The chord of 2220 is longer than twice the radius of 1100, so by the rules of SVG arcs
        // both radii grow to fit. The result is half an ellipse whose top is near y 809.
        Shape(canvas, "M-160 960 A1100 150 0 0 1 2060 960 Z", new(0x60, 0x60, 0xa8), new(0x38, 0x38, 0x74), 5);
        var joints = "";
        // Joints are 84 apart at y 800 and 150 apart at y 960, so they fan out from a point near y
        // 596, straight above the dial's middle.
        for (var i = -14; i < 15; i++) joints += $"M{X + i * 84} 800 L{X + i * 150} 960 ";
        Line(canvas, joints, 2.4f, s_edge.WithAlpha(90));
    }

    static void Dial(SKCanvas canvas)
    {
        canvas.Save();
        canvas.Translate(X, Y);
        // From here on, everything is drawn as true circles about the origin and pressed flat by
        // the canvas. Radii and stroke widths are therefore given as seen from above: the rim of
        // 18 is only about 3 high at its far side.
        canvas.Scale(1, Flat);
        using (var disc = Brush.Circle(0, 0, Across))
        {
            canvas.Fill(disc, SKShader.CreateRadialGradient(default, Across, [new(0x90, 0x98, 0xf0), new(0x58, 0x60, 0xb8), new(0x34, 0x38, 0x80)], SKShaderTileMode.Clamp));
            canvas.Stroke(disc, 18, s_gold.Darker(0.2f));
        }

        // The signs sit on the ring of 540 and the marks begin at 608; Sign and the marks below
        // repeat these numbers.
        foreach (var radius in new[] { 236f, 254, 540, 608 })
        {
            using var ring = Brush.Circle(0, 0, radius);
            canvas.Stroke(ring, radius > 500 ? 7 : 4, s_gold.WithAlpha(200));
        }

        var marks = "";
        // A mark stands at each 5 degrees. Every sixth is long and ends at 648, just within the
        // rim of 650.
        for (var i = 0; i < 72; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / 72);
            marks += $"M{cos * 608} {sin * 608} L{cos * (i % 6 == 0 ? 648 : 626)} {sin * (i % 6 == 0 ? 648 : 626)}";
        }

        Line(canvas, marks, 6, s_gold.WithAlpha(200));
        // Negative angles lie on the far half, which is the visible one. They pair up to -180, as
        // -163 and -17 do, so both sides mirror each other. The colours are entries 1 to 6 of the
        // palette's classes; entry 0 is passed over.
        foreach (var (i, turn) in new[] { -163, -140, -104, -76, -40, -17 }.Index()) Sign(canvas, turn, Palette.Classes[i + 1]);
        canvas.Restore();
    }

    /// <summary>Coloured glass over a light.</summary>
    static void Sign(SKCanvas canvas, float turn, SKColor color)
    {
        // Works in the dial's own flattened coordinates, so it must be called before Dial restores
        // the canvas.
        var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
        var (x, y) = (cos * 540, sin * 540);
        canvas.Glow(x, y, 190, color, 0.7f);
        using var glass = Brush.Circle(x, y, 52);
        canvas.Fill(glass, SKShader.CreateRadialGradient(new(x, y), 52, [color.Lighter(0.6f), color, color.Darker(0.3f)], SKShaderTileMode.Clamp));
        canvas.Stroke(glass, 10, s_gold);
    }

    static void Telescope(SKCanvas canvas)
    {
        canvas.Save();
        canvas.Translate(206, 724);
        Line(canvas, "M-110 216 H130", 24, s_edge.WithAlpha(150), 8);
        foreach (var leg in new[] { "M6 0 L14 190", "M-14 0 L-92 212", "M16 0 L98 212" }) Rod(canvas, leg, 17, new(0xa0, 0x68, 0x60), s_edge);
        Shape(canvas, "M-30 -14 H34 L26 34 H-22 Z", s_gold, s_gold.Darker(0.5f), 4);
        // The stand is drawn before this turn and stays upright. The tube is laid out along the x
        // axis, and -40 lifts its right end, where the lens is.
        canvas.RotateDegrees(-40);
        // Neighbouring tubes overlap by 6, as with -96 and -90, so no gap shows; the wider one is
        // drawn later and covers the joint.
        foreach (var (from, to, half) in new[] { (-214f, -90f, 20f), (-96, 84, 31), (78, 286, 43) })
        {
            using var tube = Brush.Box(new(from, -half, to, half), 4);
            canvas.Fill(tube, Brush.Down(tube.Bounds, new(0xc8, 0x98, 0x78), new(0x88, 0x5c, 0x60), new(0x48, 0x38, 0x60), new(0x2c, 0x28, 0x54)));
            canvas.Stroke(tube, 5, s_edge);
            foreach (var x in new[] { from + 4, to - 14 })
            {
                using var band = Brush.Box(new(x, -half - 6, x + 15, half + 6), 4);
                canvas.Fill(band, Brush.Down(band.Bounds, s_gold, s_gold.Darker(0.5f), s_edge.Lighter(0.1f)));
                canvas.Stroke(band, 4, s_edge);
            }
        }

        // The lens starts at 286, where the last tube ends, and must move with it.
        Shape(canvas, "M286 -44 C300 -30 300 30 286 44 Z", new(0xd0, 0xf0, 0xff), new(0x60, 0x88, 0xe0), 4);
        Shape(canvas, "M-60 -58 H60 V-42 H-60 Z M-40 -42 V-30 H-28 V-42 Z M30 -42 V-30 H42 V-42 Z", s_gold, s_gold.Darker(0.5f), 3);
        canvas.Restore();
    }

    /// <summary>The pages that 宙 has torn off, one each night, lie about.</summary>
    static void Calendar(SKCanvas canvas)
    {
        SKColor paper = new(0xf8, 0xf0, 0xe8), red = new(0xd8, 0x50, 0x50);
        // The page is turned in its own plane first and flattened after that, since the canvas
        // applies the last transform first. In the other order it would look squeezed instead of
        // lying on the floor.
        foreach (var (x, y, turn) in new[] { (330f, 912f, -14f), (392, 934, 20), (300, 948, 40), (452, 950, -30), (372, 892, 8) })
        {
            canvas.Save();
            canvas.Translate(x, y);
            canvas.Scale(1, 0.5f);
            canvas.RotateDegrees(turn);
            Shape(canvas, "M-20 -26 H20 V26 H-20 Z", paper, paper.Darker(0.16f), 2.6f);
            Shape(canvas, "M-20 -26 H20 V-14 H-20 Z", red, red, 0);
            Line(canvas, "M-10 -2 H10 M-10 8 H10", 4, s_edge);
            canvas.Restore();
        }
    }
}
