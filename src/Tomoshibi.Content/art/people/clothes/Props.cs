/*
 * Paints props on a canvas, each by a method that builds it from back to front, so the order of
 * the calls decides what covers what. Some things use the units they are given, others first move
 * the canvas to their own place, and that move is still in force when they return. A caller that
 * goes on painting has to save the canvas before and restore it after. The methods do not depend
 * on each other, but Beads and BeadsBehind share one ring of numbered places.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>What people carry and wear besides weapons and clothes. Things for a fist lie round the fist's middle, all others round their own.</summary>
static partial class Props
{
    /// <summary>
    /// Shared by letter, book, fans, cup and calendar, so a change shows in them all.
    /// </summary>
    static readonly Tone s_paper = Tone.Warm(new(0xfa, 0xf2, 0xe2));

    /// <summary>Burning, 70 high, hanging from (0, −52).</summary>
    public static void Lantern(SKCanvas canvas)
    {
        // The glow has to come first, or it would wash over the metal and the glass.
        canvas.Glow(0, 4, 96, Palette.Flame, 0.5f);
        canvas.Stroke("M0 -52 V-26", 6, Tone.Brass.Line);
        canvas.Stroke("M0 -52 V-26", 2.6f, Tone.Brass.Color);
        using var glass = Brush.Path("M-19 -14 H19 L23 26 H-23 Z");
        canvas.Form(glass, new(Palette.FlameHeart, Palette.Flame), 6, 5);
        canvas.Form("M0 -8 C-3 2 -12 6 -10 16 C-8 25 8 25 10 15 C11 6 3 2 0 -8 Z", Tone.Flat(Palette.FlameEdge), 0, 0);
        canvas.Form("M0 6 C-2 12 -5 13 -4 18 C-3 22 4 22 4 17 C5 12 2 10 0 6 Z", Tone.Flat(Palette.FlameHeart), 0, 0);
        canvas.Stroke("M-18 -14 L-22 26 M18 -14 L22 26", 5, Tone.Brass.Color);
        // Cap and foot come after the bars and cover their ends at -14 and 26.
        canvas.Form("M-24 -12 C-22 -26 -10 -30 0 -30 C10 -30 22 -26 24 -12 Z", Tone.Brass, 6, 5);
        canvas.Form("M-27 25 H27 V36 H-27 Z", Tone.Brass, 4, 5);
    }

    public static void Letter(SKCanvas canvas)
    {
        // From here on, (0, 0) is the middle of the letter and no longer that of the fist.
        canvas.Place(-4, -82, -8);
        canvas.Form("M-76 -56 H76 V56 H-76 Z", s_paper, 9, 5);
        canvas.Stroke("M-74 -54 L0 8 L74 -54 M-74 54 L-20 -6 M74 54 L20 -6", 2.6f, s_paper.Line.WithAlpha(170));
        // The seal sits where the folds of the flap meet, at (0, 8).
        canvas.Ball(0, 8, 13, new SKColor(0xe0, 0x9c, 0x34));
    }

    /// <summary>Its strap over the chest, the bag at the hip; in body units.</summary>
    public static void Satchel(SKCanvas canvas)
    {
        // Over the shoulder it goes on at the back.
        using var body = Body.Trunk(1);
        // Clipped to the body, so the strap ends at the shoulder's outline. The lambda is static
        // and takes the canvas as its parameter, so it captures nothing.
        canvas.Within(body, static canvas =>
        {
            using var strap = Ribbon.Along("M136 -10 C108 100 40 220 -112 336", _ => 32);
            canvas.Form(strap, Tone.Leather, 9);
            // Two seams beside the strap's middle line: their ends lie about 11.7 from it, within
            // the half width of 16. A new course for the strap needs all three curves changed.
            canvas.Stitch("M125 -14 C97 92 30 210 -121 327 M147 -6 C119 108 50 230 -103 345", Needlework.LeatherThread, 2);
        });
        // Only now, because the strap is in body units. The bag lies outside the clip and can
        // stand out past the hip.
        canvas.Place(-136, 424, -3, 0.94f);
        canvas.Form("M-68 -68 C-64 -80 -54 -86 -42 -86 L56 -80 C70 -78 78 -70 78 -56 L80 66 C78 80 66 88 52 86 L-60 74 C-74 72 -82 62 -80 48 Z", Tone.Leather, 14);
        canvas.Form("M-70 -72 C-64 -82 -54 -86 -42 -86 L56 -80 C70 -78 78 -70 78 -56 L78 -22 C50 10 -50 10 -74 -30 Z", Tone.Leather.Color.Lighter(0.08f), 10);
        canvas.Stitch("M-66 -32 C-42 -2 48 0 70 -26 M-68 -12 L-70 48 C-70 60 -60 64 -52 64 L50 76 C62 76 70 70 70 58 L69 -4", Needlework.LeatherThread, 2.4f);
        canvas.Stroke("M-68 -66 C-62 -76 -52 -81 -42 -81 L52 -75", 3, Tone.Leather.Lit.WithAlpha(200));
        canvas.Form("M-4 -18 H10 V14 C6 20 0 20 -4 14 Z", Tone.Leather.Color.Darker(0.2f), 4, 4);
        canvas.Ball(3, 0, 9, Tone.Brass);
    }

    /// <summary>Round the neck, in body units.</summary>
    public static void Beads(SKCanvas canvas)
    {
        // Numbers 2 to 18 lie in front; 10, the lowest, is left out because the brass bead takes
        // its place.
        for (var i = 2; i < 19; i++)
            if (i != 10) Bead(canvas, i);
        canvas.Ball(6, 91, 14, Tone.Brass);
    }

    /// <summary>Those that the neck hides, or half of them.</summary>
    public static void BeadsBehind(SKCanvas canvas)
    {
        // The four numbers that Beads leaves to the back, from the outermost inwards on both
        // sides, so the inner bead overlaps the outer one.
        foreach (var i in new[] { 0, 1, 20, 19 }) Bead(canvas, i);
    }

    static void Bead(SKCanvas canvas, int number)
    {
        // Numbers 0 to 20 go from 1.3π to -0.3π, round by the chest. Number 10 is at 0.5π, which
        // gives (6, 90).
        var (sin, cos) = MathF.SinCos(MathF.PI * (1.3f - 1.6f * number / 20));
        // Above the middle the ring is only 34 high, below it 74, so it looks as if it hangs.
        // Number 0 lands near (-34, -11).
        canvas.Ball(6 + cos * 68, 16 + sin * (sin < 0 ? 34 : 74), 11.5f, new SKColor(0x9c, 0x4c, 0x38));
    }

    /// <summary>On a bow at the neck, in body units.</summary>
    public static void Bell(SKCanvas canvas)
    {
        // Centred on x = -14 like the knot of the dress's front bow, which it covers when painted
        // after it.
        canvas.Ball(-14, 58, 17, Tone.Brass, 5);
        canvas.Stroke("M-30 56 C-22 61 -6 61 2 56 M-14 62 V72", 3, Tone.Brass.Line);
        canvas.Ball(-14, 64, 3.4f, Tone.Brass.Line, 0);
    }

    public static void Sparkler(SKCanvas canvas)
    {
        var heart = new SKPoint(-30, -140);
        canvas.Stroke("M0 40 L-28 -132", 7, Tone.Brass.Line);
        canvas.Stroke("M0 40 L-28 -132", 3, Tone.Brass.Color);
        canvas.Glow(heart.X, heart.Y, 120, Palette.Flame, 0.8f);
        // The fixed seed gives the same sparks at each painting, so the picture does not change
        // from one run to the next.
        var random = new Random(7);
        for (var i = 0; i < 26; i++)
        {
            // Steps of 2.4 radians, about 137.5 degrees, spread the rays evenly without forming
            // visible spokes.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // From 26 up to just under 56.
            var length = 26 + random.NextSingle() * 30;
            var end = new SKPoint(heart.X + cos * length, heart.Y + sin * length);
            canvas.Stroke($"M{heart.X + cos * 8} {heart.Y + sin * 8} L{end.X} {end.Y}", 2, Palette.Flame);
            using var spark = Brush.Star(end.X, end.Y, 7, 2, 4);
            canvas.Fill(spark, Palette.FlameHeart);
        }

        // Last, with radius 9, to cover the inner ends of the rays, which start 8 from the middle.
        using var ball = Brush.Circle(heart.X, heart.Y, 9);
        canvas.Fill(ball, SKColors.White);
    }

    /// <summary>Closed, 210 by 270, seen from its front.</summary>
    public static void Book(SKCanvas canvas)
    {
        canvas.Place(428, 766, -7);
        Tone cover = new SKColor(0x20, 0x68, 0x54);
        // The pages stand out 14 to the right of the cover and 10 below it. The two lines at 100
        // and 106 mark single leaves in that strip.
        canvas.Form("M-96 -124 H112 V138 H-96 Z", s_paper, 6);
        canvas.Stroke("M106 -118 V132 M100 -118 V132", 1.8f, s_paper.Line.WithAlpha(110));
        canvas.Form("M-104 -132 H98 V128 H-104 Z", cover, 14);
        canvas.Stroke("M-86 -114 H80 V110 H-86 Z", 3.4f, Tone.Brass.Color);
        canvas.Stroke("M-98 -130 V126", 4, cover.Line.WithAlpha(120));
        using var star = Brush.Star(-2, -2, 42, 17, 8);
        canvas.Form(star, Tone.Brass, 5, 4);
    }

    public static void Fan(SKCanvas canvas)
    {
        const int Blades = 9;
        const float From = 178, Span = 128, Reach = 172, Inner = 62;
        Tone red = new SKColor(0xe8, 0x5c, 0x44), gold = new SKColor(0xf4, 0xd0, 0x84);
        for (var i = 0; i < Blades; i++)
        {
            // Each blade takes 128 / 9, about 14.2 degrees, and one more to slip under the next,
            // so no gap shows. Blade 0 runs from 178 to about 193.2, and blade 1 starts at about
            // 192.2.
            var (a, b) = (From + Span * i / Blades, From + Span * (i + 1) / Blades + 1);
            // The middle of the outer edge is pushed out by 3, which gives the fan a scalloped
            // rim.
            using var leaf = Brush.Polygon(On(a, Inner), On(a, Reach), On((a + b) / 2, Reach + 3), On(b, Reach), On(b, Inner));
            canvas.Form(leaf, i % 2 == 0 ? s_paper : gold, 0, 5);
            using var rim = Brush.Polygon(On(a, Reach - 26), On(a, Reach), On((a + b) / 2, Reach + 3), On(b, Reach), On(b, Reach - 26));
            canvas.Fill(rim, i % 2 == 0 ? red.Color : red.Color.Darker(0.12f));
            var (low, high) = (On(a, 4), On(a, Reach));
            // The rib lies on the blade's first edge, over the seam with the blade before. It
            // starts at 4, far inside the paper at 62, so the bare sticks show near the hand.
            canvas.Stroke($"M{low.X} {low.Y} L{high.X} {high.Y}", 3, red.Line.WithAlpha(200));
        }

        static SKPoint On(float degrees, float radius)
        {
            var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
            // Angles grow clockwise, as y points down: 270 is straight up. The 8 sets the pivot a
            // little below the fist's middle.
            return new(cos * radius, sin * radius + 8);
        }
    }

    public static void ShutFan(SKCanvas canvas)
    {
        Tone red = new SKColor(0xe8, 0x5c, 0x44);
        canvas.Form("M-7 44 L-17 -176 H17 L7 44 Z", s_paper, 7, 5);
        canvas.Form("M-17 -176 H17 L15 -146 H-15 Z", red, 4, 4);
        // The ribs draw together towards the rivet, which is painted over them.
        canvas.Stroke("M-8 -172 L-3 40 M1 -174 L1 40 M9 -172 L4 40", 2.4f, red.Line.WithAlpha(170));
        canvas.Ball(0, 34, 6, Tone.Brass, 3);
    }

    public static void Star(SKCanvas canvas)
    {
        using var star = Brush.Star(0, 0, 52, 24);
        canvas.Form(star, new(new(0xff, 0xec, 0xa0), new(0xf0, 0xb8, 0x58)), 8);
    }

    public static void Cup(SKCanvas canvas)
    {
        canvas.Place(450, 786);
        Tone glaze = new SKColor(0x4c, 0x88, 0xa4);
        canvas.Form("M-50 -48 C-50 10 -44 48 -30 62 H30 C44 48 50 10 50 -48 Z", glaze, 14);
        canvas.Stroke("M-48 -8 C-20 2 20 2 48 -8", 4, s_paper.Color);
        // The drink covers the straight upper edge of the cup and so gives it a round mouth.
        canvas.Form("M-50 -48 C-40 -64 40 -64 50 -48 C40 -32 -40 -32 -50 -48 Z", new SKColor(0xa0, 0xc0, 0x60), 5, 5);
        foreach (var steam in (string[])["M-18 -66 C-34 -92 -4 -106 -20 -138", "M12 -66 C0 -92 26 -104 12 -134"])
        {
            // The width is 0 at both ends and 9 halfway, so the steam tapers off.
            using var wisp = Ribbon.Along(steam, t => 9 * MathF.Sin(MathF.PI * t));
            canvas.Fill(wisp, SKColors.White.WithAlpha(110));
        }
    }

    public static void Calendar(SKCanvas canvas)
    {
        canvas.Place(446, 802, -6);
        Tone red = new SKColor(0xc8, 0x3c, 0x38);
        canvas.Form("M-88 -98 H88 V100 H-88 Z", s_paper, 9);
        canvas.Form("M-88 -98 H88 V-48 H-88 Z", red, 7, 5);
        canvas.Stroke("M-36 -14 H36 M-46 26 H24 M-30 66 H44", 10, new(0x38, 0x34, 0x58));
        // The rings run from -112 to -88, across the sheet's upper edge at -98, as if they held
        // it.
        canvas.Stroke("M-48 -112 V-88 M46 -112 V-88", 9, new(0x50, 0x50, 0x68));
    }

    /// <summary>Of bamboo. Its cup is at the upper end and opens to the right.</summary>
    public static void Ladle(SKCanvas canvas)
    {
        Tone bamboo = new SKColor(0xe4, 0xc0, 0x7c);
        using var handle = Brush.Box(new(-7, -160, 7, 90), 5);
        canvas.Form(handle, bamboo, 4, 5);
        // Tipped, so that it runs over its far edge.
        canvas.RotateDegrees(-26, 0, -190);
        canvas.Form("M-46 -232 H30 C40 -210 40 -170 30 -148 H-46 C-54 -170 -54 -210 -46 -232 Z", bamboo, 12);
        // Its left and right curves meet at the cup's corners, (30, -232) and (30, -148); change
        // them with the cup.
        canvas.Form("M30 -232 C42 -210 42 -170 30 -148 C18 -170 18 -210 30 -232 Z", new SKColor(0x90, 0xc8, 0xf0), 0, 5);
        canvas.Stroke("M-24 -232 C-30 -210 -30 -170 -24 -148", 4, bamboo.Shade);
    }
}
