using Tomoshibi.Engine;

namespace Tomoshibi.Content.Visuals;

/// <summary>What flies, burns and shines, as the game loads it.</summary>
static class VisualBundles
{
    /// <summary>Holds the picture of all shapes. Every bundle with effects is built on it.</summary>
    public const string Common = "Effects";

    static readonly Lazy<BundleWriter> s_common = new(() =>
    {
        var bundle = new BundleWriter();
        var picture = Layers.Material.MainTexture!;
        bundle.Add(picture.Name, picture);
        bundle.Add(Layers.Material.Name, Layers.Material);
        return bundle;
    });

    public static IEnumerable<(string Name, Func<byte[]> Make)> All =>
    [
        (Common, () => s_common.Value.ToArray()),
        (nameof(EffectDatabase), () =>
        {
            var bundle = new BundleWriter();
            BuildOn(bundle);
            bundle.Add(nameof(EffectDatabase), new EffectDatabase { effect = [.. LastingEffects.All, .. Domes.All] });
            return bundle.ToArray();
        }),
    ];

    /// <summary>For bundles whose templates show effects.</summary>
    public static void BuildOn(BundleWriter bundle) => bundle.BuildOn(s_common.Value);
}
