namespace Tomoshibi;

/// <summary>How far the player is in the tutorial, as requests report it.</summary>
public sealed class TutorialState : WireRecord
{
    public int is_finish;
    public int progress;
}
