using SkiaSharp;
using static System.FormattableString;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// The kiln at the foot of the stone stair. Whoever looks twice sees that it lies there asleep: its chambers are a back with
/// scales of tile, the firewood is its tail, and what it bears walks off towards the stair by itself.
/// </summary>
static class SleepingKiln
{
    const int Tones = 7;

    static readonly SKColor s_edge = new(0x14, 0x0c, 0x22);
    static readonly SKColor s_clay = new(0xb4, 0x84, 0x7c);
    static readonly SKColor s_wood = new(0x94, 0x60, 0x4c);
    static readonly SKColor s_ember = new(0xff, 0x78, 0x30);
    static readonly SKPoint s_mouth = new(8, 84);

    static readonly SKColor[] s_glazes = [new(0xd0, 0x98, 0x80), new(0x70, 0xa8, 0xa0), new(0x58, 0x70, 0xb8), new(0xe0, 0xc8, 0xb0), new(0x98, 0x50, 0x50)];
    static readonly string[] s_pots =
    [
        "M-9 0 C-18 -10 -16 -24 -6 -30 L-8 -36 H8 L6 -30 C16 -24 18 -10 9 0 Z", "M-6 0 L-14 -16 H14 L6 0 Z", "M-11 0 V-22 H11 V0 Z",
        "M-8 0 C-14 -12 -10 -22 -4 -30 V-42 H4 V-30 C10 -22 14 -12 8 0 Z", "M-9 0 C-18 -12 -15 -26 0 -27 C15 -26 18 -12 9 0 Z",
    ];

    // From the last one to the nearest.
    static readonly Chamber[] s_back = [new(236, 22, 62, 104), new(196, 40, 84, 138), new(140, 60, 100, 156), new(78, 82, 110, 166)];
    static readonly Chamber s_head = new(8, 96, 104, 160);
    static readonly Chamber s_muzzle = new(8, 108, 66, 86);

    public static Action<SKCanvas> Paint { get; } = Once(static canvas =>
    {
        Sky(canvas, new(0x06, 0x08, 0x24), new(0x18, 0x1c, 0x54), new(0x5c, 0x48, 0x90), new(0xc0, 0x80, 0x98), new(0x60, 0x44, 0x78));
        Stars(canvas, 53, -20);
        TitleScenery.Moon(canvas, -264, -150, 22);
        MenuPlaces.At(canvas, -196, 10, 0.86f, StoneStair.Summit);
        var random = new Random(5);
        Hillside(canvas, random);
        Yard(canvas, random);
        foreach (var chamber in s_back) Back(canvas, random, chamber);
        Tail(canvas, random);
        Head(canvas, random);
        Smoke(canvas);
        Born(canvas);
        Workshop(canvas, random);
        DarkEdges(canvas, s_edge);
    });

    /// <summary>Half a ball, seen a little from above.</summary>
    readonly record struct Chamber(float X, float Foot, float Half, float High)
    {
        public SKPoint At(float turn, float rise)
        {
            var ((sin, cos), (up, far)) = (MathF.SinCos(turn), MathF.SinCos(rise));
            return new(X + Half * far * sin, Foot - High * up + Half * 0.16f * far * cos);
        }
    }

    /// <summary>The foot of the mountain. The stair to 雲嶺 begins there, and the kiln's back leans on it.</summary>
    static void Hillside(SKCanvas canvas, Random random)
    {
        FlatGlow(canvas, -100, 40, 560, 0.16f, new(0xd0, 0x88, 0xa8), 0.6f);
        CampScenery.Trees(canvas, random, 60, 44, 0.24f, new(0x50, 0x40, 0x80), -620, 620);
        CampScenery.Trees(canvas, random, 20, 60, 0.6f, new(0x2c, 0x2a, 0x60), -560, -290);
        CampScenery.Trees(canvas, random, 22, 10, 0.66f, new(0x28, 0x26, 0x5a), 190, 640);
        Shape(canvas, "M60 70 C140 20 200 -24 300 -34 C420 -46 520 -40 620 -60 V200 H60 Z M-620 -10 C-480 -30 -400 -90 -290 -64 C-250 -50 -230 30 -140 70 H-620 Z", new(0x58, 0x4c, 0x88), new(0x38, 0x2c, 0x58), 0);
        for (var step = 26; step >= 0; step--)
        {
            var near = MathF.Pow(0.93f, step);
            var (x, y, half) = (-262 + 12 * MathF.Sin(step * 0.24f) - 26 * (1 - near), -78 + 138 * near, 3 + 23 * near);
            Shape(canvas, Invariant($"M{x - half} {y} h{half * 2} v{6 * near} h{half * -2} Z"), new(0xd0, 0xac, 0xb8), new(0x50, 0x40, 0x70), 0.6f);
            if (step % 4 == 0) foreach (var side in new[] { -1, 1 }) canvas.Glow(x + side * (half + 4), y - 4, 3 + 6 * near, Palette.FlameHeart);
        }
    }

