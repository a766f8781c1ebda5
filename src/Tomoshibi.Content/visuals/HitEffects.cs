/*
 * Builds one template for each kind of hit. Of picks the method from the hit's tag; the edges and
 * Spell take their layers from Marks, while the elements put theirs together here. Heard then
 * wraps the layers and uses the name twice, for the node and for the clip SE_HIT_name01. Layers
 * are drawn in the order listed, so the haze stands first where there is one. Nothing loops here,
 * so each template ends itself when its longest delay, duration and life together are over.
 */
using Tomoshibi.Engine;
using static Tomoshibi.Content.Visuals.Layers;

namespace Tomoshibi.Content.Visuals;

/// <summary>
/// What the blows of skills look like on whoever gets them. Light comes at once and goes slowly: the target is clear again after a
/// quarter of a second. Elements stay until one has recognised them.
/// </summary>
static class HitEffects
{
    /// <summary>
    /// Calls all ten methods again at each reading. A new kind must be added here and in Of, as
    /// neither is made from the other.
    /// </summary>
    public static IEnumerable<Node> All => [Cut(), Stab(), Blow(), Spell(), Fire(), Wind(), Ice(), Dark(), Light(), Elec()];

    /// <summary>
    /// Size 1.2 gives a flash with a burst of 1.5 and an arc of 2.04, at the default angle of 24.
    /// </summary>
    public static Node Cut() => Heard("Cut", Marks.Cut(1.2f));

    /// <summary>
    /// The three long sparks have speed 0, so they stand in the wound as lines of 3.12 while the
    /// flash flies apart.
    /// </summary>
    public static Node Stab() => Heard("Stab", Marks.Stab(1.2f));

    /// <summary>
    /// Also what Of gives for any tag it does not list, so it must suit unknown hits.
    /// </summary>
    public static Node Blow() => Heard("Blow", Marks.Blow(1.2f));

    /// <summary>
    /// Serves both Spell and Magic in Of.
    /// </summary>
    public static Node Spell() => Heard("Spell", Marks.Spell(1.3f, Hues.Bolt));

    /// <summary>
    /// The flames have a burst of 0 and come by rate instead: 53 a second for 0.34 s makes about
    /// 18. The smoke waits 0.18 s and lasts longest, so the whole ends after 0.18 + 0.05 + 0.6 =
    /// 0.83 s.
    /// </summary>
    public static Node Fire() => Heard("Fire",
        (Middle, Haze(2.4f, 0.5f, Hues.Fire[1])),
        (Middle, Drawn(Shape.Burst, 1, 1.7f, 0.12f, Hues.Fire)),
        (0.75f, Drawn(Shape.Smoke, 5, (0.5f, 0.8f), (0.4f, 0.6f), Colors("#3a2430", "#1c1424"), look =>
        {
            (look.Delay, look.Area, look.Speed, look.Fan, look.Paint, look.Heat) = (0.18f, new(1, 0.2f, 0.3f), (0.8f, 1.6f), 40, (0.55f, 0.3f), 0);
        })),
        (0.3f, Drawn(Shape.Flame, 0, (0.45f, 0.95f), (0.28f, 0.45f), Hues.Fire, look =>
        {
            (look.Rate, look.Duration, look.Area, look.Speed) = (53, 0.34f, new(1.2f, 0, 0.5f), (1.2f, 3));
            (look.Mirrors, look.Width, look.Paint, look.Heat, look.FadesFrom) = (true, (0.5f, 0.83f), (1, 0.7f), (1, 0.3f), 0.5f);
        })),
        (Middle, Sparks(20, (0.12f, 0.25f), (0.35f, 0.6f), (1.5f, 5), Hues.Fire, look =>
        {
            (look.Fan, look.Weight, look.Area) = (140, -2, new(0.9f, 0.6f, 0.3f));
        })));

    /// <summary>
    /// Slashes come at 20 a second for 0.2 s, so about four, each at its own angle. The second ring
    /// follows the first by 0.12 s.
    /// </summary>
    public static Node Wind() => Heard("Wind",
        (Middle, Haze(1.9f, 0.4f, Hues.Wind[1])),
        (Middle, Drawn(Shape.Slash, 0, (0.9f, 1.3f), 0.24f, Hues.Wind, look =>
        {
            (look.Rate, look.Duration, look.Angle, look.Spin, look.Mirrors) = (20, 0.2f, (0, 360), 420, true);
        })),
        (0.02f, Flat(Shape.Ring, 0.8f, 2.4f, 0.35f, Hues.Wind)),
        (0.02f, Flat(Shape.Ring, 0.8f, 2.4f, 0.4f, Hues.Wind, look => look.Delay = 0.12f)),
        (0.5f, Drawn(Shape.Leaf, 12, (0.1f, 0.16f), (0.55f, 0.9f), Hues.Wind, look =>
        {
            (look.FanAxis, look.Direction, look.Fan, look.Ahead, look.Circling) = (Vector3.UnitY, Vector3.UnitX, 360, (0.6f, 1.1f), 400);
            (look.Weight, look.Spin, look.Growth, look.Area) = (-2.4f, 500, (0.8f, 1), new(0, 0.7f, 0));
        })));

