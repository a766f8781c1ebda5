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

    int m_Pause = 1;
    int retry_count;

    /// <summary>Null as long as it is not there, and when there is none to be had.</summary>
    public byte[]? File { get; private set; }

    /// <summary>0 to 1; 1 also when it was given up.</summary>
    public float Progress { get; private set; }

    /// <summary>The bundle comes, but can't be kept: the disk is full.</summary>
    public bool LacksRoom { get; private set; }

    public bool IsStuck => retry_count >= RETRY_MAX;

    public void ResetRetryCount() => retry_count = 0;

    /// <summary>The next pause is a short one again: the player is back, and the network may be too.</summary>
    public void ResetInterval() => m_Pause = 1;

    public IEnumerator Run(Action<float>? onProgress = null)
    {
        while (true)
        {
            while (IsStuck) yield return null;

            using var request = ask();
            if (request is null) break;

            request.Timeout = Timeout;
            request.Send();
            while (!request.IsDone)
            {
                Progress = request.Progress;
                onProgress?.Invoke(Progress);
                yield return null;
            }

            Log.Info("LoadFromCacheOrDownload: " + request.Address);
            if (toCache ? request.IsCached : request.File is not null)
            {
                if (!toCache) File = request.File;
                break;
            }

            var failure = $"LoadFromCacheOrDownload: {request.Address}: {request.Error}";
            if (IsHopeless(request))
            {
                Log.Error(failure);
                break;
            }

            Log.Info(failure);
            LacksRoom = request.File is not null;
            for (var waited = 0f; waited < m_Pause; waited += Time.UnscaledDelta) yield return null;
            m_Pause = Math.Min(m_Pause + 1, RETRY_INTERVAL);
            retry_count++;
        }

        Progress = 1;
    }

    // A file that isn't there won't come by waiting. Only the network and a full disk change.
    static bool IsHopeless(BundleRequest request) =>
        request.Status == 404 || (request.File is null && !request.Address.StartsWith("http", StringComparison.Ordinal));
}
