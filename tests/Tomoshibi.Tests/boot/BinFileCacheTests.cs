using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class BinFileCacheTests : IDisposable
{
    readonly TestFolders folders = new();
    readonly TestClock clock = TestClock.Start("2026-03-01 12:00:00");

    public BinFileCacheTests()
    {
        TestContent.Add("Talk", new TextAsset("夜"));
        TestContent.Publish();
    }

    public void Dispose()
    {
        Runtime.Stop();
        folders.Dispose();
    }

    static string? Load(string bundle, string asset = "Talk")
    {
        var path = "";
        BinFileCache.LoadFromAssetBundle(bundle, asset, ".TXT", answer => path = answer);
        Frames.Until(() => path != "");
        return path;
    }

    [Fact]
    public void An_asset_becomes_a_file_of_its_version()
    {
        var path = Load("TALK")!;
        Assert.Equal("talk.txt", Path.GetFileName(path));
        Assert.Equal("夜", File.ReadAllText(path));

        TestContent.Add("Talk", new TextAsset("朝"));
        TestContent.Publish();
        Assert.Equal("朝", File.ReadAllText(Load("talk")!));
        Assert.False(File.Exists(path));
    }

    [Fact]
    public void Files_that_nobody_asks_for_go_after_three_days()
    {
        var path = Load("talk")!;
        clock.Pass(71 * 3600);
        BinFileCache.CacheUpdate();
        Assert.Equal(path, Load("talk"));

        clock.Pass(72 * 3600);
        BinFileCache.CacheUpdate();
        Assert.False(File.Exists(path));
    }

    [Fact]
    public void Names_never_lead_out_of_the_cache()
    {
        Assert.Null(Load("talk", "../../talk"));
        Assert.Null(Load("../talk"));
        Assert.Null(Load("nobody"));
        Assert.False(Directory.Exists(BinFileCache.savePath));
    }
}
