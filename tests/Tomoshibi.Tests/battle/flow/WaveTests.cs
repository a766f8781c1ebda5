/*
 * Checks the rules of waves at two levels. The test of skill wishes works on a TestField and asks
 * the wave directly, without letting time pass. The others build a GameInfo with SetUp, change it,
 * and give it to a TrialBattle, which they advance until something happens or Advance returns
 * false. Changes to tables or info have to be made before the TrialBattle is built, while changes
 * to the running field go through Battlefield.instance.
 */
using Tomoshibi.Content.MasterData;
using Tomoshibi.Content.Trials;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>The rules of a wave: whose turn it is, who comes in, and what ends it.</summary>
public sealed class WaveTests : IDisposable
{
    readonly TestFolders _folders = new();

    public WaveTests() => MasterDecoder.SetupMaster(ShippedTables.Read());

    public void Dispose() => _folders.Dispose();

    [Fact]
    public void WishesKeepTheirOrderAndTheFourthPushesTheFirstOut()
    {
        using var field = new TestField();
        var (one, two) = (field.Player(), field.Player());
        var wave = (NormalGameWave)field.Battlefield.GetGameWave()!;

        // SkillRsvrIndex gives the place in the queue, or -1 for a skill that isn't in it. Three
        // wishes fit, so the fourth drops skill 0 of the first unit and the rest move up to 0, 1
        // and 2.
        foreach (var (unit, skill) in new[] { (one, 0), (two, 1), (one, 1), (two, 0) }) wave.SkillRsvrSet(unit, skill);
        Assert.Equal((-1, 0, 1, 2), (wave.SkillRsvrIndex(one, 0), wave.SkillRsvrIndex(two, 1), wave.SkillRsvrIndex(one, 1), wave.SkillRsvrIndex(two, 0)));

        // Asking for a reserved skill again takes it back. The wish behind it moves from place 2
        // to 1.
        wave.SkillRsvrSet(one, 1);
        Assert.Equal((-1, 1), (wave.SkillRsvrIndex(one, 1), wave.SkillRsvrIndex(two, 0)));

        // Who falls asks for nothing more.
        two.hp = 0;
        // Until now both wishes left in the queue belong to the fallen unit. They go, so the new
        // one stands at place 0 instead of 2.
        wave.SkillRsvrSet(one, 0);
        Assert.Equal((0, -1), (wave.SkillRsvrIndex(one, 0), wave.SkillRsvrIndex(two, 0)));
    }

    /// <summary>With an empty place in the party the units after it still get what is theirs.</summary>
    [Fact]
    public void TheFormationHelpsWhoStandsInThePlace()
    {
        // Place 2 grants 9501 and place 3 grants 9502, so the skill found on a unit tells which
        // place it was counted for.
        var formation = MstFormation.instance.Search(101)!;
        (formation.buff21, formation.buff21Num, formation.buff31, formation.buff31Num) = (9501, 1, 9502, 1);
        var info = SetUp(level: 10);
        // Now the unit of place 3 is second in the array. If the formation went by array index
        // instead of posIdx, it would get 9501.
        info.frontUnits = [.. info.frontUnits!.Where(static unit => unit!.posIdx != 2)];

        using var battle = new TrialBattle(info, seed: 1);

        var third = Battlefield.instance!.GetPlayers().Find(static unit => unit.entryUnit.posIdx == 3)!;
        Assert.Contains(third.passiveSkills, static skill => skill.skill?.id == 9502);
        Assert.DoesNotContain(battle.Units.SelectMany(static unit => unit.passiveSkills), static skill => skill.skill?.id == 9501);
    }

