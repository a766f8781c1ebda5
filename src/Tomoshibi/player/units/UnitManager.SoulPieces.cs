namespace Tomoshibi;

// Soul pieces: the items that summon a unit of their series, once there are enough.
public static partial class UnitManager
{
    /// <summary>The item that belongs to the unit's series.</summary>
    public static MstItem.Param? GetSoulpieceFromUnitId(int mstUnitId) => MstUnit.instance.Search(mstUnitId) is { } unit
        ? MstItem.instance.list.Find(item => item.subType == ItemSubType.SoulPiece && item.param == unit.unitSeriesId)
        : null;

    /// <summary>The name of the unit that a soul piece summons.</summary>
    public static string GetNameFromSoulpiece(int mstItemId) =>
        MstItem.instance.Search(mstItemId) is { subType: ItemSubType.SoulPiece } item
            ? MstUnit.instance.list.Find(unit => unit.unitSeriesId == item.param)?.name ?? ""
            : "";

    /// <summary>How many pieces a summons takes; -1 when nothing is known of them.</summary>
    public static int GetUnitRequiredSoulpiece(int mstItemId)
    {
        if (MstItem.instance.Search(mstItemId) is null)
        {
            Log.Info("マスターから欠片アイテムが見つかりませんでした");
            return -1;
        }
        if (SummonsOf(mstItemId) is not { } summons)
        {
            Log.Info("マスターから欠片が見つかりませんでした");
            return -1;
        }
        return summons.soulpieceAmount;
    }

    /// <summary>The pieces that the player holds of the unit; null once any unit of the series is owned.</summary>
    public static SoulPieceElement? GetUnitSoulpieceElement(int mstUnitId)
    {
        var series = GetSeriesID(mstUnitId);
        return ItemManager.GetNonactiveSoulPiece().Find(piece => piece.series_id == series);
    }

    public static int GetSoulpieceAmountForSummonUnit(SoulPieceElement piece) =>
        SummonsOf(piece.mst_item_id)?.soulpieceAmount ?? 0;

    /// <summary>The player can summon the unit now.</summary>
    public static bool GetEnoughSoulpieceSummon(int mstUnitId) =>
        GetUnitSoulpieceElement(mstUnitId) is { } piece && piece.amount >= GetSoulpieceAmountForSummonUnit(piece);

    static MstSoulpieceSummon.Param? SummonsOf(int mstItemId) =>
        MstSoulpieceSummon.instance.list.Find(row => row.soulpieceId == mstItemId);
}
