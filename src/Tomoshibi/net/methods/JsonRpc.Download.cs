namespace Tomoshibi;

/// <summary>Fetches single files, such as the archive of the master data, beside the send queue.</summary>
public partial class JsonRpc
{
    /// <summary>Receives the finished request; its data is the file.</summary>
    public delegate void OnDownloadSignleFile(WebRequest www);

    /// <summary>An overloaded server is asked again without end; any other failure ends in its status text.</summary>
    public void DownloadSignleFile(string url, OnDownloadSignleFile? onSuccess, OnErrorCallback? onError) =>
        StartRoutine(Download(url, onSuccess, onError));

    IEnumerator Download(string url, OnDownloadSignleFile? onSuccess, OnErrorCallback? onError)
    {
        Log.Info(url);
        error_interval = 1;
        while (true)
        {
            using var www = Web.Get(url);
            www.Timeout = 0;
            var start = Time.RealNow;
            yield return www.Send();

            LogHeaders(www);
            if (IsSuccess(www))
            {
                if (outputJson) Log.Asked($"Recv({Time.RealNow - start:F3}): {www.Data.Length} bytes");
                onSuccess?.Invoke(www);
                yield break;
            }

            if (!IsOverloaded(www))
            {
                Log.Error($"NetError: {www.Error}({url})");
                onError?.Invoke(url.StartsWith("http://") || url.StartsWith("https://") ? $"{www.Status}" : "404");
                yield break;
            }

            yield return WaitForRetry(www);
        }
    }
}
