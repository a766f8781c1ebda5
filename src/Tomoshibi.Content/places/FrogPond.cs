/*
 * Furnishes the frog's pond, whose three waves are one scene at growing sizes. The constructor
 * takes no fields, but makes them itself by calling Pond with 0, 1 and 2. Pond puts up what
 * changes with the wave, and Surround the banks, lanterns, trees and mist that don't.
 */
using Tomoshibi.Content.Models;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Places;

/// <summary>"A frog as large as a house, and it smiles." Whoever trains at its pond goes home with coins.</summary>
sealed class FrogPond() : Place(Pond(0), Pond(1), Pond(2))
{
    const float Level = -0.35f;

    protected override Night Night { get; } = new(
        new(0.08f, 0.13f, 0.25f), new(0.05f, 0.075f, 0.12f), new(0.15f, 0.26f, 0.42f), Vector3.Normalize(new(0.4f, 0.8f, 0.3f)),
        0x40688c, 0x2c4c74, [0x081028, 0x102044, 0x1c385c, 0x305474, 0x4c7488])
    {
        FogDensity = 0.02f,
    };

    protected override Land Land { get; } = new(Paving.Earth, 4.5f, static (x, z) =>
        new(Vector3.Lerp(new(0.50f, 0.66f, 0.50f), new(0.80f, 0.74f, 0.62f), Spline.Smooth(5.6f, 3, MathF.Abs(z - 1)) * 0.8f + 0.3f * Noise.Rough(x * 0.4f, z * 0.4f)), 1))
    {
        Height = static (_, _) => 0,
        Water = Level,
        Near = -12,
        Far = 7.2f,
        Pools = [new(-0.6f, 0.9f, 1.5f, 0.7f), new(3.7f, -1.5f, 1.3f, 0.62f), new(-3.2f, 4, 1.4f, 0.6f), new(-4.9f, -1.6f, 1.2f, 0.5f), new(8, 2.8f, 1.3f, 0.6f)],
    };

    protected override (Vector3 Place, float Size) Moon => (new(92, 33, 385), 12);

    /// <summary>Fireflies.</summary>
    protected override (int Count, float Size, Color Color, Vector3 Way) Drift => (90, 0.06f, new(0.75f, 1, 0.35f, 0.55f), new(0.1f, 0.06f, 0.08f));

    protected override void Surround(Scenery pond)
    {
        // Covers the edge of the field just past Far; its top, -0.85 + 0.98, stands 0.13 above the
        // ground.
        pond.Solids.Box(new(0, Level - 0.5f, 7.3f), new(116, 0.98f, 0.6f), pond.Of(Mountain.Rock), 40);
        pond.Solids.Box(new(0, Level - 0.5f, 27), new(116, 1, 2), pond.Of(Mountain.Rock), 24);
        foreach (var x in new[] { -10.4f, -4.8f, 4.8f, 10.4f }) pond.StoneLantern(new(x, 0, 6.7f), 1.15f);
        pond.Round(pond.OfCard(Woods.Treeline, 1.1f), 36, Level, 7.5f, 16);
        pond.Round(pond.OfCard(Distance.Hills), 60, Level, 10, 12);
        pond.Afloat(() =>
        {
            for (var i = 0; i < 4; i++) pond.Mist(9 - i * 16, 25 + i % 2, 10, 0.8f);
        });
        pond.LightFighters(4);
    }

    /// <param name="growth">How much larger the frog is than the first one; the last is of gold.</param>
    static Field Pond(int growth) => new(Approach.Side, pond =>
    {
        // Islet and frog share the same depth, so that the frog stays on its islet while both come
        // nearer: 14.5, 13.9, then 13.3. Its size grows from 1.1 to 1.27 and 1.44.
        pond.Islet(new(0, Level, 14.5f - growth * 0.6f), 3 + growth * 0.3f);
        pond.Frog(new(0, Level + 0.3f, 14.5f - growth * 0.6f), 1.1f + growth * 0.17f, isGolden: growth == 2);
        foreach (var side in new[] { -1, 1 })
        {
            pond.Islet(new(side * 9.5f, Level, 13 + growth), 2.2f);
            pond.Pine(new(side * 9.5f, Level + 0.3f, 13 + growth), 5, side * -0.3f);
        }

        // A fixed seed for each wave gives the same pond at every build. Lily pads and lanterns
        // draw from one sequence, so another draw in the first loop moves everything after it.
        var random = new Random(growth + 9);
        for (var i = 0; i < 34; i++)
        {
            var (x, z) = ((random.NextSingle() * 2 - 1) * 12, 8.6f + random.NextSingle() * 12);
            // Keeps pads out of the frog's place: one at x 2 and z 12 is dropped, one at x 2 and z
            // 9 stays. Flowers go by the attempt's number, so dropped pads may take some with
            // them.
            if (MathF.Abs(x) > 3.8f || z < 10) pond.LilyPad(new(x, Level + 0.02f, z), 0.3f + random.NextSingle() * 0.4f, hasFlower: i % 4 == 0);
        }

        // The waves get 8, 12 and 16 lanterns, on alternating sides and at least 4 from the
        // middle, which leaves the frog in view.
        for (var i = 0; i < 8 + growth * 4; i++) pond.FloatingLantern((i % 2 == 0 ? -1 : 1) * (4 + random.NextSingle() * 6), 9.5f + i * 0.8f, Level);
    });
}
