namespace Tomoshibi;

/// <summary>Held still it raises a long press; moved soon enough it follows the pointer.</summary>
public sealed class ButtonDragLongPress : LongPressBase
{
    public enum State
    {
        None = 0,
        Hold = 1,
        Drag = 2,
    }

    public Camera? uiCamera;

    /// <summary>Pixels of the screen that turn a hold into a drag.</summary>
    public float dragJudgeDistance = 12;

    public Signal onDragStart = new();
    public Signal onDragEnd = new();
    public bool _IsDraggableHorizontal = true;
    public bool _IsDraggableVertical = true;

    Vector2 _PrevPosition;
    // Where the object lies when it is not being dragged.
    Vector2 _BasePosition;
    State _State;

    public void ResetBasePosition() => _BasePosition = UINode.AnchoredPosition;

    public Vector2 GetMousePosition() => Input.PointerPosition;

    protected override void OnCreated()
    {
        ResetBasePosition();
        base.OnCreated();
    }

    protected override void BeginPress() => (_State, _PrevPosition) = (State.Hold, GetMousePosition());

    protected override void EndHold()
    {
        if (_State == State.Drag)
        {
            // The pointer may have come far since the last frame.
            Drag();
            onDragEnd.Invoke();
        }

        _State = State.None;
        ResetBasePosition();
    }

    protected override void EndPress() => _State = State.None;

    protected override void Follow()
    {
        if (_State == State.Hold) Hold();
        else if (_State == State.Drag) Drag();
    }

    void Hold()
    {
        if (Vector2.Distance(GetMousePosition(), _PrevPosition) >= dragJudgeDistance)
        {
            _State = State.Drag;
            onDragStart.Invoke();
        }
        else if (IsTime)
        {
            onLongPress.Invoke();
            _State = State.None;
        }
    }

    void Drag()
    {
        var camera = uiCamera.OrNull() ?? Node.GetInParents<Canvas>()!.Camera;
        var pointer = camera.ScreenToWorld(new(GetMousePosition(), 10));
        var position = Node.Position;
        Node.Position = new(
            _IsDraggableHorizontal ? pointer.X : position.X,
            _IsDraggableVertical ? pointer.Y : position.Y,
            pointer.Z);
    }
}
