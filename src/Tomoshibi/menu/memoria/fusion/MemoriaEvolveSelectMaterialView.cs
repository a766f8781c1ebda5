/*
 * Lets the player pick the single card that another evolves with. The base card comes from
 * MenuGameData and is shown in the detail window and at the head of the list, followed only by
 * cards that IsEvolveMaterial accepts for it. A tap stores the material there and returns to the
 * main evolution page, which reads it again.
 */
namespace Tomoshibi;

/// <summary>What a card is to evolve with. A tap chooses, and leads back.</summary>
public sealed class MemoriaEvolveSelectMaterialView : MemoriaListPage
{
    /// <summary>The card that is to evolve.</summary>
    public MemoriaViewEasy _DetailWindow = null!;

    public override MemoriaFilterList List => Cache.MemoriaList;

    protected override string UserSettingKey => "MemoriaEvolveMaterialList";

    protected override int CountLimit => Player.memorias?.Length ?? 0;

    static MenuGameData Cache => MenuGameData.Instance!;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        Cache.EnterFusionView(MemoriaFusionViewType.SelectMaterial);
        _DetailWindow.SetMemoriaData(Cache.SelectedMemoria);
        base.BeginPageIn(thisMoniker, prevMoniker);
    }

    public override void OnBackMenu() => MainMenuController.Instance?.ChangeMenu_MemoriaEvolution();

    public override void OnButtonSelect(Memorial memoria)
    {
        // Ignores the same two cases that MarkOf masks: a locked card, and the base card that
        // Arrange puts into the list.
        if (memoria.protect > 0 || memoria.id == Cache.SelectedMemoria?.id) return;

        // Replaces the list instead of adding to it, since the evolution check refuses more than
        // one material.
        Cache.SelectedMaterialMemoriaList = [memoria];
        MainMenuController.Instance?.ChangeMenu_MemoriaEvolutionMain();
    }

    /// <summary>
    /// The base is tested before the lock, so a locked base card still reads "ベース選択中".
    /// </summary>
    public override MemoriaMark MarkOf(Memorial memoria) =>
        memoria.id == Cache.SelectedMemoria?.id ? new(IsMasked: true, Note: "ベース選択中")
        : memoria.protect > 0 ? new(IsMasked: true, Note: "ロック中")
        : new(IsChosen: Cache.SelectedMaterialMemoriaList.Exists(card => card.id == memoria.id));

    /// <summary>The card itself, and then what it can evolve with.</summary>
    protected override IEnumerable<Memorial> Arrange(List<Memorial> sorted) =>
        Cache.SelectedMemoria is { } memoria ? [memoria, .. sorted.Where(card => MemoriaManager.IsEvolveMaterial(memoria, card))] : sorted;

    [Template(MenuPage.Folder + nameof(MenuPage.MemoriaEvolutionMaterial))]
    static Node Build()
    {
        var page = new MemoriaEvolveSelectMaterialView { _DetailWindow = MemoriaViewTemplate.OnPlace().At(Point.TopRight, -24, -138) };
        return MemoriaListTemplate.Page(page, 5, "素材がありません", hasMaterials: true, page._DetailWindow);
    }
}
