using Tomoshibi.Content.Delivery;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Visuals;

/// <summary>What flies, burns and shines, as the game loads it.</summary>
static class VisualBundles
{
    /// <summary>Holds the picture of all shapes. Every bundle with effects is built on it.</summary>
    public const string Common = "Effects";

    static readonly Lazy<BundleWriter> s_shapes = new(() =>
    {
        var bundle = new BundleWriter();
        var picture = Layers.Material.MainTexture!;
        bundle.Add(picture.Name, picture);
        bundle.Add(Layers.Material.Name, Layers.Material);
        return bundle;
    });

    /// <summary>What bundles whose templates show effects are built on.</summary>
    public static BundleWriter Shapes => s_shapes.Value;

    public static IEnumerable<(string Name, Func<byte[]> Make)> All =>
    [
        (Common, () => Shapes.ToArray()),
        (nameof(EffectDatabase), () =>
            Bundles.Of(nameof(EffectDatabase), new EffectDatabase { effect = [.. LastingEffects.All, .. Domes.All] }, Shapes)),
    ];
}
