using Tomoshibi.Engine;
using static Tomoshibi.Content.Visuals.Layers;

namespace Tomoshibi.Content.Visuals;

/// <summary>What rises, or sinks, where somebody changes: grows stronger or weaker, or gives back a light.</summary>
static class Blessings
{
    /// <summary>A beaten creature of the night gives back the light that it had taken.</summary>
    public static Node GivenBack() => Effect("GivenBack",
        (0, Rising(Shape.Glow, 9, (0.5f, 0.9f), Hues.Light)),
        (0, Rising(Shape.Spark, 10, (0.2f, 0.4f), Hues.Fire)));

    /// <summary>A great creature of the night has kept much light, which goes up in a pillar.</summary>
    public static Node LetGo() => Effect("LetGo",
        (0.02f, Flat(Shape.Ring, 1, 7, 1.1f, Hues.Fire)),
        (0, Drawn(Shape.Beam, 1, 8, 1.8f, [Hues.Light[0].WithAlpha(0.7f)], look =>
        {
            (look.Facing, look.IsRooted, look.Width, look.Growth, look.Paint, look.FadesFrom) = (ParticleFacing.Upright, true, 0.3f, (0.8f, 1), 0, 0.4f);
        })),
        (Middle, Sparks(70, (0.2f, 0.5f), (0.9f, 1.7f), (4, 14), Hues.Fire)),
        (0, Late(Rising(Shape.Glow, 30, (0.8f, 1.5f), Hues.Light), 0.2f)));

    /// <summary>Rings and arrows that climb, or sink.</summary>
    public static IEnumerable<(float, ParticleLook)> Change(Color[] colors, bool up)
    {
        var (start, fall) = up ? (0.15f, -2.6f) : (1.6f, 2.6f);
        for (var ring = 0; ring < 2; ring++)
            yield return (start, Late(Flat(Shape.Ring, 1.1f, 1.3f, 0.6f, colors, look => (look.Weight, look.FadesFrom) = (fall * 1.6f, 0.5f)), ring * 0.18f));
        yield return (start + (up ? 0.3f : -0.3f), Drawn(Shape.Arrow, 5, (0.2f, 0.3f), (0.5f, 0.8f), colors, look =>
        {
            (look.Area, look.Weight, look.Angle, look.Growth) = (new(1, 0.4f, 0.3f), fall, up ? 0 : 180, (0.8f, 1));
        }));
        yield return (start, Sparks(10, (0.15f, 0.3f), (0.4f, 0.7f), 0, colors, look => (look.Area, look.Weight) = (new(1.1f, 0.5f, 0.4f), fall * 1.3f)));
    }

    static ParticleLook Rising(Shape shape, int count, Between size, Color[] colors) => Drawn(shape, 0, size, (0.4f, 0.7f), colors, look =>
    {
        (look.Rate, look.Duration, look.Area, look.Weight, look.Growth) = (count / 0.5f, 0.5f, new(0.9f, 0.5f, 0.5f), -2.6f, (0.7f, 1));
        look.PointsAhead = shape == Shape.Spark;
    });
}
