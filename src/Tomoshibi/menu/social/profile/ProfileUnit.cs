namespace Tomoshibi;

/// <summary>A place for a unit on a player's card; a tap opens its details.</summary>
public sealed class ProfileUnit : Component
{
    public UnitIcon _UnitIcon = null!;

    public void Show(Unit? unit)
    {
        _UnitIcon.Node.Active = unit is { mst_id: > 0 };
        _UnitIcon.SetItemData(_UnitIcon.Node.Active ? unit : null, UnitSort.Type.Level, 0);
    }

    public void OnTap()
    {
        if (_UnitIcon.Unit is { id: not 0 } unit) UnitDetailDialog.Open(unit, null, "");
    }

    public static ProfileUnit Build(float size)
    {
        var icon = UnitIcon.Build(size, isOwn: false);
        var unit = new ProfileUnit { _UnitIcon = icon };
        return Theme.TapArea(unit.OnTap, icon.UINode).Sized(size, size).With(Theme.Frame("PanelRow").Filling(), icon).Node.Add(unit);
    }
}
