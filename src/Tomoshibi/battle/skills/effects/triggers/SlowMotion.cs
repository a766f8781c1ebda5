namespace Tomoshibi;

/// <summary>In an effect: slows the battle down when the effect begins.</summary>
public sealed class SlowMotion : Component
{
    public float m_Duration;
    public float m_Speed;

    protected override void OnStarted() => EffectController.instance?.EffectSlow(m_Duration, m_Speed);
}
