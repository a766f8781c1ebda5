/*
 * Checks what becomes of requests when the server ends or refuses the session: AutoReconnection
 * renews an expired one, while ForceDisconnection leads through an error dialog to the splash
 * screen. The tests hang a handler on the client, set the server's answer, send and run frames
 * until the packet is done or a message is shown. _answers and _errors then tell whether a
 * callback ran, since a packet can end with isDone set and neither of them called.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class ErrorPolicyTests : IDisposable
{
    readonly GameServerDouble _server = new();
    readonly List<string?> _errors = [];
    int _answers;

    public void Dispose() => _server.Dispose();

    JsonRpcPacket Send() => _server.Client.UnlockInfo(_ => _answers++, _errors.Add, JsonRpcPacket.RetryType.Default);

    /// <summary>
    /// Init hands over the login packet that is sent when a session expires. It is made with auth:
    /// false, and the tests answer it in plain text, not hidden by the session's key.
    /// </summary>
    void LogInAgainOnTimeout()
    {
        var handler = _server.Client.Node.Add<AutoReconnection>();
        _server.Client.DefSessionTimeout = handler;
        handler.Init(new MethodPacket<JsonRpc.AuthLoginRes>(_server.Client.DomainName + "auth/login", auth: false, null, null),
            "account", "salt", "token 1");
    }

    [Theory]
    [InlineData("CODE:9", "メンテナンス中です。")]
    [InlineData("STATUS:503", "通信に失敗しました。(503)")]
    [InlineData("error: 10000", "通信に失敗しました。(10000)")]
    [InlineData("error: 20008", "空き容量が足りません。")]
    [InlineData("404", "通信に失敗しました。(404)")]
    [InlineData("STATUS:0", "通信に失敗しました。")]
    [InlineData(null, "通信に失敗しました。")]
    [InlineData("満員です", "満員です")]
    public void PlayersReadWordsInsteadOfCodes(string? error, string text)
    {
        // Only 20008 has a row here, so 10000 falls back to the general sentence with its number.
        // STATUS:0 and null have no number to show, and text that is no code passes unchanged.
        TestRules.Set(new() { mst_messages = [new() { id = 20008, message = "空き容量が足りません。" }] }, new());
        Assert.Equal(text, ProtocolError.Describe(error));
    }

    [Fact]
    public void AnExpiredSessionIsRenewedAndTheRequestSentAgain()
    {
        // Online, whatever the test before was.
        TestRules.Set(new());
        LogInAgainOnTimeout();
        // LoggedInAt tells the two sessions apart: it changes once the login's answer is read, and
        // with it the key that Session uses. Until then each request but the login gets error 6.
        _server.Answer = request => request.Path switch
        {
            "/index.php/auth/login" => GameServerDouble.Plain(
                """{"session_token":"token 2","logged_in_at":"2026-01-02 00:00:00","last_activity":40}"""),
            _ when _server.Client.LoggedInAt == "2026-01-02 00:00:00" => _server.Session("""{"last_activity":41}"""),
            _ => GameServerDouble.Error(400, "6"),
        };

        Send();
        // The last one makes up for answers that the old session has lost, also when the request is refused.
        Frames.Until(() => _server.Requests.Count == 4);
        Assert.Equal(
            ["unlock/info", "auth/login", "unlock/info", "periodic_connect"], _server.Requests.Select(request => request.Path["/index.php/".Length..]));
        Assert.Equal("""{"aid":"account","session_token":"token 1"}""", _server.Requests[1].Body);
        // The login goes out about five seconds after the refusal; the waits in other tests here
        // are measured against that.
        Assert.InRange(_server.Requests[1].Time, 5, 5.2);
        // The new session counts on from the login's 40, so the repeated request carries 41.
        Assert.Contains("\"last_activity\":41", _server.Requests[2].Body);
        Assert.Equal(1, _answers);
        Assert.Empty(_errors);
    }

    [Fact]
    public void ARefusedLoginEndsTheSessionAndTheQueue()
    {
        LogInAgainOnTimeout();
        // The login is answered with status 200, so only res 1 tells that it was refused.
        _server.Answer = request => request.Path.EndsWith("login")
            ? GameServerDouble.Plain("""{"res":1}""")
            : GameServerDouble.Error(400, "6");
        JsonRpcPacket[] packets = [Send(), Send()];
        Frames.Until(() => packets.All(packet => packet.isDone));

        Assert.Equal(0, _answers);
        Assert.Empty(_errors);
    }

    [Fact]
    public void ARequestThatWaitsForANewSessionEndsQuietlyWithTheReturnToTheSplashScreen()
    {
        LogInAgainOnTimeout();
        _server.Answer = _ => GameServerDouble.Error(400, "6");
        var packet = Send();
        Frames.Until(() => _server.Requests.Count > 0);
        // One second lets the refusal arrive but ends well before the login that would follow at
        // about five.
        Frames.Run(1);

        _server.Client.BackToTitle();
        _server.Client.Node.Get<AutoReconnection>()!.Reset();
        // Six seconds reach past that moment, so a login still pending would show up as a second
        // request.
        Frames.Run(6);

        Assert.True(packet.isDone);
        Assert.Single(_server.Requests);
        Assert.Empty(_errors);
    }

    [Fact]
    public void BeforeTheFirstLoginAnExpiredSessionIsReported()
    {
        // Without Init the handler has no login to send, so the error goes to the request's own
        // callback. The number is also accepted from a header named ERROR.
        _server.Client.DefSessionTimeout = _server.Client.Node.Add<AutoReconnection>();
        _server.Answer = _ => GameServerDouble.Error(400, "6", "ERROR");

        var packet = Send();
        Frames.Until(() => packet.isDone);

        Assert.Equal([ProtocolError.SESSION_TIMEOUT_ERR], _errors);
    }

    [Theory]
    [InlineData(7, "メンテナンス中です。\nタイトル画面に戻ります。")]
    [InlineData(8, "通信に失敗しました。(8)\nタイトル画面に戻ります。")]
    public void AForcedEndTellsWhyAndFreesWhoeverWaitsForTheRequests(int number, string message)
    {
        // 7 leads to DefMaintenance and 8 to DefDuplicateLogin; one handler serves both, and the
        // number decides the text.
        _server.Client.DefMaintenance = _server.Client.DefDuplicateLogin = _server.Client.Node.Add<ForceDisconnection>();
        _server.Answer = _ => GameServerDouble.Error(503, $"{number}");

        var packet = Send();
        Frames.Until(() => ShownError.Message is not null);
        Assert.Equal(message, ShownError.Message);
        Assert.True(packet.isDone);
        Assert.Equal(number, _server.Client.CriticalErrorCode);
        Assert.Empty(_errors);
    }

    [Fact]
    public void TheEndOfASessionIsNotForgottenWhenTheNextRequestWouldFailToo()
    {
        _server.Client.DefDuplicateLogin = _server.Client.Node.Add<ForceDisconnection>();
        // A request is recorded before it is answered, so a count of 1 means the first. The
        // failure of the second opens a dialog of its own, which must not replace the news of the
        // ended session.
        _server.Answer = _ => _server.Requests.Count == 1 ? GameServerDouble.Error(400, "8") : GameServerDouble.Error(500);
        Send();
        var next = _server.Client.UnlockInfo(null, error => ErrorDialog.Open("", error!, null), JsonRpcPacket.RetryType.Default);
        Frames.Until(() => next.isDone && ShownError.Message is not null);
        Frames.Run(1);

        Assert.EndsWith("タイトル画面に戻ります。", ShownError.Message);
        ShownError.Answer(true);
        Frames.Until(() => Scenes.Active.Name == SplashController.SceneName);
    }

    [Theory]
    [InlineData("Camp", "通信に失敗しました。(8)\nタイトル画面に戻ります。")]
    [InlineData(SplashController.SceneName, null)]
    public void TheEndOfASessionIsToldOnThePageThatIsComing(string page, string? message)
    {
        Scenes.Register("Camp", static () => SceneFrame.Around(new CanvasGroup()));
        Scenes.Load("Camp");
        Frames.Run(0.1);
        _server.Client.DefDuplicateLogin = _server.Client.Node.Add<ForceDisconnection>();
        _server.Answer = _ => _server.Requests.Count == 1 ? GameServerDouble.Error(400, "8") : GameServerDouble.Error(404);
        // The session ends while the switch to the other page is under way. Where that page is the
        // splash screen no message is expected, as the player is already being taken there.
        ScreenFade.Instance!.SwitchScene(page, userBar: false, useFadeMark: false);
        var packet = Send();
        Frames.Run(0.2);
        // Another request that fails meanwhile must not put its own error in place of this news.
        _server.Client.UnlockInfo(null, error => ErrorDialog.Open("", error!, null), JsonRpcPacket.RetryType.Default);
        Frames.Run(1);

        Assert.Equal((page, true), (Scenes.Active.Name, packet.isDone));
        Assert.Equal(message, ShownError.Message);
    }

    [Fact]
    public void TheEndOfASessionIsToldAgainWhereAPageOnlyLeadsOnToTheNext()
    {
        Scenes.Register("Camp", static () => SceneFrame.Around(new CanvasGroup()));
        Scenes.Load("Camp");
        Frames.Run(0.1);
        _server.Client.DefDuplicateLogin = _server.Client.Node.Add<ForceDisconnection>();
        _server.Answer = _ => GameServerDouble.Error(400, "8");
        Send();
        Frames.Until(static () => ShownError.Message is not null);
        // The change of page takes the open dialog away with its scene, so the message has to be
        // opened again on the new one before it can be answered.
        ScreenFade.Instance!.SwitchScene("Camp", userBar: false, useFadeMark: false);
        Frames.Run(2);

        ShownError.Answer(yes: true);
        Frames.Until(static () => Scenes.Active.Name == SplashController.SceneName);
        Assert.Equal(EventSystemController.ControlLevel.Default, EventSystemController.controlLevel);
    }

    [Fact]
    public void WhatIsRefusedOnTheWayToTheSplashScreenEndsThere()
    {
        LogInAgainOnTimeout();
        _server.Answer = _ => GameServerDouble.Error(400, "6");
        var packet = Send();
        Scenes.Load(SplashController.SceneName);
        _server.Client.ClearMessageQueueing();
        Frames.Until(() => packet.isDone);
        Frames.Run(6);

        Assert.DoesNotContain(_server.Requests, request => request.Path.EndsWith("auth/login"));
        Assert.Empty(_errors);
    }

    [Fact]
    public void AScenesHandlersWinUntilTheSceneGoes()
    {
        _server.Client.DefMaintenance = _server.Client.Node.Add<ForceDisconnection>();
        _server.Answer = _ => GameServerDouble.Error(400, "7");
        var scene = new Node("Scene");
        var child = new Node("Handler");
        child.SetParent(scene);
        // AutoReconnection without Init passes the error on, so an entry in _errors shows that the
        // scene's policy was asked. Once the scene is destroyed, the client's default handler
        // takes over and opens the dialog.
        var policy = Templates.Build(
            () => new Node("Policy") { Components = { new JsonRpcErrorPolicy { Maintenance = child.Add<AutoReconnection>() } } });
        policy.SetParent(scene);

        var packet = Send();
        Frames.Until(() => packet.isDone);
        Assert.Equal([ProtocolError.MAINTENANCE], _errors);

        scene.Destroy();
        Send();
        Frames.Until(() => ShownError.Message is not null);
    }
}
