namespace Tomoshibi;

// What awaits the player on a stage.
public static partial class StageManager
{
    public static MstMap.Param? GetMap(int mst_stage_id) =>
        MstStage.instance.Search(mst_stage_id) is { } stage ? MstMap.instance.Search(stage.mapId) : null;

    public static MapType GetMapType(int mst_stage_id) => GetMap(mst_stage_id)?.mapType ?? MapType.Normal;

    /// <summary>Everybody who fights there. Stages that only tell a story have no enemies.</summary>
    public static List<MstUnit.Param> GetStageEnemies(int mst_stage_id) =>
        GetMap(mst_stage_id) is { mapType: MapType.Normal } map
            ? [.. EnemiesOf(map).Select(static enemy => MstUnit.instance.Search(enemy.unitId)).OfType<MstUnit.Param>()]
            : [];

    /// <summary>The enemies that the player is told of before the fight.</summary>
    public static List<MstMapEnemy.Param> GetMapEnemies(int mst_stage_id) =>
        GetMap(mst_stage_id) is { } map ? [.. EnemiesOf(map).Where(static enemy => enemy.displayEnemiesFlag == 1)] : [];

    public static List<UnitElementType> GetStageMonsterElements(int mst_stage_id)
    {
        var enemies = GetStageEnemies(mst_stage_id);
        foreach (var enemy in enemies) Log.Info("登場エネミー" + enemy.name);
        return [.. enemies.Select(static enemy => enemy.battleType).Distinct()];
    }

    /// <summary>Name and level; the stage adds its own to the latter.</summary>
    public static string GetStageEnemyGuide(MstMapEnemy.Param enemy, MstStage.Param? stage = null, int difficult_index = 0)
    {
        var offset = Math.Clamp(difficult_index, 0, 3) switch
        {
            0 => stage?.levelOffset,
            1 => stage?.hardLevelOffset,
            2 => stage?.veryHardLevelOffset,
            _ => stage?.ultraHardLevelOffset,
        };
        return $"{UnitManager.GetName(enemy.unitId)} Lv.{(offset ?? 0) + enemy.level}";
    }

    /// <summary>What strikes the enemy harder than other things; empty for nothing.</summary>
    public static string GetStageEnemyDetail(MstMapEnemy.Param enemy)
    {
        if (MstUnit.instance.Search(enemy.unitId) is not { } unit) return "";

        var weaknesses = new[] { unit.tag4, unit.tag5 }.Where(static tag => tag != UnitTag.None).Select(UnitManager.UnitTagToString);
        var text = string.Join('/', weaknesses);
        return text.Length == 0 ? "" : "弱点: " + text;
    }

    // The table is ordered by map.
    static IEnumerable<MstMapEnemy.Param> EnemiesOf(MstMap.Param map) =>
        MstMapEnemy.instance.list.TakeWhile(enemy => enemy.mapId <= map.id).Where(enemy => enemy.mapId == map.id);
}
