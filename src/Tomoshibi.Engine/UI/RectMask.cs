namespace Tomoshibi.Engine;

/// <summary>Cuts everything below its node at the edges of the node's rectangle.</summary>
public sealed class RectMask : Component
{
    protected override void OnShown() => Node.GetInParents<Canvas>()?.MarkChanged();
}
