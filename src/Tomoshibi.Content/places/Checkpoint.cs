/*
 * Offers six battle fields along one snowy mountain road, and the surroundings they share. Whoever
 * creates the place chooses which fields make up its way and in what order; each field pairs the
 * enemies' approach with a static builder that works on the Scenery it gets and keeps nothing
 * between calls. The fields are static, so places that use the same one share one object. Night,
 * land and Surround belong to the place and not to a single field.
 */
using Tomoshibi.Content.Models;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Places;

/// <summary>
/// "It is barred from within." The road up to a gate between cliffs, the yard of those who still guard it, and the road behind, on which
/// only feathers have fallen since.
/// </summary>
sealed class Checkpoint(params Field[] way) : Place(way)
{
    public static Field Road { get; } = new(Approach.Front, static pass =>
    {
        // The gate stands at 33 metres here and at 10.4 in Gate, so it seems to come nearer when
        // the two fields follow each other. At gives the place, therefore the gate's own is
        // default.
        pass.At(new(0, 0, 33), 0, () => pass.BarredGate(default, isWithin: false));
        for (var i = 0; i < 4; i++)
            foreach (var side in new[] { -1, 1 })
            {
                // Banners and firs draw together with depth, the banners from 4.4 to 3.8 metres
                // off the middle, the firs from 10.5 to 7.2, so that the road leads the eye to the
                // gate.
                pass.Banner(pass.Land.At(side * (4.4f - i * 0.2f), 7.6f + i * 5.4f), 4.6f, -side, Festival.BlueBanner);
                pass.Fir(side * (10.5f - i * 1.1f), 9 + i * 5.2f, 6.6f, Woods.SnowyFir);
            }

        foreach (var side in new[] { -1, 1 }) pass.FireBasket(new(side * 6.4f, 0, 7.4f), 9);
        pass.At(new(-9.6f, 0, 8.4f), 12, () => pass.Cottage(default, 0, 4.4f));
    });

    public static Field Gate { get; } = new(Approach.Side, static pass =>
    {
        pass.BarredGate(new(0, 0, 10.4f), isWithin: false);
        foreach (var side in new[] { -1, 1 })
        {
            // The ends swap with the side so that both walls run from left to right, -15 to -5.6
            // and 5.6 to 15, with the gate in the gap.
            pass.YardWall(new(side < 0 ? -15 : 5.6f, 0, 11), new(side < 0 ? -5.6f : 15, 0, 11));
            pass.FireBasket(new(side * 4.2f, 0, 7.6f), 8);
            pass.StoneLantern(new(side * 9, 0, 8), 1.4f, snow: 1);
        }
    })
    {
        // A tower stands before it.
        HasMoon = false,
    };

    public static Field Yard { get; } = new(Approach.Depth, static pass =>
    {
        pass.At(new(0, 0, 12), 0, () => pass.Storehouse(default, 0), 1.25f);
        pass.Drum(new(-4.4f, 0, 9.6f), 0.85f);
        foreach (var side in new[] { -1, 1 })
        {
            pass.Cottage(new(side * 8, 0, 11.4f), side * 8, 6);
            pass.WeaponRack(new(side * 6.6f, 0, 7.6f), side * 6);
            pass.Banner(new(side * 3, 0, 8.6f), 4.8f, side, Festival.BlueBanner);
            pass.StoneLantern(new(side * 11, 0, 7.4f), 1.3f, snow: 1);
        }

        // Between the two sides, so that it burns above nobody.
        pass.FireBasket(new(-0.9f, 0, 7.8f), 11);
        pass.YardWall(new(-22, 0, 16), new(22, 0, 16));
    });

    public static Field Bar { get; } = new(Approach.Side, static pass =>
    {
        pass.BarredGate(new(0, 0, 9.6f), isWithin: true);
        foreach (var side in new[] { -1, 1 })
        {
            pass.YardWall(new(side < 0 ? -15 : 5.6f, 0, 10.4f), new(side < 0 ? -5.6f : 15, 0, 10.4f));
            pass.Cottage(new(side * 11.4f, 0, 8.6f), side * 16, 4.6f);
            pass.FireBasket(new(side * 6.6f, 0, 7), 8);
        }

        pass.WeaponRack(new(-4.6f, 0, 7.2f), -4);
    })
    {
        HasMoon = false,
    };

