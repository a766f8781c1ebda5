namespace Tomoshibi;

/// <summary>A drawn thing, as the presentation and the results show it.</summary>
public sealed class SummonsReward
{
    /// <summary>The player's own unit or card; 0 before it is theirs.</summary>
    public long id;

    public RewardType type_id;
    public int target_id; // master id
    public int amount;
    public bool new_flag;
    public bool present_flag; // it went to the gift box
    public int rarity;

    // Set by the lineup, from 1 on.
    public int roll_rarity; // the colour of its light
    public int effect_rarity; // how it is revealed

    public static SummonsReward ToRewardData(RewardData reward)
    {
        var rarity = GetRarity(reward.reward_type, reward.mst_id);
        return new()
        {
            id = reward.id,
            type_id = reward.reward_type,
            target_id = reward.mst_id,
            amount = reward.amount,
            new_flag = reward.is_new > 0,
            rarity = rarity,
            roll_rarity = rarity,
            effect_rarity = rarity,
        };
    }

    public static List<SummonsReward> ToRewardList(RewardData[]? rewards) => [.. (rewards ?? []).Select(ToRewardData)];

    public static int GetRarity(RewardType type, int id) => type switch
    {
        RewardType.Item => ItemManager.GetRarity(id),
        RewardType.Unit => UnitManager.GetRarity(id),
        RewardType.Memoria => MemoriaManager.GetRarity(id),
        _ => 1,
    };

    /// <summary>Soul pieces bear the name of the person whom they are of.</summary>
    public string GetName() => type_id switch
    {
        RewardType.Item when MstItem.instance.Search(target_id) is { subType: ItemSubType.SoulPiece } piece => UnitManager.GetName(piece.param + 1),
        RewardType.Item => ItemManager.GetName(target_id) ?? "",
        RewardType.Unit => UnitManager.GetName(target_id),
        RewardType.Memoria => MemoriaManager.GetName(target_id),
        _ => "",
    };
}
