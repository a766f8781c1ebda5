namespace Tomoshibi.Engine;

public enum DragPhase
{
    Began,
    Moved,
    Ended,
}

/// <summary>Fingers that move together. It ends as soon as another finger joins or one is lifted.</summary>
public sealed class DragGesture() : Gesture("OnDrag")
{
    const float MinWay = 0.1f;

    bool _isWatching;
    bool _isDragging;

    /// <summary>How many fingers it takes.</summary>
    public int FingerCount = 1;

    public DragPhase Phase { get; private set; }

    /// <summary>The way since the last call, in pixels.</summary>
    public Vector2 Delta { get; private set; }

    /// <summary>The way since the last call, as the finger feels it.</summary>
    public Vector2 DeltaCentimetres => Delta / PixelsPerCentimetre;

    protected override void OnHidden() => End();

    protected override void OnFrame()
    {
        var (count, middle) = Fingers();
        if (count != FingerCount)
        {
            End();
            return;
        }

        if (!_isWatching)
        {
            _isWatching = true;
            StartPosition = Position = middle;
            return;
        }

        if (!_isDragging && Vector2.Distance(middle, StartPosition) < MinWay * PixelsPerCentimetre) return;
        if (_isDragging && middle == Position) return;

        Phase = _isDragging ? DragPhase.Moved : DragPhase.Began;
        Delta = middle - Position;
        Position = middle;
        _isDragging = true;
        Report();
    }

    void End()
    {
        _isWatching = false;
        if (!_isDragging) return;

        _isDragging = false;
        (Phase, Delta) = (DragPhase.Ended, Vector2.Zero);
        Report();
    }
}
