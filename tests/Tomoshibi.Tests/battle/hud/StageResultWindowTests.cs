/*
 * Drives the stage result window with a made-up quest result and checks in what order its pages
 * and dialogs come and which voices are asked for. The constructor sets up the runtime, the master
 * tables, an offline player and the result; a test then calls Open and steps frames through Until
 * and Run. The window reports its closing by handler name to Owner, whose counter tells the test
 * that the end was reached. Log.Write and the runtime are shared by the whole process, so Dispose
 * puts the one back and stops the other.
 */
using Tomoshibi.Content.MasterData;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class StageResultWindowTests : IDisposable
{
    /// <summary>
    /// Taken by the field initialiser, before a test can put its own listener into Log.Write.
    /// </summary>
    readonly Action<LogLevel, string> _log = Log.Write;
    readonly Owner _owner;
    readonly StageResultData _result = new();
    readonly GameInfo _info;

    public StageResultWindowTests()
    {
        // The fixed seed makes random choices repeat from run to run.
        Runtime.Start(new() { Random = new(1) });
        GameParts.Register();
        MasterDecoder.SetupMaster(ShippedTables.Read());
        Player.Debug_OfflineSetupForBattleTest();
        _owner = new Node("Owner").Add<Owner>();
        var unit = Player.units![0];
        // The first front unit is the player's own at level 1, which the result below lifts to 3.
        // The second, with id 999, has no entry among the result's units.
        _info = new()
        {
            stageId = 10203,
            frontUnits = [new() { id = unit.id, unit_mst_id = unit.mst_id, unit_level = 1 }, new() { id = 999, unit_mst_id = unit.mst_id }],
        };
        _result.Set(new JsonRpc.QuestFinishRes
        {
            exp = 130,
            units = [new() { id = unit.id, mst_id = unit.mst_id, level = 3, exp = 400, favorite_level = 1, favorite_exp = 120 }],
            rewards = [new() { reward_type = RewardType.Gold, mst_id = 2, amount = 30 }, new() { reward_type = RewardType.Unit, mst_id = 2, amount = 1 }],
        });
        // Level 2 stands against the level 1 that Open hands over; the tests wait for the dialog
        // that this rise brings up.
        _result.user_data = new() { exp = 130, level = 2 };
    }

    public void Dispose()
    {
        Log.Write = _log;
        Runtime.Stop();
    }

    /// <summary>Nobody needs to press anything but the buttons of the windows that rose and of the last page.</summary>
    [Fact]
    public void ThePagesFollowEachOther()
    {
        Open();
        Until(() => Node.FindComponent<UserLevelUpDialog>() is not null);
        Node.FindComponent<UserLevelUpDialog>()!.OnButton_Close();
        Until(() => Node.FindComponent<BondsLevelUpDialog>() is not null);
        // The button of the people's page lies behind the window.
        StageResultWindow.Instance!.OnButton_OpenLevelUpDialogs();
        Node.FindComponent<BondsLevelUpDialog>()!.OnButton_Close();
        Until(() => Node.FindComponent<StageResultRewardFrame>() is { Node.Active: true });
        Assert.Equal("30", Node.FindComponent<StageResultRewardFrame>()!._PlayerGetCoin.Value);
        StageResultWindow.Instance!.OnButton_Next();
        StageResultWindow.Instance!.OnButton_Next();
        Until(() => _owner.Closed > 0);
        // One more second of frames, so that a second closing would show in the count.
        Run(30);
        Assert.Equal(1, _owner.Closed);
    }

    [Fact]
    public void ThoseWhoHaveGrownSaySo()
    {
        var companion = Player.SupportChars![0];
        _info.supportUnit = new() { mst_id = companion.mst_id, skill_level = 1, unit = new() { id = companion.id } };
        (companion.level, companion.exp) = (2, SupportCharManager.GetLevelAndNextExp(MstSupportchar.instance.Search(companion.mst_id)!.expTypeId, 0, 99).NextExp);
        var said = new List<string>();
        Log.Write = (_, text) =>
        {
            // The file name is the second word: "再生ファイル名: v_support01_10" splits into the label
            // and "v_support01_10".
            if (text.StartsWith("再生ファイル名: v_")) said.Add(text.Split(' ')[1]);
        };

        Open();
        Until(() => Node.FindComponent<UserLevelUpDialog>() is not null);

        // The new level at once, then the bond and the companion as their bars fill.
        var voice = MstUnitVoiceList.instance.Search(MstUnit.instance.Search(Player.units![0].mst_id)!.unitSeriesId)!;
        // Sorted, so the order in which the voices were asked for does not matter, but a missing
        // or repeated one fails.
        Assert.Equal([$"{voice.kindIdName}{voice.unitIdName}10_01", $"{voice.kindIdName}{voice.unitIdName}11_01", "v_support01_10"], said.Order());
    }

    void Open() => StageResultWindow.Open(_result, _info, _owner.Node, nameof(Owner.OnClosed), new() { level = 1 });

    static void Until(Func<bool> condition)
    {
        // The condition is looked at before a frame is run, so one that already holds costs no
        // time. After 900 frames, 30 seconds at the step of Run, the test fails instead of
        // hanging.
        for (var i = 0; !condition(); i++)
        {
            Assert.True(i < 900, "It never comes.");
            Run(1);
        }
    }

    static void Run(int frames)
    {
        for (var i = 0; i < frames; i++) Runtime.Step(1 / 30.0);
    }

    sealed class Owner : Component
    {
        public int Closed;

        [Handler]
        public void OnClosed() => Closed++;
    }
}
