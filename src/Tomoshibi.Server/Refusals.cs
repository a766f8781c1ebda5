namespace Tomoshibi.Server;

/// <summary>The request can't be served at all: the client's error handlers act on the number.</summary>
sealed class ProtocolException(ProtocolNumber number, string reason) : Exception(reason)
{
    public ProtocolNumber Number => number;
}

enum ProtocolNumber
{
    InvalidParameter = 1,
    Database = 2,
    UnknownUser = 3,
    Encryption = 4,
    LastActivity = 5,
    SessionTimeout = 6,
    Maintenance = 7,
    DuplicateLogin = 8,
    MaintenanceLogin = 9,
}

/// <summary>The rules of the game say no. Nothing is changed, and the player reads the code's message.</summary>
sealed class RefusalException(RefusalCode code, string reason) : Exception(reason)
{
    public RefusalCode Code => code;
}

enum RefusalCode
{
    AlreadyReceived = 2305,
    UnknownAccount = 20001,
    WrongTransferCode = 20002,
    NotEnough = 20003,
    NotOwned = 20004,
    NotPossible = 20005,
    BadName = 20006,
    NoRoom = 20007,
    DiskFull = 20008,
    Closed = 20009,
    SeasonOver = 20010,
    MissionRenewed = 20011,
    ExpeditionOver = 20012,
}
