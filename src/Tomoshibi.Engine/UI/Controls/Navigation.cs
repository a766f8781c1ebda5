namespace Tomoshibi.Engine;

public enum NavigationMode
{
    None,
    /// <summary>The nearest control in the key's direction.</summary>
    Automatic,
    /// <summary>Only the named neighbours.</summary>
    Explicit,
}

/// <summary>Where the arrow keys lead from a control.</summary>
[Saved]
public struct Navigation()
{
    public NavigationMode Mode = NavigationMode.Automatic;
    public Selectable? Up;
    public Selectable? Down;
    public Selectable? Left;
    public Selectable? Right;

    public readonly Selectable? Toward(Vector2 direction)
    {
        if (direction.Y != 0) return direction.Y > 0 ? Up : Down;
        return direction.X > 0 ? Right : Left;
    }
}
