/*
 * Some tests ask the checks directly, with cards taken from the player's data. The others load the
 * home scene, go through the pages with Go and tap cards by id, while the server double answers by
 * path. Choices live in MenuGameData and outlast a page, so many tests look at what a page leaves
 * there or takes from it. Cards are fetched anew through Card, since an answer of the server may
 * replace their records.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>The roads on which memoria cards are fused and sold: what can be chosen, what is asked for, and what follows.</summary>
public sealed class MemoriaFusionTests : IDisposable
{
    readonly GameServerDouble _server = new();
    readonly TestFolders _folders = new();

    // Cards 10 and 11 are stages of a series, 20 only feeds others. Levels take 100 each.
    public MemoriaFusionTests()
    {
        // Level n begins at 100 × (n − 1), so level 5 needs 400 and level 8 needs 700, and a fed
        // card gives 150. Card 2 is in the team, 3 is locked, 4 is mere material, and 5 already
        // stands at its highest level. Many expected numbers below follow from these.
        TestRules.Set(
            new()
            {
                mst_equipments =
                [
                    new() { id = 10, equipmentSeriesId = 1, rarity = 2, grade = 1, equipmentType = EquipmentType.Attacker, levelCap = 5, evolveAvatarsId = 11, sellingPriceId = 1 },
                    new() { id = 11, equipmentSeriesId = 1, rarity = 3, grade = 2, equipmentType = EquipmentType.Attacker, levelCap = 8, sellingPriceId = 1 },
                    new() { id = 20, equipmentSeriesId = 2, rarity = 2, grade = 1, equipmentType = EquipmentType.StrengthOnly, levelCap = 1, sellingPriceId = 1 },
                ],
                mst_equipment_levels = [new() { id = 2, rarity = 2, baseExp = 150 }, new() { id = 3, rarity = 3, baseExp = 150 }],
                mst_equipment_level_exps =
                    [.. Enumerable.Range(1, 8).Select(static level => new MstEquipmentLevelExp.Param { id = level, level = level, exp = 100 * (level - 1) })],
                mst_constants = [new() { id = 1, value = "50" }, new() { id = 33, value = "1" }, new() { id = 34, value = "1" }],
                mst_sells = [new() { id = 1, gold = 70 }],
            },
            new()
            {
                users = new()
                {
                    id = 7, zec = 1000, is_tutorial_end = 1,
                    fusion_equipment_taxs = [new() { tax = 100 }, new() { tax = 200 }], evolve_equipment_taxs = [new() { rarity = 1, tax = 900 }],
                },
                memorias =
                [
                    new() { id = 1, mst_id = 10, level = 1 }, new() { id = 2, mst_id = 10, level = 1 }, new() { id = 3, mst_id = 10, level = 1, protect = 1 },
                    new() { id = 4, mst_id = 20, level = 1 }, new() { id = 5, mst_id = 11, level = 8, exp = 700 },
                ],
                team_data = [new() { seq = 1, slot1 = new() { memoria_id1 = 2 } }],
            });
        _server.Answer = request => _server.Session(Answer(request));
    }

    static MenuGameData Cache => MenuGameData.Instance!;

    static MainMenuController Menu => MainMenuController.Instance!;

    public void Dispose()
    {
        _server.Dispose();
        _folders.Dispose();
    }

    /// <summary>
    /// A card is refused as material if it is locked (3), is the base itself (1) or is named twice
    /// (4, 4). Card 5 can't be raised any more, which is told even before materials are chosen, yet
    /// it may still be fed to another.
    /// </summary>
    [Theory]
    [InlineData(1, new long[0], FusionAvailableType.NOT_SELECT_MATERIAL)]
    [InlineData(5, new long[0], FusionAvailableType.NEEDLES_ENHANCEMENT)]
    [InlineData(1, new long[] { 2, 4 }, FusionAvailableType.OK)]
    [InlineData(1, new long[] { 5 }, FusionAvailableType.OK)]
    [InlineData(1, new long[] { 3 }, FusionAvailableType.NOT_ENOUGH_MATERIAL)]
    [InlineData(1, new long[] { 1 }, FusionAvailableType.NOT_ENOUGH_MATERIAL)]
    [InlineData(1, new long[] { 4, 4 }, FusionAvailableType.NOT_ENOUGH_MATERIAL)]
    public void LockedAndRepeatedCardsCannotBeFed(long card, long[] materials, FusionAvailableType expected) =>
        Assert.Equal(expected, MemoriaEnhanceMenuView.Check(Card(card), [.. materials.Select(Card)]));

    /// <summary>
    /// Needs exactly one other card of the same kind. Card 2 shares the master of card 1, 4 is of
    /// another series, and 3 is of the right kind but locked. Card 5 has no stage to evolve into.
    /// </summary>
    [Theory]
    [InlineData(5, new long[0], FusionAvailableType.NEEDLES_EVOLUTION)]
    [InlineData(1, new long[] { 2 }, FusionAvailableType.OK)]
    [InlineData(1, new long[] { 2, 4 }, FusionAvailableType.TO_MUTCH_MATERIAL)]
    [InlineData(1, new long[] { 3 }, FusionAvailableType.NOT_ENOUGH_MATERIAL)]
    [InlineData(1, new long[] { 4 }, FusionAvailableType.NOT_ENOUGH_MATERIAL)]
    public void ACardEvolvesWithOneOfItsKind(long card, long[] materials, FusionAvailableType expected) =>
        Assert.Equal(expected, MemoriaEvolveMenuView.Check(Card(card), [.. materials.Select(Card)]));

    [Fact]
    public void TheLastCoinIsEnough()
    {
        // The fee grows with the number of materials: one costs 100, two cost 200. With 100 left,
        // the first is paid to the last coin and the second is too much.
        Player.GetUser()!.zec = 100;
        Assert.Equal(FusionAvailableType.OK, MemoriaEnhanceMenuView.Check(Card(1), [Card(2)]));
        Assert.Equal(FusionAvailableType.SHORTAGE_ELEC, MemoriaEnhanceMenuView.Check(Card(1), [Card(2), Card(4)]));
    }

    /// <summary>
    /// 99 falls one short of level 2, and 5000 would pass the whole table, which goes up to level
    /// 8, but the card's own cap of 5 holds.
    /// </summary>
    [Theory]
    [InlineData(99, 1)]
    [InlineData(100, 2)]
    [InlineData(5000, 5)]
    public void ThePreviewEndsAtTheCap(int gain, int level) => Assert.Equal(level, MemoriaEnhanceMenuView.MakeEnhancedMemoria(gain, Card(1)).level);

    [Fact]
    public void OnlyCardsThatOneMayMissAreWarnedOf()
    {
        // Card 4 has a rarity of 2 and is in no team, so nothing is warned of.
        Assert.Equal("", MemoriaFusionMenuView.WarningFor([Card(4)]));
        // The line break in front stays even when the warning about rarity above it is missing, so
        // callers get it as part of the text.
        Assert.Equal("\n編成中の翠環録が含まれています", MemoriaFusionMenuView.WarningFor([Card(2)]));
        // The order of the warnings is fixed: rarity comes first, though the team's card is named
        // first here.
        Assert.Equal("★3以上の翠環録が含まれています\n編成中の翠環録が含まれています", MemoriaFusionMenuView.WarningFor([Card(2), Card(5)]));
    }

    [Fact]
    public void ACardIsFedThroughThePagesAndShownAsTheServerMadeIt()
    {
        Open();
        Go(Menu.ChangeMenu_MemoriaEnhanceBaseSelect);
        Tap(5); // at its highest level
        Assert.Null(Cache.SelectedMemoria);
        Tap(1);
        Go(Menu.ChangeMenu_MemoriaEnhanceMaterialSelect);
        Tap(2);
        Go(Node.FindComponent<MemoriaEnhanceSelectMaterialView>()!.OnBackMenu);
        // Marks on the page become the choice only through OnButton_Decision; going back drops
        // them.
        Assert.Empty(Cache.SelectedMaterialMemoriaList); // never decided
        Go(Menu.ChangeMenu_MemoriaEnhanceMaterialSelect);
        // Card 1 is the base and 3 is locked, so their taps do nothing. The second tap on 2 takes
        // back the first, and 4 alone remains.
        foreach (var card in new[] { 1, 3, 4, 2, 2 }) Tap(card);
        Node.FindComponent<MemoriaEnhanceSelectMaterialView>()!.OnButton_Decision();
        Frames.Run(1);
        Assert.Equal([4L], Cache.SelectedMaterialMemoriaList.Select(static card => card.id));

        var page = Node.FindComponent<MemoriaEnhanceMenuView>()!;
        // One material costs 100, and its 150 experience lifts the card from level 1 to 2.
        Assert.Equal(("100", "2", true), (page.NecessaryElec.Value, page.MemoriaAfter._Level.Value, page._FusionButton.Interactable));
        page.OnButton_Fusion();
        Node.FindComponent<MemoriaFusionCheckDialog>()!.OnButton_Ok();
        Frames.Until(static () => Node.FindComponent<MemoriaFusionResultDialog>() is not null);
        Assert.Contains("\"fusion_ids\":[4]", Asked("fusion_memoria/start").Single());
        // The page now shows level 2 from the server's record. The materials are used up, so there
        // is no fee to show and nothing to fuse.
        Assert.Equal(("2", "-", false), (page.MemoriaBefore._Level.Value, page.NecessaryElec.Value, page._FusionButton.Interactable));
        Assert.Equal([1, 2, 3, 5], Player.memorias!.Select(static card => card.id));
    }

    [Fact]
    public void WhatWouldBeWastedCannotBePickedUntilSomethingIsPutBack()
    {
        // Set before the page opens, since the room up to the cap is reckoned from it: 100 are
        // left, and card 4 alone fills them.
        Card(1).exp = 300; // its cap is at 400, and each card gives 150
        Open();
        Cache.SelectFusionBase(Card(1));
        Cache.SelectedMaterialMemoriaList = [Card(4)];
        Go(Menu.ChangeMenu_MemoriaEnhanceMaterialSelect);
        var page = Node.FindComponent<MemoriaEnhanceSelectMaterialView>()!;
        Assert.Equal("獲得上限(EXP:400)", page._GainExp.Value);
        // The base stands first and the card already picked second; the team's card and the locked
        // one come last.
        Assert.Equal([1L, 4, 5, 2, 3], page.List.Items.Select(static card => card.id));
        Tap(2);
        // The cap is reached with card 4, so a further card would give nothing and its tap is
        // ignored.
        Assert.False(page.MarkOf(Card(2)).IsChosen);

        // Putting 4 back makes room again, and the same tap on 2 now works.
        Tap(4);
        Tap(2);
        Assert.Equal((true, false), (page.MarkOf(Card(2)).IsChosen, page.MarkOf(Card(4)).IsChosen));
        page.OnButton_SelectCancel();
        Assert.Equal("-", page._GainExp.Value);
    }

    [Fact]
    public void CardsThatWereFusedWithoutAnAnswerAreNotOfferedAgain()
    {
        Open();
        Cache.SelectFusionBase(Card(1));
        Cache.SelectedMaterialMemoriaList = [Card(4)];
        Go(Menu.ChangeMenu_MemoriaEnhanceMain);
        var page = Node.FindComponent<MemoriaEnhanceMenuView>()!;
        Assert.True(page._FusionButton.Interactable);
        // The card disappears through the player's data alone, as it would if the fusion had
        // happened but its answer was lost. RefreshView then has to drop it from the chosen
        // materials, which leaves none.
        Player.ReceivePlayerCommon(new() { remove_data = new() { memorias = [new() { id = 4 }] } });
        Menu.RefreshView();
        Assert.False(page._FusionButton.Interactable);
    }

    [Fact]
    public void TheSignOfTheHighestLevelWaitsForTheCount()
    {
        Open();
        // The sign belongs to level 40, not to the cap of the card, so the result is given that
        // level. The experience of 700 keeps the count itself short.
        MemoriaFusionResultDialog.Open(
            MemoriaFusionMode.Enhancement, 0, new() { mst_id = 11, level = 6, exp = 500 }, new() { mst_id = 11, level = 40, exp = 700 }, new("Owner"), "");
        var dialog = Node.FindComponent<MemoriaFusionResultDialog>()!;
        Assert.False(dialog.MemoriaAfter._Completed.Active);
        Frames.Until(() => !dialog._ExpGauge.IsActive);
        Assert.True(dialog.MemoriaAfter._Completed.Active);
    }

    [Fact]
    public void ACardsLastLevelIsHeardToo()
    {
        Open();
        var heard = new List<string>();
        // Played sounds are told by their lines in the log, so the test listens there.
        Log.Write = (_, text) => heard.Add(text);
        MemoriaFusionResultDialog.Open(
            MemoriaFusionMode.Enhancement, 0, new() { mst_id = 11, level = 7, exp = 600 }, new() { mst_id = 11, level = 8, exp = 700 }, new("Owner"), "");
        Frames.Until(static () => !Node.FindComponent<MemoriaFusionResultDialog>()!._ExpGauge.IsActive);
        // From 600 to 700 the gauge passes a single level, the last one, and it must sound once.
        Assert.Single(heard, static line => line.Contains("SE_SYS_Levelup01"));
        Assert.False(Node.FindComponent<MemoriaFusionResultDialog>()!.MemoriaAfter._Completed.Active); // others can rise higher
    }

    [Fact]
    public void LockedCardsAreNeverSold()
    {
        Open();
        Go(Menu.ChangeMenu_MemoriaSale);
        // Card 3 is locked and can't be picked. The other three bring 70 each, which makes 210.
        foreach (var card in new[] { 3, 1, 2, 4 }) Tap(card);
        var page = Node.FindComponent<MemoriaSaleView>()!;
        Assert.Equal("210", page._ItemPrices[0]._Price.Value);

        // Locking a card that is already picked must also take it out of the sale.
        ChangeLock(1);
        Assert.Equal([2L, 4L], Cache.SelectedSaleMemoriaList.Select(static pick => pick.id));
        // Called directly, past the question that a player would have to answer first.
        page.SaleItemCB();
        Frames.Until(static () => ConfirmDialog.Registered is not null);
        // The comma after the id keeps an id such as 10 from matching.
        Assert.DoesNotContain("\"id\":1,", Asked("exchangeshop/sell_item").Single());
        Assert.Empty(Cache.SelectedSaleMemoriaList);
        Assert.Equal([1L, 3, 5], page.List.Items.Select(static card => card.id).Order());

        // Card 3 was locked, so this unlocks it, and the tap that did nothing before now picks it.
        ChangeLock(3);
        Tap(3);
        Assert.Single(Cache.SelectedSaleMemoriaList);
        Go(Menu.ChangeMenu_MemoriaList);
        Go(Menu.ChangeMenu_MemoriaSale);
        Assert.Empty(Cache.SelectedSaleMemoriaList); // what was picked on an earlier visit would be sold unseen

        // In the card's details, which are open from the list.
        void ChangeLock(long card)
        {
            var isLocked = Card(card).protect;
            page.OpenDetails(Card(card));
            Node.FindComponent<MemoriaDetailDialog>()!.OnLockChange();
            // The lock changes with the server's answer, so the old value is remembered and the
            // details are closed only after it has changed.
            Frames.Until(() => Card(card).protect != isLocked);
            Go(Node.FindComponent<MemoriaDetailDialog>()!.OnButton_Close);
        }
    }

    [Fact]
    public void EachListKeepsWhatThePlayerWantsToSee()
    {
        Card(1).created_at = "2026-04-05 16:07:08";
        Open();
        Go(Menu.ChangeMenu_MemoriaList);
        var page = Node.FindComponent<MemoriaListView>()!;
        // Sorted by newness, a cell shows the day on which the card was got, without the time and
        // without leading zeros.
        page.SortTypeCallBack((int)MemoriaSort.Type.New);
        Assert.Equal("2026/4/5", CellOf(1)._MemoriaIcon._Label!.Value);
        // Both are switches that hide a kind. With attackers and materials hidden nothing is left;
        // the second OnMaterial brings card 4 back.
        page.OnAttack();
        page.OnMaterial();
        Assert.True(page._EmptyView.Active);
        page.OnMaterial();
        Assert.False(page._EmptyView.Active);

        Go(Menu.ChangeMenu_MemoriaEnhanceBaseSelect);
        Assert.Equal([1L, 2, 3, 5], Cache.MemoriaList.Items.Select(static card => card.id).Order()); // materials have no switch here
        Go(Menu.ChangeMenu_MemoriaList);
        // The base selection had its own settings and did not touch those of the list, where
        // attackers are still hidden.
        Assert.Equal([4L], Cache.MemoriaList.Items.Select(static card => card.id));
    }

    [Fact]
    public void RowsAreAsLongAsTheWindowIsWide()
    {
        Open();
        Go(Menu.ChangeMenu_MemoriaList);
        var page = Node.FindComponent<MemoriaListView>()!;
        // Five cards in four columns need two rows, in nine or eleven just one. The count of
        // active cells must stay 5, so none may be left over from the layout before.
        foreach (var (change, columns, rows) in new[] { (-640, 4, 2), (0, 9, 1), (320, 11, 1) })
        {
            Go(() => page.UINode.SizeDelta = new(change, 0));
            Assert.Equal((columns, rows, 5), (page._Rows.Columns, page._ScrollLimited.ItemMax, Node.FindComponents<MemoriaCell>().Count(static cell => cell.Node.Active)));
        }
    }

    [Fact]
    public void WhoeverLooksAtACardFarDownTheListStaysThere()
    {
        Open();
        Go(Menu.ChangeMenu_MemoriaList);
        var page = Node.FindComponent<MemoriaListView>()!;
        page._ScrollLimited.SetScroll(1);
        var scrolled = page._ScrollLimited.Scrolled;
        page.Callback_UpdateMemoriaLock();
        Assert.Equal(scrolled, page._ScrollLimited.Scrolled);
        // Proves that the list could be scrolled at all. At 0 the comparison above would hold even
        // if the callback jumped to the top.
        Assert.NotEqual(0, scrolled);
    }

    [Fact]
    public void ACardThatIsLockedWhileMaterialsArePickedIsNoMaterialAnyMore()
    {
        Open();
        Cache.SelectFusionBase(Card(1));
        Cache.SelectedMaterialMemoriaList = [Card(4)];
        Go(Menu.ChangeMenu_MemoriaEnhanceMaterialSelect);
        // The server's answer brings a new record of the card.
        Player.EnhanceMemoria(new() { id = 4, mst_id = 20, level = 1, protect = 1 });
        // The page may still hold the old record, which isn't locked, so the callback has to look
        // the card up by its id.
        Node.FindComponent<MemoriaEnhanceSelectMaterialView>()!.Callback_UpdateMemoriaLock();
        Assert.Equal("ロック中", CellOf(4)._Note.Value);
    }

    static Memorial Card(long id) => MemoriaManager.GetMemoria(id)!;

    /// <summary>
    /// The card must have a visible cell; for one that is filtered out CellOf finds nothing and the
    /// test ends with an exception.
    /// </summary>
    static void Tap(long id) => CellOf(id).OnTap();

    /// <summary>
    /// Cells may stay in the tree without being active, still holding a card, so these are passed
    /// over.
    /// </summary>
    static MemoriaCell CellOf(long id) => Node.FindComponents<MemoriaCell>().Find(cell => cell.Node.Active && cell._MemoriaIcon.Memoria?.id == id)!;

    /// <summary>
    /// The lock's answer repeats what was asked for, so ChangeLock works in both directions. Paths
    /// not named here get a bare result, enough for pages that ask for something on opening.
    /// </summary>
    static string Answer(GameServerDouble.Request request) => request.Path["/index.php/".Length..] switch
    {
        "memoria/lock" => $$"""{"res":0,"is_protect":{{(request.Body.Contains("\"is_protect\":true") ? "true" : "false")}}}""",
        "exchangeshop/sell_item" => """{"res":0,"playercommon":{"remove_data":{"memorias":[{"id":2},{"id":4}]}}}""",
        "fusion_memoria/start" => """
            {"res":0,"success":9,"memoria":{"id":1,"mst_id":10,"level":2,"exp":150},"playercommon":{
                "update_data":{"memorias":[{"id":1,"mst_id":10,"level":2,"exp":150}]},"remove_data":{"memorias":[{"id":4}]}}}
            """,
        "unlock/info" => """{"res":0,"mst_unlock_ids":[]}""",
        _ => """{"res":0}""",
    };

    /// <summary>
    /// Gives the bodies of the requests to one method; with Single the callers also prove that it
    /// was asked for just once.
    /// </summary>
    IEnumerable<string> Asked(string method) => _server.Requests.Where(request => request.Path == "/index.php/" + method).Select(static request => request.Body);

    static void Open()
    {
        Scenes.Load(MainMenuController.SceneName);
        // The mask lies over the scene while it opens, so going on is left until it has gone.
        Frames.Until(static () => ScreenMask.instance is { Node.Active: false });
        Frames.Run(0.5);
    }

    static void Go(Action change)
    {
        change();
        Frames.Run(1);
    }
}
