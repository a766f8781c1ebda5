namespace Tomoshibi;

/// <summary>
/// The rules of items: what they are, how many the player holds, what they sell for, and which units the soul pieces
/// summon.
/// </summary>
public static class ItemManager
{
    /// <summary>Items that the code itself knows.</summary>
    public enum MstItemID { FreeStone = 1, Gold = 2, ChargeStone = 15, Cash = 99, SummonsTicket = 102 }

    /// <summary>Icons are numbered like their items.</summary>
    public static int GetIconID(int mst_item_id) => RowOf(mst_item_id)?.id ?? 0;

    public static string? GetIconResourceName(int mst_item_id) =>
        GetIconID(mst_item_id) is not 0 and var icon ? ResourceNames.ItemIcon(icon) : null;

    public static string? GetName(int mst_item_id) => RowOf(mst_item_id)?.name;

    public static string? GetName(RewardType type, int mst_target_id) => type switch
    {
        RewardType.Item => GetName(mst_target_id),
        RewardType.Memoria => MemoriaManager.GetName(mst_target_id),
        _ => "",
    };

    public static string GetDescription(int mst_item_id) => RowOf(mst_item_id)?.text ?? "";

    public static int GetRarity(int mst_item_id) => RowOf(mst_item_id)?.rarity ?? 1;

    public static int GetHavingAmount(int mst_item_id) => Player.GetItemData(mst_item_id)?.amount ?? 0;

    /// <summary>The player could not hold that many more.</summary>
    public static bool IsOverMaxPossession(int mst_item_id, int addAmount) =>
        RowOf(mst_item_id)?.maxPossession < addAmount + GetHavingAmount(mst_item_id);

    /// <summary>Something to show for an item that the player does not hold.</summary>
    public static UserItem MakeDummyItem(int mst_id) =>
        new() { mst_item_id = mst_id, max = RowOf(mst_id)?.maxPossession ?? 0 };

    public static int GetGachaTicketAmount() => GetUserItemToMasterID((int)MstItemID.SummonsTicket).amount;

    public static RewardType ToRewardItemType(UserPresentType type) => type switch
    {
        UserPresentType.Item => RewardType.Item,
        UserPresentType.Unit => RewardType.Unit,
        UserPresentType.Memoria => RewardType.Memoria,
        _ => RewardType.None,
    };

    public static UserItem? GetUserItem(long id) => Array.Find(Player.Items ?? [], item => item.id == id);

    public static MstItem.Param? GetMstItem(long user_item_id) =>
        user_item_id > 0 && GetUserItem(user_item_id) is { } item ? RowOf(item.mst_item_id) : null;

    /// <summary>What the player holds of an item, or an empty stack. A shop's item stands for the one behind it.</summary>
    public static UserItem GetUserItemToMasterID(int mst_id)
    {
        var held = RowOf(mst_id) is { type: ItemType.Shop } shop ? shop.param2 : mst_id;
        return Player.GetItemData(held) ?? new() { mst_item_id = mst_id };
    }

    /// <summary>What one piece of an item sells for.</summary>
    public static PriceElement GetSalePrice(UserItem item) =>
        SalePriceOf(RowOf(item.mst_item_id)?.sellingPriceId ?? 0, level: 0);

    /// <summary>What a memoria card sells for; its level adds to that.</summary>
    public static PriceElement GetSalePrice(Memorial item) =>
        SalePriceOf(MstEquipment.instance.Search(item.mst_id)?.sellingPriceId ?? 0, item.level);

    public static PriceElement GetSalePrice(RewardData item) => item.reward_type == RewardType.Memoria
        ? GetSalePrice(new Memorial { id = item.id, mst_id = item.mst_id })
        : GetSalePrice(new UserItem { id = item.id, mst_item_id = item.mst_id, amount = item.amount });

    public static PriceElement GetSalePrice(RewardData[] items)
    {
        var sum = new PriceElement();
        foreach (var price in items.Select(GetSalePrice))
        {
            sum.gold += price.gold;
            price.Items.ForEach(sum.AddItem);
        }
        return sum;
    }

