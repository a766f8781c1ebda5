using Tomoshibi.Engine;
using static Tomoshibi.Content.Visuals.Layers;

namespace Tomoshibi.Content.Visuals;

/// <summary>
/// What blows, elements and blessings look like on whoever gets them. Light comes at once and goes slowly: the target is clear
/// again after a quarter of a second, after an element when it has been read.
/// </summary>
static class HitEffects
{
    static readonly Color[] s_steel = Colors("#fff2d0", "#ffb860", "#8c4020");
    static readonly Color[] s_fire = Colors("#ff7a20", "#e84a1c", "#901c20");
    static readonly Color[] s_wind = Colors("#70e8a0", "#3cc878", "#1c7c58");
    static readonly Color[] s_ice = Colors("#60b0f8", "#4c98ec", "#3470d0");
    static readonly Color[] s_dark = Colors("#a868f0", "#6a34b8", "#3c1c70");
    static readonly Color[] s_light = Colors("#ffc850", "#f0a830");
    static readonly Color[] s_bolt = Colors("#f0f6ff", "#90a8ff", "#6c84e8");
    static readonly Color[] s_healing = Colors("#80f0a8", "#48d080", "#2c9c68");
    static readonly Color[] s_blue = Colors("#90a8ff", "#5060c8", "#2c3480");
    static readonly Color[] s_dust = Colors("#8c86a4", "#5c5878");

    public static IEnumerable<Node> All =>
    [
        Cut(), Stab(), Blow(), Fire(), Wind(), Ice(), Dark(), Light(), Elec(), Stronger(), Weaker(), Healing(), Poison(), Revival(),
    ];

    public static Node Cut() => Hit("Cut",
    [
        .. AnyBlow(),
        (Middle, Drawn(Shape.Slash, 1, 1.7f, 0.2f, s_steel, look => (look.Angle, look.Growth, look.FadesFrom) = (24, (0.8f, 1.08f), 0.35f))),
    ]);

    public static Node Stab() => Hit("Stab",
    [
        .. AnyBlow(),
        (Middle, Sparks(3, 3, (0.14f, 0.2f), 0, s_steel, look =>
        {
            (look.Direction, look.Fan, look.Area, look.Width) = (Vector3.UnitX, 8, new(0, 0.22f, 0), 0.1f);
        })),
    ]);

    public static Node Blow() => Hit("Blow",
    [
        .. AnyBlow(),
        (0.02f, Flat(Shape.Ring, 0.7f, 2.8f, 0.3f, s_steel)),
        (0.2f, Drawn(Shape.Smoke, 7, (0.5f, 0.8f), (0.3f, 0.5f), s_dust, look =>
        {
            (look.FanAxis, look.Direction, look.Fan, look.Speed) = (Vector3.UnitY, Vector3.UnitX, 360, (1.5f, 2.6f));
            (look.Drag, look.Paint, look.Heat, look.FadesFrom) = (5, (0.6f, 0.4f), 0.3f, 0.2f);
        })),
    ]);

    public static Node Fire() => Hit("Fire",
        (Middle, Haze(2.4f, 0.5f, s_fire[1])),
        (Middle, Drawn(Shape.Burst, 1, 1.7f, 0.12f, s_fire)),
        (0.75f, Drawn(Shape.Smoke, 5, (0.5f, 0.8f), (0.4f, 0.6f), Colors("#3a2430", "#1c1424"), look =>
        {
            (look.Delay, look.Area, look.Speed, look.Fan, look.Paint, look.Heat) = (0.18f, new(1, 0.2f, 0.3f), (0.8f, 1.6f), 40, (0.55f, 0.3f), 0);
        })),
        (0.3f, Drawn(Shape.Flame, 0, (0.45f, 0.95f), (0.28f, 0.45f), s_fire, look =>
        {
            (look.Rate, look.Duration, look.Area, look.Speed) = (53, 0.34f, new(1.2f, 0, 0.5f), (1.2f, 3));
            (look.Mirrors, look.Width, look.Paint, look.Heat, look.FadesFrom) = (true, (0.5f, 0.83f), (1, 0.7f), (1, 0.3f), 0.5f);
        })),
        (Middle, Sparks(20, (0.12f, 0.25f), (0.35f, 0.6f), (1.5f, 5), s_fire, look =>
        {
            (look.Fan, look.Weight, look.Area) = (140, -2, new(0.9f, 0.6f, 0.3f));
        })));

