namespace Tomoshibi;

/// <summary>A bar that advances by the same amount in each fixed step, over as many full bars as it takes.</summary>
public class UIGaugeSlider : Component
{
    public enum State { None, Waiting, Invoke, Finished }

    public Slider _SliderGauge = null!;
    public bool _AutoStart;

    /// <summary>A full bar was passed.</summary>
    public Signal onGaugeLoop = new();

    public Signal onGaugeFinished = new();

    [Saved] float _StartValue;
    [Saved] bool _IsLoop;
    int _Count;
    int _WaitCount;

    [field: Saved]
    public float EndValue { get; private set; } = 1;

    [field: Saved]
    public float ProgressSpeed { get; set; } = 0.02f;

    public State GaugeState { get; private set; }

    public float Progress { get; private set; }

    /// <summary>Whether the bar has moved since it was made.</summary>
    public bool IsUpdateGauge { get; private set; }

    /// <param name="speed">What each fixed step adds.</param>
    /// <param name="loop">Begin at empty again after each full bar.</param>
    public void SetGaugeValue(float startValue, float endValue, float speed, bool loop)
    {
        // A run that is still under way must not go on from where it was.
        (Progress, _StartValue, EndValue, ProgressSpeed, _IsLoop) = (startValue, startValue, endValue, speed, loop);
        _SliderGauge.Value = startValue;
    }

    /// <param name="waitCount">Fixed steps before the bar moves.</param>
    public void InvokeGauge(int waitCount)
    {
        (_Count, _WaitCount, Progress) = (0, waitCount, _StartValue);
        GaugeState = waitCount < 1 ? State.Invoke : State.Waiting;
    }

    protected override void OnStarted()
    {
        if (_AutoStart) InvokeGauge(0);
    }

    protected override void OnFixedStep()
    {
        if (GaugeState == State.Invoke) Advance();
        else if (GaugeState == State.Waiting && _Count++ >= _WaitCount) GaugeState = State.Invoke;
    }

    void Advance()
    {
        // A step that leads past the end must not count the full bar behind it.
        var previous = Progress;
        Progress = Math.Min(Progress + ProgressSpeed, EndValue);
        if ((int)Progress > (int)previous) onGaugeLoop.Invoke();
        if (Progress >= EndValue)
        {
            GaugeState = State.Finished;
            onGaugeFinished.Invoke();
        }

        _SliderGauge.Value = _IsLoop ? Progress % 1 : Progress;
        IsUpdateGauge = true;
    }
}
