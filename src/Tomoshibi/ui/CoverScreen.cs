namespace Tomoshibi;

/// <summary>Keeps scenery that was drawn for the design's size as large as the screen, whatever its shape.</summary>
public sealed class CoverScreen : Component
{
    protected override void OnStarted() => Cover();

    protected override void OnRectChanged() => Cover();

    void Cover() => UINode.LocalScale = new(MathF.Max(UINode.Size.X / Canvas.DesignWidth, UINode.Size.Y / Canvas.DesignHeight));
}
