/*
 * Holds two scroll lists over the same pieces, one to browse and one to sell from, and Switch
 * shows one of them at a time. Whether the sale list's node is active serves as the page's mode,
 * which OnButtonSelect reads to open details or to choose. The choice is kept in
 * Cache.SelectedEquipment, which the rows watch to redraw their marks; Choose writes it and keeps
 * the sell button in step.
 */
namespace Tomoshibi;

/// <summary>All weapons and clothes of the player. A tap opens a piece's details, or chooses what is to be sold.</summary>
public sealed class EquipmentListView : EquipmentListPage
{
    public const string Template = MenuPage.Folder + nameof(EquipmentListView);

    public ScrollListManager _List = null!;
    public ScrollListManager _SaleList = null!;

    /// <summary>The way to the sale, and what takes its place there.</summary>
    public Node _ListButtons = null!;

    public Node _SaleButtons = null!;
    public Button _SaleButton = null!;

    /// <summary>
    /// Does not call the base method: Switch already clears the choice and updates the view, and
    /// the page thus comes up in browsing mode.
    /// </summary>
    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker) => OnButton_List();

    public override void OnButtonSelect(EquipmentIcon icon)
    {
        // While browsing, a tap does the same as holding the icon. In the sale, a tap on a piece
        // that can't be sold is ignored.
        if (!_SaleList.Node.Active) icon.OnLongPressIcon();
        else if (ShopSaleListItem.CanSell(icon.Item!)) Choose(icon.Item!);
    }

    /// <summary>The chosen piece may be locked now.</summary>
    public override void OnRefresh()
    {
        // Also true when nothing is chosen; then one empty piece replaces another.
        if (!ShopSaleListItem.CanSell(Cache.SelectedEquipment)) Choose(new());
        // Rows redraw by themselves only when the selected id changes, which locking some other
        // piece does not cause.
        foreach (var row in Node.GetAllInChildren<EquipmentListItem>()) row.SelectMaskEffect();
    }

    public void OnButton_SaleList() => Switch(toSale: true);

    public void OnButton_List() => Switch(toSale: false);

    /// <summary>No server buys equipment.</summary>
    public void OnButton_Sale() => ConfirmDialog.Open("確認", "この機能は未実装です。", null);

    void Switch(bool toSale)
    {
        (_List.Node.Active, _ListButtons.Active) = (!toSale, !toSale);
        (_SaleList.Node.Active, _SaleButtons.Active) = (toSale, toSale);
        // Must be set before ViewUpdate, which refreshes and rewinds the list behind
        // _ScrollLimited.
        _ScrollLimited = (toSale ? _SaleList : _List)._LimitedController;
        Choose(new());
        ViewUpdate();
    }

    /// <summary>
    /// An empty piece clears the choice: without an id above 0 the sell button can't be pressed.
    /// </summary>
    void Choose(EquipmentCommon piece)
    {
        Cache.SelectedEquipment = piece;
        _SaleButton.Interactable = piece.id > 0;
    }

    [Template(Template)]
    static Node Build()
    {
        var page = new EquipmentListView { _Columns = 7 };
        page._List = EquipmentListTemplate.List<EquipmentListItem>(page, EquipmentIconTemplate.Build);
        page._SaleList = EquipmentListTemplate.List<ShopSaleListItem>(page, EquipmentIconTemplate.Build);
        var (list, sale) = (Buttons(), Buttons());
        (page._ListButtons, page._SaleButtons) = (list.Node, sale.Node);
        var sell = Theme.GoButton("売却", page.OnButton_Sale).Sized(232, 72).At(Point.BottomRight);
        page._SaleButton = sell;
        return EquipmentListTemplate.Page(page, page._List, page._SaleList,
            list.With(Theme.GoButton("売却", page.OnButton_SaleList, look: ButtonLook.Night).Sized(160, 72).At(Point.BottomRight)),
            sale.With(Theme.GoButton("一覧", page.OnButton_List, look: ButtonLook.Night).Sized(160, 72).At(Point.BottomRight, -248), sell));
    }

    static Component Buttons() => new UINode("Buttons").Add(new CanvasGroup()).Sized(408, 72).At(Point.BottomRight, -24, 24);
}
