using System.Globalization;

namespace Tomoshibi.Content.MasterData;

/// <summary>What the player owns, grows and reads.</summary>
static partial class TableRules
{
    const int UnitLevels = 50;
    const int FriendshipLevels = 6; // 0 to 5

    static readonly int[] NeededConstants =
        [1, 2, 3, 4, 6, 7, 17, 18, .. Enumerable.Range(25, 6), .. Enumerable.Range(32, 8), 42, 43, 46, 47, 48];

    /// <summary>Experience factors; all other constants are whole numbers.</summary>
    static readonly int[] DecimalConstants = [33, 34, 35, 36, 37, 38, 39];

    /// <summary>Notices that screens show by their number.</summary>
    static readonly int[] NeededMessages =
    [
        812, 813, .. Enumerable.Range(10001, 5), 10010, 10011, 10020, 10101, 10102, 10201, 10301, 10302, 10401,
        .. Enumerable.Range(10501, 8), 10601, 10701, 10801, 10802, 10901, 11001,
    ];

    static readonly int[] NeededItems =
        [1, 2, 4, 5, 6, 11, 12, 13, 14, 15, 99, 102, 1000, 3011, 3012, 3013, 3021, 3022, 3023, 3031, 3032, 3033, 3041, 3042, 3043];

    static IEnumerable<string> Levels()
    {
        var user = MstUserLevelExp.instance.list;
        var unit = MstUnitLevelExp.instance.list;
        var friendship = MstUnitFriendshipLevelExp.instance.list;
        var cards = MstEquipmentLevelExp.instance.list;
        return
        [
            .. Whole(nameof(MstUnitLevel), "there is a row for each rarity from 1 to 5", MstUnitLevel.instance.list.Select(row => row.id).SequenceEqual([1, 2, 3, 4, 5])),
            .. Whole(nameof(MstEquipmentLevel), "there is a row for each rarity from 1 to 5", HasRun(MstEquipmentLevel.instance, 1, 5)),
            .. Each(MstUnitLevel.instance.list, $"no unit rises above level {UnitLevels}", row => row.maxLevel <= UnitLevels),
            .. Each(user, "the id is the level, without gaps", row => row.id == row.level && row.id <= user.Count),
            .. Whole(nameof(MstUserLevelExp), "totals rise from 0", user is [{ exp: 0 }, ..] && Rises(user.Select(row => row.exp))),
            .. Each(cards, "the id is the level, without gaps", row => row.id == row.level && row.id <= cards.Count),
            .. Whole(nameof(MstEquipmentLevelExp), "totals rise from 0", cards is [{ exp: 0 }, ..] && Rises(cards.Select(row => row.exp))),
            .. Curves(nameof(MstUnitLevelExp), unit.Select(row => (row.id, row.type, row.level, row.exp)), 1, UnitLevels),
            .. Curves(nameof(MstUnitFriendshipLevelExp), friendship.Select(row => (row.id, row.type, row.level, row.exp)), 0, FriendshipLevels),
        ];
    }

    /// <summary>Curves stand one after another; readers index them by level and step back by id.</summary>
    static IEnumerable<string> Curves(string table, IEnumerable<(int id, int type, int level, int exp)> rows, int firstLevel, int levels) =>
        from curve in rows.GroupBy(row => row.type)
        let all = curve.ToArray()
        where !all.Select(row => row.level).SequenceEqual(Enumerable.Range(firstLevel, levels))
            || all[^1].id - all[0].id != levels - 1
            || all[0].exp != 0
            || !Rises(all.Select(row => row.exp))
            || rows.Any(row => row.id < all[0].id && row.type > curve.Key)
        select $"{table}: curve {curve.Key} needs consecutive ids, levels {firstLevel} to {firstLevel + levels - 1} and totals that rise from 0";

