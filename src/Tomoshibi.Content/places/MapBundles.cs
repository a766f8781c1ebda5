using Tomoshibi.Engine;

namespace Tomoshibi.Content.Places;

/// <summary>The maps that the tables name, each a scene in a bundle of its own.</summary>
static class MapBundles
{
    public static IEnumerable<(string Name, Func<byte[]> Make)> All =>
        from model in MstMap.instance.list.Select(map => map.mapModel).Where(model => model > 0).Distinct()
        select (ResourceNames.MapScene(model), (Func<byte[]>)(() => Make(model)));

    /// <summary>Everything that stands in a map's scene, with a field for each wave.</summary>
    public static IEnumerable<Node> Build(int model) => model switch
    {
        1 => [BattleMarks.Build(), .. new ForestCamp().Build(BattleMarks.Middles)],
        2 => [BattleMarks.Build(), .. new LighthouseTown().Build(BattleMarks.Middles)],
        3 => [BattleMarks.Build(), .. new StoneStairs().Build(BattleMarks.Middles)],
        4 => [BattleMarks.Build(), .. new MirrorLake().Build(BattleMarks.Middles)],
        5 => [BattleMarks.Build(), .. new TrainingGround().Build(BattleMarks.Middles)],
        6 => [BattleMarks.Build(), .. new DuskCity().Build(BattleMarks.Middles)],
        7 => [BattleMarks.Build(), .. new Arena().Build(BattleMarks.Middles)],
        _ => [BattleMarks.Build(), Clearing.Air(), .. Clearing.Build(BattleMarks.Middles)],
    };

    static byte[] Make(int model)
    {
        var bundle = new BundleWriter();
        bundle.AddScene(ResourceNames.MapScene(model), () => Build(model));
        return bundle.ToArray();
    }
}
