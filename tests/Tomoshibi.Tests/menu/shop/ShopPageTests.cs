/*
 * Plays through the shop page, its purchase dialogs and the payments at the store. One server
 * double is both the game server and the store: Answer picks the reply by path and reads the
 * fields at every request, so a test changes _purchase, _player, _pending or the two flags midway
 * to change what happens next. Most tests begin with OpenShop, then use Buy for an offer paid with
 * stones or Pay for a product paid with money. Asked counts the requests, which shows whether
 * something was charged twice or not at all.
 */
using System.Net;
using System.Security.Cryptography;
using System.Text;
using Tomoshibi.Engine;
using Tomoshibi.Game.Common;

namespace Tomoshibi.Tests;

/// <summary>What the shop offers, what it charges, and that money spent at the store always brings its goods once.</summary>
public sealed class ShopPageTests : IDisposable
{
    const string Pill = """{"id":101,"name":"丸薬","product_mst_id":12,"purchase_count":0}""";
    /// <summary>
    /// Fixed, whatever amount was asked for: 20 stones are what two pills at 50 leave of 120, and
    /// the purchase count has gone from 0 to 1.
    /// </summary>
    const string Bought = $$$"""{"res":0,"shop_itemshop_list":[{"id":101,"name":"丸薬","product_mst_id":12,"purchase_count":1}],"playercommon":{"update_data":{"users":{"id":7,"vel":20}},"results":[]}}""";
    /// <summary>
    /// The product is the productCode of the first entry in mst_products, by which the receipt
    /// finds its name in the notices.
    /// </summary>
    const string Receipt = """{"product":"stone","json":"{}","signature":"s1"}""";

    readonly GameServerDouble _server = new();
    readonly TestFolders _folders = new();

    // What the store still holds, and whether the game server can be reached with a receipt.
    string _pending = "[]";
    /// <summary>
    /// Pending purchases are handed over when the body of the request contains this text; otherwise
    /// the store answers with an empty list.
    /// </summary>
    string _mark = "";
    /// <summary>
    /// When false, the game server does answer a receipt, but with an error result.
    /// </summary>
    bool _isVerifying = true;
    /// <summary>
    /// When false, a receipt gets a bare HTTP 500. Answer looks at this flag before the one above.
    /// </summary>
    bool _isAnswering = true;

    // What becomes of a purchase, and what the server says of the player since.
    string? _purchase = Bought;
    /// <summary>
    /// Goes into the player data of every answer without a case of its own, such as a changed
    /// profile or a receipt that was accepted.
    /// </summary>
    string _player = "{}";

    public ShopPageTests()
    {
        // The four offers differ in how they are paid: 101 and 102 cost stones, 103 may be bought
        // once, and 104 costs 9800 in cash. The server lists just the first two, so a test hands
        // the others to a view itself.
        TestRules.Set(
            new()
            {
                mst_itemshop_lists =
                [
                    new() { id = 101, category = ShopCategory.Vel, type = 1, paymentType = 2, paymentAmount = 50, maxOnceTime = 5, mstItemId = 12 },
                    new() { id = 102, category = ShopCategory.Coin, type = 1, paymentType = 2, paymentAmount = 10, maxOnceTime = 5, mstItemId = 12 },
                    new() { id = 103, category = ShopCategory.Coin, type = 1, paymentType = 1, intervalValue = 1 },
                    new() { id = 104, category = ShopCategory.Coin, type = 1, paymentType = (int)ShopPaymentType.Cash, paymentAmount = 9800 },
                ],
                mst_products =
                [
                    new() { id = 1, platform = 1, productCode = "stone", name = "仙桃石 60個", price = 120 },
                    new() { id = 2, platform = 1, productCode = "stones", name = "仙桃石 600個", price = 980 },
                ],
                mst_itemshop_items = [new() { id = 1011, mstItemshopListId = 101, type = 1, mstId = 12, amount = 1 }],
                mst_items = [new() { id = 12, name = "丸薬", maxPossession = 99 }],
                mst_constants =
                [
                    new() { id = (int)MstConstantType.USE_VEL_FOR_USER_NAME_CHANGE, value = "50" },
                    new() { id = (int)MstConstantType.VEL_ITEMID_FOR_USER_NAME_CHANGE, value = "12" },
                ],
                mst_messages = [new() { id = 20007, title = "持ちきれません", message = "荷がいっぱいです" }],
            },
            new() { users = new() { id = 7, name = "ルカ", vel = 120, is_tutorial_end = 1 }, units = [new() { id = 70 }], player_info = new() });
        // Static, so it outlives the test; Dispose sets it back with Init.
        ServerAddress.AssetServerAddress = "http://files.test/files/";
        _server.Answer = Answer;
        // Without an age the monthly limit is 0 and no payment would be allowed. Tests about the
        // limit choose another age afterwards.
        ProductPrefs.Select(ProductPrefs.AgeType.NoLimit);
    }

