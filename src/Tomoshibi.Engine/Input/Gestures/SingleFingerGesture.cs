namespace Tomoshibi.Engine;

/// <summary>Follows one finger from its touch to its release; a second finger spoils the gesture.</summary>
public abstract class SingleFingerGesture(string message) : Gesture(message)
{
    bool _isFollowing;
    double _startTime;

    /// <summary>How far the finger has come, in centimetres.</summary>
    protected Vector2 Way => (Position - StartPosition) / PixelsPerCentimetre;

    /// <summary>How long the finger has been down.</summary>
    protected float Seconds => (float)(Time.RealNow - _startTime);

    protected abstract void OnReleased();

    protected override void OnHidden() => _isFollowing = false;

    protected override void OnFrame()
    {
        if (Input.Touches.Length != 1)
        {
            _isFollowing = false;
            return;
        }

        var touch = Input.Touches[0];
        if (touch.Phase == PointerPhase.Began)
        {
            (_isFollowing, _startTime, StartPosition) = (true, Time.RealNow, touch.Position);
        }

        if (!_isFollowing) return;

        Position = touch.Position;
        _isFollowing = touch.IsDown;
        if (touch.Phase == PointerPhase.Ended) OnReleased();
    }
}
