/*
 * Shows one reward as an icon with its amount, badges and halo, and opens its details on a long
 * press. SetItemData clears the old state, keeps the reward and asks for the picture. OnLoadIcon
 * receives that picture and picks frame, class and rarity from the kept reward. Release forgets
 * the reward, so an icon can be filled again.
 */
namespace Tomoshibi;

/// <summary>The icon of a drawn thing.</summary>
public sealed class SummonsResultListItem : IconBase
{
    public Text _Amount = null!;

    /// <summary>New to the player.</summary>
    public Node _NewText = null!;

    /// <summary>Shines around the highest forms.</summary>
    public Node _Light = null!;

    /// <summary>It lies in the gift box.</summary>
    public Node _Present = null!;

    // Behind people of some rarity and of a high one.
    public Node _UnitEffectR = null!;
    public Node _UnitEffectSR = null!;

    /// <summary>
    /// Null while the icon is empty; then a long press does nothing and a loaded picture gets no
    /// overrides.
    /// </summary>
    SummonsReward? _RewardData;

    public void SetItemData(SummonsReward reward)
    {
        // Comes first because it sets _RewardData to null.
        Release();
        _RewardData = reward;
        (_Present.Active, _NewText.Active) = (reward.present_flag, reward.new_flag);
        _Amount.Value = $"×{reward.amount}";
        _Amount.Node.Active = reward.type_id == RewardType.Item;
        _Light.Active = reward.type_id == RewardType.Unit && UnitManager.GetGrade(reward.target_id) == 3;
        // Comes after _RewardData is set, as OnLoadIcon needs the reward to choose the overrides.
        LoadIcon(reward.type_id, reward.target_id);
    }

    public override void Release()
    {
        base.Release();
        _RewardData = null;
        // The amount, the gift badge and the light are not reset here; SetItemData sets them anew
        // for each reward.
        _NewText.Active = _UnitEffectR.Active = _UnitEffectSR.Active = false;
    }

    public override void OnLoadIcon(IconDataRef? icondata)
    {
        _Icon.IconDataRef = icondata;
        if (_RewardData is not { } reward) return;

        var id = reward.target_id;
        switch (reward.type_id)
        {
            // Rarity 2 lights the first halo, 3 and above the second, and 1 neither.
            case RewardType.Unit:
                _Icon.overrideFrameIndex = 1;
                _Icon.overrideClassIndex = (int)UnitManager.GetClass(id);
                _Icon.overrideRarityIndex = UnitManager.GetRarityGradeIndex(id);
                (_UnitEffectR.Active, _UnitEffectSR.Active) = (reward.rarity == 2, reward.rarity >= 3);
                break;
            case RewardType.Memoria:
                (_Icon.overrideRarityIndex, _Icon.overrideFrameIndex) = (MemoriaManager.GetRarityGradeIndex(id), MemoriaManager.GetRarity(id));
                break;
            // Stands before the plain item case, which would match soul pieces too. Their rarity
            // goes into the rarity index, that of other items into the frame index.
            case RewardType.Item when MstItem.instance.Search(id) is { subType: ItemSubType.SoulPiece }:
                _Icon.overrideRarityIndex = reward.rarity;
                break;
            case RewardType.Item:
                _Icon.overrideFrameIndex = reward.rarity;
                break;
        }
    }

    /// <summary>Bound to a long press.</summary>
    public void OnLongPress()
    {
        if (_RewardData is not { } reward) return;

        var id = reward.target_id;
        switch (reward.type_id)
        {
            case RewardType.Memoria:
                // If the player's own card is not found by id, a dummy made from the master id is
                // shown instead.
                MemoriaDetailDialog.Open(MemoriaManager.GetMemoria(reward.id) ?? MemoriaManager.MakeDummyMemoria(id), Node, "");
                break;
            case RewardType.Unit:
                UnitDetailDialog.Open(UnitManager.GetUnit(reward.id) ?? UnitManager.MakeDummyUnit(id), Node, "");
                break;
            case RewardType.Item:
                var (name, description) = RewardUtil.GetRewardInfo(RewardType.Item, id);
                SimpleGuideDialog.OpenTapPosition(name, description, UINode);
                break;
        }
    }

    /// <summary>
    /// Unlinks the callback, so that a picture that loads late does not reach a destroyed icon.
    /// </summary>
    protected override void OnDestroyed() => IconManager.DelegateUnlink(OnLoadIcon);
}
