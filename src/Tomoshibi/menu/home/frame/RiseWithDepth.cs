namespace Tomoshibi;

/// <summary>
/// <see cref="TopHeaderControl"/> and <see cref="TopTitleControl"/> move strips along z, which a flat canvas doesn't show: this
/// component moves its node up by as much instead.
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
