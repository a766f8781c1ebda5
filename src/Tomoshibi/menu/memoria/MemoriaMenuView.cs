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

    public void OnButton_MemoriaList() => Menu.ChangeMenu_MemoriaList();

    public void OnButton_MemoriaEnhance() => Menu.ChangeMenu_MemoriaEnhanceBaseSelect();

    public void OnButton_MemoriaEvolution() => Menu.ChangeMenu_MemoriaEvolutionBaseSelect();

    public void OnButton_MemoriaSale() => Menu.ChangeMenu_MemoriaSale();

    [Template(MenuPage.Folder + nameof(MenuPage.MemoriaMenu))]
    static Node Build()
    {
        var page = new MemoriaMenuView();
        return PageTemplate.Page(page, "PlaceLibrary",
            PageTemplate.WayOfFour("Accessory", "一覧", "集めた思い出をながめます", page.OnButton_MemoriaList, 0),
            PageTemplate.WayOfFour("Plus", "強化", "札を重ねて育てます", page.OnButton_MemoriaEnhance, 1),
            PageTemplate.WayOfFour("Summon", "進化", "同じ札で★を上げます", page.OnButton_MemoriaEvolution, 2),
            PageTemplate.WayOfFour("Shop", "売却", "いらない札を手放します", page.OnButton_MemoriaSale, 3));
    }
}
