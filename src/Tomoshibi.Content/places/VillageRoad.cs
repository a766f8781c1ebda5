/*
 * Describes a country road with three fields, each seen from another approach: a gate, a
 * crossroads and an avenue of pines. Place.Build runs the delegate of each chosen field and then
 * Surround, which adds the trees, grass, mist and light they have in common. Some props have their
 * height written out as 0; others take their point from road.Land.At. Land paints the road and the
 * way that turns off it under all three, unless a field brings its own.
 */
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Places;

/// <summary>"The gate has shut behind us." From the village's storehouses to the crossroads whose signs have gone blank, and on into the pines.</summary>
sealed class VillageRoad(params Field[] way) : Place(way)
{
    public static Field Gate { get; } = new(Approach.Side, static road =>
    {
        road.VillageGate(new(0, 0, 10.5f));
        foreach (var side in new[] { -1, 1 })
        {
            road.FieldWall(new(side * 9.3f, 0, 10.5f), 12.6f);
            road.StoneLantern(new(side * 5.6f, 0, 7.9f), 1.8f);
            road.Fir(side * 13.2f, 8.6f, 8);
            road.Cottage(new(side * 7.6f, 0, 16), side * 6);
            road.Cottage(new(side * 13.4f, 0, 18), side * 10);
        }
    });

    public static Field Crossroads { get; } = new(Approach.Depth, static road =>
    {
        road.Signpost(new(-0.2f, 0, 9), 2.1f);
        // Between the two sides, so that it burns above nobody.
        road.Campfire(new(-0.9f, 0, 7.8f));
        road.Guardians(new(4.6f, 0, 9.4f));
        road.Pine(new(-10.4f, 0, 9.6f), 7.8f, 0.1f);
        // Hangs between the pine on the left and the signpost: its ends are at or close to their x
        // and z, so moving either means moving the rope.
        road.LanternRope(new(-10.2f, 5.2f, 9.5f), new(-0.2f, 5.2f, 9), 5, 0.5f);
        road.StoneLantern(new(9.2f, 0, 8.4f), 1.3f);
        // Far off, where the next town is, it looks over the trees.
        road.Lighthouse(road.Land.At(13.5f, 47), 0.7f);
        foreach (var (x, z, height, lean) in new[] { (-12.5f, 13f, 6.6f, 0.1f), (11.5f, 12f, 6.6f, -0.3f), (14, 16f, 6.6f, 0.2f) }) road.Pine(road.Land.At(x, z), height, lean);
        // The gap between x = -5.4 and 1.6 leaves the campfire and the way behind it free.
        foreach (var (x, z) in new[] { (-9.4f, 7.2f), (-8, 6.8f), (-6.6f, 7.3f), (-5.4f, 6.9f), (1.6f, 7.6f), (2.9f, 7.2f), (6.4f, 7.3f), (7.6f, 6.9f), (10.6f, 7.2f) }) road.Lilies(x, z);
    });

    public static Field Pines { get; } = new(Approach.Front, static road =>
    {
        foreach (var (x, z, height, lean) in new[] { (-9f, 9f, 6.4f, 0.35f), (-5.6f, 13f, 6.2f, 0.2f), (5.4f, 12.5f, 6f, -0.25f), (8.8f, 9.4f, 6.6f, -0.35f), (12.5f, 13f, 7, -0.1f), (-13f, 14f, 7, 0.1f) })
            road.Pine(road.Land.At(x, z), height, lean);
        // The pairs close in from 2.4 to 1.92 beside the middle while z goes from 7.6 to 21.2,
        // which makes the avenue look deeper on its way to the water gate at 24.5.
        for (var i = 0; i < 5; i++)
            foreach (var side in new[] { -1, 1 }) road.StoneLantern(road.Land.At(side * (2.4f - i * 0.12f), 7.6f + i * 3.4f), 1.1f);
        road.WaterGate(road.Land.At(0, 24.5f), 1);
    })
    {
        // Through the boughs, only shreds of it would be seen.
        HasMoon = false,
    };

    protected override Night Night { get; } = new(
        new(0.075f, 0.11f, 0.27f), new(0.045f, 0.05f, 0.11f), new(0.17f, 0.26f, 0.50f), Vector3.Normalize(new(-0.45f, 0.75f, -0.35f)),
        0x45589c, 0x2e4080, [0x080c26, 0x101842, 0x1c2c62, 0x30427e, 0x4a5c98]);

    /// <summary>
    /// Smooth goes from 0 at its first bound to 1 at its second, so the road is full within 3.4 of
    /// z = 0.8 and gone at 6. The side way fades in between z = 2 and 5.
    /// </summary>
    protected override Land Land { get; } = new(Paving.Earth, 5, static (x, z) =>
    {
        // The road runs along the field, and one way turns off to the landmark.
        var road = Math.Max(Spline.Smooth(6, 3.4f, MathF.Abs(z - 0.8f)), Spline.Smooth(2.6f, 1.2f, MathF.Abs(x)) * Spline.Smooth(2, 5, z));
        // Taking the larger of the two ways keeps their crossing from counting double. On the full
        // road the noise comes on top of 0.85 and could pass 1, hence the clamp.
        return new(Vector3.Lerp(new(0.48f, 0.62f, 0.48f), new(0.88f, 0.74f, 0.60f), Math.Clamp(road * 0.85f + 0.3f * Noise.Rough(x * 0.3f, z * 0.3f), 0, 1)), 1);
    });

    protected override (Vector3 Place, float Size) Moon => (new(-72, 37, 385), 11);

    protected override void Surround(Scenery road)
    {
        road.Behind(() =>
        {
            foreach (var (x, z, height) in new[] { (-12f, 6f, 6f), (-5f, 9f, 7f), (3f, 6.4f, 6.4f), (10f, 8f, 7f) }) road.Pine(new(x, 0, z), height, 0.2f);
        });
        // Sixteen tufts from x = -11 to 10.75; the sine spreads them between z = 4.8 and 7.2, the
        // same way on each build.
        for (var i = 0; i < 16; i++) road.Grass(-11 + i * 1.45f, 6 + 1.2f * MathF.Sin(i * 2.1f), 0.9f);
        road.FirRing(28, 30, 8, 0.1f);
        road.Round(road.OfCard(Woods.Treeline), 44, 0, 9, 14);
        road.Round(road.OfCard(Distance.Hills), 64, 0, 9.5f, 12);
        road.Mist(-9, 19, 9, 0.9f);
        road.Mist(8, 22, 10, 1);
        road.LightFighters(3.4f);
    }
}
