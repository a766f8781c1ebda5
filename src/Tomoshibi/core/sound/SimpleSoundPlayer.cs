namespace Tomoshibi;

/// <summary>
/// Plays one effect or voice at a time by file name, and tells when it has ended. Stopping it silences the shared source
/// of its kind, so a new voice cuts any other.
/// </summary>
public sealed class SimpleSoundPlayer : Component
{
    public enum SoundStatus
    {
        None,
        Loading,
        Playing,
        PlayEnd,
    }

    public enum SoundType
    {
        None,
        SE,
        Voice,
    }

    public delegate void OnFinish();

    /// <summary>Cut the previous sound before playing a new one.</summary>
    public bool m_IsStopOnPlay = true;

    /// <summary>Of its sounds, under the player's own volume.</summary>
    public float Volume = 1;

    public bool _IsOnDestoryStop;
    public bool _IsOnDisableStop;

    SoundStatus m_SoundStatus;
    SoundType m_Type;
    readonly List<AudioDataRef> m_AudioDataRefs = []; // several when sounds may overlap
    OnFinish? m_OnFinish;

    public static AudioSource? GetAudioSource(SoundType type) => type switch
    {
        SoundType.SE => SoundManager.GetInstance()?.m_SE2DAudioSource,
        SoundType.Voice => SoundManager.GetInstance()?.m_Voice2DAudioSource,
        _ => null,
    };

    /// <param name="onFinish">Called once, when the sound ends or is stopped.</param>
    public void Play(string filename, SoundType type, OnFinish? onFinish)
    {
        if (m_IsStopOnPlay)
        {
            Stop();
            // The finish callback may have begun another sound.
            Silence();
        }

        Log.Info($"再生ファイル名: {filename}");
        (m_Type, m_OnFinish, m_SoundStatus) = (type, onFinish, SoundStatus.Loading);
        if (type == SoundType.SE) SoundManager.LoadAudioData(ResourceNames.SE(filename), OnLoaded);
        if (type == SoundType.Voice) SoundManager.LoadAudioData(ResourceNames.Voice(filename), OnLoaded);
    }

    public void Stop()
    {
        // Taken out first: the callback may play the next sound on this player.
        var onFinish = m_OnFinish;
        m_OnFinish = null;
        Silence();
        onFinish?.Invoke();
    }

    protected override void OnFrame()
    {
        if (m_SoundStatus == SoundStatus.PlayEnd) m_SoundStatus = SoundStatus.None;
        if (m_SoundStatus != SoundStatus.Playing || GetAudioSource(m_Type) is { IsPlaying: true }) return;

        Stop();
        if (m_SoundStatus == SoundStatus.None) m_SoundStatus = SoundStatus.PlayEnd;
    }

    protected override void OnHidden()
    {
        if (_IsOnDisableStop) Stop();
    }

    protected override void OnDestroyed()
    {
        if (_IsOnDestoryStop) Stop();
    }

    void Silence()
    {
        if (m_SoundStatus != SoundStatus.None) SoundManager.DelegateUnlink(OnLoaded);
        if (GetAudioSource(m_Type) is { IsPlaying: true } source) source.Stop();

        m_SoundStatus = SoundStatus.None;
        foreach (var audio in m_AudioDataRefs) audio.Dispose();
        m_AudioDataRefs.Clear();
    }

    void OnLoaded(AudioDataRef? audio)
    {
        if (audio is not null) m_AudioDataRefs.Add(audio);
        if (m_Type == SoundType.Voice)
        {
            // Others may have been asked to speak while this one was loading.
            if (m_IsStopOnPlay) GetAudioSource(m_Type)?.Stop();
            SoundManager.PlayVoice2D(audio, Volume);
        }
        else
        {
            SoundManager.PlaySE2D(audio, Volume);
        }

        m_SoundStatus = SoundStatus.Playing;
    }
}
