namespace Tomoshibi;

/// <summary>Raised over pages of the home area, such as the shop: the people, the player's parties, and who is lent to others.</summary>
public sealed class HomeSideMenu : SideMenu
{
    public void OnButton_UnitList() => Go(MenuPage.UnitList, Menu.ChangeMenu_UnitList);
    public void OnButton_FormationParty() => Go(MenuPage.FormationParty, Menu.ChangeMenu_FormationEdit);
    public void OnButton_FormationSupport() => Go(MenuPage.FormationSupport, Menu.ChangeMenu_FormationSupport);

    public static SideMenu Build()
    {
        var menu = new HomeSideMenu();
        return WayTemplate.Row(menu,
            WayTemplate.Way("Unit", "仲間", menu.OnButton_UnitList),
            WayTemplate.Way("Friend", "部隊編成", menu.OnButton_FormationParty),
            WayTemplate.Way("Heart", "助っ人", menu.OnButton_FormationSupport));
    }
}
