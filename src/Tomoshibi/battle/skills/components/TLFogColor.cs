namespace Tomoshibi;

/// <summary>Gives the scene another fog. Afterwards it is that from before the skill.</summary>
public sealed class TLFogColor : Component, ITLEffect
{
    public bool fog;
    public Color fogColor = Color.White;
    public FogMode fogMode = FogMode.ExponentialSquared;
    public float fogDensity;
    public float fogStartDistance;
    public float fogEndDistance;

    public void ProcessFrame(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu) =>
        Change(fog, fogColor, fogMode, fogDensity, fogStartDistance, fogEndDistance);

    public void OnBehaviourPause(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu) =>
        Change(tbulu.fog, tbulu.fogColor, tbulu.fogMode, tbulu.fogDensity, tbulu.fogStartDistance, tbulu.fogEndDistance);

    // Keeps the fog's other settings, such as HighColor, as the place has them.
    static void Change(bool enabled, Color color, FogMode mode, float density, float start, float end) => Surroundings.Fog =
        Surroundings.Fog with { Enabled = enabled, Color = color, Mode = mode, Density = density, Start = start, End = end };
}
