/*
 * Furnishes a forest at night with three battlefields: a camp, a strange light and an old tree.
 * Each Field's delegate calls Trees for the giants and firs and then adds its own pieces, while
 * Surround adds what the fields have in common. The ground's colour comes from Earth, which Lights
 * calls with a second way of its own. MapBundles pairs the fields in different orders, so none may
 * rely on another having been built first.
 */
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Places;

/// <summary>"A lit tent between giant trees." Deeper in the forest are a light that isn't a fire, and the old tree that all of it belongs to.</summary>
sealed class ForestCamp(params Field[] way) : Place(way)
{
    /// <summary>
    /// The 0 means no second way. Lights copies this land, so it has to be initialised first and
    /// stay above that field.
    /// </summary>
    static readonly Land s_land = new(Paving.Earth, 5, static (x, z) => Earth(x, z, 0));

    public static Field Camp { get; } = new(Approach.Front, static forest =>
    {
        Trees(forest);
        forest.Tent(new(1.4f, 0, 9.6f));
        forest.Tent(new(6.9f, 0, 12.5f), 0.62f);
        forest.Wagon(new(-5.4f, 0, 9.4f), 8);
        // Between the two sides, so that it burns above nobody.
        forest.Campfire(new(-0.9f, 0, 7.4f));
        // The two ropes leave x from -0.3 to 3.2 open, which is where the large tent stands at
        // 1.4.
        forest.LanternRope(new(-9.4f, 5.4f, 7.2f), new(-0.3f, 4.9f, 10.4f), 4);
        forest.LanternRope(new(3.2f, 4.9f, 10.4f), new(10.6f, 5.4f, 6.2f), 3);
        forest.Barrel(new(-7.8f, 0, 8.2f));
        forest.Barrel(new(-8.4f, 0, 7.7f), 0.8f);
    });

    /// <summary>Something sleeps there that has eaten the lights of a town.</summary>
    public static Field Lights { get; } = new(Approach.Depth, static forest =>
    {
        // None stands where the light is.
        Trees(forest, side: -1, gap: 0.24f);
        // The card spans x from -8.6 to 9.4, so its middle is the 0.4 at which the light shines,
        // 1.5 in front of it. Sinking it by 0.8 keeps its lower edge from showing above the
        // ground.
        forest.Cards.Wall(forest.Land.At(-8.6f, 18.5f) - new Vector3(0, 0.8f, 0), new(18, 0, 0), new(0, 9.6f, 0), forest.OfCard(Woods.Gold, 1.3f));
        forest.Shine(forest.Land.At(0.4f, 17) + new Vector3(0, 2.6f, 0), 42, glow: 0, size: 2.4f);
        // The beams start at one depth and fan out towards the fighters, since their z is
        // negative. Normalising keeps the slanted ones from getting a longer direction than the
        // middle one.
        foreach (var (x, aside, width) in new[] { (-2.4f, -0.3f, 1.4f), (1, 0.05f, 2), (4.4f, 0.35f, 1.2f) })
            forest.Spill(new(x, 0, 13), Vector3.Normalize(new(aside, 0, -1)), width, 4, 9, 0.1f);
        foreach (var (x, z, size) in new[] { (-5.6f, 12.6f, 1.1f), (-3.9f, 13, 0.8f), (5.6f, 11.8f, 1), (7.8f, 12, 0.8f), (-7.4f, 9.6f, 1.2f), (8.6f, 5.9f, 1), (11.2f, 5.7f, 0.8f) })
            forest.Mushrooms(x, z, size);
        forest.HangingLantern(new(-3.6f, 3.7f, 12), 5);
        forest.HangingLantern(new(5, 3.9f, 11.6f), 5);
    })
    {
        // A broad way leads to the light.
        Land = s_land with { Earth = static (x, z) => Earth(x, z, Spline.Smooth(6, 3.4f, MathF.Abs(x - 0.6f)) * Spline.Smooth(2, 5, z)) },
        HasMoon = false,
    };

