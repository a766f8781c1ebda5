/*
 * Shows a candidate's icon, level, values and skills, or dashes when there is nobody. Build lays
 * the panel out and SetUnitData fills it, as often as the choice changes; SetIsSupport switches
 * between the two abilities in the skill view.
 */
namespace Tomoshibi;

/// <summary>Somebody who could be chosen: their picture, their worth, and what they can do.</summary>
public sealed class UnitSelectDetail : Component
{
    public UnitIcon _UnitIcon = null!;
    public Text _Level = null!;
    public UnitSkillView _UnitSkillView = null!;
    public Text _ParamHP = null!;
    public Text _ParamATK = null!;
    public Text _ParamDEF = null!;
    public Text _ParamSPD = null!;

    public Unit? Unit { get; private set; }

    public void SetUnitData(Unit? unit)
    {
        Unit = unit;
        _UnitIcon.LoadUnitIcon(unit);
        _UnitSkillView.Node.Active = unit is not null;
        if (unit is null)
        {
            // Overwrites the values of the unit before, which would otherwise stay on the panel.
            foreach (var text in new[] { _Level, _ParamHP, _ParamATK, _ParamDEF, _ParamSPD }) text.Value = "-";
            return;
        }

        // Without a master row the cap is null and prints as nothing, so level 12 reads "12/".
        _Level.Value = $"{unit.level}/{MstUnit.instance.Search(unit.mst_id)?.levelCap}";
        _UnitSkillView.SetParams(unit);
        (_ParamHP.Value, _ParamATK.Value) = ($"{UnitManager.GetTotalHP(unit, 0)}", $"{UnitManager.GetTotalAttack(unit, 0)}");
        (_ParamDEF.Value, _ParamSPD.Value) = ($"{UnitManager.GetTotalDefence(unit, 0)}", $"{UnitManager.GetTotalAgility(unit, 0)}");
    }

    /// <summary>Those who are lent show what they bring to others, in the place of their own ability.</summary>
    public void SetIsSupport(bool isSupport) =>
        (_UnitSkillView._AbilityUnit!.Node.Active, _UnitSkillView._AbilitySupport!.Node.Active) = (!isSupport, isSupport);

    public static UnitSelectDetail Build()
    {
        var icon = IconTemplate.Icon(132).At(Point.TopLeft, 46, -16);
        var detail = new UnitSelectDetail { _UnitIcon = icon.Node.Add(new UnitIcon { _Icon = icon }), _UnitSkillView = UnitDetailTemplate.Skills() };
        // The shift by -12 puts the lines at 12 to 212, in the middle under the icon at 46 to 178,
        // and 12 short of the skill panel, which starts at 1064 - 8 - 832 = 224.
        var worth = new UINode("Worth").Add(new CanvasGroup()).Sized(248, 220).At(Point.TopLeft, -12, -146).With(
            SummaryLine.Build("Lv.", 0, out detail._Level), SummaryLine.Build("HP", 1, out detail._ParamHP), SummaryLine.Build("ATK", 2, out detail._ParamATK),
            SummaryLine.Build("DEF", 3, out detail._ParamDEF), SummaryLine.Build("SPD", 4, out detail._ParamSPD));
        return Theme.Frame("PanelNight").Sized(1064, 500).With(
            icon, worth, Theme.Panel(832, 484).At(Point.Right, -8).With(detail._UnitSkillView)).Node.Add(detail);
    }
}
