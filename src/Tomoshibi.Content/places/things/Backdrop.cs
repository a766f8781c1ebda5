using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Places;

/// <summary>What closes a place off all round.</summary>
static class Backdrop
{
    /// <summary>A painted ring round the field. Behind the wide camera it runs further off.</summary>
    /// <param name="foot">Its height above the ground.</param>
    /// <param name="times">How often the picture lies on it.</param>
    public static void Round(this Scenery scenery, Look look, float distance, float foot, float height, int times) =>
        Round(scenery.Cards, look, distance, foot, height, times);

    /// <summary>The same where only the water shows it.</summary>
    public static void RoundInWater(this Scenery scenery, Look look, float distance, float foot, float height, int times) =>
        Round(scenery.Dreams, look, distance, foot, height, times);

    static void Round(Sculpture cards, Look look, float distance, float foot, float height, int times) =>
        cards.Patch(times * 4, 1, (u, v) =>
        {
            // From the back over the left side, the front and the right side, as one sees it from within.
            var (sin, cos) = MathF.SinCos((u - 0.5f) * MathF.Tau);
            return new Vector3(sin * distance, foot + v * height, cos * distance + Math.Min(cos, 0) * 12);
        }, look, times);
}
