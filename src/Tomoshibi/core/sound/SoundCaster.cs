namespace Tomoshibi;

/// <summary>Plays a held clip once, from its place or from everywhere, and removes itself when it has ended.</summary>
public abstract class SoundCaster<TClip> : Component where TClip : HeldAudioClip
{
    const float RestSeconds = 0.5f;
    const float FullVolumeDistance = 10;
    const float SilentDistance = 100;

    AudioSource? m_AudioSource;
    float m_Time = float.PositiveInfinity;

    /// <param name="threeD">From the caster's place in the world.</param>
    public void Init(bool threeD, TClip clip)
    {
        m_Time = clip.GetLength() + RestSeconds;
        if (threeD)
        {
            m_AudioSource ??= Node.Get<AudioSource>() ?? Node.Add<AudioSource>();
            (m_AudioSource.IsPositional, m_AudioSource.MinDistance, m_AudioSource.MaxDistance) = (true, FullVolumeDistance, SilentDistance);
        }

        if (m_AudioSource is null) clip.Play();
        else clip.Play(m_AudioSource);
        Node.Persistent = true;
    }

    protected override void OnFrame()
    {
        m_Time -= GameTime.unscaledDeltaTime;
        if (m_Time < 0) Node.Destroy();
    }
}

public sealed class SECaster : SoundCaster<SEAudioClip>;

public sealed class VoiceCaster : SoundCaster<VoiceAudioClip>;
