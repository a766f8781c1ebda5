/*
 * Builds the node trees of the shop pages in code and ties their parts to the fields that the
 * views fill later. Build makes the market page, and Page adds the shelves, the empty sign and the
 * voice player that a ShopView needs, for the event stall too. Shelf and Offer make the rows of
 * the list, OnPaper the same offer for the check dialog, and Purse the box of currencies at the
 * bottom. Texts that depend on the player or the offer start empty.
 */
using Tomoshibi.Game.Scene;
using Tomoshibi.Game.Scene.Shop;
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The layout of the shops: shelves of four offers, and below them what the player can spend.</summary>
static class ShopTemplate
{
    /// <summary>
    /// Width and Height are those of one offer, and Gap is the space between two of them and
    /// between shelves.
    /// </summary>
    const float Width = 290;
    const float Height = 208;
    const float Gap = 16;
    const float IconSize = 88;

    /// <summary>The distance between the items in a purse: those that serve as money.</summary>
    public const float ItemPitch = 148;

    /// <summary>
    /// The colour for a price the player can't pay, for use on the paper of the dialogs.
    /// </summary>
    public static readonly Color MissingOnPaper = Color.FromHex("#c02030");

    [Template(MenuPage.Folder + nameof(MenuPage.ShopList))]
    static Node Build()
    {
        var page = new ShopItemView
        {
            _LimitDate = Theme.Caption("", Theme.ButtonText, Theme.Gold, Alignment.Right).Sized(260, 40).At(Point.TopRight, -24, -78),
            _FreeStone = Number(),
            _ChargeStone = Number(),
            _ZecPoint = Number(),
            _CoinAmounts = [Number(), Number(), Number()],
            _CoinIcons = [ShopConsumeIcon.Build(40), ShopConsumeIcon.Build(40), ShopConsumeIcon.Build(40)],
        };
        // Must be set before the tabs are made, because the local function Tab passes the group to
        // each toggle.
        var group = page.tabController = new ShopTabController();
        group.stoneTab = Tab(ShopCategory.Vel, page.OnButton_StoneTab);
        group.coinTab = Tab(ShopCategory.Coin, page.OnButton_CoinTab);
        group.pointTab = Tab(ShopCategory.Point, page.OnButton_PointTab);
        var tabs = TabTemplate.Row([group.stoneTab, group.coinTab, group.pointTab], 212).At(Point.TopLeft, 348, -78);
        // The controller needs a node of its own in the tree, and the row of tabs lends it one.
        tabs.Node.Add(group);
        var loading = Theme.Caption("店をひらいています……").Sized(400, 40).At(Point.Center);
        // Stays hidden until OpenShop shows it. It has the same place as the empty sign made in
        // Page.
        loading.Node.Active = false;
        page._LoadingView = loading.Node;

        // All three purses stand in the same corner; UpdateGroupTab shows the one for the chosen
        // tab and hides the others.
        var stones = Purse(208, (Theme.Picture("CurrencyStone"), "無償", page._FreeStone), (Theme.Picture("CurrencyStone"), "有償", page._ChargeStone));
        // Zip pairs icon and amount by position, so both arrays must keep the order copper,
        // silver, gold. The names stay empty, as the icons tell the coins apart.
        var coins = Purse(ItemPitch, [.. page._CoinIcons.Zip(page._CoinAmounts, static (icon, amount) => ((Component)icon, "", amount))]);
        var points = Purse(184, (Theme.Picture("CurrencyGold"), "", page._ZecPoint));
        (page._StoneAmountRoot, page._CoinAmountRoot, page._PointAmountRoot) = (stones.Node, coins.Node, points.Node);
        return Page(page, PageTemplate.Place("PlaceMarket"),
            tabs, page._LimitDate, loading, stones, coins, points,
            Theme.GoButton("所持枠を増やす", page.OnButton_ExtensionMemoria, look: ButtonLook.Night).Sized(256, 72).At(Point.BottomRight, -336, 24),
            Theme.GoButton("仙桃石を買う", page.OnButton_BuyStone).Sized(296, 72).At(Point.BottomRight, -24, 24));

        SwitchToggle Tab(ShopCategory category, Action pressed) =>
            TabTemplate.OnPlace(ShopManager.GetCategoryName(category), 204, pressed, group);
    }

