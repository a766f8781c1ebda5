/*
 * Paints a training court at night in units of 1280 by 720, which Page and Alcoves only move and
 * scale. Paint works from back to front: sky, firs, wall, hall, court, and then the things that
 * stand on it. Hall sets the niches between its pillars, and Niche picks its prize from s_prizes
 * by number. Some props are drawn around an origin of their own and moved into place, while Banner
 * has fixed heights and takes only an x.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>Where the company trains at night. What can be won there shines in the alcoves of the hall.</summary>
static class TrainingYard
{
    /// <summary>
    /// Where the hall meets the court. Wall, hall, pillars and court follow it, but the niches at
    /// 556, the steps from 572 on and the props have heights of their own and have to be moved
    /// along by hand.
    /// </summary>
    const float Ground = 588;

    static readonly SKColor s_wood = new(0x94, 0x58, 0x40);
    static readonly SKColor s_straw = new(0xe0, 0xb0, 0x68);

    /// <summary>
    /// From left to right, one for each niche. Hall counts this list, but the pillars and the roof
    /// are laid out for five.
    /// </summary>
    static readonly Action<SKCanvas>[] s_prizes =
    [
        static niche => ItemPictures.Crystals(niche, Palette.Classes[1], 3), static niche => Jar(niche, 2),
        static niche => ItemPictures.Pearl(niche, Palette.Flame),
        static niche => Jar(niche, 3), static niche => ItemPictures.Crystals(niche, Palette.Classes[3], 3),
    ];

    /// <summary>Sharp and bright, unlike other places: half of the page leaves it uncovered.</summary>
    public static Picture Page => new("PlaceYard", 1600, 960, 0, static (canvas, _) => canvas.At(160, 240, 1, Paint)) { Scale = 1 };

    /// <summary>What can be won there, in the middle of a scene.</summary>
    public static void Alcoves(SKCanvas canvas) => canvas.At(-512, -400, 0.8f, Paint);

    /// <summary>On 1280 by 720. Lists cover it from above, so the fires burn in front, where they are always seen.</summary>
    public static void Paint(SKCanvas canvas)
    {
        // Shared by both rows of firs, so the nearer row depends on how much the farther one has
        // drawn from it.
        var random = new Random(6);
        canvas.At(640, 260, 2, static sky =>
        {
            Sky(sky, new(0x0a, 0x0e, 0x30), new(0x1c, 0x24, 0x60), new(0x58, 0x4c, 0x8c), new(0xa0, 0x6c, 0x88));
            Stars(sky, 17, 20);
        });
        Moon(canvas, 1180, 108, 32);
        // Page shows 160 more on either side than the scene's 1280, so the firs run from -160 to
        // 1440, and wall and court even farther.
        Foliage.Firs(canvas, random, 34, 560, 1.5f, new(0x2c, 0x34, 0x70), -160, 1440);
        Foliage.Firs(canvas, random, 22, 600, 1.3f, new(0x1a, 0x20, 0x4c), -160, 1440);
        FlatGlow(canvas, 640, 470, 1000, 0.16f, new(0xb0, 0x80, 0xa8), 0.5f);
        Shape(canvas, $"M-200 470 H1480 V{Ground} H-200 Z", new(0x50, 0x4c, 0x80), new(0x3c, 0x30, 0x54), 2);
        // After the wall, whose upper edge it covers.
        Shape(canvas, "M-200 452 H1480 L1490 474 H-210 Z", new(0x4c, 0x54, 0x88), new(0x20, 0x24, 0x4c));
        Hall(canvas);

        Shape(canvas, $"M-200 {Ground} H1480 V760 H-200 Z", new(0x6c, 0x50, 0x64), new(0x2c, 0x22, 0x42), 2);
        // Two rings on the ground, each made of two half arcs, because an SVG arc that ends where
        // it starts draws nothing. The wider one runs from 350 to 930 and is only about 38 high to
        // either side of its middle, as a circle seen at a low angle.
        foreach (var (half, width) in new[] { (290f, 3f), (274, 1.4f) })
            Line(canvas, $"M{640 - half} 660 a{half} {half * 0.13f} 0 1 0 {half * 2} 0 a{half} {half * 0.13f} 0 1 0 {-half * 2} 0", width, new(0xf0, 0xd0, 0xb8, 0xa0));
        Steps(canvas);
        Banner(canvas, 150, Palette.Classes[1]);
        Banner(canvas, 1136, Palette.Classes[3]);
        Target(canvas, 78, 610);
        Rack(canvas, 1196, 634);
        Dummy(canvas, 206, 682);
        Dummy(canvas, 1074, 682);
        Brazier(canvas, 388, 684);
        Brazier(canvas, 892, 684);
    }

    static void Hall(SKCanvas canvas)
    {
        Shape(canvas, $"M216 320 H1064 V{Ground} H216 Z", new(0x58, 0x38, 0x4c), new(0x44, 0x2c, 0x40), 2);
        for (var i = 0; i < s_prizes.Length; i++)
        {
            // A lambda captures the loop variable itself and not its value, so each niche gets a
            // copy of its own.
            var number = i;
            // Midway between two pillars: the first at 304, between 220 and 388, and the last at
            // 976, between 892 and 1060.
            canvas.At(304 + i * 168, 556, 1, niche => Niche(niche, number));
        }

        // After the niches and before the roof, which reaches down to 348 and so hides the tops of
        // the pillars at 320.
        for (var x = 220f; x < 1080; x += 168)
        {
            Shape(canvas, $"M{x - 14} 320 h28 V{Ground} h-28 Z", new(0xb0, 0x50, 0x40), new(0x74, 0x34, 0x38));
            Wayside.Lantern(canvas, x, 346, 0.9f);
        }

        Shape(canvas, "M120 330 C280 300 372 236 404 176 H876 C908 236 1000 300 1160 330 L1148 348 H132 Z", new(0x3c, 0x48, 0x88), new(0x24, 0x28, 0x5c), 3);
        // 23 lines of tiles that fan out, 21 apart at the ridge and 45 at the eaves. The beam
        // drawn next covers their upper ends.
        for (var i = -11; i <= 11; i++) Line(canvas, $"M{640 + i * 21} 178 C{640 + i * 24} 236 {640 + i * 34} 300 {640 + i * 45} 334", 3, new(0x18, 0x1c, 0x44));
        Line(canvas, "M400 174 H880", 14, new(0x20, 0x26, 0x54));
        Line(canvas, "M130 340 H1150", 8, new(0x70, 0x44, 0x44));
    }

    /// <summary>One of five, with what can be won: 130 wide and 186 high, with its foot on the origin.</summary>
    public static void Niche(SKCanvas canvas, int number)
    {
        // Recess, glow, prize and sill in this order, so that the light lies behind the prize and
        // the sill in front of its foot. The number has to be an index of s_prizes, from 0 to 4;
        // others throw.
        Shape(canvas, "M-56 0 V-126 C-56 -184 56 -184 56 -126 V0 Z", new(0x2c, 0x1a, 0x34), new(0x94, 0x54, 0x3c), 5);
        canvas.Glow(0, -56, 110, Palette.Flame, 0.5f);
        canvas.At(0, -58, 0.3f, s_prizes[number]);
        Shape(canvas, "M-64 -16 H64 V2 H-64 Z", s_wood.Lighter(0.2f), s_wood.Darker(0.4f));
    }

    static void Jar(SKCanvas canvas, int kind)
    {
        // The seeds come first and the jar covers their lower part, so they look heaped up above
        // its rim.
        canvas.At(0, -36, 0.8f, seeds => ItemPictures.Seeds(seeds, kind, 3));
        Shape(canvas, "M-84 10 H84 C120 50 104 130 60 148 H-60 C-104 130 -120 50 -84 10 Z", new(0x8c, 0xb0, 0xc8), new(0x34, 0x48, 0x78), 6);
        Shape(canvas, "M-94 0 H94 V24 H-94 Z", new(0xc0, 0xd8, 0xe4), new(0x50, 0x68, 0x94), 5);
    }

    static void Steps(SKCanvas canvas)
    {
        Shape(canvas, $"M180 572 H1100 L1112 {Ground + 8} H168 Z", new(0xb4, 0x9c, 0xa8), new(0x54, 0x48, 0x68));
        // Each step lies 14 lower than the last and is 12 wider on both sides. The third runs from
        // 516 to 764 at its upper edge, at 604, and flares by 4 on each side to its foot at 618.
        for (var i = 0; i < 3; i++)
            Shape(canvas, $"M{540 - i * 12} {576 + i * 14} H{740 + i * 12} l4 14 H{536 - i * 12} Z", new(0xd8, 0xbc, 0xb4), new(0x70, 0x5c, 0x78));
    }

    public static void Brazier(SKCanvas canvas, float x, float y)
    {
        FlatGlow(canvas, x, y + 20, 460, 0.2f, Palette.Flame, 0.9f);
        // Before the bowl, which then hides the foot of the fire.
        canvas.At(x, y, 0.9f, static fire => Camping.Fire(fire, 0, 0));
        Shape(canvas, $"M{x - 54} {y - 2} h108 c-4 30 -24 42 -54 42 s-50 -12 -54 -42 Z", new(0x64, 0x54, 0x70), new(0x28, 0x20, 0x38), 3);
        Line(canvas, $"M{x - 56} {y - 2} h112", 6, new(0xff, 0xa0, 0x58));
    }

    /// <summary>A post with arms to strike at, bandaged with straw rope.</summary>
    static void Dummy(SKCanvas canvas, float x, float y) => canvas.At(x, y, 1, static dummy =>
    {
        Shape(dummy, "M-44 -4 H44 V10 H-44 Z", s_wood, s_wood.Darker(0.6f));
        Shape(dummy, "M-16 0 V-176 C-16 -190 16 -190 16 -176 V0 Z", s_wood.Lighter(0.16f), s_wood.Darker(0.5f), 3);
        // The same arms twice, 11 wide and dark, then 7 wide and light, which leaves an edge of 2.
        // Both paths have to be changed together.
        Line(dummy, "M-14 -136 L-62 -150 M14 -120 L62 -134 M14 -78 L56 -70", 11, s_wood.Darker(0.6f));
        Line(dummy, "M-14 -136 L-62 -150 M14 -120 L62 -134 M14 -78 L56 -70", 7, s_wood.Lighter(0.2f));
        // The odd step of 9 makes y even and odd by turns, and so the two straw colours alternate;
        // an even step would leave only one. Odd negative numbers give -1 here, hence the
        // comparison with 0.
        for (var y = -112; y < -50; y += 9) Line(dummy, $"M-17 {y} L17 {y + 5}", 7, y % 2 == 0 ? s_straw : s_straw.Darker(0.25f));
    });

    static void Target(SKCanvas canvas, float x, float y) => canvas.At(x, y, 1, static target =>
    {
        Line(target, "M-40 10 L-20 -110 M40 10 L20 -110", 9, s_wood.Darker(0.5f));
        // From large to small, as each disc covers the middle of the one before and leaves a ring
        // of it.
        foreach (var (radius, color) in new[] { (56f, s_straw), (42, new(0xf8, 0xec, 0xdc)), (28, new(0xc0, 0x48, 0x44)), (13, new(0xf8, 0xec, 0xdc)) })
        {
            using var ring = Brush.Circle(0, -100, radius);
            target.Fill(ring, Brush.Down(ring.Bounds, color, color.Darker(0.35f)));
            target.Stroke(ring, 2, color.Darker(0.6f));
        }

        Line(target, "M6 -104 L60 -140 M-16 -88 L34 -134", 3, new(0x3c, 0x28, 0x30));
        Line(target, "M52 -142 L66 -144 M56 -136 L66 -136 M26 -136 L40 -140 M30 -130 L40 -132", 3, SKColors.White);
    });

    public static void Banner(SKCanvas canvas, float x, SKColor color)
    {
        Line(canvas, $"M{x} 596 V352 M{x - 4} 362 H{x + 52}", 6, s_wood.Darker(0.4f));
        Shape(canvas, $"M{x + 4} 366 H{x + 50} C{x + 46} 420 {x + 54} 480 {x + 48} 540 L{x + 27} 524 L{x + 4} 540 Z", color, color.Darker(0.5f));
        // Its middle lies at x + 27, above the notch in the lower edge of the cloth.
        using var flame = Symbols.Flame(SKRect.Create(x + 10, 400, 34, 42));
        canvas.Fill(flame, Palette.FlameHeart);
    }

    static void Rack(SKCanvas canvas, float x, float y) => canvas.At(x, y, 1, static rack =>
    {
        // The product is taken before the remainder, so the shafts rise 0, 13, 26, 9 and 22 above
        // 150: uneven, yet the same each time. The frame comes after them and holds them from the
        // front.
        for (var i = 0; i < 5; i++) Line(rack, $"M{-50 + i * 24} 4 L{-44 + i * 24} {-150 - i * 13 % 30}", 7, i % 2 == 0 ? s_wood.Lighter(0.3f) : new(0xb0, 0xb8, 0xd8));
        Shape(rack, "M-74 -110 H74 V-98 H-74 Z M-74 -40 H74 V-28 H-74 Z M-74 -130 H-62 V12 H-74 Z M62 -130 H74 V12 H62 Z", s_wood, s_wood.Darker(0.5f));
    });
}
