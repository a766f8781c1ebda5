/*
 * Checks the tables behind the player's growth, items, shops, texts and rewards. Levels hands the
 * two tables that hold several curves to Curves and tests the single ones itself. Items, Shops and
 * Texts follow references between tables and compare them with the lists of numbers at the top,
 * which stand for what code reads by number. Rewards sends the reward columns of many tables
 * through Exists, where a type decides which table its id belongs to. The methods only read the
 * tables, so their order does not matter.
 */
using System.Globalization;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.MasterData;

/// <summary>What the player owns, grows and reads.</summary>
static partial class TableRules
{
    /// <summary>
    /// The second argument of Range is a count and not an end: these are 25 to 30 and 32 to 39,
    /// without 31. Texts demands a row for each number, and a value that can be read as a number.
    /// Factors must stand in s_decimalConstants as well, or a value such as 0.5 is refused.
    /// </summary>
    static readonly int[] s_neededConstants =
        [1, 2, 3, 4, 6, 7, 17, 18, .. Enumerable.Range(25, 6), .. Enumerable.Range(32, 8), 42, 43, 46, 47, 48];

    /// <summary>Factors; all other constants are whole numbers.</summary>
    static readonly int[] s_decimalConstants = [33, 34, 35, 36, 37, 38, 39];

    /// <summary>Notices that screens show by their number, and from 20001 on what the server's refusals say.</summary>
    static readonly int[] s_neededMessages =
    [
        812, 813, 2305, .. Enumerable.Range(10001, 5), 10010, 10011, 10020, 10101, 10102, 10201, 10301, 10302, 10401,
        .. Enumerable.Range(10501, 8), 10601, 10701, 10801, 10802, 10901, 11001,
        .. Enumerable.Range(20001, 9),
    ];

    /// <summary>Money, recovery, tickets and seeds that rules and screens name by number.</summary>
    static readonly int[] s_neededItems =
    [
        1, 2, 4, 5, 6, 11, 12, 13, 14, 15, 99, 102, 1000,
        3011, 3012, 3013, 3021, 3022, 3023, 3031, 3032, 3033, 3041, 3042, 3043,
    ];

    /// <summary>Pages that menus keep closed until the server says that their lock is open.</summary>
    static readonly ViewType[] s_lockedPages =
        [ViewType.MemoriaMain, ViewType.QuestQuietTalkMain, ViewType.QuestExercisesMain, ViewType.QuestEvent, ViewType.ArenaMain, ViewType.ExpeditionMain];

    /// <summary>
    /// Texts demands the icons 1 to 9 for everybody. From 10 on, Sources demands a unit of the same
    /// name. Moving this border changes both rules.
    /// </summary>
    const int LastSharedIcon = 9;
    /// <summary>
    /// The paymentType whose paymentMstId is the id of an item. Shops checks that the item exists,
    /// and Uses counts the payment as a use of it.
    /// </summary>
    const int PaidWithItem = 5;

    /// <summary>
    /// The limit of 50 for units in MstUnitLevel and the last level asked of their curves belong
    /// together: a maxLevel above the curve would have no row of experience. Raise both or neither.
    /// </summary>
    static IEnumerable<string> Levels()
    {
        // Comparing the id with the number of rows finds gaps: with the ids 1, 2 and 4 there are
        // three rows, and 4 is more than 3. The pattern [{ exp: 0 }, ..] further down also fails
        // on an empty table.
        var user = MstUserLevelExp.instance.list;
        // Cards have one curve for all, so the id can be the level itself. It must reach
        // MemoriaManager.MaxLevel, which is why a change there asks for new rows here.
        var cards = MstEquipmentLevelExp.instance.list;
        return
        [
            .. Whole<MstUnitLevel>("there is a row for each rarity, 1 to 5", HasRun<MstUnitLevel>(1, 5)),
            .. Each(MstUnitLevel.instance.list, "no unit rises above level 50", row => row is { id: <= 5, maxLevel: <= 50 }),
            .. Whole<MstEquipmentLevel>("there is a row for each rarity, 1 to 5", HasRun<MstEquipmentLevel>(1, 5)),
            .. Each(user, "the id is the level, without gaps", row => row.id == row.level && row.id <= user.Count),
            .. Each(cards, "the id is the level, without gaps", row => row.id == row.level && row.id <= cards.Count),
            .. Whole<MstEquipmentLevelExp>("there is a row for each level of a card: at a levelCap without one, an enhancement would take all experience away",
                HasRun<MstEquipmentLevelExp>(1, MemoriaManager.MaxLevel)),
            .. Whole<MstUserLevelExp>("totals rise from 0", user is [{ exp: 0 }, ..] && Rises(user.Select(row => row.exp))),
            .. Whole<MstEquipmentLevelExp>("totals rise from 0",
                cards is [{ exp: 0 }, ..] && Rises(cards.Select(row => row.exp))),
            .. Curves<MstUnitLevelExp>(
                MstUnitLevelExp.instance.list.Select(row => (row.id, row.type, row.level, row.exp)), 1, 50),
            .. Curves<MstUnitFriendshipLevelExp>(
                MstUnitFriendshipLevelExp.instance.list.Select(row => (row.id, row.type, row.level, row.exp)), 0, 5),
        ];
    }

