/*
 * Lays a unit icon over two frames, one for the front and one for the reserve, and opens the
 * unit's details on a tap. SetPositionImage switches the frames and SetUnitData hands the unit to
 * the icon, which keeps it; the place holds only its number and the frames.
 */
namespace Tomoshibi;

/// <summary>A small place of a party, in front or in reserve. A tap shows the details of who is there.</summary>
public sealed class FormationUnitPosition : Component
{
    const float IconSize = 112;

    public int _PositionID;
    public Node _FrontImage = null!;
    public Node _BackImage = null!;

    public int PositionID => _PositionID;

    /// <summary>
    /// Read from the frame itself, so it follows the last call of SetPositionImage.
    /// </summary>
    public bool IsFront => _FrontImage.Active;

    public bool IsSupport => UnitElement.IsSupport;

    /// <summary>
    /// Searched for below the node at each call, so it works only once Build has put the icon into
    /// the tree.
    /// </summary>
    public UnitIconElement UnitElement => Node.GetInChildren<UnitIconElement>()!;

    public void SetPositionImage(bool isFront) => (_FrontImage.Active, _BackImage.Active) = (isFront, !isFront);

    public void SetUnitData(Unit? unit, int index, bool isSupport) => UnitElement.SetUnitData(unit, index, isSupport);

    public void OnButton_UnitDetail() => UnitDetailDialog.Open(UnitElement.Unit, Node, "");

    public static FormationUnitPosition Build(int position)
    {
        var (front, back) = (Theme.Frame("PanelNight").Filling(), Theme.Frame("Glass").Filling());
        var place = new FormationUnitPosition { _PositionID = position, _FrontImage = front.Node, _BackImage = back.Node };
        back.With(Theme.Caption("控え", Theme.SmallText, Theme.Moonlight).Sized(80, 24).At(Point.Bottom, 0, 4));
        var look = new UINode("Look").Add(new CanvasGroup()).Filling().With(front, back, UnitIconElement.Build(IconSize).At(Point.Top, 0, -12));
        // The component goes on the outermost node, from where the search for the icon reaches it.
        return Theme.TapArea(place.OnButton_UnitDetail, look.UINode).Sized(IconSize + 24, IconSize + 42).With(look).Node.Add(place);
    }
}
