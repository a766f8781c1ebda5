using Tomoshibi.Game.Common;

namespace Tomoshibi;

/// <summary>The picture sheets of the event that runs now.</summary>
public static class EventPanelManager
{
    /// <summary>The event's missions have been fetched.</summary>
    public static bool IsExist { get; set; }

    /// <summary>The one that runs; else the first, to say that it is over. Null where there is none at all.</summary>
    public static MstEvent.Param? MstEventParam => Panels.FirstOrDefault(IsInTerm) ?? Panels.FirstOrDefault();

    /// <summary>Its tabs.</summary>
    public static MstEventPanel.Param[] MstEventPanelList => MstEventParam is { } held
        ? [.. MstEventPanel.instance.list.Where(panel => panel.eventId == held.id)]
        : [];

    static IEnumerable<MstEvent.Param> Panels => MstEvent.instance.list.Where(static held => held.type == SPEventType.Panel);

    /// <summary>Fetches the event's missions unless they are there; one of the callbacks is called in any case.</summary>
    public static void InitEventPanelData(Action successCB, Action errorCB)
    {
        if (IsExist)
        {
            successCB();
            return;
        }

        var request = MenuNetworkManager.Post_MissionEventPanel(_ =>
        {
            IsExist = true;
            successCB();
        }, _ => errorCB());
        if (request is null) errorCB();
        else InputLock.Lock(request);
    }

    /// <summary>Takes the rewards of several missions at once. After a refusal, the missions have to be fetched again.</summary>
    public static void ReceiveEventPanelRewards(int[] mstMissionIds, Action finishCB, Action errorCB) =>
        InputLock.Lock(MenuNetworkManager.Post_MissionReceive(mstMissionIds, _ =>
        {
            NotificationMessage.Open("パネルイベント報酬を取得");
            finishCB();
        }, _ =>
        {
            IsExist = false;
            errorCB();
        }));

    /// <summary>Makes up how far the player is with the event: its missions are open, finished and taken in turn.</summary>
    public static void Debug_InitEventPanelData()
    {
        var missions = MstMission.instance.list.Where(static row => row.missionCategory is MissionCategory.EventPanel or MissionCategory.EventPanelStep)
            .Select(static row => new MissionList
            {
                mst_mission_id = row.id,
                event_id = row.eventId,
                status = (MissionStatus)(row.order % 3),
                score = row.order % 3 == 0 ? row.threshold / 2 : row.threshold,
                reward = new RewardData { reward_type = RewardType.Item, mst_id = row.mstRewardId, amount = row.param5 },
            });
        Player.ReceivePlayerCommon(new PlayerCommon { update_data = new() { mission_list = [.. missions] } });
    }

    public static bool IsInTerm(MstEvent.Param held) => TimeUtil.IsInTerm(held.startAt, held.endAt);

    /// <summary>The groups of missions that a tab shows, each mission in its own term.</summary>
    public static bool Shows(MstEventPanel.Param panel, MstMission.Param mission) =>
        mission.groupId > 0 && (mission.groupId == panel.param1 || mission.groupId == panel.param2 || mission.groupId == panel.param3) && IsActive(mission);

    /// <summary>A reward waits behind the tab.</summary>
    public static bool IsExistReceivableItem(MstEventPanel.Param panel) => Array.Exists(Player.MissionList ?? [],
        mission => mission.status == MissionStatus.Achived && MissionManager.GetMstMissionParam(mission) is { } row && Shows(panel, row));

    /// <summary>A term that isn't given in full sets no limit.</summary>
    static bool IsActive(MstMission.Param mission) =>
        Array.Exists([mission.startAt, mission.timeStartAt, mission.endAt, mission.timeEndAt], TimeUtil.IsNullOrEmpty)
        || TimeUtil.IsInTerm(mission.startAt, mission.endAt);
}
