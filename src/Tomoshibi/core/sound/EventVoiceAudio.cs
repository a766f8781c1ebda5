namespace Tomoshibi;

/// <summary>Lets its object speak. Once it has fallen silent, being shown again doesn't make it speak: a request does.</summary>
public sealed class EventVoiceAudio : EventAudio<VoiceAudioClip, VoiceCaster>
{
    public void RequestPlayVoice() => RequestPlay();
}
