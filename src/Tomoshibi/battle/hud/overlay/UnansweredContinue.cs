namespace Tomoshibi;

/// <summary>
/// A payment to continue after a defeat whose answer is missing. If the game is closed with that, the battle is resumed from before the
/// defeat. If the stones are gone by then, the next defeat needs no payment.
/// </summary>
public sealed class UnansweredContinue
{
    const string Key = "UnansweredContinue";

    public int quest;

    /// <summary>How many the player had before the payment.</summary>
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
