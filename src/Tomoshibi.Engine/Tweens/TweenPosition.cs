namespace Tomoshibi.Engine;

/// <summary>Moves the node relative to its parent; on a canvas, relative to its anchors.</summary>
public sealed class TweenPosition : Tween<Vector3>
{
    protected override Vector3 Present
    {
        get => Node is UINode node ? new(node.AnchoredPosition, 0) : Node.LocalPosition;
        set
        {
            if (Node is UINode node) node.AnchoredPosition = new(value.X, value.Y);
            else Node.LocalPosition = value;
        }
    }

    protected override Vector3 Mix(Vector3 from, Vector3 to, float way) => Vector3.Lerp(from, to, way);
}
