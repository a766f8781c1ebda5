/*
 * Compares reading the master archive with the bare decryption and inflation of its tables, and
 * also times a search by id. Setup writes the shipped tables to an archive in memory, keeps it for
 * DecodeArchive, and takes its entries apart for the baseline. Both of these hand out their tables
 * through OnAllThreads, so that they differ only in the work for each table.
 */
using System.IO.Compression;
using System.Security.Cryptography;
using BenchmarkDotNet.Attributes;
using Tomoshibi.Content.MasterData;
using Tomoshibi.Engine;

namespace Tomoshibi.Bench;

/// <summary>
/// Unpacking the whole master archive on four threads, against only decrypting and inflating the same bytes on them:
/// it should take less than twice as long.
/// </summary>
[MemoryDiagnoser]
public class MasterDataBenchmark
{
    const int Threads = 4;

    readonly byte[] _key = RandomNumberGenerator.GetBytes(16);
    MasterArchive _archive = null!;
    (byte[] Data, byte[] IV)[] _tables = [];

    [GlobalSetup]
    public void SetUp()
    {
        Log.Minimum = LogLevel.Error;
        var data = TableArchive.Write(ShippedTables.Read(), _key);
        _archive = new MasterArchive(data, _key);

        using var zip = new ZipArchive(new MemoryStream(data));
        // Entries come in twos, a table's data followed by its IV, so the order of the archive
        // must be kept.
        _tables = [.. zip.Entries.Select(Read).Chunk(2).Select(pair => (pair[0], pair[1]))];
        // Fills the tables that SearchById looks into.
        MasterDecoder.SetupMaster(MasterArchive.ReadAll(data, _key));
    }

    static byte[] Read(ZipArchiveEntry entry)
    {
        var bytes = new byte[entry.Length];
        using var stream = entry.Open();
        stream.ReadExactly(bytes);
        return bytes;
    }

    [Benchmark(Baseline = true)]
    public void DecryptAndInflate() =>
        OnAllThreads(_tables.Length, i => JsonRpc.DecryptBytesRaw(_key, _tables[i].IV, _tables[i].Data, compressed: true));

    [Benchmark]
    public void DecodeArchive()
    {
        // One record for all threads, new for each call.
        var record = new JsonRpc.MasterDownloadRes();
        OnAllThreads(_archive.Count, i => _archive.ReadTable(i, record));
    }

    [Benchmark]
    public MstUnit.Param? SearchById() => MstUnit.instance.Search(100101);

    static void OnAllThreads(int count, Action<int> work)
    {
        // Starts at -1, so that the first increment gives index 0. Each index goes to exactly one
        // thread; with 10 tables, the results 10 to 13 end the four threads.
        int next = -1;
        var threads = new Thread[Threads];
        for (int t = 0; t < Threads; t++)
        {
            threads[t] = new Thread(() =>
            {
                for (int i; (i = Interlocked.Increment(ref next)) < count;) work(i);
            });
            threads[t].Start();
        }
        foreach (var thread in threads) thread.Join();
    }
}
