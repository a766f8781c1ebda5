namespace Tomoshibi;

/// <summary>
/// The one sound service: music that fades out before it changes, and effects and voices that play over one another.
/// It is placed in the start-up scenes. Without it nothing is heard and nothing fails.
/// </summary>
public sealed class SoundManager : Component
{
    const int None = -1;
    const float LongestFadeStep = 0.1f;

    // The same clip is not started again within a thirtieth of a second: it would only be louder.
    const double PlayLockSeconds = 1 / 30.0;

    const string PlayedVoiceKey = "voicelist:";

    static SoundManager? m_Instance;

    public bool MuteBGM;
    public bool MuteSE;
    public bool MuteVoice;

    // 0 to 1. Some dialogs turn the music down for a while.
    public float BGMVolume = 1;
    public float SEVolume = 1;
    public float VoiceVolume = 1;

    public AudioSource m_BGMAudioSource = null!;
    public AudioSource m_SE2DAudioSource = null!;
    public AudioSource m_Voice2DAudioSource = null!;

    readonly AssetCache<AudioClip> m_AudioCache = new(asset => asset as AudioClip);
    readonly Dictionary<int, double> m_PlayLock = [];
    int m_CurrentBGM = None;
    int m_NextBGM = None; // being loaded
    int m_LoadBGM = None; // waits for the fade-out
    float m_BGMTrackLevel;

    /// <summary>Number of the music that plays, -1 for none yet.</summary>
    public int CurrentBGM => m_CurrentBGM;

    public static SoundManager? GetInstance() => m_Instance.OrNull();

    /// <summary>The manager with its sources, for the start-up scenes.</summary>
    public static Node Build()
    {
        var (music, effects, voices) = (new AudioSource { Loop = true }, new AudioSource(), new AudioSource());
        var manager = new SoundManager { m_BGMAudioSource = music, m_SE2DAudioSource = effects, m_Voice2DAudioSource = voices };
        return new Node(nameof(SoundManager)) { Components = { music, effects, voices, manager } };
    }

    /// <summary>Changes the music; 0 ends it. What already plays goes on.</summary>
    public static void PlayBGM(int id)
    {
        if (GetInstance() is not { } sound || id < 0) return;

        var plays = id == sound.m_CurrentBGM && sound.m_LoadBGM == None && sound.m_NextBGM == None;
        if (!plays) sound.m_LoadBGM = id;
    }

    /// <summary>Asks for an effect or a voice, as <see cref="AssetCache{T}.Load"/> does.</summary>
    public static bool LoadAudioData(string name, Action<AudioDataRef?> onLoad) => GetInstance()?.m_AudioCache.Load(name, onLoad) ?? false;

    /// <summary>Takes back the requests of <paramref name="onLoad"/> that are still loading.</summary>
    public static void DelegateUnlink(Action<AudioDataRef?> onLoad) => GetInstance()?.m_AudioCache.Unlink(onLoad);

    public static void PlaySE2D(AudioDataRef? audio, float volume = 1) => PlaySE(GetInstance()?.m_SE2DAudioSource, audio, volume);

    public static void PlayVoice2D(AudioDataRef? audio, float volume = 1) => PlayVoice(GetInstance()?.m_Voice2DAudioSource, audio, volume);

    /// <param name="volume">Of this sound, under the player's own volume.</param>
    public static void PlaySE(AudioSource? source, AudioDataRef? audio, float volume = 1)
    {
        if (GetInstance() is { } sound) sound.Start(source, audio?.Data, sound.MuteSE ? 0 : sound.SEVolume, volume);
    }

    /// <inheritdoc cref="PlaySE"/>
    public static void PlayVoice(AudioSource? source, AudioDataRef? audio, float volume = 1)
    {
        if (GetInstance() is not { } sound) return;
        if (!sound.Start(source, audio?.Data, sound.MuteVoice ? 0 : sound.VoiceVolume, volume)) return;

        // The unit's voice list opens some lines once others have been heard.
        var name = audio!.Data!.Name;
        if (HasPlayedVoice(name)) return;

        PPlayerPrefs.SetString(PlayedVoiceKey + name, "1");
        PPlayerPrefs.Save();
    }

    /// <summary>The voice has been heard on this device, wherever in the game.</summary>
    public static bool HasPlayedVoice(string filename) => PPlayerPrefs.GetString(PlayedVoiceKey + filename, "").Length > 0;

