/*
 * Lists the cards for enhancing and leads on to the enhancing page. A card at its cap stays in the
 * list, masked and last even if it is worn, since Arrange tests the cap first. OrderBy is stable,
 * so the order that was handed in holds within each group.
 */
namespace Tomoshibi;

/// <summary>Which card is to be enhanced.</summary>
public sealed class MemoriaEnhanceBaseSelect : MemoriaSelectBaseView
{
    public const string Empty = "強化できる翠環録がありません";

    protected override string UserSettingKey => "MemoriaEnhanceBaseList";

    /// <summary>
    /// With no card selected the id compared is null, which equals no card's id, so nothing is
    /// marked as chosen.
    /// </summary>
    public override MemoriaMark MarkOf(Memorial memoria) => CanChoose(memoria)
        ? new(IsChosen: MenuGameData.Instance!.SelectedMemoria?.id == memoria.id)
        : new(IsMasked: true, Note: "LvMax");

    protected override bool CanChoose(Memorial memoria) => !MemoriaManager.GetLevelCompleted(memoria);

    protected override void GoOn(MainMenuController menu) => menu.ChangeMenu_MemoriaEnhanceMain();

    /// <summary>What is worn comes first, what can't rise any more last.</summary>
    protected override IEnumerable<Memorial> Arrange(List<Memorial> sorted) =>
        sorted.OrderBy(static card => MemoriaManager.GetLevelCompleted(card) ? 2 : MemoriaManager.IsEquippedMemoria(card) ? 0 : 1);

    [Template(MenuPage.Folder + nameof(MenuPage.MemoriaEnhanceBase))]
    static Node Build() => MemoriaListTemplate.Page(new MemoriaEnhanceBaseSelect(), 9, Empty, hasMaterials: false);
}
