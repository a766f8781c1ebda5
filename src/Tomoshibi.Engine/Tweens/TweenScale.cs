/*
 * Blends the node's LocalScale, by default from zero to one; Vector3.Lerp doesn't clamp, so eases
 * may swing past.
 */
namespace Tomoshibi.Engine;

/// <summary>Lets the node grow or shrink.</summary>
public sealed class TweenScale : Tween<Vector3>
{
    public TweenScale() => To = Vector3.One;

    protected override Vector3 Present
    {
        get => Node.LocalScale;
        set => Node.LocalScale = value;
    }

    protected override Vector3 Mix(Vector3 from, Vector3 to, float way) => Vector3.Lerp(from, to, way);
}
