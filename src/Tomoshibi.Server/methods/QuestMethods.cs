/*
 * Lists worlds and stages and takes a player through a quest: start, savestate, continue and
 * finish. All of these share player.quest, the one run a player can have, and its code ties the
 * later calls to the start. Start checks the party, takes the action points and records the run;
 * finish clears it and pays rewards only for a win on a stage that still exists. Calls that look
 * for a quest or start one first give back a run that never began.
 */
namespace Tomoshibi.Server;

/// <summary>The worlds and the quests played there.</summary>
static class QuestMethods
{
    [Method("quest/world_list")]
    static Response Worlds(Call call)
    {
        var type = (WorldType)call.Int("world_type");
        return new JsonRpc.QuestWorld_listRes
        {
            world_list = [.. QuestMap.WorldsOf(type).Select(world => new MstWorldToDefaultData
            {
                id = world.id,
                name = world.name,
                world_type = world.worldType,
                start_at = world.startAt,
                end_at = world.endAt,
                advance = QuestMap.AdvanceOf(call.Player, world.id),
                is_open = QuestMap.IsOpen(call.Player, world, call.Now),
            })],
        };
    }

    [Method("quest")]
    static Response Sections(Call call)
    {
        call.Int("world_type");
        // Done before the sections are read, so that they already reflect an entry taken back.
        GiveBackUnbegun(call.Player, call.Now);
        return new JsonRpc.QuestRes { sections = QuestMap.SectionsOf(call.Player, call.Int("world_id")) };
    }

    [Method("quest/listByType")]
    static Response SpecialWorlds(Call call)
    {
        GiveBackUnbegun(call.Player, call.Now);
        return new JsonRpc.QuestListbytypeRes { worlds = [.. WorldsAskedFor(call).Select(world => QuestMap.Describe(call.Player, world, call.Now))] };
    }

    [Method("quest/count")]
    static Response Count(Call call) =>
        new JsonRpc.QuestCountRes { open_world = WorldsAskedFor(call).Count(world => QuestMap.IsOpen(call.Player, world, call.Now)) };

    /// <summary>A key item opens a closed world for a while.</summary>
    [Method("quest/open")]
    static Response Open(Call call)
    {
        var world = MstWorld.instance.Search(call.Int("world_id"));
        // The pattern also refuses an unknown world, since null doesn't match it. releaseItem is
        // the id of the key item, so 0 means there is no key for this world.
        Call.Require(world is { releaseItem: > 0 }, "このクエストは開放できません。");
        // Checked before the key is taken, so nobody spends one on a world that is open anyway.
        Call.Require(!QuestMap.IsOpen(call.Player, world, call.Now), "このクエストは現在開放中です。");
        Goods.TakeItem(call.Player, world.releaseItem, 1);
        var until = QuestMap.OpenByKey(call.Player, world, call.Now);
        return new JsonRpc.QuestOpenRes { opened_at = call.Now.ToStamp(), close_at = until };
    }

    [Method("quest/history")]
    static Response History(Call call)
    {
        // Stages that are no longer in the master data drop out below, because only a found stage
        // can be traced to its world.
        var worlds = WorldsAskedFor(call).ToHashSet();
        return new JsonRpc.QuestHistoryRes
        {
            mst_stage_ids = [.. call.Player.cleared_stages.Where(id =>
                MstStage.instance.Search(id) is { } stage && worlds.Contains(QuestMap.WorldOf(stage)))],
        };
    }

