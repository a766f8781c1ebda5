/*
 * Adds one holder to the cached asset when built and takes it off in Dispose or the finalizer; the
 * cache's DropUnused spares assets with holders.
 */
global using AudioDataRef = Tomoshibi.AssetRef<Tomoshibi.Engine.AudioClip>;
global using IconDataRef = Tomoshibi.AssetRef<Tomoshibi.UIIconData>;

namespace Tomoshibi;

/// <summary>Keeps an asset in its <see cref="AssetCache{T}"/> until it is disposed of, or forgotten.</summary>
public sealed class AssetRef<T> : IDisposable where T : EngineObject
{
    readonly CachedAsset<T> m_Data;
    int m_IsReleased;

    internal AssetRef(CachedAsset<T> data)
    {
        m_Data = data;
        data.AddHolder();
    }

    ~AssetRef() => Release();

    public T? Data => m_Data.Data.OrNull();

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        Release();
    }

    void Release()
    {
        // Only the first call lowers the count; a second Dispose would otherwise take away another
        // reference's hold.
        if (Interlocked.Exchange(ref m_IsReleased, 1) == 0) m_Data.RemoveHolder();
    }
}
