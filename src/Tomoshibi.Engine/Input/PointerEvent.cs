namespace Tomoshibi.Engine;

/// <summary>
/// What the controls are told about a pointer. It lives as long as the pointer and changes with it, so handlers keep the
/// values they need, not the event.
/// </summary>
public sealed class PointerEvent
{
    internal PointerEvent(Pointer pointer) => Pointer = pointer;

    public Pointer Pointer { get; }

    /// <summary>Screen pixels from the bottom left.</summary>
    public Vector2 Position => Pointer.Position;

    /// <summary>The way since the last frame.</summary>
    public Vector2 Delta => Pointer.Delta;

    public Vector2 PressPosition { get; internal set; }

    /// <summary>1 for a click, 2 for the second of a double click, and so on.</summary>
    public int ClickCount { get; internal set; }

    /// <summary>Wheel notches of a scroll event.</summary>
    public Vector2 Wheel { get; internal set; }

    /// <summary>What lies under the pointer now.</summary>
    public Node? Hit { get; internal set; }

    /// <summary>The node that took the press, until it ends or turns into the drag of another.</summary>
    public Node? Pressed { get; internal set; }

    /// <summary>The node that gets the drag, or would get it.</summary>
    public Node? Dragged { get; internal set; }

    public bool IsDragging { get; internal set; }

    /// <summary>Whether a drag begins only after some way. A control can switch it off when it is pressed.</summary>
    public bool UsesDragThreshold { get; set; }

    /// <summary>The nodes that were told of the pointer's entry, innermost first.</summary>
    internal List<Node> Entered { get; } = [];
}
