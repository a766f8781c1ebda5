/*
 * Paints a bell tower high above a wide land at the moment when the bell is struck, with rings of
 * sound in the sky and on the ground. Paint works from back to front: sky, land, birds, tower,
 * beam, bell, the figures if it is rung, then splinters and dark edges. Down gives the land its
 * shape, and fields, villages and fronts take their heights from it. Sky, land and splinters
 * centre on s_blow. One Random runs through all of it, so the order of the calls is part of the
 * picture.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// The last sound of the temple's bell, on the first morning that didn't come. 拳 had overslept and wanted to make up for it: the
/// whole land hears him, and lights its windows.
/// </summary>
static partial class LastBell
{
    const float Horizon = -34;

    // How far the sound has come.
    static readonly float[] s_fronts = [3, 11, 28, 60, 118];

    /// <summary>
    /// Moving this moves the glow, the clouds, both sets of rings and the splinters, but not the
    /// bell or the beam.
    /// </summary>
    static readonly SKPoint s_blow = new(-52, -44);
    static readonly SKColor s_edge = new(0x10, 0x0a, 0x24);
    static readonly SKColor s_sound = new(0xff, 0xd8, 0x90);
    static readonly SKColor s_wood = new(0xa8, 0x68, 0x54);

    public static Action<SKCanvas> Empty { get; } = Once(static canvas => Paint(canvas, isRung: false));

    public static Action<SKCanvas> Rung { get; } = Once(static canvas => Paint(canvas, isRung: true));

    static void Paint(SKCanvas canvas, bool isRung)
    {
        // The fixed seed gives the same picture each time. One more draw in an early step changes
        // all that is random after it. The figures draw none, so Empty and Rung share land, birds
        // and splinters.
        var random = new Random(5);
        Heaven(canvas, random);
        Land(canvas, random);
        Birds(canvas, random);
        Tower(canvas);
        Beam(canvas);
        // Without 拳 it is a background for people, who would hide the crack: so the bell is mirrored, and has it at the left.
        canvas.Save();
        // Shifted before it is mirrored, so the bell turns over about its own axis and stays at
        // -82 in both pictures.
        canvas.Translate(-82, 0);
        canvas.Scale(isRung ? 1 : -1, 1);
        CrackedBell.Paint(canvas);
        canvas.Restore();
        if (isRung)
        {
            Rooster(canvas);
            Ringer(canvas);
        }

        // After the figures, so splinters may fly in front of the bell and whoever is there.
        Splinters(canvas, random);
        DarkEdges(canvas, s_edge);
    }

    static void Heaven(SKCanvas canvas, Random random)
    {
        Sky(canvas, new(0x0a, 0x0a, 0x2c), new(0x24, 0x24, 0x68), new(0xc8, 0x80, 0xa4), new(0xe0, 0x90, 0x90), new(0xe0, 0x90, 0x90));
        foreach (var seed in new[] { 21, 36 }) Stars(canvas, seed, -60);
        canvas.Glow(s_blow.X, s_blow.Y, 330, new(0xff, 0xa0, 0x70), 0.5f);
        // The clouds make way for the sound.
        for (var i = 0; i < 70; i++)
        {
            // Angles from pi to two pi lie above the blow, as y grows downwards. The distances are
            // 152, 208 and so on up to 432, each between two of the rings that Rings draws.
            var (angle, far) = (MathF.PI * (1 + random.NextSingle()), 152 + random.Next(6) * 56);
            var (sin, cos) = MathF.SinCos(angle);
            canvas.Save();
            canvas.Translate(s_blow.X + cos * far, s_blow.Y + sin * far);
            // A quarter turn past the ray lays the flat glow along the ring: straight above the
            // blow it is level.
            canvas.RotateRadians(angle + MathF.PI / 2);
            FlatGlow(canvas, 0, 0, 30 + random.Next(70), 0.14f, Palette.Mix(new(0x90, 0x80, 0xe0), new(0xff, 0xb0, 0x90), random.NextSingle()), 0.5f);
            canvas.Restore();
        }

        Rings(canvas);
    }

    /// <summary>In the sky: each has a bright edge, and a soft one on both sides.</summary>
    static void Rings(SKCanvas canvas)
    {
        const float Reach = 480;
        // One gradient holds all seven rings, as pairs of a colour and its place.
        var (colors, places) = (new List<SKColor>(), new List<float>());
        for (var i = 0; i < 7; i++)
            foreach (var (aside, strength) in new[] { (-16f, 0f), (-1.6f, 0.3f), (-0.5f, 1), (0.5f, 1), (1.6f, 0.3f), (10, 0) })
            {
                // Rings weaken outwards, from 220 for the first to 76 for the seventh. The outer
                // stops have no strength, so the sky between rings stays clear.
                colors.Add(s_sound.WithAlpha((byte)((220 - i * 24) * strength)));
                // Places have to rise and stay within 1. A ring ends 10 past its middle and the
                // next begins 16 before its own, 54 further on; the last stop is 452 of 480.
                places.Add((118 + i * 54 + aside) / Reach);
            }

        using var paint = new SKPaint { BlendMode = SKBlendMode.Screen, Shader = SKShader.CreateRadialGradient(s_blow, Reach, [.. colors], [.. places], SKShaderTileMode.Clamp) };
        // Only the half above the blow: on the ground Land draws the sound in perspective.
        canvas.DrawRect(s_blow.X - Reach, s_blow.Y - Reach, Reach * 2, Reach, paint);
    }

    /// <summary>How far down the picture lies what is so far away: the rings of sound on the land, and all that stands there.</summary>
    /// <param name="near">0 is the horizon, 210 right below us.</param>
    static float Down(float x, float near) => Horizon + near * MathF.Sqrt(1 + (x - s_blow.X) * (x - s_blow.X) / 60000);

    static void Land(SKCanvas canvas, Random random)
    {
        // Their feet reach down behind the land, which is filled afterwards.
        foreach (var (x, seed) in new[] { (-264, 9), (264, 6) }) canvas.At(x, Horizon - 6, 0.44f, peaks => Mountain.Peaks(peaks, seed));
        FlatGlow(canvas, s_blow.X, Horizon, 520, 0.12f, new(0xff, 0xb0, 0x90), 0.8f);
        // At 0 Down gives the straight horizon for each x, while 2000 lies far below the picture.
        // Larger distances bend: 245 to the side of the blow, a line lies about 1.41 times as far
        // below the horizon as right under it.
        using (var land = Across(0, 2000)) canvas.Fill(land, Brush.Down(new(0, Horizon, 0, 210), new(0x90, 0x70, 0xa8), new(0x50, 0x4c, 0x90), new(0x2c, 0x34, 0x74)));
        Fields(canvas, random);
        foreach (var near in s_fronts)
        {
            // Brightest where it has just arrived.
            using var wake = Across(near, near * 1.5f + 1);
            // The gradient is upright while the band bends down at the sides, so it runs on a
            // little past the band's end under the blow: for 60, from 26 to 75, where the band
            // ends at 57.
            canvas.Fill(wake, Brush.Down(new(0, Down(s_blow.X, near), 0, Down(s_blow.X, near * 1.5f + 1) + near * 0.3f), s_sound.WithAlpha(170), s_sound.WithAlpha(0)), SKBlendMode.Screen);
            using var front = Across(near, near * 1.03f + 0.7f);
            canvas.Fill(front, s_sound.Lighter(0.5f));
        }

        // Steps of 0.618 spread the villages over the width without clumps or a visible pattern.
        // The distance only grows, from 4 to about 287, so nearer ones cover those behind them;
        // number 33 stands at about -95, with a distance of 100.
        for (var i = 0; i < 66; i++) Village(canvas, random, i * 0.618f % 1 * 900 - 450, 4 + MathF.Pow(i / 66f, 1.6f) * 290);
        foreach (var near in s_fronts)
        {
            // Once more and thinner, since the villages have covered the first lines.
            using var front = Across(near, near * 1.02f + 0.5f);
            canvas.Fill(front, s_sound.Lighter(0.3f).WithAlpha(200), SKBlendMode.Screen);
        }
    }

    /// <summary>The land between two distances.</summary>
    static SKPath Across(float far, float near)
    {
        // Goes right along the far edge and back along the near one, so far should be the smaller
        // value. Steps of 20 are short enough for the bend to look smooth.
        using var band = new SKPathBuilder();
        band.MoveTo(-640, Down(-640, far));
        for (var x = -620; x <= 640; x += 20) band.LineTo(x, Down(x, far));
        for (var x = 640; x >= -640; x -= 20) band.LineTo(x, Down(x, near));
        band.Close();
        return band.Detach();
    }

    /// <summary>Rice under water, in which the sky is seen.</summary>
    static void Fields(SKCanvas canvas, Random random)
    {
        SKColor[] colors = [new(0x38, 0x44, 0x84), new(0x58, 0x58, 0xa0), new(0x80, 0x70, 0xb4), new(0xa8, 0x84, 0xb8)];
        // One path for each colour, so hundreds of fields take only four fills.
        var fields = Array.ConvertAll(colors, static _ => new SKPathBuilder());
        // Rows grow by 1.26 while a field is only 1.22 deep, which leaves a strip of bare land
        // between them: the row at 100 would end at 122, and the next begin at 126.
        for (var near = 3f; near < 230; near *= 1.26f)
            for (var x = -480 + random.NextSingle() * near; x < 480;)
            {
                var (wide, low) = (near * (0.7f + random.NextSingle()) + 6, near * 1.22f);
                // Three points along each edge let a wide field follow the bend. The lower ones
                // are moved left by a fraction of the width, so that the fields slant.
                fields[random.Next(colors.Length)].AddPoly([new(x, Down(x, near)), new(x + wide / 2, Down(x + wide / 2, near)), new(x + wide, Down(x + wide, near)), new(x + wide * 0.94f, Down(x + wide, low)), new(x + wide * 0.4f, Down(x + wide / 2, low)), new(x - wide * 0.06f, Down(x, low))], true);
                x += wide * 1.05f;
            }

        for (var i = 0; i < colors.Length; i++)
        {
            using var water = fields[i].Detach();
            canvas.Fill(water, colors[i].WithAlpha(200));
            // The builders live in an array, out of reach of a using, and are released here one by
            // one.
            fields[i].Dispose();
        }
    }

    /// <summary>Its people get up and light their lamps: the nearer it is, the more of them.</summary>
    static void Village(SKCanvas canvas, Random random, float x, float near)
    {
        // From 0.15 for the farthest village to about 1.57 for the nearest; glow, trees and houses
        // are all measured by it.
        var size = 0.13f + near / 200;
        FlatGlow(canvas, x, Down(x, near), 100 * size, 0.4f, Palette.Flame, 0.6f);
        // The trees come before the houses and stand behind them. Their colour reaches its darkest
        // at a distance of 70.
        Foliage.Firs(canvas, random, 3, Down(x, near) - 4 * size, size * 0.22f, Palette.Mix(new(0x70, 0x5c, 0xa0), new(0x2c, 0x38, 0x74), MathF.Min(near / 70, 1)), x - 70 * size, x + 80 * size);
        for (var row = 0; row < 3; row++)
        {
            var half = (34 + random.Next(30)) * size;
            // Each row stands a little lower than the last and covers its foot. The share of lit
            // windows rises with nearness and reaches 1 at a distance of 35.
            HouseRow.Paint(canvas, random, x - half, x + half, Down(x, near) + row * 13 * size, 1 / size, lit: 0.3f + near / 50);
        }
    }

    static void Birds(SKCanvas canvas, Random random)
    {
        using var flock = new SKPathBuilder();
        for (var i = 0; i < 80; i++)
        {
            var rise = random.NextSingle();
            // One value sets height, spread and size together, so the flock opens like a fan: at 0
            // it is within 100 of the middle at a height of 40, at 1 within 400 at -170.
            var (x, y, size) = (40 + (random.NextSingle() - 0.5f) * (200 + rise * 600), 40 - rise * 210, 2 + random.NextSingle() * 4 + rise * 2);
            flock.MoveTo(x - size, y - size * 0.5f);
            flock.QuadTo(x - size * 0.4f, y - size * 0.8f, x, y);
            flock.QuadTo(x + size * 0.4f, y - size * 0.8f, x + size, y - size * 0.4f);
        }

        using var birds = flock.Detach();
        canvas.Stroke(birds, 1.5f, new(0xff, 0xf0, 0xe0, 0xe0));
    }

    static void Tower(SKCanvas canvas)
    {
        Shape(canvas, "M-640 -640 H640 V-222 H-640 Z", new(0x30, 0x1c, 0x34), new(0x58, 0x30, 0x40), 0);
        for (var x = -620; x < 640; x += 44)
        {
            // Rafters start at 1.3 times x and end at 0.82 times x, so they draw together towards
            // the bottom: for 260 they run from 338 to about 213.
            var low = x * 0.82f;
            Shape(canvas, $"M{x * 1.3f - 9} -300 H{x * 1.3f + 9} L{low + 7} -222 H{low - 7} Z", new(0x58, 0x30, 0x3c), new(0xa0, 0x60, 0x50), 1.6f);
        }

        var grain = "";
        // The remainders scatter the strokes without using random, which would change the
        // splinters. Heights stay between -222 and -203, inside the beam that comes next.
        for (var i = 0; i < 60; i++) grain += $"M{i * 21 - 630} {-222 + i * 7 % 20} h{20 + i * 13 % 40} ";
        // Hides the lower ends of the rafters, which stop at -222.
        Shape(canvas, "M-640 -230 H640 V-198 H-640 Z", s_wood, s_wood.Darker(0.4f), 3);
        Line(canvas, grain, 1.2f, s_edge.WithAlpha(110));
        foreach (var x in new[] { -208, 232 })
        {
            Shape(canvas, $"M{x - 17} -198 H{x + 17} V300 H{x - 17} Z", s_wood, s_wood.Darker(0.5f), 3);
            Line(canvas, $"M{x - 8} -190 V40 M{x - 3} -120 V180 M{x + 6} -180 V-40 M{x + 9} 0 V240", 1.2f, s_edge.WithAlpha(110));
        }

        Line(canvas, "M-640 -199 H640 M-190 -196 V176", 2.4f, s_sound.WithAlpha(150));
        for (var x = -620; x < 640; x += 56) Shape(canvas, $"M{x - 5} 208 H{x + 5} V300 H{x - 5} Z", s_wood, s_wood.Darker(0.5f), 2);
        // After the posts of the railing, to cover their tops at 208. The rooster's feet depend on
        // this height.
        Shape(canvas, "M-640 194 H640 V210 H-640 Z", s_wood.Lighter(0.16f), s_wood.Darker(0.3f), 2.4f);
    }

    static void Splinters(SKCanvas canvas, Random random)
    {
        for (var i = 0; i < 44; i++)
        {
            var (sin, cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
            // At least 40 away, so the spot of the blow itself stays free.
            var (far, size) = (40 + random.NextSingle() * 90, 1.6f + random.NextSingle() * 4);
            // All random values are taken before a splinter can be left out, so the limit below
            // may move without changing the others.
            var (x, y) = (s_blow.X + cos * far, s_blow.Y + sin * far);
            // Leaves out those on the side of 拳.
            if (x > 6) continue;

            if (i % 2 == 0) Shape(canvas, $"M{x - size} {y} L{x} {y - size * 1.3f} L{x + size * 1.2f} {y + size * 0.4f} L{x - size * 0.2f} {y + size} Z", CrackedBell.Bronze.Lighter(0.4f), CrackedBell.Bronze.Darker(0.4f), 1);
            else
            {
                // The glow first, so that the star stays sharp on top of it.
                canvas.Glow(x, y, size * 3, Palette.Flame, 0.8f);
                using var spark = Brush.Star(x, y, size, size * 0.3f, 4);
                canvas.Fill(spark, Palette.FlameHeart);
            }
        }
    }

    /// <summary>It swings back, and takes whoever holds its rope along.</summary>
    static void Beam(SKCanvas canvas)
    {
        SKColor hemp = new(0xf0, 0xd0, 0x98);
        // Both begin behind the tower's crossbeam and end behind the swinging one, painted next,
        // close to the bindings round 76 and 276.
        foreach (var rope in new[] { "M70 -200 L92 -104", "M262 -200 L284 -144" })
            Rod(canvas, rope, 3.6f, hemp, s_edge);
        canvas.Save();
        // The origin is now the middle of the striking end, and the turn lifts the far end. The
        // ropes above and the start of the rope in Ringer are fixed to this place, so they have to
        // follow it.
        canvas.Place(20, -92, -12);
        Shape(canvas, "M0 -17 H420 V17 H0 Z", s_wood.Lighter(0.25f), s_wood.Darker(0.45f), 3);
        Line(canvas, "M14 -8 H120 M60 0 H210 M24 8 H90 M130 9 H300 M170 -7 H330", 1.4f, s_edge.WithAlpha(120));
        Shape(canvas, "M0 -17 C8 -17 8 17 0 17 C-9 17 -9 -17 0 -17 Z", new(0xff, 0xe0, 0xb0), new(0xe0, 0xa0, 0x78), 2.6f);
        Line(canvas, "M0 -10 C5 -10 5 10 0 10 C-5 10 -5 -10 0 -10 M0 -4 V4", 1.3f, s_wood.Darker(0.3f));
        foreach (var x in new[] { 70, 76, 82, 270, 276, 282 }) Rod(canvas, $"M{x} -18 Q{x + 5} 0 {x} 18", 4, hemp, s_edge);
        canvas.Restore();
    }
}
