/*
 * Builds stairs, gates, a wall and crags from boxes, walls, patches and tubes. The gates work
 * inside scenery.At, so their measures count from their foot, with the front towards negative Z;
 * Stairs, FieldWall and Crag reckon from the given place themselves. Stairs returns the point
 * where it ends, to serve as the foot of the next piece. Many parts depend on shared constants
 * such as Half and Height, and small steps in depth decide what is seen in front, so a changed
 * number has to be followed through the parts around it.
 */
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Places;

/// <summary>What one climbs up to.</summary>
static class Gates
{
    /// <summary>Steps between two walls, away from the field.</summary>
    /// <returns>The foot of what stands above.</returns>
    public static Vector3 Stairs(this Scenery scenery, Vector3 foot, int steps, float width)
    {
        const float Height = 0.17f, Depth = 0.46f;
        var (stone, snow) = (scenery.Of(Timber.Stone), scenery.Of(Timber.Stone, new(1.25f, 1.28f, 1.3f)));
        // Ten steps lead 1.7 up and 4.6 back. With no steps this is the foot itself.
        var top = foot + new Vector3(0, steps * Height, steps * Depth);
        for (var i = 0; i < steps; i++)
        {
            // The left end of the riser's lower edge. The riser goes up from here, and the tread
            // starts at its top and runs back to where the next riser stands.
            var corner = foot + new Vector3(-width / 2, i * Height, i * Depth);
            scenery.Solids.Wall(corner, new(width, 0, 0), new(0, Height, 0), stone, 4);
            scenery.Solids.Wall(corner + new Vector3(0, Height, 0), new(width, 0, 0), new(0, 0, Depth), stone with { Color = new(1.12f) }, 4);
        }

        foreach (var side in new[] { -1, 1 })
        {
            // The side walls are 0.62 wide, so their inner face lies 0.01 inside the stairs and
            // leaves no gap.
            var x = side * (width / 2 + 0.3f);
            // The upper face follows the straight line from foot to top, 0.55 above it. That line
            // touches the lower edge of each riser, so the wall rises 0.38 above the front of each
            // tread.
            scenery.Solids.Patch(1, 6, (u, v) => Vector3.Lerp(foot, top, v) + new Vector3(x + (u - 0.5f) * 0.62f, 0.55f, 0), snow, 1, 6);
            // Both the inner and the outer face.
            foreach (var face in new[] { -1, 1 })
                scenery.Solids.Patch(6, 1, (u, v) => Vector3.Lerp(foot, top, face < 0 ? 1 - u : u) + new Vector3(x + face * 0.31f, v < 0.5f ? -0.6f : 0.55f, 0), stone, 6);
            // Closes the lower end, which the sloping faces leave open.
            scenery.Solids.Wall(foot + new Vector3(x - 0.31f, 0, 0), new(0.62f, 0, 0), new(0, 0.55f, 0), stone);
        }

        return top;
    }

