namespace Tomoshibi;

/// <summary>A shot that lasts as long as a unit is busy, and a moment longer.</summary>
public abstract class UnitShot : CameraShot
{
    private protected UnitControllerBase? m_Unit;

    private protected float m_Countdown { get; set; }

    /// <summary>Seconds that the shot still goes on when the unit has come to rest.</summary>
    private protected abstract float RestSeconds { get; }

    public override void ForcusUnit(UnitControllerBase focusUnit, UnitControllerBase traceUnit) =>
        (m_Unit, m_Countdown) = (traceUnit, RestSeconds);

    public override bool TimeEnd() => m_Countdown <= 0;

    private protected bool GoesOn()
    {
        if (m_Unit is not { state: UnitControllerBase.State.Idle or UnitControllerBase.State.Dead }) return true;

        m_Countdown -= GameTime.deltaTime;
        return m_Countdown > 0 && m_Alive;
    }
}
