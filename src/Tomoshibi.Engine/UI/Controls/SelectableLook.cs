namespace Tomoshibi.Engine;

public enum SelectableState
{
    Normal,
    /// <summary>The mouse is over the control, or keys have brought the player here.</summary>
    Highlighted,
    Pressed,
    Disabled,
}

/// <summary>How a control shows its state.</summary>
public enum SelectableTransition
{
    None,
    Tint,
    SpriteSwap,
    /// <summary>The <see cref="IStateAnimation"/> components of the control's node show it.</summary>
    Animation,
}

/// <summary>Plays a control's states, for looks that a colour or a sprite can't give.</summary>
public interface IStateAnimation
{
    void Play(SelectableState state, bool instant);
}

/// <summary>The colours that a control's graphic is multiplied with.</summary>
[Saved]
public record struct StateColors()
{
    public Color Normal = Color.White;

    /// <summary>Warm enough to be seen: it also shows where the arrow keys are.</summary>
    public Color Highlighted = new(1, 0.88f, 0.64f);

    public Color Pressed = new(0.78f, 0.78f, 0.78f);
    public Color Disabled = new(0.78f, 0.78f, 0.78f, 0.5f);

    /// <summary>Above 1 it brightens beyond the graphic's own colour.</summary>
    public float Multiplier = 1;

    public float FadeSeconds = 0.1f;

    public readonly Color Of(SelectableState state) => state switch
    {
        SelectableState.Highlighted => Highlighted,
        SelectableState.Pressed => Pressed,
        SelectableState.Disabled => Disabled,
        _ => Normal,
    };
}

/// <summary>The sprites that replace an image's own; without one the image keeps it.</summary>
[Saved]
public record struct StateSprites
{
    public Sprite? Highlighted;
    public Sprite? Pressed;
    public Sprite? Disabled;

    public readonly Sprite? Of(SelectableState state) => state switch
    {
        SelectableState.Highlighted => Highlighted,
        SelectableState.Pressed => Pressed,
        SelectableState.Disabled => Disabled,
        _ => null,
    };
}
