/*
 * Changes what a player holds and names goods for display. Give branches on the reward type and
 * fills a RewardData, while the Take methods check the balance first and refuse before anything is
 * changed. Items that stand for a currency never become a row in the item list; they are added to
 * the matching counter of the user. Everything works on the PlayerState passed in and nothing is
 * saved here, so the caller has to store it.
 */
namespace Tomoshibi.Server;

/// <summary>Gives goods to players and takes them, whatever kind they are.</summary>
static class Goods
{
    /// <summary>The item that stands for gold in lists.</summary>
    const int GoldItem = 2;

    /// <summary>
    /// Only this item raises valuablevel along with vel; other items of the Vel subtype raise vel
    /// alone.
    /// </summary>
    const int PaidStonesItem = 15;

    /// <summary>Adds a reward to what the player has; answers what the screen shows of it.</summary>
    public static RewardData Give(PlayerState player, RewardType type, int mstId, int amount, DateTime now)
    {
        // The amount echoes what was asked for, even when GiveItem stores less because the stack
        // is full. The id stays unset for gold, support characters and icons.
        var reward = new RewardData { mst_id = mstId, reward_type = type, amount = amount };
        switch (type)
        {
            case RewardType.Gold: player.user.zec += amount; break;
            case RewardType.Item: reward.id = GiveItem(player, mstId, amount); break;
            case RewardType.Unit:
                // Asked before GiveUnit adds its row; afterwards the new unit would find itself
                // and is_new would always be 0.
                reward.is_new = player.units.Any(held => held.mst_id == mstId) ? 0 : 1;
                reward.id = GiveUnit(player, mstId, now).id;
                break;
            case RewardType.Memoria:
                reward.is_new = player.memorias.Any(held => held.mst_id == mstId) ? 0 : 1;
                reward.id = GiveMemoria(player, mstId, now).id;
                break;
            case RewardType.Supportchar:
                player.support_chars.Add(new SupportChar { id = player.NextId(), mst_id = mstId, level = 1, created_at = now.ToStamp() });
                break;
            case RewardType.PlayerIcon:
                // Distinct keeps an icon that the player already has from being listed twice.
                player.user.usericon_list = [.. player.user.usericon_list!.Append(mstId).Distinct()];
                break;
            default: throw new InvalidOperationException($"Nobody can be given a {type}.");
        }
        return reward;
    }

    public static Unit GiveUnit(PlayerState player, int mstId, DateTime now)
    {
        // An unknown id throws before an id is drawn or a row added, so the player stays
        // unchanged.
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
        var memoria = new Memorial { id = player.NextId(), mst_id = mstId, level = 1, created_at = now.ToStamp() };
        player.memorias.Add(memoria);
        return memoria;
    }

    /// <summary>Takes items, or refuses when the player has too few.</summary>
    public static void TakeItem(PlayerState player, int mstId, int amount)
    {
        var held = player.items.Find(item => item.mst_item_id == mstId);
        // A missing row makes held?.amount null, and a comparison with null is false, so it is
        // refused like too small a stock, even for an amount of 0. A negative amount is refused
        // because subtracting it would add items.
        Call.Require(amount >= 0 && held?.amount >= amount, RefusalCode.NotEnough, "アイテムが足りません。");
        held!.amount -= amount;
    }

    public static void TakeGold(PlayerState player, int amount)
    {
        Call.Require(amount >= 0 && player.user.zec >= amount, RefusalCode.NotEnough, "雲嶺ポイントが足りません。");
        player.user.zec -= amount;
    }

    /// <summary>Takes premium stones, the free ones first.</summary>
    public static void TakeStones(PlayerState player, int amount)
    {
        Call.Require(amount >= 0 && player.user.vel >= amount, RefusalCode.NotEnough, "仙桃石が足りません。");
        player.user.vel -= amount;
        // The vel counter holds all stones and valuablevel the paid part of them, so the paid part
        // may not exceed the total. With vel 100 and valuablevel 30, taking 50 leaves 50 and 30;
        // taking 80 leaves 20 and 20.
        player.user.valuablevel = Math.Min(player.user.valuablevel, player.user.vel);
    }

    /// <summary>
    /// Gold ignores mstId and borrows the name of GoldItem. An unknown id or a type without a table
    /// gives an empty string rather than an exception.
    /// </summary>
    public static string NameOf(RewardType type, int mstId) => type switch
    {
        RewardType.Gold => MstItem.instance.Search(GoldItem)?.name,
        RewardType.Item => MstItem.instance.Search(mstId)?.name,
        RewardType.Unit => MstUnit.instance.Search(mstId)?.name,
        RewardType.Memoria => MstEquipment.instance.Search(mstId)?.name,
        RewardType.Supportchar => MstSupportchar.instance.Search(mstId)?.charName,
        RewardType.PlayerIcon => MstUserIcon.instance.Search(mstId)?.name,
        _ => null,
    } ?? "";

    /// <summary>
    /// Types without a rarity, and ids that are not found, count as 1.
    /// </summary>
    public static int RarityOf(RewardType type, int mstId) => type switch
    {
        RewardType.Item => MstItem.instance.Search(mstId)?.rarity,
        RewardType.Unit => MstUnit.instance.Search(mstId)?.rarity,
        RewardType.Memoria => MstEquipment.instance.Search(mstId)?.rarity,
        _ => null,
    } ?? 1;

    // Some items stand for a currency of the profile.
    static long GiveItem(PlayerState player, int mstId, int amount)
    {
        // Looked up first because the subtype decides whether a counter or the item list grows.
        var row = MstItem.instance.Search(mstId) ?? throw new InvalidOperationException($"There is no item {mstId}.");
        switch (row.subType)
        {
            // Currencies answer 0 since there is no item row whose id could be told.
            case ItemSubType.Vel:
                player.user.vel += amount;
                if (mstId == PaidStonesItem) player.user.valuablevel += amount;
                return 0;
            case ItemSubType.Gold: player.user.zec += amount; return 0;
            case ItemSubType.Respect: player.user.friend_point += amount; return 0;
        }

        var held = player.items.Find(item => item.mst_item_id == mstId);
        if (held == null) player.items.Add(held = new UserItem { id = player.NextId(), mst_item_id = mstId, max = row.maxPossession });
        // What exceeds the limit is lost without an error: 95 held plus 10 with a limit of 99
        // gives 99. The limit is copied from the master row when the item row is made, and later
        // gifts use that copy.
        held.amount = Math.Min(held.amount + amount, held.max);
        return held.id;
    }
}
