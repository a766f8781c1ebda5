using Tomoshibi.Game.Common;

namespace Tomoshibi;

/// <summary>An offer of a shop: what it is, what it costs, how many are left, and for how long.</summary>
public sealed class EasyShopParam : Component
{
    public CommonIcon _ProductIcon = null!;
    public Text _ProductName = null!;
    public Text _ProductComment = null!;
    public Text _ProductPossassion = null!;
    public Text _ProductRest = null!;
    public Text _ProductPrice = null!;
    public ShopConsumeIcon _ConsumeItemIcon = null!;
    public Node? _LimitDateRoot;
    public Text? _LimitDate;

    /// <summary>Lies over what is sold out, and says so in the place of the price.</summary>
    public Node? _Mask;

    /// <summary>Of the texts that turn red when something is missing.</summary>
    public Color _TextColor = Theme.Cream;
    public Color _MissingColor = Theme.Missing;

    string? _end;

    // Null until the text is for this offer.
    int? _minutes;

    public ShopItemshop? ShopItem { get; private set; }

    public void SetData(ShopItemshop item)
    {
        ShopItem = item;
        if (MstItemshopList.instance.Search(item.id) is not { } offer) return;

        _ProductIcon.LoadIcon((RewardType)offer.type, offer.mstItemId);
        _ProductIcon._Amount!.Value = ShopManager.GetContents(offer) is [{ amount: > 1 and var amount }] ? $"×{amount}" : "";
        _ConsumeItemIcon.SetData(item);
        (_ProductName.Value, _ProductComment.Value) = (item.name ?? "", item.disp ?? "");
        _ProductPrice.Value = $"{offer.paymentAmount:#,0}";
        _ProductPrice.Color = ShopManager.GetBuyCountForPayment(item) == 0 ? _MissingColor : _TextColor;
        _ProductPossassion.Value = offer.type == (int)RewardType.Item ? $"所持 {ItemManager.GetUserItemToMasterID(item.product_mst_id).amount}" : "";
        _ProductRest.Value = ShopManager.GetPurchasableRestCountText(item);
        _ProductRest.Color = ShopManager.IsSoldOut(item) ? _MissingColor : _TextColor;
        if (_Mask.Alive())
        {
            _Mask.Active = ShopManager.IsSoldOut(item);
            _ConsumeItemIcon.Node.Active = _ProductPrice.Node.Active = !_Mask.Active;
        }

        _end = TimeUtil.IsNullOrEmpty(item.limit_at) ? offer.endAt : item.limit_at;
        if (_LimitDateRoot.Alive()) _LimitDateRoot.Active = !TimeUtil.IsNullOrEmpty(_end);
        _minutes = null;
    }

    public void OnTap() => Node.GetInParents<ShopView>()?.OnClickItem(ShopItem!);

    protected override void OnFrame()
    {
        if (!_LimitDate.Alive() || _LimitDateRoot is not { Active: true }) return;

        // The text changes once a minute at most.
        var left = TimeUtil.GetRemainingTimeFromNow(_end);
        if (_minutes == (int)left.TotalMinutes) return;

        _minutes = (int)left.TotalMinutes;
        _LimitDate.Value = left switch
        {
            { Days: > 0 } => $"あと{left.Days}日",
            { Hours: > 0 } => $"あと{left.Hours}時間",
            { Minutes: > 0 } => $"あと{left.Minutes}分",
            _ => "あと1分以内",
        };
    }
}
