/*
 * Checks what MenuGameData keeps: as the only living instance, across its own destruction, and
 * across a restart. ComeUp adds a new one to a node, as a scene would. Runtime.Step lets a
 * destroyed one go before the next comes up, and TestFolders.Restart makes the following one rely
 * on what was stored.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class MenuGameDataTests : IDisposable
{
    readonly TestFolders _folders = new();

    public MenuGameDataTests() => Runtime.Start();

    public void Dispose()
    {
        Runtime.Stop();
        _folders.Dispose();
    }

    static MenuGameData ComeUp() => new Node("MenuGameData").Add<MenuGameData>();

    [Fact]
    public void TheFirstCacheKeepsItsPlaceUntilTheTitleDestroysIt()
    {
        var first = ComeUp();
        first.ScenarioName = "prologue";
        var copy = ComeUp();
        Assert.Same(first, MenuGameData.Instance);
        // The later copy gives way and the first stays, so values set before a scene is loaded
        // again are not lost.
        Assert.False(copy.Alive());

        first.SelectedSPQuestStageIndex = 4;
        first.Node.Destroy();
        // Instance is empty at once, before any further step of the runtime.
        Assert.Null(MenuGameData.Instance);
        Runtime.Step(0.1);

        var next = ComeUp();
        Assert.Same(next, MenuGameData.Instance);
        // The scenario name belonged to the destroyed instance and starts empty, while the stage
        // index outlives it.
        Assert.Equal(("", 4), (next.ScenarioName, next.SelectedSPQuestStageIndex));
    }

    [Fact]
    public void ListsBeginAsThePlayerLeftThem()
    {
        var data = ComeUp();
        Assert.Equal((UnitSort.Type.Rarity, GameSort.OrderType.DESC, UnitFilterType.DefaultALL),
            (data.UnitList.Index, data.UnitList.Order, data.UnitList.Filter));
        data.UnitList.Index = UnitSort.Type.HP;
        // The name given here is also the prefix of the stored keys, as in UnitList:Filter below.
        data.UnitList.SaveUserSetting("UnitList");
        // Written after SaveUserSetting so that this value is the one left in storage. The list
        // must come up with DefaultALL in spite of it, and the same holds for the equipment list.
        PPlayerPrefs.SetInt("UnitList:Filter", 127);
        PPlayerPrefs.SetInt("EquipmentList:Filter", 63);
        data.ArenaInfoRes = new JsonRpc.ArenaRes { arena_id = 7, average = 0.25f, arena_end_at = "2026-01-05 00:00:00" };
        data.Node.Destroy();
        Runtime.Step(0.1);
        TestFolders.Restart();

        data = ComeUp();

        Assert.Equal((UnitSort.Type.HP, UnitFilterType.DefaultALL), (data.UnitList.Index, data.UnitList.Filter));
        Assert.Equal(EquipmentFilterType.DefaultALL, data.EquipmentList.Filter);
        // The arena data was only assigned, with no call to save it, and must still be there after
        // the restart.
        Assert.Equal((7, 0.25f, "2026-01-05 00:00:00"),
            (data.ArenaInfoRes!.arena_id, data.ArenaInfoRes.average, data.ArenaInfoRes.arena_end_at));
    }

    [Fact]
    public void TheChatIsShownWithTheNewestMessageLast()
    {
        var data = ComeUp();

        // The logs are given newest first, and assigning them is enough to have them turned round.
        data.ChatListData = new ChatData { logs = [new() { text = "new" }, new() { text = "old" }] };

        Assert.Equal(["old", "new"], data.ChatListData.logs!.Select(chat => chat.text));
    }
}
