/*
 * Follows the page of exercise quests while time passes, places come and go, and the player taps.
 * A test clock starts one second before midnight, and most cases first move it on to 00:00:59.
 * Open shows the page on its evolution tab, SetPlaces replaces the places in the rules, and
 * Frames.Run gives the page the frames in which it notices a new time. The tests that send real
 * pointer input also put the page under a Canvas with an EventSystem.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class ExercisesPageTests : IDisposable
{
    readonly TestFolders _folders = new();
    /// <summary>
    /// Field initialisers run before the constructor's body, so the clock already stands at its
    /// start when the places are set.
    /// </summary>
    readonly TestClock _clock = TestClock.Start("2026-05-01 23:59:59");

    public ExercisesPageTests()
    {
        GameParts.Register();
        SetPlaces(5010100);
        new Node("Cache").Add<MenuGameData>();
    }

    public void Dispose()
    {
        Runtime.Stop();
        _folders.Dispose();
    }

    [Fact]
    public void TheHoursOfAPlaceAreThoseOfTheNewDayAfterMidnight()
    {
        var page = Open();
        _clock.Pass(60);
        Frames.Run(0.1);
        Assert.NotNull(Assert.Single(page.QuestList.GetCurrentList()).GetCurrentInterval(Time.LocalNow));
    }

    /// <summary>Who waits before a closed place needs no key once it has opened.</summary>
    [Fact]
    public void WhatOpensInTheMorningOpensBeforeThePlayersEyes()
    {
        // This leads to 03:59:59, and the minute after opening to 04:00:59, so the hour changes
        // while the page is showing.
        _clock.Pass(4 * 60 * 60);
        var page = Open();
        _clock.Pass(60);
        Frames.Run(0.1);
        Assert.Equal(4, page.QuestList.NowTime.Hour);
    }

    [Fact]
    public void APlaceClosesAsSoonAsItsKeyRunsOut()
    {
        _clock.Pass(60);
        var page = Open();
        // The key lasts from 00:00:59 to 00:30:59. At 00:29:59 the place is still held open; at
        // 00:31:59 the duration must have been removed, not merely have run out.
        page.QuestList.GetCurrentList()[0].SetForceOpen(new(Time.LocalNow, Time.LocalNow.AddMinutes(30)));
        _clock.Pass(29 * 60);
        Frames.Run(0.1);
        Assert.True(page.QuestList.GetCurrentList()[0].IsForceOpen(Time.LocalNow));
        _clock.Pass(2 * 60);
        Frames.Run(0.1);
        Assert.Null(page.QuestList.GetCurrentList()[0].QuestList[0].m_DurationForceOpen);
    }

    /// <summary>Stages appear under the finger: the second tap isn't meant for them.</summary>
    [Fact]
    public void WhoeverTapsAPlaceTwiceHasNotChosenAStage()
    {
        var page = Open();
        _ = new UINode("Canvas") { Components = { new Canvas(), new EventSystem() }, Children = { page.Node } };
        Frames.Run(1);
        var row = Node.FindComponents<QuestExercisesSectionListItem>()[0].UINode;
        // The row's centre is turned into screen coordinates before the first tap, because that
        // tap replaces the rows with stages at the same spot.
        var place = row.GetInParents<Canvas>()!.WorldToScreen(row.ToWorld(new(row.Rect.Center, 0)));
        Tap(place);
        Tap(place);
        Assert.Equal((true, 0), (page._ScrollPanelStage.Active, MenuGameData.Instance!.SelectStage.mst_id));

        // The two taps follow each other within a fraction of a second. After this pause the very
        // same spot does choose the stage.
        Frames.Run(0.5);
        Tap(place);
        Assert.Equal(5010100, MenuGameData.Instance.SelectStage.mst_id);
    }

    [Fact]
    public void WhoeverLooksAtAPlaceStaysThereWhenOneBeforeItCloses()
    {
        _clock.Pass(60);
        SetPlaces(5010100, 5020100);
        var page = Open();
        Frames.Run(1);
        RowOf(1).OnTap();
        // Without 5010100 the place being looked at moves from index 1 to index 0, so a page that
        // remembered only the index would lose it.
        SetPlaces(5020100);
        _clock.Pass(60 * 60);
        Frames.Run(0.1);
        Assert.True(page._ScrollPanelStage.Active);
        // Back among the places, the player sees which are left.
        page.OnBackMenu();
        Frames.Run(0.1);
        Assert.Single(page.QuestList.GetCurrentList());
    }

    [Fact]
    public void WhoeverLooksAtAPlaceThatHasClosedIsNotSentToTheNext()
    {
        _clock.Pass(60);
        SetPlaces(5010100, 5020100);
        var page = Open();
        Frames.Run(1);
        RowOf(0).OnTap();
        Assert.True(page._ScrollPanelStage.Active);
        // Now 5020100 takes over index 0, the index that was tapped. The stage panel must close
        // and not show the stages of that other place.
        SetPlaces(5020100);
        page.OnRefresh();
        Assert.False(page._ScrollPanelStage.Active);
    }

    /// <summary>The list uses its rows again.</summary>
    [Fact]
    public void AClosedPlaceNeverShowsHowLongTheOneBeforeItIsOpen()
    {
        _clock.Pass(60);
        SetPlaces(5010100, 7010200);
        var page = Open();
        Frames.Run(0.1);
        var row = RowOf(0);
        Assert.NotEmpty(row.m_Timelimit.Value);
        // No frame runs between the change of tab and the check, so the old text has to be cleared
        // while the row is being refilled.
        page.OnTab_SpecialQuest();
        Assert.Empty(row.m_Timelimit.Value);
    }

    [Fact]
    public void WhoeverTapsTheNameOfAPlaceTapsNoTab()
    {
        _clock.Pass(60);
        var page = Open();
        _ = new UINode("Canvas") { Components = { new Canvas(), new EventSystem() }, Children = { page.Node } };
        Frames.Run(0.5);
        var openTab = new Vector2(70, Screen.Height - 163);
        // This first tap proves that the point really hits the tab; without it, the later tap that
        // changes nothing would prove nothing.
        Tap(openTab);
        Assert.Equal(SPQuestList.SPQuestOpenTab.Open, page.QuestList.TabIndexOpenClose);
        page.TabPush_OpenAndClose();
        Frames.Run(0.5);
        RowOf(0).OnTap();
        Frames.Run(0.5);
        Tap(openTab);
        Assert.True(page._ScrollPanelStage.Active);
    }

    /// <summary>
    /// The frame needs a maximum above 0 and, besides, either runs left or a closed place: 0 of 3
    /// is hidden while open and shown while closed.
    /// </summary>
    [Theory]
    [InlineData(3, 3, true, true)]
    [InlineData(0, 3, true, false)]
    [InlineData(0, 3, false, true)]
    [InlineData(0, 0, false, false)]
    public void OnlyBeforeAClosedPlaceIsItSaidThatNoRunIsLeft(int left, int max, bool isOpen, bool isShown)
    {
        var window = SPQuestDetailWindow.Build();
        window.SetCountLimit(left, max, isOpen);
        Assert.Equal(isShown, window.m_LimitFrame.Active);
    }

    static void Tap(Vector2 place)
    {
        // Press and release lie in separate frames, so that the event system sees both.
        Input.PointerDown(place);
        Frames.Run(0.05);
        Input.PointerUp(place);
        Frames.Run(0.05);
    }

    static QuestExercisesView Open()
    {
        var page = Templates.Instantiate(MenuPage.Folder + nameof(MenuPage.QuestExercises))!.Get<QuestExercisesView>()!;
        page.BeginPageIn(MenuPage.QuestExercises.Main, MenuPage.Home.Main);
        // The places belong to a world of type SPEvolution, so they are listed under this tab.
        page.OnTab_EvolutionQuest();
        return page;
    }

    /// <summary>
    /// Rows are looked up by the index they show at the moment, as the list may give a row another
    /// place.
    /// </summary>
    static QuestExercisesSectionListItem RowOf(int place) => Node.FindComponents<QuestExercisesSectionListItem>().Find(row => row.m_Index == place)!;

    /// <param name="places">Of those that the game knows without a server.</param>
    static void SetPlaces(params int[] places)
    {
        TestRules.Set(new()
        {
            mst_worlds = [new() { id = 5, worldType = WorldType.SPEvolution }],
            mst_sections = [.. places.Select(static id => new MstSection.Param { id = id, worldId = 5 })],
            mst_stages = [.. places.Select(static id => new MstStage.Param { id = id, mstSectionId = id })],
        });
        Player.DebugClear();
    }
}
