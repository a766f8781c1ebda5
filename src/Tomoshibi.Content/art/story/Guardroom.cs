/*
 * Paints the hall in perspective, from places given in metres. At turns such a place into a point
 * and a scale, Face joins several into a surface, and Stand sets up a canvas in the armour's units
 * for things that stand upright. Paint works from the far wall towards the viewer, since nearer
 * things simply cover farther ones, and adds the night and the moonlight at the end. Barred and
 * Open share the seed, and what differs between them draws no random numbers, so the same armours
 * stand in the same places in both.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// The hall behind the checkpoint's gate. Forty armours wait for their next watch, and somebody has bandaged every dent. All
/// places are in metres: to the right, up, and away from who looks.
/// </summary>
static class Guardroom
{
    /// <summary>
    /// Left and Right are measured from the viewer's line of sight, so the hall is 7.8 wide and the
    /// viewer stands to the right of its middle.
    /// </summary>
    const float Left = -4.3f, Right = 3.5f, Ceiling = 5, End = 8.2f;

    /// <summary>Of the armour's units, in metres.</summary>
    const float Unit = 0.00875f;

    static readonly SKColor s_edge = new(0x0c, 0x0a, 0x20);
    static readonly SKColor s_wood = new(0x78, 0x50, 0x50);
    static readonly SKColor s_wall = new(0x50, 0x54, 0x84);
    static readonly SKColor s_iron = new(0x64, 0x64, 0x84);
    static readonly SKColor s_cloth = GuardArmour.Bandage;
    static readonly SKColor s_moon = new(0xa8, 0xd0, 0xff);

    /// <summary>
    /// The far side of each window. Hall and Moonlight both take 0.7 off for the near side, so the
    /// shafts start at the openings.
    /// </summary>
    static readonly float[] s_windows = [7.7f, 6, 4.3f];

    // Where it is bandaged, and where the bow is.
    static readonly (string Band, float X, float Y)[] s_dents =
    [
        ("M-36 -172 L32 -190", 14, -185), ("M-35 -118 L35 -96", -4, -108), ("M-35 -96 L35 -116 M-35 -106 L35 -106", 8, -107), ("M-58 -116 L-34 -110", -46, -112),
        ("M34 -110 L58 -116", 46, -112), ("M-58 -82 L-42 -78", -50, -80), ("M40 -74 L56 -78", 49, -76), ("M-42 -62 L-1 -56", -22, -58), ("M5 -26 H28", 17, -26), ("M26 -178 L36 -204", 31, -191),
    ];

    public static Action<SKCanvas> Barred { get; } = Once(static canvas => Paint(canvas, isOpen: false));

    /// <summary>佐吉 has been relieved, and through the door one sees the rest of the way.</summary>
    public static Action<SKCanvas> Open { get; } = Once(static canvas => Paint(canvas, isOpen: true));

    static void Paint(SKCanvas canvas, bool isOpen)
    {
        var random = new Random(5);
        Hall(canvas, random);
        EndWall(canvas, random, isOpen);
        if (!isOpen) LastGuard(canvas);
        // Six armours are painted once and shown again and again. ToArray paints them now, before
        // the loop below takes numbers from the same generator.
        var armours = Enumerable.Range(0, 6).Select(_ => Armour(random)).ToArray();
        // From 7.46 metres away to 2.6, so that nearer rows cover farther ones. Four to a row,
        // less the one left out, makes 39.
        for (var row = 9; row >= 0; row--)
        {
            var away = 2.6f + row * 0.54f;
            // Rows 8, 5 and 2 have a frame just behind them, at 7.12, 5.5 and 3.88, so it is
            // painted before their armours.
            if (row % 3 == 2) Frame(canvas, random, away + 0.2f);
            // The outer places come first, so the inner armours overlap them.
            foreach (var x in new[] { -3.5f, 2.95f, -2.55f, 2.1f })
                // The fortieth stands at the door.
                if (row < 9 || x != 2.1f) Waiting(canvas, random, armours[random.Next(armours.Length)], x, away);
            // It stands at 6.1, and rows 5 to 0 must still be able to cover it.
            if (row == 6) Stove(canvas, random);
        }

        Snowed(canvas);
        Table(canvas);
        Basket(canvas);
        Winter.Night(canvas, 62, -20, 540, 370);
        // After the night, which would otherwise dim the shafts.
        Moonlight(canvas);
        Winter.Fall(canvas, 71, 150, 0.8f);
    }

    /// <summary>
    /// The eye is 1.05 above the floor and looks towards the point (62, -20). A metre measures 330
    /// / away: at 3.3 that is 100, so a spot on the floor 1 to the right lands on (162, 85). Away
    /// must be above zero, as nothing here catches a division by it.
    /// </summary>
    static (float X, float Y, float Size) At(float x, float up, float away)
    {
        var size = 330 / away;
        return (62 + x * size, -20 + (1.05f - up) * size, size);
    }

    /// <summary>
    /// Corners go round the surface in order, each with an away above zero. The caller owns the
    /// path and disposes of it.
    /// </summary>
    static SKPath Face(params ReadOnlySpan<(float X, float Up, float Away)> corners)
    {
        var points = new SKPoint[corners.Length];
        for (var i = 0; i < corners.Length; i++)
        {
            var (x, y, _) = At(corners[i].X, corners[i].Up, corners[i].Away);
            points[i] = new(x, y);
        }

        return Brush.Polygon(points);
    }

    /// <summary>Something that stands there, in the armour's units.</summary>
    static void Stand(SKCanvas canvas, float x, float up, float away, Action<SKCanvas> paint)
    {
        var place = At(x, up, away);
        canvas.At(place.X, place.Y, place.Size * Unit, paint);
    }

    static void Hall(SKCanvas canvas, Random random)
    {
        Sky(canvas, s_edge, s_edge.Lighter(0.06f), s_edge);
        foreach (var (up, top, low) in new[] { (0f, new SKColor(0xa4, 0x78, 0x74), new SKColor(0x50, 0x44, 0x6c)), (Ceiling, new(0x2c, 0x20, 0x38), new(0x34, 0x28, 0x44)) })
        {
            // The boards end at 0.8 rather than at the viewer's feet, where the scale would have
            // no limit.
            using (var boards = Face((Left, up, End), (Right, up, End), (Right, up, 0.8f), (Left, up, 0.8f))) canvas.Fill(boards, Brush.Down(new(0, 10, 0, 200), top, low));
            for (var x = Left; x < Right; x += 0.42f)
            {
                var ((fromX, fromY, _), (toX, toY, _)) = (At(x, up, End), At(x, up, 0.8f));
                Line(canvas, $"M{fromX} {fromY} L{toX} {toY}", 1.2f, s_edge.WithAlpha(170));
            }
        }

        foreach (var x in new[] { Left, Right })
        {
            using (var wall = Face((x, 0, End), (x, Ceiling, End), (x, Ceiling, 1), (x, 0, 1))) canvas.Fill(wall, s_wall.Darker(0.26f));
            // The outlines of a wall's stones gather here, to be stroked together once the shading
            // is done.
            using var joints = new SKPathBuilder();
            for (var up = 0; up < 10; up++)
                for (var away = End + up % 2 * 0.35f; away > 1; away -= 0.7f)
                {
                    // Odd courses start 0.35 further back, half a stone, and Min cuts off what
                    // would stick out beyond the end wall. Away is above 1 in the loop, so the
                    // near corner stays above 0.3 and At can divide by it.
                    using var stone = Face((x, up * 0.5f, MathF.Min(away, End)), (x, up * 0.5f + 0.5f, MathF.Min(away, End)), (x, up * 0.5f + 0.5f, away - 0.7f), (x, up * 0.5f, away - 0.7f));
                    joints.AddPath(stone);
                    if (random.Next(3) == 0) canvas.Fill(stone, s_edge.WithAlpha((byte)random.Next(20, 60)));
                }

            using var lines = joints.Detach();
            canvas.Stroke(lines, 1.4f, s_edge);
        }

        foreach (var away in s_windows)
        {
            using var window = Face((Left, 2.9f, away), (Left, 4, away), (Left, 4, away - 0.7f), (Left, 2.9f, away - 0.7f));
            canvas.Fill(window, s_moon);
            canvas.Stroke(window, 16 / away, s_edge);
            // One polygon that runs over itself: up the middle, back to half height, then to both
            // sides. Stroked, it makes a cross.
            using var bars = Face((Left, 2.9f, away - 0.35f), (Left, 4, away - 0.35f), (Left, 3.45f, away - 0.35f), (Left, 3.45f, away), (Left, 3.45f, away - 0.7f), (Left, 3.45f, away - 0.35f));
            canvas.Stroke(bars, 8 / away, s_edge);
        }
    }

    static void Frame(SKCanvas canvas, Random random, float away)
    {
        // The right post starts 0.3 early, because its width is added to the right.
        foreach (var x in new[] { Left, Right - 0.3f })
        {
            using var post = Face((x, 0, away), (x, Ceiling, away), (x + 0.3f, Ceiling, away), (x + 0.3f, 0, away));
            canvas.Fill(post, Brush.Across(post.Bounds, s_wood, s_wood.Darker(0.5f)));
            canvas.Stroke(post, 16 / away, s_edge);
        }

        using var beam = Face((Left, Ceiling - 0.4f, away), (Left, Ceiling, away), (Right, Ceiling, away), (Right, Ceiling - 0.4f, away));
        canvas.Fill(beam, Brush.Down(beam.Bounds, s_wood.Darker(0.3f), s_wood.Darker(0.6f)));
        canvas.Stroke(beam, 16 / away, s_edge);
        // The right end gives just its x, which does not depend on the height, so the 0 there does
        // no harm.
        var ((left, y, size), (right, _, _)) = (At(Left, Ceiling - 0.4f, away), At(Right, 0, away));
        Winter.Icicles(canvas, random, new(left, y), new(right, y), size * 0.8f, size * 0.1f);
    }

    static void EndWall(SKCanvas canvas, Random random, bool isOpen)
    {
        // Steps of 0.5 are exact in a float, so there are ten courses, and up * 2 % 2 is 0 or 1 in
        // turn: every other course moves left by half a stone.
        for (var up = 0f; up < Ceiling; up += 0.5f)
            for (var x = Left - up * 2 % 2 * 0.4f; x < Right; x += 0.8f)
            {
                // Stones are 0.03 smaller than their step each way, which leaves dark joints. Min
                // trims the last one at the right wall.
                using var stone = Face((x, up, End), (x, up + 0.47f, End), (MathF.Min(x + 0.77f, Right), up + 0.47f, End), (MathF.Min(x + 0.77f, Right), up, End));
                // The warm colour has a share of 0.4 at the middle and 0.1 three metres from it.
                canvas.Fill(stone, Palette.Mix(s_wall, new(0xb8, 0x80, 0x70), 0.4f - MathF.Abs(x) * 0.1f).Darker(0.1f + random.NextSingle() * 0.14f));
            }

        Stand(canvas, 0, 0, End, door =>
        {
            Shape(door, "M-196 0 V-400 H196 V0 Z", s_wood.Darker(0.2f), s_wood.Darker(0.5f), 5);
            // The shut leaves are painted even when the door is open, and Pass then covers them.
            // Skipping them would leave out ten random numbers and change the rest of the hall.
            for (var x = -160; x < 160; x += 32)
            {
                var tone = s_wood.Lighter(random.NextSingle() * 0.16f);
                Shape(door, $"M{x} 0 V-370 H{x + 32} V0 Z", tone.Darker(0.2f), tone, 4);
            }

            foreach (var y in new[] { -320, -40 }) Shape(door, $"M-160 {y} H160 v-22 H-160 Z", s_iron, s_iron.Darker(0.5f), 4);
            Line(door, "M0 0 V-370", 8, s_edge);
            Line(door, "M0 0 V-370", 3, s_moon);
            if (isOpen) Pass(door);
            // Snow that the wind has blown in.
            Shape(door, "M-130 6 C-90 -16 -40 -44 0 -46 C40 -44 100 -14 150 6 C90 20 -70 20 -130 6 Z", Winter.Snow, Winter.Shade, 0);
            foreach (var x in new[] { -228, 228 }) Wayside.Lantern(door, x, -330, 2);
            // The gate's books, one for each year.
            for (var i = 0; i < 30; i++)
            {
                // Thirty books of 7.4 reach from -470 to -248, within the shelf that is painted
                // under them.
                var (x, high) = (-470 + i * 7.4f, 44 + random.Next(12));
                Shape(door, $"M{x} -270 v{-high} h7.4 v{high} Z", Market.Cloths[i * 7 % Market.Cloths.Length].Darker(0.2f), s_wood.Darker(0.5f), 2);
            }

            Shape(door, "M-480 -270 H-238 v10 H-480 Z", s_wood.Lighter(0.1f), s_wood.Darker(0.4f), 3);
            for (var i = 0; i < 4; i++) Line(door, $"M244 {-300 + i * 26} L400 {-306 + i * 26}", 6, i % 2 == 0 ? s_iron.Lighter(0.3f) : s_wood.Lighter(0.2f));
        });
    }

    /// <summary>What lay behind the bar: the last part of the way, and the light in the seam of a gate.</summary>
    static void Pass(SKCanvas canvas)
    {
        canvas.Save();
        // The view is drawn larger than the doorway, from -200 to 260, and has to be cut to it.
        // The clip ends before the open leaves, whose outlines lie on its border.
        canvas.ClipRect(new(-160, -370, 160, 2));
        Shape(canvas, "M-160 -370 H160 V2 H-160 Z", new(0x18, 0x30, 0x78), new(0xa8, 0xd0, 0xf0), 0);
        canvas.Glow(24, -250, 190, Palette.Flame, 0.8f);
        Line(canvas, "M24 -380 V-240", 12, Palette.Flame.WithAlpha(150), 5);
        Line(canvas, "M24 -380 V-240", 4, Palette.FlameHeart);
        Shape(canvas, "M24 -262 L-8 -226 L-24 -186 L-70 -150 L-200 -30 H260 L120 -130 L84 -150 L66 -196 L44 -220 Z", new(0x48, 0x70, 0xb8), new(0x90, 0xb8, 0xe0), 0);
        Shape(canvas, "M24 -262 L44 -220 L66 -196 L84 -150 L120 -130 L260 -30 H120 L70 -120 L46 -136 L50 -170 L24 -200 L32 -226 Z", Winter.Snow, Winter.Shade, 0);
        Shape(canvas, "M-170 -60 C-90 -92 70 -50 170 -84 V10 H-170 Z", Winter.Snow, new(0x90, 0xb0, 0xe8), 0);
        // The lamps swing from side to side, less with the distance, and odd ones move 50 to the
        // right to line the other side of the way. From first to last they rise from -20 to -116
        // and shrink from 0.5 to 0.1.
        for (var i = 0; i < 9; i++) Wayside.StoneLamp(canvas, 24 - 90 * MathF.Sin(i * 0.7f) * (1 - i * 0.08f) + i % 2 * 50, -20 - i * 12, 0.5f - i * 0.05f);
        canvas.Restore();
        foreach (var side in new[] { -1, 1 })
        {
            Shape(canvas, $"M{side * 160} 2 V-372 L{side * 104} -352 V-10 Z", s_wood.Lighter(0.1f), s_wood.Darker(0.3f), 5);
            foreach (var y in new[] { -320, -50 }) Shape(canvas, $"M{side * 160} {y} L{side * 104} {y + 6} v-20 L{side * 160} {y - 22} Z", s_iron, s_iron.Darker(0.5f), 3);
        }
    }

    /// <summary>佐吉, whose arms are the bar. He alone has never left his watch.</summary>
    static void LastGuard(SKCanvas canvas) => Stand(canvas, 0.1f, 0, End - 0.3f, static guard =>
    {
        guard.Glow(0, -110, 170, Palette.Flame, 0.6f);
        GuardArmour.Paint(guard, new(new(-74, -112), new(-122, -122)), new(new(74, -112), new(122, -122)), isInhabited: true, isWhole: false);
        // Painted after the guard, so that the brackets close over the arms.
        foreach (var x in new[] { -98, 98 }) Shape(guard, $"M{x - 8} -142 H{x + 8} V-98 H{x - 8} Z", s_iron.Lighter(0.3f), s_iron.Darker(0.4f), 4);
    });

    /// <summary>With nobody in it, and bows on every dent.</summary>
    static SKImage Armour(Random random)
    {
        // Two pixels for each unit: 280 by 450 holds x from -70 to 70 and y from -218 to 7.
        // Waiting draws the image into just that rectangle, so a change here needs the same change
        // there.
        using var surface = SKSurface.Create(new SKImageInfo(280, 450));
        var canvas = surface.Canvas;
        canvas.Scale(2);
        canvas.Translate(70, 218);
        GuardArmour.Paint(canvas, GuardArmour.Hanging(-1), GuardArmour.Hanging(1), isInhabited: false, isWhole: random.Next(3) > 0);
        // Sorting by random keys and taking three gives three different dents.
        foreach (var (band, x, y) in s_dents.OrderBy(_ => random.Next()).Take(3))
        {
            Line(canvas, band, 9, s_cloth.Darker(0.7f));
            Line(canvas, band, 6.6f, s_cloth);
            canvas.At(x, y, 0.8f + random.NextSingle() * 0.7f, GuardArmour.Bow);
        }

        if (random.Next(2) == 0) Winter.Lie(canvas, random, new(-24, -194), new(22, -196), 7);
        // The image outlives the surface, which is disposed of on return.
        return surface.Snapshot();
    }

    static void Waiting(SKCanvas canvas, Random random, SKImage armour, float x, float away) => Stand(canvas, x, 0, away, place =>
    {
        Shape(place, "M-52 0 C-40 -8 40 -8 52 0 C40 10 -40 10 -52 0 Z", s_edge.WithAlpha(110), s_edge.WithAlpha(110), 0);
        // The shadow is already painted and stays level; the armour alone leans, by up to 2
        // degrees.
        place.RotateDegrees(random.Next(-2, 3));
        // The light comes from the middle of the hall.
        if (x > 0) place.Scale(-1, 1);
        // Far armours are drawn several times smaller than their image, and the mipmaps keep their
        // thin lines from breaking up.
        place.DrawImage(armour, new SKRect(-70, -218, 70, 7), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Nearest));
    });

    /// <summary>Nobody has lit it for long.</summary>
    static void Stove(SKCanvas canvas, Random random) => Stand(canvas, 1.36f, 0, 6.1f, stove =>
    {
        stove.Scale(0.86f);
        Line(stove, "M-50 2 H50", 16, s_edge.WithAlpha(140), 6);
        // With the scale of 0.86 the pipe is about 5.1 metres high, enough to pass the ceiling.
        Shape(stove, "M-10 -130 V-680 H10 V-130 Z", s_iron.Darker(0.3f), s_iron.Darker(0.6f), 3);
        Shape(stove, "M-40 0 L-34 -24 H34 L40 0 H28 L24 -14 H-24 L-28 0 Z M-38 -24 C-54 -60 -50 -100 -34 -126 H34 C50 -100 54 -60 38 -24 Z", s_iron, s_iron.Darker(0.6f), 3);
        Shape(stove, "M-20 -44 V-84 C-20 -96 20 -96 20 -84 V-44 Z", s_edge, s_edge.Lighter(0.1f), 3);
        Shape(stove, "M-26 -134 C-30 -156 -20 -166 0 -166 C20 -166 30 -156 26 -134 Z M26 -150 L44 -164 L46 -158 L28 -140 Z", s_iron.Lighter(0.2f), s_iron.Darker(0.4f), 3);
        Winter.Icicles(stove, random, new(-36, -126), new(48, -128), 44, 10);
        Winter.Lie(stove, random, new(-38, -128), new(38, -128), 9);
        Winter.Lie(stove, random, new(-16, -166), new(16, -166), 8);
    });

    /// <summary>Set for all of them, and for one more.</summary>
    static void Table(SKCanvas canvas)
    {
        // Near and Far are the left and right edges, From and To the distances at which the table
        // begins and ends.
        const float High = 0.45f, From = 1.9f, To = 6.9f, Near = -1.08f, Far = -0.14f;
        using (var shadow = Face((Near - 0.1f, 0, To), (Far + 0.1f, 0, To), (Far + 0.1f, 0, From), (Near - 0.1f, 0, From))) canvas.Fill(shadow, s_edge.WithAlpha(130));
        foreach (var x in new[] { Near, Far - 0.1f })
        {
            using var leg = Face((x, 0, From), (x, High, From), (x + 0.1f, High, From), (x + 0.1f, 0, From));
            canvas.Fill(leg, s_wood.Darker(0.4f));
            canvas.Stroke(leg, 3, s_edge);
        }

        using (var side = Face((Near, High, From), (Far, High, From), (Far, High - 0.09f, From), (Near, High - 0.09f, From)))
        {
            canvas.Stroke(side, 3, s_edge);
            canvas.Fill(side, s_wood.Darker(0.2f));
        }

        using (var top = Face((Near, High, To), (Far, High, To), (Far, High, From), (Near, High, From)))
        {
            canvas.Stroke(top, 3, s_edge);
            canvas.Fill(top, Brush.Down(top.Bounds, new(0xd0, 0x90, 0x70), new(0x8c, 0x5c, 0x5c)));
        }

        // Counts down so that nearer cups cover farther ones, from 6.71 to 2.38. Two at each place
        // make 40, and the full one, in front of them, is the one more.
        for (var place = 20; place > 0; place--)
        {
            foreach (var x in new[] { Near + 0.16f, Far - 0.16f }) Cup(canvas, x, 2.15f + place * 0.228f, isFull: false);
            if (place is 17 or 9) Stand(canvas, (Near + Far) / 2, High, 2.15f + place * 0.228f, Lamp);
        }

        Cup(canvas, Far - 0.3f, 2.1f, isFull: true);
    }

    static void Lamp(SKCanvas canvas)
    {
        // The glow comes before the scale and so keeps its full radius.
        canvas.Glow(0, -26, 130, Palette.Flame, 0.6f);
        canvas.Scale(0.72f);
        Shape(canvas, "M-15 -6 L-13 -46 H13 L15 -6 Z", Palette.FlameHeart, Palette.Flame, 0);
        Line(canvas, "M-15 0 L-13 -48 M15 0 L13 -48 M-15 -6 H15 M-13 -46 H13 M-14 -26 H14 M0 -46 V-6", 2.4f, s_wood.Darker(0.5f));
    }

    /// <summary>
    /// The 0.45 is the height of the table top, High in Table; the two have to change together.
    /// </summary>
    static void Cup(SKCanvas canvas, float x, float away, bool isFull) => Stand(canvas, x, 0.45f, away, cup =>
    {
        Shape(cup, "M-7 -14 C-7 -4 -5 0 -4 1 H4 C5 0 7 -4 7 -14 Z", new(0x94, 0xb4, 0xd4), new(0x48, 0x5c, 0x8c), 1.4f);
        Shape(cup, "M-7 -14 a7 2.6 0 1 1 14 0 a7 2.6 0 1 1 -14 0 Z", isFull ? Palette.Flame : Winter.Snow, isFull ? Palette.FlameEdge : Winter.Snow, 1);
        if (isFull) Line(cup, "M-2 -18 c-6 -9 5 -14 0 -24 M3 -18 c-4 -8 6 -12 2 -20", 2, new(0xff, 0xf0, 0xe0, 0xb0), 1);
    });

    /// <summary>It blows in through the windows, and only one pair of small shoes walks about in it.</summary>
    static void Snowed(SKCanvas canvas)
    {
        foreach (var (x, away, wide) in new[] { (-1.5f, 6.2f, 0.5f), (-1.35f, 4.5f, 0.42f), (-1.5f, 3, 0.5f), (1.25f, 3.4f, 0.42f), (1.5f, 1.95f, 0.9f), (-2.2f, 1.8f, 0.9f) })
        {
            using var patch = Patch(x, away, wide);
            canvas.Save();
            // It is as thick as a hand.
            canvas.Translate(0, At(0, 0, away).Size * 0.05f);
            // The darker copy lies lower by 0.05 metres at that distance, about 9 where away is
            // 1.8. The white one covers the rest of it and leaves a rim.
            canvas.Fill(patch, new SKColor(0x74, 0x88, 0xbc));
            canvas.Restore();
            canvas.Fill(patch, Brush.Down(patch.Bounds, new(0xd0, 0xdc, 0xf4), SKColors.White));
        }

        // The prints fall 0.12 to the left and right in turn, and drift left by 0.04 a step as
        // they lead away from the viewer.
        for (var i = 0; i < 10; i++)
        {
            var (x, y, size) = At(1.6f + (i % 2 - 0.5f) * 0.24f - i * 0.04f, 0.02f, 1.55f + i * 0.22f);
            Shape(canvas, $"M{x - size * 0.04f} {y} c0 {-size * 0.07f} {size * 0.08f} {-size * 0.07f} {size * 0.08f} 0 c0 {size * 0.05f} {-size * 0.08f} {size * 0.05f} {-size * 0.08f} 0 Z", new(0x48, 0x58, 0xa0), new(0x70, 0x88, 0xcc), 0);
        }
    }

    static SKPath Patch(float x, float away, float wide)
    {
        var rim = new SKPoint[90];
        for (var i = 0; i < rim.Length; i++)
        {
            var angle = i * MathF.Tau / rim.Length;
            // Waves of 3 and 7 whole turns meet again where the rim closes. Away shifts them, so
            // patches differ without random numbers, and reach stays within 21 percent of wide.
            var reach = wide * (1 + 0.14f * MathF.Sin(3 * angle + away * 5) + 0.07f * MathF.Sin(7 * angle + away * 3));
            // Max keeps the rim in front of the viewer: the patch at 1.8 could otherwise come as
            // near as 0.93, where the scale grows fast.
            var place = At(x + MathF.Cos(angle) * reach, 0, MathF.Max(1, away + MathF.Sin(angle) * reach * 0.8f));
            rim[i] = new(place.X, place.Y);
        }

        return Brush.Polygon(rim);
    }

    /// <summary>Bandages for the next dents.</summary>
    static void Basket(SKCanvas canvas) => Stand(canvas, -1.5f, 0, 1.95f, static basket =>
    {
        Shape(basket, "M-40 4 C-20 12 20 12 40 4 C30 14 -30 14 -40 4 Z", s_edge.WithAlpha(150), s_edge.WithAlpha(150), 0);
        foreach (var (x, y) in new[] { (-18f, -30f), (2, -34), (20, -29) })
        {
            using var roll = Brush.Circle(x, y, 11);
            basket.Fill(roll, Brush.Down(roll.Bounds, SKColors.White, s_cloth.Darker(0.2f)));
            basket.Stroke(roll, 1.6f, s_cloth.Darker(0.7f));
            using var heart = Brush.Circle(x, y, 4.6f);
            basket.Stroke(heart, 1.4f, s_cloth.Darker(0.5f));
        }

        // The front goes over the lower part of the rolls, so they seem to lie inside.
        Shape(basket, "M-34 -26 H34 L27 6 H-27 Z", new(0xd0, 0x98, 0x60), new(0x80, 0x50, 0x44));
        Line(basket, "M-32 -16 H32 M-30 -6 H30 M-20 -26 L-16 6 M-7 -26 L-5 6 M7 -26 L5 6 M20 -26 L16 6", 1.4f, s_wood.Darker(0.6f));
        Line(basket, "M-34 -26 C-30 -74 30 -74 34 -26", 5, s_wood.Darker(0.6f));
        Line(basket, "M-34 -26 C-30 -74 30 -74 34 -26", 2.6f, new(0xd0, 0x98, 0x60));
        Shape(basket, "M30 -34 C40 -46 54 -40 52 -30 C50 -22 38 -24 30 -30 C24 -20 12 -14 10 -24 C9 -34 22 -38 30 -34 Z M30 -32 L40 -8 L46 -14 Z", new(0xf0, 0x88, 0x90), new(0xb0, 0x48, 0x60), 1.6f);
    });

    static void Moonlight(SKCanvas canvas)
    {
        using var shafts = new SKPathBuilder();
        foreach (var away in s_windows)
        {
            // From the window down to the floor, where the light lands up to 1.6 nearer than the
            // opening's far side.
            using var shaft = Face((Left, 4, away), (Left, 4, away - 0.7f), (-0.2f, 0, away - 1.6f), (-1.6f, 0, away - 1.2f), (Left, 2.9f, away));
            shafts.AddPath(shaft);
        }

        using var light = shafts.Detach();
        // Screen can only brighten. The shafts are one path, so where two of them overlap the
        // light does not count twice.
        using var paint = new SKPaint { BlendMode = SKBlendMode.Screen, Shader = Brush.Across(new(-300, -200, 60, 120), s_moon.WithAlpha(120), s_moon.WithAlpha(10)), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5) };
        canvas.DrawPath(light, paint);
        canvas.Glow(62, 0, 280, new(0xff, 0x90, 0x40), 0.4f);
    }
}
