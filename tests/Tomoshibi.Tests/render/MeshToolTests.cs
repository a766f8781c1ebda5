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

    static IEnumerable<float> PlacesOf(Mesh mesh, int surface) => mesh.SubMeshes[surface].Select(vertex => mesh.Positions[vertex].X);

    [Fact]
    public void PackedSurfacesKnowTheirCellAndShareNoVertex()
    {
        var materials = Enumerable.Range(0, 12).Select(static number => new MaterialIndex { submesh = [new(number, number == 4 ? 1 : 0)] }).ToArray();
        var packed = MeshTool.CopyMeshWithCompositeMaterial(Fan(12), materials, compositeMaterialCount: 11);

        Assert.Equal([33, 3], packed.SubMeshes.Select(triangles => triangles.Length));
        Assert.Equal(36, packed.VertexCount);
        Assert.Equal([0, 3, 4], PlacesOf(packed, 0).Skip(3).Take(3));
        Assert.Equal((12, 3), (materials[4].submesh[0].startindex, materials[4].submesh[0].indexcount));
        Assert.Equal(new Color(0.5f, 0.5f, 1), packed.Colors![12]);
        // From the tenth on they share a cell.
        Assert.Equal([new Color(0, 1.5f, 0), new Color(0, 1.5f, 0)], new[] { packed.Colors[27], packed.Colors[30] });
        Assert.Equal(Color.White, packed.Colors[33]);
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
        Assert.Equal([0, 9, 10, 0, 1, 2], PlacesOf(others, 0));
        Assert.Equal([0, 5, 6], PlacesOf(others, 1));
        Assert.Equal([0, 0.5f], new[] { others.SubMeshes[0][0], others.SubMeshes[0][3] }.Select(vertex => others.Colors![vertex].R));

        Assert.Equal([0, 3, 4, 0, 7, 8], PlacesOf(body!, 0));
        Assert.Equal([new Color(0.5f, 0.5f, 0), Color.Black], new[] { body!.Colors![0], body.Colors[3] });
    }

    [Fact]
    public void WithoutABodyThereAreOnlyClothes()
    {
        var cloth = new Material(MatCapShaders.Plain) { Name = "Cloth" };
        Assert.Null(MeshTool.CopyMeshWithCompositeMaterial_SeparateCharacterBody(Fan(1), [cloth], [cloth], 1).Body);
    }

    [Fact]
    public void APipeOfSixSidesIsNearlyRound()
    {
        const int Sides = 6;
        // The first column and the last one are the same place.
        var around = Enumerable.Range(0, (Sides + 1) * 2).Select(i => MathF.Tau * (i / 2 % Sides) / Sides).Select((angle, i) => new Vector3(MathF.Cos(angle), i % 2, MathF.Sin(angle))).ToArray();
        var pipe = new Mesh
        {
            Positions = around,
            Normals = Array.ConvertAll(around, point => point with { Y = 0 }),
            Tangents = Array.ConvertAll(around, point => new Vector4(point.X, 0, point.Z, 1)),
            Uv0 = new Vector2[around.Length],
            Uv1 = new Vector2[around.Length],
            Colors = new Color[around.Length],
            SubMeshes = { Enumerable.Range(0, Sides).SelectMany(side => new[] { 0, 1, 2, 1, 3, 2 }.Select(corner => side * 2 + corner)).ToArray() },
        };

        var round = MeshTool.RoundCopyMesh(pipe);

        Assert.Equal(pipe.SubMeshes[0].Length * 4, round.SubMeshes[0].Length);
        Assert.All(round.Positions, point => Assert.InRange(new Vector2(point.X, point.Z).Length(), 0.95f, 1.05f));
    }
}
