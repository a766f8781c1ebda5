/*
 * Runs the item page: two tabs, a list, the chosen item's details, sale and summons. Whatever
 * changes the list ends in UpdateList, which rebuilds the shared ItemList in MenuGameData, then
 * the rows and the details. A tapped cell stores its choice in SelectedItem, from which the
 * summons reads. Sale and summons are both sent through UnansweredPayment, and their answers lead
 * back to UpdateList.
 */
namespace Tomoshibi;

/// <summary>
/// What the player holds, common items and soul pieces apart. Items are sold here, and soul pieces summon those they belong to.
/// </summary>
public sealed class ItemListMenuView : SubPageContent
{
    public ItemScrollLimited _ScrollLimited = null!;
    public IconRows _Rows = null!;
    public ItemDetailInfo _DetailView = null!;
    public SwitchUI _CommonItem = null!;
    public SwitchUI _SoulPiece = null!;
    public Text _EmptyText = null!;

    /// <summary>Whom soul pieces have summoned. A tap leads back to the list.</summary>
    public Node _ResultView = null!;

    public Node _ResultStage = null!;

    /// <summary>
    /// Which tab is shown. Show sets it, and UpdateList picks filter, order and texts by it.
    /// </summary>
    bool _isSoulPieces;

    /// <summary>
    /// Shared with the cells and other code through MenuGameData.Instance, which must exist while
    /// the page is in use.
    /// </summary>
    static MenuGameData Cache => MenuGameData.Instance!;

