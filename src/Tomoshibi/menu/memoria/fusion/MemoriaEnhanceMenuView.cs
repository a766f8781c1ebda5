/*
 * Shows the chosen card, its materials and what fusing them would bring. Check decides whether the
 * fusion can go ahead, while CostOf and MakePreview work out price and result from the page's
 * Materials. Check, MakeEnhancedMemoria and TextOfGain are static and take all they need as
 * arguments, so other pages can use the same rules.
 */
namespace Tomoshibi;

/// <summary>Cards are fused into one, which gains their experience.</summary>
public sealed class MemoriaEnhanceMenuView : MemoriaFusionMenuView
{
    public const int MaxMaterials = 10;

    public Text GainExp = null!;

    public override MemoriaFusionMode Mode => MemoriaFusionMode.Enhancement;

    public override void OnBackMenu() => MainMenuController.Instance?.ChangeMenu_MemoriaEnhancement();

    public override void OnButton_BaseSelect() => MainMenuController.Instance?.ChangeMenu_MemoriaEnhanceBaseSelect();

    public override void OnButton_MaterialSelect() => MainMenuController.Instance?.ChangeMenu_MemoriaEnhanceMaterialSelect();

    public override FusionAvailableType CheckFusionAvailable() => Check(Cache.SelectedMemoria, Materials);

    /// <summary>
    /// The first obstacle found is the answer, so the order counts: the card, its cap, the
    /// materials and, last, the price, which needs both.
    /// </summary>
    public static FusionAvailableType Check(Memorial? memoria, List<Memorial> materials)
    {
        if (memoria is null) return FusionAvailableType.NOT_SELECT_BASE;
        if (MemoriaManager.GetLevelCompleted(memoria)) return FusionAvailableType.NEEDLES_ENHANCEMENT;
        if (materials.Count == 0) return FusionAvailableType.NOT_SELECT_MATERIAL;
        // Refuses the card itself, locked cards and a card chosen twice: ids 5, 5 and 7 give two
        // distinct ids for three materials.
        if (materials.Exists(card => card.id == memoria.id || card.protect > 0) || materials.DistinctBy(static card => card.id).Count() < materials.Count)
            return FusionAvailableType.NOT_ENOUGH_MATERIAL;

        return CanPay(GameCalculation.GetStrengthenCost(memoria, [.. materials])) ? FusionAvailableType.OK : FusionAvailableType.SHORTAGE_ELEC;
    }

    /// <summary>The card after it has gained experience, as far as its cap lets it rise.</summary>
    public static Memorial MakeEnhancedMemoria(int gainExp, Memorial before)
    {
        // Works on a copy, so a preview leaves the player's record as it was.
        var after = MemoriaManager.MakeMemoria(before);
        if (MemoriaManager.GetLevelCompleted(before)) return after;

        // Must come before the level is worked out, which reads the new total. Only the level is
        // held to the cap here, not the experience.
        after.exp += gainExp;
        after.level = MstEquipmentLevelExp.instance.list.LevelAfter(before.level, after.exp, MemoriaManager.GetLevelCap(before));
        return after;
    }

    /// <summary>The experience that is gained; what goes beyond the cap is lost, so the cap is named instead.</summary>
    public static string TextOfGain(Memorial memoria, List<Memorial> materials, out bool isReachedLvMax)
    {
        var (gain, cap) = (GameCalculation.GetStrengthenExp(memoria, [.. materials]), MemoriaManager.GetLevelCapExp(memoria));
        // A cap of 0 counts as no limit. With 900 experience, a gain of 150 and a cap of 1000, the
        // total of 1050 reaches it and the text names 1000.
        isReachedLvMax = cap != 0 && gain + memoria.exp >= cap;
        return isReachedLvMax ? $"獲得上限(EXP:{cap})" : $"{gain}";
    }

    public override int CostOf(Memorial memoria) => GameCalculation.GetStrengthenCost(memoria, [.. Materials]);

    public override Memorial MakePreview(Memorial memoria) => MakeEnhancedMemoria(GameCalculation.GetStrengthenExp(memoria, [.. Materials]), memoria);

    protected override bool CanGoOn(Memorial memoria) => !MemoriaManager.GetLevelCompleted(memoria);

    protected override void UpdateView()
    {
        base.UpdateView();
        GainExp.Value = Cache.SelectedMemoria is { } memoria && Materials.Count > 0 ? TextOfGain(memoria, Materials, out _) : "-";
    }

    [Template(MenuPage.Folder + nameof(MenuPage.MemoriaEnhanceMain))]
    static Node Build()
    {
        var page = new MemoriaEnhanceMenuView { GainExp = Theme.Caption("", Theme.ButtonText).Sized(172, 52).At(Point.Center, 0, 92) };
        // The text for a reached cap is much longer than a bare number, so it is fitted to the
        // box.
        page.GainExp.Bold = page.GainExp.BestFit = true;
        return MemoriaFusionTemplate.Page(page, "強化", MaxMaterials,
            Theme.Caption("獲得経験値", Theme.SmallText, Theme.Gold).Sized(200, 28).At(Point.Center, 0, 128), page.GainExp);
    }
}
