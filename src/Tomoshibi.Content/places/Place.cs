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

    /// <summary>The rare morning colours, instead of the night.</summary>
    public bool IsDawn { get; init; }

    protected abstract Night Night { get; }

    protected abstract Land Land { get; }

    /// <summary>A field may have ground of its own, with the same tile.</summary>
    protected virtual Land LandOf(int wave) => Land;

    /// <summary>Where the moon stands, seen from a field, and how large it is.</summary>
    protected virtual (Vector3 Place, float Size) Moon => (new(-62, 33, 385), 12);

    /// <summary>Not over a field with a light that it would shine through.</summary>
    protected virtual bool HasMoon(int wave) => true;

    /// <summary>What flies through the air: how many, how large, of what colour, and where to.</summary>
    protected virtual (int Count, float Size, Color Color, Vector3 Way) Drift => (60, 0.035f, new(1, 0.62f, 0.25f, 0.3f), new(0.1f, 0.25f, 0));

    /// <summary>Builds what stands around a field.</summary>
    /// <param name="wave">From 0 on.</param>
    protected abstract void Build(Scenery scenery, int wave);

    /// <summary>All nodes of the place but those of the battle.</summary>
    /// <param name="fields">The middle of each wave's field.</param>
    public IEnumerable<Node> Build(params Vector3[] fields)
    {
        var night = IsDawn ? Night.ToDawn() : Night;
        var air = night.Settings();
        var pictures = new PlacePictures(Land.Tile, air.skybox!.MainTexture!);
        var sceneries = fields.Select((_, wave) =>
        {
            var scenery = new Scenery(pictures, LandOf(wave));
            scenery.Build(around => Build(around, wave));
            return scenery;
        }).ToArray();

        var moon = PlacePictures.Of(MapShaders.Glow, LightPainting.Moon(), air: 0);
        // Before the far hills and woods, whose soft edges would cut ragged holes into it.
        moon.RenderQueue = pictures.Card.RenderQueue - 1;
        var drift = PlacePictures.Of(MapShaders.Drift, LightPainting.Glow());
        drift.SetVector("_Drift", new(Drift.Way, 0));
        var ring = Pool.Ring();
        var (lights, surroundings) = (new Texture[fields.Length], new Node[fields.Length]);
        for (var wave = 0; wave < fields.Length; wave++)
        {
            var scenery = sceneries[wave];
            var field = surroundings[wave] = scenery.Finish(night, wave, out lights[wave]);
            field.LocalPosition = fields[wave];
            if (HasMoon(wave)) Scenery.Show(field, "Moon", MoonMesh(scenery.Land.Water), moon);
            Scenery.Show(field, "Drift", DriftMesh(), drift);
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

    Mesh DriftMesh()
    {
        var random = new Random(3);
        var mesh = MapShaders.Facing(Enumerable.Range(0, Drift.Count).Select(_ =>
            (new Vector3(random.NextSingle() * 34, random.NextSingle() * 11, random.NextSingle() * 26),
                new Vector2(Drift.Size * (0.7f + random.NextSingle())), Drift.Color)));
        mesh.Bounds = (new(-17, 0, -13), new(17, 11, 13));
        return mesh;
    }
}
