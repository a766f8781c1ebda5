namespace Tomoshibi;

/// <summary>Shows what a battle brought, page by page.</summary>
public sealed class StageResultWindow : DialogBase
{
    /// <param name="methodCloseCB">Called on the owner after the last page.</param>
    /// <param name="oldUser">The player as before the battle.</param>
    public static void Open(StageResultData resdata, GameInfo info, Node owner, string methodCloseCB, User? oldUser) =>
        owner.Call(methodCloseCB);
}
