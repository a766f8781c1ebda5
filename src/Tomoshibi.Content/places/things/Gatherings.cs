using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Places;

/// <summary>What people set up to celebrate, to train and to watch.</summary>
static class Gatherings
{
    /// <summary>A stall with a striped awning, its wares in the light.</summary>
    public static void Stall(this Scenery scenery, Vector3 foot, float turn, Surface awning) => scenery.At(foot, turn, () =>
    {
        const float Half = 1.5f;
        var wood = scenery.Of(Timber.Beam);
        scenery.Solids.Box(default, new(Half * 2, 0.82f, 1), scenery.Of(Timber.Planks), 3);
        scenery.Solids.Wall(new(-Half, 0.82f, -0.5f), new(Half * 2, 0, 0), new(0, 0.34f, 0.9f), scenery.Of(Festival.Wares), 2);
        scenery.Solids.Wall(new(-Half, 0.8f, 0.9f), new(Half * 2, 0, 0), new(0, 1.5f, 0), scenery.Of(Timber.Planks, new(1.1f)), 2);
        foreach (var x in new[] { -Half, Half }) scenery.Solids.Box(new(x, 0, -0.55f), new(0.1f, 2.15f, 0.1f), wood);
        scenery.Solids.Patch(6, 3, (u, v) => new Vector3((u * 2 - 1) * (Half + 0.25f), 2.05f + 0.75f * MathF.Sqrt(v), -1.05f + 2.1f * v), scenery.Of(awning), 3);
        scenery.Cards.Patch(6, 1, (u, v) => new Vector3((u * 2 - 1) * (Half + 0.25f), 1.74f + 0.31f * v, -1.06f), scenery.OfCard(Timber.Curtain, sway: _ => 0.15f), 3);
        foreach (var x in new[] { -1.05f, 1.05f }) scenery.Lantern(new(x, 1.5f, -1.15f), 0.9f, 0.75f);
        scenery.Spill(new(0, 0, -0.6f), -Vector3.UnitZ, 2.6f, 2.4f, 2.4f);
        scenery.Shine(new(0, 1.5f, -0.9f), 1.6f, glow: 0);
    });

    /// <summary>A large drum on its frame.</summary>
    public static void Drum(this Scenery scenery, Vector3 foot, float size = 1) => scenery.At(foot, 0, () =>
    {
        const float Radius = 1.05f, Depth = 0.75f;
        var (wood, skin) = (scenery.Of(Mountain.RedWood), scenery.Of(Festival.DrumSkin));
        scenery.Solids.Patch(16, 4, (u, v) => Round(u, Radius * (1 + 0.12f * MathF.Sin(v * MathF.PI)), Depth * (v * 2 - 1)), scenery.Of(Timber.Planks), 8);
        scenery.Solids.Patch(4, 4, (u, v) =>
        {
            // A square grid pressed into a disc, so that the picture stays straight.
            var (x, y) = (u * 2 - 1, v * 2 - 1);
            return new Vector3(x * MathF.Sqrt(1 - y * y / 2) * Radius, 1.75f + y * MathF.Sqrt(1 - x * x / 2) * Radius, -Depth - 0.02f);
        }, skin);
        foreach (var side in new[] { -1, 1 })
        {
            scenery.Solids.Box(new(side * 0.95f, 0, 0), new(0.22f, 1, 1.8f), wood, 2);
            scenery.Solids.Box(new(side * 1.28f, 0, -0.4f), new(0.16f, 2.4f, 0.16f), wood);
        }

        static Vector3 Round(float u, float radius, float z)
        {
            var (sin, cos) = MathF.SinCos(u * MathF.Tau);
            return new(-cos * radius, 1.75f + sin * radius, z);
        }
    }, size);

    /// <summary>An iron basket with fire in it.</summary>
    public static void FireBasket(this Scenery scenery, Vector3 foot, float power = 7)
    {
        var iron = scenery.Of(Timber.Beam, new(0.55f));
        for (var i = 0; i < 3; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 3 + 0.5f);
            scenery.Solids.Patch(3, 1, (u, v) => foot + new Vector3(sin * (0.5f - 0.42f * v) + (u - 0.5f) * 0.06f, v * 1.35f, cos * (0.5f - 0.42f * v)), iron);
        }

