using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Places;

/// <summary>All that grows.</summary>
static class Trees
{
    /// <summary>A trunk whose top nobody sees, with roots, boughs and what grows at its foot.</summary>
    public static void Giant(this Scenery scenery, float x, float z, float radius = 0.75f)
    {
        const float Height = 17;

        var (foot, random) = (scenery.Land.At(x, z), new Random((int)(x * 31 + z * 17)));
        scenery.Solids.Patch(12, 8, (u, v) =>
        {
            var (y, angle) = (Height * MathF.Pow(v, 1.7f), u * MathF.Tau);
            var roots = 1 + MathF.Exp(-y / (1.1f * radius)) * (0.7f + 0.45f * MathF.Sin(5 * angle + x));
            var reach = radius * (1 - 0.3f * v - 0.66f * MathF.Pow(v, 5)) * roots;
            return foot + new Vector3(-MathF.Cos(angle) * reach, y - 0.05f, -MathF.Sin(angle) * reach);
        }, scenery.Of(Woods.Bark), 3, 4);
        for (var i = 0; i < 6; i++)
        {
            var angle = i * 2.4f + x;
            var (reach, height) = (3.4f - i * 0.25f, 5.6f + i * 1.4f);
            var way = new Vector3(MathF.Cos(angle), -0.12f, MathF.Sin(angle) * 0.7f) * reach;
            var start = foot + new Vector3(0, height, 0);
            scenery.Cards.Wall(start - new Vector3(0, 1.5f, 0), way, new(0, 1.7f, 0), scenery.OfCard(Woods.Bough, sway: place => Math.Max(Vector3.Distance(place, start) - 1, 0) * 0.15f));
        }

        for (var i = 0; i < 3; i++)
            scenery.Bush(x + (random.NextSingle() * 2 - 1) * radius * 2.6f, z - radius * (0.7f + random.NextSingle()), 0.8f + random.NextSingle() * 0.5f);
    }

    public static void Fir(this Scenery scenery, float x, float z, float height, Surface? surface = null)
    {
        var foot = scenery.Land.At(x, z) - new Vector3(0, 0.25f, 0);
        var right = Vector3.Normalize(new(z + 6, 0, -x)) * height * 0.24f;
        scenery.Cards.Patch(1, 2, (u, v) => foot + right * (u * 2 - 1) + new Vector3(0, height * v, 0), scenery.OfCard(surface ?? Woods.Fir, sway: place => (place.Y - foot.Y) * 0.04f));
    }

    /// <summary>A row of firs round the field; none stands before the landmark, the moon or the wide camera.</summary>
    /// <param name="gap">How much of the middle stays free: metres to each side for each metre from the camera.</param>
    public static void FirRing(this Scenery scenery, float distance, int count, float height, float gap, Surface? surface = null)
    {
        var random = new Random(count);
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos((i + random.NextSingle() * 0.7f) / count * MathF.Tau);
            var (x, z) = (sin * distance, cos * distance + (cos < 0 ? -10 : 2));
            if (z > 0 && MathF.Abs(x) < gap * (z + 17)) continue;

            var size = height * (0.75f + 0.5f * random.NextSingle());
            // The camera flies to the next field at z = -17: a tree right before it would fill the picture.
            if (z is < -18 or > 0) scenery.Fir(x, z, size, surface);
        }
    }

    /// <summary>
    /// Snowy firs on both sides of the field, out of its own views. On the way to the next one the camera flies past them: a rock there
    /// would fill the picture.
    /// </summary>
    public static void FirsBeside(this Scenery scenery)
    {
        foreach (var side in new[] { -1, 1 })
            foreach (var (x, z, height) in new[] { (18.6f, 12f, 6.6f), (22.4f, 10.4f, 7.4f), (26.6f, 12.6f, 6.8f) })
                scenery.Fir(side * x, z, height, Woods.SnowyFir);
    }

    public static void Bush(this Scenery scenery, float x, float z, float size = 1) => scenery.Tuft(Woods.Bush, x, z, 1.1f * size, 0.85f * size);

    public static void Grass(this Scenery scenery, float x, float z, float size = 1) => scenery.Tuft(Woods.Grass, x, z, 0.85f * size, 0.5f * size);

    /// <summary>A tuft of red spider lilies.</summary>
    public static void Lilies(this Scenery scenery, float x, float z) => scenery.Tuft(Woods.Lilies, x, z, 0.8f, 0.72f);

    /// <summary>They glow where much light has been.</summary>
    public static void Mushrooms(this Scenery scenery, float x, float z, float size) => scenery.Tuft(Woods.Mushrooms, x, z, 0.5f * size, 0.8f * size);

    static void Tuft(this Scenery scenery, Surface surface, float x, float z, float half, float height)
    {
        var foot = scenery.Land.At(x, z) - new Vector3(0, 0.06f, 0);
        scenery.Cards.Wall(foot - new Vector3(half, 0, 0), new(half * 2, 0, 0), new(0, height, 0), scenery.OfCard(surface, sway: place => (place.Y - foot.Y) * 0.2f));
    }
}
