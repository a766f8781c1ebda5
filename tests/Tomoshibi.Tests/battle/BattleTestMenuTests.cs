/*
 * Drives the battle test menu as a player would, by setting its switches and values, and checks
 * what BattleStart refuses or hands to StageLoader.gameInfo. The constructor starts the runtime,
 * loads the scene and steps frames until the menu exists; Dispose stops the runtime again. Errors
 * are caught through Log.Write, since the menu reports its faults there.
 */
using Tomoshibi.Content.MasterData;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class BattleTestMenuTests : IDisposable
{
    readonly List<string> _errors = [];
    readonly BattleTestMenu _menu;

    public BattleTestMenuTests()
    {
        Runtime.Start();
        GameParts.Register();
        Log.Write = (level, text) =>
        {
            if (level >= LogLevel.Error) _errors.Add(text);
        };
        MasterDecoder.SetupMaster(ShippedTables.Read());
        Scenes.Load(BattleTestScene.SceneName);
        // The menu does not exist as soon as the scene is asked for; frames have to pass before
        // Instance is set.
        Frames.Until(static () => BattleTestMenu.Instance is not null);
        Runtime.Step(1 / 30.0);
        _menu = BattleTestMenu.Instance!;
        // Errors logged while loading are dropped, so that the tests see only those of their own
        // battle.
        _errors.Clear();
    }

    public void Dispose() => Runtime.Stop();

    /// <summary>Waves are given as the numbers of those that have an active row; a row of nobody has a minus.</summary>
    [Theory]
    [InlineData(false, new int[0], "チームが設定されていません")]
    [InlineData(true, new[] { 2 }, "WAVE1が未設定の状態でWAVE2が設定されています。")]
    [InlineData(true, new[] { 1, 3 }, "WAVE1またはWAVE2が未設定の状態でWAVE3が設定されています。")]
    [InlineData(true, new[] { -1 }, "エネミーが設定されていません")]
    public void ABattleThatMakesNoSenseIsRefused(bool isManual, int[] waves, string fault)
    {
        _menu._StageAndEnemy._Manual.IsOn = isManual;
        foreach (var wave in waves)
        {
            // The sign only marks a row of nobody: -1 switches on the first row of wave 1 and sets
            // its id to 0.
            var row = RowsOf(Math.Abs(wave))[0];
            row._Active.IsOn = true;
            if (wave < 0) row._MstId.Value = 0;
        }

        Assert.False(_menu.BattleStart());
        // No team is set in any of the four cases, yet the manual ones report only their waves:
        // one fault is told at a time, and those of the enemies come before the missing team.
        Assert.Equal([fault], _errors);
    }

    [Fact]
    public void APartyFightsWhomItIsToldTo()
    {
        var (party, stage) = (_menu._Party._PartyUnits, _menu._StageAndEnemy);
        foreach (var unit in new[] { party[1], party[3], party[4] }) unit._Active.IsOn = true;
        party[3]._Lv.Value = 30;
        (stage._Manual.IsOn, stage._StageMstId.Value) = (true, 0);
        stage._EnemyUnitsWave1[2]._Active.IsOn = true;

        Assert.True(_menu.BattleStart());

        var info = StageLoader.gameInfo!;
        Assert.Equal((BattleTestStageSet.PlainStage, -1), (info.mapId, info.leaderIdx));
        // Places count from 1, so rows 1 and 3 become 2 and 4. The level of 30 was set on one row
        // only, which shows that levels stay with their units.
        Assert.Equal([(2, 1), (4, 30)], info.frontUnits!.Select(static unit => (unit!.posIdx, unit.unit_level)));
        // The fifth row does not join the front units but becomes the friend, at place 5.
        Assert.Equal((5, 0), (info.friendUnit!.posIdx, info.friendUnit.posX));
        // The enemy was switched on in row 2 of the wave, which gives it posZ 3.
        Assert.Equal([3], info.map!.waves![0]!.enemyUnits!.Select(static unit => unit!.posZ));
    }

    [Fact]
    public void AfterAnotherLoginTheListsNameThoseWhoFight()
    {
        // The player's units are replaced and the scene loaded again, so lists filled from the
        // earlier units would now name the wrong ones.
        Player.DebugClear();
        Player.Debug_OfflineSetup();
        Scenes.Load(BattleTestScene.SceneName);
        for (var frame = 0; frame < 3; frame++) Runtime.Step(1 / 30.0);

        var first = _menu._Party._PartyUnits[0];
        first._Active.IsOn = true;
        Assert.True(_menu.BattleStart());
        // Value is an index into Options, whose texts begin with the unit's id and a bracket; the
        // chosen text must name the unit that really fights.
        Assert.StartsWith($"{StageLoader.gameInfo!.frontUnits![0]!.unit_mst_id}(", first._MstId.Options[first._MstId.Value].Text);
    }

    [Fact]
    public void EachBattleBeginsWithTheMenuAndItsCheckMarkOff()
    {
        _menu._Party._PartyUnits[0]._Active.IsOn = true;
        // As the last battle left it.
        _menu._DispActive.IsOn = true;
        // The fade is waited out first, so that the click does not fall into it.
        Frames.Until(static () => !ScreenFade.Instance!.IsWorking);
        _menu.OnClickBattleStart();
        Assert.Equal((false, false), (_menu._MenuRoot.Active, _menu._DispActive.IsOn));
    }

    /// <summary>
    /// Any number but 1 and 2 gives the rows of wave 3.
    /// </summary>
    BattleTestUnitSet[] RowsOf(int wave) => wave switch
    {
        1 => _menu._StageAndEnemy._EnemyUnitsWave1,
        2 => _menu._StageAndEnemy._EnemyUnitsWave2,
        _ => _menu._StageAndEnemy._EnemyUnitsWave3,
    };
}
