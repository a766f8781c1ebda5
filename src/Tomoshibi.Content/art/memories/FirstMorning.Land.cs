/*
 * Paints the landscape shared by both pictures from back to front: sky, sea, mountains, the town
 * on either side, then the hill. Land hands one seeded Random down through these steps, so their
 * order and the number of draws in each decide how the later ones look. TownY and Shore place
 * things in the town by distance, Crest and PathAt place them on the hill, and outlines and
 * details use the same functions to stay aligned. Tuft stands apart: Company calls it for each
 * person, and it seeds its own Random.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

static partial class FirstMorning
{
    // How many times as far as the first roofs the last ones are.
    const float Farthest = 7;

    /// <summary>
    /// Grass picks from these by fixed index: 0 to 2 for ordinary blades, 3 for lit ones. Tuft uses
    /// only 0 and 1.
    /// </summary>
    static readonly SKColor[] s_grass = [new(0x4c, 0x78, 0x74), new(0x60, 0x90, 0x78), new(0x88, 0xac, 0x78), new(0xf0, 0xe0, 0x90)];

    /// <summary>The bay from the hill above it. What is far is as bright as the sky.</summary>
    static void Land(SKCanvas canvas)
    {
        // One draw more in Heaven, say for another cloud, changes the glitter, the houses and the
        // grass that come after it.
        var random = new Random(7);
        Heaven(canvas, random);
        Sea(canvas, random);
        Mountains(canvas);
        foreach (var side in new[] { -1, 1 }) Town(canvas, random, side);
        Hill(canvas, random);
    }

    static void Sea(SKCanvas canvas, Random random)
    {
        using (var water = Brush.Box(new(-640, Horizon, 640, 150), 0)) canvas.Fill(water, Brush.Down(water.Bounds, new(0xff, 0xe0, 0xa8), new(0xf0, 0xa8, 0xa8), new(0x80, 0x78, 0xc0)));
        using var builder = new SKPathBuilder();
        for (var i = 0; i < 260; i++)
        {
            // The sum of two draws less 1 crowds the glitter around x 0, under the sun. It spreads
            // up to 26 to either side at the horizon, and up to 96 at the near end.
            var near = random.NextSingle();
            var (x, y) = ((random.NextSingle() + random.NextSingle() - 1) * (26 + near * 70), Horizon + 1 + near * 146);
            var half = 2 + near * random.Next(4, 18);
            builder.AddOval(new(x - half, y - 0.3f - near, x + half, y + 0.3f + near));
        }

        // Filled as one path, the ovals don't build up their translucent colour where they
        // overlap.
        using var glitter = builder.Detach();
        canvas.Fill(glitter, new SKColor(0xff, 0xfa, 0xe0, 0xe0));
        canvas.At(46, Horizon + 12, 0.2f, static ship => TitleHarbour.Ship(ship, 0, 0));
    }

    /// <summary>At the right the one with the stair.</summary>
    static void Mountains(SKCanvas canvas)
    {
        canvas.At(-330, -46, 0.36f, static peaks => Mountain.Peaks(peaks, 9));
        canvas.Save();
        canvas.Translate(236, -44);
        canvas.Scale(-0.56f, 0.56f);
        Mountain.Summit(canvas);
        canvas.Restore();
        canvas.At(420, -46, 0.36f, static peaks => Mountain.Peaks(peaks, 6));
        // Painted after the mountains, so that the haze lies over their feet.
        FlatGlow(canvas, 0, Horizon, 640, 0.2f, new(0xff, 0xb8, 0x90), 0.9f);
        FlatGlow(canvas, 0, Horizon + 8, 460, 0.1f, new(0xff, 0xe8, 0xb8), 0.8f);
    }

    /// <summary>
    /// Height on the picture goes with 1 / away: the first roofs, at 1, stand at y 98, the last, at
    /// 7, at about -39, still below the horizon. So away must stay above zero.
    /// </summary>
    static float TownY(float away) => Horizon + 160 / away;

    /// <summary>
    /// Half the width of the water, without a sign: callers multiply by side. As side also shifts
    /// the sine, the two shores aren't mirror images.
    /// </summary>
    static float Shore(float away, int side) => 60 + 18 * MathF.Sin(away * 2.1f + side) + 34 / away;

    /// <summary>It wakes up: the first shutters are open, and the first kettles on.</summary>
    static void Town(SKCanvas canvas, Random random, int side)
    {
        var coast = Enumerable.Range(0, 30).Select(static i => MathF.Pow(Farthest, 1 - i / 29f)).ToArray();
        // The coast runs from far to near, so the outer corners must be the far one first and the
        // near one last, or the outline would cross itself.
        using (var land = Brush.Polygon([new(side * 640, TownY(Farthest)), .. coast.Select(away => new SKPoint(side * Shore(away, side), TownY(away))), new(side * 640, TownY(1))]))
        {
            canvas.Stroke(land, 2, new(0xff, 0xf4, 0xd0));
            canvas.Fill(land, Brush.Down(land.Bounds, new(0xff, 0xc8, 0xa8), new(0xa8, 0x84, 0xa8)));
        }

        FlatGlow(canvas, side * 330, TownY(Farthest) - 2, 330, 0.05f, new(0xff, 0xd8, 0xb8), 0.9f);
        // Far rows first, so that nearer houses cover them. Shrinking by a tenth each time gives
        // 19 rows, the last at about 1.05.
        for (var away = Farthest; away > 1; away *= 0.9f)
        {
            var shore = Shore(away, side) + 8 / away;
            HouseRow.Paint(canvas, random, side < 0 ? -520 : shore, side < 0 ? -shore : 520, TownY(away), away, hour: TownHour.Daybreak);
            for (var x = shore + random.Next(300) / away; x < 520; x += (60 + random.Next(340)) / away) Smoke(canvas, side * x, TownY(away) - 20 / away, 1.4f / away);
        }

        // Only the left shore has it. At distance 5 it comes to about (-69, -30), just inland of
        // the water's edge.
        if (side < 0) canvas.At(-Shore(5, side) - 4, TownY(5), 0.2f, static tower => TitleHarbour.Lighthouse(tower, 0, 0, 1, isLit: false));
        FlatGlow(canvas, side * 260, 20, 300, 0.12f, new(0xff, 0xd8, 0xc8), 0.5f);
    }

    /// <summary>
    /// The curves are relative: the plume climbs 64 times size and ends 4 times size to the right.
    /// In the farthest row size is 0.2, so it is about 13 high.
    /// </summary>
    static void Smoke(SKCanvas canvas, float x, float y, float size) =>
        Line(canvas, $"M{x} {y} c{-6 * size} {-12 * size} {6 * size} {-18 * size} {1 * size} {-34 * size} c{-5 * size} {-14 * size} {6 * size} {-18 * size} {3 * size} {-30 * size}", 4 * size, new(0xff, 0xf4, 0xec, 0x80));

    /// <summary>
    /// Around 86 for x within 120 of the middle, rising to around 74 from 350 outwards, with a
    /// ripple of 2.
    /// </summary>
    static float Crest(float x) => 86 - 12 * Math.Clamp((MathF.Abs(x) - 120) / 230, 0, 1) + 2 * MathF.Sin(x / 31);

    static void Hill(SKCanvas canvas, Random random)
    {
        Shape(canvas, "M-640 340 L" + string.Join(" L", Enumerable.Range(-64, 129).Select(static i => $"{i * 10} {Crest(i * 10)}")) + " V340 Z", new(0xa0, 0xac, 0x80), new(0x2c, 0x3c, 0x68), 0);
        Path(canvas, random);
        Shadows(canvas, (350, 112, 1.8f));
        // Rows go down the slope, each over the one before, at 0, 5, 10.3, 15.9, 21.9, 28.2, 34.9
        // and so on.
        for (var down = 0f; down < 210; down += 5 + down * 0.06f)
        {
            Grass(canvas, random, down);
            // Only the row at 28.2 falls in this range, so the tree is painted once and later rows
            // cover its foot. Other steps in the loop could paint it twice or not at all.
            if (down is > 25 and < 32) canvas.At(352, 108, 1.1f, static tree => Foliage.Cherry(tree, isInBlossom: true));
        }
    }

    static void Path(SKCanvas canvas, Random random)
    {
        var way = Enumerable.Range(0, 24).Select(static i => 84 + i * 10f).ToArray();
        using (var path = Brush.Polygon([.. way.Select(static y => new SKPoint(PathAt(y).X - PathAt(y).Half, y)), .. way.Reverse().Select(static y => new SKPoint(PathAt(y).X + PathAt(y).Half, y))]))
            canvas.Fill(path, Brush.Down(path.Bounds, new(0xff, 0xdc, 0xb0), new(0xc8, 0xa0, 0xa0), new(0x80, 0x70, 0x94)));
        using var pebbles = new SKPathBuilder();
        for (var i = 0; i < 90; i++)
        {
            // The root makes pebbles more frequent further down, where the path is wider.
            var y = 88 + MathF.Sqrt(random.NextSingle()) * 180;
            var (middle, half) = PathAt(y);
            var (x, size) = (middle + (random.NextSingle() * 2 - 1) * half, Size(y) * (0.8f + random.NextSingle() * 2.4f));
            pebbles.AddOval(new(x - size, y - size * 0.5f, x + size, y + size * 0.5f));
        }

        using var stones = pebbles.Detach();
        canvas.Fill(stones, new SKColor(0x70, 0x58, 0x80, 0x90));
    }

    /// <summary>Down to the town: its middle, and half its width.</summary>
    static (float X, float Half) PathAt(float y)
    {
        // At y 84 the half width is 4, at 184 it is 38. Above about 72 it turns negative, and then
        // Grass leaves nothing out.
        var near = (y - 84) / 100;
        return (-14 + 16 * near + 5 * MathF.Sin(near * 7), 4 + 34 * near);
    }

    static void Grass(SKCanvas canvas, Random random, float down)
    {
        // One builder for each colour, so a whole row needs just four fills, with the lit blades
        // last and on top.
        var blades = s_grass.Select(static _ => new SKPathBuilder()).ToArray();
        using var dew = new SKPathBuilder();
        for (var x = -470f; x < 470; x += (2 + random.Next(4)) * (0.7f + down * 0.016f))
        {
            var y = Crest(x) + down + random.Next(5);
            if (MathF.Abs(x - PathAt(y).X) < PathAt(y).Half) continue;

            var size = Size(y);
            var (tall, lean) = ((7 + random.Next(12)) * size, (random.Next(14) - 7) * size);
            // Blades along the crest are lit, and a few others.
            var blade = blades[down < 4 || random.Next(5) == 0 ? 3 : random.Next(3)];
            blade.MoveTo(x - size, y + 3);
            blade.LineTo(x + lean, y - tall);
            blade.LineTo(x + size, y + 3);
            if (random.Next(16) == 0) dew.AddCircle(x + lean, y - tall, 0.9f * size);
        }

        foreach (var (builder, color) in blades.Zip(s_grass))
            using (builder)
            using (var path = builder.Detach())
                canvas.Fill(path, Palette.Mix(color, new(0x30, 0x38, 0x70), Math.Clamp(down / 250, 0, 0.6f)));
        using var drops = dew.Detach();
        canvas.Fill(drops, SKColors.White);
    }

    /// <summary>Grass before somebody's feet, or before a lantern.</summary>
    static void Tuft(SKCanvas canvas, float x, float y, float width)
    {
        // Seeded by its place, a tuft looks the same each time and takes no draws from the
        // landscape.
        var random = new Random((int)x);
        var size = Size(y);
        for (var i = 0; i < 2; i++)
        {
            using var builder = new SKPathBuilder();
            // Needs a y below the horizon: at the horizon size is 0 and the count endless. For the
            // company it comes to 12 blades of each colour.
            for (var blade = 0; blade < 8 * width / size; blade++)
            {
                var (foot, tall) = (x + (random.NextSingle() - 0.5f) * 26 * width, (6 + random.Next(9)) * size);
                builder.AddPoly([new(foot - size, y + 4 * size), new(foot + (random.NextSingle() - 0.5f) * tall, y + 4 * size - tall), new(foot + size, y + 4 * size)], true);
            }

            using var blades = builder.Detach();
            canvas.Fill(blades, Palette.Mix(s_grass[i], new(0x30, 0x38, 0x70), Math.Clamp((y - 90) / 250, 0, 0.6f)));
        }
    }
}
