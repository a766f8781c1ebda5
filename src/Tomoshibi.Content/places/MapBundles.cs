using Tomoshibi.Engine;

namespace Tomoshibi.Content.Places;

/// <summary>The maps that the tables name, each a scene in a bundle of its own.</summary>
static class MapBundles
{
    public static IEnumerable<(string Name, Func<byte[]> Make)> All =>
        from model in MstMap.instance.list.Select(map => map.mapModel).Where(model => model > 0).Distinct()
        select (ResourceNames.MapScene(model), (Func<byte[]>)(() => Make(model)));

    /// <summary>The fields that a map leads through, wave by wave; none if nobody has made it.</summary>
    public static Field[] WayOf(int model) => PlaceOf(model)?.Way ?? [];

    /// <summary>Everything that stands in a map's scene, with a field for each wave.</summary>
    public static IEnumerable<Node> Build(int model)
    {
        var place = PlaceOf(model) ?? throw new ContentException($"No place has been made for the map model {model}.");
        return [BattleMarks.Build([.. place.Way.Select(field => field.Approach)]), Finish(), .. place.Build(BattleMarks.Middles[..place.Way.Length])];
    }

    // The hundreds are other ways through the same place: each battle begins where no other of its section does.
    static Place? PlaceOf(int model) => model switch
    {
        1 => new ForestCamp(ForestCamp.Camp, ForestCamp.Lights),
        101 => new ForestCamp(ForestCamp.Lights, ForestCamp.OldTree),
        102 => new ForestCamp(ForestCamp.OldTree, ForestCamp.Lights),
        2 => new LighthouseTown(LighthouseTown.Street, LighthouseTown.Harbour),
        201 => new LighthouseTown(LighthouseTown.OilSellers, LighthouseTown.Street),
        202 => new LighthouseTown(LighthouseTown.Harbour, LighthouseTown.OilSellers) { IsEaten = true },
        3 => new StoneStairs(StoneStairs.FirstStep, StoneStairs.Lanterns),
        301 => new StoneStairs(StoneStairs.Lanterns, StoneStairs.FireworkSeller),
        302 => new StoneStairs(StoneStairs.FireworkSeller, StoneStairs.LastSteps),
        4 => new MirrorLake(MirrorLake.Shore, MirrorLake.Temple) { HasFeathers = true },
        401 => new MirrorLake(MirrorLake.WayToTheGate) { HasFeathers = true },
        5 => new TrainingGround(TrainingGround.Yard, TrainingGround.Range, TrainingGround.Garden),
        6 => new DuskCity(DuskCity.Stalls, DuskCity.Bridge, DuskCity.Tower),
        7 => new Arena(),
        8 => new VillageRoad(VillageRoad.Gate, VillageRoad.Crossroads),
        801 => new VillageRoad(VillageRoad.Pines, VillageRoad.Crossroads),
        802 => new VillageRoad(VillageRoad.Crossroads, VillageRoad.Pines),
        9 => new FrogPond(),
        10 => new LighthouseTown(LighthouseTown.StreetToDarkTower),
        11 => new Checkpoint(Checkpoint.Road, Checkpoint.Gate),
        1101 => new Checkpoint(Checkpoint.Gate, Checkpoint.Yard),
        1102 => new Checkpoint(Checkpoint.Yard, Checkpoint.Bar),
        1103 => new Checkpoint(Checkpoint.RoadBehind, Checkpoint.Shrine) { HasFeathers = true },
        _ => null,
    };

    /// <summary>Lanterns shine over their edges, and the corners lie in the dark, as far as the player's choice of quality allows.</summary>
    static Node Finish()
    {
        var (middle, high) = (Look(glow: 0.3f, shade: 0.15f), Look(glow: 0.5f, shade: 0.3f));
        high.Children.Add(LanternLight());
        return new("Look") { Components = { new PostProcessVolumeSwitch { m_HighQuality = middle, m_VeryHighQuality = high } }, Children = { middle, high } };

        static Node Look(float glow, float shade) => new("Volume") { Active = false, Components = { new PostProcessVolume { Glow = glow, Shade = shade } } };
    }

    /// <summary>Lies over all fields, and swings as lanterns do.</summary>
    static Node LanternLight()
    {
        const float HalfTile = 6, Seconds = 7, Reach = 0.22f;

        var swing = Enumerable.Range(0, (int)(Seconds * Clip.Rate) + 1).Select(frame => frame / (Seconds * Clip.Rate) * MathF.Tau)
            .Select(phase => new Vector3(Reach * MathF.Sin(phase), 0, Reach / 2 * MathF.Sin(phase * 2)));
        return new("Lantern light")
        {
            LocalEulerAngles = new(90, 0, 0),
            LocalScale = new(HalfTile),
            Components =
            {
                // The light is weaker on figures, so that faces keep their colours.
                new ProjectionTexture { m_Texture = LightPainting.LanternLight(1), m_TextureForMatCap = LightPainting.LanternLight(0.4f) },
                new ClipPlayer { Clip = new() { Name = "Swing", Length = Seconds, Wrap = ClipWrap.Loop, Tracks = [new() { Positions = [.. swing] }] } },
            },
        };
    }

    static byte[] Make(int model)
    {
        var bundle = new BundleWriter();
        bundle.AddScene(ResourceNames.MapScene(model), () => Build(model));
        return bundle.ToArray();
    }
}
