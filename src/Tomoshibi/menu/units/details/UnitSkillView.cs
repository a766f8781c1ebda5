namespace Tomoshibi;

/// <summary>What a unit can do: its two skills, and the abilities that are its own, come with its job, or help a party that borrows it.</summary>
public sealed class UnitSkillView : Component
{
    /// <summary>The skill that the player fires.</summary>
    public UnitSkillDetail _Skill_1 = null!;

    /// <summary>The skill that the unit uses by itself.</summary>
    public UnitSkillDetail _Skill_2 = null!;

    // Small layouts show the skills alone, without what they do.
    public AbilityPanel? _AbilityUnit;
    public AbilityPanel? _AbilityJob;

    /// <summary>For those to whom the unit is lent.</summary>
    public AbilityPanel? _AbilitySupport;

    public void SetParams(Unit unit)
    {
        var series = UnitManager.GetSeriesID(unit.mst_id);
        var (texts, job) = (MstUnitText.instance.Search(series), MstJobText.instance.Search(unit.job_id));
        var (first, second) = (UnitManager.GetBoardSkillLevelA(unit) + 1, UnitManager.GetBoardSkillLevelB(unit) + 1);
        _Skill_1.Show(texts?.weapon1SkillNameA, first, UnitTextManager.GetUnitActiveSkillText(series, first), UnitManager.GetSkillIconID1(unit.mst_id));
        _Skill_2.Show(texts?.weapon1SkillNameB, second, UnitTextManager.GetUnitAutoSkillText(series, second), UnitManager.GetSkillIconID2(unit.mst_id));
        _AbilityUnit?.Show(texts?.passive, texts?.passiveText);
        _AbilityJob?.Show(job?.abilityName, job?.abilityDisp);
        _AbilitySupport?.Show(texts?.supportSkill, texts?.supportSkillText);
    }

    /// <summary>An ability, with what it does.</summary>
    public sealed class AbilityPanel : Component
    {
        public Text _Name = null!;
        public Text _Infomation = null!;

        public void Show(string? name, string? text) => (_Name.Value, _Infomation.Value) = (name ?? "-", text ?? "");
    }

    /// <summary>A skill, with its level and what it does at it.</summary>
    public sealed class UnitSkillDetail : IconBase
    {
        public Text _Name = null!;
        public Text _Level = null!;
        public Text? _Infomation;

        public void Show(string? name, int level, string text, int iconId)
        {
            (_Name.Value, _Level.Value) = (name ?? "-", $"Lv {level}/5");
            if (_Infomation is not null) _Infomation.Value = text;
            IconManager.LoadIcon(_Icon, ResourceNames.SkillIcon(iconId), OnLoadIcon);
        }

        public override void OnLoadIcon(IconDataRef? icondata)
        {
            _Icon.IconDataRef = icondata;
            (_Icon.overrideFrameIndex, _Icon.overrideRarityIndex) = (0, 0);
        }

        /// <summary>In one line, without what it does.</summary>
        public static UnitSkillDetail BuildLine(float width)
        {
            const float Height = 36;

            var icon = IconTemplate.Icon(Height).At(Point.Left);
            var skill = new UnitSkillDetail
            {
                _Icon = icon,
                _Name = Theme.Caption("", Theme.SmallText, Theme.Gold, Alignment.Left).Sized(width - Height - 66, 28).At(Point.Left, Height + 8),
                _Level = Theme.Caption("", Theme.SmallText, Theme.Moonlight, Alignment.Right).Sized(68, 28).At(Point.Right),
            };
            return new UINode("Skill").Add(skill).Sized(width, Height).With(icon, skill._Name, skill._Level);
        }
    }
}
