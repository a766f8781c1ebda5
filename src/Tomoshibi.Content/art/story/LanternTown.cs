/*
 * Paints a town on a flat plain, where one number, the distance `away`, sets the height in the
 * picture through Y and shrinks houses, streets and lights by division. Paint lays down ground,
 * river, streets and dark bites, then goes from the farthest row to the nearest, so that near
 * houses cover far ones, and slips in the pagoda and the bridge when their distance comes up.
 * RiverAt, s_streets and s_bites serve both for painting and for placing houses, which keeps the
 * two in step. Streets and rows share one seeded Random, so an added or dropped draw changes
 * everything painted after it.
 */
using SkiaSharp;
using static System.FormattableString;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// 宵の都 from above. Its streets are rivers of light, and something has bitten into it. All of it stands on one plain: a
/// place is so and so many times as far away as the nearest roofs.
/// </summary>
static class LanternTown
{
    public const float PagodaX = 64;

    const float Horizon = -76;
    const float Drop = 186;
    const float Nearest = 1.12f;
    const float Farthest = 4.7f;
    const float PagodaAt = 2.7f;
    const float BridgeAt = 2.06f;

    static readonly SKColor s_edge = new(0x0c, 0x0c, 0x28);
    static readonly SKColor s_haze = new(0x80, 0x64, 0xa0);
    static readonly SKColor[] s_walls = [new(0xb4, 0x80, 0x70), new(0x8c, 0x68, 0x80), new(0xd0, 0xa0, 0x80), new(0x1c, 0x1e, 0x46)];
    static readonly SKColor[] s_roofs = [new(0x50, 0x58, 0x98), new(0x6c, 0x50, 0x84), new(0x44, 0x68, 0x90), new(0x18, 0x1c, 0x42)];
    /// <summary>
    /// The last wall and roof colours are kept for bitten houses: Next(s_dark) yields 0 to 2 and so
    /// leaves them out. Both tables need the same length, and s_walls must stand above this line,
    /// because static fields are set in the order in which they are written.
    /// </summary>
    static readonly int s_dark = s_walls.Length - 1;

    // Where teeth have been, in the picture.
    static readonly (float X, float Y, float Radius)[] s_bites = [(-330, 6, 130), (-196, -20, 48), (-160, 6, 46), (-176, 38, 52), (-250, 60, 60)];

    /// <summary>
    /// Width is half the street's breadth at distance 1. A constant plus a constant / away makes a
    /// straight street that heads for the first constant on the horizon, and the sines bend the
    /// others. In the first street both added terms are zero at PagodaAt, so it meets the pagoda at
    /// x = 64.
    /// </summary>
    static readonly (float Width, Func<float, float> Middle)[] s_streets =
    [
        (19, static away => PagodaX + (PagodaAt - away) * -83 / away + 20 * MathF.Sin((PagodaAt - away) * 3) / away),
        (12, static away => -20 + (40 * MathF.Sin(away * 2) - 250) / away),
        (12, static away => 92 + (226 + 20 * MathF.Sin(away * 2.6f)) / away),
        (10, static away => -60 - 640 / away),
        (10, static away => 120 + 600 / away),
    ];

    public static void Paint(SKCanvas canvas)
    {
        Shape(canvas, Invariant($"M-620 {Y(Farthest)} H620 V200 H-620 Z"), new(0x6c, 0x54, 0x88), new(0x24, 0x20, 0x4c), 0);
        FlatGlow(canvas, 0, Y(Farthest), 620, 0.03f, new(0xf0, 0x98, 0xa0), 0.8f);
        River(canvas);
        var random = new Random(11);
        foreach (var (width, middle) in s_streets) Street(canvas, random, width, middle);
        canvas.Save();
        // The largest bite reaches 130 / 2.2 = 59 above its middle, up to y = -53, while the
        // ground ends at about -36. The clip keeps it from darkening what lies above.
        canvas.ClipRect(new(-620, Y(Farthest), 620, 200));
        foreach (var (x, y, radius) in s_bites) Shape(canvas, Invariant($"M{x - radius} {y} a{radius} {radius / 2.2f} 0 1 0 {radius * 2} 0 a{radius} {radius / 2.2f} 0 1 0 {-radius * 2} 0 Z"), s_roofs[s_dark], s_walls[s_dark], 0);
        canvas.Restore();
        var row = 0;
        // Each row is 0.925 times as far off as the one before, which gives 19 rows from 4.7 down
        // to about 1.16.
        for (var away = Farthest; away > Nearest; away *= 0.925f, row++)
        {
            // Dividing by 0.925 gives back the distance of the row before, so each test holds for
            // a single row. The pagoda comes before row 8 (2.72 > 2.7 >= 2.52) and the bridge
            // before row 11 (2.16 > 2.06 >= 1.99), over what is behind them and under what is in
            // front.
            if (away / 0.925f > PagodaAt && away <= PagodaAt) Pagoda(canvas);
            if (away / 0.925f > BridgeAt && away <= BridgeAt) Bridge(canvas);
            Row(canvas, random, away, isStreet: row % 6 == 3);
        }
    }

