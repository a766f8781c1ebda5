/*
 * Checks how BinFileCache writes an asset out of a bundle into a file of its own, renews it with
 * the content and removes it later. The constructor publishes one text, Load waits for the path,
 * and a test clock lets days pass at once.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class BinFileCacheTests : IDisposable
{
    readonly TestFolders _folders = new();
    readonly TestClock _clock = TestClock.Start("2026-03-01 12:00:00");

    public BinFileCacheTests()
    {
        TestContent.Add("Talk", new TextAsset("夜"));
        TestContent.Publish();
    }

    public void Dispose()
    {
        Runtime.Stop();
        _folders.Dispose();
    }

    /// <summary>
    /// An empty path means that no answer has come yet; null is the answer for a failure.
    /// </summary>
    static string? Load(string bundle, string asset = "Talk", string extension = ".TXT")
    {
        var path = "";
        BinFileCache.LoadFromAssetBundle(bundle, asset, extension, answer => path = answer);
        Frames.Until(() => path != "");
        return path;
    }

    [Fact]
    public void AnAssetBecomesAFileOfItsVersion()
    {
        var path = Load("TALK")!;
        Assert.Equal("talk.txt", Path.GetFileName(path));
        Assert.Equal("夜", File.ReadAllText(path));
        Assert.Equal("talk.csv", Path.GetFileName(Load("talk", extension: ".csv")));
        Assert.True(File.Exists(path));

        TestContent.Add("Talk", new TextAsset("朝"));
        TestContent.Publish();
        Assert.Equal("朝", File.ReadAllText(Load("talk")!));
        // The file of the old version is deleted when the new one is written.
        Assert.False(File.Exists(path));
    }

    [Fact]
    public void FilesThatNobodyAsksForGoAfterThreeDays()
    {
        var path = Load("talk")!;
        _clock.Pass(71 * 3600);
        BinFileCache.CacheUpdate();
        // After 71 hours the file is still there, and asking for it starts the three days anew: it
        // goes 72 hours from here, not one.
        Assert.Equal(path, Load("talk"));

        _clock.Pass(72 * 3600);
        BinFileCache.CacheUpdate();
        Assert.False(File.Exists(path));
    }

    [Fact]
    public void NamesNeverLeadOutOfTheCache()
    {
        Assert.Null(Load("talk", "../../talk"));
        Assert.Null(Load("../talk"));
        Assert.Null(Load("nobody"));
        // Refused names leave no trace, not even the folder.
        Assert.False(Directory.Exists(BinFileCache.savePath));
    }
}
