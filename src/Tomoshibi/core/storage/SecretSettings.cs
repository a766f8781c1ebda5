using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tomoshibi;

/// <summary>
/// Keys and salts of the game's encrypted files. They are made at random when the game first starts and kept in
/// "secrets.json", which only the player's own user can read; whoever needs fixed ones writes them there. Files
/// written under other values cannot be read.
/// </summary>
public sealed class SecretSettings
{
    const int SaltLength = 8;
    const string SaltLetters = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789";

    static SecretSettings? s_current;

    /// <summary>AES key (32 bytes) and IV (16 bytes) of the stores, in Base64. A file without them is damaged.</summary>
    [JsonRequired] public string StoreKey = Convert.ToBase64String(RandomNumberGenerator.GetBytes(32));
    [JsonRequired] public string StoreIv = Convert.ToBase64String(RandomNumberGenerator.GetBytes(16));

    public string GameFileSalt1 = MakeSalt();
    public string GameFileSalt2 = MakeSalt();
    public string GameFileIv = MakeSalt();
    public string WaveFileSalt1 = MakeSalt();
    public string WaveFileSalt2 = MakeSalt();
    public string WaveFileIv = MakeSalt();
    public string StageCodeWord1 = MakeSalt();
    public string StageCodeWord2 = MakeSalt();

    /// <summary>Marks the purchases that earlier versions made on this device, of which some may still be open. Null without such a version.</summary>
    public string? PurchaseSalt;

    /// <exception cref="IOException">The file is there but cannot be read now, or a new one cannot be written.</exception>
    public static SecretSettings Current => s_current ??= LoadOrMake();

    static string SavePath => Path.Combine(SaveFileUtility.GetSavePath(), "secrets.json");

    // Without these values every store is lost, so a second copy stands in for a damaged file.
    static string CopyPath => SavePath + "old";

    internal FileKeys StoreKeys => new(Convert.FromBase64String(StoreKey), Convert.FromBase64String(StoreIv));

    internal static void Reset() => s_current = null;

    static SecretSettings LoadOrMake()
    {
        var settings = LoadEither() ?? Make();
        try
        {
            // Mends a damaged file, and adds the values that a newer version of the game has and the files lack.
            Write(settings, SavePath);
            Write(settings, CopyPath);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // A full disk must not cost the player the account: one good file is there.
            Log.Exception(exception);
        }
        return settings;
    }

    // Two windows may start at once: while the first makes the keys of both, the second can't, and reads them at its next access.
    static SecretSettings Make()
    {
        Directory.CreateDirectory(SaveFileUtility.GetSavePath());
        using var turn = new FileStream(SavePath + "turn", FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None, 1, FileOptions.DeleteOnClose);
        if (LoadEither() is { } others) return others;

        KeepAside(SavePath);
        KeepAside(CopyPath);
        var settings = new SecretSettings();
        Write(settings, SavePath);
        return settings;
    }

    static SecretSettings? LoadEither()
    {
        try
        {
            return Load(SavePath) ?? Load(CopyPath);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException && Load(CopyPath) is { } copy)
        {
            return copy;
        }
    }

    static void Write(SecretSettings settings, string path)
    {
        var text = JsonMapper.ToJson(settings);
        if (File.Exists(path) && File.ReadAllText(path) == text) return;
        SaveFileUtility.ReplaceFile(path, Encoding.UTF8.GetBytes(text), onlyForOwner: true);
    }

    static SecretSettings? Load(string path)
    {
        if (!File.Exists(path)) return null;

        try
        {
            var settings = JsonMapper.FromJson<SecretSettings>(File.ReadAllText(path));
            if (settings is not null && IsBytes(settings.StoreKey, 32) && IsBytes(settings.StoreIv, 16)) return settings;
        }
        catch (JsonException)
        {
        }
        Log.Error($"The keys of the local files cannot be read from {path}");
        return null;
    }

    static bool IsBytes(string? base64, int count) =>
        base64 is not null && Convert.TryFromBase64String(base64, new byte[count + 2], out var written) && written == count;

    static void KeepAside(string path)
    {
        if (File.Exists(path)) File.Move(path, path + "broken", overwrite: true);
    }

    static string MakeSalt() => RandomNumberGenerator.GetString(SaltLetters, SaltLength);
}
