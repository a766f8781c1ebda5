namespace Tomoshibi;

/// <summary>A unit from head to foot, in a place of its own.</summary>
public sealed class UnitFullIcon : IconBase
{
    public void LoadIcon(int mst_unit_id) => IconManager.LoadIcon(_Icon, ResourceNames.UnitFull(UnitManager.GetSeriesID(mst_unit_id)), OnLoadIcon);

    public override void OnLoadIcon(IconDataRef? icondata) => _Icon.IconDataRef = icondata;
}