    public static Field RoadBehind { get; } = new(Approach.Depth, static pass =>
    {
        for (var i = 0; i < 4; i++)
        {
            // Each gate stands 2.9 metres behind its pair of lanterns and both repeat every 7
            // metres, so a new spacing has to go into both lines.
            pass.WaterGate(pass.Land.At(0, 11.5f + i * 7), 0.78f);
            foreach (var side in new[] { -1, 1 }) pass.StoneLantern(pass.Land.At(side * 3.4f, 8.6f + i * 7), 1.2f, snow: 1);
        }

        SnowyFirs(pass);
    });

    /// <summary>Where the road comes down to the lake, somebody has left in the middle of the washing-up.</summary>
    public static Field Shrine { get; } = new(Approach.Front, static pass =>
    {
        pass.Pavilion(new(0, 0, 15), 0.95f);
        foreach (var side in new[] { -1, 1 })
        {
            pass.StoneLantern(new(side * 4.6f, 0, 8), 1.5f, snow: 1);
            pass.Banner(new(side * 6.4f, 0, 8.6f), 4.8f, side, Festival.BlueBanner);
        }

        SnowyFirs(pass);
    });

    protected override Night Night { get; } = new(
        new(0.085f, 0.12f, 0.26f), new(0.07f, 0.075f, 0.14f), new(0.17f, 0.23f, 0.40f), Vector3.Normalize(new(0.5f, 0.75f, -0.3f)),
        0x5c70a8, 0x344c88, [0x080e28, 0x121f46, 0x20366c, 0x34508c, 0x5068a0])
    {
        FogHeight = 18,
        Clouds = 0.6f,
        OnPeople = new(0.56f, 0.54f, 0.60f),
    };

    protected override Land Land { get; } = new(Mountain.Flagstones, 6, static (x, z) =>
    {
        // Trodden where the guards walk, and snow along the walls.
        var drift = Noise.Rough(x * 0.24f + 5, z * 0.3f);
        // Snow is the larger of two things, a band beyond the near and far edges of the field and
        // loose patches where the noise is high; the last factor then leaves only a fifth of it on
        // the trodden road. With x = 0, z = 10 and drift 0.5 the band gives 1 and the factor 0.2,
        // so snow is 0.2 and the flagstones keep 0.8.
        var snow = Math.Max(Spline.Smooth(5.6f, 7.6f, MathF.Abs(z - 1) + drift * 3 - 1), Spline.Smooth(0.62f, 0.70f, drift)) * (1 - 0.8f * Spline.Smooth(3.4f, 2, MathF.Abs(x)) * Spline.Smooth(3, 5, z));
        return new(Vector3.Lerp(new(0.62f, 0.60f, 0.66f), new(1.18f, 1.24f, 1.32f), snow), 1 - snow);
    });

    protected override (Vector3 Place, float Size) Moon => (new(46, 39, 385), 9);

    protected override (int Count, float Size, Color Color, Vector3 Way) Drift => (130, 0.04f, new(0.86f, 0.92f, 1, 0.7f), new(-0.5f, -0.6f, -0.1f));

    protected override void Surround(Scenery pass)
    {
        foreach (var side in new[] { -1, 1 })
        {
            pass.Crag(side * 17.5f, 22, 4.2f, 15);
            pass.Crag(side * 23, 27, 4.6f, 16);
        }

        pass.FirsBeside();
        pass.Behind(() =>
        {
            foreach (var (x, z) in new[] { (-12f, 7f), (-5f, 9f), (4f, 7f), (11f, 8f) }) pass.Fir(x, z, 7, Woods.SnowyFir);
        });
        pass.FirRing(30, 22, 8, 0.2f, Woods.SnowyFir);
        pass.Round(pass.OfCard(Mountain.Peaks, 1.1f), 52, 3, 8, 10);
        pass.LightFighters(2.6f);
    }

    static void SnowyFirs(Scenery pass)
    {
        // The firs come in mirrored pairs, and the innermost stand 6.6 metres off the middle,
        // which keeps the water gates or the pavilion in view.
        foreach (var side in new[] { -1, 1 })
            foreach (var (x, z, height) in new[] { (7.4f, 10.4f, 5.8f), (10.2f, 9, 7), (13, 12.6f, 7.4f), (8.2f, 16.5f, 6.4f), (6.6f, 22, 5.6f) })
                pass.Fir(side * x, z, height, Woods.SnowyFir);
    }
}
