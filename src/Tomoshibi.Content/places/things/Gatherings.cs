/*
 * Builds props for festivals and training grounds from boxes, bent patches, turned shapes and flat
 * cards, and adds the lights that belong to them. The methods extend Scenery, keep no state and do
 * not call one another. Most hand a lambda to scenery.At and measure in it from the prop's own
 * foot, with the front towards -Z; FireBasket and YardWall work out their positions from their
 * arguments instead. Parts are fitted to each other by plain numbers, so whoever moves one has to
 * check its neighbours.
 */
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Places;

/// <summary>What people set up to celebrate, to train and to watch.</summary>
static class Gatherings
{
    /// <summary>A stall with a striped awning, its wares in the light.</summary>
    public static void Stall(this Scenery scenery, Vector3 foot, float turn, Surface awning) => scenery.At(foot, turn, () =>
    {
        const float Half = 1.5f;
        var wood = scenery.Of(Timber.Beam);
        scenery.Solids.Box(default, new(Half * 2, 0.82f, 1), scenery.Of(Timber.Planks), 3);
        // The wares lie on a slope that rises by 0.34 over its depth of 0.9, so that they show
        // from the front.
        scenery.Solids.Wall(new(-Half, 0.82f, -0.5f), new(Half * 2, 0, 0), new(0, 0.34f, 0.9f), scenery.Of(Festival.Wares), 2);
        scenery.Solids.Wall(new(-Half, 0.8f, 0.9f), new(Half * 2, 0, 0), new(0, 1.5f, 0), scenery.Of(Timber.Planks, new(1.1f)), 2);
        foreach (var x in new[] { -Half, Half }) scenery.Solids.Box(new(x, 0, -0.55f), new(0.1f, 2.15f, 0.1f), wood);
        // The root makes the awning steep at its front edge and flatter behind: a third of the way
        // back it has already risen 0.43 of its 0.75.
        scenery.Solids.Patch(6, 3, (u, v) => new Vector3((u * 2 - 1) * (Half + 0.25f), 2.05f + 0.75f * MathF.Sqrt(v), -1.05f + 2.1f * v), scenery.Of(awning), 3);
        // Hangs from the awning's front edge: its top, 1.74 + 0.31, is the 2.05 where the awning
        // begins. Move both together.
        scenery.Cards.Patch(6, 1, (u, v) => new Vector3((u * 2 - 1) * (Half + 0.25f), 1.74f + 0.31f * v, -1.06f), scenery.OfCard(Timber.Curtain, sway: _ => 0.15f), 3);
        foreach (var x in new[] { -1.05f, 1.05f }) scenery.Lantern(new(x, 1.5f, -1.15f), 0.9f, 0.75f);
        scenery.Spill(new(0, 0, -0.6f), -Vector3.UnitZ, 2.6f, 2.4f, 2.4f);
        scenery.Shine(new(0, 1.5f, -0.9f), 1.6f, glow: 0);
    });

    /// <summary>A large drum on its frame.</summary>
    public static void Drum(this Scenery scenery, Vector3 foot, float size = 1) => scenery.At(foot, 0, () =>
    {
        const float Radius = 1.05f, Depth = 0.75f;
        var (wood, skin) = (scenery.Of(Mountain.RedWood), scenery.Of(Festival.DrumSkin));
        // The shell bulges by 12% halfway, to a radius of about 1.18, and returns to 1.05 at its
        // ends, where the skin has to fit.
        scenery.Solids.Patch(16, 4, (u, v) => Round(u, Radius * (1 + 0.12f * MathF.Sin(v * MathF.PI)), Depth * (v * 2 - 1)), scenery.Of(Timber.Planks), 8);
        scenery.Solids.Patch(4, 4, (u, v) =>
        {
            // A square grid pressed into a disc, so that the picture stays straight.
            var (x, y) = (u * 2 - 1, v * 2 - 1);
            // Each axis shrinks as the other grows: the corner (1, 1) lands at (0.71, 0.71), on
            // the rim, while (1, 0) stays where it is. The disc lies 0.02 before the shell's front
            // end.
            return new Vector3(x * MathF.Sqrt(1 - y * y / 2) * Radius, 1.75f + y * MathF.Sqrt(1 - x * x / 2) * Radius, -Depth - 0.02f);
        }, skin);
        foreach (var side in new[] { -1, 1 })
        {
            // The blocks bite slightly into the shell, which is at about 0.93 above their inner
            // edges. The posts start 1.2 from the middle and so just clear the bulge.
            scenery.Solids.Box(new(side * 0.95f, 0, 0), new(0.22f, 1, 1.8f), wood, 2);
            scenery.Solids.Box(new(side * 1.28f, 0, -0.4f), new(0.16f, 2.4f, 0.16f), wood);
        }

        static Vector3 Round(float u, float radius, float z)
        {
            var (sin, cos) = MathF.SinCos(u * MathF.Tau);
            return new(-cos * radius, 1.75f + sin * radius, z);
        }
    }, size);

