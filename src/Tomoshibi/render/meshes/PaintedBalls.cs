using System.Runtime.InteropServices;

namespace Tomoshibi;

/// <summary>
/// Light for things that the program shapes itself: a picture of balls that the shaders of figures look up. The first is matt,
/// the second one metal.
/// </summary>
static class PaintedBalls
{
    const int Size = 48;

    static Texture? s_texture;

    /// <summary>Colours of vertices that choose a ball.</summary>
    public static readonly Color Matt = new(0, 0, 0);

    public static readonly Color Metal = new(0.5f, 0, 0);

    /// <summary>A material for them; its vertices have their colours in the second texture place.</summary>
    public static Material MakeMaterial()
    {
        var material = new Material(MatCapShaders.Composite);
        material.SetTexture("_MainTex", Texture.White);
        material.SetTexture("_MatCap", s_texture ??= Paint());
        return material;
    }

    /// <summary>A colour as a vertex carries it: three bytes in one number.</summary>
    public static Vector2 Tint(Color32 color) => new(color.R / 2 << 16 | color.G / 2 << 8 | color.B / 2, 0);

    static Texture Paint()
    {
        var balls = new Texture(Size * 3, Size * 3);
        balls.Write(0, 0, Size, Size, MemoryMarshal.AsBytes(Ball(LightOnCloth).AsSpan()));
        balls.Write(Size, 0, Size, Size, MemoryMarshal.AsBytes(Ball(LightOnMetal).AsSpan()));
        return balls;
    }

    /// <param name="light">Tells the light by where the surface looks: right, up, at the viewer. Half is as bright as the paint.</param>
    static Color32[] Ball(Func<Vector3, Vector3> light)
    {
        var pixels = new Color32[Size * Size];
        for (var i = 0; i < pixels.Length; i++)
        {
            var place = new Vector2(i % Size + 0.5f, i / Size + 0.5f) / Size * 2 - Vector2.One;
            var color = light(new Vector3(place, MathF.Sqrt(Math.Max(1 - place.LengthSquared(), 0))));
            pixels[i] = new Color(color.X, color.Y, color.Z);
        }

        return pixels;
    }

    // Warm from the upper left, violet in the shade.
    static Vector3 LightOnCloth(Vector3 normal)
    {
        var light = Vector3.Dot(normal, Vector3.Normalize(new Vector3(-0.6f, 0.62f, 0.5f)));
        return Steps(light, new(0.30f, 0.28f, 0.40f), (-0.5f, 0.1f, new(0.50f, 0.49f, 0.51f)), (0.6f, 0.95f, new(0.60f, 0.58f, 0.54f)));
    }

    // A dark ground, a horizon, and a bright strip of sky.
    static Vector3 LightOnMetal(Vector3 normal) => Steps(
        0.9f * normal.Y - 0.25f * normal.X,
        new(0.44f, 0.33f, 0.30f),
        (-0.75f, -0.25f, new(0.22f, 0.19f, 0.29f)),
        (-0.26f, -0.08f, new(0.48f, 0.47f, 0.50f)),
        (0.28f, 0.42f, new(0.74f, 0.72f, 0.70f)),
        (0.54f, 0.72f, new(0.50f, 0.50f, 0.56f)));

    static Vector3 Steps(float value, Vector3 first, params ReadOnlySpan<(float From, float To, Vector3 Color)> steps)
    {
        var color = first;
        foreach (var step in steps) color = Vector3.Lerp(color, step.Color, Maths.InverseLerp(step.From, step.To, value));
        return color;
    }
}
