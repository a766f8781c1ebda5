/*
 * Holds what the painted lands have in common: their measure, the list that ties each world's
 * number to a title and a painter, and the brushes for sky, stars, mountains, clouds, snow and
 * grass. Paint runs one land and then lays bands and the title over it. The night entries wrap the
 * painter of a day land in AtNight, which runs it twice, so a land must come out the same each
 * time. The brushes therefore seed their own random numbers, and they cover what lies beneath, so
 * the caller's order decides what is in front.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>
/// The lands that the story leads through, each behind its stage page: one road from under the player's feet to the next place of
/// light. Painted like all menu places for tall and wide windows, with what matters in the lower middle.
/// </summary>
static class Landscapes
{
    /// <summary>
    /// The measure in which the lands are laid out. Ridges and skies reach exactly to these edges.
    /// </summary>
    public const float Width = 1600;
    public const float Height = 960;

    // The end of the road.
    public const float GoalX = 1372;
    /// <summary>
    /// Where CloudRidge sets its gate and leads its threads, so moving the goal moves both.
    /// </summary>
    public const float GoalY = 566;

    /// <summary>By the worlds' ids.</summary>
    public static IEnumerable<(int World, string Name, Action<SKCanvas> Paint)> All =>
    [
        (1, "第一章　消えない種火", LanternCoast.Paint),
        (2, "第二章　雲嶺の門", CloudRidge.Paint),
        (11, "第一章　見回り", canvas => AtNight(canvas, LanternCoast.Paint, LanternCoast.MoonAt, fireflies: 60)),
        (12, "第二章　見回り", canvas => AtNight(canvas, CloudRidge.Paint, CloudRidge.MoonAt, fireflies: 24)),
        (21, "灯守たちの休日", QuietLake.Paint),
    ];

    public static void Paint(SKCanvas canvas, string name, Action<SKCanvas> land)
    {
        // The land comes first because it fills the whole picture. The bands then darken it where
        // text has to be read.
        land(canvas);
        // The bars and the panel lie here.
        MenuPlaces.Band(canvas, 200, 330, from: 0.5f, to: 0);
        MenuPlaces.Band(canvas, 720, Height, from: 0, to: 0.72f);
        Writing.Write(canvas, name, 524, 396, 32, Palette.FlameHeart, Palette.NightTop, SKTextAlign.Left);
    }

    /// <summary>The same land late in the night, when only lanterns and fireflies are up.</summary>
    static void AtNight(SKCanvas canvas, Action<SKCanvas> land, SKPoint moon, int fireflies)
    {
        land(canvas);
        SKColor night = new(0x80, 0x90, 0xd0);
        // Modulate multiplies, so white leaves the land as it is and night takes about half of its
        // red but only a fifth of its blue. The stops keep a disc of 420 * 0.19 = 80 around the
        // moon untouched, reach a lighter night at 126 and the full one at 420, beyond which Clamp
        // holds it.
        using (var shade = new SKPaint { BlendMode = SKBlendMode.Modulate, Shader = SKShader.CreateRadialGradient(moon, 420, [SKColors.White, SKColors.White, night.Lighter(0.3f), night], [0, 0.19f, 0.3f, 1], SKShaderTileMode.Clamp) })
            canvas.DrawRect(0, 0, Width, Height, shade);
        // Paints all that is yellow once more, without the shade: flames and lit windows.
        using (var filter = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 4, -4, 0, -0.6f]))
        using (var flames = new SKPaint { ColorFilter = filter })
        {
            // The filter works on the finished layer as it is restored. It keeps the colours and
            // sets alpha to 4 * (red - green) - 0.6: nothing below a difference of 0.15,
            // everything from 0.4 on. White and blue vanish, while 0xff, 0xc0, 0x90 stays at about
            // 0.39. The second painting must match the first, or the flames would lie beside their
            // lanterns.
            canvas.SaveLayer(flames);
            land(canvas);
            canvas.Restore();
        }

        // Mist and fireflies come after the shade, which would otherwise darken them too.
        CloudSea(canvas, 650, 3, 0.3f);
        // The count is also the seed, so a different number of fireflies scatters them anew.
        var random = new Random(fireflies);
        for (var i = 0; i < fireflies; i++) Wayside.Firefly(canvas, random.NextSingle() * Width, 560 + random.NextSingle() * 260, 0.8f + random.NextSingle());
    }

    public static void Sky(SKCanvas canvas, params SKColor[] colors)
    {
        using var whole = Brush.Box(new(0, 0, Width, Height), 0);
        // The colours are spread over the upper 640 only, so the last one is reached near the
        // horizon instead of at the bottom edge.
        canvas.Fill(whole, Brush.Down(new(0, 0, Width, 640), colors));
    }

    /// <summary>A band of light across the stars.</summary>
    public static void MilkyWay(SKCanvas canvas, float x, float y, float lean, SKColor color)
    {
        canvas.Save();
        // Turns the canvas around the middle of the band, so that the band can be laid out level.
        canvas.RotateDegrees(lean, x, y);
        Scenery.FlatGlow(canvas, x, y, 1000, 0.2f, color, 0.3f);
        var random = new Random(5);
        for (var i = 0; i < 700; i++)
        {
            // The sum of three random numbers less 1.5 lies between -1.5 and 1.5 and mostly near
            // 0, so stars gather along the middle of the band and thin out to its sides.
            var (along, aside) = (random.NextSingle() * 2 - 1, random.NextSingle() + random.NextSingle() + random.NextSingle() - 1.5f);
            using var star = Brush.Circle(x + along * 900, y + aside * 74 + 12 * MathF.Sin(along * 9), 0.4f + random.NextSingle() * 0.6f);
            // Up to 189 in the middle of the band, falling to 40 at both ends.
            canvas.Fill(star, color.Lighter(0.6f).WithAlpha((byte)(40 + random.Next(150) * (1 - MathF.Abs(along)))));
        }

        canvas.Restore();
        // After Restore, so that the ordinary stars aren't tilted. Whoever calls MilkyWay gets
        // them with it.
        Stars(canvas, 3);
    }

    /// <summary>Mountains in the mist, the lower ones before the higher.</summary>
    /// <param name="snow">How far down it lies, from 0 to 1.</param>
    public static void Range(SKCanvas canvas, float foot, float tallest, int seed, SKColor rock, SKColor mist, float snow)
    {
        var random = new Random(seed);
        var peaks = new List<(float X, float Tall)>();
        // Places and heights are settled before anything is painted, because the sorting needs
        // them all. With tallest = 160, peaks are 64 to 160 high and as far apart. It must be
        // above 0, or x would stand still and the loop never end.
        for (var x = -60f; x < Width + 80; x += tallest * (0.4f + random.NextSingle() * 0.6f)) peaks.Add((x, tallest * (0.4f + random.NextSingle() * 0.6f)));
        foreach (var (x, tall) in peaks.OrderByDescending(static peak => peak.Tall))
            Mountain.Ridged(canvas, random, new(x, foot - tall), tall * (1.3f + random.NextSingle() * 0.5f), foot, rock, mist, snow);
    }

    public static void Stars(SKCanvas canvas, int seed)
    {
        var random = new Random(seed);
        for (var i = 0; i < 420; i++)
        {
            // The power of 1.3 draws stars towards the top of the sky, and none lies below 540.
            var (x, y) = (random.NextSingle() * Width, MathF.Pow(random.NextSingle(), 1.3f) * 540);
            // The eighth power keeps nearly all stars close to 0.5. Only about one in twenty
            // passes 1.7 and gets a glow.
            var size = 0.5f + MathF.Pow(random.NextSingle(), 8) * 1.8f;
            using var star = Brush.Circle(x, y, size);
            canvas.Fill(star, SKColors.White.WithAlpha((byte)(60 + random.Next(150) * (1 - y / 700))));
            if (size > 1.7f) canvas.Glow(x, y, size * 7, SKColors.White, 0.5f);
        }
    }

    public static void Clouds(SKCanvas canvas, int seed, SKColor color)
    {
        var random = new Random(seed);
        using var blur = new SKPaint { IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 16) };
        for (var i = 0; i < 16; i++)
        {
            // One paint serves for all clouds, only its alpha changes, from 14 to 39.
            blur.Color = color.WithAlpha((byte)random.Next(14, 40));
            canvas.DrawOval(random.NextSingle() * Width, 330 + random.NextSingle() * 180, 120 + random.NextSingle() * 220, 6 + random.NextSingle() * 12, blur);
        }
    }

    /// <summary>A summer cloud that towers over the horizon.</summary>
    /// <param name="low">Its foot, which the last of the evening lights.</param>
    public static void Cumulus(SKCanvas canvas, float x, float foot, float half, float tall, int seed, SKColor top, SKColor low)
    {
        const int Swellings = 150;
        var random = new Random(seed);
        // The swellings need their own layer, since the haze at the end fades all that it is drawn
        // onto and would take the sky with it. It leaves the cloud's foot almost transparent.
        canvas.SaveLayer();
        for (var i = 0; i < Swellings; i++)
        {
            // From the top down, so that each swelling lies before those above it.
            var down = i / (Swellings - 1f);
            // Swellings grow towards the foot, and the third power makes big ones rare.
            var size = tall * (0.05f + 0.07f * down + MathF.Pow(random.NextSingle(), 3) * 0.14f);
            // At down = 0 the swelling sits in the middle near the top, at 1 it lies on the foot
            // anywhere within half to either side. That gives the cloud its shape.
            var (aside, high) = ((random.NextSingle() * 2 - 1) * half * MathF.Pow(down, 0.7f), tall * (1 - down) * (0.8f + random.NextSingle() * 0.2f));
            var light = Palette.Mix(top, low, down);
            var shade = Palette.Mix(light, new(0x68, 0x50, 0xa8), 0.5f);
            using var swelling = Brush.Circle(x + aside, foot - high, size);
            canvas.Fill(swelling, Brush.Down(swelling.Bounds, light, shade, shade.WithAlpha(0)));
        }

        using (var haze = new SKPaint { BlendMode = SKBlendMode.DstIn, Shader = Brush.Down(new(0, foot - tall, 0, foot), SKColors.White.WithAlpha(210), SKColors.White.WithAlpha(170), SKColors.White.WithAlpha(20)) }) canvas.DrawPaint(haze);
        canvas.Restore();
    }

    /// <summary>A line of hills with all below it.</summary>
    public static void Ridge(SKCanvas canvas, float height, float swing, int seed, SKColor top, SKColor low)
    {
        // The seed only shifts the three waves, so the same seed gives the same hills.
        var phase = seed * 1.7f;
        using var builder = new SKPathBuilder();
        builder.MoveTo(0, Height);
        // 1600 / 8 is a whole number, so the last point falls exactly on the right edge. The waves
        // add up to at most 1.57 * swing above or below height.
        for (var x = 0f; x <= Width; x += 8)
            builder.LineTo(x, height - swing * (MathF.Sin(x / 210 + phase) + 0.45f * MathF.Sin(x / 83 + phase * 2) + 0.12f * MathF.Sin(x / 19 + phase)));
        builder.LineTo(Width, Height);
        builder.Close();
        using var hills = builder.Detach();
        canvas.Fill(hills, Brush.Down(new(0, height - swing * 1.5f, 0, height + 190), top, low));
        canvas.Stroke(hills, 1.3f, top.Lighter(0.4f).WithAlpha(100));
    }

    public static void CloudSea(SKCanvas canvas, float y, int seed, float strength)
    {
        var random = new Random(seed);
        using var soft = new SKPaint { IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9) };
        for (var i = 0; i < 90; i++)
        {
            var (x, down, size) = (random.NextSingle() * (Width + 200) - 100, random.NextSingle() * 34, 26 + random.NextSingle() * 60);
            // 70 * strength has to fit into a byte, so strength must stay between 0 and about 3.6.
            soft.Color = new SKColor(0xc8, 0xd4, 0xf4).WithAlpha((byte)(70 * strength));
            canvas.DrawOval(x, y + down, size * 1.8f, size * 0.42f, soft);
        }
    }

    public static void Snow(SKCanvas canvas)
    {
        var random = new Random(15);
        for (var i = 0; i < 260; i++)
        {
            // From 240 down to 940, so the upper sky stays free of flakes.
            using var flake = Brush.Circle(random.NextSingle() * Width, 240 + random.NextSingle() * 700, 0.7f + random.NextSingle() * 1.8f);
            canvas.Fill(flake, SKColors.White.WithAlpha((byte)random.Next(60, 200)));
        }
    }

    /// <summary>Grass, the taller the nearer to whoever looks. The wind has combed it into waves.</summary>
    public static void Meadow(SKCanvas canvas, float top, int seed, SKColor far, SKColor near, SKColor light)
    {
        const int Tones = 4;
        var random = new Random(seed);
        // Rows go from far to near and their distance grows: at top it is 3, and 100 further down
        // it is 6, where blades have size 0.86 instead of 0.4. top must be less than Height, which
        // the division below relies on.
        for (var y = top; y < Height + 40; y += 3 + (y - top) * 0.03f)
        {
            var (down, size) = ((y - top) / (Height - top), 0.4f + (y - top) * 0.0046f);
            var color = Palette.Mix(far, near, MathF.Sqrt(down));
            // One path for each tone gathers the blades of a row, so a row takes four fills
            // instead of one for each blade.
            var blades = Enumerable.Range(0, Tones).Select(static _ => new SKPathBuilder()).ToArray();
            for (var x = -20f; x < Width + 20; x += random.Next(2, 9) * size)
            {
                // Between -2 and 2. The same wave makes grass taller, leans it further and
                // lightens it, and so gusts become visible.
                var wave = MathF.Sin(x / 90 + y / 17) + MathF.Sin(x / 37 - y / 29 + seed);
                var (tall, lean) = ((9 + wave * 2 + random.Next(9)) * size, (random.Next(10) - 3 + wave * 3) * size);
                var low = y + random.Next(4) + 3 * MathF.Sin(x / 60 + y);
                // Without wind (wave = 0) the sum lies between 0.8 and 2.2, which gives tones 0 to
                // 2. At 2 it gives 2 or 3, and at -2 Clamp keeps it at 0.
                blades[Math.Clamp((int)(1.5f + wave * 0.7f + random.NextSingle() * 1.4f - 0.7f), 0, Tones - 1)]
                    .AddPoly([new(x - size, low), new(x + lean * 0.3f, low - tall * 0.6f), new(x + lean, low - tall), new(x + size, low)], true);
            }

            // Lighter tones come last and so lie on top. The builders made for this row are
            // disposed of here.
            for (var tone = 0; tone < Tones; tone++)
                using (blades[tone])
                using (var grass = blades[tone].Detach())
                    canvas.Fill(grass, Palette.Mix(color.Darker(0.12f), light, tone * 0.13f * (1 - down * 0.5f)));
        }
    }
}
