using System.Security.Cryptography;
using System.Text;

namespace Tomoshibi;

public enum LOADSTATE
{
    SUCCESS,

    /// <summary>The file cannot be opened now; a later try may succeed.</summary>
    FILEERROR,

    /// <summary>There is no file, or its content is broken.</summary>
    DATAERROR,
}

/// <summary>AES-256 key (32 bytes) and IV (16 bytes) of an encrypted file.</summary>
readonly record struct FileKeys(byte[] Key, byte[] Iv)
{
    public static FileKeys Of(string keyText, string ivText) =>
        new(SHA256.HashData(Encoding.UTF8.GetBytes(keyText)), MD5.HashData(Encoding.UTF8.GetBytes(ivText)));
}

/// <summary>
/// The envelope that all encrypted local files share: a random word, a sign word, the content, the sign word again,
/// padded with zeros and encrypted. The random word makes two files of equal content differ.
/// </summary>
static class EncryptedFile
{
    const int SIGN = 0x12345678;

    /// <summary>Never throws: whatever the reader of the content trips over is a DATAERROR.</summary>
    public static LOADSTATE Read(string path, Func<FileKeys> keys, Action<BinaryReader> readContent)
    {
        BinaryReader reader;
        try
        {
            using var aes = MakeCipher(keys());
            var decryptor = aes.CreateDecryptor();
            reader = new BinaryReader(new CryptoStream(File.OpenRead(path), decryptor, CryptoStreamMode.Read));
        }
        catch (Exception exception)
        {
            Log.Warning($"{path} can't be opened: {exception.Message}");
            return LOADSTATE.FILEERROR;
        }

        using (reader)
        {
            try
            {
                reader.ReadInt32();
                ReadSign(reader);
                readContent(reader);
                ReadSign(reader);
                return LOADSTATE.SUCCESS;
            }
            catch (Exception exception)
            {
                Log.Warning($"{path} is damaged: {exception.Message}");
                return LOADSTATE.DATAERROR;
            }
        }
    }

    /// <summary>False when the file could not be written; the previous one is then untouched.</summary>
    public static bool Write(string path, Func<FileKeys> keys, Action<BinaryWriter> writeContent)
    {
        try
        {
            SaveFileUtility.ReplaceFile(path, Encrypt(Envelop(writeContent), keys()));
            return true;
        }
        catch (Exception exception)
        {
            Log.Warning($"{path} can't be written: {exception.Message}");
            return false;
        }
    }

    /// <summary>
    /// Writes the tmp file and reads it back, and only then lets the previous file become the old copy and the tmp
    /// file take its place: at any moment one good file is there. When the new one fails, the previous files stay.
    /// </summary>
    /// <param name="keepsPrevious">Whether the previous file is worth becoming the old copy; otherwise it is deleted.</param>
    /// <returns>Whether the new file has taken its place.</returns>
    public static bool Replace(
        string path, string tmpPath, string oldPath, Func<FileKeys> keys, Action<BinaryWriter> writeContent, Func<bool> keepsPrevious)
    {
        if (!WriteAndCheck(tmpPath, keys, writeContent))
        {
            if (File.Exists(tmpPath)) File.Delete(tmpPath);
            return false;
        }

        try
        {
            if (File.Exists(path))
            {
                if (keepsPrevious()) File.Move(path, oldPath, overwrite: true);
                else File.Delete(path);
            }
            File.Move(tmpPath, path);
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // A second window or a virus scanner may be reading it. The caller is told that the save has failed.
            Log.Warning($"{path} can't be replaced: {exception.Message}");
            return false;
        }
    }

    static bool WriteAndCheck(string path, Func<FileKeys> keys, Action<BinaryWriter> writeContent)
    {
        try
        {
            var plain = Envelop(writeContent);
            // Flushed to the disk: a power cut must not leave an empty file in the place of the good one.
            SaveFileUtility.ReplaceFile(path, Encrypt(plain, keys()));

            using var aes = MakeCipher(keys());
            return aes.DecryptCbc(File.ReadAllBytes(path), aes.IV, PaddingMode.None).AsSpan().StartsWith(plain);
        }
        catch (Exception exception)
        {
            Log.Warning($"{path} can't be written: {exception.Message}");
            return false;
        }
    }

    static byte[] Envelop(Action<BinaryWriter> writeContent)
    {
        using var plain = new MemoryStream();
        using var writer = new BinaryWriter(plain);
        writer.Write(RandomNumberGenerator.GetInt32(int.MaxValue));
        writer.Write(SIGN);
        writeContent(writer);
        writer.Write(SIGN);
        return plain.ToArray();
    }

    static byte[] Encrypt(byte[] plain, FileKeys keys)
    {
        using var aes = MakeCipher(keys);
        return aes.EncryptCbc(plain, keys.Iv, PaddingMode.Zeros);
    }

    static Aes MakeCipher(FileKeys keys)
    {
        var aes = Aes.Create();
        (aes.Mode, aes.Padding, aes.Key, aes.IV) = (CipherMode.CBC, PaddingMode.Zeros, keys.Key, keys.Iv);
        return aes;
    }

    static void ReadSign(BinaryReader reader)
    {
        if (reader.ReadInt32() != SIGN) throw new InvalidDataException("The file's sign is missing.");
    }
}
