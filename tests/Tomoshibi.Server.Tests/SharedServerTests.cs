/*
 * Lets several games start, join and leave servers on the same folder of players, and checks who
 * serves them and what becomes of the files. LocalServer.Start joins the server that a folder's
 * note names, or starts one; FolderClaim stands for the right to serve a folder and writes that
 * note. The field _first is made anew for each test, so a test may kill its server or change its
 * players without harm to the others. Join adds one more game to that server, and LogIn shows
 * whether an account can be reached through a given game.
 */
using System.Net;
using System.Net.Sockets;

namespace Tomoshibi.Server.Tests;

/// <summary>Several games of one machine on the same players.</summary>
public sealed class SharedServerTests : IDisposable
{
    readonly RunningServer _first = new();

    public void Dispose() => _first.Dispose();

    [Fact(Timeout = 600_000)]
    public async Task TheServerLivesUntilTheLastGameHasLeft()
    {
        using var second = await Join();
        Assert.Equal(_first.Process.ApiAddress, second.ApiAddress);
        var account = await RawSession.SignUp(second);

        _first.Process.Leave();
        Assert.Equal(0, await LogIn(second, account));

        // With the last game gone the server ends by itself and its note disappears. The loop has
        // no limit of its own; the test's timeout ends it.
        second.Leave();
        while (FolderClaim.ReadNote(_first.Players) is not null) await Task.Delay(50);
        using var claim = await FolderClaim.Take(_first.Players);
        Assert.NotNull(claim);
    }

    [Fact]
    public async Task GamesThatStartAtOnceMeetOnOneServerAlsoAfterOneDied()
    {
        _first.Process.Kill(); // leaves its note behind
        // All three find the dead server's note at the same time. They must agree on one new
        // server, which also takes over the old address.
        var games = await Task.WhenAll(Join(), Join(), Join());

        Assert.All(games, game => Assert.Equal(_first.Process.ApiAddress, game.ApiAddress));
        var account = await RawSession.SignUp(games[0]);
        Assert.Equal(0, await LogIn(games[2], account));
        // All games leave before the first is disposed, so the one that waits isn't held up by a
        // game still joined.
        foreach (var game in games) game.Leave();
        foreach (var game in games) game.Dispose(); // one of them waits for the server's end
    }

    [Fact(Timeout = 600_000)]
    public async Task WhoJoinsAServerThatIsJustEndingStartsTheNext()
    {
        var players = _first.ClientFolder();
        using var ending = new TcpListener(IPAddress.Loopback, 0);
        ending.Start();
        var claim = (await FolderClaim.Take(players))!;
        // The test itself plays the ending server: the note leads to a listener that never
        // answers. The build must match the content folder, or the joining game would be kept out
        // as another version.
        claim.Announce($"https://{ending.LocalEndpoint}/index.php/", "certificate", FolderClaim.BuildOf(_first.ContentFolder));
        // Not awaited yet, because it can't finish before the connection is accepted and dropped
        // below.
        var joining = LocalServer.Start(RunningServer.Program, players, _first.ContentFolder);
        // The claim is given up first and the connection closed after it, so the folder is already
        // free when the joining game loses its server.
        using (await ending.AcceptTcpClientAsync()) claim.Dispose();

        using var next = await joining;
        Assert.NotEqual($"https://{ending.LocalEndpoint}/", next!.Root);
    }

    [Fact]
    public async Task OnlyTheirOwnerCanReadThePlayersInWhateverFolder()
    {
        var players = _first.ClientFolder(); // anybody may look into it
        // Made with ordinary permissions, so the server has to narrow an existing file too, not
        // only those it creates.
        File.WriteAllText(Path.Combine(players, "broken-players.db"), "from before");
        // The server of the first round is disposed before the second starts, which therefore
        // finds a database already there.
        for (var i = 0; i < 2; i++)
        {
            using var server = await LocalServer.Start(RunningServer.Program, players, _first.ContentFolder);
            await RawSession.SignUp(server!);
        }

        var files = Directory.GetFiles(players, "*.db");
        Assert.Equal(["broken-players.db", "copy-players.db", "players.db"], files.Select(Path.GetFileName).Order());
        foreach (var file in files)
            if (!OperatingSystem.IsWindows()) Assert.Equal(Store.OwnerOnly, File.GetUnixFileMode(file));
    }

