namespace Tomoshibi;

/// <summary>What the cache holds: shaders warmed up, content already copied or fetched.</summary>
public sealed class LPlayerPrefs : PlayerPrefs<LPlayerPrefs>, IPlayerPrefsFile
{
    public static string savePath => SaveFileUtility.GetCachePath() + "/local.bin";
}
