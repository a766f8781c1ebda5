namespace Tomoshibi;

/// <summary>
/// Explains a battle while it is fought: runs the script of its stage, one row after the other. A row waits for its moment,
/// then the battle stands still for what is said, or for what has to be pressed.
/// </summary>
public sealed class BattleTutorialController : TutorialScript
{
    const string PrefabName = "PrefabBattleTutorialController";

    static BattleTutorialController? s_instance;

    int _Progress;
    bool _isSkillToCome;

    /// <summary>The tutorial of the battle under way, or null.</summary>
    public static BattleTutorialController? Instance => s_instance.OrNull();

    // What has happened and no step of the script has waited for yet.
    public bool Done_OnPartyUseSkillA { get; set; }
    public bool Done_OnPartyUseSkillB { get; set; }
    public bool Done_OnEnemyUseSkillA { get; set; }
    public bool Done_OnEnemyUseSkillB { get; set; }

    /// <summary>Nothing can be pressed for a while.</summary>
    public bool IsResting { get; private set; }

    /// <summary>Its window covers the battle until the player has read it.</summary>
    public bool IsSpeaking { get; private set; }

    /// <summary>The unit whose first skill a new player is to use by hand: until then, automatic skills leave it out.</summary>
    public UnitController? Pupil => _isSkillToCome && Player.IsTutorial() ? FormationPlace.Find(0).FindUnit() : null;

    static Battlefield? Field => Battlefield.instance;

    /// <summary>Steps wait between the waves, after the battle, while the battle menu is open, and while a skill is due.</summary>
    static bool IsFighting => Field?.GetGameStatus() == Battlefield.GAMESTATUS.INWAVE && !Field.AtRetire() && Time.Scale > 0 && !IsSkillDue(Field)
        && Field.GetEnemies(Field.waveIndex).Exists(static enemy => !enemy.isDead);

    /// <summary>The unit on the formation's first place can use its first skill: the scripts point at its button.</summary>
    static bool IsSkillReady => FormationPlace.Find(0).FindUnit() is { _IsSilence: false, skill1CoolDown: <= 0 };

    /// <summary>Somebody is using a skill, or the player has asked for a first skill that is ready.</summary>
    static bool IsSkillDue(Battlefield field) =>
        field.GetInAttackUnit() is { state: UnitControllerBase.State.Skill1 or UnitControllerBase.State.Skill2 }
        || field.GetPlayers().Exists(static unit =>
            unit.skill1CoolDown <= 0 && Field!.GetGameWave() is NormalGameWave wave && wave.SkillRsvrIndex(unit, 0) >= 0);

    /// <summary>
    /// A skill that the player asks for waits for the end of the attack under way. That can be a double one and fell two enemies, so there
    /// must be a third.
    /// </summary>
    static bool IsSkillInTime(Battlefield field) => field.GetEnemies(field.waveIndex).Count(static enemy => !enemy.isDead) > 2;

    public static bool IsNeedCreateBattleTutorial(int stage_mst_id) =>
        MstBattleTutorial.instance.list.Exists(row => row.stageId == stage_mst_id);

    public static BattleTutorialController? Create() =>
        PrefabController.OpenResoucesPrefab(PrefabName, PrefabController.DirType.Tutorial, isActive: true)?.Get<BattleTutorialController>();

    /// <summary>The battle is being left.</summary>
    public static void Delete() => Instance?.Node.Destroy();

    protected override void OnCreated()
    {
        s_instance = this;
        base.OnCreated();
    }

