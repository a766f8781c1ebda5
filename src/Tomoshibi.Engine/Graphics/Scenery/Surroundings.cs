namespace Tomoshibi.Engine;

/// <summary>What the place as a whole does to everything that is drawn in it.</summary>
public static class Surroundings
{
    static readonly Fog s_noFog = new(false, Color.White, FogMode.ExponentialSquared, 0.01f, 0, 300);

    static Fog s_fog;
    static Color s_ambient;

    static Surroundings() => Reset();

    public static Fog Fog
    {
        get => s_fog;
        set
        {
            s_fog = value;
            var high = value.HighColor ?? value.Color;
            ShaderGlobals.SetColor("_FogColor", value.Color.WithAlpha(value.Enabled ? 1 - value.Clearness : 0));
            ShaderGlobals.SetColor("_FogHighColor", high.WithAlpha(value.Height));
            ShaderGlobals.SetVector("_FogShape", new((float)value.Mode, value.Density, value.Start, value.End));
        }
    }

    /// <summary>The light that comes from everywhere. What alpha means is up to the shaders.</summary>
    public static Color Ambient
    {
        get => s_ambient;
        set
        {
            s_ambient = value;
            ShaderGlobals.SetColor("_Ambient", value);
        }
    }

    /// <summary>Drawn behind everything; none leaves the camera's background.</summary>
    public static Material? Sky { get; set; }

    public static Lightmap[] Lightmaps { get; set; } = [];

    /// <summary>Nowhere: no air, no sky, white light.</summary>
    public static void Reset() => (Fog, Ambient, Sky, Lightmaps) = (s_noFog, Color.White, null, []);
}
