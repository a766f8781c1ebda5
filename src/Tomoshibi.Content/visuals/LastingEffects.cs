/*
 * Makes the rows of the table of buffs, each with a looping sign and a greeting that is seen once.
 * Blessing, Weakness, Ailment and AtHead choose ring, greeting and sound, and Row builds the
 * prefab from them. The signs come from small methods such as Rising or Circling, which all go
 * through Endless for size, paleness and rate. As the signs loop, Effect gives them no time to
 * end: whoever shows one must take it away when the condition is over.
 */
using Tomoshibi.Content.Models;
using Tomoshibi.Engine;
using static Tomoshibi.Content.Visuals.Layers;

namespace Tomoshibi.Content.Visuals;

/// <summary>
/// What is seen of blessings and ailments while they last: a greeting when they come, and then one sign that nobody takes for another.
/// Blessings rise, what weakens sinks, and what is wrong with the head turns round the head. All else stays at the feet, small and
/// pale: the fight is looked at, not what lasts.
/// </summary>
static class LastingEffects
{
    /// <summary>
    /// On top of the 0.7 by which Effect shrinks everything: a flame of 0.46 becomes 0.31 to 0.39
    /// here, and 0.22 to 0.27 after that.
    /// </summary>
    const float Small = 0.68f;
    /// <summary>
    /// The alpha of every colour that goes through Endless. Greetings do not, and keep their full
    /// strength.
    /// </summary>
    const float Pale = 0.6f;

    /// <summary>
    /// Needs two colours at least, as Marks.Flash takes the second for its haze.
    /// </summary>
    static readonly Color[] s_sun = Colors("#ffe890", "#f0a830");

    /// <summary>By the numbers that the table of buffs uses.</summary>
    public static EffectDatabase.Effect[] All =>
    [
        Blessing(1, "attack up", Hues.Fire, Rising(Shape.Flame, 5, 0.46f, Hues.Fire)),
        Blessing(2, "defence up", Hues.Light, Circling(Shape.Shield, 3, 0.42f, Hues.Light)),
        Blessing(3, "speed up", Hues.Wind, Circling(Shape.Wisp, 5, 0.5f, Hues.Wind, speed: 420)),
        Blessing(4, "recovering", Hues.Healing, Rising(Shape.Cross, 5, 0.32f, Hues.Healing)),
        Blessing(5, "provoking", Hues.Fire, Circling(Shape.Burst, 3, 0.42f, Colors("#ff5a3c", "#c02818"), speed: 90)),
        Blessing(6, "hidden", Hues.Dark, Veil(Colors("#5c5878", "#2c2a44"))),
        Weakness(11, "attack down", Sinking(Shape.Arrow, 4, 0.34f, Hues.Blue)),
        Weakness(12, "defence down", Sinking(Shape.Shield, 3, 0.38f, Hues.Blue)),
        Weakness(13, "speed down", Fetters(Hues.Blue)),
        Ailment(21, "burn", Hues.Fire, Rising(Shape.Flame, 9, 0.62f, Hues.Fire)),
        Ailment(22, "freeze", Hues.Ice, Rooted(Hues.Ice)),
        Ailment(23, "electric", Hues.Bolt, Sudden(Hues.Bolt, 0.9f)),
        Ailment(24, "capture", Hues.Dark, Fetters(Hues.Dark), Circling(Shape.Wisp, 4, 0.6f, Hues.Dark, speed: 60)),
        Ailment(25, "poison", Hues.Dark, Rising(Shape.Drop, 6, 0.3f, Colors("#c080f0", "#8440b4"))),
        AtHead(26, "silence", Colors("#ff7c8c", "#8c2c4c"), Mark(Shape.Cross, 0.5f, Colors("#ff7c8c", "#c03c54"), angle: 45)),
        AtHead(27, "blind", Hues.Dark, Veil(Colors("#2c2438", "#140f20"))),
        AtHead(28, "dizzy", s_sun, Round(Shape.Wisp, 4, 0.44f, Colors("#f0b8f0", "#b060b0"))),
        AtHead(29, "sleep", Hues.Blue, Dreams()),
        Ailment(30, "petrifaction", Hues.Dust, Rooted(Colors("#a8a0a0", "#5c5458"))),
        AtHead(31, "stun", s_sun, Round(Shape.Glint, 4, 0.42f, s_sun)),
        Ailment(32, "paralysis", s_sun, Sudden(Colors("#f8f0a0", "#d0b030"), 0.6f)),
        Ailment(33, "decay", Hues.Healing, Rising(Shape.Smoke, 5, 0.6f, Colors("#8c9c4c", "#3c4420"))),
    ];

