namespace Tomoshibi.Engine;

/// <summary>Cuts everything below its node at the edges of the node's rectangle.</summary>
public sealed class RectMask : Component
{
    /// <summary>How far things may reach over the edges, sideways and upwards.</summary>
    public Vector2 Margin;

    protected override void OnShown() => Node.GetInParents<Canvas>()?.MarkChanged();
}
