/*
 * Opens the event page against a server double and checks which stages its board lists and what
 * happens once the event is over. Each test calls Prepare for the rules and the player, sets the
 * server's answer and only then calls Open, because the page fills itself from both. The answers
 * arrive over several frames, so the tests wait with Frames.Until before they read the rows. World
 * 31 has to carry the same id in the rules and in the answers.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>The board of an event: its stages, those that open later, and its end.</summary>
public sealed class EventPageTests : IDisposable
{
    readonly GameServerDouble _server = new();
    readonly TestFolders _folders = new();

    public void Dispose()
    {
        _server.Dispose();
        _folders.Dispose();
    }

    [Fact]
    public void ABoardThatHasGrownShowsAllItsStages()
    {
        // No clock is set here, so the far dates are what keep the event running and the third
        // stage shut.
        const string ahead = "2098-03-04 16:05:06";
        Prepare("2099-01-01 00:00:00", new() { id = 1 }, new() { id = 2, requireStage = 1 }, new() { id = 3, requireStage = 1, startAt = ahead, endAt = "2099-01-01 00:00:00" });
        var isWon = false;
        // The lambda captures the variable isWon and builds its text anew for each request.
        // Setting it to true later therefore changes what the next refresh receives.
        _server.Answer = _ => _server.Session($$"""
            {"res":0,"worlds":[{"id":31,"end_at":"2099-01-01 00:00:00","sections":[{"stages":[
                {"mst_id":1,"cleared":{{(isWon ? "true" : "false")}}},{"mst_id":2,"cleared":false},{"mst_id":3,"cleared":false}]}]}]}
            """);
        var page = Open();
        Frames.Until(() => Rows(page).Length == 1);
        Assert.False(page.EventFinish.Active);
        // Measured with one row; two more stages must make the board taller by exactly two rows,
        // or the lowest would be cut off.
        var height = page._Board.Size.Y;

        isWon = true;
        page.OnRefresh();
        Frames.Until(() => Rows(page).Length == 3);
        // Winning stage 1 brings in both stages that require it. Stage 3 is listed as well, but
        // its button stays off and its opening time is shown, since its start lies ahead.
        Assert.Equal(height + 2 * QuestEventListItem.Height, page._Board.Size.Y);
        // The newest comes first.
        Assert.Equal([(3, false), (2, true), (1, true)], Rows(page).Select(static row => (row.Stage!.mst_id, row._Button.Interactable)));
        Assert.Equal((true, "2098/03/04 16:05:06にオープン"), (Rows(page)[0]._StageOpenTextRoot.Active, Rows(page)[0]._StageOpenText.Value));
    }

    [Fact]
    public void NoStageOfAnEventThatIsOverCanBeChosen()
    {
        Prepare("2021-01-01 00:00:00", new MstStage.Param { id = 1 });
        _server.Answer = _ => _server.Session("""{"res":0,"worlds":[{"id":31,"end_at":"2021-01-01 00:00:00","sections":[{"stages":[{"mst_id":1}]}]}]}""");
        var page = Open();
        Frames.Until(() => page.EventFinish.Active);
        Frames.Run(0.5);
        // The title comes from the message in the rules. The null-conditional steps turn a missing
        // dialog into a failed comparison instead of an exception.
        Assert.Equal("終わり", ConfirmDialog.Registered?._DialogTitle?.Value);
    }

    static void Prepare(string end, params MstStage.Param[] stages)
    {
        new Node().Add<MenuGameData>();
        TestRules.Set(
            new()
            {
                mst_worlds = [new() { id = 31, worldType = WorldType.SPEvent, startAt = "2020-01-01 00:00:00", endAt = end }],
                mst_stages = stages,
                mst_messages = [new() { id = 10901, title = "終わり", message = "終わりました。" }],
            },
            new() { users = new() { id = 7, is_tutorial_end = 1 } });
    }

    static QuestEventView Open()
    {
        var page = Templates.Instantiate(MenuPage.Folder + nameof(MenuPage.QuestEvent))!.Get<QuestEventView>()!;
        page.BeginPageIn(null!, null!);
        return page;
    }

    /// <summary>From top to bottom.</summary>
    static QuestEventListItem[] Rows(QuestEventView page) =>
        [.. page.Node.GetAllInChildren<QuestEventListItem>().OrderByDescending(static row => row.Node.Position.Y)];
}