    static ShopItemView Shop => Node.FindComponent<ShopItemView>()!;

    /// <summary>
    /// Null while no notice is open, so waiting for a text can't be satisfied by a dialog that has
    /// already closed.
    /// </summary>
    static string? Notice => ConfirmDialog.Registered is { IsOpend: true } dialog ? dialog._DialogText!.Value : null;

    public void Dispose()
    {
        ServerAddress.Init();
        _server.Dispose();
        _folders.Dispose();
    }

    [Fact]
    public void AnOfferIsBoughtForThePriceShownAndNotForMoreThanThePlayerHas()
    {
        OpenShop();
        Assert.Equal(1, Shop._ScrollParent.ItemMax); // shelves
        // Offer 102 belongs to the coin tab, so exactly one place is to be seen here, and Single
        // fails if there are more.
        Node.FindComponents<EasyShopParam>().Single(static place => place.Node.ActiveInHierarchy).OnTap();
        Frames.Until(static () => ExchangeshopCheckDialog.Registered is { IsOpend: true });
        var dialog = ExchangeshopCheckDialog.Registered!;
        dialog._SliderPurchaseAmount.OnButtonMax();
        // 120 stones pay for two at 50, although the offer allows five at once.
        Assert.Equal((2, "100", true), (dialog._SliderPurchaseAmount.Amount, dialog._TextRequireAmount.Value, dialog._BuyButton.Interactable));

        dialog.OnButton_Yes();
        Frames.Until(static () => ShopResultDialog.Registered is not null);
        Assert.Contains("\"list_id\":101,\"amount\":2", Asked("purchase_itemshop").Single().Body);
        // Both come from the answer: the page takes over the new stones and replaces the offer in
        // its list.
        Assert.Equal(("20", 1), (Shop._FreeStone.Value, Shop.FilterdItemList[0].purchase_count));
    }

    /// <summary>
    /// With 120 stones, two pills to a purchase and room for 99, the smallest bound counts. 120 /
    /// 50 gives 2; a limit of 4 with 1 bought leaves 3; 93 held leave room for 6 pills and so 3
    /// purchases, while 98 leave room for half a purchase and so none. A limit of 0 means there is
    /// none, and what costs nothing is bounded by maxOnceTime, 5.
    /// </summary>
    [Theory]
    [InlineData(50, 0, 0, 0, 2)]
    [InlineData(200, 0, 0, 0, 0)]
    [InlineData(10, 4, 1, 0, 3)]
    [InlineData(0, 0, 0, 0, 5)]
    [InlineData(10, 0, 0, 93, 3)]
    [InlineData(10, 0, 0, 98, 0)]
    public void OneBuysWhatOneCanPayAndCarryAndTheShopAllows(int price, int limit, int bought, int held, int most)
    {
        // Takes the place of the rules from the constructor; no page is opened, as the count is
        // worked out from the data alone.
        TestRules.Set(
            new()
            {
                mst_itemshop_lists = [new() { id = 1, paymentType = 2, paymentAmount = price, intervalValue = limit, maxOnceTime = 5 }],
                mst_itemshop_items = [new() { id = 11, mstItemshopListId = 1, type = 1, mstId = 12, amount = 2 }],
                mst_items = [new() { id = 12, maxPossession = 99 }],
            },
            new() { users = new() { id = 7, vel = 120 }, items = [new() { mst_item_id = 12, amount = held }] });
        Assert.Equal(most, ShopManager.GetCanBuyMaxCount(new() { id = 1, purchase_count = bought }));
    }

