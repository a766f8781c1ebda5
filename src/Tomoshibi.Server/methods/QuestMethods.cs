namespace Tomoshibi.Server;

/// <summary>The worlds, their stages and the quests played there. Stages are won once for all difficulties.</summary>
static class QuestMethods
{
    /// <summary>The player's record of a stage has an id of its own.</summary>
    const int StageRecords = 1_000_000;

    [Method("quest/world_list")]
    static Response Worlds(Call call)
    {
        var type = (WorldType)call.Int("world_type");
        return new JsonRpc.QuestWorld_listRes
        {
            world_list = [.. WorldsOf(type).Select(world => new MstWorldToDefaultData
            {
                id = world.id,
                name = world.name,
                world_type = world.worldType,
                start_at = world.startAt,
                end_at = world.endAt,
                advance = AdvanceOf(call.Player, world.id),
                is_open = world.requireWorlds == 0 || AdvanceOf(call.Player, world.requireWorlds) > 1,
            })],
        };
    }

    [Method("quest")]
    static Response Sections(Call call)
    {
        call.Int("world_type");
        return new JsonRpc.QuestRes { sections = SectionsOf(call.Player, call.Int("world_id")) };
    }

    [Method("quest/listByType")]
    static Response SpecialWorlds(Call call)
    {
        var types = call.Ints("world_types");
        return new JsonRpc.QuestListbytypeRes
        {
            worlds = [.. types.Distinct().SelectMany(type => WorldsOf((WorldType)type)).Select(world => new QuestWorld
            {
                id = world.id,
                name = world.name,
                world_type = world.worldType,
                priority = world.priority,
                release_item = world.releaseItem,
                start_at = world.startAt,
                end_at = world.endAt,
                intervals = [.. MstWorldInterval.instance.list.Where(interval => interval.groupId == world.intervalGroupId).Select(IntervalOf)],
                is_open = true,
                opened_at = "",
                close_at = "",
                sections = SectionsOf(call.Player, world.id),
            })],
        };
    }

    [Method("quest/count")]
    static Response Count(Call call) =>
        new JsonRpc.QuestCountRes { open_world = call.Ints("world_types").Distinct().Sum(type => WorldsOf((WorldType)type).Count()) };

    /// <summary>A key item opens a closed world for an hour.</summary>
    [Method("quest/open")]
    static Response Open(Call call)
    {
        var world = MstWorld.instance.Search(call.Int("world_id"));
        Call.Require(world is { releaseItem: > 0 }, RefusalCode.NotPossible, "このクエストは開放できません。");
        Goods.TakeItem(call.Player, world.releaseItem, 1);
        return new JsonRpc.QuestOpenRes { opened_at = call.Now.ToStamp(), close_at = call.Now.AddHours(1).ToStamp() };
    }

    [Method("quest/history")]
    static Response History(Call call)
    {
        var worlds = call.Ints("world_types").Distinct().SelectMany(type => WorldsOf((WorldType)type)).Select(world => world.id).ToHashSet();
        return new JsonRpc.QuestHistoryRes
        {
            mst_stage_ids = [.. call.Player.cleared_stages.Where(id =>
                MstStage.instance.Search(id) is { } stage && worlds.Contains(MstSection.instance.Search(stage.mstSectionId)?.worldId ?? 0))],
        };
    }

    [Method("quest/start")]
    static Response Start(Call call)
    {
        var player = call.Player;
        var stage = MstStage.instance.Search(call.Int("stage_id") - StageRecords);
        Call.Require(stage != null, RefusalCode.NotPossible, "このクエストには出発できません。");
        var party = player.team_data.Find(party => party.seq == call.Int("party_number")) ?? throw call.Malformed("party_number");
        foreach (var id in call.Longs("unit_ids").Where(id => id > 0)) UnitMethods.UnitOf(player, id);
        Points.TakeAction(player.user, CostOf(stage, call.Int("difficulty")), call.Now);

        player.quest_code = Random.Shared.Next(1, int.MaxValue);
        player.quest_stage = stage.id;
        player.user.last_quest_start_at = call.Now.ToStamp();
        return new JsonRpc.QuestStartRes { party = party, support = SupportOf(call), quest_code = player.quest_code };
    }

    /// <summary>From here on the next login offers to go on with the battle.</summary>
    [Method("quest/savestate_activate")]
    static Response Remember(Call call)
    {
        RequireQuest(call.Player, call.Int("quest_code"));
        call.Player.user.save_hash = call.Text("save_hash", 64);
        return new JsonRpc.QuestSavestate_activateRes();
    }

    [Method("quest/continue")]
    static Response Continue(Call call)
    {
        RequireQuest(call.Player, call.Int("quest_code"));
        Call.Require(call.Text("save_hash", 64) == call.Player.user.save_hash, RefusalCode.NotPossible, "このバトルは続けられません。");
        Goods.TakeStones(call.Player, MstConstant.Int(MstConstantType.CONSUME_VEL_PER_BATTLE_CONTINUE));
        return new JsonRpc.QuestContinueRes();
    }

