namespace Tomoshibi;

/// <summary>In an effect: puts a place of its own around the attacker, until another effect changes it.</summary>
public sealed class ShowSkillDome : Component
{
    /// <summary>By its row in the effect database; without one the present dome goes.</summary>
    public int m_EffectId;

    public bool m_flatBase;

    protected override void OnStarted() => EffectController.instance?.ShowSkillDome(m_EffectId, m_flatBase);
}
