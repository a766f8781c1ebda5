/*
 * Checks MeshTool on small meshes built by hand. Fan puts vertex n at X = n, so PlacesOf can read
 * from a packed copy which source vertices went where. Sculpted gives meshes normals that point
 * away from the origin, and the rounding tests split these and measure the new points. xUnit makes
 * a new instance per test, so the constructor and Dispose start and stop the runtime around every
 * one.
 */
using System.Numerics;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class MeshToolTests : IDisposable
{
    public MeshToolTests() => Runtime.Start();

    public void Dispose() => Runtime.Stop();

    /// <summary>Surfaces of one triangle each, which all share their first vertex.</summary>
    static Mesh Fan(int surfaces)
    {
        var mesh = new Mesh
        {
            Positions = [.. Enumerable.Range(0, surfaces * 2 + 1).Select(number => new Vector3(number, 0, 0))],
            BoneWeights = [.. Enumerable.Repeat(new BoneWeight(1, 2, 3, 4, new(0.6f, 0.2f, 0.1f, 0.1f)), surfaces * 2 + 1)],
        };
        for (var i = 0; i < surfaces; i++) mesh.SubMeshes.Add([0, i * 2 + 1, i * 2 + 2]);
        return mesh;
    }

    /// <summary>
    /// Gives source vertex numbers whatever the copy's own numbering is: surface 1 of Fan reads 0,
    /// 3, 4.
    /// </summary>
    static IEnumerable<float> PlacesOf(Mesh mesh, int surface) => mesh.SubMeshes[surface].Select(vertex => mesh.Positions[vertex].X);

    [Fact]
    public void PackedSurfacesKnowTheirCellAndShareNoVertex()
    {
        var materials = Enumerable.Range(0, 12).Select(static number => new MaterialIndex { submesh = [new(number, number == 4 ? 1 : 0)] }).ToArray();
        var packed = MeshTool.CopyMeshWithCompositeMaterial(Fan(12), materials, compositeMaterialCount: 11);

        // Eleven composite surfaces of three indices merge into 33 and the twelfth stays apart.
        // Vertex 0 is copied for each surface, so Fan's 25 vertices become 12 * 3 = 36.
        Assert.Equal([33, 3], packed.SubMeshes.Select(triangles => triangles.Length));
        Assert.Equal(36, packed.VertexCount);
        Assert.Equal([0, 3, 4], PlacesOf(packed, 0).Skip(3).Take(3));
        Assert.Equal((12, 3), (materials[4].submesh[0].startindex, materials[4].submesh[0].indexcount));
        // Vertex 12 opens surface 4. The expected colours fit a grid three cells wide in steps of
        // 0.5: 4 is column 1, row 1, so red and green are 0.5. Blue is 1 through the second value
        // that only this surface was given.
        Assert.Equal(new Color(0.5f, 0.5f, 1), packed.Colors![12]);
        // From the tenth on they share a cell.
        Assert.Equal([new Color(0, 1.5f, 0), new Color(0, 1.5f, 0)], new[] { packed.Colors[27], packed.Colors[30] });
        // Surface 11 lies past the composite count, so it is white instead of naming a cell.
        Assert.Equal(Color.White, packed.Colors[33]);
        // Two bones remain, scaled to a sum of 1: 0.6 / 0.8 = 0.75 and 0.2 / 0.8 = 0.25.
        Assert.Equal(new Vector4(0.75f, 0.25f, 0, 0), packed.BoneWeights![0].Weights);
    }

    [Fact]
    public void ABodyIsPartedFromItsClothes()
    {
        var materials = new[] { "Cloth", "CharacterBody4", "Glow", "CharacterBodySkin", "Belt" }
            .Select(static name => new Material(MatCapShaders.Plain) { Name = name }).ToArray();
        var (others, body) = MeshTool.CopyMeshWithCompositeMaterial_SeparateCharacterBody(
            Fan(5), materials, [materials[4], materials[0], materials[2]], compositeMaterialCount: 2);

        Assert.Equal([6, 3], others.SubMeshes.Select(triangles => triangles.Length));
        // Clothes follow the given list, not the mesh: Belt (surface 4), then Cloth (surface 0).
        // Glow comes after the count of 2 and keeps a surface of its own.
        Assert.Equal([0, 9, 10, 0, 1, 2], PlacesOf(others, 0));
        Assert.Equal([0, 5, 6], PlacesOf(others, 1));
        Assert.Equal([0, 0.5f], new[] { others.SubMeshes[0][0], others.SubMeshes[0][3] }.Select(vertex => others.Colors![vertex].R));

        Assert.Equal([0, 3, 4, 0, 7, 8], PlacesOf(body!, 0));
        // CharacterBody4 gets column 1, row 1, which is cell 4 like the number in its name;
        // CharacterBodySkin has no number and gets cell 0.
        Assert.Equal([new Color(0.5f, 0.5f, 0), Color.Black], new[] { body!.Colors![0], body.Colors[3] });
    }

    [Fact]
    public void WithoutABodyThereAreOnlyClothes()
    {
        var cloth = new Material(MatCapShaders.Plain) { Name = "Cloth" };
        Assert.Null(MeshTool.CopyMeshWithCompositeMaterial_SeparateCharacterBody(Fan(1), [cloth], [cloth], 1).Body);
    }

    /// <summary>As figures are sculpted: the surface faces away from the middle of the world.</summary>
    static Mesh Sculpted(Vector3[] points, params int[][] surfaces)
    {
        var mesh = new Mesh
        {
            Positions = points,
            Normals = Array.ConvertAll(points, Vector3.Normalize),
            Tangents = Array.ConvertAll(points, point => new Vector4(Vector3.Normalize(point), 1)),
            Uv0 = new Vector2[points.Length],
            Uv1 = new Vector2[points.Length],
            Colors = new Color[points.Length],
        };
        mesh.SubMeshes.AddRange(surfaces);
        return mesh;
    }

    [Fact]
    public void FromNearADieOfEightFacesIsNearlyABall()
    {
        var die = Sculpted([Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ, -Vector3.UnitX, -Vector3.UnitY, -Vector3.UnitZ],
            [0, 1, 2, 1, 3, 2, 3, 4, 2, 4, 0, 2], [1, 0, 5, 3, 1, 5, 4, 3, 5, 0, 4, 5]);

        var round = MeshTool.RoundCopyMesh(MeshTool.RoundCopyMesh(die));

        // A pass makes four triangles of one, so 4 faces become 64. Points grow by one per edge: 6
        // + 12 = 18, then 18 + 48 = 66.
        Assert.Equal([64 * 3, 64 * 3], round.SubMeshes.Select(triangles => triangles.Length));
        Assert.All(round.Positions, point => Assert.InRange(point.Length(), 0.85f, 1.01f));
        // A single point for each edge, also where two surfaces share it.
        Assert.Equal(66, round.VertexCount);
    }

    [Fact]
    public void NoGapOpensWhereTwoSheetsTouch()
    {
        Vector3 first = new(0.9f, 0.1f, 0.2f), second = new(0.2f, 1.1f, 0.3f);
        // The common edge has separate vertices in the two triangles and runs the other way in the
        // second, so its new point may depend on neither vertex numbers nor direction.
        var sheets = Sculpted([first, second, Vector3.UnitZ, first, -Vector3.UnitZ, second], [0, 1, 2, 3, 4, 5]);

        var round = MeshTool.RoundCopyMesh(sheets);

        // The second corners of a triangle's first and last quarter lie on its edges.
        var (one, other) = (round.Positions[round.SubMeshes[0][1]], round.Positions[round.SubMeshes[0][14]]);
        // A split triangle takes twelve indices, so 14 is the third corner of the second sheet's
        // first quarter.
        Assert.InRange(Vector3.Distance(one, other), 0, 1e-6f);
        Assert.True(one.Length() > 1.05f * ((first + second) / 2).Length());
    }

    [Fact]
    public void FromNearABladeStaysStraight()
    {
        var blade = Sculpted([Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ], [0, 1, 2]);
        // With Y at 1 on both ends, an edge's new point stays at the plain middle.
        blade.Uv1 = [new(0, 1), new(0, 1), new(0, 1)];
        Assert.Equal([new(0.5f, 0.5f, 0), new(0, 0.5f, 0.5f), new(0.5f, 0, 0.5f)], MeshTool.RoundCopyMesh(blade).Positions.Skip(3));
    }

    [Fact]
    public void BetweenTwoPointsAFigureFollowsTheBonesOfBoth()
    {
        var skin = Sculpted([Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ], [0, 1, 2]);
        skin.BoneWeights = [new(7, 0, 0, 0, Vector4.UnitX), new(3, 7, 5, 4, new(0.4f, 0.3f, 0.2f, 0.1f)), new(1, 2, 6, 8, new(0.25f))];
        skin.Uv1 = [new(0x204060, 0), new(0x40ff80, 0), default];

        var round = MeshTool.RoundCopyMesh(skin);

        var weight = round.BoneWeights![3];
        // Vertex 3 is the middle of the first edge. Bone 7 gets (1 + 0.3) / 2 = 0.65 and bone 3
        // gets 0.4 / 2 = 0.2, strongest first.
        Assert.Equal([7, 3, 5, 4], new[] { weight.Bone0, weight.Bone1, weight.Bone2, weight.Bone3 });
        Assert.InRange(Vector4.Distance(new(0.65f, 0.2f, 0.1f, 0.05f), weight.Weights), 0, 1e-5f);
        // Of more than four bones the strongest remain, and carry all of it.
        Assert.All(round.BoneWeights, one => Assert.Equal(1, Vector4.Dot(one.Weights, Vector4.One), 1e-5f));
        // The three bytes in X are averaged one by one: 20 and 40 give 30, 40 and ff give 9f, 60
        // and 80 give 70. Halving the whole number would carry into the last byte and give
        // 0x309ff0.
        Assert.Equal(0x309f70, round.Uv1![3].X);
    }
}
