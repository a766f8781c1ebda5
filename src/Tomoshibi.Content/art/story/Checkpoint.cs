/*
 * Paints a snowed-in gate between cliffs, around an origin in the middle of the picture. Shut and
 * Watched share Paint, which passes their one difference on to the gatehouse. The order is from
 * back to front: sky, peak, cliffs and ramparts, gate, stair, falling snow, night, and last the
 * warm light. Most parts seed a Random of their own, but Ground passes one through steps, drifts,
 * lanterns and figures, so another call there changes the random shapes after it. What stands on
 * both sides takes a side of -1 for the left or 1 for the right and multiplies or mirrors its x by
 * it.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The checkpoint in the pass below 雲嶺, as whoever climbs up to it sees it: shut, and frozen where it stands.</summary>
static class Checkpoint
{
    /// <summary>Where the gate stands.</summary>
    const float Foot = 52;

    /// <summary>
    /// Taken from the gatehouse, so that rampart and notice board keep to its colours.
    /// </summary>
    static readonly SKColor s_edge = Gatehouse.Edge;
    static readonly SKColor s_red = Gatehouse.Lacquer;
    static readonly SKColor s_rock = new(0x3c, 0x54, 0x90);

    public static Action<SKCanvas> Shut { get; } = Once(static canvas => Paint(canvas, isWatched: false));

    public static Action<SKCanvas> Watched { get; } = Once(static canvas => Paint(canvas, isWatched: true));

    static void Paint(SKCanvas canvas, bool isWatched)
    {
        Sky(canvas, new(0x04, 0x08, 0x20), new(0x0c, 0x1c, 0x48), new(0x20, 0x40, 0x80), new(0x5c, 0x94, 0xb8), new(0x5c, 0x94, 0xb8));
        Stars(canvas, 31, 0);
        Peak(canvas);
        // Both cliffs and ramparts come before the gate, and on each side the cliffs come first,
        // so that the wall stands in front of them.
        foreach (var side in new[] { -1, 1 })
        {
            Cliffs(canvas, side);
            Rampart(canvas, side);
        }

        canvas.At(0, Foot, 1, gate => Gatehouse.Paint(gate, isWatched));
        Ground(canvas);
        Winter.Fall(canvas, 67, 420);
        Winter.Night(canvas, 20, 0, 560, 380);
        // The warm light follows Winter.Night, so that the night is not laid over it.
        FlatGlow(canvas, 62, Foot + 6, 150, 0.2f, Palette.Flame, 0.7f);
        // The places of the two stone lanterns that Ground sets at side * 264. Whoever moves the
        // lanterns has to move these glows as well.
        foreach (var x in new[] { -264, 264 })
        {
            canvas.Glow(x, 76, 110, new(0xff, 0x90, 0x40), 0.4f);
            FlatGlow(canvas, x, 112, 190, 0.34f, new(0xff, 0x90, 0x40), 0.3f);
        }
    }

    /// <summary>The mountain that the way leads to. There stands a gate of which one sees only the light in its seam.</summary>
    static void Peak(SKCanvas canvas)
    {
        SKColor mist = new(0x50, 0x88, 0xb8);
        canvas.Glow(204, -150, 130, Palette.Flame, 0.3f);
        // A faint broad line and a thin bright one make a single ray. It ends at -140, just below
        // the summit, and the mountain painted next hides that end.
        Line(canvas, "M204 -600 V-140", 3, Palette.Flame.WithAlpha(110), 2);
        Line(canvas, "M204 -600 V-140", 0.9f, Palette.FlameHeart);
        Shape(canvas, "M206 -150 L190 -134 L176 -128 L150 -88 L120 -66 L-60 40 H460 L320 -40 L282 -58 L262 -90 L236 -108 L222 -134 Z", new(0x24, 0x40, 0x84), mist, 0);
        // The lit face. It shares the right-hand ridge with the shape before it, point for point,
        // and both fade into the same mist at their foot, so no seam shows there.
        Shape(canvas, "M206 -150 L222 -134 L236 -108 L262 -90 L282 -58 L320 -40 L460 40 H300 L250 -34 L232 -50 L236 -76 L210 -96 L214 -122 Z", new(0x90, 0xb4, 0xe4), mist, 0);
    }

    /// <summary>The cliffs come nearer and rise from the gate to both edges.</summary>
    static void Cliffs(SKCanvas canvas, int side)
    {
        // Seeds 8 and 10, so that the two sides are not mirror images.
        var random = new Random(side + 9);
        for (var away = 0f; away < 460;)
        {
            // Blocks get wider on the way out, from 30 to 59 at the gate and by 0.12 more for each
            // unit away from it.
            var (near, wide) = (away / 460, 30 + random.Next(30) + away * 0.12f);
            // From hazy blue to dark rock. The mix is complete a little past halfway, at about
            // 243, and stays there.
            var rock = Palette.Mix(new(0x58, 0x88, 0xbc), s_rock.Darker(0.3f), MathF.Min(1, 0.1f + near * 1.7f));
            // On the left, the width is taken off as well, since a rectangle is placed by its left
            // edge. The tops climb by 1.2 for each unit outwards, from -44 at the gate to -524 at
            // 400.
            var (left, top) = (side < 0 ? -170 - away - wide : 170 + away, -44 - away * 1.2f);
            Buttress(canvas, random, SKRect.Create(left - 4, top, wide + 8, 140 - top), rock, 0.8f + near);
            // Only four fifths of the width, so that each block overlaps the one before it and no
            // gap opens between them.
            away += wide * 0.8f;
        }
    }

    /// <summary>Rock that has split into pillars, with snow wherever it can lie.</summary>
    static void Buttress(SKCanvas canvas, Random random, SKRect area, SKColor rock, float size)
    {
        // Pillars fill the area from left to right. The last is cut to what is left, and a rest of
        // 4 or less is not filled.
        for (var x = area.Left; x < area.Right - 4;)
        {
            var wide = MathF.Min(area.Right - x, (7 + random.Next(13)) * size);
            // Each face looks another way; the moon stands at the left.
            var tone = (random.NextSingle() - 0.5f) * 0.5f;
            // The tallest stand in the middle.
            var top = area.Top + (MathF.Abs(x + wide / 2 - area.MidX) * 1.1f + random.Next(26)) * size;
            Shape(canvas, $"M{x} {area.Bottom} V{top} L{x + wide * 0.6f} {top - 5 * size} L{x + wide} {top + 4 * size} V{area.Bottom} Z", tone > 0 ? rock.Lighter(tone) : rock.Darker(-tone), rock.Darker(size * 0.36f - 0.06f), size);
            Line(canvas, $"M{x + 1.4f * size} {top + 6 * size} v{random.Next(30, 110) * size}", size, rock.Lighter(0.45f));
            // Ledges down the face, at uneven distances. They stop at 40, a little above the foot
            // of the gate at 52.
            for (var y = top + random.Next(20, 90) * size; y < 40; y += random.Next(50, 150) * size)
            {
                // About one ledge in three has icicles. They come before its snow, which then
                // covers their roots.
                if (random.Next(3) == 0) Winter.Icicles(canvas, random, new(x, y + 1), new(x + wide, y + 1), 44 * size, 4 * size);
                Winter.Lie(canvas, random, new(x - 3, y), new(x + wide, y + 2 * size), 3.4f * size);
            }

            Winter.Lie(canvas, random, new(x - 2, top), new(x + wide + 2, top + 3), 4.6f * size);
            x += wide;
        }
    }

    /// <summary>It shuts the pass from the gate to the cliffs.</summary>
    static void Rampart(SKCanvas canvas, int side)
    {
        var random = new Random(side + 3);
        for (var row = 0; row < 4; row++)
            for (var away = 150f + row % 2 * 14; away < 400; away += 29)
            {
                var tone = s_rock.Lighter(random.NextSingle() * 0.1f);
                // The first stone covers 150 to 178 on the right and -178 to -150 on the left.
                // Rows are laid from the ground up, 19 apart.
                using var stone = Brush.Box(SKRect.Create(side < 0 ? -away - 28 : away, Foot - 20 - row * 19, 28, 18), 2);
                canvas.Stroke(stone, 2, s_edge);
                // The gradient spans the whole wall and not the single stone, so the lower rows
                // are darker, while the tone differs from stone to stone.
                canvas.Fill(stone, Brush.Down(new(0, Foot - 80, 0, Foot), tone.Darker(0.1f), tone.Darker(0.45f)));
            }

        Shape(canvas, $"M{side * 150} {Foot - 74} H{side * 400} V{Foot - 84} H{side * 150} Z", s_red.Darker(0.4f), s_edge, 1.6f);
        // The ends are chosen for each side and not multiplied by it, so that they run from left
        // to right on both, as in the other calls for icicles and snow here.
        Winter.Icicles(canvas, random, new(side < 0 ? -400 : 160, Foot - 78), new(side < 0 ? -160 : 400, Foot - 78), 34, 6);
        Winter.Lie(canvas, random, new(side < 0 ? -420 : 150, Foot - 82), new(side < 0 ? -150 : 420, Foot - 82), 12);
        Torch(canvas, side * 216, Foot - 30, 1.06f);
    }

    /// <summary>Its flame has frozen.</summary>
    static void Torch(SKCanvas canvas, float x, float y, float size)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size);
        canvas.Glow(0, -40, 90, Winter.Ice, 0.45f);
        Shape(canvas, "M-4 34 L-7 -8 H7 L4 34 Z M-14 -8 H14 L10 4 H-10 Z", Gatehouse.Iron, Gatehouse.Iron.Darker(0.6f), 2);
        // The flame has a small coordinate system of its own, which the cracks and the ember
        // share; they have to be drawn before it is restored. The icicles below belong to the bowl
        // again.
        canvas.Save();
        canvas.Translate(-19, -66);
        canvas.Scale(0.42f);
        using (var flame = Brush.Flame())
        {
            // Stroke before fill, so that only the outer half of the dark edge remains.
            canvas.Stroke(flame, 7, new(0x24, 0x4c, 0x88));
            canvas.Fill(flame, Brush.Across(flame.Bounds, SKColors.White, Winter.Ice, new(0x54, 0x98, 0xdc)));
        }

        Line(canvas, "M58 22 L50 60 L66 96 L44 132 M50 60 L34 84 L22 114 M34 84 L44 132 M66 96 L80 92", 3, new(0xff, 0xff, 0xff, 0xb0));
        Shape(canvas, "M46 84 C52 98 60 106 58 118 C56 130 36 130 36 118 C36 106 46 100 46 84 Z", Palette.FlameHeart, Palette.Flame, 0);
        canvas.Restore();
        // A seed of its own, so both torches carry the same icicles and the wall's Random is left
        // alone.
        Winter.Icicles(canvas, new(5), new(-13, 3), new(13, 3), 24, 6);
        canvas.Restore();
    }

    /// <summary>The last flight of the stair, which nobody has swept.</summary>
    static void Ground(SKCanvas canvas)
    {
        var random = new Random(2);
        Shape(canvas, $"M-620 {Foot} H620 V330 H-620 Z", new(0x88, 0xa4, 0xdc), new(0x40, 0x54, 0x9c), 0);
        // From the gate towards the viewer, so that nearer steps are painted over farther ones.
        for (var step = 0; step < 9; step++) Step(canvas, random, step);
        foreach (var side in new[] { -1, 1 })
        {
            // Two drifts lie behind the lantern and the third comes after it, so that it stands in
            // the snow and not on top of it.
            Drift(canvas, random, side, 0);
            Drift(canvas, random, side, 2);
            Wayside.StoneLantern(canvas, (side * 264, 132, 0.9f), snow: random);
            Drift(canvas, random, side, 4);
        }

        Guardian(canvas, random, -306, 150, 0.8f, hasHat: true);
        Guardian(canvas, random, -338, 164, 0.95f, hasHat: true);
        Notice(canvas, random);
        Guardian(canvas, random, 308, 156, 0.85f, hasHat: false);
        // In front of the figures painted so far, but behind the last and largest one, which
        // stands nearest.
        foreach (var side in new[] { -1, 1 }) Drift(canvas, random, side, 6);
        Guardian(canvas, random, -380, 196, 1.2f, hasHat: true);
    }

    /// <summary>The edge of a step: how low it is, and how far it reaches to both sides.</summary>
    static (float Y, float Half) At(float step) => (Foot + step * 7 + step * step * 2, 118 + step * 8 + step * step * 0.9f);

    static void Step(SKCanvas canvas, Random random, int step)
    {
        // The lower edge of a step is the upper edge of the next, so no gap can open between them.
        // At gives 52 and 118 for step 0, and 61 and 126.9 for step 1. The steps grow higher
        // towards the viewer: 9, 13, 17 and so on, up to 41.
        var ((y, half), (low, wide)) = (At(step), At(step + 1));
        var high = low - y;
        Winter.Step(canvas, random, new(-half, y), new(half, y), new(-wide, low), new(wide, low), 0.4f + step * 0.12f);

        // Footprints go up, and none comes back.
        var size = 0.5f + step * 0.2f;
        // The bracket is -1 on even steps and 1 on odd ones, which sets left and right foot by
        // turns, while the track moves 7 to the left with each step down: 48.5, 49.9, 31.7 for the
        // first three. The print lies about a third of the way down the step.
        var (print, middle) = (52 - step * 7 + (step % 2 * 2 - 1) * 7 * size, y + high * 0.36f);
        // Only the first point is absolute. The rest is relative and scaled by size: first the
        // sole, then the heel, whose own move counts from where the sole began.
        var sole = $"M{print} {middle} m{-3.4f * size} 0 c{-0.4f * size} {-5.6f * size} {7.2f * size} {-5.6f * size} {6.8f * size} 0 l{-0.6f * size} {2.4f * size} h{-5.6f * size} Z m{0.5f * size} {3.4f * size} h{5.8f * size} c0 {4 * size} {-5.8f * size} {4 * size} {-5.8f * size} 0 Z";
        // The pale line goes first and the fill covers its inner half, so that a thin bright rim
        // is left around the print.
        Line(canvas, sole, 0.8f * size, new(0xe8, 0xf4, 0xff, 0xa0));
        Shape(canvas, sole, new(0x20, 0x34, 0x78), new(0x44, 0x5c, 0xa8), 0);
    }

    /// <summary>A stone child that watches over travellers. Somebody has brought them hats, and there was one too few.</summary>
    static void Guardian(SKCanvas canvas, Random random, float x, float y, float size, bool hasHat) => canvas.At(x, y, size, stone =>
    {
        SKColor light = new(0xa4, 0xac, 0xc8), dark = new(0x40, 0x48, 0x78), red = new(0xd0, 0x4c, 0x4c);
        // Body and head are one path, so a single gradient runs over both.
        Shape(stone, "M-20 24 C-24 -4 -22 -30 -10 -38 H10 C22 -30 24 -4 20 24 Z M0 -70 C13 -70 18 -60 17 -51 C16 -41 8 -36 0 -36 C-8 -36 -16 -41 -17 -51 C-18 -60 -13 -70 0 -70 Z", light, dark);
        Line(stone, "M-10 -51 Q-7 -48 -4 -51 M4 -51 Q7 -48 10 -51 M-3 -43 Q0 -41 3 -43", 1.5f, s_edge);
        Shape(stone, "M-16 -37 C-6 -32 6 -32 16 -37 C20 -24 16 -12 0 -10 C-16 -12 -20 -24 -16 -37 Z", red, red.Darker(0.45f), 1.6f);
        if (hasHat)
        {
            Shape(stone, "M0 -84 C12 -78 28 -66 34 -56 C20 -50 -20 -50 -34 -56 C-28 -66 -12 -78 0 -84 Z", new(0xc8, 0xa0, 0x70), new(0x70, 0x50, 0x50));
            Winter.Lie(stone, random, new(-25, -66), new(25, -66), 12);
            // Leaves only this drawing. The cloth below is for the one without a hat, and less
            // snow lies on it.
            return;
        }

        Shape(stone, "M-18 -54 C-18 -72 18 -72 18 -54 C8 -60 -8 -60 -18 -54 Z M-14 -40 L-22 -30 L-10 -34 Z", new(0xf0, 0xf0, 0xf8), new(0x90, 0xa0, 0xd0), 1.6f);
        Winter.Lie(stone, random, new(-14, -66), new(14, -66), 6);
    });

    /// <summary>The board is empty: in this land, letters that nobody reads walk away.</summary>
    static void Notice(SKCanvas canvas, Random random)
    {
        Shape(canvas, "M336 190 V40 H344 V190 Z M424 190 V40 H432 V190 Z", s_red.Darker(0.1f), s_edge);
        Shape(canvas, "M326 44 H442 V104 H326 Z", new(0xa8, 0x88, 0x80), new(0x5c, 0x4c, 0x68));
        Line(canvas, "M328 64 H440 M328 84 H440", 1.4f, s_edge.WithAlpha(140));
        Shape(canvas, "M384 16 L452 42 L448 50 L384 28 L320 50 L316 42 Z", s_red, s_red.Darker(0.5f));
        Winter.Icicles(canvas, random, new(322, 47), new(380, 28), 20, 5);
        // Snow on both slopes of the little roof. The two strips overlap by 4 around the ridge at
        // 384, so that it is not left bare.
        Winter.Lie(canvas, random, new(314, 42), new(386, 17), 9);
        Winter.Lie(canvas, random, new(382, 17), new(454, 42), 9);
    }

    /// <summary>The wind has piled it up beside the steps.</summary>
    static void Drift(SKCanvas canvas, Random random, int side, int from)
    {
        // The drift begins at the edge of step `from` and ends 2.6 steps lower, which At allows
        // because it also takes fractions. Later drifts are higher: 8 for 0, 18 for 2 and 38 for
        // 6.
        var ((y, half), (low, wide), high) = (At(from), At(from + 2.6f), 8 + from * 5);
        // Each x is multiplied by side, so one outline serves both. It starts at the stair, climbs
        // outwards to 620, where the ground ends too, and closes below at 330. The one random
        // number shifts a single joint by -10 to 5, so that the drifts are not all alike.
        using var drift = Brush.Path($"M{side * (wide - 12)} {low} C{side * (wide + 26)} {low - 2} {side * (half + 42)} {y - high * 0.5f} {side * (half + 90)} {y - high * 0.6f} C{side * (half + 130)} {y - high * 0.7f} {side * (half + 160)} {y + high * 0.5f} {side * (half + 210)} {y + random.Next(-10, 6)} S{side * 500} {y - high} {side * 620} {y - high} V330 H{side * (wide + 150)} Z");
        canvas.Fill(drift, Brush.Down(new(0, y - high, 0, y + 60 + from * 14), new(0xd8, 0xe8, 0xff), new(0x8c, 0xa8, 0xe4), new(0x4c, 0x60, 0xac)));
    }
}
