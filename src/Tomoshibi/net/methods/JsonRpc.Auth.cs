/*
 * Opens accounts and sessions through four calls that all pass auth: false to Send. MethodPacket
 * copies last_activity into the client's count only when auth is true, so for these calls the
 * number is left to the onSuccess callback. Signup, nologin and transfer answer with an aid and
 * skey, while login takes an aid and answers with the session_token.
 */
namespace Tomoshibi;

/// <summary>The calls that open an account or a session. They are sent before there is a key, so always over HTTPS.</summary>
public partial class JsonRpc
{
    /// <summary>
    /// Derives from Response, not SessionResponse, so a signup answer carries no last_activity.
    /// </summary>
    public class AuthSignupRes : Response
    {
        public string? aid;
        public string? skey;
    }

    public JsonRpcPacket AuthSignup(
        string name, string uid,
        Action<AuthSignupRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("auth/signup", auth: false, onSuccess, onError, retry_type, body =>
        {
            body.WriteString("name", name);
            body.WriteString("uid", uid);
        });

    /// <summary>
    /// AutoReconnection reads its repeated login into this class too, and checks res before it
    /// takes over session_token.
    /// </summary>
    public class AuthLoginRes : SessionResponse
    {
        public string? name;
        public long cuid;
        public long info_id; // quoted in mails to the support
        public string? session_token;
        public string? logged_in_at;
        public bool first_login; // of the game day
    }

    /// <summary>
    /// AutoReconnection.ProtocolInjection builds the same body by hand, with the keys aid and
    /// session_token, so a change to the parameters has to be made in both places. The token may be
    /// null.
    /// </summary>
    public JsonRpcPacket AuthLogin(
        string aid, string? session_token,
        Action<AuthLoginRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("auth/login", auth: false, onSuccess, onError, retry_type, body =>
        {
            body.WriteString("aid", aid);
            body.WriteString("session_token", session_token);
        });

    /// <summary>
    /// Unlike AuthLoginRes it has no session_token field, and aid and skey can be null, so check
    /// them before storing.
    /// </summary>
    public class AuthNologinRes : SessionResponse
    {
        public string? aid;
        public string? skey;
        public string? logged_in_at;
    }

    public JsonRpcPacket AuthNologin(
        string uid, Action<AuthNologinRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("auth/nologin", auth: false, onSuccess, onError, retry_type, body => body.WriteString("uid", uid));

    public class AuthTransferRes : SessionResponse
    {
        public string? aid;
        public string? skey;
        public string? logged_in_at;
    }

    public JsonRpcPacket AuthTransfer(
        string uid, string code, string pass,
        Action<AuthTransferRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("auth/transfer", auth: false, onSuccess, onError, retry_type, body =>
        {
            body.WriteString("uid", uid);
            body.WriteString("code", code);
            body.WriteString("pass", pass);
        });
}
