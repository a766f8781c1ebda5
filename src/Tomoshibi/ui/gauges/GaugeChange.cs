namespace Tomoshibi;

/// <summary>
/// A bar that eases toward its value, a part of the rest in each frame. Values above the maximum fill it again from empty;
/// its owner is told each time by name.
/// </summary>
public sealed class GaugeChange : Component
{
    /// <summary>One full bar.</summary>
    public UINode? _BaseGauge;

    public UINode? _ActiveGauge;

    /// <summary>The part of the rest that a frame moves: 10 is a tenth.</summary>
    public int _SpeedRata = 10;

    /// <summary>Steps below this length go the rest of the way at once.</summary>
    public float _SpeedUnderLimit = 0.01f;

    public bool _IsHorizontal = true;

    /// <summary>Shows a full bar as empty: the next level begins.</summary>
    public bool _MaxIsZeroValue = true;

    float _ValueNow;
    float _ValueMax = 1;
    float _GaugeValueNow;
    int _Counter;
    Node? _TargetObject;
    string? _MethodName;

    int Axis => _IsHorizontal ? 0 : 1;

    public void SetValue(float now, float max, Node? targetObject = null, string? methodName = null) =>
        (_ValueNow, _ValueMax, _TargetObject, _MethodName, _Counter) = (now, max, targetObject, methodName, 0);

    public void Init()
    {
        _ValueNow = 0;
        Show(0);
    }

    public void GaugeMax_CallBack()
    {
        if (_TargetObject.Alive() && !string.IsNullOrEmpty(_MethodName)) _TargetObject.Call(_MethodName);
    }

    protected override void OnFrame()
    {
        if (!_BaseGauge.Alive() || !_ActiveGauge.Alive()) return;

        var length = _BaseGauge.Size[Axis];
        Approach(_ValueMax == 0 ? 0 : _ValueNow / _ValueMax * length);

        // Before the first layout the bar has no length, and nothing can fill it.
        var full = length > 0 ? (int)(_GaugeValueNow / length) : 0;
        if (full != _Counter)
        {
            _Counter = full;
            GaugeMax_CallBack();
        }

        var isWrapped = _MaxIsZeroValue ? _GaugeValueNow >= length : _GaugeValueNow > length;
        Show(isWrapped && length > 0 ? _GaugeValueNow % length : Math.Max(0, _GaugeValueNow));
    }

    void Approach(float target)
    {
        var step = _SpeedRata == 0 ? 0 : (_GaugeValueNow - target) / _SpeedRata;
        _GaugeValueNow = Math.Abs(step) < _SpeedUnderLimit ? target : _GaugeValueNow - step;
    }

    void Show(float length)
    {
        if (!_ActiveGauge.Alive()) return;

        var size = _ActiveGauge.SizeDelta;
        size[Axis] = length;
        _ActiveGauge.SizeDelta = size;
    }
}
