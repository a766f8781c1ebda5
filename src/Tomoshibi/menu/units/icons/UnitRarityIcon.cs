namespace Tomoshibi;

/// <summary>The stars of a unit, without its picture.</summary>
public sealed class UnitRarityIcon : RarityBadge
{
    public void SetItemData(int mst_id) =>
        Load(MstUnit.instance.Search(mst_id) is null ? null : ResourceNames.UnitIcon(0), UnitManager.GetRarityGradeIndex(mst_id));
}
