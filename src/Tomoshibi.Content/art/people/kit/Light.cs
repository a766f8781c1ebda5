using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>How the layers of a picture catch the light at their edges, and the shadow that they throw on each other.</summary>
sealed record Light(SKColor Color, SKColor Shadow, params Light.Rim[] Rims)
{
    /// <summary>In a skill's band: hard light in the person's own colour.</summary>
    public static Light Battle(SKColor color) =>
        new(color, new(0x14, 0x0c, 0x34, 150), new(-20, 12, 0.4f, 0, 9), new(-7, 5, 0.95f, 0), new(-3, 2, 0.9f, 0.75f));

    /// <summary>At rest: the warm light of a lantern at the upper right.</summary>
    public static Light Calm(SKColor color) =>
        new(color, new(0x1c, 0x10, 0x38, 150), new(-16, 9, 0.26f, 0.3f, 8), new(-4.5f, 3.2f, 0.85f, 0.3f));

    /// <summary>The part of a layer that the same layer, moved, doesn't cover.</summary>
    /// <param name="White">How much paler than the light it is.</param>
    public readonly record struct Rim(float X, float Y, float Strength, float White, float Blur = 0);
}
