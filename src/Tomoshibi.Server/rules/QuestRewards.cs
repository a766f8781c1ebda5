namespace Tomoshibi.Server;

/// <summary>What quests bring to those who win them.</summary>
static class QuestRewards
{
    /// <summary>For the first time that a stage is won.</summary>
    public static readonly RewardData[] OfFirstWin = [Item((int)ItemManager.MstItemID.FreeStone, 10)];

    /// <summary>For the first time on each day.</summary>
    public static readonly RewardData[] OfDay = [Item((int)MstItemID.BronzeCoin, 2)];

    // For a bond that has grown a level.
    static readonly RewardData[] s_ofBond = [Item((int)ItemManager.MstItemID.FreeStone, 5)];

    public static JsonRpc.QuestFinishRes Give(PlayerState player, QuestRun quest, IEnumerable<long> fighters, DateTime now)
    {
        var stage = MstStage.instance.Search(quest.stage)!;
        Deeds.Add(player, MissionType.QuestNormalClear);
        if (SPQuestCommon.IsStageIDSPQuest(stage.id)) Deeds.Add(player, MissionType.QuestExercisePlay);

        foreach (var (_, card) in ShownOn(stage).Where(thing => thing.Type == RewardType.Memoria)) player.seen_cards.TryAdd(card, now.ToStamp());

        var cost = CostOf(stage, quest.difficulty);
        // The result screen names friend_points as a part of the gold.
        var (gold, exp) = (100 + cost * 20 + quest.friend_points, 10 + cost * 5);
        player.user.friend_point += quest.friend_points;
        player.user.exp += exp;
        Growth.Level(player.user, now);
        if (player.support_chars.Find(character => character.id == quest.companion) is { } companion) Growth.Train(companion, exp);

        Unit[] party = [.. fighters.Select(id => player.OwnUnit(id))];
        int[] bonds = [.. party.Select(static unit => unit.favorite_level)];
        var answer = new JsonRpc.QuestFinishRes
        {
            units = [.. party.Select(unit => Train(unit, exp))],
            friendship_rewards =
            [
                .. party.Where((unit, place) => unit.favorite_level > bonds[place])
                    .Select(unit => new FriendshipRewardData { unit_id = unit.id, rewards = Give(player, OfBond(player, unit), now) }),
            ],
            rewards =
            [
                Goods.Give(player, RewardType.Gold, Goods.GoldItem, gold, now),
                .. FindsOf(stage, quest.difficulty).Where(find => find.Id > 0).Select(find => Goods.Give(player, find.Type, find.Id, find.Amount, now)),
            ],
            first_rewards = [],
            dayfirst_rewards = [],
            exp = exp,
            gold = gold,
        };
        if (!player.stages_won_today.Contains(stage.id))
        {
            player.stages_won_today.Add(stage.id);
            answer.dayfirst_rewards = Give(player, OfDay, now);
        }
        if (!QuestMap.IsWon(player, stage)) GiveForFirstWin(player, stage, answer, now);
        return answer;
    }

    /// <summary>The player's icon that shows the person, if the player has yet to get it.</summary>
    public static MstUserIcon.Param? IconFor(PlayerState player, Unit unit)
    {
        var name = MstUnit.instance.Search(unit.mst_id)!.name;
        return MstUserIcon.instance.list.Find(icon => icon.name == name && !player.user.usericon_list!.Contains(icon.id));
    }

    public static int CostOf(MstStage.Param stage, int difficulty) => difficulty switch
    {
        0 => stage.cost,
        1 => stage.hardCost,
        2 => stage.veryHardCost,
        3 => stage.ultraHardCost,
        _ => throw new ProtocolException(ProtocolNumber.InvalidParameter, "There is no such difficulty."),
    };

    // The last stage of a section or of a whole chapter brings more.
    static void GiveForFirstWin(PlayerState player, MstStage.Param stage, JsonRpc.QuestFinishRes answer, DateTime now)
    {
        player.cleared_stages.Add(stage.id);
        answer.first_rewards = Give(player, OfFirstWin, now);
        var (section, world) = (QuestMap.SectionOf(stage), QuestMap.WorldOf(stage));
        var lap = (section.lapRewardType1, section.lapRewardId1, section.lapRewardnum1);
        if (QuestMap.IsWon(player, section)) answer.lap_reward = Goods.GiveAll(player, [lap], now).FirstOrDefault();
        var chapter = (world.chapterRewardType1, world.chapterRewardId1, world.chapterRewardnum1);
        if (QuestMap.AdvanceOf(player, world.id) > 1) answer.chapter_reward = Goods.GiveAll(player, [chapter], now).FirstOrDefault();
    }

    static (RewardType Type, int Id)[] ShownOn(MstStage.Param stage) =>
    [
        (stage.exhibitType1, stage.exhibitId1), (stage.exhibitType2, stage.exhibitId2),
        (stage.exhibitType3, stage.exhibitId3), (stage.exhibitType4, stage.exhibitId4),
    ];

    // Each of the things that the stage shows turns up in half of all runs, and more of it the harder the run. Money is always found, by
    // the run's cost. Training brings all that it shows: its runs are few, and they cost more than those of the story.
    static IEnumerable<(RewardType Type, int Id, int Amount)> FindsOf(MstStage.Param stage, int difficulty)
    {
        foreach (var (type, id) in ShownOn(stage))
        {
            if (type == RewardType.Item && MoneyPerActionPoint(id) is > 0 and var rate) yield return (type, id, CostOf(stage, difficulty) * rate);
            else if (SPQuestCommon.IsStageIDSPQuest(stage.id) || Random.Shared.Next(2) == 0) yield return (type, id, 1 + difficulty);
        }
    }

    static int MoneyPerActionPoint(int item) => MstItem.instance.Search(item) switch
    {
        { type: ItemType.Event } => 4, // what an event's stalls take
        { subType: ItemSubType.Gold } => 300,
        { subType: ItemSubType.Coin } => 1,
        _ => 0,
    };

    static RewardData[] Give(PlayerState player, RewardData[] rewards, DateTime now) =>
        Goods.GiveAll(player, rewards.Select(reward => (reward.reward_type, reward.mst_id, reward.amount)), now);

    static RewardData[] OfBond(PlayerState player, Unit unit) =>
        unit.favorite_level == UnitManager.GetFriendshipMaxLevel() && IconFor(player, unit) is { } icon
            ? [new() { reward_type = RewardType.PlayerIcon, mst_id = icon.id, amount = 1 }] : s_ofBond;

    static UserUnittoDefaultData Train(Unit unit, int exp)
    {
        Growth.Train(unit, exp);
        Growth.GrowFonder(unit, exp);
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
    }

    static RewardData Item(int id, int amount) => new() { reward_type = RewardType.Item, mst_id = id, amount = amount };
}
