namespace Tomoshibi.Engine;

/// <summary>The place from which sounds in the world are heard: usually the camera. The last one shown counts.</summary>
public sealed class AudioListener : Component
{
    public static AudioListener? Current { get; private set; }

    protected override void OnShown() => Current = this;

    // Its scene hangs on it: a battle would stay in the memory until the next one.
    protected override void OnHidden()
    {
        if (Current == this) Current = null;
    }
}
