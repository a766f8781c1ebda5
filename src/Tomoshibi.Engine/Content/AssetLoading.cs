namespace Tomoshibi.Engine;

/// <summary>An asset on its way: its heavy parts are decoded aside, then it is put together between two frames.</summary>
sealed class AssetLoading
{
    static readonly List<AssetLoading> s_running = [];

    readonly TaskCompletionSource<object?> _done = new();
    readonly Task _decoding;
    readonly Func<object?> _finish;

    AssetLoading(Task decoding, Func<object?> finish) => (_decoding, _finish) = (decoding, finish);

    public static Task<object?> Start(Task decoding, Func<object?> finish)
    {
        if (decoding.IsCompleted) return Task.FromResult(finish());

        var loading = new AssetLoading(decoding, finish);
        s_running.Add(loading);
        return loading._done.Task;
    }

    /// <summary>Puts together what is ready.</summary>
    public static void FinishReady()
    {
        for (var i = 0; i < s_running.Count; i++)
        {
            var loading = s_running[i];
            if (!loading._decoding.IsCompleted) continue;

            s_running.RemoveAt(i--);
            loading._done.SetResult(loading._finish());
        }
    }

    public static void Reset() => s_running.Clear();
}
