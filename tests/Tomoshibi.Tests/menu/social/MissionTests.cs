/*
 * Checks the mission dialogs, the hidden missions and the picture panels against a server double
 * that shares the test's clock. The master rows made by Row and Panel hold a mission's category,
 * order and conditions, while the JSON entries hold the player's progress; mst_mission_id joins
 * the two. Set installs the rows and clears MissionManager, and has to come before a dialog opens.
 * Open does this too, then gives the server its answers, opens the list and waits for its first
 * rows. Requests are later picked out by Asked.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>Which missions the player sees, is told of, and is rewarded for.</summary>
public sealed class MissionTests : IDisposable
{
    readonly GameServerDouble _server;
    readonly TestFolders _folders = new();
    readonly TestClock _clock = new();

    public MissionTests()
    {
        // The game's day changes at 04:00, so two hours remain of the old one, and several tests
        // depend on that.
        _clock.Set("2026-12-24 02:00:00"); // a Thursday, but the game still has Wednesday
        _server = new(_clock);
    }

    public void Dispose()
    {
        _server.Dispose();
        _folders.Dispose();
    }

    [Fact]
    public void WhatCanBeTakenComesFirstAndFollowersWaitForTheirMission()
    {
        // Mission 2 leads because its reward can be taken, despite the lowest order. Then the
        // higher order goes first: 1 with 5 before 3 with 3. Mission 3 follows the received 5 and
        // is shown, 4 still waits for 1, 5 has been taken, 6 belongs to the event tab and 7 is
        // hidden.
        Open(
            """{"mst_mission_id":1},{"mst_mission_id":2,"status":1},{"mst_mission_id":3},{"mst_mission_id":4},{"mst_mission_id":5,"status":2},{"mst_mission_id":6,"status":1,"event_id":3},{"mst_mission_id":7}""",
            Row(1, order: 5), Row(2, order: 1), Row(3, order: 3, requireId: 5), Row(4, order: 9, requireId: 1), Row(5), Row(6), Row(7, hiddenFlag: 1));

        var dialog = MissionListDialog.Instance!;
        Assert.Equal([2, 1, 3], Shown());
        dialog.TabPush_Event();
        Assert.Equal([6], Shown());

        // Pressed on the event tab, yet it also takes mission 2 from the daily one, both in one
        // request.
        dialog.OnButton_ReceiveAll();
        Frames.Until(() => Asked("mission/receive").Any());
        Assert.Contains("[2,6]", Asked("mission/receive").First().Body);

        int[] Shown() => [.. dialog.MissionList.Select(static mission => mission.mst_mission_id)];
    }

    [Fact]
    public void AnEmptyTabTellsWhetherAllHasBeenReceivedAndWhenTheNextMissionsCome()
    {
        // Row makes daily missions, so the categories are changed here to give the weekly and the
        // normal tab one mission each.
        var (week, hidden) = (Row(2), Row(4, hiddenFlag: 1));
        (week.missionCategory, hidden.missionCategory) = (MissionCategory.Week, MissionCategory.Normal);
        Open("""{"mst_mission_id":1},{"mst_mission_id":2,"status":2},{"mst_mission_id":3,"status":2,"event_id":3},{"mst_mission_id":4,"status":2}""",
            Row(1), week, Row(3), hidden);

        var dialog = MissionListDialog.Instance!;
        // The daily tab has mission 1, so the text for an empty tab stays blank.
        Assert.Equal("", dialog._Empty.Value);
        dialog.TabPush_Weekly();
        Assert.Equal("すべて受け取りました。\n次の任務は、月曜日の朝4時に届きます。", dialog._Empty.Value);
        dialog.TabPush_Event();
        Assert.Equal("すべて受け取りました。\n次の任務は、朝の4時に届きます。", dialog._Empty.Value);
        // The one mission of this tab is hidden and already received. Saying that all had been
        // received would betray it, so the plain text is expected.
        dialog.TabPush_Normal();
        Assert.Equal("いまは任務がありません", dialog._Empty.Value);
    }

    /// <summary>Mission 2 begins anew before its reward is taken.</summary>
    [Fact]
    public void ThePlayerHearsWhatMissionsHaveBroughtAndWhereTheRestIs()
    {
        Open("""{"mst_mission_id":1,"status":1},{"mst_mission_id":2,"status":1}""", Row(1), Row(2));
        new MstItem().list.AddRange([new() { id = 1, name = "桃" }, new() { id = 2, name = "札" }, new() { id = 3, name = "油" }]);
        // Message 10504 gets the received things in place of #{Name}, and 10509 is the notice that
        // follows it.
        new MstMessage().list.AddRange([new() { id = 10504, message = "#{Name}を受け取りました。" }, new() { id = 10509, message = "「贈りもの」に届いています。" }]);
        // Item 1 comes twice, 5 and 30, and must be told as one amount of 35. Two different items
        // are named, and the third is covered by the など at the end.
        _server.Answer = _ => _server.Session(
            """{"res":0,"playercommon":{"update_data":{"mission_list":[{"mst_mission_id":1,"status":2},{"mst_mission_id":2}]},"results":[""" +
            """{"reward_type":1,"mst_id":1,"amount":5},{"reward_type":1,"mst_id":2,"amount":1},{"reward_type":1,"mst_id":1,"amount":30},{"reward_type":1,"mst_id":3,"amount":1}]}}""");
        MissionListDialog.Instance!.OnButton_ReceiveAll();
        foreach (var notice in new[] { "桃×35、札×1などを受け取りました。", "「贈りもの」に届いています。" })
            Frames.Until(() => Node.FindComponent<NotificationMessage>()?._Message?.Value == notice);
    }

    [Fact]
    public void AfterAFailedReceiveTheOldListStaysUntilThereIsANewOne()
    {
        Open("""{"mst_mission_id":1,"status":1},{"mst_mission_id":2}""", Row(1), Row(2));
        // Mission 1 is ready and both rows are daily, so the day has something to take and the
        // week has nothing.
        Assert.Equal((true, false), (MissionManager.IsClearedMission(MissionCategory.Day), MissionManager.IsClearedMission(MissionCategory.Week)));
        var asked = Asked("mission").Count();
        // Every call is refused from here on, the new fetch of the list included. The dialog asks
        // for the list, gets none, and must go on showing the two missions it had.
        _server.Answer = _ => _server.Session("""{"res":2200}""");
        MissionListDialog.Instance!.OnButton_ReceiveAll();
        Frames.Until(() => Asked("mission").Count() > asked);
        Frames.Run(1);
        MissionListDialog.Instance!.TabPush_Daily();
        Assert.Equal(2, MissionListDialog.Instance!.MissionList.Length);
    }

    /// <summary>
    /// It is 02:00 on 12/24, so a finished daily mission can be taken until 04:00 of that date and
    /// a weekly one until Monday, 12/28. An unfinished daily one shows nothing. For a normal
    /// mission receiptLimit adds days to its end: 12/31 12:00 plus 3 gives 01/03 12:00, and 0 shows
    /// no limit.
    /// </summary>
    [Theory]
    [InlineData(MissionCategory.Day, MissionStatus.Achived, 0, "12/24 04:00 まで")]
    [InlineData(MissionCategory.Day, MissionStatus.Incompleted, 0, "")]
    [InlineData(MissionCategory.Week, MissionStatus.Achived, 0, "12/28 04:00 まで")]
    [InlineData(MissionCategory.Normal, MissionStatus.Achived, 0, "")]
    [InlineData(MissionCategory.Normal, MissionStatus.Incompleted, 3, "01/03 12:00 まで")]
    public void ARewardThatWillBeLostShowsUntilWhenItCanBeTaken(MissionCategory category, MissionStatus status, int receiptLimit, string shown)
    {
        var row = Row(1, order: 1);
        (row.missionCategory, row.receiptLimit, row.endAt, row.timeEndAt) = (category, receiptLimit, "2026-12-31", "12:00:00");
        // Mission 2 gives the daily tab a row when mission 1 is moved to another one, as Open
        // waits for the list to fill. With order 1 against 0, mission 1 comes first on a shared
        // tab and so has index 0 below.
        Open($$"""{"mst_mission_id":1,"status":{{(int)status}}},{"mst_mission_id":2}""", row, Row(2));

        var dialog = MissionListDialog.Instance!;
        if (category == MissionCategory.Week) dialog.TabPush_Weekly();
        if (category == MissionCategory.Normal) dialog.TabPush_Normal();
        Assert.Equal(shown, Node.FindComponents<MissionListItem>().Find(static item => item.m_Index == 0)!._ReceiptLimit.Value);
    }

    [Fact]
    public void OnANewDayTheListIsFetchedAgainEvenIfItCameOnThatDay()
    {
        Set(Row(1));
        // The clock passes 04:00 while the request is under way: the list is asked for on the old
        // day and arrives on the new one. It must still count as the old day's list, so opening
        // the dialog again causes a second request.
        _server.Answer = _ =>
        {
            _clock.Set("2026-12-24 04:00:00");
            return _server.Session(Update("""{"mst_mission_id":1,"status":1}"""));
        };
        MissionListDialog.Open();
        Frames.Until(static () => MissionListDialog.Instance!.MissionList.Length > 0);
        MissionListDialog.Open();
        Frames.Until(() => Asked("mission").Count() == 2 && MissionListDialog.Instance!.MissionList.Length > 0);

        // The dialog is still open.
        _clock.Set("2026-12-25 04:00:00");
        // The new answer has no missions, so an empty list proves that changing the tab fetched it
        // and didn't reuse the old row.
        _server.Answer = _ => _server.Session(Update(""));
        MissionListDialog.Instance!.TabPush_Daily();
        Frames.Until(static () => MissionListDialog.Instance!.MissionList.Length == 0);
    }

    [Fact]
    public void HiddenMissionsAreRewardedAtOnceAndOnlyOnce()
    {
        // The list names only mission 1; the hidden mission 7 arrives later, as part of an
        // ordinary player update.
        Open("""{"mst_mission_id":1}""", Row(1), Row(7, hiddenFlag: 1));
        // The same finished mission is reported twice in a row, before the request for its reward
        // has been answered, and must not be asked for twice.
        for (var i = 0; i < 2; i++)
            Player.ReceivePlayerCommon(JsonMapper.FromJson<PlayerCommon>("""{"update_data":{"mission_list":[{"mst_mission_id":7,"status":1}]}}"""));
        Frames.Until(() => Asked("mission/receive").Any());
        // Gives a second request the time to appear, since the wait above ends with the first.
        Frames.Run(1);
        Assert.Contains("[7]", Assert.Single(Asked("mission/receive")).Body);
    }

    [Fact]
    public void HiddenMissionsAreToldOfOnceTheTipIsRead()
    {
        Set(Row(7, hiddenFlag: 1), Row(8, hiddenFlag: 1));
        // The body tells which mission is being received, and the answer marks that one as
        // completed.
        _server.Answer = request => _server.Session(
            Update(request.Body.Contains("[7]") ? """{"mst_mission_id":7,"status":2}""" : """{"mst_mission_id":8,"status":2}"""));
        TipsDialog.Open(TipsType.Arena);
        Frames.Run(1);
        foreach (var id in new[] { 7, 8 })
        {
            Player.ReceivePlayerCommon(JsonMapper.FromJson<PlayerCommon>("""{"update_data":{"mission_list":[{"status":1,"mst_mission_id":""" + id + "}]}}"));
            // Waiting for each mission before the next is reported makes them arrive as two
            // separate rewards, so the log below has to gather them.
            Frames.Until(() => Array.Exists(Player.MissionList!, mission => mission.mst_mission_id == id && mission.status == MissionStatus.Completed));
        }
        Frames.Run(1);
        // Both rewards are in by now, but the open tip holds back the dialog that tells of them.
        Assert.Null(Node.FindComponent<HiddenMissionReceiveDialog>());

        TipsDialog.Registered!.OnButton_Close();
        Frames.Run(1);
        // Sorted because the order of the two names doesn't matter; what counts is that one dialog
        // lists both.
        Assert.Equal(["任務7", "任務8"], Node.FindComponent<HiddenMissionReceiveDialog>()!._ReceiveLog.Value.Split('\n').Order());
    }

    [Fact]
    public void TheLastPieceOfAPictureBringsItsRewardAndTheNextSheet()
    {
        // Two sheets, 20001 and 20002, each with a parent for the whole picture and a single
        // piece, so one press completes the first.
        Set(Panel(20100, 20001, 0), Panel(20101, 20001, 1), Panel(20200, 20002, 0), Panel(20201, 20002, 1));
        // Taking piece 20101 also reports its parent 20100 as finished. The dialog has to ask for
        // that reward next, and the answer then marks it as taken.
        _server.Answer = request => _server.Session(request.Path.EndsWith("/mission")
            ? Update("""{"mst_mission_id":20100},{"mst_mission_id":20101,"status":1},{"mst_mission_id":20200},{"mst_mission_id":20201}""")
            : Update(request.Body.Contains("[20101]")
                ? """{"mst_mission_id":20101,"status":2},{"mst_mission_id":20100,"status":1}"""
                : """{"mst_mission_id":20100,"status":2}"""));
        PanelMissionListDialog.Open();
        var dialog = PanelMissionListDialog.Instance!;
        Frames.Until(() => dialog._Description.Value.Length > 0 && dialog._PanelChildViews[0]._ReceiveButton!.Active);
        // The second sheet is locked until the first is complete, so the press is ignored and the
        // first sheet's text stays.
        dialog.TabPush_Second();
        Assert.Equal("1枚目報酬", dialog._Description.Value);

        dialog._PanelChildViews[0].OnButton_Receive();
        Frames.Until(() => dialog._EffectPanel.Active);
        // As the back key does.
        dialog.OnButton_Close();
        Frames.Until(() => !dialog._EffectPanel.Active);
        // Seven characters are one bracketed id of five digits. The parent's reward follows that
        // of the piece, though only the piece was pressed.
        Assert.Equal(["[20101]", "[20100]"], Asked("mission/receive").Select(static request => request.Body[request.Body.IndexOf('[')..][..7]));
        // Once the effect is over the dialog stands on the second sheet by itself, and its tab has
        // lost the lock.
        Assert.Equal(("2枚目報酬", false), (dialog._Description.Value, dialog._TabLocks[1].Active));
        dialog.TabPush_First();
        Assert.True(dialog._CompletePanel.Active);
    }

    [Fact]
    public void TheRewardOfAPieceIsAskedForOnceAndIfItWasHandedOutUnheardNotOfferedAgain()
    {
        Set(Panel(20100, 20001, 0), Panel(20101, 20001, 1), Panel(20102, 20001, 2));
        // The status of piece 20101 is the number of list calls so far: 1 at first, so it can be
        // taken, and 2 on the next fetch, as if the reward had been given. Receiving itself is
        // answered with an error code and no update.
        _server.Answer = request => _server.Session(request.Path.EndsWith("/mission")
            ? Update($$"""{"mst_mission_id":20100},{"mst_mission_id":20102},{"mst_mission_id":20101,"status":{{Asked("mission").Count()}}}""")
            : """{"res":2305}""");
        PanelMissionListDialog.Open();
        var piece = PanelMissionListDialog.Instance!._PanelChildViews[0];
        Frames.Until(() => piece.IsAchieved);
        piece.OnButton_Receive();
        // The second press comes before any answer and must not send another request.
        piece.OnButton_Receive();
        // The piece turns only through the list fetched after the error, which reports it as
        // taken; its button must then be gone.
        Frames.Until(() => piece._Outside!.Node.Active);
        Assert.False(piece._ReceiveButton!.Active);
        Assert.Single(Asked("mission/receive"));
    }

    /// <summary>The second sheet's celebration would begin with it.</summary>
    [Fact]
    public void TheFirstSheetsPictureIsGoneWhenTheSecondIsShown()
    {
        var cell = PanelMissionTemplate.Cell(new PanelMissionListItem());
        // Gives the cell a loaded picture, as if it had shown the first sheet. Setting another
        // parent has to drop it at once and not wait for the new picture.
        cell.OnLoadIcon(new(new() { Data = new() }));
        cell.SetItem(Panel(20200, 20002, 0), new(), isParent: true);
        Assert.Null(cell.Icon.IconDataRef);
    }

    /// <summary>
    /// With the slash in front, "mission" finds the calls for the list and leaves out
    /// "mission/receive".
    /// </summary>
    IEnumerable<GameServerDouble.Request> Asked(string method) => _server.Requests.Where(request => request.Path.EndsWith("/" + method));

    /// <summary>
    /// Needs at least one mission that shows on the daily tab, or the wait at the end isn't met.
    /// Calls other than the list get a bare success without updates, so tests that need more
    /// replace the answer afterwards.
    /// </summary>
    void Open(string missions, params MstMission.Param[] rows)
    {
        Set(rows);
        _server.Answer = request => _server.Session(request.Path.EndsWith("/mission") ? Update(missions) : """{"res":0}""");
        MissionListDialog.Open();
        Frames.Until(static () => MissionListDialog.Instance!.MissionList.Length > 0);
    }

    static void Set(params MstMission.Param[] rows)
    {
        TestRules.Set(new() { mst_missions = rows }, new() { users = new() { id = 7, is_tutorial_end = 1 } });
        // The manager is static and would otherwise carry missions from one test into the next.
        MissionManager.Forget();
    }

    /// <summary>
    /// Takes the entries as JSON objects separated by commas; an empty string yields an empty list.
    /// </summary>
    static string Update(string missions) => """{"res":0,"playercommon":{"update_data":{"mission_list":[""" + missions + "]}}}";

    static MstMission.Param Panel(int id, int sheet, int cell)
    {
        // Cell 0 is the parent that stands for the whole picture, and higher numbers are its
        // pieces. The shared groupId makes them one sheet.
        var row = Row(id, order: cell);
        (row.groupId, row.missionCategory) = (sheet, cell > 0 ? MissionCategory.PanelChild : MissionCategory.PanelParent);
        return row;
    }

    /// <summary>
    /// The defaults describe a visible daily mission without a condition. The name is built from
    /// the id, which the dialog for hidden missions is checked against.
    /// </summary>
    static MstMission.Param Row(int id, int order = 0, int requireId = 0, int hiddenFlag = 0) => new()
    {
        id = id,
        name = $"任務{id}",
        order = order,
        requireId = requireId,
        hiddenFlag = hiddenFlag,
        missionCategory = MissionCategory.Day,
        threshold = 1,
    };
}
