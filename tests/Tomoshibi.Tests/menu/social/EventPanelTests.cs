/*
 * Drives the page of an event's picture sheets against a server double. Each test sets the master
 * rows, lets MissionManager forget what it holds, chooses the server's answers, and then
 * instantiates the page and begins its entry. After that it advances frames until the page shows a
 * state, and looks at the recorded requests to see what was asked and how often.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>The sheets of an event: which one runs, and that an error isn't answered with a storm of calls.</summary>
public sealed class EventPanelTests : IDisposable
{
    readonly GameServerDouble _server = new();
    readonly TestFolders _folders = new();

    public void Dispose()
    {
        _server.Dispose();
        _folders.Dispose();
    }

    [Fact]
    public void TheRunningEventIsShownAndAnErrorIsReadBeforeTheNextTry()
    {
        // Event 1 ended in 2020, so event 2 is the running one. Mission 5 lands on the first sheet
        // because its groupId 9 equals that sheet's param1, and the third sheet starts in 2098.
        TestRules.Set(
            new()
            {
                mst_events = [Event(1, "2020-01-01 00:00:00"), Event(2, "2099-01-01 00:00:00")],
                mst_event_panels = [Sheet(1, "祭りの絵札", 9), Sheet(2, "送り火の絵札", 8), Sheet(3, "雪の絵札", 7, "2098-01-01 00:00:00")],
                mst_missions = [new() { id = 5, groupId = 9, eventId = 2, order = 1, threshold = 1, missionCategory = MissionCategory.EventPanel }],
            },
            new() { users = new() { id = 7, is_tutorial_end = 1 } });
        MissionManager.Forget();
        Assert.Equal(2, EventPanelManager.MstEventParam!.id);

        var isRefused = true;
        // The answer reads isRefused at each request, so changing the variable later is enough to
        // let the server recover.
        _server.Answer = _ => _server.Session(isRefused ? """{"res":2200}"""
            : """{"res":0,"playercommon":{"update_data":{"mission_list":[{"mst_mission_id":5,"event_id":2,"status":1}]}}}""");
        var page = Templates.Instantiate(MenuPage.Folder + nameof(MenuPage.EventPanel))!.Get<EventPanelView>()!;
        page.BeginPageIn(null!, null!);
        Frames.Until(static () => ErrorDialog.Registered is { IsOpend: true });
        // Two seconds with the error still open would be time enough for repeated calls, yet there
        // must be just the first one.
        Frames.Run(2);
        Assert.Single(Asked());

        isRefused = false;
        // Closing the error is what releases the second try, which brings mission 5 as finished
        // and makes its button active.
        ErrorDialog.Registered!.CloseDialog();
        Frames.Until(() => page._Cells[0]._ReceiveButton!.Active && page._Cells[0].Node.Active);
        Assert.Equal(2, Asked().Count());
        Assert.False(page._Cells[0]._RewardIcon.Node.Active, "it has no reward");

        // The third sheet isn't open yet.
        page.OnTab_Second();
        page.OnTab_Third();
        Frames.Run(2);
        // Pressing the third tab changes nothing, so the second stays selected.
        Assert.Equal([false, true, false], page._Tabs.Select(static tab => tab._Switch.IsOn));
        // The tabs carry the names of their sheets whether or not these can be opened.
        Assert.Equal(["祭りの絵札", "送り火の絵札", "雪の絵札"], page._Tabs.Select(static tab => tab._TabNames[0].Value));
    }

    [Fact]
    public void AllFinishedPiecesAreTakenInOneCall()
    {
        // Mission 8 shares the group of the others but ended in June 2019, which is why three
        // cells are expected from four missions.
        var over = Cell(8, 4);
        (over.startAt, over.timeStartAt, over.endAt, over.timeEndAt) = ("2019-01-01", "04:00:00", "2019-06-30", "23:59:00");
        TestRules.Set(
            new()
            {
                mst_events = [Event(1, "2099-01-01 00:00:00")],
                mst_event_panels = [new() { id = 1, eventId = 1, step = 1, param1 = 9, startAt = "2019-01-01 00:00:00", endAt = "2099-01-01 00:00:00" }],
                mst_missions = [Cell(5, 1), Cell(6, 2), Cell(7, 3), over],
            },
            new() { users = new() { id = 7, is_tutorial_end = 1 } });
        MissionManager.Forget();
        // The path decides the answer: the list reports 5 and 7 as ready and 6 as unfinished, and
        // receiving turns 5 and 7 into taken ones.
        _server.Answer = request => _server.Session("""{"res":0,"playercommon":{"update_data":{"mission_list":["""
            + (request.Path.EndsWith("receive") ? """{"mst_mission_id":5,"status":2},{"mst_mission_id":7,"status":2}"""
                : """{"mst_mission_id":5,"status":1},{"mst_mission_id":6},{"mst_mission_id":7,"status":1}""") + "]}}}");
        var page = Templates.Instantiate(MenuPage.Folder + nameof(MenuPage.EventPanel))!.Get<EventPanelView>()!;
        page.BeginPageIn(null!, null!);
        Frames.Until(() => page._ButtonAllReceive.Node.Active);
        Assert.Equal(3, page._Cells.Count(static cell => cell.Node.Active));

        page.OnButton_ReceiveAll();
        Frames.Until(() => !page._ButtonAllReceive.Node.Active);
        // While the pieces turn, nothing can be taken again.
        Assert.All(page._Cells.Take(3), static cell => Assert.False(cell._ReceiveButton!.Active));
        // By now the pieces have turned. Both ids went out in one request, and the outsides of 5
        // and 7 are shown while that of the unfinished 6 is not.
        Frames.Run(1.5);
        Assert.Contains("[5,7]", Assert.Single(_server.Requests, static request => request.Path.EndsWith("mission/receive")).Body);
        Assert.Equal([true, false, true], page._Cells.Take(3).Select(static cell => cell._Outside!.Node.Active));

        // What is refused may have been taken already.
        _server.Answer = _ => _server.Session("""{"res":2200}""");
        // After the refusal the page can't rely on its own list and asks for it again, so the
        // count of list calls goes from 1 to 2.
        page.OnButton_ReceiveAll();
        Frames.Until(() => Asked().Count() == 2);
    }

    /// <summary>
    /// Group 9 matches param1 of the first sheet in both tests; without that match the mission
    /// would have no sheet.
    /// </summary>
    static MstMission.Param Cell(int id, int order) =>
        new() { id = id, groupId = 9, eventId = 1, order = order, threshold = 1, missionCategory = MissionCategory.EventPanel };

    /// <summary>
    /// Counts the calls for the list alone, since those that take rewards end in "mission/receive".
    /// </summary>
    IEnumerable<GameServerDouble.Request> Asked() => _server.Requests.Where(static request => request.Path.EndsWith("mission/eventpanel"));

    /// <summary>
    /// These sheets belong to event 2. The test of the single call runs event 1 and therefore
    /// writes its own sheet.
    /// </summary>
    static MstEventPanel.Param Sheet(int step, string name, int group, string start = "2019-01-01 00:00:00") => new()
    {
        id = step, eventId = 2, step = step, name = name, param1 = group, startAt = start, endAt = "2099-01-01 00:00:00",
    };

    static MstEvent.Param Event(int id, string end) => new() { id = id, type = SPEventType.Panel, startAt = "2019-01-01 00:00:00", endAt = end };
}
