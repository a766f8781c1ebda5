namespace Tomoshibi;

/// <summary>Lets the backlog's back button, wherever it lies, close the backlog of the present scene.</summary>
public sealed class BackLogBackReceiver : Component
{
    public ScenarioController? _ScenarioControl;

    static Action? backCallback;
    static ScenarioController? sScenarioControl;

    public static void OnTapBack()
    {
        if (backCallback is null) return;

        backCallback();
        sScenarioControl.OrNull()?.OnEndBacklog();
    }

    protected override void OnCreated() =>
        (backCallback, sScenarioControl) = (Node.Get<ScenarioBackLog>() is { } backLog ? backLog.OnBack : null, _ScenarioControl);

    protected override void OnDestroyed() => (backCallback, sScenarioControl) = (null, null);
}
