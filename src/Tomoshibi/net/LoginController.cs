namespace Tomoshibi;

/// <summary>The player's account on this machine, and the roads from it to a session.</summary>
public static class LoginController
{
    /// <summary>Puts a login answer into force: requests are encrypted under the new session from here on.</summary>
    public static void LoginUpdate(string authid, string saltkey, JsonRpc.AuthLoginRes response)
    {
        if (JsonRpc.instance is not { } client) return;

        client.AuthID = authid;
        client.SaltKey = saltkey;
        client.LoggedInAt = response.logged_in_at ?? "";
        client.LastActivity = response.last_activity;
    }
}
