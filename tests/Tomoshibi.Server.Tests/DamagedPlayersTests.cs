/*
 * Damages or swaps the players' database between two runs of a server and checks which players are
 * there afterwards and who is told about it. Most tests sign up an account, pass Restart an action
 * that changes files while the server is stopped, and then read the answers to LogIn. Damage makes
 * the broken file, and Copy names the spare one that the server keeps beside it. The last test
 * runs a GameServer inside the test instead, with HandTurnedTimer ringing its timers.
 */
using System.Text.Json;

namespace Tomoshibi.Server.Tests;

/// <summary>The file with the players is damaged while the server doesn't run.</summary>
public sealed class DamagedPlayersTests : IDisposable
{
    /// <summary>
    /// xUnit builds a new instance of the class for each test and each InlineData row, so every
    /// kind of damage starts with a server and files of its own.
    /// </summary>
    readonly RunningServer _server = new();

    string Copy => _server.Database.Replace("players", "copy-players");

    public void Dispose() => _server.Dispose();

    [Theory]
    [InlineData("emptied")]
    [InlineData("deleted")]
    [InlineData("deleted, but for an old journal")]
    [InlineData("overwritten")]
    [InlineData("torn")]
    [InlineData("torn in its last page")]
    [InlineData("a player's text damaged")]
    public async Task ThePlayersComeBackFromTheCopyAndHearOfItOnce(string damage)
    {
        // The journal has to be read after Kill and before the restart: a process that is killed
        // can't fold the journal into the database and remove it, as a clean close would.
        var account = await RawSession.SignUp(_server.Process);
        _server.Process.Kill();
        var oldJournal = File.ReadAllBytes(_server.Database + "-wal");
        _server.Restart(); // writes the copy
        Assert.False((await LogIn(account)).TryGetProperty("errmsg", out _), "nothing was damaged yet");
        var latecomer = await RawSession.SignUp(_server.Process); // and so does this

        _server.Restart(() =>
        {
            Damage(damage);
            // Must not get into the copy that takes the file's place.
            if (damage.EndsWith("journal")) File.WriteAllBytes(_server.Database + "-wal", oldJournal);
        });

        // A running game renews its session by itself. It is refused, as it would go on showing what is lost.
        Assert.NotEqual(0, (await LogIn(account, renewed: "session")).GetProperty("res").GetInt32());
        // Only the first ordinary login carries the message about the restored copy; the next one
        // must have no errmsg at all.
        Assert.Contains("控えに戻しました", (await LogIn(account)).GetProperty("errmsg").GetString());
        Assert.False((await LogIn(account)).TryGetProperty("errmsg", out _));
        // The latecomer signed up after the restart that wrote the copy, so this login succeeds
        // only if signing up renewed the copy as well.
        Assert.Equal(0, (await LogIn(latecomer)).GetProperty("res").GetInt32());
        // A damaged file is set aside under another name rather than lost. In both "deleted" cases
        // there is no file left to set aside.
        Assert.Equal(!damage.StartsWith("deleted"), File.Exists(_server.Database.Replace("players", "broken-players")));
    }

    [Fact]
    public async Task AnEveningWhoseJournalIsLostComesBackFromTheCopyButNotAnEarlierOne()
    {
        var account = await RawSession.SignUp(_server.Process);
        // Holds the database as it was before the evening. Writing it back later gives a file that
        // is sound in itself but lacks what happened since.
        var withoutJournal = Array.Empty<byte>();
        _server.Restart(() => withoutJournal = File.ReadAllBytes(_server.Database));
        using (var session = await RawSession.Open(_server.Process, account)) await session.Call("unlock/info", """{"_":0}""");
        await RawSession.SignUp(_server.Process); // renews the copy

        var copy = Array.Empty<byte>();
        _server.Restart(() =>
        {
            copy = File.ReadAllBytes(Copy);
            File.WriteAllBytes(_server.Database, withoutJournal);
        });
        Assert.Contains("控えに戻しました", (await LogIn(account)).GetProperty("errmsg").GetString());

        // Puts back the copy that has already served once. The players have gone on from it since,
        // so it must not replace them again, and no second message may come.
        _server.Restart(() => File.WriteAllBytes(Copy, copy));
        Assert.False((await LogIn(account)).TryGetProperty("errmsg", out _));
    }

