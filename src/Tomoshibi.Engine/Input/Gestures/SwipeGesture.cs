namespace Tomoshibi.Engine;

public enum SwipeDirection
{
    Left,
    Right,
    Up,
    Down,
    /// <summary>Too far from each of the four to mean one of them.</summary>
    Diagonal,
}

/// <summary>A quick stroke of one finger.</summary>
public sealed class SwipeGesture() : SingleFingerGesture("OnSwipe")
{
    const float MinWay = 1;
    const float MaxSeconds = 0.6f;

    public SwipeDirection Direction { get; private set; }

    protected override void OnReleased()
    {
        if (Seconds > MaxSeconds || Way.Length() < MinWay) return;

        Direction = DirectionOf(Way);
        Report();
    }

    static SwipeDirection DirectionOf(Vector2 way)
    {
        var (across, up) = (MathF.Abs(way.X), MathF.Abs(way.Y));
        if (across > up * 2) return way.X > 0 ? SwipeDirection.Right : SwipeDirection.Left;
        if (up > across * 2) return way.Y > 0 ? SwipeDirection.Up : SwipeDirection.Down;
        return SwipeDirection.Diagonal;
    }
}
