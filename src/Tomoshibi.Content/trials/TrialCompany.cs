namespace Tomoshibi.Content.Trials;

/// <summary>The five companions that a new player sets out with.</summary>
public static class TrialCompany
{
    const int QuestFormation = 101;

    // Of the formation, from 0. The fifth is the substitute's.
    static readonly int[] s_places = [0, 1, 2, 3, 5];

    /// <summary>Sends them to a stage, all of one level and with what they wear by default.</summary>
    public static GameInfo SetUp(MstStage.Param stage, int level, int difficulty = 0)
    {
        var info = new GameInfo { stageId = stage.id, mapId = stage.mapId, formationId = QuestFormation };
        info.BuildGameInfo(difficulty);
        var units = MstUnit.instance.list.DistinctBy(static unit => unit.unitSeriesId);
        info.frontUnits = [.. units.Zip(s_places, (unit, place) => Enter(unit, level, place))];
        return info;
    }

    static GameEntryUnit? Enter(MstUnit.Param unit, int level, int place)
    {
        var formation = MstFormation.instance.Search(QuestFormation);
        return GameInfo.MakeEntryUnit(unit, new()
        {
            isPlayerSide = true,
            unit_level = level,
            weapon_level = 1,
            posIdx = place + 1,
            posX = BattleStartManager.GetFormationX(formation, place),
            posZ = BattleStartManager.GetFormationZ(formation, place),
            leader = place == 0,
        });
    }
}
