namespace Tomoshibi;

/// <summary>
/// The complete set-up of one battle, made when it starts. Its JSON text is the body of the resume file, and the server
/// checks a digest of it: a change of the fields or their order makes running battles unresumable.
/// </summary>
public sealed partial class GameInfo
{
    public enum GAMETYPE
    {
        QUEST,
        ARENA,
    }

    public GAMETYPE gameType;
    public int stageId;
    public int mapId;
    public string? stageEndAt; // the battle cannot be resumed after this time
    public int questCode;

    // The player's units in party order, filled slots only; the other arrays have an entry for each.
    public long[]? units = [];
    public int[]? posIdx = []; // from 1; 0 for the substitute, as in the next two
    public int[]? posXs = [];
    public int[]? posZs = [];
    public long[]? memoria1s = [];
    public long[]? memoria2s = [];

    public int formationId;
    public SupportUser? support_user;
    public TeamSupportUnitSlot? support_unit;
    public bool isBuddy; // the borrowed unit's owner is a friend
    public int friendPosIdx;
    public int friendPosX;
    public int friendPosZ;
    public long supportUnitId = -1; // the party's support character; negative for none
    public int leaderIdx = -1;
    public int noContinue;

    // Bind the file of each wave to this battle.
    public int waveCode1 = Runtime.Random.Next();
    public int waveCode2 = Runtime.Random.Next();

    public bool tutorialActive;
    public int tutorialProgress;
    public GameEntryUnit?[]? frontUnits;
    public GameEntryUnit? friendUnit;
    public SupportInfo? supportUnit;
    public Map? map;

    public sealed class Map
    {
        public WinningCondition winningCondition;
        public float wcParam1;
        public float wcParam2;
        public int mapModelId;
        public Wave?[]? waves;
    }

    public sealed class Wave
    {
        public GameEntryUnit?[]? enemyUnits;
    }
}
