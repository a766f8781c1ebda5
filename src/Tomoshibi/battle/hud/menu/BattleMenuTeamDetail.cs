/*
 * Shows the party in the battle's menu and the values of one chosen unit. SetIconUnitList sorts
 * the units by place, fills the icons and selects the first one in use; a press on an icon comes
 * back through OnSelectIcon. From there ShowUnit and ShowSkills fill the texts. The icon at index
 * i belongs to the place i + 1, and the selection relies on that throughout.
 */
using System.Globalization;
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The party in the battle's menu: who stands where, and what the chosen one can do right now.</summary>
public sealed class BattleMenuTeamDetail : Component
{
    /// <summary>The substitute's, who stands off the grid.</summary>
    const int WaitingPlace = 5;

    public Text _UnitTitle = null!;
    public Text _UnitName = null!;
    public Text _UnitRuby = null!;
    public Text _NowHp = null!;
    public Text _MaxHp = null!;
    public Text _Level = null!;
    public Text _Atk = null!;
    public Text _Def = null!;
    public Text _Spd = null!;
    public BattleMenuSkill _Skill1 = null!;
    public BattleMenuSkill _Skill2 = null!;
    public Text _PassiveSkillName = null!;
    public Text _PassiveSkillText = null!;

    /// <summary>Shows the chosen one's conditions.</summary>
    public UnitHUD _UnitHUD = null!;

    // One for each place of the formation.
    public UnitIcon[] _UnitIcons = [];
    /// <summary>
    /// Runs parallel to the icons, so it must be at least as long.
    /// </summary>
    public Node[] _SupportLabels = [];

    /// <summary>
    /// The key is the place, counted from 1.
    /// </summary>
    readonly Dictionary<int, UnitController> _Units = [];

    /// <param name="ucs">The front and the substitute.</param>
    public void SetIconUnitList(IEnumerable<UnitController> ucs)
    {
        foreach (var unit in ucs)
        {
            var entry = unit.entryUnit;
            // A unit at 0 is filed under 5. If two units claim one place, the first stays and the
            // other isn't shown.
            _Units.TryAdd(entry.posIdx == 0 ? WaitingPlace : entry.posIdx, unit);
        }

        for (var i = 0; i < _UnitIcons.Length; i++)
        {
            var (icon, unit) = (_UnitIcons[i], _Units.GetValueOrDefault(i + 1));
            icon.Node.Active = unit is not null;
            if (unit is null) continue;

            icon.LoadUnitIcon(unit.mstUnit.id);
            // The variable is declared inside the loop, so each handler keeps its own icon. The
            // icon's node must already have a Button.
            icon.Node.Get<Button>()!.Clicked.Add(() => OnSelectIcon(icon));
            _SupportLabels[i].Active = unit.entryUnit.isSupporter;
        }

        // With no units, nothing is selected and the texts stay as they were.
        if (Array.Find(_UnitIcons, static icon => icon.Node.Active) is { } first) OnSelectIcon(first);
    }

    public void OnSelectIcon(UnitIcon icon)
    {
        // An icon from elsewhere has the index -1 and so asks for place 0, which is never filed:
        // the selection stays as it is.
        if (!_Units.TryGetValue(Array.IndexOf(_UnitIcons, icon) + 1, out var unit)) return;

        foreach (var other in _UnitIcons) other.SetSelectedMask(other == icon);
        _UnitHUD.InitStateIcon(unit);
        _NowHp.Value = Number(unit.hp);
        _MaxHp.Value = "/" + Number(unit.maxHP);
        ShowUnit(unit.mstUnit.id, unit.entryUnit);
        ShowSkills(unit.mstUnit, unit.entryUnit);
    }

    void ShowUnit(int id, GameEntryUnit entry)
    {
        // The totals are worked out on a stand-alone unit, so its level must be set before they
        // are asked for.
        var figures = UnitManager.MakeDummyUnit(id)!;
        figures.level = entry.unit_level;
        _UnitTitle.Value = UnitManager.GetJobName(entry.job_mst_id);
        _UnitName.Value = UnitManager.GetFullName(id);
        _UnitRuby.Value = UnitManager.GetRuby(id);
        _Level.Value = "Lv. " + Number(entry.unit_level);
        _Atk.Value = Number(UnitManager.GetTotalAttack(figures, 0));
        _Def.Value = Number(UnitManager.GetTotalDefence(figures, 0));
        _Spd.Value = Number(UnitManager.GetTotalAgility(figures, 0));
    }

    void ShowSkills(MstUnit.Param row, GameEntryUnit entry)
    {
        var (series, texts) = (row.unitSeriesId, MstUnitText.instance.Search(row.unitSeriesId));
        // The entry holds the levels added to the first one: 0 is shown as "Lv. 1", 4 as "Lv. 5".
        // The skill's text is asked for with the same number.
        var (first, second) = (entry.add_skill_level_a + 1, entry.add_skill_level_b + 1);
        _Skill1.Show(UnitManager.GetSkillIconID1(row.id), texts?.weapon1SkillNameA, first, UnitTextManager.GetUnitActiveSkillText(series, first));
        _Skill2.Show(UnitManager.GetSkillIconID2(row.id), texts?.weapon1SkillNameB, second, UnitTextManager.GetUnitAutoSkillText(series, second));
        _PassiveSkillName.Value = texts?.passive ?? "";
        _PassiveSkillText.Value = texts?.passiveText ?? "";
    }

    static string Number(int value) => value.ToString(CultureInfo.InvariantCulture);
}
