namespace Tomoshibi;

/// <summary>
/// Beside an <see cref="InfiniteScrollSnap"/>: lets the list stop on whole items only. Let go, it runs until it is slow and
/// then glides to the item that it was heading for.
/// </summary>
public sealed class SnapScroll : Component
{
    public enum State
    {
        None = 0,
        Drag = 1,
        Delay = 2,
        Snap = 3,
    }

    public delegate void OnSelected(int index);

    const float MinDelay = 0.1f;

    /// <summary>Seconds after which a list that was let go stops at the latest; with 0 it doesn't run on.</summary>
    public float _SnapDelay = 1;

    /// <summary>Units a frame below which it may stop earlier.</summary>
    public float _DelaySpeed = 1;

    /// <summary>Seconds of the last glide.</summary>
    public float _SnapDuration = 0.2f;

    OnSelected? _OnSelected;
    InfiniteScrollSnap _InfiniteScroll = null!;
    State _State;
    int _NextIndex;
    float _BeforePos;
    double _SnapStartTime;
    double _DelayStart;
    float _PrevPos;
    int _ScrollDirection;
    int _RealTimeIndex;
    int _RealTimePrevIndex;

    /// <summary>Called with the item on which the list has stopped.</summary>
    public OnSelected? onSelected
    {
        set => _OnSelected = value;
    }

    float Position
    {
        get => _InfiniteScroll.anchoredPosition;
        set => _InfiniteScroll.anchoredPosition = value;
    }

    float NextPos => -_NextIndex * _InfiniteScroll.itemScale;

    bool IsStopping => _State is State.Delay or State.Snap;

    /// <summary>Glides to an item.</summary>
    public void ToSnap(int index)
    {
        _State = State.Snap;
        SetSnap(_InfiniteScroll.Reachable(index));
    }

    /// <summary>Sets the item to stop on. Unless the list is gliding, it lies there at once, whatever a finger has begun.</summary>
    public void SetSnap(int index)
    {
        if (_State != State.Snap) _State = State.None;
        _InfiniteScroll.View?.Stop();
        (_NextIndex, _BeforePos, _SnapStartTime) = (index, Position, Time.Now);
    }

    /// <summary>Bound to the items.</summary>
    public void OnSelectItem(ScrollItem item)
    {
        if (!IsStopping) ToSnap(item.m_Index);
    }

    public void OnSelectButtonLeft()
    {
        if (!IsStopping) ToSnap(_NextIndex - 1);
    }

    public void OnSelectButtonRight()
    {
        if (!IsStopping) ToSnap(_NextIndex + 1);
    }

    public void OnFingerDown()
    {
        if (_State == State.Drag) Log.Info("drag flow error OnDragStart.");
        _State = State.Drag;
    }

    public void OnFingerUp()
    {
        if (_State != State.Drag)
        {
            Log.Info("drag flow error OnDragEnd.");
            return;
        }

        (_State, _DelayStart) = (State.Delay, Time.Now);
        if (_SnapDelay <= 0) ToSnap(GetNextIndex());
    }

    protected override void OnCreated()
    {
        _InfiniteScroll = Node.Get<InfiniteScrollSnap>()!;
        if (Node.GetInParents<SnapScrollDragEvent>() is not { } view) return;

        view._OnBeginDrag += OnFingerDown;
        view._OnEndDrag += OnFingerUp;
    }

    protected override void OnFrame()
    {
        switch (_State)
        {
            case State.None:
                // The list may have become shorter.
                _NextIndex = _InfiniteScroll.Reachable(_NextIndex);
                Position = NextPos;
                _RealTimeIndex = _RealTimePrevIndex = _NextIndex;
                return;
            case State.Drag:
                UpdateRealTimeIndex();
                break;
            case State.Delay:
                UpdateRealTimeIndex();
                SlowDown();
                break;
            case State.Snap:
                Glide();
                break;
        }

        _PrevPos = Position;
    }

    void SlowDown()
    {
        var speed = Position - _PrevPos;
        if (speed != 0) _ScrollDirection = MathF.Sign(speed);
        var waited = Time.Now - _DelayStart;
        if (waited >= _SnapDelay || waited >= MinDelay && MathF.Abs(speed) < _DelaySpeed) ToSnap(GetNextIndex());
    }

    void Glide()
    {
        var elapsed = (float)(Time.Now - _SnapStartTime);
        if (elapsed < _SnapDuration)
        {
            Position = float.Lerp(_BeforePos, NextPos, elapsed / _SnapDuration);
            return;
        }

        Position = NextPos;
        (_State, _ScrollDirection) = (State.None, 0);
        _OnSelected?.Invoke(_NextIndex);
    }

    void UpdateRealTimeIndex()
    {
        var nearest = _InfiniteScroll.NearestItem;
        if (nearest != _RealTimeIndex) (_RealTimePrevIndex, _RealTimeIndex) = (_RealTimeIndex, nearest);
    }

    /// <summary>The nearest item, or the one behind it when the list was on its way there.</summary>
    int GetNextIndex()
    {
        var rest = Position + _RealTimeIndex * _InfiniteScroll.itemScale;
        if (MathF.Abs(rest) < 1) return _RealTimeIndex;

        var side = MathF.Sign(rest);
        var goesOn = _ScrollDirection == 0 ? _RealTimeIndex == _RealTimePrevIndex : _ScrollDirection == side;
        return goesOn ? _RealTimeIndex - side : _RealTimeIndex;
    }
}