    [Fact]
    public async Task AServerThatCannotLeaveItsNoteServesTheGameThatStartedIt()
    {
        var players = _first.ClientFolder();
        // A folder holds this name, so no file can be written under it.
        Directory.CreateDirectory(Path.Combine(players, "server.txt.tmp")); // stands in for a full disk
        using var server = await LocalServer.Start(RunningServer.Program, players, _first.ContentFolder);
        await RawSession.SignUp(server!);
        Assert.Null(FolderClaim.ReadNote(players));
    }

    [Fact]
    public async Task AServerWhosePlayersAreMovedAwayEndsAsUsual()
    {
        if (OperatingSystem.IsWindows()) return; // nobody can move them there

        var players = _first.ClientFolder();
        var claim = (await FolderClaim.Take(players))!;
        Directory.Move(players, players + "-moved");
        // There is nothing to compare: the test fails if giving up the claim throws because its
        // folder is gone.
        claim.Dispose();
    }

    [Fact]
    public async Task AServerWhosePortAnotherProgramWasQuickerToTakeListensElsewhere()
    {
        using var other = new TcpListener(IPAddress.Loopback, 0);
        other.Start();
        var taken = ((IPEndPoint)other.LocalEndpoint).Port;
        // Runs within the test's process. The listener keeps the port until the end, so the server
        // has to pick another.
        await using var server = await GameServer.Start(new ServerOptions { DataFolder = _first.ClientFolder(), ContentFolder = _first.ContentFolder, Port = taken });

        Assert.NotEqual(taken, new Uri(server.ApiAddress).Port);
        using var client = new HttpClient();
        // An answer of 404 is enough to show that the server itself is listening at the address it
        // gives.
        Assert.True((await client.GetAsync(server.FileAddress + "master?d=none")).StatusCode == HttpStatusCode.NotFound);
    }

    [Fact]
    public async Task AnotherVersionOfTheGameIsKeptOut()
    {
        var content = Directory.CreateDirectory(Path.Combine(_first.ClientFolder(), "content")).FullName;
        foreach (var file in Directory.GetFiles(_first.ContentFolder)) File.Copy(file, Path.Combine(content, Path.GetFileName(file)));
        // The added text makes the content differ from what the running server was started with,
        // so Start answers null instead of joining.
        File.AppendAllText(Path.Combine(content, "master.zip"), "newer");

        Assert.Null(await LocalServer.Start(RunningServer.Program, _first.Players, content));
    }

    [Fact]
    public async Task PlayersOfAnotherFolderMoveInUnderFreeNumbersWhileOthersPlay()
    {
        using var elsewhere = new RunningServer();
        var local = await RawSession.SignUp(_first.Process);
        var moved = await RawSession.SignUp(elsewhere.Process);
        elsewhere.Change(moved.Aid, static player => player.user.name = "ヒッコシ");
        elsewhere.Process.Kill();

        // A second time there is nobody left to move.
        for (var i = 0; i < 2; i++)
        {
            // The last argument names the folder to move players from. The server of _first still
            // runs, so they come in while it serves.
            using var game = await LocalServer.Start(RunningServer.Program, _first.Players, _first.ContentFolder, elsewhere.Players);
            using var session = await RawSession.Open(game!, moved);
            Assert.Equal(0, await session.Call("unlock/info", """{"_":0}"""));
        }

        // The local player keeps number 1 and the newcomer gets 2. The aid and skey stay valid, as
        // the session above shows.
        Assert.Equal((1, 2, "ヒッコシ"), (_first.Read(local.Aid).user.id, _first.Read(moved.Aid).user.id, _first.Read(moved.Aid).user.name));
    }

    [Fact]
    public async Task PlayersWhoAreThereAlreadyStay()
    {
        var account = await RawSession.SignUp(_first.Process);
        // The folder to move from is the players' own, spelled with a slash at the end. It must be
        // recognised as the same, and its database left in place.
        using var game = await LocalServer.Start(RunningServer.Program, _first.Players, _first.ContentFolder, _first.Players + "/");
        Assert.True(File.Exists(_first.Database));
        Assert.Equal(0, await LogIn(game!, account));
    }

    async Task<LocalServer> Join() => (await LocalServer.Start(RunningServer.Program, _first.Players, _first.ContentFolder))!;

    /// <summary>
    /// Answers "res", which is 0 for a login that worked. The new client brings no cookie from an
    /// earlier session.
    /// </summary>
    static async Task<int> LogIn(LocalServer server, (string Aid, string) account)
    {
        using var client = new RawClient(server);
        var answer = await RawSession.Read(client.Post("auth/login", $$"""{"aid":"{{account.Aid}}","session_token":null}"""));
        return answer.GetProperty("res").GetInt32();
    }
}
