namespace Tomoshibi.Engine;

enum RoutinePhase
{
    None,
    Frame,
    FixedStep,
    EndOfFrame,
}

/// <summary>What a routine can yield to wait for. A wait that is over already costs no frame.</summary>
public sealed class Wait
{
    enum Kind
    {
        Phase,
        Seconds,
        RealSeconds,
        Condition,
    }

    readonly Kind _kind;
    readonly float _seconds;
    readonly Func<bool>? _condition;

    Wait(Kind kind, RoutinePhase phase = RoutinePhase.Frame, float seconds = 0, Func<bool>? condition = null) =>
        (_kind, Phase, _seconds, _condition) = (kind, phase, seconds, condition);

    /// <summary>Until the next fixed step has run.</summary>
    public static Wait FixedStep { get; } = new(Kind.Phase, RoutinePhase.FixedStep);

    /// <summary>Until the frame has been drawn.</summary>
    public static Wait EndOfFrame { get; } = new(Kind.Phase, RoutinePhase.EndOfFrame);

    internal RoutinePhase Phase { get; }

    internal double EndTime => _kind == Kind.RealSeconds ? Time.RealNow + _seconds : Time.Now + _seconds;

    /// <summary>Seconds of game time: they stand still while the time scale is 0.</summary>
    public static Wait Seconds(float seconds) => new(Kind.Seconds, seconds: seconds);

    public static Wait RealSeconds(float seconds) => new(Kind.RealSeconds, seconds: seconds);

    /// <summary>Until the condition holds; asked once a frame.</summary>
    public static Wait Until(Func<bool> condition) => new(Kind.Condition, condition: condition);

    internal bool IsOver(RoutinePhase phase, double endTime) => _kind switch
    {
        Kind.Phase => phase == Phase,
        Kind.Seconds => Time.Now >= endTime,
        Kind.RealSeconds => Time.RealNow >= endTime,
        _ => Holds(),
    };

    bool Holds()
    {
        try
        {
            return _condition!();
        }
        catch (Exception exception)
        {
            // A condition that cannot be asked would hold its routine for ever.
            Log.Exception(exception);
            return true;
        }
    }
}
