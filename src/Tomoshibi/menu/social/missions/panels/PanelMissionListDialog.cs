namespace Tomoshibi;

/// <summary>
/// The beginners' sheets. Each mission that is rewarded uncovers a piece of a picture; a whole picture brings a reward of its own
/// and the next sheet.
/// </summary>
public sealed class PanelMissionListDialog : DialogBase
{
    public enum PanelMissionGroup { None = -1, First = 20001, Second, Third }

    internal const string PrefabName = "PrefabPanelMissionListDialog";

    const string _CommentInComplete = "ミッションをクリアすると\n絵が完成するッス！";
    const string _CommentComplete = "やったッス！";

    static PanelMissionListDialog? _Instance;

    public SwitchUI[] _TabButtons = [];
    public Node[] _TabLocks = [];

    /// <summary>The light in which each of the locks falls off.</summary>
    public Node[] _TabOpenings = [];

    public PanelMissionListItem _PanelParentView = null!;
    public PanelMissionListItem[] _PanelChildViews = [];
    public Text _Comment = null!;
    public Text _Description = null!;

    /// <summary>The whole picture, over its cells.</summary>
    public Node _CompletePanel = null!;

    /// <summary>The celebration; it calls <see cref="Finish_ParentAnimation"/> at its end.</summary>
    public Node _EffectPanel = null!;

    public Node _InputLock = null!;

    PanelMissionGroup _SelectPanelGroupId = PanelMissionGroup.First;
    int _ReleasedPanelCount = 1;
    bool isFinishedPanelAnim;
    Action? _CloseCB;
    Routine? _waiting;

    /// <summary>The dialog that is open, or null.</summary>
    public static PanelMissionListDialog? Instance => _Instance.OrNull();

    public static void Open() => Open<PanelMissionListDialog>(PrefabName, PrefabController.DirType.Dialog);

    public void SetCallback(Action callback) => _CloseCB = callback;

    public override void OnButton_Close()
    {
        // The back key comes through to the dialog during the celebration, too.
        if (_InputLock.Active) return;

        if (!IsClosing) _CloseCB?.Invoke();
        base.OnButton_Close();
    }

    public void TabPush_First() => Show(PanelMissionGroup.First);

    public void TabPush_Second() => Show(PanelMissionGroup.Second);

    public void TabPush_Third() => Show(PanelMissionGroup.Third);

    /// <summary>The last cell of a sheet has been uncovered.</summary>
    public void CallbackUpdateParentPanelStatus() => StartRoutine(Celebrate());

    [Handler]
    public void Finish_ParentAnimation() => isFinishedPanelAnim = true;

    /// <summary>Asks how the missions stand, and shows it. Until there is an answer, the sheet stays as it is.</summary>
    public void Refresh()
    {
        MissionManager.InitEventPanel();
        StopRoutine(_waiting);
        _waiting = StartRoutine(ShowWhenThere());
    }

    public void UpdateUI()
    {
        var shown = (int)_SelectPanelGroupId - (int)PanelMissionGroup.First;
        for (var tab = 0; tab < _TabButtons.Length; tab++)
        {
            _TabButtons[tab].SetSwitchOn(tab == shown);
            _TabLocks[tab].Active = tab >= _ReleasedPanelCount;
            TabTemplate.Area(_TabButtons[tab]).Interactable = tab < _ReleasedPanelCount;
        }

        _Description.Value = $"{shown + 1}枚目報酬";
        _CompletePanel.Active = shown < _ReleasedPanelCount - 1;
        _Comment.Value = _CompletePanel.Active ? _CommentComplete : _CommentInComplete;
        foreach (var cell in _PanelChildViews) cell.Node.Active = false;
        foreach (var row in MstMission.instance.list)
        {
            if (row.groupId != (int)_SelectPanelGroupId) continue;

            var isParent = row.missionCategory == MissionCategory.PanelParent;
            if ((isParent ? _PanelParentView : _PanelChildViews.ElementAtOrDefault(row.order - 1)) is not { } view) continue;

            view.Node.Active = true;
            view.SetItem(row, Array.Find(Player.MissionList ?? [], mission => mission.mst_mission_id == row.id), isParent);
        }
    }

    protected override void OnCreated() => _Instance = this;

    protected override void OnStarted()
    {
        _InputLock.Active = _EffectPanel.Active = false;
        UpdateUI();
        MissionManager.InitMissionList();
        _waiting = StartRoutine(ShowWhenThere());
    }

    IEnumerator ShowWhenThere()
    {
        while (Player.MissionList is null || !MissionManager.IsExist) yield return null;

        // If the last celebration was cut short, the sheet's reward hasn't been taken yet.
        if (MissionManager.CheckParentMissionStatus(out var parent))
        {
            var isReceived = false;
            InputLock.Lock(MenuNetworkManager.Post_MissionReceive([parent], _ => isReceived = true, _ => isReceived = true));
            while (!isReceived) yield return null;
        }

        ShowNewest();
    }

    IEnumerator Celebrate()
    {
        _InputLock.Active = true;
        UpdateUI();
        // The whole picture, without the cells' edges.
        _CompletePanel.Active = true;
        isFinishedPanelAnim = false;
        _EffectPanel.Active = true;
        while (!isFinishedPanelAnim) yield return null;

        if (_ReleasedPanelCount < _TabLocks.Length)
        {
            _TabOpenings[_ReleasedPanelCount].Active = true;
            yield return Wait.Seconds(PanelMissionTemplate.OpeningTime);
            _TabOpenings[_ReleasedPanelCount].Active = false;
        }

        _EffectPanel.Active = _InputLock.Active = false;
        ShowNewest();
    }

    /// <summary>The first sheet that isn't finished; the last when all are.</summary>
    void ShowNewest()
    {
        var finished = (Player.MissionList ?? []).Count(static mission => mission is { event_id: < 1, status: MissionStatus.Completed }
            && MissionManager.GetMstMissionParam(mission) is { missionCategory: MissionCategory.PanelParent });
        _ReleasedPanelCount = finished + 1;
        _SelectPanelGroupId = PanelMissionGroup.First + Math.Min(finished, MissionManager.BEGINNERS_PANELMISSION_TAB_MAX - 1);
        UpdateUI();
        if (finished < MissionManager.BEGINNERS_PANELMISSION_TAB_MAX || MissionManager.IsBeginnersPanelAllCompleted) return;

        ConfirmDialog.Open("確認", "全てのパネルミッションを完了しました。\n次回からは、「その他」→「パネルミッション」から確認できます。",
            static () => MissionManager.IsBeginnersPanelAllCompleted = true);
    }

    void Show(PanelMissionGroup group)
    {
        if (group - PanelMissionGroup.First >= _ReleasedPanelCount)
        {
            Log.Info("ロックされています");
            return;
        }

        _SelectPanelGroupId = group;
        UpdateUI();
    }
}
