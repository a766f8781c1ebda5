/*
 * Checks how MeshLink joins a figure and its equipment into the meshes that are drawn. Dress
 * copies the test figure, hands it the pieces and calls BuildMesh, which yields the body's
 * renderer and leaves one for the costumes on the link's node. The tests then compare indices,
 * bones, materials and the places where vertices end up. They cover hidden skin, mirrored figures,
 * paired pieces, added skin, a missing body and a missing bone.
 */
using System.Numerics;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class MeshLinkTests : IDisposable
{
    const string Veil = "GX/MatCap/Vertex/Textured Multiply Transparent";

    public MeshLinkTests() => Runtime.Start();

    public void Dispose() => Runtime.Stop();

    static (MeshLink Link, SkinnedMeshRenderer Body, SkinnedMeshRenderer? Costume) Dress(bool reverse, params Node[] pieces)
    {
        // Working on a copy keeps the changes of BuildMesh away from the model it was copied from.
        var link = TestFigure.Model().Copy().Get<MeshLink>()!;
        link.m_EquipMeshes = [.. pieces];
        var root = link.BuildMesh(reverse);
        return (link, root!.m_SkinnedMeshRenderer!, link.Node.Get<SkinnedMeshRenderer>());
    }

    /// <summary>Where a vertex is drawn, with the bones as they stand.</summary>
    static Vector3 Drawn(SkinnedMeshRenderer renderer, int vertex)
    {
        // Just the first bone is used, which fits vertices that hang on one bone. The bind pose
        // brings the vertex into the bone's space, and the bone's matrix then brings it into the
        // world.
        var mesh = renderer.Mesh!;
        var bone = mesh.BoneWeights![vertex].Bone0;
        return Vector3.Transform(mesh.Positions[vertex], mesh.BindPoses[bone] * renderer.Bones[bone]!.WorldMatrix);
    }

    [Fact]
    public void CoveredSurfacesAreCutAndCostumesFollowTheBody()
    {
        var (link, body, costume) = Dress(reverse: false, TestFigure.Costume("Gloves", "L_arm", hides: "hands"));
        // The whole body has 12 indices; hiding the hands leaves the first 6.
        Assert.Equal([0, 1, 2, 3, 4, 5], body.Mesh!.SubMeshes[0]);
        Assert.Equal(1.1f, link.MeshBounds.Max.Y, 0.001f);

        var arm = Util.FindInChildren(link.Node, "L_arm")!;
        // The bone of the figure is moved, not that of the costume, so the vertex follows only if
        // the costume was bound to the figure's skeleton.
        arm.Position += Vector3.UnitY;
        Assert.Equal(TestFigure.PlaceOf("L_arm") + Vector3.UnitY, Drawn(costume!, 0));
    }

    [Fact]
    public void WithoutEquipmentTheBodyIsShownWhole()
    {
        var (_, body, costume) = Dress(reverse: false);
        Assert.Equal(12, body.Mesh!.SubMeshes[0].Length);
        Assert.Null(costume);
    }

    [Fact]
    public void OnTheEnemysSideLeftAndRightChangePlaces()
    {
        var costume = TestFigure.Costume("Glove", "L_arm");
        Util.FindInChildren(costume, "L_arm")!.Add(new EffectPositionTag { m_Id = 3, m_Pos = new(-0.2f, 0, 0.4f) });
        var (link, body, glove) = Dress(reverse: true, costume);

        // Mirroring flips x. That also reverses the winding of a triangle, which is why its first
        // two indices must be swapped to 1, 0, 2.
        var mirror = new Vector3(-1, 1, 1);
        Assert.Equal(TestFigure.PlaceOf("L_arm") * mirror, Drawn(glove!, 0));
        Assert.Equal((TestFigure.PlaceOf("L_arm") + new Vector3(0.1f, 0, 0)) * mirror, Drawn(glove!, 1));
        Assert.Equal([1, 0, 2], glove!.Mesh!.SubMeshes[0]);
        Assert.Equal("R_arm", glove.Bones[glove.Mesh.BoneWeights![0].Bone0]!.Name);
        // The body's left arm, too, follows the right one now.
        Assert.Equal("R_arm", body.Bones[body.Mesh!.BoneWeights![6].Bone0]!.Name);

        // The tag has to move from the costume to the figure's opposite bone, with its x turned
        // from -0.2 to 0.2.
        var tag = Util.FindInChildren(link.Node, "R_arm")!.Get<EffectPositionTag>()!;
        Assert.Equal(3, tag.m_Id);
        Assert.Equal(0, Vector3.Distance(new(0.2f, 0, 0.4f), tag.m_Pos), 0.0001f);
    }

    [Fact]
    public void PiecesOfOneMaterialAreDrawnInPairs()
    {
        // Pieces of one shader are mixed with others on purpose, so they must be gathered before
        // pairing. Three composite pieces give one pair and one left over, which keeps the plain
        // shader; the two bumped ones give a pair.
        var (_, _, costume) = Dress(
            reverse: false,
            TestFigure.Costume("Belt", "body", MatCapShaders.CompositeBumped),
            TestFigure.Costume("Hat", "head"),
            TestFigure.Costume("Veil", "head", Veil),
            TestFigure.Costume("Boots", "root", MatCapShaders.CompositeBumped),
            TestFigure.Costume("Coat", "body"),
            TestFigure.Costume("Scarf", "body"));
        Assert.Equal(
            [MatCapShaders.TwoMeshes, MatCapShaders.Composite, MatCapShaders.TwoMeshesBumped, Veil],
            costume!.Materials.Select(material => material!.Shader.Name));
        // Hat, coat, scarf, belt, boots, veil: blue marks the second of each pair.
        Assert.Equal([0, 1, 0, 0, 1, 0], costume.Mesh!.Colors!.Where((_, vertex) => vertex % 3 == 0).Select(color => (int)color.B));
        // A piece has one triangle, so a pair has 6 indices and a single piece 3.
        Assert.Equal([6, 3, 6, 3], costume.Mesh.SubMeshes.Select(indices => indices.Length));
    }

    [Fact]
    public void CostumesBringSkinAndPaintIt()
    {
        var shirt = TestFigure.Costume("Shirt", "body");
        var root = shirt.Get<EquipMeshRoot>()!;
        // The shirt's own mesh doubles as the skin it brings, so its 3 indices follow the body's
        // 12, and vertex 12 is the first new one.
        root.m_BodyMesh = root.m_SkinnedMeshRenderer!.Mesh;
        root.m_InnerTextureMask = new Texture(2, 2);
        root.m_InnerTextureScale = new Vector2(2, 3);
        var (_, body, _) = Dress(reverse: false, shirt);
        Assert.Equal([.. Enumerable.Range(0, 15)], body.Mesh!.SubMeshes[0]);
        Assert.Equal(TestFigure.PlaceOf("body"), Drawn(body, 12));
        // One mask selects the shader variant for one inner texture, whose properties count from
        // 0.
        Assert.Equal(MatCapShaders.Composite + " Inner 1", body.Materials[0]!.Shader.Name);
        Assert.Equal(new Vector2(2, 3), body.Materials[0]!.GetTextureScale("_InnerTexAAA0"));
    }

    [Fact]
    public void WithoutABodyThePiecesStandByThemselves()
    {
        // The link has no figure here, so there is no root to return, and the pieces go to a plain
        // MeshRenderer without bones. Mirroring still applies: vertex 1 goes from 0.1 to -0.1.
        Node[] pieces = [TestFigure.Costume("Hat", "head"), TestFigure.Costume("Coat", "body")];
        var link = new Node("model").Add(new MeshLink { m_EquipMeshes = [.. pieces] });
        Assert.Null(link.BuildMesh(reverse: true));
        var mesh = link.Node.Get<MeshRenderer>()!.Mesh!;
        Assert.Equal(6, mesh.SubMeshes[0].Length);
        Assert.Equal(-0.1f, mesh.Positions[1].X, 0.001f);
        Assert.Equal(0.1f, link.MeshBounds.Max.X, 0.001f);
    }

    [Fact]
    public void AnUnknownBoneIsNamedAndTheRestFollowsItsOwn()
    {
        var log = new List<string>();
        Log.Write = (_, text) => log.Add(text);
        var wings = TestFigure.Costume("Wings", "L_arm");
        // The bone is renamed before dressing, so that its name has no match in the figure.
        Util.FindInChildren(wings, "L_arm")!.Name = "L_wing";
        var (_, _, costume) = Dress(reverse: false, wings);
        Assert.Contains("missing bone:L_wing", log);
        // The unmatched bone leaves an empty slot, so the bones after it keep their indices.
        Assert.Null(costume!.Bones[3]);
        Assert.NotNull(costume.Bones[4]);
    }
}
