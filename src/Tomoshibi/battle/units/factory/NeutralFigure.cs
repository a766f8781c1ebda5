/*
 * Builds a jointed puppet in code: a tree of bones from a table, and one skinned mesh of egg
 * shapes that hangs on it. Template makes it at the first request and hands out the same node
 * afterwards. Body links the bones and sets up the renderer, and Carve shapes the mesh. Vertex
 * weights, bind poses and the renderer's bone list agree because they take their order from
 * s_bones.
 */
namespace Tomoshibi;

/// <summary>
/// A wooden puppet that stands in for a model that is missing. It has the bones of people, so that it moves like them.
/// </summary>
static class NeutralFigure
{
    const int Columns = 14;
    const int Rows = 9;

    static readonly Color s_wood = Color.FromHex("#c9a27a");

    /// <summary>
    /// Places are measured from the figure's origin, not from the parent. The root must come first:
    /// Body uses entry 0 as the root bone and looks up no parent for it. For any other entry a
    /// parent name that is not in the table gives index -1 and an exception.
    /// </summary>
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

    /// <summary>
    /// The sign of x mirrors the limbs: L_hand lies at -1 * 0.207 = -0.207, R_hand at 0.207.
    /// </summary>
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
            // The bones have no turn at rest, so the local position is a plain difference: the
            // head sits 0.758 - 0.52 = 0.238 above the body.
            bones[i].LocalPosition = s_bones[i].Place - s_bones[parent].Place;
            bones[parent].Children.Add(bones[i]);
        }

        var renderer = new SkinnedMeshRenderer
        {
            Mesh = Carve(),
            Bones = bones,
            RootBone = bones[0],
            LocalBounds = (new(-1, -0.2f, -1), new(1, 1.6f, 1)),
            Materials = [PaintedBalls.MakeMaterial()],
        };
        var root = new CharacterMeshRoot { m_SkinnedMeshRenderer = renderer };
        return new Node("Puppet") { Components = { renderer, root }, Children = { bones[0] } };
    }

    static int IndexOf(string bone) => Array.FindIndex(s_bones, known => known.Name == bone);

    static Vector3 PlaceOf(string bone) => s_bones[IndexOf(bone)].Place;

    static Mesh Carve()
    {
        var (positions, normals, weights, indices) = (new List<Vector3>(), new List<Vector3>(), new List<BoneWeight>(), new List<int>());
        Add("head", new(0, 0.965f, 0), new(0.172f, 0.195f, 0.17f), Vector3.UnitY);
        Add("body", new(0, 0.75f, 0), new(0.036f, 0.05f, 0.036f), Vector3.UnitY);
        Add("body", new(0, 0.625f, 0), new(0.105f, 0.12f, 0.075f), Vector3.UnitY);
        Add("hips", new(0, 0.51f, 0), new(0.055f, 0.05f, 0.05f), Vector3.UnitY);
        Add("hips", new(0, 0.43f, 0), new(0.1f, 0.075f, 0.072f), Vector3.UnitY);
        foreach (var side in (ReadOnlySpan<string>)["L_", "R_"])
        {
            Limb(side + "arm", side + "forearm", 0.037f);
            Limb(side + "forearm", side + "hand", 0.032f);
            Limb(side + "hand", side + "item", 0.036f);
            Limb(side + "leg", side + "shin", 0.05f);
            Limb(side + "shin", side + "foot", 0.042f);
            Add(side + "foot", PlaceOf(side + "foot") + new Vector3(0, -0.03f, 0.035f), new(0.036f, 0.03f, 0.08f), Vector3.UnitY);
        }

        // A bind pose takes a vertex from the figure's space into that of its bone. Subtracting
        // the bone's place is enough, as the bones are not turned at rest.
        var mesh = new Mesh
        {
            Positions = [.. positions],
            Normals = [.. normals],
            BoneWeights = [.. weights],
            Colors = [.. positions.Select(static _ => PaintedBalls.Matt)],
            Uv1 = [.. positions.Select(static _ => PaintedBalls.Tint(s_wood))],
            BindPoses = Array.ConvertAll(s_bones, static bone => Matrix4x4.CreateTranslation(-bone.Place)),
        };
        mesh.SubMeshes.Add([.. indices]);
        mesh.RecalculateBounds();
        return mesh;

        // Fills the stretch between two joints. The extra 0.012 lets an egg reach past both of
        // them: L_leg to L_shin is 0.17 long, so the half length is 0.085 + 0.012 = 0.097.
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
            // Both loops include their end, which gives 10 * 15 = 150 vertices per egg. The last
            // column repeats the places of the first to close the ring; the last row and column
            // start no square.
            for (var row = 0; row <= Rows; row++)
            {
                var (sinRow, cosRow) = MathF.SinCos(row * MathF.PI / Rows);
                for (var column = 0; column <= Columns; column++)
                {
                    var (sin, cos) = MathF.SinCos(column * MathF.Tau / Columns);
                    var ball = new Vector3(sinRow * sin, cosRow, sinRow * cos);
                    positions.Add(middle + Vector3.Transform(ball * radii, turn));
                    // Dividing by the radii, where the position multiplies by them, keeps the
                    // normal at right angles to the stretched surface.
                    normals.Add(Vector3.Normalize(Vector3.Transform(ball / radii, turn)));
                    // One bone has the full weight, so an egg moves rigidly and does not bend at
                    // the joints.
                    weights.Add(new BoneWeight(IndexOf(bone), 0, 0, 0, Vector4.UnitX));
                    if (row == Rows || column == Columns) continue;

                    // A row is Columns + 1 = 15 vertices long. In the first egg, row 1 and column
                    // 2 give corner 17 and the triangles 17, 32, 18 and 18, 32, 33.
                    var corner = first + row * (Columns + 1) + column;
                    indices.AddRange([corner, corner + Columns + 1, corner + 1, corner + 1, corner + Columns + 1, corner + Columns + 2]);
                }
            }
        }
    }
}
