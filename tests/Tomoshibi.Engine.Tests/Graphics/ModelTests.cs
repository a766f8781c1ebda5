/*
 * Checks meshes and their renderers: storage in a bundle, skinning, materials, culling, turning to
 * the camera and the choice of a finer shape. Most tests start from MakeArm, a small mesh of four
 * points on two bones. SendThroughBundle writes a mesh and reads it back, giving null for a
 * damaged one. The other tests call Pose or Draw directly and look at the result, or let the
 * runtime step with a NotingDevice and read the names it noted.
 */
namespace Tomoshibi.Engine.Tests;

public sealed class ModelTests : EngineTest
{
    [Fact]
    public void AMeshSurvivesABundle()
    {
        var mesh = MakeArm();

        var read = SendThroughBundle(mesh)!;

        Assert.Equal(mesh.Positions, read.Positions);
        Assert.Equal(mesh.Normals, read.Normals);
        Assert.Equal(mesh.Colors, read.Colors);
        Assert.Equal(mesh.BoneWeights, read.BoneWeights);
        Assert.Equal(mesh.BindPoses, read.BindPoses);
        Assert.Equal(mesh.SubMeshes, read.SubMeshes);
        Assert.Equal(mesh.Bounds, read.Bounds);
        // An absent channel must come back as null, not as an empty array.
        Assert.Null(read.Uv0);
    }

    [Fact]
    public void DamagedMeshesCountAsMissing()
    {
        // A fixed seed, so a failure comes back with the same values on the next run.
        var random = new Random(5);
        // Each entry breaks one rule of the arm, which has four points and two bones. Indices must
        // be 0 to 3 and come in threes, bones must be 0 or 1 even where their weight is zero,
        // channels must be as long as Positions, and numbers must be finite. An empty Normals
        // array is a fault too, unlike null.
        Action<Mesh>[] faults =
        [
            mesh => mesh.SubMeshes[0][random.Next(6)] = random.Next(2) == 0 ? random.Next(4, int.MaxValue) : random.Next(int.MinValue, 0),
            mesh => mesh.SubMeshes.Add(new int[random.Next(10) * 3 + 1]),
            mesh => mesh.SubMeshes.Add(null!),
            mesh => mesh.BoneWeights![random.Next(4)].Bone2 = random.Next(2, int.MaxValue),
            mesh => mesh.BoneWeights![random.Next(4)].Bone3 = random.Next(int.MinValue, 0),
            mesh => mesh.BoneWeights![random.Next(4)].Weights = new(float.NaN),
            mesh => mesh.BindPoses = random.Next(2) == 0 ? [] : [Matrix4x4.Identity, default(Matrix4x4) with { M43 = float.NaN }],
            mesh => mesh.Positions[random.Next(4)].Z = float.PositiveInfinity,
            mesh => mesh.Positions = mesh.Positions[random.Next(1, 4)..],
            mesh => mesh.Normals = new Vector3[random.Next(4)],
            mesh => mesh.Uv1 = new Vector2[random.Next(5, 100)],
            mesh => mesh.Colors![random.Next(4)] = new(float.NegativeInfinity, 0, 0),
            mesh => mesh.Bounds = (new(float.NaN), default),
        ];
        // The thirteen faults take turns, so each is tried at least 153 times with other random
        // values.
        for (var i = 0; i < 2000; i++)
        {
            // A new arm each time, since the fault changes the mesh in place.
            var mesh = MakeArm();
            faults[i % faults.Length](mesh);
            Assert.True(SendThroughBundle(mesh) is null, $"Fault {i % faults.Length} was overlooked.");
        }
    }

