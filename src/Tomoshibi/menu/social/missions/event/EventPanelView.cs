using Tomoshibi.Game.Common;

namespace Tomoshibi;

/// <summary>The page of an event's picture sheets: missions that uncover them piece by piece, and what a whole one brings.</summary>
public sealed class EventPanelView : SubPageContent
{
    const float Column = 380;
    const float TabGap = 8;

    static EventPanelView? s_instance;

    public UISA.Icon _EventIcon = null!;
    public Text _EventTermText = null!;
    public Text _DetailText = null!;
    public EventPanelListItem _EventPanelProgressItem = null!;
    public EventPanelListItem[] _Cells = [];
    public EventPanelTabListItem[] _Tabs = [];

    public Button _ButtonAllReceive = null!;

    /// <summary>Lies over the page when the event is over.</summary>
    public Node _ExpiredMask = null!;

    /// <summary>Counted from 1.</summary>
    int _SelectTabIndex = 1;

    public static EventPanelView? Instance => s_instance.OrNull();

    /// <summary>Testers see pieces in every state, and no server is asked.</summary>
    public static bool IsDebug { get; set; }

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        _ExpiredMask.Active = false;
        if (IsDebug) EventPanelManager.Debug_InitEventPanelData();
        UpdateUI();
        if (!IsDebug) Refresh();
    }

    public override void OnBackMenu() => MainMenuController.Instance?.ChangeMenu_HomeMain();

    public void OnTab_First() => Show(1);

    public void OnTab_Second() => Show(2);

    public void OnTab_Third() => Show(3);

    public void OnButton_ReceiveAll() => EventPanelManager.ReceiveEventPanelRewards(MissionManager.GetAchivedMstMissionIds(MissionCategory.EventPanel), () =>
    {
        if (this.Alive()) StartRoutine(TurnReceived());
    }, () =>
    {
        if (this.Alive()) Refresh();
    });

    /// <summary>Asks how the missions stand, if that isn't known, and shows it.</summary>
    public void Refresh() => StartRoutine(Fetch());

    public void UpdateUI()
    {
        var held = EventPanelManager.MstEventParam;
        _ExpiredMask.Active = held is null || !EventPanelManager.IsInTerm(held);
        _EventTermText.Value = _ExpiredMask.Active ? "開催期間外"
            : TimeUtil.IsForYears(held!.endAt) ? "" : $"{TimeUtil.GetDayText(held.startAt)} ～ {TimeUtil.GetDayText(held.endAt)}";
        _DetailText.Value = held?.detail ?? "";
        if (held is not null) IconManager.LoadIcon(ResourceNames.EventPanelImage(held.imageId), OnLoadBanner);

        var panels = EventPanelManager.MstEventPanelList;
        // The fewer there are, the longer their names can be.
        var pitch = (Column + TabGap) / Math.Clamp(panels.Length, 1, _Tabs.Length);
        foreach (var (index, tab) in _Tabs.Index())
        {
            tab.Node.Active = !_ExpiredMask.Active && panels.Length > 1 && index < panels.Length;
            if (!tab.Node.Active) continue;

            var panel = panels[index];
            tab.Sized(pitch - TabGap, 40).At(Point.Left, index * pitch);
            tab.SetItem(panel.name, TimeUtil.IsInTerm(panel.startAt, panel.endAt), index == _SelectTabIndex - 1, EventPanelManager.IsExistReceivableItem(panel));
        }

        _ButtonAllReceive.Node.Active = !_ExpiredMask.Active && MissionManager.IsClearedMission(MissionCategory.EventPanel);
        foreach (var cell in _Cells) cell.Node.Active = false;
        _EventPanelProgressItem.Node.Active = false;
        foreach (var panel in panels)
            if ((panel.step < 1 || panel.step == _SelectTabIndex) && TimeUtil.IsInTerm(panel.startAt, panel.endAt)) Fill(panel);
    }

    protected override void OnCreated() => s_instance = this;

    protected override void OnDestroyed() => IconManager.DelegateUnlink(OnLoadBanner);

    void Show(int tab)
    {
        if (!_Tabs[tab - 1].IsEnable)
        {
            Log.Info("タブ未開放");
            return;
        }

        _SelectTabIndex = tab;
        UpdateUI();
    }

    /// <summary>Asks again once an error has been read, for as long as the page is looked at.</summary>
    IEnumerator Fetch()
    {
        while (!EventPanelManager.IsExist && MenuNetworkManager.IsOnline)
        {
            var isAnswered = false;
            EventPanelManager.InitEventPanelData(() => isAnswered = true, () => isAnswered = true);
            while (!isAnswered || ErrorDialog.Registered is not null) yield return null;
        }

        UpdateUI();
    }

    void Fill(MstEventPanel.Param panel)
    {
        foreach (var row in MstMission.instance.list)
        {
            if (!EventPanelManager.Shows(panel, row)) continue;

            var isSheet = row.missionCategory == MissionCategory.EventPanelStep;
            if ((isSheet ? _EventPanelProgressItem : _Cells.ElementAtOrDefault(row.order - 1)) is not { } item) continue;

            item.Node.Active = true;
            item.SetItem(row, Array.Find(Player.MissionList ?? [], mission => mission.mst_mission_id == row.id), isSheet);
        }
    }

    IEnumerator TurnReceived()
    {
        _ButtonAllReceive.Node.Active = false;
        var turning = _Cells.Where(static cell => cell.Node.Active && cell.IsAchieved).Select(cell => StartRoutine(cell.PerformAnimation())).ToArray();
        foreach (var cell in turning) yield return cell;
        UpdateUI();
    }

    void OnLoadBanner(IconDataRef? icon) => _EventIcon.IconDataRef = icon;

    [Template(MenuPage.Folder + nameof(MenuPage.EventPanel))]
    static Node Build()
    {
        var page = new EventPanelView
        {
            _EventIcon = IconTemplate.Picture(Column, 124).At(Point.TopLeft, 24, -134),
            _EventTermText = Theme.Caption("", Theme.SmallText, Theme.Gold).Sized(Column, 28).At(Point.TopLeft, 24, -264),
            _DetailText = Theme.Caption("", Theme.SmallText).Sized(Column, 54).At(Point.TopLeft, 24, -292),
            _Cells = [.. Enumerable.Range(0, 9).Select(static _ => PanelMissionTemplate.Cell(new EventPanelListItem()))],
        };
        page._Tabs = Array.ConvertAll<Action, EventPanelTabListItem>([page.OnTab_First, page.OnTab_Second, page.OnTab_Third], EventPanelTabListItem.Build);
        page._ButtonAllReceive = Theme.Button("まとめて受け取る", page.OnButton_ReceiveAll).Sized(300, 62).At(Point.TopLeft, 104, -606);
        var over = Theme.Frame("PlatePlain").Filling().With(Theme.Caption("このイベントは終わりました", Theme.TitleText));
        over.Color = Theme.Night.WithAlpha(0.8f);
        page._ExpiredMask = over.Node;
        var sheet = PanelMissionTemplate.Grid(page._Cells).At(Point.TopRight, -24, -136);
        var tabs = new UINode("Tabs").Add(new CanvasGroup()).Sized(Column, 40).At(Point.TopLeft, 24, -356).With(page._Tabs);
        return PageTemplate.Page(page, "PlaceRiver",
            page._EventIcon, page._EventTermText, page._DetailText, tabs, Whole(page), page._ButtonAllReceive, sheet.With(over));
    }

    /// <summary>The sheet's own reward, to take when all its pieces are there.</summary>
    static Component Whole(EventPanelView page)
    {
        // Title, gauge and button are as wide as the longest name.
        const float Side = 136, Line = 220;

        var gauge = Theme.Gauge(GaugeLook.Experience, Line, 16, out var bar).At(Point.TopLeft, Side, -66);
        var whole = page._EventPanelProgressItem = new EventPanelListItem
        {
            // The picture is shown by the cells only.
            _Icon = IconTemplate.Picture(0, 0),
            _ProgressBar = bar,
            _Gauge = gauge.Node,
            _GaugeDetail = Theme.Caption("", Theme.ButtonText, alignment: Alignment.Left).Sized(160, 28).At(Point.TopLeft, Side, -88),
            _RewardIcon = RewardIcon.Build(104),
            _Title = Theme.Caption("", Theme.ButtonText, alignment: Alignment.Left).Sized(Line, 50).At(Point.TopLeft, Side, -12),
        };
        whole._Title.BestFit = true;
        var receive = Theme.Button("受け取る", whole.OnButton_Receive).Sized(Line, 52).At(Point.BottomLeft, Side, 12);
        whole._ReceiveButton = receive.Node;
        return Theme.Frame("Glass").Sized(Column, 180).At(Point.TopLeft, 24, -410).With(
            whole._RewardIcon.At(Point.Left, 20), whole._Title, gauge, whole._GaugeDetail, receive, whole._Icon).Node.Add(whole);
    }
}
