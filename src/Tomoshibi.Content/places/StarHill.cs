/*
 * Describes a place with a single field on a bare hill. The constructor hands Place one Field
 * whose delegate is the static Build below, so Place.Build can take at most one middle here.
 * Surround isn't overridden: Build itself sets the props, the ring of hills and the light over the
 * middle.
 */
using Tomoshibi.Content.Models;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Places;

/// <summary>"Somebody keeps watch where the star came down." A bare hill above the fog, with more sky than ground.</summary>
sealed class StarHill() : Place(new Field(Approach.Side, Build))
{
    protected override Night Night { get; } = new(
        new(0.07f, 0.11f, 0.27f), new(0.04f, 0.05f, 0.11f), new(0.18f, 0.28f, 0.54f), Vector3.Normalize(new(-0.4f, 0.7f, 0.3f)),
        0x4460a8, 0x2c3c80, [0x060a20, 0x0c1638, 0x16285c, 0x28448c, 0x4870b4])
    {
        FogStart = 16,
        FogDensity = 0.03f,
        FogHeight = 9,
        Clouds = 0.15f,
    };

    protected override Land Land { get; } = new(Paving.Earth, 5, static (x, z) =>
    {
        // The path winds 0.4 either way about z = 0: Smooth gives 1 within 1.4 of its line and 0
        // beyond 3.2. With noise added the sum may leave the range of 0 to 1, hence the clamp.
        var path = Spline.Smooth(3.2f, 1.4f, MathF.Abs(z - 0.4f * MathF.Sin(x * 0.3f))) * 0.8f + 0.3f * Noise.Rough(x * 0.3f, z * 0.3f);
        return new(Vector3.Lerp(new(0.42f, 0.56f, 0.52f), new(0.84f, 0.72f, 0.62f), Math.Clamp(path, 0, 1)), 1);
    })
    {
        // The ground falls away on all sides.
        Height = static (x, z) => -Land.Rise(MathF.Abs(z) - 9) * 2.2f,
    };

    protected override (int Count, float Size, Color Color, Vector3 Way) Drift => (70, 0.04f, new(0.62f, 0.82f, 1, 0.45f), new(0.06f, 0.18f, 0));

    static void Build(Scenery hill)
    {
        hill.Tent(new(5.6f, 0, 8), 0.7f);
        hill.Campfire(new(1.8f, 0, 6));
        hill.Signpost(new(-3.4f, 0, 5.2f));
        hill.SacredTree(new(-9.5f, 0, 9.5f), 0.8f);
        foreach (var x in new[] { -14.5f, -6.2f, 9.6f, 15.5f }) hill.StoneLantern(new(x, 0, 4.2f), 1.2f);
        // Sines instead of random numbers make the row uneven but the same on each build: x from
        // -17 to 18, z between 2.1 and 4.3.
        for (var i = 0; i < 26; i++) hill.Grass(-17 + i * 1.4f, 3.2f + 1.1f * MathF.Sin(i * 2.1f), 0.9f);
        for (var i = 0; i < 9; i++) hill.Grass(-16 + i * 4, -2.6f - 0.5f * MathF.Sin(i * 1.7f), 0.7f);
        hill.Round(hill.OfCard(Distance.Hills), 46, -4, 10, 8);
        hill.Shine(new(0, 3.6f, 0.5f), 2.6f, glow: 0, size: 1.6f);
    }
}
