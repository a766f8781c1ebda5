using Tomoshibi.Engine;

namespace Tomoshibi.Content.Places;

/// <summary>
/// A place to fight in, with a field for each wave; the later ones lie deeper in it. A place says what its night and its ground are
/// like, and what stands around each field; everything else is the same for all.
/// </summary>
abstract class Place
{
    /// <summary>How far the light round the moon reaches, in its own radii.</summary>
    const float MoonGlow = 2.4f;

    static readonly (int Count, float Size, Color Color, Vector3 Way) s_feathers = (110, 0.16f, new(0.05f, 0.04f, 0.09f, 1), new(0.3f, -0.75f, -0.1f));

    /// <summary>The rare morning colours, instead of the night.</summary>
    public bool IsDawn { get; init; }

    /// <summary>Which of its fields a map shows, wave by wave: other maps lead another way through the same place.</summary>
    public int[] Way { get; init; } = [0, 1, 2];

    protected abstract Night Night { get; }

    protected abstract Land Land { get; }

    /// <summary>A field may have ground of its own, with the same tile.</summary>
    protected virtual Land LandOf(int wave) => Land;

    /// <summary>Where the moon stands, seen from a field, and how large it is.</summary>
    protected virtual (Vector3 Place, float Size) Moon => (new(-62, 33, 385), 12);

    /// <summary>Not over a field with a light that it would shine through.</summary>
    protected virtual bool HasMoon(int wave) => true;

    /// <summary>From where the enemies of a field come.</summary>
    public virtual Approach ApproachOf(int wave) => Approach.Side;

    /// <summary>Black feathers fall instead of what drifts there otherwise.</summary>
    public bool HasFeathers { get; init; }

    /// <summary>What flies through the air: how many, how large, of what colour, and where to.</summary>
    protected virtual (int Count, float Size, Color Color, Vector3 Way) Drift => (60, 0.035f, new(1, 0.62f, 0.25f, 0.3f), new(0.1f, 0.25f, 0));

    /// <summary>Builds what stands around a field.</summary>
    /// <param name="wave">From 0 on, along the whole way through the place.</param>
    protected abstract void Build(Scenery scenery, int wave);

    /// <summary>All nodes of the place but those of the battle.</summary>
    /// <param name="fields">The middle of each wave's field.</param>
    public IEnumerable<Node> Build(params Vector3[] fields)
    {
        var night = IsDawn ? Night.ToDawn() : Night;
        var air = night.Settings();
        var pictures = new PlacePictures(Land.Tile, air.skybox!.MainTexture!);
        // Also those that the way leaves out: in another order, the pictures would have no room for all surfaces.
        var sceneries = Enumerable.Range(0, Way.Take(fields.Length).Max() + 1).Select(number =>
        {
            var scenery = new Scenery(pictures, LandOf(number));
            scenery.Build(around => Build(around, number));
            return scenery;
        }).ToArray();

        var moon = PlacePictures.Of(MapShaders.Glow, LightPainting.Moon(), air: 0);
        // Before the far hills and woods, whose soft edges would cut ragged holes into it.
        moon.RenderQueue = pictures.Card.RenderQueue - 1;
        var drifting = HasFeathers ? s_feathers : Drift;
        var drift = PlacePictures.Of(MapShaders.Drift, HasFeathers ? LightPainting.Feather() : LightPainting.Glow());
        drift.SetVector("_Drift", new(drifting.Way, 0));
        // None falls right before a close-up, where it would cover a face.
        if (HasFeathers) drift.SetVector("_Room", new(34, 11, 11, 0));
        var ring = Pool.Ring();
        var (lights, surroundings) = (new Texture[fields.Length], new Node[fields.Length]);
        for (var wave = 0; wave < fields.Length; wave++)
        {
            var scenery = sceneries[Way[wave]];
            var field = surroundings[wave] = scenery.Finish(night, wave, out lights[wave]);
            field.LocalPosition = fields[wave];
            if (HasMoon(Way[wave])) Scenery.Show(field, "Moon", MoonMesh(scenery.Land.Water), moon);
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
