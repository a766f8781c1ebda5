/*
 * Furnishes a festival street beside a river. Each static Field holds a delegate that puts up one
 * battlefield's own pieces, and nothing is built until that delegate is handed a Scenery. The
 * overrides supply what the fields share: night, ground, moon, drifting lanterns and, in Surround,
 * the river with its far bank. MapBundles leads a battle through the stalls, the bridge and the
 * tower, while ExpeditionMaps uses the quay alone.
 */
using Tomoshibi.Content.Models;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Places;

/// <summary>"A thousand lanterns go up the river." The festival's stalls, the bridge, and the tower where they are let go.</summary>
sealed class DuskCity(params Field[] way) : Place(way)
{
    /// <summary>
    /// The street lies at 0, so the river is half a metre below it; whatever floats or stands in
    /// the water takes its height from here.
    /// </summary>
    const float Level = -0.5f;

    /// <summary>
    /// Must stay above Quay, which copies it: static initialisers run in the order in which they
    /// are written.
    /// </summary>
    static readonly Land s_street = new(Paving.Cobbles, 4.5f, static (x, z) =>
        new(Vector3.Lerp(new(0.62f, 0.52f, 0.50f), new(0.86f, 0.74f, 0.66f), Noise.Rough(x * 0.35f, z * 0.35f)), 1))
    {
        Height = static (_, _) => 0,
        Water = Level,
        Near = -12,
        Far = 9.4f,
    };

    public static Field Stalls { get; } = new(Approach.Side, static city =>
    {
        // The sign term pushes the two halves apart: stalls stand 3.9 from each other, but the
        // middle pair at -2.75 and 2.75 leaves a gap of 5.5. The turn falls from 7.5 to -7.5,
        // mirrored about the middle.
        for (var i = 0; i < 6; i++)
            city.Stall(new((i - 2.5f) * 3.9f + MathF.Sign(i - 2.5f) * 0.8f, 0, 7.6f), (i - 2.5f) * -3, i % 2 == 0 ? Festival.RedAwning : Festival.BlueAwning);
        city.LanternRope(new(-12, 4.6f, 7), new(0, 4.4f, 7.8f), 8, 0.6f);
        city.LanternRope(new(0, 4.4f, 7.8f), new(12, 4.6f, 7), 8, 0.6f);
    });

    public static Field Bridge { get; } = new(Approach.Side, static city =>
    {
        // The far end meets the other bank from Surround: 26.6 is that wall's 27 less half its
        // depth of 0.8, and 0.2 is its top, -1 + 1.2.
        city.Bridge(new(0, 0, 9.3f), new(0, 0.2f, 26.6f), 3.2f);
        foreach (var side in new[] { -1, 1 })
        {
            city.BannerPole(new(side * 2.7f, 0, 8.4f), 4.6f, side);
            city.Stall(new(side * 6.4f, 0, 7.8f), side * -8, side < 0 ? Festival.RedAwning : Festival.BlueAwning);
            city.Stall(new(side * 10.4f, 0, 7.2f), side * -12, side > 0 ? Festival.RedAwning : Festival.BlueAwning);
        }
    });

    /// <summary>The street ends at the river, where lanterns float by.</summary>
    public static Field Quay { get; } = new(Approach.Side, static city =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            city.Stall(new(side * 7, 0, 2.3f), side * -4, side < 0 ? Festival.RedAwning : Festival.BlueAwning);
            city.BannerPole(new(side * 4.7f, 0, 3.1f), 4.2f, side);
        }

