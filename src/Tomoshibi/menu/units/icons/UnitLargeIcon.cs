namespace Tomoshibi;

/// <summary>A unit down to the belt, in the frame that it has earned.</summary>
public sealed class UnitLargeIcon : IconBase
{
    Unit? _Unit;

    public void LoadUnitIcon(Unit unit)
    {
        _Unit = unit;
        IconManager.LoadIcon(_Icon, ResourceNames.UnitLargeIcon(UnitManager.GetSeriesID(unit.mst_id)), OnLoadIcon);
    }

    public override void OnLoadIcon(IconDataRef? icondata)
    {
        _Icon.IconDataRef = icondata;
        if (_Unit is not null) UnitIcon.SetMarks(_Icon, _Unit);
    }
}
