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
    bool m_AtCeaseFire;
    bool m_AtRetire;
    Map? m_Map;
    List<UnitController> m_Players = [];
    UnitController? m_Supporter;
    UnitController? m_Servant;
    List<List<UnitController>> m_WaveEnemies = [];
    GameWaveBase? m_GameWave;
    int m_StartWaveIndex;
    int m_ServantCost;
    float m_SupporterSwapCooldown;
    float m_SupporterSwapCooldownLimit;
    bool m_GameTimerActive;
    float m_GameTimer;
    float m_GameTimeLimit;

    /// <summary>The battle under way, or null.</summary>
    public static Battlefield? instance => s_instance.OrNull();

    public GameInfo? gameInfo { get; private set; }

    /// <summary>The party's support character in the tables.</summary>
    public MstSupportchar.Param? mstSupportchar { get; private set; }

    public MstFormation.Param? mstFormation { get; private set; }

    /// <summary>From 0.</summary>
    public int waveIndex { get; private set; }

    public int waveCount => gameInfo?.map?.waves?.Length ?? 0;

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
        GameInfo gi, GameUnitInfo? gui, IEnumerable<UnitController?> players, UnitController? supporter, UnitController? servant,
        IEnumerable<IEnumerable<UnitController?>> waveEnemies, float supporter_swap_cooldown_limit)
    {
        gameInfo = gi;
        m_SupporterSwapCooldownLimit = supporter_swap_cooldown_limit;
        m_Players = [.. players.OfType<UnitController>()];
        (m_Supporter, m_Servant) = (supporter, servant);
        m_WaveEnemies = [.. waveEnemies.Select(wave => wave.OfType<UnitController>().ToList())];
        if (gi.supportUnit is { } support) mstSupportchar = MstSupportchar.instance.Search(support.mst_id);
        RefillServantCost();
        mstFormation = MstFormation.instance.Search(gi.formationId);
        ReadConstants();
        m_GameTimeLimit = gi.gameType == GameInfo.GAMETYPE.ARENA ? UserManager.GetBattleArenaTimelimit() : 0;

        // A resumed battle has its passive skills from before.
        if (gui is null) AddPartySkills();
        else (m_GameTimer, m_SupporterSwapCooldown, m_StartWaveIndex, m_ServantCost) =
            (gui.gameTimer, gui.supporterSwapCooldown, gui.waveIndex, gui.servantCost);

        Node.Get<GameWaveBase>().Destroy();
        m_GameWave = !StageLoader.NoDebug && StageLoader.DebugTestWave ? Node.Add<TestWave>() : Node.Add<NormalGameWave>();
        m_GameStatus = GAMESTATUS.IDLE;
    }

    /// <summary>The player gives the battle up.</summary>
    public void Retire()
    {
        m_AtRetire = true;
        if (IsOver || m_GameWave?.WaveStatus() == GameWaveBase.WAVESTATUS.INCOMBAT) return;

        // Only a wave in combat ends by itself then. Between two waves, _flow would set up the next one.
        _flow?.Stop();
        End(GAMESTATUS.DEFEAT);
    }

    protected override void OnCreated() => s_instance = this;

    protected override void OnFrame()
    {
        if (!GetGameTimerActive()) return;

        m_GameTimer += GameTime.unscaledDeltaTime * GameController.BaseTimeScale * GameController.InvBaseTime;
        m_SupporterSwapCooldown = Math.Max(0, m_SupporterSwapCooldown - CooldownLock.deltaTime);
    }

    protected override void OnDestroyed()
    {
        if (s_instance == this) s_instance = null;
    }

    void ReadConstants()
    {
        cooldownAttackPerAttack = UserManager.GetBattleCooldownAttackPerAttack();
        cooldownAttackPerTarget = UserManager.GetBattleCooldownAttackPerTarget();
        cooldownAttackPerHit = UserManager.GetBattleCooldownAttackPerHit();
        cooldownDamagePerAttack = UserManager.GetBattleCooldownDamagePerAttack();
        cooldownDamagePerHit = UserManager.GetBattleCooldownDamagePerHit();
    }

    void RefillServantCost()
    {
        if (mstSupportchar is not null) m_ServantCost = gameInfo!.supportUnit!.max_cost;
    }

    /// <summary>What the friend's job does for both sides, and the formation for those who stand in it.</summary>
    void AddPartySkills()
    {
        var friend = PartyUnits.FirstOrDefault(unit => unit.entryUnit.isFriendUnit);
        if (gameInfo!.isBuddy && friend?.mstJob is { } job)
        {
            foreach (var unit in PartyUnits) unit.AddPassiveSkill(job.supportSkillId, job.supportSkillIdNum);
            foreach (var unit in AllEnemies) unit.AddPassiveSkill(job.deSupportSkillId, job.deSupportSkillIdNum);
        }

        foreach (var unit in m_Players)
        {
            var (skill, count) = FormationSkill(unit.entryUnit.posIdx);
            unit.AddPassiveSkill(skill, count);
        }
    }

    (int Id, int Count) FormationSkill(int posIdx) => (mstFormation, posIdx) switch
    {
        ({ } row, 1) => (row.buff11, row.buff11Num),
        ({ } row, 2) => (row.buff21, row.buff21Num),
        ({ } row, 3) => (row.buff31, row.buff31Num),
        ({ } row, 4) => (row.buff41, row.buff41Num),
        ({ } row, 5) => (row.buff51, row.buff51Num),
        ({ } row, 6) => (row.buff61, row.buff61Num),
        _ => default,
    };
}