    /// <summary>
    /// The farthest ground lies at -76 + 186 / 4.7, about -36, and the nearest row's at about 85.
    /// Greater distances come closer to Horizon without reaching it.
    /// </summary>
    static float Y(float away) => Horizon + Drop / away;

    static float RiverAt(float away) => 30 + 330 * MathF.Sin(away * 2.03f - 1.17f) / away;

    /// <summary>
    /// Stretching the height by 2.2 turns the test into one for a circle, and so matches the
    /// ellipses in Paint, which are 2.2 times as wide as they are high.
    /// </summary>
    static bool IsEaten(float x, float y) => s_bites.Any(bite => new Vector2(x - bite.X, (y - bite.Y) * 2.2f).Length() < bite.Radius);

    /// <summary>Nobody has built on the water or in a street, nor so close before it that they would hide it.</summary>
    static bool IsFree(float x, float half, float away) =>
        MathF.Abs(x - RiverAt(away)) < 50 / away + half || MathF.Abs(x - RiverAt(away * 1.07f)) < 50 / away + half ||
        (away < BridgeAt && away > BridgeAt * 0.86f && MathF.Abs(x - RiverAt(BridgeAt)) < 36 + half) ||
        s_streets.Any(street => MathF.Abs(x - street.Middle(away)) < (street.Width + 3) / away + half);

    /// <summary>
    /// Goes down the left bank and back up the right, so that the points form one closed outline.
    /// The 70 distances shrink by a constant factor from Farthest to 1, which ends the ribbon
    /// nearer than the last row. A width of 48 makes it 96 across at distance 1. The caller
    /// disposes the path.
    /// </summary>
    static SKPath Ribbon(float width, Func<float, float> middle)
    {
        var bank = Enumerable.Range(0, 70).Select(static i => Farthest * MathF.Pow(1 / Farthest, i / 69f)).ToArray();
        return Brush.Polygon([
            .. bank.Select(away => new SKPoint(middle(away) - width / away, Y(away))),
            .. bank.Reverse().Select(away => new SKPoint(middle(away) + width / away, Y(away))),
        ]);
    }

    static void River(SKCanvas canvas)
    {
        using var water = Ribbon(48, RiverAt);
        canvas.Stroke(water, 5, new(0xff, 0xb0, 0x70, 0xb0), 2);
        canvas.Fill(water, Brush.Down(new(0, Y(Farthest), 0, 90), new(0xd0, 0x90, 0xa8), new(0x58, 0x68, 0xb8), new(0x20, 0x38, 0x80)));
        // With a Random of its own, the glitter can change without moving a single house.
        var random = new Random(5);
        for (var i = 0; i < 150; i++)
        {
            var away = Nearest + random.NextSingle() * 3;
            // A side of 0 is midstream and takes the pale blue, 1 or -1 is near a bank and takes
            // the colour of flame.
            var (side, half) = (random.NextSingle() * 2 - 1, (3 + random.Next(9)) / away);
            var x = RiverAt(away) + side * 38 / away;
            Line(canvas, Invariant($"M{x - half} {Y(away)} h{half * 2}"), 1.3f / away, Palette.Mix(new(0xa0, 0xb0, 0xf0), Palette.Flame, MathF.Abs(side)).WithAlpha((byte)random.Next(70, 220)));
        }
    }

