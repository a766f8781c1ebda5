namespace Tomoshibi;

/// <summary>A mark on the way to the expeditions: a party is back and waits to be met.</summary>
public sealed class ExpeditionNoticeIcon : Component
{
    public Node Notice = null!;

    public static Component Badge()
    {
        var dot = Theme.Picture("BadgeDot").Sized(18, 18);
        dot.Node.Active = false;
        return new UINode("ExpeditionNotice").Add(new ExpeditionNoticeIcon { Notice = dot.Node }).Sized(18, 18).At(Point.TopRight, 5, 5).With(dot);
    }

    protected override void OnFrame() => Notice.Active = ExpeditionManager.Instance is { ExpdStatus: ExpeditionStatusType.Done };
}
