/*
 * Keeps an entry for each mission row, scored from the player's counted deeds, cleared stages or
 * other completed missions. Update moves an entry from Incompleted to Achived; Receive moves it on
 * to Completed, or back to Incompleted if it loops; Restart sets a whole category back to
 * Incompleted. Scores and menu badges are brought up to date only by Update, so it has to run
 * after Receive or Restart for their effects to show.
 */
namespace Tomoshibi.Server;

/// <summary>The player's missions, kept up with what the player has done.</summary>
static class Missions
{
    public static void Update(PlayerState player, DateTime now)
    {
        foreach (var row in MstMission.instance.list)
        {
            var mission = player.mission_list.Find(mission => mission.mst_mission_id == row.id);
            // Rows added to the tables later get their entry here too, at the player's next
            // update.
            if (mission is null) player.mission_list.Add(mission = New(row));
            // Achieved and completed missions keep their score and clear time until Receive or
            // Restart makes them Incompleted again.
            if (mission.status != MissionStatus.Incompleted) continue;

            // A threshold of zero would otherwise be met with nothing done.
            var goal = Math.Max(row.threshold, 1);
            mission.score = Math.Min(ScoreOf(player, row), goal);
            if (mission.score < goal) continue;

            mission.status = MissionStatus.Achived;
            mission.clear_at = now.ToStamp();
        }
        // Counted after the loop, so that missions achieved just now are in the badges.
        Count(player, NoticeType.PanelClear, MissionCategory.PanelParent, MissionCategory.PanelChild);
        Count(player, NoticeType.EventPanelClear, MissionCategory.EventPanel, MissionCategory.EventPanelStep);
        Count(player, NoticeType.MissionClear,
            MissionCategory.Normal, MissionCategory.Loop, MissionCategory.Day, MissionCategory.Week);
    }

    /// <summary>Its reward waits to be taken.</summary>
    public static bool IsAchieved(PlayerState player, int id) =>
        player.mission_list.Exists(mission => mission.mst_mission_id == id && mission.status == MissionStatus.Achived);

    /// <summary>Hands out the reward. A mission that repeats begins again.</summary>
    public static RewardData Receive(PlayerState player, int id, DateTime now)
    {
        var mission = player.mission_list.Find(mission => mission.mst_mission_id == id);
        // A mission that isn't found passes this check, as null is not Completed, and is refused
        // by the next one.
        Call.Require(mission is not { status: MissionStatus.Completed }, "この報酬は、もう受け取っています。", RefusalCode.AlreadyReceived);
        // The game only asks for rewards that it shows: the day or the week has ended since.
        Call.Require(mission is { status: MissionStatus.Achived }, "この任務は、もう新しくなっています。", RefusalCode.MissionRenewed);
        mission.receipt_at = now.ToStamp();
        if (RowOf(mission).missionCategory == MissionCategory.Loop)
        {
            mission.status = MissionStatus.Incompleted;
            // ScoreOf takes off one threshold per receipt, so surplus deeds carry over. With a
            // threshold of 10 and 25 deeds the score is capped at 10; after one receipt 15 deeds
            // remain, and the next Update achieves the mission again.
            player.loops_received[id] = player.loops_received.GetValueOrDefault(id) + 1;
        }
        else
        {
            mission.status = MissionStatus.Completed;
        }

        var reward = mission.reward!;
        return Goods.Give(player, reward.reward_type, reward.mst_id, reward.amount, now);
    }

    /// <summary>
    /// Begins the missions of a day or a week again, with what is counted for them. Rewards that haven't been taken go to the gift box.
    /// </summary>
    public static void Restart(PlayerState player, MissionCategory category, Dictionary<MissionType, int> counts, DateTime now)
    {
        // This empties the caller's own dictionary. It has to be the one that ScoreOf reads for
        // this category, or the next Update would score the restarted missions from old deeds.
        counts.Clear();
        foreach (var mission in player.mission_list.Where(mission => RowOf(mission).missionCategory == category))
        {
            // Tested before the status is reset below, as only Achived tells that a reward is
            // still owed.
            if (mission is { status: MissionStatus.Achived, reward: { } reward })
                Presents.Add(player, reward.reward_type, reward.mst_id, reward.amount, $"任務「{RowOf(mission).name}」", now);
            (mission.status, mission.clear_at, mission.receipt_at) = (MissionStatus.Incompleted, Stamps.Unset, Stamps.Unset);
        }
    }

    /// <summary>
    /// Arms are tried in order, so the category decides before the type: a daily QuestNormalClear
    /// mission counts today's deeds, and param1 matters only to categories without an arm of their
    /// own. Panel parents and event steps count the other Completed missions of their group, so
    /// they advance when those rewards are received, not when they are achieved.
    /// </summary>
    static int ScoreOf(PlayerState player, MstMission.Param row) => row.missionCategory switch
    {
        MissionCategory.Day => player.deeds_today.GetValueOrDefault(row.missionType),
        MissionCategory.Week => player.deeds_this_week.GetValueOrDefault(row.missionType),
        MissionCategory.Loop =>
            player.deeds.GetValueOrDefault(row.missionType) - player.loops_received.GetValueOrDefault(row.id) * row.threshold,
        MissionCategory.PanelParent or MissionCategory.EventPanelStep => player.mission_list.Count(other =>
            other.status == MissionStatus.Completed && other.mst_mission_id != row.id && RowOf(other).groupId == row.groupId),
        _ when row is { missionType: MissionType.QuestNormalClear, param1: var stage and > 0 } =>
            player.cleared_stages.Contains(stage) ? 1 : 0,
        _ => Deeds.Count(player, row.missionType),
    };

    static void Count(PlayerState player, NoticeType notice, params MissionCategory[] categories)
    {
        var achieved = player.mission_list.Where(mission => mission.status == MissionStatus.Achived).Select(RowOf);
        // An achieved panel mission of group 3 is left out as long as a parent of group 1 or 2
        // isn't Completed.
        Notices.Set(player, notice, achieved.Count(row => categories.Contains(row.missionCategory) && !IsOnLockedSheet(player, row)));
    }

    /// <summary>Beginners' sheets open one after the other: what is achieved on a later one can't be received yet.</summary>
    static bool IsOnLockedSheet(PlayerState player, MstMission.Param row) =>
        row.missionCategory == MissionCategory.PanelChild && player.mission_list.Exists(mission =>
            mission.status != MissionStatus.Completed && RowOf(mission) is { missionCategory: MissionCategory.PanelParent } sheet && sheet.groupId < row.groupId);

    static MissionList New(MstMission.Param row) => new()
    {
        mst_mission_id = row.id,
        event_id = row.eventId,
        reward = new RewardData { reward_type = RewardType.Item, mst_id = row.mstRewardId, amount = row.param5 },
        clear_at = Stamps.Unset,
        receipt_at = Stamps.Unset,
    };

    // Missions that left the tables count as none.
    static MstMission.Param RowOf(MissionList mission) => MstMission.instance.Search(mission.mst_mission_id) ?? new();
}