    /// <summary>Red pillars, two roofs, and doors that stand ajar, with the morning behind them. 8 metres high.</summary>
    public static void GreatGate(this Scenery scenery, Vector3 foot, float scale) => scenery.At(foot, 0, () =>
    {
        const float Half = 4.6f, Height = 3.6f, Ajar = 0.14f;
        var (red, stone) = (scenery.Of(Mountain.RedWood), scenery.Of(Timber.Stone));
        // The base reaches from -0.4 to 0.2, which is why pillars and doors start at 0.2.
        scenery.Solids.Box(new(0, -0.4f, 1), new(11.4f, 0.6f, 6), stone, 8);
        foreach (var x in new[] { -Half, -2.2f, 2.2f, Half })
            scenery.Solids.Turned(8, new(x, 0.2f, 0), Height, red, (0, 0.36f), (0.5f, 0.33f), (1, 0.31f));
        foreach (var side in new[] { -1, 1 })
        {
            // Each wing opens inwards a little.
            var (hinge, edge) = (new Vector3(side * 1.9f, 0.2f, 0.2f), new Vector3(side * Ajar, 0.2f, 0.55f));
            // Wall is given its left end first on both sides, so the two wings face the same way
            // although their hinges are opposite.
            var (left, right) = side < 0 ? (hinge, edge) : (edge, hinge);
            scenery.Solids.Wall(left, right - left, new(0, Height - 0.3f, 0), scenery.Of(Mountain.Door));
            // Fixed panels from 2.45 to 4.35 fill the space between the inner and the outer
            // pillar.
            scenery.Solids.Wall(new(side * 3.4f - 0.95f, 0.2f, 0.2f), new(1.9f, 0, 0), new(0, Height - 0.3f, 0), scenery.Of(Mountain.Door, new(0.8f)));
            scenery.Lantern(new(side * 3.4f, 2.5f, -0.4f), 2.4f, 1.5f);
        }

        scenery.Solids.Box(new(0, Height, 0), new(10.6f, 0.4f, 0.9f), red, 8);
        // The strip of light is as wide as the gap between the wings, 0.28, and stands at 0.62,
        // just behind their edges at 0.55.
        scenery.Solids.Wall(new(-Ajar, 0.2f, 0.62f), new(Ajar * 2, 0, 0), new(0, Height - 0.3f, 0), scenery.Of(Timber.Lantern, new(1.3f)));
        scenery.Roof(new(0, Height + 0.45f, 0.6f), new(Half + 2, 3), new(Half - 0.6f, 1.3f), 1, 0.6f, Mountain.SnowyRoof);
        // The upper storey ends at Height + 2.4, where the second roof is set. Its front lies at
        // 0.6 - 1.2 = -0.6, so the windows at -0.66 stand just before it.
        scenery.Solids.Box(new(0, Height + 1.2f, 0.6f), new(7.6f, 1.2f, 2.4f), red, 8);
        for (var i = 0; i < 5; i++)
            scenery.Solids.Wall(new(-3.2f + i * 1.36f, Height + 1.48f, -0.66f), new(0.96f, 0, 0), new(0, 0.7f, 0), scenery.Of(Timber.Window));
        scenery.Roof(new(0, Height + 2.4f, 0.6f), new(Half + 0.7f, 2.6f), new(Half - 1.4f, 0.2f), 1.7f, 0.8f, Mountain.SnowyRoof);

        scenery.Spill(new(0, 0, 0.4f), -Vector3.UnitZ, 1, 5, 12, 0.05f);
        scenery.Shine(new(0, 1.6f, -0.9f), 5, glow: 0);
        foreach (var y in new[] { 0.9f, 1.7f, 2.5f }) scenery.Glow(new(0, y, 0.1f), 1.5f, 0.42f);
    }, scale);

