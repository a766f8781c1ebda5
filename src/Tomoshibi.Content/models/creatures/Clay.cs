using SkiaSharp;
using Tomoshibi.Content.Art;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Models;

/// <summary>
/// What creatures are made of: surfaces that vertex colours tint, rows of fur or feathers, and eyes that shine in the dark. Each is
/// built in a box 1.2 m high and grows afterwards, so that a mouse and a giant are made alike.
/// </summary>
sealed class Clay
{
    const int FaceSize = 512;

    // The picture has a tile for each look, as the faces of people do. Eyes are mapped to the first one.
    static readonly Cell s_face = new(0, 0, 1f / FacePainter.Columns, 1f / FacePainter.Rows);

    readonly uint? _dye;
    readonly Cell _plain, _lock;
    readonly List<(Vector3 Place, float Reach)> _lamps = [];
    Action<SKCanvas> _paintEyes = canvas => canvas.Clear(SKColors.White);

    /// <param name="dye">One colour instead of all others; eyes go on shining.</param>
    public Clay(float growth, uint? dye = null)
    {
        (Growth, _dye) = (growth, dye);
        _plain = Picture.Add(16, 16, (canvas, _) => canvas.Clear(SKColors.White));
        _lock = Picture.Add(64, 128, Hides.Lock);
    }

    /// <summary>Battles show everybody from the side: heads and faces look a little towards the viewer.</summary>
    public static readonly Matrix4x4 ToViewer = Matrix4x4.CreateRotationY(0.5f);

    /// <summary>The scale from the box to the figure. Points that a Follow gets are scaled already.</summary>
    public float Growth { get; }

    public Sculpture Sculpture { get; } = new();

    public Atlas Picture { get; } = new(512);

    public static Vector3 Rgb(uint hex) => new Vector3(hex >> 16, hex >> 8 & 255, hex & 255) / 255;

    /// <summary>A smooth surface that goes with a bone; without one it bends where the upper half does.</summary>
    public Look Of(uint color, Sphere sphere = Sphere.Cloth, string? bone = null) =>
        new(sphere, Rgb(_dye ?? color), bone is null ? Bending : Follows.Bone(bone)) { Cell = _plain };

    /// <summary>Builds a body with the fur or the feathers that grow on it.</summary>
    public void Cover(Pelt pelt, Action body) => (pelt with { Look = pelt.Look with { Cell = _lock } }).GrowOn(Sculpture, body);

    /// <summary>A surface with a picture of its own.</summary>
    public Look Painted(Look look, int width, int height, Action<SKCanvas, SKRect> paint) => look with { Cell = Picture.Add(width, height, paint) };

    /// <summary>A surface on both sides, each of which goes with its own limb.</summary>
    public Look OfSide(uint color, string limb, Sphere sphere = Sphere.Cloth)
    {
        Pull[] left = [new("L_" + limb, 1)], right = [new("R_" + limb, 1)];
        return new(sphere, Rgb(_dye ?? color), point => point.X < 0 ? left : right) { Cell = _plain };
    }

    /// <summary>A leg on each side: above it goes with the body, and below with its foot.</summary>
    public Look Leg(uint color, float hip, float ankle, Sphere sphere = Sphere.Cloth)
    {
        var look = OfSide(color, "foot", sphere);
        Pull[] body = [new("body", 1)];
        return look with { Follow = point => Follows.Mix(look.Follow!(point), body, Spline.Smooth(ankle, hip, point.Y / Growth)) };
    }

    /// <summary>Lets a surface swing with a strand, from where the strand begins. Of a pair, each strand moves the surface on its own side.</summary>
    public Look Hanging(Look look, params Strand[] strands)
    {
        var grown = Array.ConvertAll(strands, strand => strand.Grown(Growth));
        var chains = Array.ConvertAll(grown, strand => Follows.Chain(strand.Bones));
        return look with
        {
            Follow = point =>
            {
                var side = strands.Length > 1 && point.X < 0 ? 1 : 0;
                var (root, next) = (grown[side].Bones[0].Position, grown[side].Bones.Length > 1 ? grown[side].Bones[1].Position : grown[side].End);
                var along = Vector3.Dot(point - root, Vector3.Normalize(next - root)) / Growth;
                return Follows.Mix(look.Follow!(point), chains[side](point), Spline.Smooth(-30, 40, along));
            },
        };
    }

    /// <summary>A light in the dark, with the air that it fills. It warms what is near it.</summary>
    public void Lamp(Vector3 place, float radius, string? bone = null)
    {
        var first = Sculpture.Vertices.Length;
        Sculpture.Ball(8, 5, new Look(Sphere.Light, Vector3.One, bone is null ? Bending : Follows.Bone(bone)) { Material = 2, Outline = 0, IsAir = true }, place, new(radius));
        var (low, high) = (Sculpture.Vertices[first].Position, Sculpture.Vertices[^1].Position);
        _lamps.Add(((low + high) / 2, Vector3.Distance(low, high) / 2));
    }

    /// <summary>A body along its back: from the rump to the nose, half its width, and how far it reaches up and down from a height.</summary>
    public void Loft(int columns, int rows, Look look, params (float Z, float Half, float Up, float Down, float Height)[] cuts)
    {
        var level = cuts[0].Height;
        Sculpture.Within(Matrix4x4.CreateRotationX(MathF.PI / 2) * Matrix4x4.CreateTranslation(0, level, 0), () =>
            Sculpture.Wrap(columns, rows, look, Array.ConvertAll(cuts, cut =>
                new Section(cut.Z, cut.Half, level - cut.Height + cut.Down, cut.Height + cut.Up - level))));
    }

    // Over the middle third of a body the upper half takes over.
    Pull[] Bending(Vector3 point) =>
        Follows.Mix([new("body", 1)], [new("head", 1)], Spline.Smooth(250, 650, point.Y / Growth));

    public void Build(Action build)
    {
        Sculpture.Within(Matrix4x4.CreateScale(Growth), build);
        if (_lamps.Count == 0 || _dye is not null) return;

        Sculpture.FindNormals();
        foreach (var (place, reach) in _lamps) Shading.Warm(Sculpture, place, reach * 0.9f);
    }

    /// <summary>An eye that shines by itself; all of a creature are alike. It blinks, laughs and hurts as people's do.</summary>
    public void Eye(Vector3 middle, float radius, uint iris, float outward = 0.35f, float up = 0, string bone = "head", Lids lids = Lids.Open, uint lid = 0x50486c)
    {
        _paintEyes = canvas => CreatureEyes.Paint(canvas, FaceSize, iris, lid, lids);
        var turn = Matrix4x4.CreateRotationX(-up) * Matrix4x4.CreateRotationY(outward);
        var look = new Look(Sphere.Light, Vector3.One, Follows.Bone(bone)) { Cell = s_face, Material = 1, Surface = "face" };
        Sculpture.Sheet(Spline.Even(14), [0, 0.4f, 0.75f, 1], (u, v) =>
        {
            var (sin, cos) = MathF.SinCos(u * MathF.Tau);
            var dome = new Vector3(sin * v, cos * v, 0.35f * MathF.Sqrt(1 - v * v)) * radius;
            // Seen from the front its own right is on the left.
            return new(middle + Vector3.Transform(dome, turn), 1, new Vector2(0.5f - 0.48f * sin * v, 0.5f - 0.48f * cos * v));
        }, look, middle - Vector3.Transform(Vector3.UnitZ, turn) * radius);
    }

    public Texture PaintFaces() => Painting.Of(FaceSize, FaceSize, _paintEyes);
}
