namespace Tomoshibi;

/// <summary>
/// The body of a battle unit: it stands, walks and takes hits on the map, and skills can move it. A unit's further bodies
/// are such bodies alone.
/// </summary>
public partial class UnitControllerBridge : UnitControllerBase
{
    private protected readonly List<BuffEffect> m_CurrentBuffEffect = [];
    private protected Node? m_CurrentSkillDome;
    bool m_CurrentBuffEffectForceOff;

    /// <summary>The effects of the unit's death, while they run.</summary>
    public Routine? DeadEffectCoroutine { get; set; }

    public Routine? nowDeadEffectCoroutine => DeadEffectCoroutine;

    /// <summary>The unit coming in, when it was brought back to life.</summary>
    public Routine? FadeingEffectCoroutine { get; set; }

    public override void EffectForceOff(bool f) => m_CurrentBuffEffectForceOff = f;

    /// <summary>Whether there is anything to be seen of it.</summary>
    public bool UnitVisible() => m_VisibleOverride * m_SheerOverride * m_AlphaOverride >= 1 / 255f;
}
