namespace Tomoshibi;

/// <summary>
/// Leads a new player through their first steps: runs the tutorial's script, one row after the other, through the menus and
/// the first quests. While it works it keeps the player's hands off, except where a step asks for them.
/// </summary>
public sealed partial class HomeTutorialController : TutorialScript
{
    static HomeTutorialController? s_instance;
    static Action? s_endAction;
    static bool s_finished;

    /// <summary>Seconds of rest after each step.</summary>
    public float AutoWait = 0.5f;

    /// <summary>Shows testers that the tutorial, or a request, keeps their hands off.</summary>
    public Node _DebugSprite = null!;

    Routine? _script;
    bool _IsLock;

    /// <summary>The tutorial under way, or null.</summary>
    public static HomeTutorialController? Instance => s_instance.OrNull();

    /// <summary>The step of the script that is running.</summary>
    public int TutorialProgress { get; set; }

    /// <summary>The script runs. Battles save it, so that one that is resumed brings the tutorial back.</summary>
    public bool TutorialActive { get; private set; }

    /// <summary>Begin at <see cref="TutorialProgress"/>, not where the server says.</summary>
    public bool SkipInit { get; set; }

    // Answers that steps of the script wait for. Whoever gets the answer raises the flag, the waiting step clears it.
    public bool PostFinished_UserName { get; set; }
    public bool PostFinished_TeamEntry { get; set; }
    public bool PostFinished_QuestFinish { get; set; }
    public bool PostFinished_GachaReDraw { get; set; }
    public bool PostFinished_GachaConfirm { get; set; }
    public bool PostFinished_MissionList { get; set; }
    public bool PostFinished_MissionReceive { get; set; }
    public bool PostFinished_SectionList { get; set; }
    public bool PostFinished_WorldList { get; set; }

    static bool IsFinished => Player.GetUser() is not { is_tutorial_end: 0 };

    /// <summary>Begins anew, at the step that the server knows. For a player who is through, it ends at once.</summary>
    public static HomeTutorialController? Create()
    {
        Instance?.Node.Destroy();
        s_instance = null;
        return PrefabController.OpenResoucesPrefab(PrefabName, PrefabController.DirType.Tutorial, isActive: true)?.Get<HomeTutorialController>();
    }

    /// <summary>Another player may have logged in: the tutorial can run again.</summary>
    public static void InitUser() => s_finished = false;

    /// <summary>Sets what happens when the script has ended. Once the tutorial is over, nothing does.</summary>
    public static void AddEndAction(Action action)
    {
        if (!s_finished) s_endAction = action;
    }

    /// <summary>Stops the script where it is.</summary>
    public void StopUpdate()
    {
        StopRoutine(_script);
        _script = null;
    }

    /// <summary>Ends the tutorial for this session: the next login takes it up at the step that the server knows.</summary>
    public void OnNetworkError()
    {
        StopUpdate();
        TutorialActive = false;
        EventSystemController.Unlock(EventSystemController.ControlLevel.Default);
        s_endAction = null;
        Node.Destroy();
    }

    protected override void OnCreated()
    {
        s_instance = this;
        s_finished = false;
        Node.Persistent = true;
        base.OnCreated();
    }

    protected override void OnStarted() => _script = StartRoutine(RunToTheEnd());

    protected override void OnFrame()
    {
        if (_script is not null) ApplyLock();
        _DebugSprite.Active = BuildConfig.ServerSelectable && EventSystemController.IsLocked();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        if (s_instance != this && s_instance.Alive()) return;

        (s_instance, s_endAction, s_finished, IsBattleTutorial) = (null, null, true, false);
    }

    static MstHomeTutorial.Param? Next(int row) => MstHomeTutorial.instance.list.Find(next => next.prev == row);

    IEnumerator RunToTheEnd()
    {
        yield return RunScript();
        var action = s_endAction;
        s_endAction = null;
        Node.Destroy();
        action?.Invoke();
    }

    IEnumerator RunScript()
    {
        if (Player.GetUser() is not { } user || MstHomeTutorial.instance.list is not [var first, ..]) yield break;

        TutorialActive = true;
        if (!SkipInit) TutorialProgress = user.tutorial_progress > 0 ? user.tutorial_progress : first.id;
        Player.SetServerTutorialProgress(TutorialProgress);
        for (var row = MstHomeTutorial.instance.Search(TutorialProgress); row is not null && !IsFinished; row = Next(row.id))
        {
            TutorialProgress = row.id;
            Log.Info($"id:{row.id} / CommandType:{row.command} / arg:{row.arg}");
            SetLock(true);
            if (RunsBesideTheScript(row.command))
            {
                StartRoutine(Run(row));
                continue;
            }

            // The home page leaves its first fade to the script, which may lead elsewhere at once.
            if (NeedsTheScreen(row.command)) ScreenMask.instance?.FadeIn(null);
            yield return Run(row);
            SetLock(true);
            yield return Wait.RealSeconds(AutoWait);
        }

        SetLock(false);
        TutorialActive = false;
    }

    void SetLock(bool isLock)
    {
        _IsLock = isLock;
        ApplyLock();
    }

    // Requests and the battle's tutorial lock too, and end theirs by themselves.
    void ApplyLock()
    {
        if (!TutorialActive || BattleTutorialController.Instance is { IsResting: true }) return;

        if (_IsLock && !EventSystemController.IsLocked()) EventSystemController.Lock(EventSystemController.ControlLevel.Default);
        if (!_IsLock && EventSystemController.IsLocked() && !InputLock.IsLock)
            EventSystemController.Unlock(EventSystemController.ControlLevel.Default);
    }
}
