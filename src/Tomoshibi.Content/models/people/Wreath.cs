using SkiaSharp;
using Tomoshibi.Content.Art;
using static Tomoshibi.Content.Models.Spline;

namespace Tomoshibi.Content.Models;

/// <summary>
/// What evolution adds to people: flames that stand round the head, and in the end a bow of brass that carries them. It goes with
/// all hair and clothes, so that everybody still looks like their portrait. Always seen from the front, with the head before it.
/// </summary>
static class Wreath
{
    const float Radius = 310;

    public static (SculptedMesh Mesh, Atlas Picture) Forge(int rarity)
    {
        var (sculpture, atlas) = (new Sculpture(), new Atlas(32));
        var plain = atlas.Add(12, 12, (canvas, _) => canvas.Clear(SKColors.White));
        // The angle is that from the top down to the last flame.
        var (flames, reach, hasBow) = rarity switch { <= 3 => (3, 0.55f, false), 4 => (5, 0.85f, false), _ => (9, 1.65f, true) };
        if (hasBow) Bow(sculpture, new(Sphere.Metal, Tailor.Rgb(Tailor.Gold)) { Cell = plain }, reach + 0.2f);
        foreach (var angle in Even(flames - 1, -reach, reach)) Flame(sculpture, plain, angle);
        sculpture.FindNormals();
        return (SculptedMesh.Rigid(sculpture), atlas);
    }

    /// <summary>The largest stands on top, and all tips rise.</summary>
    static void Flame(Sculpture sculpture, Cell plain, float angle)
    {
        var fire = new Look(Sphere.Fire, Vector3.One) { Cell = plain, Outline = 0 };
        var air = new Look(Sphere.Light, Vector3.One) { Material = 1, Outline = 0, IsAir = true };
        var frame = Matrix4x4.CreateScale(1.15f - 0.25f * MathF.Abs(angle)) * Matrix4x4.CreateRotationZ(-0.8f * angle) * Matrix4x4.CreateTranslation(On(angle));
        sculpture.Within(frame, () =>
        {
            sculpture.Sheet(Even(6), [0, 0.15f, 0.3f, 0.55f, 0.75f, 0.9f], (u, v) =>
            {
                var (sin, cos) = MathF.SinCos(u * MathF.Tau);
                var radius = 30 * MathF.Pow(MathF.Sin(MathF.PI * MathF.Pow(v, 1.7f)), 0.85f);
                var bend = 45 * MathF.Sin(angle) * (1 - v) * (1 - v);
                var color = Vector3.Lerp(Tailor.Rgb(Palette.FlameEdge), Tailor.Rgb(Palette.FlameHeart), Smooth(0, 0.6f, v));
                return new(new(sin * radius - bend, 132 - 122 * v, cos * radius), color);
            }, fire);
            sculpture.Ball(8, 4, air, new(0, 50, 0), new(125));
        });
    }

    /// <summary>Its ends roll outwards, like young fern.</summary>
    static void Bow(Sculpture sculpture, Look brass, float reach)
    {
        Vector3[] way = [.. Even(16, -reach, reach).Select(On)];
        sculpture.Tube(4, 24, brass, way, [6, 9, 11, 12, 14, 12, 11, 9, 6]);
        var along = Vector3.Normalize(way[^1] - way[^2]);
        var out_ = new Vector3(-along.Y, along.X, 0);
        sculpture.OnBothSides(() => sculpture.Tube(4, 12, brass, [.. Even(10).Select(t =>
        {
            var (sin, cos) = MathF.SinCos(t * 5);
            return way[^1] + (along * sin + out_ * (1 - cos)) * (34 - 20 * t);
        })], [6, 7, 8, 9]));
    }

    static Vector3 On(float angle) => new(MathF.Sin(angle) * Radius, MathF.Cos(angle) * Radius - 10, 150);
}
