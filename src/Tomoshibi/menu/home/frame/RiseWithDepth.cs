namespace Tomoshibi;

/// <summary>
/// Strips at the top of the screen come and go along the depth, which a flat canvas doesn't show: this one rises as far as
/// its parent goes into the depth.
/// </summary>
public sealed class RiseWithDepth : Component
{
    protected override void OnShown() => Follow();

    protected override void OnLateFrame() => Follow();

    void Follow()
    {
        var depth = Node.Parent!.LocalPosition.Z;
        Node.LocalPosition = new(0, MathF.Abs(depth), -depth);
    }
}
