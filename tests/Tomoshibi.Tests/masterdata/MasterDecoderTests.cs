/*
 * Writes a small set of tables into an encrypted archive, damages it in some tests and checks what
 * MasterDecoder and MasterArchive make of it. Sample gives the tables, Rezip changes entries of
 * the finished archive, and Decode turns the two callbacks of the decoder into one result.
 * Log.Write is replaced while a test runs, so that messages can be checked.
 */
using System.IO.Compression;
using System.Security.Cryptography;
using Tomoshibi.Content.MasterData;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class MasterDecoderTests : IDisposable
{
    /// <summary>
    /// Made anew for each run and used for both writing and reading, so no test depends on a
    /// certain key.
    /// </summary>
    static readonly byte[] s_key = RandomNumberGenerator.GetBytes(16);

    /// <summary>
    /// Field initialisers run before the constructor's body, so this holds the earlier writer,
    /// which Dispose puts back.
    /// </summary>
    readonly Action<LogLevel, string> _write = Log.Write;
    readonly List<string> _log = [];

    public MasterDecoderTests()
    {
        Log.Write = (_, text) => { lock (_log) _log.Add(text); };
        Runtime.Start();
    }

    public void Dispose()
    {
        Runtime.Stop();
        Log.Write = _write;
    }

    static JsonRpc.MasterDownloadRes Sample() => new()
    {
        mst_units = [new() { id = 9, name = "灯", size = 100 }, new() { id = 1 }, new() { id = 5, offset = 1.5f }],
        mst_unit_voice_list = [new() { id = 3, kindIdName = "v" }],
        mst_worlds = [],
    };

    (JsonRpc.MasterDownloadRes? Record, string? Error) Decode(byte[] data)
    {
        // Both callbacks write into this one captured variable. As long as it equals its default
        // neither has brought anything, so the frames go on.
        var result = (Record: default(JsonRpc.MasterDownloadRes), Error: default(string));
        MasterDecoder.Decode(data, s_key, record => result.Record = record, error => result.Error = error);
        Frames.Until(() => result != default);
        return result;
    }

    static byte[] Rezip(byte[] archive, Action<ZipArchive> change)
    {
        // Filled by Write because a MemoryStream made around an array can't grow, and an update
        // may need more room.
        var stream = new MemoryStream();
        stream.Write(archive);
        // The archive writes its changes when it is disposed, so that has to happen before
        // ToArray; leaveOpen keeps the stream usable until then.
        using (var zip = new ZipArchive(stream, ZipArchiveMode.Update, leaveOpen: true)) change(zip);
        return stream.ToArray();
    }

    [Fact]
    public void TablesTravelThroughTheArchiveAndBecomeCurrent()
    {
        // Sample has no mst_tags, so this row has to outlast the set-up below.
        new MstTag().list.Add(new() { id = 1 });
        var record = Decode(TableArchive.Write(Sample(), s_key)).Record!;
        Assert.Equal("v", Assert.Single(record.mst_unit_voice_list!).kindIdName);
        Assert.Null(record.mst_tags);

        MasterDecoder.SetupMaster(record);
        // The sample lists them as 9, 1, 5; the set-up sorts them by id.
        Assert.Equal([1, 5, 9], MstUnit.instance.list.Select(unit => unit.id));
        Assert.Equal(("灯", 100), (MstUnit.instance.Search(9)!.name, MstUnit.instance.Search(9)!.size));
        Assert.Equal(1.5f, MstUnit.instance.Search(5)!.offset);
        // An empty table does replace the old one, unlike a table that is null.
        Assert.Empty(MstWorld.instance.list);
        Assert.Single(MstTag.instance.list); // not in the download, so the old rows stay
    }

    [Fact]
    public void ATableWithoutItsOtherHalfIsSkipped()
    {
        // Only the .iv entry goes. The table is then left null and named in the log, while the
        // others are still read.
        byte[] data = Rezip(TableArchive.Write(Sample(), s_key), zip => zip.GetEntry("mst_units.iv")!.Delete());
        var record = Decode(data).Record!;
        Assert.Null(record.mst_units);
        Assert.NotNull(record.mst_worlds);
        Assert.Contains(_log, text => text.Contains("mst_units"));
    }

    [Fact]
    public void OneBrokenTableFailsTheDownload()
    {
        byte[] data = Rezip(TableArchive.Write(Sample(), s_key), zip =>
        {
            using var iv = zip.GetEntry("mst_units.iv")!.Open();
            // An entry that is there but cut short counts as damage, and then even the intact
            // tables are not delivered.
            iv.SetLength(7);
        });
        Assert.Equal((null, "接続に失敗しました。少しお待ちいただいてから再度お試しください。"), Decode(data));
        Assert.Equal((null, "接続に失敗しました。少しお待ちいただいてから再度お試しください。"), Decode([1, 2, 3]));
    }

    [Fact]
    public void DamagedArchivesFailWithoutAskingForMemory()
    {
        Log.Write = (_, _) => { };
        byte[] good = TableArchive.Write(Sample(), s_key);
        // A fixed seed, so a failing round comes back on the next run.
        var random = new Random(1);
        for (int i = 0; i < 3000; i++)
        {
            byte[] bad = Mutations.Of(good, random);
            // Counts this thread only, which is why ReadAll is called directly and not through
            // Decode.
            long before = GC.GetAllocatedBytesForCurrentThread();
            try
            {
                // A round may succeed or end in one of the faults named below; any other exception
                // fails the test.
                MasterArchive.ReadAll(bad, s_key);
            }
            catch (Exception fault) when (fault is InvalidDataException or CryptographicException or FormatException or EndOfStreamException)
            {
            }
            // At most 4 MiB for each round, the cost of a thrown fault included, so a damaged
            // length must not lead to a huge buffer.
            Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 4 << 20);
        }
    }
}
