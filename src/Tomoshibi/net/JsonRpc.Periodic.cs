/*
 * Sends the periodic call, whose type number says what it is for, and the login bonus call, which
 * has no arguments. Both go through Send with a packet that forwards the typed response to
 * onSuccess. No timer runs here, so the caller decides when to repeat the periodic call.
 */
namespace Tomoshibi;

/// <summary>
/// The numbers are part of the request: Periodic_connect casts the value to int, so News goes out
/// as 2. Names can change freely, numbers cannot.
/// </summary>
public enum PeriodicConnectType
{
    Default = 0,
    Player = 1,
    News = 2,
}

/// <summary>Calls of the home screen: the one that keeps the player's state fresh, and the login bonus.</summary>
public partial class JsonRpc
{
    public delegate void OnPeriodic_connect(Periodic_connectRes response);

    public class Periodic_connectRes : SessionResponse
    {
        /// <summary>
        /// May be null, so test it before looping over the messages.
        /// </summary>
        public string[]? news_messages;
    }

    public class Periodic_connectPacket(string url, bool auth, bool https, OnPeriodic_connect? onSuccess, OnErrorCallback? onError)
        : MethodPacket<Periodic_connectRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    public JsonRpcPacket Periodic_connect(
        PeriodicConnectType type, OnPeriodic_connect? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new Periodic_connectPacket(DomainName + "periodic_connect", true, false, onSuccess, onError), retry_type,
            body => body.WriteNumber("type", (int)type));

    public delegate void OnLogin_bonus(Login_bonusRes response);

    public class Login_bonusRes : SessionResponse
    {
        public LoginBonusInfo? login_bonus;
        public string? last_update_at;
    }

    public class Login_bonusPacket(string url, bool auth, bool https, OnLogin_bonus? onSuccess, OnErrorCallback? onError)
        : MethodPacket<Login_bonusRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    public JsonRpcPacket Login_bonus(OnLogin_bonus? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new Login_bonusPacket(DomainName + "login_bonus", true, false, onSuccess, onError), retry_type);
}
