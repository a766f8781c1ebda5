namespace Tomoshibi.Engine;

public enum PointerPhase
{
    /// <summary>The mouse moves or rests with its button up.</summary>
    Hovering,
    Began,
    Moved,
    Stationary,
    Ended,
    /// <summary>The system took the press away: it ends, and counts as no tap.</summary>
    Cancelled,
}

/// <summary>A finger on the screen, or the mouse. In any one frame it is in exactly one phase.</summary>
public sealed class Pointer
{
    /// <summary>The id of the mouse; its left button is a finger like any other.</summary>
    public const long Mouse = 0;

    internal Pointer(long id, Vector2 position)
    {
        Id = id;
        Position = position;
    }

    public long Id { get; }

    public PointerPhase Phase { get; private set; }

    /// <summary>Screen pixels from the bottom left.</summary>
    public Vector2 Position { get; private set; }

    /// <summary>The way since the last frame.</summary>
    public Vector2 Delta { get; private set; }

    public bool IsDown => Phase is PointerPhase.Began or PointerPhase.Moved or PointerPhase.Stationary;

    public bool IsReleased => Phase is PointerPhase.Ended or PointerPhase.Cancelled;

    /// <summary>Whether the press began or ended in this frame, so that what follows has to wait for the next one.</summary>
    internal bool HasTurned => Phase is PointerPhase.Began || IsReleased;

    /// <summary>Starts a frame in which nothing has been heard of the pointer yet.</summary>
    internal void Rest()
    {
        Delta = Vector2.Zero;
        Phase = IsDown ? PointerPhase.Stationary : PointerPhase.Hovering;
    }

    internal void Report(PointerPhase phase, Vector2 position)
    {
        Delta += position - Position;
        Position = position;
        Phase = phase is PointerPhase.Moved && !IsDown ? PointerPhase.Hovering : phase;
    }
}
