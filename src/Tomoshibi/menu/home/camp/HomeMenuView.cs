using Tomoshibi.Game.Common;

namespace Tomoshibi;

/// <summary>The camp, where the player comes home to: a favourite companion greets them, and everything is near.</summary>
public sealed partial class HomeMenuView : SubPageContent
{
    public UnitUpperBodyIcon _UpperBodyIcon = null!;

    /// <summary>On the same node as the portrait.</summary>
    public TweenAlpha _PortraitFade = null!;

    public Node _ButtonBeginnersPanel = null!;
    public Node _ButtonEventPanel = null!;
    public CampaignIcon _CampaignIcon = null!;

    /// <summary>Hangs there until the player has it taken down in the guide itself.</summary>
    public Node _GuideLamp = null!;

    /// <summary>Shown while a party is on an expedition.</summary>
    public Node _ExpeditionWindow = null!;

    public Text _VoiceUnitName = null!;
    public Text _VoiceText = null!;
    public SimpleSoundPlayer _VoicePlayer = null!;
    public TweenGroup _TweenVoiceWindow = null!;

    /// <summary>Master id; -1 for nobody.</summary>
    int _FavoriteUnitID = -1;

    static MenuGameData Cache => MenuGameData.Instance!;

    /// <summary>Asks for the login bonus until a login has its answer, and shows the news after it. During the tutorial it does nothing.</summary>
    public static void ViewLoginBonus()
    {
        if (Player.IsTutorial() || !Player.isFirstLogin) return;

        Player.isFirstLogin = false;
        InputLock.Lock(MenuNetworkManager.Post_GetLoginBonusInfo(static response =>
        {
            if (LoginBounusDialog.CheckLoginBonusInfo(response.login_bonus)) LoginBounusDialog.Open(response.login_bonus!, OpenInfomationDlg);
            else OpenInfomationDlg();
        }, static error =>
        {
            // Without an answer, the next visit asks again: a player who stays all day would lose the day's bonus.
            if (error == Player.system_error) Player.isFirstLogin = true;
            OpenInfomationDlg();
        }));
    }

    public static void OpenInfomationDlg()
    {
        if (MstUrl.instance.list.Find(static row => row.urlType == UrlType.News) is { } news) UrlManager.OpenWebViewDialog(null, news.url);
    }

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        if (MainMenuButton.Instance is { } shelf)
        {
            shelf.Play_OpenMainMenuTween();
            shelf.ClearBackScreen();
        }

        if (!IsTutorialAhead) SoundManager.PlayBGM((int)BGM.HOME);
        Cache.ShopItemBundleList = null;
        _TweenVoiceWindow.Node.Active = false;
        UpdateView();
        // Shows the favourite unit at once if the player's data are there, and doesn't wait for the server.
        if (Player.GetUser() is not null) Initialize();
    }

    public override void EndPageIn(WinMoniker thisMoniker) => StartRoutine(OnLoadEndPageIn());

    // This page raises the shelf when it arrives, which may be after the player has chosen to go on.
    public override void BeginPageOut(WinMoniker thisMoniker, WinMoniker nextMoniker) => MainMenuButton.Instance?.Play_CloseMainMenuTween();

    public override void OnRefresh() => UpdateView();

    public override void OnBackMenu() => MainMenuButton.Instance?.OnButton_TitleBack();

    protected override void OnFrame()
    {
        _CampaignIcon.Set(Player.LimitedShopRemainingTime);
        // On the way back to the title, the menus have no memory any more.
        if (MenuGameData.Instance is { } cache) _GuideLamp.Active = cache.IsDisplayBeginnersGuideIcon;
    }

    // Only from this page: a player who has left it isn't thrown out, and home asks again at the next visit.
    void BackToStart(int errorCode)
    {
        if (this.Alive()) ErrorBackToTitleManager.Instance.LeaveOnceRead();
    }

    IEnumerator OnLoadEndPageIn()
    {
        // A routine of its own: if something in it fails, the screen is cleared all the same.
        yield return StartRoutine(Fill());
        if (Cache.IsMenuSceneFirstLoad && !Player.offline)
        {
            Cache.IsMenuSceneFirstLoad = false;
            HomeTutorialController.AddEndAction(static () =>
            {
                // Elsewhere the player has just been told what to do; the bonus waits at home.
                if (MainMenuController.Instance?.IsMenuMonikerMatchAddress(MenuPage.Home.Main.Address) == true) ViewLoginBonus();
            });
            if (HomeTutorialController.Instance is null) HomeTutorialController.Create();
            yield return null;
            if (IsTutorialBeginning()) yield break;
        }

        ScreenMask.instance?.FadeIn(null);
        // The answers may have taken seconds, and the player may have opened a dialog meanwhile: the bonus would lie over it.
        while (Player.isFirstLogin && Node.FindComponent<PaperFade>() is not null) yield return null;
        ViewLoginBonus();
    }

    IEnumerator Fill()
    {
        while (Player.GetUser() is null || Player.units is null) yield return Wait.EndOfFrame;
        if (!Player.offline)
        {
            yield return StartRoutine(CallServer());
            UnansweredPayment.Tell();
        }

        if (Player.units is null) Log.Error("ユニットが一人もいません");
        if (_FavoriteUnitID < 0) Initialize();
        UpdateView();
    }

    /// <summary>Waits until it is known which features are open, then asks for the friends and the parties.</summary>
    IEnumerator CallServer()
    {
        while (FeatureUnlockManager.Instance is not { waitSyncFinish: false }) yield return null;

        var isAnswered = false;
        MenuNetworkManager.Post_Friend_list(_ => isAnswered = true, BackToStart);
        while (!isAnswered) yield return Wait.EndOfFrame;
        isAnswered = false;
        MenuNetworkManager.Post_TeamInfo(_ => isAnswered = true, BackToStart);
        while (!isAnswered) yield return Wait.EndOfFrame;
    }

    // The script's first steps decide what the player sees first, so the screen stays covered for them.
    static bool IsTutorialBeginning() => Player.IsTutorial() && IsAtFirstStep;

    /// <summary>The tutorial leads new players to another page at once, so that the camp's music would only be heard for a moment.</summary>
    static bool IsTutorialAhead => IsAtFirstStep && HomeTutorialController.Instance is null && !Player.offline;

    static bool IsAtFirstStep => Player.GetUser() is { is_tutorial_end: 0 } user
        && MstHomeTutorial.instance.list is [var first, ..] && user.tutorial_progress <= first.id;

    /// <summary>One of the favourites, another one each time.</summary>
    void Initialize()
    {
        _FavoriteUnitID = UnitManager.GetFavoriteUnitRandom();
        if (_FavoriteUnitID < 0) return;

        _UpperBodyIcon.LoadIcon(_FavoriteUnitID);
        _PortraitFade.JumpToStart();
        _PortraitFade.PlayForward();
        if (TextOf(_FavoriteUnitID) is { } text) _VoiceUnitName.Value = text.fullname;
    }

    void UpdateView()
    {
        _ButtonBeginnersPanel.Active = !MissionManager.IsBeginnersPanelAllCompleted;
        _ButtonEventPanel.Active = MstEvent.instance.list.Exists(static row => row.type == SPEventType.Panel && TimeUtil.IsInTerm(row.startAt, row.endAt));
        _ExpeditionWindow.Active = ExpeditionManager.Instance is { IsInExpedition: true };
    }

    static MstUnitText.Param? TextOf(int unit) => MstUnitText.instance.Search(UnitManager.GetSeriesID(unit));
}
