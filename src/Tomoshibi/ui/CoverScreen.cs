namespace Tomoshibi;

/// <summary>Keeps scenery as large as the screen, whatever its shape. What was drawn larger than needed stays as it is.</summary>
public sealed class CoverScreen : Component
{
    /// <summary>The size that the scenery was drawn for.</summary>
    public Vector2 Drawn = new(Canvas.DesignWidth, Canvas.DesignHeight);

    protected override void OnStarted() => Cover();

    protected override void OnRectChanged() => Cover();

    void Cover() => UINode.LocalScale = new(MathF.Max(1, MathF.Max(UINode.Size.X / Drawn.X, UINode.Size.Y / Drawn.Y)));
}
