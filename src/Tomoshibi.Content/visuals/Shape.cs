/*
 * Names the drawings; Layers passes each value to ShapeAtlas, which must give a cell and a
 * proportion.
 */
namespace Tomoshibi.Content.Visuals;

/// <summary>What particles can look like.</summary>
enum Shape
{
    Haze, Glow, Hole, Spark, Ring, Flame, Smoke, Glint, Burst, Slash, Shard, Leaf,
    Bolt, Beam, Seal, Moon, Drop, Arrow, Cross, Wisp, Feather, Page, Eyes, Paw, Shaft, Blade, Shield, Door,
    Dial, Shadow, Bow, Hearth, Jar, Star, Bowl, Bun, Stroke, Sun, Brook,
}
