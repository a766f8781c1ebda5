/*
 * Follows the lists of the friend page, which are kept after a fetch, and checks when they must be
 * dropped and asked for again. Each test begins with Open, which sets the player and the usual
 * answers, brings the page in and waits for its first friend list. The tests then press the
 * buttons of the page or of its rows, some with other server answers. Whether a list came from the
 * cache is seen from the number of requests, which already stands at one for the friend list.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>What happens to the lists of players when one of them is answered.</summary>
public sealed class FriendTests : IDisposable
{
    /// <summary>
    /// The name of player 11 holds markup on purpose, so that a label which interpreted it would be
    /// noticed.
    /// </summary>
    const string Two = """{"res":0,"list":[{"user":{"id":11,"name":"<b>あ</b>","level":3}},{"user":{"id":12,"name":"い","level":4}}]}""";

    readonly GameServerDouble _server = new();
    readonly TestFolders _folders = new();

    public void Dispose()
    {
        _server.Dispose();
        _folders.Dispose();
    }

    [Fact]
    public void AnAcceptedPlayerLeavesTheRequestsAndTheFriendsAreAskedForAnew()
    {
        var page = Open();
        page.OnButtonApproval();
        Frames.Until(() => page.ListData.Length == 2);
        var row = Rows(page)[0];
        Assert.Equal(("<b>あ</b>", true), (row._FriendName.Value, row._FriendName.Literal));

        // Accepting is answered with player 12 alone, so one row remains. The kept friend list is
        // now out of date, and opening it has to cause the second request.
        row.OnButtonYes();
        Frames.Until(() => page.ListData.Length == 1);
        page.OnButtonFriend();
        Frames.Until(() => Asked("friend/friend_list") == 2);
    }

    [Fact]
    public void WhoHasBecomeAFriendMeanwhileIsNoLongerShownAsAsked()
    {
        var page = Open();
        page.OnButtonApplying();
        Frames.Until(() => page.ListData.Length == 2);
        // Without this the friend list from Open would be reused and nothing new would be learnt
        // about who has become a friend.
        page.ClearCacheData(FriendMenuView.FriendMenuListType.Friend);
        page.OnButtonFriend();
        // An empty list has no rows to wait for, so the text for emptiness shows that the answer
        // has arrived. Only then is the list of offers expected to be fetched anew.
        Frames.Until(() => page._Empty.Value.Length > 0);
        page.OnButtonApplying();
        Frames.Until(() => Asked("friend/offer_list") == 2);
    }

    [Fact]
    public void PointsGoOnceToEachFriendAndWhoHasThemCanStillBeAsked()
    {
        var page = Open();
        const string Friends = """{"res":0,"list":[{"user":{"id":11},"is_gift_friend_point":1},{"user":{"id":12}}]}""";
        _server.Answer = request => _server.Session(request.Path.EndsWith("search") ? Two : Friends);
        // The page entered in Open with an empty friend list; entering again loads the two friends
        // of the new answer.
        page.BeginPageIn(null!, null!);
        Frames.Until(() => page.ListData.Length == 2);
        // Player 11 already has the points, so that button is off, and sending to all names just
        // player 12.
        Assert.Equal([false, true], Rows(page).Select(static row => row._Yes.Interactable));
        page.OnButtonSendRespectAll();
        Frames.Until(() => _server.Requests.Exists(static request => request.Body.Contains("[12]")));

        page.OnButtonSearch();
        // The friend list had two rows as well, so the length alone wouldn't tell the lists apart.
        // The level is given only in the answer to the search.
        Frames.Until(() => page.ListData is [{ user.level: 3 }, _]);
        // In the search the button asks for friendship, so the points that player 11 already has
        // must not block it.
        Assert.Equal([true, true], Rows(page).Select(static row => row._Yes.Interactable));
    }

    [Fact]
    public void WhoIsAskedLeavesTheSearchAndARefusalForgetsAllLists()
    {
        var page = Open();
        page.OnButtonSearch();
        Frames.Until(() => page.ListData.Length == 2);
        // Row 1 is player 12, which leaves player 11 as the one found.
        Rows(page)[1].OnButtonYes();
        Frames.Until(() => page.ListData.Length == 1);
        Assert.Equal(11, page.ListData[0].user!.id);

        _server.Answer = _ => _server.Session("""{"res":2200}""");
        Rows(page)[0].OnButtonYes();
        Frames.Until(static () => ErrorDialog.Registered is { IsOpend: true });
        // The row stays on screen while the error is open, even though the call was refused.
        Assert.Single(page.ListData);
    }

    [Fact]
    public void WhoWasAcceptedWithoutAnAnswerIsNotOfferedAgain()
    {
        var page = Open();
        page.OnButtonApproval();
        Frames.Until(() => page.ListData.Length == 2);
        var answer = _server.Answer;
        // An error 500 leaves open whether the server has accepted the player. The kept list can't
        // be relied on after it, and the refresh has to ask a second time.
        _server.Answer = static _ => GameServerDouble.Error(500);
        Rows(page)[0].OnButtonYes();
        Frames.Until(static () => ErrorDialog.Registered is { IsOpend: true });

        _server.Answer = answer;
        page.OnRefresh();
        Frames.Until(() => Asked("friend/apply_list") == 2);
    }

    [Fact]
    public void PointsThatArrivedWithoutAnAnswerCantBeSentAgain()
    {
        var page = Open();
        var hasArrived = false;
        // Plays a server that carries out the gift but fails to say so: a call for anything but
        // the friend list sets hasArrived and gets an error, and later friend lists report the
        // points as given.
        _server.Answer = request =>
        {
            if (!request.Path.EndsWith("friend_list"))
            {
                hasArrived = true;
                return GameServerDouble.Error(500);
            }

            return _server.Session($$"""{"res":0,"list":[{"user":{"id":11,"name":"あ"},"is_gift_friend_point":{{(hasArrived ? 1 : 0)}}}]}""");
        };
        // Dropping the kept lists makes the next press fetch the friends under the new answer.
        // That is the second friend_list call, so the third one below is the fetch after the
        // error.
        page.ClearCacheData(FriendMenuView.FriendMenuListType.None);
        page.OnButtonFriend();
        Frames.Until(() => page.ListData.Length == 1);
        Assert.True(page._ButtonSendAll.Interactable && Rows(page)[0]._Yes.Interactable);

        Rows(page)[0].OnButtonYes();
        Frames.Until(static () => ErrorDialog.Registered is { IsOpend: true });
        ErrorDialog.Registered!.OnButtonClose();
        Frames.Until(() => Asked("friend/friend_list") == 3 && page.ListData.Length == 1);
        // Both buttons have to be off, the one of the row and the one for all, or the same points
        // could be sent twice.
        Assert.False(page._ButtonSendAll.Interactable || Rows(page)[0]._Yes.Interactable);
    }

    FriendMenuView Open()
    {
        TestRules.Set(new(), new() { users = new() { id = 7, is_tutorial_end = 1 } });
        _server.Answer = request => _server.Session(request.Path.EndsWith("accept")
            ? """{"res":0,"list":[{"user":{"id":12,"name":"い","level":4}}]}"""
            : request.Path.EndsWith("friend_list") ? """{"res":0,"list":[]}""" : Two);
        var page = Templates.Instantiate(MenuPage.Folder + nameof(MenuPage.Friend))!.Get<FriendMenuView>()!;
        page.BeginPageIn(null!, null!);
        Frames.Until(() => Asked("friend/friend_list") == 1);
        // The count rises with the request, which may be before the page has used the answer, so a
        // little more time passes before a test presses anything.
        Frames.Run(0.5);
        return page;
    }

    /// <summary>
    /// Sorted by m_Index so that a position here matches the same position in ListData, whatever
    /// the order of the nodes.
    /// </summary>
    static FriendListItem[] Rows(FriendMenuView page) =>
        [.. page.Node.GetAllInChildren<FriendListItem>(includeInactive: false).OrderBy(static row => row.m_Index)];

    int Asked(string method) => _server.Requests.Count(request => request.Path.EndsWith("/" + method));
}
