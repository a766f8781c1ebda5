/*
 * Turns a record of tables into an encrypted zip archive, and loads one again with the key file
 * beside it. Write takes the rows of each table through Pack, Deflate and Encrypt. That order
 * matters, as encrypted bytes hardly shrink. Load leaves the decoding to MasterArchive, so a
 * change of format here needs the same change there.
 */
using System.Buffers;
using System.IO.Compression;
using System.Reflection;
using System.Security.Cryptography;
using MessagePack;

namespace Tomoshibi.Content.MasterData;

/// <summary>The archive that the game downloads at login: every table packed and encrypted, beside its IV.</summary>
public static class TableArchive
{
    /// <summary>Writes the archive and a new key beside it, which the server hands out with the archive's address.</summary>
    public static void Save(string path, JsonRpc.MasterDownloadRes record)
    {
        var key = RandomNumberGenerator.GetBytes(16);
        File.WriteAllBytes(path, Write(record, key));
        // The key is new at each save, so an archive opens only with the key file of the same
        // call.
        File.WriteAllBytes(KeyPath(path), key);
    }

    public static JsonRpc.MasterDownloadRes Load(string path) =>
        MasterArchive.ReadAll(File.ReadAllBytes(path), File.ReadAllBytes(KeyPath(path)));

    public static byte[] Write(JsonRpc.MasterDownloadRes record, byte[] key)
    {
        var result = new MemoryStream();
        using (var archive = new ZipArchive(result, ZipArchiveMode.Create))
        {
            foreach (var table in MasterTables.All)
            {
                // A table whose rows are null gets no entry at all, while an empty array still
                // gets one.
                if (table.GetRows(record) is not { } rows) continue;

                var iv = RandomNumberGenerator.GetBytes(16);
                AddEntry(archive, table.EntryName + ".dat", Encrypt(Deflate(Pack(rows, table.Columns)), key, iv));
                AddEntry(archive, table.EntryName + ".iv", iv);
            }
        }
        // The zip directory is written only when the archive is disposed, so the bytes are taken
        // after that block.
        return result.ToArray();
    }

    static string KeyPath(string archive) => Path.ChangeExtension(archive, ".key");

    /// <summary>The rows as MessagePack. Columns at 0, false and empty are left out: they read the same.</summary>
    internal static ReadOnlyMemory<byte> Pack(Array rows, FieldInfo[] fields)
    {
        var buffer = new ArrayBufferWriter<byte>();
        var writer = new MessagePackWriter(buffer) { OldSpec = true };
        writer.WriteArrayHeader(rows.Length);
        foreach (var row in rows)
        {
            // The map header needs the count first, so the columns are filtered before anything is
            // written. A row with id 5, an empty name and a false flag becomes a map of one pair.
            var columns = Array.FindAll(fields, field => !IsDefault(field.GetValue(row)));
            writer.WriteMapHeader(columns.Length);
            foreach (var column in columns)
            {
                writer.Write(column.Name);
                WriteValue(ref writer, column.GetValue(row));
            }
        }
        writer.Flush();
        return buffer.WrittenMemory;
    }

    static bool IsDefault(object? value) =>
        value is null or "" or false or 0f || (value is int or Enum && Convert.ToInt32(value) == 0);

    static void WriteValue(ref MessagePackWriter writer, object? value)
    {
        switch (value)
        {
            case string text: writer.Write(text); break;
            case float number: writer.Write(number); break;
            case bool flag: writer.Write(flag); break;
            // Integers and enumerations both end up here as numbers. Null doesn't, as Pack has
            // left it out.
            default: writer.Write(Convert.ToInt32(value)); break;
        }
    }

    static byte[] Deflate(ReadOnlyMemory<byte> data)
    {
        var result = new MemoryStream();
        // Disposing the stream writes the last block; without that the result would be cut short.
        using (var deflate = new DeflateStream(result, CompressionLevel.SmallestSize)) deflate.Write(data.Span);
        return result.ToArray();
    }

    static byte[] Encrypt(byte[] data, byte[] key, byte[] iv)
    {
        using var aes = Aes.Create();
        aes.Key = key;
        // Zeros fill the last block of 16 bytes: 20 bytes become 32. The length isn't stored, but
        // deflated data marks its own end.
        return aes.EncryptCbc(data, iv, PaddingMode.Zeros);
    }

    static void AddEntry(ZipArchive archive, string name, byte[] data)
    {
        // Encrypted bytes wouldn't get smaller, so they are only stored. The stream has to be
        // closed before the archive can open its next entry.
        using var stream = archive.CreateEntry(name, CompressionLevel.NoCompression).Open();
        stream.Write(data);
    }
}
