/*
 * Checks the expedition manager, its menu pages, the small window, the walk on the stage and the
 * result card. Arrive sets master and player data with times relative to the current clock and
 * then adds an ExpeditionManager, which works out the state from them. Tests of views build these
 * by hand and run frames before they look at the labels. Expedition 2 hangs on event 31, and
 * expedition 3 shares group 1 with expedition 1.
 */
using Tomoshibi.Engine;
using Tomoshibi.Game.Common;

namespace Tomoshibi.Tests;

/// <summary>How an expedition stands goes by what the server knows and the clock, also after the game was closed.</summary>
public sealed class ExpeditionTests : IDisposable
{
    const string Unset = TimeUtil.TIMESTAMP_EMPTY;

    readonly TestFolders _folders = new();

    public void Dispose() => _folders.Dispose();

    /// <summary>
    /// Without times the party is being prepared. A return 60 minutes ahead means under way, one in
    /// the past means done, and once the result was received the next expedition can start.
    /// </summary>
    [Theory]
    [InlineData(null, null, false, ExpeditionStatusType.Prepare)]
    [InlineData(-60, 60, false, ExpeditionStatusType.Doing)]
    [InlineData(-120, -60, false, ExpeditionStatusType.Done)]
    [InlineData(-120, -60, true, ExpeditionStatusType.Ready)]
    public void TheStatusFollowsTheClock(int? started, int? back, bool isReceived, ExpeditionStatusType expected)
    {
        var manager = Arrive(started, back, isReceived);
        manager.SelectExpeditionMstId = 2;
        // Only the id is given. The level 9 expected below has to be fetched from the player's
        // units by the update.
        manager.SelectUnitList = [new() { id = 20 }];
        manager.UpdateExpeditionStatus();
        Assert.Equal(expected, manager.ExpdStatus);
        // During an expedition it is the party that was sent, whatever is chosen now. Otherwise the chosen units are as they are now.
        var unit = manager.SelectUnitList[0];
        Assert.Equal(manager.IsInExpedition ? (1, 10L, 1) : (2, 20L, 9), (manager.SelectExpeditionMstId, unit.id, unit.level));
    }

    [Fact]
    public void AfterARareSightTheUsualRoadIsProposedAgain()
    {
        var manager = Arrive(-120, -60, isReceived: true);
        // Expedition 3 is in group 1, so the proposal falls back to expedition 1 and not to the
        // one made last.
        Player.ExpeditionData!.mst_expedition_id = 3;
        Assert.Equal(1, manager.SelectExpeditionMstId);
    }

    /// <summary>The page and the list stay open as the event ends.</summary>
    [Fact]
    public void AnEventsDestinationIsOfferedAsLongAsTheEventRuns()
    {
        var manager = Arrive(null, null, isReceived: true);
        var page = Templates.Instantiate(MenuPage.Folder + nameof(MenuPage.Expedition))!.Get<ExpeditionMenuView>()!;
        page.BeginPageIn(null!, null!);
        page.Callback_ExpeditionStageSelectDialog(2);
        Frames.Run(0.1);
        Assert.True(page.StartButton.Active);

        page.OnButton_OpenExpeditionStageSelectDialog();
        Frames.Run(0.1);
        var list = ExpeditionStageSelectDialog.Instance!;
        // Expedition 3 is not offered, although its group is.
        Assert.Equal([1, 2], list.Items.Select(static row => row.id));
        // The event ends while both the page and the list are open. The page must drop the chosen
        // destination by itself and hide the start button, but keep the button for choosing
        // another.
        MstWorld.instance.Search(31)!.endAt = At(-1);
        Frames.Run(0.1);
        Assert.Equal((0, false, true), (manager.SelectExpeditionMstId, page.StartButton.Active, page.DestinationButton.Active));

        // The list was opened while the event ran. Choosing from it now leaves just expedition 1
        // on offer and selects nothing.
        list.SelectStage(1);
        Assert.Equal([1], list.Items.Select(static row => row.id));
        Assert.Equal(0, manager.SelectExpeditionMstId);
    }

    [Theory]
    [InlineData(null, null, "探索中のキャラはいません", "--:--:--")]
    [InlineData(-60, 60, "里の道", "01:00:0")]
    [InlineData(-120, -60, "里の道", "完了")]
    public void AWindowOnThemSaysWhereTheyAreAndForHowLong(int? started, int? back, string place, string time)
    {
        Arrive(started, back, isReceived: false);
        var window = ExpeditionWindow.Build();
        new UINode("Canvas") { Components = { new Canvas() } }.Children.Add(window.Node);
        Frames.Run(0.1);
        Assert.Equal(place, window.PlaceLabel.Value);
        // Just the beginning is compared, so the last digit of the seconds may differ with the
        // time the test takes.
        Assert.StartsWith(time, window.TimeLabel.Value);
    }

    [Fact]
    public void AWindowThatIsGoneGivesItsPictureBack()
    {
        var window = ExpeditionWindow.Build();
        // The window owns the texture put into its picture and has to destroy it when it goes
        // itself; otherwise the texture would outlive it.
        var picture = window.Picture.Texture = new RenderTexture(8, 8);
        new UINode("Canvas") { Components = { new Canvas() } }.Children.Add(window.Node);
        Frames.Run(0.1);
        window.Node.Destroy();
        Frames.Run(0.1);
        Assert.True(picture.IsDestroyed);
    }