    /// <summary>So many people with lanterns that it flows.</summary>
    static void Street(SKCanvas canvas, Random random, float width, Func<float, float> middle)
    {
        using var street = Ribbon(width, middle);
        // Strokes of 4, 8 and 12 lie over one another, so the glow is densest at the street's
        // edge.
        for (var i = 1; i < 4; i++) canvas.Stroke(street, i * 4, Palette.FlameEdge.WithAlpha(60));
        canvas.Fill(street, Brush.Down(new(0, Horizon, 0, 100), new(0xff, 0xa8, 0x60), new(0xc0, 0x60, 0x48)));
        using SKPathBuilder crowd = new(), lanterns = new();
        // The crowd grows with the width: 494 for the widest street, 260 for the narrowest.
        for (var i = 0; i < width * 26; i++)
        {
            // The power pulls people towards the viewer: a draw of 0.5 becomes 0.38 and lands at
            // 2.48, not halfway at 2.91.
            var away = Nearest + MathF.Pow(random.NextSingle(), 1.4f) * (Farthest - Nearest);
            var side = random.NextSingle() * 2 - 1;
            var (x, y) = (middle(away) + side * width * 0.9f / away, Y(away));
            if (i % 3 == 0) crowd.AddOval(SKRect.Create(x, y - 4 / away, 2.6f / away, 5 / away));
            else lanterns.AddCircle(x, y - 3 / away, (1 + random.NextSingle()) / away);
        }

        using var people = crowd.Detach();
        canvas.Fill(people, new SKColor(0x60, 0x28, 0x38));
        using var lights = lanterns.Detach();
        canvas.Stroke(lights, 2, Palette.Flame.WithAlpha(140), 1.4f);
        canvas.Fill(lights, Palette.FlameHeart);
    }

    /// <param name="isStreet">One that runs across: nothing stands in it but its lamps.</param>
    static void Row(SKCanvas canvas, Random random, float away, bool isStreet)
    {
        var (y, size) = (Y(away), 1 / away);
        // One builder for each colour gathers the whole row, so that a few fills paint all its
        // houses. The gradients therefore span the row's bounds and not those of a single house.
        var walls = s_walls.Select(static _ => new SKPathBuilder()).ToArray();
        var roofs = s_roofs.Select(static _ => new SKPathBuilder()).ToArray();
        using SKPathBuilder lights = new(), shine = new(), trees = new();
        var tiles = new List<SKPoint>();
        for (var x = -520f; x < 460;)
        {
            var isTall = random.Next(9) == 0;
            var (width, high, gable) = ((isTall ? 15 : 17 + random.Next(13)) * size, (isTall ? 22 : 9 + random.Next(7)) * size, (7 + random.Next(4)) * size);
            var (left, middle, low) = (x, x + width / 2, y + random.Next(3) * size);
            // isFree means that the ground must stay free of houses. Water and streets are tested
            // with half the house's width added, so that no wall juts into them.
            var (isFree, isEaten) = (IsFree(middle, width / 2, away), IsEaten(middle, y));
            // This step has to come before each `continue` below, or the loop would stand still.
            // Over free ground it feels its way in steps of 6 instead of a house's width.
            x += isFree ? 6 * size : width + random.Next(4) * size;
            // The town's far edge wavers between distances 3.1 and 4.7, and beyond it nothing is
            // built.
            if (isFree || away > 3.9f + MathF.Sin(x * 0.021f) * 0.5f + MathF.Sin(x * 0.13f) * 0.3f) continue;

            if (isStreet)
            {
                if (isEaten) continue;

                shine.AddCircle(middle, low - 4 * size, 4.4f * size);
                lights.AddCircle(middle, low - 4 * size, 1.5f * size);
                continue;
            }

            if (random.Next(10) == 0)
            {
                // i * 5 % 7 gives 0, 5, 3, 1, so the four crowns sit at uneven heights of 5, 10, 8
                // and 6. Bitten trees join the dark roofs and lose their green.
                for (var i = 0; i < 4; i++) (isEaten ? roofs[s_dark] : trees).AddCircle(left + (4 + i * 4) * size, low - (5 + i * 5 % 7) * size, 5.4f * size);
                continue;
            }

            House(walls[isEaten ? s_dark : random.Next(s_dark)], roofs[isEaten ? s_dark : random.Next(s_dark)], tiles, new(left, low - high, left + width, low + 3 * size), gable, size);
            // A tall house has two floors of windows, at 17 and 8 above its foot. Others start at
            // most 10.8 up, so the step of 9 leaves them just one.
            for (var floor = low - (isTall ? 17 : high * 0.72f / size) * size; floor < low - 4 * size; floor += 9 * size)
                for (var place = left + 2.4f * size; place < left + width - 4 * size; place += 5 * size)
                {
                    // Some have just got theirs back.
                    if (random.Next(40) < (isEaten ? 39 : 8)) continue;

                    var window = SKRect.Create(place, floor, 3.2f * size, 4.4f * size);
                    lights.AddRect(window);
                    shine.AddRect(SKRect.Inflate(window, 1.6f * size, 1.6f * size));
                }
        }

        // Haze is 0 up to distance 1.5, 0.26 at 2.7 and nearly 0.7 at the far end. Bitten houses
        // take less than half of it below, so that they stay dark even far away.
        var far = Math.Clamp((away - 1.5f) / 4.6f, 0, 0.7f);
        using (var crowns = trees.Detach()) canvas.Fill(crowns, Brush.Down(crowns.Bounds, Palette.Mix(new(0x4c, 0x78, 0x80), s_haze, far), Palette.Mix(new(0x20, 0x30, 0x50), s_haze, far)));
        for (var i = 0; i < walls.Length; i++)
        {
            var haze = i == s_dark ? far * 0.4f : far;
            var (wall, roof) = (Palette.Mix(s_walls[i], s_haze, haze), Palette.Mix(s_roofs[i], s_haze, haze));
            Fill(canvas, walls[i], wall, wall.Darker(0.4f), away);
            Fill(canvas, roofs[i], roof.Lighter(0.14f), roof.Darker(0.3f), away);
        }

        // DrawPoints joins the points two by two, so House must add them in pairs. Lights come
        // after this, over walls and roofs.
        using (var line = Pen(0.7f * size, 150))
            if (away < 2.6f) canvas.DrawPoints(SKPointMode.Lines, [.. tiles], line);
        using var glow = shine.Detach();
        canvas.Fill(glow, Palette.Flame.WithAlpha(90));
        using var lit = lights.Detach();
        canvas.Fill(lit, Brush.Down(lit.Bounds, Palette.FlameHeart, Palette.Flame));
    }