    /// <summary>The battle waits for the substitute as long as it has to, and is not lost meanwhile.</summary>
    [Theory]
    [InlineData(false, 0, 20)]
    [InlineData(true, 90, 120)]
    public void TheSubstituteComesInWhenTheFrontHasFallen(bool hasJustChanged, int earliest, int latest)
    {
        var info = SetUp(level: 50);
        info.frontUnits = info.frontUnits![..2];
        // Place 0 marks a unit that waits beside the field, so only one fighter is left at the
        // front.
        var substitute = info.frontUnits[1]!;
        (substitute.posIdx, substitute.posX, substitute.posZ) = (0, 0, 0);
        using var battle = new TrialBattle(info, seed: 1);
        var field = Battlefield.instance!;
        while (field.GetGameStatus() != Battlefield.GAMESTATUS.INWAVE) Assert.True(battle.Advance());
        // The cooldown holds the substitute back, which is why this case expects 90 to 120 seconds
        // and the other at most 20.
        if (hasJustChanged) field.SetSupporterSwapCooldown();

        var begin = battle.Seconds;
        // The only fighter falls. Advance must stay true until the substitute has taken its place
        // in the list, which shows that the battle isn't lost in between.
        field.GetPlayers()[0].hp = 0;
        while (field.GetPlayers()[0].entryUnit != substitute) Assert.True(battle.Advance());

        Assert.InRange(battle.Seconds - begin, earliest, latest);
        // Fought to the end, to show that the substitute really fights on and can win.
        while (battle.Advance()) { }
        Assert.Equal(Battlefield.GAMESTATUS.VICTORY, battle.Status);
    }

    [Theory]
    [InlineData(WinningCondition.TimeLimit, 2, 0, Battlefield.GAMESTATUS.DRAW)]
    [InlineData(WinningCondition.LeaderSurvivalHP, 100, 0, Battlefield.GAMESTATUS.DRAW)]
    [InlineData(WinningCondition.Default, 2, 100, Battlefield.GAMESTATUS.VICTORY)]
    public void MapsCanEndTheirBattlesInAWayOfTheirOwn(WinningCondition condition, float first, float second, Battlefield.GAMESTATUS outcome)
    {
        // At level 50 the party wins under the Default condition, even with both parameters set. A
        // draw in the other cases therefore comes from the map's condition.
        var info = SetUp(level: 50);
        (info.map!.winningCondition, info.map.wcParam1, info.map.wcParam2) = (condition, first, second);

        using var battle = new TrialBattle(info, seed: 1);
        while (battle.Advance()) { }

        Assert.Equal(outcome, battle.Status);
    }

    [Fact]
    public void WhoRetiresHasLost()
    {
        using var battle = new TrialBattle(SetUp(level: 50), seed: 1);
        while (Battlefield.instance!.GetGameStatus() != Battlefield.GAMESTATUS.INWAVE) battle.Advance();

        Battlefield.instance.Retire();
        // The defeat is read only after the battle has run out, so it need not be there the moment
        // Retire returns.
        while (battle.Advance()) { }

        Assert.Equal(Battlefield.GAMESTATUS.DEFEAT, battle.Status);
    }

    /// <summary>Otherwise the next wave would be set up after the defeat, and saved to be resumed.</summary>
    [Fact]
    public void WhoRetiresBetweenTwoWavesMeetsNoOther()
    {
        using var battle = new TrialBattle(SetUp(level: 50), seed: 1);
        var field = Battlefield.instance!;
        while (field.GetGameWave()!.WaveStatus() != GameWaveBase.WAVESTATUS.VICTORY) Assert.True(battle.Advance());
        // This is the gap that matters: the wave is already won, but the battle still counts as in
        // wave 0.
        Assert.Equal((Battlefield.GAMESTATUS.INWAVE, 0), (battle.Status, field.waveIndex));

        field.Retire();
        // Ten seconds of game time (300 steps of 1/30) pass whether the battle is over or not,
        // enough for a wrongly started wave to raise waveIndex.
        for (var i = 0; i < 300; i++) Runtime.Step(1 / 30.0);

        Assert.Equal((Battlefield.GAMESTATUS.DEFEAT, 0), (battle.Status, field.waveIndex));
    }

    static GameInfo SetUp(int level) => TrialCompany.SetUp(MstStage.instance.Search(10110)!, level);
}