    /// <summary>
    /// The greeting takes the first two colours, so an array with fewer would throw. The ring comes
    /// after the signs and is drawn after them.
    /// </summary>
    static EffectDatabase.Effect Blessing(int id, string desc, Color[] colors, params (float, ParticleLook)[] signs) =>
        Row(id, desc, [.. signs, Ground(colors)], Blessings.Change(colors[..2], up: true), "Stronger");

    /// <summary>
    /// Has no ring and takes no colours: the greeting is blue for all of them, which sets them
    /// apart from blessings of the same shape.
    /// </summary>
    static EffectDatabase.Effect Weakness(int id, string desc, params (float, ParticleLook)[] signs) =>
        Row(id, desc, signs, Blessings.Change(Hues.Blue, up: false), "Weaker");

    /// <summary>
    /// All ailments share one sound, SE_HIT_Poison01, whatever their id; only the colours of the
    /// flash differ.
    /// </summary>
    static EffectDatabase.Effect Ailment(int id, string desc, Color[] colors, params (float, ParticleLook)[] signs) =>
        Row(id, desc, [.. signs, Ground(colors)], Marks.Flash(1, colors), "Poison");

    /// <summary>On the head, however high that is.</summary>
    static EffectDatabase.Effect AtHead(int id, string desc, Color[] colors, params (float, ParticleLook)[] signs)
    {
        // The first prefab keeps only the ring and the greeting. The signs go into the second one,
        // which is tied to the head by the tag, so they do not depend on the height of the figure.
        var row = Row(id, desc, [Ground(colors)], Marks.Flash(1, colors), "Poison");
        (row.effectTagId, row.effectPrefab2) = ((int)Anchor.Head, Effect(desc, signs));
        return row;
    }

    /// <param name="greeting">Seen once, when the condition comes.</param>
    /// <param name="sound">Heard with it.</param>
    static EffectDatabase.Effect Row(int id, string desc, (float, ParticleLook)[] signs, IEnumerable<(float, ParticleLook)> greeting, string sound) => new()
    {
        id = id,
        desc = desc,
        type = EffectDatabase.EffectType.Buff,
        effectPrefab = Templates.Build(() =>
        {
            // The greeting is an effect of its own because it must end while the signs go on: a
            // flash is over after 0.55 s. It hangs on the root and not on the body with the
            // layers, which would shrink it a second time.
            var effect = Effect(desc, signs);
            effect.Children.Add(Heard(sound, greeting));
            return effect;
        }),
    };

    /// <summary>The colour of the condition, on the ground.</summary>
    static (float, ParticleLook) Ground(Color[] colors) => (0.03f, Endless(Shape.Ring, 1, 1.8f, 1.4f, colors, look =>
        (look.Facing, look.Growth, look.Paint, look.FadesFrom) = (ParticleFacing.Ground, (0.55f, 1), 0.2f, 0.4f)));

    /// <summary>
    /// Negative weight lifts them. Burn differs from attack up only by more and larger flames, nine
    /// instead of five, and by its greeting.
    /// </summary>
    static (float, ParticleLook) Rising(Shape shape, int count, float size, Color[] colors) => (0.15f, Endless(shape, count, size, 1, colors, look =>
        (look.Area, look.Weight, look.Mirrors) = (new(1.1f, 0.1f, 0.7f), -0.7f, true)));

    /// <summary>
    /// Starts higher than Rising, at 0.6, and has positive weight, so it falls. Arrows are turned
    /// round by 180; other shapes only tilt a little.
    /// </summary>
    static (float, ParticleLook) Sinking(Shape shape, int count, float size, Color[] colors) => (0.6f, Endless(shape, count, size, 0.9f, colors, look =>
        (look.Area, look.Weight, look.Angle) = (new(1.1f, 0.1f, 0.7f), 1.1f, shape == Shape.Arrow ? 180 : (-30, 30))));

    /// <summary>
    /// Spread over the full 360 round the upright axis, 0.8 from the middle. Three shields with a
    /// life of 1.6 make a rate of about 1.9 a second.
    /// </summary>
    static (float, ParticleLook) Circling(Shape shape, int count, float size, Color[] colors, float speed = 150) => (0.2f, Endless(shape, count, size, 1.6f, colors, look =>
    {
        (look.FanAxis, look.Direction, look.Fan, look.Ahead, look.Circling) = (Vector3.UnitY, Vector3.UnitX, 360, 0.8f, speed);
        // Wisps follow their path; shields and bursts would tip over if they did.
        look.PointsAhead = shape == Shape.Wisp;
    }));

