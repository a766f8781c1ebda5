/*
 * Furnishes a town by the sea in two states: its usual night, and one in which its lights have
 * been eaten. The static Fields hold what stands around each battle, and StreetTo makes the same
 * street with the lighthouse lit or dark. IsEaten belongs to the place and not to a field: it
 * picks the night, the darkness, the drifting sparks and the fighters' light. Surround adds the
 * houses behind, while the inland fields call Roofs for their own horizon.
 */
using SkiaSharp;
using Tomoshibi.Content.Models;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Places;

/// <summary>"The whole town is up, and down by the sea the lighthouse burns." From the street and the storehouses to the quay.</summary>
sealed class LighthouseTown(params Field[] way) : Place(way)
{
    /// <summary>
    /// Only the harbour's land has water; the other fields stay on the plain street.
    /// </summary>
    const float Sea = -0.6f;

    static readonly Night s_night = new(
        new(0.065f, 0.09f, 0.24f), new(0.06f, 0.045f, 0.11f), new(0.10f, 0.15f, 0.36f), Vector3.Normalize(new(-0.6f, 0.7f, -0.1f)),
        0x4e4a8a, 0x262f6c, [0x0c0c2c, 0x1c1a48, 0x342c64, 0x54427c, 0x74588c])
    {
        FogStart = 24,
        FogDensity = 0.020f,
        FogClearness = 0.08f,
    };

    static readonly Night s_belly = new(
        new(0.045f, 0.05f, 0.14f), new(0.05f, 0.025f, 0.06f), new(0.07f, 0.08f, 0.20f), Vector3.Normalize(new(-0.6f, 0.7f, -0.1f)),
        0x3c1c3c, 0x1c1030, [0x07061a, 0x100a24, 0x221230, 0x401c3a, 0x6c2c40])
    {
        FogStart = 23,
        FogDensity = 0.022f,
        FogClearness = 0.05f,
        Clouds = 0.9f,
        OnPeople = new(0.56f, 0.46f, 0.48f),
        Rim = 2.6f,
    };

    /// <summary>
    /// Has neither water nor a Far of its own. Harbour copies it and adds both, so this must be
    /// initialised before that field.
    /// </summary>
    static readonly Land s_land = new(Paving.Cobbles, 4.5f, static (x, z) =>
    {
        var worn = Noise.Rough(x * 0.35f, z * 0.35f);
        var earth = Vector3.Lerp(new(0.60f, 0.52f, 0.50f), new(0.84f, 0.74f, 0.66f), worn);
        return new(earth, 1);
    })
    {
        Height = static (_, _) => 0,
    };

    public static Field Street { get; } = StreetTo(isTowerLit: true);

    /// <summary>Before the company has brought its light back.</summary>
    public static Field StreetToDarkTower { get; } = StreetTo(isTowerLit: false);

    public static Field OilSellers { get; } = new(Approach.Front, static town =>
    {
        town.Lighthouse(new(-1.5f, 0, 26), 0.74f);
        foreach (var side in new[] { -1, 1 })
        {
            town.Storehouse(new(side * 6.8f, 0, 10.4f), side * 5);
            town.Storehouse(new(side * 11.6f, 0, 9), side * 9);
            town.TownHouse(new(side * 8.6f, 0, 16.5f), side * -4);
            // The 0.8 is outside the mirroring, so these houses stand at -7 and 8.6 and the rows
            // don't match exactly.
            town.TownHouse(new(side * 7.8f + 0.8f, 0, 24), side * -8);
            town.StoneLantern(new(side * 3.8f, 0, 7.6f), 1.35f);
            town.LanternRope(new(side * 4.6f, 4.1f, 8.5f), new(0, 4.3f, 9.5f), 3, 0.5f);
            // Whole-number division makes the pile: barrels 0 to 2 stand on the ground, while 3
            // and 4 get a height of 0.84 and return to the x of 0 and 1.
            for (var i = 0; i < 5; i++) town.Barrel(new(side * (4.9f + i % 3 * 0.72f), i / 3 * 0.84f, 7.5f + i % 2 * 0.2f), 0.95f);
        }

        Roofs(town);
    });

