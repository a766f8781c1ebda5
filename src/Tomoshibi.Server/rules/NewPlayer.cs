/*
 * Builds the starting state of a player from the master tables, which have to be loaded first.
 * Make creates the user, gives units, cards, items and a companion, and only then forms the
 * parties, which refer to the ids of those units and that companion. After that it settles the
 * state, turns the game day, sets up the missions and adds a welcome present.
 */
namespace Tomoshibi.Server;

/// <summary>What a new leader of the company sets out with.</summary>
static class NewPlayer
{
    /// <summary>Units with higher master ids are never owned.</summary>
    public const int LastPlayerUnit = 2999999;
    const int Companions = 5;
    const int Cards = 3;
    const int GuestPlace = 5; // of a quest party, from 1
    const int ArenaPlaces = 4;
    const int ActionPointSeconds = 180;
    const int BattlePointSeconds = 1800;
    const int MaxBattlePoint = 5;
    const int LastSharedIcon = 9;

    public static PlayerState Make(long id, string name, DateTime now)
    {
        var player = new PlayerState { user = MakeUser(id, name, now) };
        GiveUnits(player, now);
        GiveItems(player);
        Goods.Give(player, RewardType.Supportchar, MstSupportchar.instance.list[0].id, 1, now);

        // Both ends are included, so each number from Quest_1 to Expedition gets a party, even one
        // with no units in it.
        for (var seq = (int)PartyType.Quest_1; seq <= (int)PartyType.Expedition; seq++) player.team_data.Add(MakeParty(player, seq));
        player.Settle();
        GameDay.Turn(player, now);
        Missions.Update(player, now);
        // Kept, as the clock of a new machine may be years behind, and right on the next day.
        Presents.Add(player, RewardType.Item, Goods.GoldItem, 10_000, "就任のお祝い", now, isKept: true);
        return player;
    }

    /// <summary>
    /// Points start full, with their clocks set to now. The login time is now as well, so
    /// LoginBonuses.IsOverlooked answers false until the game day changes.
    /// </summary>
    static User MakeUser(long id, string name, DateTime now) => new()
    {
        id = id,
        name = name,
        level = 1,
        vel = MstConstant.Int(MstConstantType.DISTRIBUTION_DEFAULT_FREE_VEL),
        zec = MstConstant.Int(MstConstantType.DISTRIBUTION_DEFAULT_ZEC),
        friend_point = 200,
        action_point = FirstLevel.maxActivePoint,
        max_action_point = FirstLevel.maxActivePoint,
        battle_point = MaxBattlePoint,
        max_battle_point = MaxBattlePoint,
        last_action_point_at = now.ToStamp(),
        upd_action_point_at = now.ToStamp(),
        last_battle_point_at = now.ToStamp(),
        upd_battle_point_at = now.ToStamp(),
        action_point_recover_interval = ActionPointSeconds,
        battle_point_recover_interval = BattlePointSeconds,
        action_point_recovery_vel = 50,
        battle_point_recovery_vel = 50,
        comment = "よろしくお願いします。",
        logged_in_at = now.ToStamp(),
        fusion_equipment_taxs = TaxesByRarity(MstConstantType.FUSION_EQUIPMENT_TAX),
        evolve_equipment_coeficent_tax = "1.0",
        evolve_equipment_taxs = TaxesByRarity(MstConstantType.EVOLVE_EQUIPMENT_TAX),
        sphere_boards_usegoldcoin_gradebyrates = RatesByGrade(),
        sphere_boards_useelec_gradebyrates = RatesByGrade(),
        sphere_boards_usecrystal_gradebyrates = RatesByGrade(),
        usericon_list = [.. MstUserIcon.instance.list.Select(icon => icon.id).Where(icon => icon <= LastSharedIcon)],
        selected_usericon = 1,
        last_quest_start_at = Stamps.Unset,
        save_hash = "",
        switching_time = GameDay.FirstHour,
    };

