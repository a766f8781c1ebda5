/*
 * Checks how AssetBundleController and BundleCache find, download, store and release bundles, with
 * a ContentServer that can be told to fail. The constructor only registers two text assets; Open
 * publishes them, loads the catalogue and forgets the requests made so far, and may be called
 * again to bring out changed content. Loads answer through callbacks while frames run, so each
 * test steps frames until the answer has come. The server's list of requests then tells whether
 * something came over the network or from the cache.
 */
using Tomoshibi.Content.Delivery;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class AssetBundleTests : IDisposable
{
    readonly TestFolders _folders = new();
    readonly ContentServer _server = new();

    public AssetBundleTests()
    {
        Runtime.Start(new() { Http = _server });
        GameParts.Register();
        // Only registered here; it takes Open, or a test's own Publish, to put it on the server.
        TestContent.Add("Letter", new TextAsset("届け先のない手紙"));
        TestContent.Add("Map", new TextAsset("地図"));
    }

    public void Dispose()
    {
        Runtime.Stop();
        _folders.Dispose();
    }

    void Open()
    {
        TestContent.Publish();
        Assert.True(TestContent.LoadCatalogue(ContentServer.Address));
        _server.Requests.Clear();
    }

    /// <summary>
    /// Bundles are named like their asset, but in lower case. A separate flag tells that the answer
    /// has come, because null is a valid answer: waiting for a text would never end for a bundle
    /// that is missing.
    /// </summary>
    static string? Read(string name)
    {
        TextAsset? text = null;
        var isDone = false;
        AssetBundleController.LoadAsset<TextAsset>(name.ToLowerInvariant(), name, asset => (text, isDone) = (asset, true));
        Frames.Until(() => isDone);
        return text?.Text;
    }

    [Fact]
    public void ABundleIsDownloadedOnceAndSharedWhileItIsOpen()
    {
        Open();
        var texts = new List<string?>();
        // Both loads begin before any frame has run, so the second meets a download that is still
        // under way.
        for (var i = 0; i < 2; i++)
            AssetBundleController.LoadAsset<TextAsset>("letter", "Letter", asset => texts.Add(asset?.Text));
        Frames.Until(() => texts.Count == 2);
        Assert.Equal(["届け先のない手紙", "届け先のない手紙"], texts);
        Assert.Equal("届け先のない手紙", Read("Letter"));
        // Three loads, one request: two shared the download, and Read found the bundle already
        // there.
        Assert.Equal(["letter"], _server.Requests);

        // Starts with a texture, so that the null handed over for an asset of another type can be
        // told from no answer at all.
        Texture? wrongType = Texture.White;
        AssetBundleController.LoadAsset<Texture>("letter", "Letter", asset => wrongType = asset);
        Frames.Until(() => wrongType is null);
    }

    [Fact]
    public void NewContentReplacesTheOld()
    {
        Open();
        Read("Letter");
        TestContent.Add("Letter", new TextAsset("返事"));
        Open();
        Assert.Equal("返事", Read("Letter"));
        // The file of the old version must go once the new one is stored, or the cache would grow
        // with each update.
        Assert.Single(Directory.GetFiles(Path.Combine(Files.Cache, "bundles", "letter")));
    }

    [Fact]
    public void MissingAndUnknownBundlesEndAtOnceWithNothing()
    {
        Open();
        _server.Trouble["letter"] = () => ContentServer.Status(404);
        Assert.Null(Read("Letter"));
        Assert.Null(Read("Nobody"));
        // A 404 is final and isn't tried again, and a name that the catalogue lacks never reaches
        // the server.
        Assert.Equal(["letter"], _server.Requests);
        // Only failures that may pass, such as the 503 further down, count as download errors; a
        // missing bundle must not hold up the game.
        Assert.False(AssetBundleController.IsDownloadError());
        Assert.Equal("地図", Read("Map"));
    }

    [Fact]
    public void WhatIsNoBundleOrADamagedOneDoesNotStay()
    {
        Open();
        // The status is 200, so only the content shows that this is no bundle.
        _server.Trouble["letter"] = () => new() { Content = new StringContent("<html>Please log in to this hotel's network</html>") };
        Assert.Null(Read("Letter"));
        _server.Trouble.Clear();
        // Had the page been stored as the bundle, this would read it from the cache and fail
        // again.
        Assert.Equal("届け先のない手紙", Read("Letter"));

        Damage("letter");
        _server.Requests.Clear();
        Assert.Equal("届け先のない手紙", Read("Letter"));
        // The damage is noticed on opening, and the bundle is fetched once more without the caller
        // knowing.
        Assert.Equal(["letter"], _server.Requests);
    }

    [Fact]
    public void ADamagedListIsFetchedAnew()
    {
        TestContent.Publish("letter");
        Assert.True(TestContent.LoadCatalogue(ContentServer.Address));
        // The list of bundles lies in the same cache as the bundles themselves. Loading the
        // catalogue again must replace the damaged copy rather than fail on it or take it for
        // good.
        Damage(AssetBundleLog.BundleName);
        Assert.True(TestContent.LoadCatalogue(ContentServer.Address));
        Assert.Equal("letter", Assert.Single(AssetBundleDB.CheckPrefetchList()).assetBundleName);
    }

    // As after a power cut: the file is as long as it was, but its last bytes never reached the disk.
    static void Damage(string bundle)
    {
        // Single also demands that just one version is cached; Damage can be called only after the
        // bundle has been downloaded.
        var cached = Directory.GetFiles(Path.Combine(Files.Cache, "bundles", bundle)).Single();
        var file = File.ReadAllBytes(cached);
        file.AsSpan(^16..).Clear();
        File.WriteAllBytes(cached, file);
    }

    [Fact]
    public void AnOverloadedServerIsAskedThreeTimesAndThenWhenThePlayerWants()
    {
        Open();
        _server.Trouble["letter"] = () => ContentServer.Status(503);
        string? text = null;
        AssetBundleController.LoadAsset<TextAsset>("letter", "Letter", asset => text = asset?.Text);
        // The three tries with their pauses take longer than 5.5 seconds, and no error is reported
        // before the last has failed.
        Frames.Run(5.5);
        Assert.False(AssetBundleController.IsDownloadError());
        Frames.Until(AssetBundleController.IsDownloadError);
        // While this dialog is open the player is the one to decide, so 30 seconds bring no fourth
        // request.
        ErrorDialog.OpenReply("", "", static _ => { });
        Frames.Run(30);
        Assert.Equal(3, _server.Requests.Count);
        Assert.True(AssetBundleController.IsDownloadError("letter"));

        _server.Trouble.Clear();
        // Stands for the player's wish to try again: the load that is still waiting goes on and
        // calls its callback.
        AssetBundleController.ResetRetryCount();
        Frames.Until(() => text is not null);
        Assert.False(AssetBundleController.IsDownloadError());
    }

    [Fact]
    public void WhereNobodyAsksThePlayerContentComesByItselfAfterAnOutage()
    {
        Open();
        _server.Trouble["letter"] = () => ContentServer.Status(503);
        string? text = null;
        AssetBundleController.LoadAsset<TextAsset>("letter", "Letter", asset => text = asset?.Text);
        Frames.Until(AssetBundleController.IsDownloadError);
        _server.Trouble.Clear();
        // No dialog is open and nobody resets the count, so the waiting load has to try again by
        // itself.
        Frames.Until(() => text is not null);
    }

    [Fact]
    public void WithoutRoomOnTheDiskTheGameStillGetsItsContent()
    {
        Open();
        // A file where the folder should be: nothing can be written, whoever asks.
        BundleCache.Clear();
        File.WriteAllText(Path.Combine(Files.Cache, "bundles"), "");
        Assert.Equal("届け先のない手紙", Read("Letter"));
        Assert.Equal("届け先のない手紙", Read("Letter"));
        // Nothing could be stored, so each read needs its own download, but both still get their
        // text.
        Assert.Equal(2, _server.Requests.Count);
    }

    [Fact]
    public async Task NamesNeverLeadOutOfTheCache()
    {
        // Names become folders in the cache, so separators of either kind, drive prefixes, parent
        // folders, empty names and null characters are refused.
        Assert.All(["..", "../letter", "a/b", @"a\b", "c:letter", "", "a\0b"], name => Assert.False(BundleCache.IsName(name)));
        Assert.All(["letter", "assetbundlesign.asset", "map000001s", "手紙"], name => Assert.True(BundleCache.IsName(name)));

        using var request = BundleCache.Fetch(ContentServer.Address, "../../letter", 1);
        // A bad name doesn't throw: the request ends without a file and without having asked the
        // server.
        await request.Send();
        Assert.Null(request.File);
        Assert.Empty(_server.Requests);
    }

    [Fact]
    public void ABundleBuildsOnWhatTheCatalogueNamesWithIt()
    {
        // Both pictures use a texture called "Ink", 2 wide in "ink" and 8 wide in "paint". Each
        // must get the one from the bundle that the catalogue names for it, not from whichever is
        // open.
        PublishPictures(inkWidth: 2);
        Assert.Equal(8, WidthOf("poster")); // its "paint" holds an "Ink", too, and stays open
        Assert.Equal(2, WidthOf("picture"));

        PublishPictures(inkWidth: 4);
        // The name and the picture are the same as before, so a width of 4 shows that the shared
        // bundle was renewed, too.
        Assert.Equal(4, WidthOf("picture"));

        static void PublishPictures(int inkWidth)
        {
            AddPicture("picture", "ink", inkWidth);
            AddPicture("poster", "paint", 8);
            TestContent.Publish();
            // Comes after Publish, so that the list which says what each bundle builds on is the
            // one that gets loaded.
            Catalogue.WriteMain(
                TestContent.MainFolder, [], new Dictionary<string, string[]> { ["picture"] = ["ink"], ["poster"] = ["paint"] });
            Assert.True(TestContent.LoadCatalogue(ContentServer.Address));
        }

        static void AddPicture(string name, string sharedName, int width)
        {
            var ink = new Texture(width, 2);
            var shared = new BundleWriter();
            shared.Add("Ink", ink);
            var picture = new BundleWriter();
            // Before the sprite is added, so that its texture is taken from the shared bundle
            // instead of being packed a second time.
            picture.BuildOn(shared);
            picture.Add("Picture", new Sprite(ink));
            File.WriteAllBytes(Path.Combine(TestContent.MainFolder, sharedName), shared.ToArray());
            File.WriteAllBytes(Path.Combine(TestContent.MainFolder, name), picture.ToArray());
        }

        static int WidthOf(string bundle)
        {
            Sprite? sprite = null;
            AssetBundleController.LoadAsset<Sprite>(bundle, "Picture", asset => sprite = asset);
            Frames.Until(() => sprite is not null);
            return sprite!.Texture.Width;
        }
    }

    [Fact]
    public void AStoppedLoadAndAFailingOneLeaveTheBundleToTheNext()
    {
        Open();
        _server.Trouble["letter"] = () => ContentServer.Status(503);
        var load = AssetBundleController.LoadAsset<TextAsset>("letter", "Letter", _ => { });
        Frames.Until(() => _server.Requests.Count > 0);
        // Stopped between its tries. The bundle must not stay reserved for a load that no longer
        // exists.
        load.Stop();
        _server.Trouble.Clear();

        TextAsset? first = null;
        load = AssetBundleController.LoadAsset<TextAsset>("letter", "Letter", asset =>
        {
            first = asset;
            return Begin();
        });
        // Waits for the end of the whole load and not just for the asset, because the routine
        // returned by the callback fails a frame later.
        Frames.Until(() => load.IsDone);
        TextAsset? second = null;
        AssetBundleController.LoadAsset<TextAsset>("letter", "Letter", asset => second = asset);
        Frames.Until(() => second is not null);
        // An open bundle would have returned the same asset.
        Assert.NotSame(first, second);

        static System.Collections.IEnumerator Begin()
        {
            yield return Fail();
        }

        static System.Collections.IEnumerator Fail()
        {
            // Puts the failure into a later frame and into a nested routine, where the loader
            // can't catch it around its call of the callback.
            yield return null;
            throw new InvalidOperationException();
        }
    }

    [Fact]
    public void ASceneCanBeLoadedWhileItsBundleIsOpen()
    {
        var bundle = new BundleWriter();
        bundle.AddScene("Stage", () => [new Node("Gate")]);
        File.WriteAllBytes(Path.Combine(TestContent.MainFolder, "stage"), bundle.ToArray());
        Open();

        // The bundle stays open as long as the routine runs and is closed afterwards; that's why
        // the scene no longer exists at the end, while its node has been found.
        AssetBundleController.LoadLevel("stage", LoadIt);
        Frames.Until(() => Node.Find("Gate") is not null);
        Frames.Run(1);
        Assert.False(Scenes.Exists("Stage"));

        static System.Collections.IEnumerator LoadIt(string? scene)
        {
            // Waiting for Done keeps the bundle open until the scene is complete. Without it the
            // routine would end at once.
            yield return Scenes.Load(scene!, additive: true).Done;
        }
    }

    [Fact]
    public void ACatalogueWithAPartMissingIsNone()
    {
        TestContent.Publish("letter", "gone", "map");
        // Otherwise a part stored earlier could stand in for the one that the server refuses.
        BundleCache.Clear();
        _server.Trouble["scenarioinitialassetbundle.asset"] = () => ContentServer.Status(404);
        Assert.False(TestContent.LoadCatalogue(ContentServer.Address));
        // A failed catalogue leaves no names behind, so that nothing is loaded from half a list.
        Assert.Empty(AssetBundleController.GetAllAssetBundleNames());
        Assert.Null(Read("Letter"));

        _server.Trouble.Clear();
        Assert.True(TestContent.LoadCatalogue(ContentServer.Address));
        Read("Map");
        // Of the three names, "map" has just been cached and "gone" has no content behind it,
        // which leaves "letter".
        var missing = Assert.Single(AssetBundleDB.CheckPrefetchList());
        Assert.Equal("letter", missing.assetBundleName);
        Assert.Equal(new FileInfo(Path.Combine(TestContent.MainFolder, "letter")).Length, missing.size);
    }

    [Fact]
    public void TheCacheForgetsWhatNobodyUsesAndKeepsWithinItsSize()
    {
        Open();
        Read("Letter");
        Read("Map");
        var letter = Directory.GetFiles(Path.Combine(Files.Cache, "bundles", "letter")).Single();
        File.SetLastWriteTimeUtc(letter, DateTime.UtcNow.AddDays(-31));
        var halfWritten = letter + ".part";
        File.WriteAllText(halfWritten, "");
        File.SetLastWriteTimeUtc(halfWritten, DateTime.UtcNow.AddHours(-1));
        // The letter is 31 days old and the limit is 30. The half-written file goes after an hour
        // already. The size limit of 1 << 30 bytes is far too large to matter here.
        BundleCache.Trim(TimeSpan.FromDays(30), 1 << 30);
        Assert.False(File.Exists(letter) || File.Exists(halfWritten));

        // Ten bytes are less than the map needs, so it goes in spite of its age, and the next read
        // downloads it.
        BundleCache.Trim(TimeSpan.FromDays(30), 10);
        _server.Requests.Clear();
        Read("Map");
        Assert.Equal(["map"], _server.Requests);
        Assert.True(BundleCache.Clear());
    }
}
