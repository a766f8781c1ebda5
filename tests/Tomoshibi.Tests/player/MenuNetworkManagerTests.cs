/*
 * Checks what the player sees and what the calling screen hears when a menu request fails. Call
 * prepares the answer of the server double, sends one request through MenuNetworkManager and runs
 * frames until the packet is done. The tests then compare the registered ErrorDialog with the
 * codes collected in _errors. Dispose clears the player before it closes the server.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class MenuNetworkManagerTests : IDisposable
{
    readonly GameServerDouble _server = new();
    readonly List<int> _errors = [];

    public MenuNetworkManagerTests()
    {
        // Code 101 stands in both tables and 102 in the second alone, so the cases below show the
        // order of lookup: MstMessage, then MstErrorWord, then a text built from the code.
        new MstMessage().list.Add(new() { id = 101, title = "召喚", message = "石が足りません。" });
        new MstErrorWord().list.AddRange([new() { id = 101, word = "unused" }, new() { id = 102, word = "期間が終わりました。" }]);
        Player.DebugClear();
        Player.Debug_OnlineSetup();
    }

    public void Dispose()
    {
        Player.DebugClear();
        _server.Dispose();
    }

    void Call(string answer, Func<JsonRpcPacket?> send)
    {
        _server.Answer = _ => _server.Session(answer);
        var packet = send();
        Frames.Until(() => packet!.isDone);
    }

    [Theory]
    [InlineData("""{"res":101}""", 101, "石が足りません。")]
    [InlineData("""{"res":102}""", 102, "期間が終わりました。")]
    [InlineData("""{"res":103}""", 103, "エラーコード = 103")]
    [InlineData("""{"re""", 10000, "エラーコード = 10000")]
    public void AFailureOpensTheErrorDialogBeforeTheScreenHearsOfIt(string answer, int code, string message)
    {
        string? shown = null;

        Call(answer, () => MenuNetworkManager.Post_GachaDraw(1, 1, _ => Assert.Fail("It did not succeed."), error =>
        {
            // The dialog is read inside the callback, since a look after the call could not tell
            // which of the two came first.
            shown = ErrorDialog.Registered?._DialogText?.Value;
            _errors.Add(error);
        }));

        Assert.Equal([code], _errors);
        Assert.Equal(message, shown);
    }

    [Fact]
    public void AFailureInTheTutorialLeadsBackToTheTitle()
    {
        TestTutorial.Begin();
        // The lock is taken so that the last assertion can show that the failure releases it.
        EventSystemController.Lock(EventSystemController.ControlLevel.Default);

        Call("""{"res":101}""", () => MenuNetworkManager.Post_TeamInfo(_ => { }));

        Assert.Equal("石が足りません。\nタイトルへ戻ります。", ErrorDialog.Registered?._DialogText?.Value);
        Assert.False(EventSystemController.IsLocked());
    }

    [Fact]
    public void PeriodicCallsAndUnwatchedOffersFailInSilence()
    {
        Call("""{"res":101}""",
            () => MenuNetworkManager.Post_PeriodicConnect(PeriodicConnectType.Player, _ => { }, JsonRpcPacket.RetryType.Through));
        // An error callback is passed here and still must not run: the code is dropped, not just
        // hidden from the dialog.
        Call("""{"res":101}""", () => MenuNetworkManager.Post_FriendOffer(2, false, _ => { }, _errors.Add));

        Assert.Null(ErrorDialog.Registered);
        Assert.Empty(_errors);
    }

    [Fact]
    public void NothingIsSentWithoutASession()
    {
        // Clearing the player drops the session made in the constructor, so the call returns null
        // and runs neither callback.
        Player.DebugClear();

        Assert.Null(MenuNetworkManager.Post_GachaDraw(1, 1, _ => _errors.Add(0), _errors.Add));

        Assert.Empty(_server.Requests);
        Assert.Empty(_errors);
    }
}
