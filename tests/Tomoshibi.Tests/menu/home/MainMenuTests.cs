/*
 * Drives the home scene as a player would, with a server double for an answerer and a few master
 * rules for data. A test loads the scene through Open, asks the menu controller or the shelf of
 * buttons for a change, runs frames until the movement has had time to end, and then reads the
 * page from the main host's moniker. What a battle or a story leaves behind travels in the static
 * fields of StageLoader, so tests set these before Open, and Dispose clears them for the next
 * test.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class MainMenuTests : IDisposable
{
    /// <summary>
    /// A constant, because attribute arguments must be known at compile time. It is the stage that
    /// leads through section 1 to the normal world.
    /// </summary>
    const int Stage = 10;

    readonly GameServerDouble _server = new();
    readonly TestFolders _folders = new();

    public MainMenuTests()
    {
        _server.Answer = _ => _server.Session("""{"res":0}""");
        // A stage finds its world through its section: 20 belongs to section 2, that to world 2,
        // and that is an SPEvent. ABattleLeadsBackToWhereItBegan rests on these chains, so a
        // changed id here changes the page expected there.
        TestRules.Set(new()
        {
            mst_stages = [new() { id = Stage, mstSectionId = 1 }, new() { id = 20, mstSectionId = 2 }, new() { id = 30, mstSectionId = 3 }],
            mst_sections = [new() { id = 1, worldId = 1 }, new() { id = 2, worldId = 2 }, new() { id = 3, worldId = 3 }],
            mst_worlds =
            [
                new() { id = 1, worldType = WorldType.Normal },
                new() { id = 2, worldType = WorldType.SPEvent },
                new() { id = 3, worldType = WorldType.SPSeed },
            ],
            mst_units = [new() { id = 1, unitSeriesId = 1, expTypeId = 1, levelCap = 1 }],
            mst_unit_level_exps = [new() { id = 1, type = 1, level = 1 }],
        }, new() { users = new(), units = [new() { id = 1, mst_id = 1, level = 1 }] });
    }

    /// <summary>
    /// Evaluated at each use, so it gives the controller of the scene now loaded. It must not be
    /// used before Open.
    /// </summary>
    static MainMenuController Menu => MainMenuController.Instance!;

    public void Dispose()
    {
        StageLoader.Clear();
        _server.Dispose();
        _folders.Dispose();
    }

    /// <summary>
    /// Pages are handed over by name and looked up again in the test. Those without an address
    /// can't be reached this way, and Empty and PartySelect are left out by hand.
    /// </summary>
    public static TheoryData<string> Pages =>
        [.. MenuPage.All.Where(page => page.HasAddress && page != MenuPage.Empty && page != MenuPage.PartySelect).Select(page => page.Name)];

    [Theory]
    [MemberData(nameof(Pages))]
    public void EveryPageOpensByItsAddressAndLeadsBack(string name)
    {
        Open();
        var page = MenuPage.All.First(page => page.Name == name);
        // Asked first, so that a page without a template fails here and not later as a page that
        // did not open.
        Assert.True(Templates.Exists(MenuPage.Folder + name));
        Menu.ChangeMenu_FromAddress(page.Main.Address);
        Frames.Run(1);
        Assert.True(Menu.IsMenuMonikerMatchAddress(page.Main.Address));
        Assert.Equal(page.Title, Menu.m_TitleHost.CurrentMoniker());
        // The way back is compared with the page's parent, which the rest of the test takes for
        // granted; home is where those ways end.
        if (page == MenuPage.Home) return;

        Menu.ChangeMenu_Parent();
        Frames.Run(1);
        Assert.Equal(page.Parent!.Main, Menu.m_MainHost.CurrentMoniker());
    }

    /// <summary>
    /// The game type decides before the stage does: stage 10 leads to StageSelect after a quest but
    /// to Arena after an arena battle. Among quests the type of the world decides, so 30 goes
    /// through section 3 to world 3, an SPSeed, and ends at QuestExercises.
    /// </summary>
    [Theory]
    [InlineData(GameInfo.GAMETYPE.QUEST, Stage, nameof(MenuPage.StageSelect))]
    [InlineData(GameInfo.GAMETYPE.QUEST, 20, nameof(MenuPage.QuestEvent))]
    [InlineData(GameInfo.GAMETYPE.QUEST, 30, nameof(MenuPage.QuestExercises))]
    [InlineData(GameInfo.GAMETYPE.ARENA, Stage, nameof(MenuPage.Arena))]
    public void ABattleLeadsBackToWhereItBegan(GameInfo.GAMETYPE type, int stage, string page)
    {
        (StageLoader.NoDebug, StageLoader.gameInfo) = (true, new() { gameType = type, stageId = stage });
        Open();
        Assert.Equal(page, PageName);
        Assert.True(MainMenuButton.Instance!._BottomButtons[(int)MainMenuButton.ContentType.Quest].IsON);
        Assert.True(MainMenuButton.Instance._MenuButton.Active);
        // The scene takes the battle's data once. Were it kept, the next loading of home would
        // lead back to the same page again.
        Assert.Null(StageLoader.gameInfo);
    }

    [Fact]
    public void AStoryReadAgainLeadsBackToTheHistory()
    {
        (StageLoader.ScenarioReadback, StageLoader.NoDebug) = (true, true);
        Open();
        Assert.Equal(nameof(MenuPage.HistoryDetail), PageName);
        // Used up in the same way as the data of a battle, so that the next visit starts at home.
        Assert.False(StageLoader.ScenarioReadback);
    }

    /// <summary>
    /// The mode of the board is static and outlives the page. The awakening is opened first, and
    /// the board after it must come up in Normal mode and not in what the first visit left.
    /// </summary>
    [Fact]
    public void WhoeverHasLookedAtAnAwakeningStillFindsTheBoard()
    {
        Open();
        Go(Menu.ChangeMenu_UnitList);
        // The view is looked up when this line runs, after the previous Go has brought the unit
        // list in. Looked up earlier it would not be found.
        Go(Node.FindComponent<UnitListMenuView>()!.OnButton_Awakening);
        Go(Menu.ChangeMenu_UnitList);
        Go(Node.FindComponent<UnitListMenuView>()!.OnButton_SphereBoard);
        Assert.Equal((nameof(MenuPage.UnitBoard), SphereBoardMode.Normal), (PageName, UnitBoardMenuView.Mode));

        static void Go(Action change)
        {
            change();
            Frames.Run(1);
        }
    }

    [Fact]
    public void TheShelfStaysAtHomeAndIsRaisedOverOtherPages()
    {
        Open();
        var shelf = MainMenuButton.Instance!;
        // At home the button that raises the shelf is hidden, since the shelf already stands
        // there.
        Assert.False(shelf._MenuButton.Active);
        shelf.OnButton_MainMenu();
        Frames.Run(0.5);
        // Pressing the button at home changes nothing: the shelf stays up and no back screen is
        // laid under it.
        Assert.Equal((true, false), (IsRaised(), shelf._BackScreen.Node.Active));

        shelf.OnButton_MenuUnit();
        Frames.Run(1);
        Assert.Equal((false, true), (IsRaised(), shelf._MenuButton.Active));

        // Away from home the button toggles. The first press raises the shelf and shows the back
        // screen, the second takes both away.
        shelf.OnButton_MainMenu();
        Frames.Run(0.5);
        Assert.Equal((true, true), (IsRaised(), shelf._BackScreen.Node.Active));
        shelf.OnButton_MainMenu();
        Frames.Run(0.5);
        Assert.Equal((false, false), (IsRaised(), shelf._BackScreen.Node.Active));

        // Another page is asked for while home is still coming in, or before it has begun to.
        foreach (var pause in (double[])[0.1, 0])
        {
            shelf.OnButton_MenuHome();
            Frames.Run(pause);
            shelf.OnButton_MenuQuest();
            // Long enough for the move home and the move on. However the two overlap, the shelf
            // must end as the quest page wants it: lowered, with its button shown.
            Frames.Run(1.5);
            Assert.Equal((false, true), (IsRaised(), shelf._MenuButton.Active));
        }

        // Zero is the raised place. The comparison is exact, so the movement has to end on it and
        // not merely near it.
        bool IsRaised() => shelf.UINode.AnchoredPosition.Y == 0;
    }

    [Theory]
    [InlineData(nameof(MenuPage.ShopList), typeof(HomeSideMenu))]
    [InlineData(nameof(MenuPage.Arena), typeof(QuestSideMenu))]
    [InlineData(nameof(MenuPage.FormationSupport), typeof(FormationSideMenu))]
    [InlineData(nameof(MenuPage.MemoriaEnhanceMain), typeof(MemoriaSideMenu))]
    [InlineData(nameof(MenuPage.UnitList), null)]
    public void TheRaisedShelfBringsTheNearPlacesOfTheArea(string name, Type? menu)
    {
        Open();
        Menu.ChangeMenu_FromAddress(MenuPage.All.First(page => page.Name == name).Main.Address);
        Frames.Run(1);
        MainMenuButton.Instance!.OnButton_MainMenu();
        Frames.Run(1);
        // The search is made by the base class and the concrete type is compared. For UnitList
        // nothing is found, and the null matches the null of its row.
        Assert.Equal(menu, Node.FindComponent<SideMenu>()?.GetType());
        // The second press lowers the shelf, and the side menu has to go with it.
        MainMenuButton.Instance.OnButton_MainMenu();
        Frames.Run(1);
        Assert.Null(Node.FindComponent<SideMenu>());
    }

    /// <summary>The shelf stays raised on the way home, but not with the side menu of the area that was left.</summary>
    [Fact]
    public void NearPlacesAreNotLeftStandingAtHome()
    {
        Open();
        Menu.ChangeMenu_QuestMain();
        Frames.Run(1);
        MainMenuButton.Instance!.OnButton_MainMenu();
        Frames.Run(1);
        MainMenuButton.Instance.OnButton_MenuHome();
        Frames.Run(2);
        Assert.Null(Node.FindComponent<SideMenu>());
    }

    [Fact]
    public void ANearPlaceCostsNoChangesUnasked()
    {
        Open();
        Menu.ChangeMenu_FormationEdit();
        Frames.Run(1);
        // Set by hand in place of a real change to a party; the question about lost changes
        // depends on this flag.
        MenuGameData.Instance!.FormationData.IsEdited = true;
        MainMenuButton.Instance!.OnButton_MainMenu();
        Frames.Run(1);
        var places = Node.FindComponent<FormationSideMenu>()!;

        // That page is open already, so no changes would be lost.
        places.OnButton_FormationParty();
        Frames.Run(0.5);
        Assert.Null(Node.FindComponent<ConfirmDialog>());
        Assert.True(MenuGameData.Instance.FormationData.IsEdited);

        // The unit list would mean leaving the edited party, so a dialog asks first, and until it
        // is answered the page stays where it is.
        places.OnButton_UnitList();
        Frames.Run(0.5);
        Assert.NotNull(Node.FindComponent<ConfirmDialog>());
        Assert.Equal(nameof(MenuPage.FormationParty), PageName);
    }

    /// <summary>
    /// Tries interruptions of 1 to 13 frames, three changes for each, which makes 3 × (1 + … + 13)
    /// = 273 frames watched in a run. The silent server adds the case where a page waits for an
    /// answer that does not come.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoeverGoesOnBeforeAPageHasArrivedNeverLooksIntoTheDark(bool isServerSilent)
    {
        Open();
        var mask = ScreenMask.instance!;
        // The mask is up while the scene opens, so the watch begins after it has gone.
        Frames.Until(() => !mask.Node.Active);
        // Nobody completes this task, so a request that waits for it stays unanswered through the
        // whole test.
        if (isServerSilent) _server.Delay = new TaskCompletionSource().Task;
        for (var pause = 1; pause < 14; pause++)
        {
            foreach (var changeMenu in new[] { Menu.ChangeMenu_OtherMain, Menu.ChangeMenu_OptionMain, Menu.ChangeMenu_HomeMain })
            {
                changeMenu();
                for (var i = 0; i < pause; i++)
                {
                    Frames.Run(Frames.Length);
                    // The mask may be active during a change, but not while its canvas also
                    // overrides the sorting, for then it would lie over the pages.
                    Assert.False(mask.Node.Active && mask.Node.Get<Canvas>()!.OverrideSorting);
                }
            }
        }
    }

    /// <summary>The ways on from there come up under the finger.</summary>
    [Fact]
    public void WhoeverTapsAWayTwiceIsNotLedOnFromWhereItLeads()
    {
        Open();
        Frames.Until(static () => !ScreenMask.instance!.Node.Active);
        // Found by its wording; Single fails if the text is missing or stands there twice.
        var way = Node.FindComponents<Text>().Single(static text => text.Value == "灯りを持って、旅へ").Node;
        // Taken once and kept. The later taps fall on the same point of the screen, whatever lies
        // under it by then.
        var place = way.GetInParents<Canvas>()!.WorldToScreen(way.Position);
        Tap();
        Frames.Run(0.25);
        // The second press comes about 0.3 seconds after the first release, 0.05 within Tap and
        // 0.25 between the taps, when the quest page has only just come up.
        Tap();
        Frames.Run(1);
        Assert.Equal(nameof(MenuPage.Quest), PageName);

        // With the page settled, the same point does lead on. This proves that the second tap had
        // something under it and was ignored, and did not just miss.
        Tap();
        Frames.Run(1);
        Assert.Equal(nameof(MenuPage.QuestStory), PageName);

        // Frames run between press and release, and after it, so that the engine handles them as
        // separate events.
        void Tap()
        {
            Input.PointerDown(place);
            Frames.Run(0.05);
            Input.PointerUp(place);
            Frames.Run(0.05);
        }
    }

    /// <summary>
    /// The view that was pushed decides the first page. The second call comes without another push
    /// and must lead one step further back: from the material view to MemoriaEnhanceMain, then to
    /// MemoriaEnhanceBase. At MemoriaMenu the way ends, and a further call stays there.
    /// </summary>
    [Theory]
    [InlineData(MemoriaFusionViewType.Main, nameof(MenuPage.MemoriaEnhanceBase), nameof(MenuPage.MemoriaMenu))]
    [InlineData(MemoriaFusionViewType.SelectMaterial, nameof(MenuPage.MemoriaEnhanceMain), nameof(MenuPage.MemoriaEnhanceBase))]
    [InlineData(MemoriaFusionViewType.SelectBase, nameof(MenuPage.MemoriaMenu), nameof(MenuPage.MemoriaMenu))]
    public void TheFusionOfCardsLeadsBackStepByStep(MemoriaFusionViewType view, string page, string next)
    {
        Open();
        MenuGameData.Instance!.PageStackFusionView.Push(view);
        Menu.ChangeMenu_MemoriaEnhancement();
        Frames.Run(1);
        Assert.Equal(page, PageName);
        Menu.ChangeMenu_MemoriaEnhancement();
        Frames.Run(1);
        Assert.Equal(next, PageName);
    }

    /// <summary>
    /// Goes back from the moniker to the page that owns it. First throws if the current moniker
    /// belongs to no page.
    /// </summary>
    static string PageName => MenuPage.All.First(page => page.Main == Menu.m_MainHost.CurrentMoniker()).Name;

    static void Open()
    {
        Scenes.Load(MainMenuController.SceneName);
        Frames.Run(1.5);
    }
}