    /// <summary>The gate that is sewn shut from the sky to the ground: no camera sees its top. A little of the morning shines through the seam.</summary>
    public static void SewnGate(this Scenery scenery, Vector3 foot) => scenery.At(foot, 0, () =>
    {
        // Half is half the opening, Seam the distance of the rope's holes from the middle, and
        // Stitch the rise from one hole to the next.
        const float Half = 3.3f, Height = 16, Seam = 0.9f, Stitch = 1.5f;
        var (stone, iron, rope) = (scenery.Of(Timber.Stone, new(0.92f, 0.76f, 1.1f)), scenery.Of(Timber.Stone, new(0.62f, 0.6f, 0.86f)), scenery.Of(Timber.Beam, new(1.1f, 0.62f, 2.1f)));
        scenery.Solids.Box(new(0, -0.4f, 0.2f), new(12, 0.9f, 5), stone, 8);
        scenery.Solids.Box(new(0, 0.5f, 0.4f), new(10.4f, 0.3f, 4), stone, 7);
        foreach (var side in new[] { -1, 1 })
        {
            // The wings stop 0.04 short of the middle on both sides. The slit of 0.08 is filled by
            // the bright strip that stands 0.02 behind them.
            scenery.Solids.Wall(new(side < 0 ? -Half : 0.04f, 0.8f, 0), new(Half - 0.04f, 0, 0), new(0, Height, 0), scenery.Of(Timber.Planks, new(1.05f, 0.8f, 0.95f)), 1, 5, 2);
            // Blocks are 1.602 high but set 1.6 apart. The overlap of 0.002 closes the joints, and
            // ten of them end level with the wings, at 16.8.
            for (var i = 0; i < 10; i++) scenery.Solids.Box(new(side * (Half + 0.65f), 0.8f + i * 1.6f, -0.1f), new(1.3f, 1.602f, 1.5f), stone);
            // The iron reaches from 1.35 to 3.45. Its inner end keeps clear of the holes at 0.9,
            // and its outer end disappears in the frame, which begins at 3.3.
            for (var i = 0; i < 4; i++) scenery.Solids.Box(new(side * (Half + Seam) / 2 + side * 0.3f, 1.5f + i * 3, -0.08f), new(Half - Seam - 0.3f, 0.5f, 0.16f), iron, 3);
            // A stitch runs from a hole on one side to the next higher one on the other. As both
            // sides do this, the ropes cross at the seam, and one ends where another begins, up to
            // 14.7.
            for (var i = 0; i < 9; i++) Rope(new(side * Seam, 1.2f + i * Stitch, -0.2f), new(-side * Seam, 1.2f + (i + 1) * Stitch, -0.2f), 0.13f);
            // Others hold it shut from below the water, the higher ones from farther away.
            for (var i = 0; i < 3; i++) Rope(new(side * Seam, 2.7f + i * Stitch * 2, -0.25f), new(side * (13 + i * 24), -0.8f, i * 8 - 1.5f), 0.09f);
            scenery.StoneLantern(new(side * 4.9f, 0.5f, -1.7f), 1.1f);
        }

        scenery.Solids.Wall(new(-0.04f, 0.8f, 0.02f), new(0.08f, 0, 0), new(0, Height, 0), scenery.Of(Timber.Lantern, new(1.3f)));
        for (var i = 0; i < 4; i++) scenery.Glow(new(0, 1.6f + i * 2.2f, -0.3f), 1.5f, 0.4f);
        scenery.Shine(new(0, 2, -1.6f), 7, glow: 0);
        scenery.Spill(new(0, 0, -2.4f), -Vector3.UnitZ, 1, 4, 12, 0.05f);

        // The middle point is halfway between the ends, so the rope is straight and equally thick
        // throughout.
        void Rope(Vector3 from, Vector3 to, float radius) => scenery.Solids.Tube(5, 2, rope, [from, Vector3.Lerp(from, to, 0.5f), to], [radius, radius]);
    });

