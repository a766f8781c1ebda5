using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Tomoshibi;

/// <summary>
/// Keeps the set-up of the running battle in "game.bin", so that the title screen can offer to resume it. The file can
/// only be read for the account and the continue id that it was written for.
/// </summary>
public static class GameStateSave
{
    const int TestSize = 1024 * 1024;

    static int s_IdSeed;

    /// <summary>Outcome of the last save or load attempt.</summary>
    public static bool lastSaveSuccess { get; private set; }

    static string savePath => SaveFileUtility.GetCachePath() + "/game.bin";

    /// <param name="continueId">The plain number of the boot check.</param>
    /// <param name="hash">The set-up's stage code, empty when the save failed.</param>
    public static void SaveState(string? aid, string? platformUid, string? continueId, string? start_at, GameInfo info, out string hash) =>
        lastSaveSuccess = DoSaveState(aid, platformUid, "c" + continueId, start_at, info, out hash);

    /// <param name="continueId">The boot check's number after a "c".</param>
    public static bool DoSaveState(string? aid, string? platformUid, string? continueId, string? start_at, GameInfo info, out string hash)
    {
        var isSaved = EncryptedFile.Write(savePath, () => Keys(aid, platformUid, continueId), writer =>
        {
            writer.Write(start_at ?? "");
            writer.Write(JsonMapper.ToJson(info));
        });
        hash = isSaved ? StageCode(info) : "";
        return isSaved;
    }

    /// <summary>The set-up of the battle to resume, or null when there is none for this account.</summary>
    public static GameInfo? LoadState(string? aid, string? platformUid, string? continueId)
    {
        if (!File.Exists(savePath))
        {
            lastSaveSuccess = true;
            return null;
        }

        var info = DoLoadState(aid, platformUid, "c" + continueId);
        if (info is not null) lastSaveSuccess = true;
        return info;
    }

    public static GameInfo? DoLoadState(string? aid, string? platformUid, string? continueId)
    {
        GameInfo? info = null;
        var state = EncryptedFile.Read(savePath, () => Keys(aid, platformUid, continueId), reader =>
        {
            reader.ReadString(); // start time
            info = JsonMapper.FromJson<GameInfo>(reader.ReadString());
        });
        return state == LOADSTATE.SUCCESS ? info : null;
    }

    /// <summary>A digest of the set-up; the server keeps it and asks for it when the battle goes on.</summary>
    public static string StageCode(GameInfo? info)
    {
        if (info is null) return "";

        try
        {
            var secrets = SecretSettings.Current;
            var text = secrets.StageCodeWord1 + JsonMapper.ToJson(info) + secrets.StageCodeWord2;
            return Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(text)));
        }
        catch (Exception exception) when (exception is JsonException or IOException or UnauthorizedAccessException)
        {
            return "";
        }
    }

    public static void DeleteState() => SaveFileUtility.DeleteFile(savePath);

    /// <summary>Finds out whether the device has room for the files.</summary>
    public static void SaveTest()
    {
        var path = savePath + "_check";
        try
        {
            File.WriteAllBytes(path, new byte[TestSize]);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            lastSaveSuccess = false;
        }
        if (!SaveFileUtility.DeleteFile(path)) lastSaveSuccess = false;
    }

    /// <summary>The next id of a unit, buff or passive skill in battle; the first is 1.</summary>
    public static int GenUniqueId() => ++s_IdSeed;

    static FileKeys Keys(string? aid, string? platformUid, string? continueId)
    {
        var secrets = SecretSettings.Current;
        return FileKeys.Of($"{secrets.GameFileSalt1},{aid},{platformUid},{continueId},{secrets.GameFileSalt2}", secrets.GameFileIv);
    }
}
