using static Tomoshibi.ScreenFilter;

namespace Tomoshibi;

/// <summary>Calls people and memorias to the company. The server says what there is to draw, and draws.</summary>
public sealed partial class SummonsMenuView : SubPageContent
{
    // The cover opens when the list has found its place.
    const float SettleTime = 0.2f;

    public SummonsResultView _ResultView = null!;
    public Node _ScrollRoot = null!;

    /// <summary>Covers the whole screen between the list, the presentation and the results.</summary>
    public ScreenCanvasFilter _ScreenFilter = null!;

    public Node _BG = null!;

    /// <summary>The list to copy: it is made anew after each summons.</summary>
    public SummonsScrollList _PrefabScrollList = null!;

    SummonsScrollList? _ScrollListInstance;
    List<SummonsListItem> _SummonsListItems = [];
    int _SelectScrollItemID;

    /// <summary>What the page lists; of groups with the same id only the first.</summary>
    public static List<SummonsListItem> MakeSummonsListItemData(GachaGroup[]? groups) =>
        [.. (groups ?? []).DistinctBy(static group => group.group_id).Select(static (group, index) => new SummonsListItem(index, group))];

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        _ResultView.Node.Active = false;
        // The place comes with its list: until the cover is dense, it would be seen for a moment.
        _BG.Active = false;
        CrateScrollView();
        SoundManager.PlayBGM(BGM.SUMMON);
    }

    public override void EndPageOut(WinMoniker thisMoniker)
    {
        ReleaseScrollList();
        CancelLoad();
    }

    /// <summary>Stones were bought, or a draw whose answer was lost is cleared up.</summary>
    public override void OnRefresh()
    {
        _ScrollListInstance?.RefleshView(isParamOnly: true);
        MenuNetworkManager.Post_Gacha(answer =>
        {
            if (!this.Alive()) return;

            _SummonsListItems = MakeSummonsListItemData(answer.gacha_list);
            _ScrollListInstance?.UpdateList(_SummonsListItems);
        });
    }

    public override void SendPageMessage(string message, WinMoniker thisMoniker) => Node.Call(message, thisMoniker);

    /// <summary>Called by MainMenuController when the player leaves the results.</summary>
    [Handler]
    public void ResultToMain()
    {
        Log.Info("Call ResultToMain()");
        MainMenuController.Instance?.ChangeMenu_SummonsTitle(true);
        _ScrollRoot.Active = true;
        _ResultView.Node.Active = _EffectRoot.Active = false;
        if (_SummonsListItems.Count == 0)
        {
            CrateScrollView();
            return;
        }

        _ScreenFilter.FadeOut(FadeColor.Black, static () => Log.Info("screen lock"));
        StartRoutine(CreateScrollObject());
    }

    void CrateScrollView()
    {
        _ScreenFilter.FadeOut(FadeColor.Black, static () => Log.Info("screen lock"));
        var request = MenuNetworkManager.Post_Gacha(
            answer =>
            {
                UnansweredPayment.Tell();
                // The player may have left meanwhile.
                if (!this.Alive()) return;

                _SummonsListItems = MakeSummonsListItemData(answer.gacha_list);
                StartRoutine(CreateScrollObject());
            },
            _ =>
            {
                // A player who has left this page meanwhile must not be torn from another one.
                if (!this.Alive()) return;

                Log.Info("通信エラー：メイン画面に戻す");
                MainMenuController.Instance?.ChangeMenu_HomeMain();
            });
        // Without a server, neither callback clears the screen.
        if (request is null) Uncover();
    }

    IEnumerator CreateScrollObject()
    {
        ReleaseScrollList();
        _ScrollListInstance = Util.Instantiate(_PrefabScrollList.Node, _ScrollRoot, reverse: false).Get<SummonsScrollList>()!;
        _ScrollListInstance.Node.Active = true;
        _ScrollListInstance.CreateScrollList(_SummonsListItems, OnButton_SummonsStart, OnSelectScrollItem);
        _ScrollListInstance.SelectScrollItemIndex(Math.Min(_SelectScrollItemID, Math.Max(_SummonsListItems.Count - 1, 0)));
        yield return Wait.Seconds(SettleTime);
        _ScrollListInstance?.RefleshView(isParamOnly: false);
        _EffectRoot.Active = false;
        Uncover();
        Log.Info("screen unlock");
    }

    void Uncover()
    {
        _BG.Active = true;
        _ScreenFilter.FadeIn(FadeColor.Black, null);
    }

    void OnSelectScrollItem(SummonsBannerListItem tab)
    {
        _SelectScrollItemID = tab.m_Index;
        Log.Info($"change scroll item = {tab.m_Index}");
    }

    void ReleaseScrollList()
    {
        _ScrollListInstance?.Node.Destroy();
        _ScrollListInstance = null;
    }
}
