/*
 * Paints the kiln as a sleeping or waking animal, in four states made from two flags: isAwake
 * opens the eyes, and hasWorked puts a lantern into the mouth and a row of them on the way to the
 * stair. Chamber is the geometry under it all: it turns two angles into a point on a half ball,
 * and Rows covers such a ball with bricks or tiles. Paint goes from far to near, and one seeded
 * Random passes through its steps in a fixed order.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// The kiln at the foot of the stone stair. Whoever looks twice sees that it lies there asleep: its chambers are a back with
/// scales of tile, the firewood is its tail, and what it bears walks off towards the stair by itself.
/// </summary>
static class SleepingKiln
{
    /// <summary>
    /// The steps of brightness for one colour. Rows keeps twice as many paths, plain and mossy, and
    /// PaintRow divides by Tones - 1, so it has to be at least 2.
    /// </summary>
    const int Tones = 7;
    // The middle of the kiln, which neither one nor two speakers in front of the picture hide.
    const float Middle = 44;

    static readonly SKColor s_edge = new(0x14, 0x0c, 0x22);
    static readonly SKColor s_ember = new(0xff, 0x78, 0x30);
    /// <summary>
    /// In the kiln's coordinates. Rows measures the light on the bricks from here, and Mouth paints
    /// the fire 10 below, so both move together.
    /// </summary>
    static readonly SKPoint s_mouth = new(0, 84);

    // From the last one to the nearest.
    static readonly Chamber[] s_back = [new(222, 22, 62, 104), new(184, 40, 84, 138), new(130, 60, 100, 156), new(70, 82, 110, 166)];
    /// <summary>
    /// The muzzle is smaller than the head but its foot lies 12 lower, so it stands out in front of
    /// it.
    /// </summary>
    static readonly Chamber s_head = new(0, 96, 104, 160);
    static readonly Chamber s_muzzle = new(0, 108, 66, 86);

    /// <summary>After its work it sleeps again.</summary>
    public static Action<SKCanvas> Resting { get; } = Once(static canvas => Paint(canvas, isAwake: false, hasWorked: true));

    public static Action<SKCanvas> Asleep { get; } = Once(static canvas => Paint(canvas, isAwake: false, hasWorked: false));

    public static Action<SKCanvas> Awake { get; } = Once(static canvas => Paint(canvas, isAwake: true, hasWorked: false));

    public static Action<SKCanvas> Done { get; } = Once(static canvas => Paint(canvas, isAwake: true, hasWorked: true));

    static void Paint(SKCanvas canvas, bool isAwake, bool hasWorked)
    {
        Sky(canvas, new(0x06, 0x08, 0x24), new(0x18, 0x1c, 0x54), new(0x5c, 0x48, 0x90), new(0xc0, 0x80, 0x98), new(0x60, 0x44, 0x78));
        Stars(canvas, 53, -20);
        Moon(canvas, -264, -150, 22);
        canvas.At(-196, 10, 0.86f, Mountain.Summit);
        // Hillside, Ground, Back, Tail, Head and Tools draw from it in this order. No draw depends
        // on isAwake or hasWorked, so the four states have the same bricks and logs. A draw made
        // under one of the flags would change the tools, which come last.
        var random = new Random(5);
        Hillside(canvas, random);
        PotterYard.Ground(canvas, random, Middle);
        // Inside, x = 0 is the middle of the kiln and not of the picture.
        canvas.At(Middle, 0, 1, kiln =>
        {
            foreach (var chamber in s_back) Back(kiln, random, chamber);
            // The tail lies before the back but behind the head, so it has to come between them.
            Tail(kiln, random);
            Head(kiln, random, isAwake, hasWorked);
            Smoke(kiln);
            // The third chamber of s_back has its top at 60 - 156 = -96, right where the cat lies.
            // It has to follow if that chamber moves.
            kiln.At(130, -90, 0.9f, Cat);
        });
        // Outside the kiln's shift, because the lanterns walk in the coordinates of the picture,
        // where the stair is too.
        if (hasWorked) Born(canvas);
        PotterYard.Tools(canvas, random);
        DarkEdges(canvas, s_edge, 470);
    }

    /// <summary>Half a ball, seen a little from above.</summary>
    readonly record struct Chamber(float X, float Foot, float Half, float High)
    {
        public SKPoint At(float turn, float rise)
        {
            // Both angles are in radians. turn is 0 towards the viewer and grows to the right;
            // rise is 0 at the foot and a quarter circle at the top. far is what is left of the
            // radius at that height. For the head, (0, 0) gives (0, 112.6), a quarter turn gives
            // (104, 96), and the top is (0, -64). The 0.16 bends the rows downwards in the middle,
            // as if seen from above.
            var ((sin, cos), (up, far)) = (MathF.SinCos(turn), MathF.SinCos(rise));
            return new(X + Half * far * sin, Foot - High * up + Half * 0.16f * far * cos);
        }
    }

    /// <summary>The foot of the mountain. The stair to 雲嶺 begins there, and the kiln's back leans on it.</summary>
    static void Hillside(SKCanvas canvas, Random random)
    {
        FlatGlow(canvas, -100, 40, 560, 0.16f, new(0xd0, 0x88, 0xa8), 0.6f);
        Foliage.Firs(canvas, random, 60, 44, 0.24f, new(0x50, 0x40, 0x80), -620, 620);
        Foliage.Firs(canvas, random, 20, 60, 0.6f, new(0x2c, 0x2a, 0x60), -560, -290);
        Foliage.Firs(canvas, random, 22, 10, 0.66f, new(0x28, 0x26, 0x5a), 190, 640);
        Shape(canvas, "M60 70 C140 20 200 -24 300 -34 C420 -46 520 -40 620 -60 V200 H60 Z M-620 -10 C-480 -30 -400 -90 -290 -64 C-250 -50 -230 30 -140 70 H-620 Z", new(0x58, 0x4c, 0x88), new(0x38, 0x2c, 0x58), 0);
        // From the top step to the lowest, so that nearer steps cover those behind them.
        for (var step = 26; step >= 0; step--)
        {
            // Each step is 0.93 of the one before it: 1 at the bottom, 0.15 at step 26. Height,
            // width and the shift to the left hang on it, so the steps run from y = 60 up to -57
            // and from 52 wide to 13.
            var near = MathF.Pow(0.93f, step);
            var (x, y, half) = (-262 + 12 * MathF.Sin(step * 0.24f) - 26 * (1 - near), -78 + 138 * near, 3 + 23 * near);
            Shape(canvas, $"M{x - half} {y} h{half * 2} v{6 * near} h{half * -2} Z", new(0xd0, 0xac, 0xb8), new(0x50, 0x40, 0x70), 0.6f);
            if (step % 4 == 0) foreach (var side in new[] { -1, 1 }) canvas.Glow(x + side * (half + 4), y - 4, 3 + 6 * near, Palette.FlameHeart);
        }
    }

    /// <summary>Bricks, or tiles that hang down over the row under them: so it begins at the foot.</summary>
    static void Rows(SKCanvas canvas, Random random, Chamber chamber, float from, float to, bool isTile)
    {
        // The height of a row as an angle, so rows come closer together on the picture near the
        // top.
        var high = isTile ? 0.125f : 0.085f;
        for (var (rise, row) = (from, 0); rise < to; rise += high, row++)
        {
            // The paths are made anew for each row, as a row has to be painted whole before the
            // next one hangs over it.
            var tones = Enumerable.Range(0, Tones * 2).Select(static _ => new SKPathBuilder()).ToArray();
            // A ring gets shorter towards the top, so a piece must take a larger angle to keep its
            // width: 0.11 at the foot of a tiled chamber, 0.41 at a rise of 1.3. The floor of 0.1
            // and the limit of 0.8 tame it where the cosine nears zero, as in the last row of the
            // head at 1.485.
            var half = Math.Min((isTile ? 0.11f : 0.13f) / MathF.Max(0.1f, MathF.Cos(rise)), 0.8f);
            // A little more than a quarter turn to each side: the half that faces the viewer.
            // Every second row is shifted by half a piece.
            for (var turn = -1.6f + row % 2 * half; turn < 1.6f; turn += half * 2)
            {
                // The moon stands at the upper left; bricks are lit by the fire under them.
                var light = isTile ? MathF.Sin(rise) * 0.6f - MathF.Sin(turn) * MathF.Cos(rise) * 0.5f + 0.2f : 1.14f - SKPoint.Distance(chamber.At(turn, rise), s_mouth) / 118;
                // Moss needs a rise above 0.7 and gets likelier with height; at 1.15 it is one
                // tile in two. For bricks the test stops at isTile and draws no number.
                var isMossy = isTile && rise > 0.7f + random.NextSingle() * 0.9f;
                // A brick 59 from the mouth has a light of 1.14 - 0.5 = 0.64. If the draw adds
                // 0.1, then 0.74 * 7 = 5.18 gives tone 5. The clamp catches light below 0 and
                // above 1, which both formulas can give.
                var tone = Math.Clamp((int)((light + random.NextSingle() * 0.25f) * Tones), 0, Tones - 1);
                // Mossy pieces go to the second half of the paths, at the same tone.
                AddPiece(tones[isMossy ? tone + Tones : tone], chamber, turn, half, rise, high, isTile);
            }

            PaintRow(canvas, tones, isTile);
        }
    }

    static void AddPiece(SKPathBuilder row, Chamber chamber, float turn, float half, float rise, float high, bool isTile)
    {
        var (lowLeft, lowRight) = (chamber.At(turn - half, rise), chamber.At(turn + half, rise));
        row.MoveTo(chamber.At(turn - half, rise + high));
        row.LineTo(lowLeft);
        if (isTile)
        {
            // The tip hangs 0.6 of a row below the tile's lower corners and so covers the row
            // beneath. The two curves go down steeply at the corners and meet flat at the tip,
            // which makes the scale round.
            var tip = chamber.At(turn, rise - high * 0.6f);
            row.QuadTo(new(lowLeft.X, tip.Y), tip);
            row.QuadTo(new(lowRight.X, tip.Y), lowRight);
        }
        else row.LineTo(lowRight);
        row.LineTo(chamber.At(turn + half, rise + high));
        row.Close();
    }

    /// <param name="tones">From dark to lit, and the same again with moss.</param>
    static void PaintRow(SKCanvas canvas, SKPathBuilder[] tones, bool isTile)
    {
        // Gathers all pieces of the row, so that the joints are stroked once, after all fills; no
        // colour can cover a joint of its own row.
        using var outlines = new SKPathBuilder();
        for (var i = 0; i < tones.Length; i++)
        {
            using var pieces = tones[i].Detach();
            var (dark, lit) = !isTile ? (new SKColor(0x48, 0x38, 0x64), new SKColor(0xf0, 0xa0, 0x70)) : (new(0x2c, 0x24, 0x4c), i < Tones ? new(0x98, 0x90, 0xc8) : new(0x70, 0xa8, 0x78));
            // The remainder brings plain and mossy paths to the same scale: 10 is the fourth mossy
            // tone, 3 / 6, and lies halfway between dark and lit.
            canvas.Fill(pieces, Palette.Mix(dark, lit, i % Tones / (Tones - 1f)));
            outlines.AddPath(pieces);
        }

        using var joints = outlines.Detach();
        canvas.Edge(joints, isTile ? 1.2f : 0.8f, isTile ? s_edge : new(0x3c, 0x1c, 0x34));
    }

    /// <summary>A chamber has a hole in its side, to feed it.</summary>
    static void Back(SKCanvas canvas, Random random, Chamber chamber)
    {
        Shade(canvas, chamber.X + 12, chamber.Foot + 8, chamber.Half * 1.25f, s_edge);
        Rows(canvas, random, chamber, 0.05f, 1.5f, isTile: true);
        // The hole sits low on the right side, where the nearer chambers leave it free. The size
        // is 1 for the nearest chamber and 0.56 for the farthest, and the ferns use it too.
        var (hole, size) = (chamber.At(0.86f, 0.3f), chamber.Half / 110);
        var (x, y) = (hole.X, hole.Y);
        canvas.Glow(x, y, 40 * size, s_ember, 0.9f);
        Shape(canvas, $"M{x - 8 * size} {y + 9 * size} v{-12 * size} q{8 * size} {-13 * size} {16 * size} 0 v{12 * size} Z", Palette.FlameHeart, Palette.Flame, 2.4f);
        // The tufts grow near the top, at a rise from 1.14 to 1.5, and more to the right than to
        // the left.
        for (var i = 0; i < 9; i++)
        {
            var tuft = chamber.At(random.NextSingle() * 1.4f - 0.4f, 1.14f + random.NextSingle() * 0.36f);
            Foliage.Fern(canvas, i, (tuft.X, tuft.Y, size * (0.24f + random.NextSingle() * 0.2f)));
        }
    }

    static void Head(SKCanvas canvas, Random random, bool isAwake, bool hasWorked)
    {
        // The ears come before the bricks, which then cover their feet.
        Ear(canvas, -60, -36, -20);
        Ear(canvas, 66, -34, 30);
        Rows(canvas, random, s_head, 0.02f, 0.9f, isTile: false);
        // Starts at 0.86, before the bricks end at 0.9, so that no gap shows between wall and
        // roof. The straw rope at 0.84 then covers this seam.
        Rows(canvas, random, s_head, 0.86f, 1.5f, isTile: true);
        Rope(canvas);
        foreach (var x in new[] { -53f, 53 }) Eye(canvas, x, 8, isAwake);
        // After the eyes, since the muzzle stands in front of the face. The mouth and the nostrils
        // are painted upon it.
        Rows(canvas, random, s_muzzle, 0.02f, 1.5f, isTile: false);
        Mouth(canvas, random, hasWorked);
        foreach (var x in new[] { -20f, 20 })
        {
            Shape(canvas, $"M{x - 8} 37 C{x - 7} 29 {x + 7} 29 {x + 8} 37 C{x + 5} 42 {x - 5} 42 {x - 8} 37 Z", new(0x2c, 0x10, 0x1c), new(0x90, 0x34, 0x24), 2);
            canvas.Glow(x, 36, 14, s_ember, 0.6f);
        }

        foreach (var side in new[] { -1, 1 }) Paw(canvas, s_head.X + side * 92, 122, side);
    }

    /// <summary>A wall that keeps the wind from its mouth.</summary>
    static void Paw(SKCanvas canvas, float x, float y, int side) => canvas.At(x, y, 1, paw =>
    {
        Shade(paw, 0, 6, 70, s_edge);
        // The clay is lit at its right edge. The left paw stays as it is and the right one is
        // mirrored, so both have their lit side towards the fire.
        paw.Scale(-side, 1);
        // The middle toe comes last and lies 5 lower, in front of the other two.
        foreach (var (toe, low) in new[] { (-24f, 0f), (24, 0), (0, 5) })
        {
            using var clay = Brush.Path($"M{toe - 20} {low + 2} C{toe - 24} {low - 24} {toe - 12} {low - 34} {toe} {low - 34} C{toe + 12} {low - 34} {toe + 24} {low - 24} {toe + 20} {low + 2} C{toe + 8} {low + 8} {toe - 8} {low + 8} {toe - 20} {low + 2} Z");
            paw.Fill(clay, Brush.Across(clay.Bounds, new(0x60, 0x48, 0x70), new(0xa0, 0x6c, 0x70), new(0xf0, 0xa0, 0x70)));
            paw.Stroke(clay, 1.8f, s_edge);
            Line(paw, $"M{toe - 8} {low - 28} l3 9 l-4 6 M{toe + 6} {low - 6} l4 5", 0.9f, s_edge.WithAlpha(150));
        }
    });

    /// <summary>A vent with a cowl of tile.</summary>
    static void Ear(SKCanvas canvas, float x, float y, float turn)
    {
        canvas.Save();
        canvas.Translate(x, y);
        // Turned after the shift, so the ear tilts round its own foot and not round the middle of
        // the kiln.
        canvas.RotateDegrees(turn);
        canvas.Scale(0.84f);
        Shape(canvas, "M-23 10 C-30 -16 -24 -38 -6 -48 C14 -44 26 -18 23 10 Z", new(0x88, 0x80, 0xb8), new(0x38, 0x30, 0x5c), 2.2f);
        Line(canvas, "M-23 -12 q5 5 9 -1 M-18 -28 q5 5 9 -1 M21 -12 q-4 4 -8 -1 M14 -28 q-3 4 -7 -1", 1.2f, s_edge);
        Shape(canvas, "M-12 8 C-16 -12 -12 -26 -4 -32 C8 -26 14 -10 12 8 Z", new(0x24, 0x14, 0x30), new(0xa0, 0x48, 0x38), 1.6f);
        canvas.Restore();
    }

    /// <summary>A spy hole under its lintel. Shut, it is a lid; open, one sees the fire behind it.</summary>
    static void Eye(SKCanvas canvas, float x, float y, bool isOpen)
    {
        // The open eye is complete in itself and returns; the rest of the method paints the lid.
        if (isOpen)
        {
            canvas.Glow(x, y - 4, 46, s_ember, 0.8f);
            Shape(canvas, $"M{x - 22} {y} C{x - 19} {y - 26} {x + 19} {y - 26} {x + 22} {y} C{x + 14} {y + 12} {x - 14} {y + 12} {x - 22} {y} Z", Palette.FlameHeart, Palette.Flame, 0);
            using var pupil = Brush.Circle(x - 3, y - 5, 8);
            canvas.Fill(pupil, s_edge);
            using var light = Brush.Circle(x, y - 9, 2.6f);
            canvas.Fill(light, SKColors.White);
            Line(canvas, $"M{x - 24} {y - 2} C{x - 19} {y - 28} {x + 19} {y - 28} {x + 24} {y - 2}", 4, s_edge);
            Line(canvas, $"M{x - 22} {y} C{x - 14} {y + 12} {x + 14} {y + 12} {x + 22} {y}", 1.8f, s_edge);
            return;
        }

        Shape(canvas, $"M{x - 21} {y} C{x - 18} {y - 20} {x + 18} {y - 20} {x + 21} {y} C{x + 12} {y + 9} {x - 12} {y + 9} {x - 21} {y} Z", new(0x90, 0x68, 0x74), new(0xc8, 0x88, 0x78), 1.4f);
        Line(canvas, $"M{x - 21} {y} C{x - 12} {y + 10} {x + 12} {y + 10} {x + 21} {y}", 3.4f, s_edge);
    }

    /// <summary>Of straw, with strips of paper, as round what is holy.</summary>
    static void Rope(SKCanvas canvas)
    {
        SKPoint At(float turn) => s_head.At(turn, 0.84f);
        var way = "M" + string.Join(" L", Enumerable.Range(-15, 31).Select(i => $"{At(i * 0.1f).X} {At(i * 0.1f).Y}"));
        // The same way twice, first 13 and then 10 wide: what stays visible of the dark one is an
        // edge of 1.5 on both sides.
        Line(canvas, way, 13, s_edge);
        Line(canvas, way, 10, new(0xe0, 0xb8, 0x78));
        Line(canvas, string.Concat(Enumerable.Range(-20, 41).Select(i => $"M{At(i * 0.074f).X - 3} {At(i * 0.074f).Y - 5} q5 3 5 10 ")), 1.3f, new(0x80, 0x50, 0x40));
        foreach (var turn in new[] { -1.3f, 0, 1.3f })
        {
            var (x, y) = (At(turn).X, At(turn).Y + 4);
            Shape(canvas, $"M{x - 6} {y} h8 v7 h4 v7 h-4 v7 h4 v8 h-8 v-7 h-4 v-7 h4 v-7 h-4 Z", SKColors.White, new(0xe0, 0xc0, 0xc8), 1.2f);
        }
    }

    static void Mouth(SKCanvas canvas, Random random, bool hasWorked)
    {
        const string mouth = "M-42 16 V-16 C-42 -50 42 -50 42 -16 V16 Z";
        canvas.At(s_mouth.X, s_mouth.Y + 10, 1, fire =>
        {
            // Thirteen stones in steps of 15 degrees form the arch: the first lies at the left,
            // (-47, -14), turned by -90, the seventh is the keystone at (0, -47), not turned. They
            // are painted first, so that the opening covers their inner ends.
            for (var i = 0; i < 13; i++)
            {
                var (sin, cos) = MathF.SinCos(MathF.PI * i / 12);
                fire.Save();
                fire.Translate(-cos * 47, -14 - sin * 33);
                fire.RotateDegrees(-90 + 15 * i);
                Shape(fire, "M-7 -8 H7 L5.4 8 H-5.4 Z", new SKColor(0xd8, 0x90, 0x70).Darker(random.NextSingle() * 0.2f), new(0xa0, 0x50, 0x44), 1.4f);
                fire.Restore();
            }

            using var opening = Brush.Path(mouth);
            fire.Fill(opening, SKShader.CreateRadialGradient(new(0, 2), 56, [Palette.FlameHeart, Palette.Flame, Palette.FlameEdge, new(0x78, 0x20, 0x20)], [0, 0.4f, 0.75f, 1], SKShaderTileMode.Clamp));
            fire.Save();
            // Keeps the flames and the lantern inside the mouth. The outline and the sill come
            // after Restore, and the sill hides the lower edge of the opening.
            fire.ClipPath(opening, antialias: true);
            foreach (var (x, size) in new[] { (-30f, 0.6f), (28, 0.7f), (-16, 0.74f), (14, 0.6f) }) fire.At(x, 14, size, static flame => Camping.Flame(flame, 0, 0, 1, [Palette.Flame, Palette.FlameHeart]));
            // The eleventh lantern, which nobody has ordered.
            if (hasWorked) Wayside.StoneLantern(fire, (0, 12, 0.46f), heat: 0.9f);
            fire.Restore();
            fire.Stroke(opening, 2.4f, new(0x50, 0x14, 0x1c));
            Shape(fire, "M-54 14 H54 L60 24 H-60 Z", new(0xf0, 0xb0, 0x88), new(0x80, 0x48, 0x50), 1.6f);
            fire.Glow(0, -6, 120, s_ember, 0.5f);
        });
    }

    /// <summary>Its breath, slow and even.</summary>
    static void Smoke(SKCanvas canvas)
    {
        foreach (var way in new[] { "M-20 32 C-34 8 -10 -12 -24 -42 C-38 -72 -52 -86 -38 -118 C-24 -148 -66 -168 -74 -142 C-78 -126 -58 -122 -56 -136", "M20 32 C36 6 14 -16 26 -48 C38 -80 48 -98 36 -130 C26 -162 68 -180 76 -154 C80 -138 60 -134 58 -148" })
        {
            using var path = Brush.Path(way);
            using var measure = new SKPathMeasure(path);
            // Eighty soft spots at equal distances along the way. They begin 5 wide over the
            // nostril, swell to 16 halfway and shrink again, while their strength sinks from 0.3
            // to 0.14.
            for (var i = 0; i < 80; i++)
            {
                var place = measure.GetPosition(measure.Length * i / 80);
                canvas.Glow(place.X, place.Y, 5 + 11 * MathF.Sin(i * 0.038f), new(0xe0, 0xd0, 0xf4), 0.3f - i * 0.002f);
            }
        }
    }

    /// <summary>The wood that it eats, in a stack that bends round it and grows thinner.</summary>
    static void Tail(SKCanvas canvas, Random random)
    {
        using var way = Brush.Path("M266 42 C306 40 338 72 318 108 C298 140 236 150 188 142");
        using var measure = new SKPathMeasure(way);
        // The step is missing in the head of the loop because it hangs on the radius, which
        // changes along the way.
        for (var along = 0f; along < measure.Length;)
        {
            var (place, thick) = (measure.GetPosition(along), 1 - along / measure.Length);
            // Logs grow with nearness: a radius of 5.1 at the far end, where y is 42, and 8.5 at
            // 142.
            var radius = 5 + (place.Y - 40) * 0.034f;
            Shade(canvas, place.X, place.Y + 2, 20, s_edge);
            // Seven logs high at the beginning, four in the middle, two at the end. Each second
            // layer is shifted by one radius and the layers are 1.74 of it apart, about the root
            // of 3, so the logs lie in the hollows of those below.
            for (var level = 0; level < 1 + thick * 6; level++)
                Log(canvas, random, place.X + level % 2 * radius, place.Y - radius - level * radius * 1.74f, radius * (0.86f + random.NextSingle() * 0.18f));
            // A little less than two radii, so that the stacks touch.
            along += radius * 1.9f;
        }
    }

    static void Log(SKCanvas canvas, Random random, float x, float y, float radius)
    {
        using var end = Brush.Circle(x, y, radius);
        // Drawn after the radius that Tail has passed in, so every log takes two numbers.
        var tone = new SKColor(0xf0, 0xb8, 0x88).Darker(random.NextSingle() * 0.4f);
        canvas.Fill(end, Brush.Down(end.Bounds, tone, tone.Darker(0.35f)));
        canvas.Stroke(end, 1.8f, new(0x3c, 0x20, 0x30));
        Line(canvas, $"M{x - radius * 0.5f} {y} a{radius * 0.5f} {radius * 0.5f} 0 1 0 {radius} 0 a{radius * 0.5f} {radius * 0.5f} 0 1 0 {-radius} 0 M{x} {y} l{radius * 0.7f} {radius * 0.3f}", 0.8f, new(0x80, 0x4c, 0x44, 0xb0));
    }

    /// <summary>Ten lanterns are on their way to the stair, and the eleventh is still in the fire.</summary>
    static void Born(SKCanvas canvas)
    {
        // From the farthest to the nearest, so that the near ones stand in front.
        for (var i = 9; i >= 0; i--)
        {
            // The steps shrink by 0.82 each: 0 for the nearest, 0.83 for the ninth after it. That
            // one stands at (-253, 66), close to the lowest step of Hillside, and is 0.18 in size
            // instead of 0.64. The heat fades from 0.7 and is held at 0 from the sixth lantern on.
            var way = 1 - MathF.Pow(0.82f, i);
            Wayside.StoneLantern(canvas, (-58 - 234 * way, 146 - 96 * way, 0.64f - 0.55f * way), heat: MathF.Max(0, 0.7f - i * 0.16f));
        }
    }

    /// <summary>Asleep where the kiln keeps it warm.</summary>
    static void Cat(SKCanvas canvas)
    {
        SKColor fur = new(0xf0, 0xb0, 0x70);
        Shape(canvas, "M-20 2 C-24 -12 -8 -18 4 -16 C18 -14 24 -4 20 3 C8 7 -10 7 -20 2 Z", fur, fur.Darker(0.5f), 1.6f);
        Shape(canvas, "M-22 0 C-25 -8 -20 -13 -17 -13 L-17 -18 L-12 -14 L-7 -18 L-6 -11 C-3 -6 -6 2 -13 3 C-18 3 -21 2 -22 0 Z", fur.Lighter(0.2f), fur.Darker(0.3f), 1.4f);
        Line(canvas, "M-18 -6 q2 2 4 0 M-11 -6 q2 2 4 0 M4 -15 q3 5 0 9 M11 -12 q3 4 0 8", 1.2f, new(0x60, 0x30, 0x30));
        // The tail comes last, so that it lies round the front of the body.
        Line(canvas, "M18 2 C10 9 -4 8 -8 4", 3.4f, fur.Darker(0.25f));
    }
}