        // This street ends at 3.6 instead of 9.4, so the water in front needs a nearer stream than
        // the one in Surround.
        city.LanternStream(5, 12, 1.1f, Level);
        city.Boat(new(2.4f, Level, 9), 8, 1);
    }) { Land = s_street with { Far = 3.6f } };

    public static Field Tower { get; } = new(Approach.Side, static city =>
    {
        var red = city.Of(Mountain.RedWood);
        city.At(new(0, 0, 7.9f), 0, () =>
        {
            foreach (var x in new[] { -1.3f, 1.3f })
                foreach (var z in new[] { -1f, 1f }) city.Solids.Box(new(x, 0, z), new(0.22f, 5, 0.22f), red, 1);
            // The deck's 2.2 and its thickness of 0.3 make the 2.5 at which the drum and the
            // awning begin, so change them together.
            city.Solids.Box(new(0, 2.2f, 0), new(3.3f, 0.3f, 2.7f), city.Of(Timber.Planks), 3);
            city.Drum(new(0, 2.5f, 0.2f), 0.72f);
            city.Solids.Wall(new(-1.65f, 2.5f, -1.36f), new(3.3f, 0, 0), new(0, 0.5f, 0), city.Of(Festival.RedAwning), 3);
            city.Roof(new(0, 4.9f, 0), new(2.3f, 2), new(0.06f), 1, 0.35f);
            city.Shine(new(0, 3.3f, -1.6f), 5, glow: 0);
        });
        foreach (var side in new[] { -1, 1 })
        {
            city.LanternRope(new(side * 1.5f, 4.7f, 6.9f), new(side * 10, 3.9f, 6.4f), 7, 0.8f);
            city.LanternRope(new(side * 1.5f, 4.7f, 8.9f), new(side * 12, 4.6f, 9), 7, 0.7f);
            city.Stall(new(side * 7.6f, 0, 7.8f), side * -8, side < 0 ? Festival.BlueAwning : Festival.RedAwning);
        }
    });

    protected override Night Night { get; } = new(
        new(0.12f, 0.095f, 0.22f), new(0.10f, 0.06f, 0.10f), new(0.22f, 0.16f, 0.26f), Vector3.Normalize(new(-0.5f, 0.6f, 0.5f)),
        0x7c5488, 0x4c3c78, [0x141238, 0x30245c, 0x643c74, 0xa85c70, 0xe0905c])
    {
        FogStart = 28,
        FogDensity = 0.016f,
        FogClearness = 0.12f,
        Clouds = 0.6f,
        OnPeople = new(0.64f, 0.53f, 0.54f),
    };

    protected override Land Land => s_street;

    protected override (Vector3 Place, float Size) Moon => (new(74, 34, 385), 11);

    /// <summary>Paper lanterns that rise into the sky.</summary>
    protected override (int Count, float Size, Color Color, Vector3 Way) Drift => (46, 0.15f, new(1, 0.66f, 0.28f, 0.75f), new(0.12f, 0.3f, 0.06f));

    protected override void Surround(Scenery city)
    {
        // Hides the street's edge, and follows the scenery's land: with a Far of 9.4 it stands at
        // 9.5, with the quay's 3.6 at 3.7.
        city.Solids.Box(new(0, Level - 0.5f, city.Land.Far + 0.1f), new(116, 1.12f, 0.5f), city.Of(Timber.Stone), 50);
        city.LanternStream(12, 24, 2.1f, Level);
        // The remainder is taken after the multiplication, so the last argument varies by place:
        // about 0.77, 0.88 and 1.05 for these three houses.
        foreach (var (x, z, turn) in new[] { (-13f, 32f, 6f), (5.5f, 34f, -6f), (13.4f, 31f, 0f) })
            city.At(new(x, Level + 0.4f, z), turn, () => city.TownHouse(default, 0, 6.2f), 0.8f + 0.035f * (z + x - 20) % 0.3f);
        city.Castle(new(-3.5f, Level, 48), 0.72f);
        city.Solids.Box(new(0, Level - 0.5f, 27), new(80, 1.2f, 0.8f), city.Of(Timber.Stone), 26);
        city.Round(city.OfCard(Distance.Roofs, 1.2f), 62, Level, 9, 16);
        city.LightFighters(4);
    }
}
