/*
 * Shows one row of a RecoveryDialog and reports its button press back to that dialog. CallUpdate
 * turns the row's index into an item id from the dialog's ItemMstIdList, and SetItemData fills the
 * row and remembers the id for OnButtonConsume. The dialog refreshes its rows when IsFull or the
 * payment count changes, which brings the amounts and buttons up to date.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>Something that refills points, and how much of it the player holds.</summary>
public sealed class RecoveryListItem : ScrollItem
{
    public const float Pitch = 106;

    const float Width = 736;

    public RewardIcon _ItemIcon = null!;
    public Text _ItemName = null!;
    public Text _ItemComment = null!;
    public Text _TextAmount = null!;
    public ButtonSA _Button = null!;

    int _item;

    /// <summary>
    /// Searched for among the parents at each use, so the row works only inside a RecoveryDialog.
    /// </summary>
    RecoveryDialog Dialog => Node.GetInParents<RecoveryDialog>()!;

    public override void CallUpdate(int index)
    {
        m_Index = index;
        // Zero stands for no item: a negative index gives it directly, and ElementAtOrDefault
        // gives it past the end of the list. The row then hides.
        var item = index < 0 ? 0 : Dialog.ItemMstIdList.ElementAtOrDefault(index);
        Node.Active = item > 0;
        if (item > 0) SetItemData(item);
    }

    public void OnButtonConsume() => Dialog.Use(_item);

    void SetItemData(int item)
    {
        _item = item;
        var isStone = RecoveryDialog.IsStone(item);
        // Stones are counted through UserManager, other items by their own id.
        var possession = isStone ? UserManager.Format_AllStone : ItemManager.GetHavingAmount(item);
        _ItemName.Value = ItemManager.GetName(item) ?? "";
        _ItemComment.Value = isStone ? MstMessageManager.GetMessage(Dialog.StoneMessage) : ItemManager.GetDescription(item);
        _TextAmount.Value = $"({possession:N0}個所持)";
        _ItemIcon.LoadRewardIcon(RewardType.Item, item, possession);
        // Needs one piece at least, not the full price: with a StonePrice of 50, a player holding
        // 10 stones can still press it.
        _Button.Interactable = possession > 0 && !Dialog.IsFull;
    }

    public static UINode Build()
    {
        // Kept apart because RewardIcon is added to this icon's own node and draws through it.
        var icon = IconTemplate.Icon(72);
        icon.RaycastTarget = false;
        var item = new RecoveryListItem
        {
            _ItemIcon = icon.Node.Add(new RewardIcon { _Icon = icon }),
            _ItemName = Theme.Label("", alignment: Alignment.Left).Sized(250, 30).At(Point.TopLeft, 106, -14),
            _ItemComment = Theme.Label("", Theme.SmallText, Theme.FaintInk, Alignment.Left).Sized(450, 28).At(Point.TopLeft, 106, -50),
            _TextAmount = Theme.Label("", Theme.SmallText, alignment: Alignment.Right).Sized(170, 28).At(Point.TopRight, -186, -15),
        };
        item._ItemName.Bold = true;
        item._Button = Theme.Button("使う", item.OnButtonConsume, ButtonLook.Night).Sized(144, 56).At(Point.Right, -20);
        var paper = Theme.Frame("PanelRow").Sized(Width, Pitch - 10).At(Point.Center)
            .With(icon.At(Point.Left, 18), item._ItemName, item._ItemComment, item._TextAmount, item._Button);
        return new UINode("Recovery").Add(item).Sized(Width, Pitch).With(paper).UINode;
    }
}
