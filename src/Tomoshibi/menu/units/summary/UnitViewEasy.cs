namespace Tomoshibi;

/// <summary>A unit's picture, with its level and what it is worth in a battle; dashes while there is none.</summary>
public sealed class UnitViewEasy : Component
{
    public UnitIcon _UnitIcon = null!;
    public Text _Level = null!;
    public Text _HP = null!;
    public Text _ATK = null!;
    public Text _DEF = null!;
    public Text _MDEF = null!;
    public Text _SPD = null!;

    public void SetUnitData(Unit? unit)
    {
        _UnitIcon.LoadUnitIcon(unit);
        _Level.Value = unit is null ? "Lv -" : $"Lv {unit.level}";
        _HP.Value = Write(unit, UnitManager.GetTotalHP);
        _ATK.Value = Write(unit, UnitManager.GetTotalAttack);
        _DEF.Value = Write(unit, UnitManager.GetTotalDefence);
        _MDEF.Value = Write(unit, UnitManager.GetTotalMagicDefence);
        _SPD.Value = Write(unit, UnitManager.GetTotalAgility);
    }

    static string Write(Unit? unit, Func<Unit, int, int> total) => unit is null ? "-" : $"{total(unit, 0)}";

    public static UnitViewEasy Build()
    {
        var icon = IconTemplate.Icon(132).At(Point.TopLeft, 20, -20);
        var view = new UnitViewEasy
        {
            _UnitIcon = icon.Node.Add(new UnitIcon { _Icon = icon }),
            _Level = Theme.Caption("", Theme.LargeText, Theme.Gold).Sized(132, 36).At(Point.BottomLeft, 20, 16),
        };
        return Theme.Frame("PanelNight").Sized(400, 216).With(icon, view._Level).With(
            SummaryLine.Build("HP", 0, out view._HP), SummaryLine.Build("ATK", 1, out view._ATK), SummaryLine.Build("DEF", 2, out view._DEF),
            SummaryLine.Build("MDEF", 3, out view._MDEF), SummaryLine.Build("SPD", 4, out view._SPD)).Node.Add(view);
    }
}
