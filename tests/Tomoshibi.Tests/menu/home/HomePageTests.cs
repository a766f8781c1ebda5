/*
 * Runs the whole main menu against a server double and checks the home page: what it asks for and
 * when, how it deals with errors, locks, the tutorial, events and the companion's voice. The
 * constructor seeds tables and player through Set and gives the server its usual answers. A test
 * changes these first and then calls Open, which loads the menu scene and waits until the mask
 * over the screen lifts. Most checks read the paths the server has received, through Calls, or
 * look up views in the node tree.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class HomePageTests : IDisposable
{
    const string Api = "/index.php/";
    /// <summary>
    /// Ids of rows in mst_unlocks, used both in Set and in the server's answer. Row 5, the
    /// expedition, is left out of the answer and so stays locked.
    /// </summary>
    const int Opened = 4;
    const int EventOpened = 6;

    // What the page asks for when it opens. Both are sent at once, and may arrive in either order.
    static readonly string[] s_asked = ["friend/friend_list", "team/info"];

    readonly GameServerDouble _server = new();
    readonly TestFolders _folders = new();

    public HomePageTests()
    {
        Set();
        // Paths are matched by their ending, and whatever is not named gets a plain success.
        _server.Answer = request => _server.Session(request.Path.EndsWith("unlock/info") ? $$"""{"res":0,"mst_unlock_ids":[{{Opened}},{{EventOpened}}]}""" : """{"res":0}""");
    }

    // Pictures and sounds are asked for as well, at any time.
    string[] Calls => [.. _server.Requests.Select(static request => request.Path).Where(static path => path.StartsWith(Api) && path != Api + "periodic_connect")
        .Select(static path => path[Api.Length..])];

    public void Dispose()
    {
        _server.Dispose();
        _folders.Dispose();
    }

    [Fact]
    public void EachArrivalAsksForFriendsAndPartiesAndTheFirstForTheBonus()
    {
        // Must be set before the menu opens, because the page looks at it when it arrives.
        Player.isFirstLogin = true;
        Open();
        // The unlocks come first and the bonus last. The two between them are sorted before
        // comparing, since their order is not fixed.
        Assert.Equal(["unlock/info", .. s_asked, "login_bonus"], [Calls[0], .. Calls[1..^1].Order(), Calls[^1]]);
        Assert.False(ScreenMask.instance!.Node.Active);
        Assert.Equal("緋咲 灯", Node.FindComponent<HomeMenuView>()!._VoiceUnitName.Value);

        MainMenuController.Instance!.ChangeMenu_OtherMain();
        Frames.Run(1);
        MainMenuController.Instance.ChangeMenu_HomeMain();
        // Four calls from the first arrival and two from the second. The extra second gives a
        // wrong seventh call, such as another bonus, time to show up.
        Frames.Until(() => Calls.Length == 6);
        Frames.Run(1);
        Assert.Equal(s_asked, Calls[4..].Order());
    }

    [Fact]
    public void TheBonusWaitsForWhatThePlayerHasOpenedMeanwhile()
    {
        Open();
        MainMenuController.Instance!.ChangeMenu_OtherMain();
        Frames.Run(1);
        // Raised while the player is on another page, so the coming return is the one that owes
        // the bonus.
        Player.isFirstLogin = true;
        MainMenuController.Instance.ChangeMenu_HomeMain();
        // Opened right after the change of page, before the page is through with its own requests.
        MyProfileDialog.Open();
        Frames.Run(2);
        // After two seconds the last calls are still friends and party, so the bonus is being held
        // back by the dialog.
        Assert.Equal(s_asked, Calls[^2..].Order());

        MyProfileDialog.Registered!.Button_Close();
        Frames.Until(() => Calls[^1] == "login_bonus");
    }

    [Fact]
    public void ABonusThatDidNotComeIsAskedForAgainAtTheNextVisit()
    {
        // Kept so that the double can refuse the bonus alone and pass all else on, and so that it
        // can be put back later.
        var answer = _server.Answer;
        _server.Answer = request => request.Path.EndsWith("login_bonus") ? GameServerDouble.Error(404) : answer(request);
        Player.isFirstLogin = true;
        Open();
        Frames.Until(static () => ErrorDialog.Registered is { IsOpend: true });
        ErrorDialog.Registered!.OnButtonClose();
        Frames.Run(1);

        _server.Answer = answer;
        MainMenuController.Instance!.ChangeMenu_OtherMain();
        Frames.Run(1);
        MainMenuController.Instance.ChangeMenu_HomeMain();
        // The test does not raise isFirstLogin again, so a second request shows that the failed
        // one did not use it up.
        Frames.Until(() => Calls.Count(static call => call == "login_bonus") == 2);
    }

    [Fact]
    public void SheetsAndOffersThatDoNotRunAreNeverSeen()
    {
        Open();
        MainMenuController.Instance!.ChangeMenu_OtherMain();
        Frames.Run(1);
        // This task does not complete, so answers stay out and the page is seen as it is before
        // they come.
        _server.Delay = new TaskCompletionSource().Task;
        MainMenuController.Instance.ChangeMenu_HomeMain();
        Frames.Until(static () => Node.FindComponent<HomeMenuView>() is not null);
        var home = Node.FindComponent<HomeMenuView>()!;
        Assert.Equal((false, false), (home._ButtonEventPanel.Active, home._CampaignIcon.Node.Active));
    }

    [Fact]
    public void TheGuideHangsInTheCampAsLongAsThePlayerWishes()
    {
        Open();
        foreach (var isWanted in new[] { false, true })
        {
            MenuGameData.Instance!.IsDisplayBeginnersGuideIcon = isWanted;
            Frames.Run(0.1);
            // The text has to be shown as well as present, since a hidden sign would still be
            // found in the tree.
            Assert.Equal(isWanted, Node.FindComponents<Text>().Exists(static text => text.IsShown && text.Value == "旅の手引き"));
        }
    }

    [Fact]
    public void NobodyIsLeftInTheDarkWhenSomethingInTheCampFails()
    {
        Player.isFirstLogin = true;
        // The null row is there to make whatever reads the events fail. Open is part of the check:
        // it returns only when the mask has lifted in spite of that.
        MstEvent.instance.list.Add(null!);
        Open();
        Assert.Contains("login_bonus", Calls);
    }

    [Fact]
    public void ANewPlayersScreenIsClearedByTheTutorial()
    {
        Player.GetUser()!.is_tutorial_end = 0;
        HomeTutorialController.InitUser();
        // The mask stays down for the tutorial, so waiting for it to lift would not end.
        Open(isClear: false);
        Frames.Until(() => HomeTutorialController.Instance is not null);
        Frames.Run(1);
        Assert.True(ScreenMask.instance!.Node.Active);
        Assert.DoesNotContain("login_bonus", Calls);
    }

    [Fact]
    public void AfterTheFirstFightTheGuideLeadsPastTheStages()
    {
        // The place in the tutorial where this player stands when coming back from the fight.
        const int AfterTheFight = 20;
        (Player.GetUser()!.is_tutorial_end, Player.GetUser()!.tutorial_progress) = (0, AfterTheFight);
        var guide = TestTutorial.Begin(
            (TutorialCommandType.WaitQuestFinish, ""),
            (TutorialCommandType.ForceChangeMenu, MenuPage.Home.Main.Address),
            (TutorialCommandType.WaitGachaResult, ""));
        // The guide has to be at its saved place before the scene changes, or the menu would open
        // without its lead.
        Frames.Until(() => guide.TutorialProgress == AfterTheFight);
        (StageLoader.NoDebug, StageLoader.gameInfo) = (true, new() { stageId = 1 });
        var wereStagesSeen = false;
        Scenes.Load(MainMenuController.SceneName);
        // The condition is also the probe: it looks for the stage page at each check on the way.
        // Once seen, the flag stays true, even if the page is gone by the time home is clear.
        Frames.Until(() =>
        {
            wereStagesSeen |= StageSelectView.instance is not null;
            return Node.FindComponent<HomeMenuView>() is not null && ScreenMask.instance is { Node.Active: false };
        });
        Assert.False(wereStagesSeen);
    }

    [Theory]
    [InlineData("unlock/info")]
    [InlineData("team/info")]
    public void AServerThatRefusesLeadsBackToTheStartWhenThePlayerHasReadWhy(string refused)
    {
        _server.Answer = request => _server.Session(request.Path.EndsWith(refused) ? """{"res":101}""" : """{"res":0}""");
        Scenes.Load(MainMenuController.SceneName);
        Frames.Until(static () => ErrorDialog.Registered is { IsOpend: true });
        // A second error arrives while the first is being read. It must not carry the player off,
        // so three seconds later the menu is still the active scene.
        ErrorDialog.Open("", "もう一つの失敗", null);
        Frames.Run(3);
        Assert.Equal(MainMenuController.SceneName, Scenes.Active.Name);

        // Closing the dialog is what leads back to the start, and the player's data must then be
        // loaded afresh.
        ErrorDialog.Registered!.OnButtonClose();
        Frames.Until(() => Scenes.Active.Name == SplashController.SceneName);
        Assert.False(Player.initialized);
    }

    [Fact]
    public void WhoHasLeftHomeIsNotTakenToTheStartByItsErrors()
    {
        Open();
        var menu = MainMenuController.Instance!;
        menu.ChangeMenu_OtherMain();
        Frames.Run(1);

        // Holds back the answers to the home page's requests until SetResult, so that they arrive
        // when the player is already on the formation page.
        var silence = new TaskCompletionSource();
        _server.Delay = silence.Task;
        menu.ChangeMenu_HomeMain();
        Frames.Run(1);
        menu.ChangeMenu_FormationMain();
        Frames.Run(1);
        // Changed while the requests are still waiting, so that they come back refused.
        _server.Answer = _ => _server.Session("""{"res":101}""");
        silence.SetResult();
        Frames.Until(static () => ErrorDialog.Registered is { IsOpend: true });
        ErrorDialog.Registered!.OnButtonClose();
        Frames.Run(3);
        // The error is shown, but closing it leaves the player on the page chosen meanwhile.
        Assert.True(MainMenuController.Instance?.IsMenuMonikerMatchAddress(MenuPage.FormationMain.Main.Address));
    }

    [Fact]
    public void TheLockOfAnOpenedFeatureFallsOffOnce()
    {
        Scenes.Load(MainMenuController.SceneName);
        // Releasable is the state between the server's word and the end of the lock's fall, so it
        // has to be caught on the way.
        Frames.Until(static () => FeatureUnlockManager.Instance?.GetUnlockStatus(ViewType.ArenaMain) == UnlockStatus.Releasable);
        var features = FeatureUnlockManager.Instance!;
        // The expedition has a row but was not in the answer, hence Locked. The shop has no row at
        // all, hence None.
        Assert.Equal((UnlockStatus.Locked, UnlockStatus.None),
            (features.GetUnlockStatus(ViewType.ExpeditionMain), features.GetUnlockStatus(ViewType.ShopMain)));
        Frames.Until(() => features.GetUnlockStatus(ViewType.ArenaMain) == UnlockStatus.Unlocked);
        Frames.Run(3);
        Assert.DoesNotContain(Node.FindComponents<FeatureUnlockView>(), static view => view._UnlockTarget == ViewType.ArenaMain);
        // The covers that remain must still keep their buttons from being pressed.
        Assert.All(Node.FindComponents<FeatureUnlockView>(), static view => Assert.False(view._FeatureButton!.Interactable));
    }

    /// <summary>The player can close the shelf's side menu at any moment, also while a lock on it opens.</summary>
    [Fact]
    public void ALockThatIsHiddenWhileItFallsOffIsNotLeftHanging()
    {
        FeatureUnlockView? cover = null;
        Scenes.Load(MainMenuController.SceneName);
        // Looks for the cover while frames run and keeps it, because it will be destroyed once it
        // has fallen off.
        Frames.Until(() => (cover = Node.FindComponents<FeatureUnlockView>().FirstOrDefault(static view => view._UnlockTarget == ViewType.ArenaMain)) is not null);
        var way = cover!.Node.Parent!;
        // Hiding the parent for a moment interrupts the fall. The cover must still be removed
        // afterwards and the button freed, or the player could not get in.
        way.Active = false;
        Frames.Run(0.1);
        way.Active = true;
        Frames.Until(() => !cover.Alive());
        Assert.True(way.Get<UISA.ButtonSA>()!.Interactable);
    }

    [Theory]
    [InlineData(QuestType.Story)]
    [InlineData(QuestType.SubStory)]
    public void OnlyThePlaceOfTheChosenStoriesIsSeenUntilTheyCome(QuestType mode)
    {
        Open();
        MenuGameData.Instance!.QuestMode = mode;
        // The stories do not arrive, so what is seen is the page's first state. It must already
        // fit the chosen mode, without a glimpse of the other root.
        _server.Delay = new TaskCompletionSource().Task;
        MainMenuController.Instance!.ChangeMenu_QuestStoryMain();
        Frames.Until(static () => Node.FindComponent<QuestStoryView>() is not null);
        var page = Node.FindComponent<QuestStoryView>()!;
        Assert.Equal((mode == QuestType.Story, mode == QuestType.SubStory), (page._MainStoryRoot.Active, page._SubStoryRoot.Active));
    }

    [Fact]
    public void TheStorysPageIsNoWayRoundTheLockOfTheSideStories()
    {
        Open();
        MainMenuController.Instance!.ChangeMenu_QuestStoryMain();
        Frames.Run(1);
        var tab = Node.FindComponent<QuestStoryView>()!._SubStoryTab.Node;
        // The tab is hidden, and the button on its parent must be dead too, or a press there would
        // still lead in.
        Assert.Equal((false, false), (tab.Active, tab.Parent!.Get<UISA.ButtonSA>()!.Interactable));
    }

    [Fact]
    public void TheCompanionSpeaksAndFallsSilentWhenTheWordsAreRead()
    {
        Open();
        var home = Node.FindComponent<HomeMenuView>()!;
        home.OnButton_RundomPlayVoice();
        Frames.Run(0.3);
        Assert.Equal((true, "すごいよね。"), (home._TweenVoiceWindow.Node.ActiveInHierarchy, home._VoiceText.Value));
        // Reports the end of the voice by hand, so the test does not depend on a sound being
        // played.
        home.OnFinishSound();
        Frames.Run(1.5);
        // The window fades out: it is judged by its alpha, not by whether its node is active.
        Assert.Equal(0, home._TweenVoiceWindow.Node.Get<CanvasGroup>()!.Alpha);
    }

    /// <summary>
    /// The first date ends the event, the second its display. While the event runs the banner leads
    /// to its quests. Between the two dates it leads to the shop, and after both it is not shown.
    /// </summary>
    [Theory]
    [InlineData("2099-01-01 00:00:00", "2099-01-01 00:00:00", typeof(QuestEventView))]
    [InlineData("2021-01-01 00:00:00", "2099-01-01 00:00:00", typeof(EventShopView))]
    [InlineData("2021-01-01 00:00:00", "2021-02-01 00:00:00", null)]
    public void HomeLeadsToTheEventAndAfterItsEndToTheStallThatStays(string end, string stallEnd, Type? page)
    {
        const string start = "2020-01-01 00:00:00";
        Set(new MstWorld.Param { id = 31, worldType = WorldType.SPEvent, startAt = start, endAt = end, displayStartAt = start, displayEndAt = stallEnd });
        Open();
        var banner = Node.FindComponent<EventBannerIcon>()!;
        Frames.Run(0.5);
        Assert.Equal(page is not null, banner.Icon.Node.ActiveInHierarchy);
        if (page is null) return;

        banner.OnButton_Event();
        // Compares the exact type, so a page derived from the expected one would not count.
        Frames.Until(() => Node.FindComponents<SubPageContent>().Exists(shown => shown.GetType() == page));
    }

    /// <summary>
    /// A real start date shows the window, even though limited_at is equally long past. The
    /// all-zero date hides it.
    /// </summary>
    [Theory]
    [InlineData("2020-01-01 00:00:00", true)]
    [InlineData("0000-00-00 00:00:00", false)]
    public void HomeHasAWindowOnThoseWhoAreAway(string started, bool isShown)
    {
        Player.ReceivePlayerCommon(new() { update_data = new() { expedition_data = new() { started_at = started, limited_at = started, received_at = "0000-00-00 00:00:00" } } });
        Open();
        Assert.Equal(isShown, Node.FindComponent<HomeMenuView>()!._ExpeditionWindow.Active);
    }

    [Fact]
    public void AStillPageAllocatesNothing()
    {
        Open();
        // Seven seconds let the page finish opening, so that the measured second covers a page at
        // rest. The count is for this thread, which is the one that runs the frames.
        Frames.Run(7);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Frames.Run(1);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    /// <summary>
    /// The constructor calls this without worlds. A test that needs an event calls it again before
    /// Open, which replaces the tables and the player. Unit 1 finds its name and words through
    /// series 100.
    /// </summary>
    static void Set(params MstWorld.Param[] worlds) => TestRules.Set(
        new()
        {
            mst_worlds = worlds,
            mst_units = [new() { id = 1, unitSeriesId = 100 }],
            mst_unit_texts = [new() { id = 100, fullname = "緋咲 灯", homeVoiceText1 = "すごいよね。" }],
            mst_unlocks =
            [
                new() { id = Opened, viewType = ViewType.ArenaMain, text = "Lv#{Count}で解放", param1 = 3 },
                new() { id = 5, viewType = ViewType.ExpeditionMain }, new() { id = EventOpened, viewType = ViewType.QuestEvent },
            ],
            mst_home_tutorials = [new() { id = 1, command = TutorialCommandType.WaitGachaResult }],
        },
        new()
        {
            users = new() { id = 7, name = "ルカ", level = 1, is_tutorial_end = 1 },
            units = [new() { id = 1, mst_id = 1, is_favorite = true }],
        });

    /// <summary>
    /// With isClear false it returns as soon as the menu exists, for tests in which the mask stays.
    /// Otherwise it also waits for the mask to lift and half a second more, so late requests are
    /// counted.
    /// </summary>
    static void Open(bool isClear = true)
    {
        Scenes.Load(MainMenuController.SceneName);
        Frames.Until(() => MainMenuController.Instance is not null);
        if (!isClear) return;

        Frames.Until(static () => ScreenMask.instance is { Node.Active: false });
        Frames.Run(0.5);
    }
}
