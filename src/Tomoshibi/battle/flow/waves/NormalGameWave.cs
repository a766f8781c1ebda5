namespace Tomoshibi;

/// <summary>
/// The fighting of quests and of the arena: units act when their gauge is full, and skills and the substitute come in
/// between.
/// </summary>
public sealed partial class NormalGameWave : GameWaveBase
{
    /// <summary>Seconds that a side waits between two skills.</summary>
    public const float TEAMCOOLTIME = 3;

    const string SummonFriendKey = "RequestSummonFriend";

    int m_Wave;

    /// <summary>1 for a victory, 0 for a draw, -1 for a defeat: what the last decided check said.</summary>
    int m_Outcome;

    Routine? m_Fight;

    // Seconds until each side may use its next skill.
    public float PlayersCoolDown { get; private set; }
    public float EnemiesCoolDown { get; private set; }

    public override bool HasFailed => m_WaveStatus == WAVESTATUS.INCOMBAT && m_Fight is { IsDone: true };

    static Battlefield Field => Battlefield.instance!;

    /// <summary>The party's units on the field, whoever that is at the moment.</summary>
    static List<UnitController> Players => Field.GetPlayers();

    List<UnitController> Enemies => Field.GetEnemies(m_Wave);

    IEnumerable<UnitController> Fighters => Players.Concat(Enemies);

    public override void WaveStart(int wave)
    {
        m_Wave = wave;
        FillGauges();
        m_WaveStatus = WAVESTATUS.INCOMBAT;
        m_Fight = StartRoutine(_Battle());
    }

    public override void WaveContinue(int wave, Action? continuePoint)
    {
        m_Wave = wave;
        foreach (var unit in Players)
            if (unit.isDead) Revive(unit);
        if (Field.GetSupporter() is { } substitute) Revive(substitute);
        foreach (var unit in Players) unit.ResetPassiveSkills();
        Field.GetSupporter()?.ResetPassiveSkills();
        Field.SendTriggerPassiveSkill(Enemies, PassiveSkillTrigger.WaveStart, PassiveSkillTrigger.WaveStartAndAttackEnd);
        FillGauges();
        RequestSummonSupporterUnit = null;
        StageInterfaceController.instance?.RefleshPlayers();
        continuePoint?.Invoke();
        m_WaveStatus = WAVESTATUS.INCOMBAT;
        m_Fight = StartRoutine(FightOn());
    }

    protected override void OnCreated() => RequestSummonFriend = PPlayerPrefs.GetInt(SummonFriendKey, 1) != 0;

    protected override void OnFrame()
    {
        if (!Field.GetGameTimerActive()) return;

        PlayersCoolDown = Math.Max(0, PlayersCoolDown - CooldownLock.deltaTime);
        EnemiesCoolDown = Math.Max(0, EnemiesCoolDown - CooldownLock.deltaTime);
    }

    static void Revive(UnitController unit)
    {
        unit.EnterWave();
        unit.ContinueResurrection();
        unit.CommitDamage();
    }

    static bool AreAllDead(List<UnitController> units) => units.TrueForAll(static unit => unit.isDead);

    void FillGauges()
    {
        foreach (var unit in Fighters) unit.InitWave();
        Field.GetSupporter()?.InitWave();
        PlayersCoolDown = EnemiesCoolDown = 0;
    }

    IEnumerator FightOn()
    {
        yield return Wait.Seconds(1);
        yield return _Battle();
    }

    /// <summary>Whether the wave is decided.</summary>
    bool FinishCheck()
    {
        if (Outcome() is not { } outcome) return false;

        m_Outcome = outcome;
        return true;
    }

    int? Outcome()
    {
        if (AreAllDead(Players) && Field.GetSupporter() is null or { isDead: true }) return -1;
        if (AreAllDead(Enemies)) return 1;
        if (Field.GetGameTimeLimit() > 0 && Field.GetGameTimer() > Field.GetGameTimeLimit()) return IsAhead() ? 1 : -1;

        var map = Field.gameInfo?.map;
        return map?.winningCondition switch
        {
            WinningCondition.TimeLimit when map.wcParam1 < Field.GetGameTimer() => 0,
            WinningCondition.LeaderSurvivalHP when IsLeaderWeak(map) => 0,
            _ => null,
        };
    }

    /// <summary>The party has kept a larger part of its hit points.</summary>
    static bool IsAhead() =>
        (float)Field.GetTotalEnemiesHP() / Field.GetTotalEnemiesMaxHP() < (float)Field.GetTotalPlayersHP() / Field.GetTotalPlayersMaxHP();

    bool IsLeaderWeak(GameInfo.Map map) =>
        Players.Exists(unit => unit.entryUnit.leader && unit.hp <= unit.maxHP * map.wcParam1 / 100)
        || Enemies.Exists(unit => unit.entryUnit.boss && unit.hp <= unit.maxHP * map.wcParam2 / 100);
}
