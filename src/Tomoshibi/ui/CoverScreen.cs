namespace Tomoshibi;

/// <summary>Keeps scenery that was drawn for the design's width as large as the screen, however wide that is.</summary>
public sealed class CoverScreen : Component
{
    protected override void OnStarted() => Cover();

    protected override void OnRectChanged() => Cover();

    void Cover() => UINode.LocalScale = new(MathF.Max(1, UINode.Size.X / Canvas.DesignWidth));
}
