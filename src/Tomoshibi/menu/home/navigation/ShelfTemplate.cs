/*
 * Builds the menu's bottom shelf and ties it to a MainMenuButton, whose methods answer the
 * presses. Build creates that component first, so that the parts can bind to it and be stored in
 * its fields, and attaches it to the finished board last. The board starts below the screen's
 * edge, and tweens for its position and for the shade are handed to the component to play. The
 * shade is returned separately, for the caller to place.
 */
using Tomoshibi.UISA;
using static Tomoshibi.MainMenuButton;

namespace Tomoshibi;

/// <summary>The shelf at the bottom of the menu: eight areas of equal width, and the button that raises it.</summary>
static class ShelfTemplate
{
    /// <summary>
    /// WayTemplate also measures from this, to set its row of buttons above the raised shelf.
    /// </summary>
    public const float Height = 88;

    // How far below the screen the lowered shelf lies: with the glow of its edge.
    const float Hidden = Height + 8;

    /// <summary>
    /// Width and height of an area's icon.
    /// </summary>
    const float Sign = 38;
    static readonly Color s_lit = Color.FromHex("#fff1c2");

    /// <param name="shade">Lies over the page while the shelf is raised above it.</param>
    public static MainMenuButton Build(out Component shade)
    {
        // Its node doesn't exist yet, but its methods can already be bound to the buttons below.
        var menu = new MainMenuButton();
        (string Sign, string Name, Action Pressed, ViewType Lock)[] areas =
        [
            ("Home", "ホーム", menu.OnButton_MenuHome, ViewType.None),
            ("Quest", "クエスト", menu.OnButton_MenuQuest, ViewType.None),
            ("Friend", "編成", menu.OnButton_MenuFormation, ViewType.None),
            ("Unit", "仲間", menu.OnButton_MenuUnit, ViewType.None),
            ("Accessory", "翠環録", menu.OnButton_MenuMemoria, ViewType.MemoriaMain),
            ("Lantern", "遠征", menu.OnButton_MenuExpedition, ViewType.ExpeditionMain),
            ("Summon", "召喚", menu.OnButton_MenuSummon, ViewType.None),
            ("Gear", "その他", menu.OnButton_MenuOther, ViewType.None),
        ];
        // The order of the areas matters: the badges below find their button by casting a
        // ContentType to an index. A moved row would put a mark on the wrong button.
        menu._BottomButtons = [.. areas.Select(area => Look(area.Sign, area.Name))];

        var board = Theme.Frame("Shelf");
        (board.UINode.AnchorMin, board.UINode.AnchorMax, board.UINode.Pivot) = (Point.BottomLeft, Point.BottomRight, Point.Bottom);
        board.UINode.SizeDelta = new(0, Height);
        // Starts 96 units down, 88 for the shelf and 8 for the glow, which is also where the tween
        // below starts from.
        board.UINode.AnchoredPosition = new(0, -Hidden);
        for (var i = 0; i < areas.Length; i++) board.With(Area(menu._BottomButtons[i], areas[i].Pressed, areas[i].Lock, i, areas.Length));
        menu._BottomButtons[(int)ContentType.Summon].With(UserNoticeIcon.Badge(NoticeType.FreeGacha).At(Point.Top, 34, 2));
        menu._BottomButtons[(int)ContentType.Other].With(OtherMark());
        menu._MainMenuWindowTween = board.Node.Add(new TweenPosition { From = new(0, -Hidden, 0), Duration = 0.2f });

        var menuButton = MenuButton(menu);
        menu._MenuButton = menuButton.Node;
        // The menu button gets a layer of its own across the board, so that the tutorial can hide
        // it without touching the areas.
        var wayOut = new UINode("WayOut").Add(new CanvasGroup()).Filling().With(menuButton);
        board.Node.Add(new DisactiveOnTutorial { _DisactiveObj = wayOut.Node });
        shade = Shade(menu);
        return board.With(wayOut).Node.Add(menu);
    }

