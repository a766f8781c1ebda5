namespace Tomoshibi;

/// <summary>A place where a unit can wear something.</summary>
public sealed class EquipmentPlace : Component
{
    const float Size = 92;

    public EquipmentPosition _Position;
    public EquipmentIcon _Icon = null!;

    /// <summary>Marks the place whose pieces are listed.</summary>
    public Node _Selected = null!;

    public void Show(long id) => _Icon.SetWorn(_Position, id);

    public void OnTap() => Node.GetInParents<AvatarChangeMenuView>()!.Open(_Position);

    public static EquipmentPlace Build(EquipmentPosition position, string name)
    {
        var icon = IconTemplate.Icon(Size).At(Point.Top);
        icon.RaycastTarget = false;
        var selected = Theme.Frame("Selection").Sized(Size + 16, Size + 16).At(Point.Top, 0, 8);
        selected.RaycastTarget = false;
        var place = new EquipmentPlace { _Position = position, _Icon = icon.Node.Add(new EquipmentIcon { _Icon = icon }), _Selected = selected.Node };
        var look = new UINode("Look").Add(new CanvasGroup()).Filling().With(
            selected, icon, Theme.Caption(name, Theme.SmallText, Theme.Moonlight).Sized(110, 24).At(Point.Bottom));
        return Theme.TapArea(place.OnTap, look.UINode).Sized(Size, Size + 26).With(look).Node.Add(place);
    }
}
