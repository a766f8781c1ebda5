/*
 * Works out from the master tables and a player's record which worlds and stages are open, how far
 * a world is won and how many runs are left today, and describes this for the client. Wins are
 * read from cleared_stages, which nothing here changes. Enter, Leave, OpenByKey and ShutInTime
 * write runs_today and opened_worlds, which IsOpen and Describe read. Enter counts a run without
 * checking any limit, so IsOpen has to be asked first.
 */
namespace Tomoshibi.Server;

/// <summary>The worlds, sections and stages as one player finds them.</summary>
static class QuestMap
{
    /// <summary>Added to a stage's id, it gives the id of the player's record of that stage.</summary>
    public const int StageRecords = 1_000_000;

    /// <summary>
    /// Only the end of an opening is stored; Describe subtracts this span to find its start.
    /// </summary>
    static readonly TimeSpan s_keyHolds = TimeSpan.FromHours(1);

    public static IEnumerable<MstWorld.Param> WorldsOf(WorldType type) =>
        MstWorld.instance.list.Where(world => world.worldType == type);

    public static MstStage.Param? StageOfRecord(int id) => MstStage.instance.Search(id - StageRecords);

    public static MstSection.Param SectionOf(MstStage.Param stage) => MstSection.instance.Search(stage.mstSectionId)!;

    public static MstWorld.Param WorldOf(MstStage.Param stage) => MstWorld.instance.Search(SectionOf(stage).worldId)!;

    /// <summary>0 = not played yet, 1 = under way, 2 = all of it won, 3 = and all free quests that belong to it.</summary>
    public static int AdvanceOf(PlayerState player, int world)
    {
        // With five stages, no win gives 0, three give 1, and five go on to the free quests below.
        // A world without stages stays at 0, so a world that requires it does not open.
        var stages = StagesOfWorld(world).ToArray();
        var won = stages.Count(stage => IsWon(player, stage));
        if (won == 0 || won < stages.Length) return Math.Min(won, 1);

        // Only the first free quest world that requires this one is looked at; without one, the
        // answer is 2.
        var freeQuest = WorldsOf(WorldType.FreeQuest).FirstOrDefault(other => other.requireWorlds == world);
        return freeQuest is not null && StagesOfWorld(freeQuest.id).All(stage => IsWon(player, stage)) ? 3 : 2;
    }

    public static bool IsWon(PlayerState player, MstStage.Param stage) => player.cleared_stages.Contains(stage.id);

    /// <summary>
    /// A section without stages counts as won, so it holds back no section that requires it.
    /// </summary>
    public static bool IsWon(PlayerState player, MstSection.Param section) => StagesOf(section).All(stage => IsWon(player, stage));

    /// <summary>
    /// A required world is won enough from 2 on, without its free quests. An intervalGroupId of 0
    /// means no limit by time of day or number of runs. A key stands in for the interval alone: the
    /// dates and the required world still count.
    /// </summary>
    public static bool IsOpen(PlayerState player, MstWorld.Param world, DateTime now) =>
        world.worldType is not (WorldType.None or WorldType.Arena)
        // A world without stages only announces what is to come.
        && StagesOfWorld(world.id).Any()
        && now.IsWithin(world.startAt, world.endAt)
        && (world.requireWorlds == 0 || AdvanceOf(player, world.requireWorlds) > 1)
        && (world.intervalGroupId == 0 || IsOpenedByKey(player, world, now) || HasRunsNow(player, world, now));

    /// <summary>The world is open, and the stages that lead to this one are won.</summary>
    public static bool IsOpen(PlayerState player, MstStage.Param stage, DateTime now)
    {
        var section = SectionOf(stage);
        // An id that finds no section or stage sets no condition. Within the section, the order of
        // the table decides: the third stage needs the first two, the first needs none.
        return IsOpen(player, WorldOf(stage), now)
            && now.IsWithin(stage.startAt, stage.endAt)
            && (MstSection.instance.Search(section.requireSections) is not { } before || IsWon(player, before))
            && (MstStage.instance.Search(stage.requireStage) is not { } required || IsWon(player, required))
            && StagesOf(section).TakeWhile(other => other != stage).All(other => IsWon(player, other));
    }

    /// <summary>Counts a run in a world that can be entered only so often; answers whether it counts.</summary>
    public static bool Enter(PlayerState player, MstWorld.Param world, DateTime now)
    {
        // A run under a key uses up none of the day's runs. Leave does not ask about the key, so
        // it must be called only where this answered true, or the player could gain a run.
        if (IsOpenedByKey(player, world, now)) return false;

        player.runs_today[world.id] = player.runs_today.GetValueOrDefault(world.id) + 1;
        return true;
    }

    /// <summary>Takes a run back that never began.</summary>
    public static void Leave(PlayerState player, MstWorld.Param world)
    {
        if (player.runs_today.TryGetValue(world.id, out var runs) && runs > 0) player.runs_today[world.id] = runs - 1;
    }

    /// <summary>Opens a world for a while; answers until when.</summary>
    public static string OpenByKey(PlayerState player, MstWorld.Param world, DateTime now) =>
        player.opened_worlds[world.id] = now.Add(s_keyHolds).ToStamp();

    /// <summary>What was opened while the clock ran ahead stays open as long as if it had been opened now.</summary>
    public static void ShutInTime(PlayerState player, DateTime now)
    {
        // Stamps start with the year and have a fixed width, so their ordinal order is their order
        // in time. At 12:00, an opening until 15:00 is cut to 13:00, and one until 12:30 stays.
        var latest = now.Add(s_keyHolds).ToStamp();
        foreach (var (world, until) in player.opened_worlds.ToArray())
            if (string.CompareOrdinal(until, latest) > 0) player.opened_worlds[world] = latest;
    }

