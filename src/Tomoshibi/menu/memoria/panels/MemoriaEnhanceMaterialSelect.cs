namespace Tomoshibi;

/// <summary>The panel on which the materials of a fusion are picked, among all cards: several for an enhancement, one for an evolution.</summary>
public sealed class MemoriaEnhanceMaterialSelect : MemoriaSelectMaterialListView
{
    public MemoriaFusionMode _Mode;

    // The panel's buttons leave no room for a hint.
    public override string Hint => "";

    protected override string UserSettingKey => _Mode == MemoriaFusionMode.Evolution ? "MemoriaEvolveMaterialList" : "MemoriaEnhanceMaterialList";

    protected override int Capacity => _Mode == MemoriaFusionMode.Evolution ? 1 : base.Capacity;

    public override void OnBackMenu() => Node.GetInParents<MemoriaFusionView>()!.Callback_SelectMaterial();

    /// <summary>Few cards serve for an evolution: they come first.</summary>
    protected override IEnumerable<Memorial> Arrange(List<Memorial> sorted) =>
        _Mode == MemoriaFusionMode.Evolution ? base.Arrange(sorted).OrderByDescending(CanPick) : base.Arrange(sorted);

    protected override bool CanPick(Memorial memoria) =>
        base.CanPick(memoria) && (_Mode != MemoriaFusionMode.Evolution || Base is null || MemoriaManager.IsEvolveMaterial(Base, memoria));
}