    static IEnumerable<string> Items()
    {
        var items = MstItem.instance.list;
        var pieces = items.Where(item => item.subType == ItemSubType.SoulPiece);
        return
        [
            .. Whole(nameof(MstItem), "the game names some items by number: " + string.Join(", ", NeededItems), HasAll(MstItem.instance, NeededItems)),
            .. Each(items, "the price exists", item => item.sellingPriceId == 0 || Has(MstSell.instance, item.sellingPriceId)),
            .. Each(items, "the player can hold some", item => item.maxPossession > 0),
            .. Each(pieces, "a soul piece names a series and has its summons",
                item => MstUnit.instance.list.Exists(unit => unit.unitSeriesId == item.param)
                    && MstSoulpieceSummon.instance.list.Exists(row => row.soulpieceId == item.id)),
            .. Each(PlayerUnits, "the series has its soul piece", unit => pieces.Any(item => item.param == unit.unitSeriesId)),
            .. Each(MstSell.instance.list, "the item given with it exists", price => price.mstItemsId1 == 0 || Has(MstItem.instance, price.mstItemsId1)),
            .. Each(MstItemshopList.instance.list, "the entry has goods, and what pays for it exists",
                entry => MstItemshopItem.instance.list.Exists(goods => goods.mstItemshopListId == entry.id)
                    && entry.paymentType switch
                    {
                        5 => Has(MstItem.instance, entry.paymentMstId),
                        6 => Has(MstProduct.instance, entry.mstProductId),
                        _ => entry.paymentType is >= 1 and <= 4,
                    }),
            .. Each(MstItemshopItem.instance.list, "the entry exists", goods => Has(MstItemshopList.instance, goods.mstItemshopListId)),
        ];
    }

    static IEnumerable<string> Texts() =>
    [
        .. Whole(nameof(MstConstant), "these are read: " + string.Join(", ", NeededConstants), HasAll(MstConstant.instance, NeededConstants)),
        .. Each(MstConstant.instance.list, "the name is the constant's own", row => row.name == ((MstConstantType)row.id).ToString()),
        .. Each(MstConstant.instance.list.Where(row => NeededConstants.Contains(row.id)), "the value is a number",
            row => DecimalConstants.Contains(row.id)
                ? double.TryParse(row.value, CultureInfo.InvariantCulture, out _)
                : int.TryParse(row.value, CultureInfo.InvariantCulture, out _)),
        .. Whole(nameof(MstMessage), "these are shown: " + string.Join(", ", NeededMessages), HasAll(MstMessage.instance, NeededMessages)),
        .. Whole(nameof(MstUserIcon), "every player has the icons 1 to 9", HasRun(MstUserIcon.instance, 1, 9)),
        .. Whole(nameof(MstLocalnotification), "row 1 speaks when no icon does", Has(MstLocalnotification.instance, 1)),
        .. Each(MstUserIcon.instance.list, "its notifications exist", icon => icon.mstLocalnotifId == 0 || Has(MstLocalnotification.instance, icon.mstLocalnotifId)),
    ];

    /// <summary>Every reward that a table announces must exist.</summary>
    static IEnumerable<string> Rewards() =>
    [
        .. Each(MstItemshopItem.instance.list, "the goods exist", row => Exists((RewardType)row.type, row.mstId)),
        .. Each(MstLoginBonus.instance.list, "the reward exists", row => Exists(row.typeId, row.targetId)),
        .. Each(MstLoginBeginnerBonus.instance.list, "the reward exists", row => Exists(row.typeId, row.targetId)),
        .. Each(MstLoginSpecialBonusReward.instance.list, "the reward exists", row => Exists(row.typeId, row.targetId)),
        .. Each(MstWorld.instance.list, "the reward exists", row => Exists(row.chapterRewardType1, row.chapterRewardId1)),
        .. Each(MstSection.instance.list, "the reward exists", row => Exists(row.lapRewardType1, row.lapRewardId1)),
        .. Each(MstStage.instance.list, "the drops exist",
            row => Exists(row.exhibitType1, row.exhibitId1) && Exists(row.exhibitType2, row.exhibitId2)
                && Exists(row.exhibitType3, row.exhibitId3) && Exists(row.exhibitType4, row.exhibitId4)),
        .. Each(MstExpedition.instance.list, "the rewards exist",
            row => Exists(row.exhibitType1, row.exhibitId1) && Exists(row.exhibitType2, row.exhibitId2)
                && Exists(row.exhibitType3, row.exhibitId3) && Exists(row.exhibitType4, row.exhibitId4)),
        .. Each(MstSphereReward.instance.list, "the rewards exist",
            row => Exists(row.rankupRewardType, row.rankupRewardId) && Exists(row.rankRewardTypeA, row.rankRewardIdA)),
    ];

    static bool Exists(RewardType type, int id) => type switch
    {
        RewardType.Item or RewardType.Seed => Has(MstItem.instance, id),
        RewardType.Unit => Has(MstUnit.instance, id),
        RewardType.Weapon => Has(MstWeapon.instance, id),
        RewardType.Avatar => Has(MstAvatar.instance, id),
        RewardType.Memoria => Has(MstEquipment.instance, id),
        RewardType.Supportchar => Has(MstSupportchar.instance, id),
        RewardType.PlayerIcon => Has(MstUserIcon.instance, id),
        RewardType.ItemSet => Has(MstItemshopList.instance, id),
        _ => true, // nothing, or gold, which has no table
    };
}
