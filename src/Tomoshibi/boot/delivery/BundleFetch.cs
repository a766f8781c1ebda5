namespace Tomoshibi;

/// <summary>
/// Gets one bundle, however often that has to be tried. The pauses grow, and after three failures it is stuck until the
/// player wants to try again.
/// </summary>
/// <param name="ask">Makes the request anew for each try; null gives up.</param>
/// <param name="toCache">The bundle is not needed yet: it counts once it lies in the cache.</param>
sealed class BundleFetch(Func<BundleRequest?> ask, bool toCache = false)
{
    const int RETRY_INTERVAL = 15;
    const int RETRY_MAX = 3;
    const float Timeout = 15;

    BundleRequest? m_Request;
    int m_Pause = 1;
    int retry_count;

    /// <summary>Null as long as it is not there, and when there is none to be had.</summary>
    public byte[]? File { get; private set; }

    /// <summary>It has come, or was given up.</summary>
    public bool IsDone { get; private set; }

    /// <summary>0 to 1.</summary>
    public float Progress => IsDone ? 1 : m_Request?.Progress ?? 0;

    public bool IsStuck => retry_count >= RETRY_MAX;

    /// <summary>The bundle comes, but can't be kept: the disk is full.</summary>
    public bool LacksRoom { get; private set; }

    /// <summary>The last try has brought nothing.</summary>
    public bool HasFailed { get; private set; }

    public void ResetRetryCount() => retry_count = 0;

    /// <summary>The next pause is a short one again: the player is back, and the network may be too.</summary>
    public void ResetInterval() => m_Pause = 1;

    public IEnumerator Run(Action<float>? onProgress = null)
    {
        while (true)
        {
            while (IsStuck) yield return null;

            var trying = Try();
            while (!trying.IsCompleted)
            {
                onProgress?.Invoke(Progress);
                yield return null;
            }

            if (IsDone) yield break;

            for (var waited = 0f; waited < m_Pause; waited += Time.UnscaledDelta) yield return null;
            m_Pause = Math.Min(m_Pause + 1, RETRY_INTERVAL);
            retry_count++;
        }
    }

    /// <summary>One try. Afterwards it is done, or another one may help.</summary>
    public async Task Try()
    {
        using var request = ask();
        if (request is null)
        {
            IsDone = true;
            return;
        }

        m_Request = request;
        request.Timeout = Timeout;
        Log.Info("LoadFromCacheOrDownload: " + request.Address);
        await request.Send().ConfigureAwait(false);
        // The request holds the whole file, and hundreds of bundles may come in a row.
        m_Request = null;
        if (!toCache) File = request.File;
        LacksRoom = request.LacksRoom;
        var isThere = toCache ? request.IsCached : request.File is not null;
        HasFailed = !isThere;
        IsDone = isThere || IsHopeless(request);
        if (isThere) return;

        var failure = $"LoadFromCacheOrDownload: {request.Address}: {request.Error}";
        if (IsDone) Log.Error(failure);
        else Log.Info(failure);
    }

    // A file that isn't there won't come by waiting. Only the network and a full disk change.
    static bool IsHopeless(BundleRequest request) =>
        request.Status == 404 || (!request.LacksRoom && !request.Address.StartsWith("http", StringComparison.Ordinal));
}