    [Method("quest/finish")]
    static Response Finish(Call call)
    {
        var player = call.Player;
        RequireQuest(player, int.TryParse(call.Text("quest_code", 20), out var code) ? code : 0);
        Tutorial.Take(call);
        var stage = MstStage.instance.Search(player.quest_stage)!;
        (player.quest_code, player.quest_stage, player.user.save_hash) = (0, 0, "");
        if (call.Int("cleared") != 1) return new JsonRpc.QuestFinishRes { units = [], rewards = [], first_rewards = [], dayfirst_rewards = [] };

        var first = !player.cleared_stages.Contains(stage.id);
        if (first) player.cleared_stages.Add(stage.id);
        var gold = 100 + stage.cost * 20;
        var exp = 10 + stage.cost * 5;
        player.user.zec += gold;
        player.user.exp += exp;
        Growth.Level(player.user, call.Now);
        return new JsonRpc.QuestFinishRes
        {
            units = GrowParty(player, call.Records<QuestUnit>("units"), exp),
            rewards = [],
            first_rewards = first && stage.exhibitId1 > 0 ? [Goods.Give(player, stage.exhibitType1, stage.exhibitId1, 1, call.Now)] : [],
            dayfirst_rewards = [],
            exp = exp,
            gold = gold,
        };
    }

    static void RequireQuest(PlayerState player, int code) =>
        Call.Require(code > 0 && code == player.quest_code, RefusalCode.NotPossible, "このクエストは終了しています。");

    static UserUnittoDefaultData[] GrowParty(PlayerState player, QuestUnit[] units, int exp) => [.. units.Select(sent =>
    {
        var unit = UnitMethods.UnitOf(player, sent.id);
        unit.exp += exp;
        Growth.Level(unit);
        return new UserUnittoDefaultData
        {
            id = unit.id,
            mst_id = unit.mst_id,
            job_id = unit.job_id,
            level = unit.level,
            additional_level = unit.additional_level,
            exp = unit.exp,
            favorite_level = unit.favorite_level,
            favorite_exp = unit.favorite_exp,
            protect = unit.protect,
            sphere_panels = unit.sphere_panels,
            created_at = unit.created_at,
        };
    })];

    static SupportCandidate? SupportOf(Call call)
    {
        if (call.Record<QuestFriendData>("support_data") is not { id: > 0 } chosen) return null;

        var person = Neighbours.Find(chosen.id, call.Now);
        return Neighbours.Candidate(person, call.Player.friend_list.Exists(friend => friend.user!.id == chosen.id));
    }

    static IEnumerable<MstWorld.Param> WorldsOf(WorldType type) => MstWorld.instance.list.Where(world => world.worldType == type);

    static IEnumerable<MstStage.Param> StagesOf(int section) => MstStage.instance.list.Where(stage => stage.mstSectionId == section);

    // 0 = not played yet, 1 = under way, 2 = all of it won.
    static int AdvanceOf(PlayerState player, int world)
    {
        var stages = MstSection.instance.list.Where(section => section.worldId == world)
            .SelectMany(section => StagesOf(section.id)).Where(stage => stage.dummyDecision == 0).ToArray();
        var won = stages.Count(stage => player.cleared_stages.Contains(stage.id));
        return won == 0 ? 0 : won < stages.Length ? 1 : 2;
    }

    static UserSection[] SectionsOf(PlayerState player, int world) =>
        [.. MstSection.instance.list.Where(section => section.worldId == world).Select(section => SectionOf(player, section))];

    static UserSection SectionOf(PlayerState player, MstSection.Param section)
    {
        var stages = StagesOf(section.id).Select(stage => StageOf(player, stage)).ToArray();
        return new UserSection
        {
            mst_section_id = section.id,
            normal_loop_step = stages.TakeWhile(stage => stage.cleared).Count(),
            stages = stages,
        };
    }

    static UserStage StageOf(PlayerState player, MstStage.Param stage) => new()
    {
        id = StageRecords + stage.id,
        mst_id = stage.id,
        normal_cost = stage.cost,
        hard_cost = stage.hardCost,
        veryhard_cost = stage.veryHardCost,
        ultrahard_cost = stage.ultraHardCost,
        cleared = player.cleared_stages.Contains(stage.id),
        stage_signal = stage.stageSignal,
        last_start_at = Stamps.Unset,
        restart_at = Stamps.Unset,
        firstreward_data = stage.exhibitId1 > 0 ? [new RewardData { mst_id = stage.exhibitId1, reward_type = stage.exhibitType1, amount = 1 }] : [],
    };

    static QuestInterval IntervalOf(MstWorldInterval.Param interval) => new()
    {
        id = interval.id,
        group_id = interval.groupId,
        day = (int)interval.day,
        start_time = interval.startTime,
        end_time = interval.endTime,
        limit_max = interval.limitNumber,
    };

    static int CostOf(MstStage.Param stage, int difficulty) => difficulty switch
    {
        0 => stage.cost,
        1 => stage.hardCost,
        2 => stage.veryHardCost,
        3 => stage.ultraHardCost,
        _ => throw new ProtocolException(ProtocolNumber.InvalidParameter, "There is no such difficulty."),
    };
}
