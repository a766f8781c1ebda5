using Tomoshibi.Engine;
using static Tomoshibi.Content.Visuals.Layers;

namespace Tomoshibi.Content.Visuals;

/// <summary>What each edge draws on whoever it strikes: a flash, its own mark, and sparks that fly on in the blow's direction.</summary>
static class Marks
{
    /// <param name="angle">Of the arc.</param>
    public static IEnumerable<(float Height, ParticleLook Look)> Cut(float size, float angle = 24) => [.. Flash(size, Hues.Steel), Arc(1.7f * size, angle)];

    /// <summary>Two quick ones, one from each hand.</summary>
    public static IEnumerable<(float Height, ParticleLook Look)> Cross(float size) =>
        [.. Flash(size * 0.8f, Hues.Steel), Arc(1.5f * size, 42), (Middle, Late(Arc(1.5f * size, -58).Look, 0.05f))];

    public static IEnumerable<(float Height, ParticleLook Look)> Stab(float size) =>
    [
        .. Flash(size * 0.9f, Hues.Steel),
        (Middle, Sparks(3, 2.6f * size, (0.14f, 0.2f), 0, Hues.Steel, look =>
        {
            (look.Direction, look.Fan, look.Area, look.Width) = (Vector3.UnitX, 8, new(0, 0.22f, 0), 0.07f);
        })),
    ];

    public static IEnumerable<(float Height, ParticleLook Look)> Blow(float size) => [.. Flash(size * 1.15f, Hues.Steel), .. Dust(size)];

    /// <summary>Written into the air: a seal that stands before whoever is struck, and breaks.</summary>
    public static IEnumerable<(float Height, ParticleLook Look)> Spell(float size, Color[] colors) =>
    [
        .. Flash(size * 0.8f, colors),
        (Middle, Drawn(Shape.Seal, 1, 1.3f * size, 0.3f, colors, look => (look.Growth, look.Spin, look.Paint, look.FadesFrom) = ((0.5f, 1.1f), 240, 0.3f, 0.4f))),
        .. Bits(Shape.Glint, 8, colors),
    ];

    /// <summary>Three at once.</summary>
    public static IEnumerable<(float Height, ParticleLook Look)> Claws(float size, Color[] colors) =>
    [
        .. Flash(size * 0.8f, colors),
        (Middle, Drawn(Shape.Slash, 3, 1.2f * size, 0.22f, colors, look =>
            (look.Area, look.Angle, look.Growth, look.FadesFrom, look.Width) = (new(0.5f * size, 0.3f * size, 0), 40, (0.8f, 1.08f), 0.35f, 1.1f))),
    ];

    /// <summary>Pieces that jump off and fall.</summary>
    public static IEnumerable<(float Height, ParticleLook Look)> Bits(Shape shape, int count, Color[] colors) =>
        [(Middle, Drawn(shape, count, (0.16f, 0.34f), (0.3f, 0.5f), colors, look =>
        {
            (look.Direction, look.Fan, look.Speed, look.Drag, look.Weight) = (new(0.5f, 1, 0), 260, (1.5f, 4.5f), 4, shape is Shape.Flame or Shape.Smoke ? -1 : 7);
            (look.Spin, look.Growth, look.Paint) = ((-300, 300), (1, 0.6f), shape == Shape.Glint ? 0 : (1, 0.4f));
        }))];

    /// <summary>What a heavy thing beats out of the ground.</summary>
    public static IEnumerable<(float Height, ParticleLook Look)> Dust(float size) =>
    [
        (0.02f, Flat(Shape.Ring, 0.7f, 2.6f * size, 0.3f, Hues.Steel)),
        (0.2f, Drawn(Shape.Smoke, 7, (0.45f * size, 0.75f * size), (0.3f, 0.5f), Hues.Dust, look =>
        {
            (look.FanAxis, look.Direction, look.Fan, look.Speed) = (Vector3.UnitY, Vector3.UnitX, 360, (1.5f, 2.6f));
            (look.Drag, look.Paint, look.Heat, look.FadesFrom) = (5, (1, 0.7f), 0.4f, 0.2f);
        })),
    ];

    /// <summary>What a critical blow adds: a second flash, rays all round, and a ring on the ground.</summary>
    public static IEnumerable<(float Height, ParticleLook Look)> Critical(Color[] colors) =>
    [
        (Middle, Haze(3, 0.3f, colors[1], 0.6f)),
        (Middle, Late(Drawn(Shape.Burst, 1, 2.1f, 0.13f, colors), 0.05f)),
        (Middle, Sparks(9, (1.1f, 1.9f), (0.16f, 0.28f), (1, 3), colors, look => look.Width = 0.06f)),
        (0.02f, Flat(Shape.Ring, 0.8f, 4, 0.38f, colors)),
    ];

    public static IEnumerable<(float Height, ParticleLook Look)> Flash(float size, Color[] colors) =>
    [
        (Middle, Haze(2 * size, 0.22f, colors[1])),
        (Middle, Drawn(Shape.Burst, 1, 1.25f * size, 0.1f, colors)),
        (Middle, Sparks(10, (0.2f, 0.4f), (0.22f, 0.5f), (3, 9), colors, look => (look.Direction, look.Fan, look.Drag, look.Weight) = (new(1, 0.35f, 0), 150, 5, 5))),
    ];

    static (float Height, ParticleLook Look) Arc(float size, float angle) => (Middle, Drawn(Shape.Slash, 1, size, 0.2f, Hues.Steel, look =>
        (look.Angle, look.Growth, look.FadesFrom) = (angle, (0.8f, 1.08f), 0.35f)));
}