    public static List<MstItem.Param> GetSoulPieceMstList() => MstItem.instance.list.FindAll(IsSoulPiece);

    /// <summary>The stones that are sold for money.</summary>
    public static List<MstItem.Param> GetVelMstList() =>
        MstItem.instance.list.FindAll(row => row is { type: ItemType.Other, subType: ItemSubType.Vel });

    public static List<UserItem> GetMySoulPieces() =>
        [.. (Player.Items ?? []).Where(item => RowOf(item.mst_item_id) is { } row && IsSoulPiece(row))];

    public static UserItem? GetSoulPieceByUnit(Unit unit)
    {
        var series = UnitManager.GetSeriesID(unit.mst_id);
        return GetMySoulPieces().Find(item => RowOf(item.mst_item_id)!.param == series);
    }

    public static MstItem.Param? GetSoulPieceMstByUnit(Unit unit)
    {
        var series = UnitManager.GetSeriesID(unit.mst_id);
        return GetSoulPieceMstList().Find(row => row.param == series);
    }

    /// <summary>The owned unit that a soul piece belongs to; of several the least evolved one.</summary>
    public static Unit? GetUnitBySoulPiece(UserItem item) => RowOf(item.mst_item_id) is not { } piece ? null
        : (Player.units ?? []).Where(unit => SeriesOf(unit) == piece.param).MinBy(unit => unit.mst_id);

    public static int GetSoulPieceIconFrameRarity(Unit unit) =>
        GetSoulPieceIconFrameRarity(GetSoulPieceMstByUnit(unit));

    public static int GetSoulPieceIconFrameRarity(UserItem item) =>
        GetSoulPieceIconFrameRarity(RowOf(item.mst_item_id));

    public static int GetSoulPieceIconFrameRarity(MstItem.Param? mst_item) =>
        mst_item is null ? 0 : Math.Max(1, mst_item.rarity - 1);

    /// <summary>The soul pieces that the player holds of units not owned yet.</summary>
    public static List<SoulPieceElement> GetNonactiveSoulPiece() => SoulPiecesOfNewUnits(_ => true);

    /// <summary>Those of them that are enough to summon the unit.</summary>
    public static List<SoulPieceElement> GetEnableUnitSummonSoulpiece() => SoulPiecesOfNewUnits(item =>
        item.amount >= MstSoulpieceSummon.instance.list.Find(row => row.soulpieceId == item.mst_item_id)?.soulpieceAmount);

    static List<SoulPieceElement> SoulPiecesOfNewUnits(Predicate<UserItem> counts)
    {
        var owned = (Player.units ?? []).Select(SeriesOf).ToHashSet();
        return
        [
            .. from item in Player.Items ?? []
               let row = RowOf(item.mst_item_id)
               where row is { subType: ItemSubType.SoulPiece } && !owned.Contains(row.param) && counts(item)
               select new SoulPieceElement(item, row)
        ];
    }

    static bool IsSoulPiece(MstItem.Param row) => row is { type: ItemType.Other, subType: ItemSubType.SoulPiece };

    static PriceElement SalePriceOf(int sellingPriceId, int level)
    {
        var price = new PriceElement();
        if (MstSell.instance.Search(sellingPriceId) is not { } row) return price;

        price.gold = row.gold + row.additionalPerLevel * level;
        if (row.mstItemsId1 > 0) price.AddItem(new(row.mstItemsId1, row.id1Amount));
        return price;
    }

    static int? SeriesOf(Unit unit) => MstUnit.instance.Search(unit.mst_id)?.unitSeriesId;

    static MstItem.Param? RowOf(int mst_item_id) => MstItem.instance.Search(mst_item_id);
}

/// <summary>The coins that a sale of memoria cards can bring.</summary>
public enum MstItemID { BronzeCoin = 4, SilverCoin, GoldCoin }
