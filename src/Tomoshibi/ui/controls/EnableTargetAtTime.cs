namespace Tomoshibi;

/// <summary>Shows another node some time after each showing of its own.</summary>
public sealed class EnableTargetAtTime : Component
{
    public float enableTime;
    public Node target = null!;

    [Handler]
    public void Enable() => target.Active = true;

    protected override void OnShown() => CallLater(nameof(Enable), enableTime);

    protected override void OnHidden() => CancelCalls(nameof(Enable));
}
