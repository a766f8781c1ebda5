namespace Tomoshibi.Engine;

/// <summary>What happens at the ends of a scrolled content.</summary>
public enum ScrollMovement
{
    /// <summary>It can be moved out of view.</summary>
    Unrestricted,
    /// <summary>It gives way a little and springs back.</summary>
    Elastic,
    /// <summary>It stops.</summary>
    Clamped,
}

/// <summary>Shows a part of a larger content, which is dragged, flung, turned with the wheel or moved with scroll bars.</summary>
public partial class ScrollView : Component, IDragPress, IBeginDrag, IDrag, IEndDrag, IScroll
{
    [Saved] UINode? _content;
    [Saved] UINode? _viewport;
    [Saved] Scrollbar? _horizontalBar;
    [Saved] Scrollbar? _verticalBar;
    Vector2 _velocity;
    Vector2 _wheelWay;
    Vector2 _lastPosition;
    Vector2 _dragStart;
    Vector2 _contentStart;
    bool _isDragging;

    public bool Horizontal = true;

    public bool Vertical = true;

    public ScrollMovement Movement = ScrollMovement.Elastic;

    /// <summary>About the seconds that the content needs to spring back.</summary>
    public float Elasticity = 0.1f;

    /// <summary>Whether the content moves on after it is let go.</summary>
    public bool Inertia = true;

    /// <summary>The share of its speed that a flung content keeps for a second.</summary>
    public float Deceleration = 0.135f;

    /// <summary>How far one notch of the wheel moves the content.</summary>
    public float WheelStep = 90;

    /// <summary>Hides a scroll bar while all of the content is in view.</summary>
    public bool HidesIdleBars = true;

    /// <summary>Told whenever the content has moved, with its <see cref="NormalizedPosition"/>.</summary>
    [field: Saved]
    public Signal<Vector2> Moved { get; } = new();

    public UINode? Content
    {
        get => _content.OrNull();
        set
        {
            if (Change(ref _content, value)) Stop();
        }
    }

    /// <summary>The window onto the content; the view's own node unless set.</summary>
    public UINode Viewport
    {
        get => _viewport.OrNull() ?? UINode;
        set => _viewport = value;
    }

    public Scrollbar? HorizontalBar
    {
        get => _horizontalBar.OrNull();
        set => Join(ref _horizontalBar, value, MoveHorizontally);
    }

    public Scrollbar? VerticalBar
    {
        get => _verticalBar.OrNull();
        set => Join(ref _verticalBar, value, MoveVertically);
    }

    /// <summary>The content's speed in canvas units a second.</summary>
    public Vector2 Velocity
    {
        get => _velocity;
        set => _velocity = value;
    }

    public bool IsDragging => _isDragging;

    /// <summary>Halts the content where it is.</summary>
    public void Stop() => (_velocity, _wheelWay) = (Vector2.Zero, Vector2.Zero);

    public virtual void OnDragPress(PointerEvent e) => Stop();

    public virtual void OnBeginDrag(PointerEvent e)
    {
        // From where the finger came down, so that the content stays right under it.
        if (!IsShown || Content is not { } content || PointAt(e.PressPosition) is not { } point) return;

        (_isDragging, _dragStart, _contentStart) = (true, point, content.AnchoredPosition);
    }

    public virtual void OnDrag(PointerEvent e)
    {
        if (!_isDragging || Content is not { } content || PointAt(e.Position) is not { } point) return;

        var target = _contentStart + point - _dragStart;
        var excess = Excess(target - content.AnchoredPosition);
        if (Movement != ScrollMovement.Unrestricted) target += excess;
        if (Movement == ScrollMovement.Elastic) target -= Stretch(excess, Viewport.Size);
        SetContentPosition(target);
    }

    public virtual void OnEndDrag(PointerEvent e) => _isDragging = false;

