using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>A plain button for a skill of the party, with the time that it still takes and its place in the queue.</summary>
public sealed class SkillButtonTest : Component
{
    public Text m_Text = null!;
    public ButtonSA m_Button = null!;

    /// <summary>The unit's place among the party's.</summary>
    public int m_ID;

    /// <summary>0 for the first skill, else the second.</summary>
    public int m_SkillCh;

    UnitController? m_Unit;
    NormalGameWave? m_GameWave;

    public void Init(int unit, int skill)
    {
        (m_ID, m_SkillCh) = (unit, skill);
        m_GameWave = Battlefield.instance?.GetGameWave() as NormalGameWave;
        m_Unit = Battlefield.instance?.GetPlayers().ElementAtOrDefault(unit);
        m_Button.Node.Active = (skill == 0 ? m_Unit?.skill1Attack : m_Unit?.skill2Attack) is not null;
    }

    public void RequestSkill()
    {
        if (m_Unit is not null) m_GameWave?.SkillRsvrSet(m_Unit, m_SkillCh);
    }

    protected override void OnStarted()
    {
        if (m_Unit is null) m_Button.Node.Active = false;
    }

    protected override void OnFrame()
    {
        if (m_GameWave is null || m_Unit is null) return;

        var place = m_GameWave.SkillRsvrIndex(m_Unit, m_SkillCh) + 1;
        var left = DebugSkillInfo.SecondsOf(m_SkillCh == 0 ? m_Unit.skill1CoolDown : m_Unit.skill2CoolDown);
        m_Text.Value = $"Skill{m_ID}\n{left}{(place > 0 ? $"/{place}" : "")}";
        m_Button.Interactable = !m_Unit._IsSilence;
        if (m_Unit.isDead) m_Button.Node.Active = false;
    }
}
