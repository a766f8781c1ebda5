/*
 * Shows the icon, the amount and the first-time badge of one reward. Init fills it and hides its
 * anchor, and Spawn reveals it later.
 */
namespace Tomoshibi;

/// <summary>One thing that was won. It stays hidden until its turn comes.</summary>
public sealed class StageResultRewardItem : Component
{
    public DropIcon _DropIcon = null!;
    public Node? _FirstReward;
    public Text _Text = null!;
    public Node _Anchor = null!;

    public void Init(RewardData reward, bool isFirst)
    {
        Log.Info($"***** reward / mstid = {reward.mst_id} amount = {reward.amount}");
        if (_FirstReward.Alive()) _FirstReward.Active = isFirst;
        _DropIcon.SetItemData(new() { type = reward.reward_type, mst_id = reward.mst_id, amount = reward.amount }, 0);
        // Kinds for which AmountOf gives null, and amounts below 1, leave the text as it was;
        // units, companions and player icons empty it.
        if (reward.amount >= 1 && AmountOf(reward) is { } amount) _Text.Value = amount;
        // Hides the content and not the item's own node, which so keeps its place in the grid.
        _Anchor.Active = false;
    }

    public void Spawn() => _Anchor.Active = true;

    static string? AmountOf(RewardData reward) => reward.reward_type switch
    {
        RewardType.Item or RewardType.Gold or RewardType.Seed or RewardType.Memoria => $"×{reward.amount}",
        RewardType.Unit or RewardType.Supportchar or RewardType.PlayerIcon => "",
        _ => null,
    };
}
