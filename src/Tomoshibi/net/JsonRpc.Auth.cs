/*
 * Signs up, logs in or transfers an account through four calls. Each sets auth to false and https
 * to true, so BodyOf hands over the answer as it came, without decrypting it. AuthSignup yields an
 * aid and skey, and AuthLogin takes an aid; AuthNologin and AuthTransfer return aid, skey and
 * login time in a single answer. Setting auth here would make BodyOf look for a session key that
 * doesn't exist yet.
 */
namespace Tomoshibi;

/// <summary>The calls that open an account or a session. They are sent before there is a key, so always over HTTPS.</summary>
public partial class JsonRpc
{
    public delegate void OnAuthSignup(AuthSignupRes response);

    /// <summary>
    /// Built on Response, unlike the other answers here, which are SessionResponses. It has no
    /// logged_in_at, so signing up alone doesn't give a login time.
    /// </summary>
    public class AuthSignupRes : Response
    {
        public string? aid;
        public string? skey;
    }

    public class AuthSignupPacket(string url, bool auth, bool https, OnAuthSignup? onSuccess, OnErrorCallback? onError)
        : MethodPacket<AuthSignupRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Both strings are required, and they are written to the body unchecked.
    /// </summary>
    public JsonRpcPacket AuthSignup(
        string name, string uid, OnAuthSignup? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new AuthSignupPacket(DomainName + "auth/signup", false, true, onSuccess, onError), retry_type, body =>
        {
            body.WriteString("name", name);
            body.WriteString("uid", uid);
        });

    public delegate void OnAuthLogin(AuthLoginRes response);

    public class AuthLoginRes : SessionResponse
    {
        public string? name;
        public long cuid;
        public long info_id; // quoted in mails to the support
        /// <summary>
        /// AuthLogin also takes a session_token as a parameter, so a token can come in with one
        /// login and go out with another.
        /// </summary>
        public string? session_token;
        public string? logged_in_at;
        public bool first_login; // of the game day
    }

    public class AuthLoginPacket(string url, bool auth, bool https, OnAuthLogin? onSuccess, OnErrorCallback? onError)
        : MethodPacket<AuthLoginRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Identifies the account by its aid. The skey isn't among the parameters, so it never travels
    /// in this request.
    /// </summary>
    public JsonRpcPacket AuthLogin(
        string aid, string? session_token, OnAuthLogin? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new AuthLoginPacket(DomainName + "auth/login", false, true, onSuccess, onError), retry_type, body =>
        {
            body.WriteString("aid", aid);
            // May be null, and the key is written even then.
            body.WriteString("session_token", session_token);
        });

    public delegate void OnAuthNologin(AuthNologinRes response);

    /// <summary>
    /// Combines the aid and skey of AuthSignupRes with the logged_in_at of AuthLoginRes, but has no
    /// session_token.
    /// </summary>
    public class AuthNologinRes : SessionResponse
    {
        public string? aid;
        public string? skey;
        public string? logged_in_at;
    }

    public class AuthNologinPacket(string url, bool auth, bool https, OnAuthNologin? onSuccess, OnErrorCallback? onError)
        : MethodPacket<AuthNologinRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Needs only the uid; the aid comes back in the answer instead of going out with the request.
    /// </summary>
    public JsonRpcPacket AuthNologin(
        string uid, OnAuthNologin? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new AuthNologinPacket(DomainName + "auth/nologin", false, true, onSuccess, onError), retry_type,
            body => body.WriteString("uid", uid));

    public delegate void OnAuthTransfer(AuthTransferRes response);

    /// <summary>
    /// Has the same fields as AuthNologinRes but is a type of its own, so a handler for one can't
    /// be passed for the other.
    /// </summary>
    public class AuthTransferRes : SessionResponse
    {
        public string? aid;
        public string? skey;
        public string? logged_in_at;
    }

    public class AuthTransferPacket(string url, bool auth, bool https, OnAuthTransfer? onSuccess, OnErrorCallback? onError)
        : MethodPacket<AuthTransferRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Sends no aid, since the caller learns it from the answer. The account is found by what goes
    /// out here: uid, code and pass.
    /// </summary>
    public JsonRpcPacket AuthTransfer(
        string uid, string code, string pass,
        OnAuthTransfer? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new AuthTransferPacket(DomainName + "auth/transfer", false, true, onSuccess, onError), retry_type, body =>
        {
            body.WriteString("uid", uid);
            body.WriteString("code", code);
            body.WriteString("pass", pass);
        });
}
