namespace Tomoshibi;

/// <summary>Hands a battle over from the scene that starts it to the scene that plays it.</summary>
public static class StageLoader
{
    /// <summary>The battle has a set-up; otherwise the battle scene makes one from the debug values.</summary>
    public static bool NoDebug { get; set; }

    /// <summary>Off while the battle test launcher plays.</summary>
    public static bool NoDebugBattleTestTool { get; set; }

    /// <summary>Hides what developers see of a battle.</summary>
    public static bool NoDebugBattleInfo { get; set; }

    // What the test menu wants to see fight.
    public static int DebugStageId { get; set; }
    public static int DebugMapId { get; set; }
    public static int DebugMovieId { get; set; }
    public static int DebugFormationId { get; set; }
    public static long[]? DebugUnitIds { get; set; }
    public static int[]? DebugUnitPosIdx { get; set; }
    public static int[]? DebugUnitPosXs { get; set; }
    public static int[]? DebugUnitPosZs { get; set; }
    public static TeamSupportUnitSlot? DebugFriendUnit { get; set; }
    public static long DebugSupportCharId { get; set; } = -1;
    public static long[]? DebugEnemyIds { get; set; }

    /// <summary>The waves of a battle from the test menu are won by themselves.</summary>
    public static bool DebugTestWave { get; set; }

    /// <summary>The battle goes on from where it was interrupted.</summary>
    public static bool BattleContinue { get; set; }

    /// <summary>A story is read again from the history, which then opens again.</summary>
    public static bool ScenarioReadback { get; set; }

    public static GameInfo? gameInfo { get; set; }

    /// <summary>The digest by which the server knows the set-up.</summary>
    public static string saveHash { get; set; } = "";

    /// <summary>The wave to go on from; null for a new battle.</summary>
    public static GameUnitInfo? gameUnitInfo { get; set; }

    /// <summary>What a stage without a battle has brought.</summary>
    public static JsonRpc.QuestFinishRes? questResult { get; set; }

    public static void Clear() => (NoDebug, BattleContinue, ScenarioReadback, gameInfo, gameUnitInfo) = (false, false, false, null, null);
}
