using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The night of the lanterns: stalls along the river, the dance round the drum, and the fires that lead the guests home.</summary>
static class Festival
{
    static readonly SKColor s_red = new(0xff, 0x6c, 0x80);
    static readonly SKColor s_blue = new(0x74, 0xc4, 0xff);
    static readonly SKColor s_violet = new(0xc8, 0x90, 0xff);

    /// <summary>Lanterns come down the river, between all that can be bought.</summary>
    public static void River(SKCanvas canvas)
    {
        Sky(canvas, new(0x0a, 0x0a, 0x2a), new(0x22, 0x1e, 0x5c), new(0x74, 0x44, 0x80), new(0xe0, 0x90, 0x70));
        Stars(canvas, 9, 0);
        Firework(canvas, -224, -136, 46, s_violet);
        Firework(canvas, -66, -84, 46, Palette.Flame);
        Firework(canvas, 34, -136, 40, s_blue);
        Firework(canvas, 150, -98, 62, s_red);
        Ground(canvas, -6, 14, 4, new(0x40, 0x30, 0x6c), new(0x2c, 0x20, 0x4c));
        var random = new Random(4);
        for (var row = 0; row < 2; row++)
            for (var x = -600f; x < 600; x += 21) FarTown.House(canvas, random, x + random.Next(8), row * 11 - random.Next(6), 0.6f + row * 0.12f);
        canvas.At(-112, 14, 0.52f, static town => FarTown.Tower(town, 0, 0));
        Ground(canvas, 14, 2, 2, new(0x5c, 0x3c, 0x64), new(0x20, 0x16, 0x38));
        Water(canvas);
        Bridge(canvas);
        for (var i = 0; i < 6; i++)
        {
            foreach (var side in new[] { -1, 1 })
            {
                var (x, y, size) = Along(0.32f + i * 0.12f, side * 1.9f);
                Stand(canvas, x, y, size, i + side + 1);
                for (var guest = 0; guest < 3; guest++)
                {
                    var (guestX, guestY, guestSize) = Along(0.35f + i * 0.12f + guest * 0.02f, side * (1.2f + random.NextSingle() * 0.9f));
                    Guest(canvas, guestX, guestY, guestSize, random.Next(15));
                }
            }
        }

        for (var i = 0; i < 26; i++)
        {
            var (x, y, size) = Along(0.2f + 0.8f * i / 26, Spread(i) * 1.5f);
            Afloat(canvas, x, y, size);
        }
    }

    /// <summary>A place on the river, whose edges are −1 and 1, or on the banks beyond them; and how large things are there.</summary>
    static (float X, float Y, float Size) Along(float near, float side)
    {
        var down = 4 + near * near * 230;
        return (side * (5 + down * 0.86f) + 22 * MathF.Sin(near * 5), 14 + down, 0.02f + down * 0.0032f);
    }

    static void Water(SKCanvas canvas)
    {
        using var path = new SKPathBuilder();
        for (var i = 0; i <= 48; i++)
        {
            var (x, y, _) = i <= 24 ? Along(i / 20f, -1) : Along((48 - i) / 20f, 1);
            if (i == 0) path.MoveTo(x, y);
            else path.LineTo(x, y);
        }

        path.Close();
        using var water = path.Detach();
        canvas.Fill(water, Brush.Down(new(0, 14, 0, 220), new(0xe0, 0x90, 0x84), new(0x54, 0x4c, 0x98), new(0x1c, 0x24, 0x60)));
        canvas.Stroke(water, 2, new(0xff, 0xc8, 0x90, 0x70), 1);
        var random = new Random(16);
        for (var i = 0; i < 260; i++)
        {
            var side = random.NextSingle() * 1.8f - 0.9f;
            var (x, y, size) = Along(0.1f + random.NextSingle() * 0.95f, side);
            // The stalls' light reaches far out from both banks.
            Line(canvas, $"M{x} {y} h{size * (10 + random.Next(40))}", 0.4f + size * 2,
                Palette.Mix(new(0x98, 0xa8, 0xf0), Palette.Flame, MathF.Abs(side)).WithAlpha((byte)random.Next(40, 130)));
        }
    }

