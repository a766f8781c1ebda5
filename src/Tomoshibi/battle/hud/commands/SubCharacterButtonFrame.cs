/*
 * Runs the in-battle panel of the support character. Init binds it to the current wave, fills in
 * prices and asks for the icons; from then on OnFrame polls the battlefield and repaints points,
 * affordable buttons and reserve marks. A tap goes through Request, which writes a number into the
 * wave and takes no points itself. Without a NormalGameWave from Init, OnFrame and Request return
 * at once.
 */
using System.Globalization;
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The party's support character: the points that it has left, and its three skills.</summary>
public sealed class SubCharacterButtonFrame : Component
{
    const int Skills = 3;

    static readonly Color s_tooDear = new(0.5f, 0.5f, 0.5f);

    /// <summary>
    /// One callback per skill, kept because OnDestroyed must hand DelegateUnlink the same instance
    /// that LoadIcon got; a lambda written anew there would not compare equal.
    /// </summary>
    readonly Action<IconDataRef?>[] _onLoadSkill;

    public Icon _SubCharacterIcon = null!;
    public Text m_CurrCost = null!;
    public Text m_BaseCost = null!;
    public Text[] m_SkillCost = [];
    public Icon[] m_SkillIcon = [];
    public ButtonSA[] m_SkillButton = [];

    /// <summary>Mark the skills that were asked for.</summary>
    public Node[] m_SkillReserve = [];

    // Shown where the stage allows support characters, and where it doesn't.
    public Node[]? m_EnabledObjs;
    public Node? m_DisabledObj;

    NormalGameWave? m_GameWave;
    /// <summary>
    /// The points last written to m_CurrCost. OnFrame compares against it, so the text is rebuilt
    /// only when the number changes.
    /// </summary>
    int m_CostText;

    /// <summary>Tells in which order skills were asked for.</summary>
    int m_CostIndex = 1;

    public SubCharacterButtonFrame() => _onLoadSkill = [.. Enumerable.Range(0, Skills).Select(skill => (Action<IconDataRef?>)(data => OnLoadSkill(skill, data)))];

    static Battlefield Field => Battlefield.instance!;

    static SupportInfo? Support => Battlefield.instance?.gameInfo?.supportUnit;

    public void Init(int mst_stage_id)
    {
        // Any other kind of wave gives null here, which leaves the prices shown but the buttons
        // without effect.
        m_GameWave = Field.GetGameWave() as NormalGameWave;
        if (Field.mstSupportchar is not { } character || Support is not { } support)
        {
            Node.Active = false;
            return;
        }

        var isEnabled = StageManager.GetIsEnabledSupportChara(mst_stage_id);
        foreach (var part in m_EnabledObjs ?? []) part.Active = isEnabled;
        if (m_DisabledObj.Alive()) m_DisabledObj.Active = !isEnabled;
        ShowCost();
        m_BaseCost.Value = Write(support.max_cost);
        for (var skill = 0; skill < Skills; skill++)
        {
            m_SkillCost[skill].Value = Write(PriceOf(support, skill));
            // Icons arrive through the callback. A skill id without a row asks for no icon, while
            // its price stays visible.
            if (MstSupportcharSkill.instance.Search(SkillOf(character, skill)) is { } row)
                IconManager.LoadIcon(ResourceNames.SkillIcon(row.iconId), _onLoadSkill[skill]);
        }

        IconManager.LoadIcon(ResourceNames.SupportCharIcon(character.charImageId), OnLoadIcon);
    }

    public void OnSkill1Click() => Request(0);

    public void OnSkill2Click() => Request(1);

    public void OnSkill3Click() => Request(2);

    public void ShowSkill1Description() => ShowSkillDescription(1);

    public void ShowSkill2Description() => ShowSkillDescription(2);

    public void ShowSkill3Description() => ShowSkillDescription(3);

