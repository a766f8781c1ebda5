using Tomoshibi.Content.Visuals;
using Tomoshibi.Engine;
using static Tomoshibi.Content.Visuals.Layers;

namespace Tomoshibi.Content.Motions;

/// <summary>How the creatures strike, by the series of the unit. Who has no hands throws, spits or shakes something off.</summary>
static class CreatureBlows
{
    static readonly Color[] s_soot = Colors("#4c4460", "#1c1828");
    static readonly Color[] s_ink = Colors("#7868c8", "#3c3478", "#181030");
    static readonly Color[] s_rust = Colors("#e89058", "#a85a38", "#4c2418");
    static readonly Color[] s_straw = Colors("#f0dca0", "#b89048");

    public static Blow Of(int series) => series switch
    {
        3000100 => Near("Stab", "Bite", Hues.Steel, [.. Marks.Flash(0.8f, Hues.Steel), .. Marks.Bits(Shape.Smoke, 6, s_soot)]),
        3000200 => Near("Cut", "Growl", Hues.Dark, Marks.Claws(1.1f, Hues.Dark)),
        3000300 => Far("Spell", "Flutter", Hues.Blue, Bullets.Lump(Shape.Glint, 0.6f, Hues.Blue), [.. Marks.Flash(0.6f, Hues.Blue), .. Marks.Bits(Shape.Glint, 12, Hues.Blue)]),
        3000400 => Far("Blow", "Ink", s_ink, Bullets.Lump(Shape.Drop, 0.7f, s_ink), [.. Marks.Bits(Shape.Smoke, 5, s_ink), .. Marks.Bits(Shape.Drop, 12, s_ink)]),
        3000500 => Near("Cut", "Rust", s_rust, [.. Marks.Cut(1.3f, 60), .. Marks.Bits(Shape.Shard, 6, s_rust)]),
        3000600 => Far("Spell", "Chill", Hues.Ice, Bullets.Light(Shape.Shard, Hues.Ice), [.. Marks.Flash(0.8f, Hues.Ice), .. Marks.Bits(Shape.Shard, 8, Hues.Ice)]),
        3000700 => Far("Stab", "Feathers", Hues.Dark, Bullets.Quill(Hues.Blue), [.. Marks.Stab(0.8f), .. Marks.Bits(Shape.Feather, 5, Hues.Blue)]),
        3000800 => Far("Blow", "Ember", Hues.Fire, Bullets.Lump(Shape.Flame, 0.8f, Hues.Fire), [.. Marks.Flash(0.8f, Hues.Fire), .. Marks.Bits(Shape.Flame, 9, Hues.Fire)]),
        3000900 => Near("Blow", "Croak", Hues.Light, [.. Marks.Blow(0.9f), .. Marks.Bits(Shape.Glint, 8, Hues.Light)]),
        3001000 => Near("Blow", "Gulp", Hues.Dark, [.. Marks.Blow(1.7f), .. Marks.Claws(1.8f, Hues.Dark)], isHeavy: true),
        3001100 => Near("Cut", "Wings", Hues.Blue, [.. Marks.Cut(2, 50), .. Marks.Bits(Shape.Feather, 9, Hues.Blue)], isHeavy: true),
        3010100 => Near("Blow", "Hooves", Hues.Steel, Marks.Blow(1.2f)),
        3010400 => Far("Blow", "Ember", Hues.Fire, Bullets.Lump(Shape.Glow, 1, Hues.Fire), [.. Marks.Flash(1, Hues.Fire), .. Marks.Bits(Shape.Flame, 9, Hues.Fire)]),
        9000000 => Near("Blow", "Straw", s_straw, [.. Marks.Flash(0.8f, s_straw), .. Marks.Bits(Shape.Leaf, 8, s_straw)]),
        _ => throw new ArgumentOutOfRangeException(nameof(series), series, "Nobody knows how it strikes."),
    };

    static Blow Near(string hit, string sound, Color[] light, IEnumerable<(float, ParticleLook)> layers, bool isHeavy = false) =>
        new(Strikes.Of(hit, light, isHeavy, hasFlown: false, layers), sound);

    static Blow Far(string hit, string sound, Color[] light, Node bullet, IEnumerable<(float, ParticleLook)> layers) =>
        new(Strikes.Of(hit, light, isCritical: false, hasFlown: true, layers), sound, bullet);
}
