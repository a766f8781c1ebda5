/*
 * Builds a row of three shortcuts and gives Go, for each, its page and the action that changes to
 * it. The list is opened as it is, while enhancing and evolving pass through Begin.
 */
namespace Tomoshibi;

/// <summary>What is most often done with cards. Enhancing and evolving begin without a chosen card.</summary>
public sealed class MemoriaSideMenu : SideMenu
{
    public void OnButton_MemoriaList() => Go(MenuPage.MemoriaList, Menu.ChangeMenu_MemoriaList);
    public void OnButton_MemoriaEnhance() => Go(MenuPage.MemoriaEnhanceBase, static () => Begin(Menu.ChangeMenu_MemoriaEnhanceBaseSelect));
    public void OnButton_MemoriaEvolution() => Go(MenuPage.MemoriaEvolutionBase, static () => Begin(Menu.ChangeMenu_MemoriaEvolutionBaseSelect));

    /// <summary>
    /// Forgets before changing the page, because the enhancing page marks the card that
    /// MenuGameData still holds.
    /// </summary>
    static void Begin(Action changeMenu)
    {
        MenuGameData.Instance!.ForgetFusion();
        changeMenu();
    }

    public static SideMenu Build()
    {
        var menu = new MemoriaSideMenu();
        return WayTemplate.Row(menu,
            WayTemplate.Way("Accessory", "一覧", menu.OnButton_MemoriaList),
            WayTemplate.Way("Plus", "強化", menu.OnButton_MemoriaEnhance),
            WayTemplate.Way("Summon", "進化", menu.OnButton_MemoriaEvolution));
    }
}
