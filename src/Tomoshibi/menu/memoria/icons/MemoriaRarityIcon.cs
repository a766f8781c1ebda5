namespace Tomoshibi;

/// <summary>The stars of a memoria card, without its picture.</summary>
public sealed class MemoriaRarityIcon : RarityBadge
{
    public void SetItemData(int mst_id) =>
        Load(MstEquipment.instance.Search(mst_id) is null ? null : ResourceNames.MemoriaIcon(0), MemoriaManager.GetRarityGradeIndex(mst_id));
}
