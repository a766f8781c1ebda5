using Tomoshibi.Content.Models;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Places;

/// <summary>Water without a wind: everything stands in it a second time.</summary>
/// <param name="height">Where its surface lies.</param>
/// <param name="shore">How far away it begins.</param>
/// <param name="far">What stands farther away isn't mirrored.</param>
sealed class StillWater(float height, float shore, float far)
{
    const float Reach = 420;
    const int Squares = 16;

    /// <summary>The triangles behind the shore. Those before it would be reflected below the ground.</summary>
    public Mesh Beyond(Mesh all) => new()
    {
        Positions = all.Positions,
        Uv0 = all.Uv0,
        Colors = all.Colors,
        SubMeshes = { all.SubMeshes[0].Chunk(3).Where(corners => corners.Any(corner => all.Positions[corner].Z > shore && all.Positions[corner].Length() < far)).SelectMany(corners => corners).ToArray() },
    };

    public Material Mirrored(string shader, Material own)
    {
        var material = PlacePictures.Of(shader, own.MainTexture!);
        material.SetFloat("_Water", height);
        return material;
    }

    // Narrow squares near the field, as the fog is worked out for their corners.
    public Mesh Surface()
    {
        var shape = new Sculpture();
        shape.Within(Matrix4x4.CreateScale(1000), () => shape.Patch(
            Squares, Squares, (u, v) => new Vector3(Spread(u), height, Spread(v)), new Look(Sphere.Light, Vector3.One)));
        return PlaceMesh.Of(shape, (_, _) => Vector3.One);

        static float Spread(float t) => Reach * MathF.Pow(t * 2 - 1, 3);
    }
}