    public static Node Wind() => Hit("Wind",
        (Middle, Haze(1.9f, 0.4f, s_wind[1])),
        (Middle, Drawn(Shape.Slash, 0, (0.9f, 1.3f), 0.24f, s_wind, look =>
        {
            (look.Rate, look.Duration, look.Angle, look.Spin, look.Mirrors) = (20, 0.2f, (0, 360), 420, true);
        })),
        (0.02f, Flat(Shape.Ring, 0.8f, 2.4f, 0.35f, s_wind)),
        (0.02f, Flat(Shape.Ring, 0.8f, 2.4f, 0.4f, s_wind, look => look.Delay = 0.12f)),
        (0.5f, Drawn(Shape.Leaf, 12, (0.1f, 0.16f), (0.55f, 0.9f), s_wind, look =>
        {
            (look.FanAxis, look.Direction, look.Fan, look.Ahead, look.Circling) = (Vector3.UnitY, Vector3.UnitX, 360, (0.6f, 1.1f), 400);
            (look.Weight, look.Spin, look.Growth, look.Area) = (-2.4f, 500, (0.8f, 1), new(0, 0.7f, 0));
        })));

    public static Node Ice() => Hit("Ice",
        (0.3f, Haze(2.2f, 0.7f, s_ice[1], 0.4f)),
        (0.02f, Flat(Shape.Ring, 0.9f, 2.6f, 0.5f, s_ice)),
        (0, Drawn(Shape.Shard, 0, (0.85f, 1.55f), 0.7f, s_ice, look =>
        {
            (look.Rate, look.Duration, look.Fan, look.PointsAhead, look.IsRooted) = (90, 0.1f, 130, true, true);
            (look.Growth, look.Paint, look.Heat, look.FadesFrom, look.Width) = ((0.15f, 1), (1, 0.3f), 1, 0.72f, (0.28f, 0.4f));
        })),
        (Middle, Drawn(Shape.Glint, 8, (0.14f, 0.3f), (0.3f, 0.6f), s_bolt, look => (look.Area, look.Paint) = (new(1.6f, 1.2f, 0.4f), 0))));

    public static Node Dark() => Hit("Dark",
        // The only one that breathes in first.
        (Middle, Drawn(Shape.Hole, 1, 2.2f, 0.34f, Colors("#2c1050", "#140828"), look => (look.Growth, look.Paint, look.FadesFrom) = ((1, 0.4f), (0.9f, 0.9f), 0.9f))),
        (Middle, Drawn(Shape.Ring, 1, 2.5f, 0.3f, s_dark, look => (look.Growth, look.Paint) = ((1, 0.4f), 0.2f))),
        (Middle, Drawn(Shape.Wisp, 9, (0.5f, 0.8f), 0.3f, s_dark, look =>
        {
            (look.Fan, look.Ahead, look.Speed, look.PointsAhead, look.Growth) = (360, 1.6f, -4.4f, true, (1, 0.6f));
        })),
        (Middle, Late(Haze(2, 0.4f, s_dark[1]), 0.32f)),
        (Middle, Late(Drawn(Shape.Moon, 1, 1.25f, 0.42f, s_dark), 0.3f)),
        (Middle, Late(Sparks(14, (0.2f, 0.4f), (0.25f, 0.45f), (2, 6), s_dark), 0.32f)));