    static void Yard(SKCanvas canvas, Random random)
    {
        Shape(canvas, "M-620 56 C-300 50 -100 62 60 58 C200 54 300 48 620 56 V330 H-620 Z", new(0x70, 0x58, 0x78), new(0x24, 0x1a, 0x38), 0);
        FlatGlow(canvas, s_mouth.X, 130, 400, 0.28f, s_ember, 0.9f);
        Paving(canvas, random);
        FlatGlow(canvas, s_mouth.X, 122, 170, 0.3f, Palette.Flame, 0.7f);
        // What broke was trodden into the ground.
        for (var i = 0; i < 170; i++)
        {
            var (x, down) = (random.Next(-500, 420), MathF.Pow(random.NextSingle(), 1.3f));
            var (y, half) = (66 + down * 146, 1.4f + down * 6 * (0.4f + random.NextSingle()));
            var tone = Palette.Mix(new(0x4c, 0x3c, 0x60), i % 9 == 0 ? new(0x70, 0xa0, 0xb0) : new(0xe0, 0x90, 0x70), LightAt(x, y) * 0.8f + 0.1f);
            if (i % 4 == 0 && LightAt(x, y) < 0.3f) StoneStair.Fern(canvas, i, (x, y, 0.2f + down * 0.6f));
            else Shape(canvas, Invariant($"M{x - half} {y} l{half * 0.7f} {-half * 0.5f} l{half} {half * 0.1f} l{half * 0.3f} {half * 0.4f} l{-half * 1.1f} {half * 0.35f} Z"), tone, tone.Darker(0.4f), 0.5f);
        }
    }

    static float LightAt(float x, float y) => Math.Clamp(1.2f - new Vector2((x - s_mouth.X) / 260, (y - 120) / 100).Length(), 0, 1);

    /// <summary>Before the mouth. Farther off, the earth has taken the stones back.</summary>
    static void Paving(SKCanvas canvas, Random random)
    {
        var top = 100f;
        for (var row = 0; row < 8; row++)
        {
            var (high, wide) = (8 + row * 3f, 24 + row * 7f);
            for (var i = -9; i < 9; i++)
            {
                var x = s_mouth.X + (i + row % 2 * 0.5f) * wide;
                if (MathF.Abs(x + wide / 2 - s_mouth.X) > 110 + row * 22 - random.Next(90)) continue;

                var tone = Palette.Mix(new(0x58, 0x48, 0x70), new(0xf0, 0xa8, 0x84), LightAt(x, top) * 0.8f).Lighter(random.NextSingle() * 0.08f);
                var (left, right) = (random.Next(4), random.Next(4));
                Shape(canvas, Invariant($"M{x + 3 + left} {top + 1} L{x + wide - 3 - right} {top + 1 + right * 0.4f} Q{x + wide} {top + 2} {x + wide - 1} {top + high * 0.6f} Q{x + wide - 1} {top + high - 1} {x + wide - 4} {top + high - 1} L{x + 3} {top + high - 1 - left * 0.3f} Q{x} {top + high - 2} {x + 1} {top + high * 0.4f} Z"), tone, tone.Darker(0.22f), 1.2f);
            }

            top += high;
        }
    }