    [Method("quest/start")]
    static Response Start(Call call)
    {
        var player = call.Player;
        GiveBackUnbegun(player, call.Now);
        var stage = QuestMap.StageOfRecord(call.Int("stage_id"));
        Call.Require(stage is not null && QuestMap.IsOpen(player, stage, call.Now), "このクエストには出発できません。", RefusalCode.Closed);
        // A copy, because the slots of absent units are blanked below. Without it the player's
        // saved party would lose them for good.
        var party = player.team_data.Find(party => party.seq == call.Int("party_number"))?.Copy() ?? throw call.Malformed("party_number");
        var support = SupportOf(call);
        // The client names the units that really go. With units 11, 12 and 13 in the party and 11
        // and 13 sent, the slot of 12 becomes all zeros, its memorias included.
        var present = call.Longs("unit_ids");
        foreach (var absent in party.Slots.Where(place => !present.Contains(place!.unit_id)))
            (absent!.unit_id, absent.memoria_id1, absent.memoria_id2) = (0, 0, 0);
        Unit[] units = [.. party.Slots.Where(place => place!.unit_id != 0).Select(place => player.OwnUnit(place!.unit_id))];
        // Judged on the party after the absent ones were taken out, and with the guest counted in.
        Call.Require(IsAdmitted(stage, party, units, support), "出撃できる条件を満たしていません。");
        var difficulty = call.Int("difficulty");
        var cost = QuestRewards.CostOf(stage, difficulty);
        // Comes after all the checks above, so a refused start costs no points.
        Points.TakeAction(player.user, cost, call.Now);
        // The record that later calls go by, instead of what the client says. It holds the cost as
        // it was paid, for giving back, and in is_counted whether an entry into the world has to
        // be undone then. The code is at least 1, so 0 can't match any run.
        player.quest = new QuestRun
        {
            code = Random.Shared.Next(1, int.MaxValue),
            stage = stage.id,
            difficulty = difficulty,
            units = [.. units.Select(unit => unit.id)],
            cost = cost,
            companion = StageManager.GetIsEnabledSupportChara(stage.id) ? party.support_char_id : 0,
            friend_points = support?.support_user!.friend_point ?? 0,
            is_counted = QuestMap.Enter(player, QuestMap.WorldOf(stage), call.Now),
        };
        player.user.last_quest_start_at = call.Now.ToStamp();
        // TryAdd keeps the earlier stamp of a unit the player has already seen.
        if (support?.support_unit?.unit is { } guest) player.seen_units.TryAdd(guest.mst_id, call.Now.ToStamp());
        return new JsonRpc.QuestStartRes { party = party, support = support, quest_code = player.quest.code };
    }

    /// <summary>From here on the next login offers to go on with the battle.</summary>
    [Method("quest/savestate_activate")]
    static Response Remember(Call call)
    {
        // Once begun, the run is no longer given back by GiveBackUnbegun, except when it is missed
        // or the tutorial isn't over.
        QuestOf(call.Player, call.Int("quest_code")).has_begun = true;
        call.Player.user.save_hash = call.Text("save_hash", 64);
        return new JsonRpc.QuestSavestate_activateRes();
    }

    /// <summary>
    /// The party stands up again, for stones. After a new login, the last payment counts once more: its answer may have been lost, or the
    /// battle taken up again from before the defeat.
    /// </summary>
    [Method("quest/continue")]
    static Response Continue(Call call)
    {
        var quest = QuestOf(call.Player, call.Int("quest_code"));
        // The hash must be the one stored when the savestate was activated.
        Call.Require(call.Text("save_hash", 64) == call.Player.user.save_hash, "このバトルは続けられません。");
        Call.Require(MstStage.instance.Search(quest.stage) is { noContinue: 0 }, "このクエストは続けられません。");
        var login = call.Player.user.logged_in_at;
        // The first continue finds null and pays. A second one within the same login pays again.
        // After a new login the next one is free and records that login, so the one after it pays
        // once more.
        var isPaid = quest.continued_at_login is { } earlier && earlier != login;
        if (!isPaid) Goods.TakeStones(call.Player, MstConstant.Int(MstConstantType.CONSUME_VEL_PER_BATTLE_CONTINUE));
        quest.continued_at_login = login;
        return new JsonRpc.QuestContinueRes();
    }

