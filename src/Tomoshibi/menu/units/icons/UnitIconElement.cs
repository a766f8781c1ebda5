/*
 * Wraps a UnitIcon for one place in a party and switches the icon, the support label and the plus
 * together in SetUnitData. The plus is switched off only for support; a unit of the player's own
 * simply covers it.
 */
namespace Tomoshibi;

/// <summary>A unit's icon in a party. Who is lent says so; a plus stands where nobody is.</summary>
public sealed class UnitIconElement : Component
{
    public UnitIcon _UnitIcon = null!;
    public Node _SupportLabel = null!;

    /// <summary>Behind the icon.</summary>
    public Node _PlusLabel = null!;

    public Unit? Unit => _UnitIcon.Unit;

    /// <summary>
    /// Read back from the label, so it holds only after SetUnitData.
    /// </summary>
    public bool IsSupport => _SupportLabel.Active;

    public void SetUnitData(Unit? unit, int index, bool isSupport)
    {
        (_SupportLabel.Active, _PlusLabel.Active) = (isSupport, !isSupport);
        _UnitIcon.Node.Active = unit is not null;
        // Runs for null as well, so that the hidden icon forgets its former unit and Unit returns
        // null.
        _UnitIcon.SetItemData(unit, UnitSort.Type.Level, index);
    }

    public static UnitIconElement Build(float size)
    {
        var plus = Theme.Picture("IconPlus", Theme.Moonlight).Sized(28, 28);
        var label = Theme.Tag("助っ人", Color.FromHex("#2f62b0"), 76).At(Point.Bottom, 0, -30);
        var element = new UnitIconElement { _UnitIcon = UnitIcon.Build(size, isOwn: false), _SupportLabel = label.Node, _PlusLabel = plus.Node };
        return new UINode("Element").Add(element).Sized(size, size).With(plus, element._UnitIcon, label);
    }
}
