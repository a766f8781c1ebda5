namespace Tomoshibi;

/// <summary>Who a unit is.</summary>
public sealed class UnitViewDetailInfo : Component
{
    /// <summary>What the unit does for a living.</summary>
    public Text _UnitStatus = null!;

    public Text _UnitName = null!;

    /// <summary>How the name is read; not everywhere is room for it.</summary>
    public Text? _UnitNameRuby;

    public UnitElementIcon? _ElementIcon;

    public void SetUnitData(Unit? unit)
    {
        _UnitStatus.Value = unit is null ? "" : UnitManager.GetJobName(unit);
        _UnitName.Value = unit is null ? "" : UnitManager.GetFullName(unit.mst_id);
        if (_UnitNameRuby.Alive()) _UnitNameRuby.Value = unit is null ? "" : UnitManager.GetRuby(unit.mst_id);
        if (_ElementIcon.Alive()) _ElementIcon.SetIcon(unit is null ? UnitElementType.None : UnitManager.GetElementType(unit.mst_id));
    }
}
