namespace Tomoshibi;

/// <summary>Hides its node some time after each showing.</summary>
public sealed class DisableAtTime : Component
{
    public float disableTime;

    [Handler]
    public void Disable() => Node.Active = false;

    protected override void OnShown() => CallLater(nameof(Disable), disableTime);

    protected override void OnHidden() => CancelCalls(nameof(Disable));
}