    /// <param name="skillIndex">From 1.</param>
    public void ShowSkillDescription(int skillIndex)
    {
        if (Support is not { } support || MstSupportchar.instance.Search(support.mst_id) is not { } character) return;
        // Callers count from 1 and SkillOf from 0, so 3 becomes index 2 and yields charSkillId3;
        // anything outside 1 to 3 becomes id 0.
        if (MstSupportcharSkill.instance.Search(SkillOf(character, skillIndex - 1)) is not { } skill) return;

        SimpleGuideDialog.OpenTapPosition(
            skill.skillName, UnitTextManager.GetSkillText(skill.skillDescription, skill.id, support.skill_level), UINode);
    }

    protected override void OnFrame()
    {
        if (m_GameWave is null || Support is not { } support) return;

        if (Field.GetServantCost() != m_CostText) ShowCost();
        for (var skill = 0; skill < Skills; skill++)
        {
            // Exactly enough is enough: 30 points pay for a price of 30. Request makes the same
            // comparison.
            var canPay = Field.GetServantCost() >= PriceOf(support, skill);
            m_SkillButton[skill].Interactable = canPay;
            (m_SkillIcon[skill].monochrome, m_SkillIcon[skill].Color) = canPay ? (0, Color.White) : (1, s_tooDear);
            m_SkillReserve[skill].Active = RequestOf(skill) > 0;
        }
    }

    protected override void OnDestroyed()
    {
        _SubCharacterIcon.IconDataRef = null;
        // A method group makes an equal delegate each time, so unlike the skill callbacks this one
        // needs no field.
        IconManager.DelegateUnlink(OnLoadIcon);
        for (var skill = 0; skill < Skills; skill++)
        {
            m_SkillIcon[skill].IconDataRef = null;
            IconManager.DelegateUnlink(_onLoadSkill[skill]);
        }
    }

    static string Write(int value) => value.ToString(CultureInfo.InvariantCulture);

    static int SkillOf(MstSupportchar.Param character, int skill) => skill switch
    {
        0 => character.charSkillId1,
        1 => character.charSkillId2,
        2 => character.charSkillId3,
        _ => 0,
    };

    static int PriceOf(SupportInfo support, int skill) => skill switch
    {
        0 => support.skill1_cost,
        1 => support.skill2_cost,
        _ => support.skill3_cost,
    };

    /// <summary>
    /// Needs a wave: both callers check m_GameWave for null first.
    /// </summary>
    int RequestOf(int skill) => skill switch
    {
        0 => m_GameWave!.RequestFireServantSkill1,
        1 => m_GameWave!.RequestFireServantSkill2,
        _ => m_GameWave!.RequestFireServantSkill3,
    };

    /// <summary>Asks for a skill, or takes that back. It is paid for when it is used.</summary>
    void Request(int skill)
    {
        if (m_GameWave is null || SimpleGuideDialog.Instance is not null) return;
        // Each price is held against all the points, without subtracting other requests: 50 points
        // allow asking for skills of 30 and 40 together.
        if (Support is not { } support || Field.GetServantCost() < PriceOf(support, skill)) return;

        // Numbers start at 1, since 0 means not asked for. Asking for skill 2, then skill 1,
        // stores 1 and 2; taking skill 2 back stores 0 without using up a number, and asking again
        // gives it 3, behind skill 1.
        var request = RequestOf(skill) < 1 ? m_CostIndex++ : 0;
        switch (skill)
        {
            case 0: m_GameWave.RequestFireServantSkill1 = request; break;
            case 1: m_GameWave.RequestFireServantSkill2 = request; break;
            default: m_GameWave.RequestFireServantSkill3 = request; break;
        }

        // A second tap would take it back, or if it has begun, pay for it again.
        TapShield.Raise(m_SkillButton[skill].Node);
    }

    void ShowCost()
    {
        m_CostText = Field.GetServantCost();
        m_CurrCost.Value = Write(m_CostText);
    }

    void OnLoadIcon(IconDataRef? data) => _SubCharacterIcon.IconDataRef = data;

    void OnLoadSkill(int skill, IconDataRef? data)
    {
        m_SkillIcon[skill].IconDataRef = data;
        m_SkillIcon[skill].overrideFrameIndex = m_SkillIcon[skill].overrideRarityIndex = 0;
    }
}
