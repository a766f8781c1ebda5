/*
 * Checks the flow of goods in both directions: Sources asks what brings a thing, and Uses asks
 * what takes it. Both work on HeldItems and share IsTakenByGrowth, which says whether boards or
 * evolutions need an item. FoundOnTheWay gathers what stages and expeditions show as finds;
 * IsFound asks it directly, while ItemsBrought adds shops, missions, login bonuses, chapters and
 * sections to it. What growth takes is held to the stricter test: a shop alone is not enough for
 * it.
 */
namespace Tomoshibi.Content.MasterData;

/// <summary>Everything that players can hold comes from somewhere, and is good for something.</summary>
static partial class TableRules
{
    /// <summary>Items that players can hold: not those that only stand for a shop's offer.</summary>
    static IEnumerable<MstItem.Param> HeldItems => MstItem.instance.list.Where(item =>
        item.type != ItemType.Shop && !(item.type == ItemType.Event && Has<MstItemshopList>(item.id)));

    /// <summary>
    /// Soul pieces have a rule of their own: some goods must sell the piece in an offer whose
    /// intervalValue is 0. For other items one entry in ItemsBrought will do, unless growth takes
    /// them, when IsFound must agree too.
    /// </summary>
    static IEnumerable<string> Sources()
    {
        // Made into a set once, as the rule below looks up one item after another in it.
        var items = ItemsBrought().ToHashSet();
        // The lowest grade of each series is the form a person begins with, and no evolution has
        // to lead there. With the grades 1, 2 and 3 in a series, the forms of grade 2 and 3 each
        // need a row in MstUnitEvolution whose newUnitId they are.
        var people = PlayerUnits.GroupBy(unit => unit.unitSeriesId).Select(forms => forms.MinBy(form => form.grade)!.id).ToHashSet();
        return
        [
            .. Each(HeldItems.Where(item => item.subType != ItemSubType.SoulPiece), "something brings it", item => items.Contains(item.id)),
            .. Each(HeldItems.Where(item => item.subType == ItemSubType.SoulPiece), "a shop sells it without limit: the last awakenings take more than summons ever bring",
                piece => MstItemshopItem.instance.list.Exists(
                    goods => goods.mstId == piece.id && MstItemshopList.instance.Search(goods.mstItemshopListId) is { intervalValue: 0 })),
            .. Each(HeldItems.Where(item => IsTakenByGrowth(item.id)), "a stage or an expedition brings what boards and evolutions take",
                item => IsFound(item.id)),
            .. Each(PlayerUnits.Where(unit => !people.Contains(unit.id)), "an evolution leads to it",
                unit => MstUnitEvolution.instance.list.Exists(row => row.newUnitId == unit.id)),
            // Players have the first companion from the beginning.
            .. Each(MstSupportchar.instance.list.Skip(1), "a chapter brings the companion",
                person => MstWorld.instance.list.Exists(world => world.chapterRewardType1 == RewardType.Supportchar && world.chapterRewardId1 == person.id)),
            .. Each(MstUserIcon.instance.list.Where(icon => icon.id > LastSharedIcon), "it is somebody's, whose bond brings it",
                icon => PlayerUnits.Any(unit => unit.name == icon.name)),
            .. Each(PlayerUnits, "the person's name is that of an icon in MstUserIcon", unit => MstUserIcon.instance.list.Exists(icon => icon.name == unit.name)),
        ];
    }

    /// <summary>
    /// An item passes by its kind, as a material, as payment for an offer or as the key to a world.
    /// A card of the type EvolveOnly needs another of the same rarity with an evolveAvatarsId above
    /// 0.
    /// </summary>
    static IEnumerable<string> Uses() =>
    [
        .. Each(HeldItems, "it is good for something", item => IsUsedByKind(item) || IsTakenByGrowth(item.id)
            || MstItemshopList.instance.list.Exists(offer => offer.paymentType == PaidWithItem && offer.paymentMstId == item.id)
            || MstWorld.instance.list.Exists(world => world.releaseItem == item.id)),
        .. Each(MstEquipment.instance.list.Where(card => card.equipmentType == EquipmentType.EvolveOnly), "a card of its rarity evolves",
            thread => MstEquipment.instance.list.Exists(card => card.rarity == thread.rarity && card.evolveAvatarsId > 0)),
    ];

    /// <summary>
    /// Kinds whose use does not show in the tables searched by Uses. A kind added here is excused
    /// from having a row that takes it.
    /// </summary>
    static bool IsUsedByKind(MstItem.Param item) => item.subType is ItemSubType.Vel or ItemSubType.Gold or ItemSubType.Action or ItemSubType.Battle
        or ItemSubType.GachaTicket or ItemSubType.Quartz or ItemSubType.SoulPiece;

    /// <summary>
    /// Looks at all three item columns of a cell, and at the materials of an evolution. Both
    /// Sources and Uses depend on it, so a new way of growing that takes items belongs here.
    /// </summary>
    static bool IsTakenByGrowth(int item) =>
        MstSphereBoard.instance.list.Exists(cell => cell.requireItemId1 == item || cell.requireItemId2 == item || cell.requireItemId3 == item)
        || MstUnitEvolution.instance.list.Exists(row => row.Materials.Any(material => material.Item == item));

    /// <summary>
    /// Type and id are compared together, so a stage that shows unit 12 does not count as bringing
    /// item 12.
    /// </summary>
    static bool IsFound(int item) => FoundOnTheWay().Contains((RewardType.Item, item));

    /// <summary>
    /// Takes all four slots of a row as they stand, empty ones and rewards of other types included.
    /// Callers have to look at the type before they trust the id.
    /// </summary>
    static IEnumerable<(RewardType Type, int Id)> FoundOnTheWay() =>
    [
        .. MstStage.instance.list.SelectMany(stage => new[]
        {
            (stage.exhibitType1, stage.exhibitId1), (stage.exhibitType2, stage.exhibitId2),
            (stage.exhibitType3, stage.exhibitId3), (stage.exhibitType4, stage.exhibitId4),
        }),
        .. MstExpedition.instance.list.SelectMany(road => new[]
        {
            (road.exhibitType1, road.exhibitId1), (road.exhibitType2, road.exhibitId2),
            (road.exhibitType3, road.exhibitId3), (road.exhibitType4, road.exhibitId4),
        }),
    ];

    /// <summary>
    /// Mission rows have no column for the type, so their mstRewardId is taken as an item. The
    /// filter at the end drops other types: (Item, 12) gives 12, (Unit, 12) gives nothing. An id
    /// comes once for each row that brings it. A new source must be added here, or an item that
    /// only it brings breaks the rule in Sources.
    /// </summary>
    static IEnumerable<int> ItemsBrought() =>
        from thing in FoundOnTheWay()
            .Concat(MstItemshopItem.instance.list.Select(goods => ((RewardType)goods.type, goods.mstId)))
            .Concat(MstMission.instance.list.Select(mission => (RewardType.Item, mission.mstRewardId)))
            .Concat(MstLoginBonus.instance.list.Select(day => (day.typeId, day.targetId)))
            .Concat(MstWorld.instance.list.Select(world => (world.chapterRewardType1, world.chapterRewardId1)))
            .Concat(MstSection.instance.list.Select(section => (section.lapRewardType1, section.lapRewardId1)))
        where thing.Item1 == RewardType.Item
        select thing.Item2;
}
