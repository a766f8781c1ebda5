using Tomoshibi.Engine;

namespace Tomoshibi.Content.Places;

/// <summary>The maps that the tables name, each a scene in a bundle of its own.</summary>
static class MapBundles
{
    public static IEnumerable<(string Name, Func<byte[]> Make)> All =>
        from model in MstMap.instance.list.Select(map => map.mapModel).Where(model => model > 0).Distinct()
        select (ResourceNames.MapScene(model), (Func<byte[]>)(() => Make(model)));

    /// <summary>For how many waves a map has fields; 0 if nobody has made it.</summary>
    public static int WavesOf(int model) => PlaceOf(model)?.Way.Length ?? 0;

    /// <summary>Everything that stands in a map's scene, with a field for each wave.</summary>
    public static IEnumerable<Node> Build(int model)
    {
        var place = PlaceOf(model) ?? throw new ContentException($"No place has been made for the map model {model}.");
        return [BattleMarks.Build([.. place.Way.Select(place.ApproachOf)]), Finish(), .. place.Build(BattleMarks.Middles[..place.Way.Length])];
    }

    // The hundreds are other ways through the same place.
    static Place? PlaceOf(int model) => model switch
    {
        1 => new ForestCamp { Way = [0, 1] },
        101 => new ForestCamp { Way = [1, 2] },
        102 => new ForestCamp { Way = [2, 1] },
        2 => new LighthouseTown { Way = [0, 2] },
        201 => new LighthouseTown { Way = [1, 0] },
        202 => new LighthouseTown { Way = [2, 1], IsEaten = true },
        3 => new StoneStairs { Way = [0, 1] },
        301 => new StoneStairs { Way = [1, 3] },
        302 => new StoneStairs { Way = [3, 2] },
        303 => new StoneStairs { Way = [2, 1], HasFeathers = true },
        4 => new MirrorLake { Way = [0, 1], HasFeathers = true },
        401 => new MirrorLake { Way = [1, 0, 2], HasFeathers = true },
        5 => new TrainingGround(),
        6 => new DuskCity(),
        7 => new Arena { Way = [0] },
        8 => new VillageRoad { Way = [0, 1] },
        801 => new VillageRoad { Way = [2, 1] },
        802 => new VillageRoad { Way = [1, 2] },
        9 => new FrogPond(),
        10 => new LighthouseTown { Way = [0], IsLit = false },
        11 => new Checkpoint { Way = [0, 1] },
        1101 => new Checkpoint { Way = [1, 2] },
        1102 => new Checkpoint { Way = [2, 3] },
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
