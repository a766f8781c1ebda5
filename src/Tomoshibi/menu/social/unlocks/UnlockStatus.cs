namespace Tomoshibi;

public enum UnlockStatus
{
    /// <summary>Not known: the server has not been asked yet.</summary>
    None,
    Locked,

    /// <summary>Open, but the player has not seen the lock fall off yet.</summary>
    Releasable,
    Unlocked,
}