    /// <summary>Without the round ends of other strokes, which cost too much for so many houses.</summary>
    static SKPaint Pen(float width, byte alpha) => new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, Color = s_edge.WithAlpha(alpha) };

    /// <summary>
    /// Draws nothing, but adds to the row's builders. The roof overhangs the wall by 3.4 on either
    /// side, and its tile lines spread from the ridge towards the eaves, more so the farther they
    /// are from the middle.
    /// </summary>
    static void House(SKPathBuilder wall, SKPathBuilder roof, List<SKPoint> tiles, SKRect area, float gable, float size)
    {
        wall.AddRect(area);
        var (left, right, top) = (area.Left - 3.4f * size, area.Right + 3.4f * size, area.Top - gable);
        roof.AddPoly([new(left, area.Top + size), new(area.Left + 2 * size, area.Top - gable * 0.5f), new(area.Left + 4 * size, top), new(area.Right - 4 * size, top), new(area.Right - 2 * size, area.Top - gable * 0.5f), new(right, area.Top + size)], true);
        for (var x = area.Left + 6 * size; x < area.Right - 4 * size; x += 3.4f * size)
        {
            tiles.Add(new(x, top));
            tiles.Add(new(x + (x - area.MidX) * 0.2f, area.Top));
        }
    }

    /// <summary>
    /// Takes over the builder and disposes it, so each can be filled once. Outlines are left out
    /// from distance 3.6 on.
    /// </summary>
    static void Fill(SKCanvas canvas, SKPathBuilder shapes, SKColor top, SKColor low, float away)
    {
        using (shapes)
        using (var path = shapes.Detach())
        {
            canvas.Fill(path, Brush.Down(path.Bounds, top, low));
            using var pen = Pen(1 / away, 200);
            if (away < 3.6f) canvas.DrawPath(path, pen);
        }
    }

    /// <summary>
    /// Its measures are not divided by a distance but fit BridgeAt as it is; moving the bridge
    /// means redrawing it, and the 36 in IsFree must still cover its half width of 34.
    /// </summary>
    static void Bridge(SKCanvas canvas)
    {
        var (x, y) = (RiverAt(BridgeAt), Y(BridgeAt));
        canvas.Glow(x, y + 2, 44, Palette.Flame);
        var red = new SKColor(0xd8, 0x50, 0x40);
        Shape(canvas, Invariant($"M{x - 34} {y + 2} Q{x} {y - 18} {x + 34} {y + 2} L{x + 31} {y + 5} Q{x} {y - 8} {x - 31} {y + 5} Z"), red, red.Darker(0.5f), 0.8f);
        for (var i = 0; i < 9; i++)
        {
            // The sine runs from 0.3 / 8.6 to 8.3 / 8.6 of a half turn, so the posts rise evenly
            // from 1 at both ends to 10 at the middle one.
            var (post, rise) = (x - 32 + i * 8, y - 10 * MathF.Sin(MathF.PI * (i + 0.3f) / 8.6f));
            Line(canvas, Invariant($"M{post} {rise} v-5"), 1.2f, red.Lighter(0.1f));
            if (i % 2 == 0) canvas.Glow(post, rise - 6, 6, Palette.FlameHeart);
        }

        Line(canvas, Invariant($"M{x - 33} {y - 3} Q{x} {y - 23} {x + 33} {y - 3}"), 1.2f, red.Lighter(0.2f));
    }

    /// <summary>It carries the town's light: as long as the great lantern at its top burns, nobody there is lost.</summary>
    static void Pagoda(SKCanvas canvas) => MenuPlaces.At(canvas, PagodaX, Y(PagodaAt) + 3, 0.86f, static tower =>
    {
        var (wood, tile, stone) = (new SKColor(0x94, 0x50, 0x50), new SKColor(0x4c, 0x50, 0x90), new SKColor(0xa0, 0x88, 0xa0));
        tower.Glow(0, -132, 190, Palette.Flame, 0.75f);
        tower.Glow(0, -10, 90, Palette.Flame, 0.7f);
        // Two steps of 7 reach -14, where the lowest floor begins.
        for (var i = 0; i < 2; i++) Shape(tower, Invariant($"M{-34 + i * 6} {-i * 7} L{-32 + i * 6} {-7 - i * 7} H{32 - i * 6} L{34 - i * 6} {-i * 7} Z"), stone, stone.Darker(0.5f), 1);
        for (var floor = 0; floor < 4; floor++)
        {
            // Wall (16) and roof (9) add up to the 25 between floors, so each roof ends where the
            // next wall starts. Change one and the others must follow.
            var (half, low, high) = (18.5f - floor * 2.6f, -14 - floor * 25f, 16f);
            Shape(tower, Invariant($"M{-half} {low} V{low - high} H{half} V{low} Z"), wood, wood.Darker(0.4f), 1);
            for (var i = 0; i < 3; i++)
            {
                var x = (i - 1) * half * 0.62f;
                Shape(tower, Invariant($"M{x - half * 0.22f} {low - 2} v-10 h{half * 0.44f} v10 Z"), Palette.FlameHeart, Palette.Flame, 0.7f);
            }

            Line(tower, Invariant($"M{-half - 3} {low - 3} H{half + 3}"), 1.4f, wood.Lighter(0.2f));
            var (eave, top) = (half + 13, low - high - 9);
            Shape(tower, Invariant($"M{-eave} {low - high - 1} Q{-half - 2} {low - high - 2} {-half + 3} {top} H{half - 3} Q{half + 2} {low - high - 2} {eave} {low - high - 1} L{eave - 4} {low - high + 3} H{4 - eave} Z"), tile.Lighter(0.2f), tile.Darker(0.4f), 1.1f);
            for (var i = -4; i <= 4; i++) Line(tower, Invariant($"M{i * half * 0.2f} {top} L{i * eave * 0.2f} {low - high + 1}"), 0.7f, s_edge.WithAlpha(150));
            Line(tower, Invariant($"M{4 - eave} {low - high + 3} H{eave - 4}"), 1, new(0xff, 0xc0, 0x80));
        }

        tower.Glow(0, -126, 60, Palette.FlameHeart, 1);
        MenuPlaces.At(tower, 0, -142, 0.6f, static lantern => CampScenery.Lantern(lantern, 0, 0, 1));
        // Painted after the lantern, so that this cap covers its top.
        Shape(tower, "M-17 -137 Q-6 -140 -2 -148 L0 -162 L2 -148 Q6 -140 17 -137 L13 -134 H-13 Z", tile.Lighter(0.2f), tile.Darker(0.4f), 1);
    });
}
