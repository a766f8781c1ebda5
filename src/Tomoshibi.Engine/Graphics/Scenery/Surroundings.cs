namespace Tomoshibi.Engine;

/// <summary>What the place as a whole does to everything that is drawn in it.</summary>
public static class Surroundings
{
    static readonly Fog s_noFog = new(false, Color.White, FogMode.ExponentialSquared, 0.01f, 0, 300);

    public static Fog Fog { get; set; } = s_noFog;

    /// <summary>The light that comes from everywhere.</summary>
    public static Color Ambient { get; set; } = Color.White;

    /// <summary>Drawn behind everything; none leaves the camera's background.</summary>
    public static Material? Sky { get; set; }

    public static Lightmap[] Lightmaps { get; set; } = [];

    internal static void Reset() => (Fog, Ambient, Sky, Lightmaps) = (s_noFog, Color.White, null, []);
}
