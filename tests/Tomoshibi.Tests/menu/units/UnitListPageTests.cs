/*
 * Tests the unit list with its favourite switch and its stage for the figure, along with the
 * details dialog and the list of voice lines. The constructor sets two units of different series
 * and elements, of which only the first is a favourite, and Open builds the page on a fresh
 * canvas. The page and the dialog share the player's units and the selection in MenuGameData, so
 * several tests change a unit in one place and look for the effect in another. Server answers are
 * set before the action that asks for them.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class UnitListPageTests : IDisposable
{
    readonly GameServerDouble _server = new();
    readonly TestFolders _folders = new();

    public UnitListPageTests()
    {
        TestRules.Set(
            new()
            {
                mst_units = [Form(101, 100, UnitElementType.Powerful), Form(102, 100, UnitElementType.Powerful), Form(201, 200, UnitElementType.Ten), Form(202, 200, UnitElementType.Ten)],
                mst_unit_level_exps = [.. Enumerable.Range(1, 5).Select(static level => new MstUnitLevelExp.Param { id = level, level = level, exp = (level - 1) * 100 })],
                mst_unit_voice_list = [new() { id = 100, kindIdName = "v_", countTitleCall = 1, countAttack = 2, countWin = 1, countDead = 1 }],
                mst_unit_voice_texts =
                [
                    Voice(1, UnitVoiceCategoryType.TitleCall, UnitVoiceReleaseType.Always, 0),
                    Voice(2, UnitVoiceCategoryType.Attack, UnitVoiceReleaseType.UnitLevel, 5),
                    Voice(3, UnitVoiceCategoryType.Win, UnitVoiceReleaseType.Released, 4),
                    Voice(4, UnitVoiceCategoryType.Dead, UnitVoiceReleaseType.Released, 3),
                ],
            },
            new()
            {
                units = [new() { id = 1, mst_id = 101, level = 4, exp = 330, is_favorite = true }, new() { id = 2, mst_id = 201, level = 1 }],
            });
        new Node("Cache").Add<MenuGameData>();
    }

    public void Dispose()
    {
        _server.Dispose();
        _folders.Dispose();
    }

    [Fact]
    public void WithoutAnybodyToShowNobodyCanGrow()
    {
        var page = Open();
        Assert.Equal(("2人", false), (page._UnitCountNumber.Value, page._UnitEmpty.Active));
        // Unit 1 has 330 experience and level 5 begins at 400, which leaves 70.
        Assert.Equal(("4/5", "あと 70"), (page._UnitViewDetailParam._UnitLevel.Value, page._UnitViewDetailParam._UnitExpToNextLevel.Value));

        // Hides the element of unit 1, so the selection has to pass to unit 2. Hiding the other
        // element as well leaves nobody, and the buttons must then be off even though a unit was
        // selected before.
        page.OnMask_Powerful();
        Assert.Equal(2, MenuGameData.Instance!.SelectedUnit.id);
        page.OnMask_Ten();

        Assert.Equal(("0人", true), (page._UnitCountNumber.Value, page._UnitEmpty.Active));
        Assert.False(page._ButtonController._ButtonEnhance.Interactable || page._ButtonController._ButtonAwakening.Interactable || page._UnitDetailButton.Interactable);
    }

    [Fact]
    public void AnEvolvedUnitStaysChosen()
    {
        var page = Open();
        page.SelectUnitElement(UnitManager.GetUnit(2)!, 1);
        // The evolved unit keeps its player id 2 and changes only its form. The selection must
        // therefore be found again by that id and show the new data.
        Player.ReceivePlayerCommon(new() { update_data = new() { units = [new() { id = 2, mst_id = 202, level = 1 }] } });

        page.OnRefresh();

        Assert.Equal((2, 202), (MenuGameData.Instance!.SelectedUnit.id, MenuGameData.Instance.SelectedUnit.mst_id));
    }

    [Fact]
    public void TheDetailsMarkEachWayOnWhichAUnitHasGrown()
    {
        UnitDetailDialog.Open(new() { id = 1, mst_id = 101, level = 4, sphere_board_level = 3, awake_level = 2 }, null, "");
        // The two numbers are the counts of lit marks, three for the sphere board and two for the
        // awakening, as given to the unit above.
        Assert.Equal("3 2", $"{Marks<SphereCompIcon>()} {Marks<UnitAwakeIcon>()}");

        static int Marks<T>() where T : RankMarks => Node.FindComponent<T>()!._Marks.Count(static mark => mark.Active);
    }

    [Fact]
    public void TheLastFavouriteStays()
    {
        var page = Open();
        page.SelectUnitElement(UnitManager.GetUnit(1)!, 0);
        // This answer would take the heart away if it were applied. Unit 1 is the only favourite,
        // so the notification must come and the switch and the unit stay as they were.
        _server.Answer = _ => _server.Session("""{"is_favorite":false}""");

        page._FavoriteSwitch.OnFavoriteChange();
        Frames.Until(static () => Node.FindComponent<NotificationMessage>() is not null);

        Assert.True(page._FavoriteSwitch._Switch.IsON && UnitManager.GetUnit(1)!.is_favorite);
    }

    [Fact]
    public void AHeartThatIsLitInTheDetailsIsSeenOnThePageBehindThem()
    {
        var page = Open();
        page.SelectUnitElement(UnitManager.GetUnit(2)!, 1);
        // The unit in the update carries no is_favorite, while the answer itself does. The heart
        // must survive the replacement of the unit by this sparser entry.
        _server.Answer = _ => _server.Session("""{"is_favorite":true,"playercommon":{"update_data":{"units":[{"id":2,"mst_id":201,"level":1}]}}}""");
        UnitDetailDialog.Open(UnitManager.GetUnit(2), null, "");

        Node.FindComponent<UnitDetailDialog>()!._FavoriteSwitch.OnFavoriteChange();
        Frames.Until(static () => UnitManager.GetUnit(2)!.is_favorite);

        // The switch was pressed in the dialog, so the page underneath has to follow without being
        // opened again, in its own switch and in the icon of the list.
        Assert.True(page._FavoriteSwitch._Switch.IsON);
        Assert.Equal(1, page.Node.GetAllInChildren<UnitIcon>().Single(static icon => icon.Unit?.id == 2)._Icon.overrideOverTalentIndex);
    }

    [Fact]
    public void AFigureStandsAsNearEachTimeItHasThePageForItself()
    {
        var page = Open();
        Frames.Run(0.1);
        page.OnButton_ViewMode();
        var distance = page._Stage.Orbit.IdealDistance;

        // Moves the camera while the figure has the page to itself, then leaves that view and
        // enters it again. The distance must be that of the first time and not the one the slider
        // left behind.
        page._ModelZoomSlider._Slider.Value = 9;
        page.OnButton_ViewMode();
        page.OnButton_ViewMode();
        Assert.Equal(distance, page._Stage.Orbit.IdealDistance);
    }

    /// <summary>Two taps on the figure send it back from the face, where the slider has brought the camera.</summary>
    [Fact]
    public void TheSliderFollowsTheFingersOnTheFigure()
    {
        var page = Open();
        var (view, slider) = (page._Stage.Orbit, page._ModelZoomSlider._Slider);
        Frames.Run(0.1);
        page.OnButton_ViewMode();
        slider.Value = 10;
        Frames.Run(0.1);
        Assert.True(view.IdealPanOffset.Y > 0);

        // Sets what two taps on the figure would set. After a few frames the sideways and upward
        // shift must be gone and the slider must have followed the camera to its lower half.
        view.IdealDistance = view.initialDistance;
        Frames.Run(0.1);
        Assert.Equal(0, view.IdealPanOffset.Y);
        Assert.True(slider.Value < 5);
    }

    [Fact]
    public void WhoeverIsOnTheWayAsThePageLeavesFindsNoStage()
    {
        var faults = new List<string>();
        // Keeps the texts logged at the Exception level, so that faults which are logged and not
        // thrown still fail the test.
        Log.Write = (level, text) => faults.AddRange(level == LogLevel.Exception ? [text] : []);
        new Node("Factory").Add(UnitTemplates.CreateFactory());
        var pivot = new UINode("Pivot");
        var control = new MainPageControl { _PagePrefab = MenuPage.Folder + nameof(MenuPage.UnitList), m_Pivot = pivot };
        new UINode("Canvas") { Components = { new Canvas(), control }, Children = { pivot } };

        control.BeginPageIn(MenuPage.UnitList.Main, MenuPage.Home.Main);
        // The page leaves before a single frame has run, so work begun on entering continues only
        // when the page is already going.
        control.EndPageOut(MenuPage.UnitList.Main);
        Frames.Run(0.1);

        Assert.Empty(faults);
    }

    /// <summary>
    /// The five flags are the title call, two attack lines, the win and the defeat. Attack opens at
    /// level 5. Win waits for text 4 and defeat for text 3, so each waits for the other: neither
    /// may open, and the check has to come to an end all the same.
    /// </summary>
    [Theory]
    [InlineData(4, "True False False False False")]
    [InlineData(5, "True True True False False")]
    public void LinesOpenAsTheUnitGrowsButNeverByEachOther(int level, string released)
    {
        var voices = UnitVoiceList.Of(101, new Unit { id = 1, mst_id = 101, level = level });

        Assert.Equal(released, string.Join(" ", voices.Select(static voice => voice.m_Released)));
        Assert.Equal("解放条件:レベルを5にする", UnitVoiceList.GetReleaseText(voices[1].m_VoiceParam));
        Assert.Equal("解放条件:", UnitVoiceList.GetReleaseText(voices[3].m_VoiceParam));
    }

    /// <summary>
    /// Replaces the canvas of an earlier call, so a search for a component finds only the page
    /// opened last. The page is started by hand, since no page control runs here.
    /// </summary>
    static UnitListMenuView Open()
    {
        Node.Find("Canvas")?.Destroy();
        var canvas = new UINode("Canvas") { Components = { new Canvas() } };
        var page = Templates.Instantiate(MenuPage.Folder + nameof(MenuPage.UnitList), canvas)!.Get<UnitListMenuView>()!;
        page.BeginPageIn(MenuPage.Home.Main, MenuPage.Home.Main);
        return page;
    }

    /// <summary>
    /// The cap of 5 is what the page shows as the second number of "4/5"; forms of one series share
    /// the same series number, as an evolved unit does.
    /// </summary>
    static MstUnit.Param Form(int id, int series, UnitElementType element) => new() { id = id, unitSeriesId = series, battleType = element, rarity = 1, levelCap = 5 };

    /// <summary>
    /// The meaning of releaseId depends on the release type: a level for UnitLevel, the id of
    /// another voice text for Released.
    /// </summary>
    static MstUnitVoiceText.Param Voice(int id, UnitVoiceCategoryType category, UnitVoiceReleaseType release, int releaseId) =>
        new() { id = id, voiceCategoryType = category, releaseType1 = release, releaseId1 = releaseId };
}
