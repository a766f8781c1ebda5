namespace Tomoshibi.Engine;

/// <summary>Calls handlers of its node a while after it was shown: what an appearing screen does when it has appeared.</summary>
public sealed class TimedCalls : Component
{
    public TimedCall[] Calls = [];

    protected override void OnShown()
    {
        foreach (var call in Calls) CallLater(call.Method, call.Seconds);
    }

    protected override void OnHidden() => CancelCalls();
}

/// <summary>The name of a handler and its time in game seconds.</summary>
[Saved]
public record struct TimedCall
{
    public float Seconds;
    public string Method;
}
