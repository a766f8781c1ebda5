/*
 * Fills in the party, the map and the waves of enemies that BattleUnits later builds. Apart from
 * the battle test launcher's, which is given finished entries, each public method first turns the
 * unit arrays into entries through BuildParty. BuildMap then finds the map's row and calls the
 * given function to make the waves from it. mapId must be set beforehand, as must stageId where
 * the enemies' levels depend on the stage.
 */
namespace Tomoshibi;

// Completes a set-up: who fights whom, and where.
public sealed partial class GameInfo
{
    /// <summary>
    /// Where opponents made from players' units stand, whatever formationId the party uses.
    /// </summary>
    const int OpponentFormation = 101;

    /// <param name="difficulty">0 normal, 1 hard, 2 very hard, 3 ultra hard.</param>
    public void BuildGameInfo(int difficulty)
    {
        gameType = GAMETYPE.QUEST;
        BuildParty();
        supportUnit = MakeSupportEntryUnit(supportUnitId);
        BuildMap(row => EnemiesOfMap(row, LevelOffset(difficulty)));
    }

    /// <param name="enemy_team">The opponent's party; places after the sixth don't count.</param>
    public void BuildArenaGameInfo(TeamSupportUnitSlot?[] enemy_team)
    {
        gameType = GAMETYPE.ARENA;
        BuildParty();
        // The arena uses the map's row for its model and winning condition, but not its enemies.
        // Empty places are dropped after numbering, so the third opponent keeps posIdx 3 even when
        // the second is missing.
        BuildMap(_ => [new Wave { enemyUnits = [.. enemy_team.Take(6).Select(MakeOpponent).OfType<GameEntryUnit>()] }]);
    }

    /// <summary>For the battle test launcher: fights the given waves, or the map's own enemies when the first has nobody.</summary>
    public void BuildGameInfoDebugBattleTool(GameEntryUnit?[] party, GameEntryUnit? friend, int difficulty, GameEntryUnit?[]?[] waves)
    {
        gameType = GAMETYPE.QUEST;
        frontUnits = [.. party.OfType<GameEntryUnit>()];
        friendUnit = friend;
        // Needs at least one element in waves. Null waves are dropped and later ones move up,
        // while a later wave that is there but has nobody stays as an empty wave.
        BuildMap(row => waves[0]?.Any(static unit => unit is not null) == true
            ? [.. waves.OfType<GameEntryUnit?[]>().Select(static wave => new Wave { enemyUnits = [.. wave.OfType<GameEntryUnit>()] })]
            : EnemiesOfMap(row, LevelOffset(difficulty)));
    }

    /// <summary>For the test menu: in every wave the party fights the same five units of the player.</summary>
    public void BuildGameInfoDebugArena()
    {
        gameType = GAMETYPE.QUEST;
        BuildParty();
        supportUnit = MakeSupportEntryUnit(supportUnitId);
        var formation = MstFormation.instance.Search(OpponentFormation);
        // Each wave makes its own entries instead of sharing them, because BattleUnits.Restore
        // looks units up by uniqueId and fails on a duplicate.
        BuildMap(row =>
            [.. Enumerable.Range(0, row.waveNum).Select(_ => new Wave { enemyUnits = [.. (StageLoader.DebugEnemyIds ?? []).Select(MakeEnemy).OfType<GameEntryUnit>()] })]);

        // Takes just the kind and level from the player's unit; its equipment, memorias and sphere
        // board don't come along.
        GameEntryUnit? MakeEnemy(long id, int place) => Player.SearchUnit(id) is not { } unit ? null : MakeEnemyEntryUnit(
            id, unit.mst_id, unit.level, place + 1,
            BattleStartManager.GetFormationX(formation, place), BattleStartManager.GetFormationZ(formation, place), boss: false);
    }

