/*
 * Fills one row of the purchase list and starts a sale when its price button is pressed.
 * CallUpdate looks up the product for the row's index in the registered InAppPurchaseDialog, and
 * SetItemData keeps it for OnClick_Product, which passes it to ReceiptNetworkManager. Build wires
 * up the template row.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>Stones, and what they cost.</summary>
public sealed class PurchaseListItem : ScrollItem
{
    const float Width = 796;
    const float Pitch = 106;

    public Icon _Icon = null!;
    public Text _ProductNameText = null!;
    public Text _DescriptionText = null!;

    /// <summary>Carries the price, and can't be pressed when that is above what the player may spend.</summary>
    public ButtonSA _PriceButton = null!;

    /// <summary>
    /// Set by SetItemData before the row is shown with a product; a press on the button buys
    /// whatever was stored last.
    /// </summary>
    MstProduct.Param _product = null!;

    public override void CallUpdate(int index)
    {
        m_Index = index;
        // A negative index, one past the last product, or no open dialog gives null, and the row
        // hides.
        var product = index < 0 ? null : InAppPurchaseDialog.Registered?.Products.ElementAtOrDefault(index);
        Node.Active = product is not null;
        if (product is not null) SetItemData(product);
    }

    public void OnClick_Product() => ReceiptNetworkManager.Instance.PurchaseProduct(_product);

    protected override void OnDestroyed() => IconManager.DelegateUnlink(OnLoadIcon);

    void SetItemData(MstProduct.Param product)
    {
        _product = product;
        (_ProductNameText.Value, _DescriptionText.Value, _PriceButton.Label!.Value) = (product.name, product.description, $"￥{product.price}");
        // Judged only when the row is filled. A price equal to the rest still passes: 4500 of 5000
        // yen paid leaves 500, so 500 can be bought and 501 can't.
        _PriceButton.Interactable = ProductPrefs.Allows(product.price);
        IconManager.LoadIcon(_Icon, ResourceNames.ProductIcon(product.id), OnLoadIcon);
    }

    void OnLoadIcon(IconDataRef? icon) => _Icon.IconDataRef = icon;

    public static UINode Build()
    {
        var item = new PurchaseListItem
        {
            _Icon = IconTemplate.Icon(76).At(Point.Left, 18),
            _ProductNameText = Theme.Label("", alignment: Alignment.Left).Sized(420, 30).At(Point.TopLeft, 112, -16),
            _DescriptionText = Theme.Label("", Theme.SmallText, Theme.FaintInk, Alignment.Left).Sized(440, 28).At(Point.TopLeft, 112, -52),
        };
        item._Icon.RaycastTarget = false;
        item._ProductNameText.Bold = true;
        item._PriceButton = Theme.Button("", item.OnClick_Product, ButtonLook.Night).Sized(184, 60).At(Point.Right, -20);
        var paper = Theme.Frame("PanelRow").Sized(Width, Pitch - 10).At(Point.Center).With(item._Icon, item._ProductNameText, item._DescriptionText, item._PriceButton);
        return new UINode("Product").Add(item).Sized(Width, Pitch).With(paper).UINode;
    }
}
