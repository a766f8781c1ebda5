/*
 * Paints a hillside at night with a glowing crater, once empty and once with a sleeper in it.
 * Empty and Found share Paint, which works from the sky forward to the grass, so that nearer
 * things cover farther ones. One seeded Random is handed through the steps, so their order and the
 * number of values each takes decide where everything lands. Crest, s_middle, Rim and Flatness are
 * the common measure of the ground: hill, crater, stubble and tufts all use some of them and must
 * agree. The sky's missing star is also where the trail begins.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// Where a star came down on the evening of the festival, as 鈴 remembers it: she believes that her last shell has hit it, as the Plough
/// has a hole. The hill leans towards us, so all that lies on it is seen from above.
/// </summary>
static partial class StarCrater
{
    /// <summary>
    /// Height over width of a circle on the ground: the rim is 172 across from the middle, but only
    /// about 107 up or down.
    /// </summary>
    const float Flatness = 0.62f;
    const float Rim = 172;

    static readonly SKPoint s_middle = new(14, 48);
    static readonly SKColor s_edge = new(0x0a, 0x10, 0x2c);
    static readonly SKColor s_glow = new(0x90, 0xf0, 0xe0);
    static readonly SKColor s_starlight = new(0xd8, 0xf0, 0xff);
    static readonly SKColor s_earth = new(0x70, 0x58, 0x90);

    // From the middle out.
    static readonly SKColor[] s_grass =
        [new(0xf0, 0xff, 0xd8), new(0xb0, 0xf8, 0xd4), new(0x74, 0xe0, 0xc8), new(0x48, 0xb0, 0xb4), new(0x34, 0x80, 0x9c), new(0x2c, 0x60, 0x88), new(0x24, 0x48, 0x74), new(0x1c, 0x34, 0x5c)];

    // The last star has fallen out of the sky. Its place is between the one before it and the fourth.
    static readonly SKPoint[] s_plough = [new(-112, -196), new(-70, -216), new(-32, -208), new(8, -196), new(26, -160), new(84, -152), new(104, -192)];

    /// <summary>
    /// Place and scale. The order here is free, as Grow sorts them by Y.
    /// </summary>
    static readonly (float X, float Y, float Size)[] s_flowers =
    [
        (-116, -44, 0.55f), (-94, -52, 0.5f), (26, -66, 0.45f), (84, -54, 0.6f), (102, -50, 0.7f), (148, -30, 0.6f), (-190, 28, 0.8f),
        (-176, 54, 0.9f), (-156, 86, 1), (-186, 96, 0.9f), (192, 56, 0.9f), (-130, 124, 1), (-42, 150, 1.1f), (-14, 158, 1.3f), (14, 152, 1),
        (-270, 20, 0.8f), (-300, 90, 1.1f), (270, 60, 0.9f), (310, 130, 1.2f), (54, 178, 1.3f), (76, 188, 1),
    ];

    public static Action<SKCanvas> Empty { get; } = Once(static canvas => Paint(canvas, isFound: false));

    public static Action<SKCanvas> Found { get; } = Once(static canvas => Paint(canvas, isFound: true));

    static void Paint(SKCanvas canvas, bool isFound)
    {
        // A fixed seed, so that the picture comes out the same each time. Whoever takes one value
        // more or less from it shifts all that is drawn after.
        var random = new Random(5);
        Heaven(canvas);
        Valley(canvas, random);
        Hill(canvas, random);
        Trail(canvas, random);
        foreach (var (x, y, size, looksRight) in new[] { (-160f, 0f, 0.74f, true), (-136, 4, 0.5f, true), (186, 8, 0.74f, false) }) Hare(canvas, x, y, size, looksRight);
        Stubble(canvas, random);
        // Made once and shared by both calls of Grow, so the meadow is the same whether or not
        // someone lies in it.
        var tufts = Tufts(random);
        // With a sleeper the grass is split at 144: what is behind that line goes under her, the
        // rest over her. Otherwise one call takes it all, as no tuft lies below 290.
        Grow(canvas, random, tufts, -200, isFound ? 144 : 400);
        if (isFound)
        {
            // Neither this nor Finder takes from the random numbers, so flowers and sparks fall
            // alike in both pictures.
            Sleeper(canvas);
            Grow(canvas, random, tufts, 144, 400);
            Finder(canvas);
        }

        Sparks(canvas, random);
        DarkEdges(canvas, s_edge);
    }

    static void Heaven(SKCanvas canvas)
    {
        Sky(canvas, new(0x06, 0x08, 0x28), new(0x16, 0x1e, 0x60), new(0x4c, 0x50, 0xa8), new(0xd0, 0x90, 0xb8), new(0xd0, 0x90, 0xb8));
        canvas.Save();
        // Turns about the origin, not about the glow, whose middle (60, -200) ends up near (-83,
        // -192).
        canvas.RotateDegrees(-40);
        FlatGlow(canvas, 60, -200, 620, 0.2f, new(0x80, 0x88, 0xe8), 0.5f);
        canvas.Restore();
        foreach (var seed in new[] { 33, 41 }) Stars(canvas, seed, -90);
        Plough(canvas);
    }

    static void Plough(SKCanvas canvas)
    {
        var missing = s_plough[^1];
        // What is left of a firework.
        using (var faint = new SKPaint { Color = SKColors.White.WithAlpha(90) })
        {
            // The layer is blended as a whole at 90 of 255, about a third, so the overlapping
            // sparks of the firework fade together.
            canvas.SaveLayer(SKRect.Create(missing.X - 80, missing.Y - 80, 160, 170), faint);
            Festival.Firework(canvas, missing.X, missing.Y, 66, new(0xff, 0x90, 0x70));
            canvas.Restore();
        }

        // Joins the six stars that are still there with five lines. Those to the missing one are
        // dashed and come last.
        for (var i = 1; i < 6; i++) Line(canvas, $"M{s_plough[i - 1].X} {s_plough[i - 1].Y} L{s_plough[i].X} {s_plough[i].Y}", 0.9f, s_starlight.WithAlpha(130));
        foreach (var (x, y) in s_plough[..^1].Select(static star => (star.X, star.Y)))
        {
            canvas.Glow(x, y, 20, s_starlight, 0.8f);
            using var star = Brush.Star(x, y, 6, 2, 4);
            canvas.Fill(star, SKColors.White);
        }

        using var hole = Brush.Star(missing.X, missing.Y, 14, 6.4f);
        canvas.Fill(hole, new SKColor(0x08, 0x0c, 0x30));
        using var dashes = SKPathEffect.CreateDash([3.4f, 3], 0);
        using var outline = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 1.5f, Color = s_starlight, PathEffect = dashes };
        canvas.DrawPath(hole, outline);
        // The fourth and the sixth star, between which the missing one closes the figure.
        foreach (var neighbour in new[] { s_plough[3], s_plough[5] }) canvas.DrawLine(neighbour, missing, outline);
    }

    /// <summary>The land below the hill, where the town is still lit after the festival.</summary>
    static void Valley(SKCanvas canvas, Random random)
    {
        foreach (var (x, seed) in new[] { (-264, 9), (264, 6) }) canvas.At(x, -90, 0.34f, peaks => Mountain.Peaks(peaks, seed));
        canvas.At(-190, -76, 0.5f, Mountain.Summit);
        Ground(canvas, -96, 10, 8, new(0x58, 0x5c, 0xac), new(0x90, 0x70, 0xa8));
        Ground(canvas, -82, 6, 3, new(0x3c, 0x48, 0x90), new(0x34, 0x3c, 0x7c));
        FlatGlow(canvas, 240, -50, 300, 0.3f, Palette.Flame, 0.7f);
        // Nine rows from far to near, as away shrinks from 5 to about 1.24. The line of the houses
        // falls from -80 to about -1 meanwhile, and each row covers the feet of the one behind.
        for (var away = 5f; away > 1.1f; away *= 0.84f) HouseRow.Paint(canvas, random, 100 + 120 / away, 600, -106 + 130 / away, away);
        canvas.At(236, -66, 0.34f, LanternTown.Pagoda);
        Foliage.Firs(canvas, random, 50, -40, 0.24f, new(0x30, 0x3c, 0x80), -640, -100);
        Foliage.Firs(canvas, random, 40, 20, 0.36f, new(0x20, 0x2c, 0x64), -640, -260);
        Foliage.Firs(canvas, random, 26, 70, 0.4f, new(0x20, 0x2c, 0x64), 330, 640);
    }

    /// <summary>
    /// The top edge of the hill, a parabola: -86 above the crater's middle, -58 at 200 to either
    /// side. Stubble and Tufts start from it too, so that no grass grows in the air.
    /// </summary>
    static float Crest(float x) => -86 + (x - s_middle.X) * (x - s_middle.X) * 0.0007f;

    static void Hill(SKCanvas canvas, Random random)
    {
        // The crest in steps of 20 from -640 to 640, closed by two corners at the bottom.
        using var hill = Brush.Polygon([new(-640, 640), .. Enumerable.Range(-32, 65).Select(static i => new SKPoint(i * 20, Crest(i * 20))), new(640, 640)]);
        canvas.Fill(hill, Brush.Down(new(0, -86, 0, 260), new(0x34, 0x60, 0x8c), new(0x1c, 0x38, 0x64), new(0x0c, 0x14, 0x34)));
        canvas.Stroke(hill, 1.6f, new(0xa0, 0xd0, 0xf0, 0xa0));
        FlatGlow(canvas, s_middle.X, s_middle.Y, 330, Flatness, s_glow, 0.6f);
        // Turned up turf, the wall of earth below it, and the hollow.
        using var turf = Round(random, Rim, 9, 0);
        // Stroked before it is filled, so that only the outer half of the line is left.
        canvas.Stroke(turf, 5, new(0x14, 0x28, 0x48));
        canvas.Fill(turf, Brush.Down(turf.Bounds, s_earth.Lighter(0.2f), s_earth.Darker(0.5f)));
        // Smaller by 17 and moved down by 13. The wall between the two outlines is thus about 23
        // high at the back and vanishes at the front, as it must when one looks down into a
        // hollow.
        using var hollow = Round(random, Rim - 17, 4, 13);
        canvas.Stroke(hollow, 2, new(0x28, 0x20, 0x48));
        // The matrix first flattens the round gradient like the ground, then moves it, 30 to the
        // left of the crater's middle.
        using var light = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateRadialGradient(
                default, Rim, [new(0xf8, 0xff, 0xe0), new(0x98, 0xf0, 0xd0), new(0x40, 0xa8, 0xac), new(0x2c, 0x70, 0x90)], [0, 0.4f, 0.8f, 1], SKShaderTileMode.Clamp,
                SKMatrix.CreateScale(1, Flatness).PostConcat(SKMatrix.CreateTranslation(s_middle.X - 30, s_middle.Y))),
        };
        canvas.DrawPath(hollow, light);
    }

    /// <summary>
    /// An uneven ellipse of 72 points, each up to rough nearer or farther than radius. It takes 72
    /// random values, and the caller has to dispose of the path.
    /// </summary>
    static SKPath Round(Random random, float radius, float rough, float down)
    {
        var rim = new SKPoint[72];
        for (var i = 0; i < rim.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / rim.Length);
            var far = radius + (random.NextSingle() - 0.5f) * rough * 2;
            rim[i] = new(s_middle.X + far * cos, s_middle.Y + far * sin * Flatness + down);
        }

        return Brush.Polygon(rim);
    }

    static void Stubble(SKCanvas canvas, Random random)
    {
        using var builder = new SKPathBuilder();
        for (var i = 0; i < 1600; i++)
        {
            var (x, down) = (random.Next(-420, 420), random.NextSingle());
            // Spreads the blades from just under the crest down to 296. The nearer ones are
            // taller, from 3 at the back to 12 at the front.
            var y = Crest(x) + 6 + down * (290 - Crest(x));
            builder.MoveTo(x, y);
            builder.LineTo(x + random.Next(-3, 4), y - 3 - down * 9);
        }

        using var blades = builder.Detach();
        canvas.Stroke(blades, 1.3f, new(0x50, 0xa0, 0xb8, 0x60));
    }

    /// <summary>All the grass that one sees, from the back to the front.</summary>
    static List<Tuft> Tufts(Random random)
    {
        var tufts = new List<Tuft>();
        for (var i = 0; i < 3600; i++)
        {
            // The root spreads the tufts evenly over the disc; without it they would crowd in the
            // middle. The disc reaches to 3.2 times the rim.
            var (far, angle) = (MathF.Sqrt(random.NextSingle()) * 3.2f, random.NextSingle() * MathF.Tau);
            var (sin, cos) = MathF.SinCos(angle);
            var (x, y) = (s_middle.X + far * Rim * cos, s_middle.Y + far * Rim * sin * Flatness);
            // Nothing grows on the wall of earth.
            if (y < Crest(x) + 4 || y > 290 || MathF.Abs(x) > 420 || far is > 0.88f and < 1 && sin < 0) continue;

            // Height grows towards the viewer: 4.8 to 9.6 at y = -60, 16.8 to 33.6 at 280. This
            // random value is taken only for a tuft that is kept, so a change to the test above
            // moves all later ones.
            tufts.Add(new(x, y, far, cos, (6 + random.NextSingle() * 6) * (0.8f + (y + 60) / 170)));
        }

        // Grow relies on this order: its groups come out as their first tuft is met, so the rows
        // run from back to front.
        tufts.Sort(static (one, other) => one.Y.CompareTo(other.Y));
        return tufts;
    }

    static void Grow(SKCanvas canvas, Random random, List<Tuft> tufts, float from, float to)
    {
        // From is included and to is not, so two calls that meet at 144 paint nothing twice.
        var flowers = s_flowers.Where(flower => flower.Y >= from && flower.Y < to).OrderBy(static flower => flower.Y).ToList();
        // Rows 14 deep. The cast cuts towards zero, so row 0 holds all from -14 to 14, both
        // excluded.
        foreach (var row in tufts.Where(tuft => tuft.Y >= from && tuft.Y < to).GroupBy(static tuft => (int)(tuft.Y / 14)))
        {
            // Darker with distance from the middle. The fraction of Tall shifts the tone by up to
            // one either way and needs no further random value: Far 1 and Tall 10.75 give 3.2 +
            // 1.5 - 1 = 3.7, so tone 3. Dark tones go first, and the bright blades stay on top.
            foreach (var tone in row.GroupBy(static tuft => Math.Clamp((int)(tuft.Far * 3.2f + tuft.Tall % 1 * 2 - 1), 0, s_grass.Length - 1)).OrderByDescending(static tone => tone.Key))
            {
                using var builder = new SKPathBuilder();
                foreach (var (x, y, far, outward, tall) in tone)
                    for (var i = -1; i < 2; i++)
                    {
                        // Blades bend away from the crater, less the farther they are. With Out 1,
                        // Far 1 and Tall 10 the three lean by 6.6, 10 and 13.4.
                        var lean = (outward * Math.Clamp(1.5f - far * 0.5f, 0.1f, 1.2f) + i * 0.34f) * tall;
                        var high = tall * (1 - MathF.Abs(i) * 0.24f);
                        builder.AddPoly([new(x + i * 0.1f * tall, y), new(x + lean * 0.4f - tall * 0.08f, y - high * 0.56f), new(x + lean, y - high), new(x + lean * 0.42f + tall * 0.1f, y - high * 0.44f)], true);
                    }

                using var blades = builder.Detach();
                canvas.Fill(blades, s_grass[tone.Key]);
            }

            // Between its own row and the next, so that nearer grass covers the stem. A flower is
            // painted only if its row has a tuft.
            foreach (var (x, y, size) in flowers.Where(flower => (int)(flower.Y / 14) == row.Key)) Flower(canvas, random, x, y, size);
        }
    }

    /// <summary>Flowers grow where the star's light has touched the ground.</summary>
    static void Flower(SKCanvas canvas, Random random, float x, float y, float size)
    {
        canvas.Save();
        canvas.Place(x, y, random.Next(-9, 10), size);
        canvas.Glow(0, -26, 34, s_starlight, 0.6f);
        Line(canvas, "M0 2 C2 -8 -2 -16 0 -24 M0 -6 C6 -8 9 -12 10 -17", 1.8f, new(0x38, 0x88, 0x98));
        // An inner state, so that only the petals are flattened and not the bud that follows.
        canvas.Save();
        canvas.Translate(0, -27);
        canvas.Scale(1, 0.8f);
        using (var petals = Brush.Star(0, 0, 13, 7))
        {
            canvas.Stroke(petals, 2.4f, new(0x38, 0x4c, 0x98));
            canvas.Fill(petals, SKShader.CreateRadialGradient(default, 13, [new(0xff, 0xf8, 0xc0), SKColors.White, new(0x98, 0xb8, 0xff)], [0, 0.4f, 1], SKShaderTileMode.Clamp));
        }

        canvas.Restore();
        using (var bud = Brush.Circle(10, -19, 3.4f)) canvas.Fill(bud, new SKColor(0xb8, 0xd0, 0xff));
        canvas.Restore();
    }

    /// <summary>The star's way down. It bends, as the sky turns.</summary>
    static void Trail(SKCanvas canvas, Random random)
    {
        // From the hole in the Plough to just above the crater's middle, at (40, -6).
        SKPoint from = s_plough[^1], to = new(s_middle.X + 26, s_middle.Y - 54);
        SKPoint leaving = new(from.X + 16, from.Y + 50), arriving = new(to.X + 62, to.Y - 40);
        // From the widest and faintest to a thin white core, each laid over the last.
        foreach (var (width, color) in new[] { (74f, s_starlight.WithAlpha(60)), (40, s_glow.WithAlpha(80)), (20, s_starlight.WithAlpha(150)), (7, SKColors.White) })
        {
            using var trail = Ribbon.Along(from, leaving, arriving, to, t => 1 + width * t * t);
            canvas.Fill(trail, SKShader.CreateLinearGradient(from, to, [color.WithAlpha((byte)(color.Alpha / 3)), color], SKShaderTileMode.Clamp), SKBlendMode.Screen);
        }

        for (var i = 0; i < 16; i++)
        {
            // At most 0.8, so that the end of a streak, 0.2 farther on, does not run past the
            // trail. The sideways shift grows with t, and the streaks spread as the trail does.
            var (t, aside) = (random.NextSingle() * 0.8f, random.Next(-30, 30));
            SKPoint start = Ribbon.At(from, leaving, arriving, to, t), end = Ribbon.At(from, leaving, arriving, to, t + 0.2f);
            Line(canvas, $"M{start.X + aside * t} {start.Y} L{end.X + aside * (t + 0.2f)} {end.Y}", 0.8f, s_starlight.WithAlpha(170));
        }

        canvas.Glow(to.X, to.Y, 130, s_starlight, 0.7f);
    }

    /// <summary>They still come down, and lie about in the grass.</summary>
    static void Sparks(SKCanvas canvas, Random random)
    {
        for (var i = 0; i < 54; i++)
        {
            // The root puts more sparks low down, where they also scatter more widely: 10 across
            // at the top, 310 at the bottom.
            var fall = MathF.Sqrt(random.NextSingle());
            var (x, y) = (118 - fall * 50 + (random.NextSingle() - 0.5f) * (10 + fall * 300), -176 + fall * 200);
            // The product of two values makes small sparks common and large ones rare, from 1.4 to
            // 6.4. It is taken before the test below, so a spark that is left out does not shift
            // the others.
            var size = 1.4f + random.NextSingle() * random.NextSingle() * 5;
            // None falls on 星歌, who is asleep.
            if (new Vector2(x + 30, y).Length() < 56) continue;

            canvas.Glow(x, y, size * 3.4f, i % 3 == 0 ? Palette.Flame : s_starlight, 0.7f);
            using var spark = Brush.Star(x, y, size, size * 0.3f, 4);
            canvas.Fill(spark, SKColors.White);
        }
    }

    /// <summary>The hares of the hill look at its first visitor.</summary>
    static void Hare(SKCanvas canvas, float x, float y, float size, bool looksRight)
    {
        SKColor fur = new(0xe8, 0xec, 0xff), shade = new(0x78, 0x90, 0xc8);
        canvas.Save();
        canvas.Translate(x, y);
        // The hare is drawn looking left; a negative width mirrors it.
        canvas.Scale(looksRight ? -size : size, size);
        Shade(canvas, 4, 1, 26, s_edge);
        Shape(canvas, "M18 -8 a5 5 0 1 1 10 0 a5 5 0 1 1 -10 0 Z", SKColors.White, shade, 1.4f);
        Shape(canvas, "M-7 -33 C-4 -46 2 -56 7 -56 C10 -50 4 -38 -1 -30 Z", fur, shade, 1.4f);
        Shape(canvas, "M-14 0 C-16 -12 -12 -22 0 -25 C14 -26 24 -14 22 0 Z", fur, shade, 1.6f);
        Shape(canvas, "M-22 -26 C-22 -36 -6 -40 -1 -30 C2 -20 -8 -16 -14 -17 C-20 -18 -22 -22 -22 -26 Z", fur, shade.Lighter(0.3f), 1.6f);
        Shape(canvas, "M-12 -33 C-14 -48 -12 -60 -8 -62 C-3 -56 -4 -42 -6 -33 Z", fur, shade, 1.4f);
        Line(canvas, "M-9 -38 C-10 -46 -9 -52 -8 -56", 1.8f, new(0xf0, 0xa8, 0xc0));
        Line(canvas, "M-13 -28 v1.6", 2.6f, s_edge);
        Line(canvas, "M-22 -24 l1.6 0.8 M6 0 C2 -10 8 -14 14 -12", 1.4f, s_edge);
        canvas.Restore();
    }

    static void Sleeper(SKCanvas canvas)
    {
        const float Size = 0.325f;
        Line(canvas, "M-118 104 C-60 140 40 152 90 150 C130 146 150 130 160 110", 26, s_edge.WithAlpha(110), 9);
        using var sleeper = SeikaAsleep.Paint();
        // Centres the image on (20, 32) at about a third of its size. The mipmaps keep fine lines
        // from breaking up at that reduction.
        canvas.DrawImage(sleeper, SKRect.Create(s_middle.X + 6 - SeikaAsleep.Width / 2 * Size, s_middle.Y - 16 - SeikaAsleep.Height / 2 * Size, SeikaAsleep.Width * Size, SeikaAsleep.Height * Size), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Nearest));
        // After the image, so that the warm light falls on the sleeper too.
        canvas.Glow(-36, 56, 130, new(0xff, 0xd8, 0x80), 0.36f);
    }

    /// <summary>Some blades that lie as the star has blown them.</summary>
    /// <param name="Far">From the middle of the crater; its rim is at 1.</param>
    /// <param name="Out">The direction away from the middle: −1 is to the left, 1 to the right.</param>
    readonly record struct Tuft(float X, float Y, float Far, float Out, float Tall);
}
