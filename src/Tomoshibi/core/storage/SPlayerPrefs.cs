namespace Tomoshibi;

/// <summary>The account id and salt key of each server.</summary>
public sealed class SPlayerPrefs : PlayerPrefs<SPlayerPrefs>, IPlayerPrefsFile
{
    public static string savePath => SaveFileUtility.GetSavePath() + "/save.bin";
}
