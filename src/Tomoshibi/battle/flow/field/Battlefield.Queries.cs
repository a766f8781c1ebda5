namespace Tomoshibi;

// What the battle tells its units, its rules and the screen.
public sealed partial class Battlefield
{
    UnitController? m_InAttackUnit;

    IEnumerable<UnitController> PartyUnits => m_Supporter is null ? m_Players : [m_Supporter, .. m_Players];

    IEnumerable<UnitController> AllEnemies => m_WaveEnemies.SelectMany(static wave => wave);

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
    public float GetGameTimer() => m_GameTimer;

    /// <summary>Seconds; 0 for no limit.</summary>
    public float GetGameTimeLimit() => m_GameTimeLimit;

    /// <summary>The clock runs, and nothing pauses the battle.</summary>
    public bool GetGameTimerActive() => m_GameTimerActive && Time.Scale > 0;

    /// <summary>The clock runs, whether the battle is paused or not.</summary>
    public bool GetRowGameTimerActive() => m_GameTimerActive;

    // The hit points of both sides, which the arena shows in every frame.

    public int GetTotalPlayersHP() => Sum(m_Players, static unit => unit.hp) + (m_Supporter?.hp ?? 0);

    public int GetTotalPlayersMaxHP() => Sum(m_Players, static unit => unit.maxHP) + (m_Supporter?.maxHP ?? 0);

    /// <summary>Those of later waves count, too.</summary>
    public int GetTotalEnemiesHP() => SumEnemies(static unit => unit.hp);

    public int GetTotalEnemiesMaxHP() => SumEnemies(static unit => unit.maxHP);

    /// <summary>What is left to pay the support character's skills with.</summary>
    public int GetServantCost() => m_ServantCost;

    public void UseServantCost(int cost) => m_ServantCost = Math.Max(0, m_ServantCost - cost);

    /// <summary>Seconds until the substitute may come in.</summary>
    public float GetSupporterSwapCooldown() => m_SupporterSwapCooldown;

    public float GetSupporterSwapCooldownLimit() => m_SupporterSwapCooldownLimit;

    /// <summary>The substitute has been called: the next time comes later.</summary>
    public void SetSupporterSwapCooldown() => m_SupporterSwapCooldown = m_SupporterSwapCooldownLimit;

    /// <summary>The player has given the battle up.</summary>
    public bool AtRetire() => m_AtRetire;

    /// <summary>Nobody is hurt or healed now: all enemies are dead, or the player has given up.</summary>
    public bool AtCeaseFire() => m_AtCeaseFire || m_AtRetire;

    public void BeginAttackTransaction(UnitController uc) => m_InAttackUnit = uc;

    public void EndAttackTransaction()
    {
        m_InAttackUnit?.BodyAuraOverride(false);
        m_InAttackUnit?.WeaponAuraOverride(false);
        m_InAttackUnit = null;
    }

    /// <summary>Who is attacking right now, or null.</summary>
    public UnitController? GetInAttackUnit() => m_InAttackUnit;

    /// <summary>Where feet stand nearest to a point.</summary>
    public Vector3 GetMapClosestPoint(Vector3 pos) => m_Map is null ? pos : m_Map.StandAt(pos);

    /// <summary>Fills in the corners of the way from one point to another.</summary>
    public void GetMapPath(Vector3 startpos, Vector3 endpos, List<Vector3> result)
    {
        result.Clear();
        m_Map?.FindWay(startpos, endpos, result);
    }

    static int Sum(List<UnitController> units, Func<UnitController, int> value)
    {
        var sum = 0;
        foreach (var unit in units) sum += value(unit);
        return sum;
    }

    int SumEnemies(Func<UnitController, int> value)
    {
        var sum = 0;
        foreach (var wave in m_WaveEnemies) sum += Sum(wave, value);
        return sum;
    }
}
