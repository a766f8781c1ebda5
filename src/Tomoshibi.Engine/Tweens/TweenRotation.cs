namespace Tomoshibi.Engine;

/// <summary>Turns the node by degrees about its axes, also more than once around.</summary>
public sealed class TweenRotation : Tween<Vector3>
{
    protected override Vector3 Present
    {
        get => Node.LocalEulerAngles;
        set => Node.LocalEulerAngles = value;
    }

    protected override Vector3 Mix(Vector3 from, Vector3 to, float way) => Vector3.Lerp(from, to, way);
}
