/*
 * Sends the periodic refresh and the login bonus request through the shared Send; the refresh
 * carries a PeriodicConnectType cast to int, so News goes out as 2.
 */
namespace Tomoshibi;

/// <summary>
/// The numbers are part of the request: give a new member a new number and don't renumber these.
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
    public class Periodic_connectRes : SessionResponse
    {
        public string[]? news_messages;
    }

    public JsonRpcPacket Periodic_connect(
        PeriodicConnectType type,
        Action<Periodic_connectRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("periodic_connect", onSuccess, onError, retry_type, body => body.WriteNumber("type", (int)type));

    public class Login_bonusRes : SessionResponse
    {
        public LoginBonusInfo? login_bonus;
        /// <summary>
        /// Kept as text; nothing here parses it.
        /// </summary>
        public string? last_update_at;
    }

    public JsonRpcPacket Login_bonus(
        Action<Login_bonusRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("login_bonus", onSuccess, onError, retry_type);
}
