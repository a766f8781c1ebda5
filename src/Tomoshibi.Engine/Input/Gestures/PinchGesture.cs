namespace Tomoshibi.Engine;

/// <summary>Two fingers that move apart or together, or the wheel of a mouse.</summary>
public sealed class PinchGesture() : Gesture("OnPinch")
{
    const float WheelCentimetres = 0.05f;

    float _gap;

    /// <summary>By how much the fingers moved apart since the last call, in pixels; negative when they come together.</summary>
    public float Delta { get; private set; }

    /// <summary>The same as the fingers feel it.</summary>
    public float DeltaCentimetres => Delta / PixelsPerCentimetre;

    protected override void OnHidden() => _gap = 0;

    protected override void OnFrame()
    {
        if (Input.Wheel.Y != 0)
        {
            Report(Input.PointerPosition, Input.Wheel.Y * WheelCentimetres * PixelsPerCentimetre);
            return;
        }

        var (count, middle) = Fingers();
        // While a lifted finger is still listed, the distance would be between the wrong two.
        var isPinch = count == 2 && Input.Touches.Length == 2;
        var gap = isPinch ? Vector2.Distance(Input.Touches[0].Position, Input.Touches[1].Position) : 0;
        if (_gap == 0) StartPosition = middle;
        else if (gap > 0 && gap != _gap) Report(middle, gap - _gap);
        _gap = gap;
    }

    void Report(Vector2 position, float delta)
    {
        (Position, Delta) = (position, delta);
        Report();
    }
}
