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
            // A scene that is being left would destroy the dialog. Players who have reached the splash screen meanwhile need none.
            yield return Wait.Until(static () => ScreenFade.Instance is not { IsWorking: true });
            if (Scenes.Active != scene && Scenes.Active.Name == SplashController.SceneName) yield break;

            if (JsonRpc.instance is { } client)
            {
                client.CriticalErrorCode = code;
                // The errors of waiting requests would replace this dialog, and nothing would lead back to the title.
                client.ClearMessageQueueing();
            }

            EventSystemController.Unlock(EventSystemController.ControlLevel.Network);
            ErrorDialog.Open("確認", $"{ProtocolError.Describe($"CODE:{code}")}\nタイトル画面に戻ります。", () =>
            {
                isRead = true;
                JsonRpc.instance?.BackToTitle();
                EventSystemController.ReleaseControlLevel(EventSystemController.ControlLevel.Network);
            });
            // A scene that changes by itself destroys the dialog unread: it is opened again.
            yield return Wait.Until(() => isRead || ErrorDialog.Registered is null);
        }
    }
}
