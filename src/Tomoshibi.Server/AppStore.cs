using System.Security.Cryptography;
using System.Text.Json;

namespace Tomoshibi.Server;

/// <summary>
/// Stands in for the app store where products are paid for with real money. Here they cost nothing; what the store
/// answers to a purchase is the receipt that the game hands to the server.
/// </summary>
static class AppStore
{
    public static async Task<IResult> Buy(Store store, string productCode, HttpRequest request)
    {
        if (!MstProduct.instance.list.Exists(product => product.productCode == productCode)) return Results.NotFound();

        var data = JsonSerializer.Serialize(new { orderId = Guid.NewGuid(), productId = productCode, developerPayload = await Read(request, "payload") });
        var purchase = new Purchase(RandomNumberGenerator.GetHexString(64, lowercase: true), productCode, data, null);
        lock (store.Turn) store.AddPurchase(purchase);
        return Results.Json(ReceiptOf(purchase));
    }

    /// <summary>The purchases under a game's own mark that it has not confirmed: it may have missed the answers.</summary>
    public static async Task<IResult> ListPending(Store store, HttpRequest request)
    {
        var payload = await Read(request, "payload");
        lock (store.Turn) return Results.Json(store.FindPurchases(payload).Select(ReceiptOf));
    }

    /// <summary>The game is done with a purchase. It stays if no account has got its goods.</summary>
    public static async Task<IResult> Confirm(Store store, HttpRequest request)
    {
        var signature = await Read(request, "signature");
        lock (store.Turn) store.EndPurchase(signature);
        return Results.Ok();
    }

    static object ReceiptOf(Purchase purchase) => new { product = purchase.Product, json = purchase.Data, signature = purchase.Signature };

    static async Task<string> Read(HttpRequest request, string field) =>
        request.HasFormContentType ? (await request.ReadFormAsync())[field].ToString() : "";
}
