namespace Tomoshibi;

/// <summary>The cache of effects and voices. A clip stays while someone uses it, and a moment longer.</summary>
public sealed partial class SoundManager
{
    const int MaxLoaders = 4;
    const int FramesUnused = 60;

    readonly Dictionary<string, AudioData> m_AudioCache = [];
    readonly Queue<string> m_Queue = [];
    int m_Queueing;

    /// <summary>
    /// Asks for a clip. Who asks again is only called for the newest request; without a sound manager nobody is called.
    /// </summary>
    /// <returns>Whether the clip was there and <paramref name="onLoad"/> has been called.</returns>
    public static bool LoadAudioData(string name, AudioData.OnLoad onLoad) => GetInstance()?.Request(name, onLoad) ?? false;

    /// <summary>Calls nobody for what is still loading.</summary>
    public static void DelegateUnlink(AudioData.OnLoad onLoad)
    {
        if (GetInstance() is not { } sound) return;
        foreach (var data in sound.m_AudioCache.Values) data.waitinglist.Remove(onLoad);
    }

    bool Request(string name, AudioData.OnLoad onLoad)
    {
        DelegateUnlink(onLoad);
        if (m_AudioCache.TryGetValue(name, out var data))
        {
            if (data.clip is null)
            {
                data.waitinglist.Add(onLoad);
                return false;
            }

            Answer(onLoad, data);
            return true;
        }

        m_AudioCache[name] = new AudioData(name) { waitinglist = { onLoad } };
        m_Queue.Enqueue(name);
        if (m_Queueing < MaxLoaders) StartRoutine(LoadQueued());
        return false;
    }

    IEnumerator LoadQueued()
    {
        m_Queueing++;
        try
        {
            while (m_Queue.TryDequeue(out var name))
            {
                var data = m_AudioCache[name];
                if (data.waitinglist.Count > 0) yield return Load(data);
                else m_AudioCache.Remove(name);
            }
        }
        finally
        {
            m_Queueing--;
        }
    }

    IEnumerator Load(AudioData data)
    {
        var name = data.audioname;
        yield return AssetBundleController.LoadAsset<AudioClip>(name.ToLowerInvariant(), name, null, null, (clip, _) =>
        {
            data.clip = (AudioClip?)clip;
            return null;
        }, null);

        var waiting = data.waitinglist;
        data.waitinglist = [];
        if (data.clip is null) m_AudioCache.Remove(name);
        foreach (var onLoad in waiting) Answer(onLoad, data);
    }

    static void Answer(AudioData.OnLoad onLoad, AudioData data)
    {
        try
        {
            onLoad(data.clip is null ? null : new AudioDataRef(data));
        }
        catch (Exception e)
        {
            Log.Exception(e);
        }
    }

    void DropUnusedClips()
    {
        foreach (var (name, data) in m_AudioCache)
        {
            if (data.IsUsed || data.clip is null)
            {
                data.del_wait = 0;
                continue;
            }

            if (++data.del_wait <= FramesUnused) continue;

            data.clip.Unload();
            m_AudioCache.Remove(name);
        }
    }
}
