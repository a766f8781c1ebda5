using Tomoshibi.Engine;
using static Tomoshibi.Content.Visuals.Layers;

namespace Tomoshibi.Content.Visuals;

/// <summary>
/// What is seen of blessings and ailments while they last: a greeting when they come, and then a few quiet signs that leave the
/// unit clear to see.
/// </summary>
static class LastingEffects
{
    static readonly Color[] s_warm = Colors("#ffb04c", "#e06a2c");
    static readonly Color[] s_cold = Colors("#90a8ff", "#4a5098");

    /// <summary>By the numbers that the table of buffs uses.</summary>
    public static EffectDatabase Database() => new()
    {
        effect =
        [
            Row(1, "attack up", Rising(Shape.Flame, s_warm, 3)),
            Row(2, "defence up", Circling(Shape.Shard, Colors("#ffd890", "#d08a28"), 3)),
            Row(3, "speed up", Rising(Shape.Leaf, Colors("#90f0b8", "#38a060"), 4)),
            Row(4, "recovering", Rising(Shape.Cross, Colors("#80f0a8", "#48d080"), 3)),
            Row(5, "provoking", Circling(Shape.Glint, s_warm, 4)),
            Row(6, "hidden", Rising(Shape.Smoke, Colors("#5c5878", "#2c2a44"), 4)),
            Row(11, "attack down", Falling(Shape.Spark, s_cold, 5)),
            Row(12, "defence down", Falling(Shape.Shard, s_cold, 3)),
            Row(13, "speed down", Falling(Shape.Leaf, s_cold, 3)),
            Row(21, "burn", Rising(Shape.Flame, Colors("#ff7a20", "#c83c24"), 7)),
            Row(22, "freeze", Rooted(Shape.Shard, Colors("#80c8ff", "#4c98ec"))),
            Row(23, "electric", Sudden(Shape.Bolt, Colors("#f0f6ff", "#90a8ff"), 0.5f)),
            Row(24, "capture", Circling(Shape.Wisp, Colors("#c8a0f0", "#6a34b8"), 5)),
            Row(25, "poison", Rising(Shape.Drop, Colors("#c080f0", "#8440b4"), 5)),
            Row(26, "silence", Circling(Shape.Page, Colors("#c8c4d8", "#7c7890"), 2)),
            Row(27, "blind", Circling(Shape.Smoke, Colors("#2c2438", "#140f20"), 5, Height.Head)),
            Row(28, "dizzy", Circling(Shape.Glint, Colors("#ffe890", "#f0a830"), 4, Height.Head)),
            Row(29, "sleep", Rising(Shape.Moon, Colors("#a0b4ff", "#5060a8"), 2, Height.Head)),
            Row(30, "petrifaction", Rooted(Shape.Shard, Colors("#a8a0a0", "#5c5458"))),
            Row(31, "stun", Circling(Shape.Burst, Colors("#fff0a0", "#f0a830"), 3, Height.Head)),
            Row(32, "paralysis", Sudden(Shape.Bolt, Colors("#f8f0a0", "#d0b030"), 0.35f)),
            Row(33, "decay", Rising(Shape.Smoke, Colors("#7c8c3c", "#3c4420"), 5)),
        ],
    };

    static class Height
    {
        public const float Feet = 0.25f, Head = 1.75f;
    }

    static EffectDatabase.Effect Row(int id, string desc, (float Height, ParticleLook Look) layer) => new()
    {
        id = id,
        desc = desc,
        type = EffectDatabase.EffectType.Buff,
        effectPrefab = Effect(desc, layer),
    };

    static (float, ParticleLook) Rising(Shape shape, Color[] colors, float rate, float height = Height.Feet) =>
        (height, Endless(shape, rate, 1.1f, colors, look => (look.Area, look.Weight) = (new(0.9f, 0.2f, 0.6f), -1.6f)));

    static (float, ParticleLook) Falling(Shape shape, Color[] colors, float rate) =>
        (1.6f, Endless(shape, rate, 0.9f, colors, look => (look.Area, look.Weight, look.Angle) = (new(0.9f, 0.2f, 0.6f), 2.6f, 180)));

    static (float, ParticleLook) Circling(Shape shape, Color[] colors, int count, float height = Layers.Middle) =>
        (height, Endless(shape, count / 2f, 2, colors, look =>
        {
            (look.FanAxis, look.Direction, look.Fan) = (Vector3.UnitY, Vector3.UnitX, 360);
            (look.Ahead, look.Circling) = (height == Height.Head ? 0.45f : 0.75f, 180);
        }));

    static (float, ParticleLook) Rooted(Shape shape, Color[] colors) => (0, Endless(shape, 4, 2.4f, colors, look =>
    {
        (look.Area, look.Fan, look.PointsAhead, look.IsRooted) = (new(0.8f, 0, 0.5f), 70, true, true);
        (look.Size, look.Growth) = ((0.3f, 0.6f), (0.2f, 1));
    }));

    static (float, ParticleLook) Sudden(Shape shape, Color[] colors, float size) => (Layers.Middle, Endless(shape, 5, 0.12f, colors, look =>
    {
        (look.Area, look.Angle, look.Size, look.FadesIn) = (new(0.9f, 1.2f, 0.4f), (0, 360), (size, size * 1.5f), 0);
    }));

    static ParticleLook Endless(Shape shape, float rate, float life, Color[] colors, Action<ParticleLook> more) =>
        Drawn(shape, 0, (0.14f, 0.24f), (life * 0.8f, life), colors, look =>
        {
            (look.Loop, look.Rate, look.Duration) = (true, rate, 4);
            (look.Growth, look.Paint, look.Heat, look.FadesIn) = ((0.7f, 1), (0.8f, 0.3f), (0.8f, 0.2f), 0.15f);
            more(look);
        });
}
