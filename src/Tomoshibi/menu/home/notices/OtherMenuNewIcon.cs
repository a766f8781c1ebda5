namespace Tomoshibi;

/// <summary>The mark on the button of the "Other" page: a friend request waits, or soul pieces can summon a unit.</summary>
public class OtherMenuNewIcon : Component
{
    /// <summary>Brings the mark up to date with the player's notices and items.</summary>
    public static void OnUpdateNotice()
    {
    }
}
