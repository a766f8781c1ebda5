/*
 * Fills one row of the item list and handles taps on its cells. CallUpdate turns the row's index
 * and each cell's position into a place in the shared ItemList, and ItemCell.Show draws that item.
 * Taps go up to the ItemListMenuView above.
 */
namespace Tomoshibi;

/// <summary>A row of items.</summary>
public sealed class ItemListItem : ScrollItem
{
    public ItemCell[] _Cells = [];

    public override void CallUpdate(int index)
    {
        m_Index = index;
        if (MenuGameData.Instance is not { ItemList.Items: var items } || Node.GetInParents<ItemListMenuView>() is not { _Rows: var rows }) return;

        for (var i = 0; i < _Cells.Length; i++)
        {
            // Past the end of the list there is no item, and Show hides the cell.
            var place = rows.Place(_Cells[i], i, index);
            _Cells[i].Show(items.ElementAtOrDefault(place), place);
        }
    }
}

/// <summary>An item that can be chosen.</summary>
public sealed class ItemCell : Component
{
    public CommonIcon _Icon = null!;
    public ButtonLongPress _LongPress = null!;

    public void Show(UserItem? item, int place)
    {
        Node.Active = item is not null;
        if (item is null) return;

        _Icon.SetItemData(item, place);
        _LongPress.ResetInteractable();
        _Icon.SetEffect(ItemListMenuView.CanSummon(item.mst_item_id));
    }

    public void OnTap() => Node.GetInParents<ItemListMenuView>()?.OnButton_ItemIcon(_Icon);

    /// <summary>Bound to a long press.</summary>
    public void OnButton_ItemDetail() =>
        SimpleGuideDialog.OpenTapPosition(ItemManager.GetName(_Icon.MasterID) ?? "", ItemManager.GetDescription(_Icon.MasterID), UINode);

    /// <summary>
    /// Compared every frame with the shared choice, so choosing another item needs no redraw of the
    /// rows.
    /// </summary>
    protected override void OnFrame() => _Icon.SetSelectedMask(MenuGameData.Instance?.SelectedItem.id == _Icon.Item?.id);
}
