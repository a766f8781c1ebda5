namespace Tomoshibi;

// The way from wave to wave.
public sealed partial class Battlefield
{
    /// <summary>Seconds that passive skills are given to be seen.</summary>
    const float PassiveSkillTime = 1;

    const int WaveCameraLayer = 0;

    /// <summary>What brings the battle to its next status.</summary>
    Routine? _flow;

    /// <summary>Holds the start of the next wave while it is set.</summary>
    public bool waveStartInterrupt { get; set; }

    /// <summary>All stand in their places, and only <see cref="waveStartInterrupt"/> holds the wave.</summary>
    public bool waveStartWaitingInterrupt { get; private set; }

    /// <summary>A sign that announces a wave or a boss is on the screen.</summary>
    public bool nowRoundSign { get; private set; }

    /// <summary>Won, lost or drawn.</summary>
    public bool IsOver => m_GameStatus is GAMESTATUS.VICTORY or GAMESTATUS.DEFEAT or GAMESTATUS.DRAW;

    /// <summary>A fault keeps the battle from ever coming to an end.</summary>
    public bool HasFailed => m_GameStatus is GAMESTATUS.WAVESETUP or GAMESTATUS.INWAVE
        && (_flow is { IsDone: true } || m_GameWave is { HasFailed: true });

    public bool IsLastWave => waveIndex + 1 == waveCount;

    WaveSetup Places => m_Map!.m_WaveSetups[waveIndex];

    /// <summary>Begins with the first wave, or with the one that a resumed battle stopped at.</summary>
    public void GameStart()
    {
        waveIndex = m_StartWaveIndex;
        m_GameStatus = GAMESTATUS.WAVESETUP;
        _flow = StartRoutine(SetUpWave(isGameStart: waveIndex == 0));
    }

    /// <summary>The player has paid to go on: the fallen stand up, and the wave's fighting continues.</summary>
    public void GameContinue()
    {
        if (MstStage.instance.Search(gameInfo!.stageId) is { } stage)
            SoundManager.PlayBGM(IsLastWave && stage.afterBgmId != 0 ? stage.afterBgmId : stage.bgmId);
        foreach (var unit in m_Players) PlaceAt(unit, CellOf(unit, Places.m_PlayerPosition));
        if (m_Supporter is not null) PlaceAt(m_Supporter, Places.m_PlayerEscapePoint.Node);
        RefillServantCost();
        StartFighting(isContinued: true);
    }

    IEnumerator SetUpWave(bool isGameStart)
    {
        var (overlay, enemies) = (StageInterfaceController.instance, GetEnemies(waveIndex));
        overlay?.WaveInitStart(waveIndex);
        SaveWave();
        if (IsLastWave && MstStage.instance.Search(gameInfo!.stageId) is { afterBgmId: not 0 and var music }) SoundManager.PlayBGM(music);
        yield return Announce();

        var shot = Film(WaveCameraLayer, Places.m_WaveCamera);
        yield return Enter(enemies);

        if (gameInfo!.gameType == GameInfo.GAMETYPE.QUEST) yield return ShowSign(BossSign(enemies));
        overlay?.WaveInitEnd(waveIndex);
        yield return Spectacle.Watch(shot);

        waveStartWaitingInterrupt = true;
        while (waveStartInterrupt) yield return null;
        waveStartWaitingInterrupt = false;

        overlay?.WaveStart(waveIndex);
        if (isGameStart && SendTriggerPassiveSkill(AllEnemies, PassiveSkillTrigger.GameInit)) yield return Wait.Seconds(PassiveSkillTime);
        StartFighting(isContinued: false);
    }

    /// <summary>Saves the state from which a battle that is interrupted in this wave goes on later.</summary>
    void SaveWave() => GameUnitStateSave.SaveState(gameInfo!, GameUnitInfo.SnapShot(
        waveIndex, m_GameTimer, m_SupporterSwapCooldown, m_ServantCost, m_Players, m_Supporter, m_Servant, m_WaveEnemies));

    IEnumerator Announce()
    {
        if (gameInfo!.gameType == GameInfo.GAMETYPE.ARENA)
        {
            StageStartWindow.Open(gameInfo, Node, "");
            yield return Wait.Seconds(StageStartWindow.ArenaStartWait);
        }
        else yield return ShowSign(Places.roundSignPrefab.ElementAtOrDefault(waveCount - waveIndex - 1));
    }

    Node? BossSign(List<UnitController> enemies) => enemies
        .Where(static unit => !unit.isDead && unit.entryUnit.boss)
        .Select(unit => unit.motionSet?.etc?.bossRoundSignPrefab ?? Places.bossRoundSignPrefab)
        .FirstOrDefault(static sign => sign is not null);

    /// <summary>Shows a sign until it takes itself away.</summary>
    IEnumerator ShowSign(Node? template)
    {
        if (template is null) yield break;

        nowRoundSign = true;
        EventSystemController.Lock(EventSystemController.ControlLevel.Default);
        try
        {
            var sign = template.Copy();
            while (sign.Alive()) yield return null;
        }
        finally
        {
            EventSystemController.Unlock(EventSystemController.ControlLevel.Default);
            nowRoundSign = false;
        }
    }