    /// <summary>Curves stand one after another; readers index them by level and step back by id.</summary>
    static IEnumerable<string> Curves<TTable>(
        IEnumerable<(int Id, int Type, int Level, int Exp)> rows, int firstLevel, int lastLevel)
    {
        // GroupBy puts rows of the same type together even where others stand between them, so
        // these tests alone would not notice a curve that is torn apart. The test after the loop
        // does. A curve can give up to three lines, one for each rule that it breaks.
        foreach (var curve in rows.GroupBy(row => row.Type))
        {
            // The first row in table order is the anchor: ids are measured from it, and its total
            // must be 0.
            var first = curve.First();
            // Compares order and number as well as values, so a level that is missing, doubled or
            // out of place is found. From 0 to 5 there must be 5 - 0 + 1 = 6 rows.
            if (!curve.Select(row => row.Level).SequenceEqual(Enumerable.Range(firstLevel, lastLevel - firstLevel + 1)))
                yield return $"{typeof(TTable).Name}: curve {curve.Key} needs the levels {firstLevel} to {lastLevel}";
            // Id and level must move in step. If a curve begins with id 51 at level 1, level 3
            // must have id 53, as both are 2 further on; id 54 would break the rule.
            if (curve.Any(row => row.Id - first.Id != row.Level - firstLevel))
                yield return $"{typeof(TTable).Name}: curve {curve.Key} needs consecutive ids";
            // Experience is kept as a total and not as the step from one level to the next, so the
            // first level costs nothing and the rest build on it.
            if (first.Exp != 0 || !Rises(curve.Select(row => row.Exp)))
                yield return $"{typeof(TTable).Name}: curve {curve.Key} needs totals that rise from 0";
        }

        // Curves must also stand in the order of their types. For the types 1, 2, 1 the pair (2,
        // 1) falls, which shows that curve 1 goes on behind curve 2.
        if (Neighbours(rows).Any(pair => pair.First.Type > pair.Second.Type))
            yield return $"{typeof(TTable).Name}: the types rise";
    }

    /// <summary>
    /// The rules for soul pieces close a ring: a piece names a series, a row of MstSoulpieceSummon
    /// names the piece, the unit it calls is of that series, and the series of a player's unit has
    /// a piece. A new person therefore needs the item and the summon row together.
    /// </summary>
    static IEnumerable<string> Items()
    {
        var items = MstItem.instance.list;
        // For these items param is a unitSeriesId. They need no motif in ItemPictures, unlike the
        // other items.
        var pieces = items.Where(item => item.subType == ItemSubType.SoulPiece);
        return
        [
            .. Whole<MstItem>($"these exist: {string.Join(", ", s_neededItems)}", Has<MstItem>(s_neededItems)),
            .. Each(items, "the price exists", item => HasOrNone<MstSell>(item.sellingPriceId)),
            .. Each(items, "it has a painting in ItemPictures.Motif", static item => item.subType == ItemSubType.SoulPiece || ItemPictures.Motif(item) is not null),
            .. Each(items, "the player can hold some", item => item.maxPossession > 0),
            .. Each(MstSell.instance.list, "the item given with it exists", price => HasOrNone<MstItem>(price.mstItemsId1)),
            .. Each(pieces, "a soul piece names somebody: the series in param, the person in its name",
                item => PlayerUnits.Any(unit => unit.unitSeriesId == item.param && item.name.Contains(unit.name))),
            .. Each(pieces, "a soul piece is the soulpieceId of its row in MstSoulpieceSummon",
                item => MstSoulpieceSummon.instance.list.Exists(row => row.soulpieceId == item.id)),
            .. Each(MstSoulpieceSummon.instance.list, "it calls the person of its soul piece",
                row => MstItem.instance.Search(row.soulpieceId)?.param == SeriesOf(row.summonUnitId)),
            .. Each(PlayerUnits, "the series has its soul piece", unit => pieces.Any(item => item.param == unit.unitSeriesId)),
        ];
    }

