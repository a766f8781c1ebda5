using Tomoshibi.Content.Models;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Places;

/// <summary>
/// All that stands around one field. Metres: x to the right, y up, z away from who looks on; 0, 0 is the middle of the field. The wide
/// camera stands at z = -17, so that nothing else may between there and the field.
/// </summary>
sealed class Scenery(PlacePictures pictures, Land land, bool isDark)
{
    // Metres a second.
    static readonly Vector3 s_current = new(0.06f, 0, 0);

    // What paper looks like without a light behind it: blue, though it is painted in warm colours.
    static readonly Vector3 s_paper = new(0.34f, 0.42f, 0.8f);

    // Light and glows lie in the same frame as the things that are built.
    Matrix4x4 _frame = Matrix4x4.Identity;

    readonly List<Lamp> _lamps = [];
    readonly List<Spill> _spills = [];
    readonly List<(Vector3 Place, Vector2 Reach, Color Color)> _glows = [], _flames = [], _glowsAfloat = [];
    readonly Sculpture _solids = new(), _solidsAfloat = new();
    bool _isAfloat;

    /// <summary>Nothing shines, lanterns and windows are only paper. What the company brings along burns all the same.</summary>
    public bool IsDark { get; } = isDark;

    /// <summary>Things with a thickness.</summary>
    public Sculpture Solids => _isAfloat ? _solidsAfloat : _solids;

    List<(Vector3 Place, Vector2 Reach, Color Color)> Glows => _isAfloat ? _glowsAfloat : _glows;

    /// <summary>Painted sheets: leaves, cloth, what is far away.</summary>
    public Sculpture Cards { get; } = new();

    /// <summary>Sheets that only still water shows, in place of the far shore.</summary>
    public Sculpture Dreams { get; } = new();

    public Land Land { get; } = land;

    /// <summary>Lets everything be built in metres.</summary>
    public void Build(Action<Scenery> build)
    {
        var metres = Matrix4x4.CreateScale(1000);
        _solids.Within(metres, () => _solidsAfloat.Within(metres, () => Cards.Within(metres, () => Dreams.Within(metres, () => build(this)))));
    }

    /// <summary>Builds what water or air carries along.</summary>
    public void Afloat(Action build)
    {
        _isAfloat = true;
        build();
        _isAfloat = false;
    }

    /// <summary>Builds something at another place, turned by degrees to the right.</summary>
    public void At(Vector3 foot, float turn, Action build, float scale = 1)
    {
        var outer = _frame;
        var own = Matrix4x4.CreateScale(scale) * Matrix4x4.CreateRotationY(turn * MathF.PI / 180) * Matrix4x4.CreateTranslation(foot);
        _frame = own * outer;
        Solids.Within(own, () => Cards.Within(own, build));
        _frame = outer;
    }

    /// <summary>Builds something that skills see when they look back: behind the wide camera, and with its front to the field.</summary>
    public void Behind(Action build) => At(new(0, 0, -18), 180, build);

    /// <param name="tint">Parts may be above 1.</param>
    public Look Of(Surface surface, Vector3? tint = null, Func<Vector3, float>? sway = null) =>
        new(surface.Shines && !IsDark ? Sphere.Light : Sphere.Cloth, (tint ?? Vector3.One) * (surface.Shines && IsDark ? s_paper : Vector3.One))
        {
            Cell = pictures.Solids.CellOf(surface),
            Softness = surface.Softness,
            Sway = sway,
        };

    /// <summary>The same for sheets.</summary>
    public Look OfCard(Surface surface, float tint = 1, Func<Vector3, float>? sway = null) =>
        new(surface.Shines ? Sphere.Light : Sphere.Cloth, new(tint)) { Cell = pictures.Cards.CellOf(surface), Softness = 0.6f, Sway = sway };

    /// <summary>Light on all that stands around, with a glow in the air.</summary>
    /// <param name="glow">How far the glow reaches; 0 for light whose source nobody sees.</param>
    public void Shine(Vector3 place, float power, float glow = 0.55f, float size = 0.7f)
    {
        if (IsDark) return;

        // Baked light would stay behind when its source floats away.
        if (!_isAfloat) _lamps.Add(new(World(place), power, size));
        if (glow > 0) Glow(place, glow);
    }

    /// <summary>Light over both sides whose source nobody sees: the company brings it along.</summary>
    public void LightFighters(float power, float height = 3.6f, float size = 1.6f)
    {
        foreach (var side in new[] { -1, 1 }) _lamps.Add(new(World(new(side * 4.5f, height, 0.5f)), power, size));
    }