    /// <summary>Bricks, or tiles that hang down over the row under them: so it begins at the foot.</summary>
    static void Rows(SKCanvas canvas, Random random, Chamber chamber, float from, float to, bool isTile)
    {
        var high = isTile ? 0.125f : 0.085f;
        for (var (rise, row) = (from, 0); rise < to; rise += high, row++)
        {
            var tones = Enumerable.Range(0, Tones * 2).Select(static _ => new SKPathBuilder()).ToArray();
            var half = Math.Min((isTile ? 0.11f : 0.13f) / MathF.Max(0.1f, MathF.Cos(rise)), 0.8f);
            for (var turn = -1.6f + row % 2 * half; turn < 1.6f; turn += half * 2)
            {
                var (left, right, low) = (chamber.At(turn - half, rise + high), chamber.At(turn + half, rise + high), chamber.At(turn, rise - high * 0.6f));
                var (lowLeft, lowRight) = (chamber.At(turn - half, rise), chamber.At(turn + half, rise));
                // The moon stands at the upper left; bricks are lit by the fire under them.
                var light = isTile ? MathF.Sin(rise) * 0.6f - MathF.Sin(turn) * MathF.Cos(rise) * 0.5f + 0.2f : 1.14f - SKPoint.Distance(low, s_mouth) / 118;
                var isMossy = isTile && rise > 0.7f + random.NextSingle() * 0.9f;
                var piece = tones[Math.Clamp((int)((light + random.NextSingle() * 0.25f) * Tones), 0, Tones - 1) + (isMossy ? Tones : 0)];
                piece.MoveTo(left);
                piece.LineTo(lowLeft);
                if (isTile)
                {
                    piece.QuadTo(new(lowLeft.X, low.Y), low);
                    piece.QuadTo(new(lowRight.X, low.Y), lowRight);
                }
                else piece.LineTo(lowRight);
                piece.LineTo(right);
                piece.Close();
            }

            for (var i = 0; i < tones.Length; i++)
                using (tones[i])
                using (var pieces = tones[i].Detach())
                {
                    var (dark, lit) = !isTile ? (new SKColor(0x48, 0x38, 0x64), new SKColor(0xf0, 0xa0, 0x70)) : (new(0x2c, 0x24, 0x4c), i < Tones ? new(0x98, 0x90, 0xc8) : new(0x70, 0xa8, 0x78));
                    canvas.Fill(pieces, Palette.Mix(dark, lit, i % Tones / (Tones - 1f)));
                    canvas.Stroke(pieces, isTile ? 1.2f : 0.8f, isTile ? s_edge : new(0x3c, 0x1c, 0x34));
                }
        }
    }

    /// <summary>A chamber has a hole in its side, to feed it.</summary>
    static void Back(SKCanvas canvas, Random random, Chamber chamber)
    {
        Rows(canvas, random, chamber, 0.05f, 1.5f, isTile: true);
        var ((x, y), size) = ((chamber.At(0.86f, 0.3f).X, chamber.At(0.86f, 0.3f).Y), chamber.Half / 110);
        canvas.Glow(x, y, 40 * size, s_ember, 0.9f);
        Shape(canvas, Invariant($"M{x - 8 * size} {y + 9 * size} v{-12 * size} q{8 * size} {-13 * size} {16 * size} 0 v{12 * size} Z"), Palette.Flame, Palette.FlameHeart, 2.4f);
        for (var i = 0; i < 9; i++)
        {
            var tuft = chamber.At(random.NextSingle() * 1.4f - 0.4f, 1.14f + random.NextSingle() * 0.36f);
            StoneStair.Fern(canvas, i, (tuft.X, tuft.Y, size * (0.24f + random.NextSingle() * 0.2f)));
        }
    }

    static void Head(SKCanvas canvas, Random random)
    {
        Ear(canvas, -54, -36, -20);
        Ear(canvas, 76, -34, 30);
        Rows(canvas, random, s_head, 0.02f, 0.9f, isTile: false);
        Rows(canvas, random, s_head, 0.86f, 1.5f, isTile: true);
        Rope(canvas);
        foreach (var x in new[] { -45f, 61 }) Eye(canvas, x, 8);
        Rows(canvas, random, s_muzzle, 0.02f, 1.5f, isTile: false);
        Mouth(canvas, random);
        foreach (var x in new[] { -12f, 28 })
        {
            Shape(canvas, Invariant($"M{x - 8} 37 C{x - 7} 29 {x + 7} 29 {x + 8} 37 C{x + 5} 42 {x - 5} 42 {x - 8} 37 Z"), new(0x2c, 0x10, 0x1c), new(0x90, 0x34, 0x24), 2);
            canvas.Glow(x, 36, 14, s_ember, 0.6f);
        }

        foreach (var side in new[] { -1, 1 }) Paw(canvas, s_head.X + side * 92, 122, side);
    }

