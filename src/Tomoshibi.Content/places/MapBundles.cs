using Tomoshibi.Engine;

namespace Tomoshibi.Content.Places;

/// <summary>The maps that the tables name, each a scene in a bundle of its own.</summary>
static class MapBundles
{
    public static IEnumerable<(string Name, Func<byte[]> Make)> All =>
        from model in MstMap.instance.list.Select(map => map.mapModel).Where(model => model > 0).Distinct()
        select (ResourceNames.MapScene(model), (Func<byte[]>)(() => Make(model)));

    /// <summary>Everything that stands in a map's scene, with a field for each wave.</summary>
    public static IEnumerable<Node> Build(int model) => [BattleMarks.Build(), .. PlaceOf(model).Build(BattleMarks.Middles)];

    static Place PlaceOf(int model) => model switch
    {
        1 => new ForestCamp(),
        2 => new LighthouseTown(),
        3 => new StoneStairs(),
        4 => new MirrorLake(),
        5 => new TrainingGround(),
        6 => new DuskCity(),
        7 => new Arena(),
        8 => new VillageRoad(),
        9 => new FrogPond(),
        _ => throw new ContentException($"No place has been made for the map model {model}."),
    };

    static byte[] Make(int model)
    {
        var bundle = new BundleWriter();
        bundle.AddScene(ResourceNames.MapScene(model), () => Build(model));
        return bundle.ToArray();
    }
}
