/*
 * Puts together buildings from solid walls, flat pictures for windows and doors, and a shared
 * roof, and adds light before them. Each building hands a lambda to scenery.At and builds in it
 * round the origin, with its front towards -Z. Walls and Roof are the common parts: Walls stands
 * on the origin of the current frame, while Roof takes the middle of its eaves, which callers put
 * at the top of the walls. Windows lie a few centimetres before the wall, as they would be lost in
 * or behind its plane. No state is kept between calls.
 */
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Places;

/// <summary>Houses of wood, plaster and paper under heavy roofs. They look towards the field.</summary>
static class Houses
{
    /// <summary>A shop that is open late: light behind its windows, short curtains, lanterns under the eaves.</summary>
    public static void Shop(this Scenery scenery, Vector3 foot, float turn, float width = 6) => scenery.At(foot, turn, () =>
    {
        const float Depth = 4, Height = 2.25f;
        var front = -Depth / 2;

        scenery.Walls(width, Depth, Height, Timber.Plaster);
        // As many windows as fit at 1.7 each, spread evenly: width 6 gives 3, with middles at -2,
        // 0 and 2. Below 1.7 there are none, and the loop that divides by their number does not
        // run.
        var windows = (int)(width / 1.7f);
        for (var i = 0; i < windows; i++)
        {
            var x = (i + 0.5f - windows / 2f) * width / windows;
            scenery.Solids.Wall(new(x - 0.68f, 0.3f, front - 0.06f), new(1.36f, 0, 0), new(0, 1.5f, 0), scenery.Of(Timber.Window));
        }

        // The lower edge hangs 0.1 further out than the upper one and covers the top 0.17 of the
        // windows.
        scenery.Solids.Wall(new(-width / 2 + 0.4f, Height - 0.62f, front - 0.22f), new(width - 0.8f, 0, 0), new(0, 0.5f, 0.1f), scenery.Of(Timber.Curtain), (int)(width / 1.6f));
        scenery.Roof(new(0, Height, 0), new(width / 2 + 0.8f, Depth / 2 + 0.8f), new(width / 2 - 1, 0.25f), 1.7f, 0.35f);
        scenery.Spill(new(0, 0, front), -Vector3.UnitZ, width - 0.8f, 2.6f, 2.8f);
        scenery.Shine(new(-width / 4, 1.2f, front - 1.3f), 1.6f, glow: 0);
        scenery.Shine(new(width / 4, 1.2f, front - 1.3f), 1.6f, glow: 0);
        scenery.Glow(new(0, 1.1f, front - 0.3f), width * 0.5f, 0.28f);
    });

    /// <summary>Two floors, most of whose people are asleep.</summary>
    public static void TownHouse(this Scenery scenery, Vector3 foot, float turn, float width = 5) => scenery.At(foot, turn, () =>
    {
        const float Depth = 4, Height = 2.3f;

        scenery.Walls(width, Depth, Height, Timber.Plaster);
        scenery.Solids.Wall(new(-1.5f, 0.4f, -Depth / 2 - 0.05f), new(1.4f, 0, 0), new(0, 1.4f, 0), scenery.Of(Timber.Window));
        scenery.Shine(new(-0.8f, 1.1f, -Depth / 2 - 1.2f), 1.4f, glow: 0);
        // The upper end of this roof is exactly as large as the upper storey, 0.35 less on each
        // side, so the tiles meet its walls.
        scenery.Roof(new(0, Height, 0), new(width / 2 + 0.7f, Depth / 2 + 0.7f), new(width / 2 - 0.35f, Depth / 2 - 0.35f), 0.55f, 0.2f);
        // A frame within the frame: heights now count from 0.35 above the lower walls. The lower
        // roof rises 0.55 and so hides the foot of the upper storey.
        scenery.At(new(0, Height + 0.35f, 0), 0, () =>
        {
            scenery.Walls(width - 0.7f, Depth - 0.7f, 1.9f, Timber.Plaster);
            // This storey is 0.7 less deep, so its front is at -1.65 and the windows at -1.7 lie
            // just before it.
            foreach (var x in new[] { -1.6f, 0.3f })
                scenery.Solids.Wall(new(x, 0.45f, -Depth / 2 + 0.3f), new(1.3f, 0, 0), new(0, 1.1f, 0), scenery.Of(Timber.Window));
            scenery.Roof(new(0, 1.9f, 0), new(width / 2 + 0.5f, Depth / 2 + 0.5f), new(width / 2 - 1, 0.2f), 1.5f, 0.35f);
        });
    });

