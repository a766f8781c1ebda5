namespace Tomoshibi;

/// <summary>
/// Assets that come one to a bundle, such as icons and sounds. Each is loaded when it is first asked for, shared by all who
/// hold it, and kept for a few seconds more: what scrolls out of a list often comes back.
/// </summary>
/// <typeparam name="T">The asset, or the component that a template carries.</typeparam>
/// <param name="open">Takes it out of what the bundle holds.</param>
public sealed class AssetCache<T>(Func<object, T?> open) where T : EngineObject
{
    const int MaxLoaders = 4;
    const int FramesUnused = 60;

    readonly Dictionary<string, CachedAsset<T>> m_Cache = [];
    readonly Queue<string> m_Queue = [];
    int m_Queueing;

    /// <summary>How many assets are being loaded now.</summary>
    public int QueueingCount => m_Queueing;

    /// <summary>Asks for an asset. A callback that asks again is only called for its newest request.</summary>
    /// <param name="onLoad">Gets a hold on the asset, or null when it can't be loaded.</param>
    /// <returns>Whether the asset was there and <paramref name="onLoad"/> has been called.</returns>
    public bool Load(string name, Action<AssetRef<T>?> onLoad)
    {
        Unlink(onLoad);
        if (!m_Cache.TryGetValue(name, out var asset))
        {
            m_Cache[name] = asset = new();
            m_Queue.Enqueue(name);
            asset.Waiting.Add(onLoad);
            if (m_Queueing < MaxLoaders) AssetBundleController.instance.StartRoutine(LoadQueued());
            return false;
        }

        if (asset.Data is null)
        {
            asset.Waiting.Add(onLoad);
            return false;
        }

        Util.Guard(() => onLoad(new(asset)));
        return true;
    }

    /// <summary>Takes back the requests of <paramref name="onLoad"/> that are still loading.</summary>
    public void Unlink(Action<AssetRef<T>?> onLoad)
    {
        foreach (var asset in m_Cache.Values) asset.Waiting.Remove(onLoad);
    }

    /// <summary>Once a frame: forgets what nobody has held for a while.</summary>
    public void DropUnused()
    {
        foreach (var (name, asset) in m_Cache)
        {
            if (asset.IsHeld || asset.Data is null) asset.FramesUnused = 0;
            else if (++asset.FramesUnused > FramesUnused) m_Cache.Remove(name);
        }
    }

    IEnumerator LoadQueued()
    {
        m_Queueing++;
        try
        {
            while (m_Queue.TryDequeue(out var name))
            {
                var asset = m_Cache[name];
                if (asset.Waiting.Count > 0)
                    yield return AssetBundleController.LoadAsset<object>(
                        name.ToLowerInvariant(), name, loaded => asset.Data = loaded is null ? null : open(loaded));

                // Nobody wants it any more, or there is none: the next request tries again.
                if (asset.Data is null) m_Cache.Remove(name);
                foreach (var onLoad in asset.TakeWaiting()) Util.Guard(() => onLoad(asset.Data is null ? null : new(asset)));
            }
        }
        finally
        {
            m_Queueing--;
        }
    }
}

/// <summary>An asset in a cache with those who use and await it.</summary>
sealed class CachedAsset<T> where T : EngineObject
{
    int m_Count;

    /// <summary>Null while it is loading.</summary>
    public T? Data;

    public List<Action<AssetRef<T>?>> Waiting { get; private set; } = [];

    public int FramesUnused;

    public bool IsHeld => Volatile.Read(ref m_Count) > 0;

    public void AddHolder() => Interlocked.Increment(ref m_Count);

    public void RemoveHolder() => Interlocked.Decrement(ref m_Count);

    public List<Action<AssetRef<T>?>> TakeWaiting()
    {
        var waiting = Waiting;
        Waiting = [];
        return waiting;
    }
}
