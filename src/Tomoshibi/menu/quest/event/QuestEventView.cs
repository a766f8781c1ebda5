/*
 * Runs the event page from the player's arrival to the choice of a stage. BeginPageIn fixes the
 * time, starts loading the scenery and calls OnRefresh, which requests the event worlds; ShowEvent
 * takes the answer, fills the cached stage list and then refreshes the scroll list. The rows read
 * that cache themselves, so it must be filled before they are refreshed. They also reach back
 * through Instance for the time and to report a tap, which stores the stage and moves on to the
 * choice of support.
 */
using System.Globalization;
using Tomoshibi.Game.Common;

namespace Tomoshibi;

/// <summary>The page of the event under way, with its stages and the way to its shop.</summary>
public sealed class QuestEventView : SubPageContent
{
    const string BgAsset = "PrefabEventBg";
    const int EventIsOver = 10901;

    // Of the board: the event's name above the stages, its stall below them.
    const float Head = 60;
    const float Foot = 96;
    const int MostRows = 4;

    static QuestEventView? s_instance;

    /// <summary>Where the event's own scenery comes in.</summary>
    public Node _BgRoot = null!;

    /// <summary>As long as the event has stages.</summary>
    public UINode _Board = null!;

    public Text _EventName = null!;
    public Text _EventEnd = null!;
    public ItemScrollLimited _EventScroll = null!;

    /// <summary>Lies over the page when the event is over.</summary>
    public Node EventFinish = null!;

    /// <summary>What the stages bring for the event's stall.</summary>
    public EventShopCurrency _Currency = null!;

    public static QuestEventView? Instance => s_instance.OrNull();

    /// <summary>The moment at which the player came: what is open stays so while the page is there.</summary>
    public DateTime NowTime { get; private set; } = Time.LocalNow;

