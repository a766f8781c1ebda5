/*
 * Lists the missions by tab and collects their rewards. Init and Show have MissionManager see to
 * the list; while it isn't there, a routine waits and then calls UpdateUI. That sorts
 * Player.MissionList into _Missions, one array for each tab, and redraws the buttons, marks, rows
 * and texts from it. Collecting sends the IDs and redraws after the answer, or starts over after
 * an error.
 */
namespace Tomoshibi;

/// <summary>The missions of the day, of the week, of the whole way and of events, with their rewards to take.</summary>
public sealed class MissionListDialog : DialogBase
{
    /// <summary>
    /// The first four number the tabs and index _Missions, _TabButtons, _Attentions and
    /// s_explanations, so all must keep this order. None lies outside them: what TabOf puts there
    /// is not shown.
    /// </summary>
    public enum MissionTab { Day, Week, Basic, Event, None = 9999 }

    const string PrefabName = "PrefabMissionListDialog";

    // One for each tab.
    static readonly int[] s_explanations = [10505, 10506, 10507, 10508];

    static MissionListDialog? _Instance;

    public ItemScrollLimited _ScrollParent = null!;
    public SwitchUI[] _TabButtons = [];
    public Node[] _Attentions = [];
    public Text _Empty = null!;
    public Text _ExplainText = null!;
    public Button _ButtonAllReceive = null!;

    /// <summary>
    /// Starts with an empty array for each tab, so that MissionList can be read before the first
    /// UpdateUI.
    /// </summary>
    MissionList[][] _Missions = [[], [], [], []];
    MissionTab _TabIndex;
    /// <summary>
    /// The routine that waits for the list; kept so that a new wait can end the old one.
    /// </summary>
    Routine? _waiting;

    /// <summary>The list that is open, or null.</summary>
    public static MissionListDialog? Instance => _Instance.OrNull();

    /// <summary>The rows of the chosen tab.</summary>
    public MissionList[] MissionList => _Missions[(int)_TabIndex];

    public static void Open() => Open<MissionListDialog>(PrefabName, PrefabController.DirType.Dialog);

    public void TabPush_Daily() => Show(MissionTab.Day);

    public void TabPush_Weekly() => Show(MissionTab.Week);

    public void TabPush_Normal() => Show(MissionTab.Basic);

    public void TabPush_Event() => Show(MissionTab.Event);

    /// <summary>
    /// Isn't limited to the chosen tab: the IDs are asked for without naming one.
    /// </summary>
    public void OnButton_ReceiveAll() => ReceiveMissionRewards(MissionManager.GetAchivedMstMissionIds());

    public void ReceiveMissionRewards(params int[] mstMissionIds)
    {
        InputLock.Lock(MenuNetworkManager.Post_MissionReceive(mstMissionIds, response =>
        {
            MissionManager.TellRewards(mstMissionIds, response.playercommon);
            // The answer doesn't have all of a mission that begins anew: the whole list has to be fetched again.
            var updates = response.playercommon?.update_data?.mission_list ?? [];
            // Unsetting IsExist marks the list as outdated. The redraw below still uses what is at
            // hand, and the next change of tab sees to the rest.
            if (updates.Any(static mission => mission.status == MissionStatus.Completed
                && MissionManager.GetMstMissionParam(mission) is { missionCategory: MissionCategory.Loop })) MissionManager.IsExist = false;
            if (this.Alive()) UpdateUI();
        }, _ =>
        {
            // After an error it is unknown what was received, so both the missions and the event
            // panels count as outdated.
            MissionManager.IsExist = EventPanelManager.IsExist = false;
            // Starts over on the tab of the day, whichever was open.
            if (this.Alive()) Init(MissionManager.InitEventPanel);
        }));
    }

    protected override void OnCreated() => _Instance = this;

    protected override void OnStarted() => Init(MissionManager.InitMissionList);

    void Init(Action fetch)
    {
        _TabIndex = MissionTab.Day;
        fetch();
        // The marks stay off until UpdateUI knows which rewards wait.
        foreach (var attention in _Attentions) attention.Active = false;
        ShowSoon();
    }

    void ShowSoon()
    {
        // Ends an earlier wait, or quick changes of tab would leave several routines that each
        // redraw.
        StopRoutine(_waiting);
        _waiting = StartRoutine(ShowWhenThere());
    }

    IEnumerator ShowWhenThere()
    {
        while (Player.MissionList is null || !MissionManager.IsExist) yield return null;
        UpdateUI();
    }

    void Show(MissionTab tab)
    {
        _TabIndex = tab;
        // Draws at once from the data at hand, so the tab answers without delay even if a new list
        // is then needed.
        UpdateUI();
        _ScrollParent.ScrollReset();
        // A new day may have begun since the dialog was opened.
        MissionManager.InitMissionList();
        // If the list has to be fetched, the rows are drawn once more when it is there.
        if (!MissionManager.IsExist) ShowSoon();
    }

