/*
 * Paints a lake whose water shows a different picture from the land around it. PaintAll lays down
 * sky and peaks, has StillWater.Mirror paint Evening into the water, then covers parts of that
 * with snow, the things of s_shore, ripples, the near shore and feathers. Evening walks the same
 * s_shore with the flag set to true and turns each thing over at its foot, so moving one entry
 * moves both pictures. SizeAt derives size from height on the canvas. Each Random has a fixed
 * seed, so the number and order of draws are part of the picture.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// 水鏡, high up on the way to the gate. The shore is dead and the sky has no moon; but the water still shows the evening on which
/// everybody was at home.
/// </summary>
static class WaterMirror
{
    /// <summary>As high as the eyes of who looks: everything meets there, far away.</summary>
    const float Eyes = -44;
    /// <summary>
    /// Must stay greater than Eyes, or SizeAt gives zero or less here. Six below it, things at the
    /// far shore come out at 6 / 46, about 0.13 of their size at the gate.
    /// </summary>
    const float FarShore = -38;

    static readonly SKColor s_edge = new(0x06, 0x08, 0x1c);
    static readonly SKColor s_snow = new(0xd0, 0xe0, 0xf8);
    static readonly SKColor s_frost = new(0x70, 0x88, 0xb8);

    /// <summary>What stands at the water, from far to near. Each is painted twice: as it is, and as the water shows it.</summary>
    static readonly (float X, float Y, Action<SKCanvas, bool> Paint)[] s_shore =
    [
        (-440, -26, Firs), (440, -26, Firs),
        (-128, -29, Shrine.Lamp), (150, -30, Shrine.Lamp),
        (-222, -16, Shrine.Hall), (232, -16, Foliage.Cherry),
        (-152, -16, Shrine.Lamp), (186, -16, Shrine.Lamp),
        (-262, -9, Guest(3)), (-196, -11, Guest(1)), (-184, -12, Guest(5)), (268, -8, Guest(6)),
        (-318, -1, Shrine.Lamp), (318, -2, Shrine.Lamp),
        (66, 2, Shrine.Gate),
    ];

    /// <summary>
    /// The initialiser calls Once a single time and keeps the delegate; with an arrow in its place,
    /// each read would call Once anew.
    /// </summary>
    public static Action<SKCanvas> Paint { get; } = Once(PaintAll);

    static void PaintAll(SKCanvas canvas)
    {
        Sky(canvas, new(0x03, 0x05, 0x14), new(0x0a, 0x12, 0x30), new(0x24, 0x38, 0x64), new(0x80, 0x9c, 0xc0), new(0x80, 0x9c, 0xc0));
        foreach (var seed in new[] { 50, 84 }) Stars(canvas, seed, -30);
        // Only the three bands of light are tilted. Without the Restore, all that follows would be
        // tilted too.
        canvas.Save();
        canvas.RotateDegrees(-24);
        foreach (var (x, width) in new[] { (-260f, 330f), (-20, 420), (250, 330) }) FlatGlow(canvas, x, -150, width, 0.16f, new(0x60, 0x9c, 0xc8), 0.4f);
        canvas.Restore();
        Peaks(canvas);
        // Comes before Bay, because the mirror ends in a straight line at FarShore. The snow
        // reaches from −43 to −37 in the middle and so hides that line at −38.
        StillWater.Mirror(canvas, new(-620, FarShore, 620, 330), 4, Evening);
        Bay(canvas);
        foreach (var (x, y, paint) in s_shore) canvas.At(x, y, SizeAt(y), thing => paint(thing, false));
        // All light comes from below.
        canvas.Glow(66, 40, 150, new(0xff, 0xec, 0xc8), 0.3f);
        // These lie at the x of the hall and of the cherry, but lower: Shore is about −6 at −222
        // and about −7 at 232, so y 4 and 2 are already on the water.
        foreach (var (x, y) in new[] { (-222f, 4f), (232, 2) }) FlatGlow(canvas, x, y, 150, 0.2f, Palette.Flame, 0.45f);
        Surface(canvas);
        Near(canvas);
        Feathers(canvas);
        DarkEdges(canvas, s_edge);
    }

    /// <summary>How large things are that stand there; 1 at the gate.</summary>
    static float SizeAt(float y) => (y - Eyes) / (2 - Eyes);

    /// <summary>What stands at the water, hanging from its foot.</summary>
    static void Hang(SKCanvas canvas, float x, float y, float size, Action<SKCanvas> paint) => canvas.At(x, y, size, thing =>
    {
        // Turns the painting over about its own foot, so that what rises above y on the shore
        // reaches down from the same y in the water.
        thing.Scale(1, -1);
        paint(thing);
    });

    static void Peaks(SKCanvas canvas)
    {
        var random = new Random(8);
        var mist = new SKColor(0x88, 0xa4, 0xc8);
        for (var x = -620f; x < 640; x += 46 + random.Next(60))
        {
            // Summits lie 40 to 109 above the far shore. The bend shifts only the inner edge of
            // the bright side, so the outline stays that of the dark shape.
            var (top, half, bend) = (FarShore - 40 - random.Next(70), 70 + random.Next(60), random.Next(-12, 12));
            Shape(canvas, $"M{x} {top} L{x - half * 0.4f} {top + 30} L{x - half * 0.6f} {top + 36} L{x - half * 1.5f} {FarShore} H{x + half * 1.5f} L{x + half * 0.7f} {top + 40} L{x + half * 0.4f} {top + 28} Z", new(0x38, 0x4c, 0x80), mist, 0);
            // The bright side repeats the dark shape's right outline point for point; change one
            // and the other must follow.
            Shape(canvas, $"M{x} {top} L{x + half * 0.4f} {top + 28} L{x + half * 0.7f} {top + 40} L{x + half * 1.5f} {FarShore} H{x + half * 0.4f} L{x + bend} {top + 60} L{x + 10 + bend} {top + 36} L{x - 4} {top + 20} Z", new(0xd0, 0xe0, 0xf8), mist, 0);
        }
    }

    /// <summary>Where the snow ends and the water begins: the far shore, and the bay's two arms.</summary>
    static float Shore(float x)
    {
        // Distance beyond the open middle, which runs from −100 to 120; negative within it.
        var away = x < 0 ? -x - 100 : x - 120;
        // The exponential drops the shore quickly by up to 22, then the straight part takes over.
        // At x = 318, away is 198: −37 + 16.8 + 21.7, about 1.6. Where away is 0 both parts
        // vanish, so the line has no step.
        return away < 0 ? FarShore + 1 : FarShore + 1 + 0.085f * away + 22 * (1 - MathF.Exp(-away / 45));
    }

    static void Bay(SKCanvas canvas)
    {
        var random = new Random(3);
        Land(canvas, random, Shore, FarShore - 5);
        FlatGlow(canvas, 0, FarShore - 6, 700, 0.03f, s_snow, 0.9f);
        for (var i = 0; i < 70; i++)
        {
            // The first draw picks the side, −1 or 1, the second a distance from 150 to 619, which
            // keeps stones out of the open middle.
            var x = (random.Next(2) * 2 - 1) * random.Next(150, 620);
            Stone(canvas, random, x, Shore(x) + 0.5f, SizeAt(Shore(x)) * (0.3f + random.NextSingle() * 0.5f));
        }
    }

    /// <summary>Where one stands.</summary>
    static float NearShore(float x) => 182 - 74 * MathF.Pow(MathF.Abs(x) / 600, 1.4f) + 4 * MathF.Sin(x / 31);

    /// <summary>Snow down to the water, and nothing on it that lives.</summary>
    static void Land(SKCanvas canvas, Random random, Func<float, float> shore, float behind)
    {
        // Points every 6 from −636 to 636, so the ends of the path lie outside the 620 to which
        // the water reaches.
        var edge = "M-640 330 L" + string.Join(" L", Enumerable.Range(-106, 213).Select(i => $"{i * 6} {shore(i * 6)}"));
        using var snow = Brush.Path($"{edge} L640 {behind} H-640 Z");
        // Drawn before the snow, which then covers the inner half and leaves a dark rim of about
        // 2.5 on the water's side.
        Line(canvas, edge, 5, s_edge);
        canvas.Fill(snow, Brush.Down(snow.Bounds, s_snow, s_frost.Lighter(0.2f)));
        canvas.Save();
        // Drifts begin at any point of the snow and may be wider than what is left of it; the clip
        // keeps them off the water.
        canvas.ClipPath(snow, antialias: true);
        var drifts = "";
        for (var i = 0; i < 90; i++)
        {
            var x = random.Next(-620, 620);
            // Works both ways: behind is above the shore for the bay (−43) and below it for the
            // near shore (330).
            var y = shore(x) + (behind - shore(x)) * random.NextSingle();
            // The root needs y no higher than Eyes, else it is NaN and spoils the path. The bay's
            // −43 is just one below that limit.
            var half = 4 + MathF.Sqrt(SizeAt(y)) * random.Next(8, 22);
            drifts += $"M{x - half} {y} q{half * 0.7f} {-half * 0.22f} {half * 2} {half * 0.04f} ";
        }

        Line(canvas, drifts, 1.4f, s_frost.WithAlpha(110));
        canvas.Restore();
    }

    static void Stone(SKCanvas canvas, Random random, float x, float y, float size)
    {
        // Draws two numbers from the caller's random, so one stone more or less changes those that
        // follow.
        var (half, high) = ((7 + random.Next(8)) * size, (5 + random.Next(6)) * size);
        Shape(canvas, $"M{x - half} {y + 2 * size} C{x - half * 1.1f} {y - high * 0.4f} {x - half * 0.7f} {y - high} {x - half * 0.1f} {y - high} C{x + half * 0.6f} {y - high * 1.1f} {x + half * 1.1f} {y - high * 0.3f} {x + half} {y + 2 * size} Q{x} {y + 4 * size} {x - half} {y + 2 * size} Z", new(0x74, 0x80, 0xa8), new(0x24, 0x2c, 0x50), 0.8f + size * 0.14f);
        // The cap's curve rises to about 1.18 of high, a little over the stone's top, so the snow
        // lies on it and not in it.
        Shape(canvas, $"M{x - half * 0.9f} {y - high * 0.5f} C{x - half * 0.6f} {y - high * 1.4f} {x + half * 0.6f} {y - high * 1.4f} {x + half * 0.9f} {y - high * 0.5f} Q{x + half * 0.5f} {y - high * 0.3f} {x + half * 0.2f} {y - high * 0.6f} Q{x - half * 0.2f} {y - high * 0.2f} {x - half * 0.4f} {y - high * 0.6f} T{x - half * 0.9f} {y - high * 0.5f} Z", SKColors.White, s_snow, 0);
    }

    static void Evening(SKCanvas canvas)
    {
        // The sky is upside down here: the glow of the horizon is at the far shore and the night
        // is at the bottom. The colours end at y 220, and Clamp carries the last one on to the
        // rectangle's end at 362.
        using (var night = new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, FarShore), new(0, 220), [new(0xf8, 0xa0, 0x78), new(0xa8, 0x5c, 0x98), new(0x40, 0x38, 0x88), new(0x18, 0x20, 0x5c), new(0x08, 0x0c, 0x30)], [0, 0.14f, 0.32f, 0.6f, 1], SKShaderTileMode.Clamp) })
            canvas.DrawRect(-620, FarShore, 1240, 400, night);
        Hang(canvas, 0, 0, 1, static sky => Stars(sky, 32, -60));
        Festival.Firework(canvas, -74, 44, 26, new(0xff, 0x84, 0xa0));
        canvas.Glow(66, 50, 120, new(0xa0, 0xa8, 0xff), 0.7f);
        // Shares the gate's x, 66, and is painted before s_shore, so the gate's reflection stands
        // in front of it.
        canvas.At(66, 50, 0.36f, static moon => Moon(moon, 0, 0, 90));
        Hang(canvas, 0, FarShore, 1, Town);
        // Same x, y and size as in PaintAll, so each reflection meets its thing at the foot. The
        // list's order from far to near counts here too.
        foreach (var (x, y, paint) in s_shore) Hang(canvas, x, y, SizeAt(y), thing => paint(thing, true));
    }

    /// <summary>The town on the far shore. Only the water still shows it.</summary>
    static void Town(SKCanvas canvas)
    {
        // The highest row comes first and lower ones cover its foot: row 4 rises 15 to 31, row 0
        // lies flat at −1. Houses and trees stand 2 below their row's rim, so none floats above
        // it.
        var random = new Random(4);
        canvas.Translate(0, 1);
        for (var row = 4; row >= 0; row--)
        {
            float Hill(float x) => row * (6 + 2 * MathF.Sin(x / 47)) - 1;
            Shape(canvas, "M-620 0 L" + string.Join(" L", Enumerable.Range(-62, 125).Select(i => $"{i * 10} {-Hill(i * 10) - 2}")) + " L620 0 Z", new(0x50, 0x80, 0x78), new(0x38, 0x58, 0x70), 0);
            for (var x = -600f; x < 600; x += 12 + random.Next(13))
                if (random.Next(3) == 0) Foliage.Firs(canvas, random, 1, -Hill(x), 0.08f, new(0x34, 0x74, 0x60), x, x);
                else FarTown.House(canvas, random, x, -Hill(x), 0.44f);
        }

        FlatGlow(canvas, 0, 0, 400, 0.1f, Palette.Flame, 0.5f);
        canvas.At(-22, -12, 0.34f, LanternTown.Pagoda);
    }

    static void Firs(SKCanvas canvas, bool isKept)
    {
        // The seeds depend on the row alone, so shore and water get the same trees and isKept
        // changes only their colours.
        for (var row = 0; row < 3; row++)
            Foliage.Firs(canvas, new(row + 5), 22 - row * 4, row * 14 - 10, 0.8f + row * 0.16f, Palette.Mix(isKept ? new(0x50, 0x90, 0x84) : new(0x90, 0xa8, 0xd0), isKept ? new(0x28, 0x58, 0x60) : new(0x40, 0x50, 0x80), row / 2f), -600, 600);
    }

    /// <summary>Somebody who is only seen in the water.</summary>
    static Action<SKCanvas, bool> Guest(int number) => (canvas, isKept) =>
    {
        // Nothing is painted on the shore, where PaintAll passes false.
        if (isKept) Festival.Guest(canvas, 0, 0, 0.42f, number);
    };

    static void Surface(SKCanvas canvas)
    {
        var random = new Random(15);
        for (var i = 0; i < 150; i++)
        {
            // The power crowds the ripples towards the far side: a draw of 0.5 gives 0.35, which
            // is y 59 and not 82. Those that run past the near shore are covered by Near.
            var near = MathF.Pow(random.NextSingle(), 1.5f);
            var (x, y, half) = ((random.NextSingle() - 0.5f) * 1100, FarShore + 40 + near * 160, 6 + near * 26 * random.NextSingle());
            Line(canvas, $"M{x - half} {y} Q{x} {y - 0.5f - near} {x + half} {y}", 0.5f + near * 0.6f, new(0xc0, 0xd4, 0xff, (byte)random.Next(20, 70)));
        }
    }

    /// <summary>The near shore, with washing-up that somebody has left.</summary>
    static void Near(SKCanvas canvas)
    {
        var random = new Random(5);
        // NearShore is 182 in the middle and near 110 at x = ±600, so the snow comes up at both
        // sides. The same random then shapes the stones.
        Land(canvas, random, NearShore, 330);
        foreach (var (x, size) in new[] { (-352f, 3.4f), (-300, 2), (-266, 3), (-100, 1.4f), (-76, 2.2f), (176, 1.6f), (212, 2.8f), (330, 3.6f), (384, 2.4f), (286, 1.6f) }) Stone(canvas, random, x, NearShore(x) + 4, size);
        canvas.At(-196, 178, 0.9f, static place =>
        {
            Line(place, "M-34 8 H34 M62 10 H88", 14, s_frost.Darker(0.5f).WithAlpha(150), 4);
            var (wood, red) = (new SKColor(0x90, 0x78, 0x88), new SKColor(0xb0, 0x44, 0x50));
            Shape(place, "M-44 -40 L-36 6 C-18 14 18 14 36 6 L44 -40 Z", wood, wood.Darker(0.6f));
            Line(place, "M-24 -32 L-20 10 M-8 -30 V12 M8 -30 V12 M24 -32 L20 10", 1.4f, s_edge.WithAlpha(160));
            Line(place, "M-42 -28 C-20 -18 20 -18 42 -28 M-38 -6 C-18 4 18 4 38 -6", 4, new(0x50, 0x54, 0x78));
            Shape(place, "M-44 -40 a44 11 0 1 1 88 0 a44 11 0 1 1 -88 0 Z", wood.Lighter(0.2f), wood.Darker(0.2f));
            Shape(place, "M-37 -40 a37 8 0 1 1 74 0 a37 8 0 1 1 -74 0 Z", new(0xf0, 0xf8, 0xff), new(0x90, 0xb8, 0xe8), 1.4f);
            Line(place, "M-20 -42 L-4 -38 L2 -44 M-4 -38 L4 -34", 1, new(0x70, 0x98, 0xd0));
            Shape(place, "M-8 -40 C-6 -58 26 -60 30 -44 C22 -38 2 -36 -8 -40 Z", red, red.Darker(0.5f), 1.6f);
            // Each bowl sits 9 higher than the last and overlaps it by 5, the odd ones shifted 2
            // to the left. The fifth has its rim at −28, where the snow below begins; another
            // count means moving that snow.
            for (var bowl = 0; bowl < 5; bowl++)
                Shape(place, $"M{58 - bowl % 2 * 2} {8 - bowl * 9} c2 10 8 14 14 14 h8 c6 0 12 -4 14 -14 Z", red.Lighter(0.08f), red.Darker(0.5f), 1.6f);
            Shape(place, "M54 -28 C58 -40 90 -42 96 -28 C88 -24 62 -24 54 -28 Z", SKColors.White, s_snow, 1);
        });
    }

    /// <summary>The great crow's feathers fall like snow, and shine where they lie on the water.</summary>
    static void Feathers(SKCanvas canvas)
    {
        var random = new Random(31);
        foreach (var (x, y) in new[] { (-40f, 12f), (-104, 56), (148, 30), (10, 108), (-250, 88), (140, 122), (262, 92), (-34, 76), (-338, 50), (342, 62) })
        {
            // Feathers on the water follow SizeAt: at y 76 it is 120 / 46, about 2.6, times 0.36
            // gives 0.94. Rings and glow grow along with it.
            var size = SizeAt(y) * 0.36f;
            StillWater.Rings(canvas, x, y, size * 26, s_snow);
            FlatGlow(canvas, x, y + 5 * size, 34 * size, 0.6f, Palette.Flame, 0.9f);
            Feather(canvas, x, y, random.Next(360), size, 0.34f);
        }

        // Falling feathers are not tied to SizeAt. The cube keeps most small: a draw of 0.5 gives
        // 0.19, and the largest stay under 0.54.
        for (var i = 0; i < 150; i++) Feather(canvas, random.Next(-600, 600), random.Next(-220, 10), random.Next(360), 0.14f + MathF.Pow(random.NextSingle(), 3) * 0.4f, 1);
        foreach (var (x, y, turn, size) in new[] { (-352f, -120f, 60, 1.9f), (-96, -96, 112, 1.1f), (176, -84, 48, 1.2f), (350, -30, 100, 2.2f), (-84, 128, 24, 1.3f), (-356, 34, 130, 1.5f) }) Feather(canvas, x, y, turn, size, 1);
    }

    static void Feather(SKCanvas canvas, float x, float y, float turn, float size, float flatness)
    {
        canvas.Save();
        canvas.Translate(x, y);
        // Set before the turn, so the feather is turned first and then pressed flat against the
        // canvas. The other way round, it would be squeezed along its own axis and no longer lie
        // on the water.
        canvas.Scale(size, size * flatness);
        canvas.RotateDegrees(turn);
        SewnGate.Feather(canvas);
        canvas.Restore();
    }
}
