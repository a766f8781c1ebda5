namespace Tomoshibi.Engine;

/// <summary>The place from which sounds in the world are heard: usually the camera. The last one shown counts.</summary>
public sealed class AudioListener : Component
{
    static AudioListener? s_current;

    public static AudioListener? Current => s_current is { IsShown: true } ? s_current : null;

    protected override void OnShown() => s_current = this;
}
