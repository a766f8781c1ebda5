/*
 * Fights one stage with four of the player's units through UnseenBattle, from Begin to the end of
 * FightOut, and expects a victory without logged errors.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>Battles from the first wave to the last.</summary>
public sealed class BattleTests
{
    [Fact]
    public void ABattleIsFoughtWaveByWave()
    {
        using var battle = new UnseenBattle(1);
        var units = Player.units!;
        battle.Begin(10110, UnseenBattle.Party(units[0].id, units[1].id, units[2].id, units[3].id));

        var time = battle.FightOut();

        Assert.Equal((Battlefield.GAMESTATUS.VICTORY, 1), (battle.Field.GetGameStatus(), battle.Field.waveIndex));
        // The field's timer may not outrun the time that FightOut returns.
        Assert.InRange(battle.Field.GetGameTimer(), 1, time);
        Assert.Empty(battle.Errors);
    }
}
