using Tomoshibi.Engine;
using static Tomoshibi.Content.Visuals.Layers;

namespace Tomoshibi.Content.Visuals;

/// <summary>What flies from bows, staffs and hands to whoever is struck. Each draws a streak behind it, or it would be lost to sight.</summary>
static class Bullets
{
    // Longer than any flight.
    const float Life = 3;

    static readonly Color[] s_wood = Colors("#e8d8b0");
    static readonly Color[] s_steel = Colors("#c8d4f0");

    public static Node Arrow() => Straight("Arrow", 24, 9.8f, [Flying(Shape.Shaft, 1.05f, s_wood), Streak(1.7f, Colors("#fff2d0"))]);

    /// <summary>A long feather, thrown like a knife.</summary>
    public static Node Quill(Color[] colors) => Straight("Quill", 18, 9.8f, [Flying(Shape.Feather, 0.9f, colors), Streak(1, colors)]);

    /// <summary>Turns over and over.</summary>
    public static Node Knife() => Straight("Knife", 17, 9.8f,
        [Flying(Shape.Blade, 0.7f, s_steel, look => (look.PointsAhead, look.Spin) = (false, -1400)), Streak(0.9f, s_steel)]);

    /// <summary>Too quick to be seen: what remains is its glowing way.</summary>
    public static Node Shot(Color[] light) => Straight("Shot", 42, 0, [Flying(Shape.Spark, 1.1f, light), Streak(2.6f, light)]);

    /// <summary>A star that leaves others behind.</summary>
    public static Node Star(Color[] light) => Straight("Star", 22, 5,
        [Flying(Shape.Glint, 0.9f, light, Turning(300)), Streak(1.6f, light), Trail(Shape.Glint, 26, (0.1f, 0.2f), light)]);

    /// <summary>The light of a staff, unhurried.</summary>
    /// <param name="heart">What shines in it.</param>
    public static Node Light(Shape heart, Color[] light) => Straight("Light", 12, 6,
        [
            Flying(Shape.Haze, 1.3f, [light[^1].WithAlpha(0.6f)]), Trail(Shape.Glow, 34, (0.12f, 0.26f), light), Flying(Shape.Glow, 0.7f, light),
            Flying(heart, 0.6f, light, Turning(heart is Shape.Glint or Shape.Page ? 260 : 0)),
        ]);

    /// <summary>Something soft that is spat or shaken off.</summary>
    public static Node Lump(Shape shape, float size, Color[] colors) => Straight("Lump", 11, 14,
        [Flying(shape, size, colors, look => look.Paint = 1), Trail(shape, 22, (size * 0.25f, size * 0.45f), colors)]);

    static Node Straight(string name, float speed, float gravity, ParticleLook[] looks) => Templates.Build(() =>
    {
        var bullet = Effect(name, looks.Select(look => (0f, look)));
        bullet.Components.Add(new LongRangeBullet { m_Speed = speed, m_Gravity = gravity });
        return bullet;
    });

    static ParticleLook Flying(Shape shape, float size, Color[] colors, Action<ParticleLook>? more = null) => Drawn(shape, 1, size, Life, colors[..1], look =>
    {
        (look.Direction, look.PointsAhead, look.Growth, look.FadesFrom, look.Heat) = (Ahead, true, 1, 1, 1);
        more?.Invoke(look);
    });

    static Action<ParticleLook> Turning(float speed) => look => (look.PointsAhead, look.Spin) = (speed == 0, speed);

    /// <summary>As long as told, and it ends where the bullet is.</summary>
    static ParticleLook Streak(float length, Color[] colors) => Flying(Shape.Spark, length, [colors[0].WithAlpha(0.55f)], look =>
        (look.Ahead, look.Width, look.Paint, look.Heat) = (-length / 2, 0.06f, 0, 0.6f));

    static ParticleLook Trail(Shape shape, float rate, Between size, Color[] colors) => Drawn(shape, 0, size, (0.12f, 0.28f), colors, look =>
    {
        (look.Rate, look.Duration, look.Loop, look.Direction, look.Fan, look.Speed) = (rate, 1, true, -Ahead, 24, (4, 9));
        (look.Growth, look.Paint, look.FadesFrom, look.Spin) = ((1, 0.3f), 0.2f, 0.2f, 300);
    });
}