        scenery.Solids.Turned(8, foot + new Vector3(0, 1.2f, 0), 0.36f, iron, (0, 0.12f), (0.4f, 0.28f), (1, 0.36f));
        scenery.Flame(foot + new Vector3(0, 1.32f, 0), 0.46f);
        scenery.Flame(foot + new Vector3(0.12f, 1.3f, -0.1f), 0.3f);
        scenery.Shine(foot + new Vector3(0, 2.5f, -0.3f), power, glow: 0);
        scenery.Glow(foot + new Vector3(0, 1.9f, 0), 1.5f);
    }

    /// <summary>A straw man on a pole who has seen better days.</summary>
    public static void Dummy(this Scenery scenery, Vector3 foot, float turn) => scenery.At(foot, turn, () =>
    {
        var (straw, wood) = (scenery.Of(Festival.Straw), scenery.Of(Timber.Beam));
        scenery.Solids.Box(default, new(0.1f, 1.1f, 0.1f), wood);
        scenery.Solids.Turned(8, new(0, 0.45f, 0), 0.75f, straw, (0, 0.2f), (0.5f, 0.25f), (1, 0.19f));
        scenery.Solids.Turned(8, new(0, 1.2f, 0), 0.36f, straw, (0, 0.1f), (0.5f, 0.18f), (0.9f, 0.11f), (1, 0));
        scenery.Solids.Box(new(0, 0.98f, 0), new(1.15f, 0.12f, 0.12f), wood, 2);
    });

    public static void ArcheryTarget(this Scenery scenery, Vector3 foot, float size = 1) => scenery.At(foot, 0, () =>
    {
        scenery.Solids.Box(new(0, 0, 0.2f), new(0.12f, 1.9f, 0.12f), scenery.Of(Timber.Beam));
        scenery.Solids.Turned(10, new(0, 0.35f, 0.12f), 1.5f, scenery.Of(Festival.Straw), (0, 0.3f), (0.5f, 0.75f), (1, 0.3f));
        scenery.Cards.Wall(new(-0.62f, 0.48f, -0.7f), new(1.24f, 0, 0), new(0, 1.24f, 0), scenery.OfCard(Festival.Target));
    }, size);

    /// <summary>A wall of plaster with a small roof on it, from one point to another as seen from the field.</summary>
    public static void YardWall(this Scenery scenery, Vector3 from, Vector3 to)
    {
        const float Height = 2.3f;
        var way = to - from;
        var (pieces, back) = (Math.Max((int)(way.Length() / 2), 1), Vector3.Normalize(Vector3.Cross(way, Vector3.UnitY)));
        scenery.Solids.Wall(from, way, new(0, Height, 0), scenery.Of(Timber.Plaster), pieces);
        foreach (var side in new[] { -1, 1 })
        {
            var (start, run) = side < 0 ? (from, way) : (to, -way);
            scenery.Solids.Wall(start + back * (side * 0.5f) + new Vector3(0, Height - 0.05f, 0), run, back * (side * -0.5f) + new Vector3(0, 0.42f, 0), scenery.Of(Timber.Tiles), pieces);
        }
    }

    /// <summary>A hall that is open to the yard, with light inside.</summary>
    public static void Hall(this Scenery scenery, Vector3 foot, float width) => scenery.At(foot, 0, () =>
    {
        const float Depth = 5, Height = 2.5f;
        var (wood, half) = (scenery.Of(Timber.Beam), width / 2);
        scenery.Solids.Box(default, new(width + 1.6f, 0.4f, Depth + 1.6f), scenery.Of(Timber.Planks), (int)width);
        scenery.Solids.Wall(new(-half, 0.4f, 0), new(width, 0, 0), new(0, Height, 0), scenery.Of(Timber.Window), (int)(width / 1.7f));
        var posts = (int)(width / 2.2f);
        for (var i = 0; i <= posts; i++) scenery.Solids.Box(new(-half + width * i / posts, 0.4f, -Depth / 2), new(0.24f, Height, 0.24f), wood);
        scenery.Solids.Box(new(0, Height + 0.2f, -Depth / 2), new(width + 0.4f, 0.3f, 0.3f), wood, (int)width);
        scenery.Roof(new(0, Height + 0.5f, 0), new(half + 1.3f, Depth / 2 + 1.3f), new(half - 1.6f, 0.25f), 2.1f, 0.45f);
        for (var i = 0; i < 3; i++) scenery.Shine(new((i - 1) * width / 3, 1.6f, -1.3f), 2, glow: 0);
        scenery.Spill(new(0, 0, -Depth / 2 - 0.8f), -Vector3.UnitZ, width, 2.4f, 3);
        scenery.Glow(new(0, 1.4f, -0.6f), width * 0.36f, 0.3f);
    });
}