    // Stones that came in between say nothing about the payment.
    [Theory]
    [InlineData("""{"users":{"id":7,"vel":900},"player_info":{"payments":1}}""", "一度だけ行われています")]
    [InlineData("""{"users":{"id":7,"vel":20},"player_info":{"payments":0}}""", "行われませんでした")]
    public void APurchaseWithoutAnAnswerIsClearedUpBeforeTheNext(string since, string message)
    {
        OpenShop();
        (_purchase, _player) = (null, since);
        // The server fails with a 500, so the game can't know whether the purchase was made.
        Buy();
        Frames.Until(static () => ErrorDialog.Registered is { IsOpend: true });
        ErrorDialog.Registered!.OnButton_Yes();
        Frames.Until(static () => !InputLock.IsLock);

        // The data in _player arrive now, and their payments count decides: 1 means it was made, 0
        // that it wasn't.
        Buy();
        Frames.Until(static () => Notice is not null);
        Assert.Contains("「丸薬」の購入は、\n" + message, Notice);
        // This attempt ended in the notice instead of a second request; otherwise the pills might
        // be paid for twice.
        Assert.Single(Asked("purchase_itemshop"));

        _purchase = Bought;
        // Once the player has been told, the next attempt goes through as usual.
        Buy();
        Frames.Until(static () => ShopResultDialog.Registered is not null);
    }

    [Fact]
    public void AfterAPurchaseWithoutAnAnswerTheOtherTabsHaveTheirGoods()
    {
        OpenShop();
        _purchase = null;
        Buy();
        Frames.Until(static () => ErrorDialog.Registered is { IsOpend: true });
        Shop.OnButton_CoinTab();
        // The pattern wants exactly one offer, 102, so the goods of the tab left behind mustn't
        // remain in the list.
        Frames.Until(static () => Shop.FilterdItemList is [{ id: 102 }]);
    }

    [Fact]
    public void AfterARefusalTheNextOfferCanBeBought()
    {
        OpenShop();
        // A refusal is an answer: nothing was bought for certain, so nothing has to be cleared up
        // first.
        _purchase = """{"res":20005}""";
        Buy();
        Frames.Until(static () => ErrorDialog.Registered is { IsOpend: true });
        Buy();
        // Two requests show that the second attempt was sent and not held up by a notice as after
        // a lost answer.
        Assert.Equal(2, Asked("purchase_itemshop").Count);
    }

    /// <summary>A new day may have begun.</summary>
    [Fact]
    public void WhoeverComesFromHomeSeesWhatCanBeBoughtNow()
    {
        OpenShop();
        // The first round finds the request made by OpenShop, the second the one made on the way
        // back from home.
        foreach (var asked in new[] { 1, 2 })
        {
            Assert.Equal(asked, Asked("exchangeshop").Count);
            MainMenuController.Instance!.ChangeMenu_HomeMain();
            Frames.Run(1);
            MainMenuController.Instance.ChangeMenu_ShopMain();
            Frames.Run(1);
            Frames.Until(static () => !InputLock.IsLock);
        }
    }

    [Fact]
    public void TheShopShowsTheStonesThatANewNameHasLeft()
    {
        OpenShop();
        MyProfileDialog.Open();
        var profile = MyProfileDialog.Registered!;
        // The field has to show its loaded name before another is typed into it.
        Frames.Until(() => profile._UserName.Value == "ルカ");
        // A new name costs 50 by the constants above, which leaves 70 of 120. Set before saving,
        // as the answer carries it.
        _player = """{"users":{"id":7,"name":"アキ","vel":70}}""";
        profile._UserName.Value = "アキ";
        profile.Button_Save();
        Frames.Until(static () => Notice is not null);
        ConfirmDialog.Registered!.OnButton_Yes();
        Frames.Until(static () => Notice == "プロフィールを更新しました");
        Assert.Equal("70", Shop._FreeStone.Value);
    }

    [Fact]
    public void WhatTheStonesNoLongerPayForIsRedAfterMoreRoomWasBought()
    {
        OpenShop();
        var pill = Node.FindComponent<EasyShopParam>()!;
        Assert.Equal(pill._TextColor, pill._ProductPrice.Color);
        // Set behind the page's back: 20 no longer pay for the pill at 50, and the call that
        // follows is what has to recolour the price.
        Player.GetUser()!.vel = 20;
        Shop.OnFinishExtensionMemoria();
        Assert.Equal(pill._MissingColor, pill._ProductPrice.Color);
    }

