namespace Tomoshibi;

/// <summary>A unit down to the belt, without a frame.</summary>
public sealed class UnitUpperBodyIcon : IconBase
{
    /// <param name="mst_unit_id">0 or less for nobody.</param>
    public void LoadIcon(int mst_unit_id)
    {
        if (mst_unit_id < 1) _Icon.IconDataRef = null;
        else IconManager.LoadIcon(_Icon, ResourceNames.UnitUpperBody(UnitManager.GetSeriesID(mst_unit_id)), OnLoadIcon);
    }

    public override void OnLoadIcon(IconDataRef? icondata) => _Icon.IconDataRef = icondata;
}