    /// <summary>Red and white, with the light on top that the ships look for. 10 metres high.</summary>
    public static void Lighthouse(this Scenery scenery, Vector3 foot, float scale, bool isLit = true) => scenery.At(foot, 0, () =>
    {
        // Low and High bound the striped tower; Wide and Narrow are its radii there. Round blends
        // between them, and the windows below repeat the same sum.
        const float Low = 0.6f, High = 7.4f, Wide = 1.85f, Narrow = 1.15f;
        const int Bands = 5;
        var (white, red, iron) = (scenery.Of(Timber.Stone, new(1.35f, 1.28f, 1.3f)), scenery.Of(Timber.Stone, new(1.5f, 0.46f, 0.42f)), scenery.Of(Timber.Stone, new(0.42f, 0.4f, 0.56f)));
        scenery.Solids.Turned(12, default, Low, scenery.Of(Timber.Stone), (0, 2.7f), (0.8f, 2.5f), (1, 1.6f));
        for (var band = 0; band < Bands; band++)
        {
            // The cast prevents a whole-number division, which would give 0 for each band. Band 1
            // covers 0.2 to 0.4 of the tower.
            var start = (float)band / Bands;
            scenery.Solids.Patch(14, 3, (u, v) => Round(u, start + v / Bands), band % 2 == 0 ? white : red, 7, 3);
        }

        // Part is a share of the tower's height. For 0.36 the window starts at 0.6 + 0.36 * 6.8 =
        // 3.05 and at z -1.64, where the radius is 1.6. The 0.08 leans it back with the wall.
        foreach (var (x, part) in new[] { (0.1f, 0.12f), (-0.5f, 0.36f), (0.35f, 0.56f), (-0.2f, 0.78f) })
            scenery.Solids.Wall(new(x - 0.22f, Low + part * (High - Low), -Wide + part * (Wide - Narrow) - 0.04f), new(0.44f, 0, 0), new(0, 0.66f, 0.08f), scenery.Of(Timber.Window));

        // The pair (1, 0) closes the gallery with a floor at 7.65. The glass starts just below
        // that, and the cap at 8.9, where the glass ends.
        scenery.Solids.Turned(14, new(0, High - 0.25f, 0), 0.5f, iron, (0, 1.1f), (0.5f, 1.7f), (1, 1.7f), (1, 0));
        scenery.Solids.Turned(10, new(0, High + 0.2f, 0), 1.3f, isLit ? scenery.Of(Timber.Lantern, new(1.2f)) : iron, (0, 0.86f), (1, 0.86f));
        scenery.Solids.Turned(12, new(0, High + 1.5f, 0), 1, red, (0, 1.25f), (0.5f, 0.86f), (0.85f, 0.3f), (1, 0));
        scenery.Solids.Turned(5, new(0, High + 2.4f, 0), 0.7f, iron, (0, 0.07f), (1, 0.02f));
        scenery.Shine(new(0, 4, -4), 5, glow: 0, size: 2);
        // When unlit, the glass is iron and lamp and beam are left out; the Shine on the tower's
        // front stays.
        if (isLit)
        {
            scenery.Shine(new(0, High + 0.8f, -1.2f), 6, 3.4f);
            scenery.Beam(new(0, High + 0.85f, -1.3f), new(20, 1.1f));
        }

        Vector3 Round(float u, float part)
        {
            var (sin, cos) = MathF.SinCos(u * MathF.Tau);
            return new Vector3(0, Low + part * (High - Low), 0) - new Vector3(cos, 0, sin) * (Wide + part * (Narrow - Wide));
        }
    }, scale);