    /// <summary>
    /// The ending _R appears where id and groupId differ, as with 5 and 1. The number is not the
    /// id: id 8 with mapId 7 leads to 004.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 1, "ExpeditionMap001")]
    [InlineData(8, 8, 7, "ExpeditionMap004")]
    [InlineData(5, 1, 1, "ExpeditionMap001_R")]
    public void RareSightsHaveMapsOfTheirOwn(int id, int groupId, int mapId, string expected) =>
        Assert.Equal(expected, ExpeditionWindow.NameOf(new() { id = id, groupId = groupId, mapId = mapId }));

    [Fact]
    public void WhoeverSetsOutComesToTheEndOfTheWayOnceAndTheCameraWithThem()
    {
        var stage = ExpeditionUnitController.Build(new RenderTexture(8, 8));
        var arrivals = 0;
        stage.OnDestinationArrival = () => arrivals++;
        // The way has a bend: from the origin over (2, 0, 1) to (4, 0, 0). The guest hangs below
        // ModelRoot, and it is ModelRoot that moves.
        stage.SetMap(new Node("Map") { Components = { new ExpeditionMap { MoveSpeed = 20, NodePositions = [Vector3.Zero, new(2, 0, 1), new(4, 0, 0)] } } });
        var guest = new Node("Guest").Add<UnitControllerPose>();
        guest.Node.SetParent(stage.Manager.ModelRoot);
        var eye = stage.Node.GetInChildren<Camera>()!.Node;

        stage.MoveStart(guest);
        var start = eye.LocalPosition;
        Frames.Until(() => arrivals > 0);
        // The extra frames would show a second arrival, which the count of 1 rules out.
        Frames.Run(0.3);

        Assert.Equal((1, new Vector3(4, 0, 0)), (arrivals, stage.Manager.ModelRoot!.LocalPosition));
        // The camera is compared with its own starting place, so it must have moved by the length
        // of the way and kept its distance.
        Assert.Equal(start + new Vector3(4, 0, 0), eye.LocalPosition);
    }

    [Fact]
    public void WhoeverPicksSomebodyFarDownTheListStaysThere()
    {
        Arrive(null, null, isReceived: false);
        new Node("Cache").Add<MenuGameData>();
        var page = Templates.Instantiate(MenuPage.Folder + nameof(MenuPage.ExpeditionPartySelect))!.Get<ExpeditionSelectPartyView>()!;
        page.BeginPageIn(MenuPage.ExpeditionPartySelect.Main, MenuPage.Expedition.Main);
        page.ScrollLimited.SetScroll(1);
        var scrolled = page.ScrollLimited.Scrolled;
        page.OnButtonSelect(UnitManager.GetUnit(20)!);
        Assert.Equal(scrolled, page.ScrollLimited.Scrolled);
        // If the list had not scrolled at all, the comparison before would hold without proving
        // anything.
        Assert.NotEqual(0, scrolled);
    }

    [Theory]
    [InlineData(80, "9 あと 70")]
    [InlineData(150, "10 Max")]
    public void WhoeverIsBackKnowsWhatIsMissingToTheNextLevel(int exp, string expected)
    {
        // Level 10 begins at 150, so 80 points leave 70 to go. At 150 the unit has reached its
        // levelCap of 10, and Max is shown instead of a number.
        TestRules.Set(new()
        {
            mst_units = [new() { id = 101, levelCap = 10, expTypeId = 1 }],
            mst_unit_level_exps = [new() { id = 9, type = 1, level = 9, exp = 50 }, new() { id = 10, type = 1, level = 10, exp = 150 }],
        }, new() { units = [new() { id = 5, mst_id = 101, level = exp < 150 ? 9 : 10, exp = exp }] });
        var card = ExpeditionResultUnit.Build();
        new UINode("Canvas") { Components = { new Canvas() } }.Children.Add(card.Node);
        card.Init(5, 9, 60);
        // The labels are read after the bar has had time to run. They must show what the unit has
        // now, 80 or 150, and not the 60 passed to Init.
        Frames.Run(3);
        Assert.Equal(expected, $"{card.m_LevelBar._LvText.Value} {card.m_LevelBar._NextExpText.Value}");
    }

    /// <summary>
    /// The data must be in place before the component is added. Unit 10 stands in the first slot of
    /// all seven parties, so the party that was sent can be told from the chosen unit 20.
    /// </summary>
    static ExpeditionManager Arrive(int? started, int? back, bool isReceived)
    {
        TestRules.Set(new()
        {
            mst_expeditions = [new() { id = 1, groupId = 1, name = "里の道" }, new() { id = 2, groupId = 2, eventId = 31 }, new() { id = 3, groupId = 1 }],
            mst_worlds = [new() { id = 31, worldType = WorldType.SPEvent, startAt = At(-60), endAt = At(60) }],
        }, new()
        {
            units = [new() { id = 10, level = 1 }, new() { id = 20, level = 9 }],
            team_data = [.. Enumerable.Range(1, 7).Select(static number => new UserParty { seq = number, slot1 = new() { unit_id = 10 } })],
            expedition_data = new() { mst_expedition_id = 1, started_at = At(started), limited_at = At(back), received_at = isReceived ? At(0) : Unset },
        });
        return new Node("Expeditions").Add<ExpeditionManager>();
    }

    /// <summary>
    /// Minutes count from now, and negative ones lie in the past. Null gives the text that stands
    /// for no time.
    /// </summary>
    static string At(int? minutes) => minutes is { } some ? Time.LocalNow.AddMinutes(some).ToString(TimeUtil.TIME_FORMAT_HYPHEN) : Unset;
}