    public static QuestWorld Describe(PlayerState player, MstWorld.Param world, DateTime now)
    {
        var isOpenedByKey = IsOpenedByKey(player, world, now);
        var closeAt = isOpenedByKey ? player.opened_worlds[world.id] : Stamps.Unset;
        return new QuestWorld
        {
            id = world.id,
            name = world.name,
            world_type = world.worldType,
            priority = world.priority,
            release_item = world.releaseItem,
            start_at = world.startAt,
            end_at = world.endAt,
            intervals = [.. IntervalsOf(world).Select(Describe)],
            is_open = IsOpen(player, world, now),
            opened_at = isOpenedByKey ? Stamps.Parse(closeAt).Subtract(s_keyHolds).ToStamp() : Stamps.Unset,
            close_at = closeAt,
            limit_count = IntervalAt(world, now) is { } interval ? RunsLeft(player, world, interval) : 0,
            sections = SectionsOf(player, world.id),
        };
    }

    public static UserSection[] SectionsOf(PlayerState player, int world) =>
        [.. MstSection.instance.list.Where(section => section.worldId == world).Select(section => Describe(player, section))];

    static bool IsOpenedByKey(PlayerState player, MstWorld.Param world, DateTime now) =>
        player.opened_worlds.TryGetValue(world.id, out var until) && Stamps.Parse(until) >= now;

    static bool HasRunsNow(PlayerState player, MstWorld.Param world, DateTime now) =>
        IntervalAt(world, now) is { } interval && RunsLeft(player, world, interval) != 0;

    /// <summary>
    /// -1 means no limit, so the difference must stop at 0: with a limit of 3 and 4 runs it would
    /// be -1, and HasRunsNow would let the player in. Intervals on the same day share the world's
    /// one count.
    /// </summary>
    static int RunsLeft(PlayerState player, MstWorld.Param world, MstWorldInterval.Param interval) =>
        interval.limitNumber == 0 ? -1 : Math.Max(interval.limitNumber - player.runs_today.GetValueOrDefault(world.id), 0);

    static IEnumerable<MstWorldInterval.Param> IntervalsOf(MstWorld.Param world) =>
        MstWorldInterval.instance.list.Where(interval => interval.groupId == world.intervalGroupId);

    // By the calendar's day, as the client reckons it.
    static MstWorldInterval.Param? IntervalAt(MstWorld.Param world, DateTime now)
    {
        var time = now.ToStamp()["yyyy-MM-dd ".Length..];
        // DayOfWeek counts Sunday as 0 and the table as 1, hence the added 1. Times compare as
        // text, both ends included, so an interval has to lie within one day: 22:00:00 to 02:00:00
        // would match no time.
        return IntervalsOf(world).FirstOrDefault(interval =>
            (interval.day == Weekday.None || (int)interval.day == (int)now.DayOfWeek + 1)
            && string.CompareOrdinal(interval.startTime, time) <= 0 && string.CompareOrdinal(time, interval.endTime) <= 0);
    }

    /// <summary>
    /// Stages with a dummyDecision other than 0 drop out of progress, order and descriptions alike.
    /// The table's order is kept, as IsOpen and normal_loop_step depend on it.
    /// </summary>
    static IEnumerable<MstStage.Param> StagesOf(MstSection.Param section) =>
        MstStage.instance.list.Where(stage => stage.mstSectionId == section.id && stage.dummyDecision == 0);

    static IEnumerable<MstStage.Param> StagesOfWorld(int world) =>
        MstSection.instance.list.Where(section => section.worldId == world).SelectMany(StagesOf);

    static UserSection Describe(PlayerState player, MstSection.Param section)
    {
        UserStage[] stages = [.. StagesOf(section).Select(stage => Describe(player, stage))];
        // The loop step counts wins up to the first gap: won, won, not won, won gives 2.
        return new UserSection
        {
            mst_section_id = section.id,
            normal_loop_step = stages.TakeWhile(stage => stage.cleared).Count(),
            stages = stages,
        };
    }

    static UserStage Describe(PlayerState player, MstStage.Param stage)
    {
        // One win a day, at whatever difficulty, uses up the stage's daily reward, so four flags
        // share one value.
        var wonToday = player.stages_won_today.Contains(stage.id);
        return new UserStage
        {
            id = StageRecords + stage.id,
            mst_id = stage.id,
            normal_cost = stage.cost,
            hard_cost = stage.hardCost,
            veryhard_cost = stage.veryHardCost,
            ultrahard_cost = stage.ultraHardCost,
            cleared = IsWon(player, stage),
            normal_dayfirstreward = wonToday,
            hard_dayfirstreward = wonToday,
            veryhard_dayfirstreward = wonToday,
            ultrahard_dayfirstreward = wonToday,
            normal_dayfirstreward_data = QuestRewards.OfDay,
            hard_dayfirstreward_data = QuestRewards.OfDay,
            veryhard_dayfirstreward_data = QuestRewards.OfDay,
            ultrahard_dayfirstreward_data = QuestRewards.OfDay,
            firstreward_data = QuestRewards.OfFirstWin,
            stage_signal = stage.stageSignal,
            last_start_at = Stamps.Unset,
            restart_at = Stamps.Unset,
        };
    }

    static QuestInterval Describe(MstWorldInterval.Param interval) => new()
    {
        id = interval.id,
        group_id = interval.groupId,
        day = (int)interval.day,
        start_time = interval.startTime,
        end_time = interval.endTime,
        limit_max = interval.limitNumber,
    };
}
