/*
 * Turns a way of paying into a price icon. SetData finds the offer of a shop item and passes its
 * payment to SetIcon, which can also be called directly; the picture then arrives in
 * OnLoadPriceIcon.
 */
namespace Tomoshibi;

/// <summary>Shows what something is paid with.</summary>
public sealed class ShopConsumeIcon : Component
{
    public UISA.Icon? _PriceIcon;

    /// <summary>Marks a price that only paid stones can pay.</summary>
    public Node? _ChargeText;

    public ShopItemshop? ShopItem { get; private set; }

    public void SetData(ShopItemshop item)
    {
        ShopItem = item;
        if (MstItemshopList.instance.Search(item.id) is not { } offer) return;

        // Hidden first, because SetIcon may return without loading, and the last item's icon would
        // then stay.
        if (_PriceIcon.Alive()) _PriceIcon.Node.Active = false;
        SetIcon((ShopPaymentType)offer.paymentType, offer.paymentMstId);
    }

    /// <param name="paymentItem">For payments with an item of the offer's own.</param>
    public void SetIcon(ShopPaymentType type, int paymentItem)
    {
        if (_ChargeText.Alive()) _ChargeText.Active = type == ShopPaymentType.ChargeVel;
        // Both kinds of stone payment share one icon, so only the mark set above tells them apart.
        // paymentItem counts only in the last case.
        var item = type switch
        {
            ShopPaymentType.ChargeVel or ShopPaymentType.AllVel => (int)ItemManager.MstItemID.FreeStone,
            ShopPaymentType.ZecPoint => (int)ItemManager.MstItemID.Gold,
            ShopPaymentType.SummonsTicket => (int)ItemManager.MstItemID.SummonsTicket,
            ShopPaymentType.Cash => (int)ItemManager.MstItemID.Cash,
            _ => ItemManager.GetIconID(paymentItem),
        };
        if (item <= 0 || !_PriceIcon.Alive()) return;

        IconManager.LoadIcon(_PriceIcon, ResourceNames.PriceIcon(item), OnLoadPriceIcon);
        _PriceIcon.Node.Active = true;
    }

    public static ShopConsumeIcon Build(float size)
    {
        var icon = IconTemplate.Picture(size, size);
        var paid = Theme.Tag("有償", Theme.Closing, 44).At(Point.Left, -52);
        return icon.With(paid).Node.Add(new ShopConsumeIcon { _PriceIcon = icon, _ChargeText = paid.Node });
    }

    /// <summary>
    /// Unlinks the callback, so that a picture still loading does not call a destroyed component.
    /// </summary>
    protected override void OnDestroyed() => IconManager.DelegateUnlink(OnLoadPriceIcon);

    void OnLoadPriceIcon(IconDataRef? icon)
    {
        if (!_PriceIcon.Alive()) return;

        _PriceIcon.IconDataRef = icon;
        _PriceIcon.overrideRarityIndex = _PriceIcon.overrideFrameIndex = _PriceIcon.overrideClassIndex = -1;
    }
}
