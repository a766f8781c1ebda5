using SkiaSharp;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Places;

/// <summary>The air of a place: the light that falls from above, the fog, and the sky behind it.</summary>
/// <param name="Sky">Light from above.</param>
/// <param name="Ground">Light that the ground gives back.</param>
/// <param name="Moon">The moon's light.</param>
/// <param name="MoonFrom">Where it comes from.</param>
/// <param name="Fog">Before the horizon.</param>
/// <param name="HighFog">Against the sky.</param>
/// <param name="Heavens">The sky's colours from the top down to the horizon.</param>
sealed record Night(Vector3 Sky, Vector3 Ground, Vector3 Moon, Vector3 MoonFrom, uint Fog, uint HighFog, uint[] Heavens)
{
    public float FogStart { get; init; } = 22;

    public float FogDensity { get; init; } = 0.026f;

    public float FogHeight { get; init; } = 16;

    public float FogClearness { get; init; } = 0.07f;

    /// <summary>How thick the clouds are.</summary>
    public float Clouds { get; init; } = 0.35f;

    /// <summary>What people take on of the light around them.</summary>
    public Vector3 OnPeople { get; init; } = new(0.42f, 0.38f, 0.42f);

    public static SKColor Rgb(uint hex) => new(0xff000000 | hex);

    public RenderSettingsInitializer Settings() => new()
    {
        fog = true,
        fogColor = ToColor(Fog),
        fogHighColor = ToColor(HighFog),
        fogDensity = FogDensity,
        fogStartDistance = FogStart,
        fogHeight = FogHeight,
        fogClearness = FogClearness,
        ambientLight = new(OnPeople.X, OnPeople.Y, OnPeople.Z),
        skybox = new(MapShaders.Sky) { MainTexture = SkyPainting.Paint(this) },
    };

    static Color ToColor(uint hex) => Color.FromHex($"#{hex:x6}");
}