    void UpdateUI()
    {
        UpdateList();
        // One inactive notice turns off the marks on all tabs. No notices at all, whether null or
        // empty, leave them to the missions' own status.
        var hasNotices = Player.GetUserNotices(NoticeType.MissionClear)?.All(static notice => notice.is_active > 0) ?? true;
        for (var tab = 0; tab < _TabButtons.Length; tab++)
        {
            _TabButtons[tab].SetSwitchOn(tab == (int)_TabIndex);
            _Attentions[tab].Active = hasNotices && _Missions[tab].Any(static mission => mission.status == MissionStatus.Achived);
        }

        _ScrollParent.RefreshAll(MissionList.Length);
        // While the list is null nothing is said, since an empty tab then only means that the data
        // is still to come.
        _Empty.Value = Player.MissionList is { } all && MissionList.Length == 0 ? WhyEmpty(all) : "";
        _ExplainText.Value = MstMessageManager.GetMessage(s_explanations[(int)_TabIndex]);
        _ButtonAllReceive.Interactable = MissionManager.GetAchivedMstMissionIds().Length > 0;
    }

    /// <summary>What can be taken comes first, then the others as the tables order them.</summary>
    void UpdateList()
    {
        var missions = Player.MissionList ?? [];
        // Gathered from the unfiltered list, because completed missions are left out of the rows
        // but still unlock others. A mission with requireId 7 appears only once mission 7 is in
        // this set.
        var completed = missions.Where(static mission => mission.status == MissionStatus.Completed).Select(static mission => mission.mst_mission_id).ToHashSet();
        var listed =
            from mission in missions
            let row = MissionManager.GetMstMissionParam(mission)
            where row is { hiddenFlag: < 1 } && mission.status != MissionStatus.Completed
            where row.requireId == 0 || completed.Contains(row.requireId)
            orderby mission.status == MissionStatus.Achived descending, row.order descending
            select (Mission: mission, Tab: TabOf(mission, row));
        var byTab = listed.ToLookup(static entry => entry.Tab, static entry => entry.Mission);
        // The explanations serve only to count the tabs. A tab without missions gets an empty
        // array from the lookup, not an error.
        _Missions = [.. s_explanations.Select((_, tab) => byTab[(MissionTab)tab].ToArray())];
    }

    /// <summary>A tab is empty when there was nothing, or when all has been received. Then the player reads when the next missions come.</summary>
    string WhyEmpty(MissionList[] missions)
    {
        // Looks at completed missions of this tab that aren't hidden. Those still locked behind
        // another don't count, so a tab with nothing but locked ones reads as having no missions.
        var received =
            from mission in missions
            where mission.status == MissionStatus.Completed
            let row = MissionManager.GetMstMissionParam(mission)
            where row is { hiddenFlag: < 1 } && TabOf(mission, row) == _TabIndex
            select row.missionCategory;
        // The event tab can hold several kinds at once. If both daily and weekly ones were
        // received, the daily text wins, as it names the time that comes sooner.
        return received.ToHashSet() switch
        {
            { Count: 0 } => "いまは任務がありません",
            var kinds when kinds.Contains(MissionCategory.Day) => "すべて受け取りました。\n次の任務は、朝の4時に届きます。",
            var kinds when kinds.Contains(MissionCategory.Week) => "すべて受け取りました。\n次の任務は、月曜日の朝4時に届きます。",
            _ => "すべて受け取りました。",
        };
    }

    /// <summary>
    /// The order of the cases decides. Panel missions are left out even if they have an event, and
    /// an event goes before the kind: a daily mission with event_id 3 lands under Event, not Day.
    /// </summary>
    static MissionTab TabOf(MissionList mission, MstMission.Param row) => row.missionCategory switch
    {
        MissionCategory.EventPanel or MissionCategory.EventPanelStep => MissionTab.None,
        _ when mission.event_id > 0 => MissionTab.Event,
        MissionCategory.Normal or MissionCategory.Loop => MissionTab.Basic,
        MissionCategory.Day => MissionTab.Day,
        MissionCategory.Week => MissionTab.Week,
        _ => MissionTab.None,
    };

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new MissionListDialog();
        DialogTemplate.Title(out var plate).Value = "任務";
        // In the order of MissionTab, since UpdateUI takes a button's place as its tab.
        dialog._TabButtons =
        [
            TabTemplate.OnPaper("毎日", 130, dialog.TabPush_Daily), TabTemplate.OnPaper("毎週", 130, dialog.TabPush_Weekly),
            TabTemplate.OnPaper("旅の歩み", 130, dialog.TabPush_Normal), TabTemplate.OnPaper("イベント", 130, dialog.TabPush_Event),
        ];
        // One mark for each button, so both arrays can be walked with the same index.
        dialog._Attentions = [.. dialog._TabButtons.Select(TabTemplate.Attention)];
        var list = ListTemplate.Vertical(MissionListItem.Build(), 924, 396).At(Point.Top, 6, -100);
        dialog._ScrollParent = list._LimitedController;
        dialog._ExplainText = Theme.Label("", Theme.SmallText, Theme.FaintInk, Alignment.Right).Sized(380, 40).At(Point.TopRight, -56, -48);
        dialog._ButtonAllReceive = Theme.Button("まとめて受け取る", dialog.OnButton_ReceiveAll).Sized(300, 62).At(Point.Bottom, 0, 28);
        dialog._Empty = Theme.Label("", color: Theme.FaintInk).Filling(0, 60, 0, 60);
        return DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Paper(
            1000, 610, TabTemplate.Row(dialog._TabButtons, 138).At(Point.TopLeft, 44, -46), dialog._ExplainText, dialog._Empty, list, dialog._ButtonAllReceive, plate,
            Theme.RoundButton("Close", dialog.OnButton_Close).Sized(56, 56).At(Point.TopRight, 14, 14).OnBackKey()));
    }
}
