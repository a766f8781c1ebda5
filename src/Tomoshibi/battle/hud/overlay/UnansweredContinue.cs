namespace Tomoshibi;

/// <summary>
/// Going on after a defeat, while its answer is missing. The game may be closed with that: the battle is then taken up from before the
/// defeat, and the next one is paid for if the stones are gone.
/// </summary>
public sealed class UnansweredContinue
{
    const string Key = "UnansweredContinue";

    public int quest;

    /// <summary>Held before.</summary>
    public int stones;

    public static bool IsPaid(int quest, int stonesHeld) =>
        Util.GetPlayerPrefsObject<UnansweredContinue>(Key) is { } open && open.quest == quest && stonesHeld < open.stones;

    public static void Begin(int quest, int stonesHeld) =>
        Util.SetPlayerPrefsObject(Key, new UnansweredContinue { quest = quest, stones = stonesHeld });

    public static void End()
    {
        PPlayerPrefs.DeleteKey(Key);
        PPlayerPrefs.Save();
    }
}