    public static Node Light() => Hit("Light",
        (0.02f, Flat(Shape.Seal, 1.4f, 2.3f, 0.75f, s_light, look => look.Spin = 40)),
        (0, Late(Drawn(Shape.Beam, 1, 3.4f, 0.5f, s_light, look =>
        {
            (look.Facing, look.IsRooted, look.Width, look.Growth, look.Paint, look.FadesFrom) = (ParticleFacing.Upright, true, 0.3f, (0.9f, 1), 0.1f, 0.3f);
            look.Heat = 0.3f;
        }), 0.08f)),
        (Middle, Late(Drawn(Shape.Burst, 1, 1.5f, 0.14f, s_light), 0.08f)),
        (Middle, Late(Sparks(12, (0.9f, 1.5f), (0.25f, 0.4f), (0.6f, 1.4f), s_light, look => look.Width = 0.05f), 0.08f)),
        (Middle, Late(Drawn(Shape.Glint, 10, (0.14f, 0.3f), (0.4f, 0.7f), s_light, look => (look.Area, look.Weight, look.Paint) = (new(1.2f, 1.2f, 0.4f), -2.5f, 0)), 0.14f)));

    public static Node Elec() => Hit("Elec",
        (Middle, Haze(2.6f, 0.4f, s_bolt[2], 0.4f)),
        (0, Strike(0, 0.1f, 0)),
        (0, Strike(0.13f, 0.16f, 0.3f)),
        (Middle, Late(Drawn(Shape.Burst, 1, 1.7f, 0.22f, s_bolt), 0.13f)),
        (0.02f, Late(Flat(Shape.Ring, 0.7f, 2.6f, 0.32f, s_bolt), 0.1f)),
        (Middle, Late(Drawn(Shape.Glint, 9, (0.14f, 0.34f), (0.3f, 0.6f), s_bolt, look => (look.Area, look.Paint) = (new(1.7f, 1.5f, 0.5f), 0)), 0.16f)));

    public static Node Stronger() => Hit("Stronger", Change(s_fire[..2], up: true));

    public static Node Weaker() => Hit("Weaker", Change(s_blue, up: false));

    public static Node Healing() => Hit("Healing",
        (0.02f, Flat(Shape.Seal, 1.2f, 1.7f, 0.9f, s_healing, look => look.Spin = -40)),
        (0, Drawn(Shape.Beam, 1, 2.6f, 0.9f, [s_healing[1].WithAlpha(0.5f)], look =>
        {
            (look.Facing, look.IsRooted, look.Width, look.Growth, look.Paint, look.FadesFrom) = (ParticleFacing.Upright, true, 0.42f, (0.9f, 1), 0, 0.3f);
        })),
        (0.4f, Rising(Shape.Cross, 7, (0.13f, 0.24f), s_healing)),
        (0.4f, Rising(Shape.Glow, 14, (0.08f, 0.18f), s_healing)));

    public static Node Poison() => Hit("Poison",
        (0.9f, Rising(Shape.Smoke, 5, (0.4f, 0.6f), Colors("#7c4aa8", "#3c2058"))),
        (0.9f, Rising(Shape.Drop, 9, (0.12f, 0.28f), Colors("#c080f0", "#8448c8"))));

    public static Node Revival() => Hit("Revival",
        (0.02f, Flat(Shape.Seal, 1.4f, 2.1f, 1.7f, s_light, look => (look.Spin, look.FadesFrom) = (30, 0.6f))),
        (0, Drawn(Shape.Beam, 1, 3.2f, 1.5f, [s_light[0].WithAlpha(0.6f)], look =>
        {
            (look.Facing, look.IsRooted, look.Width, look.Growth, look.Paint, look.FadesFrom) = (ParticleFacing.Upright, true, 0.34f, (0.9f, 1), 0, 0.5f);
        })),
        // A flame sinks from above, and wings open at the shoulders.
        (2.9f, Drawn(Shape.Flame, 1, 0.5f, 0.68f, s_light, look => (look.Speed, look.Growth, look.FadesFrom) = (-2.6f, (0.7f, 1), 0.92f))),
        (Middle, Late(Drawn(Shape.Burst, 1, 1.6f, 0.16f, s_light), 0.68f)),
        (1.15f, Late(Wing(-62), 0.7f)),
        (1.15f, Late(Wing(62), 0.7f)),
        (0.6f, Late(Rising(Shape.Spark, 16, (0.1f, 0.2f), s_fire), 0.7f)));

