using Tomoshibi.Engine;

namespace Tomoshibi.Content.Places;

/// <summary>Something that shines.</summary>
/// <param name="Size">Its radius: large ones light softly.</param>
readonly record struct Lamp(Vector3 Place, float Power, float Size = 0.7f);

/// <summary>Light that falls out of a door or window onto the ground before it.</summary>
/// <param name="Way">Where it falls, level.</param>
/// <param name="Opening">How much wider it grows in a metre, to each side.</param>
readonly record struct Spill(Vector3 Place, Vector3 Way, float Width, float Power, float Length, float Opening = 0.06f);

/// <summary>How a place is lit, worked out once for all its surfaces.</summary>
sealed class BakedLight(Night night, IReadOnlyList<Lamp> lamps, IReadOnlyList<Spill> spills, Obstacles obstacles)
{
    const int Rays = 28;
    const float Near = 5;

    static readonly Vector3[] s_ways = [.. Enumerable.Range(0, Rays * 2).Select(WayOf)];

    /// <summary>What level water shows to those who look along it.</summary>
    public Vector3 LowSky { get; } = night.LowSky;

    /// <summary>What a surface multiplies its paint with.</summary>
    /// <param name="wrap">How far light reaches round: 0 on hard edges, more on leaves.</param>
    public Vector3 At(Vector3 point, Vector3 normal, float wrap)
    {
        var start = point + normal * 0.03f;
        var (sky, open) = Sky(start, normal);
        var warmth = Warmth(start, normal, wrap);
        var below = point.Y > 0.2f ? Warmth(point with { Y = 0.05f }, Vector3.UnitY, 0) : 0;
        var bounced = 0.35f * below * (0.6f - 0.4f * normal.Y) * MathF.Exp(-0.4f * Math.Max(point.Y, 0)) * open;
        return Mix(sky + MoonAt(start, normal, wrap), warmth + bounced, open);
    }

    /// <summary>Light from all sides, and how much of the sky is open.</summary>
    public (Vector3 Light, float Open) Sky(Vector3 point, Vector3 normal)
    {
        var (light, open, count) = (Vector3.Zero, 0f, 0);
        foreach (var way in s_ways)
        {
            if (Vector3.Dot(way, normal) <= 0.05f) continue;

            var free = obstacles.FreeWay(point, way * Near);
            light += Vector3.Lerp(night.Ground, night.Sky, (1 + way.Y) / 2) * free;
            open += free;
            count++;
        }

        return (light / count, open / count);
    }

    public Vector3 MoonAt(Vector3 point, Vector3 normal, float wrap)
    {
        var facing = Wrap(Vector3.Dot(normal, night.MoonFrom), wrap);
        return facing > 0 && obstacles.IsFree(point, night.MoonFrom * 40) ? night.Moon * facing : Vector3.Zero;
    }

    public float Warmth(Vector3 point, Vector3 normal, float wrap)
    {
        var sum = 0f;
        foreach (var lamp in lamps)
        {
            var way = lamp.Place - point;
            var light = lamp.Power * Wrap(Vector3.Dot(normal, Vector3.Normalize(way)), wrap) / (lamp.Size * lamp.Size + way.LengthSquared());
            if (light < 0.004f) continue;

            // What hangs round the flame itself doesn't count.
            sum += obstacles.IsFree(point, way * 0.94f) ? light : light * 0.08f;
        }

        if (normal.Y > 0.5f)
            foreach (var spill in spills) sum += Spilled(spill, point);
        return sum;
    }

    /// <summary>Warm light takes the place of the blue one: added to it, all turns pink.</summary>
    public static Vector3 Mix(Vector3 cold, float warmth, float open)
    {
        var part = warmth / (warmth + 0.35f);
        var hue = part < 0.5f
            ? Vector3.Lerp(new(1, 0.24f, 0.12f), new(1, 0.46f, 0.13f), part * 2)
            : Vector3.Lerp(new(1, 0.46f, 0.13f), new(1, 0.74f, 0.36f), part * 2 - 1);
        var light = Vector3.SquareRoot((cold * (1 - 0.8f * part) + hue * warmth) * (0.35f + 0.65f * open));
        return new(Bend(light.X), Bend(light.Y), Bend(light.Z));
    }

    // The brightest parts keep some of their colours.
    static float Bend(float light) => light < 0.8f ? light : 0.8f + 0.7f * (1 - MathF.Exp(-(light - 0.8f) / 0.7f));

    static float Spilled(in Spill spill, Vector3 point)
    {
        if (MathF.Abs(point.Y - spill.Place.Y) > 0.6f) return 0;

        var from = (point - spill.Place) with { Y = 0 };
        var along = Vector3.Dot(from, spill.Way);
        if (along < 0) return 0;

        var half = spill.Width / 2 + along * spill.Opening;
        var aside = (from - spill.Way * along).Length();
        var edge = 0.15f + along * 0.12f;
        return spill.Power * MathF.Exp(-along / spill.Length) * (1 - Models.Spline.Smooth(half - edge, half + edge, aside)) * 0.3f;
    }

    static float Wrap(float facing, float wrap) => Math.Max((facing + wrap) / (1 + wrap), 0);

    // Evenly over the ball, along a spiral.
    static Vector3 WayOf(int number)
    {
        var y = 1 - (number + 0.5f) / Rays;
        var (sin, cos) = MathF.SinCos(number * 2.3999632f);
        return new Vector3(sin, 0, cos) * MathF.Sqrt(1 - y * y) + Vector3.UnitY * y;
    }
}
