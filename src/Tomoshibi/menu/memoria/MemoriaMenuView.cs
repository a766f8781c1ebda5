/*
 * Builds the menu page of the cards and sends each press on to the menu. The list goes through
 * MainMenuButton, the other three doors through MainMenuController. Each time the page comes in it
 * forgets the last fusion, so a card chosen earlier is not carried into enhancing or evolving.
 */
namespace Tomoshibi;

/// <summary>The four doors of the memoria cards.</summary>
public sealed class MemoriaMenuView : SubPageContent
{
    static MainMenuController Menu => MainMenuController.Instance!;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        MenuGameData.Instance!.ForgetFusion();
        SoundManager.PlayBGM((int)BGM.HOME);
    }

    public void OnButton_MemoriaList() => MainMenuButton.Instance!.OnButton_MemoriaList();

    public void OnButton_MemoriaEnhance() => Menu.ChangeMenu_MemoriaEnhanceBaseSelect();

    public void OnButton_MemoriaEvolution() => Menu.ChangeMenu_MemoriaEvolutionBaseSelect();

    public void OnButton_MemoriaSale() => Menu.ChangeMenu_MemoriaSale();

    [Template(MenuPage.Folder + nameof(MenuPage.MemoriaMenu))]
    static Node Build()
    {
        Artwork.Open("Memoria");
        var page = new MemoriaMenuView();
        // The first three doors take their place from the last number, 0 to 2; the enhancing door
        // has a layout of its own and takes none.
        return PageTemplate.Page(page, "PlaceLibrary",
            DoorTemplate.Wide("WayMemoriaList", "一覧", "集めた思い出をながめます", page.OnButton_MemoriaList, 0),
            DoorTemplate.Wide("WayMemoriaStar", "進化", "同じ札で★を上げます", page.OnButton_MemoriaEvolution, 1),
            DoorTemplate.Wide("WayMemoriaSale", "売却", "いらない札を手放します", page.OnButton_MemoriaSale, 2),
            DoorTemplate.Flame("WayMemoriaGrowth", "強化", "札を重ねて育てます", page.OnButton_MemoriaEnhance));
    }
}