    /// <summary>
    /// The gate of a village: straw on its roof, a rope against what walks at night, and a seam through which the last fire shines. 6 metres
    /// high.
    /// </summary>
    public static void VillageGate(this Scenery scenery, Vector3 foot) => scenery.At(foot, 0, () =>
    {
        // Half is half the opening. The posts are centred 0.35 further out and are 0.7 wide, so
        // their inner faces lie exactly on it.
        const float Half = 2.5f, Height = 3.3f;
        var (wood, iron) = (scenery.Of(Timber.Beam, new(1.15f, 1.1f, 1.1f)), scenery.Of(Timber.Stone, new(0.42f, 0.4f, 0.56f)));
        foreach (var side in new[] { -1, 1 })
        {
            scenery.Solids.Box(new(side * (Half + 0.35f), 0, 0), new(0.9f, 0.3f, 0.9f), scenery.Of(Timber.Stone));
            scenery.Solids.Box(new(side * (Half + 0.35f), 0.3f, 0), new(0.7f, Height, 0.7f), wood, cuts: 3);
            // As the wings meet at 0.04 from the middle, a slit remains for the light behind them,
            // at 0.12 against 0.1.
            scenery.Solids.Wall(new(side < 0 ? -Half : 0.04f, 0.1f, 0.1f), new(Half - 0.04f, 0, 0), new(0, Height + 0.15f, 0), scenery.Of(Timber.Planks, new(1.3f, 1.15f, 1.05f)), cuts: 4);
            for (var i = 0; i < 3; i++) scenery.Solids.Box(new(side * (Half / 2 + 0.28f), 0.55f + i, 0.04f), new(Half - 0.65f, 0.2f, 0.1f), iron);
            scenery.Lantern(new(side * 3.95f, 2.55f, -0.7f), 5, 2.5f);
            scenery.Solids.Box(new(side * 3.95f, 3.2f, -0.7f), new(0.04f, 0.7f, 0.04f), iron);
        }

        scenery.Solids.Wall(new(-0.04f, 0.1f, 0.12f), new(0.08f, 0, 0), new(0, Height, 0), scenery.Of(Timber.Lantern, new(1.2f)));
        scenery.Solids.Box(new(0, Height + 0.2f, 0), new(9, 0.45f, 0.8f), wood, 7);
        // The straw rope hangs 0.45 lower in the middle than at its ends, and is thicker there.
        scenery.Solids.Tube(5, 8, scenery.Of(Festival.Straw), [new(-Half, Height - 0.1f, -0.5f), new(0, Height - 0.55f, -0.5f), new(Half, Height - 0.1f, -0.5f)], [0.08f, 0.12f, 0.08f]);
        // The strips leave the middle free, where the crest hangs. Their sway grows downwards:
        // with the foot at height 0 it is 0.045 at the upper end and 0.115 at the lower, so they
        // seem to hang from above.
        foreach (var x in new[] { -1.7f, -0.75f, 0.75f, 1.7f })
            scenery.Cards.Wall(new(x - 0.2f, Height - 1.15f, -0.55f), new(0.4f, 0, 0), new(0, 0.7f, 0), scenery.OfCard(Distance.Paper, sway: place => (Height - place.Y) * 0.1f));
        scenery.Solids.Box(new(0, Height - 0.05f, -0.5f), new(1, 0.9f, 0.14f), scenery.Of(Timber.Crest));
        scenery.Roof(new(0, Height + 0.65f, 0), new(5.2f, 2.1f), new(3, 0.15f), 1.9f, 0, Woods.Thatch);
        scenery.Spill(new(0, 0, -0.2f), -Vector3.UnitZ, 0.5f, 3, 7, 0.12f);
        scenery.Shine(new(0, 4.4f, -5), 9, glow: 0, size: 2);
    });

    /// <summary>Doors of oak and iron between two towers. From within, one sees the bar that holds them. 7 metres high.</summary>
    public static void BarredGate(this Scenery scenery, Vector3 foot, bool isWithin) => scenery.At(foot, 0, () =>
    {
        const float Half = 2.5f, Height = 3.9f, Tower = 2.8f;
        var (stone, iron, wood) = (scenery.Of(Timber.Stone), scenery.Of(Timber.Stone, new(0.42f, 0.4f, 0.56f)), scenery.Of(Timber.Beam, new(1.2f, 1.1f, 1.05f)));
        foreach (var side in new[] { -1, 1 })
        {
            // The middle of a tower. Its inner face lies at Half, where the wings begin, so a
            // change to Tower widens it outwards only.
            var middle = side * (Half + Tower / 2);
            // Seven blocks, 0.7 apart and 0.002 higher than that to close the joints, reach 4.9,
            // which is Height + 1, where the tower's roof is set.
            for (var i = 0; i < 7; i++) scenery.Solids.Box(new(middle, i * 0.7f, 0.4f), new(Tower, 0.702f, Tower), stone, 4);
            scenery.Solids.Wall(new(middle - 0.45f, Height - 0.4f, -1.05f), new(0.9f, 0, 0), new(0, 0.8f, 0), scenery.Of(Timber.Window));
            scenery.Roof(new(middle, Height + 1, 0.4f), new(Tower / 2 + 0.6f, Tower / 2 + 0.6f), new(0.5f, 0.1f), 1.5f, 0.3f, Mountain.SnowyRoof);
            // Unlike the wings of the sewn gate, these meet exactly at 0 and let no light through.
            scenery.Solids.Wall(new(side < 0 ? -Half : 0, 0, 0), new(Half, 0, 0), new(0, Height, 0), scenery.Of(Timber.Planks, new(1.2f, 1.05f, 1)), cuts: 4);
            for (var i = 0; i < 3; i++) scenery.Solids.Box(new(side * (Half / 2 + 0.1f), 0.5f + i * 1.35f, -0.06f), new(Half - 0.5f, 0.24f, 0.12f), iron);
            scenery.Lantern(new(middle, 2.5f, -1.5f), 4, 1.9f);
            // Where the bar lies, or only its bolts.
            scenery.Solids.Box(new(side * 1.7f, 1.45f, -0.3f), isWithin ? new(0.3f, 0.75f, 0.6f) : new(0.2f, 0.2f, 0.2f), iron);
        }

        // The bar is 5.2 long, so each end goes 0.1 into a tower. It lies at 1.6 to 2.04 inside
        // the brackets, which reach from 1.45 to 2.2 and stand out further. It is built on the
        // same side as the bolts of the outer view, so both views look from negative Z.
        if (isWithin) scenery.Solids.Box(new(0, 1.6f, -0.34f), new(Half * 2 + 0.2f, 0.44f, 0.36f), wood, 5, cuts: 3);
        // Somebody looks out.
        else scenery.Solids.Wall(new(0.75f, 2.12f, -0.05f), new(0.7f, 0, 0), new(0, 0.36f, 0), scenery.Of(Timber.Lantern));
        scenery.Solids.Box(new(0, Height, 0.2f), new(Half * 2 + 0.6f, 0.5f, 0.9f), wood, 5);
        scenery.Roof(new(0, Height + 0.5f, 0.3f), new(Half + 0.4f, 1.3f), new(Half, 0.1f), 0.9f, 0, Mountain.SnowyRoof);
        scenery.Shine(new(0, 3.4f, -4), 6, glow: 0, size: 2);
    });