    public virtual void OnScroll(PointerEvent e)
    {
        var notches = e.Wheel;
        // Most wheels turn only up and down: then they move a list that scrolls only sideways.
        if (!Vertical && notches.X == 0) notches = new(-notches.Y, 0);
        _velocity = Vector2.Zero;
        _wheelWay -= notches * WheelStep;
    }

    /// <summary>Moves the content along the directions that the view scrolls in.</summary>
    protected virtual void SetContentPosition(Vector2 position)
    {
        if (Content is not { } content) return;

        if (!Horizontal) position.X = content.AnchoredPosition.X;
        if (!Vertical) position.Y = content.AnchoredPosition.Y;
        content.AnchoredPosition = position;
    }

    protected override void OnShown()
    {
        Join(ref _horizontalBar, _horizontalBar, MoveHorizontally);
        Join(ref _verticalBar, _verticalBar, MoveVertically);
        if (Content is { } content) _lastPosition = content.AnchoredPosition;
        ShowBars();
    }

    protected override void OnHidden()
    {
        _isDragging = false;
        Stop();
    }

    protected override void OnLateFrame()
    {
        if (Content is not { } content) return;

        var seconds = Time.UnscaledDelta;
        if (seconds > 0)
        {
            if (_isDragging) MeasureSpeed(content, seconds);
            else Glide(content, seconds);
        }

        ShowBars();
        if (content.AnchoredPosition == _lastPosition) return;

        _lastPosition = content.AnchoredPosition;
        Moved.Invoke(NormalizedPosition);
    }

    /// <summary>Eases the way past an end: the further, the harder to pull.</summary>
    static Vector2 Stretch(Vector2 excess, Vector2 view) =>
        new(Stretch(excess.X, view.X), Stretch(excess.Y, view.Y));

    static float Stretch(float excess, float view)
    {
        var pull = MathF.Abs(excess) * 0.55f;
        return view <= 0 ? 0 : MathF.Sign(excess) * view * pull / (pull + view);
    }

    void MeasureSpeed(UINode content, float seconds)
    {
        var speed = (content.AnchoredPosition - _lastPosition) / seconds;
        _velocity = Inertia ? Vector2.Lerp(_velocity, speed, Math.Min(seconds * 10, 1)) : Vector2.Zero;
    }

    void Glide(UINode content, float seconds)
    {
        var excess = Movement == ScrollMovement.Unrestricted ? Vector2.Zero : Excess(Vector2.Zero);
        if (excess == Vector2.Zero && _velocity == Vector2.Zero && _wheelWay == Vector2.Zero) return;

        var position = content.AnchoredPosition + TakeWheelStep(seconds);
        for (var axis = 0; axis < 2; axis++)
        {
            var speed = _velocity[axis];
            if (Movement == ScrollMovement.Elastic && excess[axis] != 0)
            {
                var end = content.AnchoredPosition[axis] + excess[axis];
                position[axis] = Maths.SmoothDamp(position[axis], end, ref speed, Elasticity, seconds);
                if (MathF.Abs(position[axis] - end) < 0.1f) (position[axis], speed) = (end, 0);
            }
            else
            {
                speed *= MathF.Pow(Deceleration, seconds);
                if (!Inertia || MathF.Abs(speed) < 1) speed = 0;
                position[axis] += speed * seconds;
            }

            _velocity[axis] = speed;
        }

        if (Movement == ScrollMovement.Clamped) position += Excess(position - content.AnchoredPosition);
        SetContentPosition(position);
    }

    // The wheel turns in jerks; the content follows in a quick glide that ends at the content's end.
    Vector2 TakeWheelStep(float seconds)
    {
        if (_wheelWay == Vector2.Zero) return Vector2.Zero;

        if (Movement != ScrollMovement.Unrestricted) _wheelWay += Excess(_wheelWay);
        var step = _wheelWay.LengthSquared() < 1 ? _wheelWay : _wheelWay * (1 - MathF.Exp(-seconds * 18));
        _wheelWay -= step;
        return step;
    }

    Vector2? PointAt(Vector2 screen) => Node.GetInParents<Canvas>()?.ScreenToLocal(Viewport, screen);
}
