/*
 * Builds four short effects: a guard that holds or breaks, and a warding spell that holds or
 * breaks. AddTo hangs them on a unit's motions, and All lists them. The guard's pair is blue and
 * the spell's pair takes the colours of light, while both pairs pass the same two names to Heard.
 */
using Tomoshibi.Engine;
using static Tomoshibi.Content.Visuals.Layers;

namespace Tomoshibi.Content.Visuals;

/// <summary>What is seen when a blow meets a guard or a spell that wards it off, and when it goes through.</summary>
static class Defences
{
    static readonly Color[] s_blue = Colors("#e8f8ff", "#60b0f0", "#2c5c98");

    /// <summary>
    /// Builds new nodes each time it is read.
    /// </summary>
    public static IEnumerable<Node> All => [Guard(), GuardBreak(), Shell(), ShellBreak()];

    public static Node Guard() => Heard("Guard",
        (Middle, Drawn(Shape.Shield, 1, 1.25f, 0.36f, s_blue, look => (look.Growth, look.Paint, look.Heat, look.FadesFrom) = ((0.7f, 1), (0.55f, 0), (0.8f, 0.2f), 0.35f))),
        (Middle, Sparks(8, (0.2f, 0.4f), (0.2f, 0.35f), (2, 5), s_blue, look => (look.Direction, look.Fan) = (Ahead, 140))));

    /// <summary>
    /// The whole shield lasts 0.1 seconds and the shards start after 0.07, so they overlap for 0.03
    /// and no empty moment shows between them.
    /// </summary>
    public static Node GuardBreak() => Heard("GuardBreak",
        (Middle, Drawn(Shape.Shield, 1, 1.25f, 0.1f, s_blue, look => look.Growth = 1)),
        (Middle, Late(Drawn(Shape.Shard, 9, (0.3f, 0.55f), (0.35f, 0.55f), s_blue, look =>
            (look.Fan, look.Speed, look.Drag, look.Weight, look.Spin) = (360, (2, 5), 3, 7, (-500, 500))), 0.07f)));

    /// <summary>Of spells that ward off all blows of a kind.</summary>
    public static Node Shell() => Heard("Guard",
    [
        (Middle, Drawn(Shape.Ring, 1, 2, 0.4f, Hues.Light, look => (look.Growth, look.Paint) = ((0.8f, 1), 0.3f))),
        (Middle, Drawn(Shape.Seal, 1, 1.9f, 0.4f, Hues.Light, look => (look.Growth, look.Paint, look.Spin) = ((0.9f, 1), 0.2f, 60))),
        .. Marks.Bits(Shape.Glint, 6, Hues.Light),
    ]);

    /// <summary>
    /// The same overlap as in GuardBreak: the ring lasts 0.12 seconds, the shards come after 0.08.
    /// </summary>
    public static Node ShellBreak() => Heard("GuardBreak",
        (Middle, Drawn(Shape.Ring, 1, 2, 0.12f, Hues.Light, look => look.Growth = 1)),
        (Middle, Late(Drawn(Shape.Shard, 12, (0.25f, 0.5f), (0.35f, 0.55f), Hues.Light, look =>
            (look.Fan, look.Ahead, look.Speed, look.Drag, look.Weight, look.Spin) = (360, 0.8f, (1, 4), 3, 6, (-500, 500))), 0.08f)));

    /// <summary>
    /// Each call makes its own four nodes, so two motion templates don't share any.
    /// </summary>
    public static void AddTo(UnitNormalMotionTemplate motions) =>
        (motions.guardEffect, motions.guardBreakEffect, motions.shieldEffect, motions.shieldBreakEffect) = (Guard(), GuardBreak(), Shell(), ShellBreak());
}
