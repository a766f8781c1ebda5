/*
 * Describes a walled yard with three fields, each built by its own delegate. Place.Build runs that
 * delegate first and Surround after it. Surround sets walls to both sides but leaves a gap from x
 * = -9.5 to 9.5, which the field has to fill: Yard puts the hall there, Range and Garden a wall a
 * little further back. Drift isn't overridden, so what Place lets drift by default is in the air.
 */
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Places;

/// <summary>"The hall is still lit: one more round." First the yard, then the archers' range, last the garden of the great drum.</summary>
sealed class TrainingGround(params Field[] way) : Place(way)
{
    public static Field Yard { get; } = new(Approach.Side, static yard =>
    {
        yard.Hall(new(0, 0, 13));
        yard.Dummy(new(-8.7f, 0, 8.6f), 12);
        yard.WeaponRack(new(8.8f, 0, 9.4f), -6);
        foreach (var side in new[] { -1, 1 }) yard.BannerPole(new(side * 7.2f, 0, 9), 4.6f, side);
        FireBaskets(yard, 3.4f);
    });

    public static Field Range { get; } = new(Approach.Side, static yard =>
    {
        yard.YardWall(new(-9.5f, 0, 15), new(9.5f, 0, 15));
        // Taking 2 from i centres the five targets on x = 0, from -5.4 to 5.4; the fire baskets at
        // 7.6 stay outside them.
        for (var i = 0; i < 5; i++) yard.ArcheryTarget(new((i - 2) * 2.7f, 0, 12.4f), 1.25f);
        // The two ropes meet at (0, 4.4, 12.6), and their outer ends hang by the banner poles at
        // -8.5 and 8.5, so these places have to move together.
        yard.LanternRope(new(-8.5f, 4.6f, 12), new(0, 4.4f, 12.6f), 5, 0.5f);
        yard.LanternRope(new(0, 4.4f, 12.6f), new(8.5f, 4.6f, 12), 5, 0.5f);
        foreach (var x in new[] { -8.5f, 8.5f }) yard.BannerPole(new(x, 0, 11.9f), 5.2f, MathF.Sign(x));
        yard.Pine(new(-11.8f, 0, 9.5f), 5, 0.2f);
        yard.Pine(new(12, 0, 10), 5.2f, -0.2f);
        FireBaskets(yard, 7.6f);
    });

    public static Field Garden { get; } = new(Approach.Side, static yard =>
    {
        // Its height of 0.6 is also the y of the drum and the inner banner poles, which stand on
        // it.
        yard.Solids.Box(new(0, 0, 11.4f), new(7, 0.6f, 4), yard.Of(Timber.Planks), 6);
        yard.Drum(new(0, 0.6f, 11.2f), 1.35f);
        yard.Pine(new(-6.8f, 0, 10.4f), 5.2f, 0.25f);
        yard.Pine(new(7, 0, 11), 5.4f, -0.25f);
        yard.Pine(new(-12, 0, 9), 4.6f, 0.2f);
        yard.YardWall(new(-9.5f, 0, 15), new(9.5f, 0, 15));
        foreach (var x in new[] { -3.4f, 3.4f }) yard.BannerPole(new(x, 0.6f, 10), 4, MathF.Sign(x));
        foreach (var x in new[] { -9.4f, 9.4f }) yard.StoneLantern(new(x, 0, 7.4f), 1.3f);
        FireBaskets(yard, 4.6f);
    });

    protected override Night Night { get; } = new(
        new(0.08f, 0.105f, 0.25f), new(0.07f, 0.055f, 0.11f), new(0.14f, 0.20f, 0.42f), Vector3.Normalize(new(0.5f, 0.75f, -0.2f)),
        0x48508c, 0x2c3874, [0x0a0e2a, 0x161c4a, 0x262e68, 0x3c4480, 0x585c94])
    {
        OnPeople = new(0.60f, 0.54f, 0.54f),
    };

    /// <summary>
    /// The second value is 0 from z = -1.4 to 3.4 and rises to 1 by -3.4 and 5.4.
    /// </summary>
    protected override Land Land { get; } = new(Paving.RakedSand, 4, static (x, z) =>
        new(Vector3.Lerp(new(0.66f, 0.60f, 0.56f), new(0.90f, 0.80f, 0.68f), Noise.Rough(x * 0.25f, z * 0.25f)), Spline.Smooth(0, 2, MathF.Abs(z - 1) - 2.4f)))
    {
        // The props here are placed with their y written out, so on uneven ground they would float
        // or sink.
        Height = static (_, _) => 0,
    };

    /// <summary>
    /// Stands to the right, unlike the default in Place, and so agrees with the direction in Night,
    /// whose x is positive too.
    /// </summary>
    protected override (Vector3 Place, float Size) Moon => (new(46, 36, 385), 12);

    protected override void Surround(Scenery yard)
    {
        yard.YardWall(new(-34, 0, 13.6f), new(-9.5f, 0, 13.6f));
        yard.YardWall(new(9.5f, 0, 13.6f), new(34, 0, 13.6f));
        yard.Behind(() =>
        {
            yard.YardWall(new(-20, 0, 8), new(20, 0, 8));
            yard.Pine(new(-8, 0, 9.4f), 5.4f, 0.2f);
            yard.Pine(new(6, 0, 9.8f), 6, -0.2f);
            yard.StoneLantern(new(-3, 0, 6.6f), 1.4f);
            yard.StoneLantern(new(3, 0, 6.6f), 1.4f);
        });
        yard.FirRing(26, 30, 8, 0.12f);
        yard.Round(yard.OfCard(Woods.Treeline), 40, 0, 6.8f, 14);
        yard.Round(yard.OfCard(Distance.Hills), 60, 0, 9.5f, 12);
        yard.LightFighters(4.6f);
    }

    static void FireBaskets(Scenery yard, float aside)
    {
        foreach (var side in new[] { -1, 1 }) yard.FireBasket(new(side * aside, 0, 7.2f), 9);
    }
}