    /// <summary>Ends every effect on the shared source.</summary>
    public static void StopSE() => GetInstance()?.m_SE2DAudioSource.Stop();

    public static void DestroyManager()
    {
        if (GetInstance() is not { } sound) return;

        sound.m_BGMAudioSource.Stop();
        sound.m_SE2DAudioSource.Stop();
        sound.m_Voice2DAudioSource.Stop();
        sound.Node.Destroy();
    }

    protected override void OnCreated()
    {
        if (!Util.RegisterSingleton(this, ref m_Instance)) return;

        // The way back to the title destroys the manager, but the player's volumes stay.
        if (GameOptionManager.GetInstance() is not null) GameOptionManager.GetGameOption().ApplyTo(this);
    }

    protected override void OnFrame()
    {
        m_AudioCache.DropUnused();
        UpdateBGM();
        // A change of the volume is heard at once, also in sounds that already play.
        m_SE2DAudioSource.Volume = MuteSE ? 0 : SEVolume;
        m_Voice2DAudioSource.Volume = MuteVoice ? 0 : VoiceVolume;
        ScreenCenter.FlashCounter();
    }

    protected override void OnSceneLoaded(Scene scene)
    {
        foreach (var clip in Node.FindComponents<SEAudioClip>(includeInactive: true))
            if (!clip.Node.TryGet<PreloadAudioCache>(out _)) PreloadAudioCache.Preload(clip);
    }

    bool Start(AudioSource? source, AudioClip? clip, float players, float volume)
    {
        if (!source.Alive() || !clip.Alive()) return false;
        if (m_PlayLock.TryGetValue(clip.InstanceId, out var last) && Time.RealNow - last < PlayLockSeconds) return false;

        m_PlayLock[clip.InstanceId] = Time.RealNow;
        source.Volume = players;
        source.PlayOneShot(clip, volume);
        return true;
    }

    void UpdateBGM()
    {
        var step = Math.Min(Time.UnscaledDelta, LongestFadeStep);
        if (m_LoadBGM != None || m_NextBGM != None || m_CurrentBGM == None)
        {
            m_BGMTrackLevel = Math.Max(0, m_BGMTrackLevel - step);
            if (m_BGMTrackLevel == 0) ChangeBGM();
        }
        else if (m_BGMAudioSource.Clip is not null)
        {
            m_BGMTrackLevel = Math.Min(1, m_BGMTrackLevel + step);
            if (!m_BGMAudioSource.IsPlaying)
            {
                m_BGMAudioSource.Loop = true;
                m_BGMAudioSource.Play();
                m_BGMTrackLevel = 1;
            }
        }
        m_BGMAudioSource.Volume = MuteBGM ? 0 : m_BGMTrackLevel * m_BGMTrackLevel * BGMVolume;
    }

    void ChangeBGM()
    {
        if (m_CurrentBGM != None)
        {
            m_BGMAudioSource.Stop();
            m_BGMAudioSource.Clip?.Unload();
            m_BGMAudioSource.Clip = null;
            m_CurrentBGM = None;
        }
        if (m_LoadBGM == None) return;

        var id = m_LoadBGM;
        m_LoadBGM = None;
        LoadBGM(id);
    }

    void LoadBGM(int id)
    {
        var isLoading = m_NextBGM != None;
        m_NextBGM = id;
        // OnBGMLoaded goes on with m_NextBGM if that isn't what it has loaded.
        if (isLoading) return;

        if (id == BGM.NULL)
        {
            SetBGM(id, null);
            return;
        }

        var name = ResourceNames.BGM(id);
        AssetBundleController.LoadAsset<AudioClip>(name.ToLowerInvariant(), name, clip => OnBGMLoaded(id, clip));
    }

    void OnBGMLoaded(int id, AudioClip? clip)
    {
        if (id == m_NextBGM && !IsDestroyed)
        {
            SetBGM(id, clip);
            return;
        }

        clip?.Unload();
        var newest = m_NextBGM;
        m_NextBGM = None;
        if (!IsDestroyed) LoadBGM(newest);
    }

    // A track that cannot be loaded is silence under its number.
    void SetBGM(int id, AudioClip? clip)
    {
        (m_NextBGM, m_CurrentBGM) = (None, id);
        m_BGMAudioSource.Clip = clip;
    }
}
