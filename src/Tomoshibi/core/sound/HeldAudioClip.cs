namespace Tomoshibi;

/// <summary>Holds one named clip, loaded ahead, that can be played at once.</summary>
public abstract class HeldAudioClip : Component
{
    public string m_ClipName = "";

    /// <summary>A load was asked for; it is not repeated when it fails.</summary>
    public bool Loading { get; private set; }

    /// <summary>The load has answered, with a clip or without.</summary>
    public bool Loaded { get; private set; }

    protected AudioDataRef? Audio { get; private set; }

    protected abstract string AssetName { get; }

    public void PreLoad()
    {
        if (Loading || m_ClipName.Length == 0) return;

        Loading = true;
        SoundManager.LoadAudioData(AssetName, OnLoaded);
    }

    /// <summary>Seconds; 0 without a clip.</summary>
    public float GetLength() => Audio?.Data?.Length ?? 0;

    /// <summary>Plays it equally from everywhere.</summary>
    public abstract void Play();

    public abstract void Play(AudioSource source);

    /// <summary>Lets the clip go; it can be loaded again.</summary>
    public void Clear()
    {
        SoundManager.DelegateUnlink(OnLoaded);
        Audio?.Dispose();
        Audio = null;
        Loading = Loaded = false;
    }

    protected override void OnCreated() => PreLoad();

    protected override void OnDestroyed() => Clear();

    void OnLoaded(AudioDataRef? audio)
    {
        Audio = audio;
        Loaded = true;
    }
}
