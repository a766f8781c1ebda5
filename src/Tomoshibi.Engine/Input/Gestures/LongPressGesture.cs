namespace Tomoshibi.Engine;

/// <summary>A finger held in one place; seen while it is still down.</summary>
public sealed class LongPressGesture() : SingleFingerGesture("OnLongPress")
{
    const float MaxWay = 0.4f;

    bool _isSpent;

    /// <summary>How long the finger has to rest.</summary>
    public float HoldSeconds = 0.5f;

    protected override void OnHeld()
    {
        if (Seconds == 0) _isSpent = false;
        if (Way.Length() > MaxWay) _isSpent = true;
        if (_isSpent || Seconds < HoldSeconds) return;

        _isSpent = true;
        Report();
    }
}
