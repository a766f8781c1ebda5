/*
 * Plays through the item list, the sale dialog and the refill dialogs with a scripted game server
 * behind them. The constructor sets rules and belongings, loads the main menu and waits until its
 * mask is gone; a test then opens its page or dialog, presses the controls and lets frames run.
 * What came of it is read from the views, from the list in MenuGameData or from the request bodies
 * the server recorded. The sale is answered with _left, which its test has to set before it sells.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>What the player sells, summons and uses of their belongings.</summary>
public sealed class ItemPageTests : IDisposable
{
    readonly GameServerDouble _server = new();
    readonly TestFolders _folders = new();

    // Of the crystals, after the sale.
    int _left;

    public ItemPageTests()
    {
        // The amounts lie on both sides of what a summons asks: 40 of 50 pieces for item 31, 12 of
        // 10 for item 32. Item 14 is for battles and none of it is held, so neither the list nor
        // the AP refills show it.
        TestRules.Set(
            new()
            {
                mst_items =
                [
                    new() { id = 1, name = "仙桃石", type = ItemType.Other, subType = ItemSubType.Vel },
                    new() { id = 11, name = "丸薬", type = ItemType.Recovery, subType = ItemSubType.Action, sortId = 2 },
                    new() { id = 14, name = "握り飯", type = ItemType.Recovery, subType = ItemSubType.Battle, sortId = 3 },
                    new() { id = 20, name = "水晶", sellingPriceId = 1, sortId = 1 },
                    new() { id = 31, name = "灯の欠片", type = ItemType.Other, subType = ItemSubType.SoulPiece, param = 1001 },
                    new() { id = 32, name = "厳の欠片", type = ItemType.Other, subType = ItemSubType.SoulPiece, param = 1002 },
                ],
                mst_units = [new() { id = 100201, unitSeriesId = 1002 }],
                mst_sells = [new() { id = 1, gold = 50 }],
                mst_soulpiece_summons = [new() { id = 1, soulpieceId = 31, soulpieceAmount = 50 }, new() { id = 2, soulpieceId = 32, soulpieceAmount = 10 }],
                mst_messages = [new() { id = 10101, title = "回復", message = "#{Name}を#{Count}個" }, new() { id = 10102, title = "回復", message = "#{Count}回復" }],
            },
            new()
            {
                users = new() { id = 7, name = "ルカ", vel = 60, is_tutorial_end = 1, action_point_recovery_vel = 50 },
                units = [new() { id = 70 }],
                items = [Held(1, 11, 3), Held(2, 20, 25), Held(3, 31, 40), Held(4, 32, 12), Held(5, 14, 0)],
            });
        // _left is read when the sale arrives, not here. The four dollar signs are needed because
        // that JSON ends in three braces, which fewer signs would take for the end of a hole.
        _server.Answer = request => _server.Session(request.Path switch
        {
            "/index.php/exchangeshop/sell_item" => $$$$"""{"res":0,"playercommon":{"update_data":{"items":[{"amount":{{{{_left}}}},"id":2,"mst_item_id":20}]}}}""",
            "/index.php/user/recovery" => """{"res":0,"recovery":20,"user":{"id":7}}""",
            _ => """{"res":0}""",
        });
        Scenes.Load(MainMenuController.SceneName);
        Frames.Until(static () => ScreenMask.instance is { Node.Active: false });
        Frames.Run(0.5);
    }

    static ItemListMenuView Page => Node.FindComponent<ItemListMenuView>()!;

    static IEnumerable<int> Listed => MenuGameData.Instance!.ItemList.Items.Select(static item => item.mst_item_id);

    public void Dispose()
    {
        _server.Dispose();
        _folders.Dispose();
    }

    /// <summary>
    /// At 50 apiece, 25 crystals bring 1,250 and leave none, so the pills remain alone; 2 bring 100
    /// and leave 23, so the crystals keep their first place.
    /// </summary>
    [Theory]
    [InlineData(25, "1,250", new[] { 11 })]
    [InlineData(2, "100", new[] { 20, 11 })]
    public void AStackIsSoldForWhatTheDialogSaysAndLeavesTheListWithItsLast(int amount, string price, int[] listed)
    {
        _left = 25 - amount;
        MainMenuController.Instance!.ChangeMenu_ItemListMain();
        Frames.Until(static () => Node.FindComponent<ItemListMenuView>()?._DetailView.UserItem is not null);
        // Sorted by sortId, crystals 1 before pills 2. Soul pieces stand under a tab of their own.
        Assert.Equal([20, 11], Listed);

        Page.OnButton_OpenSaleDialog();
        var dialog = Node.FindComponent<ItemSaleDialog>()!;
        Assert.Equal("水晶×1を売却しますか？", dialog._SaleConf.Value);
        dialog._SliderSaleAmount._Slider.Value = amount;
        Assert.Equal((price, $"{_left}"), (dialog._SellPrice1._Price.Value, dialog._AfterPossession.Value));

        dialog.OnButton_SaleItem();
        Frames.Until(static () => ConfirmDialog.Registered is not null);
        // The word boundary keeps an amount of 2 from matching 25.
        Assert.Matches($"\"id\":2,\"mst_id\":20,\"reward_type\":1,\"amount\":{amount}\\b", Asked("sell_item"));
        Assert.Equal(listed, Listed);
        // Pills have no price.
        Assert.Equal((listed[0], listed[0] == 20), (Page._DetailView.UserItem!.mst_id, Page._DetailView._SellPrice1.Node.Active));
    }

    /// <summary>
    /// The pills move from second place to first, so a choice remembered by position would be lost.
    /// </summary>
    [Fact]
    public void TheChosenItemStaysChosenWhenOneBeforeItIsUsedUp()
    {
        MainMenuController.Instance!.ChangeMenu_ItemListMain();
        Frames.Until(static () => Node.FindComponents<ItemCell>().Count > 1);
        Node.FindComponents<ItemCell>().Find(static cell => cell._Icon.MasterID == 11)!.OnTap();
        // Changed in the player's data without a request, so the refresh alone has to notice it.
        Player.GetItemData(20)!.amount = 0;
        Page.OnRefresh();
        Assert.Equal(11, Page._DetailView.UserItem?.mst_id);
    }

    [Fact]
    public void SoulPiecesThatAreEnoughStandFirst()
    {
        MainMenuController.Instance!.ChangeMenu_ItemListMain();
        Frames.Until(static () => Node.FindComponent<ItemListMenuView>()?._DetailView.UserItem is not null);
        Page.OnTab_SoulPiece();
        // Item 32 has enough pieces and item 31 hasn't, which turns the order of their ids round.
        Assert.Equal([32, 31], Listed);
        Assert.True(Page._DetailView._SummonsButton.Interactable);
    }

    [Fact]
    public void TheMarkForSoulPiecesGoesOutWhenTheirUnitHasCome()
    {
        // A friend request would light the same mark.
        Player.ReceivePlayerCommon(new() { remove_data = new() { user_notices = Player.Notices } });
        var mark = Node.FindComponent<OtherMenuNewIcon>()!._Notice;
        Assert.True(mark.Active);
        // 11 pieces would still be enough, so the mark goes out because of the unit: 100201
        // belongs to series 1002, which is the param of item 32.
        Player.ReceivePlayerCommon(new() { update_data = new() { items = [Held(4, 32, 11)], units = [new() { id = 71, mst_id = 100201 }] } });
        Assert.False(mark.Active);
    }

    [Fact]
    public void StonesRefillForTheirPriceAndItemsOneByOne()
    {
        APRecoveryDialog.Open();
        Frames.Run(0.5);
        var dialog = Node.FindComponent<APRecoveryDialog>()!;
        Assert.Equal([1, 11], dialog.ItemMstIdList);
        Use(dialog, 1);
        // Stones are sent with use 2 and their price, the 50 of action_point_recovery_vel; a pill
        // is sent with use 1 and counted by the piece.
        Assert.Contains("\"type\":1,\"use\":2,\"mst_id\":1,\"amount\":50", Asked("recovery"));
        Use(dialog, 11);
        Assert.Contains("\"type\":1,\"use\":1,\"mst_id\":11,\"amount\":1", Asked("recovery"));
    }

    [Fact]
    public void NothingIsOfferedAnyMoreOncePointsHaveRefilledByThemselves()
    {
        Player.GetUser()!.max_battle_point = 5;
        BPRecoveryDialog.Open();
        Frames.Run(0.5);
        var stones = Node.FindComponent<RecoveryListItem>()!;
        Assert.True(stones._Button.Interactable);
        // Nothing tells the dialog of this; its row has to find out by itself in the next frames
        // that the points are full.
        Player.GetUser()!.battle_point = 5;
        Frames.Run(0.1);
        Assert.False(stones._Button.Interactable);
    }

    [Fact]
    public void WhatARefillWithoutAnAnswerHasUsedUpIsNotOfferedAgain()
    {
        APRecoveryDialog.Open();
        Frames.Run(0.5);
        var pills = Node.FindComponents<RecoveryListItem>().Find(static row => row._ItemName.Value == "丸薬")!;
        Assert.True(pills._Button.Interactable);
        // The dialog stays open while the last pills vanish from the player's data, so the row
        // must follow without being built anew.
        Player.ReceivePlayerCommon(new() { update_data = new() { items = [Held(1, 11, 0)], player_info = new() { payments = 1 } } });
        Frames.Run(0.1);
        Assert.False(pills._Button.Interactable);
    }

    void Use(RecoveryDialog dialog, int item)
    {
        // Asked takes the first match, so without this the second use would be checked against the
        // request of the first.
        _server.Requests.Clear();
        dialog.Use(item);
        Frames.Until(static () => ConfirmDialog.Registered is { IsOpend: true });
        ConfirmDialog.Registered!.OnButton_Yes();
        Frames.Until(() => _server.Requests.Exists(static request => request.Path.EndsWith("recovery")));
        // A notice tells what it brought.
        Frames.Until(static () => ConfirmDialog.Registered is { IsOpend: true });
    }

    string Asked(string method) => _server.Requests.Find(request => request.Path.EndsWith("/" + method))!.Body;

    /// <summary>
    /// The id names the held stack and item its kind; a sale sends both, 2 and 20 for the crystals.
    /// </summary>
    static UserItem Held(long id, int item, int amount) => new() { id = id, mst_item_id = item, amount = amount };
}
