/*
 * Paints a snowy mountain pass at night, from the stars down to the falling flakes. Paint is the
 * way in and works from back to front: sky and ranges, the great gate, stairs, snowfields, then
 * lake, firs and snow, so later calls cover parts of earlier ones. Larger pieces are drawn around
 * an origin of their own and moved into place with canvas.At. The random numbers come from fixed
 * seeds, which matters because Landscapes paints this land twice for its night version and lays
 * the second picture over the first.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Landscapes;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// The land of the second chapter: up the stair with the stone lanterns, to where it is frozen; through the checkpoint, past the water
/// that remembers, to the gate. What sews that shut hangs in the sky from the start.
/// </summary>
static class CloudRidge
{
    /// <summary>
    /// The moon is painted here, and Landscapes.AtNight centres its shade on the same point, so the
    /// bright disc that the shade leaves open moves along with the moon.
    /// </summary>
    public static readonly SKPoint MoonAt = new(1076, 372);

    static readonly SKColor s_mist = new(0xc4, 0xc0, 0xec);
    static readonly SKColor s_dusk = new(0xb0, 0x68, 0xff);

    public static void Paint(SKCanvas canvas)
    {
        Landscapes.Sky(canvas, new(0x06, 0x0a, 0x28), new(0x14, 0x20, 0x5c), new(0x3c, 0x4c, 0x9c), new(0x88, 0x80, 0xc4), new(0xd4, 0xb0, 0xd0));
        MilkyWay(canvas, 860, 330, 16, new(0x8c, 0xa0, 0xf0));
        Moon(canvas, MoonAt.X, MoonAt.Y, 62);
        // A CloudSea follows each range and hides the line where its mountains end: the first foot
        // is at 580 and the clouds drift from 560 to 594. Swapping the two would bare that edge.
        Range(canvas, 580, 160, 21, new(0x58, 0x64, 0xac), s_mist, snow: 0.44f);
        CloudSea(canvas, 560, 5, 1.2f);
        Range(canvas, 622, 120, 33, new(0x44, 0x50, 0x98), s_mist, snow: 0.5f);
        CloudSea(canvas, 606, 8, 1);
        Ridge(canvas, 628, 16, 5, new(0xa0, 0xac, 0xdc), new(0x40, 0x4c, 0x90));
        Gate(canvas);
        // After the gate, so that the threads lie over its doors, but before the stairs, whose
        // mountains stand in front of the threads.
        Threads(canvas);
        Stairs(canvas);
        Checkpoint(canvas);
        // Ridges fill the land below them to its bottom edge. That hides the feet of mountains and
        // stairs at about 670, and it means that whatever stands on the snow must be painted
        // later.
        Drifts(canvas);
        Feathers(canvas);
        Road.Paint(canvas);
        Lake(canvas);
        Pilgrims(canvas);
        Snow(canvas);
    }

    /// <summary>The great crow's feathers, which fall with the snow.</summary>
    static void Feathers(SKCanvas canvas)
    {
        var random = new Random(12);
        for (var i = 0; i < 60; i++)
        {
            // One number sets both height and size, so a feather low in the picture is also a near
            // one: 0 gives y = 440 at size 0.2, and close to 1 gives y = 920 at size 0.7.
            var low = random.NextSingle();
            canvas.Save();
            canvas.Place(random.NextSingle() * Width, 440 + low * 480, random.Next(360), 0.2f + low * 0.5f);
            SewnGate.Feather(canvas);
            canvas.Restore();
        }
    }

    /// <summary>A thousand steps of stone, and those above them, of which the cold has taken hold.</summary>
    static void Stairs(SKCanvas canvas)
    {
        // The frozen stair and its mountain are finished before the nearer pair begins, because
        // that mountain may overlap them. Within a pair the rock comes first, or it would bury the
        // steps.
        Mountain.Ridged(canvas, new(9), new(892, 352), 250, 676, new(0x40, 0x68, 0xb4), new(0x98, 0xb4, 0xe4), snow: 0.8f);
        canvas.At(884, 668, 1.36f, static stair => Stair(stair, isFrozen: true));
        Mountain.Ridged(canvas, new(6), new(644, 436), 230, 676, new(0x50, 0x5c, 0xa4), new(0xa0, 0xac, 0xdc), snow: 1.3f);
        canvas.At(650, 670, 1.14f, static stair => Stair(stair, isFrozen: false));
    }

    /// <summary>200 high, with its foot on the origin.</summary>
    static void Stair(SKCanvas canvas, bool isFrozen)
    {
        // Handed on to the lanterns for their snow, so a change in how many lanterns are drawn
        // also changes the snow on those that follow.
        var random = new Random(8);
        var (top, low) = isFrozen ? (SKColors.White, new SKColor(0x48, 0xa0, 0xe0)) : (Winter.Snow, new(0x54, 0x5c, 0xa0));
        // Counts down from the farthest step, so that each nearer one covers the foot of the one
        // behind it.
        for (var step = 44; step >= 0; step--)
        {
            // Perspective: step 0 has size 1, and step 44 has 1 / 4.08 = 0.245. The height follows
            // from it, 204 * (0.245 - 1) = -154 for the last step, so steps crowd together towards
            // -204 without reaching it. The sine is 0 at step 0, which keeps the foot of the stair
            // on the origin, and its opposite sign bends the frozen stair the other way.
            var size = 1 / (1 + step * 0.07f);
            var (x, y, half) = ((isFrozen ? -40 : 60) * MathF.Sin(step * 0.2f) * size, 204 * (size - 1), 27 * size);
            Shape(canvas, $"M{x - half} {y} H{x + half} l{2 * size} {9 * size} H{x - half - 2 * size} Z", top, low, 0.8f * size);
            // Drawn inside the loop so that steps 11 to 0, which are nearer, come out in front of
            // the walker.
            if (step == 12 && !isFrozen) Walker.Draw(canvas, x, y, 0.34f, lantern: true, staff: true);
            // Lanterns stand at steps 41, 36 and so on down to 1, a pair at a time.
            if (step % 5 != 1) continue;

            // The power of 1.5 makes lanterns shrink faster than the steps: at size 0.25 the
            // factor is 0.125.
            foreach (var side in new[] { -1, 1 }) Wayside.StoneLantern(canvas, (x + side * half * 1.36f, y + 4 * size, 0.44f * MathF.Pow(size, 1.5f)), snow: random, isFrozen: isFrozen);
        }
    }

    /// <summary>It shuts the pass.</summary>
    static void Checkpoint(SKCanvas canvas)
    {
        Mountain.Ridged(canvas, new(1206), new(1206, 520), 120, 668, new(0x3c, 0x48, 0x8c), new(0x8c, 0x98, 0xcc), snow: 0.7f);
        canvas.At(1092, 656, 0.5f, static gate => Gatehouse.Paint(gate, isWatched: true));
        // 66 to either side of the gatehouse's middle at 1092, which is 132 in its own measure, as
        // it is painted at half size. The light comes last so that it falls on the walls.
        foreach (var x in new[] { 1026f, 1158 }) canvas.Glow(x, 630, 52, Palette.Flame, 0.7f);
    }

    /// <summary>The shore is dead, but the water still shows an evening on which somebody was at home.</summary>
    static void Lake(SKCanvas canvas)
    {
        // Constants rather than variables, because the static lambdas below may not capture
        // locals.
        const float X = 1312, Y = 716;
        using var water = Brush.Polygon([.. Enumerable.Range(0, 90).Select(static i =>
        {
            // 90 points, 4 degrees apart, on an ellipse that two small waves push in and out by at
            // most 7 percent. Over the whole round the waves make almost exactly 2 and 5 turns
            // (0.14 * 90 = 12.6, 0.35 * 90 = 31.5), so the last point meets the first without a
            // visible notch.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 90);
            var bay = 1 + 0.05f * MathF.Sin(i * 0.14f + 1) + 0.02f * MathF.Sin(i * 0.35f);
            return new SKPoint(X + 136 * cos * bay, Y + 26 + 41 * sin * bay);
        })]);
        // The bank and its snow are strokes along the shoreline. The fill after them hides their
        // inner halves and leaves only the rims outside the water.
        canvas.Stroke(water, 12, new(0x5c, 0x68, 0xa8));
        canvas.Stroke(water, 6, Winter.Snow);
        canvas.Fill(water, Brush.Down(water.Bounds, new(0xff, 0xc0, 0x90), new(0xc8, 0x78, 0x98), new(0x50, 0x48, 0x98)));
        canvas.Within(water, static evening =>
        {
            // The reflections pass true for isKept, while the real gate and lamp further down pass
            // false: the water shows them in another state than the shore does. The lamp at X + 84
            // is painted here as a reflection alone.
            foreach (var (x, size, thing) in new (float, float, Action<SKCanvas, bool>)[] { (X - 92, 0.5f, Shrine.Lamp), (X + 84, 0.5f, Shrine.Lamp), (X, 0.62f, Shrine.Gate) })
                evening.At(x, Y, size, mirrored =>
                {
                    // Turns the thing upside down about its own foot and flattens it to 60
                    // percent. As both images have their foot at Y, the reflection starts exactly
                    // where the real one stands.
                    mirrored.Scale(1, -0.6f);
                    thing(mirrored, true);
                });
            foreach (var (x, y, size) in new[] { (1230f, 752f, 14f), (1390, 758, 18), (1300, 770, 12) }) StillWater.Rings(evening, x, y, size, SKColors.White);
        });
        // Outside of Within, so that the shoreline doesn't cut off what rises above the water.
        canvas.At(X, Y, 0.62f, static gate => Shrine.Gate(gate, isKept: false));
        canvas.At(X - 92, Y, 0.5f, static lamp => Shrine.Lamp(lamp, isKept: false));
    }

    /// <summary>They come from all over the sky to the seam.</summary>
    static void Threads(SKCanvas canvas)
    {
        var ways = "";
        // Each thread starts above the picture, some beyond its sides, and ends on the seam
        // between y = 330 and 500. The control point lies sag below the middle of the straight
        // line, and the curve itself hangs half as deep: with a sag of 190 it is 95 lower there.
        foreach (var (x, sag, end) in new[] { (-500, 190, 500), (-160, 110, 440), (380, 70, 380), (860, 20, 330), (1900, 110, 440), (1760, 20, 350) })
            ways += $"M{x} -60 Q{(x + GoalX) / 2} {(end - 60) / 2 + sag} {GoalX} {end} ";
        // The same curves twice, wide and faint for the shine and then thin and bright for the
        // thread.
        Line(canvas, ways, 7, s_dusk.WithAlpha(90), 5);
        Line(canvas, ways, 1.6f, new(0xd0, 0xa8, 0xff, 0xb0));
    }

    /// <summary>As high as the mountains behind it. The wall at its foot is where people live.</summary>
    static void Gate(SKCanvas canvas) => canvas.At(GoalX, GoalY + 4, 1, static gate =>
    {
        // The two bands of mist belong between doors and village: they veil the doors, while the
        // wall and houses stay clear in front of them.
        Doors(gate);
        gate.Glow(0, 0, 90, Palette.Flame, 0.6f);
        FlatGlow(gate, -40, -190, 190, 0.14f, s_mist, 0.7f);
        FlatGlow(gate, 50, -290, 150, 0.14f, s_mist, 0.5f);
        Village(gate);
    });

    /// <summary>Sewn shut, 380 high. They stand at (0, 0).</summary>
    public static void Doors(SKCanvas gate)
    {
        // Stays outside the layer, so the glow keeps its strength at the top, where the doors
        // fade.
        gate.Glow(0, -130, 260, s_dusk, 0.4f);
        // The doors need a layer of their own because the DstIn rectangle at the end multiplies
        // the alpha of whatever it is drawn onto. Without the layer it would wipe out the sky as
        // well. Alpha runs from 0 at y = -380 over a half at -275 to full at -170. Parts added to
        // the doors have to fit into these bounds.
        gate.SaveLayer(new SKRect(-100, -400, 100, 20), null);
        Shape(gate, "M-92 8 L-62 -380 H62 L92 8 Z", new(0x3c, 0x34, 0x78), new(0x70, 0x5c, 0x94), 2);
        foreach (var side in new[] { -1, 1 })
        {
            // One leaf for each side, wider at its foot (66) than at its top (44).
            Shape(gate, $"M0 8 V-380 H{side * 44} L{side * 66} 8 Z", new(0x34, 0x28, 0x60), new(0xa4, 0x68, 0x68), 1.6f);
            Line(gate, string.Concat(Enumerable.Range(1, 4).Select(i => $"M{side * i * 9} -380 L{side * i * 13.4f} 8 ")), 1, new(0x24, 0x18, 0x40, 0xa0));
            // The straps end on the slanted outer edge of the leaf, which is at 66 + y * 0.058:
            // for y = -380 that gives 44, the leaf's width at the top. If the leaf changes, this
            // slope has to change too.
            foreach (var y in new[] { -20f, -104, -178, -244 })
                Shape(gate, $"M{side * (66 + y * 0.058f)} {y} H{side * 24} l{side * -6} -5 l{side * 6} -5 H{side * (65 + y * 0.058f)} Z", new(0x78, 0x70, 0xa0), new(0x34, 0x2c, 0x58), 0.8f);
        }

        // The slit of light between the leaves comes before the stitches, so that these cross it.
        Shape(gate, "M-0.6 -380 H0.6 L2.6 8 H-2.6 Z", Palette.FlameHeart, SKColors.White, 0);
        // 17 crosses from the foot upwards. The power of 1.06 spreads them, from 19 between the
        // first two to about 24 between the last, and the topmost ends at about -368, still on the
        // doors.
        var seam = string.Concat(Enumerable.Range(0, 17).Select(i => 4 - MathF.Pow(i, 1.06f) * 19).Select(y => $"M-13 {y} L13 {y - 13} M13 {y} L-13 {y - 13} "));
        Line(gate, seam, 6, s_dusk.WithAlpha(130), 3);
        Line(gate, seam, 2, new(0x28, 0x14, 0x44));
        // The gate fades out at its top.
        using (var night = new SKPaint { BlendMode = SKBlendMode.DstIn, Shader = Brush.Down(new(0, -380, 0, -170), SKColors.Transparent, SKColors.White) }) gate.DrawRect(-100, -400, 200, 420, night);
        gate.Restore();
    }

    static void Village(SKCanvas gate)
    {
        // The left wall falls away from the gate while the right one is level. The space between
        // -88 and 88 stays open for the doors.
        Shape(gate, "M-230 22 L-88 4 V-20 L-230 -6 Z M88 4 H300 V-20 H88 Z", new(0x8c, 0x90, 0xc4), new(0x40, 0x44, 0x80), 1.4f);
        Shape(gate, "M-232 -4 L-86 -19 V-25 L-232 -10 Z M86 -19 H300 V-25 H86 Z", SKColors.White, new(0xb8, 0xc4, 0xec), 0);
        var stones = "";
        // Joints between the stones, with odd rows moved by 7, half a stone. On the left -24 - x *
        // 0.1 follows the slope of the wall: -14 at x = -100 and -4 at x = -200. Columns within 96
        // of the middle are left out.
        for (var x = -226; x < 290; x += 14)
            for (var row = 0; row < 4 && Math.Abs(x) > 96; row++) stones += $"M{x + row % 2 * 7} {(x < 0 ? -24 - x * 0.1f : -15) + row * 5} h12";
        Line(gate, stones, 1, new(0x38, 0x3c, 0x78, 0xb0));
        // Drifts at its foot, in which the houses stand.
        Line(gate, "M-236 27 L-92 11 M92 10 H300", 9, Winter.Snow.WithAlpha(200), 2);
        foreach (var (x, y, size) in new[] { (-196f, 25f, 0.8f), (-158, 20, 0.66f), (-116, 17, 0.8f), (112, 13, 0.74f), (146, 15, 0.86f) }) gate.At(x, y, size, House);
        foreach (var x in new[] { -78f, 78 })
        {
            // The glow comes first, so that the lamp stands in front of its own light.
            gate.Glow(x, -4, 34, Palette.Flame, 0.9f);
            Wayside.StoneLamp(gate, x, 12, 0.34f);
        }
    }

    static void House(SKCanvas canvas)
    {
        // The foot of the house is at the origin. Light falls on the wall before the windows are
        // drawn, and the roof comes last to cover the wall's upper edge.
        Shape(canvas, "M-13 0 V-16 H13 V0 Z", new(0x5c, 0x50, 0x80), new(0x30, 0x2c, 0x58), 1.2f);
        canvas.Glow(0, -8, 26, Palette.Flame, 0.6f);
        Line(canvas, "M-6 -11 V-5 M6 -11 V-5", 4.6f, Palette.Flame);
        Shape(canvas, "M-18 -14 L-9 -27 H9 L18 -14 Q0 -18 -18 -14 Z", SKColors.White, new(0xa8, 0xb4, 0xe4), 1.2f);
    }

    /// <summary>Snow that the wind has combed, with moonlight on each ridge.</summary>
    static void Drifts(SKCanvas canvas)
    {
        var random = new Random(12);
        for (var row = 0; row < 6; row++)
        {
            // Rows lie further apart the nearer they are, at 650, 673, 702, 737, 778 and 825, and
            // they darken as light falls from 1 to 0.375. Far rows have to come first, since each
            // ridge covers all below it.
            var (y, light) = (650 + row * 20 + row * row * 3f, 1 - row / 8f);
            Ridge(canvas, y, 7 + row * 2, 12 + row * 5, Palette.Mix(new(0x38, 0x44, 0x88), new(0xb4, 0xbc, 0xe8), light), Palette.Mix(new(0x10, 0x14, 0x3c), new(0x54, 0x60, 0xa4), light));
            for (var i = 0; i < 26; i++)
            {
                var (x, low) = (random.NextSingle() * Width, y + 4 + random.NextSingle() * 18);
                Line(canvas, $"M{x} {low} q{20 + row * 5} {-4 - row} {50 + row * 12} {1 + row * 0.4f}", 1 + row * 0.3f, new SKColor(0xe8, 0xec, 0xff).WithAlpha((byte)(90 * light)));
            }
        }
    }

    /// <summary>Cairns and flags that pilgrims have left, between snowy firs.</summary>
    static void Pilgrims(SKCanvas canvas)
    {
        // Firs and cairns draw from this one sequence, so another fir or another tier changes all
        // that is placed after it.
        var random = new Random(4);
        for (var i = 0; i < 15; i++)
        {
            var near = i / 14f;
            // Every third fir goes to the right edge, the others into two strips between 0 and
            // 379, which keeps the middle free. With i the firs also come lower and grow from 0.3
            // to 0.8, so near ones are painted over far ones.
            var (x, y) = (i % 3 == 2 ? 1506 + random.Next(100) : i % 3 * 190 + random.Next(190), 650 + near * 100);
            SnowyFir(canvas, random, x, y, 0.3f + near * 0.5f);
        }

        foreach (var (x, y, size) in new[] { (846f, 808f, 1f), (1046, 800, 0.9f) }) Cairn(canvas, random, x, y, size);
        // The poles stand at the same x as the two cairns.
        Flags(canvas, 846, 1046, 768, 0.9f);
    }

    static void SnowyFir(SKCanvas canvas, Random random, float x, float y, float size) => canvas.At(x, y, size, fir =>
    {
        FlatGlow(fir, 20, 2, 90, 0.2f, new(0x18, 0x20, 0x54), 0.6f);
        Shape(fir, "M-7 4 V-30 H7 V4 Z", new(0x54, 0x44, 0x60), new(0x24, 0x20, 0x40), 0);
        for (var tier = 0; tier < 5; tier++)
        {
            // Tiers lie 34 apart but are more than 54 high, so each overlaps the one below, and
            // going upwards puts its lower edge on top. The half width shrinks from 58 to 18.
            var (low, half, lean) = (-18 - tier * 34f, 58 - tier * 10f, random.Next(-4, 5));
            Shape(fir, $"M{lean} {low - 54} C{half * 0.3f} {low - 30} {half * 0.7f} {low - 8} {half} {low + 6} C{half * 0.5f} {low + 14} {half * 0.4f} {low + 4} 0 {low + 10} C{-half * 0.4f} {low + 4} {-half * 0.5f} {low + 14} {-half} {low + 6} C{-half * 0.7f} {low - 8} {-half * 0.3f} {low - 30} {lean} {low - 54} Z", new(0x50, 0x64, 0xa0), new(0x20, 0x2c, 0x60), 1.6f);
            Shape(fir, $"M{lean} {low - 54} C{half * 0.3f} {low - 32} {half * 0.66f} {low - 12} {half * 0.94f} {low + 2} C{half * 0.5f} {low - 6} {half * 0.3f} {low - 14} {half * 0.1f} {low - 8} C{-half * 0.1f} {low - 18} {-half * 0.5f} {low - 4} {-half * 0.8f} {low - 4} C{-half * 0.5f} {low - 18} {-half * 0.2f} {low - 34} {lean} {low - 54} Z", SKColors.White, new(0xa4, 0xb4, 0xe8), 0);
        }
    });

    /// <summary>Whoever passes puts a stone on it.</summary>
    static void Cairn(SKCanvas canvas, Random random, float x, float y, float size) => canvas.At(x, y, size, cairn =>
    {
        FlatGlow(cairn, 6, 2, 60, 0.24f, new(0x18, 0x20, 0x54), 0.8f);
        for (var i = 0; i < 5; i++)
        {
            // Stones rise by 9 and are a little over 10 high, so that no gap shows. The fifth
            // starts at -36 and ends where the cap of snow begins, at -46.
            var (half, low) = (22 - i * 4f, -i * 9f);
            var lean = random.Next(-3, 4);
            Shape(cairn, $"M{lean - half} {low} C{lean - half - 3} {low - 8} {lean - half * 0.6f} {low - 11} {lean} {low - 10} C{lean + half * 0.7f} {low - 11} {lean + half + 3} {low - 7} {lean + half} {low} Z", new(0x98, 0x98, 0xc4), new(0x40, 0x44, 0x78), 1.4f);
        }

        Shape(cairn, "M-9 -46 C-4 -53 6 -53 10 -46 C4 -43 -4 -43 -9 -46 Z", SKColors.White, new(0xc0, 0xcc, 0xf0), 0);
    });

    /// <summary>A row of them on a rope between two poles.</summary>
    static void Flags(SKCanvas canvas, float from, float to, float y, float size)
    {
        // The height of the rope at t. It equals the curve drawn below, whose control point hangs
        // 28 * size down and whose middle therefore hangs 14 * size. Change both together, or the
        // flags come off the rope.
        float Rope(float t) => y + 4 * size * 14 * t * (1 - t);
        foreach (var x in new[] { from, to }) Line(canvas, $"M{x} {y + 30 * size} V{y - 6 * size}", 3 * size, new(0x44, 0x38, 0x58));
        Line(canvas, $"M{from} {y} Q{(from + to) / 2} {y + 28 * size} {to} {y}", 1, new(0x30, 0x2c, 0x54));
        for (var i = 1; i < 12; i++)
        {
            // Takes the colours 1 to 5 in turn and passes over the one at 0. The ends at t = 0 and
            // 1 are left to the poles.
            var (t, color) = (i / 12f, Palette.Classes[1 + i % 5]);
            var (x, top) = (float.Lerp(from, to, t), Rope(t));
            Shape(canvas, $"M{x - 5 * size} {top} h{10 * size} q{3 * size} {7 * size} {-1 * size} {14 * size} q{-5 * size} {-3 * size} {-10 * size} 0 q{2 * size} {-7 * size} {size} {-14 * size} Z", color.Lighter(0.2f), color.Darker(0.2f), 0.7f);
        }
    }
}
