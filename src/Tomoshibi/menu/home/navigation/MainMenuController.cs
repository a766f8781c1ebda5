using System.Runtime.CompilerServices;

namespace Tomoshibi;

/// <summary>
/// Leads through the pages of the menu. Each switch asks three hosts at once: for the sign with the page's name, for the
/// header, and for the page itself; they change in the frames that follow.
/// </summary>
public sealed partial class MainMenuController : Component
{
    public const string SceneName = "HomeMenu";

    /// <summary>Pages that need the whole screen have no header.</summary>
    public static readonly WinMoniker HeaderEmpty = new("Header/Empty", MonikerIndex.Home);

    public static readonly WinMoniker HeaderHome = new("Header/Home", MonikerIndex.Home);

    static MainMenuController? s_instance;

    public WindowHost m_MainHost = null!;
    public WindowHost m_TitleHost = null!;
    public WindowHost m_HeaderHost = null!;

    /// <summary>Null outside the home scene.</summary>
    public static MainMenuController? Instance => s_instance.OrNull();

    /// <summary>Whether the title is, or is about to be, that of another area than home.</summary>
    public bool IsBackScreenOn() =>
        (m_TitleHost.NextMoniker() ?? m_TitleHost.CurrentMoniker()) is { Index: not MonikerIndex.Home };

    public void RefreshHeader() => m_HeaderHost.OnRefresh();

    public void RefreshView()
    {
        RefreshHeader();
        m_MainHost.OnRefresh();
    }

    /// <summary>The back button and the back key: the page says where that leads.</summary>
    public void OnBackMenu()
    {
        // While pages change, the call would reach the page that is leaving.
        if (m_MainHost.NextMoniker() is null) m_MainHost.OnBackMenu();
    }

    /// <summary>Follows the shelf or a link to another page, unless the player has to save something first.</summary>
    public void Leave(Action changeMenu) => m_MainHost.OnLeave(changeMenu);

    /// <summary>Opens the page above the present one.</summary>
    public void ChangeMenu_Parent()
    {
        if (Find(m_MainHost.CurrentMoniker()?.Address)?.Parent is { } parent) Open(parent);
    }

    public void ChangeMenu_FromAddress(string address)
    {
        if (Find(address) is { HasAddress: true } page) Open(page);
        else Log.Error($"No page can be opened by the address \"{address}\".");
    }

    /// <summary>Whether the page with that address is on the screen.</summary>
    public bool IsMenuMonikerMatchAddress(string address) =>
        Find(address) is { HasAddress: true } && m_MainHost.CurrentMoniker()?.Address == address;

    protected override void OnStarted()
    {
        s_instance = this;
        Util.CallUnloadUnusedAssets();
        ScreenMask.instance?.StartMask();
        Time.TargetFrameRate = Config.DEFAULTFRAMERATE;
        StartRoutine(OpenFirstPage());
        PageTemplate.PreparePlaces();
    }

    protected override void OnDestroyed()
    {
        if (s_instance == this) s_instance = null;
        PageTemplate.ClosePlaces();
    }

    IEnumerator OpenFirstPage()
    {
        var open = ChooseFirstPage();
        // In this frame the hosts get the empty pages that they begin with.
        yield return null;
        // For new players, the home tutorial has asked for a page by now.
        if (m_MainHost.NextMoniker() is null) open();
        if (m_MainHost.NextMoniker() is null) ChangeMenu_HomeMain();
    }

    /// <summary>A player who comes back from a battle or a story finds the page that led there.</summary>
    Action ChooseFirstPage()
    {
        if (StageLoader.ScenarioReadback)
        {
            StageLoader.ScenarioReadback = false;
            return ChangeMenu_HistoryDetail;
        }

        if (!StageLoader.NoDebug) return ChangeMenu_HomeMain;

        var battle = StageLoader.gameInfo;
        StageLoader.Clear();
        return battle switch
        {
            { gameType: GameInfo.GAMETYPE.ARENA } => ChangeMenu_ArenaMain,
            { stageId: var stage } when SPQuestCommon.IsStageIDSPEvent(stage) => ChangeMenu_QuestEvent,
            { stageId: var stage } when SPQuestCommon.IsStageIDSPQuest(stage) => ChangeMenu_QuestExercisesMain,
            not null => ChangeMenu_StageSelect,
            null => ChangeMenu_HomeMain,
        };
    }

    static MenuPage? Find(string? address) => MenuPage.All.FirstOrDefault(page => page.Main.Address == address);

    // Some pages depend on what the player is about to do.
    void Open(MenuPage page)
    {
        if (page == MenuPage.StageSelect) ChangeMenu_StageSelect();
        else if (page == MenuPage.FormationParty || page == MenuPage.PartySelect) ChangeMenu_FormationParty();
        else if (page != MenuPage.Empty) Change(page);
    }

    void Change(MenuPage page, WinMoniker? title = null, [CallerMemberName] string name = "")
    {
        Log.Info($"++++++++++ {name}");
        MainMenuButton.Instance?.SetButtonSwitch(page.Area, true);
        MainMenuButton.Instance?.MenuButtonEnabled(page != MenuPage.Home);
        m_TitleHost.NextWindow(title ?? page.Title);
        m_HeaderHost.NextWindow(page.HasHeader ? HeaderHome : HeaderEmpty);
        m_MainHost.NextWindow(page.Main);
        // The signs lie above the pages, and come and go with them.
        if (IsChanging()) TapShield.Raise(m_TitleHost.Node, IsChanging);

        bool IsChanging() => m_MainHost.NextMoniker() is not null;
    }
}
