namespace Tomoshibi;

/// <summary>
/// Shows what a battle brought, page by page: the people and how they have grown, the windows for what rose, the rewards, and
/// the offer to become friends with who helped. After an arena battle it shows who won.
/// </summary>
public sealed class StageResultWindow : DialogBase
{
    public enum State
    {
        Idle,
        Unit,
        LvUp,
        Reward,
        FriendRequest,
        Arena,
        Finish,
    }

    const string PrefabName = "PrefabStageResultWindow";

    static StageResultWindow? _Instance;

    public LevelUpDialogController _LevelUpDialogController = null!;
    public StageResultUnitFrame _StageResultUnitFrame = null!;
    public StageResultRewardFrame _StageResultRewardFrame = null!;
    public StageResultArenaFrame _StageResultArenaFrame = null!;

    /// <summary>Darkens the battlefield, but not while the winners are looked at.</summary>
    public Image _Shade = null!;

    State _WState;
    GameInfo _GameInfo = null!;
    StageResultData _StageResult = null!;
    User? _UserData;

    public static StageResultWindow? Instance => _Instance.OrNull();

    /// <param name="methodCloseCB">Called on the owner after the last page.</param>
    /// <param name="oldUser">The player as before the battle.</param>
    public static void Open(StageResultData resdata, GameInfo info, Node owner, string methodCloseCB, User? oldUser)
    {
        if (Instance is not null || Open<StageResultWindow>(PrefabName, PrefabController.DirType.Stage) is not { } window) return;

        _Instance = window;
        window.SetCallBack(owner, "", methodCloseCB);
        window.SetDetailData(resdata, info, oldUser);
    }

    public void SetDetailData(StageResultData resdata, GameInfo info, User? oldUser)
    {
        ClearWindow();
        (_GameInfo, _StageResult, _UserData) = (info, resdata, oldUser);
        _WState = info.gameType == GameInfo.GAMETYPE.ARENA ? State.Arena : State.Idle;
        NextPage();
    }

    public void ClearWindow() => Show(null);

    public void NextPage()
    {
        // The server did not take the result: there is nothing to show.
        if (!_StageResult.IsSetData)
        {
            GameController.Leave(MainMenuController.SceneName, userBar: true);
            return;
        }

        switch (_WState)
        {
            case State.Idle when _StageResult.Units.Count > 0:
                _WState = State.Unit;
                Show(_StageResultUnitFrame);
                _StageResultUnitFrame.Init(_GameInfo, _StageResult, _UserData, Node, nameof(OnFinishUnitFrameGaugeAnimCB));
                break;
            case State.Idle or State.Unit:
                _WState = State.LvUp;
                // The windows that follow have titles of their own, in the same place.
                _StageResultUnitFrame._Title.Active = false;
                _LevelUpDialogController.Initialize(_GameInfo, _StageResult, _UserData, Node, nameof(OnFinishLvUpDialogCB));
                break;
            case State.LvUp:
                _WState = State.Reward;
                Show(_StageResultRewardFrame);
                _StageResultRewardFrame.Init(_StageResult, _GameInfo.support_user);
                break;
            case State.Reward when CanBefriend(_GameInfo.support_user):
                _WState = State.FriendRequest;
                OpenFriendRequest(_GameInfo.support_user!);
                break;
            case State.Reward or State.FriendRequest:
                Leave();
                break;
            case State.Arena:
                _WState = State.Finish;
                Show(_StageResultArenaFrame);
                _StageResultArenaFrame.Init(_GameInfo);
                break;
            // Reached twice, by the button and by the end of the tween: only the first time counts.
            case State.Finish when _Instance == this:
                _Instance = null;
                SendMessageCloseCallback();
                break;
        }
    }

    /// <summary>Every gauge of the people's page stands still.</summary>
    [Handler]
    public void OnFinishUnitFrameGaugeAnimCB() => NextPageFrom(State.Unit);

    [Handler]
    public void OnFinishLvUpDialogCB() => NextPageFrom(State.LvUp);

    [Handler]
    public void OnRequestEnterCB(int index)
    {
        if (_WState != State.FriendRequest) return;

        var user = _GameInfo.support_user!.id;
        Log.Info($"OnRequestEnterCB{user}");
        MenuNetworkManager.Post_FriendOffer(user, false, static _ => { });
        Leave();
    }

    [Handler]
    public void OnRequestCancelCB()
    {
        Log.Info("OnRequestCancelCB");
        if (_WState == State.FriendRequest) Leave();
    }

    /// <summary>Bound to the button of the people's page: it doesn't wait for the gauges.</summary>
    public void OnButton_OpenLevelUpDialogs()
    {
        Log.Info("OnButton_OpenLevelUpDialogs");
        if (_WState != State.Unit) return;

        _StageResultUnitFrame.SetForceFinishGaugeAnim();
        NextPage();
    }

    /// <summary>Bound to the buttons of the last pages.</summary>
    public void OnButton_Next()
    {
        Log.Info("+++++ OnButton_Next");
        if (_WState is State.Reward or State.Finish) NextPage();
    }

    /// <summary>Bound to the end of the rewards' tween, which also comes after opening.</summary>
    public void OnCloseAllWindow()
    {
        if (_WState == State.Finish) NextPage();
    }

    protected override void OnDestroyed()
    {
        if (_Instance == this) _Instance = null;
    }

    [Template("Prefabs/Stage/" + PrefabName)]
    static Node Build() => StageResultTemplate.Build(PrefabName);

    static bool CanBefriend(SupportUser? user) => user is { is_friend: 0, is_npc: 0, is_offer_denied: 0 };

    void NextPageFrom(State state)
    {
        if (_WState == state) NextPage();
    }

    void OpenFriendRequest(SupportUser user) => FriendRequestDialog.Open(
        new()
        {
            player_icon_id = user.icon_id,
            mst_unit_id = _GameInfo.friendUnit?.unit_mst_id ?? 0,
            player_name = user.name,
            comment = user.comment,
            player_level = user.level,
            logged_in_at = user.logged_in_at,
        },
        Node, nameof(OnRequestEnterCB), nameof(OnRequestCancelCB));

    void Leave()
    {
        _WState = State.Finish;
        _StageResultRewardFrame.Close();
    }

    void Show(Component? frame)
    {
        _StageResultUnitFrame.Node.Active = frame == _StageResultUnitFrame;
        _StageResultRewardFrame.Node.Active = frame == _StageResultRewardFrame;
        _StageResultArenaFrame.Node.Active = frame == _StageResultArenaFrame;
        _Shade.Color = frame == _StageResultUnitFrame ? Color.Clear : DialogTemplate.Shade;
    }
}
