namespace Tomoshibi;

/// <summary>Arrives after a set time, however far the target is: several can land together.</summary>
public sealed class JustInTimeBullet : BulletBase
{
    // Seconds.
    public float m_MainTargetDuration = 1;
    public float m_InvolvedTargetDuration = 1;

    private protected override float FlightTime(Vector3 target, Vector3 gunner, bool mainTarget) =>
        mainTarget ? m_MainTargetDuration : m_InvolvedTargetDuration;
}
