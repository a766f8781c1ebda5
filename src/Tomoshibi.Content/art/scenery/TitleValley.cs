/*
 * Paints a valley by night in four layers, sky, mountains, town and ridge, which All gives as
 * pictures of their own and Still paints over one another into one. Two fixed points tie them
 * together: moon, peak, doors and the lights of the way hang on s_summit, while glow, lit grass,
 * lantern and dusk hang on s_fire. Ridge lays its grass in bands between the figures and passes
 * one Random from trees to grass to fireflies, so a call added or moved there changes the random
 * shapes after it.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The title's first living picture: from the last ridge the company sees, for the first time, how far it is to the gate.</summary>
static class TitleValley
{
    const float Width = TitleScenery.Width;
    const float Height = TitleScenery.Height;

    static readonly SKPoint s_summit = new(1094, 216);
    static readonly SKPoint s_fire = new(707, 574);
    /// <summary>
    /// The same colour as the dark in TitleScenery.Dusk, so grass that fades towards it agrees with
    /// the dusk laid over it.
    /// </summary>
    static readonly SKColor s_edge = new(0x0c, 0x0c, 0x26);
    /// <summary>
    /// Grass relies on this order: 0 to 2 are the unlit shades, 3 is faintly lit, and 4 is for
    /// blades close to the fire.
    /// </summary>
    static readonly SKColor[] s_grass = [new(0x1c, 0x24, 0x4c), new(0x2c, 0x3a, 0x64), new(0x44, 0x54, 0x80), new(0xa0, 0x78, 0x78), new(0xf0, 0xb0, 0x60)];

    // From far to near.
    static readonly (Character Who, float X, float Y, float Size, float Lean, bool LooksRight, Expression? Face)[] s_company =
    [
        (Cast.Mio, 528, 750, 1.76f, 2, true, null),
        (Cast.Gen, 418, 758, 1.9f, 0, true, null),
        (Cast.Shifu, 286, 768, 1.36f, 7, true, Expression.Surprised),
        // She who carries the fire looks back at them.
        (Cast.Akari, 672, 776, 1.94f, -4, false, Expression.Smile),
    ];

    public static IEnumerable<Picture> All =>
        [TitleScenery.Layer("TitleSky", Sky), TitleScenery.Layer("TitleMountains", Mountains), TitleScenery.Layer("TitleTown", Town), TitleScenery.Layer("TitleRidge", Ridge)];

    /// <summary>In one piece, for when nothing can move.</summary>
    public static Picture Still => new("TitleStill", Width, Height, 0, static (canvas, _) =>
    {
        foreach (var paint in new[] { Sky, Mountains, Town, Ridge })
        {
            // Dusk falls on one layer only.
            canvas.SaveLayer(null);
            // Dusk darkens whatever is opaque beneath it. Painted straight onto the shared canvas,
            // it would find the sky there and darken the whole picture.
            paint(canvas);
            canvas.Restore();
        }
    }) { Scale = 1 };

    static void Sky(SKCanvas canvas)
    {
        using var all = Brush.Box(new(0, 0, Width, Height), 0);
        // The last stop lies at 0.7, that is at y = 504; below it the last colour simply goes on,
        // down where the nearer layers stand.
        canvas.Fill(all, SKShader.CreateLinearGradient(
            default, new(0, Height),
            [new(0x07, 0x0b, 0x22), new(0x10, 0x1a, 0x46), new(0x30, 0x38, 0x80), new(0x88, 0x64, 0xa4), new(0xe8, 0x9c, 0x9c)],
            [0, 0.28f, 0.44f, 0.57f, 0.7f], SKShaderTileMode.Clamp));
        TitleScenery.Veil(canvas, new(0.004f, 0.009f), 5, new(0x8a, 0x9c, 0xff), 0.5f);
        TitleScenery.Stars(canvas);
        Moon(canvas, s_summit.X, 172, 70);
    }

    static void Mountains(SKCanvas canvas)
    {
        Landscapes.Range(canvas, 500, 92, 21, new(0x50, 0x50, 0x98), new(0xb8, 0x84, 0xb0), snow: 0.6f);
        Mountain.Ridged(canvas, new(7), s_summit, 330, 520, new(0x38, 0x3a, 0x80), new(0x88, 0x68, 0xa8), snow: 0.34f);
        canvas.At(s_summit.X, s_summit.Y + 8, 0.24f, CloudRidge.Doors);
        foreach (var (x, y, half) in new[] { (1000f, 396f, 150f), (1160, 350, 130), (1190, 440, 230) }) FlatGlow(canvas, x, y, half, 0.16f, new(0xd8, 0xa0, 0xc8), 0.4f);
        TitleScenery.Mist(canvas, 500, 60, new(0xd8, 0x98, 0xb8), 0.6f);
        var random = new Random(3);
        // Each row stands lower, larger and darker than the one before, and its mist veils its
        // feet before the next row is set in front. The shared Random keeps the rows from being
        // alike.
        foreach (var (low, size, color) in new[] { (520f, 0.2f, new SKColor(0x78, 0x58, 0x94)), (546, 0.28f, new(0x58, 0x48, 0x88)), (576, 0.36f, new(0x40, 0x38, 0x74)) })
        {
            Foliage.Firs(canvas, random, 130, low, size, color);
            TitleScenery.Mist(canvas, low + 8, 26, new(0xc0, 0x88, 0xb0), 0.34f);
        }

        // Last, so that neither firs nor mist cover the lights.
        Way(canvas);
    }

    /// <summary>From the gate down to the town.</summary>
    static void Way(SKCanvas canvas)
    {
        // It starts where the doors stand, and its bends grow wider on the way down, which makes
        // the lower ones look nearer.
        using var way = Brush.Path(
            $"M{s_summit.X} {s_summit.Y + 8} c12 10 20 18 4 26 c-20 8 -32 16 -8 28 c30 10 36 20 4 32 c-40 12 -44 22 -6 34 c50 18 56 34 4 56 c-60 24 -66 36 -12 54 c56 20 40 48 -60 52 c-60 4 -100 20 -90 50");
        using var measure = new SKPathMeasure(way);
        for (var i = 0; i < 76; i++)
        {
            var near = i / 75f;
            // The power crowds the lights near the gate, where the way is farthest off: halfway
            // through the count, only 0.38 of the length is behind them. Dividing by 75 puts the
            // last of the 76 right at the end.
            var place = measure.GetPosition(measure.Length * MathF.Pow(near, 1.4f));
            canvas.Glow(place.X, place.Y, 5 + near * 13, Palette.Flame, 0.9f);
            using var light = Brush.Circle(place.X, place.Y, 0.9f + near * 1.9f);
            canvas.Fill(light, Palette.FlameHeart);
        }
    }

    static void Town(SKCanvas canvas)
    {
        canvas.Glow(880, 600, 420, new(0xff, 0x9c, 0x4a), 0.5f);
        canvas.At(790, 622, 1.4f, static town => LanternTown.Paint(town));
    }

    static void Ridge(SKCanvas canvas)
    {
        var random = new Random(8);
        foreach (var (x, foot, tall) in new[] { (176f, 640f, 250f), (1236, 690, 230), (62, 660, 420), (1344, 700, 400), (-10, 690, 560) }) Foliage.Fir(canvas, random, x, foot, tall);
        // 141 points, 10 apart, reach from 0 to 1400, the full width. Grass and ground both follow
        // Crest, so they stay together when it changes.
        Shape(canvas, "M0 720 L" + string.Join(" L", Enumerable.Range(0, 141).Select(static i => $"{i * 10} {Crest(i * 10)}")) + " V720 Z", new(0x40, 0x44, 0x74), new(0x10, 0x16, 0x36), 0);
        FlatGlow(canvas, s_fire.X, 700, 420, 0.24f, Palette.Flame, 0.7f);
        using var path = Brush.Path("M806 676 C850 690 780 696 540 724 H880 C920 700 890 690 830 676 Z");
        canvas.Fill(path, Brush.Down(path.Bounds, new(0xf0, 0xb0, 0x90), new(0x8c, 0x68, 0x80)));
        // The first band goes behind the lantern and the figure on the path, the next in front of
        // them, and the one from 100 on before the company, whose feet it can hide. Later bands
        // lie lower and have larger blades.
        Grass(canvas, random, path, 0, 40);
        Wayside.StoneLantern(canvas, (962, 716, 0.86f));
        // 拳 greets the mountain.
        FromBehind.Draw(canvas, Cast.Ken, 808, 696, 0.84f, TitleScenery.Lanterns, Reach.Up, Reach.Up);
        Grass(canvas, random, path, 40, 80);
        for (var i = 0; i < 40; i++) Wayside.Firefly(canvas, random.Next(1400), 590 + random.Next(120), 0.8f + random.NextSingle());
        canvas.Glow(s_fire.X, s_fire.Y, 260, Palette.Flame, 0.6f);
        Luggage(canvas, 250, 748);
        foreach (var (who, x, y, size, lean, looksRight, face) in s_company) TitleScenery.Companion(canvas, who, x, y, size, lean, looksRight, face);
        canvas.At(s_fire.X, s_fire.Y, 1.2f, TitleScenery.Fire);
        Grass(canvas, random, path, 100, 150);
        TitleScenery.Dusk(canvas, s_fire.X);
    }

    static void Luggage(SKCanvas canvas, float x, float y)
    {
        SKRect whole = new(x - 140, y - 280, x + 140, y + 20);
        // Modulate multiplies with what is there. On a layer of its own it tints only the luggage,
        // and the empty pixels around it stay clear; without one, the ridge behind would get a
        // coloured box.
        canvas.SaveLayer(whole, null);
        canvas.At(x, y, 1.1f, Household.Luggage);
        using (var night = new SKPaint { BlendMode = SKBlendMode.Modulate, Shader = Brush.Across(whole, new(0x58, 0x50, 0x98), new(0x90, 0x78, 0xa8), new(0xff, 0xd0, 0xb0)) }) canvas.DrawRect(whole, night);
        canvas.Restore();
    }

    /// <summary>
    /// Smaller values are higher. The crest peaks near x = 260, at about 612, and sinks to about
    /// 690 just before 1045; from there on the long wave swings by 24 instead of 40. The second
    /// wave adds a ripple of 3.
    /// </summary>
    static float Crest(float x) => 650 - 40 * MathF.Cos((x - 260) / 250) * (x < 1045 ? 1 : 0.6f) + 3 * MathF.Sin(x / 37);

    /// <summary>The town shines on what grows along the crest, the fire on all around it.</summary>
    static void Grass(SKCanvas canvas, Random random, SKPath path, float from, float to)
    {
        // Rows lie 5 apart at first and farther the lower they are. Each is filled before the next
        // begins, so nearer blades cover farther ones.
        for (var down = from; down < to; down += 5 + down * 0.07f)
        {
            // One path for each shade, so a row takes five fills however many blades it has.
            var blades = s_grass.Select(static _ => new SKPathBuilder()).ToArray();
            for (var x = 0f; x < Width; x += (2 + random.Next(4)) * (1 + down * 0.012f))
            {
                var (y, size) = (Crest(x) + down + random.Next(5), 0.9f + down * 0.012f);
                if (path.Contains(x, y)) continue;

                // 1 at the fire, 0 on an ellipse that reaches 330 sideways and 110 up or down, and
                // negative beyond it.
                var light = 1 - new Vector2((x - s_fire.X) / 330, (y - 700) / 110).Length();
                var (tall, lean) = ((9 + random.Next(15)) * size, (random.Next(14) - 4) * size);
                // The random threshold lies between 0.3 and 0.7, which frays the edge of the
                // bright patch: at a light of 0.5, about half of the blades get the brightest
                // shade. The row right on the crest, with down at 0, is never darker than shade 3.
                var blade = blades[light > 0.3f + random.NextSingle() * 0.4f ? 4 : light > 0 || down < 4 ? 3 : random.Next(3)];
                blade.MoveTo(x - size * 1.1f, y + 3);
                blade.LineTo(x + lean, y - tall);
                blade.LineTo(x + size * 1.1f, y + 3);
            }

            foreach (var (builder, color) in blades.Zip(s_grass))
                using (builder)
                using (var grass = builder.Detach())
                    canvas.Fill(grass, Palette.Mix(color, s_edge, Math.Clamp(down / 260, 0, 0.5f)));
        }
    }
}
