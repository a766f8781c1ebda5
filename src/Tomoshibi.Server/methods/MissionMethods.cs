namespace Tomoshibi.Server;

/// <summary>The missions. What the player has done is compared with the mission when the list is asked for.</summary>
static class MissionMethods
{
    [Method("mission")]
    static Response List(Call call)
    {
        Update(call.Player);
        call.Reload = (updates, player) => updates.mission_list = [.. player.mission_list];
        return new JsonRpc.MissionRes();
    }

    [Method("mission/eventpanel")]
    static Response EventPanel(Call call)
    {
        Update(call.Player);
        return new JsonRpc.MissionEventpanelRes();
    }

    [Method("mission/receive")]
    static Response Receive(Call call)
    {
        var player = call.Player;
        Update(player);
        Tutorial.Take(call);
        foreach (var id in call.Ints("target_mst_ids").Distinct())
        {
            var mission = player.mission_list.Find(mission => mission.mst_mission_id == id);
            Call.Require(mission?.status == MissionStatus.Achived, RefusalCode.NotPossible, "この報酬は受け取れません。");
            var reward = mission!.reward!;
            call.Results.Add(Goods.Give(player, reward.reward_type, reward.mst_id, reward.amount, call.Now));
            mission.status = MissionStatus.Completed;
            mission.receipt_at = call.Now.ToStamp();
        }
        Notices.Set(player, NoticeType.MissionClear, player.mission_list.Count(mission => mission.status == MissionStatus.Achived));
        return new JsonRpc.MissionReceiveRes();
    }

    static void Update(PlayerState player)
    {
        foreach (var row in MstMission.instance.list.Where(row => row.hiddenFlag == 0))
        {
            var mission = player.mission_list.Find(mission => mission.mst_mission_id == row.id);
            if (mission == null) player.mission_list.Add(mission = New(row));
            if (mission.status != MissionStatus.Incompleted) continue;

            mission.score = Deeds.Count(player, row.missionType);
            if (mission.score >= Math.Max(row.threshold, 1)) mission.status = MissionStatus.Achived;
        }
        Notices.Set(player, NoticeType.MissionClear, player.mission_list.Count(mission => mission.status == MissionStatus.Achived));
    }

    static MissionList New(MstMission.Param row) => new()
    {
        mst_mission_id = row.id,
        event_id = row.eventId,
        reward = new RewardData { reward_type = RewardType.Item, mst_id = row.mstRewardId, amount = row.param5 },
        clear_at = Stamps.Unset,
        receipt_at = Stamps.Unset,
    };
}