    /// <summary>For the test menu: the party fights itself, at the places of the map's own enemies. None of it stands there twice.</summary>
    public void BuildGameInfoDebugSameParty()
    {
        gameType = GAMETYPE.QUEST;
        BuildParty();
        // Needs frontUnits from BuildParty. Pairing stops at the shorter side: seven enemies
        // against a party of five give five, three enemies give three. Each wave starts again from
        // the first party unit, and levels are the party's, so the offset has no effect.
        BuildMap(row => [.. EnemiesOfMap(row, levelOffset: 0).Select(wave => new Wave
        {
            enemyUnits = [.. wave.enemyUnits!.OfType<GameEntryUnit>().Zip(frontUnits!.OfType<GameEntryUnit>(), static (enemy, unit) =>
                MakeEnemyEntryUnit(unit.id, unit.unit_mst_id, unit.unit_level, enemy.posIdx, enemy.posX, enemy.posZ, enemy.boss))],
        })]);
    }

    /// <summary>
    /// A slot that is null or has no unit gives null, which the caller drops.
    /// </summary>
    static GameEntryUnit? MakeOpponent(TeamSupportUnitSlot? slot, int index)
    {
        var formation = MstFormation.instance.Search(OpponentFormation);
        return MakeArenaEnemyEntryUnit(
            slot?.unit, slot?.memoria1, slot?.memoria2, index + 1,
            BattleStartManager.GetFormationX(formation, index), BattleStartManager.GetFormationZ(formation, index));
    }

    /// <summary>
    /// Numbering starts from 1 in each wave, in the table's order. An enemy that can't be made
    /// stays as null, and a wave without rows stays empty, so that wave n is found at index n - 1.
    /// With an offset of 10, a row of level 5 gives level 15.
    /// </summary>
    static Wave[] EnemiesOfMap(MstMap.Param map, int levelOffset)
    {
        var rows = MstMapEnemy.instance.list.FindAll(row => row.mapId == map.id);
        return [.. Enumerable.Range(1, map.waveNum).Select(wave => new Wave
        {
            enemyUnits = [.. rows.Where(row => row.wave == wave).Select((row, index) =>
                MakeEnemyEntryUnit(row.id, row.unitId, levelOffset + row.level, index + 1, row.posX, row.posZ, row.boss))],
        })];
    }

    void BuildParty()
    {
        // The leader is decided by the index in the arrays, before units that couldn't be made are
        // dropped. Otherwise a missing unit would shift the lead to another.
        frontUnits = [.. units!.Select((unit, i) =>
            MakePlayerEntryUnit(unit, memoria1s![i], memoria2s![i], posIdx![i], posXs![i], posZs![i], i == leaderIdx)).OfType<GameEntryUnit>()];
        friendUnit = MakeFriendEntryUnit(support_unit, friendPosIdx, friendPosX, friendPosZ);
    }

    /// <summary>
    /// The waves come from a function so that they are made only once the map's row is known.
    /// Without a row, map keeps its former value and no enemies are made.
    /// </summary>
    void BuildMap(Func<MstMap.Param, Wave[]> makeWaves)
    {
        if (MstMap.instance.Search(mapId) is not { } row)
        {
            Log.Error($"Not Found MstMap Id :{mapId}");
            return;
        }

        map = new Map
        {
            winningCondition = row.winningCondition,
            wcParam1 = row.wcParam1,
            wcParam2 = row.wcParam2,
            mapModelId = row.mapModel,
            waves = makeWaves(row),
        };
    }

    /// <summary>What the stage adds to its enemies' levels.</summary>
    int LevelOffset(int difficulty)
    {
        var stage = MstStage.instance.Search(stageId);
        // When the stage is missing or belongs to another map, the first stage that uses this map
        // stands in for it. If there is none either, the offset is 0, as it is for an unknown
        // difficulty.
        if (stage?.mapId != mapId) stage = MstStage.instance.list.Find(row => row.mapId == mapId);
        return difficulty switch
        {
            0 => stage?.levelOffset,
            1 => stage?.hardLevelOffset,
            2 => stage?.veryHardLevelOffset,
            3 => stage?.ultraHardLevelOffset,
            _ => 0,
        } ?? 0;
    }
}