    /// <summary>An iron basket with fire in it.</summary>
    public static void FireBasket(this Scenery scenery, Vector3 foot, float power = 7)
    {
        // Without scenery.At each position has to add foot itself. Power reaches only the Shine;
        // the flames and the Glow stay as they are.
        var iron = scenery.Of(Timber.Beam, new(0.55f));
        for (var i = 0; i < 3; i++)
        {
            // Three legs, a third of a turn apart. Each leans from 0.5 beside the middle to 0.08
            // at its top.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 3 + 0.5f);
            scenery.Solids.Patch(3, 1, (u, v) => foot + new Vector3(sin * (0.5f - 0.42f * v) + (u - 0.5f) * 0.06f, v * 1.35f, cos * (0.5f - 0.42f * v)), iron);
        }

        // The basket spans 1.2 to 1.56, so both flames start below its rim.
        scenery.Solids.Turned(8, foot + new Vector3(0, 1.2f, 0), 0.36f, iron, (0, 0.12f), (0.4f, 0.28f), (1, 0.36f));
        scenery.Flame(foot + new Vector3(0, 1.32f, 0), 0.46f);
        scenery.Flame(foot + new Vector3(0.12f, 1.3f, -0.1f), 0.3f);
        scenery.Shine(foot + new Vector3(0, 2.5f, -0.3f), power, glow: 0);
        scenery.Glow(foot + new Vector3(0, 1.9f, 0), 1.5f);
    }

    /// <summary>A post with arms to strike at, bandaged with straw rope.</summary>
    public static void Dummy(this Scenery scenery, Vector3 foot, float turn) => scenery.At(foot, turn, () =>
    {
        var wood = scenery.Of(Timber.Beam, new(1.25f, 1.15f, 1.1f));
        scenery.Solids.Box(default, new(1, 0.14f, 0.8f), wood);
        // The last two pairs share the height 1, with radii 0.1 and 0: that closes the top with a
        // lid.
        scenery.Solids.Turned(8, default, 2, wood, (0, 0.2f), (0.94f, 0.19f), (1, 0.1f), (1, 0));
        scenery.Solids.Turned(8, new(0, 0.75f, 0), 0.62f, scenery.Of(Festival.Straw), (0, 0.23f), (1, 0.23f));
        // Side mirrors an arm. Each starts 0.1 from the middle, inside the post, so no gap shows.
        foreach (var (height, side) in new[] { (1.6f, -1), (1.45f, 1), (0.62f, 1) })
            scenery.Solids.Tube(5, 1, wood, [new(side * 0.1f, height, 0), new(side * 0.75f, height + 0.16f, -0.1f)], [0.06f, 0.05f]);
    });

    /// <summary>Spears and swords of wood, for whoever wants to practise.</summary>
    public static void WeaponRack(this Scenery scenery, Vector3 foot, float turn) => scenery.At(foot, turn, () =>
    {
        var (wood, pale) = (scenery.Of(Timber.Beam), scenery.Of(Timber.Chalk, new(0.9f, 0.86f, 1)));
        foreach (var x in new[] { -0.95f, 0.95f }) scenery.Solids.Box(new(x, 0, 0), new(0.14f, 1.5f, 0.4f), wood);
        foreach (var y in new[] { 0.4f, 1.2f }) scenery.Solids.Box(new(0, y, 0), new(2, 0.12f, 0.12f), wood, 3);
        // The remainder varies the lengths without chance: i * 3 % 4 gives 0, 3, 2, 1, 0, so the
        // tops are at 1.8, 2.16, 2.04, 1.92 and 1.8. The feet stand 0.2 further forward than the
        // tops, which lean on the bars.
        for (var i = 0; i < 5; i++)
            scenery.Solids.Tube(4, 1, i % 2 == 0 ? wood with { Color = new(1.5f, 1.3f, 1.2f) } : pale, [new(i * 0.36f - 0.76f, 0.05f, -0.2f), new(i * 0.36f - 0.66f, 1.8f + i * 3 % 4 * 0.12f, 0)], [0.05f, 0.04f]);
    });

