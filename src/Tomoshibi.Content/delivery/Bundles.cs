using Tomoshibi.Engine;

namespace Tomoshibi.Content.Delivery;

static class Bundles
{
    /// <summary>A bundle of a single asset.</summary>
    /// <param name="common">The bundle that holds what this one shares with others.</param>
    public static byte[] Of(string name, object asset, BundleWriter? common = null)
    {
        var bundle = new BundleWriter();
        if (common is not null) bundle.BuildOn(common);
        bundle.Add(name, asset);
        return bundle.ToArray();
    }
}
