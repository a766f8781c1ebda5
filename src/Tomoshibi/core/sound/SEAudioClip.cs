namespace Tomoshibi;

/// <summary>A sound effect at hand.</summary>
public sealed class SEAudioClip : HeldAudioClip
{
    protected override string AssetName => ResourceNames.SE(m_ClipName);

    public override void Play() => SoundManager.PlaySE2D(Audio);

    public override void Play(AudioSource source) => SoundManager.PlaySE(source, Audio);

    /// <summary>Ends all effects that play from everywhere, not only this one.</summary>
    public void Stop() => SoundManager.StopSE();
}
