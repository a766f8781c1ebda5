using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>Everything that has no place of its own in the menu.</summary>
public sealed class OtherMenuView : SubPageContent
{
    const int Columns = 4;
    const int Rows = 4;
    const float Width = 296;
    const float Height = 88;
    const float Gap = 16;
    const float WideWidth = Width * 2 + Gap;

    /// <summary>Soul pieces can summon somebody.</summary>
    public Node NoticeSoulpieceIcon = null!;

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

    public override void OnRefresh() => NoticeSoulpieceIcon.Active = ItemManager.GetEnableUnitSummonSoulpiece().Count > 0;

    [Template(MenuPage.Folder + nameof(MenuPage.Other))]
    static Node Build()
    {
        var page = new OtherMenuView();
        var items = Tile("Material", "持ち物", page.OnButton_ItemList);
        var mark = Theme.Picture("BadgeDot").Sized(22, 22).At(Point.TopRight, 5, 5);
        page.NoticeSoulpieceIcon = mark.Node;
        var friends = Tile("Friend", "フレンド", page.OnButton_Friend);
        friends.Node.Children[0].Children.Add(UserNoticeIcon.Badge(NoticeType.FriendApply).Node);
        ButtonSA[] tiles =
        [
            Tile("Unit", "プロフィール", page.OnButton_MyProfile),
            friends,
            items.With(mark),
            Tile("Plus", "所持枠を増やす", page.OnButton_EquipmentExtension),

            Tile("News", "図鑑", page.OnButton_Dictionary).Sized(WideWidth, Height),
            Tile("Story", "物語の記録", page.OnButton_History).Sized(WideWidth, Height),

            Tile("Guide", "旅の手引き", page.OnButton_BeginnersGuide),
            Tile("Mission", "パネルミッション", page.OnButton_BeginnersPanelMission),
            Help("Help", "ヘルプ", UrlType.Help),
            Help("Mail", "お問い合わせ", UrlType.MailTo),

            Tile("Gear", "オプション", page.OnButton_Option),
            Tile("Lock", "データ引き継ぎ", page.OnButton_TakeoverSettings),
            Tile("Summon", "公式サイト", page.OnButton_OfficialSite),
            Tile("Home", "タイトルに戻る", page.OnButton_ReturnToTitle),
        ];
        var grid = new UINode("Tiles").Add(new CanvasGroup()).Sized(Columns * (Width + Gap) - Gap, Rows * (Height + Gap) - Gap).At(Point.Center, 0, -10);
        var (x, y) = (0f, 0f);
        foreach (var tile in tiles)
        {
            grid.With(tile.At(Point.TopLeft, x, -y));
            x += tile.UINode.Size.X + Gap;
            if (x > grid.UINode.Size.X) (x, y) = (0, y + Height + Gap);
        }

        return PageTemplate.Page(page, "PlaceLibrary", grid);
    }

    static ButtonSA Help(string sign, string name, UrlType type)
    {
        var help = new HelpButton { _UrlType = type, _RootView = ViewType.OtherMain };
        var tile = Tile(sign, name, help.OnButton_OpenView);
        tile.Node.Add(help);
        return tile;
    }

    static ButtonSA Tile(string sign, string name, Action pressed)
    {
        var glass = Theme.Frame("Glass").Filling().With(
            Theme.Picture("Icon" + sign, Theme.Gold).Sized(38, 38).At(Point.Left, 22),
            Theme.Caption(name, alignment: Alignment.Left).Filling(78, 0, 8, 0));
        return Theme.TapArea(pressed, glass.UINode).Sized(Width, Height).With(glass);
    }
}
