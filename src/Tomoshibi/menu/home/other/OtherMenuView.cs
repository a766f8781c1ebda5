/*
 * Builds the menu page that gathers the remaining destinations: two wide doors and a grid of small
 * tiles. Tiles and doors call the page's OnButton methods, which pass the tap on to
 * MainMenuController or MainMenuButton; the help and mail tiles carry a HelpButton instead.
 * Entering the page starts the home music and refreshes the mark on the items tile, while the
 * badge on the friends tile keeps itself up to date.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>Everything that has no place of its own in the menu.</summary>
public sealed class OtherMenuView : SubPageContent
{
    const int Columns = 2;
    const float Width = 296;
    const float Height = 72;
    const float Gap = 16;
    const float RowGap = 8;

    /// <summary>Soul pieces can summon somebody.</summary>
    public Node NoticeSoulpieceIcon = null!;

    /// <summary>
    /// Looked up at each use, so both instances have to exist by the time a button is pressed, not
    /// when the page is built.
    /// </summary>
    static MainMenuController Menu => MainMenuController.Instance!;
    static MainMenuButton Shelf => MainMenuButton.Instance!;

    public void OnButton_MyProfile() => Shelf.OnButtonSub_MyProfile();
    public void OnButton_Friend() => Menu.ChangeMenu_FriendMain();
    public void OnButton_ItemList() => Shelf.OnButtonSub_ItemList();
    public void OnButton_EquipmentExtension() => Shelf.OnButtonSub_EquipmentExtension();
    public void OnButton_Dictionary() => Menu.ChangeMenu_Dictionary();
    public void OnButton_History() => Menu.ChangeMenu_History();
    public void OnButton_BeginnersGuide() => Shelf.OnButton_BeginersGuide();
    public void OnButton_BeginnersPanelMission() => Shelf.OnButton_PanelMission();
    public void OnButton_Option() => Shelf.OnButtonSub_Option();
    public void OnButton_TakeoverSettings() => Shelf.OnButtonSub_Inheritance();
    public void OnButton_OfficialSite() => Shelf.OnButtonSub_OfficialSite();
    public void OnButton_ReturnToTitle() => Shelf.OnButton_TitleBack();

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        SoundManager.PlayBGM((int)BGM.HOME);
        OnRefresh();
    }

    /// <summary>
    /// Runs on entering through BeginPageIn and on a refresh of the page; Build has to have set the
    /// mark's node before.
    /// </summary>
    public override void OnRefresh() => NoticeSoulpieceIcon.Active = ItemManager.GetEnableUnitSummonSoulpiece().Count > 0;

    [Template(MenuPage.Folder + nameof(MenuPage.Other))]
    static Node Build()
    {
        Artwork.Open("Dictionary");
        // Created before the tiles, because they are bound to its handlers.
        var page = new OtherMenuView();
        var items = Tile("Material", "持ち物", page.OnButton_ItemList);
        var mark = Theme.Picture("BadgeDot").Sized(22, 22).At(Point.TopRight, 5, 5);
        page.NoticeSoulpieceIcon = mark.Node;
        var friends = Tile("Friend", "フレンド", page.OnButton_Friend);
        // The badge goes into the tile's first child, so this depends on the order in which Tile
        // puts its parts together.
        friends.Node.Children[0].Children.Add(UserNoticeIcon.Badge(NoticeType.FriendApply).Node);
        ButtonSA[] tiles =
        [
            Tile("Unit", "プロフィール", page.OnButton_MyProfile),
            friends,
            items.With(mark),
            Tile("Plus", "所持枠を増やす", page.OnButton_EquipmentExtension),
            Tile("Guide", "旅の手引き", page.OnButton_BeginnersGuide),
            Tile("Mission", "パネルミッション", page.OnButton_BeginnersPanelMission),
            Help("Help", "ヘルプ", UrlType.Help),
            Help("Mail", "お問い合わせ", UrlType.MailTo),

            Tile("Gear", "オプション", page.OnButton_Option),
            Tile("Lock", "データ引き継ぎ", page.OnButton_TakeoverSettings),
            Tile("Summon", "公式サイト", page.OnButton_OfficialSite),
            Tile("Home", "タイトルに戻る", page.OnButton_ReturnToTitle),
        ];
        // Twelve tiles make six rows: 2 * 312 - 16 = 608 wide and 6 * 80 - 8 = 472 high, without a
        // gap after the last column or row. The division drops a remainder, so the number of tiles
        // has to stay a multiple of Columns.
        var grid = new UINode("Tiles").Add(new CanvasGroup()).Sized(Columns * (Width + Gap) - Gap, tiles.Length / Columns * (Height + RowGap) - RowGap).At(Point.Center, 312, -18);
        // Tiles fill row by row: index 5 is column 1 of row 2, at 312, -160.
        for (var i = 0; i < tiles.Length; i++) grid.With(tiles[i].At(Point.TopLeft, i % Columns * (Width + Gap), -(i / Columns) * (Height + RowGap)));
        return PageTemplate.Page(page, "PlaceLibrary",
            DoorTemplate.Wide("WayCards", "図鑑", "旅の道で出会ったすべて", page.OnButton_Dictionary, 0, height: 232),
            DoorTemplate.Wide("WayRecords", "物語の記録", "読んだ物語を、もう一度", page.OnButton_History, 1, height: 232), grid);
    }

    /// <summary>
    /// The HelpButton must be added to the tile's node, because it looks up its table row when
    /// created there; without the row a tap only writes a log entry.
    /// </summary>
    static ButtonSA Help(string sign, string name, UrlType type)
    {
        var help = new HelpButton { _UrlType = type, _RootView = ViewType.OtherMain };
        var tile = Tile(sign, name, help.OnButton_OpenView);
        tile.Node.Add(help);
        return tile;
    }

    static ButtonSA Tile(string sign, string name, Action pressed)
    {
        // The caption starts at 78, clear of the icon, which ends at 22 + 38 = 60.
        var glass = Theme.Frame("Glass").Filling().With(
            Theme.Picture("Icon" + sign, Theme.Gold).Sized(38, 38).At(Point.Left, 22),
            Theme.Caption(name, alignment: Alignment.Left).Filling(78, 0, 8, 0));
        return Theme.TapArea(pressed, glass.UINode).Sized(Width, Height).With(glass);
    }
}
