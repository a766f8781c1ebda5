/*
 * Builds, opens and fills the window for one grown bond: the unit's picture, its bond gauge and
 * the first reward, if there is one. Open is the way in. It creates the window that Build
 * describes, fills it through Initialize, which also plays the unit's voice, and then hands on the
 * owner and the names of the methods to call back. If it returns false no window came up, and the
 * caller has to go on by itself, as LevelUpDialogController does.
 */
namespace Tomoshibi;

/// <summary>A bond with one of the party has grown, and has brought something.</summary>
public sealed class BondsLevelUpDialog : DialogBase
{
    const string PrefabName = "PrefabBondsLevelUpDialog";
    /// <summary>
    /// Stands in the reward sentence until ShowReward puts the name in its place, so Build and
    /// ShowReward must use the same mark.
    /// </summary>
    const string RewardPlace = "*****";

    public Text _Topic = null!;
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

        // The window has room for one reward. A missing entry, a missing list and an empty list
        // all come out as null, which hides the reward.
        dialog.Initialize(after, reward?.rewards?.FirstOrDefault(), voice);
        dialog.SetCallBack(owner, methodEnterCB, methodCloseCB);
        return true;
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var picture = IconTemplate.Picture(330, 440).At(Point.Bottom, -180, 12);
        var (gauge, reward) = (StageResultTemplate.Bond(360).At(Point.TopRight, -80, -98), IconTemplate.Icon(104).At(Point.TopRight, -208, -166));
        var dialog = new BondsLevelUpDialog
        {
            _Topic = Theme.Label("", Theme.LargeText).Sized(440, 40).At(Point.TopRight, -40, -48),
            _UnitUpperBodyIcon = picture.Node.Add(new UnitUpperBodyIcon { _Icon = picture }),
            _FriendshipGauge = gauge,
            _RewardIcon = reward.Node.Add(new RewardIcon { _Icon = reward }),
            _RewardText = Theme.Label($"{RewardPlace}を\n受け取りました。").Sized(440, 66).At(Point.TopRight, -40, -284),
            _RewardAmount = Theme.Caption("", Theme.SmallText, alignment: Alignment.Right).Sized(80, 24).At(Point.BottomRight, -8, 6),
        };
        dialog._Topic.Bold = true;
        // The amount hangs on the icon, so its offset counts from the icon's lower right corner.
        reward.With(dialog._RewardAmount);
        DialogTemplate.Title(out var plate).Value = "貢献度が上がりました";
        return DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Paper(
            880, 470, picture, plate, dialog._Topic, gauge, reward, dialog._RewardText, Theme.Button("閉じる", dialog.OnButton_Close).At(Point.BottomRight, -150, 34).OnBackKey()));
    }

    void Initialize(Unit after, RewardData? reward, SimpleSoundPlayer voice)
    {
        _Topic.Value = $"{UnitManager.GetFullName(after.mst_id)}　貢献度Lv. {after.favorite_level}";
        _UnitUpperBodyIcon.LoadIcon(UnitManager.GetMstUnitID(after.id));
        // Must come before the voice is chosen, since the level for the voice is asked of the
        // gauge and not of the unit.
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
        // The sentence names an amount from 2 upward, the corner shows it for 1 as well: 3 gives
        // ×3 in both, 1 gives ×1 in the corner alone. A player icon shows no amount in either.
        var amount = !isPlayerIcon && reward.amount >= 2 ? $"×{reward.amount}" : "";
        // This uses up the mark, so a second call would find nothing to replace and keep the first
        // name.
        _RewardText.Value = _RewardText.Value.Replace(RewardPlace, RewardUtil.GetRewardName(reward) + amount, StringComparison.Ordinal);
        (_RewardAmount.Value, _RewardAmount.Node.Active) = ($"×{reward.amount}", !isPlayerIcon);
    }
}
