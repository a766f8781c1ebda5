namespace Tomoshibi.Engine;

/// <summary>
/// Watches the fingers for one kind of movement, anywhere on the screen, and calls a handler by name when it sees it.
/// The handler gets the gesture itself and reads the details from it.
/// </summary>
public abstract class Gesture(string message) : Component
{
    // Ways are measured in centimetres of a phone's screen. The window counts as that high, whatever its size.
    const float ScreenCentimetres = 6.5f;

    /// <summary>The handler's name.</summary>
    public string Message = message;

    /// <summary>The node whose components are called; the gesture's own unless set.</summary>
    public Node? Receiver;

    /// <summary>Screen pixels from the bottom left; between the fingers when there are several.</summary>
    public Vector2 Position { get; protected set; }

    public Vector2 StartPosition { get; protected set; }

    protected static float PixelsPerCentimetre => Screen.Height / ScreenCentimetres;

    protected void Report() => (Receiver.OrNull() ?? Node).Call(Message, this);

    /// <summary>The fingers on the screen: how many, and the point in their middle.</summary>
    protected static (int Count, Vector2 Middle) Fingers()
    {
        var (count, sum) = (0, Vector2.Zero);
        foreach (var touch in Input.Touches)
        {
            if (!touch.IsDown) continue;

            count++;
            sum += touch.Position;
        }

        return (count, count == 0 ? sum : sum / count);
    }
}
