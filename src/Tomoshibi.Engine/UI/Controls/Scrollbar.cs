namespace Tomoshibi.Engine;

/// <summary>Shows which part of something long is in view, and moves it. A press beside the handle leafs towards it.</summary>
public class Scrollbar : TrackControl
{
    const float RepeatSeconds = 0.15f;

    // Beside a thousand rows, the handle would be too short to take hold of.
    const float MinHandleLength = 40;

    [Saved] float _value;
    [Saved] float _size = 0.2f;
    float? _leafTarget;
    float _leafWait;

    /// <summary>0 to 1.</summary>
    public float Value
    {
        get => _value;
        set => Set(value);
    }

    /// <summary>The share of the whole that is in view.</summary>
    public float Size
    {
        get => _size;
        set
        {
            if (Change(ref _size, Math.Clamp(value, 0, 1))) ShowPlace();
        }
    }

    protected override float Place
    {
        get => Value;
        set => Value = value;
    }

    protected override float HandleShare
    {
        get
        {
            var track = (Handle?.Parent as UINode)?.Size[Axis] ?? 0;
            var least = track > 0 ? MinHandleLength / track : 0;
            // Less than the whole track, as dragging divides by what is left of it.
            return Math.Min(Math.Max(_size, least), 0.999f);
        }
    }

    /// <summary>Sets the value without telling anybody, for showing one that is already known.</summary>
    public void SetQuietly(float value) => Set(value, tell: false);

    public override void OnDrag(PointerEvent e)
    {
        if (_leafTarget is null) base.OnDrag(e);
        else _leafTarget = TrackPoint(e);
    }

    public override void OnPointerUp(PointerEvent e)
    {
        base.OnPointerUp(e);
        _leafTarget = null;
    }

    protected override void OnHidden()
    {
        _leafTarget = null;
        base.OnHidden();
    }

    protected override void OnRectChanged() => ShowPlace();

    protected override void OnTrackPressed(float point)
    {
        _leafTarget = point;
        Leaf();
    }

    protected override void OnFrame()
    {
        if (_leafTarget is null || (_leafWait -= Time.UnscaledDelta) > 0) return;

        Leaf();
    }

    void Leaf()
    {
        _leafWait = RepeatSeconds;
        var start = Value * (1 - HandleShare);
        var page = _size < 1 ? _size / (1 - _size) : 1;
        if (_leafTarget < start) Value -= page;
        else if (_leafTarget > start + HandleShare) Value += page;
    }

    void Set(float value, bool tell = true)
    {
        var previous = Value;
        _value = Math.Clamp(value, 0, 1);
        if (Value == previous) return;

        ShowPlace();
        if (tell) Changed.Invoke(Value);
    }
}
