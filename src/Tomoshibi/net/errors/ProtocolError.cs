using System.Text.RegularExpressions;

namespace Tomoshibi;

/// <summary>The error texts of the server's own error numbers, as the error callbacks get them.</summary>
public static partial class ProtocolError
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

    /// <summary>
    /// What the player is told about an error that a request reported, or a download, of which there is only the status. The server's own
    /// texts stay as they are.
    /// </summary>
    public static string Describe(string? error) => error switch
    {
        MAINTENANCE or MAINTENANCE_LOGIN_ERR => "メンテナンス中です。",
        null or "" or "0" or "STATUS:0" => "通信に失敗しました。",
        _ when Number().Match(error) is { Success: true } match => MessageOf(match) ?? $"通信に失敗しました。({match.Groups["number"]})",
        _ => error,
    };

    // Refusals by the game's rules ("error: 123") have a text in MstMessage, once the tables are loaded.
    static string? MessageOf(Match error) =>
        error.Groups["kind"].Value == "error" && int.TryParse(error.Groups["number"].ValueSpan, out var number) ? MstMessage.instance?.Search(number)?.message : null;

    [GeneratedRegex("^(?:(?<kind>CODE|STATUS|error): ?)?(?<number>[0-9]+)$")]
    private static partial Regex Number();
}