    /// <summary>Shelves in a place, and what stands around them.</summary>
    public static Node Page(ShopView page, Component place, params ReadOnlySpan<Component> parts)
    {
        // One shelf is built here and handed to the list, whose rows are filled by
        // ShopListItem.CallUpdate.
        var list = PageTemplate.LongList(Shelf(), toEdge: 112);
        var empty = Theme.Caption("いまは、品物がありません", color: Theme.Moonlight).Sized(500, 40).At(Point.Center);
        empty.Node.Active = false;
        (page._ScrollParent, page._EmptyView) = (list._LimitedController, empty.Node);
        // Both shop views speak through this player, so a page has to be built through Page before
        // it can play a voice.
        page._VoicePlayer = new UINode("Keeper").Add(new SimpleSoundPlayer());
        return PageTemplate.Page(page, place, [empty, list, page._VoicePlayer, .. parts]);
    }

    /// <summary>The offer once more, in the dialog that sells it.</summary>
    public static EasyShopParam OnPaper()
    {
        // Unlike Offer, this leaves _LimitDateRoot, _LimitDate and _Mask unset, so code that fills
        // an EasyShopParam has to allow for their absence. The colours are given because the text
        // stands on light paper.
        var param = new EasyShopParam
        {
            _ProductIcon = IconTemplate.Common(112).At(Point.TopLeft, 0, 0),
            _ProductName = Theme.Label("", Theme.LargeText, alignment: Alignment.Left).Sized(480, 36).At(Point.TopLeft, 132, 0),
            _ProductComment = Theme.Label("", Theme.SmallText, Theme.FaintInk, Alignment.TopLeft).Sized(490, 54).At(Point.TopLeft, 132, -42),
            _ProductPossassion = Theme.Label("", Theme.SmallText, alignment: Alignment.Left).Sized(140, 28).At(Point.TopLeft, 132, -90),
            _ProductRest = Theme.Label("", Theme.SmallText, alignment: Alignment.Left).Sized(160, 28).At(Point.TopLeft, 280, -90),
            _ProductPrice = Theme.Label("", alignment: Alignment.Right).Sized(90, 28).At(Point.TopRight, 0, -88),
            _ConsumeItemIcon = ShopConsumeIcon.Build(32),
            _TextColor = Theme.Ink,
            _MissingColor = MissingOnPaper,
        };
        param._ProductName.Bold = true;
        // A dark ground for the currency's icon: some are too bright for paper.
        var purse = Theme.Frame("Purse").Sized(44, 40).At(Point.TopRight, -90, -82).With(param._ConsumeItemIcon);
        return new UINode("Offer").Add(param).Sized(620, 124).With(
            param._ProductIcon, param._ProductName, param._ProductComment, param._ProductPossassion, param._ProductRest, purse, param._ProductPrice);
    }

    static UINode Shelf()
    {
        var shelf = new ShopListItem
        {
            _IconList = [.. Enumerable.Range(0, ShopView._ContentsItemCount).Select(static column => Offer().At(Point.Left, column * (Width + Gap)))],
        };
        // The last offer needs no gap after it: four offers make 4 × 306 - 16 = 1,208 in width.
        // The height of 208 + 16 = 224 includes the gap to the next shelf.
        return new UINode("Shelf").Add(shelf).Sized(ShopView._ContentsItemCount * (Width + Gap) - Gap, Height + Gap).With(shelf._IconList).UINode;
    }

