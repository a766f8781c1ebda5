using Tomoshibi.Content.Models;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Places;

/// <summary>
/// All that stands around one field. Metres: x to the right, y up, z away from who looks on; 0, 0 is the middle of the field. The wide
/// camera stands at z = -17, so that nothing else may between there and the field.
/// </summary>
sealed class Scenery(PlacePictures pictures, Land land)
{
    // Light and glows lie in the same frame as the things that are built.
    Matrix4x4 _frame = Matrix4x4.Identity;

    readonly List<Lamp> _lamps = [];
    readonly List<Spill> _spills = [];
    readonly List<(Vector3 Place, Vector2 Reach, Color Color)> _glows = [], _flames = [];

    /// <summary>Things with a thickness.</summary>
    public Sculpture Solids { get; } = new();

    /// <summary>Painted sheets: leaves, cloth, what is far away.</summary>
    public Sculpture Cards { get; } = new();

    public Land Land { get; } = land;

    /// <summary>Lets everything be built in metres.</summary>
    public void Build(Action<Scenery> build)
    {
        var metres = Matrix4x4.CreateScale(1000);
        Solids.Within(metres, () => Cards.Within(metres, () => build(this)));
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
        new(surface.Shines ? Sphere.Light : Sphere.Cloth, tint ?? Vector3.One)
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
        _lamps.Add(new(World(place), power, size));
        if (glow > 0) Glow(place, glow);
    }

    /// <summary>Light over both sides whose source nobody sees: the company brings it along.</summary>
    public void LightFighters(float power, float height = 3.6f, float size = 1.6f)
    {
        foreach (var side in new[] { -1, 1 }) Shine(new(side * 4.5f, height, 0.5f), power, glow: 0, size);
    }

    public void Glow(Vector3 place, float reach, float strength = 0.55f) =>
        _glows.Add((World(place), new(reach * Scale), new(0.80f, 0.42f, 0.13f, strength)));

    /// <summary>Pale air over the ground, between what is near and what is far.</summary>
    public void Mist(float x, float z, float halfWidth, float halfHeight, float strength = 0.16f) =>
        _glows.Add((World(Land.At(x, z) + new Vector3(0, halfHeight * 0.5f, 0)), new(halfWidth, halfHeight),
            new(0.42f * strength, 0.54f * strength, 0.86f * strength, 0.3f * strength)));

    public void Spill(Vector3 place, Vector3 way, float width, float power, float length, float opening = 0.06f) =>
        _spills.Add(new(World(place), Vector3.Normalize(Vector3.TransformNormal(way, _frame)), width * Scale, power, length, opening));

    public void Flame(Vector3 foot, float size) =>
        _flames.Add((World(foot + new Vector3(0, size, 0)), new Vector2(size * 0.68f, size) * Scale, Color.White));

    Vector3 World(Vector3 place) => Vector3.Transform(place, _frame);

    float Scale => Vector3.TransformNormal(Vector3.UnitY, _frame).Length();

    /// <summary>The finished things, with the light in them.</summary>
    /// <param name="number">Of the lightmap that the ground uses.</param>
    public IEnumerable<(string Name, MeshRenderer Look)> Finish(Night night, int number, out Texture groundLight)
    {
        var light = new BakedLight(night, _lamps, _spills, new Obstacles(Solids));
        groundLight = Land.Light(light);
        var solids = PlaceMesh.Of(Solids, (vertex, place) => light.At(place, vertex.Normal, vertex.Look.Softness));
        var cards = PlaceMesh.Of(Cards, (vertex, place) =>
            light.At(place, Vector3.Normalize(vertex.Normal * 0.4f + Vector3.UnitY * 0.6f), vertex.Look.Softness), new(0, 1, -4));
        List<(string, MeshRenderer)> things =
        [
            ("Ground", new() { Mesh = Land.ToMesh(), Materials = [pictures.Ground], LightmapIndex = number }),
            ("Solids", new() { Mesh = solids, Materials = [pictures.Solid] }),
            ("Cards", new() { Mesh = cards, Materials = [pictures.Card] }),
        ];
        if (_glows.Count > 0) things.Add(("Glows", new() { Mesh = MapShaders.Facing(_glows), Materials = [pictures.Glow] }));
        if (_flames.Count > 0) things.Add(("Flames", new() { Mesh = MapShaders.Facing(_flames), Materials = [pictures.Flame] }));
        if (Land.Water is { } height) things.AddRange(new StillWater(height, pictures.Sky, Land.Far).Mirror(solids, pictures.Solid, cards, pictures.Card));
        return things;
    }
}
