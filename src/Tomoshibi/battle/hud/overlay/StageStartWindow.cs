namespace Tomoshibi;

/// <summary>Presents the two sides of an arena battle.</summary>
public sealed class StageStartWindow : DialogBase
{
    /// <summary>Seconds that it stays.</summary>
    public static float ArenaStartWait => 1.8f;

    /// <param name="methodCloseCB">Called on the owner when the window closes; empty for nothing.</param>
    public static void Open(GameInfo info, Node owner, string methodCloseCB, User? oldUser)
    {
    }
}
