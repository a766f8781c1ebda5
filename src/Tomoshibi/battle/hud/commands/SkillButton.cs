using System.Globalization;
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>Shows when a unit's skill is ready, and reserves it.</summary>
public sealed class SkillButton : Component
{
    public Icon m_Icon = null!;

    /// <summary>Covers the skill while it can't be used.</summary>
    public Image m_Mask = null!;

    /// <summary>Seconds to wait.</summary>
    public Text _WaitCount = null!;

    /// <summary>The place in the queue; its node's parent is shown while the skill is reserved.</summary>
    public Text _ReserveCount = null!;

    /// <summary>Shines while the skill is ready.</summary>
    public Node? _ChageMax;

    /// <summary>Flies off when the skill has become ready.</summary>
    public StaticParticleController Sparks = null!;

    public ButtonSA m_Button = null!;

    FormationPlace _place = FormationPlace.None;
    int m_SkillCh;
    bool m_FullAuto;
    bool m_Type1AutoSkill;
    UnitController? m_Unit;
    NormalGameWave? m_GameWave;
    int m_CurrSIdx = -1;
    int m_CurrICooldown = -1;

    /// <param name="skillCh">0 for the first skill, 1 for the second.</param>
    public void Reflesh(int id, int skillCh)
    {
        (_place, m_SkillCh) = (FormationPlace.Find(id), skillCh);
        m_GameWave = Battlefield.instance?.GetGameWave() as NormalGameWave;
        m_FullAuto = StageLoader.gameInfo?.gameType == GameInfo.GAMETYPE.ARENA;
        m_Type1AutoSkill = GameController.instance?.m_BattleMode == GameController.BATTLEMODE.TYPE1;
        m_Unit = _place.FindUnit();
        if (m_Unit is null) return;

        Node.Active = (skillCh == 0 ? m_Unit.skill1Attack : m_Unit.skill2Attack) is not null;
        if ((skillCh == 0 ? m_Unit.mstUnitAttackSkill1 : m_Unit.mstUnitAttackSkill2) is { } skill)
            IconManager.LoadIcon(m_Icon, ResourceNames.SkillIcon(skill.iconId), OnLoadIcon);
    }

    public void RequestSkill()
    {
        if (m_FullAuto || SimpleGuideDialog.Instance is not null || m_Unit is null) return;

        m_GameWave?.SkillRsvrSet(m_Unit, m_SkillCh);
        // A second tap would take the skill back, or if it has begun, reserve it again: then all others would wait until it is ready.
        TapShield.Raise(m_Button.Node);
    }

    protected override void OnStarted()
    {
        if (m_Unit is null) Node.Active = false;
    }

    protected override void OnFrame()
    {
        if (m_GameWave is null || m_Unit is null) return;

        ShowReservation(m_GameWave.SkillRsvrIndex(m_Unit, m_SkillCh) + 1);
        var left = Math.Max(0, m_SkillCh == 0 ? m_Unit.skill1CoolDown : m_Unit.skill2CoolDown);
        ShowWait(left);
        if (_ChageMax.Alive()) _ChageMax.Active = left <= 0 && !m_Unit.isDead;
        m_Button.Interactable = !m_Unit._IsSilence;
        m_Mask.FillAmount = m_Button.Interactable ? Cover(left) : 1;
    }

    protected override void OnDestroyed()
    {
        m_Icon.IconDataRef = null;
        IconManager.DelegateUnlink(OnLoadIcon);
    }

    void ShowReservation(int place)
    {
        _ReserveCount.Node.Parent!.Active = place > 0;
        if (place == m_CurrSIdx) return;

        m_CurrSIdx = place;
        _ReserveCount.Value = place.ToString(CultureInfo.InvariantCulture);
    }

    void ShowWait(float left)
    {
        var count = (int)MathF.Ceiling(left * GameController.InvBaseTime);
        if (count == m_CurrICooldown) return;

        if (count == 0 && m_CurrICooldown > 0 && !m_Unit!.isDead) Sparks.Spawn(Vector3.Zero, callback: null);
        m_CurrICooldown = count;
        _WaitCount.Value = left > 0 ? count.ToString(CultureInfo.InvariantCulture) : "";
    }

    float Cover(float left)
    {
        if (m_Unit!.state == (m_SkillCh == 0 ? UnitControllerBase.State.Skill1 : UnitControllerBase.State.Skill2)) return 1;
        if (left > 0) return left / Math.Max(1, m_SkillCh == 0 ? m_Unit.baseSkill1CoolDown : m_Unit.baseSkill2CoolDown);
        // The wait of the whole side between two skills covers the button, too.
        return m_Type1AutoSkill || m_SkillCh != 0 ? m_GameWave!.PlayersCoolDown / NormalGameWave.TEAMCOOLTIME : 0;
    }

    void OnLoadIcon(IconDataRef? data)
    {
        m_Icon.IconDataRef = data;
        m_Icon.overrideFrameIndex = m_Icon.overrideRarityIndex = 0;
    }
}
