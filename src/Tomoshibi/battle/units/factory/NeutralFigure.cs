using System.Runtime.InteropServices;

namespace Tomoshibi;

/// <summary>
/// A wooden puppet that stands in for a model that is missing. It has the bones of people, so that it moves like them.
/// </summary>
static class NeutralFigure
{
    const int Columns = 10;
    const int Rows = 6;

    static readonly (string Name, string Parent, Vector3 Place)[] s_bones =
    [
        ("root", "", new(0, 0, 0)),
        ("hips", "root", new(0, 0.41f, 0)),
        ("body", "hips", new(0, 0.52f, 0)),
        ("head", "body", new(0, 0.758f, 0)),
        ("head_item", "head", new(0, 0.972f, 0)),
        ("face_type", "head", new(0, 0.972f, 0)),
        .. Side("L_", -1),
        .. Side("R_", 1),
    ];

    static Node? s_template;

    public static Node Template => s_template ??= Templates.Build(() => new Node("Neutral")
    {
        Components = { new ClipPlayer(), new MeshLink { m_CharMesh = Body() } },
    });

    static (string, string, Vector3)[] Side(string side, int x) =>
    [
        (side + "arm", "body", new(x * 0.104f, 0.69f, 0)),
        (side + "forearm", side + "arm", new(x * 0.158f, 0.574f, 0)),
        (side + "hand", side + "forearm", new(x * 0.207f, 0.467f, 0)),
        (side + "item", side + "hand", new(x * 0.226f, 0.425f, 0)),
        (side + "leg", "hips", new(x * 0.054f, 0.385f, 0)),
        (side + "shin", side + "leg", new(x * 0.054f, 0.215f, 0)),
        (side + "foot", side + "shin", new(x * 0.054f, 0.06f, 0)),
    ];

    static Node Body()
    {
        var bones = Array.ConvertAll(s_bones, static bone => new Node(bone.Name));
        for (var i = 1; i < bones.Length; i++)
        {
            var parent = IndexOf(s_bones[i].Parent);
            bones[i].LocalPosition = s_bones[i].Place - s_bones[parent].Place;
            bones[parent].Children.Add(bones[i]);
        }

        var renderer = new SkinnedMeshRenderer { Mesh = Carve(), Bones = bones, RootBone = bones[0], Materials = [Wood()] };
        renderer.LocalBounds = (new(-1, -0.2f, -1), new(1, 1.6f, 1));
        return new Node("Puppet") { Components = { renderer, new CharacterMeshRoot { m_SkinnedMeshRenderer = renderer } }, Children = { bones[0] } };
    }

    static int IndexOf(string bone) => Array.FindIndex(s_bones, known => known.Name == bone);

    static Vector3 PlaceOf(string bone) => s_bones[IndexOf(bone)].Place;

    static Mesh Carve()
    {
        var (positions, normals, weights, indices) = (new List<Vector3>(), new List<Vector3>(), new List<BoneWeight>(), new List<int>());
        Add("head", new(0, 0.97f, 0), new(0.15f, 0.2f, 0.16f), Vector3.UnitY);
        Add("body", new(0, 0.63f, 0), new(0.095f, 0.115f, 0.07f), Vector3.UnitY);
        Add("hips", new(0, 0.44f, 0), new(0.085f, 0.075f, 0.065f), Vector3.UnitY);
        foreach (var side in (ReadOnlySpan<string>)["L_", "R_"])
        {
            Limb(side + "arm", side + "forearm", 0.034f);
            Limb(side + "forearm", side + "hand", 0.03f);
            Limb(side + "hand", side + "item", 0.036f);
            Limb(side + "leg", side + "shin", 0.046f);
            Limb(side + "shin", side + "foot", 0.038f);
            Add(side + "foot", PlaceOf(side + "foot") + new Vector3(0, -0.03f, 0.035f), new(0.036f, 0.03f, 0.08f), Vector3.UnitY);
        }

        var mesh = new Mesh
        {
            Positions = [.. positions],
            Normals = [.. normals],
            BoneWeights = [.. weights],
            Uv1 = [.. positions.Select(static _ => new Vector2(0xb0_90_6c, 0))],
            BindPoses = Array.ConvertAll(s_bones, static bone => Matrix4x4.CreateTranslation(-bone.Place)),
        };
        mesh.SubMeshes.Add([.. indices]);
        mesh.RecalculateBounds();
        return mesh;

        void Limb(string bone, string next, float width)
        {
            var way = PlaceOf(next) - PlaceOf(bone);
            Add(bone, PlaceOf(bone) + way / 2, new(width, way.Length() / 2 + 0.012f, width), way);
        }

        // An egg along an axis.
        void Add(string bone, Vector3 middle, Vector3 radii, Vector3 axis)
        {
            var first = positions.Count;
            var turn = Maths.LookRotation(Vector3.UnitZ, axis, Quaternion.Identity);
            for (var row = 0; row <= Rows; row++)
            {
                var (sinRow, cosRow) = MathF.SinCos(row * MathF.PI / Rows);
                for (var column = 0; column <= Columns; column++)
                {
                    var (sin, cos) = MathF.SinCos(column * MathF.Tau / Columns);
                    var ball = new Vector3(sinRow * sin, cosRow, sinRow * cos);
                    positions.Add(middle + Vector3.Transform(ball * radii, turn));
                    normals.Add(Vector3.Normalize(Vector3.Transform(ball / radii, turn)));
                    weights.Add(new BoneWeight(IndexOf(bone), 0, 0, 0, Vector4.UnitX));
                    if (row == Rows || column == Columns) continue;

                    var corner = first + row * (Columns + 1) + column;
                    indices.AddRange([corner, corner + Columns + 1, corner + 1, corner + 1, corner + Columns + 1, corner + Columns + 2]);
                }
            }
        }
    }

    static Material Wood()
    {
        var wood = new Material(MatCapShaders.Composite);
        wood.SetTexture("_MatCap", PaintedBall());
        return wood;
    }

    /// <summary>The first of nine places holds a ball in soft light from the upper left.</summary>
    static Texture PaintedBall()
    {
        const int size = 32;
        var pixels = new Color32[size * size];
        for (var y = 0; y < size; y++)
        {
            for (var x = 0; x < size; x++)
            {
                var place = (new Vector2(x, y) + new Vector2(0.5f)) / size * 2 - Vector2.One;
                var normal = new Vector3(place, MathF.Sqrt(Math.Max(1 - place.LengthSquared(), 0)));
                var light = 0.42f + 0.12f * Vector3.Dot(normal, Vector3.Normalize(new Vector3(-0.6f, 0.62f, 0.5f)));
                pixels[y * size + x] = new Color(light, light * 0.98f, light * 1.02f);
            }
        }

        var balls = new Texture(size * 3, size * 3);
        balls.Write(0, 0, size, size, MemoryMarshal.AsBytes(pixels.AsSpan()));
        return balls;
    }
}