    /// <summary>
    /// Entering the page shows the common items and drops the former choice.
    /// </summary>
    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker) => OnTab_ItemList();

    /// <summary>Recovery items can be used from the header while the page is open.</summary>
    public override void OnRefresh() => UpdateList();

    public void OnTab_ItemList() => Show(isSoulPieces: false);

    public void OnTab_SoulPiece() => Show(isSoulPieces: true);

    /// <summary>
    /// The icon must hold an item. Cells without one are hidden and so can't be tapped.
    /// </summary>
    public void OnButton_ItemIcon(CommonIcon icon)
    {
        Cache.SelectedItem.Set(icon.Index, icon.Item!.id, icon.Item.mst_id);
        _DetailView.SetData(icon.Item);
    }

    public void OnButton_OpenSaleDialog()
    {
        // The dialog gets the handler's name and the owner's node, and SaleItemCB receives the
        // amount picked there.
        if (_DetailView.UserItem is { amount: > 0 } item) ItemSaleDialog.Open(item, Node, nameof(SaleItemCB));
    }

    [Handler]
    public void SaleItemCB(int amount)
    {
        var stack = _DetailView.UserItem!;
        // A new order is made, so the shown stack stays as it is: of a stack of 10, an order may
        // carry 3.
        var order = new RewardData { id = stack.id, reward_type = stack.reward_type, mst_id = stack.mst_id, amount = amount };
        // If an earlier payment is still open, Make deals with that one and this sale is not sent.
        UnansweredPayment.Make<JsonRpc.ExchangeshopSell_itemRes>(
            "売却",
            (onMade, onFailed) => MenuNetworkManager.Post_ExchangeshopSell_item([order], onMade, onFailed),
            _ =>
            {
                // The sale has been made, so the player hears of it even if the page is gone; the
                // list is redrawn just for a living page.
                ConfirmDialog.Open("売却完了", $"{ItemManager.GetName(order.reward_type, order.mst_id)}×{amount}", null);
                if (this.Alive()) UpdateList();
            });
    }

    public void OnButton_OpenSummonDialog()
    {
        var piece = Cache.SelectedItem.mst_id;
        var (needed, name) = (UnitManager.GetUnitRequiredSoulpiece(piece), UnitManager.GetNameFromSoulpiece(piece));
        ConfirmDialog.OpenReply("確認", $"魂魄の欠片を<color=orange>{needed}個</color>消費して\n<color=orange>{name}</color>を召喚しますか？", DoSoulPieceSummon);
    }

    public void OnButton_CloseSummonResult()
    {
        _ResultView.Active = false;
        // Copied to an array first, because destroying a card may change Children during the loop.
        foreach (var card in _ResultStage.Children.ToArray()) card.Destroy();
    }

    void DoSoulPieceSummon(bool result)
    {
        if (!result) return;

        var piece = Cache.SelectedItem.mst_id;
        UnansweredPayment.Make<JsonRpc.UnitSummon_soulpieceRes>(
            "召喚",
            (onMade, onFailed) => MenuNetworkManager.Post_UnitSummonSoulpiece(piece, onMade, onFailed),
            response =>
            {
                if (!this.Alive()) return;

                // The first result is revealed. The list is refreshed even without one, because
                // pieces may have been spent.
                if (response.playercommon?.results is [var unit, ..]) Reveal(SummonsReward.ToRewardData(unit));
                UpdateList();
            });
    }

    /// <summary>Shows who has come, on the card that the summons shows too.</summary>
    void Reveal(SummonsReward unit) =>
        AssetBundleController.LoadAsset<Node>(SummonsEffectView.AssetName.ToLowerInvariant(), SummonsEffectView.AssetName, effect =>
        {
            // Loading takes time, so the page may be gone by now. Without the effect the reveal is
            // skipped; the summons itself is already done.
            if (!this.Alive() || effect?.Get<SummonsEffectView>() is not { } presentation) return;

            _ResultView.Active = true;
            // A copy of the card is played, so the loaded effect is left alone, and closing the
            // result destroys the copy.
            presentation._ResultScene._Step2.Node.Copy(_ResultStage).Get<SummonsResultSceneStep2>()!.StartEffect(unit);
        });

    void Show(bool isSoulPieces)
    {
        _isSoulPieces = isSoulPieces;
        _CommonItem.SetSwitchOn(!isSoulPieces);
        _SoulPiece.SetSwitchOn(isSoulPieces);
        // Forgets the choice from the other tab, so that UpdateList falls back to the first item.
        Cache.SelectedItem = new();
        UpdateList();
        _ScrollLimited.ScrollReset();
    }

    /// <summary>Takes the list anew from what the player holds now. The chosen item stays chosen until it is used up; then the first one is.</summary>
    void UpdateList()
    {
        // Must come first: the sorting below, the cells and the details all ask CanSummon, which
        // reads this list.
        Cache.EnableSummonSoulpieceList = ItemManager.GetEnableUnitSummonSoulpiece();
        var list = Cache.ItemList;
        list.Filter = ItemFilterType.InPossession | (_isSoulPieces ? ItemFilterType.SoulPiece : ItemFilterType.CommonItem);
        (list.Index, list.Order) = _isSoulPieces ? (ItemSort.Type.Max, GameSort.OrderType.DESC) : (ItemSort.Type.SortID, GameSort.OrderType.ASC);
        list.Filtering();
        list.Sorting();
        // OrderBy is stable, so the order by amount survives in both groups: 50, 40, 30 and 20
        // pieces, of which the 40 and the 20 can summon, become 40, 20, 50, 30.
        if (_isSoulPieces) list.Items = [.. list.Items.OrderBy(static item => CanSummon(item.mst_item_id) ? 0 : 1)];

        _Rows.Show(list.Items.Count);
        _EmptyText.Value = (_isSoulPieces ? "魂魄の欠片" : "アイテム") + "を所持していません";
        _EmptyText.Node.Active = list.Items.Count == 0;
        // FindIndex gives -1 if the item is used up, and Max makes that 0, the first item. In an
        // empty list place 0 holds nothing either, and the details are cleared.
        var chosen = Math.Max(0, list.Items.FindIndex(static item => item.mst_item_id == Cache.SelectedItem.mst_id));
        if (list.Items.ElementAtOrDefault(chosen) is { } item)
        {
            // Stored again, since the item may have moved to another place. The details get the
            // amount held now, which a later sale starts from.
            Cache.SelectedItem.Set(chosen, item);
            _DetailView.SetData(new() { id = item.id, reward_type = RewardType.Item, mst_id = item.mst_item_id, amount = item.amount });
        }
        else
        {
            _DetailView.Clear();
        }
    }

    /// <summary>There are enough pieces, and nobody of the series is with the player yet.</summary>
    public static bool CanSummon(int mstItemId) => Cache.EnableSummonSoulpieceList.Exists(piece => piece.mst_item_id == mstItemId);
}
