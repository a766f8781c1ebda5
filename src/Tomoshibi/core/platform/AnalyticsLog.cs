namespace Tomoshibi;

/// <summary>
/// Where the analytics events go: "analytics.log" in the cache folder, one JSON object a line. Nothing leaves the
/// machine.
/// </summary>
static class AnalyticsLog
{
    const int MaxLength = 1024 * 1024;

    static string LogPath => SaveFileUtility.GetCachePath() + "/analytics.log";

    /// <summary>A failure is logged and goes no further: analytics must never break the game.</summary>
    public static void Write(string service, string kind, params (string Name, object? Value)[] values)
    {
        try
        {
            var entry = new Dictionary<string, object?>
            {
                ["time"] = Time.LocalNow.ToString("s"),
                ["service"] = service,
                ["event"] = kind,
            };
            foreach (var (name, value) in values) entry[name] = value;

            if (new FileInfo(LogPath) is { Exists: true, Length: > MaxLength }) File.Delete(LogPath);
            File.AppendAllText(LogPath, JsonMapper.ToJson(entry) + "\n");
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
    }
}
