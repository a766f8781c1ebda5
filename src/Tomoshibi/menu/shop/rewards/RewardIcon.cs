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

    /// <summary>Shows a row of rewards: the icon itself hides, and a copy of it beside it shows each.</summary>
    public void CopyFor(IEnumerable<RewardData> rewards)
    {
        Node.Active = false;
        foreach (var reward in rewards)
        {
            var copy = Node.Copy(Node.Parent);
            copy.Active = true;
            copy.Get<RewardIcon>()!.LoadRewardIcon(reward);
        }
    }

    public static RewardIcon Build(float size)
    {
        var icon = IconTemplate.Icon(size);
        var amount = Theme.Caption("", Theme.SmallText, alignment: Alignment.Right).Sized(size - 12, 24).At(Point.BottomRight, -6, 3);
        var reward = icon.With(amount).Node.Add(new RewardIcon { _Icon = icon, _Amount = amount });
        icon.Node.Add(new Button { Transition = SelectableTransition.None }).Clicked.Bind(reward.OnClick_Icon);
        return reward;
    }

    protected override void OnCreated() => _Dammy.Destroy();
}