    protected override void OnStarted() => StartRoutine(RunToTheEnd());

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        if (IsResting) FreeInput();
        if (s_instance == this) s_instance = null;
    }

    IEnumerator RunToTheEnd()
    {
        yield return RunScript();
        Node.Destroy();
    }

    IEnumerator RunScript()
    {
        if (Player.GetUser() is null) yield break;

        while (Field?.gameInfo is null) yield return null;
        var stage = MstBattleTutorial.instance.list.FindAll(static row => row.stageId == Field.gameInfo.stageId);
        _isSkillToCome = stage.Exists(static row => row.fireTiming == BattleTutorialFireTiming.OnSkillAGaugeFull);
        // From the start: who comes back in the last wave has the first lesson before them, which waits while skills are due.
        if (_isSkillToCome) StartRoutine(ReadyPupil());
        for (var row = stage.FirstOrDefault(); row is not null; row = stage.Find(next => next.prev == _Progress))
        {
            _Progress = row.id;
            yield return Await(row.fireTiming);
            Log.Info($"id:{row.id} / CommandType:{row.command} / arg:{row.arg}");
            yield return Run(row);
        }

        Log.Info("Tutorial End");
    }

    IEnumerator Await(BattleTutorialFireTiming moment)
    {
        while (!IsNow(moment)) yield return null;
        switch (moment)
        {
            case BattleTutorialFireTiming.OnPartyUseSkillA: Done_OnPartyUseSkillA = false; break;
            case BattleTutorialFireTiming.OnPartyUseSkillB: Done_OnPartyUseSkillB = false; break;
            case BattleTutorialFireTiming.OnEnemyUseSkillA: Done_OnEnemyUseSkillA = false; break;
            case BattleTutorialFireTiming.OnEnemyUseSkillB: Done_OnEnemyUseSkillB = false; break;
        }
    }

    /// <summary>The pupil enters the last wave with the skill ready, as a quick party would win before it is.</summary>
    IEnumerator ReadyPupil()
    {
        while (Field is not { IsLastWave: true } || Field.GetGameStatus() != Battlefield.GAMESTATUS.INWAVE) yield return null;
        if (Pupil is not { } pupil) yield break;

        pupil.skill1CoolDown = 0;
        // Whoever has already asked for the skill would see it before it is explained.
        DropReservations();
    }

    /// <summary>A reserved skill that isn't ready would hold up the one that is explained, and a second press would take that one back.</summary>
    static void DropReservations() => (Field?.GetGameWave() as NormalGameWave)?.DropReservations();

    bool IsNow(BattleTutorialFireTiming moment) => moment switch
    {
        BattleTutorialFireTiming.OnStartWave => IsFighting,
        BattleTutorialFireTiming.OnPartyUseSkillA => IsFighting && Done_OnPartyUseSkillA,
        BattleTutorialFireTiming.OnPartyUseSkillB => IsFighting && Done_OnPartyUseSkillB,
        BattleTutorialFireTiming.OnSkillAGaugeFull => IsFighting && IsSkillReady && IsSkillInTime(Field!),
        BattleTutorialFireTiming.OnEnemyUseSkillA => IsFighting && Done_OnEnemyUseSkillA,
        BattleTutorialFireTiming.OnEnemyUseSkillB => IsFighting && Done_OnEnemyUseSkillB,
        _ => true,
    };

    IEnumerator Run(MstBattleTutorial.Param row) => row.command switch
    {
        BattleTutorialCommandType.Wait => Rest(Number(row)),
        BattleTutorialCommandType.StartMessage => Do(() => StartMessage(row.arg)),
        BattleTutorialCommandType.AddMessageImage => Do(() => _MessageImages.Add(row.arg)),
        BattleTutorialCommandType.AddMessageText => Do(() => _MessageTexts.Add(row.arg)),
        BattleTutorialCommandType.WaitMessageFinish => WaitMessageFinish(),
        BattleTutorialCommandType.RestrictInput => Do(() => RestrictInput(Number(row))),
        BattleTutorialCommandType.WaitButton => WaitButton(),
        BattleTutorialCommandType.IgnoreButton => Do(() => SetIgnored(Number(row), true)),
        BattleTutorialCommandType.ActiveButton => Do(() => SetIgnored(Number(row), false)),
        _ => Do(static () => { }),
    };

    static int Number(MstBattleTutorial.Param row) => Number(row.id, row.arg);

    /// <summary>Takes its time whatever the battle's speed is.</summary>
    IEnumerator Rest(int milliseconds)
    {
        IsResting = true;
        for (var left = milliseconds / 1000f; left > 0; left -= Time.UnscaledDelta)
        {
            // A request that ends meanwhile unlocks the input.
            if (!EventSystemController.IsLocked()) EventSystemController.Lock(EventSystemController.ControlLevel.Default);
            yield return null;
        }

        IsResting = false;
        FreeInput();
    }

    // A request under way unlocks the input by itself.
    static void FreeInput()
    {
        if (!InputLock.IsLock) EventSystemController.Unlock(EventSystemController.ControlLevel.Default);
    }

    IEnumerator WaitMessageFinish()
    {
        IsSpeaking = true;
        GameController.instance?.OnPauseWithoutMenu();
        yield return ShowMessage();
        GameController.instance?.OnResumeWithoutMenu();
        IsSpeaking = false;
    }

    /// <summary>The battle stands still until the part has been pressed.</summary>
    void RestrictInput(int id)
    {
        // Another party may have nobody at that place, or somebody who is silenced: then there is nothing to wait for.
        if (FindTag<BattleTutorialTag>(id) is not { Node.ActiveInHierarchy: true, TargetButton: null or { IsInteractable: true } } tag)
        {
            Log.Warning($"The battle tutorial finds nothing to press at the tag {id}.");
            return;
        }

        // The player has pressed it before being asked; a second press would take the skill back.
        if (_PressedEarly == id) return;

        GameController.instance?.OnPauseWithoutMenu();
        DropReservations();
        Restrict(tag);
    }

    IEnumerator WaitButton()
    {
        yield return AwaitPress();
        _isSkillToCome = false;
        GameController.instance?.OnResumeWithoutMenu();
    }

    static void SetIgnored(int id, bool isIgnored)
    {
        if (FindTag<BattleTutorialTag>(id)?.TargetButton is UISA.ButtonSA button) button.ClickIgnore = isIgnored;
    }

    [Template("Prefabs/Tutorial/" + PrefabName)]
    static Node Build() => Build(PrefabName, new BattleTutorialController());
}
