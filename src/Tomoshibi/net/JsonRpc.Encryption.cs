using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;

namespace Tomoshibi;

/// <summary>How the bodies of a session are hidden: AES under a key that both sides make from the session values.</summary>
public partial class JsonRpc
{
    /// <summary>More than any honest answer or master table. A few bytes of deflate data can grow without end.</summary>
    const int MaxInflatedBytes = 64 << 20;

    /// <summary>A fresh initialisation vector: 16 hexadecimal characters, sent as the header "session-id".</summary>
    public static string CreateIV() => Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(8));

    public static string NewGuid() => Guid.NewGuid().ToString("N");

    /// <summary>The key is never stored: a new login changes it by changing the values.</summary>
    public static byte[] SessionKey(string authId, string saltKey, string loggedInAt)
    {
        var digest = MD5.HashData(Encoding.UTF8.GetBytes(authId + saltKey + loggedInAt));
        return Encoding.UTF8.GetBytes(Convert.ToHexStringLower(digest)[..16]);
    }

    public static byte[] EncryptString(byte[] key, byte[] iv, string text)
    {
        using var aes = Aes.Create();
        aes.Key = key;
        return aes.EncryptCbc(Encoding.UTF8.GetBytes(text), iv, PaddingMode.Zeros);
    }

    /// <summary>The text without its padding; empty, with the fault logged, when the data is damaged.</summary>
    public static string DecryptString(byte[] key, byte[] iv, byte[] data, bool compressed) =>
        TextOf(DecryptBytes(key, iv, data, compressed));

    /// <summary>Like <see cref="DecryptBytesRaw"/>, but damaged data is logged and gives no bytes.</summary>
    public static byte[] DecryptBytes(byte[] key, byte[] iv, byte[] data, bool compressed)
    {
        try
        {
            return DecryptBytesRaw(key, iv, data, compressed);
        }
        catch (Exception exception) when (exception is CryptographicException or ArgumentException or InvalidDataException)
        {
            Log.Exception(exception);
            return [];
        }
    }

    /// <summary>The plain data; without compression the zero bytes that filled the last block stay at its end.</summary>
    public static byte[] DecryptBytesRaw(byte[] key, byte[] iv, byte[] data, bool compressed)
    {
        using var aes = Aes.Create();
        aes.Key = key;
        var plain = aes.DecryptCbc(data, iv, PaddingMode.None);
        return compressed ? Inflate(plain) : plain;
    }

    static byte[] Inflate(byte[] data)
    {
        using var source = new DeflateStream(new MemoryStream(data), CompressionMode.Decompress);
        using var result = new MemoryStream(data.Length * 4);
        var chunk = new byte[81920];
        for (int read; (read = source.Read(chunk)) > 0;)
        {
            if (result.Length + read > MaxInflatedBytes) throw new InvalidDataException("The data is larger than any answer.");
            result.Write(chunk, 0, read);
        }
        return result.ToArray();
    }
}
