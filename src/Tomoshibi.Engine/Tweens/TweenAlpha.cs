namespace Tomoshibi.Engine;

/// <summary>Fades the node: with all below it when it has a <see cref="CanvasGroup"/>, else its own picture or text.</summary>
public sealed class TweenAlpha : Tween<float>
{
    public TweenAlpha() => To = 1;

    protected override float Present
    {
        get => Node.Get<CanvasGroup>()?.Alpha ?? Node.Get<Graphic>()?.Color.A ?? 1;
        set
        {
            if (Node.Get<CanvasGroup>() is { } group) group.Alpha = value;
            else if (Node.Get<Graphic>() is { } graphic) graphic.Color = graphic.Color.WithAlpha(value);
        }
    }

    protected override float Mix(float from, float to, float way) => Maths.LerpUnclamped(from, to, way);
}