    public void Glow(Vector3 place, float reach, float strength = 0.55f)
    {
        if (!IsDark) Glows.Add((World(place), new(reach * Scale), new(0.80f, 0.42f, 0.13f, strength)));
    }

    /// <summary>Light that goes out to both sides.</summary>
    public void Beam(Vector3 middle, Vector2 reach)
    {
        if (!IsDark) Glows.Add((World(middle), reach * Scale, new(1, 0.80f, 0.50f, 0.6f)));
    }

    /// <summary>Pale air over the ground, between what is near and what is far.</summary>
    public void Mist(float x, float z, float halfWidth, float halfHeight, float strength = 0.16f) =>
        Glows.Add((World(Land.At(x, z) + new Vector3(0, halfHeight * 0.5f, 0)), new(halfWidth, halfHeight),
            new(0.42f * strength, 0.54f * strength, 0.86f * strength, 0.3f * strength)));

    public void Spill(Vector3 place, Vector3 way, float width, float power, float length, float opening = 0.06f)
    {
        if (!IsDark) _spills.Add(new(World(place), Vector3.Normalize(Vector3.TransformNormal(way, _frame)), width * Scale, power, length, opening));
    }

    public void Flame(Vector3 foot, float size) =>
        _flames.Add((World(foot + new Vector3(0, size, 0)), new Vector2(size * 0.68f, size) * Scale, Color.White));

    Vector3 World(Vector3 place) => Vector3.Transform(place, _frame);

    float Scale => Vector3.TransformNormal(Vector3.UnitY, _frame).Length();

    /// <summary>All of it with the light in it.</summary>
    /// <param name="number">Of the lightmap that the ground uses.</param>
    public Node Finish(Night night, int number, out Texture groundLight)
    {
        var light = new BakedLight(night, _lamps, _spills, new Obstacles(_solids));
        groundLight = Land.Light(light);
        var field = new Node("Surroundings");
        Show(field, "Ground", Land.ToMesh(), pictures.Ground).LightmapIndex = number;
        var solids = PlaceMesh.Of(_solids, Lit);
        Show(field, "Solids", solids, pictures.Solid);
        var cards = PlaceMesh.Of(Cards, (vertex, place) =>
            light.At(place, Vector3.Normalize(vertex.Normal * 0.4f + Vector3.UnitY * 0.6f), vertex.Look.Softness), new(0, 1, -4));
        Show(field, "Cards", cards, pictures.Card);
        if (_glows.Count > 0) Show(field, "Glows", MapShaders.Facing(_glows), pictures.Glow);
        if (_flames.Count > 0) Show(field, "Flames", MapShaders.Facing(_flames), pictures.Flame);
        if (Land.Water is not { } height) return field;

        var dreams = PlaceMesh.Of(Dreams, Lit);
        var water = new StillWater(height, Land.Far, dreams.Positions.Length > 0 ? dreams.Positions.Min(static place => place.Length()) : float.PositiveInfinity);
        Show(field, "Water", water.Surface(), PlacePictures.Of(MapShaders.Water, pictures.Sky));
        Show(field, "Mirrored solids", water.Beyond(solids), water.Mirrored(MapShaders.MirroredSolid, pictures.Solid));
        Show(field, "Mirrored cards", water.Beyond(cards), water.Mirrored(MapShaders.MirroredCard, pictures.Card));
        if (dreams.Positions.Length > 0) Show(field, "Dreams", dreams, water.Mirrored(MapShaders.MirroredCard, pictures.Card));
        if (_glowsAfloat.Count == 0) return field;

        var stream = new Node("Stream");
        field.Children.Add(stream);
        stream.Add(new GameObjectScroll { m_Target = stream, m_Speed = s_current });
        Show(stream, "Glows", MapShaders.Facing(_glowsAfloat), pictures.Glow);
        if (_solidsAfloat.Triangles.Count == 0) return field;

        var afloat = PlaceMesh.Of(_solidsAfloat, Lit);
        Show(stream, "Solids", afloat, pictures.Solid);
        Show(stream, "Mirrored solids", water.Beyond(afloat), water.Mirrored(MapShaders.MirroredSolid, pictures.Solid));
        return field;

        Vector3 Lit(Sculpture.Vertex vertex, Vector3 place) => light.At(place, vertex.Normal, vertex.Look.Softness);
    }

    /// <summary>Adds something to look at.</summary>
    public static MeshRenderer Show(Node field, string name, Mesh mesh, Material material)
    {
        var look = new MeshRenderer { Mesh = mesh, Materials = [material], CastsShadows = false };
        field.Children.Add(new Node(name) { Layer = LayerSettings.MapField, Components = { look } });
        return look;
    }
}
