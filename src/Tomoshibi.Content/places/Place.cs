using Tomoshibi.Engine;

namespace Tomoshibi.Content.Places;

/// <summary>
/// A place to fight in. It says what its night and its ground are like, which fields it has and what stands around all of them;
/// everything else is the same for all places.
/// </summary>
/// <param name="way">The fields of a battle, wave by wave: others lead another way through the same place.</param>
abstract class Place(params Field[] way)
{
    /// <summary>How far the light round the moon reaches, in its own radii.</summary>
    const float MoonGlow = 2.4f;

    static readonly (int Count, float Size, Color Color, Vector3 Way) s_feathers = (110, 0.16f, new(0.05f, 0.04f, 0.09f, 1), new(0.3f, -0.75f, -0.1f));

    /// <summary>The rare morning colours, instead of the night.</summary>
    public bool IsDawn { get; init; }

    /// <summary>Black feathers fall instead of what drifts there otherwise.</summary>
    public bool HasFeathers { get; init; }

    public Field[] Way { get; } = way;

    protected abstract Night Night { get; }

    protected abstract Land Land { get; }

    /// <summary>Where the moon stands, seen from a field, and how large it is.</summary>
    protected virtual (Vector3 Place, float Size) Moon => (new(-62, 33, 385), 12);

    /// <summary>All its lights are out but those that the company brings along.</summary>
    protected virtual bool IsDark => false;

    /// <summary>What flies through the air: how many, how large, of what colour, and where to.</summary>
    protected virtual (int Count, float Size, Color Color, Vector3 Way) Drift => (60, 0.035f, new(1, 0.62f, 0.25f, 0.3f), new(0.1f, 0.25f, 0));

    /// <summary>Builds what stands around every field.</summary>
    protected virtual void Surround(Scenery scenery)
    {
    }

    /// <summary>All nodes of the place but those of the battle.</summary>
    /// <param name="middles">Of the first fields on its way; the others are left out.</param>
    public IEnumerable<Node> Build(params Vector3[] middles)
    {
        var night = IsDawn ? Night.ToDawn() : Night;
        var air = night.Settings();
        var pictures = new PlacePictures(Land.Tile, air.skybox!.MainTexture!);
        var sceneries = Array.ConvertAll(Way[..middles.Length], field =>
        {
            var scenery = new Scenery(pictures, field.Land ?? Land, IsDark);
            scenery.Build(around =>
            {
                field.Build(around);
                Surround(around);
            });
            return scenery;
        });

        var moon = PlacePictures.Of(MapShaders.Glow, LightPainting.Moon(), air: 0);
        // Before the far hills and woods, whose soft edges would cut ragged holes into it.
        moon.RenderQueue = pictures.Card.RenderQueue - 1;
        var drifting = HasFeathers ? s_feathers : Drift;
        var drift = PlacePictures.Of(MapShaders.Drift, HasFeathers ? LightPainting.Feather() : LightPainting.Glow());
        drift.SetVector("_Drift", new(drifting.Way, 0));
        // Over the field alone: before it, each would be as large as a person.
        if (HasFeathers) drift.SetVector("_Room", new(34, 11, 11, 0));
        var ring = Pool.Ring();
        var (lights, surroundings) = (new Texture[middles.Length], new Node[middles.Length]);
        for (var wave = 0; wave < middles.Length; wave++)
        {
            var scenery = sceneries[wave];
            var field = surroundings[wave] = scenery.Finish(night, wave, out lights[wave]);
            field.LocalPosition = middles[wave];
            if (Way[wave].HasMoon && !IsDark) Scenery.Show(field, "Moon", MoonMesh(scenery.Land.Water), moon);
            Scenery.Show(field, "Drift", DriftMesh(drifting.Count, drifting.Size, drifting.Color), drift);
            foreach (var pool in scenery.Land.Pools) field.Children.Add(pool.Shallows(ring));
        }

        var painted = new LightmapInitializer { lightmaps = Array.ConvertAll(lights, light => new LightmapDataData { lightmapFar = light }) };
        yield return new Node("Air") { Components = { air, painted } };
        var scene = new Node("Place") { Components = { new SurroundingsInSight { m_Fields = surroundings } } };
        foreach (var field in surroundings) scene.Children.Add(field);
        yield return scene;
    }

    // Still water shows it a second time, less bright, as people stand before it there. Ripples draw it out into streaks.
    Mesh MoonMesh(float? water)
    {
        const int Streaks = 9;
        const float InWater = 0.5f, Thickness = 0.09f;

        if (water is not { } height) return MapShaders.Facing([MoonAt(Moon.Place, 1)]);

        var mirrored = MoonAt(Moon.Place with { Y = height * 2 - Moon.Place.Y }, InWater);
        var mesh = MapShaders.Facing(Enumerable.Repeat(mirrored, Streaks).Prepend(MoonAt(Moon.Place, 1)));
        for (var corner = 4; corner < mesh.Uv1!.Length; corner++)
        {
            var streak = corner / 4 - 1;
            var y = 1 - (2 * streak + 1f) / Streaks;
            var (sway, half) = (MathF.Sin(streak * 2.2f), MathF.Sqrt(1 - y * y));
            mesh.Uv1[corner] = mesh.Uv1[corner] * new Vector2(half * (0.9f + 0.2f * sway), Thickness) + new Vector2(0.12f * sway, y) * Moon.Size;
        }

        return mesh;
    }

    (Vector3, Vector2, Color) MoonAt(Vector3 place, float strength) => (place, new(Moon.Size * MoonGlow), new(strength, strength, strength, strength));

    static Mesh DriftMesh(int count, float size, Color color)
    {
        var random = new Random(3);
        var mesh = MapShaders.Facing(Enumerable.Range(0, count).Select(_ =>
            (new Vector3(random.NextSingle() * 34, random.NextSingle() * 11, random.NextSingle() * 26), new Vector2(size * (0.7f + random.NextSingle())), color)));
        mesh.Bounds = (new(-17, 0, -13), new(17, 11, 13));
        return mesh;
    }
}
