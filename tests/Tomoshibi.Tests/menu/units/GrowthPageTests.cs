/*
 * Tests the pages on which a unit grows: enhancement by quartz, evolution, the sphere board and
 * the awakening. The constructor sets up small rule tables and one player with a single unit, id
 * 9, and Open then builds a page from its template and starts it. Tests press buttons through the
 * handlers, run frames until locks or dialogs change, and compare the page with the unit data in
 * the server double's answer. Rules and player have to be set before a page opens, because the
 * page shows what it finds there.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class GrowthPageTests : IDisposable
{
    /// <summary>
    /// Item ids in the tables below. Small and Large are also the quartz sizes, 1 and 3, so a list
    /// in order of id is in order of size too.
    /// </summary>
    const int Small = 1, Large = 3, Pearl = 5, Piece = 6;

    readonly GameServerDouble _server = new();
    readonly TestFolders _folders = new();

    public GrowthPageTests()
    {
        TestRules.Set(
            new()
            {
                mst_constants = [Constant(25, 100), Constant(26, 400), Constant(27, 1500), Constant(28, 1)],
                mst_units = [Form(101, rarity: 1, hp: 100), Form(102, rarity: 2, hp: 300), Form(103, rarity: 3, hp: 500)],
                mst_unit_evolutions = [new() { id = 101, mstUnitId = 101, newUnitId = 102, mstItemId1 = Pearl, amount1 = 2, needZec = 50 }, new() { id = 102, mstUnitId = 102 }],
                mst_unit_levels = [new() { id = 1, maxLevel = 3 }, new() { id = 2, maxLevel = 5 }, new() { id = 3, maxLevel = 5 }],
                mst_unit_level_exps =
                    [.. Enumerable.Range(1, 5).Select(static level => new MstUnitLevelExp.Param { id = level, type = 1, level = level, exp = (level - 1) * 100 })],
                mst_items = [Quartz(Small, 1, 30), Quartz(Large, 3, 1000), new() { id = Pearl }, new() { id = Piece, subType = ItemSubType.SoulPiece, param = 100 }],
                mst_sphere_board_panels = [Panel(1, "灯の環"), Panel(2, "月の環"), Panel(3, "覚醒", SpherePanelType.Awake)],
                mst_sphere_boards =
                [
                    new() { id = 1, groupId = 81, addHp = 20 },
                    new() { id = 2, groupId = 81, requireBoardId1 = 1, requireTypeBoards = 1 },
                    new() { id = 3, groupId = 82 },
                    .. Enumerable.Range(4, 5).Select(static id => new MstSphereBoard.Param { id = id, groupId = 83, requireSoulpiece = 1, boardColor = SeedColorType.AwakeLock }),
                ],
            },
            new()
            {
                users = new() { id = 7, zec = 2000 },
                units = [new() { id = 9, mst_id = 101, level = 1 }],
                items = [Item(Small, 12), Item(Large, 1), Item(Pearl, 3), Item(Piece, 1)],
            });
        // The pages run here without the rest of the menu, so the MenuGameData component gets a
        // node of its own, once rules and player are in place.
        new Node("Cache").Add<MenuGameData>();
    }

    public void Dispose()
    {
        _server.Dispose();
        _folders.Dispose();
    }

    /// <summary>
    /// The bar in the expected text marks a line break. A bonus without a fitting break, such as
    /// "ATK +12", stays on one line, while the long critical label is split inside its name so that
    /// "+2" keeps company with the second half.
    /// </summary>
    [Theory]
    [InlineData("ATK +12", "ATK +12")]
    [InlineData("与ダメージ量 +2", "与ダメージ量|+2")]
    [InlineData("クリティカル発生率 +2", "クリティカル|発生率 +2")]
    [InlineData("「緋灯一閃」Lv +1", "「緋灯一閃」|Lv +1")]
    public void LabelsOfTheBoardBreakBetweenWords(string bonus, string lines) =>
        Assert.Equal(lines.Replace('|', '\n'), SphereBoardCell.InLines(bonus));

    [Fact]
    public void QuartzIsChosenUpToTenPiecesAndSentBySize()
    {
        var page = Open<UnitEnhanceMenuView>(nameof(MenuPage.UnitEnhance));
        var items = page._EnhanceItemWindow;
        Assert.False(items._ButtonEnhance.Interactable);

        // Tapped as small, large, small, yet listed as small, small, large: the picked ids come in
        // order of size and not of tapping. The price adds up as 100 + 100 + 1500 = 1,700, from
        // the constants 25 and 27.
        Tap(items._IconQuartzs[0], items._IconQuartzs[2], items._IconQuartzs[0]);
        Assert.Equal([Small, Small, Large], items.PickedIds);
        Assert.Equal("1,700", items._UseGold_Number.Value);
        // There is only one large piece, and with it the unit reaches its highest level.
        Assert.False(items._IconQuartzs[2]._Button.Interactable);
        Assert.False(items._IconQuartzs[0]._Button.Interactable);

        // The index counts the slots of used quartz and not the picked ids, whose second entry is
        // a small piece. This slot gives back the large one.
        Tap(items._UseQuartzs[1]);
        Assert.Equal([Small, Small], items.PickedIds);
        // Two small pieces are picked already, so twelve more taps would make fourteen. The choice
        // stops at ten although the player owns twelve.
        for (var i = 0; i < 12; i++) Tap(items._IconQuartzs[0]);
        Assert.Equal(10, items.PickedIds.Length);
        page.OnButtonClearQuartz();
        Assert.Empty(items.PickedIds);
        Assert.Equal("×12", items._IconQuartzs[0]._Icon._Amount!.Value);
    }

    [Fact]
    public void ARefusedEnhancementLeavesEverythingAsItWas()
    {
        _server.Answer = _ => _server.Session("""{"res":20003}""");
        var page = Open<UnitEnhanceMenuView>(nameof(MenuPage.UnitEnhance));
        Tap(page._EnhanceItemWindow._IconQuartzs[0]);
        page.OnButtonEnhance(0);
        // The refusal may be told by either dialog, so the wait accepts both. Only after it is it
        // certain that the answer was handled and that the choice and the lock can be judged.
        Frames.Until(() => Node.FindComponent<ConfirmDialog>() is not null || Node.FindComponent<ErrorDialog>() is not null);
        Assert.Equal([Small], page._EnhanceItemWindow.PickedIds);
        Assert.False(page._LvUpInputLock.Active);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AnEnhancementEndsWithTheUnitAsTheServerSentIt(bool isSkipped)
    {
        // Level 3 is the cap of form 101, and 200 is the experience the table asks for it. That is
        // why the small quartz can no longer be tapped at the end.
        _server.Answer = _ => _server.Session(
            """{"res":0,"success_type":1,"playercommon":{"update_data":{"units":[{"id":9,"mst_id":101,"level":3,"exp":200}],"items":[{"id":3,"mst_item_id":3,"amount":0}]}}}""");
        var page = Open<UnitEnhanceMenuView>(nameof(MenuPage.UnitEnhance));
        Tap(page._EnhanceItemWindow._IconQuartzs[2]);
        page.OnButtonEnhance(0);
        // Waits for the lock to come on before waiting for it to go. Looking only for an open lock
        // would succeed at once, before the enhancement had begun.
        Frames.Until(() => page._LvUpInputLock.Active);
        Assert.Contains("\"mst_item_id_list\":[3]", _server.Requests[^1].Body);

        if (isSkipped) page._EnhanceUnitWindow.OnSkipLevelupPerformance();
        Frames.Until(() => !page._LvUpInputLock.Active);
        Assert.Equal(3, page._EnhanceUnitWindow.TargetUnit.level);
        Assert.Equal("3", page._EnhanceUnitWindow._Level._Before.Value);
        Assert.Empty(page._EnhanceItemWindow.PickedIds);
        Assert.False(page._EnhanceItemWindow._IconQuartzs[0]._Button.Interactable);
        Assert.All(page._EnhanceEffectItems, static item => Assert.True(item._Piece.Active)); // the next pieces are seen again
    }

    [Fact]
    public void HowAUnitHasGrownWithoutAnAnswerIsShownOnceItIsKnown()
    {
        var enhancement = Open<UnitEnhanceMenuView>(nameof(MenuPage.UnitEnhance));
        Tap(enhancement._EnhanceItemWindow._IconQuartzs[0]);
        // An update that changes nothing about the unit must leave the picked quartz alone; the
        // next one, with level 2, has to clear it and show the new level.
        Learn(new() { id = 9, mst_id = 101, level = 1 });
        enhancement.OnRefresh();
        Assert.Equal([Small], enhancement._EnhanceItemWindow.PickedIds);
        Learn(new() { id = 9, mst_id = 101, level = 2 });
        enhancement.OnRefresh();
        Assert.Equal("2", enhancement._EnhanceUnitWindow._Level._Before.Value);
        Assert.Empty(enhancement._EnhanceItemWindow.PickedIds);

        // From here the steps build on one another: each Open removes the former page, while the
        // unit keeps what Learn gave it. Form 102 has an evolution row without a next form, so the
        // refreshed page has to say that the end is reached.
        var evolution = Open<UnitEvolutionMenuView>(nameof(MenuPage.UnitEvolution));
        Learn(new() { id = 9, mst_id = 102, level = 2 });
        evolution.OnRefresh();
        Assert.True(evolution._AlreadyMax.Active);

        var board = Open<UnitBoardMenuView>(nameof(MenuPage.UnitBoard));
        Learn(new() { id = 9, mst_id = 102, level = 2, sphere_panels = [new() { panel_index = 1, panel_mst_id = 1, mst_sphere_board_ids = [1] }] });
        board.OnRefresh();
        Assert.True(board._ListCells._Objects[0].IsOpened);

        var awakening = Open<UnitAwakeView>(nameof(MenuPage.UnitAwake));
        Learn(new() { id = 9, mst_id = 102, level = 2, awake_level = 1 });
        awakening.OnRefresh();
        Assert.True(awakening._OpenRoots[0].Active);

        // Changes the unit in the player data the way a server answer does, without the open page
        // having asked. The page can notice it only in OnRefresh.
        static void Learn(Unit unit) => Player.ReceivePlayerCommon(new() { update_data = new() { units = [unit] } });
    }

    [Fact]
    public void TheEvolutionShowsTheNextFormAndWhatItTakes()
    {
        var page = Open<UnitEvolutionMenuView>(nameof(MenuPage.UnitEvolution));
        // HP goes from form 101 to form 102, and the level cap rises from 3 to 5 while the level
        // stays 1. "3/2" means three pearls owned and two needed, so the evolution can be paid.
        Assert.Equal(("100", "300"), (page._Values._HP._Before.Value, page._Values._HP._After.Value));
        Assert.Equal(("1/3", "1/5"), (page._Values._Level._Before.Value, page._Values._Level._After.Value));
        Assert.Equal((true, "3/2"), (page._ButtonEvolution.Interactable, page._Items[0]._ItemNum.Value));

        Player.GetItemData(Pearl)!.amount = 1;
        // The amount was changed directly in the player data, which tells no page about it, so the
        // page is opened anew.
        page = Open<UnitEvolutionMenuView>(nameof(MenuPage.UnitEvolution));
        Assert.False(page._ButtonEvolution.Interactable);
        Assert.True(page._Items[0]._Shortage.Active);
    }

    /// <summary>
    /// Form 102 has an evolution row that names no next form, form 103 has no row at all. Both must
    /// count as the last.
    /// </summary>
    [Theory]
    [InlineData(102)]
    [InlineData(103)]
    public void TheLastFormHasNoEvolution(int form)
    {
        Player.units![0].mst_id = form;
        var page = Open<UnitEvolutionMenuView>(nameof(MenuPage.UnitEvolution));
        Assert.True(page._AlreadyMax.Active);
        Assert.False(page._ButtonEvolution.Interactable);
        Assert.False(page._Values._HP._IconUp.Active);
    }

    [Fact]
    public void ACellOpensAndItsRewardsAreHandedOverOneByOne()
    {
        // Both rewards are the same item and differ only in amount, so the loop below can tell by
        // "×1" and "×2" which window is showing. The second appears after the first is closed.
        _server.Answer = _ => _server.Session(
            """
            {"res":0,"rewards_rank":[{"reward_type":1,"mst_id":5,"amount":1},{"reward_type":1,"mst_id":5,"amount":2}],
            "playercommon":{"update_data":{"units":[{"id":9,"mst_id":101,"level":1,"sphere_board_level":1,"sphere_panels":[{"panel_index":1,"panel_mst_id":1,"mst_sphere_board_ids":[1]}]}]}}}
            """);
        var page = Open<UnitBoardMenuView>(nameof(MenuPage.UnitBoard));
        Frames.Run(0.1);
        var cells = page._ListCells._Objects.OfType<SphereBoardCell>().ToArray();
        // Board 2 needs board 1, so its cell is visible but cannot be opened yet. Panel 1 has only
        // these two boards, which leaves the third cell hidden.
        Assert.Equal((true, true, false), (cells[0].IsOpenable, cells[1].Node.Active, cells[2].Node.Active));
        page.OnClickCell(cells[1]);
        Assert.False(page._SphereBoardOpenView._ButtonOpen.Interactable);

        page.OnClickCell(cells[0]);
        page.OpenSphereBoardAPICall();
        for (var amount = 1; amount <= 2; amount++)
        {
            Frames.Until(() => Node.FindComponent<UnitRewardWindow>() is { } window && window._ItemText.Value.Contains($"×{amount}", StringComparison.Ordinal));
            Node.FindComponent<UnitRewardWindow>()!.OnButton_Close();
        }

        Frames.Until(() => !page._InputLock.Active);
        Assert.Equal((true, true), (cells[0].IsOpened, cells[1].IsOpenable));
        // Of the three boards on normal panels one is open; the five of the awakening are not
        // counted. Ten cells make a rank, so nine remain.
        Assert.Equal(("1/3", "9個"), (page._OpenedText.Value, page._RestText.Value));
    }

    [Fact]
    public void AnAwakeningIsPaidOnceAndThePageCanBeUsedAgain()
    {
        _server.Answer = _ => _server.Session(
            """
            {"res":0,"playercommon":{"update_data":{"units":[{"id":9,"mst_id":101,"level":1,"awake_level":1,
                "sphere_panels":[{"panel_index":3,"panel_mst_id":3,"mst_sphere_board_ids":[4]}]}]}}}
            """);
        var page = Open<UnitAwakeView>(nameof(MenuPage.UnitAwake));
        page.OnClickCell((AwakeCell)page._ListCells._Objects[0]);
        Tap(Node.FindComponent<UnitAwakeDialog>()!.OnButtonOpen);
        // The lock has to be seen on and then off: the first wait proves that the awakening
        // started, the second that the page was given back. Tap presses the button twice, yet one
        // request may be sent.
        Frames.Until(() => page._InputLock.Active);
        Frames.Until(() => !page._InputLock.Active);
        Assert.Single(_server.Requests);
        // One step is open after the answer, so the arrow has moved on from the first step to the
        // second.
        Assert.Equal([false, true], page._Arrows.Take(2).Select(static arrow => arrow.Active));
    }

    [Fact]
    public void AnEvolutionIsPaidOnce()
    {
        Open<UnitEvolutionMenuView>(nameof(MenuPage.UnitEvolution)).OnButtonConfirmation();
        Tap(Node.FindComponent<UnitMaterialDialog>()!.OnButton_OK);
        // Leaves a second for a late request from the second press; counting at once could miss
        // it.
        Frames.Run(1);
        Assert.Single(_server.Requests);
    }

    [Fact]
    public void TheBoardOpensOnTheFirstPanelWithSomethingLeft()
    {
        // Both boards of panel 1 are open, so the page should start on panel 2, whose first cell
        // holds board 3.
        Player.units![0].sphere_panels = [new() { panel_index = 1, panel_mst_id = 1, mst_sphere_board_ids = [1, 2] }];
        var page = Open<UnitBoardMenuView>(nameof(MenuPage.UnitBoard));
        Assert.Equal(3, page._ListCells._Objects[0].Board?.id);
    }

    [Fact]
    public void TheStepsOfTheAwakeningStandOneAboveTheOther()
    {
        var heights = Open<UnitAwakeView>(nameof(MenuPage.UnitAwake))._ListCells._Objects.Select(static step => step.UINode.AnchoredPosition.Y).ToArray();
        // The difference is positive, so each step lies above the one before it, by 84 to 100
        // units.
        Assert.All(heights.Zip(heights.Skip(1)), static pair => Assert.InRange(pair.Second - pair.First, 84, 100));
    }

    // Twice, as a hasty player does.
    static void Tap(Action button)
    {
        button();
        button();
    }

    /// <summary>
    /// Unlike the overload for buttons, this taps each given cell once, in the order given. To pick
    /// two pieces, name the cell twice.
    /// </summary>
    static void Tap(params UnitEnhanceItemCell[] cells)
    {
        foreach (var cell in cells) cell.OnTap();
    }

    static MstConstant.Param Constant(int id, int value) => new() { id = id, value = $"{value}" };

    /// <summary>
    /// The index serves as id and position, and rootId is 80 plus the index: panel 1 has root 81
    /// and so holds the boards with groupId 81. Group 8 is the one the forms point to.
    /// </summary>
    static MstSphereBoardPanel.Param Panel(int index, string name, SpherePanelType type = SpherePanelType.Normal) =>
        new() { id = index, groupId = 8, panelIndex = index, rootId = 80 + index, panelType = type, name = name };

    /// <summary>
    /// HP is the same at level 1 and level 50, so the expected values need no growth to be worked
    /// out.
    /// </summary>
    static MstUnit.Param Form(int id, int rarity, int hp) => new()
    {
        id = id, unitSeriesId = 100, rarity = rarity, levelCap = rarity == 1 ? 3 : 5, expTypeId = 1, sphereBoardGroupId = 8, hpLv1 = hp, hpLv50 = hp,
    };

    /// <summary>
    /// The experience goes into param and the size into param3. Size 3 is found at index 2 of
    /// _IconQuartzs.
    /// </summary>
    static MstItem.Param Quartz(int id, int size, int exp) => new() { id = id, subType = ItemSubType.Quartz, param = exp, param3 = size };

    /// <summary>
    /// Uses one number for the player's entry and for the item itself, so a server answer in a test
    /// must give both alike to reach the same entry.
    /// </summary>
    static UserItem Item(int id, int amount) => new() { id = id, mst_item_id = id, amount = amount };

    /// <summary>
    /// Removes the canvas of an earlier page first, so that searches through Node.FindComponent do
    /// not meet its remains. The name must be that of a template whose root carries T; otherwise
    /// the lookup gives null and the start fails.
    /// </summary>
    static T Open<T>(string name) where T : SubPageContent
    {
        Node.Find("Canvas")?.Destroy();
        var canvas = new UINode("Canvas") { Components = { new Canvas() } };
        var page = Templates.Instantiate(MenuPage.Folder + name, canvas)!.Get<T>()!;
        page.BeginPageIn(MenuPage.Home.Main, MenuPage.Home.Main);
        return page;
    }
}