    /// <summary>Stones without mortar, and straw on top against the rain.</summary>
    public static void FieldWall(this Scenery scenery, Vector3 foot, float width)
    {
        const float Height = 1.9f;
        // Rounded down: a width of 5 gives 8 pieces, and one under 0.62 gives 0.
        var pieces = (int)(width / 0.62f);
        // The foot is the middle of the wall, so half the width is taken off to find its left end.
        // The upward edge also goes 0.25 back, which makes the face lean.
        scenery.Solids.Wall(foot - new Vector3(width / 2, 0, 0), new(width, 0, 0), new(0, Height, 0.25f), scenery.Of(Timber.Stone, new(0.95f, 0.9f, 0.92f)), pieces, 4);
        scenery.Roof(foot + new Vector3(0, Height, 0.5f), new(width / 2, 0.75f), new(width / 2 - 0.1f, 0.05f), 0.55f, 0, Woods.Thatch);
    }

    /// <summary>A pillar of rock with sheer sides and a level head.</summary>
    public static void Crag(this Scenery scenery, float x, float z, float radius, float height)
    {
        // The rock starts this far below the land, so its lower edge stays buried on uneven
        // ground. The same length is added to the height, which therefore counts from the land.
        const float Sunk = 2.6f;

        var foot = scenery.Land.At(x, z) - new Vector3(0, Sunk, 0);
        scenery.Solids.Patch(7, 5, (u, v) =>
        {
            var (sin, cos) = MathF.SinCos(u * MathF.Tau);
            // The noise is read at places round the crag's own x and z, so crags at different
            // places differ. Sine and cosine bring it back to its first value after a full turn,
            // so the sides close.
            var shake = 0.75f + 0.5f * Noise.At(x + cos * 1.3f + 9, z + sin * 1.3f + v * 3);
            // The sides narrow from 1.1 to 0.86 of the radius between v = 0 and 0.8. At the last
            // ring the reach is 0, which closes the head.
            var reach = v > 0.99f ? 0 : radius * shake * (1.1f - 0.3f * v);
            // Full height is reached at v = 0.8, so the last ring lies on the head and does not
            // rise further. u % 1 turns 1 into 0, which gives the last column the height of the
            // first.
            return foot + new Vector3(-cos * reach, (height + Sunk) * MathF.Min(v / 0.8f, 1) * (0.92f + 0.16f * Noise.At(u % 1 * 7, x)), -sin * reach);
        }, scenery.Of(Mountain.Rock), 7, 5);
    }
}
