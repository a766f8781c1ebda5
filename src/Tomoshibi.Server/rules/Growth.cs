namespace Tomoshibi.Server;

/// <summary>Levels that follow from experience, by the rules that the client shows them with.</summary>
static class Growth
{
    /// <summary>Gives experience, as far as the unit's rarity lets it grow.</summary>
    public static void Train(Unit unit, int exp)
    {
        var row = MstUnit.instance.Search(unit.mst_id)!;
        unit.level = UnitManager.GetAttainedLevel(unit, exp);
        unit.exp = Math.Min(unit.exp + exp, UnitManager._GetTargetExpTable(row.expTypeId, UnitManager.GetMaxLevel(row.rarity))!.exp);
    }

    /// <summary>Gives experience to a companion, up to its own limit. One whom an update has taken out of the tables stays as it is.</summary>
    public static void Train(SupportChar companion, int exp)
    {
        if (MstSupportchar.instance.Search(companion.mst_id) is not { } row) return;

        companion.level = SupportCharManager.GetAttainedLevel(companion, exp);
        companion.exp = Math.Min(companion.exp + exp, SupportCharManager._GetTargetExpTable(row.expTypeId, row.levelCap)!.exp);
    }

    public static void GrowFonder(Unit unit, int exp)
    {
        var type = MstUnit.instance.Search(unit.mst_id)!.friendshipTypeId;
        unit.favorite_exp += exp;
        unit.favorite_level = UnitManager.GetFriendshipLevelAndNextExp(type, unit.favorite_exp, UnitManager.GetFriendshipMaxLevel()).Level;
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