    public static Field Harbour { get; } = new(Approach.Depth, static town =>
    {
        // The quay's wall hides the edge just past Far. Its top, -1.1 + 1.12, comes out 0.02 above
        // the street.
        town.Solids.Box(new(0, Sea - 0.5f, 7.3f), new(116, 1.12f, 0.6f), town.Of(Timber.Stone), 50);
        town.Islet(new(1.6f, Sea, 22), 4.4f);
        town.Lighthouse(new(1.6f, Sea + 0.4f, 22), 0.7f);
        town.Boat(new(-6.6f, Sea, 10.8f), 12, 1.15f);
        town.Boat(new(7.6f, Sea, 12.5f), -16, 1.25f);
        town.Boat(new(-12, Sea, 17), 24, 1.2f);
        town.Boat(new(14, Sea, 22), -30, 1.2f);
        foreach (var x in new[] { -10.8f, -3.6f, 3.6f, 10.8f }) town.BannerPole(new(x, 0, 6.9f), 4.4f, MathF.Sign(x));
        for (var i = 0; i < 4; i++) town.Barrel(new(-8.4f + i * 0.75f, 0, 6.5f), 0.9f);
        // The hills stand at 190 instead of the 64 in Roofs, which leaves open sea before them.
        town.Round(town.OfCard(Distance.Hills, 0.9f), 190, Sea, 9, 14);
    })
    {
        Land = s_land with { Far = 7.2f, Water = Sea },
    };

    /// <summary>Something eats all the town's lights: the last sparks fly away, and only the company's own lanterns burn.</summary>
    public bool IsEaten { get; init; }

    /// <summary>
    /// Has to be worked out on each read: IsEaten is set after the constructor has run, so a value
    /// stored by an initialiser would still see false.
    /// </summary>
    protected override Night Night => IsEaten ? s_belly : s_night;

    protected override bool IsDark => IsEaten;

    protected override Land Land => s_land;

    /// <summary>Beside the lighthouse, where neither roofs nor the clock of the battle cover it.</summary>
    protected override (Vector3 Place, float Size) Moon => (new(-36, 35, 385), 12);

    protected override (int Count, float Size, Color Color, Vector3 Way) Drift =>
        IsEaten ? (170, 0.11f, new(1, 0.66f, 0.26f, 0.5f), new(1.4f, 0.5f, 0.4f)) : base.Drift;

    protected override void Surround(Scenery town)
    {
        town.Behind(() =>
        {
            foreach (var (x, z) in new[] { (-13f, 9f), (-6.4f, 11f), (0.4f, 9.4f), (7f, 11f), (13.6f, 9f) }) town.TownHouse(new(x, 0, z), 0, 5.4f);
        });
        // The eaten town's night is much darker, so the fighters' own light has to be far stronger
        // here, 16 instead of 3.4.
        if (IsEaten) town.LightFighters(16, height: 3.2f, size: 1.2f);
        else town.LightFighters(3.4f);
    }

    /// <summary>
    /// The delegate captures the flag, so each field keeps its own tower. The houses down the
    /// street turn by their x times -1.5, about 11 degrees in opposite directions on the two sides.
    /// </summary>
    static Field StreetTo(bool isTowerLit) => new(Approach.Side, town =>
    {
        town.Lighthouse(new(0, 0, 37), 0.85f, isTowerLit);
        town.Shop(new(-7.4f, 0, 9.6f), 0, 6.2f);
        town.Shop(new(7.6f, 0, 10), 0, 5.6f);
        town.TownHouse(new(-12.6f, 0, 12), 10);
        town.TownHouse(new(9.4f, 0, 16), 0, 6);
        // The street goes on down to the sea.
        foreach (var (x, z) in new[] { (-7.6f, 20f), (-6.8f, 27f), (7.4f, 23f), (7.2f, 30f) }) town.TownHouse(new(x, 0, z), x * -1.5f);
        town.LanternRope(new(-5, 4.6f, 18.5f), new(5, 4.6f, 21), 5, 0.6f);
        foreach (var side in new[] { -1, 1 })
        {
            town.BannerPole(new(side * 3.9f, 0, 6.9f), 5, -side);
            town.LanternRope(new(side * 3.9f, 4.7f, 6.9f), new(side * 11, 4.4f, 7.4f), 4);
        }

        Roofs(town);
    });

    /// <summary>
    /// Called by the inland fields and not by Surround, since roofs would close off the harbour's
    /// sea. Being static, it can't see IsEaten and asks the scenery whether the town is dark.
    /// </summary>
    static void Roofs(Scenery town)
    {
        // Their windows are painted.
        town.Round(town.OfCard(Distance.Roofs, town.IsDark ? 0.4f : 1.5f), 47, 0, 7, 14);
        town.Round(town.OfCard(Distance.Hills), 64, 0, 11, 14);
    }
}
