/*
 * Decides whether a unit or a whole party may enter a stage, by comparing the limit's tags with
 * each unit's own. The overload for ids looks up the units and passes them to the one for rows,
 * which asks GetIsUnitAbleToEntry about each. A missing limit, or one without tags, refuses
 * nobody.
 */
namespace Tomoshibi;

// Who may enter a stage.
public static partial class StageManager
{
    public static MstStageLimit.Param? GetStageLimit(int mst_stage_id) =>
        MstStage.instance.Search(mst_stage_id) is { } stage ? MstStageLimit.instance.Search(stage.stageLimitsId) : null;

    public static bool GetIsEnabledSupportChara(int mst_id) => MstStage.instance.Search(mst_id) is { supporCharaEnabled: 1 };

    public static bool GetIsUnitAbleToEntry(MstStageLimit.Param? limit, MstUnit.Param unit)
    {
        if (limit is null) return true;

        var wanted = TagsOf(limit.mstUnitTagGroupsId);
        if (wanted.Count == 0) return true;

        var own = TagsOf(unit.unitTagId);
        bool? matches = limit.tagConditionsType switch
        {
            TagConditionsType.AllRequired => wanted.TrueForAll(own.Contains),
            TagConditionsType.OneOrMore => wanted.Exists(own.Contains),
            _ => null,
        };
        // With wanted tags 3 and 5, a unit with only 5 matches under OneOrMore but not under
        // AllRequired. Passing admits those that match, Failing those that don't. An unknown
        // condition leaves null, which equals neither, so the unit is refused.
        return matches == (limit.limitType == LimitType.Passing);
    }

    /// <param name="user_units">The party's places, 0 for empty ones.</param>
    /// <param name="support">The borrowed unit, if there is one.</param>
    public static bool GetIsPartyAbleToEntry(MstStageLimit.Param? limit, long[] user_units, MstUnit.Param? support)
    {
        // Empty places are dropped here, so they don't add to the party's length.
        var units = user_units.Where(static id => id > 0)
            .Select(static id => Player.SearchUnit(id) is { } unit ? MstUnit.instance.Search(unit.mst_id) : null);
        return GetIsPartyAbleToEntry(limit, [.. units, .. support is null ? [] : new[] { support }]);
    }

    /// <param name="party">All who go. Null stands for a unit that the tables don't know, which no limit refuses.</param>
    public static bool GetIsPartyAbleToEntry(MstStageLimit.Param? limit, MstUnit.Param?[] party)
    {
        if (limit is null) return true;

        var refused = party.Count(unit => unit is not null && !GetIsUnitAbleToEntry(limit, unit));
        var isForEveryone = (limit.unitConditionsType, limit.limitType)
            is (UnitConditionsType.Allunit, LimitType.Passing) or (UnitConditionsType.AnyUnit, LimitType.Failing);
        // Either nobody may be refused, or one admitted unit is enough: of three, two may be
        // refused but not all. A null counts as admitted.
        return refused < (isForEveryone ? 1 : party.Length);
    }

    static List<int> TagsOf(int group) =>
        [.. MstUnitTagGroup.instance.list.Where(row => row.groupId == group).Select(static row => row.tagId)];
}