    static EasyShopParam Offer()
    {
        var time = Theme.Label("", Theme.SmallText, Theme.Cream).Filling(top: -2);
        // The plate sticks out 8 above the offer's upper edge. Plate and text are switched
        // together through _LimitDateRoot.
        var limit = Theme.Frame("PlatePlain").Sized(96, 26).At(Point.TopRight, -12, 8).With(time);
        (limit.Color, limit.RaycastTarget) = (Theme.Closing, false);
        // Covers the offer with a half-dark sheet. It takes no raycasts, so the offer below can
        // still be tapped.
        var soldOut = Theme.Frame("PlatePlain").Filling(2, 2, 2, 2).With(Theme.Caption("売り切れ").Sized(Width - 28, 42).At(Point.Bottom, 0, 10));
        (soldOut.Color, soldOut.RaycastTarget) = (Theme.Night.WithAlpha(0.6f), false);
        var param = new EasyShopParam
        {
            _ProductIcon = IconTemplate.Common(IconSize).At(Point.TopLeft, 14, -14),
            _ProductName = Theme.Caption("", Theme.ButtonText, alignment: Alignment.TopLeft).Sized(178, 52).At(Point.TopLeft, 112, -14),
            _ProductPossassion = Theme.Caption("", Theme.SmallText, Theme.Moonlight, Alignment.Left).Sized(90, 26).At(Point.TopLeft, 112, -74),
            _ProductRest = Theme.Caption("", Theme.SmallText, alignment: Alignment.Right).Sized(90, 26).At(Point.TopRight, -12, -74),
            _ProductComment = Theme.Caption("", Theme.SmallText, Theme.Moonlight, Alignment.TopLeft).Sized(Width - 28, 46).At(Point.TopLeft, 14, -108),
            _ProductPrice = Theme.Caption("").At(Point.Center, 14),
            _ConsumeItemIcon = ShopConsumeIcon.Build(32).At(Point.Center, -48),
            _LimitDateRoot = limit.Node,
            _LimitDate = time,
            _Mask = soldOut.Node,
        };
        param._ProductName.Bold = param._ProductPrice.Bold = true;
        // Icon, price plate and the two overlays let taps through, so that they reach the tap area
        // around the whole offer.
        param._ProductIcon._Icon.RaycastTarget = false;
        // Width - 28 leaves a margin of 14 on either side: 290 - 28 = 262.
        var price = Theme.Frame("Purse").Sized(Width - 28, 42).At(Point.Bottom, 0, 12).With(param._ConsumeItemIcon, param._ProductPrice.Sized(120, 30));
        price.RaycastTarget = false;
        var glass = Theme.Frame("Glass").Filling().With(
            param._ProductIcon, param._ProductName, param._ProductPossassion, param._ProductRest, param._ProductComment, price, soldOut, limit);
        // The param is added to the tap area's own node, so when ShopListItem switches its node
        // off, the whole offer disappears with its tap area.
        return Theme.TapArea(param.OnTap, glass.UINode).Sized(Width, Height).With(glass).Node.Add(param);
    }

    public static Text Number()
    {
        // Has no size of its own: it fills the slot it is put in and keeps 8 free at the right.
        var number = Theme.Caption("", alignment: Alignment.Right).Filling(right: 8);
        number.Bold = true;
        return number;
    }

    /// <summary>What the player has of some currencies.</summary>
    /// <param name="pitch">From one to the next.</param>
    public static Component Purse(float pitch, params ReadOnlySpan<(Component Icon, string Name, Text Amount)> currencies)
    {
        // The width starts at 0 and is set by the ContentFitter from what the layout holds; three
        // coins at a pitch of 148 need 444 for their slots.
        var purse = Theme.Frame("Glass").Sized(0, 72).At(Point.BottomLeft, 128, 24);
        purse.Node.Add(new HorizontalLayout { Padding = new(0, 0, 8, 0) });
        purse.Node.Add(new ContentFitter { Width = Fit.Preferred });
        foreach (var (icon, name, amount) in currencies)
        {
            // Each slot holds the icon at the left, the name from 60 on and the amount at the
            // right, so the pitch must be wide enough for all three.
            purse.With(new UINode("Currency").Add(new CanvasGroup()).Sized(pitch, 72)
                .With(icon.Sized(40, 40).At(Point.Left, 14), Theme.Caption(name, Theme.SmallText, Theme.Moonlight, Alignment.Left).Filling(left: 60), amount));
        }

        return purse;
    }
}