    /// <summary>Rings that close round the legs.</summary>
    static (float, ParticleLook) Fetters(Color[] colors) => (0.4f, Endless(Shape.Ring, 2, 1.3f, 1.3f, colors, look =>
        (look.Facing, look.Growth, look.Weight, look.Paint) = (ParticleFacing.Ground, (1.2f, 0.7f), 0.5f, 0.3f)));

    /// <summary>
    /// Freeze and petrifaction differ only in colour here. The long life of 2.2 s makes new shards
    /// rare, about 2.7 a second, so the ice seems to stand still.
    /// </summary>
    static (float, ParticleLook) Rooted(Color[] colors) => (0, Endless(Shape.Shard, 6, 0.9f, 2.2f, colors, look =>
    {
        (look.Area, look.Fan, look.PointsAhead, look.IsRooted, look.Growth) = (new(0.9f, 0, 0.6f), 80, true, true, (0.4f, 1));
        (look.Width, look.Heat) = ((0.3f, 0.42f), 0.8f);
    }));

    /// <summary>
    /// The rate of 9 replaces the 5 / 0.16 = 31 that Endless works out, so only one or two bolts
    /// are seen at a time. They neither fade in nor grow, or they would not look sudden.
    /// </summary>
    static (float, ParticleLook) Sudden(Color[] colors, float size) => (Middle, Endless(Shape.Bolt, 5, size, 0.16f, colors, look =>
        (look.Rate, look.Area, look.Angle, look.FadesIn, look.Growth) = (9, new(0.9f, 1, 0.5f), (0, 360), 0, 1)));

    /// <summary>
    /// Used for the whole body when hidden and for the head when blind; only the colours and the
    /// anchor differ.
    /// </summary>
    static (float, ParticleLook) Veil(Color[] colors) => (0.35f, Endless(Shape.Smoke, 7, 0.85f, 1.3f, colors, look =>
        (look.Area, look.Weight, look.Spin, look.Paint, look.Heat) = (new(0.8f, 0.5f, 0.6f), -0.4f, (-40, 40), (0.8f, 0.6f), 0.3f)));

    /// <summary>Round the head, like birds.</summary>
    static (float, ParticleLook) Round(Shape shape, int count, float size, Color[] colors) => (0.75f, Endless(shape, count, size, 1.5f, colors, look =>
    {
        (look.FanAxis, look.Direction, look.Fan, look.Ahead, look.Circling) = (Vector3.UnitY, Vector3.UnitX, 360, 0.55f, 260);
        // These turn about themselves, so even wisps do not point along their path as they do in
        // Circling.
        look.Spin = 120;
    }));

    /// <summary>
    /// One at a time: a new one comes every 1.2 s, and none lives longer than that. Without an area
    /// they all appear in the same place.
    /// </summary>
    static (float, ParticleLook) Mark(Shape shape, float size, Color[] colors, float angle) => (0.2f, Endless(shape, 1, size, 1.2f, colors, look =>
        (look.Angle, look.Growth, look.Area) = (angle, (1.3f, 1), Vector3.Zero)));

    /// <summary>Small moons that drift off, one after the other.</summary>
    static (float, ParticleLook) Dreams() => (0.7f, Endless(Shape.Moon, 2, 0.5f, 1.7f, Colors("#c8d4ff", "#7080d0"), look =>
        (look.Direction, look.Speed, look.Growth, look.Angle) = (new(0.5f, 1, 0), 0.4f, (0.4f, 1.1f), -20)));

    /// <param name="count">How many there are at a time.</param>
    static ParticleLook Endless(Shape shape, int count, float size, float life, Color[] colors, Action<ParticleLook> more) =>
        Drawn(shape, 0, (size * Small, size * Small * 1.25f), (life * 0.85f, life), Array.ConvertAll(colors, color => color.WithAlpha(Pale)), look =>
        {
            (look.Loop, look.Rate, look.Duration) = (true, count / life, 4);
            (look.Growth, look.Paint, look.Heat, look.FadesIn) = ((0.7f, 1), (1, 0.3f), (1, 0.3f), 0.12f);
            // Must come last, so that a sign can replace what is set above, as Sudden does with
            // the rate.
            more(look);
        });
}
