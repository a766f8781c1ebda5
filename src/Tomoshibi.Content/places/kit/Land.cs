using Tomoshibi.Content.Models;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Places;

/// <summary>The ground of a place.</summary>
/// <param name="Tile">Repeats all over it.</param>
/// <param name="TileSize">How many metres it covers.</param>
/// <param name="Earth">The ground's own colour by x and z; the last part says how much of the tile shows.</param>
sealed record Land(Surface Tile, float TileSize, Func<float, float, Vector4> Earth)
{
    // The picture of its light covers so much; beyond, its edge goes on.
    const float Size = 64;
    const float HalfWidth = 58;
    const int Pixels = 512, SkyPixels = 128, Squares = 20;

    /// <summary>Flat where the two sides stand and on the way to the next field, and then gently up.</summary>
    public Func<float, float, float> Height { get; init; } = static (_, z) => Rise(Math.Abs(z) - 10);

    /// <summary>How high still water stands where the ground ends, if it ends there.</summary>
    public float? Water { get; init; }

    /// <summary>What that water has left on the field.</summary>
    public Pool[] Pools { get; init; } = [];

    /// <summary>Where the ground ends, towards who looks on and away from them.</summary>
    public float Near { get; init; } = -46;

    public float Far { get; init; } = 58;

    public static float Rise(float beyond) => beyond < 0 ? 0 : 0.006f * beyond * beyond / (1 + 0.03f * beyond);

    public Vector3 At(float x, float z) => new(x, Height(x, z), z);

    public Mesh ToMesh()
    {
        var shape = new Sculpture();
        shape.Within(Matrix4x4.CreateScale(1000), () => shape.Patch(Squares, Squares, (u, v) =>
            At(HalfWidth * Spread(u * 2 - 1, HalfWidth), v < 0.4f ? Near * Spread(1 - v / 0.4f, -Near) : Far * Spread((v - 0.4f) / 0.6f, Far)),
            new Look(Sphere.Cloth, Vector3.One)));
        var mesh = PlaceMesh.Of(shape, (_, _) => Vector3.One);
        mesh.Uv0 = Array.ConvertAll(mesh.Positions, place => new Vector2(place.X, place.Z) / TileSize);
        mesh.Uv1 = Array.ConvertAll(mesh.Positions, place => new Vector2(place.X, place.Z) / Size + new Vector2(0.5f));
        return mesh;
    }

    /// <summary>The light on the ground, times its colour.</summary>
    public Texture Light(BakedLight light)
    {
        var sky = new (Vector3 Light, float Open)[SkyPixels * SkyPixels];
        Parallel.For(0, SkyPixels, row =>
        {
            for (var column = 0; column < SkyPixels; column++)
                sky[row * SkyPixels + column] = light.Sky(Place(column, row, SkyPixels), Vector3.UnitY);
        });

        var pixels = new byte[Pixels * Pixels * 4];
        Parallel.For(0, Pixels, row =>
        {
            for (var column = 0; column < Pixels; column++)
            {
                var place = Place(column, row, Pixels);
                var (cold, open) = Between(sky, column, row);
                var earth = Earth(place.X, place.Z);
                var color = BakedLight.Mix(
                    cold + light.MoonAt(place, Vector3.UnitY, 0.1f), light.Warmth(place, Vector3.UnitY, 0.1f), open) * earth.AsVector3();
                var (wet, water) = Wetness(place);
                // One sees the sky in it, and a little of the ground.
                color = Vector3.Lerp(color * (1 - 0.4f * wet), light.LowSky, 0.72f * water) * 127.5f;
                var pixel = (row * Pixels + column) * 4;
                for (var part = 0; part < 3; part++) pixels[pixel + part] = (byte)Math.Clamp(color[part], 0, 255);
                // Only the upper quarter of alpha is used: colours can't be brighter than the alpha that they are stored with.
                pixels[pixel + 3] = (byte)(191 + 64 * Math.Clamp(earth.W * (1 - 0.8f * water), 0, 1));
            }
        });
        var picture = new Texture(Pixels, Pixels) { HasMipmaps = true };
        picture.Write(0, 0, Pixels, Pixels, pixels);
        return picture;
    }

    /// <summary>Whether a place is wet, and whether water stands on it.</summary>
    (float Wet, float Water) Wetness(Vector3 place)
    {
        var reach = float.PositiveInfinity;
        foreach (var pool in Pools) reach = Math.Min(reach, pool.Reach(place.X, place.Z));
        return (Spline.Smooth(1.6f, 1.05f, reach), Spline.Smooth(1.08f, 0.88f, reach));
    }

    Vector3 Place(int column, int row, int pixels) =>
        At(((column + 0.5f) / pixels - 0.5f) * Size, ((row + 0.5f) / pixels - 0.5f) * Size) + new Vector3(0, 0.04f, 0);

    static (Vector3 Light, float Open) Between((Vector3 Light, float Open)[] sky, int column, int row)
    {
        const float Scale = (float)SkyPixels / Pixels;

        var (x, y) = (Math.Clamp((column + 0.5f) * Scale - 0.5f, 0, SkyPixels - 1.001f), Math.Clamp((row + 0.5f) * Scale - 0.5f, 0, SkyPixels - 1.001f));
        var (left, low) = ((int)x, (int)y);
        var first = low * SkyPixels + left;
        var below = Mix(sky[first], sky[first + 1], x - left);
        return Mix(below, Mix(sky[first + SkyPixels], sky[first + SkyPixels + 1], x - left), y - low);

        static (Vector3, float) Mix((Vector3 Light, float Open) a, (Vector3 Light, float Open) b, float t) =>
            (Vector3.Lerp(a.Light, b.Light, t), a.Open + (b.Open - a.Open) * t);
    }

    // Close squares on the field, wide ones beyond.
    static float Spread(float t, float reach)
    {
        var near = Math.Min(12 / reach, 1);
        return t * (near + (1 - near) * t * t);
    }
}
