/*
 * Describes a snowy mountain place whose fields share one stairway routine. Each field's delegate
 * calls Stairs with its own numbers: 21, 13, 9 and 5 steps under gates growing from 0.47 to 0.68,
 * so that the gate seems nearer from field to field. Place.Build runs the chosen field's delegate
 * and then Surround, which adds lanterns, crags and firs. Which wave gets which field is up to the
 * caller, through way.
 */
using Tomoshibi.Content.Models;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Places;

/// <summary>"A gate ajar, morning behind it." A thousand steps in the snow lead up there, and each wave is fought on a higher landing.</summary>
sealed class StoneStairs(params Field[] way) : Place(way)
{
    public static Field FirstStep { get; } = new(Approach.Side, static mountain => Stairs(mountain, steps: 21, width: 4.6f, gateSize: 0.47f, lanterns: 4));

    /// <summary>Whoever counts them comes to another number each time.</summary>
    public static Field Lanterns { get; } = new(Approach.Depth, static mountain =>
    {
        Stairs(mountain, steps: 13, width: 6, gateSize: 0.56f, lanterns: 3);
        // These stand at least 5.4 from the middle, outside the stairway's own lanterns, which a
        // width of 6 puts at 4.3.
        foreach (var (x, z, size) in new[] { (-12.2f, 7.4f, 1.2f), (-7.4f, 7.6f, 1.15f), (-5.6f, 9.6f, 1), (7.2f, 7.7f, 1.2f), (5.4f, 9.8f, 1), (11.9f, 7.2f, 1.15f), (8.6f, 9.9f, 1.05f) })
            mountain.StoneLantern(mountain.Land.At(x, z), size, snow: 1);
    });

    public static Field FireworkSeller { get; } = new(Approach.Depth, static mountain =>
    {
        Stairs(mountain, steps: 9, width: 5.4f, gateSize: 0.6f, lanterns: 2);
        mountain.Tent(new(-6.6f, 0, 9.8f), 0.85f);
        mountain.Campfire(new(5.6f, 0, 7.8f));
        // Three barrels stand side by side; integer division then lifts the fourth by 0.84, above
        // the first.
        for (var i = 0; i < 4; i++) mountain.Barrel(new(7.8f + i % 3 * 0.72f, i / 3 * 0.84f, 8.4f), 0.95f);
        mountain.Banner(new(-4.2f, 0, 8.2f), 4.2f, -1, Festival.RedBanner);
    });

    public static Field LastSteps { get; } = new(Approach.Side, static mountain => Stairs(mountain, steps: 5, width: 7.4f, gateSize: 0.68f, lanterns: 2));

    protected override Night Night { get; } = new(
        new(0.12f, 0.17f, 0.32f), new(0.07f, 0.10f, 0.20f), new(0.22f, 0.30f, 0.46f), Vector3.Normalize(new(-0.55f, 0.75f, 0.25f)),
        0x6c8cc4, 0x3c5ca0, [0x0c1434, 0x1a2c5c, 0x2c4884, 0x40609c, 0x5c7cb4])
    {
        FogHeight = 20,
        Clouds = 0.5f,
        OnPeople = new(0.54f, 0.58f, 0.68f),
    };

    protected override Land Land { get; } = new(Mountain.Flagstones, 6, static (x, z) =>
    {
        // Swept stone in the middle; the wind has blown some snow back.
        var drift = Noise.Rough(x * 0.22f, z * 0.3f);
        // Snow sets in as the distance from z = 1.6 goes from 6.4 to 8.6, an edge that the noise
        // shifts. Noise above 0.6 also leaves patches on the swept part.
        var snow = Math.Max(Spline.Smooth(6.4f, 8.6f, MathF.Abs(z - 1.6f) + drift * 3 - 1), Spline.Smooth(0.60f, 0.68f, drift));
        // Keeps the way to the stairs clear: at x = 0, z = 10 both factors are 1, and full snow
        // drops to 0.1.
        snow *= 1 - 0.9f * Spline.Smooth(4.4f, 2.6f, MathF.Abs(x)) * Spline.Smooth(4, 6, z);
        return new(Vector3.Lerp(new(0.66f, 0.66f, 0.72f), new(1.22f, 1.28f, 1.36f), snow), 1 - snow);
    });

    protected override (Vector3 Place, float Size) Moon => (new(-96, 33, 385), 12);

    protected override (int Count, float Size, Color Color, Vector3 Way) Drift => (240, 0.04f, new(0.86f, 0.92f, 1, 0.75f), new(0.35f, -0.8f, -0.1f));

    protected override void Surround(Scenery mountain)
    {
        foreach (var side in new[] { -1, 1 })
        {
            mountain.StoneLantern(new(side * 9.6f, 0, 6.6f), 1.4f, snow: 1);
            mountain.Crag(side * 14.5f, 23, 3.6f, 10);
            mountain.Crag(side * 19.5f, 27, 3.8f, 13);
            mountain.Crag(side * 25, 25, 4, 15);
            // Mirrored, but 0.5 further out on the right, so that the sides don't match exactly:
            // 7.6 becomes -7.6 and 8.1.
            foreach (var (x, z, height) in new[] { (7.6f, 11, 5.6f), (10.4f, 9.4f, 7), (13, 12.6f, 7.5f), (9.2f, 15.5f, 6.4f), (6.8f, 19, 5.6f), (12, 21, 7) })
                mountain.Fir(side * (x + (side > 0 ? 0.5f : 0)), z, height, Woods.SnowyFir);
        }

        mountain.FirsBeside();
        mountain.FirRing(30, 26, 8, 0.1f, Woods.SnowyFir);
        mountain.Round(mountain.OfCard(Mountain.Peaks, 1.25f), 52, 3, 9.5f, 10);
        mountain.LightFighters(2);
    }

    /// <param name="lanterns">On each side, from the foot up.</param>
    static void Stairs(Scenery mountain, int steps, float width, float gateSize, int lanterns)
    {
        // Has to come first: the gate and the lanterns are placed from the top it returns.
        var top = mountain.Stairs(new(0, 0, 8.2f), steps, width);
        mountain.GreatGate(top + new Vector3(0, 0, 1.4f * gateSize), gateSize);
        for (var i = 0; i < lanterns; i++)
        {
            // Four lanterns stand at 0, 0.29, 0.59 and 0.88 of the climb. Lerp doesn't clamp, so a
            // fifth would get 1.18 and land beyond the top.
            var step = Vector3.Lerp(new(0, 0, 7.6f), top, i / 3.4f);
            foreach (var side in new[] { -1, 1 }) mountain.StoneLantern(step + new Vector3(side * (width / 2 + 1.3f), i == 0 ? 0 : 0.1f, 0), 1.25f, snow: 1);
        }
    }
}
