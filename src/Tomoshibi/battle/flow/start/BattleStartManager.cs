namespace Tomoshibi;

/// <summary>Makes the set-up of a battle from a party, and goes to the battle scene.</summary>
public static class BattleStartManager
{
    public static void InitGameStart(UserStage stage, UserParty? team, SupportCandidate? support, int questCode, int difficulty)
    {
    }

    public static void DoGameStart()
    {
    }

    public static void InitArenaGameStart(
        int stage_mst_id, UserParty team, TeamUnitSlot[]? overwrite_units, TeamSupportUnitSlot[] enemy_team, int questCode)
    {
    }

    public static void DoArenaGameStart()
    {
    }
}
