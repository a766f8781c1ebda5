namespace Tomoshibi.Engine;

/// <summary>Where the value of a slider or scroll bar grows to.</summary>
public enum TrackDirection
{
    LeftToRight,
    RightToLeft,
    BottomToTop,
    TopToBottom,
}

/// <summary>A control whose handle slides along a track: the rectangle that the handle's node lies in.</summary>
public abstract class TrackControl : Selectable, IDragPress, IDrag
{
    const float KeyStep = 0.1f;

    [Saved] UINode? _handle;
    [Saved] TrackDirection _direction;
    float _grip;

    public UINode? Handle
    {
        get => _handle;
        set
        {
            _handle = value;
            ShowPlace();
        }
    }

    public TrackDirection Direction
    {
        get => _direction;
        set
        {
            _direction = value;
            ShowPlace();
        }
    }

    [field: Saved]
    public Signal<float> Changed { get; } = new();

    /// <summary>How far the handle is along its way, 0 to 1.</summary>
    protected abstract float Place { get; set; }

    /// <summary>The share of the track that the handle covers.</summary>
    protected virtual float HandleShare => 0;

    /// <summary>What one press of an arrow key moves.</summary>
    protected virtual float PlaceStep => KeyStep;

    protected int Axis => _direction is TrackDirection.LeftToRight or TrackDirection.RightToLeft ? 0 : 1;

    bool IsReversed => _direction is TrackDirection.RightToLeft or TrackDirection.TopToBottom;

    public override void OnPointerDown(PointerEvent e)
    {
        base.OnPointerDown(e);
        if (!IsPressed || TrackPoint(e) is not { } point) return;

        if (_handle.Alive() && Node.GetInParents<Canvas>()!.Covers(_handle, e.Position))
        {
            _grip = point - Place * (1 - HandleShare);
            return;
        }

        _grip = HandleShare / 2;
        OnTrackPressed(point);
    }

    public void OnDragPress(PointerEvent e) => e.UsesDragThreshold = false;

    public virtual void OnDrag(PointerEvent e)
    {
        if (IsPressed && IsInteractable && TrackPoint(e) is { } point) MoveTo(point);
    }

    public override void OnMove(Vector2 direction)
    {
        var way = direction[Axis] * (IsReversed ? -1 : 1);
        if (way == 0) base.OnMove(direction);
        else if (IsInteractable) Place = Math.Clamp(Place + way * PlaceStep, 0, 1);
    }

    protected override void OnShown()
    {
        base.OnShown();
        ShowPlace();
    }

    /// <summary>The track was pressed beside the handle.</summary>
    protected virtual void OnTrackPressed(float point) => MoveTo(point);

    /// <summary>Brings the look in line with the value.</summary>
    protected void ShowPlace()
    {
        if (IsShown) Arrange();
    }

    protected virtual void Arrange()
    {
        var start = Place * (1 - HandleShare);
        Span(_handle, start, start + HandleShare);
    }

    /// <summary>Lets a node reach from one point of its track to another.</summary>
    protected void Span(UINode? node, float from, float to)
    {
        if (!node.Alive()) return;

        if (IsReversed) (from, to) = (1 - to, 1 - from);
        var (min, max) = (node.AnchorMin, node.AnchorMax);
        (min[Axis], max[Axis]) = (from, to);
        (node.AnchorMin, node.AnchorMax) = (min, max);
    }

    /// <summary>Where the pointer is along the track: 0 at its start, 1 at its end.</summary>
    protected virtual float? TrackPoint(PointerEvent e) => TrackPoint(e, _handle?.Parent as UINode);

    protected float? TrackPoint(PointerEvent e, UINode? track)
    {
        if (track is null || track.Size[Axis] <= 0) return null;
        if (Node.GetInParents<Canvas>()?.ScreenToLocal(track, e.Position) is not { } local) return null;

        var point = (local - track.Rect.Min)[Axis] / track.Size[Axis];
        return IsReversed ? 1 - point : point;
    }

    void MoveTo(float point) => Place = Math.Clamp((point - _grip) / (1 - HandleShare), 0, 1);
}
