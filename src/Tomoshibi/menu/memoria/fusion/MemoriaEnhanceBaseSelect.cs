namespace Tomoshibi;

/// <summary>Which card is to be enhanced. A tap chooses, and leads on.</summary>
public sealed class MemoriaEnhanceBaseSelect : MemoriaListPage
{
    public override MemoriaFilterList List => MenuGameData.Instance!.MemoriaList;

    protected override string UserSettingKey => "MemoriaEnhanceBaseList";

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        MenuGameData.Instance!.EnterFusionView(MemoriaFusionViewType.SelectBase);
        base.BeginPageIn(thisMoniker, prevMoniker);
    }

    public override void OnButtonSelect(Memorial memoria)
    {
        if (MemoriaManager.GetLevelCompleted(memoria)) return;

        MenuGameData.Instance!.SelectFusionBase(memoria);
        MainMenuController.Instance?.ChangeMenu_MemoriaEnhanceMain();
    }

    public override MemoriaMark MarkOf(Memorial memoria) => MemoriaManager.GetLevelCompleted(memoria)
        ? new(IsMasked: true, Note: "LvMax")
        : new(IsChosen: MenuGameData.Instance!.SelectedMemoria?.id == memoria.id);

    /// <summary>What is worn comes first, what can't rise any more last.</summary>
    protected override IEnumerable<Memorial> Arrange(List<Memorial> sorted) =>
        sorted.OrderBy(static card => MemoriaManager.GetLevelCompleted(card) ? 2 : MemoriaManager.IsEquippedMemoria(card) ? 0 : 1);

    [Template(MenuPage.Folder + nameof(MenuPage.MemoriaEnhanceBase))]
    static Node Build() => MemoriaListTemplate.Page(new MemoriaEnhanceBaseSelect(), 9, "強化できる翠環録がありません", hasMaterials: false);
}
