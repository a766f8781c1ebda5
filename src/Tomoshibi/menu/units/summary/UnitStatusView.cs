/*
 * Shows a unit's status next to a grid of icons for an outfit's pieces, with two tabs that choose
 * between main and sub positions. Build makes one icon per position, deals them into two grids by
 * TriedOutfit.IsSub and leaves the main one showing. SetParams fills the icons of both grids, the
 * hidden one too, so a change of tab only toggles nodes and needs no fresh data.
 */
namespace Tomoshibi;

/// <summary>A unit's status beside what it wears: the main pieces, or those that only add to its values.</summary>
public sealed class UnitStatusView : Component
{
    const float IconSize = 84;

    /// <summary>
    /// Sets the order that _Icons follows: icon i stands for position i. Enum.GetValues sorts by
    /// number, so renumbering the enum moves the icons.
    /// </summary>
    static readonly EquipmentPosition[] s_positions = [.. Enum.GetValues<EquipmentPosition>().Where(static position => position != EquipmentPosition.Unset)];

    public UnitStatus _UnitStatus = null!;

    /// <summary>In the order of their positions.</summary>
    public EquipmentIcon[] _Icons = [];

    public Node _MainEquipments = null!;
    public Node _SubEquipments = null!;
    public SwitchUI _MainButton = null!;
    public SwitchUI _SubButton = null!;

    public void SetParams(Unit unit, TriedOutfit outfit)
    {
        _UnitStatus.SetParams(unit);
        // Zip pairs by index and stops at the shorter side, so a view whose _Icons is still empty
        // sets nothing.
        foreach (var (position, icon) in s_positions.Zip(_Icons)) icon.SetWorn(position, outfit[position]);
    }

    public void OnButton_Main() => ChangeMainSub(true);

    public void OnButton_Sub() => ChangeMainSub(false);

    void ChangeMainSub(bool isMain)
    {
        (_MainEquipments.Active, _SubEquipments.Active) = (isMain, !isMain);
        _MainButton.SetSwitchOn(isMain);
        _SubButton.SetSwitchOn(!isMain);
    }

    public static UnitStatusView Build()
    {
        var view = new UnitStatusView { _UnitStatus = UnitStatus.Build().At(Point.Left) };
        view._Icons = [.. s_positions.Select(static _ =>
        {
            var icon = IconTemplate.Icon(IconSize);
            return icon.Node.Add(new EquipmentIcon { _Icon = icon });
        })];
        // Pieces reads view._Icons, so the icons have to exist by now.
        var (main, sub) = (Pieces(view, isSub: false), Pieces(view, isSub: true));
        (view._MainEquipments, view._SubEquipments) = (main.Node, sub.Node);
        view._MainButton = TabTemplate.OnPlace("メイン", 140, view.OnButton_Main);
        view._SubButton = TabTemplate.OnPlace("サブ", 140, view.OnButton_Sub);
        // Both grids share one place, so one has to be hidden from the start. This waits until
        // both nodes and both buttons are assigned, as ChangeMainSub uses all four.
        view.ChangeMainSub(true);
        return new UINode("UnitStatusView").Add(view).Sized(570, UnitStatus.Height).With(
            view._UnitStatus, main, sub, TabTemplate.Row([view._MainButton, view._SubButton], 150).At(Point.TopRight));
    }

    /// <summary>
    /// Looks up each icon's position by its index in _Icons. Three cells and two gaps take 3 * 84 +
    /// 2 * 16 = 284 of the 300 in width.
    /// </summary>
    static Component Pieces(UnitStatusView view, bool isSub) =>
        new UINode("Pieces").Add(new GridLayout { CellSize = new(IconSize, IconSize), Spacing = new(16, 16), Columns = 3 }).Sized(300, 290).At(Point.BottomRight)
            .With([.. view._Icons.Where((_, index) => TriedOutfit.IsSub(s_positions[index]) == isSub)]);
}