    /// <summary>A white castle on a hill of stone, each floor smaller than the one below. 12 metres high.</summary>
    public static void Castle(this Scenery scenery, Vector3 foot, float scale) => scenery.At(foot, 0, () =>
    {
        scenery.Solids.Patch(12, 3, (u, v) =>
        {
            var (sin, cos) = MathF.SinCos(u * MathF.Tau);
            // Dividing by the larger of the two pushes the circle out towards a square. The root
            // does half of the narrowing, from 6.6 to 5.7, in the lowest quarter, so the hill is
            // flat at its foot and steep above.
            var reach = (6.6f - 1.8f * MathF.Sqrt(v)) / MathF.Max(MathF.Abs(sin), MathF.Abs(cos));
            return new Vector3(-cos * reach, v * 2.4f, -sin * reach * 0.8f);
        }, scenery.Of(Mountain.Rock), 12, 3);
        // Both are carried from floor to floor. The roof sits where the walls end, and the next
        // floor starts 0.4 above that, hidden behind the roof's rise of 0.55. Half shrinks last,
        // as the roof still needs the old value: 4, 3.12, 2.43, 1.9.
        var (y, half) = (2.3f, 4f);
        for (var floor = 0; floor < 4; floor++)
        {
            var (height, depth) = (1.7f - floor * 0.12f, half * 0.8f);
            scenery.Solids.Box(new(0, y, 0), new(half * 2, height, depth * 2), scenery.Of(Timber.Plaster, new(1.35f, 1.35f, 1.4f)), 4, cuts: 2);
            var windows = 4 - floor;
            // Middles 1.5 apart and centred: four windows give -2.25, -0.75, 0.75 and 2.25.
            for (var i = 0; i < windows; i++)
                scenery.Solids.Wall(new((i - (windows - 1) / 2f) * 1.5f - 0.35f, y + 0.4f, -depth - 0.05f), new(0.7f, 0, 0), new(0, 0.7f, 0), scenery.Of(Timber.Window));
            y += height;
            var isTop = floor == 3;
            // Only the top roof closes to a ridge; the others stop at 0.84 of the floor's size,
            // which leaves room for the next one at 0.78.
            scenery.Roof(new(0, y, 0), new(half + 0.9f, depth + 0.9f), isTop ? new(half * 0.5f, 0.1f) : new(half * 0.84f, depth * 0.84f), isTop ? 1.5f : 0.55f, 0.35f);
            y += 0.4f;
            half *= 0.78f;
        }
    }, scale);

    /// <summary>Thick white walls against fire, and one small window.</summary>
    public static void Storehouse(this Scenery scenery, Vector3 foot, float turn) => scenery.At(foot, turn, () =>
    {
        var front = -1.9f;
        scenery.Solids.Box(default, new(4.2f, 2.9f, 3.8f), scenery.Of(Timber.Chalk), 2, cuts: 4);
        scenery.Solids.Box(default, new(4.34f, 0.9f, 3.94f), scenery.Of(Timber.Tiles, new(0.9f)), 3);
        // The tiled base stands out by 0.07, so the door needs 0.1 to lie before it. The window is
        // above the base and needs only 0.05.
        scenery.Solids.Wall(new(-0.6f, 0.1f, front - 0.1f), new(1.2f, 0, 0), new(0, 1.6f, 0), scenery.Of(Timber.Planks));
        scenery.Solids.Wall(new(-0.35f, 2.05f, front - 0.05f), new(0.7f, 0, 0), new(0, 0.55f, 0), scenery.Of(Timber.Window));
        scenery.Roof(new(0, 2.9f, 0), new(2.6f, 2.4f), new(1.8f, 0.1f), 1.4f, 0.15f);
        scenery.Lantern(new(1.15f, 1.7f, front - 0.3f), 1.6f, 0.85f);
    });

    /// <summary>A low house under much straw.</summary>
    public static void Cottage(this Scenery scenery, Vector3 foot, float turn, float width = 5) => scenery.At(foot, turn, () =>
    {
        const float Depth = 4, Height = 1.9f;

        scenery.Walls(width, Depth, Height, Timber.Plaster);
        foreach (var x in new[] { -1.3f, 0.2f })
            scenery.Solids.Wall(new(x, 0.5f, -Depth / 2 - 0.05f), new(1.1f, 0, 0), new(0, 1.2f, 0), scenery.Of(Timber.Window));
        scenery.Roof(new(0, Height, 0), new(width / 2 + 0.8f, Depth / 2 + 0.8f), new(width / 2 - 1.1f, 0.15f), 2.4f, 0, Woods.Thatch);
        scenery.Shine(new(0, 1.1f, -Depth / 2 - 1.2f), 1.6f, glow: 0);
    });

