/*
 * Puts a test battle together from the menu's choices and moves between the test scene and the
 * battle. BattleStart turns party, friend and waves into a GameInfo, leaves it in StageLoader's
 * static fields and switches the scene. The menu's node is persistent and known through Instance,
 * so a later visit to the test scene calls OnStartTestScene on it instead of opening another. The
 * click handlers change scenes only while ScreenFade is idle, and the routines wait for the battle
 * to come up or go away before they go on.
 */
namespace Tomoshibi;

/// <summary>
/// Starts a battle of any units on any stage, without a server, and starts it again as often as one likes. Stays over the
/// battle, and keeps every choice.
/// </summary>
public sealed class BattleTestMenu : Component
{
    const int Formation = 101;

    static BattleTestMenu? _Instance;

    public BattleTestPartySet _Party = null!;
    public BattleTestStageSet _StageAndEnemy = null!;
    public SwitchUI _PartySwitch = null!;
    public SwitchUI _EnemySwitch = null!;

    // What is shown while the battle is put together, and what while it is fought.
    public Node _MenuRoot = null!;
    public Node _BattleStartRoot = null!;
    public Node _ReStartRoot = null!;
    public Node _DispRoot = null!;

    /// <summary>Shows the menu over the battle.</summary>
    public Toggle _DispActive = null!;

    /// <summary>The units that the menu's lists offer.</summary>
    Unit[]? _units;

    public static BattleTestMenu? Instance => _Instance.OrNull();

    // While one change of scenes is under way, no other begins.
    static bool CanSwitch => ScreenFade.Instance is { IsWorking: false };

    public void OnStartTestScene()
    {
        // A login since the last visit has brought a player's own units.
        if (Player.units != _units) SetUp();
        _MenuRoot.Active = _BattleStartRoot.Active = true;
        _DispRoot.Active = _ReStartRoot.Active = false;
    }

    /// <returns>False when there is no such battle; the log says why.</returns>
    public bool BattleStart()
    {
        var info = new GameInfo { stageId = _StageAndEnemy.StageId, mapId = _StageAndEnemy.MapId, formationId = Formation };
        // A film map is swapped for the plain stage, stage and map id alike. This comes before the
        // next check, so that the plain stage has to exist too.
        if (MstMap.instance.Search(info.mapId) is { mapType: MapType.Movie }) info.stageId = info.mapId = BattleTestStageSet.PlainStage;
        if (MstMap.instance.Search(info.mapId) is null) return Refuse("ERROR:存在しないマップIDを参照しています。");

        var (team, friend) = (_Party.GetTeam(), _Party.GetSupport());
        SetParty(info, team);
        if (friend is not null) SetFriend(info, friend);

        GameEntryUnit?[]?[] waves = [_StageAndEnemy.GetEnemies(0), _StageAndEnemy.GetEnemies(1), _StageAndEnemy.GetEnemies(2)];
        // Without the manual switch GetEnemies gives null for all three waves, which FaultOf would
        // report as no enemies, so only waves made by hand are checked.
        if (_StageAndEnemy.IsManual && FaultOf(waves) is { } fault) return Refuse(fault);

        info.BuildGameInfoDebugBattleTool(team, friend, _StageAndEnemy.Difficulty, waves);
        (StageLoader.NoDebug, StageLoader.NoDebugBattleTestTool) = (true, false);
        (StageLoader.gameInfo, StageLoader.gameUnitInfo) = (info, null);
        if (info.units!.Length == 0) return Refuse("チームが設定されていません");

        ScreenFade.Instance!.SwitchScene(BattleStartManager.BattleScene, userBar: false, useFadeMark: true);
        return true;
    }

    public void OnClickBattleStart()
    {
        // CanSwitch comes first, as BattleStart uses ScreenFade.Instance without a null check. A
        // refused battle leaves the menu open.
        if (!CanSwitch || !BattleStart()) return;

        HideAll();
        OnClickParty();
        StartRoutine(ShowBattleInfo());
    }

    public void OnClickParty() => ShowTab(isParty: true);

    public void OnClickStage() => ShowTab(isParty: false);

    public void OnChangeDisp(bool isShown) => _MenuRoot.Active = isShown;

    public void OnClickBack()
    {
        if (!CanSwitch) return;

        // This menu outlives the scene, and must not show over the other tools.
        StopAllRoutines();
        HideAll();
        ScreenFade.Instance!.SwitchScene(TestMenu.SceneName, userBar: false, useFadeMark: true);
    }

