namespace Tomoshibi.Engine;

/// <summary>The place from which sounds in the world are heard: usually the camera. The last one shown counts.</summary>
public sealed class AudioListener : Component
{
    public static AudioListener? Current { get; private set; }

    protected override void OnShown() => Current = this;

    // Otherwise the whole scene of a hidden listener would stay in memory until the next one is shown.
    protected override void OnHidden()
    {
        if (Current == this) Current = null;
    }
}
