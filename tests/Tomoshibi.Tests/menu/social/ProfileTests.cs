/*
 * Checks the profile dialogs, the player icon and the icon list by calling their handlers and
 * reading their state, against a server double and rule tables set in memory. xUnit creates the
 * class anew for every test case, so the double and the folders belong to one case and go with
 * Dispose. The last three tests start from Visit, which fills the profile dialog for player 11 as
 * a stranger. Network and time move only while Frames runs, so waits come before the assertions
 * that depend on an answer.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class ProfileTests : IDisposable
{
    readonly GameServerDouble _server = new();
    readonly TestFolders _folders = new();

    public void Dispose()
    {
        _server.Dispose();
        _folders.Dispose();
    }

    /// <summary>
    /// The second name is three pictures held together by U+200D, the third a flag followed by
    /// U+FE0F. Both must end up empty, so the invisible characters have to go along with the
    /// pictures.
    /// </summary>
    [Theory]
    [InlineData("ルカ🏮", "ルカ")]
    [InlineData("👨\u200D👩\u200D👧", "")]
    [InlineData("🏳\uFE0F", "")]
    public void NothingIsLeftOfEmojiInAName(string typed, string kept)
    {
        MyProfileDialog.Open();
        var dialog = MyProfileDialog.Registered!;
        dialog._UserName.Value = typed;
        dialog.OnEndEdit(typed);
        Assert.Equal(kept, dialog._UserName.Value);
    }

    [Fact]
    public void NoPlayerOfAListWearsTheFaceOfAnother()
    {
        TestRules.Set(new() { mst_user_icons = [new() { id = 2 }] });
        var icon = PlayerIcon.Build(76);
        // Hands over an answer before icon 2 is asked for, so the check for null fails if a
        // reference from the earlier load survives the new request.
        icon.OnLoadIcon(new(new() { Data = new() }));
        icon.LoadPlayerIcon(2, isFriend: false);
        Assert.Null(icon.Icon.IconDataRef);
    }

    [Fact]
    public void TheChosenIconIsTheOneThatIsWorn()
    {
        TestRules.Set(new(), new() { users = new() { id = 7, is_tutorial_end = 1, usericon_list = [2, 5, 9], selected_usericon = 9 } });
        _server.Answer = _ => _server.Session("""{"res":0}""");
        PlayerIconSelectListMenu.Open(null);
        var menu = Node.FindComponent<PlayerIconSelectListMenu>()!;
        // The worn icon 9 is third in the list, hence index 2. Waiting for it keeps the opening
        // from moving the cursor again after Choose(1), which picks icon 5.
        Frames.Until(() => menu.CursorIndex == 2);
        menu.Choose(1);
        menu.OnButtonDecision();
        Frames.Until(() => _server.Requests.Exists(static request => request.Body.Contains("\"icon_id\":5")));
    }

    [Theory]
    [InlineData(false, false, true)]
    [InlineData(true, false, false)]
    [InlineData(false, true, false)]
    public void OnlyStrangersCanBeAskedToBecomeFriends(bool isFriend, bool isSelf, bool isAsked)
    {
        var dialog = Visit();
        dialog.SetUserData(new() { id = 11 }, null, isFriend, isArena: false, isSelf);
        Assert.Equal(isAsked, dialog._ButtonFriendOffer.Active);
    }

    [Fact]
    public void WhoeverLooksAtTheArenaPartyStaysThereWhenTheLentUnitsCome()
    {
        var dialog = Visit();
        dialog._Card.OnTabArenaUnit();
        Frames.Until(() => _server.Requests.Count == 1);
        // The half second leaves time to handle the answer; without it the tab would still be on
        // simply because nothing had come yet.
        Frames.Run(0.5);
        Assert.True(dialog._Card._ButtonArena.IsON);
    }

    [Fact]
    public void WhoeverLendsUnitsIsNotSaidToLendNoneUntilTheyCome()
    {
        var dialog = Visit();
        // No frame has run since Visit, so the answer cannot have been handled yet. The notice may
        // appear only once the empty support_slots list is there.
        Assert.False(dialog._Card._Empty.Active);
        Frames.Until(() => dialog._Card._Empty.Active);
    }

    PlayerProfileDialog Visit()
    {
        TestRules.Set(new(), new() { users = new() { id = 7, is_tutorial_end = 1 } });
        _server.Answer = _ => _server.Session("""{"res":0,"support_slots":[]}""");
        var dialog = PlayerProfileDialog.Instance!;
        dialog.SetUserData(new() { id = 11 }, null, isFriend: false, isArena: false, isSelf: false);
        return dialog;
    }
}
