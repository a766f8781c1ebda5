/*
 * Moves rewards into and costs out of the PlayerState, which each method changes directly. Give is
 * the entrance for rewards: it swaps a character already held for soul pieces, sends what doesn't
 * fit to the gift box, and otherwise hands over to GiveItem, GiveUnit or GiveMemoria. Currencies
 * end up as numbers on player.user, while other items are rows in player.items. The Take methods
 * check the whole price before they subtract, so a refusal leaves the balance as it was.
 */
namespace Tomoshibi.Server;

/// <summary>Gives goods to players and takes them, whatever kind they are.</summary>
static class Goods
{
    /// <summary>The item that stands for gold.</summary>
    public const int GoldItem = (int)ItemManager.MstItemID.Gold;

    /// <summary>Soul pieces for a character whom the player has already.</summary>
    const int PiecesOfDouble = 10;

    /// <summary>
    /// Adds a reward to what the player has; answers what the screen shows of it. What there is no room for waits in the gift box.
    /// </summary>
    public static RewardData Give(PlayerState player, RewardType type, int mstId, int amount, DateTime now)
    {
        // The second call ends the recursion, since its type is Item, and it checks the room for
        // the pieces in turn. A character without a soul piece falls through and is added as
        // another unit.
        if (type == RewardType.Unit && HasCharacter(player, mstId) && UnitManager.GetSoulpieceFromUnitId(mstId) is { } piece)
            return Give(player, RewardType.Item, piece.id, PiecesOfDouble, now);

        // All or nothing: with 95 held of at most 99, a gift of 10 goes to the gift box whole. An
        // item missing from the tables has a null limit, the comparison is false, and so it lands
        // there too.
        if (!Fits(player, type, mstId, amount))
        {
            Presents.Add(player, type, mstId, amount, "持ちきれなかったもの", now);
            return new() { reward_type = type, mst_id = mstId, amount = amount };
        }

        // is_new has to be worked out before the switch adds anything; afterwards the player would
        // hold the thing and it would never count as new.
        var reward = new RewardData
        {
            mst_id = mstId,
            reward_type = type,
            amount = amount,
            is_new = IsNew(player, type, mstId) ? 1 : 0,
        };
        switch (type)
        {
            // The caller's mstId doesn't matter for gold: the reward shown and the amount booked
            // both use GoldItem.
            case RewardType.Gold:
                reward.mst_id = GoldItem;
                GiveItem(player, GoldItem, amount);
                break;
            case RewardType.Item: reward.id = GiveItem(player, mstId, amount); break;
            case RewardType.Unit: reward.id = GiveUnit(player, mstId, now).id; break;
            case RewardType.Memoria:
                // Each card becomes a row of its own, so the reward carries the id of the last one
                // only.
                for (var i = 0; i < amount; i++) reward.id = GiveMemoria(player, mstId, now).id;
                break;
            // A companion whom the player has already brings nothing.
            case RewardType.Supportchar when player.support_chars.Exists(held => held.mst_id == mstId): break;
            case RewardType.Supportchar:
                player.support_chars.Add(
                    new SupportChar { id = player.NextId(), mst_id = mstId, level = 1, created_at = now.ToStamp() });
                break;
            case RewardType.PlayerIcon:
                // Distinct leaves the list as it was when the icon is already there.
                player.user.usericon_list = [.. player.user.usericon_list!.Append(mstId).Distinct()];
                break;
            default: throw new InvalidOperationException($"Nobody can be given a {type}.");
        }
        return reward;
    }

    /// <summary>Gives what the columns of a master row name; those without an id name nothing.</summary>
    public static RewardData[] GiveAll(
        PlayerState player, IEnumerable<(RewardType Type, int Id, int Amount)> things, DateTime now) =>
        [.. things.Where(thing => thing.Id > 0).Select(thing => Give(player, thing.Type, thing.Id, thing.Amount, now))];

    /// <summary>The character is with the player, in whatever form.</summary>
    public static bool HasCharacter(PlayerState player, int mstUnitId)
    {
        // Forms of one character have different ids but share a series, so the series is compared.
        var series = UnitManager.GetSeriesID(mstUnitId);
        return player.units.Exists(held => UnitManager.GetSeriesID(held.mst_id) == series);
    }

    /// <summary>The player has room for it. Of items that an update has taken out of the tables, nobody can have more.</summary>
    public static bool Fits(PlayerState player, RewardType type, int mstId, int amount) => type switch
    {
        RewardType.Memoria => player.memorias.Count + amount <= MostCards(player),
        RewardType.Item when !IsCurrency(mstId) =>
            amount + (player.items.Find(item => item.mst_item_id == mstId)?.amount ?? 0)
                <= MstItem.instance.Search(mstId)?.maxPossession,
        _ => true,
    };

    public static Unit GiveUnit(PlayerState player, int mstId, DateTime now)
    {
        // Looked up first, so that an unknown id throws before an id is drawn or the list changes.
        var row = MstUnit.instance.Search(mstId) ?? throw new InvalidOperationException($"There is no unit {mstId}.");
        var unit = new Unit
        {
            id = player.NextId(),
            mst_id = mstId,
            job_id = row.jobId1,
            level = 1,
            created_at = now.ToStamp(),
            sphere_panels = [],
            cloths = [],
            sub_weapons = [],
            sub_cloths = [],
        };
        player.units.Add(unit);
        return unit;
    }

    public static Memorial GiveMemoria(PlayerState player, int mstId, DateTime now)
    {
        // Doesn't look at the room for cards; Give has done so through Fits before it comes here.
        var memoria = new Memorial { id = player.NextId(), mst_id = mstId, level = 1, created_at = now.ToStamp() };
        player.memorias.Add(memoria);
        return memoria;
    }

