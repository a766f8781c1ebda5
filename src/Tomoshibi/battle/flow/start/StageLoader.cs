namespace Tomoshibi;

/// <summary>Hands a battle over from the scene that starts it to the scene that plays it.</summary>
public static class StageLoader
{
    public static bool NoDebug { get; set; }
    public static bool NoDebugBattleTestTool { get; set; }

    /// <summary>The battle goes on from where it was interrupted.</summary>
    public static bool BattleContinue { get; set; }

    /// <summary>A story is read again from the history, which then opens again.</summary>
    public static bool ScenarioReadback { get; set; }

    public static GameInfo? gameInfo { get; set; }
    public static string saveHash { get; set; } = "";
    public static GameUnitInfo? gameUnitInfo { get; set; }

    public static void Clear() => (NoDebug, BattleContinue, gameInfo, gameUnitInfo) = (false, false, null, null);
}
