using Tomoshibi.Engine;

namespace Tomoshibi.Content.Places;

/// <summary>The maps that the tables name, each a scene in a bundle of its own.</summary>
static class MapBundles
{
    public static IEnumerable<(string Name, Func<byte[]> Make)> All =>
        from model in MstMap.instance.list.Select(map => map.mapModel).Where(model => model > 0).Distinct()
        select (ResourceNames.MapScene(model), (Func<byte[]>)(() => Make(model)));

    static byte[] Make(int model)
    {
        var bundle = new BundleWriter();
        bundle.AddScene(ResourceNames.MapScene(model), () => [BattleMarks.Build(), Clearing.Air(), .. Clearing.Build(BattleMarks.Middles)]);
        return bundle.ToArray();
    }
}
