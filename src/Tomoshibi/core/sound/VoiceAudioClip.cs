/*
 * Names the voice asset and plays it through SoundManager.
 */
namespace Tomoshibi;

/// <summary>A voice line at hand.</summary>
public sealed class VoiceAudioClip : HeldAudioClip
{
    protected override string AssetName => ResourceNames.Voice(m_ClipName);

    /// <summary>
    /// Once it starts, SoundManager also saves it as heard.
    /// </summary>
    public override void Play() => SoundManager.PlayVoice2D(Audio);

    public override void Play(AudioSource source) => SoundManager.PlayVoice(source, Audio);
}