    [Fact]
    public void SkinFollowsItsBonesAndAnEmptyPlaceMeansTheRenderersNode()
    {
        var (node, hand) = (new Node { LocalPosition = new(10, 0, 0) }, new Node { LocalPosition = new(0, 5, 0) });
        // The last point is at 3; its bind pose takes off 2, and the hand at (0, 5, 0) carries the
        // remaining 1 to (1, 5, 0). The third point is the mean of (12, 0, 0) from the node and
        // (0, 5, 0) from the hand, which is (6, 2.5, 0).
        var skin = node.Add(new SkinnedMeshRenderer { Mesh = MakeArm(), Bones = [null, hand] });

        // Root, root, halfway, hand. The hand's resting place is 2 along x.
        AssertClose([new(10, 0, 0), new(11, 0, 0), new(6, 2.5f, 0), new(1, 5, 0)], skin.Pose()!.Positions);

        // A quarter turn about z brings the remaining (1, 0, 0) to (0, 1, 0), so the last point
        // moves to (0, 6, 0) and its normal from up to -x. The third point rests exactly on the
        // hand's origin and stays.
        hand.LocalEulerAngles = new(0, 0, 90);
        AssertClose([new(10, 0, 0), new(11, 0, 0), new(6, 2.5f, 0), new(0, 6, 0)], skin.Pose()!.Positions);
        AssertClose([Vector3.UnitY, -Vector3.UnitX], skin.Pose()!.Normals![1], skin.Pose()!.Normals![3]);
    }

    [Fact]
    public void OneSkinServesAllCamerasUntilABoneMoves()
    {
        var bone = new Node();
        var skin = new Node().Add(new SkinnedMeshRenderer { Mesh = MakeArm(), Bones = [bone, bone] });
        var version = skin.Pose()!.Version;

        // An equal version means that the pose was not computed again, so a second camera can use
        // the first one's result.
        Assert.Equal(version, skin.Pose()!.Version);
        bone.LocalPosition = Vector3.One;
        Assert.NotEqual(version, skin.Pose()!.Version);
    }

    [Fact]
    public void OwnMaterialsChangeThisRendererOnly()
    {
        var shared = new Material("Missing");
        var (first, second) = (new MeshRenderer { Materials = [shared, null] }, new MeshRenderer { Materials = [shared] });

        var own = first.OwnMaterials();
        // Must reach neither the shared material nor the second renderer that still uses it.
        own[0]!.Color = new Color(1, 0, 0);

        // The length of 2 shows that the empty place is kept, so materials still match their
        // submeshes by position.
        Assert.Equal((Color.White, 2), (second.Materials[0]!.Color, own.Length));
        Assert.Same(own[0], first.OwnMaterials()[0]);
    }

    [Fact]
    public void CamerasLeaveOutWhatTheyCantSee()
    {
        var device = new NotingDevice();
        Runtime.Start(new RuntimeOptions { Graphics = device });
        new Node("Camera").Add<Camera>();
        (string Name, Vector3 Place, float Scale)[] things =
        [
            ("in view", new(0, 0, 10), 1),
            ("behind", new(0, 0, -10), 1),
            ("beside", new(30, 0, 10), 1),
            ("reaching in", new(-30, 0, 10), 30),
            ("too far", new(0, 0, 1100), 1),
        ];
        // The arm is 3 long. "beside" thus spans x 30 to 33, out of view at depth 10, while
        // "reaching in" starts at -30 but, 30 times as large, ends at 60 and crosses the view. Its
        // position alone would wrongly rule it out.
        foreach (var (name, place, scale) in things)
        {
            var mesh = MakeArm();
            mesh.Name = name;
            new Node { LocalPosition = place, LocalScale = new(scale) }.Add(new MeshRenderer { Mesh = mesh, Materials = [new("Missing")] });
        }

        Step();

        // Sorted by name, as the order of drawing is of no interest here.
        Assert.Equal(["in view", "reaching in"], device.Drawn.Order());
    }

