namespace Tomoshibi;

/// <summary>The running battle: its units, its map, its clock, and the way from wave to wave.</summary>
public sealed partial class Battlefield : Component
{
    public enum GAMESTATUS
    {
        IDLE,
        GAMESTART,
        WAVESETUP,
        INWAVE,
        VICTORY,
        DEFEAT,
        DRAW,
    }

    static Battlefield? s_instance;

    GAMESTATUS m_GameStatus;
    Map? m_Map;
    List<UnitController> m_Players = [];
    UnitController? m_Supporter;
    UnitController? m_Servant;
    List<List<UnitController>> m_WaveEnemies = [];
    UnitController? m_InAttackUnit;
    GameWaveBase? m_GameWave;

    /// <summary>The battle under way, or null.</summary>
    public static Battlefield? instance => s_instance.OrNull();

    public ScoreBoard scoreBoard { get; } = new();

    public GameInfo? gameInfo { get; private set; }

    /// <summary>The party's support character in the tables.</summary>
    public MstSupportchar.Param? mstSupportchar { get; private set; }

    public MstFormation.Param? mstFormation { get; private set; }

    /// <summary>From 0.</summary>
    public int waveIndex { get; private set; }

    public int waveCount => gameInfo?.map?.waves?.Length ?? 0;

    /// <summary>Holds the start of the next wave while it is set.</summary>
    public bool waveStartInterrupt { get; set; }

    /// <summary>All stand in their places, and only <see cref="waveStartInterrupt"/> holds the wave.</summary>
    public bool waveStartWaitingInterrupt { get; private set; }

    /// <summary>A sign that announces a wave or a boss is on the screen.</summary>
    public bool nowRoundSign { get; private set; }

    /// <summary>While a skill hides the map, feet stand at <see cref="flatBaseY"/>.</summary>
    public bool enableFlatBase { get; set; }

    public float flatBaseY { get; set; }

    // Percent of a first skill's full cooldown that attacks and hits take off the rest of it; 0 or less for none.
    public float cooldownAttackPerAttack { get; private set; }
    public float cooldownAttackPerTarget { get; private set; }
    public float cooldownAttackPerHit { get; private set; }
    public float cooldownDamagePerAttack { get; private set; }
    public float cooldownDamagePerHit { get; private set; }

    public void InitializeMap(Map map) => m_Map = map;

    /// <param name="gui">The wave to go on from, or null for a new battle.</param>
    /// <param name="supporter_swap_cooldown_limit">Seconds between two substitutions.</param>
    public void Initialize(
        GameInfo gi, GameUnitInfo? gui, List<UnitController?> players, UnitController? supporter, UnitController? servant,
        List<List<UnitController?>> waveEnemies, float supporter_swap_cooldown_limit)
    {
        gameInfo = gi;
        m_Players = [.. players.OfType<UnitController>()];
        (m_Supporter, m_Servant) = (supporter, servant);
        m_WaveEnemies = waveEnemies.ConvertAll(wave => wave.OfType<UnitController>().ToList());
        m_GameWave = Node.Add<NormalGameWave>();
        m_GameStatus = GAMESTATUS.IDLE;
    }

    /// <summary>The party's units on the field; the substitute is not among them.</summary>
    public List<UnitController> GetPlayers() => m_Players;

    /// <summary>The substitute, who waits beside the field.</summary>
    public UnitController? GetSupporter() => m_Supporter;

    /// <summary>The party's support character.</summary>
    public UnitController? GetServant() => m_Servant;

    public List<UnitController> GetEnemies(int wave) => m_WaveEnemies[wave];

    public GameWaveBase? GetGameWave() => m_GameWave;

    public Map? GetMap() => m_Map;

    public GAMESTATUS GetGameStatus() => m_GameStatus;

    /// <summary>Seconds of fighting, at normal speed.</summary>
    public float GetGameTimer() => 0;

    /// <summary>Seconds; 0 for no limit.</summary>
    public float GetGameTimeLimit() => 0;

    /// <summary>The clock runs, and nothing pauses the battle.</summary>
    public bool GetGameTimerActive() => false;

    /// <summary>The clock runs, whether the battle is paused or not.</summary>
    public bool GetRowGameTimerActive() => false;

    public int GetTotalPlayersHP() => 0;

    public int GetTotalPlayersMaxHP() => 0;

    public int GetTotalEnemiesHP() => 0;

    public int GetTotalEnemiesMaxHP() => 0;

    /// <summary>What is left to pay the support character's skills with.</summary>
    public int GetServantCost() => 0;

    /// <summary>Seconds until the substitute may come in.</summary>
    public float GetSupporterSwapCooldown() => 0;

    public float GetSupporterSwapCooldownLimit() => 0;

    /// <summary>The player has given the battle up.</summary>
    public bool AtRetire() => false;

    /// <summary>Nothing counts any more: all enemies are dead, or the player has given up.</summary>
    public bool AtCeaseFire() => false;

    /// <summary>Ends the fighting once the last enemy has fallen. Units call it when a blow has landed.</summary>
    public void BattleObservation()
    {
    }

    public void BeginAttackTransaction(UnitController uc) => m_InAttackUnit = uc;

    public void EndAttackTransaction() => m_InAttackUnit = null;

    /// <summary>Who is attacking right now, or null.</summary>
    public UnitController? GetInAttackUnit() => m_InAttackUnit;

    /// <summary>Where feet stand nearest to a point.</summary>
    public Vector3 GetMapClosestPoint(Vector3 pos) => pos;

    /// <summary>Fills in the corners of the way from one point to another.</summary>
    public void GetMapPath(Vector3 startpos, Vector3 endpos, List<Vector3> result) => result.Clear();

    protected override void OnCreated() => s_instance = this;

    protected override void OnDestroyed()
    {
        if (s_instance == this) s_instance = null;
    }
}
