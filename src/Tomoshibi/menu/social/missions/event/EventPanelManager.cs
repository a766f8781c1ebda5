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

    public static bool IsInTerm(MstEvent.Param held) => TimeUtil.IsInTerm(held.startAt, held.endAt);

    /// <summary>The groups of missions that a tab shows.</summary>
    public static bool Shows(MstEventPanel.Param panel, MstMission.Param mission) =>
        mission.groupId > 0 && (mission.groupId == panel.param1 || mission.groupId == panel.param2 || mission.groupId == panel.param3);

    /// <summary>A reward waits behind the tab.</summary>
    public static bool IsExistReceivableItem(MstEventPanel.Param panel) => Array.Exists(Player.MissionList ?? [],
        mission => mission.status == MissionStatus.Achived && MissionManager.GetMstMissionParam(mission) is { } row && Shows(panel, row));
}
