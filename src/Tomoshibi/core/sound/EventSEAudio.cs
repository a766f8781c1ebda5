/*
 * Binds the shared play logic to effect clips and logs a missing clip component.
 */
namespace Tomoshibi;

/// <summary>Lets its object make a sound effect.</summary>
public sealed class EventSEAudio : EventAudio<SEAudioClip, SECaster>
{
    /// <summary>
    /// If false, OnFrame would disable this once idle, and later showings would be silent.
    /// </summary>
    private protected override bool WaitsForShowing => useEnableSound;

    public void RequestPlaySE() => RequestPlay();

    protected override void OnCreated()
    {
        if (Node.Get<SEAudioClip>() is null) Log.Error($"SEAudioClip : Not Found ({Name})");
        base.OnCreated();
    }
}
