namespace Tomoshibi;

/// <summary>What every answer of the game server begins with.</summary>
public abstract class Response : WireRecord
{
    public const int SUCCESS = 0;

    /// <summary><see cref="SUCCESS"/>, or the code under which the server refused the call.</summary>
    public int res;
    public string? errmsg;
    public PlayerCommon? playercommon;
}

/// <summary>An answer inside a session: it also brings the server's count of the session's calls.</summary>
public abstract class SessionResponse : Response
{
    public int last_activity;
}