    /// <summary>A wall that keeps the wind from its mouth.</summary>
    static void Paw(SKCanvas canvas, float x, float y, int side) => MenuPlaces.At(canvas, x, y, 1, paw =>
    {
        FlatGlow(paw, 0, 6, 70, 0.22f, s_edge, 0.9f);
        paw.Scale(-side, 1);
        foreach (var (toe, low) in new[] { (-24f, 0f), (24, 0), (0, 5) })
        {
            using var clay = SKPath.ParseSvgPathData(Invariant($"M{toe - 20} {low + 2} C{toe - 24} {low - 24} {toe - 12} {low - 34} {toe} {low - 34} C{toe + 12} {low - 34} {toe + 24} {low - 24} {toe + 20} {low + 2} C{toe + 8} {low + 8} {toe - 8} {low + 8} {toe - 20} {low + 2} Z"));
            paw.Fill(clay, Brush.Across(clay.Bounds, new(0x60, 0x48, 0x70), new(0xa0, 0x6c, 0x70), new(0xf0, 0xa0, 0x70)));
            paw.Stroke(clay, 1.8f, s_edge);
            Line(paw, Invariant($"M{toe - 8} {low - 28} l3 9 l-4 6 M{toe + 6} {low - 6} l4 5"), 0.9f, s_edge.WithAlpha(150));
        }
    });

