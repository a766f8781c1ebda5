/*
 * Shows an item's icon beside two numbers, the amount needed and the amount held. Build lays out
 * the panel once, and SetItemData then fills it with whatever the caller passes, without looking
 * up or comparing the amounts.
 */
namespace Tomoshibi;

/// <summary>How much of an item something takes, beside how much of it the player has.</summary>
public sealed class ItemUsePossassion : Component
{
    public CommonIcon _ItemIcon = null!;
    public Text _Use = null!;
    public Text _Possassion = null!;

    public void SetItemData(int mst_item_id, int use, int possassion, int index)
    {
        (_Use.Value, _Possassion.Value) = ($"{use}", $"{possassion}");
        _ItemIcon.SetItemData(new RewardData { reward_type = RewardType.Item, mst_id = mst_item_id }, index);
    }

    public static ItemUsePossassion Build()
    {
        var icon = IconTemplate.Icon(84).At(Point.Left, 16);
        var (use, held) = (Line("必要", 18), Line("所持", -18));
        var item = new ItemUsePossassion { _ItemIcon = icon.Node.Add(new CommonIcon { _Icon = icon }), _Use = use, _Possassion = held };
        return Theme.Frame("PanelNight").Sized(300, 116).With(icon, use, held).Node.Add(item);
    }

    /// <summary>
    /// Returns the number, not its caption. The caption is a child that fills the same 160 wide box
    /// from the left while the number is aligned right, so both share one line.
    /// </summary>
    static Text Line(string name, float y)
    {
        var number = Theme.Caption("", alignment: Alignment.Right).Sized(160, 32).At(Point.Right, -20, y);
        return number.With(Theme.Caption(name, Theme.SmallText, Theme.Moonlight, Alignment.Left).Filling());
    }
}
