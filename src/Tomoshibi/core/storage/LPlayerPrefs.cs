namespace Tomoshibi;

/// <summary>What the cache holds: whether a server's first content has been copied and fetched.</summary>
public sealed class LPlayerPrefs : PlayerPrefs<LPlayerPrefs>, IPlayerPrefsFile
{
    public static string savePath => SaveFileUtility.GetCachePath() + "/local.bin";
}
