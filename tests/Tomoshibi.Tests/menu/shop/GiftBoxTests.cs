/*
 * Opens the gift box on a player with little room left and checks which presents it lists, offers
 * and takes. Open sets the rules, the presents and the server's answers, then waits until the
 * loading screen is gone; Present and TestPresent build the records for it. Two further tests need
 * no box and check the reward icon alone.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>Which presents the gift box shows and takes.</summary>
public sealed class GiftBoxTests : IDisposable
{
    readonly GameServerDouble _server = new();
    readonly TestFolders _folders = new();

    static GiftBoxListDialog Box => GiftBoxListDialog.Instance!;

    public void Dispose()
    {
        _server.Dispose();
        _folders.Dispose();
    }

    [Fact]
    public void OnlyPresentsWithRoomAreTakenTogetherAndExpiredOnesAreGone()
    {
        // Presents 1 to 3 are items and 4 to 6 are cards, which lie under separate tabs. Present 3
        // has expired and must not be listed.
        Open(
            Present(1, UserPresentType.Item, mstId: 20, amount: 10), Present(2, UserPresentType.Item, mstId: 20, amount: 9),
            Present(3, UserPresentType.Item, mstId: 20, amount: 1) with { EndAt = "2020-01-01 00:00:00" },
            Present(4, UserPresentType.Memoria, mstId: 30, amount: 2), Present(5, UserPresentType.Memoria, mstId: 30, amount: 2),
            Present(6, UserPresentType.Memoria, mstId: 30, amount: 1));

        // 90 of 99 are held already. Three cards fit, and the first two presents need four.
        Assert.Equal([2, 1], Box.PresentListData.Select(static present => present.id));
        Assert.True(Box._AttentionMemoria.Active);
        // Present 2 fills the stock exactly, 90 + 9 = 99, while present 1 would make it 100.
        Assert.Equal([true, false], Takable());
        Box.OnButtonMemoria();
        Assert.Equal([4, 5, 6], Box.PresentListData.Select(static present => present.id));
        // Each card present is measured alone against the three free places, so all can be taken
        // singly.
        Assert.Equal([true, true, true], Takable());

        // Takes from both tabs, whichever is shown. Present 4 uses two of three places and 5 no
        // longer fits; 6 would still fit but is left as well, since taking the cards ends at the
        // first that does not. A confirmation comes first here.
        Box.OnButtonAllGet();
        Frames.Until(static () => ConfirmDialog.Registered is { IsOpend: true });
        ConfirmDialog.Registered!.OnButton_Yes();
        Frames.Until(() => Asked("present/receive") is not null);
        Assert.Contains("[2,4]", Asked("present/receive")!.Body);

        // The lines need some frames to follow the list. They are sorted by index, since their
        // order in the tree need not be that of the list.
        static IEnumerable<bool> Takable()
        {
            Frames.Run(0.5);
            return Box.Node.GetAllInChildren<GiftBoxItem>(includeInactive: false).OrderBy(static line => line.m_Index).Select(static line => line._GetButton.Active);
        }
    }

    /// <summary>A line of the box shows one present after the other.</summary>
    [Fact]
    public void ThePlayersIconHasNoStarsOfTheCardThatWasThereBefore()
    {
        TestRules.Set(new() { mst_equipments = [new() { id = 30, rarity = 4 }] });
        var icon = RewardIcon.Build(80);
        // The same icon is loaded twice with the same id 30. Stars left over, or looked up among
        // the cards by mistake, would show as 4 the second time.
        foreach (var (type, stars) in new[] { (RewardType.Memoria, 4), (RewardType.PlayerIcon, 0) })
        {
            icon.LoadRewardIcon(type, 30, 1);
            // Stands in for the end of loading, without a picture.
            icon.OnLoadIcon(null);
            Assert.Equal(stars, icon.Icon.overrideRarityIndex);
        }
    }

    [Fact]
    public void EachRewardOfARowHasItsOwnIcon()
    {
        TestRules.Set(new());
        var row = new UINode("Row");
        var icon = RewardIcon.Build(80);
        // The copies are looked for under the row, so the icon needs its parent before CopyFor.
        icon.Node.SetParent(row);
        icon.CopyFor([new() { reward_type = RewardType.Item, mst_id = 20, amount = 5 }, new() { reward_type = RewardType.Item, mst_id = 20, amount = 7 }]);
        // Only the last character is compared, which is enough for amounts of one digit.
        Assert.Equal(["5", "7"], row.GetAllInChildren<RewardIcon>(includeInactive: false).Select(static copy => copy._Amount!.Value[^1..]));
    }

    [Fact]
    public void WhatWasTakenIsNamedAndLeavesTheBox()
    {
        Open(Present(1, UserPresentType.Item, mstId: 20, amount: 5));
        Box.OnButtonAllGet();
        // The present fits, 90 + 5, so no confirmation is needed. It leaves the box because the
        // server's answer names it under remove_data.
        Frames.Until(static () => Box.PresentListData.Length == 0);
        Assert.Equal("丸薬を受け取りました", ConfirmDialog.Registered!._DialogText!.Value);
        Assert.False(Box._ButtonAllGet.Interactable);
    }

    [Fact]
    public void WhoeverTakesAPresentFarDownTheListStaysThere()
    {
        Open(Present(1, UserPresentType.Item, mstId: 20, amount: 5), Present(2, UserPresentType.Item, mstId: 20, amount: 1));
        Box._ItemScrollLimited.SetScroll(1);
        var scrolled = Box._ItemScrollLimited.Scrolled;
        // Redrawing the same list must keep the position. The check against 0 makes sure that
        // there was a position to lose.
        Box.UpdateUI();
        Assert.Equal(scrolled, Box._ItemScrollLimited.Scrolled);
        Assert.NotEqual(0, scrolled);

        Box.OnButtonAllGet();
        // One present is left after the answer, too few to scroll, so the list returns to its top.
        Frames.Until(static () => Box._ItemScrollLimited.Scrolled == 0);

        Box.OnButtonMemoria();
        Assert.Equal(0, Box._ItemScrollLimited.Scrolled);
    }

    [Fact]
    public void TheBoxOpensWhereSomethingLies()
    {
        // There are only cards, so the box has to open on their tab without a press of its button.
        Open(Present(1, UserPresentType.Memoria, mstId: 30, amount: 1));
        Assert.Equal([1], Box.PresentListData.Select(static present => present.id));
    }

    /// <summary>
    /// Gives the first matching request, or null as long as none was sent, so it can serve as a
    /// condition to wait for.
    /// </summary>
    GameServerDouble.Request? Asked(string method) => _server.Requests.Find(request => request.Path.EndsWith("/" + method));

    /// <summary>
    /// Leaves room for 9 more of item 20 and for 3 cards. The answer to a receipt removes present 1
    /// regardless of what was asked for, so tests that look at the box afterwards have to take that
    /// one.
    /// </summary>
    void Open(params TestPresent[] presents)
    {
        TestRules.Set(
            new()
            {
                mst_items = [new() { id = 20, name = "丸薬", maxPossession = 99 }],
                mst_constants = [new() { id = (int)MstConstantType.EQUIP_SPACE_DEFAULT_SIZE, value = "3" }],
            },
            new()
            {
                users = new() { id = 7 },
                items = [new() { id = 1, mst_item_id = 20, amount = 90 }],
                present_list = [.. presents.Select(static present => present.Record)],
            });
        _server.Answer = request => _server.Session(request.Path.EndsWith("receive")
            ? """{"res":0,"playercommon":{"remove_data":{"present_list":[{"id":1,"name":"丸薬"}]}}}"""
            : """{"res":0}""");
        GiftBoxListDialog.Open();
        Frames.Until(static () => !Box._LoadingScreen.Active);
    }

    static TestPresent Present(long id, UserPresentType type, int mstId, int amount) => new(id, type, mstId, amount, "");

    /// <summary>
    /// A record, so that a test can change the end date alone by "with". The category follows from
    /// the type: 2 for cards, 1 for the rest.
    /// </summary>
    sealed record TestPresent(long Id, UserPresentType Type, int MstId, int Amount, string EndAt)
    {
        public UserPresentDefaultData Record => new()
        {
            id = Id,
            type = Type,
            category = Type == UserPresentType.Memoria ? 2 : 1,
            mst_id = MstId,
            amount = Amount,
            end_at = EndAt,
        };
    }
}
