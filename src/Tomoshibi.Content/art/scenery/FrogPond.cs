/*
 * Paints an evening pond with a shrine on the far shore, a sleeping frog on the middle pad and
 * other frogs around it. Paint lays down sky, shore and water first, then sorts lily pads and
 * lotuses by their height on the canvas, so that lower and thus nearer ones cover the rest, and
 * ends with the foreground. Each pad brings its own guests along when its turn comes. Chance comes
 * from generators with fixed seeds, so adding, dropping or reordering a draw changes what follows
 * it in the same sequence.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// The pond of the 福蛙, whom guests tap for luck. Its lily pads are as large as rooms. The frog sleeps on what it has swallowed, and
/// the bubble at its nose is a lantern.
/// </summary>
static class FrogPond
{
    /// <summary>
    /// The height at which things shrink to nothing: SizeAt gives 0 here, 1 at 94 and 1.75 at 214.
    /// The shore, the hall and the water hang on it too, so moving it moves the whole background
    /// and resizes pads and frogs.
    /// </summary>
    const float Horizon = -66;

    /// <summary>Half the width of the pad on which the lucky one sleeps.</summary>
    const float Stage = 146;

    static readonly SKColor s_edge = new(0x0c, 0x14, 0x28);
    static readonly SKColor s_leaf = new(0x5c, 0xac, 0x64);
    static readonly SKColor s_gold = new(0xff, 0xd0, 0x60);
    /// <summary>
    /// Near picks from these by index, up to 3, so there must be at least four. Audience draws one
    /// by chance from the whole length, so a further colour also recolours frogs that are there
    /// already.
    /// </summary>
    static readonly SKColor[] s_frogs = [new(0x80, 0xc8, 0x5c), new(0xe0, 0xb0, 0x50), new(0x5c, 0xb8, 0x9c), new(0xe0, 0x88, 0x60), new(0xa0, 0xd0, 0x78)];

    /// <summary>The lily pads, with half their width.</summary>
    static readonly (float X, float Y, float Half)[] s_pads =
    [
        (-60, -44, 26), (76, -46, 24), (-170, -40, 34), (250, -38, 36), (-300, -30, 50), (330, -24, 54), (-96, -20, 46), (-206, 4, 70), (226, 4, 72),
        (-350, 34, 100), (362, 40, 104), (26, 84, Stage), (-236, 96, 110), (262, 104, 106),
    ];

    /// <summary>
    /// Y is sorted together with that of the pads, so it decides what a lotus covers: the one at
    /// 132 comes after the pad at 96 and lies over its edge.
    /// </summary>
    static readonly (float X, float Y, float Size)[] s_lotuses =
    [
        (-140, -14, 0.4f), (132, -10, 0.4f), (-262, 38, 0.7f), (-132, 44, 0.66f), (150, 30, 0.6f), (-104, 132, 1.1f), (156, 142, 1.2f), (-346, 150, 1.5f), (372, 160, 1.4f), (290, 46, 0.6f),
    ];

    /// <summary>
    /// The list holds calls that wait, and nothing in it is painted before the sorting is done.
    /// Equal heights would keep the order of the list, pads before lotuses, as OrderBy is stable.
    /// </summary>
    public static Action<SKCanvas> Paint { get; } = Once(static canvas =>
    {
        Evening(canvas);
        Water(canvas);
        (float Y, Action Paint)[] things =
        [
            .. s_pads.Select(pad => (pad.Y, (Action)(() => Seats(canvas, pad.X, pad.Y, pad.Half)))),
            .. s_lotuses.Select(lotus => (lotus.Y, (Action)(() => Lotus(canvas, lotus.X, lotus.Y, lotus.Size)))),
        ];
        // Near things cover those behind them.
        foreach (var thing in things.OrderBy(static thing => thing.Y)) thing.Paint();
        // Stays outside the sorting, since it is nearer than everything there: its pads lie at 214
        // and 226, while the lowest lotus is at 160.
        Near(canvas);
        DarkEdges(canvas, s_edge);
    });

    /// <summary>How large things are on the water.</summary>
    static float SizeAt(float y) => (y - Horizon) / 160;

    /// <summary>
    /// Goes from far to near: the paler, smaller firs stand behind the darker ones, and the shore
    /// covers their feet. Must run before Water, which hides what reaches lower than 8 below the
    /// horizon and so makes a straight waterline.
    /// </summary>
    static void Evening(SKCanvas canvas)
    {
        Sky(canvas, new(0x06, 0x0c, 0x2c), new(0x18, 0x30, 0x70), new(0xd8, 0x88, 0x90), new(0xd8, 0x88, 0x90));
        Stars(canvas, 27, -20);
        Moon(canvas, -176, -164, 30);
        Foliage.Firs(canvas, new(5), 80, Horizon + 6, 0.24f, new(0x50, 0x5c, 0x90), -620, 620);
        Foliage.Firs(canvas, new(8), 36, Horizon + 12, 0.28f, new(0x28, 0x3c, 0x68), -620, 620);
        FlatGlow(canvas, 0, Horizon + 4, 640, 0.1f, new(0xff, 0xb8, 0x90), 0.8f);
        Shape(canvas, $"M-640 {Horizon + 4} C-400 {Horizon - 2} -100 {Horizon + 6} 140 {Horizon + 2} C300 {Horizon - 4} 500 {Horizon + 4} 640 {Horizon} V{Horizon + 12} H-640 Z", new(0x40, 0x70, 0x64), new(0x18, 0x38, 0x48), 0.8f);
        // Ninety bushes, about 13.5 apart; the remainders shake them a little without a generator.
        // The second one, for i = 1, comes to x = −579.5 and 5 above the base line. Those within
        // 66 of x = 168 are left out, which keeps a gap for the hall.
        Foliage.Cloud(canvas, [.. Enumerable.Range(0, 90).Select(static i => new SKPoint(-600 + i * 13.5f + i * 7 % 9, Horizon + 4 - i * 5 % 7)).Where(static bush => MathF.Abs(bush.X - 168) > 66)], 9, new(0x3c, 0x84, 0x6c), new(0xa0, 0xd0, 0x80));
        canvas.At(168, Horizon + 8, 0.56f, static hall => Shrine.Hall(hall, isKept: true));
        foreach (var x in new[] { -420, -290, -214, -96, -30, 70, 266, 330, 470 }) canvas.At(x, Horizon + 12, 0.36f, static lamp => Shrine.Lamp(lamp, isKept: true));
    }

    static void Water(SKCanvas canvas)
    {
        using (var water = Brush.Box(new(-620, Horizon + 8, 620, 330), 0)) canvas.Fill(water, Brush.Down(new(0, Horizon, 0, 180), new(0xb8, 0x90, 0x94), new(0x34, 0x6c, 0x88), new(0x14, 0x38, 0x5c), new(0x08, 0x18, 0x38)));
        var random = new Random(12);
        for (var i = 0; i < 260; i++)
        {
            // The power draws the ripples towards the horizon, where distance crowds them: a draw
            // of 0.25 becomes 0.125 and lands 32.5 below the start instead of 65. The same value
            // makes near ripples longer and thicker.
            var near = MathF.Pow(random.NextSingle(), 1.5f);
            var (x, y, half) = (random.Next(-600, 600), Horizon + 12 + near * 260, 3 + near * 24 * random.NextSingle());
            Line(canvas, $"M{x - half} {y} Q{x} {y - 1 - near * 2} {x + half} {y}", 0.6f + near, Palette.Mix(new(0x90, 0xd0, 0xe0), s_gold, random.NextSingle()).WithAlpha((byte)random.Next(30, 110)));
        }

        // The shrine's light comes over the water.
        for (var i = 0; i < 60; i++)
        {
            // The strokes gather around 168, where the hall stands, and fade on the way down, from
            // 190 to about 22. The reach of 60 keeps that above zero; from about 68 on, the value
            // would be negative and no longer fit the byte.
            var (down, half) = (random.NextSingle() * 60, 4 + random.Next(20));
            Line(canvas, $"M{168 + random.Next(-50, 50) - half} {Horizon + 13 + down} h{half * 2}", 1 + down * 0.02f, Palette.Mix(Palette.Flame, Palette.FlameHeart, random.NextSingle()).WithAlpha((byte)(190 - down * 2.8f)));
        }
    }

    /// <summary>With a rim, so that nobody rolls into the water.</summary>
    static void Pad(SKCanvas canvas, float x, float y, float half)
    {
        // Half the height of the ellipse, and the height of the rim. Nearer pads are seen more
        // from above, so they are rounder: the middle one, at y = 84 with a half width of 146,
        // gets about 37 and 13.
        var (deep, rim) = (half * (0.16f + 0.1f * SizeAt(y)), half * 0.09f);
        // Seeded by the width, so a pad keeps its shade of green when it is moved, and gets
        // another when it is resized.
        var random = new Random((int)half);
        var leaf = s_leaf.Darker(random.NextSingle() * 0.2f);
        // An ellipse as two half arcs, as a single arc that ends where it starts would draw
        // nothing. A positive "up" lifts it above y, a negative one sinks it.
        string Round(float up, float size = 1) => $"M{x - half * size} {y - up} a{half * size} {deep * size} 0 1 1 {half * size * 2} 0 a{half * size} {deep * size} 0 1 1 {-half * size * 2} 0 Z";
        Shape(canvas, Round(-rim * 1.6f), s_edge.WithAlpha(120), s_edge.WithAlpha(60), 0);
        // The outer side of the rim. Its lower edge is the near half of the ellipse; its straight
        // upper edge vanishes under the next shape.
        Shape(canvas, $"M{x - half} {y - rim} V{y} a{half} {deep} 0 0 0 {half * 2} 0 V{y - rim} Z", new(0xc8, 0x70, 0x70), new(0x50, 0x2c, 0x4c), 1 + SizeAt(y));
        Shape(canvas, Round(rim), leaf.Lighter(0.3f), leaf.Lighter(0.1f), 1 + SizeAt(y));
        // The floor of the pad lies 0.4 of the rim's height lower than the rim and is a little
        // narrower, which makes the pad look hollow.
        Shape(canvas, Round(rim * 0.6f, 0.95f), leaf.Darker(0.36f), leaf, 0);
        var veins = "";
        for (var i = 0; i < 18; i++)
        {
            // The half step turns the veins to 10°, 30°, 50° and so on, so none lies level. They
            // end at 0.93 of the radius, just inside the floor, which reaches 0.95.
            var (sin, cos) = MathF.SinCos(MathF.Tau * (i + 0.5f) / 18);
            veins += $"M{x} {y - rim * 0.6f} L{x + cos * half * 0.93f} {y - rim * 0.6f + sin * deep * 0.93f}";
        }

        Line(canvas, veins, 0.5f + half * 0.008f, leaf.Lighter(0.3f).WithAlpha(150));
    }

    static void Seats(SKCanvas canvas, float x, float y, float half)
    {
        Pad(canvas, x, y, half);
        // The exact comparison holds because the table contains the same constant. Any pad given
        // this width would get a sleeper of its own. The others seed their audience with width
        // plus height, so moving one up or down changes its guests.
        if (half == Stage) Sleeper(canvas, x, y);
        else Audience(canvas, new((int)(half + y)), x, y, half);
    }

    /// <summary>The 福蛙 asleep on its coins, and a guest who is about to tap it.</summary>
    static void Sleeper(SKCanvas canvas, float x, float y)
    {
        // Coins and glints share this generator: another number of coins would also move the
        // glints.
        var random = new Random(3);
        canvas.Glow(x, y - 50, 190, s_gold, 0.5f);
        Shape(canvas, $"M{x - 96} {y - 4} C{x - 100} {y - 26} {x + 100} {y - 26} {x + 96} {y - 4} C{x + 104} {y + 12} {x - 104} {y + 12} {x - 96} {y - 4} Z", new(0xe0, 0x58, 0x58), new(0x80, 0x28, 0x48), 2);
        canvas.At(x, y - 86, 0.48f, static frog =>
        {
            Cast.CoinFrog.Paint(frog);
            // The frog is painted as it is elsewhere, and the lids are then laid over its eyes, at
            // 66 to either side. They have to follow if those eyes ever move.
            foreach (var eye in new[] { -66f, 66 })
            {
                using var lid = Brush.Circle(eye, -76, 39);
                frog.Fill(lid, Brush.Down(lid.Bounds, new(0xa4, 0xd8, 0x78), new(0x70, 0xb4, 0x50)));
                Line(frog, $"M{eye - 26} -74 Q{eye} -52 {eye + 26} -74", 8, new(0x18, 0x40, 0x30));
            }
        });
        Snore(canvas, x + 10, y - 96);
        // Half a turn, from right to left, where the sine is never negative: the coins lie in an
        // arc on the near side, 88 to 131 from the middle, and cover the lower edge of frog and
        // cushion.
        for (var i = 0; i < 110; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * (i + 0.5f) / 110);
            Coin(canvas, x + cos * (88 + random.Next(44)), y - 2 + sin * (10 + random.Next(16)) - random.Next(5), 6 + random.NextSingle() * 3);
        }

        for (var i = 0; i < 9; i++) canvas.Glow(x + random.Next(-120, 120), y + random.Next(0, 22), 9, SKColors.White, 0.9f);
        Festival.Guest(canvas, x - 116, y + 8, 0.7f, 16, dances: true, PlaceLight.Stall, isLitFromRight: true);
        canvas.At(x - 98, y - 64, 0.8f, static mallet =>
        {
            mallet.RotateDegrees(24);
            Line(mallet, "M0 10 V-34", 7, s_edge);
            Line(mallet, "M0 10 V-34", 4.4f, new(0xe0, 0xa8, 0x68));
            Shape(mallet, "M-26 -34 C-30 -44 -30 -54 -26 -64 H26 C30 -54 30 -44 26 -34 Z", new(0xe8, 0xb8, 0x74), new(0x90, 0x54, 0x3c), 2);
            Line(mallet, "M-17 -35 V-63 M17 -35 V-63", 4, new(0xd0, 0x48, 0x48));
        });
    }

    /// <summary>The bubble at its nose is a lantern.</summary>
    static void Snore(SKCanvas canvas, float x, float y) => canvas.At(x, y, 1, static bubble =>
    {
        bubble.Glow(50, 12, 90, Palette.Flame, 0.9f);
        // The outline starts and ends at the origin, so the point that Sleeper passes is the tip
        // that touches the nose.
        Shape(bubble, "M0 0 C14 0 20 -2 27 -10 C38 -24 72 -20 76 8 C78 38 44 46 30 28 C22 18 16 6 0 0 Z", Palette.FlameHeart, Palette.Flame, 1.8f);
        Line(bubble, "M32 -8 Q52 0 71 -6 M26 4 Q52 14 75 7 M30 18 Q52 28 70 20", 1.2f, Palette.FlameEdge.WithAlpha(200));
        Shape(bubble, "M42 -24 H62 V-16 H42 Z M42 34 H62 V41 H42 Z", new(0x40, 0x28, 0x34), s_edge, 1);
        Line(bubble, "M52 41 V54", 2.4f, new(0xd0, 0x48, 0x48));
        Line(bubble, "M36 -2 Q38 -9 44 -12", 3.4f, SKColors.White);
    });

    static void Coin(SKCanvas canvas, float x, float y, float half)
    {
        // The far half of the face, a step down, the near half of the lower edge and back up: face
        // and thickness in one outline. With a half width of 8 it is 10.4 high.
        Shape(canvas, $"M{x - half} {y} a{half} {half * 0.5f} 0 1 1 {half * 2} 0 v{half * 0.3f} a{half} {half * 0.5f} 0 1 1 {-half * 2} 0 Z", new(0xff, 0xe8, 0x98), new(0xb8, 0x78, 0x28), 0.8f);
        Shape(canvas, $"M{x - half * 0.24f} {y} l{half * 0.24f} {-half * 0.16f} l{half * 0.24f} {half * 0.16f} l{-half * 0.24f} {half * 0.16f} Z", s_edge, s_edge, 0);
    }

    /// <summary>Frogs that watch from their pad, some with a parlour on it.</summary>
    static void Audience(SKCanvas canvas, Random random, float x, float y, float half)
    {
        // Pads to the left of 26, where the sleeper lies, look right and the others left, so
        // everybody faces it.
        var (size, count, way) = (SizeAt(y), 1 + random.Next(3), x < 26 ? 1 : -1);
        // Two pads in three get a parlour. It stands on the side away from the sleeper and is
        // painted first, so that frogs can sit before it.
        if (random.Next(3) > 0) canvas.At(x - way * half * 0.4f, y - half * 0.08f, half * 0.011f, Parlour);
        // The first frog sits 0.62 of the half width towards the sleeper, the next at 0.2 and the
        // third at −0.22, in turn a little behind and before the middle line.
        for (var i = 0; i < count; i++)
            Frog(canvas, x + way * half * (0.62f - i * 0.42f), y + (i % 2 * 0.12f - 0.06f) * half, size * (0.6f + random.NextSingle() * 0.3f), s_frogs[random.Next(s_frogs.Length)], way);
    }

    /// <summary>A mat, a table with tea, and a paper lamp.</summary>
    static void Parlour(SKCanvas canvas)
    {
        Shape(canvas, "M-38 8 L-30 -8 H30 L38 8 Z", new(0xe8, 0xd8, 0xa0), new(0xa8, 0x94, 0x68), 1);
        Line(canvas, "M-37 7 H37 M-31 -7 H31", 2, new(0x50, 0x70, 0x60));
        canvas.Glow(-22, -16, 50, Palette.Flame, 0.8f);
        Shape(canvas, "M-29 -2 V-28 H-15 V-2 Z", Palette.FlameHeart, Palette.Flame, 1.2f);
        Line(canvas, "M-22 -2 V-28 M-29 -15 H-15", 0.8f, new(0x70, 0x40, 0x30));
        Line(canvas, "M-4 0 V-8 M22 0 V-8", 2.4f, new(0x50, 0x2c, 0x2c));
        Shape(canvas, "M-10 -8 L-5 -13 H24 L29 -8 V-5 H-10 Z", new(0xb0, 0x60, 0x48), new(0x60, 0x30, 0x34), 1);
        foreach (var cup in new[] { 2, 15 }) Shape(canvas, $"M{cup} -16 h7 l-1 6 h-5 Z", SKColors.White, new(0x90, 0xb0, 0xc8), 0.8f);
    }

    /// <param name="way">It looks to the right (1), to the left (−1) or away from us (0).</param>
    static void Frog(SKCanvas canvas, float x, float y, float size, SKColor skin, int way) => canvas.At(x, y, size, frog =>
    {
        // The drawing below looks to the right; mirroring it saves a second one for the left.
        if (way < 0) frog.Scale(-1, 1);
        Shape(frog, "M-30 4 C-40 -8 -34 -22 -20 -20 Z M30 4 C40 -8 34 -22 20 -20 Z", skin, skin.Darker(0.5f), 1.8f);
        var eyes = way == 0 ? new[] { -14f, 14 } : [-10, 18];
        // The eyes come before the body, which then hides their lower part, so that they bulge
        // from the head.
        foreach (var eye in eyes)
        {
            using var ball = Brush.Circle(eye, -42, 9);
            frog.Fill(ball, skin.Lighter(0.2f));
            frog.Stroke(ball, 1.6f, skin.Darker(0.7f));
            // From behind only the bulges show, without white or pupil.
            if (way == 0) continue;

            using var white = Brush.Circle(eye + 1, -42, 6);
            frog.Fill(white, SKColors.White);
            using var pupil = Brush.Circle(eye + 3.4f, -42, 3.4f);
            frog.Fill(pupil, s_edge);
        }

        Shape(frog, "M0 -42 C22 -42 32 -26 32 -12 C32 2 18 6 0 6 C-18 6 -32 2 -32 -12 C-32 -26 -22 -42 0 -42 Z", skin.Lighter(0.1f), skin.Darker(0.45f), 1.8f);
        if (way == 0)
        {
            Line(frog, "M-10 -22 C-15 -14 -15 -6 -12 2 M10 -22 C15 -14 15 -6 12 2", 3, skin.Darker(0.4f));
            Line(frog, "M-25 -29 Q0 -22 25 -29 M2 -26 L-5 -16 M2 -26 L8 -17", 4, new(0xf8, 0xec, 0xdc));
            return;
        }

        Shape(frog, "M4 -18 C20 -18 24 -6 18 2 C10 5 -4 5 -10 2 C-16 -8 -10 -18 4 -18 Z", new(0xfc, 0xf0, 0xc8), new(0xd0, 0xb8, 0x88), 0);
        Line(frog, "M-8 -26 Q8 -18 26 -27", 1.8f, skin.Darker(0.7f));
    });

    /// <summary>The last rows are so near that one sees only backs.</summary>
    static void Near(SKCanvas canvas)
    {
        Pad(canvas, -236, 214, 170);
        Pad(canvas, 250, 226, 180);
        // The last number is an index into the skins. Direction 0 turns these frogs towards the
        // pond, with their backs to us.
        foreach (var (x, y, size, skin) in new[] { (-300f, 190f, 1.7f, 2), (-226, 196, 1.3f, 0), (-160, 200, 1.6f, 1), (210, 204, 1.5f, 3), (290, 200, 1.9f, 0) }) Frog(canvas, x, y, size, s_frogs[skin], 0);
        var random = new Random(7);
        for (var i = 0; i < 50; i++)
        {
            var (x, y, size) = (random.Next(-600, 600), random.Next(-90, 180), 0.8f + random.NextSingle());
            canvas.Glow(x, y, size * 9, new(0xc8, 0xff, 0x70), 0.7f);
            using var fly = Brush.Circle(x, y, size);
            canvas.Fill(fly, new SKColor(0xf4, 0xff, 0xc0));
        }

        foreach (var side in new[] { -1, 1 }) Reeds(canvas, side);
    }

    static void Reeds(SKCanvas canvas, int side)
    {
        // Seeds 4 and 6, so that the two banks are not mirror images.
        var random = new Random(side + 5);
        for (var i = 0; i < 22; i++)
        {
            // Outer reeds are taller, which frames the picture. The lean lies between −46 and 29
            // before the side is applied, so on both banks most reeds bend inwards.
            var (x, tall, lean) = (side * (352 + i * 7 + random.Next(12)), 90 + i * 5 + random.Next(110), random.Next(-46, 30) * side);
            Shape(canvas, $"M{x - 6} 250 Q{x - 4} {230 - tall * 0.6f} {x + lean} {210 - tall} Q{x + 8} {230 - tall * 0.5f} {x + 6} 250 Z", new(0x60, 0xa8, 0x70), new(0x10, 0x30, 0x34), 1);
            // Every third reed, starting with the first, also gets a bulrush, which bends the
            // other way. Its head is drawn twice, 9 and 7 wide, which leaves a dark edge of 1.
            if (i % 3 > 0) continue;

            Line(canvas, $"M{x} 250 Q{x - lean * 0.2f} {210 - tall * 0.6f} {x - lean * 0.6f} {196 - tall}", 2, new(0x70, 0x94, 0x58));
            Line(canvas, $"M{x - lean * 0.5f} {222 - tall} L{x - lean * 0.6f} {196 - tall}", 9, s_edge);
            Line(canvas, $"M{x - lean * 0.5f} {222 - tall} L{x - lean * 0.6f} {196 - tall}", 7, new(0xa0, 0x64, 0x44));
        }
    }

    /// <summary>With a light in it.</summary>
    static void Lotus(SKCanvas canvas, float x, float y, float size) => canvas.At(x, y, size, static lotus =>
    {
        SKColor rose = new(0xff, 0xa0, 0xc0);
        lotus.Glow(0, -12, 60, Palette.Flame, 0.7f);
        // The petals go from the outermost pair to the innermost, so that the inner, lighter ones
        // lie on top.
        foreach (var (turn, tone) in new[] { (-64, 0.25f), (64, 0.25f), (-38, 0.1f), (38, 0.1f), (-14, 0f), (14, 0) })
        {
            // Without saving and restoring, the turns would add up: the second petal would stand
            // upright, at −64 + 64 = 0.
            lotus.Save();
            lotus.RotateDegrees(turn);
            Shape(lotus, "M0 2 C-12 -8 -10 -28 0 -38 C10 -28 12 -8 0 2 Z", rose.Lighter(0.5f - tone), rose.Darker(tone + 0.1f), 1.2f);
            lotus.Restore();
        }

        lotus.Glow(0, -16, 18, Palette.FlameHeart, 0.9f);
        Shape(lotus, "M-30 2 C-16 -10 -8 -6 0 -14 C8 -6 16 -10 30 2 C16 10 -16 10 -30 2 Z", rose.Lighter(0.3f), rose.Darker(0.2f), 1.2f);
    });
}
