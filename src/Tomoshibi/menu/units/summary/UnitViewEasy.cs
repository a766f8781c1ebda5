/*
 * Fills a framed card with a unit's icon, name, level, five totals and skills, or with dashes when
 * the unit is null. Build creates the texts empty and hands them to the view, and SetUnitData then
 * writes them, as often as the shown unit changes. The totals share one path: Write takes the
 * UnitManager method to ask, and Line lays out the row for its result.
 */
namespace Tomoshibi;

/// <summary>A unit's picture, with its name, its level and what it brings to a battle; dashes while there is none.</summary>
public sealed class UnitViewEasy : Component
{
    public const float Width = 296;
    const float Height = 442;

    const float IconSize = 112;
    /// <summary>
    /// Leaves 16 on either side: 296 - 32 = 264.
    /// </summary>
    const float Inner = Width - 32;

    public UnitIcon _UnitIcon = null!;
    public Text _Name = null!;
    public Text _Level = null!;
    public Text _HP = null!;
    public Text _ATK = null!;
    public Text _DEF = null!;
    public Text _MDEF = null!;
    public Text _SPD = null!;
    public UnitSkillView _Skills = null!;

    public void SetUnitData(Unit? unit)
    {
        // Null goes through here too, so LoadUnitIcon has to cope with having no unit.
        _UnitIcon.LoadUnitIcon(unit);
        _Name.Value = unit is null ? "-" : UnitManager.GetFullName(unit.mst_id);
        _Level.Value = unit is null ? "Lv -" : $"Lv {unit.level}";
        _HP.Value = Write(unit, UnitManager.GetTotalHP);
        _ATK.Value = Write(unit, UnitManager.GetTotalAttack);
        _DEF.Value = Write(unit, UnitManager.GetTotalDefence);
        _MDEF.Value = Write(unit, UnitManager.GetTotalMagicDefence);
        _SPD.Value = Write(unit, UnitManager.GetTotalAgility);
        // The skill lines have no dashes of their own. Hiding their node keeps the previous unit's
        // skills from showing when there is no unit.
        _Skills.Node.Active = unit is not null;
        if (unit is not null) _Skills.SetParams(unit);
    }

    /// <summary>
    /// Tests for null before calling total, so the UnitManager methods passed in only meet a real
    /// unit.
    /// </summary>
    static string Write(Unit? unit, Func<Unit, int, int> total) => unit is null ? "-" : $"{total(unit, 0)}";

    /// <param name="frame">"PanelNight" for dialogs, "Glass" for pages.</param>
    public static UnitViewEasy Build(string frame = "PanelNight")
    {
        var icon = IconTemplate.Icon(IconSize);
        // The same two lines go into _Skills, which fills them, and into the Skills node below,
        // which places them.
        var (first, second) = (UnitSkillView.UnitSkillDetail.BuildLine(Inner), UnitSkillView.UnitSkillDetail.BuildLine(Inner));
        var view = new UnitViewEasy
        {
            _UnitIcon = icon.Node.Add(new UnitIcon { _Icon = icon }),
            _Name = Theme.Caption("", Theme.LargeText).Sized(Inner, 38).At(Point.Top, 0, -130),
            _Level = Theme.Caption("", color: Theme.Gold).Sized(Inner, 28).At(Point.Top, 0, -166),
            _Skills = new() { _Skill_1 = first, _Skill_2 = second },
        };
        (view._Name.Bold, view._Name.BestFit) = (true, true);
        // Each Line call assigns its text to the view through the out argument. Adding the view to
        // the frame's node comes last, so the view is what is returned.
        return Theme.Frame(frame).Sized(Width, Height).With(
            icon.At(Point.Top, 0, -14), view._Name, view._Level,
            new UINode("Skills").Add(view._Skills).Sized(Inner, 78).At(Point.Top, 0, -352).With(first.At(Point.Top), second.At(Point.Bottom))).With(
            Line("HP", 0, out view._HP), Line("ATK", 1, out view._ATK), Line("DEF", 2, out view._DEF),
            Line("MDEF", 3, out view._MDEF), Line("SPD", 4, out view._SPD)).Node.Add(view);
    }

    /// <summary>
    /// Rows step down by 30: row 0 lies at -196 and row 4 at -316. A sixth would start at -346 and
    /// run into the skills at -352.
    /// </summary>
    static Component Line(string name, int row, out Text value) => SummaryLine.Build(name, row, out value).Sized(Inner, 30).At(Point.Top, 0, -196 - row * 30);
}
