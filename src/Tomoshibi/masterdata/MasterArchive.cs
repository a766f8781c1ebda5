using System.IO.Compression;
using System.IO.Hashing;

namespace Tomoshibi;

/// <summary>
/// The archive of master tables that the server hands out: a ZIP file with two entries a table, the encrypted rows and,
/// under the same name with ".iv", their initialisation vector.
/// </summary>
public sealed class MasterArchive
{
    readonly byte[] key;
    readonly List<Source> _sources = [];

    /// <exception cref="InvalidDataException">The data is no ZIP file or is damaged.</exception>
    public MasterArchive(byte[] data, byte[] key)
    {
        this.key = key;
        using var zip = new ZipArchive(new MemoryStream(data));
        foreach (var entry in zip.Entries)
        {
            string name = Path.GetFileNameWithoutExtension(entry.Name);
            var source = _sources.Find(source => source.Name == name);
            if (source is null) _sources.Add(source = new Source(name));

            var bytes = ReadEntry(entry, data.Length);
            if (Path.GetExtension(entry.Name) == ".iv") source.IV = bytes;
            else source.Data = bytes;
        }
    }

    public int Count => _sources.Count;

    /// <summary>Reads all tables at once, for programs without frames to keep going.</summary>
    public static JsonRpc.MasterDownloadRes ReadAll(byte[] data, byte[] key)
    {
        var archive = new MasterArchive(data, key);
        var record = new JsonRpc.MasterDownloadRes();
        for (int i = 0; i < archive.Count; i++) archive.ReadTable(i, record);
        return record;
    }

    /// <summary>Reads one table into its field of the record. Several threads may read different tables.</summary>
    public void ReadTable(int index, JsonRpc.MasterDownloadRes record)
    {
        var source = _sources[index];
        if (source.Data is null || source.IV is null)
        {
            Log.Warning($"master table without its other half: {source.Name}");
            return;
        }

        var rows = JsonRpc.DecryptBytesRaw(key, source.IV, source.Data, compressed: true);
        Log.Info("decode:" + source.Name);
        MasterTables.Find(source.Name)?.Decode(record, rows);
    }

    static byte[] ReadEntry(ZipArchiveEntry entry, int archiveLength)
    {
        // Encrypted bytes don't shrink: an entry larger than the whole archive has a forged length.
        if (entry.Length > archiveLength) throw new InvalidDataException($"{entry.FullName}: impossible length");

        var bytes = new byte[entry.Length];
        using var stream = entry.Open();
        stream.ReadExactly(bytes);
        if (Crc32.HashToUInt32(bytes) != entry.Crc32) throw new InvalidDataException($"{entry.FullName}: wrong checksum");
        return bytes;
    }

    sealed class Source(string name)
    {
        public string Name => name;
        public byte[]? IV { get; set; }
        public byte[]? Data { get; set; }
    }
}
