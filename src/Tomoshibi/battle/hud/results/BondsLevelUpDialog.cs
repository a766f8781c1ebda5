namespace Tomoshibi;

/// <summary>A bond with one of the party has grown, and has brought something.</summary>
public sealed class BondsLevelUpDialog : DialogBase
{
    const string PrefabName = "PrefabBondsLevelUpDialog";
    const string RewardPlace = "*****";

    public UnitUpperBodyIcon _UnitUpperBodyIcon = null!;
    public UnitFriendshipGauge _FriendshipGauge = null!;
    public RewardIcon _RewardIcon = null!;
    public Text _RewardText = null!;
    public Text _RewardAmount = null!;

    /// <returns>Whether there is something to close.</returns>
    public static bool Open(
        Unit after, FriendshipRewardData? reward, SimpleSoundPlayer voice, Node owner, string methodEnterCB, string methodCloseCB)
    {
        if (Open<BondsLevelUpDialog>(PrefabName, PrefabController.DirType.Dialog) is not { } dialog) return false;

        dialog.Initialize(after, reward?.rewards?.FirstOrDefault(), voice);
        dialog.SetCallBack(owner, methodEnterCB, methodCloseCB);
        return true;
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var picture = IconTemplate.Picture(210, 280);
        var (gauge, reward) = (StageResultTemplate.Bond(300), IconTemplate.Icon(92));
        var dialog = new BondsLevelUpDialog
        {
            _UnitUpperBodyIcon = picture.Node.Add(new UnitUpperBodyIcon { _Icon = picture }),
            _FriendshipGauge = gauge,
            _RewardIcon = reward.Node.Add(new RewardIcon { _Icon = reward }),
            _RewardText = Theme.Label($"{RewardPlace}を\n受け取りました。", alignment: Alignment.Left).Sized(220, 92).At(Point.Right, -30, -26),
            _RewardAmount = Theme.Caption("", Theme.SmallText, alignment: Alignment.Right).Sized(80, 24).At(Point.BottomRight, -8, 6),
        };
        reward.With(dialog._RewardAmount);
        return LevelUpTemplate.Build(
            PrefabName, dialog, "貢献度が上がりました", InterfaceSound.Open, 430,
            picture.At(Point.BottomLeft, 20, 12), gauge.At(Point.TopRight, -36, -66), reward.At(Point.Right, -262, -26), dialog._RewardText);
    }

    void Initialize(Unit after, RewardData? reward, SimpleSoundPlayer voice)
    {
        _UnitUpperBodyIcon.LoadIcon(UnitManager.GetMstUnitID(after.id));
        _FriendshipGauge.SetValue(after.mst_id, UnitManager.GetFriendshipMaxLevel(), after.favorite_exp, 0);
        (_RewardIcon.Node.Active, _RewardText.Node.Active) = (reward is not null, reward is not null);
        if (reward is not null) ShowReward(reward);
        var category = UnitVoiceManager.GetUnitVoiceCategoryTypeForBondUp(_FriendshipGauge.GetAttainedLevel());
        UnitVoiceManager.PlayVoiceRandom(voice, after.mst_id, category, null);
    }

    void ShowReward(RewardData reward)
    {
        _RewardIcon.LoadRewardIcon(reward);
        var isPlayerIcon = reward.reward_type == RewardType.PlayerIcon;
        var amount = !isPlayerIcon && reward.amount >= 2 ? $"×{reward.amount}" : "";
        _RewardText.Value = _RewardText.Value.Replace(RewardPlace, RewardUtil.GetRewardName(reward) + amount, StringComparison.Ordinal);
        (_RewardAmount.Value, _RewardAmount.Node.Active) = ($"×{reward.amount}", !isPlayerIcon);
    }
}
