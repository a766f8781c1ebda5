/*
 * Turns a reward's type and master id into a name and description for display. The overloads for
 * RewardData and the name lookups all end in the one switch of GetRewardInfo, so a new kind of
 * reward needs its case only there. FromColumns builds rewards from the columns of a master row.
 */
namespace Tomoshibi;

/// <summary>What a reward is called, and what it is good for.</summary>
public readonly record struct RewardInfo(string Name = "", string Desc = "");

/// <summary>Names rewards of all kinds.</summary>
public static class RewardUtil
{
    /// <summary>The rewards that the columns of a row name; unused ones are left out.</summary>
    public static IEnumerable<RewardData> FromColumns(params (RewardType Type, int Id, int Amount)[] columns) =>
        from column in columns
        where column is { Id: not 0, Amount: not 0 }
        select new RewardData { reward_type = column.Type, mst_id = column.Id, amount = column.Amount };

    /// <summary>
    /// Each case holds only if its table has the id; otherwise the switch falls through to the last
    /// arm and both texts are empty. Gold is looked up among the items, and kinds without a
    /// description leave Desc empty.
    /// </summary>
    public static RewardInfo GetRewardInfo(RewardType reward_type, int mst_id) => reward_type switch
    {
        RewardType.Item or RewardType.Gold when MstItem.instance.Search(mst_id) is { } item => new(item.name, item.text),
        RewardType.Unit when MstUnit.instance.Search(mst_id) is { } unit => new(unit.name),
        RewardType.Memoria when MstEquipment.instance.Search(mst_id) is { } card => new(card.name, card.disp1),
        RewardType.Supportchar when MstSupportchar.instance.Search(mst_id) is { } character => new(character.charName),
        RewardType.PlayerIcon when MstUserIcon.instance.Search(mst_id) is { } icon => new(icon.name),
        _ => new(""),
    };

    /// <summary>
    /// A null reward gives empty texts, so callers needn't check first.
    /// </summary>
    public static RewardInfo GetRewardInfo(RewardData? reward) =>
        reward is null ? new("") : GetRewardInfo(reward.reward_type, reward.mst_id);

    public static string GetRewardName(RewardType reward_type, int mst_id) => GetRewardInfo(reward_type, mst_id).Name;

    public static string GetRewardName(RewardData? reward) => GetRewardInfo(reward).Name;
}
