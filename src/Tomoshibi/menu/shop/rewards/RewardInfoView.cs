namespace Tomoshibi;

/// <summary>One line about a reward: its icon, and as much of its name, amount and reason as the template has room for.</summary>
public sealed class RewardInfoView : Component
{
    public Text? _Text;
    public RewardIcon? _RewardIcon;
    public Text? _Name;
    public Text? _Amount;

    RewardData? _Reward;

    public void SetItemData(int mst_item_id, int amount)
    {
        if (MstItem.instance.Search(mst_item_id) is null) return;

        if (_RewardIcon.Alive()) _RewardIcon.LoadIcon(RewardType.Item, mst_item_id);
        ShowAmount(amount);
    }

    public void SetRewardData(RewardData reward)
    {
        _Reward = reward;
        if (_RewardIcon.Alive()) _RewardIcon.LoadRewardIcon(reward);
        ShowAmount(reward.amount);
    }

    /// <param name="text">What the reward is for.</param>
    public void SetRewardData(string? text, RewardData reward)
    {
        if (_Text.Alive()) _Text.Value = text ?? "";
        if (_RewardIcon.Alive()) _RewardIcon.LoadRewardIcon(reward);
        if (_Name.Alive()) _Name.Value = RewardUtil.GetRewardName(reward);
        if (_Amount.Alive()) _Amount.Value = $"{reward.amount}";
    }

    /// <summary>Bound to the line's button.</summary>
    public void OnButton_ShowSimpleGuide()
    {
        if (_Reward is null) return;

        var (name, description) = RewardUtil.GetRewardInfo(_Reward);
        SimpleGuideDialog.OpenTapPosition(name, description, UINode);
    }

    void ShowAmount(int amount)
    {
        if (_Amount.Alive()) _Amount.Value = amount < 1 ? "" : $"×{amount}";
    }
}