    /// <summary>Gives each number a place from −0.5 to 0.5 that isn't near the one of the number before.</summary>
    static float Spread(int number) => number * 0.618f % 1 - 0.5f;

    static void Afloat(SKCanvas canvas, float x, float y, float size) => canvas.At(x, y, size, static lantern =>
    {
        lantern.Translate(-32, -61);
        lantern.Glow(32, 66, 80, Palette.Flame, 0.3f);
        TitleHarbour.WaterLantern(lantern, default);
    });

    static void Bridge(SKCanvas canvas)
    {
        var (red, deep) = (new SKColor(0xd0, 0x4c, 0x40), new SKColor(0x60, 0x20, 0x34));
        Shape(canvas, "M-46 34 C-24 14 38 14 60 34 L54 36 C34 22 -20 22 -40 36 Z", red, deep, 0.6f);
        Line(canvas, "M-46 27 C-24 7 38 7 60 27", 1.4f, red);
        for (var i = 0; i < 7; i++)
        {
            var x = -42 + i * 16.4f;
            var y = 32 - 15 * MathF.Sin(MathF.PI * (i + 0.3f) / 6.6f);
            Line(canvas, $"M{x} {y} v-9", 1.6f, red);
            canvas.Glow(x, y - 11, 10, Palette.Flame);
            canvas.Glow(x, y - 11, 3, Palette.FlameHeart);
        }
    }

    /// <summary>A stall with lanterns under the edge of its roof.</summary>
    public static void Stand(SKCanvas canvas, float x, float y, float size, int number) => canvas.At(x, y, size, stand =>
    {
        stand.Glow(0, 0, 160, Palette.Flame, 0.4f);
        stand.Translate(0, -132);
        Market.Stall(stand, new(number), 0, Market.Cloths[number % Market.Cloths.Length]);
        foreach (var lantern in new[] { -118f, 0, 118 }) Wayside.Lantern(stand, lantern, -44, 0.8f);
    });

