using System.Security.Cryptography;
using System.Text;
using Tomoshibi.util;
using static Tomoshibi.IAPManager;

namespace Tomoshibi;

/// <summary>
/// Sells what costs real money: asks the player, has the store take the payment, and the game server hand out the goods. Only then
/// is the purchase closed, so whatever breaks off in between, the player gets it once.
/// </summary>
public sealed class ReceiptNetworkManager : SingletonBase<ReceiptNetworkManager>
{
    /// <summary>The same on every device, so that an open purchase moves with its player.</summary>
    public const string DEF_PEPPER = "t7Qm2XvK9sRw";

    readonly Queue<ResultProductData> resumeProductQueue = [];

    /// <summary>Signatures of purchases that are being verified or done: the store may list them again before it hears of their confirmation.</summary>
    readonly HashSet<string> _taken = [];

    Counter? _counter;
    IAPManager? mgrIAP;
    InitializeStatus InitIAPStatus;
    Routine? _starting;
    Routine? _verifying;

    /// <summary>The store could not be reached. Nothing can be bought for money until it can.</summary>
    public bool IsOffline => _counter.Alive() && InitIAPStatus is not (InitializeStatus.NoInitialize or InitializeStatus.InitializeOK);

    /// <summary>Binds purchases to the player, without telling the store who that is.</summary>
    public static string MarkOf(long? player, string salt = DEF_PEPPER) => GetHash(GetHash(salt) + player);

    public static List<MstProduct.Param> CurrentProducts => MstProduct.instance.list.FindAll(static product => product.platform == 1);

    /// <summary>Screens that sell wait for it before they show their goods. Several may wait for the same start.</summary>
    public IEnumerator InitIAP()
    {
        OpenCounter();
        if (InitIAPStatus != InitializeStatus.InitializeOK && _starting is not { IsDone: false }) _starting = StartRoutine(StartStore());
        while (_starting is { IsDone: false }) yield return null;
    }

    public void PurchaseProduct(MstProduct.Param product) => StartRoutine(Sell(product));

    /// <summary>With each scene all begins anew: the next player may be another one.</summary>
    Counter OpenCounter()
    {
        if (_counter.Alive()) return _counter;

        (mgrIAP, InitIAPStatus) = (null, InitializeStatus.NoInitialize);
        resumeProductQueue.Clear();
        _taken.Clear();
        return _counter = new Node(nameof(ReceiptNetworkManager)).Add<Counter>();
    }

    Routine StartRoutine(IEnumerator steps) => OpenCounter().StartRoutine(steps);

    IEnumerator StartStore()
    {
        mgrIAP ??= new(DeveloperPayload(DEF_PEPPER));
        if (CurrentProducts.Count == 0) InitIAPStatus = InitializeStatus.NoMasterProductsData;
        else
        {
            // Purchases that an earlier version marked with this device's salt may still be open.
            if (SecretSettings.Current.PurchaseSalt is { } salt) yield return StartRoutine(new IAPManager(DeveloperPayload(salt)).InitIAP(TakeOpenPurchases));
            yield return StartRoutine(mgrIAP.InitIAP(TakeOpenPurchases));
        }

        if (IsOffline) ConfirmDialog.Open("確認", $"ストアの初期化に失敗しました。\n{ReasonOf(InitIAPStatus)}", null);
    }

    void TakeOpenPurchases(InitializeStatus status, ResultProductData[] purchases)
    {
        InitIAPStatus = status;
        foreach (var purchase in purchases) Verify(purchase);
    }

    IEnumerator Sell(MstProduct.Param product)
    {
        // An earlier purchase may still be open. The player hears of it before they pay once more.
        if (InitIAPStatus != InitializeStatus.InitializeOK) yield return AskStore(InitIAP());
        if (IsOffline || _verifying is { IsDone: false }) yield break;

        ConfirmDialog.OpenReply("購入確認", $"{product.name}の決済に進みます。\n\nよろしいですか？", yes =>
        {
            if (yes) StoreDialog.Open(product, pays => Pay(product, pays));
        });
    }