    /// <summary>
    /// The level table must have a row for level 1, as its points are read without a check.
    /// </summary>
    static MstUserLevelExp.Param FirstLevel => MstUserLevelExp.instance.Search(1)!;

    // One of each character, the humblest forms first: the great ones are for the summons.
    static void GiveUnits(PlayerState player, DateTime now)
    {
        // DistinctBy keeps the first row it meets of each series, so the sorting has to come
        // before it: that row is then the one with the lowest rarity, and among equals the lowest
        // id.
        var rows = MstUnit.instance.list.Where(row => row.id <= LastPlayerUnit)
            .OrderBy(row => row.rarity).ThenBy(row => row.id).DistinctBy(row => row.unitSeriesId);
        foreach (var row in rows.Take(Companions)) Goods.GiveUnit(player, row.id, now);
        foreach (var row in MstEquipment.instance.list.OrderBy(row => row.rarity).ThenBy(row => row.id).Take(Cards))
            Goods.GiveMemoria(player, row.id, now);

        // At least one unit must have been given by now, or the index throws.
        player.units[0].is_favorite = true;
    }

    static void GiveItems(PlayerState player)
    {
        foreach (var row in MstItem.instance.list)
        {
            // The rarity condition holds for seeds and coins alike. Those of other rarities fall
            // through to 0, and an amount of 0 isn't given at all.
            var amount = row.subType switch
            {
                ItemSubType.Action or ItemSubType.Battle => 3,
                ItemSubType.GachaTicket => 1,
                // Enough to try how a unit is enhanced. Larger quartz is found in quests.
                ItemSubType.Quartz => row.rarity switch { 1 => 20, 2 => 5, _ => 0 },
                ItemSubType.Seed or ItemSubType.Coin when row.rarity == 1 => 10,
                _ => 0,
            };
            if (amount > 0) Goods.Give(player, RewardType.Item, row.id, amount, default);
        }
    }

    static UserParty MakeParty(PlayerState player, int seq)
    {
        // The first party can set out at once, and the arena's needs no thought either.
        var all = player.units.Select(static unit => unit.id);
        // Unit ids in the order of their places. With units 1 to 5, the first quest party becomes
        // 1, 2, 3, 4, 0, 5: the zero keeps place 5 free for the guest and moves the fifth unit to
        // place 6. The arena party gets 1 to 4.
        List<long> units = (PartyType)seq switch
        {
            PartyType.Quest_1 => [.. all.Take(GuestPlace - 1), 0, .. all.Skip(GuestPlace - 1)],
            PartyType.Arena => [.. all.Take(ArenaPlaces)],
            _ => [],
        };
        // Places count from 1. Those past the end of the list get 0, the same value that marks the
        // guest's gap.
        TeamUnitSlot Place(int place) => new() { unit_id = units.ElementAtOrDefault(place - 1) };
        return new UserParty
        {
            seq = seq,
            slot1 = Place(1), slot2 = Place(2), slot3 = Place(3), slot4 = Place(4), slot5 = Place(5), slot6 = Place(6),
            support_index = seq == (int)PartyType.Arena ? 0 : GuestPlace,
            support_char_id = player.support_chars.FirstOrDefault()?.id ?? 0,
        };
    }

    /// <summary>
    /// One constant serves all five rarities, multiplied by the rarity: a constant of 100 would
    /// give 100, 200, 300, 400 and 500.
    /// </summary>
    static FusionEquipmentTax[] TaxesByRarity(MstConstantType first) =>
    [
        .. Enumerable.Range(1, 5).Select(rarity =>
            new FusionEquipmentTax { rarity = rarity, tax = MstConstant.Int(first) * rarity }),
    ];

    /// <summary>
    /// Each grade adds a quarter to the rate: 1, 1.25, 1.5, 1.75, 2 and 2.25 for grades 1 to 6.
    /// </summary>
    static RateByGrade[] RatesByGrade() =>
        [.. Enumerable.Range(1, 6).Select(grade => new RateByGrade { grade = grade, rate = 1 + (grade - 1) * 0.25f })];
}