    /// <summary>
    /// Offers and goods are checked from both sides: an offer needs goods, and goods need their
    /// offer. Of the payment types, 5 needs an item and 6 a product, 1 to 4 name no row that is
    /// checked, and any other number, such as 0 or 7, is refused. If the product of type 6 is
    /// missing, its price is null and equals no amount, so that offer breaks two rules.
    /// </summary>
    static IEnumerable<string> Shops()
    {
        // Goods point to their offer by mstItemshopListId. For offers of events the offer's own id
        // is also that of an item, whose param2 is the world of the event. HeldItems leans on the
        // same pairing to leave such items out.
        var goods = MstItemshopItem.instance.list;
        return
        [
            .. Each(MstItemshopList.instance.list, "the offer has goods",
                offer => goods.Exists(item => item.mstItemshopListId == offer.id)),
            .. Each(MstItemshopList.instance.list, "a tab of the shops has it", offer => offer.category is not (ShopCategory.None or ShopCategory.Etc)),
            .. Each(MstItemshopList.instance.list, "what stands on the shelf exists", offer => Has<MstItem>(offer.mstItemId)),
            .. Each(MstItemshopList.instance.list, "what pays for it exists", offer => offer.paymentType switch
            {
                PaidWithItem => Has<MstItem>(offer.paymentMstId),
                6 => Has<MstProduct>(offer.mstProductId),
                _ => offer.paymentType is >= 1 and <= 4,
            }),
            .. Each(MstItemshopList.instance.list.Where(offer => offer.paymentType == 6), "it shows the price that the store asks",
                offer => offer.paymentAmount == MstProduct.instance.Search(offer.mstProductId)?.price),
            .. Each(MstItemshopList.instance.list.Where(offer => offer.category == ShopCategory.Event),
                "the item of the same number names the event whose shop has it in param2",
                offer => MstWorld.instance.Search(MstItem.instance.Search(offer.id)?.param2 ?? 0)?.worldType == WorldType.SPEvent),
            .. Each(goods, "the offer exists", item => Has<MstItemshopList>(item.mstItemshopListId)),
        ];
    }

    /// <summary>
    /// The invariant culture makes the values read alike on machines with other number formats.
    /// Constants outside s_neededConstants may hold any text, but their name is still checked.
    /// </summary>
    static IEnumerable<string> Texts()
    {
        // The name must be that of the MstConstantType member with the row's id. An id without a
        // member turns into its digits, so a row 999 unknown to the enum would have to be called
        // "999". A value of 0.5 passes for constant 33, which is a factor, and fails for 32, which
        // must be whole.
        var constants = MstConstant.instance.list;
        return
        [
            .. Whole<MstConstant>($"these are read: {string.Join(", ", s_neededConstants)}", Has<MstConstant>(s_neededConstants)),
            .. Each(constants, "the name is the constant's own", row => row.name == $"{(MstConstantType)row.id}"),
            .. Each(constants.Where(row => s_neededConstants.Contains(row.id)), "the value is a number",
                row => s_decimalConstants.Contains(row.id)
                    ? double.TryParse(row.value, CultureInfo.InvariantCulture, out _)
                    : int.TryParse(row.value, CultureInfo.InvariantCulture, out _)),
            .. Whole<MstMessage>($"these are shown: {string.Join(", ", s_neededMessages)}", Has<MstMessage>(s_neededMessages)),
            .. Whole<MstUnlock>($"these pages have a lock, without which they never open: {string.Join(", ", s_lockedPages)}",
                s_lockedPages.All(page => MstUnlock.instance.list.Exists(row => row.viewType == page))),
            .. Whole<MstUserIcon>("every player has the icons 1 to 9", HasRun<MstUserIcon>(1, LastSharedIcon)),
            .. Whole<MstLocalnotification>("row 1 speaks when no icon does", Has<MstLocalnotification>(1)),
            .. Each(MstUserIcon.instance.list, "its notifications exist",
                icon => HasOrNone<MstLocalnotification>(icon.mstLocalnotifId)),
        ];
    }