    public void OnRestartBattle() => StartRoutine(Restart());

    protected override void OnCreated()
    {
        _Instance = this;
        Node.Persistent = true;
    }

    protected override void OnStarted()
    {
        ScreenFade.Instance?.FadeIn();
        SetUp();
        OnStartTestScene();
    }

    protected override void OnDestroyed()
    {
        if (_Instance == this) _Instance = null;
    }

    void SetUp()
    {
        // Must run before the two Resets, which fill their lists from Player.units. The array is
        // then kept, so that OnStartTestScene can tell by reference when it has been replaced.
        Player.Debug_OfflineSetupForBattleTest();
        _units = Player.units;
        _Party.Reset();
        _StageAndEnemy.Reset();
        OnClickParty();
    }

    static void SetParty(GameInfo info, GameEntryUnit?[] team)
    {
        // Empty places drop out, so the arrays below may be shorter than the team, but they run
        // side by side. With units in the first and third place, posIdx is 1 and 3, and the
        // formation is asked for places 0 and 2.
        var members = team.OfType<GameEntryUnit>().ToArray();
        var formation = MstFormation.instance.Search(Formation);
        foreach (var unit in members)
            (unit.posX, unit.posZ) = (BattleStartManager.GetFormationX(formation, unit.posIdx - 1), BattleStartManager.GetFormationZ(formation, unit.posIdx - 1));
        info.leaderIdx = team[0] is null ? -1 : 0;
        info.units = Array.ConvertAll(members, static unit => unit.id);
        info.memoria1s = info.memoria2s = new long[members.Length];
        info.posIdx = Array.ConvertAll(members, static unit => unit.posIdx);
        info.posXs = Array.ConvertAll(members, static unit => unit.posX);
        info.posZs = Array.ConvertAll(members, static unit => unit.posZ);
    }

    static void SetFriend(GameInfo info, GameEntryUnit friend)
    {
        friend.posX = 0;
        info.isBuddy = friend.isFriendUnit;
        info.support_unit = new TeamSupportUnitSlot
        {
            unit = new Unit { id = friend.id, mst_id = friend.unit_mst_id, job_id = friend.job_mst_id, level = friend.unit_level },
        };
    }

    /// <summary>
    /// Waves have to be filled from the first on: set, null, set gives the second message. A wave
    /// can also be there and hold only nulls, when a unit is ticked but none is chosen in its list;
    /// if no wave holds a unit, the third message follows.
    /// </summary>
    static string? FaultOf(GameEntryUnit?[]?[] waves) => waves switch
    {
        [null, not null, _] => "WAVE1が未設定の状態でWAVE2が設定されています。",
        [null, _, not null] or [_, null, not null] => "WAVE1またはWAVE2が未設定の状態でWAVE3が設定されています。",
        _ when waves.All(static wave => wave?.Any(static unit => unit is not null) != true) => "エネミーが設定されていません",
        _ => null,
    };

    static bool Refuse(string fault)
    {
        Log.Error(fault);
        return false;
    }

    IEnumerator ShowBattleInfo()
    {
        yield return Wait.Until(static () => Battlefield.instance?.GetGameStatus() == Battlefield.GAMESTATUS.WAVESETUP);
        _DispRoot.Active = !StageLoader.NoDebugBattleInfo;
        _ReStartRoot.Active = true;
    }

    /// <summary>
    /// Leaves the battle by way of the test scene and starts again with the choices that the menu
    /// still holds. OnClickBattleStart does nothing while a fade is working, so the last wait lasts
    /// until the battle's controller is gone and the fade is over.
    /// </summary>
    IEnumerator Restart()
    {
        HideAll();
        yield return Wait.Until(static () => CanSwitch);
        ScreenFade.Instance!.SwitchScene(BattleTestScene.SceneName, userBar: false, useFadeMark: true);
        yield return Wait.RealSeconds(1);
        yield return Wait.Until(static () => GameController.instance is null && CanSwitch);
        OnClickBattleStart();
    }

    void ShowTab(bool isParty)
    {
        (_Party.Node.Active, _StageAndEnemy.Node.Active) = (isParty, !isParty);
        _PartySwitch.SetSwitchOn(isParty);
        _EnemySwitch.SetSwitchOn(!isParty);
    }

    void HideAll()
    {
        // Switched off as well, or the box would stand ticked beside a hidden menu in the next
        // battle.
        _DispActive.IsOn = false;
        _MenuRoot.Active = _BattleStartRoot.Active = _DispRoot.Active = _ReStartRoot.Active = false;
    }
}
