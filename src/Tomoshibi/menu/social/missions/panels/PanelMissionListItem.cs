using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>A cell of a sheet: a mission in front, a piece of the picture behind. Or the reward of the whole sheet.</summary>
public class PanelMissionListItem : IconBase
{
    const int RewardReceived = 10503;

    /// <summary>For the words that a mission's name stresses.</summary>
    public Color _SpecialColor = Color.FromHex("#b0401c");

    // The two faces turn on their upright axes.
    public TweenScale? _Inside;
    public TweenScale? _Outside;

    public RewardIcon _RewardIcon = null!;
    public Text? _Title;
    public ImageSA _ProgressBar = null!;
    public Node _Gauge = null!;
    public Text _GaugeDetail = null!;
    public Node? _ReceiveButton;
    public Node? _AchivedEffect;
    public Node? _Effect;

    JsonRpcPacket? _receiving;

    protected MissionList? _Mission { get; private set; }

    /// <summary>Its reward can be taken.</summary>
    public bool IsAchieved => _Mission is { status: MissionStatus.Achived };

    /// <param name="mission">None yet leaves an empty place.</param>
    public void SetItem(MstMission.Param row, MissionList? mission, bool isParent)
    {
        _Mission = mission;
        // Until its own picture is loaded, it must not show that of another sheet.
        Release();
        var isAchieved = mission?.status == MissionStatus.Achived;
        var isCompleted = mission?.status == MissionStatus.Completed;
        Turn(_Inside, mission is not null && !isCompleted);
        Turn(_Outside, isCompleted);
        if (_Effect.Alive()) _Effect.Active = false;
        if (_AchivedEffect.Alive()) _AchivedEffect.Active = isAchieved;
        if (_ReceiveButton.Alive()) _ReceiveButton.Active = isAchieved;
        if (mission is null) return;

        if (_Title.Alive()) _Title.Value = NameOf(row);
        _Gauge.Active = _GaugeDetail.Node.Active = isParent || !isAchieved;
        _ProgressBar.FillAmount = row.threshold > 0 ? (float)mission.score / row.threshold : 1;
        _GaugeDetail.Value = $"{mission.score}/{row.threshold}";
        _RewardIcon.Node.Active = mission.reward is { mst_id: > 0 };
        if (_RewardIcon.Node.Active) _RewardIcon.LoadRewardIcon(mission.reward!);
        if (!isParent || isCompleted) IconManager.LoadIcon(ResourceNames.PanelMissionIcon(row.id), OnLoadIcon);
    }

    public override void OnLoadIcon(IconDataRef? icondata) => _Icon.IconDataRef = icondata;

    public void OnButton_Receive()
    {
        // Input isn't locked all the time: the player may be asked whether to try again. A second request would be refused.
        if (IsAchieved && _receiving is not { isDone: false }) Receive();
    }

    public void OnButton_OpenDetail()
    {
        if (_Mission is not null) PanelMissionDetailDialog.Open(_Mission);
    }

    protected virtual void Receive()
    {
        _receiving = MenuNetworkManager.Post_MissionReceive([_Mission!.mst_mission_id], _ => OnReceived(), _ =>
        {
            MissionManager.IsExist = EventPanelManager.IsExist = false;
            OnRefused();
        });
        InputLock.Lock(_receiving);
    }

    /// <summary>The reward may have been handed out already, with an answer that got lost: it would be offered and refused again and again.</summary>
    protected virtual void OnRefused() => PanelMissionListDialog.Instance?.Refresh();

    /// <summary>The server has handed out the cell's reward. A full sheet brings its own right away.</summary>
    protected virtual void OnReceived()
    {
        NotificationMessage.Open(MstMessageManager.GetMessage(RewardReceived));
        if (!MissionManager.CheckParentMissionStatus(out var parent))
        {
            SetPerformance(isAllCompleted: false);
            return;
        }

        InputLock.Lock(MenuNetworkManager.Post_MissionReceive([parent], response =>
        {
            MissionManager.TellRewards([parent], response.playercommon);
            SetPerformance(isAllCompleted: true);
        }, _ => SetPerformance(isAllCompleted: false)));
    }

    /// <summary>Turns the cell round and lets its picture shine.</summary>
    public IEnumerator PerformAnimation()
    {
        // Its reward is taken: a second tap would ask for it again.
        if (_ReceiveButton.Alive()) _ReceiveButton.Active = false;
        if (_Inside.Alive() && _Outside.Alive())
        {
            _Inside.PlayBackward();
            yield return Wait.Seconds(_Inside.Duration);
            Turn(_Inside, isShown: false);
            _Outside.Node.Active = true;
            _Outside.JumpToStart();
            _Outside.PlayForward();
            yield return Wait.Seconds(_Outside.Duration);
        }

        if (_Effect.Alive()) _Effect.Active = true;
        yield return Wait.Seconds(0.4f);
    }

    void SetPerformance(bool isAllCompleted)
    {
        if (this.Alive()) StartRoutine(Perform(isAllCompleted));
    }

    IEnumerator Perform(bool isAllCompleted)
    {
        yield return StartRoutine(PerformAnimation());
        if (PanelMissionListDialog.Instance is not { } dialog) yield break;

        if (isAllCompleted) dialog.CallbackUpdateParentPanelStatus();
        else dialog.UpdateUI();
    }

    static void Turn(TweenScale? face, bool isShown)
    {
        if (!face.Alive()) return;

        // On a slow machine it may still be turning away, and would go on with it when the cell's next mission shows.
        face.Stop();
        face.JumpToEnd();
        face.Node.Active = isShown;
    }

    string NameOf(MstMission.Param row)
    {
        var color = (Color32)_SpecialColor;
        return row.name.Replace("#{COLOR}", $"<color=#{color.R:X2}{color.G:X2}{color.B:X2}><b>").Replace("#{ENDCOLOR}", "</b></color>");
    }
}
