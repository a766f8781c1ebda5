/*
 * Plays through FirstContent.Bring, which copies shipped bundles into the cache, asks the player
 * and downloads the rest. The constructor puts eight small pages on a ContentServer and loads
 * their catalogue. Bring starts the routine, Answer presses the buttons of the dialogs in the
 * order in which they must appear, and _isReady takes the outcome. CachedPages then tells what has
 * really been stored, and the server's requests tell what was downloaded.
 */
using Tomoshibi.Content.Delivery;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class FirstContentTests : IDisposable
{
    readonly TestFolders _folders = new();
    readonly ContentServer _server = new();
    /// <summary>
    /// Null while the routine runs, true when the game may go on, false when the player has to
    /// start again from the title.
    /// </summary>
    bool? _isReady;

    public FirstContentTests()
    {
        Runtime.Start(new() { Http = _server });
        GameParts.Register();
        ServerAddress.ServerID = "test";
        for (var i = 0; i < 8; i++) TestContent.Add($"Page{i}", new TextAsset($"{i}"));
        TestContent.WriteCatalogue([.. Enumerable.Range(0, 8).Select(i => $"page{i}")]);
        Assert.True(TestContent.LoadCatalogue(ContentServer.Address));
        _server.Requests.Clear();
    }

    /// <summary>
    /// Counts only pages stored in the version that the current catalogue names. Each page must be
    /// in that catalogue, or HashOf gives null and Value throws.
    /// </summary>
    static int CachedPages => Enumerable.Range(0, 8).Count(i =>
        BundleCache.Contains($"page{i}", AssetBundleDB.MainAssetBundleManifest!.HashOf($"page{i}")!.Value));

    public void Dispose()
    {
        Runtime.Stop();
        _folders.Dispose();
    }

    void Bring()
    {
        // Forgets the outcome of an earlier run, which would otherwise end the next wait at once.
        _isReady = null;
        AssetBundleController.instance.StartRoutine(FirstContent.Bring(ready => _isReady = ready));
    }

    /// <summary>
    /// Waits until the dialog is fully open before it presses, and until it is gone before it
    /// returns. So a second Answer for the same type can't catch the dialog just answered.
    /// </summary>
    static void Answer<T>(string text, bool yes) where T : NoticeDialogBase<T>
    {
        Frames.Until(() => NoticeDialogBase<T>.Registered is { IsOpend: true });
        var dialog = NoticeDialogBase<T>.Registered!;
        Assert.Contains(text, dialog._DialogText!.Value);
        if (yes) dialog.OnButton_Yes();
        else dialog.OnButton_No();
        Frames.Until(() => NoticeDialogBase<T>.Registered is null);
    }

    void Ship(params string[] names)
    {
        var folder = Directory.CreateDirectory(Path.Combine(Files.Shipped, "lab")).FullName;
        foreach (var name in names) File.Copy(Path.Combine(TestContent.MainFolder, name), Path.Combine(folder, name));
        // The list also names "lost", which has no file, so each test that ships something also
        // checks that a missing bundle is passed over. Hashes are written as 32 hexadecimal
        // digits.
        File.WriteAllText(Path.Combine(Files.Shipped, AssetBundleLocal.FileName), new AssetBundleLocal
        {
            assetBundleNames = [.. names, "lost"],
            assetBundleHashes = [.. names.Select(name => $"{Catalogue.HashOf(Path.Combine(folder, name)):x32}"), "00"],
        }.ToJson());
    }

    [Fact]
    public void TheFirstStartCopiesWhatWasShippedAndDownloadsTheRestOnce()
    {
        Ship("page0", "page1");
        Bring();
        // Only the six pages that weren't shipped are counted, and their few bytes are rounded up
        // to 0.1.
        Answer<ConfirmDialog>("データを 0.1 MBダウンロードします。", yes: true);
        Frames.Until(() => _isReady is not null);
        Assert.True(_isReady);
        Assert.Equal(8, CachedPages);
        // Sorted first, since parallel downloads arrive in any order.
        Assert.Equal(["page2", "page3", "page4", "page5", "page6", "page7"], _server.Requests.Order());

        BundleCache.Clear();
        Bring();
        Frames.Until(() => _isReady is not null);
        Assert.True(_isReady);
        // No question and no download, though the cache is empty: that the first download was
        // finished is remembered apart from the bundles, and what is missing comes when it is
        // needed.
        Assert.Equal(0, CachedPages);
    }

    [Fact]
    public void WhoWantsToWaitIsAskedAgainAtTheNextTap()
    {
        Bring();
        Answer<ConfirmDialog>("ダウンロード", yes: false);
        Frames.Until(() => _isReady is not null);
        Assert.False(_isReady);

        // A refusal isn't remembered, so the same question comes again.
        Bring();
        Answer<ConfirmDialog>("ダウンロード", yes: true);
        Frames.Until(() => _isReady is not null);
        Assert.True(_isReady);
    }

    [Fact]
    public void ThePagesToLeafThroughLeaveWithTheDownload()
    {
        TestContent.ShipSheet("Journey", "Journey1");
        var download = InitialLoadingView.Open()!;
        Assert.NotNull(Artwork.Sprite("Journey1"));
        download.StartDownload(AssetBundleDB.CheckPrefetchList());
        Frames.Until(() => !download.Alive());
        Assert.Equal((true, 8), (download.IsFinished, CachedPages));
        // The pictures are there only while the view is open; it has to release them when it
        // leaves.
        Assert.Null(Artwork.Sprite("Journey1"));
    }

    [Fact]
    public void AServerThatFailsLeadsToAQuestionAndBackToTheTitle()
    {
        // Two pages fail in a way that may pass and one is missing for good, so 8 - 3 = 5 get
        // stored. The first error is answered with another try, the second with giving up.
        _server.Trouble["page1"] = _server.Trouble["page2"] = () => ContentServer.Status(503);
        _server.Trouble["page3"] = () => ContentServer.Status(404);
        Bring();
        Answer<ConfirmDialog>("ダウンロード", yes: true);
        Answer<ErrorDialog>("通信環境をご確認ください", yes: true);
        Answer<ErrorDialog>("通信環境をご確認ください", yes: false);
        Frames.Until(() => _isReady is not null);
        Assert.False(_isReady);
        Assert.Equal(5, CachedPages);

        _server.Trouble.Clear();
        Bring();
        Answer<ConfirmDialog>("ダウンロード", yes: true);
        Frames.Until(() => _isReady is not null);
        // The second run fetches what was missing and keeps the five pages it already had.
        Assert.Equal((true, 8), (_isReady, CachedPages));
    }

    [Fact]
    public void AfterAFewFailuresTheOtherBundlesWait()
    {
        // The first eight were added by the constructor; the new catalogue then names all forty.
        for (var i = 8; i < 40; i++) TestContent.Add($"Page{i}", new TextAsset($"{i}"));
        TestContent.WriteCatalogue([.. Enumerable.Range(0, 40).Select(i => $"page{i}")]);
        Assert.True(TestContent.LoadCatalogue(ContentServer.Address));
        _server.Requests.Clear();
        var running = 0;
        var mostAtOnce = 0;
        for (var i = 0; i < 40; i++)
            _server.Trouble[$"page{i}"] = () =>
            {
                // Answers are made on several threads, so the count is changed with Interlocked.
                // The short sleep makes downloads overlap, so that the most at one time can be
                // seen.
                mostAtOnce = Math.Max(mostAtOnce, Interlocked.Increment(ref running));
                Thread.Sleep(1);
                Interlocked.Decrement(ref running);
                return new() { Content = new StringContent("<html>Please log in to this hotel's network</html>") };
            };
        Bring();
        Answer<ConfirmDialog>("ダウンロード", yes: true);
        Frames.Until(() => _server.Requests.Count >= 5);
        Frames.Run(0.5);
        // Far fewer than the forty in the catalogue: after some failures no new downloads are
        // started, and only those already under way come to an end.
        Assert.InRange(_server.Requests.Count, 5, 9);
        // Not at once: on a busy machine some of it may still be under way.
        Frames.Until(static () => Node.FindComponent<InitialLoadingView>()!.m_ProgressText.Value == "0%");
        Answer<ErrorDialog>("通信環境をご確認ください", yes: false);
        Frames.Until(() => _isReady is not null);
        Assert.False(_isReady);
        Assert.InRange(mostAtOnce, 1, 5);
    }

    [Fact]
    public void ADamagedShippedBundleIsLeftToTheServer()
    {
        Ship("page0", "page1");
        // The file no longer has the hash in the shipped list, so it must be downloaded instead of
        // copied.
        File.WriteAllText(Path.Combine(Files.Shipped, "lab", "page0"), "torn");
        Bring();
        Answer<ConfirmDialog>("ダウンロード", yes: true);
        Frames.Until(() => _isReady is not null);
        Assert.Equal((true, 8), (_isReady, CachedPages));
    }

    [Fact]
    public void WithNothingShippedTheRoadGoesOn()
    {
        Directory.CreateDirectory(Files.Shipped);
        // A valid list with nothing in it must not be taken for an error.
        File.WriteAllText(Path.Combine(Files.Shipped, AssetBundleLocal.FileName), new AssetBundleLocal().ToJson());
        Bring();
        Answer<ConfirmDialog>("ダウンロード", yes: true);
        Frames.Until(() => _isReady is not null);
        Assert.True(_isReady);
    }

    [Fact]
    public void WhoWatchesWhatPagesBringIsNotOfferedAllOfIt()
    {
        // With a logger in the scene no dialog comes and nothing is fetched beforehand, since a
        // full cache would hide which bundles a page asks for.
        new Node().Add(new AssetBundleLogger());
        Bring();
        Frames.Until(() => _isReady is not null);
        Assert.Equal((true, 0), (_isReady, CachedPages));
    }

    [Fact]
    public void AFullDiskIsNamed()
    {
        BundleCache.Clear();
        // A file in place of the folder makes each write fail like a full disk. The message must
        // speak of space, not of the connection.
        File.WriteAllText(Path.Combine(Files.Cache, "bundles"), "");
        Bring();
        Answer<ConfirmDialog>("ダウンロード", yes: true);
        Answer<ErrorDialog>("空き容量", yes: false);
        Frames.Until(() => _isReady is not null);
        Assert.False(_isReady);
    }

    /// <summary>
    /// In turn: two names with only one hash, no names at all, a JSON null, and text that isn't
    /// JSON. Each gives null instead of an exception.
    /// </summary>
    [Theory]
    [InlineData("""{"assetBundleNames":["a","b"],"assetBundleHashes":["00"]}""")]
    [InlineData("""{"assetBundleNames":null}""")]
    [InlineData("null")]
    [InlineData("<html>")]
    public void AListThatDoesNotFitTogetherIsNone(string json)
    {
        File.WriteAllText(Path.Combine(Directory.CreateDirectory(Files.Shipped).FullName, AssetBundleLocal.FileName), json);
        Assert.Null(AssetBundleLocal.Load());
    }

    /// <summary>
    /// One byte more than 1 &lt;&lt; 20 already gives 1.1. In the last row 4,000,000,000 /
    /// 1,048,576 = 3814.697, rounded up to 3814.7; the sum is too large for an int and has to be
    /// added up as a long.
    /// </summary>
    [Theory]
    [InlineData("0.1", 1)]
    [InlineData("1", 1 << 20)]
    [InlineData("1.1", (1 << 20) + 1)]
    [InlineData("3814.7", 2_000_000_000, 2_000_000_000)]
    public void SizesAreRoundedUp(string size, params int[] bytes) =>
        Assert.Equal(size, FirstContent.SizeOf(bytes.Select(size => new AssetBundleDB.PrefetchAssetData("", "", 0, size))));
}
