using System.Globalization;

namespace Tomoshibi;

/// <summary>A mission with its progress, what it brings, and until when that can be taken.</summary>
public sealed class MissionListItem : ScrollItem
{
    const float Width = 896;
    const float Height = 84;
    const string NoDay = "0000-00-00";

    public RewardIcon _Icon = null!;
    public Text _Amount = null!;
    public Text _Title = null!;
    public Text _ReceiptLimit = null!;
    public TweenGauge _Gauge = null!;
    public Text _GaugeDetail = null!;
    public Button _ReceiveButton = null!;

    /// <summary>Warmer where something can be taken.</summary>
    public Graphic _Paper = null!;

    MissionList? _Mission;

    public override void CallUpdate(int index)
    {
        m_Index = index;
        _Mission = index < 0 ? null : MissionListDialog.Instance?.MissionList.ElementAtOrDefault(index);
        Node.Active = _Mission is not null;
        if (_Mission is not null && MissionManager.GetMstMissionParam(_Mission) is { } row) SetItemData(_Mission, row);
    }

    public void OnButtonReceive()
    {
        if (_Mission is not null) MissionListDialog.Instance?.ReceiveMissionRewards(_Mission.mst_mission_id);
    }

    void SetItemData(MissionList mission, MstMission.Param row)
    {
        _Title.Value = row.name;
        _Gauge.SetGauge(row.threshold > 0 ? (float)mission.score / row.threshold : 1);
        _GaugeDetail.Value = $"{mission.score}/{row.threshold}";
        _ReceiveButton.Interactable = mission.status == MissionStatus.Achived;
        _Paper.Color = _ReceiveButton.Interactable ? Theme.WarmPaper : Color.White;
        _ReceiptLimit.Value = LimitOf(mission, row) is { } limit ? limit.ToString("MM/dd HH:mm", CultureInfo.InvariantCulture) + " まで" : "";
        _Icon.Node.Active = mission.reward is { mst_id: > 0 };
        _Amount.Value = _Icon.Node.Active ? $"×{mission.reward!.amount}" : "";
        if (_Icon.Node.Active) _Icon.LoadRewardIcon(mission.reward!);
    }

    /// <summary>
    /// Until when the reward can be taken: some days after the mission has ended, or until the end of the day or week of a daily or
    /// weekly mission. Those are told only once there is something to take.
    /// </summary>
    static DateTime? LimitOf(MissionList mission, MstMission.Param row)
    {
        if (row.receiptLimit != 0 && !string.IsNullOrEmpty(row.timeEndAt) && row.endAt != NoDay)
            return DateTime.TryParse($"{row.endAt} {row.timeEndAt}", CultureInfo.InvariantCulture, out var end) ? end.AddDays(row.receiptLimit) : null;

        return (mission.status, row.missionCategory) switch
        {
            (MissionStatus.Achived, MissionCategory.Day) => TimeManager.GetDailyStartDT().AddDays(1),
            (MissionStatus.Achived, MissionCategory.Week) => TimeManager.GetWeeklyStartDT().AddDays(7),
            _ => null,
        };
    }

    public static UINode Build()
    {
        var icon = IconTemplate.Icon(64);
        icon.RaycastTarget = false;
        var gauge = Theme.Gauge(GaugeLook.Experience, 420, 16, out var bar);
        var item = new MissionListItem
        {
            _Icon = icon.Node.Add(new RewardIcon { _Icon = icon }),
            _Amount = Theme.Label("", Theme.SmallText, Theme.FaintInk, Alignment.Left).Sized(90, 28).At(Point.Left, 90, -18),
            _Title = Theme.Label("", alignment: Alignment.Left).Sized(560, 32).At(Point.TopLeft, 90, -9),
            _ReceiptLimit = Theme.Label("", Theme.SmallText, Theme.Closing, Alignment.Right).Sized(170, 28).At(Point.TopRight, -200, -10),
            _Gauge = gauge.Node.Add(new TweenGauge { _GaugeImage = bar }),
            _GaugeDetail = Theme.Label("", Theme.SmallText, alignment: Alignment.Right).Sized(90, 28).At(Point.Right, -204, -18),
        };
        item._Title.Bold = true;
        var receive = Theme.Button("受け取る", item.OnButtonReceive, ButtonLook.Night).Sized(164, 52).At(Point.Right, -20);
        item._ReceiveButton = receive;
        var paper = Theme.Frame("PanelRow").Sized(Width, Height).At(Point.Center);
        item._Paper = paper;
        return new UINode("Mission").Add(item).Sized(Width, Height + 8).With(paper.With(
            icon.At(Point.Left, 14), item._Amount, item._Title, item._ReceiptLimit, gauge.At(Point.Left, 170, -18), item._GaugeDetail, receive)).UINode;
    }
}