    /// <summary>A vent with a cowl of tile.</summary>
    static void Ear(SKCanvas canvas, float x, float y, float turn)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(turn);
        Shape(canvas, "M-23 10 C-30 -16 -24 -38 -6 -48 C14 -44 26 -18 23 10 Z", new(0x88, 0x80, 0xb8), new(0x38, 0x30, 0x5c), 2.2f);
        Line(canvas, "M-23 -12 q5 5 9 -1 M-18 -28 q5 5 9 -1 M21 -12 q-4 4 -8 -1 M14 -28 q-3 4 -7 -1", 1.2f, s_edge);
        Shape(canvas, "M-12 8 C-16 -12 -12 -26 -4 -32 C8 -26 14 -10 12 8 Z", new(0x24, 0x14, 0x30), new(0xa0, 0x48, 0x38), 1.6f);
        canvas.Restore();
    }

    /// <summary>A spy hole that is shut, under its lintel.</summary>
    static void Eye(SKCanvas canvas, float x, float y)
    {
        Shape(canvas, Invariant($"M{x - 21} {y} C{x - 18} {y - 20} {x + 18} {y - 20} {x + 21} {y} C{x + 12} {y + 9} {x - 12} {y + 9} {x - 21} {y} Z"), new(0x90, 0x68, 0x74), new(0xc8, 0x88, 0x78), 1.4f);
        Line(canvas, Invariant($"M{x - 21} {y} C{x - 12} {y + 10} {x + 12} {y + 10} {x + 21} {y}"), 3.4f, s_edge);
    }

    /// <summary>Straw, with strips of paper: whoever feeds it is polite to it.</summary>
    static void Rope(SKCanvas canvas)
    {
        SKPoint At(float turn) => s_head.At(turn, 0.84f);
        var way = "M" + string.Join(" L", Enumerable.Range(-15, 31).Select(i => Invariant($"{At(i * 0.1f).X} {At(i * 0.1f).Y}")));
        Line(canvas, way, 13, s_edge);
        Line(canvas, way, 10, new(0xe0, 0xb8, 0x78));
        Line(canvas, string.Concat(Enumerable.Range(-20, 41).Select(i => Invariant($"M{At(i * 0.074f).X - 3} {At(i * 0.074f).Y - 5} q5 3 5 10 "))), 1.3f, new(0x80, 0x50, 0x40));
        foreach (var turn in new[] { -1.3f, 0, 1.3f })
        {
            var (x, y) = (At(turn).X, At(turn).Y + 4);
            Shape(canvas, Invariant($"M{x - 6} {y} h8 v7 h4 v7 h-4 v7 h4 v8 h-8 v-7 h-4 v-7 h4 v-7 h-4 Z"), SKColors.White, new(0xe0, 0xc0, 0xc8), 1.2f);
        }
    }

    static void Mouth(SKCanvas canvas, Random random)
    {
        const string mouth = "M-42 16 V-16 C-42 -50 42 -50 42 -16 V16 Z";
        MenuPlaces.At(canvas, s_mouth.X, s_mouth.Y + 10, 1, fire =>
        {
            for (var i = 0; i < 13; i++)
            {
                var (sin, cos) = MathF.SinCos(MathF.PI * i / 12);
                fire.Save();
                fire.Translate(-cos * 47, -14 - sin * 33);
                fire.RotateDegrees(-90 + 15 * i);
                Shape(fire, "M-7 -8 H7 L5.4 8 H-5.4 Z", new SKColor(0xd8, 0x90, 0x70).Darker(random.NextSingle() * 0.2f), new(0xa0, 0x50, 0x44), 1.4f);
                fire.Restore();
            }

            using var opening = SKPath.ParseSvgPathData(mouth);
            fire.Fill(opening, SKShader.CreateRadialGradient(new(0, 2), 56, [Palette.FlameHeart, Palette.Flame, Palette.FlameEdge, new(0x78, 0x20, 0x20)], [0, 0.4f, 0.75f, 1], SKShaderTileMode.Clamp));
            fire.Save();
            fire.ClipPath(opening, antialias: true);
            foreach (var (x, size) in new[] { (-30f, 0.6f), (28, 0.7f), (-16, 0.74f), (14, 0.6f) }) MenuPlaces.At(fire, x, 14, size, static flame => CampScenery.Flame(flame, 0, 0, 1, [Palette.Flame, Palette.FlameHeart]));
            // It was asked for one lantern each. Nobody has asked for this one.
            Hot(fire, 1, 0, 12, 0.46f, static hot => StoneStair.Lantern(hot, (0, 0, 1)));
            fire.Restore();
            fire.Stroke(opening, 2.4f, new(0x50, 0x14, 0x1c));
            Shape(fire, "M-54 14 H54 L60 24 H-60 Z", new(0xf0, 0xb0, 0x88), new(0x80, 0x48, 0x50), 1.6f);
            fire.Glow(0, -6, 120, s_ember, 0.5f);
        });
    }

    /// <summary>Its breath, slow and even.</summary>
    static void Smoke(SKCanvas canvas)
    {
        foreach (var way in new[] { "M-12 32 C-26 8 -2 -12 -16 -42 C-30 -72 -44 -86 -30 -118 C-16 -148 -58 -168 -66 -142 C-70 -126 -50 -122 -48 -136", "M28 32 C44 6 22 -16 34 -48 C46 -80 56 -98 44 -130 C34 -162 76 -180 84 -154 C88 -138 68 -134 66 -148" })
        {
            using var path = SKPath.ParseSvgPathData(way);
            using var measure = new SKPathMeasure(path);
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
        using var way = SKPath.ParseSvgPathData("M286 42 C346 40 388 78 358 116 C330 146 250 154 176 138");
        using var measure = new SKPathMeasure(way);
        for (var along = 0f; along < measure.Length;)
        {
            var (place, thick) = (measure.GetPosition(along), 1 - along / measure.Length);
            var radius = 5 + (place.Y - 40) * 0.034f;
            FlatGlow(canvas, place.X, place.Y + 2, 20, 0.4f, s_edge, 0.8f);
            for (var level = 0; level < 1 + thick * 6; level++)
                Log(canvas, random, place.X + level % 2 * radius, place.Y - radius - level * radius * 1.74f, radius * (0.86f + random.NextSingle() * 0.18f));
            along += radius * 1.9f;
        }
    }

    static void Log(SKCanvas canvas, Random random, float x, float y, float radius)
    {
        using var end = Brush.Circle(x, y, radius);
        var tone = new SKColor(0xf0, 0xb8, 0x88).Darker(random.NextSingle() * 0.4f);
        canvas.Fill(end, Brush.Down(end.Bounds, tone, tone.Darker(0.35f)));
        canvas.Stroke(end, 1.8f, new(0x3c, 0x20, 0x30));
        Line(canvas, Invariant($"M{x - radius * 0.5f} {y} a{radius * 0.5f} {radius * 0.5f} 0 1 0 {radius} 0 a{radius * 0.5f} {radius * 0.5f} 0 1 0 {-radius} 0 M{x} {y} l{radius * 0.7f} {radius * 0.3f}"), 0.8f, new(0x80, 0x4c, 0x44, 0xb0));
    }

    /// <summary>Fresh from the fire, things glow by themselves.</summary>
    static void Hot(SKCanvas canvas, float heat, float x, float y, float size, Action<SKCanvas> paint) => MenuPlaces.At(canvas, x, y, size, hot =>
    {
        using var filter = SKColorFilter.CreateLighting(SKColors.White, new((byte)(160 * heat), (byte)(60 * heat), 0));
        using var layer = new SKPaint { ColorFilter = filter };
        hot.SaveLayer(new SKRect(-152, -230, 152, 60), layer);
        paint(hot);
        hot.Restore();
    });

    /// <summary>Ten lanterns are on their way to the stair, and the eleventh is still in the fire.</summary>
    static void Born(SKCanvas canvas)
    {
        for (var i = 9; i >= 0; i--)
        {
            var way = 1 - MathF.Pow(0.82f, i);
            var (x, y, size) = (-88 - 204 * way, 146 - 96 * way, 0.64f - 0.55f * way);
            if (i < 5) Hot(canvas, 0.6f - i * 0.12f, x, y, size, static hot => StoneStair.Lantern(hot, (0, 0, 1)));
            else StoneStair.Lantern(canvas, (x, y, size));
        }
    }

    static void Workshop(SKCanvas canvas, Random random)
    {
        Shelf(canvas, random);
        foreach (var (x, y, heat) in new[] { (176f, 118f, 0.3f), (152, 124, 0.5f), (196, 130, 0.2f), (130, 134, 0.9f), (166, 140, 0.6f) })
        {
            FlatGlow(canvas, x, y, 30, 0.3f, s_ember, heat);
            Hot(canvas, heat, x, y, 0.74f, hot => Pot(hot, random, 0, 0, 1));
        }

        Wheel(canvas);
        foreach (var (x, y, size) in new[] { (352f, 172f, 1f), (306, 184, 1.1f), (374, 200, 1.25f) }) MenuPlaces.At(canvas, x, y, size, Sack);
        MenuPlaces.At(canvas, 186, 176, 1, Tea);
        MenuPlaces.At(canvas, 142, -90, 0.9f, Cat);
    }

    /// <summary>What has been turned and not yet baked, or baked and not yet fetched.</summary>
    static void Shelf(SKCanvas canvas, Random random)
    {
        Shape(canvas, "M-500 -30 H-308 V176 H-500 Z", new(0x40, 0x2c, 0x48), new(0x28, 0x1c, 0x38), 0);
        for (var board = 0; board < 4; board++)
        {
            var y = 16 + board * 50f;
            for (var x = -486f + random.Next(8); x < -318; x += 30 + random.Next(8))
                Pot(canvas, random, x, y, 0.94f);

            Shape(canvas, Invariant($"M-500 {y} H-302 V{y + 7} H-500 Z"), s_wood.Lighter(0.16f), s_wood.Darker(0.5f), 1.6f);
        }

        Shape(canvas, "M-314 -44 H-304 V190 H-314 Z M-500 -48 H-292 V-38 H-500 Z", s_wood, s_wood.Darker(0.6f), 1.8f);
        CampScenery.Lantern(canvas, -298, -38, 0.7f);
    }

    static void Pot(SKCanvas canvas, Random random, float x, float y, float size)
    {
        var glaze = s_glazes[random.Next(s_glazes.Length)];
        MenuPlaces.At(canvas, x, y, size, pot =>
        {
            Shape(pot, s_pots[random.Next(s_pots.Length)], glaze.Lighter(0.16f), glaze.Darker(0.5f), 1.6f);
            Line(pot, "M5 -20 q3 5 1 11", 1.8f, SKColors.White.WithAlpha(120));
        });
    }

    static void Wheel(SKCanvas canvas) => MenuPlaces.At(canvas, -226, 190, 1, static wheel =>
    {
        FlatGlow(wheel, 0, 14, 90, 0.25f, s_edge, 0.9f);
        Shape(wheel, "M-12 -10 H12 V20 H-12 Z", s_wood, s_wood.Darker(0.6f), 2);
        Shape(wheel, "M-46 -14 a46 12 0 1 0 92 0 v-7 a46 12 0 1 0 -92 0 Z", s_wood.Lighter(0.2f), s_wood.Darker(0.5f), 2);
        Line(wheel, "M-46 -20 a46 12 0 1 0 92 0 M-30 -20 a30 7 0 1 0 60 0", 1.4f, s_edge.WithAlpha(170));
        Shape(wheel, "M-14 -20 C-30 -34 -28 -50 -22 -60 H22 C28 -50 30 -34 14 -20 C8 -17 -8 -17 -14 -20 Z", new(0xd0, 0xa0, 0x90), new(0x68, 0x44, 0x50), 2);
        Shape(wheel, "M-23 -60 a23 6 0 1 0 46 0 a23 6 0 1 0 -46 0 Z", new(0x68, 0x40, 0x48), new(0xb0, 0x80, 0x78), 1.6f);
        Line(wheel, "M-22 -46 q22 8 44 0 M-22 -36 q20 8 42 0 M16 -54 q6 12 0 26", 1.2f, new(0xff, 0xe0, 0xd0, 0x90));
    });

    /// <summary>Of charcoal.</summary>
    static void Sack(SKCanvas canvas)
    {
        FlatGlow(canvas, 0, 4, 44, 0.3f, s_edge, 0.9f);
        Shape(canvas, "M-24 4 C-32 -18 -28 -40 -18 -52 C-8 -46 8 -46 18 -52 C28 -40 32 -18 24 4 C10 9 -10 9 -24 4 Z", new(0xc8, 0xa0, 0x78), new(0x58, 0x40, 0x50), 2);
        Line(canvas, "M-26 -14 q26 9 52 0 M-25 -32 q25 8 50 0", 2, new(0x70, 0x4c, 0x4c));
        foreach (var (x, y) in new[] { (-9f, -54f), (8, -55), (0, -60), (-2, -51), (12, -50), (-13, -49) })
            Shape(canvas, Invariant($"M{x - 6} {y + 4} L{x - 5} {y - 4} L{x + 1} {y - 6} L{x + 6} {y - 2} L{x + 5} {y + 4} Z"), new(0x60, 0x58, 0x78), new(0x1c, 0x16, 0x2c), 1);
    }

    /// <summary>Somebody was here first, and has made it for all.</summary>
    static void Tea(SKCanvas canvas)
    {
        Shape(canvas, "M-50 -6 V4 C-40 18 40 18 50 4 V-6 C40 -18 -40 -18 -50 -6 Z", new(0x98, 0x84, 0xa0), new(0x40, 0x34, 0x54), 1.8f);
        Line(canvas, "M-32 -30 C-32 -56 8 -56 8 -30", 2.6f, s_edge);
        Shape(canvas, "M6 -20 L24 -32 L26 -27 L10 -10 Z M-34 -8 C-44 -34 20 -34 10 -8 C2 -3 -26 -3 -34 -8 Z", new(0x70, 0x68, 0x88), new(0x24, 0x1e, 0x38), 1.8f);
        foreach (var x in new[] { 22f, 36 }) Shape(canvas, Invariant($"M{x - 6} -12 H{x + 6} L{x + 4} 0 H{x - 4} Z"), new(0xe0, 0xd0, 0xc8), new(0x70, 0x80, 0xa0), 1.2f);
        Line(canvas, "M26 -34 c6 -8 -4 -12 2 -22 M-12 -34 c-6 -8 4 -12 -2 -22", 3, new(0xff, 0xec, 0xdc, 0x70), 1.6f);
    }

    /// <summary>It knows where it is warm.</summary>
    static void Cat(SKCanvas canvas)
    {
        SKColor fur = new(0xf0, 0xb0, 0x70);
        Shape(canvas, "M-20 2 C-24 -12 -8 -18 4 -16 C18 -14 24 -4 20 3 C8 7 -10 7 -20 2 Z", fur, fur.Darker(0.5f), 1.6f);
        Shape(canvas, "M-22 0 C-25 -8 -20 -13 -17 -13 L-17 -18 L-12 -14 L-7 -18 L-6 -11 C-3 -6 -6 2 -13 3 C-18 3 -21 2 -22 0 Z", fur.Lighter(0.2f), fur.Darker(0.3f), 1.4f);
        Line(canvas, "M-18 -6 q2 2 4 0 M-11 -6 q2 2 4 0 M4 -15 q3 5 0 9 M11 -12 q3 4 0 8", 1.2f, new(0x60, 0x30, 0x30));
        Line(canvas, "M18 2 C10 9 -4 8 -8 4", 3.4f, fur.Darker(0.25f));
    }
}