    [Fact]
    public void WhoeverUsesSomethingFromTheHeaderStaysAtTheirShelf()
    {
        OpenShop();
        Shop._ScrollParent.SetScroll(1);
        var scrolled = Shop._ScrollParent.Scrolled;
        MainMenuController.Instance!.RefreshView();
        Assert.Equal(scrolled, Shop._ScrollParent.Scrolled);
        // If the shelves had never moved, the comparison before would hold for any refresh.
        Assert.NotEqual(0, scrolled);
    }

    [Fact]
    public void TheTabOfTheShelvesThatAreSeenIsOn()
    {
        OpenShop();
        Assert.Equal((true, false, false), Shown());
        Shop.OnButton_CoinTab();
        Assert.Equal((false, true, false), Shown());
        // The plus sign beside the stones leads back to their shelves, and the tabs must follow
        // though none was tapped.
        Node.FindComponent<SubHeaderParamView>()!.OnButton_AddGem();
        Assert.Equal((true, false, false), Shown());

        // A tab is on when its onTarget is active; all three are compared together, so two lit at
        // once would fail as well.
        static (bool Stone, bool Coin, bool Point) Shown()
        {
            var tabs = Shop.tabController;
            return (tabs.stoneTab.onTarget!.Active, tabs.coinTab.onTarget!.Active, tabs.pointTab.onTarget!.Active);
        }
    }

    [Fact]
    public void AShopThatIsStillOpeningDoesNotSayThatItIsEmpty()
    {
        OpenShop();
        // Put back by hand, as OpenShop waits until the offers are there. No offer belongs to the
        // point tab, so its list is empty and the message would otherwise be due.
        Shop._LoadingView.Active = true;
        Shop.OnButton_PointTab();
        Assert.False(Shop._EmptyView.Active);
    }

    /// <summary>A shelf shows one offer after the other.</summary>
    [Fact]
    public void AnOfferThatHasJustEndedDoesNotShowTheTimeOfTheOneBefore()
    {
        OpenShop();
        var place = Node.FindComponent<EasyShopParam>()!;
        // 150 minutes are shown as two full hours. The second offer ended a minute and a half ago
        // and must replace that text, not leave it standing.
        foreach (var (minutes, text) in new[] { (150, "あと2時間"), (-1.5, "あと1分以内") })
        {
            place.SetData(new() { id = 101, limit_at = Time.LocalNow.AddMinutes(minutes).ToString(TimeUtil.TIME_FORMAT_HYPHEN) });
            Frames.Run(2);
            Assert.Equal(text, place._LimitDate!.Value);
        }
    }

    [Fact]
    public void AnOfferIsNotSoldOutOrForPaidStonesBecauseTheOneBeforeWas()
    {
        OpenShop();
        var place = Node.FindComponent<EasyShopParam>()!;
        // Both are given as bought once. 103 has a limit of 1 and paymentType 1, so it is sold out
        // and marked for paid stones; 101 has no limit and paymentType 2, so both marks must go
        // out again.
        foreach (var (offer, isSo) in new[] { (103, true), (101, false) })
        {
            place.SetData(new() { id = offer, purchase_count = 1 });
            Assert.Equal((isSo, isSo), (place._Mask!.Active, place._ConsumeItemIcon._ChargeText!.Active));
        }
    }

    [Fact]
    public void ALineThatShowsAnotherProductSellsThatOne()
    {
        OpenShop();
        InAppPurchaseDialog.Open();
        Frames.Until(static () => InAppPurchaseDialog.Registered is { Products.Count: 2 });
        var line = Node.FindComponents<PurchaseListItem>()[0];
        // The line is filled twice, as happens when a list reuses it; the tap has to mean the
        // second product.
        foreach (var index in new[] { 0, 1 }) line.CallUpdate(index);
        line.OnClick_Product();
        Frames.Until(static () => Notice is not null);
        Assert.Contains("仙桃石 600個", Notice);
    }

    [Fact]
    public void WhoCanCarryNoMoreIsToldSoBeforeTheyPay()
    {
        OpenShop();
        // 99 is maxPossession, so not a single pill more has room.
        Player.ReceivePlayerCommon(new() { update_data = new() { items = [new() { mst_item_id = 12, amount = 99 }] } });
        Shop.OnClickItem(Shop.FilterdItemList[0]);
        Frames.Until(static () => Notice == "荷がいっぱいです");
        Assert.Null(ExchangeshopCheckDialog.Registered);
    }

