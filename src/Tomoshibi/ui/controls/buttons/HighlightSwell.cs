namespace Tomoshibi;

/// <summary>Lets the look of a control without a frame grow a little while the mouse or the arrow keys have chosen it.</summary>
public sealed class HighlightSwell : Component, IStateAnimation
{
    const float Most = 0.12f;

    // Wide things grow by as many units as small ones, or they would leave their places.
    const float Units = 14;

    public UINode? Look;

    public void Play(SelectableState state, bool instant)
    {
        if (!Look.Alive()) return;

        var growth = MathF.Min(Most, Units / MathF.Max(Look.Size.X, Look.Size.Y));
        Look.LocalScale = new(state == SelectableState.Highlighted ? 1 + growth : 1);
    }
}
