namespace Tomoshibi;

/// <summary>What a tap in the list chooses: the piece to be enhanced, or its materials.</summary>
public sealed class EquipmentSelector : Component
{
    public SwitchUI _PieceTab = null!;
    public SwitchUI _MaterialTab = null!;

    /// <summary>Materials for <see cref="EquipmentType.StrengthOnly"/>.</summary>
    public EquipmentType SelectTab { get; private set; }

    /// <summary>The piece to be enhanced; 0 for none.</summary>
    public long SelectItemID { get; private set; }

    public void Select(EquipmentType tab)
    {
        SelectTab = tab;
        _PieceTab.SetSwitchOn(tab != EquipmentType.StrengthOnly);
        _MaterialTab.SetSwitchOn(tab == EquipmentType.StrengthOnly);
    }

    public void Select(EquipmentType tab, long id)
    {
        SelectItemID = id;
        Select(tab);
    }

    public void Clear() => SelectItemID = 0;

    public void OnPieceTab() => Select(EquipmentType.None);

    public void OnMaterialTab() => Select(EquipmentType.StrengthOnly);

    public static EquipmentSelector Build(float width)
    {
        var selector = new EquipmentSelector();
        selector._PieceTab = TabTemplate.OnPlace("装備", width / 2 - 4, selector.OnPieceTab);
        selector._MaterialTab = TabTemplate.OnPlace("素材", width / 2 - 4, selector.OnMaterialTab);
        return TabTemplate.Row([selector._PieceTab, selector._MaterialTab], width / 2 + 4).Node.Add(selector);
    }
}