    [Fact]
    public void MoneySpentBringsItsGoodsEvenWhenTheServerWasAwayAtFirst()
    {
        _isVerifying = false;
        OpenShop();
        Pay();
        Frames.Until(() => Notice?.StartsWith("エラー") == true);
        // An unconfirmed receipt stays with the store, which can therefore hand it over again.
        // Confirming it before the goods have come would lose them.
        Assert.Empty(Asked("confirm"));

        // The store hands it over again to the next screen that sells something.
        (_isVerifying, _pending) = (true, $"[{Receipt}]");
        ConfirmDialog.Registered!.OnButton_Close();
        Frames.Until(static () => ConfirmDialog.Registered is null);
        InAppPurchaseDialog.Open();
        Frames.Until(static () => Notice == "仙桃石 60個を購入しました。");
        // Confirmed after the goods were announced, and exactly once.
        Frames.Until(() => Asked("confirm").Count == 1);
    }

    [Fact]
    public void WhoMissedTheAnswerToAPaymentHearsOfItBeforeTheyPayAgain()
    {
        // The store has taken the money, but what the game server made of the receipt stays
        // unknown.
        _isAnswering = false;
        OpenShop();
        Pay();
        Frames.Until(static () => Notice?.StartsWith("お支払いは済んでいます") == true);
        ConfirmDialog.Registered!.OnButton_Close();
        Frames.Until(static () => ConfirmDialog.Registered is null);

        (_isAnswering, _pending) = (true, $"[{Receipt}]");
        ReceiptNetworkManager.Instance.PurchaseProduct(MstProduct.instance.list[0]);
        Frames.Until(static () => Notice == "仙桃石 60個を購入しました。");
        // The second attempt settled the open receipt and never reached the store's purchase, so
        // the money was asked for once.
        Assert.Single(Asked("stone"));
    }

    /// <summary>Who went on meanwhile would miss what has become of it.</summary>
    [Fact]
    public void NothingElseCanBeDoneWhileTheStoreTakesThePayment()
    {
        OpenShop();
        InAppPurchaseDialog.Open();
        Frames.Run(1);
        var answer = new TaskCompletionSource();
        // Every answer waits for this task, which keeps the payment under way for as long as the
        // test likes.
        _server.Delay = answer.Task;
        Pay();
        Frames.Run(2);
        // The back key would close the dialog if the payment didn't hold the input.
        Keys.PressBack();
        Assert.NotNull(InAppPurchaseDialog.Registered);

        answer.SetResult();
        Frames.Until(static () => Notice == "仙桃石 60個を購入しました。");
    }

    [Fact]
    public void WhoPaysAsMaintenanceBeginsReadsThatTheGoodsWillComeBeforeTheGameGoesBackToTheTitle()
    {
        OpenShop();
        _server.Client.DefMaintenance = _server.Client.Node.Add<ForceDisconnection>();
        // Maintenance meets the receipt alone; the store still sells and everything else is
        // answered as before.
        _server.Answer = request => request.Path.EndsWith("/verify_android") ? GameServerDouble.Error(503, "7") : Answer(request);
        Pay();
        Frames.Until(static () => ShownError.Message?.StartsWith("お支払いは済んでいます") == true);
        // The message about maintenance waits for this answer, so the one about the money can't be
        // covered by it.
        ShownError.Answer(yes: true);
        Frames.Until(static () => ShownError.Message?.StartsWith("メンテナンス中です") == true);
    }