    public static void ArcheryTarget(this Scenery scenery, Vector3 foot, float size = 1) => scenery.At(foot, 0, () =>
    {
        scenery.Solids.Box(new(0, 0, 0.2f), new(0.12f, 1.9f, 0.12f), scenery.Of(Timber.Beam));
        scenery.Solids.Turned(10, new(0, 0.35f, 0.12f), 1.5f, scenery.Of(Festival.Straw), (0, 0.3f), (0.5f, 0.75f), (1, 0.3f));
        // Card and straw share their middle at 1.1. The straw's front is at 0.12 - 0.75 = -0.63,
        // so the card at -0.7 clears it.
        scenery.Cards.Wall(new(-0.62f, 0.48f, -0.7f), new(1.24f, 0, 0), new(0, 1.24f, 0), scenery.OfCard(Festival.Target));
    }, size);

    /// <summary>A wall of plaster with a small roof on it, from one point to another as seen from the field.</summary>
    public static void YardWall(this Scenery scenery, Vector3 from, Vector3 to)
    {
        const float Height = 2.3f;
        var way = to - from;
        // For a wall from left to right, along +X, the cross product gives +Z, away from the
        // field. The two points must lie apart, or there is no direction to normalise.
        var (pieces, back) = (Math.Max((int)(way.Length() / 2), 1), Vector3.Normalize(Vector3.Cross(way, Vector3.UnitY)));
        scenery.Solids.Wall(from, way, new(0, Height, 0), scenery.Of(Timber.Plaster), pieces);
        foreach (var side in new[] { -1, 1 })
        {
            // The rear slope starts at the other end and runs back, so that it faces the other
            // way. Both meet above the wall at 2.25 + 0.42 = 2.67.
            var (start, run) = side < 0 ? (from, way) : (to, -way);
            scenery.Solids.Wall(start + back * (side * 0.5f) + new Vector3(0, Height - 0.05f, 0), run, back * (side * -0.5f) + new Vector3(0, 0.42f, 0), scenery.Of(Timber.Tiles), pieces);
        }
    }

    /// <summary>A hall that is open to the yard. In its five niches stands what one can win there.</summary>
    public static void Hall(this Scenery scenery, Vector3 foot) => scenery.At(foot, 0, () =>
    {
        // Half is two and a half bays, so the row is centred only while Festival.Niches has five
        // entries: 5 * 2.6 = 2 * 6.5. Floor, beam and roof follow Half, not the array.
        const float Depth = 5, Height = 2.7f, Bay = 2.6f, Half = Bay * 2.5f, Front = -Depth / 2;
        var red = scenery.Of(Mountain.RedWood, new(1.1f));
        scenery.Solids.Box(default, new(Half * 2 + 1.6f, 0.4f, Depth + 1.6f), scenery.Of(Timber.Stone), 14);
        scenery.Solids.Box(new(0, 0, Front - 1), new(3.6f, 0.2f, 0.9f), scenery.Of(Timber.Stone), 4);
        for (var i = 0; i < Festival.Niches.Length; i++)
            scenery.Solids.Wall(new(i * Bay - Half, 0.4f, Front + 0.7f), new(Bay, 0, 0), new(0, Height, 0), scenery.Of(Festival.Niches[i]));
        // One post more than there are niches, since both ends need one.
        for (var i = 0; i <= Festival.Niches.Length; i++)
        {
            scenery.Solids.Box(new(i * Bay - Half, 0.4f, Front), new(0.32f, Height, 0.32f), red);
            scenery.Lantern(new(i * Bay - Half, 2.6f, Front - 0.45f), 1.6f, 1.15f);
        }

        // The beam starts at 2.9 and takes in the tops of the posts, which end at 3.1. The roof
        // sits on its upper edge at 3.2.
        scenery.Solids.Box(new(0, Height + 0.2f, Front), new(Half * 2 + 0.4f, 0.3f, 0.36f), red, 13);
        scenery.Roof(new(0, Height + 0.5f, 0), new(Half + 1.3f, Depth / 2 + 1.3f), new(Half - 1.6f, 0.25f), 2.1f, 0.45f);
        scenery.Spill(new(0, 0, Front - 0.8f), -Vector3.UnitZ, Half * 2, 2.4f, 3);
        scenery.Glow(new(0, 1.4f, Front), Half * 0.7f, 0.2f);
    });
}
