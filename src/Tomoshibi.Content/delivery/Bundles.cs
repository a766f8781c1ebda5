using Tomoshibi.Engine;

namespace Tomoshibi.Content.Delivery;

static class Bundles
{
    /// <summary>A bundle of a single asset.</summary>
    public static byte[] Of(string name, object asset)
    {
        var bundle = new BundleWriter();
        bundle.Add(name, asset);
        return bundle.ToArray();
    }
}
