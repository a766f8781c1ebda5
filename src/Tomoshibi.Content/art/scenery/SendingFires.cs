/*
 * Paints a river at night, with signs of fire burning on the hills and lanterns drifting towards
 * them. Unwatched builds the scene from back to front: Far for all beyond the shore, Water for its
 * reflection, then the lanterns, the bank and the landing. Paint calls Unwatched and adds six
 * guests on top. Far runs twice, once upright and once flipped inside Water, and takes its random
 * numbers from fixed seeds, so that the reflection matches what stands above it. Shore is the line
 * where both meet.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The festival's last hour. Fires on the hills show the lanterns the way home; a cat has decided to go along.</summary>
static class SendingFires
{
    const float Shore = 10;

    /// <summary>
    /// Both the moon in Far and the glitter in Water are placed by this point, so they move
    /// together.
    /// </summary>
    static readonly SKPoint s_moon = new(214, -132);
    static readonly SKColor s_edge = new(0x08, 0x0a, 0x24);
    static readonly SKColor s_wood = new(0x28, 0x30, 0x70);
    static readonly SKColor s_mist = new(0x6c, 0x58, 0x98);

    /// <summary>For whoever stands there himself.</summary>
    public static Action<SKCanvas> Unwatched { get; } = Once(static canvas =>
    {
        Far(canvas);
        Water(canvas);
        Lanterns(canvas);
        Bank(canvas);
        Landing(canvas);
        DarkEdges(canvas, s_edge, 520);
    });

    public static Action<SKCanvas> Paint { get; } = Once(static canvas =>
    {
        // The guests come after DarkEdges and are not darkened by it. The moon stands at 214, so
        // those on the left bank have it on their right, and the two on the landing, at 250 and
        // 285, on their left.
        Unwatched(canvas);
        // Those who have to stay. The two on the landing have forgotten to put their lanterns on the water.
        foreach (var (x, y, size, number) in new[] { (-309f, 166f, 0.72f, 8), (-276, 170, 0.8f, 10), (-188, 186, 0.84f, 1), (-146, 196, 0.74f, 9), (250, 174, 0.7f, 3), (285, 174, 0.7f, 11) })
            Festival.Guest(canvas, x, y, size, number, light: PlaceLight.Moon, isLitFromRight: x < 0);
    });

    static void Far(SKCanvas canvas)
    {
        Sky(canvas, new(0x04, 0x08, 0x28), new(0x12, 0x1a, 0x54), new(0x38, 0x34, 0x84), new(0xa8, 0x68, 0x94), new(0x38, 0x34, 0x84));
        Stars(canvas, 21, -10);
        Moon(canvas, s_moon.X, s_moon.Y, 30);
        var random = new Random(8);
        for (var i = 0; i < 16; i++) FlatGlow(canvas, random.Next(-560, 560), -150 + random.Next(130), 60 + random.Next(120), 0.1f, new(0x90, 0x98, 0xe8), 0.3f);
        canvas.At(430, 0, 0.62f, static peaks => Mountain.Peaks(peaks, 441));
        FlatGlow(canvas, 0, -20, 640, 0.12f, new(0xf0, 0xa0, 0xa0), 0.5f);
        Hill(canvas, 3, -470, -84, 220);
        Hill(canvas, 4, 540, -98, 260);
        Hill(canvas, 5, -232, -124, 170);
        Hill(canvas, 6, -10, -166, 190);
        // The signs have to follow their hills. This one is 100 wide at half size, so it reaches
        // from −258 to −208, about the middle of the hill at −232; the next is centred near −9, on
        // the hill at −10. Both are lit after the last hill, or a later hill could cover them.
        using (var gate = Brush.Path("M0 0 H100 M12 26 H88 M24 0 V90 M76 0 V90")) Fires(canvas, -258, -92, 0.5f, gate);
        using (var fire = Brush.Path("M52 0 C52 60 34 104 0 134 M52 62 C62 96 82 120 108 134 M12 34 L26 62 M96 28 L76 62")) Fires(canvas, -40, -128, 0.58f, fire);
        for (var row = 0; row < 4; row++)
        {
            HouseRow.Paint(canvas, random, -600, 600, Shore - 13 + row * 4.4f, 2.6f - row * 0.34f, lit: 0.95f);
            // Painted after the second row, so that the two rows still to come hide the pagoda's
            // foot.
            if (row == 1) canvas.At(196, Shore - 4, 0.62f, LanternTown.Pagoda);
        }
    }

    /// <summary>Trees from the summit down to the town. The moon shines on their right sides.</summary>
    static void Hill(SKCanvas canvas, int seed, float x, float top, float half)
    {
        const int Rows = 11;
        var random = new Random(seed);
        for (var row = 0; row < Rows; row++)
        {
            using SKPathBuilder trees = new(), lit = new();
            var down = row / (float)Rows;
            for (var aside = -half; aside < half; aside += 4 + random.NextSingle() * 3)
            {
                // Two ridges, the lower one beside the summit.
                var way = aside / half;
                // At the middle the height is nearly the full one and at both ends it is 0, so the
                // hill runs out at the shore. Halfway out it is about 0.6 of the whole: 0.435 from
                // the power and 0.16 from the sine. As aside stays within half, the power never
                // gets a negative base, which would give NaN.
                var summit = Shore - (Shore - top) * (MathF.Pow(1 - MathF.Abs(way), 1.2f) + 0.16f * MathF.Sin(MathF.PI * MathF.Abs(way)) + 0.05f * MathF.Sin(way * 17 + seed) * (1 - MathF.Abs(way)));
                var (foot, middle, tall, wide) = (summit + (Shore - summit) * down + 6 + random.Next(5), x + aside, 9 + random.Next(8), 3.4f + random.NextSingle() * 2);
                trees.AddPoly([new(middle - wide, foot), new(middle, foot - tall), new(middle + wide, foot)], true);
                // The ground under each tree is 16 wide while the trees are at most 7 apart, and
                // it reaches 24 down, farther than the next row lies. So no sky shows through
                // between the trunks.
                trees.AddRect(new(middle - 8, foot - 1, middle + 8, foot + 24));
                lit.AddPoly([new(middle + 0.6f, foot - 3), new(middle, foot - tall), new(middle + wide, foot - 1)], true);
            }

            // The share of mist grows with the square of the way down, from 0 at the summit to
            // about 0.45 in the lowest row.
            var color = Palette.Mix(s_wood, s_mist, 0.55f * down * down);
            using (var wood = trees.Detach()) canvas.Fill(wood, color);
            using var side = lit.Detach();
            canvas.Fill(side, color.Lighter(0.09f));
        }
    }

    /// <summary>A sign of bonfires on a hillside, and their smoke.</summary>
    static void Fires(SKCanvas canvas, float x, float y, float size, SKPath sign) => canvas.At(x, y, size, hill =>
    {
        var area = sign.Bounds;
        hill.Glow(area.MidX, area.MidY, 190, new(0xff, 0x78, 0x38), 0.6f);
        // Smoke: each puff is 24 higher, 13 farther to the right, larger and fainter than the one
        // before.
        for (var i = 0; i < 5; i++) hill.Glow(area.MidX + 12 + i * 13, area.Top - 10 - i * 24, 44 + i * 12, new(0xc8, 0x70, 0x78), 0.24f - i * 0.03f);
        using var measure = new SKPathMeasure(sign);
        // The measure sees one stroke of the sign at a time and begins on the first, so the move
        // to the next comes at the end. Fires burn every 8.4 units from the start of each stroke;
        // one of 100 gets 12.
        do
        {
            for (var way = 0f; way <= measure.Length; way += 8.4f)
            {
                var place = measure.GetPosition(way);
                hill.Glow(place.X, place.Y, 15, Palette.FlameEdge);
                using var flame = Symbols.Flame(new(place.X - 3.4f, place.Y - 7, place.X + 3.4f, place.Y + 3));
                hill.Fill(flame, Palette.FlameHeart);
            }
        }
        while (measure.NextContour());
    });

    /// <summary>It shows all that burns once more.</summary>
    static void Water(SKCanvas canvas)
    {
        SKRect river = new(-600, Shore, 600, 260);
        StillWater.Mirror(canvas, river, 9, static mirror =>
        {
            // Read from the last to the first, these three turn a height upside down about the
            // shore and shorten it a little: the moon at −132 appears at 10 + 0.94 * 142, about
            // 143.
            mirror.Translate(0, Shore);
            mirror.Scale(1, -0.94f);
            mirror.Translate(0, -Shore);
            Far(mirror);
        });
        // Modulate multiplies the reflection by these colours, so it gets darker and bluer with
        // depth: red keeps about 72 percent at the shore and 28 at the river's lower end.
        using (var depth = new SKPaint { BlendMode = SKBlendMode.Modulate, Shader = Brush.Down(river, new(0xb8, 0xb4, 0xe0), new(0x78, 0x84, 0xc8), new(0x48, 0x58, 0xa4)) }) canvas.DrawRect(-600, Shore, 1200, 600, depth);
        var random = new Random(4);
        for (var i = 0; i < 420; i++)
        {
            var (near, x) = (random.NextSingle(), random.Next(-600, 600));
            // The moon glitters below itself.
            if (i % 3 == 0) x = (int)(s_moon.X + (random.NextSingle() - 0.5f) * (20 + near * 90));
            // Near is squared for the height, so the glints crowd towards the shore: 0.5 lies only
            // 49 below the first of them, 1 lies 196 below. They also get longer and thicker as
            // they come nearer.
            var half = 2 + near * random.Next(6, 24);
            Line(canvas, $"M{x - half} {Shore + 3 + near * near * 196} h{half * 2}", 0.5f + near * 1.3f, (i % 3 == 0 ? new SKColor(0xff, 0xf0, 0xd8) : new(0xa0, 0xb0, 0xf8)).WithAlpha((byte)random.Next(40, 150)));
        }

        Line(canvas, $"M-600 {Shore + 1} H600", 1.6f, new(0xff, 0xd0, 0xb0, 0x90), 1);
    }

    /// <summary>They drift in one long bend from the landing to the fires.</summary>
    static void Lanterns(SKCanvas canvas)
    {
        const int Count = 84;
        var random = new Random(31);
        for (var i = 0; i < Count; i++)
        {
            // Lanterns are painted from the farthest to the nearest, so near ones cover far ones.
            // Number 42, about half way, has a near of 0.36, which puts it at 52.9 with size 0.34.
            var near = MathF.Pow(i / (Count - 1f), 1.5f);
            var (y, size) = (Shore + 4 + MathF.Pow(near, 1.5f) * 180, 0.07f + near * 0.76f);
            // A sine makes the bend, and the fraction of i * 0.618 spreads the lanterns evenly
            // across it, with some chance added. The stream widens from 24 to 374. The random
            // number is drawn before the test below, so a lantern left out does not move the
            // others.
            var x = 8 + 70 * MathF.Sin(near * 4.6f) * (0.3f + near) + (i * 0.618f % 1 - 0.5f + (random.NextSingle() - 0.5f) * 0.3f) * (24 + near * 350);
            // Where somebody stands, there is no water, and the cat wants to be alone.
            if (x < -90 - (y - 150) * 0.4f && near > 0.6f || near > 0.5f && MathF.Abs(x - 36) < 64 * size) continue;

            FloatingLantern.Paint(canvas, x, y, size, i);
        }

        // The cat's own lantern stands in the gap kept free around 36, and the cat is painted over
        // it.
        FloatingLantern.Paint(canvas, 36, 152, 0.86f, 3);
        TitleHarbour.Cat(canvas, 22, 153);
    }

    static void Bank(SKCanvas canvas)
    {
        Shape(canvas, "M-620 118 C-470 116 -330 118 -236 140 C-170 156 -120 190 -96 260 H-620 Z", new(0x50, 0x4c, 0x84), new(0x18, 0x18, 0x40), 2);
        Line(canvas, "M-600 119 C-470 117 -330 119 -236 141 C-174 156 -124 190 -100 250", 2.2f, new(0xc8, 0xb0, 0xd8, 0xc0));
        // The grass starts from a level of 120, and right of −236 from a curve that falls from 140
        // to about 210 at −110, roughly as the bank does. It has to be changed with the shape
        // above.
        Grass(canvas, 5, -600, -110, static x => x < -236 ? 120 : 140 + (x + 236) * (x + 236) * 0.0044f);
    }

    /// <summary>Here the lanterns are put on the water.</summary>
    static void Landing(SKCanvas canvas)
    {
        for (var i = 0; i < 9; i++)
        {
            var x = 206 + i * 24;
            Shape(canvas, $"M{x} 158 h22 l6 26 h-25 Z", new(0x88, 0x68, 0x88), new(0x50, 0x3c, 0x68), 1.4f);
        }

        // The beam comes after the planks to cover their front ends at 184.
        Shape(canvas, "M208 184 H434 V192 H210 Z M218 190 h8 v40 h-8 Z M304 190 h8 v40 h-8 Z", new(0x50, 0x3c, 0x60), new(0x20, 0x1c, 0x40), 1.6f);
        FloatingLantern.Paint(canvas, 222, 172, 0.5f, 4);
    }

    static void Grass(SKCanvas canvas, int seed, float from, float to, Func<float, float> ground)
    {
        var random = new Random(seed);
        using var blades = new SKPathBuilder();
        for (var x = from; x < to; x += 0.7f)
        {
            // The product of two random numbers is mostly small, so the blades stand thick along
            // the edge and get sparse up to 80 below it.
            var (tall, lean, down) = (5 + random.Next(9), random.Next(-5, 6), random.NextSingle() * random.NextSingle() * 80);
            blades.MoveTo(x, ground(x) + down + 3);
            blades.QuadTo(x + lean * 0.3f, ground(x) + down - tall * 0.6f, x + lean, ground(x) + down - tall);
        }

        using var grass = blades.Detach();
        canvas.Edge(grass, 1.3f, new(0x74, 0x78, 0xb8, 0xa8));
    }
}
