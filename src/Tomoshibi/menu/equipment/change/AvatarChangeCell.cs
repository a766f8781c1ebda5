/*
 * One square of the list in which a unit's costume is chosen. Build stacks the selection frame,
 * the icon and the picture for taking off inside one tap area. Show then fills the cell for its
 * place in the list, and a tap hands the icon's item to the page, with null meaning to take off.
 */
namespace Tomoshibi;

/// <summary>A piece to try on, or the way to take off what is worn.</summary>
public sealed class AvatarChangeCell : Component
{
    public EquipmentIcon _Icon = null!;

    /// <summary>On: a piece.</summary>
    public SwitchUI _IconObject = null!;

    /// <summary>The unit wears the piece.</summary>
    public Node _SelectEffect = null!;

    /// <summary>
    /// Searched for among the parents at each use, so the cell must already hang below the page
    /// when it is shown or tapped.
    /// </summary>
    AvatarChangeMenuView Page => Node.GetInParents<AvatarChangeMenuView>()!;

    public void Show(EquipmentCommon? piece, int place)
    {
        _Icon.SetItemData(piece, AvatarChangeMenuView.Candidates.Index, place);
        _IconObject.SetSwitchOn(piece is not null);
        // Must follow SetItemData, as the mark is judged by the item that the icon now holds.
        ShowMark();
    }

    /// <summary>
    /// Can be called alone when only the worn piece has changed. The cell for taking off has no
    /// item and so gets no mark.
    /// </summary>
    public void ShowMark() => _SelectEffect.Active = _Icon.Item is { } piece && Page.IsWorn(piece);

    public void OnTap() => Page.TryOn(_Icon.Item);

    public static AvatarChangeCell Build(float size)
    {
        var icon = EquipmentIconTemplate.Build(size);
        var selected = Theme.Frame("Selection").Filling(-8, -8, -8, -8);
        // Decoration only: touches pass through to the tap area beneath.
        selected.RaycastTarget = false;
        var remove = Theme.Frame("PanelInset").Filling(4, 4, 4, 4).With(
            Theme.Picture("IconClose", Theme.Gold).Sized(36, 36).At(Point.Center, 0, 12),
            Theme.Caption("はずす", Theme.SmallText, Theme.Moonlight).Sized(size, 24).At(Point.Bottom, 0, 14));
        remove.RaycastTarget = false;
        var look = new UINode("Look").Add(new SwitchUI { _OnTarget = icon.Node, _OffTarget = remove.Node }).Filling().With(selected, icon, remove);
        var cell = new AvatarChangeCell { _Icon = icon, _IconObject = look, _SelectEffect = selected.Node };
        var area = Theme.TapArea(cell.OnTap, look.UINode).Sized(size, size).With(look);
        area.Node.Add(new ButtonLongPress { intervalAction = UnitIcon.HoldSeconds }).onLongPress.Bind(icon.OnLongPressIcon);
        return area.Node.Add(cell);
    }
}
