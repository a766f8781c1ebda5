/*
 * Builds the node tree of an equipment icon and hands its parts to the component. Build takes the
 * EquipmentIcon as an argument, so a subclass gets the same look. TapArea then wraps a built icon
 * in a square that takes the touches, since the picture, the face and the dark plates have
 * RaycastTarget off.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>Icons of equipment with all their marks.</summary>
static class EquipmentIconTemplate
{
    const float FaceSize = 40;

    /// <summary>Fills its parent.</summary>
    public static EquipmentIcon Build(float size) => Build(size, new EquipmentIcon());

    /// <inheritdoc cref="Build(float)"/>
    public static T Build<T>(float size, T equipment) where T : EquipmentIcon
    {
        var icon = IconTemplate.Icon(size).Filling();
        icon.RaycastTarget = false;
        var label = IconTemplate.Line(size);
        var face = IconTemplate.Icon(FaceSize).At(Point.TopRight, 8, 8);
        face.RaycastTarget = false;
        var locked = Dark().Sized(30, 30).At(Point.TopLeft, -4, 4).With(Theme.Picture("IconLock", Theme.Gold).Sized(20, 20));
        var note = Theme.Caption("", Theme.SmallText).Filling(3, 0, 3, -2);
        note.BestFit = true;
        var mask = Dark().Filling(3, 3, 3, 3).With(note);
        var check = Theme.Picture("CheckMark").Sized(52, 52).At(Point.Center);
        (equipment._Icon, equipment._Label, equipment._Lock) = (icon, label, locked.Node);
        (equipment._EquipUnitRoot, equipment._EquipUnitIcon) = (face.Node, face);
        (equipment._MaskFillter, equipment._MaskLabel, equipment._CheckMask) = (mask, note, check);
        (mask.Node.Active, check.Node.Active) = (false, false);
        // The component is added when its parts are already assigned. _Name is not among them;
        // EquipmentListTemplate.Cell adds it below the icon.
        return new UINode("Equipment").Add(new CanvasGroup()).Filling().With(icon.With(label), mask, face, locked, check).Node.Add(equipment);
    }

    /// <summary>A square to tap; holding it opens the details of the piece on it.</summary>
    public static Component TapArea(EquipmentIcon equipment, float size, Action tapped)
    {
        var area = Theme.TapArea(tapped, equipment.UINode).Sized(size, size).With(equipment);
        // The holding time is the one that unit icons use, so both kinds of icon respond alike.
        area.Node.Add(new ButtonLongPress { intervalAction = UnitIcon.HoldSeconds }).onLongPress.Bind(equipment.OnLongPressIcon);
        return area;
    }

    /// <summary>
    /// A plate at 70% opacity, used behind the lock and as the mask. It lets touches through to the
    /// tap area.
    /// </summary>
    static ImageSA Dark()
    {
        var plate = Theme.Frame("PlatePlain");
        (plate.Color, plate.RaycastTarget) = (Theme.Night.WithAlpha(0.7f), false);
        return plate;
    }
}
