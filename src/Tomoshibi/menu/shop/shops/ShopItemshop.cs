namespace Tomoshibi;

/// <summary>A shop offer as the player sees it; the offer itself is a row of <c>MstItemshopList</c>.</summary>
public sealed class ShopItemshop : WireRecord
{
    public int id;
    public string? name;
    public string? disp;
    public int purchase_count;
    public int product_mst_id;
    public string? limit_at;
}
