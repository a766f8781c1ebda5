namespace Tomoshibi;

// How a battle begins and ends. The routines are over when the picture is gone or the player has answered.
public sealed partial class StageInterfaceController
{
    public Routine GameStartCut() => StartRoutine(Nothing());

    public Routine GameWinCut() => StartRoutine(Nothing());

    public void GameOverSound()
    {
    }

    /// <summary>Offers to go on for stones.</summary>
    /// <param name="result">Gets whether the battle goes on.</param>
    public Routine TestContinueDlg(Value<bool> result) => StartRoutine(Nothing());

    static IEnumerator Nothing()
    {
        yield break;
    }
}
