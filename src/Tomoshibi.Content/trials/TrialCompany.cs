namespace Tomoshibi.Content.Trials;

/// <summary>The five companions that a new player sets out with, and whom others lend them.</summary>
public static class TrialCompany
{
    const int QuestFormation = 101;

    // Others lend somebody who is further than the player's own people, if they have anybody.
    const int GuestsLead = 14;
    const int HighestGuest = 54;

    // Of the formation, from 0.
    static readonly int[] s_places = [0, 1, 2, 3, 5];
    const int SubstitutesPlace = 4;

    /// <summary>Sends them to a stage, all of one level and with what they wear by default.</summary>
    public static GameInfo SetUp(MstStage.Param stage, int level, int difficulty = 0)
    {
        var info = new GameInfo { stageId = stage.id, mapId = stage.mapId, formationId = QuestFormation };
        info.BuildGameInfo(difficulty);
        info.frontUnits = [.. Series.Zip(s_places, (series, place) => Enter(series, level, place))];
        return info;
    }

    /// <summary>Sends them there with a lent unit, who takes the place of the first who falls.</summary>
    public static GameInfo SetUpWithGuest(MstStage.Param stage, int level, int difficulty = 0)
    {
        var info = SetUp(stage, level, difficulty);
        info.friendUnit = Enter(Series.ElementAt(s_places.Length), Math.Min(level + GuestsLead, HighestGuest), SubstitutesPlace);
        info.friendUnit!.isFriendUnit = true;
        return info;
    }

    static IEnumerable<int> Series => MstUnit.instance.list.Select(static unit => unit.unitSeriesId).Distinct();

    /// <summary>In the first form that can have reached the level.</summary>
    static GameEntryUnit? Enter(int series, int level, int place)
    {
        var forms = MstUnit.instance.list.FindAll(unit => unit.unitSeriesId == series);
        var formation = MstFormation.instance.Search(QuestFormation);
        return GameInfo.MakeEntryUnit(forms.Find(form => form.levelCap >= level) ?? forms[^1], new()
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
