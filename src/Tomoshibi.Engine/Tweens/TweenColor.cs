namespace Tomoshibi.Engine;

/// <summary>Colours the node's own picture or text.</summary>
public sealed class TweenColor : Tween<Color>
{
    public TweenColor() => (From, To) = (Color.White, Color.White);

    protected override Color Present
    {
        get => Node.Get<Graphic>()?.Color ?? Color.White;
        set
        {
            if (Node.Get<Graphic>() is { } graphic) graphic.Color = value;
        }
    }

    // Color.Lerp stops at the ends; some eases swing past them.
    protected override Color Mix(Color from, Color to, float way) => (Color)Vector4.Lerp((Vector4)from, (Vector4)to, way);
}
