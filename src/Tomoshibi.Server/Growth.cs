namespace Tomoshibi.Server;

/// <summary>Levels that follow from experience.</summary>
static class Growth
{
    public static void Level(Unit unit)
    {
        var row = MstUnit.instance.Search(unit.mst_id)!;
        var levels = MstUnitLevelExp.instance.list.Where(level => level.type == row.expTypeId && level.level <= row.levelCap).ToArray();
        if (levels.Length == 0) return;

        unit.exp = Math.Min(unit.exp, levels[^1].exp);
        unit.level = levels.Last(level => level.exp <= unit.exp).level;
    }

    /// <summary>A new level also fills the action points.</summary>
    public static void Level(User user, DateTime now)
    {
        var level = MstUserLevelExp.instance.list.Last(level => level.exp <= user.exp);
        if (level.level <= user.level) return;

        user.level = level.level;
        user.max_action_point = level.maxActivePoint;
        Points.GiveAction(user, level.maxActivePoint, now);
    }
}
