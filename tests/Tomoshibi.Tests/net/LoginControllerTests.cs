/*
 * Checks how LoginController keeps, finds and replaces accounts: per game server, per folder of
 * players and certificate, and between windows that share one file. A test gives GameServerDouble
 * an Answer, starts a call and runs frames until its effect shows, because the calls finish later
 * than they return. Much of the state is static (Files, LocalServer, Web and both preference
 * classes), so the constructor points it to a temporary folder and Dispose restores Players and
 * the certificate. SignUp(account), LogIn and FileOfAnotherWindow set up the starting situation
 * but replace Answer, so a test that needs its own sets it after them.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class LoginControllerTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("tomoshibi-login").FullName;
    /// <summary>
    /// Read before a test changes Players, so that Dispose can put it back and tests can return to
    /// the usual place.
    /// </summary>
    readonly string _usual = LocalServer.Players;
    readonly GameServerDouble _server = new();
    readonly List<string?> _errors = [];

    public LoginControllerTests()
    {
        (Files.Persistent, Files.Cache) = (_folder, _folder);
        // The folder has to be set first: preferences still in memory from before would otherwise
        // hide that the new folder is empty.
        Restart();
    }

    public void Dispose()
    {
        (LocalServer.Players, Web.TrustedCertificate) = (_usual, null);
        _server.Dispose();
        Restart();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void EachServerHasItsOwnAccountAndARefusalKeepsNone()
    {
        ServerAddress.ServerID = "one";
        _server.Answer = _ => GameServerDouble.Plain("""{"res":20006,"errmsg":"この名前は使えません。"}""");
        // The refusal arrives with an errmsg, and that text reaches the error callback unchanged.
        LoginController.Signup("", null, _errors.Add);
        Frames.Until(() => _errors.Count > 0);
        Assert.Equal("この名前は使えません。", _errors[0]);
        Assert.False(LoginController.isSignuped);

        var done = false;
        _server.Answer = _ => GameServerDouble.Plain("""{"aid":"account","skey":"secret"}""");
        LoginController.Signup("トモ", () => done = true, _errors.Add);
        Frames.Until(() => done);
        Assert.Equal(("account", "secret"), (LoginController.authid, LoginController.saltkey));

        // Changing the ID is enough to switch accounts; no restart or unloading comes between.
        ServerAddress.ServerID = "two";
        Assert.False(LoginController.isSignuped);
    }

    [Fact]
    public void AnAccountOutlivesTheLossOfItsFileFromTheFirstLoginOn()
    {
        var isAnswered = false;
        // One Answer serves both calls, so it tells login from signup by the end of the path.
        _server.Answer = request => GameServerDouble.Plain(
            request.Path.EndsWith("login") ? """{"logged_in_at":"now"}""" : """{"aid":"account","skey":"secret"}""");
        LoginController.Signup("トモ", () => isAnswered = true, _errors.Add);
        Frames.Until(() => isAnswered);
        LoginController.Login(null, _errors.Add);
        // Login gets no success callback here, so the logged_in_at value that reaches the client
        // shows that it has finished.
        Frames.Until(() => _server.Client.LoggedInAt == "now");

        // Emptying the file is not enough, as the values are still in memory. After Unload they
        // can only come from somewhere other than this file.
        File.WriteAllBytes(SPlayerPrefs.savePath, []);
        SPlayerPrefs.Unload();

        Assert.Equal(("account", "secret"), (LoginController.authid, LoginController.saltkey));
    }

    [Theory]
    [InlineData("the name is being typed")]
    [InlineData("the answer is on its way")]
    public void OfTwoWindowsTheSecondTakesTheAccountThatTheFirstHasMadeWhile(string moment)
    {
        var first = FileOfAnotherWindow("first");
        // In this case the first window's account is on disk before Signup is even called. In the
        // other case it appears only while the request is being answered. The test never calls
        // Unload, so Signup has to notice the changed file by itself.
        if (moment == "the name is being typed") File.WriteAllBytes(SPlayerPrefs.savePath, first);
        _server.Answer = _ =>
        {
            File.WriteAllBytes(SPlayerPrefs.savePath, first);
            return GameServerDouble.Plain("""{"aid":"second","skey":"secret"}""");
        };
        SignUp();
        // The server has handed out "second", yet the account already on disk wins. SignUp still
        // waits for the success callback, so the player is not shown an error.
        Assert.Equal("first", LoginController.authid);
    }

    [Fact]
    public void ACompanyThatAnotherWindowHasBegunIsNotGivenUpUnasked()
    {
        var first = FileOfAnotherWindow("first");
        _server.Answer = _ =>
        {
            File.WriteAllBytes(SPlayerPrefs.savePath, first);
            return GameServerDouble.Plain("""{"aid":"moved","skey":"secret"}""");
        };
        // The first attempt must end in the error callback and leave "first" in place, although
        // the server has already answered with "moved".
        LoginController.AuthTransfer("CODE", "lantern1", () => Assert.Fail("Nobody was told of the other company."), _errors.Add);
        Frames.Until(() => _errors.Count > 0);
        Assert.Equal("first", LoginController.authid);

        // The same call again counts as consent, because the error has told the player of the
        // other company. This time "moved" replaces "first".
        LoginController.AuthTransfer("CODE", "lantern1", null, _errors.Add);
        Frames.Until(static () => LoginController.authid == "moved");
    }

    /// <summary>New players would miss the sheets that another company has finished, and see no feature open.</summary>
    [Theory]
    [InlineData(true, true)]
    [InlineData(false, true)]
    // Earlier versions didn't note whose marks they kept.
    [InlineData(true, false)]
    public void WhatTheCompanyBeforeHasSeenIsNotHeldToBeSeenByTheNext(bool isTakenOver, bool isNoted)
    {
        SignUp("old");
        // A login notes whose marks are kept. Without it the marks have no known owner when the
        // next company arrives.
        if (isNoted) LogIn();
        MissionManager.IsBeginnersPanelAllCompleted = true;
        _server.Answer = _ => GameServerDouble.Plain("""{"res":20001}""");
        LoginController.Login(null, _errors.Add);
        Frames.Until(() => _errors.Count > 0);
        // A refused login alone must not clear the marks, since the company may still be the
        // player's.
        Assert.True(MissionManager.IsBeginnersPanelAllCompleted);

        _server.Answer = _ => GameServerDouble.Plain("""{"aid":"next","skey":"secret"}""");
        if (isTakenOver) LoginController.AuthTransfer("CODE", "lantern1", null, _errors.Add);
        else LoginController.Signup("トモ", null, _errors.Add);
        Frames.Until(static () => LoginController.authid == "next");
        // Unloading makes the flag come from storage, so a value that was only cleared in memory
        // would show up here.
        Restart();
        LogIn();
        Assert.False(MissionManager.IsBeginnersPanelAllCompleted);
    }

    [Fact]
    public void AnUpdateKeepsWhatTheCompanyHasSeen()
    {
        // The account is stored under the old keys and no login has noted an owner for the marks.
        // The first login must then take them as this company's own instead of clearing them.
        KeepAsEarlierVersionsDid("own");
        MissionManager.IsBeginnersPanelAllCompleted = true;
        LogIn();
        Assert.True(MissionManager.IsBeginnersPanelAllCompleted);
    }

    [Fact]
    public void ALoginDoesNotBringBackACompanyInWhosePlaceAnotherCameMeanwhile()
    {
        SignUp("old");
        _server.Answer = static request => GameServerDouble.Plain(
            request.Path.EndsWith("login") ? """{"logged_in_at":"now"}""" : """{"aid":"moved","skey":"secret"}""");
        LoginController.AuthTransfer("CODE", "lantern1", null, _errors.Add);
        // No frame is run between the two calls, so the login begins while the transfer is still
        // open. When it succeeds it must not store "old" over "moved".
        LoginController.Login(null, _errors.Add);
        Frames.Until(() => _server.Client.LoggedInAt == "now");
        Restart();
        Assert.Equal("moved", LoginController.authid);
    }

    [Fact]
    public void ALoginDoesNotBringBackACompanyThatAnotherWindowHasReplaced()
    {
        // This has to come before SignUp("old"), because the helper deletes all preferences when
        // it is done.
        var moved = FileOfAnotherWindow("moved");
        SignUp("old");
        // The file now holds "moved" while this window still has "old" in memory.
        File.WriteAllBytes(SPlayerPrefs.savePath, moved);
        _server.Answer = _ => GameServerDouble.Plain("""{"logged_in_at":"now"}""");
        LoginController.Login(null, _errors.Add);
        Frames.Until(() => _server.Client.LoggedInAt == "now");

        // The login itself still goes out as "old". Only after Unload is the file read again, and
        // it must still say "moved", so the login has not written its own account over it.
        Assert.Equal("old", _server.Client.AuthID);
        SPlayerPrefs.Unload();
        Assert.Equal("moved", LoginController.authid);
    }

    [Fact]
    public void WhoPlaysAmongOthersOnceFindsTheirOwnCompanyAgain()
    {
        SignUp("own");
        (LocalServer.Players, Web.TrustedCertificate) = (_folder, "theirs");
        // With another folder and certificate in force the own account is out of sight, but not
        // deleted: it is back at the end without a restart.
        Assert.False(LoginController.isSignuped);
        SignUp("other");
        Assert.Equal("other", LoginController.authid);

        (LocalServer.Players, Web.TrustedCertificate) = (_usual, null);
        Assert.Equal("own", LoginController.authid);
    }

    [Fact]
    public void WhatTheOwnCompanyHasSeenIsNotHeldToBeSeenByTheOneAmongOthers()
    {
        SignUp("own");
        LogIn();
        MissionManager.IsBeginnersPanelAllCompleted = true;
        // A second login of the same company keeps the marks, so it is the change of company
        // further down that hides them.
        LogIn();
        Assert.True(MissionManager.IsBeginnersPanelAllCompleted);

        (LocalServer.Players, Web.TrustedCertificate) = (_folder, "theirs");
        SignUp("other");
        LogIn();
        Assert.False(MissionManager.IsBeginnersPanelAllCompleted);
    }

    [Fact]
    public void AnAccountAmongOthersIsFoundWhenTheirFolderHasMoved()
    {
        (LocalServer.Players, Web.TrustedCertificate) = (_folder, "theirs");
        SignUp("other");

        LocalServer.Players = _folder + "-new";
        Web.TrustedCertificate = "new";
        // Neither this folder nor this certificate has been seen before, so nothing links them to
        // "other".
        Assert.False(LoginController.isSignuped);
        SignUp("newer");

        (LocalServer.Players, Web.TrustedCertificate) = (_folder + "-renamed", "theirs");
        // The folder is new again but the certificate is known, and that alone leads back to
        // "other" instead of the later "newer".
        Assert.Equal("other", LoginController.authid);

        (LocalServer.Players, Web.TrustedCertificate) = (_usual, null);
        Assert.False(LoginController.isSignuped);
    }

    [Fact]
    public void TheUsualAccountIsFoundWhereverItsFolderMovesEvenAfterANewOne()
    {
        // Both companies sign up at the usual place and differ only in their certificate.
        foreach (var company in new[] { "moved", "new" })
        {
            Web.TrustedCertificate = company;
            SignUp(company);
        }

        Assert.Equal("new", LoginController.authid);
        (LocalServer.Players, Web.TrustedCertificate) = (_folder, "moved");
        // The folder says nothing here, so the certificate decides.
        Assert.Equal("moved", LoginController.authid);
        LocalServer.Players = _usual; // and back
        // The usual place was last taken by "new", but with the certificate "moved" it still
        // belongs to "moved". A known certificate must not lose against the latest account of the
        // place.
        Assert.Equal("moved", LoginController.authid);
    }

    /// <summary>Earlier versions kept the account under the folder's place only. Where that had moved, players may have begun a second one.</summary>
    [Fact]
    public void TheUsualAccountOfAnEarlierVersionWinsOverOneThatWasBegunElsewhereAndMovesAlongFromItsNextLoginOn()
    {
        (LocalServer.Players, Web.TrustedCertificate) = (_folder, "usual");
        SignUp("elsewhere");
        LocalServer.Players = _usual;
        // These keys name only the server, so this account is tied to neither the folder nor the
        // certificate "usual", under which "elsewhere" is already kept.
        KeepAsEarlierVersionsDid("earlier");

        _server.Answer = _ => GameServerDouble.Plain("""{"logged_in_at":"now"}""");
        LoginController.Login(null, _errors.Add);
        Frames.Until(() => _server.Client.LoggedInAt == "now");
        Assert.Equal("earlier", _server.Client.AuthID);

        // Nothing is known of this place, so only the certificate can lead to an account. Before
        // the login it stood for "elsewhere"; the login has put "earlier" there.
        LocalServer.Players = _folder + "-new";
        Assert.Equal("earlier", LoginController.authid);
    }

    /// <summary>The folder of players at the usual place makes room for another one. When it comes back, its account must be found again.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void OthersWhoTakeTheUsualPlaceBringTheirCompanyAlongAndGiveThePlaceBack(bool isOfEarlierVersion)
    {
        Web.TrustedCertificate = "usual";
        if (isOfEarlierVersion) KeepAsEarlierVersionsDid("own");
        else SignUp("own");
        (LocalServer.Players, Web.TrustedCertificate) = (_folder, "theirs");
        SignUp("other");

        LocalServer.Players = _usual;
        // Place and certificate now point to different companies, "own" and "other". The server
        // accepts only a request whose body names "other" and refuses the rest with 20001, so
        // Login has to end up with that one.
        _server.Answer = static request => GameServerDouble.Plain(request.Body.Contains("other") ? """{"logged_in_at":"now"}""" : """{"res":20001}""");
        LoginController.Login(null, _errors.Add);
        Frames.Until(() => _server.Client.LoggedInAt == "now");
        Assert.Equal(("other", "other"), (_server.Client.AuthID, LoginController.authid));

        Web.TrustedCertificate = "usual"; // and back
        Assert.Equal("own", LoginController.authid);
    }

    [Fact]
    public void ACompanyWhosePlayersComeBackIsFoundEvenAfterNewOnesHaveTakenItsPlaces()
    {
        // Place and certificate stay the same throughout, so each signup takes the spot of the
        // company before it. The refused login in between stands for players the server no longer
        // knows.
        foreach (var company in new[] { "lost", "another", "new" })
        {
            SignUp(company);
            _server.Answer = static _ => GameServerDouble.Plain("""{"res":20001}""");
            LoginController.Login(null, _errors.Add);
            Frames.Until(() => _errors.Count > 0);
            // Cleared so that the next round waits for its own error and not for the one just
            // seen.
            _errors.Clear();
        }

        // Only the oldest of the three is accepted. "new" and "another" get 20001, so Login must
        // go on to accounts that were replaced long ago.
        _server.Answer = static request => GameServerDouble.Plain(request.Body.Contains("lost") ? """{"logged_in_at":"now"}""" : """{"res":20001}""");
        LoginController.Login(null, _errors.Add);
        Frames.Until(() => _server.Client.LoggedInAt == "now");
        Assert.Equal("lost", _server.Client.AuthID);
    }

    [Fact]
    public void AnAccountAmongOthersOutlivesANewOneInACopyOfTheirFolder()
    {
        foreach (var company in new[] { "first", "second" })
        {
            (LocalServer.Players, Web.TrustedCertificate) = (_folder + company, "copied");
            SignUp(company);
        }

        LocalServer.Players = _folder + "first";
        Assert.Equal("first", LoginController.authid);
    }

    [Fact]
    public void AnAccountThatCannotBeKeptIsNoAccount()
    {
        // A folder at this path makes writing a file there fail.
        Directory.CreateDirectory(SPlayerPrefs.savePath + "tmp"); // stands in for a full disk
        _server.Answer = _ => GameServerDouble.Plain("""{"aid":"account","skey":"secret"}""");
        LoginController.Signup("トモ", () => Assert.Fail("It is lost as soon as the game is closed."), _errors.Add);
        Frames.Until(() => _errors.Count > 0);
        Assert.False(LoginController.isSignuped);

        // Once writing works again a new signup must succeed, so the failure may leave nothing
        // behind that blocks it.
        Directory.Delete(SPlayerPrefs.savePath + "tmp");
        SignUp();
        Assert.True(LoginController.isSignuped);
    }

    /// <summary>
    /// The keys are an empty one, one with characters outside the Base64 alphabet and one that is
    /// well formed but still has to be refused.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("no Base64!")]
    [InlineData("c2hvcnQ=")]
    public void AnUnusableMasterKeyIsAnErrorAndNothingIsDownloaded(string key)
    {
        LoginController.messagepack = true;
        _server.Answer = _ => _server.Session($$"""{"data_dl_url":"https://game.test/master","data_dl_key":"{{key}}","last_activity":1}""");

        LoginController.DownloadMst(null, _errors.Add);
        Frames.Until(() => _errors.Count > 0);

        // The one request is the one that fetched the key. A second would mean that data_dl_url
        // was asked although its content could not be used.
        Assert.Single(_server.Requests);
    }

    /// <summary>
    /// Drops the preferences held in memory, so that the next read goes to the files as after a new
    /// start of the game.
    /// </summary>
    static void Restart()
    {
        PPlayerPrefs.Unload();
        SPlayerPrefs.Unload();
    }

    /// <summary>
    /// Writes the account under keys made of the server ID alone, with nothing about folder or
    /// certificate.
    /// </summary>
    static void KeepAsEarlierVersionsDid(string account)
    {
        SPlayerPrefs.SetString($"authid:{ServerAddress.ServerID}", account);
        SPlayerPrefs.SetString($"saltkey:{ServerAddress.ServerID}", "secret");
        SPlayerPrefs.Save();
    }

    /// <summary>What the file with the accounts is like once another window has got this one.</summary>
    byte[] FileOfAnotherWindow(string account)
    {
        SignUp(account);
        var file = File.ReadAllBytes(SPlayerPrefs.savePath);
        // This window must be without an account again, or the caller's signup would not start
        // from nothing. The bytes were read before, so they still hold the account.
        SPlayerPrefs.DeleteAll();
        Assert.False(LoginController.isSignuped);
        return file;
    }

    /// <summary>
    /// LoggedInAt is emptied first, because the "now" of an earlier login would end the wait before
    /// this one is answered.
    /// </summary>
    void LogIn()
    {
        _server.Client.LoggedInAt = "";
        _server.Answer = static _ => GameServerDouble.Plain("""{"logged_in_at":"now"}""");
        LoginController.Login(null, _errors.Add);
        Frames.Until(() => _server.Client.LoggedInAt == "now");
    }

    /// <summary>
    /// Makes the server hand out the given ID. Tests with an Answer of their own call the overload
    /// without a name, which leaves Answer alone.
    /// </summary>
    void SignUp(string account)
    {
        _server.Answer = _ => GameServerDouble.Plain($$"""{"aid":"{{account}}","skey":"secret"}""");
        SignUp();
    }

    /// <summary>
    /// Waits for success only; a refusal goes to _errors and never sets isDone.
    /// </summary>
    void SignUp()
    {
        var isDone = false;
        LoginController.Signup("トモ", () => isDone = true, _errors.Add);
        Frames.Until(() => isDone);
    }
}