    [Fact]
    public async Task PlayersWhoWentOnElsewhereAndArePutInThePlaceOfTheseStay()
    {
        using var elsewhere = new RunningServer();
        var account = await RawSession.SignUp(_server.Process);
        await LogIn(account);
        // The nested restarts stop both servers before the file is copied, so that neither has its
        // database open at that moment.
        elsewhere.Restart(() => _server.Restart(() => File.Copy(_server.Database, elsewhere.Database, overwrite: true)));
        var guest = await RawSession.SignUp(elsewhere.Process);
        (await RawSession.Open(elsewhere.Process, guest)).Dispose();
        // These logins make the file here busier than the one elsewhere, and the copy then holds
        // them. The guest exists only elsewhere, so the last login fails if the server prefers its
        // own copy to the file put in place.
        for (var i = 0; i < 5; i++) await LogIn(account);
        _server.Restart(); // writes the copy
        elsewhere.Restart(() => _server.Restart(() => File.Copy(elsewhere.Database, _server.Database, overwrite: true)));
        Assert.Equal(0, (await LogIn(guest)).GetProperty("res").GetInt32());
    }

    [Fact]
    public async Task WithoutACopyTheServerBeginsAnew()
    {
        await RawSession.SignUp(_server.Process);
        _server.Restart(() =>
        {
            File.Delete(Copy);
            Damage("overwritten");
        });

        Assert.Equal(0, (await LogIn(await RawSession.SignUp(_server.Process))).GetProperty("res").GetInt32());
    }

    [Fact]
    public async Task WhilePlayingTheCopyIsBroughtUpToDateButNeverFromADamagedFile()
    {
        // Ring runs the server's timer callbacks at once, so the test needs no waiting for the
        // copy to be renewed.
        var clock = new HandTurnedTimer();
        var options = new ServerOptions { DataFolder = _server.ClientFolder(), ContentFolder = _server.ContentFolder, Clock = clock };
        await using var playing = await GameServer.Start(options);
        var copy = Path.Combine(options.DataFolder, "copy-players.db");
        playing.Store.AddAccount("first", "", "1", static id => NewPlayer.Make(id, "トモ", DateTime.Now));
        clock.Ring();
        Assert.True(KnowsFirst());

        // Changes the account over a second connection while the server runs. If the next ring
        // copied this state, the aid "first" would be gone from the copy and KnowsFirst would
        // return false.
        using (var vandal = Store.Connect(PlayersFile.PathIn(options.DataFolder)))
        {
            vandal.Open();
            using var command = vandal.CreateCommand();
            command.CommandText = "UPDATE accounts SET aid = 'nobody', player = 'torn'";
            command.ExecuteNonQuery();
        }
        clock.Ring();
        Assert.True(KnowsFirst());

        bool KnowsFirst()
        {
            using var store = new Store(copy);
            return store.FindAccount("first") is not null;
        }
    }

    void Damage(string how)
    {
        // The old journal of the third case is written by the caller. The last arm of the switch
        // serves "torn" and cuts off 5000 bytes, so the file must be at least that long.
        if (how.StartsWith("deleted")) File.Delete(_server.Database);
        else if (how == "a player's text damaged") DamageText();
        else File.WriteAllBytes(_server.Database, how switch
        {
            "emptied" => [],
            "overwritten" => new byte[20_000],
            "torn in its last page" => File.ReadAllBytes(_server.Database)[..^100],
            _ => File.ReadAllBytes(_server.Database)[..^5000],
        });
    }

    void DamageText()
    {
        var bytes = File.ReadAllBytes(_server.Database);
        // Clearing the 12 bytes of each match keeps the file's length and leaves everything around
        // them as it was, so only the text is spoiled. The cleared bytes no longer match, so the
        // search moves on until IndexOf returns -1.
        var rest = bytes.AsSpan();
        // Earlier versions of the text lie about in the file too.
        while (rest.IndexOf("action_point"u8) is >= 0 and var place) (rest = rest[place..])[..12].Clear();
        File.WriteAllBytes(_server.Database, bytes);
    }

    /// <summary>
    /// An empty token stands for an ordinary login, any other for a running game that renews its
    /// session.
    /// </summary>
    async Task<JsonElement> LogIn((string Aid, string) account, string renewed = "")
    {
        using var client = new RawClient(_server.Process);
        return await RawSession.Read(client.Post("auth/login", $$"""{"aid":"{{account.Aid}}","session_token":"{{renewed}}"}"""));
    }

    /// <summary>A clock whose timers ring when the test says so.</summary>
    sealed class HandTurnedTimer : TimeProvider
    {
        public Action Ring { get; private set; } = static () => { };

        public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
        {
            // Each timer adds its callback, so one Ring calls them all in order of creation. The
            // timer returned has infinite times and doesn't fire by itself.
            Ring += () => callback(state);
            return base.CreateTimer(callback, state, Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan);
        }
    }
}
