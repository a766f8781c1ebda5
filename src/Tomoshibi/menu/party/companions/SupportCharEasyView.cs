/*
 * Fills a panel with one support character's names, level, cost and experience, and with a block
 * for each of three skills. Build lays everything out with empty texts; SetParams then writes the
 * values and can be called again for another character. It looks up the character's master row
 * first and hands each skill's row, or null where there is none, to a SupportCharSkillDetail. That
 * block hides itself on null; otherwise it writes its texts and asks IconManager for its picture,
 * which arrives through OnLoadIcon.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>A support character's level, and what they can do in a battle.</summary>
public sealed class SupportCharEasyView : Component
{
    const float Width = 560;

    public Text _Name = null!;
    public Text _Ruby = null!;
    public Text _Lv = null!;
    public Text _LvMax = null!;
    public Text _MaxCost = null!;
    public Text _NextExp = null!;
    public Text _CVText = null!;
    public ImageSA _LevelGauge = null!;
    public SupportCharSkillDetail[] _Skills = [];

    public void SetParams(SupportChar character)
    {
        // An id without a master row leaves the panel as it was, so the texts of the character
        // shown before stay.
        if (MstSupportchar.instance.Search(character.mst_id) is not { } row) return;

        (_Name.Value, _Ruby.Value, _CVText.Value) = (row.charName, row.charRuby, $"CV：{row.actorName}");
        (_Lv.Value, _LvMax.Value) = ($"{character.level}", $"/{row.levelCap}");
        _MaxCost.Value = $"コスト {SupportCharManager.GetCost(character)}";
        var missing = SupportCharManager.GetNextLevelExp(character);
        _NextExp.Value = $"あと {missing}";
        var span = SupportCharManager.GetNextTableExp(row.expTypeId, character.level);
        // The filled part is what has been earned of the step to the next level: with a span of
        // 200 and 50 missing, 1 - 50 / 200 = 0.75. The cast keeps the division from being cut to a
        // whole number. At the level cap the gauge is full whatever is missing, and a span of 0
        // gives an empty gauge instead of a division by zero.
        _LevelGauge.FillAmount = character.level >= row.levelCap ? 1 : span > 0 ? 1 - (float)missing / span : 0;

        int[] skills = [row.charSkillId1, row.charSkillId2, row.charSkillId3];
        // Zip pairs by place and stops at the shorter list, so blocks and ids have to keep the
        // same order. An id that finds no skill passes null, which hides its block.
        foreach (var (block, skill) in _Skills.Zip(skills)) block.Show(MstSupportcharSkill.instance.Search(skill), character.level);
    }

    public static SupportCharEasyView Build()
    {
        // Two things come back: the whole gauge, which is placed on the panel, and the bar inside
        // it, whose FillAmount SetParams moves.
        var gauge = Theme.Gauge(GaugeLook.Experience, Width - 40, 14, out var bar).At(Point.TopLeft, 20, -104);
        var view = new SupportCharEasyView
        {
            _Ruby = Quiet(Alignment.Left).Sized(300, 24).At(Point.TopLeft, 20, -12),
            _Name = Theme.Caption("", Theme.LargeText, alignment: Alignment.Left).Sized(300, 40).At(Point.TopLeft, 20, -34),
            _CVText = Quiet(Alignment.Right).Sized(260, 24).At(Point.TopRight, -20, -12),
            _Lv = Theme.Caption("", alignment: Alignment.Right).Sized(30, 30).At(Point.TopLeft, 56, -74),
            _LvMax = Theme.Caption("", alignment: Alignment.Left).Sized(60, 30).At(Point.TopLeft, 86, -74),
            _MaxCost = Theme.Caption("", Theme.ButtonText, Theme.Gold, Alignment.Right).Sized(200, 30).At(Point.TopRight, -20, -42),
            _NextExp = Quiet(Alignment.Right).Sized(200, 28).At(Point.TopRight, -20, -75),
            _LevelGauge = bar,
            _Skills = [.. Enumerable.Range(0, 3).Select(static place => SupportCharSkillDetail.Build(Width - 40).At(Point.Top, 0, -132 - place * 92))],
        };
        // The sign, the level and the cap are three texts that read as one. The level is
        // right-aligned and ends at 56 + 30 = 86, just where the left-aligned cap begins.
        var sign = Theme.Caption("Lv.", alignment: Alignment.Left).Sized(40, 30).At(Point.TopLeft, 20, -74);
        view._Name.Bold = sign.Bold = view._Lv.Bold = view._LvMax.Bold = true;
        // The skill blocks start at 132, 224 and 316 from the top and are 86 high, so the last
        // ends at 402 within the height of 414.
        return Theme.Frame("Glass").Sized(Width, 414).With(view._Ruby, view._Name, view._CVText, sign, view._Lv, view._LvMax, view._MaxCost, view._NextExp, gauge).With(view._Skills).Node.Add(view);
    }

    static Text Quiet(Alignment alignment) => Theme.Caption("", Theme.SmallText, Theme.Moonlight, alignment);
}

/// <summary>One of a support character's skills.</summary>
public sealed class SupportCharSkillDetail : Component
{
    public UISA.Icon _Icon = null!;
    public Text _Name = null!;
    public Text _Infomation = null!;

    /// <summary>The points that the skill takes.</summary>
    public Text _Gauge = null!;

    public void Show(MstSupportcharSkill.Param? skill, int level)
    {
        // Set in both directions, so that a block hidden for one character comes back for the
        // next.
        Node.Active = skill is not null;
        if (skill is null) return;

        (_Name.Value, _Gauge.Value) = (skill.skillName, $"{skill.gaugeLevel}");
        _Infomation.Value = UnitTextManager.GetSkillText(skill.skillDescription, skill.id, level);
        IconManager.LoadIcon(_Icon, ResourceNames.SkillIcon(skill.iconId), OnLoadIcon);
    }

    /// <summary>
    /// Takes the handler back, so that a picture that is still loading doesn't reach a destroyed
    /// block.
    /// </summary>
    protected override void OnDestroyed() => IconManager.DelegateUnlink(OnLoadIcon);

    void OnLoadIcon(IconDataRef? icon) => _Icon.IconDataRef = icon;

    public static SupportCharSkillDetail Build(float width)
    {
        var skill = new SupportCharSkillDetail
        {
            _Icon = IconTemplate.Picture(64, 64).At(Point.Left, 8),
            _Name = Theme.Caption("", Theme.ButtonText, alignment: Alignment.Left).Sized(width - 170, 28).At(Point.TopLeft, 84, -6),
            _Infomation = Theme.Caption("", Theme.SmallText, Theme.Moonlight, Alignment.TopLeft).Sized(width - 100, 48).At(Point.TopLeft, 84, -34),
            _Gauge = Theme.Caption("", Theme.ButtonText, Theme.Gold, Alignment.Right).Sized(60, 28).At(Point.TopRight, -14, -6),
        };
        skill._Name.Bold = true;
        return Theme.Frame("Glass").Sized(width, 86).With(
            skill._Icon, skill._Name, skill._Infomation, skill._Gauge,
            Theme.Caption("コスト", Theme.SmallText, Theme.Gold, Alignment.Right).Sized(80, 28).At(Point.TopRight, -34, -7)).Node.Add(skill);
    }
}