    [Fact]
    public void WhatFacesCamerasTurnsWithEachButStaysInItsPlace()
    {
        var light = new Node { LocalPosition = new(5, 0, 0), LocalScale = new(2), LocalEulerAngles = new(10, 20, 30) }
            .Add(new MeshRenderer { Mesh = MakeArm(), Materials = [new("Missing")], FacesCamera = true });
        // Turned by 90 degrees about y, the eye looks along x and has its right at -z. The light's
        // own rotation must give way to this one, while its place and scale stay: (1, 0, 0)
        // doubles to 2 along -z and lands on (5, 0, -2).
        var eye = new Node { LocalEulerAngles = new(0, 90, 0) };
        var list = new DrawList();

        light.Draw(list, eye.Add<Camera>());
        list.Sort(default, eye.Forward);

        Vector3[] seen = [.. new[] { Vector3.Zero, Vector3.UnitX, Vector3.UnitY }.Select(point => Vector3.Transform(point, list[0].World))];
        AssertClose([new(5, 0, 0), new(5, 0, -2), new(5, 2, 0)], seen);
    }

    /// <summary>Each camera for itself; a light sees the plain shape.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void OnlyCamerasThatAreNearSeeTheFinerShape(bool isSkinned)
    {
        var mesh = MakeArm();
        mesh.FromNear = MakeArm();
        var node = new Node();
        Renderer thing = isSkinned ? node.Add(new SkinnedMeshRenderer { Mesh = mesh }) : node.Add(new MeshRenderer { Mesh = mesh });
        thing.Materials = [new("Missing")];

        Assert.Same(mesh.FromNear, Seen(Eye(distance: 3)));
        Assert.Same(mesh, Seen(Eye(distance: 6)));
        Assert.Same(mesh, Seen(null));
        var glass = Eye(distance: 6);
        // A narrower view enlarges what it shows, so the distance of 6 that was too far before now
        // calls for the finer shape.
        glass.FieldOfView = 30;
        Assert.Same(mesh.FromNear, Seen(glass));

        Mesh Seen(Camera? camera)
        {
            var list = new DrawList();
            thing.Draw(list, camera);
            list.Sort(default, Vector3.UnitZ);
            var shape = list[0].Geometry;
            // A skinned renderer puts a posed mesh into the list, so its source is compared; a
            // plain one puts in the mesh itself.
            return (shape as PosedMesh)?.Source ?? (Mesh)shape;
        }

        static Camera Eye(float distance) => new Node { LocalPosition = new(0, 0, -distance) }.Add<Camera>();
    }

    static void AssertClose(Vector3[] expected, params Vector3[] actual)
    {
        Assert.Equal(expected.Length, actual.Length);
        // Turning by angles leaves small rounding errors, hence a distance instead of equality.
        for (var i = 0; i < expected.Length; i++)
            Assert.True(Vector3.Distance(expected[i], actual[i]) < 1e-4f, $"{i}: {actual[i]} is not {expected[i]}.");
    }

    // Four points along x. The first two hang on bone 0, the last on bone 1, the third on both.
    static Mesh MakeArm() => new()
    {
        Positions = [new(0, 0, 0), new(1, 0, 0), new(2, 0, 0), new(3, 0, 0)],
        Normals = [Vector3.UnitY, Vector3.UnitY, Vector3.UnitY, Vector3.UnitY],
        Colors = [Color.White, Color.Black, Color.White, new(2, 1, 1)],
        BoneWeights =
        [
            new(0, 0, 0, 0, new(1, 0, 0, 0)),
            new(0, 0, 0, 0, new(1, 0, 0, 0)),
            new(0, 1, 0, 0, new(0.5f, 0.5f, 0, 0)),
            new(1, 0, 0, 0, new(1, 0, 0, 0)),
        ],
        BindPoses = [Matrix4x4.Identity, Matrix4x4.CreateTranslation(-2, 0, 0)],
        SubMeshes = { new[] { 0, 1, 2, 2, 3, 0 } },
    };

    static Mesh? SendThroughBundle(Mesh mesh)
    {
        var writer = new BundleWriter();
        writer.Add("Mesh", mesh);
        return Bundle.ReadOne<Mesh>("Mesh", writer.ToArray());
    }
}
