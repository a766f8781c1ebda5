namespace Tomoshibi;

/// <summary>What all scenes have in common; it comes with them, so that they can be tuned without a new program.</summary>
[Saved]
public sealed class ScenarioSettings
{
    public float CharactersPerSecond = 30;

    /// <summary>How long a full page stays when pages turn by themselves: these seconds, and some more for each character.</summary>
    public float SecondsPerPage = 1.1f;
    public float SecondsPerCharacter = 0.06f;

    /// <summary>How many people stand on the stage at most.</summary>
    public int MostPeople = 3;
}
