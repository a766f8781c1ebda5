using System.Globalization;
using Tomoshibi.Game.Common;

namespace Tomoshibi;

/// <summary>
/// What the quest map is like: its worlds, their sections and the stages of these, as the tables have them and as the server
/// reports them for the player.
/// </summary>
public static partial class StageManager
{
    public static MstWorld.Param? GetWorld(int mst_world_id) => MstWorld.instance.Search(mst_world_id);

    public static MstWorld.Param? GetWorldFromStage(int mst_stage_id) => SPQuestCommon.GetWorldParam(mst_stage_id);

    /// <summary>The world's story has been told.</summary>
    public static bool GetWorldClear(MstWorldToDefaultData? world) => world is { advance: > 1 };

    /// <summary>Nothing is left to do there.</summary>
    public static bool GetWorldComplete(MstWorldToDefaultData? world) => world is { advance: > 2 };

    public static bool GetWorldOpen(MstWorldToDefaultData? world) => world is { is_open: true };

    /// <summary>The world that has to be cleared before this one: for a free quest, its chapter.</summary>
    public static MstWorldToDefaultData? GetRequireWorld(List<MstWorldToDefaultData> worlds, int mst_id) =>
        GetWorld(mst_id) is { } row ? worlds.Find(world => world.id == row.requireWorlds) : null;

    /// <inheritdoc cref="GetRequireWorld"/>
    public static MstWorldToDefaultData? GetRequireQuest(MstWorldToDefaultData? quest, List<MstWorldToDefaultData> worlds) =>
        quest is null ? null : GetRequireWorld(worlds, quest.id);

    /// <summary>The free quest that opens when a chapter's story is told.</summary>
    public static MstWorldToDefaultData? GetFreeQuest(MstWorldToDefaultData? mainWorld, List<MstWorldToDefaultData> freeQuests) =>
        mainWorld is null ? null : freeQuests.Find(quest => GetWorld(quest.id)?.requireWorlds == mainWorld.id);

    public static string? GetChapterName(int mstStageId) => GetWorldFromStage(mstStageId)?.name;

    // Events

    /// <summary>Null when there are none.</summary>
    public static List<MstWorld.Param>? GetEventList()
    {
        var events = MstWorld.instance.list.FindAll(static world => world.worldType == WorldType.SPEvent);
        if (events.Count > 0) return events;

        Log.Info("該当するイベントがありませんでした");
        return null;
    }

    /// <summary>Those that run now.</summary>
    public static int[] GetEventIds() =>
        [.. (GetEventList() ?? []).Where(static world => TimeUtil.IsInTerm(world.startAt, world.endAt)).Select(static world => world.id)];

    /// <summary>The event that is announced at that time; 0 when there is none.</summary>
    public static int GetVisibleEventWorldID(DateTime now) =>
        MstWorld.instance.list.Find(world => world.worldType == WorldType.SPEvent
            && Parse(world.displayStartAt) <= now && now <= Parse(world.displayEndAt))?.id ?? 0;

    // Without a time there is no announcement.
    static DateTime? Parse(string stamp) => DateTime.TryParse(stamp, CultureInfo.InvariantCulture, out var time) ? time : null;
}
