/*
 * Lists the stone products and shows how many stones the player has. OnStart hides the list and
 * settles the age bracket first; only then does ShowProducts wait for the store, pick out the
 * stone products and reveal the list. Meanwhile OnFrame compares the stone counts with the texts
 * on screen and redraws the list when they differ. The two legal buttons open web pages whose
 * addresses come from the master data.
 */
using Tomoshibi.Game.Scene;

namespace Tomoshibi;

/// <summary>Sells stones for real money.</summary>
public sealed class InAppPurchaseDialog : GeneralDialogBase<InAppPurchaseDialog>
{
    const string PrefabName = "PrefabInAppPurchaseDialog";

    /// <summary>Products of other types are sold by the shop's offers.</summary>
    const int StoneProduct = 0;

    public ItemScrollLimited _ScrollLimited = null!;
    public Node _ScrollArea = null!;
    public Node _LoadingView = null!;
    public Text _AllVelText = null!;
    public Text _ChargeVelText = null!;

    /// <summary>
    /// Empty until ShowProducts has heard from the store.
    /// </summary>
    public List<MstProduct.Param> Products { get; private set; } = [];

    public static bool Open() => Open(PrefabName, PrefabController.DirType.Dialog, true);

    public void OnClick_Close() => CloseDialog();

    public void OnClick_SelectAttention() => OpenPage(UrlType.PaymentServicesAct);

    public void OnClick_OpenTransaction() => OpenPage(UrlType.CommercialTransactions);

    protected override void OnStart()
    {
        _ScrollArea.Active = false;
        AgeTypeSelectDialog.CheckAge(() =>
        {
            // The answer may come much later, after the player has chosen a bracket, and this
            // dialog may be gone by then.
            if (this.Alive()) StartRoutine(ShowProducts());
        });
    }

    /// <summary>The stones follow a purchase at once, and what it leaves of the month's money too.</summary>
    protected override void OnFrame()
    {
        var (all, paid) = ($"{UserManager.Format_AllStone:#,0}", $"{UserManager.Format_ChargeStone:#,0}");
        // Runs each frame, so the texts double as the record of what was last shown; without this
        // check the list would be refreshed every frame.
        if (_AllVelText.Value == all && _ChargeVelText.Value == paid) return;

        (_AllVelText.Value, _ChargeVelText.Value) = (all, paid);
        _ScrollLimited.ReFresh();
    }

    IEnumerator ShowProducts()
    {
        _LoadingView.Active = true;
        yield return StartRoutine(ReceiptNetworkManager.Instance.InitIAP());
        _LoadingView.Active = false;
        // Without a store the list stays hidden and Products stays empty, while the dialog itself
        // remains open with its stone counts and legal pages.
        if (ReceiptNetworkManager.Instance.IsOffline) yield break;

        // Products has to be filled before RefreshAll, which is given its count. Products of
        // another type are left out, so the count can be smaller than that of CurrentProducts.
        Products = ReceiptNetworkManager.CurrentProducts.FindAll(static product => product.type == StoneProduct);
        _ScrollArea.Active = true;
        _ScrollLimited.RefreshAll(Products.Count);
    }

    static void OpenPage(UrlType type)
    {
        // If the master data has no row for the type, the press does nothing.
        if (MstUrl.instance.list.Find(row => row.urlType == type) is { } page) UrlManager.OpenWebViewDialog(page.title, page.url);
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var list = ListTemplate.Vertical(PurchaseListItem.Build(), 824, 344).At(Point.Top, 6, -104);
        var loading = Theme.Label("ストアに問い合わせています……", color: Theme.FaintInk).Filling();
        var dialog = new InAppPurchaseDialog
        {
            _ScrollLimited = list._LimitedController,
            _ScrollArea = list.Node,
            _LoadingView = loading.Node,
            _AllVelText = Number().At(Point.TopLeft, 190, -52),
            _ChargeVelText = Number().At(Point.TopLeft, 440, -52),
        };
        // Hidden at first, so that the waiting text appears only while ShowProducts waits for the
        // store and not during the question about age.
        loading.Node.Active = false;
        DialogTemplate.Title(out var plate).Value = "仙桃石の購入";
        dialog.tweenScale = DialogTemplate.Paper(
            900, 570, loading, list, plate,
            Theme.Picture("CurrencyStone").At(Point.TopLeft, 52, -48), Caption("所持").At(Point.TopLeft, 100, -53), dialog._AllVelText,
            Caption("うち有償").At(Point.TopLeft, 340, -53), dialog._ChargeVelText,
            Legal("資金決済法に基づく表示", dialog.OnClick_SelectAttention).At(Point.Bottom, -170, 32),
            Legal("特定商取引法に基づく表示", dialog.OnClick_OpenTransaction).At(Point.Bottom, 170, 32),
            Theme.RoundButton("Close", dialog.OnClick_Close).Sized(56, 56).At(Point.TopRight, 14, 14).OnBackKey());
        return DialogTemplate.Frame(PrefabName, dialog, dialog.tweenScale);
    }

    static Text Number()
    {
        var number = Theme.Label("", alignment: Alignment.Left).Sized(120, 32);
        number.Bold = true;
        return number;
    }

    static Text Caption(string text) => Theme.Label(text, Theme.SmallText, Theme.FaintInk, Alignment.Left).Sized(90, 32);

    /// <summary>
    /// Returns the button with a smaller font on its label, as the long legal titles share one row:
    /// two buttons 320 wide, centred at -170 and 170, leave a gap of 20.
    /// </summary>
    static Component Legal(string text, Action pressed)
    {
        var button = Theme.Button(text, pressed, ButtonLook.Paper).Sized(320, 52);
        button.Label!.FontSize = Theme.SmallText;
        return button;
    }
}