    /// <summary>
    /// The stone footing stands out by 0.15 and ends at 0.22, so windows have to start higher than
    /// that.
    /// </summary>
    public static void Walls(this Scenery scenery, float width, float depth, float height, Surface surface)
    {
        scenery.Solids.Box(default, new(width, height, depth), scenery.Of(surface), Math.Max((int)(width / 1.9f), 1), cuts: 2);
        scenery.Solids.Box(default, new(width + 0.3f, 0.22f, depth + 0.3f), scenery.Of(Timber.Stone), (int)width);
    }

    /// <summary>Four sides of tiles from the eaves to the ridge; the corners lift.</summary>
    /// <param name="eaves">From the middle to the edge, across and away.</param>
    /// <param name="ridge">The same for the upper end.</param>
    public static void Roof(this Scenery scenery, Vector3 middle, Vector2 eaves, Vector2 ridge, float height, float lift, Surface? tiles = null)
    {
        const float Board = 0.13f;

        Vector2[] corners = [new(-1, -1), new(1, -1), new(1, 1), new(-1, 1)];
        var (cover, wood) = (scenery.Of(tiles ?? Timber.Tiles, tiles == Mountain.SnowyRoof ? new(1.5f, 1.56f, 1.6f) : null), scenery.Of(Timber.Beam));
        // Inner is the flat part of the ceiling, 1 metre in from the eaves and held at zero for
        // small roofs.
        var (inner, below) = (Vector2.Max(eaves - Vector2.One, Vector2.Zero), wood with { Color = new(0.7f) });
        // Whoever stands below an open roof sees boards, not the sky.
        scenery.Solids.Patch(4, 2, (u, v) => middle + new Vector3((1 - u * 2) * inner.X, -Board, (v * 2 - 1) * inner.Y), below, 4, 2);
        for (var side = 0; side < 4; side++)
        {
            var (from, to) = (corners[side], corners[(side + 1) % 4]);
            // One piece for about 2.2 metres of eaves, but at least one: eaves of 7.6 give 3.
            var across = Math.Max((int)MathF.Round(Vector2.Distance(from * eaves, to * eaves) / 2.2f), 1);
            scenery.Solids.Patch(across * 2, height > 1 ? 4 : 2, (u, v) => At(u, v, eaves, 0), cover, across, height > 1 ? 2 : 1);
            scenery.Solids.Patch(4, 1, (u, v) => At(u, 0, eaves, (v - 1) * Board), wood, 2);
            // The underside: its outer edge follows the lifted eaves, its inner edge is pressed
            // flat to meet the ceiling. The test for 0 relies on the single row. Running u
            // backwards turns it to face down.
            scenery.Solids.Patch(4, 1, (u, v) => v == 0 ? At(1 - u, 0, eaves, -Board) : At(1 - u, 0, inner, -Board) with { Y = middle.Y - Board }, below);

            Vector3 At(float u, float v, Vector2 reach, float up)
            {
                // Corners hold signs, so a half size times a corner is a corner of that rectangle:
                // the eaves at v = 0, the ridge at v = 1. Nothing closes the upper end, so a
                // storey can rise through it.
                var edge = Vector2.Lerp(from, to, u) * Vector2.Lerp(reach, ridge, v);
                // The power keeps the slope gentle at the eaves and steeper above: at v = 0.5 it
                // has 0.38 of the height. The lift has faded to a quarter there.
                return middle + new Vector3(edge.X, height * MathF.Pow(v, 1.4f) + Lift(u) * (1 - v) * (1 - v) + up, edge.Y);
            }
        }

        // Nothing in the middle of a side, a sixteenth at u = 0.25, all of it at the corners,
        // where two sides thus meet at one height.
        float Lift(float u) => lift * MathF.Pow(MathF.Abs(2 * u - 1), 4);
    }
}
