namespace Tomoshibi;

/// <summary>What the player sees while the battle is paused: the party, the stage, the options, and the way out.</summary>
public sealed class BattleMenuDialog : DialogBase
{
    /// <param name="ucs">The party, with a null where there is no substitute.</param>
    /// <param name="waveProgress">The wave's number, from 1.</param>
    /// <param name="methodCloseCB">Called on the owner when the menu closes.</param>
    public static void Open(
        GameInfo gi, List<UnitController?> ucs, SelectStageElement stage, int waveProgress, Node owner, string methodCloseCB) =>
        owner.Call(methodCloseCB);
}