    static MenuGameData Cache => MenuGameData.Instance!;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        Cache.QuestMode = QuestType.Event;
        NowTime = Time.LocalNow;
        // Hidden afresh on each visit, because ShowEnd, which sets it, runs only when the answer
        // holds a world.
        EventFinish.Active = false;
        AssetBundleController.LoadAsset<Node>(BgAsset.ToLowerInvariant(), BgAsset, scenery =>
        {
            // Loading may finish after the page is gone, or bring nothing; in both cases nothing
            // is copied.
            if (this.Alive()) scenery?.Copy(_BgRoot);
        });
        OnRefresh();
        SoundManager.PlayBGM((int)BGM.HOME);
    }

    public override void OnRefresh()
    {
        // Refreshed even when the online check fails; the stages then stay as they were last
        // filled.
        _Currency.Refresh();
        if (MenuNetworkManager.CheckOnline())
            InputLock.Lock(MenuNetworkManager.Post_QuestListByType([(int)WorldType.SPEvent], ShowEvent));
    }

    public override void OnBackMenu() => MainMenuController.Instance?.ChangeMenu_HomeMain();

    public void OnButton_EventExchangeShop() => MainMenuController.Instance?.ChangeMenu_EventShop();

    /// <summary>Chooses whom to take along.</summary>
    public void OnButton_SelectStage(QuestEventListItem row)
    {
        if (row.Stage is not { } stage) return;

        Cache.SelectStage.SelectItem(stage, difficulty: 0);
        MainMenuController.Instance?.ChangeMenu_SupportSelect();
    }

    /// <summary>Stages whose forerunner is won.</summary>
    public static List<UserStage> CreateStageList(IReadOnlyList<UserStage> stages) =>
    [
        .. stages.Where(stage => MstStage.instance.Search(stage.mst_id) is { requireStage: var required }
            && (required == 0 || stages.Any(other => other.cleared && other.mst_id == required))),
    ];

    protected override void OnCreated() => s_instance = this;

    protected override void OnDestroyed()
    {
        // Clears only its own entry, so a page created before this one is destroyed stays
        // registered.
        if (s_instance == this) s_instance = null;
    }

    void ShowEvent(JsonRpc.QuestListbytypeRes answer)
    {
        // Emptied first, so an answer without worlds leaves no old stages behind. A world whose
        // end can't be read parses to the default time and loses to one with a real end.
        Cache.EventStageList.Clear();
        // The one that lasts longest; of several the first.
        if (answer.worlds?.MaxBy(static world => Parse(world.end_at)) is { } latest)
        {
            Cache.EventWorld = latest;
            Cache.EventStageList = CreateStageList(latest.sections?.FirstOrDefault()?.stages ?? []);
            if (this.Alive()) ShowEnd(latest);
        }

        // The cache is filled even if the page closed during the request; only the widgets need it
        // alive.
        if (!this.Alive()) return;

        FitBoard(Cache.EventStageList.Count);
        _EventScroll.RefreshAll(Cache.EventStageList.Count);
    }

    /// <summary>
    /// Four rows give 60 + 96 + 8 + 448 = 612. Seven rows give the same and scroll, while an empty
    /// list still gets the room of one row, 276.
    /// </summary>
    void FitBoard(int rows) => _Board.SizeDelta = new(736, Head + Foot + 8 + Math.Clamp(rows, 1, MostRows) * QuestEventListItem.Height);

    void ShowEnd(QuestWorld world)
    {
        // Name and dates come from the master table; the end in the answer only served to pick the
        // world.
        var row = StageManager.GetWorld(world.id);
        (_EventName.Value, _EventEnd.Value) = (row?.name ?? "", row is null || TimeUtil.IsForYears(row.endAt) ? "" : TimeUtil.GetDayText(row.endAt) + "まで");
        // Also true before the start. An end that can't be read parses to the default time and so
        // counts as past.
        var isOver = row is not null && (NowTime < Parse(row.startAt) || Parse(row.endAt) < NowTime);
        EventFinish.Active = isOver;
        if (isOver && MstMessageManager.GetMstMessageParam(EventIsOver) is { } message)
            ConfirmDialog.Open(message.title, message.message, static () => MainMenuController.Instance?.ChangeMenu_HomeMain());
    }

    /// <summary>
    /// Null, empty or unreadable text gives the default time, which callers take as no time set.
    /// The invariant culture keeps the device's language from changing how dates are read.
    /// </summary>
    internal static DateTime Parse(string? stamp) => DateTime.TryParse(stamp, CultureInfo.InvariantCulture, out var time) ? time : default;

    [Template(MenuPage.Folder + nameof(MenuPage.QuestEvent))]
    static Node Build()
    {
        Artwork.Open("Stage");
        var background = new UINode("Background").Add(new Image { Color = Theme.Night }).Filling();
        var page = new QuestEventView
        {
            _BgRoot = background.Node,
            _EventName = Theme.Caption("", Theme.TitleText, Theme.Gold, Alignment.Left).Sized(400, Head).At(Point.TopLeft, 30),
            _EventEnd = Theme.Caption("", Theme.ButtonText, alignment: Alignment.Right).Sized(280, Head).At(Point.TopRight, -30),
            _Currency = EventShopCurrency.Build().At(Point.BottomLeft, 16, 12),
        };
        page._EventName.Bold = true;
        // The 4 left free at head and foot make up the 8 that FitBoard adds: of 612, 64 and 100 go
        // off and exactly four rows, 448, remain.
        var list = ListTemplate.Vertical(QuestEventListItem.Build(), 712, MostRows * QuestEventListItem.Height).Filling(16, Foot + 4, 8, Head + 4);
        page._EventScroll = list._LimitedController;
        // Spans only the space between head and foot, so the event's name and the way to the shop
        // stay uncovered.
        var over = Theme.Frame("PlatePlain").Filling(2, Foot, 2, Head).With(Theme.Caption("このイベントは終わりました", Theme.LargeText).Filling());
        (page.EventFinish, over.Color) = (over.Node, Theme.Night.WithAlpha(0.8f));

        // The festival stays free beside it.
        var board = Theme.Frame("PanelNight").With(
            page._EventName, page._EventEnd, Line(Point.Top, -Head), list, over, Line(Point.Bottom, Foot), page._Currency,
            Theme.GoButton("交換所", page.OnButton_EventExchangeShop, look: ButtonLook.Night).Sized(228, 72).At(Point.BottomRight, -16, 12));
        page._Board = board.At(Point.TopRight, -24, -80).UINode;
        // Needs _Board, set just above; this full size holds until the first answer arrives.
        page.FitBoard(MostRows);
        return PageTemplate.Page(page, background, board);
    }

    static Component Line(Vector2 edge, float y) =>
        new UINode("Line").Add(new Image { Color = Theme.Brass, RaycastTarget = false }).Sized(704, 2).At(edge, 0, y);
}
