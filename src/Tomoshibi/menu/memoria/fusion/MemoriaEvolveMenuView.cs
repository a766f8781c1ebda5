/*
 * Supplies the evolution rules to the fusion page that it derives from. The base class asks Check
 * for the button state and the reason text, and again before the dialog and the request. Card and
 * material come from the shared MenuGameData, which the two selection pages fill. CanEvolve also
 * filters the base selection, and after a result it decides whether the same card stays chosen.
 */
namespace Tomoshibi;

/// <summary>A card is fused with another of its kind, or with a material, and becomes the next of its series.</summary>
public sealed class MemoriaEvolveMenuView : MemoriaFusionMenuView
{
    public override MemoriaFusionMode Mode => MemoriaFusionMode.Evolution;

    public override void OnBackMenu() => MainMenuController.Instance?.ChangeMenu_MemoriaEvolution();

    public override void OnButton_BaseSelect() => MainMenuController.Instance?.ChangeMenu_MemoriaEvolutionBaseSelect();

    public override void OnButton_MaterialSelect() => MainMenuController.Instance?.ChangeMenu_MemoriaEvolutionMaterialSelect();

    public override FusionAvailableType CheckFusionAvailable() => Check(Cache.SelectedMemoria, Materials);

    public static FusionAvailableType Check(Memorial? memoria, List<Memorial> materials)
    {
        // The first failing test gives the reason shown, so the order matters: both count tests
        // must precede the reads of materials[0].
        if (memoria is null) return FusionAvailableType.NOT_SELECT_BASE;
        if (MemoriaManager.GetRarityCompleted(memoria)) return FusionAvailableType.NEEDLES_EVOLUTION;
        if (materials.Count == 0) return FusionAvailableType.NOT_SELECT_MATERIAL;
        if (materials.Count > 1) return FusionAvailableType.TO_MUTCH_MATERIAL;
        if (materials[0].protect > 0 || !MemoriaManager.IsEvolveMaterial(memoria, materials[0])) return FusionAvailableType.NOT_ENOUGH_MATERIAL;

        // The price follows from the material, not from the card that evolves.
        return CanPay(GameCalculation.GetEvolutionCost(materials[0])) ? FusionAvailableType.OK : FusionAvailableType.SHORTAGE_ELEC;
    }

    /// <summary>The player has a card to evolve this one with, even if it is locked.</summary>
    public static bool CanEvolve(Memorial memoria) =>
        !MemoriaManager.GetRarityCompleted(memoria) && !MemoriaManager.IsMaterial(memoria) && !MemoriaManager.IsNotExistEvolveMaterial(memoria);

    /// <summary>
    /// Needs a material, as an empty list would throw; the base class asks only when one is chosen
    /// or Check gave OK.
    /// </summary>
    public override int CostOf(Memorial memoria) => GameCalculation.GetEvolutionCost(Materials[0]);

    public override Memorial? MakePreview(Memorial memoria) => Materials.Count > 0 ? MemoriaManager.GetEvolvedMemoriaDummy(memoria) : null;

    protected override bool CanGoOn(Memorial memoria) => CanEvolve(memoria);

    /// <summary>
    /// One place, matching the single material that Check allows.
    /// </summary>
    [Template(MenuPage.Folder + nameof(MenuPage.MemoriaEvolutionMain))]
    static Node Build() => MemoriaFusionTemplate.Page(new MemoriaEvolveMenuView(), "進化", 1);
}
