/*
 * Checks the meshes that Sculpture builds from small shapes, on vertex data alone and without
 * drawing anything. A test makes its own Sculpture, adds shapes inside nested callbacks that
 * mirror or move them, calls FindNormals where it needs surface directions or a finished mesh, and
 * then measures the result. Build supplies the four shapes of the mirroring test; the look s_plain
 * is what the tests share.
 */
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Tests;

public sealed class SculptureTests
{
    static readonly Look s_plain = new(Sphere.Cloth, Vector3.One, Anatomy.Limb);

    [Theory]
    [InlineData("wrap")]
    [InlineData("tube")]
    [InlineData("ball")]
    [InlineData("plate")]
    public void SurfacesFaceOutAlsoWhenMirrored(string shape)
    {
        var sculpture = new Sculpture();
        sculpture.OnBothSides(() => sculpture.Within(Matrix4x4.CreateTranslation(300, 0, 0), () => Build(sculpture, shape)));
        sculpture.FindNormals();
        foreach (var half in sculpture.Vertices.ToArray().GroupBy(vertex => vertex.Position.X > 0))
        {
            // Each half is measured around its own centre, because the mirrored copy lies on the
            // other side of X = 0. The dot product is 1 for a direction straight out and -1 for
            // one straight in, so a half turned inside out would average below zero.
            var middle = half.Aggregate(Vector3.Zero, (sum, vertex) => sum + vertex.Position) / half.Count();
            var outwards = half.Average(vertex => Vector3.Dot(vertex.Hull, Vector3.Normalize(vertex.Position - middle)));
            Assert.True(outwards > 0.4f, $"{shape}: {outwards}");
        }
    }

    /// <summary>
    /// At v = 1 the power of a negative base gives NaN; v = 0 still gives a height of 0.
    /// </summary>
    [Fact]
    public void APointThatIsNowhereStopsTheMaking() => Assert.Throws<ArithmeticException>(() =>
        new Sculpture().Sheet([0, 1], [0, 1], (u, v) => new(new(u, MathF.Pow(-v, 0.6f), 0)), s_plain));

    [Fact]
    public void AFinishedMeshFollowsItsBonesWhole()
    {
        var sculpture = new Sculpture();
        sculpture.OnBothSides(() => sculpture.Tube(8, 12, s_plain, [Anatomy.Shoulder, Anatomy.Elbow, Anatomy.Palm], [30, 25, 20]));
        sculpture.FindNormals();
        var made = SculptedMesh.Skinned(sculpture, Anatomy.Skeleton);

        Assert.All(made.Mesh.BoneWeights!, weight => Assert.Equal(1, Vector4.Dot(weight.Weights, Vector4.One), 1e-4f));
        Assert.Superset(new HashSet<string> { "L_arm", "L_forearm", "L_hand", "R_arm", "R_forearm", "R_hand" }, made.Bones.ToHashSet());
        Assert.Equal(made.Bones.Length, made.Mesh.BindPoses.Length);
        Assert.Equal(made.Mesh.SubMeshes.Sum(triangles => triangles.Length), made.Surfaces.Sum(surface => surface.Count));
    }

    [Fact]
    public void FurGrowsWhereItMayAndLiesWhereItIsCombed()
    {
        var (sculpture, skin) = (new Sculpture(), 0);
        var fur = new Pelt(s_plain, 60, 40, -Vector3.UnitY) { Size = place => place.X > 0 ? 1 : 0 };
        // Where a body stands and how large it is makes no difference.
        sculpture.Within(Matrix4x4.CreateScale(2) * Matrix4x4.CreateTranslation(900, 0, 0), () => fur.GrowOn(sculpture, () =>
        {
            sculpture.Ball(12, 8, s_plain, default, new(100));
            // Read inside the callback, after the ball and before the fur, so that the vertices
            // from this index on are the locks.
            skin = sculpture.Vertices.Length;
        }));
        // Each has a root, two sides and a tip.
        var locks = sculpture.Vertices[skin..].ToArray().Chunk(4).ToArray();

        Assert.InRange(locks.Length, 50, 60);
        // Scaled by 2 and moved to X = 900, the ball reaches from 700 to 1100. Size is 0 on its
        // lower half in X, so roots start near 900.
        Assert.All(locks, points => Assert.True(points[0].Position.X > 880));
        Assert.True(locks.Count(points => points[3].Position.Y < points[0].Position.Y) > locks.Length * 0.8f);
    }

    static void Build(Sculpture sculpture, string shape)
    {
        switch (shape)
        {
            case "wrap": sculpture.Wrap(12, 6, s_plain, [new(900, 0), new(800, 60), new(600, 90), new(500, 0)]); break;
            case "tube": sculpture.Tube(8, 6, s_plain, [new(0, 900, 0), new(80, 700, 30), new(40, 500, 0)], [0, 30, 0]); break;
            case "ball": sculpture.Ball(10, 8, s_plain, new(0, 700, 0), new(80, 120, 60)); break;
            default: sculpture.Plate(s_plain, [new(0, 700), new(30, 500), new(0, 400), new(-30, 500)], 20, middle: new(0, 520)); break;
        }
    }
}
