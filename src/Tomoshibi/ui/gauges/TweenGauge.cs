using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>A bar that runs from one fill to another.</summary>
public class TweenGauge : Component
{
    public ImageSA _GaugeImage = null!;

    // For runs that are given no times of their own.
    public float _Delay;
    public float _Duration = 0.3f;
    public Ease _Ease = Ease.OutQuad;

    TweenValue? m_Tween;

    public ImageSA GaugeImage => _GaugeImage;

    public float Value => _GaugeImage.FillAmount;

    /// <summary>Sets the bar without a run.</summary>
    public void SetGauge(float value) => SetGauge(value, value);

    public virtual void SetGauge(float from, float to) => SetGauge(from, to, _Duration);

    public void SetGauge(float from, float to, float duration) => SetGauge(from, to, _Delay, duration, _Ease);

    /// <summary>Ends the present run, which then tells nobody. A hidden gauge keeps its fill.</summary>
    public virtual void SetGauge(float from, float to, float delay, float duration, Ease ease)
    {
        if (!Enabled || !Node.ActiveInHierarchy)
        {
            m_Tween?.Stop();
            return;
        }

        _GaugeImage.Kind = ImageKind.Filled;
        var tween = m_Tween ??= AddTween();
        (tween.From, tween.To, tween.Delay, tween.Duration, tween.Ease) = (from, to, delay, duration, ease);
        tween.JumpToStart();
        if (from != to)
        {
            tween.PlayForward();
            return;
        }

        tween.Stop();
        OnArrived();
    }

    /// <summary>A run has come to its end.</summary>
    protected virtual void OnArrived()
    {
    }

    TweenValue AddTween()
    {
        var tween = Node.Add<TweenValue>();
        tween.Changed.Add(value => _GaugeImage.FillAmount = value);
        tween.Finished.Add(OnArrived);
        return tween;
    }
}
