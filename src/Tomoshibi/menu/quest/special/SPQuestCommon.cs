/*
 * Answers questions about special quests from the tables and words their labels, without any state
 * of its own. The checks by stage go through GetWorldParam, which climbs from stage to section to
 * world and gives null when a step finds nothing, so an unknown stage counts as neither special
 * quest nor event.
 */
namespace Tomoshibi;

/// <summary>Which quests are special, events or those that open only at times, and what their screens call things.</summary>
public static class SPQuestCommon
{
    const string NotOpen = "このクエストは未開放です";

    /// <summary>
    /// Relies on the special kinds being numbered in a row between these two.
    /// </summary>
    public static bool IsWorldTypeSPQuest(WorldType type) => type is >= WorldType.SPEvolution and <= WorldType.SPSpecialGold;

    public static bool IsStageIDSPQuest(int stageID) => GetWorldParam(stageID) is { } world && IsWorldTypeSPQuest(world.worldType);

    public static bool IsStageIDSPEvent(int stageID) => GetWorldParam(stageID) is { worldType: WorldType.SPEvent };

    public static MstWorld.Param? GetWorldParam(int stageID) =>
        MstStage.instance.Search(stageID) is { } stage ? GetWorldParamFromSectionID(stage.mstSectionId) : null;

    public static MstWorld.Param? GetWorldParamFromSectionID(int sectionID) =>
        MstSection.instance.Search(sectionID) is { } section ? MstWorld.instance.Search(section.worldId) : null;

    /// <summary>
    /// DayOfWeek counts from Sunday as 0, so Wednesday becomes Sunday + 3; Weekday must keep its
    /// days in the same order without gaps.
    /// </summary>
    public static Weekday DayOfWeekToWeekDay(DayOfWeek day) => Weekday.Sunday + (int)day;

    public static string GetWeekdayString(Weekday day) => day switch
    {
        Weekday.None => "毎日",
        Weekday.Sunday => "日曜",
        Weekday.Monday => "月曜",
        Weekday.Tuesday => "火曜",
        Weekday.Wednesday => "水曜",
        Weekday.Thursday => "木曜",
        Weekday.Friday => "金曜",
        Weekday.Saturday => "土曜",
        _ => "",
    };

    public static string GetDifficultText(int difficulty) => difficulty switch { 0 => "初級", 1 => "中級", 2 => "上級", _ => "" };

    public static string GetKeyNameFromQuestType(int mst_item_id) => MstItem.instance.Search(mst_item_id)?.name ?? "";

    /// <summary>
    /// Null when the player has no such item; missing items count as none.
    /// </summary>
    public static UserItem? GetOpenSPQuestItem(UserItem[]? items, int mst_item_id) =>
        Array.Find(items ?? [], item => item.mst_item_id == mst_item_id);

    /// <param name="end"><see cref="DateTime.MinValue"/> for nothing to count down, <see cref="DateTime.MaxValue"/> for a closed quest.</param>
    public static string GetTimelimitMessage(DateTime now, DateTime end)
    {
        // Must be tested first, as any later time is past MinValue and would give the message of a
        // closed quest.
        if (end == DateTime.MinValue) return "";
        if (now >= end || end == DateTime.MaxValue) return NotOpen;

        // Days are folded into the hours: 1 day, 2 hours, 3 minutes and 4 seconds give
        // "あと26：03：04".
        var rest = end - now;
        return $"あと{(int)rest.TotalHours:00}：{rest.Minutes:00}：{rest.Seconds:00}";
    }
}
