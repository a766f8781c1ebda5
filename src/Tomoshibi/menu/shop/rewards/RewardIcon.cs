namespace Tomoshibi;

/// <summary>The icon of a reward with its amount. Tapped, it tells what it is.</summary>
public class RewardIcon : IconBase
{
    /// <summary>Stands in the icon's place in the template only.</summary>
    public Node? _Dammy;

    public Text? _Amount;

    RewardType _RewardType;
    int _TargetID;

    public virtual void LoadRewardIcon(RewardData reward) => LoadRewardIcon(reward.reward_type, reward.mst_id, reward.amount);

    public virtual void LoadRewardIcon(RewardType rewardType, int target_id, int amount)
    {
        if (_Amount.Alive()) _Amount.Value = "";
        (_RewardType, _TargetID) = (rewardType, target_id);
        if (target_id < 1)
        {
            Release();
            return;
        }

        LoadIcon(rewardType, target_id);
        SetAmount(amount);
    }

    public virtual void SetAmount(int amount)
    {
        if (_Amount.Alive()) _Amount.Value = $"x{amount}";
    }

    public override void OnLoadIcon(IconDataRef? icondata)
    {
        if (icondata is not null) _Icon.IconDataRef = icondata;
        IconFrameSetting(_RewardType, _TargetID);
    }

    /// <summary>Bound to the icon's tap.</summary>
    public void OnClick_Icon()
    {
        var (name, description) = RewardUtil.GetRewardInfo(_RewardType, _TargetID);
        SimpleGuideDialog.OpenTapPosition(name, description, UINode);
    }

    protected override void OnCreated() => _Dammy.Destroy();
}