    /// <summary>Somebody in a summer robe, seen from behind.</summary>
    public static void Guest(SKCanvas canvas, float x, float y, float size, int number, bool dances = false)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size);
        Shade(canvas, 0, -1, 30, new(0x14, 0x0c, 0x24));
        if (dances) canvas.RotateDegrees(number % 2 * 12 - 6);
        FestivalGuests.Draw(canvas, number, dances);
        canvas.Restore();
    }

    /// <summary>Its sparks begin to fall, and are whiter the younger they are.</summary>
    public static void Firework(SKCanvas canvas, float x, float y, float radius, SKColor color)
    {
        canvas.Glow(x, y, radius * 2.2f, color, 0.45f);
        using var trails = new SKPathBuilder();
        using var sparks = new SKPathBuilder();
        for (var i = 0; i < 90; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var reach = radius * MathF.Sqrt((i + 12) / 102f);
            var (endX, endY) = (x + cos * reach, y + sin * reach + reach * reach / radius * 0.14f);
            trails.MoveTo(x + cos * reach * 0.45f, y + sin * reach * 0.45f);
            trails.QuadTo(x + cos * reach * 0.8f, y + sin * reach * 0.8f, endX, endY);
            sparks.AddCircle(endX, endY, radius * (0.012f + i % 3 * 0.006f));
        }

        using var rays = trails.Detach();
        using var paint = new SKPaint
        {
            IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = radius * 0.018f, StrokeCap = SKStrokeCap.Round,
            Shader = SKShader.CreateRadialGradient(new(x, y), radius * 1.1f, [color.WithAlpha(0), color.WithAlpha(150), color.Lighter(0.4f)], SKShaderTileMode.Clamp),
        };
        canvas.DrawPath(rays, paint);
        using var heads = sparks.Detach();
        canvas.Fill(heads, color.Lighter(0.75f));
    }

    /// <summary>Everybody dances round the drum on its tower.</summary>
    public static void Dance(SKCanvas canvas)
    {
        Sky(canvas, new(0x10, 0x0a, 0x30), new(0x30, 0x1c, 0x60), new(0x8c, 0x44, 0x74), new(0xf0, 0xa0, 0x68));
        Stars(canvas, 12, 20);
        Firework(canvas, -212, -128, 62, s_blue);
        Firework(canvas, 0, -136, 84, Palette.Flame);
        Firework(canvas, 214, -132, 66, s_red);
        Ground(canvas, 20, 10, 5, new(0x40, 0x2c, 0x60), new(0x2c, 0x1c, 0x44));
        Ground(canvas, 62, 2, 3, new(0xa0, 0x68, 0x5c), new(0x38, 0x20, 0x38));
        foreach (var (x, size, number) in new[] { (-88f, 0.24f, 1), (88, 0.24f, 0), (-330, 0.5f, 0), (330, 0.5f, 1), (-196, 0.46f, 2), (196, 0.46f, 3) })
            Stand(canvas, x, 48 + size * 90, size, number);
        canvas.Glow(0, 90, 260, Palette.Flame, 0.4f);
        Tower(canvas);
        foreach (var side in new[] { -1, 1 })
        {
            Line(canvas, $"M{side * 36} -84 Q{side * 170} -30 {side * 330} -76", 1.4f, new(0x20, 0x14, 0x30));
            for (var i = 0; i < 6; i++)
            {
                var way = (i + 0.7f) / 6;
                Wayside.Lantern(canvas, side * (36 + 294 * way), -84 + 100 * way * (1 - way) + 8 * way * way, 0.42f);
            }
        }

        for (var i = 0; i < 11; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * i / 10);
            Guest(canvas, cos * -236, 112 + sin * 62, 0.52f + sin * 0.22f, i, dances: true);
        }

        foreach (var (x, size, number) in new[] { (-262f, 1.14f, 14), (-196, 0.86f, 5), (254, 1.2f, 21) }) Guest(canvas, x, 252, size, number);
    }

    /// <summary>The stage of the drum, in red and white.</summary>
    static void Tower(SKCanvas canvas)
    {
        var (wood, white, red) = (new SKColor(0x94, 0x58, 0x3c), new SKColor(0xf4, 0xe4, 0xd0), new SKColor(0xc8, 0x40, 0x40));
        Shape(canvas, "M-46 -24 H-39 V124 H-46 Z M39 -24 H46 V124 H39 Z M-42 116 L38 50 L42 56 L-38 122 Z M42 116 L-38 50 L-42 56 L38 122 Z", wood, wood.Darker(0.5f), 1);
        Guest(canvas, -14, -10, 0.56f, 3, dances: true);
        using (var drum = Brush.Circle(16, -34, 17))
        {
            canvas.Fill(drum, Brush.Down(drum.Bounds, white, white.Darker(0.2f)));
            canvas.Stroke(drum, 4, red.Darker(0.3f));
        }

        Shape(canvas, "M-50 -90 H-44 V-10 H-50 Z M44 -90 H50 V-10 H44 Z M-56 -16 H56 V-6 H-56 Z", wood.Lighter(0.15f), wood.Darker(0.4f), 1);
        for (var stripe = 0; stripe < 8; stripe++)
        {
            var cloth = stripe % 2 == 0 ? red : white;
            Shape(canvas, $"M{-54 + stripe * 13.5f} -8 h13.5 v46 q-6.75 8 -13.5 0 Z", cloth, cloth.Darker(0.3f), 0.8f);
        }

        foreach (var x in new[] { -36f, -12, 12, 36 }) Wayside.Lantern(canvas, x, 40, 0.42f);
        Shape(canvas, "M0 -126 C16 -108 46 -98 68 -92 L60 -84 H-60 L-68 -92 C-46 -98 -16 -108 0 -126 Z", red, red.Darker(0.5f), 1.4f);
    }

    /// <summary>Fires on the hills show the guests of the night their way home.</summary>
    public static void Farewell(SKCanvas canvas)
    {
        Sky(canvas, new(0x06, 0x0c, 0x2a), new(0x14, 0x26, 0x5c), new(0x3c, 0x4c, 0x8c), new(0x84, 0x80, 0xac));
        Stars(canvas, 21, 0);
        Moon(canvas, 214, -132, 30);
        SKColor rock = new(0x14, 0x1c, 0x50), mist = new(0x4c, 0x54, 0x90);
        foreach (var (x, top, half, seed) in new[] { (-520f, -96f, 240f, 4), (470, -92, 250, 6), (290, -62, 200, 8), (-236, -170, 270, 3), (-6, -194, 270, 7) })
            Mountain.Ridged(canvas, new(seed), new(x, top), half, 20, rock, mist, snow: 0);
        using (var fire = Brush.Path("M52 0 C52 60 34 104 0 134 M52 62 C62 96 82 120 108 134 M12 34 L26 62 M96 28 L76 62")) Fires(canvas, -36, -148, 0.56f, fire);
        using (var gate = Brush.Path("M0 0 H100 M12 26 H88 M24 0 V90 M76 0 V90")) Fires(canvas, -260, -116, 0.48f, gate);
        var random = new Random(4);
        Foliage.Firs(canvas, random, 90, 14, 0.17f, new(0x20, 0x2a, 0x5c), -600, 600);
        canvas.At(206, 12, 0.44f, static town => FarTown.Tower(town, 0, 0));
        for (var x = -600f; x < 600; x += 29) FarTown.House(canvas, random, x, 8 + random.Next(3), 0.8f);

        using (var water = Brush.Box(new(-600, 12, 600, 600), 0)) canvas.Fill(water, Brush.Down(new(0, 12, 0, 210), new(0x60, 0x66, 0xa8), new(0x28, 0x38, 0x78), new(0x10, 0x18, 0x44)));
        for (var i = 0; i < 300; i++)
        {
            var (down, x) = (random.NextSingle(), random.Next(-600, 600));
            // The fires and the moon glitter below themselves.
            var light = MathF.Max(0, 1 - MathF.Min(MathF.Abs(x), MathF.Abs(x - 214)) / 44);
            var color = Palette.Mix(new(0x98, 0xac, 0xf4), x < 107 ? Palette.Flame : Palette.FlameHeart, light);
            Line(canvas, $"M{x} {14 + down * down * 190} h{6 + down * 34}", 0.5f + down * 1.4f, color.WithAlpha((byte)(random.Next(30, 110) + light * 100)));
        }

        for (var i = 0; i < 40; i++)
        {
            var near = (i + 1) / 40f;
            Afloat(canvas, Spread(i) * (240 + near * 380), 18 + near * near * 184, 0.12f + near * near * 0.76f);
        }

        Shape(canvas, "M-620 120 C-420 122 -210 140 -96 250 H-620 Z", new(0x60, 0x4c, 0x68), new(0x24, 0x1c, 0x38), 1);
        foreach (var (x, y, size, number) in new[] { (-268f, 188f, 0.86f, 4), (-220, 196, 0.6f, 1), (-174, 210, 0.92f, 3) }) Guest(canvas, x, y, size, number);
    }

    /// <summary>A sign of bonfires on a hillside.</summary>
    static void Fires(SKCanvas canvas, float x, float y, float size, SKPath sign)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size);
        canvas.Glow(sign.Bounds.MidX, sign.Bounds.MidY, 140, Palette.FlameEdge, 0.5f);
        using var measure = new SKPathMeasure(sign);
        do
        {
            for (var way = 0f; way <= measure.Length; way += 9)
            {
                var place = measure.GetPosition(way);
                canvas.Glow(place.X, place.Y, 13, Palette.FlameEdge);
                canvas.Glow(place.X, place.Y, 7, Palette.Flame);
                canvas.Glow(place.X, place.Y, 5, Palette.FlameHeart);
            }
        }
        while (measure.NextContour());
        canvas.Restore();
    }
}
