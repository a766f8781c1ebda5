namespace Tomoshibi;

/// <summary>The player's settings: list sorting, battle speed, tips already shown and the like.</summary>
public sealed class PPlayerPrefs : PlayerPrefs<PPlayerPrefs>, IPlayerPrefsFile
{
    public static string savePath => SaveFileUtility.GetSavePath() + "/data.bin";
}
