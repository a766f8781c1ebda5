namespace Tomoshibi;

/// <summary>Names the file of a store.</summary>
public interface IPlayerPrefsFile
{
    static abstract string savePath { get; }
}

/// <summary>
/// One key-value store and its file. It loads on first use; changes reach the file only with <see cref="Save"/>.
/// </summary>
public abstract class PlayerPrefs<TFile> : PlayerPrefsBase where TFile : IPlayerPrefsFile
{
    static Dictionary<string, Data>? m_Vals;

    static string oldSavePath => TFile.savePath + "old";

    static string tmpSavePath => TFile.savePath + "tmp";

    /// <summary>A file that cannot be opened leaves the store unloaded: the next access tries again.</summary>
    public static void Load()
    {
        var state = DoSLoad(TFile.savePath, out var vals);
        if (state == LOADSTATE.DATAERROR) state = DoSLoad(oldSavePath, out vals);
        if (state != LOADSTATE.FILEERROR) m_Vals = vals ?? [];
    }

    /// <returns>Whether the file holds everything now.</returns>
    public static bool Save() => Loaded() is { } vals && DoSSave(vals, TFile.savePath, tmpSavePath, oldSavePath);

    public static int GetInt(string key, int defaultValue) => BaseGetInt(Loaded(), key, defaultValue);

    public static float GetFloat(string key, float defaultValue) => BaseGetFloat(Loaded(), key, defaultValue);

    public static string GetString(string key, string defaultValue) => BaseGetString(Loaded(), key, defaultValue);

    public static bool HasKey(string key) => BaseHasKey(Loaded(), key);

    public static void SetInt(string key, int value) => BaseSetInt(Loaded(), key, value);

    public static void SetFloat(string key, float value) => BaseSetFloat(Loaded(), key, value);

    public static void SetString(string key, string? value) => BaseSetString(Loaded(), key, value);

    public static void DeleteKey(string key) => BaseDeleteKey(Loaded(), key);

    public static void DeleteAll()
    {
        m_Vals = null;
        foreach (var path in new[] { TFile.savePath, oldSavePath, tmpSavePath }) SaveFileUtility.DeleteFile(path);
    }

    /// <summary>Forgets what is in memory, as a restart of the game does.</summary>
    internal static void Unload() => m_Vals = null;

    static Dictionary<string, Data>? Loaded()
    {
        if (m_Vals is null) Load();
        return m_Vals;
    }
}
