namespace Tomoshibi;

/// <summary>A badge on a menu button that follows the player's notices of one type.</summary>
public class UserNoticeIcon : Component
{
    /// <summary>Brings all badges up to date with the player's notices.</summary>
    public static void OnUpdateNotice()
    {
    }
}
