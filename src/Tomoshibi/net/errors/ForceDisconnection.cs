namespace Tomoshibi;

/// <summary>Ends the session: tells the player why and goes back to the title.</summary>
public class ForceDisconnection : JsonRpcErrorPolicyHandler
{
    public override bool autoRecovery => false;

    public override bool errorFallThrough => false;

    public override JsonRpcPacket? ProtocolInjection() => null;

    public override IEnumerator Execute(int code)
    {
        yield return null;

        var scene = Scenes.Active;
        var isRead = false;
        while (!isRead)
        {
            // A page that is being left would take the dialog along. Whoever goes back to the start just then needs none.
            yield return Wait.Until(static () => ScreenFade.Instance is not { IsWorking: true });
            if (Scenes.Active != scene && Scenes.Active.Name == SplashController.SceneName) yield break;

            if (JsonRpc.instance is { } client)
            {
                client.CriticalErrorCode = code;
                // Their errors would take the dialog over, and the way back with it.
                client.ClearMessageQueueing();
            }

            EventSystemController.Unlock(EventSystemController.ControlLevel.Network);
            ErrorDialog.Open("確認", $"{ProtocolError.Describe($"CODE:{code}")}\nタイトル画面に戻ります。", () =>
            {
                isRead = true;
                JsonRpc.instance?.BackToTitle();
                EventSystemController.ReleaseControlLevel(EventSystemController.ControlLevel.Network);
            });
            // A page that only leads on to the next takes it along as well.
            yield return Wait.Until(() => isRead || ErrorDialog.Registered is null);
        }
    }
}
