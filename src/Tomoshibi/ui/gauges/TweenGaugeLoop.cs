namespace Tomoshibi;

/// <summary>A bar that takes longer for a longer way, hurries to a full bar, and tells whether it was filled.</summary>
public sealed class TweenGaugeLoop : TweenGauge
{
    /// <summary>Every run takes its whole time, however short its way.</summary>
    public bool _IsSyncDuration;

    /// <summary>Seconds that a whole bar takes.</summary>
    public float _NormalDuration = 1;

    /// <summary>The same for runs that end at a full bar.</summary>
    public float _FullGaugeDuration = 0.2f;

    /// <summary>The bar is full.</summary>
    public Signal _FillEvent = new();

    /// <summary>A run has ended below the full bar.</summary>
    public Signal _EndEvent = new();

    public override void SetGauge(float from, float to) => SetGauge(from, to, _NormalDuration);

    public override void SetGauge(float from, float to, float delay, float duration, Ease ease)
    {
        if (to == 1) duration = _FullGaugeDuration;
        if (!_IsSyncDuration) duration *= MathF.Abs(to - from);
        base.SetGauge(from, to, delay, duration, ease);
    }

    protected override void OnArrived()
    {
        if (Value == 1) _FillEvent.Invoke();
        else _EndEvent.Invoke();
    }
}