    /// <summary>Takes items, or refuses when the player has too few.</summary>
    public static void TakeItem(PlayerState player, int mstId, int amount)
    {
        var held = player.items.Find(item => item.mst_item_id == mstId);
        // Without a row held?.amount is null and the comparison false, so the lines below can rely
        // on held. A negative amount is refused because subtracting it would add items.
        Call.Require(amount >= 0 && held?.amount >= amount, "アイテムが足りません。", RefusalCode.NotEnough);
        // A row that reaches zero stays in the list, and GiveItem fills it again under the same
        // id.
        held.amount -= amount;
    }

    public static void TakeGold(PlayerState player, int amount)
    {
        Call.Require(amount >= 0 && player.user.zec >= amount, "雲嶺ポイントが足りません。", RefusalCode.NotEnough);
        player.user.zec -= amount;
    }

    /// <summary>Takes premium stones, the free ones first.</summary>
    public static void TakeStones(PlayerState player, int amount)
    {
        Call.Require(amount >= 0 && player.user.vel >= amount, "仙桃石が足りません。", RefusalCode.NotEnough);
        // vel counts all stones and valuablevel the paid ones among them. Of 100 with 30 paid,
        // taking 50 leaves 50 and 30; taking 80 leaves 20, and the paid ones drop to 20.
        player.user.vel -= amount;
        player.user.valuablevel = Math.Min(player.user.valuablevel, player.user.vel);
    }

    public static void TakePaidStones(PlayerState player, int amount)
    {
        Call.Require(amount >= 0 && player.user.valuablevel >= amount, "有償仙桃石が足りません。", RefusalCode.NotEnough);
        // Both numbers fall together, so the free stones, vel less valuablevel, remain untouched:
        // 100 with 30 paid become 80 with 10 after taking 20.
        player.user.valuablevel -= amount;
        player.user.vel -= amount;
    }

    /// <summary>
    /// Gold is looked up by mstId here, so the caller must pass GoldItem or the id from Give's
    /// answer. Unknown ids and other types give an empty name.
    /// </summary>
    public static string NameOf(RewardType type, int mstId) => type switch
    {
        RewardType.Gold or RewardType.Item => MstItem.instance.Search(mstId)?.name,
        RewardType.Unit => MstUnit.instance.Search(mstId)?.name,
        RewardType.Memoria => MstEquipment.instance.Search(mstId)?.name,
        RewardType.Supportchar => MstSupportchar.instance.Search(mstId)?.charName,
        RewardType.PlayerIcon => MstUserIcon.instance.Search(mstId)?.name,
        _ => null,
    } ?? "";

    public static int RarityOf(RewardType type, int mstId) => type switch
    {
        RewardType.Item => MstItem.instance.Search(mstId)?.rarity,
        RewardType.Unit => MstUnit.instance.Search(mstId)?.rarity,
        RewardType.Memoria => MstEquipment.instance.Search(mstId)?.rarity,
        _ => null,
    } ?? 1;

    /// <summary>
    /// Compares the exact form, not the series as HasCharacter does, and only with what is held
    /// now.
    /// </summary>
    static bool IsNew(PlayerState player, RewardType type, int mstId) => type switch
    {
        RewardType.Unit => player.units.TrueForAll(held => held.mst_id != mstId),
        RewardType.Memoria => player.memorias.TrueForAll(held => held.mst_id != mstId),
        _ => false,
    };

    static int MostCards(PlayerState player) =>
        MstConstant.Int(MstConstantType.EQUIP_SPACE_DEFAULT_SIZE) + player.user.additional_equipment;

    // Some items stand for a currency of the profile.
    static bool IsCurrency(int mstId) =>
        MstItem.instance.Search(mstId)?.subType is ItemSubType.Vel or ItemSubType.Gold or ItemSubType.Respect;

    /// <summary>
    /// Answers the id of the item's row, or 0 for a currency, which has none.
    /// </summary>
    static long GiveItem(PlayerState player, int mstId, int amount)
    {
        var row = MstItem.instance.Search(mstId) ?? throw new InvalidOperationException($"There is no item {mstId}.");
        var user = player.user;
        switch (row.subType)
        {
            case ItemSubType.Vel:
                user.vel = Sum(user.vel, amount);
                // Paid stones are added to both numbers, which keeps valuablevel within vel.
                if (mstId == (int)ItemManager.MstItemID.ChargeStone) user.valuablevel = Sum(user.valuablevel, amount);
                return 0;
            case ItemSubType.Gold: user.zec = Sum(user.zec, amount); return 0;
            case ItemSubType.Respect: user.friend_point = Sum(user.friend_point, amount); return 0;
        }

        // Currencies have returned above and don't count. What Give puts in the gift box doesn't
        // pass here either, so it isn't counted at that moment.
        if (row.type == ItemType.Event) Deeds.Add(player, MissionType.ItemGet, amount);
        var held = player.items.Find(item => item.mst_item_id == mstId);
        if (held is null)
            player.items.Add(held = new UserItem { id = player.NextId(), mst_item_id = mstId, max = row.maxPossession });
        // Nothing is capped here; the limit holds because Give has asked Fits first.
        held.amount += amount;
        return held.id;
    }

    /// <summary>
    /// Adds as long so that the sum can't wrap to a negative: 2,147,483,000 and 1,000 more stop at
    /// 2,147,483,647, and the rest is lost.
    /// </summary>
    static int Sum(int held, int more) => (int)Math.Min((long)held + more, int.MaxValue);
}
