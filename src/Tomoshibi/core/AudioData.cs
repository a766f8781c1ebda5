namespace Tomoshibi;

/// <summary>An effect or voice in the sound manager's cache.</summary>
public sealed class AudioData(string audioname)
{
    /// <summary>Receives the clip, or null when it could not be loaded.</summary>
    public delegate void OnLoad(AudioDataRef? audio);

    public readonly string audioname = audioname;

    /// <summary>Null while it is loading.</summary>
    public AudioClip? clip;

    public List<OnLoad> waitinglist = [];

    /// <summary>Frames for which nobody has used it.</summary>
    public int del_wait;

    int count;

    public bool IsUsed => Volatile.Read(ref count) > 0;

    internal void AddUser() => Interlocked.Increment(ref count);

    internal void RemoveUser() => Interlocked.Decrement(ref count);
}

/// <summary>Keeps a clip in the cache until it is disposed of, or forgotten.</summary>
public sealed class AudioDataRef : IDisposable
{
    readonly AudioData m_Data;
    int isReleased;

    public AudioDataRef(AudioData data)
    {
        m_Data = data;
        data.AddUser();
    }

    ~AudioDataRef() => Release();

    public AudioClip? Data => m_Data.clip.OrNull();

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        Release();
    }

    void Release()
    {
        if (Interlocked.Exchange(ref isReleased, 1) == 0) m_Data.RemoveUser();
    }
}
