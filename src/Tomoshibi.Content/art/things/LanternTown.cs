/*
 * Paints a town in perspective from one number per place, its distance: Y turns it into a height
 * on the canvas, and widths and sideways offsets are divided by it. Paint lays down the ground,
 * the river, the streets and the bitten quarter, then goes through the rows of houses from far to
 * near, so that nearer ones cover farther ones. Pagoda and bridge are slipped in between the rows
 * where they belong. River and streets are functions of the distance, which both the painting and
 * the choice of building plots ask, so houses keep clear of them.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// 宵の都 from above. Its streets are rivers of light. All of it stands on one plain: a
/// place is so and so many times as far away as the nearest roofs.
/// </summary>
static class LanternTown
{
    /// <summary>
    /// The height that places approach as they get infinitely far. At a distance of 1 they are Drop
    /// below it, at 110; at Farthest they are at about −36.
    /// </summary>
    const float Horizon = -76;
    const float Drop = 186;
    const float Nearest = 1.12f;
    const float Farthest = 4.7f;
    const float PagodaX = 64;
    const float PagodaAt = 2.7f;
    const float BridgeAt = 2.06f;

    static readonly SKColor s_edge = new(0x0c, 0x0c, 0x28);
    static readonly SKColor s_darkness = TownHour.Evening.Walls[^1];

    // The dark quarter that a beast has bitten out of the town, with the marks of teeth along its edge.
    static readonly (float X, float Y, float Radius)[] s_bites =
    [
        (-316, 16, 142),
        .. Enumerable.Range(-3, 8).Select(static tooth => (-316 + 146 * MathF.Cos(tooth * 0.4f), 16 + 146 * MathF.Sin(tooth * 0.4f) / 2.2f, 34f)),
    ];

    /// <summary>
    /// Half the width at a distance of 1, and where the middle runs. What is divided by away
    /// shrinks with distance, so the streets draw together. In the first one both offsets vanish at
    /// PagodaAt: it leads to the pagoda.
    /// </summary>
    static readonly (float Width, Func<float, float> Middle)[] s_streets =
    [
        (19, static away => PagodaX + (PagodaAt - away) * -83 / away + 20 * MathF.Sin((PagodaAt - away) * 3) / away),
        (12, static away => -20 + (40 * MathF.Sin(away * 2) - 250) / away),
        (12, static away => 92 + (226 + 20 * MathF.Sin(away * 2.6f)) / away),
        (10, static away => -60 - 640 / away),
        (10, static away => 120 + 600 / away),
    ];

    /// <param name="isAsleep">All but the pagoda have blown out their lights.</param>
    /// <param name="isBitten">Something has eaten the lights of a quarter.</param>
    public static void Paint(SKCanvas canvas, bool isAsleep = false, bool isBitten = false)
    {
        Shape(canvas, $"M-620 {Y(Farthest)} H620 V130 H-620 Z", isAsleep ? new(0x30, 0x34, 0x6c) : new(0x6c, 0x54, 0x88), isAsleep ? s_darkness : new(0x24, 0x20, 0x4c), 0);
        if (!isAsleep) FlatGlow(canvas, 0, Y(Farthest), 620, 0.03f, new(0xf0, 0x98, 0xa0), 0.8f);
        River(canvas, isAsleep);
        // With a fixed seed the same town appears at every call with the same flags.
        var random = new Random(11);
        foreach (var (width, middle) in s_streets) Street(canvas, random, width, middle, isAsleep);
        // After river and streets, whose light it swallows, but before the houses, which stand on
        // it and are darkened one by one.
        if (isBitten) Bites(canvas);
        var row = 0;
        // Multiplying packs the rows evenly in perspective. There are 19, from 4.7 down to about
        // 1.16, and the fourth, tenth and sixteenth are streets.
        for (var away = Farthest; away > Nearest; away *= 0.925f, row++)
        {
            // True once, for the first row that isn't farther than the pagoda: away / 0.925 is the
            // row before. Here that is between 2.72 and 2.52.
            if (away / 0.925f > PagodaAt && away <= PagodaAt) canvas.At(PagodaX, Y(PagodaAt) + 3, 0.86f, Pagoda);
            if (away / 0.925f > BridgeAt && away <= BridgeAt) Bridge(canvas);
            Row(canvas, random, away, isStreet: row % 6 == 3, isAsleep, isBitten);
        }
    }

    /// <summary>
    /// Needs a distance above 0. Twice as far means half as far below the horizon.
    /// </summary>
    static float Y(float away) => Horizon + Drop / away;

    /// <summary>
    /// Where the middle of the river is at a distance. It swings around x = 30, by 330 units at
    /// most when away is 1.
    /// </summary>
    static float RiverAt(float away) => 30 + 330 * MathF.Sin(away * 2.03f - 1.17f) / away;

    static void Bites(SKCanvas canvas)
    {
        // The mist below keeps only a part of what is already there. In a layer of its own that
        // touches just the bites; straight on the canvas it would erase the town.
        canvas.SaveLayer();
        foreach (var (x, y, radius) in s_bites) Shape(canvas, $"M{x - radius} {y} a{radius} {radius / 2.2f} 0 1 0 {radius * 2} 0 a{radius} {radius / 2.2f} 0 1 0 {-radius * 2} 0 Z", s_darkness, s_darkness, 0);
        // Far away there is mist over it, as over all of the town.
        using var mist = new SKPaint { BlendMode = SKBlendMode.DstIn, Shader = Brush.Down(new(0, Y(Farthest), 0, Y(2.8f)), SKColors.Transparent, SKColors.White) };
        canvas.DrawPaint(mist);
        canvas.Restore();
    }

    /// <summary>
    /// Bites are circles seen flat, 2.2 times as wide as high. Stretching y by the same number
    /// makes them round again: 60 below the middle of the large one counts as 132, which is within
    /// 142.
    /// </summary>
    static bool IsEaten(float x, float y) => s_bites.Any(bite => new Vector2(x - bite.X, (y - bite.Y) * 2.2f).Length() < bite.Radius);

    /// <summary>
    /// Two waves make the far edge of the town ragged, between 3.1 and 4.7.
    /// </summary>
    static float TownEndsAt(float x) => 3.9f + MathF.Sin(x * 0.021f) * 0.5f + MathF.Sin(x * 0.13f) * 0.3f;

    /// <summary>Nobody has built on the water or in a street, nor so close before it that they would hide it.</summary>
    static bool IsFree(float x, float half, float away) =>
        MathF.Abs(x - RiverAt(away)) < 50 / away + half || MathF.Abs(x - RiverAt(away * 1.07f)) < 50 / away + half ||
        (away < BridgeAt && away > BridgeAt * 0.86f && MathF.Abs(x - RiverAt(BridgeAt)) < 36 + half) ||
        s_streets.Any(street => MathF.Abs(x - street.Middle(away)) < (street.Width + 3) / away + half);

    /// <summary>
    /// Goes down the left bank and back up the right one, so that the points make one closed
    /// outline. The caller disposes of the path.
    /// </summary>
    static SKPath Ribbon(float width, Func<float, float> middle)
    {
        // From Farthest to 1 in 69 steps of equal ratio, a little nearer than the nearest row, so
        // that the ribbon doesn't end in front of it.
        var bank = Enumerable.Range(0, 70).Select(static i => Farthest * MathF.Pow(1 / Farthest, i / 69f)).ToArray();
        return Brush.Polygon([
            .. bank.Select(away => new SKPoint(middle(away) - width / away, Y(away))),
            .. bank.Reverse().Select(away => new SKPoint(middle(away) + width / away, Y(away))),
        ]);
    }

    static void River(SKCanvas canvas, bool isAsleep)
    {
        using var water = Ribbon(48, RiverAt);
        // Before the water, which covers the inner half of the glow.
        if (!isAsleep) canvas.Stroke(water, 5, new(0xff, 0xb0, 0x70, 0xb0), 2);
        canvas.Fill(water, Brush.Down(new(0, Y(Farthest), 0, 90), new(0xd0, 0x90, 0xa8), new(0x58, 0x68, 0xb8), new(0x20, 0x38, 0x80)));
        // Numbers of its own, so that the ripples don't change what the streets and rows get.
        var random = new Random(5);
        for (var i = 0; i < 150; i++)
        {
            var away = Nearest + random.NextSingle() * 3;
            var (side, half) = (random.NextSingle() * 2 - 1, (3 + random.Next(9)) / away);
            var x = RiverAt(away) + side * 38 / away;
            // The nearer a ripple is to a bank, the more it takes the colour of the lanterns
            // there; while the town sleeps it stays blue.
            Line(canvas, $"M{x - half} {Y(away)} h{half * 2}", 1.3f / away, Palette.Mix(new(0xa0, 0xb0, 0xf0), Palette.Flame, isAsleep ? 0 : MathF.Abs(side)).WithAlpha((byte)random.Next(70, 220)));
        }
    }

    /// <summary>So full of people with lanterns that it looks like a river.</summary>
    static void Street(SKCanvas canvas, Random random, float width, Func<float, float> middle, bool isAsleep)
    {
        using var street = Ribbon(width, middle);
        if (isAsleep)
        {
            canvas.Fill(street, Brush.Down(new(0, Horizon, 0, 100), new(0x50, 0x58, 0x94), new(0x38, 0x3c, 0x74)));
            return;
        }

        // Two faint edges of different width lie over each other and make a soft shine beside the
        // street.
        foreach (var shine in new[] { 5, 10 }) canvas.Edge(street, shine, Palette.FlameEdge.WithAlpha(80));
        canvas.Fill(street, Brush.Down(new(0, Horizon, 0, 100), new(0xff, 0xa8, 0x60), new(0xc0, 0x60, 0x48)));
        using SKPathBuilder crowd = new(), lanterns = new();
        // A wider street has more people: 494 steps for a width of 19, 260 for one of 10. One in
        // three is a person, the others are lanterns.
        for (var i = 0; i < width * 26; i++)
        {
            // The power draws them towards the viewer: 0.5 becomes 0.38, a distance of 2.5 instead
            // of 2.9.
            var away = Nearest + MathF.Pow(random.NextSingle(), 1.4f) * (Farthest - Nearest);
            var side = random.NextSingle() * 2 - 1;
            var (x, y) = (middle(away) + side * width * 0.9f / away, Y(away));
            if (i % 3 == 0) crowd.AddOval(SKRect.Create(x, y - 4 / away, 2.6f / away, 5 / away));
            else lanterns.AddCircle(x, y - 3 / away, (1 + random.NextSingle()) / away);
        }

        using var people = crowd.Detach();
        canvas.Fill(people, new SKColor(0x60, 0x28, 0x38));
        using var lights = lanterns.Detach();
        canvas.Edge(lights, 2.4f, Palette.Flame.WithAlpha(110));
        canvas.Fill(lights, Palette.FlameHeart);
    }

    /// <param name="isStreet">One that runs across: nothing stands in it but its lamps.</param>
    static void Row(SKCanvas canvas, Random random, float away, bool isStreet, bool isAsleep, bool isBitten)
    {
        // With random numbers of its own, so that the sleeping town has the same houses.
        var row = new HouseRow(new((int)(away * 100)), Y(away), away);
        // Each turn moves x on before it may skip the plot, so the loop ends even where nobody
        // builds.
        for (var x = -500f; x < 420;)
        {
            var (left, width) = (x, (17 + random.Next(13)) / away);
            var middle = left + width / 2;
            // True where the ground must stay free, not where a house may stand.
            var isFree = IsFree(middle, width / 2, away);
            // After a blocked plot only a small step, so that houses begin close to the bank or
            // street; after a usable one its whole width and a gap.
            x += isFree ? 6 / away : width + random.Next(4) / away;
            if (isFree || away > TownEndsAt(left)) continue;

            // Judged by the middle of the plot, so a house is dark as a whole or not at all.
            var isDark = isAsleep || (isBitten && IsEaten(middle, Y(away)));
            if (!isStreet) row.Add(left, width, isDark);
            else if (!isDark) row.AddLamp(middle);
        }

        row.Paint(canvas);
    }

    static void Bridge(SKCanvas canvas)
    {
        // Centred on the river at its own distance, where the water is about 23 to either side;
        // the bridge reaches 34.
        var (x, y) = (RiverAt(BridgeAt), Y(BridgeAt));
        canvas.Glow(x, y + 2, 44, Palette.Flame);
        var red = new SKColor(0xd8, 0x50, 0x40);
        Shape(canvas, $"M{x - 34} {y + 2} Q{x} {y - 18} {x + 34} {y + 2} L{x + 31} {y + 5} Q{x} {y - 8} {x - 31} {y + 5} Z", red, red.Darker(0.5f), 0.8f);
        for (var i = 0; i < 9; i++)
        {
            // The posts follow the arch: those at the ends rise by about 1, the middle one, where
            // the sine is 1, by 10.
            var (post, rise) = (x - 32 + i * 8, y - 10 * MathF.Sin(MathF.PI * (i + 0.3f) / 8.6f));
            Line(canvas, $"M{post} {rise} v-5", 1.2f, red.Lighter(0.1f));
            if (i % 2 == 0) canvas.Glow(post, rise - 6, 6, Palette.FlameHeart);
        }

        Line(canvas, $"M{x - 33} {y - 3} Q{x} {y - 23} {x + 33} {y - 3}", 1.2f, red.Lighter(0.2f));
    }

    /// <summary>It carries the town's light: as long as the great lantern at its top burns, nobody there is lost. 160 high.</summary>
    public static void Pagoda(SKCanvas tower)
    {
        var (wood, tile, stone) = (new SKColor(0x94, 0x50, 0x50), new SKColor(0x4c, 0x50, 0x90), new SKColor(0xa0, 0x88, 0xa0));
        tower.Glow(0, -132, 190, Palette.Flame, 0.75f);
        tower.Glow(0, -10, 90, Palette.Flame, 0.7f);
        for (var i = 0; i < 2; i++) Shape(tower, $"M{-34 + i * 6} {-i * 7} L{-32 + i * 6} {-7 - i * 7} H{32 - i * 6} L{34 - i * 6} {-i * 7} Z", stone, stone.Darker(0.5f), 1);
        for (var floor = 0; floor < 4; floor++)
        {
            // Each floor is 2.6 narrower on either side. Wall and roof make 16 + 9 = 25, just the
            // step between floors, so the next one stands on the ridge of this roof.
            var (half, low, high) = (18.5f - floor * 2.6f, -14 - floor * 25f, 16f);
            Shape(tower, $"M{-half} {low} V{low - high} H{half} V{low} Z", wood, wood.Darker(0.4f), 1);
            for (var i = 0; i < 3; i++)
            {
                var x = (i - 1) * half * 0.62f;
                Shape(tower, $"M{x - half * 0.22f} {low - 2} v-10 h{half * 0.44f} v10 Z", Palette.FlameHeart, Palette.Flame, 0.7f);
            }

            Line(tower, $"M{-half - 3} {low - 3} H{half + 3}", 1.4f, wood.Lighter(0.2f));
            var (eave, top) = (half + 13, low - high - 9);
            Shape(tower, $"M{-eave} {low - high - 1} Q{-half - 2} {low - high - 2} {-half + 3} {top} H{half - 3} Q{half + 2} {low - high - 2} {eave} {low - high - 1} L{eave - 4} {low - high + 3} H{4 - eave} Z", tile.Lighter(0.2f), tile.Darker(0.4f), 1.1f);
            // The lines spread from the ridge to the wider eaves, as both ends use the same share
            // of their width.
            for (var i = -4; i <= 4; i++) Line(tower, $"M{i * half * 0.2f} {top} L{i * eave * 0.2f} {low - high + 1}", 0.7f, s_edge.WithAlpha(150));
            Line(tower, $"M{4 - eave} {low - high + 3} H{eave - 4}", 1, new(0xff, 0xc0, 0x80));
        }

        tower.Glow(0, -126, 60, Palette.FlameHeart, 1);
        tower.At(0, -142, 0.6f, static lantern => Wayside.Lantern(lantern, 0, 0, 1));
        // After the lantern, to cover its upper end. The tip at −162 is the highest point.
        Shape(tower, "M-17 -137 Q-6 -140 -2 -148 L0 -162 L2 -148 Q6 -140 17 -137 L13 -134 H-13 Z", tile.Lighter(0.2f), tile.Darker(0.4f), 1);
    }
}
