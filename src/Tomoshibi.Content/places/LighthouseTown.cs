using SkiaSharp;
using Tomoshibi.Content.Models;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Places;

/// <summary>"The whole town is up, and down by the sea the lighthouse burns." Each wave is fought nearer to it.</summary>
sealed class LighthouseTown : Place
{
    protected override Night Night { get; } = new(
        new(0.065f, 0.09f, 0.24f), new(0.06f, 0.045f, 0.11f), new(0.10f, 0.15f, 0.36f), Vector3.Normalize(new(-0.6f, 0.7f, -0.1f)),
        0x4e4a8a, 0x262f6c, [0x0c0c2c, 0x1c1a48, 0x342c64, 0x54427c, 0x74588c])
    {
        FogStart = 24,
        FogDensity = 0.020f,
        FogClearness = 0.08f,
    };

    protected override Land Land { get; } = new(Paving.Cobbles, 4.5f, static (x, z) =>
    {
        var worn = Noise.Rough(x * 0.35f, z * 0.35f);
        var earth = Vector3.Lerp(new(0.60f, 0.52f, 0.50f), new(0.84f, 0.74f, 0.66f), worn);
        return new(earth, 1);
    }) { Height = static (_, _) => 0 };

    protected override void Build(Scenery town, int wave)
    {
        var side = wave % 2 == 0 ? 1 : -1;
        town.Lighthouse(new(0, 0, 37 - wave * 9), 0.85f - wave * 0.1f);
        town.Shop(new(-7.4f * side, 0, 9.6f), 0, 6.2f);
        town.Shop(new(7.6f * side, 0, 10), 0, 5.6f);
        town.TownHouse(new(-12.6f * side, 0, 12), 10 * side);
        town.TownHouse(new(9.4f * side, 0, 16), 0, 6);
        town.BannerPole(new(-3.9f, 0, 6.9f), 5, 1);
        town.BannerPole(new(3.9f, 0, 6.9f), 5, -1);
        town.LanternRope(new(-3.9f, 4.7f, 6.9f), new(-11, 4.4f, 7.4f), 4);
        town.LanternRope(new(3.9f, 4.7f, 6.9f), new(11, 4.4f, 7.4f), 4);

        // The company's own light over both sides.
        town.Shine(new(-4.5f, 3.6f, 0.5f), 3, glow: 0, size: 1.6f);
        town.Shine(new(4.5f, 3.6f, 0.5f), 3, glow: 0, size: 1.6f);
        town.Round(town.OfCard(Distance.Roofs), 47, 0, 7, 14);
        town.Round(town.OfCard(Distance.Hills), 64, 0, 11, 14);
    }
}
