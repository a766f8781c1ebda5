using System.Net;
using System.Security.Cryptography;
using System.Text.Json;

namespace Tomoshibi.Server;

/// <summary>
/// Stands in for the app store where products are paid for with real money. Here they cost nothing; what the store
/// answers to a purchase is the receipt that the game hands to the server.
/// </summary>
static class AppStore
{
    /// <summary>The page of one product. Its button makes the purchase.</summary>
    public static IResult Show(string productCode) => Find(productCode) is not { } product ? Results.NotFound() : Results.Content($"""
        <!DOCTYPE html>
        <html lang="ja">
        <head><meta charset="utf-8"><title>{WebUtility.HtmlEncode(product.name)}</title><link rel="stylesheet" href="../pages/style.css"></head>
        <body>
        <h1>{WebUtility.HtmlEncode(product.name)}</h1>
        <p>{WebUtility.HtmlEncode(product.description)}</p>
        <form method="post"><button>￥{product.price} で購入する（お金はかかりません）</button></form>
        </body>
        </html>
        """, "text/html; charset=utf-8");

    /// <param name="payload">The game's own mark on the purchase; it comes back in the receipt.</param>
    public static IResult Buy(Store store, string productCode, string? payload)
    {
        if (Find(productCode) is null) return Results.NotFound();

        var data = JsonSerializer.Serialize(new { orderId = Guid.NewGuid(), productId = productCode, developerPayload = payload ?? "" });
        var purchase = new Purchase(RandomNumberGenerator.GetHexString(64, lowercase: true), productCode, data, null);
        lock (store.Turn) store.AddPurchase(purchase);
        return Results.Json(new { json = purchase.Data, signature = purchase.Signature });
    }

    static MstProduct.Param? Find(string productCode) => MstProduct.instance.list.Find(product => product.productCode == productCode);
}