    /// <summary>
    /// About nine shards, 90 a second for 0.1 s, shoot up from height 0, where they are rooted;
    /// another height would lift their feet off the ground.
    /// </summary>
    public static Node Ice() => Heard("Ice",
        (0.3f, Haze(2.2f, 0.7f, Hues.Ice[1], 0.4f)),
        (0.02f, Flat(Shape.Ring, 0.9f, 2.6f, 0.5f, Hues.Ice)),
        (0, Drawn(Shape.Shard, 0, (0.85f, 1.55f), 0.7f, Hues.Ice, look =>
        {
            (look.Rate, look.Duration, look.Fan, look.PointsAhead, look.IsRooted) = (90, 0.1f, 130, true, true);
            (look.Growth, look.Paint, look.Heat, look.FadesFrom, look.Width) = ((0.15f, 1), (1, 0.3f), 1, 0.72f, (0.28f, 0.4f));
        })),
        (Middle, Drawn(Shape.Glint, 8, (0.14f, 0.3f), (0.3f, 0.6f), Hues.Bolt, look => (look.Area, look.Paint) = (new(1.6f, 1.2f, 0.4f), 0))));

    /// <summary>
    /// Two acts: the wisps start 1.6 out and fly inwards at 4.4 for 0.3 s, which is 1.32, and only
    /// then do moon, haze and sparks break out. Whoever changes the life of the first must move the
    /// delays of 0.3 and 0.32 too.
    /// </summary>
    public static Node Dark() => Heard("Dark",
        // Shrinks, as if it drew in the light around it.
        (Middle, Drawn(Shape.Hole, 1, 1.7f, 0.34f, Colors("#2c1050", "#140828"), look => (look.Growth, look.Paint, look.FadesFrom) = ((1, 0.4f), (0.9f, 0.9f), 0.9f))),
        (Middle, Drawn(Shape.Ring, 1, 2, 0.3f, Hues.Dark, look => (look.Growth, look.Paint) = ((1, 0.4f), 0.2f))),
        (Middle, Drawn(Shape.Wisp, 9, (0.5f, 0.8f), 0.3f, Hues.Dark, look =>
        {
            (look.Fan, look.Ahead, look.Speed, look.PointsAhead, look.Growth) = (360, 1.6f, -4.4f, true, (1, 0.6f));
        })),
        (Middle, Late(Haze(2, 0.4f, Hues.Dark[1]), 0.32f)),
        (Middle, Late(Drawn(Shape.Moon, 1, 1.25f, 0.42f, Hues.Dark), 0.3f)),
        (Middle, Late(Sparks(14, (0.2f, 0.4f), (0.25f, 0.45f), (2, 6), Hues.Dark), 0.32f)));

    /// <summary>
    /// The seal comes first; beam, burst and sparks follow after 0.08 s and the glints after 0.14
    /// s.
    /// </summary>
    public static Node Light() => Heard("Light",
        (0.02f, Flat(Shape.Seal, 1.4f, 2.3f, 0.75f, Hues.Light, look => look.Spin = 40)),
        (0, Late(Drawn(Shape.Beam, 1, 3.4f, 0.5f, Hues.Light, look =>
        {
            (look.Facing, look.IsRooted, look.Width, look.Growth, look.Paint, look.FadesFrom) = (ParticleFacing.Upright, true, 0.3f, (0.9f, 1), 0.1f, 0.3f);
            // Takes the place of the (1, 0) that Drawn sets before it calls this.
            look.Heat = 0.3f;
        }), 0.08f)),
        (Middle, Late(Drawn(Shape.Burst, 1, 1.5f, 0.14f, Hues.Light), 0.08f)),
        (Middle, Late(Sparks(12, (0.9f, 1.5f), (0.25f, 0.4f), (0.6f, 1.4f), Hues.Light, look => look.Width = 0.05f), 0.08f)),
        (Middle, Late(Drawn(Shape.Glint, 10, (0.14f, 0.3f), (0.4f, 0.7f), Hues.Light, look => (look.Area, look.Weight, look.Paint) = (new(1.2f, 1.2f, 0.4f), -2.5f, 0)), 0.14f)));

    /// <summary>
    /// Two strikes: the first is gone after 0.1 s and the second comes at 0.13 s, so there is a
    /// short gap between them. Burst, ring and glints are timed to the second.
    /// </summary>
    public static Node Elec() => Heard("Elec",
        (Middle, Haze(2.6f, 0.4f, Hues.Bolt[2], 0.4f)),
        (0, Strike(0, 0.1f, 0)),
        (0, Strike(0.13f, 0.16f, 0.3f)),
        (Middle, Late(Drawn(Shape.Burst, 1, 1.7f, 0.22f, Hues.Bolt), 0.13f)),
        (0.02f, Late(Flat(Shape.Ring, 0.7f, 2.6f, 0.32f, Hues.Bolt), 0.1f)),
        (Middle, Late(Drawn(Shape.Glint, 9, (0.14f, 0.34f), (0.3f, 0.6f), Hues.Bolt, look => (look.Area, look.Paint) = (new(1.7f, 1.5f, 0.5f), 0)), 0.16f)));

    /// <summary>By the element or edge that the tables name for a hit.</summary>
    public static Node Of(UnitTag kind) => kind switch
    {
        UnitTag.Fire => Fire(),
        UnitTag.Wind => Wind(),
        UnitTag.Ice => Ice(),
        UnitTag.Dark => Dark(),
        UnitTag.Light => Light(),
        UnitTag.Elec => Elec(),
        UnitTag.Cut => Cut(),
        UnitTag.Stab => Stab(),
        UnitTag.Spell or UnitTag.Magic => Spell(),
        _ => Blow(),
    };

    /// <summary>
    /// Growth of 1 replaces Drawn's swelling, so the bolt has its full length at once. It is
    /// rooted, so it belongs at height 0.
    /// </summary>
    static ParticleLook Strike(float delay, float life, float aside) => Late(Drawn(Shape.Bolt, 1, 3.8f, life, Hues.Bolt, look =>
    {
        (look.Facing, look.IsRooted, look.Growth, look.Area, look.Heat, look.FadesFrom) = (ParticleFacing.Upright, true, 1, new(aside, 0, 0), 1, 0.7f);
    }), delay);
}
