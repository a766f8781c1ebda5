namespace Tomoshibi;

/// <summary>Which card is to evolve. A tap chooses, and leads on.</summary>
public sealed class MemoriaEvolveSelectBaseView : MemoriaListPage
{
    public override MemoriaFilterList List => MenuGameData.Instance!.MemoriaList;

    protected override string UserSettingKey => "MemoriaEvolveBaseList";

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        MenuGameData.Instance!.EnterFusionView(MemoriaFusionViewType.SelectBase);
        base.BeginPageIn(thisMoniker, prevMoniker);
    }

    public override void OnButtonSelect(Memorial memoria)
    {
        if (!MemoriaEvolveMenuView.CanEvolve(memoria)) return;

        MenuGameData.Instance!.SelectFusionBase(memoria);
        MainMenuController.Instance?.ChangeMenu_MemoriaEvolutionMain();
    }

    public override MemoriaMark MarkOf(Memorial memoria) =>
        MemoriaManager.GetRarityCompleted(memoria) ? new(IsMasked: true, Note: "進化Max")
        : !MemoriaEvolveMenuView.CanEvolve(memoria) ? new(IsMasked: true, Note: "進化不可")
        : new(IsChosen: MenuGameData.Instance!.SelectedMemoria?.id == memoria.id);

    protected override IEnumerable<Memorial> Arrange(List<Memorial> sorted) => sorted.OrderByDescending(MemoriaEvolveMenuView.CanEvolve);

    [Template(MenuPage.Folder + nameof(MenuPage.MemoriaEvolutionBase))]
    static Node Build() => MemoriaListTemplate.Page(new MemoriaEvolveSelectBaseView(), 9, "進化できる翠環録がありません", hasMaterials: false);
}