    /// <summary>An effect that is also heard, from where it is seen.</summary>
    /// <summary>The blow of a class's own element.</summary>
    public static Node Of(UnitElementType element) => element switch
    {
        UnitElementType.Powerful => Fire(),
        UnitElementType.Tricky => Wind(),
        UnitElementType.Schemer => Ice(),
        UnitElementType.Negative => Dark(),
        UnitElementType.Positive => Light(),
        _ => Elec(),
    };

    /// <summary>A seal on the ground and sparks that fly to whoever is about to use a skill.</summary>
    public static Node Gather(UnitElementType element)
    {
        var colors = element switch
        {
            UnitElementType.Powerful => s_fire,
            UnitElementType.Tricky => s_wind,
            UnitElementType.Schemer => s_ice,
            UnitElementType.Negative => s_dark,
            UnitElementType.Positive => s_light,
            _ => s_bolt,
        };
        return Templates.Build(() => Effect("Gather",
        [
            (0.03f, Flat(Shape.Seal, 1, 2.2f, 1.1f, colors, look => (look.Spin, look.FadesFrom) = (60, 0.75f))),
            (Middle, Haze(2, 1, colors[1])),
            (Middle, Sparks(36, (0.25f, 0.45f), (0.4f, 0.9f), -3.2f, colors, look => (look.Ahead, look.Drag) = ((1.2f, 2.2f), 0))),
        ]));
    }

    static Node Hit(string name, params IEnumerable<(float Height, ParticleLook Look)> layers) => Templates.Build(() =>
    {
        var effect = Effect(name, layers);
        effect.Components.Add(new SEAudioClip { m_ClipName = $"SE_HIT_{name}01" });
        effect.Components.Add(new EventSEAudio { useStartSound = true });
        return effect;
    });

    static IEnumerable<(float, ParticleLook)> AnyBlow() =>
    [
        (Middle, Haze(2, 0.22f, s_steel[1])),
        (Middle, Drawn(Shape.Burst, 1, 1.25f, 0.1f, s_steel)),
        (Middle, Sparks(14, (0.2f, 0.4f), (0.22f, 0.5f), (3, 9), s_steel, look => (look.Fan, look.Drag, look.Weight) = (210, 5, 5))),
    ];

    static IEnumerable<(float, ParticleLook)> Change(Color[] colors, bool up)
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

    static ParticleLook Strike(float delay, float life, float aside) => Late(Drawn(Shape.Bolt, 1, 3.8f, life, s_bolt, look =>
    {
        (look.Facing, look.IsRooted, look.Growth, look.Area, look.Heat, look.FadesFrom) = (ParticleFacing.Upright, true, 1, new(aside, 0, 0), 1, 0.7f);
    }), delay);

    static ParticleLook Rising(Shape shape, int count, Between size, Color[] colors) => Drawn(shape, 0, size, (0.4f, 0.7f), colors, look =>
    {
        (look.Rate, look.Duration, look.Area, look.Weight, look.Growth) = (count / 0.5f, 0.5f, new(0.9f, 0.5f, 0.5f), -2.6f, (0.7f, 1));
        look.PointsAhead = shape == Shape.Spark;
    });

    static ParticleLook Wing(float lean) => Drawn(Shape.Feather, 6, (0.7f, 1.25f), 1, s_fire, look =>
    {
        (look.Direction, look.Fan) = (Vector3.Transform(Vector3.UnitY, Maths.FromEuler(new(0, 0, lean))), 70);
        (look.PointsAhead, look.IsRooted, look.Growth, look.Paint, look.Heat, look.FadesFrom) = (true, true, (0.2f, 1), (1, 0), 1, 0.55f);
    });

    static ParticleLook Late(ParticleLook look, float delay)
    {
        look.Delay += delay;
        return look;
    }
}
