/*
 * Describes a lakeside place through settings and building routines that Place puts to use. The
 * static fields hold delegates, which run only when Place.Build makes a scenery: first the chosen
 * field's own, then Surround, which adds embankment, far shore and light. Level is the water
 * height they share, and what stands or floats in the lake is placed from it. The caller picks and
 * orders the fields and must pass at least as many as Build gets middles.
 */
using Tomoshibi.Content.Models;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Places;

/// <summary>
/// "Two moons, and the water remembers a feast." The embankment leads along the lake to the gate that is sewn shut. The far shore has
/// gone to sleep under snow; only in the mirror is it still lit.
/// </summary>
sealed class MirrorLake(params Field[] way) : Place(way)
{
    /// <summary>
    /// The ground lies at 0, so the bank stands 0.4 above the water.
    /// </summary>
    const float Level = -0.4f;

    public static Field Shore { get; } = new(Approach.Side, static lake =>
    {
        lake.Pavilion(new(2.5f, Level, 29), 0.95f);
        Islet(lake, -8.5f, 13, 2.6f, 5.2f, 0.3f);
        Islet(lake, 10, 14.5f, 2.4f, 4.8f, -0.3f);
        Islet(lake, -13.5f, 23, 3, 5, 0.2f);
        FloatingLanterns(lake, seed: 4);
    });

    public static Field Temple { get; } = new(Approach.Side, static lake =>
    {
        lake.Pavilion(new(0, Level, 18), 1);
        // Starts at z = 6.4, where Land.Far is set too, and ends 0.6 above the water before the
        // pavilion at z = 18.
        lake.Bridge(new(0, 0, 6.4f), new(0, Level + 0.6f, 14.2f));
        Islet(lake, -9.5f, 14, 2.4f, 5, 0.3f);
        Islet(lake, 9.5f, 12.5f, 2.4f, 5.3f, -0.25f);
        FloatingLanterns(lake, seed: 5);
    });

    /// <summary>The gate that is sewn shut, from far off, from nearer, and at its foot.</summary>
    public static Field[] WayToTheGate { get; } = [GateAt(44), GateAt(27), GateAt(15)];

    protected override Night Night { get; } = new(
        new(0.095f, 0.12f, 0.30f), new(0.07f, 0.06f, 0.16f), new(0.19f, 0.25f, 0.50f), Vector3.Normalize(new(-0.4f, 0.8f, 0.45f)),
        0x6c60a8, 0x3c3c84, [0x060822, 0x0e1240, 0x221f5c, 0x3f3480, 0x7a5a9c])
    {
        FogStart = 30,
        FogDensity = 0.005f,
        FogHeight = 24,
        FogClearness = 0.12f,
        Clouds = 0.3f,
        OnPeople = new(0.52f, 0.54f, 0.62f),
    };

    protected override Land Land { get; } = new(Mountain.Flagstones, 5, static (x, z) =>
        new(Vector3.Lerp(new(0.58f, 0.60f, 0.66f), new(0.80f, 0.80f, 0.82f), Noise.Rough(x * 0.3f, z * 0.3f)), 1))
    {
        Height = static (_, _) => 0,
        Water = Level,
        Near = -10,
        Far = 6.4f,
        Pools = [new(0.3f, 0.2f, 1.7f, 0.8f), new(-4.5f, 1.2f, 1.2f, 0.62f), new(4.6f, 3.9f, 1.5f, 0.6f), new(3.1f, -1.9f, 1.1f, 0.5f), new(-7.8f, -0.9f, 1.3f, 0.6f)],
    };

    /// <summary>
    /// As Land.Water is set, Place.MoonMesh also draws this moon mirrored, at y = 2 * -0.4 - 32 =
    /// -32.8, and draws it out into nine streaks.
    /// </summary>
    protected override (Vector3 Place, float Size) Moon => (new(-58, 32, 385), 12);

    protected override (int Count, float Size, Color Color, Vector3 Way) Drift => (70, 0.035f, new(0.75f, 0.95f, 0.6f, 0.45f), new(0.12f, 0.1f, 0.05f));

    protected override void Surround(Scenery lake)
    {
        // The embankment's edge, with a light every few steps.
        lake.Solids.Box(new(0, Level - 0.5f, 6.55f), new(116, 1.12f, 0.5f), lake.Of(Timber.Stone), 50);
        // Tries x = -13.2, -6.6, 0, 6.6 and 13.2; the test drops the middle one, which would stand
        // where the temple's bridge begins.
        for (var x = -13.2f; x < 14; x += 6.6f)
            if (MathF.Abs(x) > 2) lake.StoneLantern(new(x, 0.1f, 6.5f), 1.05f);

        lake.Behind(() =>
        {
            Islet(lake, -9, 8, 2.8f, 5.4f, 0.3f);
            Islet(lake, 2, 13, 3, 6, -0.25f);
            Islet(lake, 12, 7, 2.6f, 5, 0.2f);
        });

        lake.LanternStream(9.2f, 10, 3.6f, Level);
        lake.Round(lake.OfCard(Mountain.Peaks) with { Color = new(1.6f, 1.36f, 1.16f) }, 190, Level, 16, 13);
        lake.Round(lake.OfCard(Woods.Treeline, 1.3f), 150, Level, 4.6f, 36);
        lake.RoundInWater(lake.OfCard(Distance.Feast, 1.6f), 149, Level, 7.2f, 16);
        for (var i = 0; i < 3; i++) lake.Mist((i - 1) * 55, 110, 42, 2.2f, 0.2f);
        lake.LightFighters(4.4f);
    }

    static Field GateAt(float z) => new(Approach.Side, lake =>
    {
        lake.SewnGate(new(0, Level, z));
        Islet(lake, -10.5f, 13, 2.6f, 5.4f, 0.25f);
        Islet(lake, 11, 15, 2.8f, 5.6f, -0.3f);
        // Pairs of lights lead up to the gate and a little past it: for z = 15 they stand from 8.4
        // to 19.4, six pairs; for z = 44 there are nineteen.
        for (var row = 8.4f; row < z + 4.5f; row += 2.2f)
            foreach (var side in new[] { -1, 1 }) lake.FloatingLantern(side * 1.5f, row, Level);
        FloatingLanterns(lake, seed: 6);
    });

    static void FloatingLanterns(Scenery lake, int seed)
    {
        // The fixed seed gives the same lanterns on every build. Six are set, right and left by
        // turns, 3 to 12 from the middle, which stays free. Each draws x before z, so another
        // order of draws would move them all.
        var random = new Random(seed);
        for (var i = 2; i < 14; i += 2) lake.FloatingLantern((i % 4 == 0 ? -1 : 1) * (3 + random.NextSingle() * 9), 9.5f + i * 0.9f + random.NextSingle() * 2, Level);
    }

    static void Islet(Scenery lake, float x, float z, float radius, float height, float lean)
    {
        lake.Islet(new(x, Level, z), radius);
        lake.Pine(new(x, Level + 0.3f, z), height, lean);
    }
}
