/*
 * Paints the camp in the rain in several states, as ready-made actions on a canvas. Every state is
 * a call of Paint and differs in up to three things: whether the camp is divided, which guest has
 * come, and whether the small tent still stands. Paint lays its layers from back to front: forest,
 * far rain, ground, tents, puddles, shelter, footprints, guest, near rain and at last the night.
 * One seeded Random runs through the layers that scatter things, so the order of the calls is part
 * of the picture. Rain, Shelter and Fireplace can also be painted alone.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The camp in the rain. What matters is dry: the pot. What leads away from it are the prints of a frog.</summary>
static class RainyCamp
{
    /// <summary>
    /// The light hangs on this point: Forest warms its trunks by their distance to FireX, Puddles
    /// shifts its reflections towards it, and Roof hangs its lanterns lower the nearer they are to
    /// it. Kitchens puts its two fires at the X of s_kitchens instead, but keeps FireY and the glow
    /// round FireX.
    /// </summary>
    const float FireX = 74, FireY = 92;

    static readonly SKColor s_edge = new(0x14, 0x0e, 0x24);
    static readonly SKColor s_wood = new(0x90, 0x60, 0x50);
    static readonly SKColor s_rain = new(0xb0, 0xc4, 0xf4);
    static readonly SKColor s_glow = new(0xff, 0x92, 0x3c);
    /// <summary>
    /// Roof counts on five cloths with its i * 3 % 5. The second is the ground under the patches of
    /// the roof, and Kitchen takes the other four for its cushions.
    /// </summary>
    static readonly SKColor[] s_cloths = [new(0xb8, 0x54, 0x50), new(0xe0, 0xb8, 0x84), new(0x50, 0x6c, 0xa8), new(0x60, 0x94, 0x80), new(0xd8, 0x88, 0x54)];

    // Salt and miso.
    static readonly (float X, string Taste, SKColor Color)[] s_kitchens = [(-72, "塩", new(0xf0, 0xf0, 0xfc)), (132, "味噌", new(0xb4, 0x70, 0x44))];

    /// <summary>
    /// The other states leave isUpright at false, so here alone the tent on the right still stands.
    /// </summary>
    public static Action<SKCanvas> United { get; } = Once(static canvas => Paint(canvas, isDivided: false, Frog, isUpright: true));

    /// <summary>Somebody has shouted, and a tent lies down.</summary>
    public static Action<SKCanvas> Shaken { get; } = Once(static canvas => Paint(canvas, isDivided: false, Frog));

    /// <summary>The coin frog has come, and sits on whom everybody is looking for.</summary>
    public static Action<SKCanvas> Found { get; } = Once(static canvas => Paint(canvas, isDivided: false, static camp =>
    {
        // The legs come first, so that the frog, painted next, lies on top of them.
        Legs(camp);
        CoinFrog(camp);
    }));

    public static Action<SKCanvas> Visited { get; } = Once(static canvas => Paint(canvas, isDivided: false, CoinFrog));

    /// <summary>After the argument: two fires, and a border.</summary>
    public static Action<SKCanvas> Divided { get; } = Once(static canvas => Paint(canvas, isDivided: true, Frog));

    /// <summary>The cook has laid down his ladle.</summary>
    public static Action<SKCanvas> OnStrike { get; } = Once(static canvas => Paint(canvas, isDivided: true, static camp =>
    {
        Frog(camp);
        Ladle(camp);
    }));

    /// <summary>The frogs have gone home.</summary>
    public static Action<SKCanvas> Deserted { get; } = Once(static canvas => Paint(canvas, isDivided: true, static _ => { }));

    /// <summary>お壱 comes out of the rain, right between salt and miso.</summary>
    public static Action<SKCanvas> Relieved { get; } = Once(static canvas => Paint(canvas, isDivided: true, Grandmother));

    /// <param name="guest">Who has come out of the rain.</param>
    /// <param name="isUpright">All tents still stand.</param>
    static void Paint(SKCanvas canvas, bool isDivided, Action<SKCanvas> guest, bool isUpright = false)
    {
        // The fixed seed gives the same numbers at each painting. Forest, Rain, Grass and Puddles
        // draw from it one after the other, so one more draw in any of them shifts all that
        // follows. Neither the tents nor the shelter nor a guest gets it, which is why trees, rain
        // and puddles don't jump from one state to another.
        var random = new Random(83);
        Forest(canvas, random);
        // This rain belongs behind the camp: the ground and all that stands on it is painted over
        // it. The second call of Rain, after the guest, falls in front of them.
        Rain(canvas, random, 240, near: 0);
        Ground(canvas, 34, 4, 2, new(0x50, 0x44, 0x70), new(0x18, 0x18, 0x38));
        Tents(canvas, isUpright);
        FirstEvening.Grass(canvas, random);
        Puddles(canvas, random);
        Shelter(canvas, isDivided);
        Visitors(canvas);
        guest(canvas);
        Rain(canvas, random, 90, near: 1);
        // Comes after the near rain and the guest, so that the night lies over all of them and no
        // layer stays outside its light.
        Nightfall(canvas, new(FireX, 40), new(560, 360), new(0xff, 0xf0, 0xe4), new(0xb4, 0xb0, 0xe4), new(0x68, 0x74, 0xc0));
    }

    /// <summary>The fire lights the first trunks. Behind them are the eyes of animals.</summary>
    static void Forest(SKCanvas canvas, Random random)
    {
        Sky(canvas, new(0x10, 0x18, 0x40), new(0x20, 0x2c, 0x64), new(0x44, 0x50, 0x94), new(0x94, 0x80, 0xa8));
        Foliage.Firs(canvas, random, 60, 30, 0.9f, new(0x38, 0x44, 0x80), -620, 620);
        FlatGlow(canvas, 80, 20, 560, 0.3f, new(0x90, 0x94, 0xd0), 0.5f);
        // Row 0 is the farthest. Trunks grow thicker and stand lower from row to row: the foot
        // goes from 24 to 42, and half the width from 2 to 4 up to 8 to 10.
        for (var row = 0; row < 4; row++)
        {
            var isNear = row == 3;
            for (var x = -430f + row * 17; x < 450; x += isNear ? 50 + random.Next(50) : 30 + random.Next(34))
            {
                // Full within 30 of the fire, gone at 330. A trunk at x = 224 is 150 away and gets
                // 1.1 - 0.5 = 0.6.
                var warm = Math.Clamp(1.1f - MathF.Abs(x - FireX) / 300, 0, 1);
                var (half, foot, lean) = (2 + row * 2f + random.Next(3), 24 + row * 6f, random.Next(-10, 10));
                // The warmth is weighed by the row as well: row 0 takes nothing of it and row 3 up
                // to 0.6, since the near trunks stand closest to the fire.
                SKColor high = Palette.Mix(new(0x48, 0x54, 0x94), new(0x20, 0x24, 0x54), row / 3f), low = Palette.Mix(Palette.Mix(new(0x84, 0x88, 0xc4), new(0x48, 0x44, 0x80), row / 3f), new(0xc8, 0x78, 0x60), warm * row * 0.2f);
                // The sign tells on which side of the trunk the fire is: 1 for trunks left of it,
                // -1 for those right of it.
                if (isNear) OldTree.Stand(canvas, random, (x, foot, half + random.Next(8)), [new(0x14, 0x1a, 0x44), high, low], Palette.Mix(new(0x60, 0x70, 0xb8), s_glow, warm), MathF.Sign(FireX - x));
                else Shape(canvas, $"M{x - half * 0.7f + lean} -400 L{x - half} {foot - 12} L{x - half * 2} {foot} H{x + half * 2} L{x + half} {foot - 12} L{x + half * 0.7f + lean} -400 Z", high, low, 0);
            }

            // Haze after every row adds up with distance: the farthest trunks lie under four
            // layers of it, the nearest under one.
            FlatGlow(canvas, FireX, 22 + row * 5, 520, 0.12f, new(0x9c, 0x90, 0xc8), 0.34f);
        }

        // A pair of fireflies makes a pair of eyes. Their distance grows with their size, so a
        // small pair at 0.7 sits 2.4 to either side of its middle and seems farther off.
        foreach (var (x, y, size) in new[] { (-70f, 12f, 1f), (-8, 22, 0.7f), (152, 16, 1.1f), (176, 24, 0.7f), (238, 4, 0.9f), (-262, 10, 1) })
            foreach (var side in new[] { -1, 1 }) Wayside.Firefly(canvas, x + side * 3.4f * size, y, 1.5f * size);
        for (var x = -420f; x < 430; x += 9 + random.Next(16)) Foliage.Fern(canvas, (int)x, (x, 44 + random.Next(5), 0.3f + random.NextSingle() * 0.4f));
        // As 37 and 90 share no factor, i * 37 % 90 meets each of the 90 columns once, but in
        // leaps: 0, 37, 74, 21. So neighbours don't overlap in one direction like shingles. Later
        // sprays hang up to 32 lower, before the random lift.
        for (var i = 0; i < 90; i++)
            Foliage.Spray(canvas, i % 5, -430 + i * 37 % 90 * 9.8f, -236 + i * 0.36f - random.Next(20), 0.7f + random.NextSingle() * 0.5f, new(0x0c, 0x12, 0x30), Palette.Mix(new(0x1c, 0x2c, 0x58), new(0x48, 0x68, 0x98), random.NextSingle()));
    }

    /// <param name="near">0 far away, 1 before everything: there it also splashes.</param>
    public static void Rain(SKCanvas canvas, Random random, int count, float near)
    {
        var (drops, splashes) = ("", "");
        for (var i = 0; i < count; i++)
        {
            // All three numbers are drawn before the test below, so a drop that is left out
            // doesn't shift those after it. The test looks at the upper end of the drop, not at
            // where it lands. Drops are 14 to 36 long, and twice that when near is 1.
            var (x, y, length) = ((random.NextSingle() - 0.5f) * 1200, (random.NextSingle() - 0.5f) * 640, (14 + random.NextSingle() * 22) * (1 + near));
            // Under the roof it is dry.
            if (near > 0 && x > -150 && x < 290 && y < 180) continue;

            drops += $"M{x} {y} l{-length * 0.16f} {length} ";
            // Above y = 60 a near drop has no splash, because it would burst in the air before the
            // trees. The splash sits 4 below the height at which the drop ends.
            if (near > 0 && y > 60) splashes += $"M{x - 7} {y + length + 4} q2 -8 -1 -11 M{x} {y + length + 4} v-9 M{x + 5} {y + length + 4} q-1 -8 3 -10 ";
        }

        // Near drops are thicker but fainter, 1.6 wide at alpha 100 against 0.9 at 120, so that
        // they don't hide the camp behind them.
        Line(canvas, drops, 0.9f + near * 0.7f, s_rain.WithAlpha((byte)(120 - near * 20)));
        Line(canvas, splashes, 1.1f, s_rain.WithAlpha(150));
    }

    static void Tents(SKCanvas canvas, bool isUpright)
    {
        Camping.Tent(canvas, -338, 62, 0.86f);
        Camping.Tent(canvas, 440, 56, 0.7f);
        // Both take the same spot: the fallen cloth reaches from 262 to 384 and the standing tent
        // has its place at 330. Whoever moves one has to move the other.
        if (isUpright) Camping.Tent(canvas, 330, 62, 0.5f);
        else FallenTent(canvas);
        Shade(canvas, -182, 60, 70, s_edge);
        canvas.At(-186, 58, 0.5f, static wagon => Camping.Wagon(wagon, 0, 0));
        // A bowl of soup, which the company puts there every night.
        canvas.At(-104, 64, 0.5f, Household.Bowl);
        canvas.At(-104, 58, 0.42f, static bowl => FirstEvening.Steam(bowl, 0, 0));
    }

    static void FallenTent(SKCanvas canvas)
    {
        Shape(canvas, "M262 62 C272 44 296 50 306 36 C316 26 330 40 344 44 C362 46 372 56 384 62 C350 70 300 70 262 62 Z", new(0xc8, 0x88, 0x64), new(0x60, 0x40, 0x58), 2);
        Line(canvas, "M306 36 C300 50 290 58 280 66 M330 42 C334 52 346 60 350 66", 1.4f, s_edge.WithAlpha(150));
        // The broken pole leaves the cloth at its highest point, (306, 36), and the flag begins
        // where the pole ends, at (322, 14). The three shapes share these points and move
        // together.
        Rod(canvas, "M306 38 L322 14", 3, s_wood, s_edge);
        Shape(canvas, "M322 14 C330 18 332 26 342 24 L338 34 C328 34 326 26 318 24 Z", new(0xd8, 0x4c, 0x40), new(0x90, 0x30, 0x3c), 1);
    }

    static void Puddles(SKCanvas canvas, Random random)
    {
        foreach (var (x, y, half) in new[] { (-236f, 108f, 74f), (-96, 160, 92), (262, 104, 66), (372, 186, 70), (-330, 184, 80), (120, 196, 70) })
        {
            // Seen from low, a puddle is about six times as wide as it is high: half a width of 74
            // gives half a height of 12.6.
            var high = half * 0.17f;
            using var puddle = Brush.Path($"M{x - half} {y} C{x - half * 0.8f} {y - high * 1.3f} {x - half * 0.2f} {y - high * 0.5f} {x} {y - high} C{x + half * 0.5f} {y - high * 1.4f} {x + half} {y - high} {x + half} {y} C{x + half * 0.8f} {y + high * 1.2f} {x + half * 0.2f} {y + high * 0.6f} {x - half * 0.2f} {y + high} C{x - half * 0.7f} {y + high} {x - half} {y + high * 0.6f} {x - half} {y} Z");
            canvas.Fill(puddle, Brush.Down(puddle.Bounds, new(0x50, 0x60, 0xa4), new(0x9c, 0x94, 0xc8)));
            canvas.Stroke(puddle, 1.6f, new(0x24, 0x20, 0x48));
            canvas.Save();
            // The clip holds the glow inside the water. It is moved a third of the way to the fire
            // and may leave its puddle: the one at -236 gets it at -130.6, beyond its own edge at
            // -162, and shows just the rim of it. The rings come after Restore and are not
            // clipped.
            canvas.ClipPath(puddle, antialias: true);
            // Each puddle shows the fire.
            canvas.Glow(x + (FireX - x) * 0.34f, y, half * 0.7f, s_glow, 0.8f);
            canvas.Restore();
            for (var i = 0; i < 3; i++) StillWater.Rings(canvas, x + (random.NextSingle() - 0.5f) * half, y + (random.NextSingle() - 0.5f) * high, 5 + random.NextSingle() * half * 0.12f, new(0xe8, 0xec, 0xff));
        }
    }

    /// <summary>The only dry place: 560 wide and 300 high, round (74, 0).</summary>
    public static void Shelter(SKCanvas canvas, bool isDivided)
    {
        // The glow goes down first, so that cushions, pots and posts stand in front of it.
        FlatGlow(canvas, FireX, FireY, 330, 0.3f, s_glow, 0.9f);
        if (isDivided) Kitchens(canvas);
        else Kitchen(canvas);
        // The roof comes after the kitchens because its posts, lanterns and barrel stand nearer
        // than they do.
        Roof(canvas);
    }

    /// <summary>One kitchen for all: cushions, the fire and the bowls.</summary>
    static void Kitchen(SKCanvas canvas)
    {
        // The number behind the size is an index into s_cloths. The back pair at 66 is smaller
        // than the front pair at 108, for depth.
        foreach (var (x, y, size, color) in new[] { (-68f, 66f, 0.42f, 2), (168, 66, 0.42f, 0), (-78, 108, 0.56f, 3), (192, 108, 0.56f, 4) })
            canvas.At(x, y, size, cushion => Household.Cushion(cushion, s_cloths[color]));
        canvas.At(FireX, FireY, 1, Fireplace);
        foreach (var (x, y) in new[] { (4f, 122f), (24, 130), (46, 134), (104, 134), (126, 130), (146, 122), (-16, 114) }) canvas.At(x, y, 0.44f, Household.Bowl);
        // A ladle that stands in the bucket upside down.
        canvas.At(-26, 98, 1, static bucket =>
        {
            Shade(bucket, 0, 0, 24, s_edge);
            // The bucket is built from the inside out: first its dark mouth, then the ladle, then
            // the front wall. The wall's edge runs at about -23.5 in the middle and so hides the
            // end of the handle at -22, which makes the ladle stand in the bucket and not before
            // it.
            Shape(bucket, "M-18 -28 C-10 -34 10 -34 18 -28 C10 -22 -10 -22 -18 -28 Z", new(0x44, 0x44, 0x68), new(0x2c, 0x28, 0x48), 1.6f);
            Rod(bucket, "M-3 -22 L16 -72", 3.4f, s_wood.Lighter(0.2f), s_edge);
            Shape(bucket, "M6 -72 C4 -88 30 -90 30 -74 C30 -62 11 -60 6 -72 Z", s_wood.Lighter(0.35f), s_wood.Darker(0.2f), 1.6f);
            Shape(bucket, "M-18 -28 C-10 -22 10 -22 18 -28 L14 -2 C8 3 -8 3 -14 -2 Z", new(0x9c, 0xa8, 0xc8), new(0x50, 0x58, 0x88), 1.6f);
            Line(bucket, "M-16.5 -18 C-8 -13 8 -13 16.5 -18 M-15 -8 C-8 -3 8 -3 15 -8", 1.4f, new(0x48, 0x4c, 0x78));
        });
    }

    public static void Fireplace(SKCanvas canvas)
    {
        canvas.At(0, 0, 0.92f, static fire => Camping.Fire(fire, 0, 0));
        // Each pole leans 7 beyond the middle, so the two cross at about -114, a little under the
        // -118 from which the pot hangs.
        foreach (var side in new[] { -1, 1 }) Rod(canvas, $"M{side * 64} 16 L{side * -7} -128", 5, s_wood, s_edge);
        // Drawn before the pot, whose lid then hides the lower end of the line.
        Line(canvas, "M0 -118 V-84", 2, s_edge);
        canvas.At(0, -34, 1, static pot =>
        {
            Shape(pot, "M-42 -42 C-52 -12 -34 6 0 6 C34 6 52 -12 42 -42 Z", new(0x68, 0x5c, 0x7c), new(0x30, 0x1c, 0x2c), 2.4f);
            Line(pot, "M-30 -2 C-14 6 14 6 30 -2", 4, s_glow, 1.4f);
            // The lid, which the steam lifts.
            pot.RotateDegrees(-7, 40, -44);
            // The rotation set just before holds for the lid and its knob. The pot itself is
            // already painted and stays level.
            Shape(pot, "M-47 -46 C-40 -62 40 -62 47 -46 Z", new(0xb8, 0x80, 0x58), new(0x68, 0x40, 0x40), 2);
            Shape(pot, "M-9 -58 C-9 -68 9 -68 9 -58 Z", new(0xd8, 0xa0, 0x70), new(0x80, 0x50, 0x44), 1.6f);
        });
        canvas.At(-34, -84, 0.9f, static steam => FirstEvening.Steam(steam, 0, 0));
    }

    /// <summary>Two kitchens, and a string of flags between them. The captain's cushion lies on the border.</summary>
    static void Kitchens(SKCanvas canvas)
    {
        foreach (var (x, taste, color) in s_kitchens)
        {
            // Beside the lanterns, which hang before them.
            Banner(canvas, x < 0 ? -36 : 48, taste, color);
            foreach (var side in new[] { -1, 1 }) canvas.At(x + side * 58, 84, 0.44f, cushion => Household.Cushion(cushion, color.Darker(0.2f)));
            canvas.At(x, FireY, 0.72f, Fireplace);
            // The remainder of a negative number is negative in C#, so the four bowls stand at
            // 118, 114, 118 and 122: a loose row, not a straight one. The 14 centres them, at 42
            // and 14 to either side of the fire.
            for (var i = -2; i < 2; i++) canvas.At(x + 14 + i * 28, 118 + i % 2 * 4, 0.44f, Household.Bowl);
        }

        canvas.At(14, 78, 0.6f, static cushion => Household.Cushion(cushion, s_cloths[2]));
        Rod(canvas, "M20 50 V20 M4 136 V86", 4, s_wood, s_edge);
        Rod(canvas, "M20 23 Q12 68 4 90", 1.8f, new(0xe0, 0xc8, 0xa0), s_edge);
        // The flags follow the string from far to near and grow from 0.8 to 1.36 on the way. Their
        // colours alternate between the two kitchens, beginning and ending with the first one.
        for (var i = 0; i < 5; i++)
        {
            var (x, y, size, color) = (18 - i * 3f, 35 + i * 11.6f, 0.8f + i * 0.14f, s_kitchens[i % 2].Color);
            Shape(canvas, $"M{x + 3 * size} {y - 3 * size} L{x - 4 * size} {y + 5 * size} L{x + 2 * size} {y + 14 * size} Z", color, color.Darker(0.2f), 1.2f);
        }
    }

    /// <summary>Says from afar how the soup tastes here.</summary>
    static void Banner(SKCanvas canvas, float x, string taste, SKColor color)
    {
        Rod(canvas, $"M{x} 70 V-76 M{x - 3} -70 H{x + 32}", 3, s_wood.Lighter(0.2f), s_edge);
        Shape(canvas, $"M{x + 3} -68 H{x + 30} C{x + 27} -40 {x + 33} -20 {x + 29} 6 C{x + 20} 2 {x + 12} 10 {x + 3} 6 Z", color, color.Darker(0.25f), 1.8f);
        // A warm, dark cloth gets light ink. Miso has 180 - 68 = 112 and is written in the colour
        // of paper; salt has 240 - 252 = -12 and gets the dark edge colour.
        var ink = color.Red - color.Blue > 60 ? Household.Paper : s_edge;
        // The signs stand under each other, centred on -32: one sign sits right there, two sit at
        // -44.5 and -19.5. The slice takes one char at a time, so a sign that needs two of them
        // would be torn apart.
        for (var i = 0; i < taste.Length; i++) Writing.Write(canvas, taste[i..(i + 1)], x + 16.5f, -32 + (i - (taste.Length - 1) / 2f) * 25, 23, ink, SKColors.Transparent);
    }

    /// <summary>Sewn from all that the company could spare.</summary>
    static void Roof(SKCanvas canvas)
    {
        Rod(canvas, "M-132 76 L-142 -134 M286 78 L292 -130", 6, s_wood, s_edge);
        Line(canvas, "M-142 -132 L-236 -60 M292 -128 L384 -58", 1.6f, new(0xd8, 0xc0, 0xa8));
        using var cloth = Brush.Path("M-160 -132 C-60 -172 210 -172 310 -128 C304 -112 296 -104 286 -98 C230 -104 190 -88 150 -86 C110 -70 40 -70 4 -88 C-40 -92 -90 -108 -138 -100 C-148 -110 -156 -120 -160 -132 Z");
        // The shadow under the cloth has to come before the cloth, which covers its upper part.
        Line(canvas, "M-120 -84 C0 -56 150 -56 270 -82", 22, s_edge.WithAlpha(90), 10);
        canvas.Fill(cloth, s_cloths[1]);
        canvas.Save();
        canvas.ClipPath(cloth, antialias: true);
        // Nine patches 54 apart reach from -170 to beyond the right end of the cloth. Steps of
        // three through the five cloths give 0, 3, 1, 4, 2 and so on, so two neighbours don't have
        // the same colour. The lower edges lean a little more to the left with every patch, and
        // the seams fan out.
        for (var i = 0; i < 9; i++)
        {
            var (x, color) = (-170 + i * 54f, s_cloths[i * 3 % 5]);
            Shape(canvas, $"M{x} -190 H{x + 55} L{x + 62 - i * 2} -60 H{x + 8 - i * 2} Z", color.Darker(0.1f), color, 1.4f);
            Line(canvas, $"M{x + 3} -180 L{x + 10 - i * 2} -60", 1.2f, new(0xff, 0xf0, 0xd8, 0xa0));
        }

        canvas.Fill(cloth, Brush.Down(cloth.Bounds, new(0x30, 0x38, 0x80, 0xb0), new(0x80, 0x50, 0x60, 0x30), new(0xff, 0xb0, 0x60, 0x70)));
        canvas.Restore();
        // The edge is stroked after Restore; inside the clip its outer half would be cut off.
        canvas.Stroke(cloth, 2.4f, s_edge);
        Line(canvas, "M-130 -146 C-50 -164 200 -164 284 -142", 1.6f, s_rain.WithAlpha(170));
        // It runs off where the cloth hangs lowest, into a barrel.
        Line(canvas, "M-138 -100 C-140 -40 -138 20 -136 60 M286 -98 C289 -40 288 20 287 70", 3, s_rain.WithAlpha(190));
        // The height follows the sag of the cloth: the outer two are 134 from the fire and hang at
        // -94, the inner two are 44 from it and hang at -88.6.
        foreach (var x in new[] { -60f, 30, 118, 208 }) Wayside.Lantern(canvas, x, -96 + MathF.Abs(x - FireX) * -0.06f + 10, 0.6f);
        Shade(canvas, -136, 96, 30, s_edge);
        // The barrel is painted after the water that runs down at the left, and hides its end at y
        // = 60.
        Shape(canvas, "M-156 94 C-162 80 -162 66 -157 52 H-115 C-110 66 -110 80 -116 94 C-126 99 -146 99 -156 94 Z", s_wood, s_wood.Darker(0.5f), 2);
        Line(canvas, "M-159 82 C-146 87 -126 87 -113 82 M-160 66 C-146 71 -126 71 -112 66", 3, new(0x70, 0x74, 0x98));
        Shape(canvas, "M-157 52 C-148 46 -124 46 -115 52 C-124 58 -148 58 -157 52 Z", new(0xc8, 0xd4, 0xf8), new(0x70, 0x80, 0xc0), 1.6f);
    }

    static void Legs(SKCanvas canvas)
    {
        Shade(canvas, 280, 88, 60, s_edge);
        // The back leg comes first, then the front one 12 lower, which may overlap it.
        foreach (var (x, y) in new[] { (262f, 72f), (256, 84) })
        {
            Rod(canvas, $"M{x - 40} {y - 6} C{x} {y - 12} {x + 30} {y - 4} {x + 56} {y}", 10, new(0x8c, 0x98, 0x74), s_edge);
            Shape(canvas, $"M{x + 50} {y - 7} V{y + 7} H{x + 75} C{x + 82} {y - 2} {x + 83} {y - 18} {x + 77} {y - 26} C{x + 69} {y - 27} {x + 66} {y - 18} {x + 66} {y - 7} Z", new(0xc8, 0x88, 0x58), new(0x78, 0x48, 0x38), 2);
            Line(canvas, $"M{x + 51} {y - 7} V{y + 7}", 4, new(0xf4, 0xe0, 0xbc));
        }
    }

    /// <summary>On the lid of the right pot.</summary>
    static void Ladle(SKCanvas canvas) => canvas.At(s_kitchens[1].X, 32, 1, static ladle =>
    {
        // The pot hangs in a Fireplace of size 0.72, so the lid's rim, 80 above the foot of the
        // fire, lies at 92 - 57.6 = 34.4. The origin at 32 rests on that: when the size or FireY
        // changes, the ladle has to follow.
        Rod(ladle, "M-48 2 L22 -10", 4, s_wood.Lighter(0.3f), s_edge);
        Shape(ladle, "M18 -16 C24 -24 44 -22 44 -10 C42 2 22 2 18 -6 Z", s_wood.Lighter(0.4f), s_wood.Darker(0.2f), 1.8f);
    });

    static void Grandmother(SKCanvas canvas)
    {
        // Between the banners, so that one can still read them.
        const float X = 21, Y = 56;
        // The left banner ends at about -3 and the right one begins at 45, so 21 is the middle of
        // the gap.
        FlatGlow(canvas, X, Y, 90, 0.4f, s_glow, 0.5f);
        // The stick lies on her shoulder, as her hands are full.
        Rod(canvas, $"M{X + 4} {Y - 102} L{X + 12} {Y - 40}", 1.6f, s_wood, s_edge);
        Standing.Draw(canvas, Cast.Oichi, X, Y, 0.44f, (new(0xff, 0xec, 0xd8), new(0xb4, 0xa8, 0xd8)));
        // The top of the umbrella comes to lie about 100 above her feet, near the upper end of the
        // stick at 102. It is painted after her, so that it covers her head and not the other way
        // round.
        canvas.At(X, Y - 85, 0.56f, static umbrella =>
        {
            Shape(umbrella, "M-44 4 C-36 -30 34 -38 52 -4 C44 -8 36 -6 30 -1 C24 -6 16 -6 8 1 C0 -4 -8 -4 -14 3 C-22 -1 -34 -1 -44 4 Z", new(0xe8, 0x60, 0x50), new(0xa0, 0x38, 0x40), 2.4f);
            Line(umbrella, "M4 -27 C-8 -20 -14 -10 -14 3 M4 -27 C6 -18 8 -8 8 1 M4 -27 C18 -22 28 -12 30 -1", 1.6f, s_edge.WithAlpha(170));
        });
    }

    static void CoinFrog(SKCanvas canvas)
    {
        Shade(canvas, 212, 86, 66, s_edge);
        canvas.At(212, 8, 0.43f, Cast.CoinFrog.Paint);
    }

    /// <summary>Footprints that begin as a man's and go on as a frog's.</summary>
    static void Visitors(SKCanvas canvas)
    {
        for (var i = 0; i < 9; i++)
        {
            // The prints climb to the right in two staggered rows and shrink to 0.6. The first
            // four are soles, the last five have toes, and the ninth lies at (298, 140), just
            // before the place where Frog sits.
            var (x, y, size) = (186 + i * 14f, 196 - i * 7f + i % 2 * 6, 1 - i * 0.05f);
            if (i < 4) Shape(canvas, $"M{x - 4 * size} {y} c{-2 * size} {-4 * size} {8 * size} {-7 * size} {11 * size} {-3 * size} c{size} {3 * size} {-7 * size} {6 * size} {-11 * size} {3 * size} Z", new(0x24, 0x1c, 0x40), new(0x24, 0x1c, 0x40), 0);
            else Line(canvas, $"M{x} {y} l{7 * size} {-5 * size} M{x} {y} l{9 * size} {-2 * size} M{x} {y} l{9 * size} {1.6f * size} M{x} {y} l{6 * size} {4 * size}", 2 * size, new(0x24, 0x1c, 0x40));
        }

        canvas.At(-262, 162, 0.62f, Household.Umbrella);
    }

    static void Frog(SKCanvas canvas) => canvas.At(316, 124, 1, static frog =>
    {
        SKColor green = new(0x78, 0xb8, 0x70), dark = new(0x30, 0x68, 0x58);
        Shade(frog, 0, 2, 18, s_edge);
        // Body and both eyes are one path, so that they share one run of colour from light to
        // dark.
        Shape(frog, "M-17 0 C-20 -12 -12 -20 0 -20 C12 -20 20 -12 17 0 C8 4 -8 4 -17 0 Z M-12 -18 C-14 -28 -2 -28 -3 -18 Z M12 -18 C14 -28 2 -28 3 -18 Z", green, dark, 1.6f);
        Line(frog, "M-8 -21 v1 M8 -21 v1", 3, s_edge);
        Line(frog, "M-8 -9 Q0 -5 8 -9", 1.4f, s_edge);
        // It holds a leaf as an umbrella.
        Rod(frog, "M15 -4 C18 -16 14 -26 8 -38", 2, dark, s_edge);
        Shape(frog, "M-24 -34 C-18 -52 30 -56 36 -36 C26 -40 20 -34 8 -38 C-4 -34 -12 -38 -24 -34 Z", new(0x94, 0xc8, 0x80), new(0x48, 0x80, 0x60), 1.6f);
    });
}
