using Tomoshibi.Engine;
using static Tomoshibi.Content.Models.Spline;

namespace Tomoshibi.Content.Models;

/// <summary>
/// Paints the balls that light all figures: moon from above left, violet shade below, and the warm rim of a lantern to the right.
/// Half bright leaves a colour as it is.
/// </summary>
static class Spheres
{
    const int Size = 128;
    const int InARow = 3;

    static readonly Vector3 s_moon = Vector3.Normalize(new(-0.60f, 0.62f, 0.50f));

    public static Texture Paint()
    {
        var pixels = new byte[Size * Size * InARow * InARow * 4];
        foreach (var sphere in Enum.GetValues<Sphere>())
        {
            var (left, low) = ((int)sphere % InARow * Size, (int)sphere / InARow * Size);
            for (var y = 0; y < Size; y++)
            {
                for (var x = 0; x < Size; x++)
                {
                    var light = Light(sphere, NormalAt((x + 0.5f) / Size * 2 - 1, (y + 0.5f) / Size * 2 - 1));
                    var pixel = ((low + y) * Size * InARow + left + x) * 4;
                    // Alpha tells the rim, from 1 for none down to 0.6: colours can't be brighter than the alpha that they are stored with.
                    light.W = 1 - light.W * 0.4f;
                    for (var part = 0; part < 4; part++) pixels[pixel + part] = (byte)(Math.Clamp(light[part], 0, 1) * 255 + 0.5f);
                }
            }
        }

        var texture = new Texture(Size * InARow, Size * InARow) { Name = "Spheres" };
        texture.Write(0, 0, texture.Width, texture.Height, pixels);
        return texture;
    }

    // Beyond the ball its edge goes on.
    static Vector3 NormalAt(float x, float y)
    {
        var length = MathF.Sqrt(x * x + y * y);
        if (length > 0.999f) (x, y) = (x / length * 0.999f, y / length * 0.999f);
        return new(x, y, MathF.Sqrt(1 - x * x - y * y));
    }

    static Vector4 Light(Sphere sphere, Vector3 n)
    {
        var d = Vector3.Dot(n, s_moon);
        var rim = Smooth(0.62f, 0.97f, MathF.Sqrt(n.X * n.X + n.Y * n.Y)) * Smooth(0.35f, 0.8f, n.X - 0.15f * n.Y);
        return sphere switch
        {
            Sphere.Cloth => new(
                Steps(d, new(0.22f, 0.20f, 0.35f), (-0.34f, -0.20f, new(0.365f, 0.345f, 0.445f)),
                    (0.10f, 0.24f, new(0.505f, 0.495f, 0.50f)), (0.72f, 0.90f, new(0.60f, 0.58f, 0.54f))), rim * 0.42f),
            Sphere.Hair => new(
                Steps(d, new(0.25f, 0.21f, 0.34f), (-0.45f, -0.20f, new(0.40f, 0.37f, 0.44f)),
                    (0, 0.25f, new(0.49f, 0.475f, 0.47f)), (0.70f, 0.90f, new(0.56f, 0.545f, 0.52f))), rim * 0.40f),
            Sphere.Skin => new(
                Steps(d, new(0.45f, 0.37f, 0.385f), (-0.18f, 0.12f, new(0.50f, 0.485f, 0.48f)),
                    (0.45f, 0.75f, new(0.525f, 0.515f, 0.50f))), rim * 0.28f),
            Sphere.Metal => new(
                Steps(0.9f * n.Y - 0.25f * n.X, new(0.44f, 0.33f, 0.30f), (-0.75f, -0.25f, new(0.22f, 0.19f, 0.29f)),
                    (-0.26f, -0.08f, new(0.48f, 0.47f, 0.50f)), (0.28f, 0.42f, new(0.74f, 0.72f, 0.70f)),
                    (0.54f, 0.72f, new(0.50f, 0.50f, 0.56f))), rim * 0.5f),
            Sphere.Fire => new(Steps(n.Z, new(0.40f, 0.34f, 0.36f), (0.05f, 0.5f, new(0.5f))), 0.55f * Smooth(0.5f, 1, n.Z)),
            Sphere.Wet => new(
                Steps(d, new(0.26f, 0.24f, 0.40f), (-0.40f, -0.24f, new(0.42f, 0.41f, 0.50f)), (0.10f, 0.26f, new(0.54f, 0.53f, 0.54f))),
                Math.Max(rim * 0.45f, 0.55f * Smooth(0.95f, 0.985f, Vector3.Dot(n, Vector3.Normalize(new(-0.45f, 0.66f, 0.60f)))))),
            _ => new(new Vector3(0.5f + 0.12f * n.Z), 0),
        };
    }

    /// <summary>Soft steps from one colour to the next, each between two edges.</summary>
    static Vector3 Steps(float value, Vector3 color, params ReadOnlySpan<(float From, float To, Vector3 Color)> steps)
    {
        foreach (var (from, to, next) in steps) color = Vector3.Lerp(color, next, Smooth(from, to, value));
        return color;
    }
}