    /// <summary>
    /// Gives an area its equal share of the width by anchors, so the shelf fits any window. Place 2
    /// of 8 reaches from 0.25 to 0.375, less 2 units at either side.
    /// </summary>
    static Component Area(SwitchUI look, Action pressed, ViewType feature, int place, int count)
    {
        var area = Theme.TapArea(pressed, look.UINode).Filling(2, 0, 2, 0).With(look);
        (area.UINode.AnchorMin, area.UINode.AnchorMax) = (new((float)place / count, 0), new((float)(place + 1) / count, 1));
        // The tutorials count the areas from 1.
        area.Node.Add(new TutorialTag { TagId = place + 1 });
        // An area with ViewType.None is never locked. The others get a cover, which is given the
        // name that Look wrote on the node.
        return feature == ViewType.None ? area : FeatureUnlockView.Cover(area, look.Name, feature);
    }

    /// <summary>
    /// The dot is a child of the node that carries OtherMenuNewIcon, so switching the dot off
    /// leaves the component itself active.
    /// </summary>
    static Component OtherMark()
    {
        var dot = Theme.Picture("BadgeDot").Sized(18, 18);
        return new UINode("Notice").Add(new OtherMenuNewIcon { _Notice = dot.Node }).Sized(18, 18).At(Point.Top, 30, -6).With(dot);
    }

    /// <summary>
    /// Makes both appearances in full, lit and unlit, and lets SwitchUI choose between them.
    /// </summary>
    static SwitchUI Look(string sign, string name)
    {
        var glow = Theme.Picture("Glow", Theme.Flame.WithAlpha(0.45f)).Sized(170, 110);
        var edge = new UINode("Edge").Add(new Image { Color = s_lit, RaycastTarget = false }).Sized(92, 4).At(Point.Top);
        var on = Whole(glow, edge, Picture(sign, s_lit), Name(name, s_lit));
        var off = Whole(Picture(sign, Theme.Moonlight), Name(name, Theme.Cream));
        return new UINode(name).Add(new SwitchUI { _OnTarget = on.Node, _OffTarget = off.Node }).Filling().With(on, off);
    }

    static Component Whole(params ReadOnlySpan<Component> parts) => new UINode("Look").Add(new CanvasGroup()).Filling().With(parts);

    static Component Picture(string sign, Color color) => Theme.Picture("Icon" + sign, color).Sized(Sign, Sign).At(Point.Top, 0, -12);

    static Component Name(string name, Color color) => Theme.Caption(name, Theme.ButtonText, color).Sized(140, 26).At(Point.Bottom, 0, 9);

    static ButtonSA MenuButton(MainMenuButton menu)
    {
        var (cross, lines) = (Theme.Picture("IconClose", Theme.Gold), Theme.Picture("IconMenu", Theme.Gold));
        var button = Theme.RoundButton(null, menu.OnButton_MainMenu).Sized(68, 68).With(cross, lines);
        menu._MenuSign = button.Node.Add(new SwitchUI { _OnTarget = cross.Node, _OffTarget = lines.Node });
        // Measured from the board's lower edge: 96 + 22 = 118. While the board lies 96 below the
        // screen, the button therefore still stands 22 above the screen's edge, and it rides up
        // with the shelf.
        button.UINode.At(Point.BottomLeft, 22, Hidden + 22);
        return button;
    }

    /// <summary>
    /// Covers the page and takes its touches: a tap or the back key does the same as the menu
    /// button.
    /// </summary>
    static Component Shade(MainMenuButton menu)
    {
        var shade = new UINode("Shade").Add(new Image { Color = Color.FromHex("#080b24") }).Filling();
        var button = shade.Node.Add(new Button { Transition = SelectableTransition.None }).OnBackKey(priority: 1);
        button.Clicked.Bind(menu.OnButton_MainMenu);
        menu._BackScreen = shade.Node.Add(new TweenAlpha { From = 0, To = 0.66f, Duration = 0.2f });
        menu._BackScreen.Finished.Bind(menu.OnBackScreenFinished);
        return shade;
    }
}
