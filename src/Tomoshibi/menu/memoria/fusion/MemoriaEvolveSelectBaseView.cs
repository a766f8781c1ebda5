/*
 * Lists the cards from which the one to evolve is chosen, with CanEvolve behind both the masks and
 * the taps that count.
 */
namespace Tomoshibi;

/// <summary>Which card is to evolve.</summary>
public sealed class MemoriaEvolveSelectBaseView : MemoriaSelectBaseView
{
    public const string Empty = "進化できる翠環録がありません";

    protected override string UserSettingKey => "MemoriaEvolveBaseList";

    /// <summary>
    /// Completed rarity is tested first because CanChoose is false for it too, and would otherwise
    /// label it "進化不可".
    /// </summary>
    public override MemoriaMark MarkOf(Memorial memoria) =>
        MemoriaManager.GetRarityCompleted(memoria) ? new(IsMasked: true, Note: "進化Max")
        : !CanChoose(memoria) ? new(IsMasked: true, Note: "進化不可")
        : new(IsChosen: MenuGameData.Instance!.SelectedMemoria?.id == memoria.id);

    protected override bool CanChoose(Memorial memoria) => MemoriaEvolveMenuView.CanEvolve(memoria);

    protected override void GoOn(MainMenuController menu) => menu.ChangeMenu_MemoriaEvolutionMain();

    /// <summary>
    /// True sorts above false, so cards that can evolve come first; the sort is stable and keeps
    /// the given order within both groups.
    /// </summary>
    protected override IEnumerable<Memorial> Arrange(List<Memorial> sorted) => sorted.OrderByDescending(CanChoose);

    [Template(MenuPage.Folder + nameof(MenuPage.MemoriaEvolutionBase))]
    static Node Build() => MemoriaListTemplate.Page(new MemoriaEvolveSelectBaseView(), 9, Empty, hasMaterials: false);
}