    /// <summary>Whether it was won is the client's to say; who fought, and what it brings, is not.</summary>
    [Method("quest/finish")]
    static Response Finish(Call call)
    {
        var player = call.Player;
        // The code comes as text here. What can't be read as a number becomes 0, which QuestOf
        // refuses.
        var quest = QuestOf(player, int.TryParse(call.Text("quest_code", 20), out var code) ? code : 0);
        Tutorial.TakeProgress(call);
        (player.quest, player.user.save_hash) = (null, "");
        // An update of the game may have taken the stage away while it was played.
        if (call.Int("cleared") != 1 || MstStage.instance.Search(quest.stage) is null)
            return new JsonRpc.QuestFinishRes { units = [], rewards = [], first_rewards = [], dayfirst_rewards = [] };

        // Only units recorded at the start can count, each once. If 11, 12 and 13 set out and the
        // client sends 11, 12 and 99, the fighters are 11 and 12.
        var fighters = quest.units.Intersect(call.Records<QuestUnit>("units").Select(unit => (long)unit.id));
        return QuestRewards.Give(player, quest, fighters, call.Now);
    }

    /// <summary>
    /// Distinct keeps a type that was sent twice from listing, or counting, its worlds twice.
    /// </summary>
    static IEnumerable<MstWorld.Param> WorldsAskedFor(Call call) =>
        call.Ints("world_types").Distinct().SelectMany(type => QuestMap.WorldsOf((WorldType)type));

    /// <summary>
    /// Tells whether this party may enter the stage. Stages on a movie map need no party at all;
    /// others need at least one unit of the player's own, a team that can fight, and a match with
    /// the stage's limits.
    /// </summary>
    static bool IsAdmitted(MstStage.Param stage, UserParty team, Unit[] units, SupportCandidate? support)
    {
        if (MstMap.instance.Search(stage.mapId) is { mapType: MapType.Movie }) return true;
        if (units is [] || !BattleStartManager.CanFight(team, hasGuest: support is not null)) return false;

        // The limits apply to the lent unit as well, so a guest can make a party fit or keep it
        // out.
        int[] party = [.. units.Select(unit => unit.mst_id), .. support?.support_unit?.unit is { } lent ? new[] { lent.mst_id } : []];
        return StageManager.GetIsPartyAbleToEntry(MstStageLimit.instance.Search(stage.stageLimitsId), [.. party.Select(MstUnit.instance.Search)]);
    }

    /// <summary>
    /// A player who looks for a quest isn't in one. If the last one never began, as the connection broke, its action points come back. So
    /// do those of new players who gave up their first fight: the tutorial leads straight back there, and can't wait for points.
    /// </summary>
    static void GiveBackUnbegun(PlayerState player, DateTime now)
    {
        // Nothing comes back only if the run has begun, isn't missed and the tutorial is over. Any
        // one of these failing is enough: a run that has begun is still given back while
        // is_tutorial_end is 0.
        if (player.quest is not { } lost || (lost.has_begun && !lost.is_missed && player.user.is_tutorial_end != 0)) return;

        (player.quest, player.user.save_hash) = (null, "");
        Points.GiveAction(player.user, lost.cost, now);
        // Leave undoes the Enter of the start, so it runs only if that one was counted. If the
        // stage is gone, its world can't be found, and the points alone come back.
        if (lost.is_counted && MstStage.instance.Search(lost.stage) is { } stage) QuestMap.Leave(player, QuestMap.WorldOf(stage));
    }

    static QuestRun QuestOf(PlayerState player, int code)
    {
        // Refuses both when no run is there and when the code is that of another, so a late
        // request for an earlier run can't touch the present one.
        Call.Require(player.quest is { } quest && quest.code == code, "このクエストは終了しています。");
        return player.quest!;
    }

    static SupportCandidate? SupportOf(Call call)
    {
        // A missing record, or an id of 0 or less, means that the player goes without support.
        if (call.Record<QuestFriendData>("support_data") is not { id: > 0 } chosen) return null;

        Call.Require(chosen.seq is >= 1 and <= Neighbours.FavoritePlace, "この助っ人は連れて行けません。");
        // The helper is told by npc_id and needs no search among the neighbours, so this must come
        // before it.
        if (chosen.npc_id == CompanyHelper.NpcId) return CompanyHelper.Candidate(call.Player, chosen.seq, call.Now);

        var person = Neighbours.Find(call.Player, chosen.id, call.Now);
        return Neighbours.Candidate(call.Player, person, chosen.seq);
    }
}