    static CameraFunction? Film(int layer, CameraFunction? shot)
    {
        GameController.instance?.ResetGlobalDT();
        return shot is null ? null : CameraController.instance?.SetLayer(layer, shot, playerSide: true);
    }

    /// <summary>Lets both sides walk to their places.</summary>
    IEnumerator Enter(List<UnitController> enemies)
    {
        var walks = new List<Routine>();
        foreach (var unit in PartyUnits) unit.EnterWave();
        if (waveIndex != m_StartWaveIndex) yield return BringNear();
        yield return Enter(m_Players, Places.m_PlayerPosition, walks);
        yield return Wait.Seconds(Places.m_EnemyDelay);

        foreach (var unit in enemies)
        {
            unit.EnterWave();
            if (!unit.isDead) unit.AlphaOverride(1);
        }

        yield return Enter(enemies, Places.m_EnemyPosition, walks);
        yield return Wait.Seconds(m_Map!.EntranceCooldown);

        if (Places.m_PlayerPosition.m_Guide is { } guide) guide.Active = true;
        if (Places.m_EnemyPosition.m_Guide is { } enemyGuide) enemyGuide.Active = true;
        foreach (var walk in walks) yield return walk;
        PlaceOthers(enemies);
    }

    /// <summary>Puts the party at the edge of the next field: on foot, it would arrive there long after the camera.</summary>
    IEnumerator BringNear()
    {
        // By then the camera has flown ahead, and doesn't see the party leap.
        yield return Wait.Seconds(0.1f);

        var edge = Places.m_PlayerEscapePoint.Node;
        foreach (var unit in m_Players)
            if (!unit.isDead && CellOf(unit, Places.m_PlayerPosition)?.Position is { } place)
                unit.SetPosition(place - edge.Forward * Vector3.Dot(place - edge.Position, edge.Forward), edge.Rotation);
    }

    IEnumerator Enter(List<UnitController> units, StageGrid grid, List<Routine> walks)
    {
        foreach (var unit in units)
        {
            var cell = unit.isDead ? null : CellOf(unit, grid);
            if (cell is not null && unit.SetDestination(cell.Position, cell.Rotation) is { } walk) walks.Add(walk);
            yield return Wait.Seconds(m_Map!.EntranceInterval);
        }
    }

    /// <summary>The dead lie where they would stand, and the support character has its place behind the party.</summary>
    void PlaceOthers(List<UnitController> enemies)
    {
        foreach (var unit in m_Players)
            if (unit.isDead) PlaceAt(unit, CellOf(unit, Places.m_PlayerPosition));
        if (m_Servant is { isDead: false }) PlaceAt(m_Servant, Places.m_PlayerCenterStage.Node);
        foreach (var unit in enemies)
            if (unit.isDead) PlaceAt(unit, CellOf(unit, Places.m_EnemyPosition));
    }

    void StartFighting(bool isContinued)
    {
        m_GameTimerActive = true;
        m_GameStatus = GAMESTATUS.INWAVE;
        _flow = StartRoutine(Fight(isContinued));
    }

    IEnumerator Fight(bool isContinued)
    {
        var (fighting, enemies) = (m_GameWave!, GetEnemies(waveIndex));
        if (isContinued) fighting.WaveContinue(waveIndex, SaveWave);
        else
        {
            SendTriggerPassiveSkill(enemies, PassiveSkillTrigger.WaveStart, PassiveSkillTrigger.WaveStartAndAttackEnd);
            yield return Wait.Seconds(PassiveSkillTime);
            fighting.WaveStart(waveIndex);
        }

        while (fighting.WaveStatus() is GameWaveBase.WAVESTATUS.IDLE or GameWaveBase.WAVESTATUS.INCOMBAT) yield return null;

        if (fighting.WaveStatus() == GameWaveBase.WAVESTATUS.DEFEAT || m_AtRetire)
        {
            End(GAMESTATUS.DEFEAT);
            yield break;
        }

        foreach (var unit in PartyUnits) unit.LeaveWave();
        foreach (var unit in enemies) unit.LeaveWave();
        var isSkillFired = SendTriggerPassiveSkill(enemies, PassiveSkillTrigger.WaveEnd);
        yield return Wait.Seconds(isSkillFired ? 2 * PassiveSkillTime : PassiveSkillTime);

        if (fighting.WaveStatus() == GameWaveBase.WAVESTATUS.DRAW) End(GAMESTATUS.DRAW);
        else if (IsLastWave) End(GAMESTATUS.VICTORY);
        else
        {
            waveIndex++;
            m_GameStatus = GAMESTATUS.WAVESETUP;
            _flow = StartRoutine(SetUpWave(isGameStart: false));
        }
    }

    void End(GAMESTATUS outcome)
    {
        m_GameTimerActive = false;
        m_GameStatus = outcome;
        if (outcome == GAMESTATUS.DEFEAT) return;

        foreach (var unit in AllEnemies.Concat(PartyUnits))
            if (!unit.isDead) unit.RemoveAllBuff();
    }

    static Node? CellOf(UnitController unit, StageGrid grid) => grid.GetPos(unit.entryUnit.posX, unit.entryUnit.posZ);

    static void PlaceAt(UnitController unit, Node? marker)
    {
        if (marker is not null) unit.SetPosition(marker.Position, marker.Rotation);
    }
}
