namespace Tomoshibi;

/// <summary>Logs in again with the remembered account, then lets the failed request go out under the new session.</summary>
public class AutoReconnection : JsonRpcErrorPolicyHandler
{
    const float SecondsBeforeLogin = 5;

    string? url;
    string? authid;
    string? saltkey;
    string? session_token;

    // Before the first login there is nothing to repeat: the failed request is then retried or reported like any other.
    public override bool autoRecovery => url is not null;

    public override bool errorFallThrough => url is null;

    /// <summary>Remembers a successful login.</summary>
    public void Init(JsonRpcPacket login, string authid, string saltkey, string? session_token)
    {
        url = login.url;
        (this.authid, this.saltkey, this.session_token) = (authid, saltkey, session_token);
    }

    public void Reset() => (url, authid, saltkey) = (null, null, null);

    public void SetSessionToken(string? token) => session_token = token;

    public override JsonRpcPacket? ProtocolInjection()
    {
        if (url is null) return null;

        var login = new MethodPacket<JsonRpc.AuthLoginRes>(url, auth: false, OnLogin, OnError) { isControlPacket = true };
        var body = login.BeginParams();
        body.WriteString("aid", authid);
        body.WriteString("session_token", session_token);
        login.EndParams();
        return login;
    }

    public override IEnumerator? Execute(int code) => url is null ? null : WaitABit();

    public void OnError(string? error)
    {
        Log.Error(error ?? "");
        JsonRpc.instance?.BackToTitle();
    }

    static IEnumerator WaitABit()
    {
        yield return Wait.RealSeconds(SecondsBeforeLogin);
    }

    void OnLogin(JsonRpc.AuthLoginRes response)
    {
        if (response.res != Response.SUCCESS)
        {
            JsonRpc.instance?.BackToTitle();
            return;
        }

        // Reset has been called: the player is back on the splash screen, and the next login opens a session of its own.
        if (authid is null || saltkey is null) return;

        SetSessionToken(response.session_token);
        LoginController.LoginUpdate(authid, saltkey, response);
        // An answer may have got lost with the old session. Any request brings what it told, unless it is refused, as the one that is sent
        // again may be: then the player would go on being offered what is used up. If this one fails, too, nobody is asked to try again.
        Player.PeriodicConnect(PeriodicConnectType.Default, static _ => MainMenuController.Instance?.RefreshView(), JsonRpcPacket.RetryType.Through);
    }
}
