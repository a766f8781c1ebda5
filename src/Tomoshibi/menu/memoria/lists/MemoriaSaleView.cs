/*
 * Lets the player pick unlocked cards, up to a limit, and sells them after a dialog. The picks
 * live in MenuGameData and outlast the page, so code that changes them calls UpdateSaleDetail next
 * to bring prices, buttons and marks in line. A sale goes from OnButton_OpenSaleDialog through the
 * dialog to SaleItemCB, which posts the picks and clears them once it is made.
 */
namespace Tomoshibi;

/// <summary>Which cards are to be sold, and what they bring in.</summary>
public sealed class MemoriaSaleView : MemoriaListPage
{
    const int MaxSelectItemCount = 10;

    /// <summary>Gold, then copper, silver and gold coins.</summary>
    public ItemPriceLabel[] _ItemPrices = [];

    public Button _SaleButton = null!;
    public Button _ClearButton = null!;

    public override MemoriaFilterList List => Cache.MemoriaSaleList;

    protected override string UserSettingKey => "MemoriaSaleList";

    static MenuGameData Cache => MenuGameData.Instance!;

    static List<RewardData> Picks => Cache.SelectedSaleMemoriaList;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        // Cleared before the base lists the cards, so that no mark from an earlier visit is drawn.
        Picks.Clear();
        UpdateSaleDetail();
        base.BeginPageIn(thisMoniker, prevMoniker);
    }

    public override void OnButtonSelect(Memorial memoria)
    {
        // A tap on a picked card only takes it back. The limit is checked just for additions, so
        // this works with ten picks too.
        if (Picks.RemoveAll(pick => pick.id == memoria.id) == 0)
        {
            if (!CanPick(memoria)) return;

            Picks.Add(new() { id = memoria.id, reward_type = RewardType.Memoria, mst_id = memoria.mst_id, amount = 1 });
        }

        UpdateSaleDetail();
    }

    public override MemoriaMark MarkOf(Memorial memoria)
    {
        // FindIndex gives -1 for a card that isn't picked, hence 0; the third pick gets 3. Taking
        // back an earlier pick moves the later ones up by one.
        var number = Picks.FindIndex(pick => pick.id == memoria.id) + 1;
        return new(IsChosen: number > 0, IsMasked: number == 0 && !CanPick(memoria), Number: number, Note: memoria.protect > 0 ? "ロック中" : null);
    }

    /// <summary>A card that was locked meanwhile is kept.</summary>
    public override void Callback_UpdateMemoriaLock()
    {
        // Drops picks that are gone or locked before the base redraws the cards, so that marks and
        // prices agree with what can still be sold.
        Picks.RemoveAll(static pick => MemoriaManager.GetMemoria(pick.id) is null or { protect: > 0 });
        UpdateSaleDetail();
        base.Callback_UpdateMemoriaLock();
    }

    public void OnButton_SelectClear()
    {
        Picks.Clear();
        UpdateSaleDetail();
    }

    public void OnButton_OpenSaleDialog()
    {
        if (Picks.Count > 0) ItemBundleSaleDialog.Open([.. Picks], Node, nameof(SaleItemCB));
    }

    [Handler]
    public void SaleItemCB() => UnansweredPayment.Make<JsonRpc.ExchangeshopSell_itemRes>(
        "売却",
        static (onMade, onFailed) => MenuNetworkManager.Post_ExchangeshopSell_item([.. Picks], onMade, onFailed),
        _ =>
        {
            Picks.Clear();
            ConfirmDialog.Open("売却完了", "選択された翠環録を売却しました。", null);
            // The answer may come after the page is gone. The shared picks are cleared either way,
            // but the page's own parts are touched only while it lives.
            if (!this.Alive()) return;

            UpdateSaleDetail();
            RefreshCards();
        });

    static bool CanPick(Memorial memoria) => memoria.protect < 1 && Picks.Count < MaxSelectItemCount;

    void UpdateSaleDetail()
    {
        ItemPriceLabel.ShowAll(_ItemPrices, ItemManager.GetSalePrice([.. Picks]));
        _SaleButton.Interactable = _ClearButton.Interactable = Picks.Count > 0;
        UpdateMarks();
    }

    [Template(MenuPage.Folder + nameof(MenuPage.MemoriaSale))]
    static Node Build()
    {
        var page = new MemoriaSaleView
        {
            _OrderOfSwitch = GameSort.OrderType.DESC,
            _ItemPrices = [.. Enumerable.Range(0, 4).Select(static line => ItemPriceLabel.Build(256, onPaper: false).At(Point.Top, 0, -64 - line * 44))],
        };
        var sale = Theme.GoButton("売却", page.OnButton_OpenSaleDialog).Sized(232, 72).At(Point.BottomRight, -24, 24);
        (page._SaleButton, page._ClearButton) = (sale, MemoriaListTemplate.PutBack(page.OnButton_SelectClear));
        return MemoriaListTemplate.Page(page, 7, "売却できる翠環録がありません", hasMaterials: true,
            MemoriaListTemplate.Side(296,
                [Theme.Caption("売却価格", Theme.ButtonText, Theme.Gold).Sized(256, 30).At(Point.Top, 0, -20), .. page._ItemPrices]),
            page._ClearButton, sale);
    }
}