    /// <summary>Every reward that a table announces must exist, and be no more than a player can hold: the rest would wait for ever.</summary>
    static IEnumerable<string> Rewards() =>
    [
        .. Each(MstItemshopItem.instance.list, "the goods exist", row => Exists((RewardType)row.type, row.mstId, row.amount)),
        .. Each(MstMission.instance.list, "the reward exists", row => Exists(RewardType.Item, row.mstRewardId, row.param5)),
        .. Each(MstLoginBonus.instance.list, "the reward exists", row => Exists(row.typeId, row.targetId, row.amount)),
        .. Each(MstLoginBonus.instance.list, "somebody of the company hands it over", row => PlayerUnits.Any(unit => unit.unitSeriesId == row.charaId)),
        .. Each(MstLoginBeginnerBonus.instance.list, "the reward exists", row => Exists(row.typeId, row.targetId, row.amount)),
        .. Each(MstLoginSpecialBonusReward.instance.list, "the reward exists", row => Exists(row.typeId, row.targetId, row.amount)),
        .. Each(MstWorld.instance.list, "the reward exists", row => Exists(row.chapterRewardType1, row.chapterRewardId1, row.chapterRewardnum1)),
        .. Each(MstSection.instance.list, "the reward exists", row => Exists(row.lapRewardType1, row.lapRewardId1, row.lapRewardnum1)),
        .. Each(MstStage.instance.list, "the drops exist",
            row => Exists(row.exhibitType1, row.exhibitId1) && Exists(row.exhibitType2, row.exhibitId2)
                && Exists(row.exhibitType3, row.exhibitId3) && Exists(row.exhibitType4, row.exhibitId4)),
        .. Each(MstExpedition.instance.list, "the rewards exist",
            row => Exists(row.exhibitType1, row.exhibitId1, row.exhibitRewardnum1) && Exists(row.exhibitType2, row.exhibitId2, row.exhibitRewardnum2)
                && Exists(row.exhibitType3, row.exhibitId3, row.exhibitRewardnum3) && Exists(row.exhibitType4, row.exhibitId4, row.exhibitRewardnum4)),
        .. Each(MstSphereReward.instance.list, "the rewards exist", row => new[]
        {
            (row.normalRewardType, row.normalRewardId, row.normalRewardAmount), (row.awakeRewardType, row.awakeRewardId, row.awakeRewardAmount),
            (row.rankupRewardType, row.rankupRewardId, row.rankupRewardAmount),
            (row.rankRewardTypeA, row.rankRewardIdA, row.rankRewardAmountA), (row.rankRewardTypeB, row.rankRewardIdB, row.rankRewardAmountB),
            (row.rankRewardTypeC, row.rankRewardIdC, row.rankRewardAmountC), (row.rankRewardTypeD, row.rankRewardIdD, row.rankRewardAmountD),
        }.All(static reward => Exists(reward.Item1, reward.Item2, reward.Item3))),
    ];

    /// <summary>
    /// Seeds are looked up among the items. Only items and seeds are held against the amount: with
    /// a maxPossession of 99, a reward of 100 fails, and an item that is missing fails because null
    /// is not at least anything. For the other types named here the row is enough. Stage drops pass
    /// no amount and are tested with 1. A type without a line of its own passes unchecked, so a new
    /// one with a table needs one.
    /// </summary>
    static bool Exists(RewardType type, int id, int amount = 1) => type switch
    {
        RewardType.Item or RewardType.Seed => MstItem.instance.Search(id)?.maxPossession >= amount,
        RewardType.Unit => Has<MstUnit>(id),
        RewardType.Weapon => Has<MstWeapon>(id),
        RewardType.Avatar => Has<MstAvatar>(id),
        RewardType.Memoria => Has<MstEquipment>(id),
        RewardType.Supportchar => Has<MstSupportchar>(id),
        RewardType.PlayerIcon => Has<MstUserIcon>(id),
        RewardType.ItemSet => Has<MstItemshopList>(id),
        _ => true, // nothing, or gold, which has no table
    };
}
