namespace Tomoshibi;

// The arena's season and the opponent chosen.
public sealed partial class MenuGameData
{
    const string ArenaInfoKey = "KEY_ARENA_INFO_RES";

    public int ArenaId { get; set; } = -1;
    public string ArenaEndAt { get; set; } = "";
    public int ArenaPoint { get; set; }
    public int ArenaResultPoint { get; set; }
    public int ArenaRank { get; set; }
    public int ArenaRankingPageNum { get; set; }
    public ArenaRankingData[] ArenaRankingData { get; set; } = [];
    public EnemyUserData ArenaEnemyUser { get; set; } = new();
    public TeamSupportUnitSlot[] ArenaEnemyTeam { get; set; } = [];
    public bool IsExistArenaRewards { get; set; }

    /// <summary>The arena as last fetched, also by an earlier run of the program.</summary>
    public JsonRpc.ArenaRes? ArenaInfoRes
    {
        get => Util.GetPlayerPrefsObject<JsonRpc.ArenaRes>(ArenaInfoKey);
        set => Util.SetPlayerPrefsObject(ArenaInfoKey, value);
    }
}
