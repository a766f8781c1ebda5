namespace Tomoshibi;

/// <summary>
/// Keeps the state at the start of the current wave in "gameunit.bin". The file can only be read together with the
/// battle's set-up, whose wave codes are part of its key.
/// </summary>
public static class GameUnitStateSave
{
    /// <summary>Outcome of the last save or load attempt.</summary>
    public static bool lastSaveSuccess { get; private set; }

    static string savePath => SaveFileUtility.GetCachePath() + "/gameunit.bin";

    public static void SaveState(GameInfo gameInfo, GameUnitInfo info) =>
        lastSaveSuccess = DoSaveState(gameInfo.waveCode1, gameInfo.waveCode2, info);

    public static bool DoSaveState(int waveCode1, int waveCode2, GameUnitInfo info) =>
        EncryptedFile.Write(savePath, () => Keys(waveCode1, waveCode2), writer => writer.Write(JsonMapper.ToJson(info)));

    /// <summary>The wave to resume, or null when there is none of that battle.</summary>
    public static GameUnitInfo? LoadState(GameInfo? gameInfo)
    {
        if (gameInfo is null || !File.Exists(savePath))
        {
            lastSaveSuccess = true;
            return null;
        }

        var info = DoLoadState(gameInfo.waveCode1, gameInfo.waveCode2);
        if (info is not null) lastSaveSuccess = true;
        return info;
    }

    public static GameUnitInfo? DoLoadState(int waveCode1, int waveCode2)
    {
        GameUnitInfo? info = null;
        var state = EncryptedFile.Read(
            savePath, () => Keys(waveCode1, waveCode2), reader => info = JsonMapper.FromJson<GameUnitInfo>(reader.ReadString()));
        return state == LOADSTATE.SUCCESS ? info : null;
    }

    public static void DeleteState() => SaveFileUtility.DeleteFile(savePath);

    static FileKeys Keys(int waveCode1, int waveCode2)
    {
        var secrets = SecretSettings.Current;
        return FileKeys.Of($"{secrets.WaveFileSalt1},{waveCode1},{waveCode2},{secrets.WaveFileSalt2}", secrets.WaveFileIv);
    }
}
