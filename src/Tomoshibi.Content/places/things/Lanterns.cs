using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Places;

/// <summary>Lights that people have hung up.</summary>
static class Lanterns
{
    public static void Lantern(this Scenery scenery, Vector3 middle, float power = 0.8f, float size = 1)
    {
        // Cuts at even heights show the whole paper: glowing in the middle, darker to its lids.
        scenery.Solids.Turned(7, middle - new Vector3(0, 0.27f * size, 0), 0.54f * size, scenery.Of(Timber.Lantern, sway: _ => 0.3f),
            (0, 0.12f * size), (0.25f, 0.225f * size), (0.5f, 0.245f * size), (0.75f, 0.225f * size), (1, 0.12f * size));
        scenery.Shine(middle, power, 0.62f * size);
    }

    /// <summary>A rope that sags between two points, with lanterns on it.</summary>
    public static void LanternRope(this Scenery scenery, Vector3 from, Vector3 to, int count, float sag = 0.9f)
    {
        scenery.Solids.Patch(3, 8, (u, v) =>
        {
            var (sin, cos) = MathF.SinCos(u * MathF.Tau);
            return Along(v) + new Vector3(0, sin, cos) * 0.018f;
        }, scenery.Of(Timber.Beam, new(0.5f)));
        for (var i = 0; i < count; i++) scenery.Lantern(Along((i + 0.5f) / count) - new Vector3(0, 0.34f, 0), 0.7f);

        Vector3 Along(float t) => Vector3.Lerp(from, to, t) - new Vector3(0, sag * 4 * t * (1 - t), 0);
    }

    /// <summary>A pole with two lanterns and a banner.</summary>
    public static void BannerPole(this Scenery scenery, Vector3 foot, float height = 5, float side = 1)
    {
        scenery.Banner(foot, height, side, Timber.Banner);
        scenery.Lantern(foot + new Vector3(-0.32f, 2.1f, 0), 2.4f);
        scenery.Lantern(foot + new Vector3(0.32f, 2.1f, 0), 2.4f);
    }

    public static void Banner(this Scenery scenery, Vector3 foot, float height, float side, Surface cloth)
    {
        scenery.Solids.Turned(6, foot, height, scenery.Of(Timber.Beam, new(1.2f)), (0, 0.07f), (1, 0.045f));
        var top = height - 0.4f;
        scenery.Cards.Patch(1, 4, (u, v) => foot + new Vector3(side * 0.1f + side * u * 0.7f, top - 2.1f * (1 - v), -0.03f),
            scenery.OfCard(cloth, sway: place => Math.Max(foot.Y + top - place.Y, 0) * 0.25f));
    }
}
