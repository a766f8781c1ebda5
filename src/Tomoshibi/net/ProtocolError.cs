namespace Tomoshibi;

/// <summary>The error texts of the server's own error numbers, as the error callbacks get them.</summary>
public static class ProtocolError
{
    public const string PARAMETER_ERR = "CODE:1";
    public const string DATABASE_ERR = "CODE:2";
    public const string UNKNOWN_USER_ERR = "CODE:3";
    public const string MCRYPT_ERR = "CODE:4";
    public const string LAST_ACTIVITY_ERR = "CODE:5";
    public const string SESSION_TIMEOUT_ERR = "CODE:6";
    public const string MAINTENANCE = "CODE:7";
    public const string DUPLICATE_LOGIN_ERR = "CODE:8";
    public const string MAINTENANCE_LOGIN_ERR = "CODE:9";
}