    void Pay(MstProduct.Param product, bool pays)
    {
        if (!pays) ConfirmDialog.Open("確認", "キャンセルしました。", null);
        else AskStore(mgrIAP!.Purchase(product.productCode, purchase =>
        {
            if (purchase is not null) Verify(purchase);
            else LosePurchase("ストアの返事が届きませんでした。\n購入できていれば、\n次にショップをひらいたときに届きます。");
        }));
    }

    /// <summary>Input is locked meanwhile: players who went on would think that they have nothing for their money, and pay again.</summary>
    Routine AskStore(IEnumerator steps)
    {
        var asking = StartRoutine(steps);
        InputLock.Lock(() => asking.IsDone);
        return asking;
    }

    void Verify(ResultProductData purchase)
    {
        if (!_taken.Add(purchase.signature)) return;

        resumeProductQueue.Enqueue(purchase);
        if (_verifying is not { IsDone: false }) _verifying = StartRoutine(VerifyAll());
    }

    /// <summary>One after the other: each is announced before the next.</summary>
    IEnumerator VerifyAll()
    {
        while (resumeProductQueue.TryDequeue(out var purchase))
        {
            yield return StartRoutine(Post_ReceiptVerify(purchase));
            while (ConfirmDialog.Registered is not null || ShopResultDialog.Registered is not null) yield return null;
        }
    }

    IEnumerator Post_ReceiptVerify(ResultProductData purchase)
    {
        var product = CurrentProducts.Find(product => product.productCode == purchase.product);
        var error = Player.system_error;
        var packet = Player.ReceiptVerify_android(product?.id ?? 0, purchase.json, purchase.signature, _ => error = 0, code => error = code);
        InputLock.Lock(packet);
        while (packet is { isDone: false }) yield return null;

        if (error != 0)
        {
            _taken.Remove(purchase.signature);
            LosePurchase(error == Player.system_error
                ? "お支払いは済んでいますが、通信が途切れました。\n次にショップをひらくと、品物が届きます。"
                : $"エラーが発生しました。\n{MstMessage.instance.Search(error)?.message ?? MstErrorWord.instance.Search(error)?.word ?? $"{error}"}");
            yield break;
        }

        StartRoutine(ConfirmPendingPurchase(purchase));
        TelemetryCall.Purchase(purchase.product, product!.price, "JPY");
        MainMenuController.Instance?.RefreshView();
        Announce(product);
    }

    /// <summary>The store still has it, and is asked for it when the next screen sells something.</summary>
    void LosePurchase(string message)
    {
        InitIAPStatus = InitializeStatus.NoInitialize;
        // The error that has ended the session would hide a notice until the game is back at the title. In its place, it is told again
        // once this is read.
        if (JsonRpc.instance is { CriticalErrorCode: not 0 }) ErrorDialog.Open("確認", message, null);
        else ConfirmDialog.Open("確認", message, null);
    }

    /// <summary>Offers of the shop say what was in them.</summary>
    static void Announce(MstProduct.Param product)
    {
        var offer = MstItemshopList.instance.list.Find(offer => offer.paymentType == (int)ShopPaymentType.Cash && offer.mstProductId == product.id);
        if (offer is null) ConfirmDialog.Open("購入完了", $"{product.name}を購入しました。", null);
        else ShopResultDialog.Open(product.name, ShopManager.GetContents(offer), isItemSet: offer.type == (int)RewardType.ItemSet);
    }

    static string DeveloperPayload(string salt) => MarkOf(Player.GetUser()?.id, salt);

    static string GetHash(string text) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(text)));

    static string ReasonOf(InitializeStatus status) => status == InitializeStatus.NoMasterProductsData
        ? "商品データがありません。"
        : "ネットワーク環境の良いところで、再度お試しください。";

    /// <summary>Runs the routines of the purchases, and goes with its scene.</summary>
    sealed class Counter : Component;
}
