/*
 * Adds the goods of a GachaReward to the store: currencies and item stacks grow by the amounts
 * given, while units, memoria and equipment are appended as records. The amounts are increments,
 * so Receive must run once per answer.
 */
namespace Tomoshibi;

// Goods that an answer hands over beside its state delta: only sales do.
public static partial class Player
{
    static void Receive(GachaReward? reward)
    {
        if (reward is null) return;

        if (s_user is not null)
        {
            // Negative amounts count as zero, so a reward can't lower a balance. The paid part,
            // valuablevel, stays as it is.
            s_user.zec += Math.Max(reward.gold, 0);
            s_user.vel += Math.Max(reward.vel, 0);
            s_user.friend_point += Math.Max(reward.respect, 0);
        }
        ReceiveItems(WithoutHoles(reward.items) ?? []);
        units = Append(units, reward.units);
        memorias = Append(memorias, reward.memorias);
        if (reward.equipments is not { } received) return;

        // Still null after a login, whose answer carries no equipment.
        equipments ??= new Equipment();
        equipments.weapons = Append(equipments.weapons, received.weapons);
        equipments.cloths = Append(equipments.cloths, received.cloths);
    }

    static void ReceiveItems(GachaRewardItem[] items)
    {
        foreach (var item in items)
        {
            if (GetItemData(item.mst_item_id) is { } held) held.amount += item.amount;
            else Items = [.. Items ?? [], new UserItem
            {
                id = item.id,
                mst_item_id = item.mst_item_id,
                amount = item.amount,
                max = MstItem.instance?.Search(item.mst_item_id)?.maxPossession ?? item.amount,
            }];
        }
    }

    /// <summary>
    /// Keeps the held record when an id comes again, where Merge would replace it: held ids 1, 2
    /// and received 2, 3 give 1, 2, 3 and a warning. Repeats within received are caught too, as
    /// held grows.
    /// </summary>
    static T[]? Append<T>(T[]? held, T[]? received) where T : IdRecord<T>, new()
    {
        foreach (var record in WithoutHoles(received) ?? [])
        {
            if (Array.Exists(held ?? [], other => other.id == record.id))
                Log.Warning($"既に所持しています {typeof(T).Name}: id={record.id}");
            else
                held = [.. held ?? [], record];
        }
        return held;
    }
}
