namespace Tomoshibi;

/// <summary>Lets the look of a control without a frame grow a little while the mouse or the arrow keys have chosen it.</summary>
public sealed class HighlightSwell : Component, IStateAnimation
{
    const float Scale = 1.12f;

    public UINode? Look;

    public void Play(SelectableState state, bool instant)
    {
        if (Look.Alive()) Look.LocalScale = new(state == SelectableState.Highlighted ? Scale : 1);
    }
}
