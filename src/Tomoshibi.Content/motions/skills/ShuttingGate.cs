using Tomoshibi.Content.Models;
using Tomoshibi.Content.Places;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Motions;

/// <summary>
/// A gate for whoever guards it. Its front looks back at them and at the enemy; its wings stand open to that side, swing past them and
/// fall shut behind their back.
/// </summary>
static class ShuttingGate
{
    // Metres.
    const float Half = 2.3f, Height = 1.95f, Thickness = 0.13f, Behind = 0.75f;

    // Degrees: how far it is open at first, and how it gives after it has fallen shut.
    const float Open = 104;
    static readonly float[] s_rebound = [2.4f, 3, 2, 0.8f];

    // Warm light from the guard's lantern, the night's from everywhere.
    static readonly Vector3 s_lantern = new(0, 0.5f, -1.3f);
    static readonly Vector3 s_warm = new(1.5f, 1.12f, 0.76f), s_night = new(0.36f, 0.36f, 0.5f);

    /// <param name="frames">How long it is there.</param>
    /// <param name="shut">The frame in which it falls shut.</param>
    public static Node Build(int frames, int shut)
    {
        var atlas = new Atlas(256);
        var (planks, tiles) = (Of(Timber.Planks, new(1.1f, 1, 0.95f)), Of(Timber.Tiles, new(1)));
        var (beam, stone) = (Of(Timber.Beam, new(1.15f, 1.05f, 1)), Of(Timber.Stone, new(1)));
        var iron = stone with { Color = new(0.4f, 0.4f, 0.52f) };
        var (frame, left, right) = (Sculpt(Frame, 0), Sculpt(solids => Wing(solids, 1), -Half), Sculpt(solids => Wing(solids, -1), Half));
        var material = PlacePictures.Of(MapShaders.Solid, atlas.Paint());
        var swing = new Clip { Name = "Shut", Length = frames / (float)Clip.Rate, Wrap = ClipWrap.Hold, Tracks = [Swing("Left", 1), Swing("Right", -1)] };
        return Templates.Build(() => new("gate")
        {
            Components = { new ClipPlayer { Clip = swing } },
            Children = { Show("Frame", frame, material, 0), Show("Left", left, material, -Half), Show("Right", right, material, Half) },
        });

        Look Of(Surface surface, Vector3 tint) => new(Sphere.Cloth, tint) { Cell = atlas.Add(surface.Width, surface.Height, surface.Paint) };

        void Frame(Sculpture solids)
        {
            foreach (var side in new[] { -1, 1 })
            {
                solids.Box(new(side * (Half + 0.24f), 0, 0), new(0.56f, 0.16f, 0.56f), stone);
                solids.Box(new(side * (Half + 0.24f), 0.16f, 0), new(0.4f, Height, 0.4f), beam, cuts: 4);
            }

            solids.Box(new(0, Height + 0.04f, 0), new(Half * 2 + 1.5f, 0.26f, 0.44f), beam, across: 7);
            var (eaves, slope) = (new Vector3(-Half - 1, Height + 0.3f, -0.62f), new Vector3(0, 0.4f, 0.62f));
            solids.Wall(eaves, new(Half * 2 + 2, 0, 0), slope, tiles, across: 7);
            solids.Box(eaves with { X = 0, Y = eaves.Y - 0.07f }, new(Half * 2 + 2, 0.08f, 0.06f), beam, across: 8);
            solids.Box(new(0, eaves.Y + slope.Y - 0.03f, 0), new(Half * 2 + 2.1f, 0.13f, 0.2f), stone with { Color = new(0.5f, 0.52f, 0.66f) }, across: 12);
        }

        // From its hinge on.
        void Wing(Sculpture solids, int way)
        {
            solids.Box(new(way * Half / 2, 0.04f, 0), new(Half - 0.02f, Height - 0.02f, Thickness), planks, across: 2, cuts: 4);
            foreach (var height in new[] { 0.28f, 1.46f })
            {
                solids.Box(new(way * Half / 2, height, 0), new(Half - 0.06f, 0.17f, Thickness + 0.05f), iron, across: 5);
                for (var stud = 0; stud < 6; stud++)
                    solids.Box(new(way * (0.2f + stud * 0.38f), height + 0.05f, 0), new(0.07f, 0.07f, Thickness + 0.12f), stone with { Color = new(0.95f, 0.78f, 0.5f) });
            }

            Vector3[] ring = [.. Enumerable.Range(0, 13).Select(i => MathF.SinCos(i * MathF.Tau / 12)).Select(turn =>
                new Vector3(way * (Half - 0.42f) + 0.14f * turn.Sin, 0.92f + 0.14f * turn.Cos, -Thickness / 2 - 0.05f))];
            solids.Tube(5, 12, stone with { Color = new(1.15f, 0.88f, 0.5f) }, ring, [.. ring.Select(static _ => 0.03f)]);
        }

        ClipTrack Swing(string wing, int way) => new() { Node = wing, Rotations = [.. Enumerable.Range(0, frames + 1).Select(at => Maths.FromEuler(new(0, way * AngleAt(at, shut), 0)))] };
    }

    // Slow at first, as heavy things are.
    static float AngleAt(int frame, int shut) => frame < shut ? Open * (1 - MathF.Pow(frame / (float)shut, 2.4f)) : s_rebound.ElementAtOrDefault(frame - shut - 1);

    /// <param name="x">Where it stands when the gate is shut.</param>
    static Mesh Sculpt(Action<Sculpture> build, float x)
    {
        var solids = new Sculpture();
        solids.Within(Matrix4x4.CreateScale(1000), () => build(solids));
        return PlaceMesh.Of(solids, (vertex, place) =>
        {
            var way = s_lantern - place - new Vector3(x, 0, 0);
            // What faces away from the lantern gets some of its light, too, as the wings turn towards it later.
            var facing = 0.65f + 0.35f * Vector3.Dot(vertex.Normal, Vector3.Normalize(way));
            return s_night + s_warm * facing / (1 + 0.22f * way.LengthSquared());
        });
    }

    static Node Show(string name, Mesh mesh, Material material, float x) =>
        new(name) { LocalPosition = new(x, 0, Behind), Components = { new MeshRenderer { Mesh = mesh, Materials = [material], CastsShadows = false } } };
}
