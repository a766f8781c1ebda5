namespace Tomoshibi.Server;

/// <summary>The missions. Their progress comes along with every answer.</summary>
static class MissionMethods
{
    [Method("mission")]
    static Response List(Call call)
    {
        call.Reload = AddMissions;
        return new JsonRpc.MissionRes();
    }

    [Method("mission/eventpanel")]
    static Response EventPanel(Call call)
    {
        call.Reload = AddMissions;
        return new JsonRpc.MissionEventpanelRes();
    }

    [Method("mission/receive")]
    static Response Receive(Call call)
    {
        Tutorial.TakeProgress(call);
        int[] ids = [.. call.Ints("target_mst_ids").Distinct()];
        // The game may still show missions of the day before. They don't keep the player from the rewards of the others.
        var due = Array.FindAll(ids, id => Missions.IsAchieved(call.Player, id));
        foreach (var id in due.Length > 0 ? due : ids) call.Results.Add(Missions.Receive(call.Player, id, call.Now));
        return new JsonRpc.MissionReceiveRes();
    }

    static void AddMissions(PlayerCommonData updates, PlayerState player) => updates.mission_list = [.. player.mission_list];
}
