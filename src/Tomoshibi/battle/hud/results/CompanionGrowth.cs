namespace Tomoshibi;

/// <summary>The party's companion before and after a battle; null where there was none.</summary>
public readonly record struct CompanionGrowth(SupportChar? Before, SupportChar? After)
{
    public static CompanionGrowth Of(GameInfo info) => info.supportUnit is not { unit: { } unit } companion ? default : new(
        new() { id = unit.id, mst_id = companion.mst_id, level = companion.skill_level, exp = unit.unit_exp },
        SupportCharManager.GetSupportChar(unit.id));
}
