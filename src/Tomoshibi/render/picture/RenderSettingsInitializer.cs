namespace Tomoshibi;

/// <summary>In the scenes of places: the air, the light from everywhere, and the sky.</summary>
public sealed class RenderSettingsInitializer : Component
{
    public bool fog;
    public FogMode fogMode = FogMode.Exponential;
    public Color fogColor = Color.White;
    public float fogDensity;
    public float fogStartDistance;
    public float fogEndDistance;
    public Color ambientLight = Color.White;

    /// <summary>How brightly lanterns light the edges of figures.</summary>
    public float rimLight = 1;

    public Material? skybox;

    // The fog's colour against the sky, the height in which it thins out, and how much can be seen through it (see Fog).
    public Color? fogHighColor;
    public float fogHeight;
    public float fogClearness;

    public void ReInit()
    {
        Surroundings.Fog = new(fog, fogColor, fogMode, fogDensity, fogStartDistance, fogEndDistance)
        {
            HighColor = fogHighColor,
            Height = fogHeight,
            Clearness = fogClearness,
        };
        Surroundings.Ambient = ambientLight.WithAlpha(rimLight);
        Surroundings.Sky = skybox;
    }

    protected override void OnStarted() => ReInit();
}
