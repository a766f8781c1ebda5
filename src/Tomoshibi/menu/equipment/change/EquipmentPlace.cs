/*
 * Shows one place of the outfit as an icon with a caption, under a mask that can cover it. Build
 * ties the place to its position for good; Show then changes only the icon, and OutfitPlaces
 * switches the mask. A tap looks up the page among the parents and opens the choice for that
 * position.
 */
namespace Tomoshibi;

/// <summary>A place where a unit can wear something. A tap offers what suits it.</summary>
public sealed class EquipmentPlace : Component
{
    public EquipmentPosition _Position;
    public WornIcon _Icon = null!;

    /// <summary>The player has nothing for it.</summary>
    public Node _Mask = null!;

    /// <summary>
    /// Serves both the caption here and the title of the screen for choosing. Unset has no name and
    /// gives an empty text.
    /// </summary>
    public static string NameOf(EquipmentPosition position) => position switch
    {
        EquipmentPosition.Weapon => "武器",
        EquipmentPosition.Head => "頭",
        EquipmentPosition.Whole => "体",
        EquipmentPosition.AccessoryLeft => "アクセ1",
        EquipmentPosition.AccessoryRight => "アクセ2",
        EquipmentPosition.SubWeapon1 => "サブ武器1",
        EquipmentPosition.SubWeapon2 => "サブ武器2",
        EquipmentPosition.SubCloth1 => "サブ装備1",
        EquipmentPosition.SubCloth2 => "サブ装備2",
        _ => "",
    };

    public void Show(long id) => _Icon.Show(_Position, id, ResourceNames.WeaponIconEmpty);

    /// <summary>
    /// Needs the page above it in the tree, as the result is used without a check.
    /// </summary>
    public void OnTap() => Node.GetInParents<AvatarChangeMenuView>()!.Open(_Position);

    public static EquipmentPlace Build(EquipmentPosition position, float size)
    {
        var icon = IconTemplate.Icon(size).At(Point.Top);
        // Otherwise the icon could take the touch in place of the tap area around it.
        icon.RaycastTarget = false;
        var look = new UINode("Look").Add(new CanvasGroup()).Filling()
            .With(icon, Theme.Caption(NameOf(position), Theme.SmallText, Theme.Moonlight).Sized(size + 8, 24).At(Point.Bottom));
        // The mask also takes the taps.
        var mask = Theme.Frame("PanelInset").Sized(size, size).At(Point.Top).With(Theme.Caption("なし", Theme.SmallText, Theme.Moonlight).Filling());
        mask.Color = Theme.Night.WithAlpha(0.66f);
        // Made before the tap area, which is bound to this object's OnTap.
        var place = new EquipmentPlace { _Position = position, _Icon = icon.Node.Add(new WornIcon { _Icon = icon }), _Mask = mask.Node };
        return Theme.TapArea(place.OnTap, look.UINode).Sized(size, size + 28).With(look, mask).Node.Add(place);
    }
}