    [Fact]
    public void APurchaseThatIsOpenUnderTheFormerMarkOfThisDeviceArrives()
    {
        // Has to be set before the shop opens, because opening it is what asks the store for
        // pending purchases here; no purchase dialog is involved.
        SecretSettings.Current.PurchaseSalt = "Ab3dE6gH";
        (_mark, _pending) = (Hash(Hash("Ab3dE6gH") + "7"), $"[{Receipt}]");
        OpenShop();
        Frames.Until(static () => Notice == "仙桃石 60個を購入しました。");

        // The mark is the lower-case hex hash of the salt's hash followed by 7, the player's id.
        static string Hash(string text) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(text)));
    }

    /// <summary>
    /// Under 16 the month allows 5000, so 4800 spent leave 200, and a price of exactly 200 is still
    /// allowed. A rest of 0 allows nothing, as when no age was chosen, and -1 stands for no limit
    /// at all.
    /// </summary>
    [Theory]
    [InlineData(ProductPrefs.AgeType.NoSelect, 0, 0)]
    [InlineData(ProductPrefs.AgeType.Under16, 4800, 200)]
    [InlineData(ProductPrefs.AgeType.Over16, 25000, 0)]
    [InlineData(ProductPrefs.AgeType.NoLimit, 25000, -1)]
    public void TheMonthsLimitFollowsTheAgeAndWhatWasSpent(ProductPrefs.AgeType age, int spent, int rest)
    {
        ProductPrefs.Select(age);
        Player.ReceivePlayerCommon(new() { update_data = new() { player_info = new() { month_paid_amount = spent } } });
        Assert.Equal(rest, ProductPrefs.PriceLimit);
        Assert.Equal(rest != 0, ProductPrefs.Allows(200));
    }

    [Fact]
    public void AnOfferForMoreMoneyThanAChildMaySpendIsNotSold()
    {
        OpenShop();
        ProductPrefs.Select(ProductPrefs.AgeType.Under16);
        // 9800 is more than the 5000 of a whole month, even with nothing spent yet.
        Shop.OnClickItem(new() { id = 104 });
        Frames.Until(static () => Notice == "この商品は購入できません。");
    }

    /// <summary>
    /// The order of the cases for receipts matters: silence comes before refusal, and an accepted
    /// receipt falls through to the last case. The spaces between the braces there keep them from
    /// running together with the end of the hole.
    /// </summary>
    HttpResponseMessage Answer(GameServerDouble.Request request) => request.Path switch
    {
        "/store/pending" => GameServerDouble.Plain(request.Body.Contains(_mark) ? _pending : "[]"),
        "/store/buy/stone" => GameServerDouble.Plain(Receipt),
        "/store/confirm" => new(HttpStatusCode.OK),
        "/index.php/receipt/verify_android" when !_isAnswering => GameServerDouble.Error(500),
        "/index.php/receipt/verify_android" when !_isVerifying => _server.Session("""{"res":1}"""),
        "/index.php/exchangeshop" => _server.Session($$"""{"res":0,"shop_itemshop_list":[{{Pill}},{"id":102}]}"""),
        "/index.php/exchangeshop/purchase_itemshop" => _purchase is null ? GameServerDouble.Error(500) : _server.Session(_purchase),
        _ => _server.Session($$"""{"res":0,"playercommon":{"update_data":{{_player}} } }"""),
    };

    /// <summary>
    /// The slash and the end of the path keep a request for the list apart from a purchase, whose
    /// path goes on after exchangeshop.
    /// </summary>
    List<GameServerDouble.Request> Asked(string method) => _server.Requests.FindAll(request => request.Path.EndsWith("/" + method));

    /// <summary>
    /// Agrees twice, first to the game's question and then to the store's dialog. Returns before
    /// the receipt is dealt with, so callers wait for the notice they expect. No other notice may
    /// be open at the start, or that one would be answered.
    /// </summary>
    static void Pay()
    {
        ReceiptNetworkManager.Instance.PurchaseProduct(MstProduct.instance.list[0]);
        Frames.Until(static () => Notice is not null);
        ConfirmDialog.Registered!.OnButton_Yes();
        Frames.Until(static () => StoreDialog.Registered is { IsOpend: true });
        StoreDialog.Registered!.OnButton_Yes();
    }

    /// <summary>
    /// Takes the first offer in the amount the dialog opens with. Returns when the dialog is gone,
    /// which may be before the answer is there.
    /// </summary>
    static void Buy()
    {
        Shop.OnClickItem(Shop.FilterdItemList[0]);
        Frames.Until(static () => ExchangeshopCheckDialog.Registered is { IsOpend: true });
        ExchangeshopCheckDialog.Registered!.OnButton_Yes();
        Frames.Until(static () => ExchangeshopCheckDialog.Registered is null);
    }

    static void OpenShop()
    {
        Scenes.Load(MainMenuController.SceneName);
        Frames.Until(static () => ScreenMask.instance is { Node.Active: false });
        Frames.Run(0.5);
        // Clears the remembered tab, so the shop opens with the shelves for stones.
        MenuGameData.Instance!.SelectShopCategory = ShopCategory.None;
        MainMenuController.Instance!.ChangeMenu_ShopMain();
        Frames.Until(static () => Node.FindComponent<ShopItemView>()?.FilterdItemList.Length > 0);
        // The offers may be there while input is still locked, and a tap would then be lost.
        Frames.Until(static () => !InputLock.IsLock);
    }
}
