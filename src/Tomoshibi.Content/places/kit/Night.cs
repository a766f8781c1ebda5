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
    public Vector3 OnPeople { get; init; } = new(0.56f, 0.50f, 0.54f);

    /// <summary>How brightly lanterns light the edges of people and beasts: in the dark, one knows them by that.</summary>
    public float Rim { get; init; } = 1;

    public Vector3 LowSky => new Vector3(Heavens[^1] >> 16, Heavens[^1] >> 8 & 0xff, Heavens[^1] & 0xff) / 255;

    /// <summary>The same place when, for once, something of the morning reaches it.</summary>
    public Night ToDawn() => this with
    {
        Sky = new(0.30f, 0.21f, 0.27f),
        Ground = new(0.15f, 0.09f, 0.10f),
        Moon = new(0.80f, 0.44f, 0.28f),
        Fog = 0xd8a090,
        HighFog = 0xa87898,
        Heavens = [0x344478, 0x685c94, 0xa87494, 0xe09484, 0xfccc98],
        Clouds = 0.6f,
    };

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
        rimLight = Rim,
        skybox = new(MapShaders.Sky) { MainTexture = SkyPainting.Paint(this) },
    };

    static Color ToColor(uint hex) => Color.FromHex($"#{hex:x6}");
}
