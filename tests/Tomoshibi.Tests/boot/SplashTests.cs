/*
 * Takes the game through its splash scene against a server double: the version check, the
 * catalogue, maintenance, refusals and what is left of an earlier session. The constructor writes
 * the client version, the server list and a catalogue before a test calls Start. Answer sets what
 * the boot check returns and may be called again midway, as the next request sees the new answer.
 * Reaching the title scene means that the check and the catalogue both went well.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class SplashTests : IDisposable
{
    /// <summary>
    /// These are bare JSON members, set into an answer after a comma. The current and the next
    /// addresses differ, so a test can tell which set was taken.
    /// </summary>
    const string Addresses = """
        "current_api_server":"https://game.test/index.php/","current_assets_url":"https://files.test/","current_scenarioassets_url":"https://story.test/",
        "next_api_server":"https://next.test/index.php/","next_assets_url":"https://next-files.test/","next_scenarioassets_url":"https://next-story.test/"
        """;

    readonly GameServerDouble _server = new();
    readonly TestFolders _folders = new();

    public SplashTests()
    {
        var texts = Directory.CreateDirectory(Path.Combine(Files.Shipped, "texts")).FullName;
        // The client is 1.2.0 in these tests, and the version ranges in the answers are to be read
        // against that.
        File.WriteAllText(Path.Combine(texts, "ClientVersion.txt"), "1.2.0\n");
        File.WriteAllText(Path.Combine(texts, "Servers.txt"), "server5.0 https://game.test/\n");
        TestContent.WriteCatalogue();
    }

    /// <summary>
    /// The double answers requests for catalogue files too, so the checks are picked out by their
    /// path.
    /// </summary>
    List<GameServerDouble.Request> Checks => _server.Requests.FindAll(request => request.Path == "/index.php/boot/check");

    /// <summary>
    /// Null while no splash is in the scene, so the waits on it simply go on.
    /// </summary>
    static string? Message => Node.FindComponent<SplashController>()?.m_Message.Value;

    public void Dispose()
    {
        _server.Dispose();
        _folders.Dispose();
    }

    /// <summary>
    /// 1.2.0 is still inside 1.0.0..1.2.0, as the upper end belongs to the range. Above 1.1.9, or
    /// above the single version 1.1.0, the client is newer than required and goes to the next
    /// server.
    /// </summary>
    [Theory]
    [InlineData("1.0.0..1.2.0", "https://game.test/index.php/", "https://files.test/", false)]
    [InlineData("1.0.0..1.1.9", "https://next.test/index.php/", "https://next-files.test/", true)]
    [InlineData("1.1.0", "https://next.test/index.php/", "https://next-files.test/", true)]
    public void TheAnswerSaysWhereToGoOn(string versions, string api, string files, bool isNext)
    {
        Answer($$"""{"res":0,"require_client_android_version":"{{versions}}","continue_id":7,{{Addresses}}}""");
        Start();
        Frames.Until(() => Scenes.Active.Name == TitleMain.SceneName);

        Assert.Equal((api, files, isNext, 7L),
            (ServerAddress.APIServerAddress, ServerAddress.AssetServerAddress, ServerAddress.inNextServer, ServerAddress.ContinueID));
        // However quickly the server answers, the splash stays for two seconds.
        Assert.True(Time.RealNow >= 2);
        Assert.Single(Checks);
    }

    [Fact]
    public void AnOldClientIsSentToTheStoreAndAsksNoMore()
    {
        // The range begins at 1.3.0, above the client's 1.2.0.
        Answer($$"""{"res":0,"require_client_android_version":"1.3.0..2.0.0",{{Addresses}}}""");
        Start();
        Frames.Until(() => AppUpdateDialog.Registered is not null);
        // A refused check is repeated after a little more than 15 seconds, so 40 would be enough
        // to reveal another request.
        Frames.Run(40);
        Assert.Single(_server.Requests);
        Assert.Equal("Splash", Scenes.Active.Name);
    }

    [Fact]
    public void MaintenanceIsToldAndEndsWithATap()
    {
        Answer($$"""{"res":0,"maintenance":true,"maintenance_message":"橋をなおしています。","require_client_android_version":"1.0.0..1.2.0",{{Addresses}}}""");
        Start();
        Frames.Until(() => Node.FindComponent<MaintenanceDialog>() is not null);
        Assert.Equal("橋をなおしています。", Node.FindComponent<MaintenanceDialog>()!._Message.Value);

        // The good answer is ready before the wait, so a check made without a tap would show up as
        // a second request.
        Answer($$"""{"res":0,"require_client_android_version":"1.0.0..1.2.0",{{Addresses}}}""");
        Frames.Run(20);
        Assert.Single(_server.Requests);
        Node.FindComponent<SplashController>()!.OnTouchScreen();
        Frames.Until(() => Scenes.Active.Name == TitleMain.SceneName);
    }

    [Fact]
    public void ARefusedCheckIsTriedAgainAfterAWhile()
    {
        Answer("""{"res":1}""");
        Start();
        Frames.Until(() => Message == "バージョンチェック (code:1)");

        Answer($$"""{"res":0,"require_client_android_version":"1.0.0..1.2.0",{{Addresses}}}""");
        Frames.Until(() => Scenes.Active.Name == TitleMain.SceneName);
        Assert.Equal(2, Checks.Count);
        // The good answer was there at once, so the gap comes from the splash's own wait.
        Assert.True(Checks[1].Time - Checks[0].Time > 15);
    }

    [Fact]
    public void WithoutACatalogueTheCheckBeginsAnew()
    {
        // This takes away the main list that the constructor wrote; the check succeeds, but the
        // game cannot go on from it.
        File.Delete(Path.Combine(TestContent.MainFolder, "Android"));
        Answer($$"""{"res":0,"require_client_android_version":"1.0.0..1.2.0",{{Addresses}}}""");
        Start();
        Frames.Until(() => Checks.Count == 2);
        Assert.Equal("Splash", Scenes.Active.Name);

        TestContent.WriteCatalogue();
        Frames.Until(() => Scenes.Active.Name == TitleMain.SceneName);
    }

    [Fact]
    public void TheServersMaintenanceErrorOpensTheNotice()
    {
        // Here the notice comes from an HTTP error and not from the maintenance flag of a good
        // answer.
        _server.Answer = _ => GameServerDouble.Error(500, "7");
        Start();
        Frames.Until(() => Node.FindComponent<MaintenanceDialog>() is not null);
        Frames.Run(1);
        Assert.Equal("メンテナンス中です。", Message);
    }

    [Fact]
    public void HoweverThePlayerComesBackTheLastSessionIsOver()
    {
        // Leaves behind what a session may leave: a player, a menu already visited, a scenario
        // readback and two requests, of which the second is watched.
        Player.Debug_OnlineSetup();
        var menus = new Node().Add<MenuGameData>();
        menus.IsMenuSceneFirstLoad = false;
        StageLoader.ScenarioReadback = true;
        _server.Client.UnlockInfo(null, null, JsonRpcPacket.RetryType.Default);
        var waiting = _server.Client.UnlockInfo(null, null, JsonRpcPacket.RetryType.Default);
        Start();
        Frames.Until(() => Scenes.Active.Name == SplashController.SceneName);

        Assert.False(Player.initialized);
        Assert.True(MenuGameData.Instance is { IsMenuSceneFirstLoad: true });
        // The request must be ended, or whoever waits for it would wait on in the new session.
        Assert.True(waiting.isDone);
        Frames.Until(static () => !StageLoader.ScenarioReadback);
    }

    /// <summary>A player who was thrown out of a battle would see the news only for a moment.</summary>
    [Fact]
    public void NewsOfTheLastSessionIsNotToldOverTheSplash()
    {
        var isTold = false;
        Answer($$"""{"res":0,"require_client_android_version":"1.0.0..1.2.0",{{Addresses}}}""");
        Start();
        Frames.Until(() => Scenes.Active.Name == SplashController.SceneName);
        // Handed over while the splash is up, so it must still be held back when the title becomes
        // active.
        Ceremony.WhenOver(() => isTold = true);
        Frames.Until(() => Scenes.Active.Name == TitleMain.SceneName);
        Assert.False(isTold);
    }

    [Fact]
    public void WhoMayNotWriteWhereThePlayersAreKeptReadsSo()
    {
        var usual = LocalServer.Players;
        // No folder can be made under /proc, whatever rights the user has. The setting is static
        // and is put back below.
        LocalServer.Players = "/proc/players";
        File.WriteAllText(Path.Combine(Files.Shipped, "texts", "Servers.txt"), "");
        Start();
        Frames.Until(static () => Message?.Contains("書き込めない") == true);
        LocalServer.Players = usual;
    }

    /// <summary>
    /// The first part fills the top byte, the second the next, and the third lies at the bottom, so
    /// 1.2.3 gives 0x01020003 and later versions compare greater. Missing or unreadable parts count
    /// as 0, and spaces around the text do no harm.
    /// </summary>
    [Theory]
    [InlineData("1.2.3", 0x01020003)]
    [InlineData(" 2 ", 0x02000000)]
    [InlineData("1.x.4", 0x01000004)]
    [InlineData("", 0)]
    public void VersionsAreNumbersThatGrow(string text, int number) => Assert.Equal(number, ClientVersion.Parse(text));

    /// <summary>
    /// Paths below /index.php/ get the given text; others are looked up in the content folder and
    /// answered with 404 if no file is there.
    /// </summary>
    void Answer(string json) => _server.Answer = request =>
        request.Path.StartsWith("/index.php/") ? GameServerDouble.Plain(json) : TestContent.Answer(request.Path);

    static void Start() => Scenes.Load(SplashController.SceneName);
}
