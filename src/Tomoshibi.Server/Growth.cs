namespace Tomoshibi.Server;

/// <summary>Levels that follow from experience, by the rules that the client shows them with.</summary>
static class Growth
{
    public static void Level(Unit unit)
    {
        var row = MstUnit.instance.Search(unit.mst_id)!;
        unit.level = Math.Max(UnitManager.GetLevelAndNextExp(row.expTypeId, unit.exp, row.levelCap).Level, 1);
    }

    public static void Level(Memorial card)
    {
        var cap = MemoriaManager.GetLevelCap(card);
        while (card.level < cap && MstEquipmentLevelExp.instance.Search(card.level + 1)?.exp <= card.exp) card.level++;
    }

    /// <summary>A new level also fills the action points.</summary>
    public static void Level(User user, DateTime now)
    {
        var level = UserManager.GetLevelAndNextExp(user.exp).Level;
        if (level <= user.level) return;

        user.level = level;
        user.max_action_point = MstUserLevelExp.instance.Search(level)!.maxActivePoint;
        Points.GiveAction(user, user.max_action_point, now);
    }
}
