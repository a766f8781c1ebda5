namespace Tomoshibi;

/// <summary>A unit against the light, with all that they carry.</summary>
public sealed class UnitShapeIcon : IconBase
{
    public void LoadIcon(int mst_unit_id) => IconManager.LoadIcon(ResourceNames.UnitShape(UnitManager.GetSeriesID(mst_unit_id)), OnLoadIcon);

    public override void OnLoadIcon(IconDataRef? icondata) => _Icon.IconDataRef = icondata;
}
