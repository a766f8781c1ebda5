/*
 * Lists the player's memoria cards and leads on to selling, evolving and enhancing them. Sorting,
 * filtering and drawing come from MemoriaListPage; this class supplies the list held in
 * MenuGameData, the key of its settings and the meaning of a tap.
 */
namespace Tomoshibi;

/// <summary>All memoria cards of the player. A tap opens a card's details, where it can be locked.</summary>
public sealed class MemoriaListView : MemoriaListPage
{
    static MainMenuController Menu => MainMenuController.Instance!;

    public override MemoriaFilterList List => MenuGameData.Instance!.MemoriaList;

    public override string Hint => "";

    protected override string UserSettingKey => "MemoriaList";

    /// <summary>
    /// Does the same as holding the card.
    /// </summary>
    public override void OnButtonSelect(Memorial memoria) => OpenDetails(memoria);

    public void OnButton_SaleList() => Menu.ChangeMenu_MemoriaSale();

    public void OnButton_Strengthen() => Menu.ChangeMenu_MemoriaEnhanceBaseSelect();

    public void OnButton_Evolution() => Menu.ChangeMenu_MemoriaEvolutionBaseSelect();

    [Template(MenuPage.Folder + nameof(MenuPage.MemoriaList))]
    static Node Build()
    {
        // RefreshCards lights the order switch while the list has this order. It is set before the
        // template runs, which reads it to build the switch.
        var page = new MemoriaListView { _OrderOfSwitch = GameSort.OrderType.DESC };
        return MemoriaListTemplate.Page(page, 9, "翠環録がありません", hasMaterials: true,
            Theme.GoButton("売却", page.OnButton_SaleList, look: ButtonLook.Night).Sized(160, 72).At(Point.BottomRight, -440, 24),
            Theme.GoButton("進化", page.OnButton_Evolution, look: ButtonLook.Night).Sized(160, 72).At(Point.BottomRight, -272, 24),
            Theme.GoButton("強化", page.OnButton_Strengthen).Sized(232, 72).At(Point.BottomRight, -24, 24));
    }
}