    public static Field OldTree { get; } = new(Approach.Side, static forest =>
    {
        Trees(forest);
        forest.SacredTree(new(0, 0, 12), 2);
        foreach (var (x, y, z) in new[] { (-5.4f, 3.5f, 9.4f), (-3.6f, 4.2f, 10.2f), (3.8f, 4.0f, 10), (5.6f, 3.2f, 9.2f), (7.4f, 3.8f, 9.6f), (-7.6f, 4, 9.8f) })
            forest.HangingLantern(new(x, y, z), 4);
    });

    protected override Night Night { get; } = new(
        new(0.065f, 0.10f, 0.27f), new(0.035f, 0.04f, 0.10f), new(0.16f, 0.26f, 0.52f), Vector3.Normalize(new(0.45f, 0.75f, 0.55f)),
        0x3d4f96, 0x2a3a7c, [0x070b22, 0x0d153a, 0x162358, 0x223374, 0x30448c])
    {
        FogStart = 19,
        FogDensity = 0.034f,
        FogHeight = 14,
        FogClearness = 0.06f,
        Clouds = 0.2f,
    };

    protected override Land Land => s_land;

    protected override (Vector3 Place, float Size) Moon => (new(44, 34, 385), 12);

    protected override void Surround(Scenery forest)
    {
        forest.Behind(() =>
        {
            foreach (var (x, z) in new[] { (-13f, 5f), (-7.4f, 9f), (-1.6f, 6f), (5.4f, 8.4f), (12f, 5f) }) forest.Giant(x, z, 0.7f);
        });
        // The tufts run from -11 to 10.75. A step of 2.1 radians is about a third of a turn, so
        // neighbours jump between depths of 4.2 and 7 instead of drawing a visible wave.
        for (var i = 0; i < 16; i++) forest.Grass(-11 + i * 1.45f, 5.6f + 1.4f * MathF.Sin(i * 2.1f), 0.9f);
        // Only their tips reach into the moon.
        forest.Round(forest.OfCard(Woods.Treeline), 42, 0, 8, 14);
        forest.Mist(-7, 17, 8, 0.9f);
        forest.Mist(7, 21, 9, 1);
        forest.LightFighters(3.4f);
    }

    /// <summary>
    /// Called by the fields and not by Surround, because Lights needs another arrangement. A side
    /// of -1 mirrors the giants, so the one at 4.9 moves to -4.9; the fir rings take only the gap.
    /// </summary>
    static void Trees(Scenery forest, int side = 1, float gap = 0.05f)
    {
        foreach (var (x, z, radius) in new[] { (-9.8f, 7.5f, 0.85f), (-6.6f, 13.5f, 0.62f), (-13, 11, 0.8f), (4.9f, 14.5f, 0.6f), (8.3f, 11.5f, 0.72f), (11, 6.4f, 0.95f), (15, 12, 0.8f) })
            forest.Giant(side * x, z, radius);
        forest.FirRing(20, 22, 8.5f, gap);
        forest.FirRing(27, 30, 9.5f, gap);
    }

    // A trodden way across the field, and moss beside it.
    static Vector4 Earth(float x, float z, float wayOff)
    {
        // The way winds with x: its middle lies at z 0.6 for x 0, and near -1 for x 10. Taking the
        // larger of the two ways lets them join without adding up where they cross. Noise can lift
        // the sum above 1, as 0.8 + 0.35 does, and Lerp would then overshoot the colours, hence
        // the clamp below.
        var path = Math.Max(Spline.Smooth(6.5f, 3, MathF.Abs(z - 0.6f + 1.6f * MathF.Sin(x * 0.16f))), wayOff) * 0.8f + 0.35f * Noise.Rough(x * 0.3f, z * 0.3f);
        return new(Vector3.Lerp(new(0.46f, 0.60f, 0.48f), new(0.86f, 0.70f, 0.58f), Math.Clamp(path, 0, 1)), 1);
    }
}
