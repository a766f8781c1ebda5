/*
 * Holds the stages of one special world and answers for the world as a whole from whichever stage
 * stands first. Create makes a section only when the world and all its stages pass its checks,
 * numbering the stages from 0. The questions about opening, runs and intervals then go straight to
 * the first SPQuestParam, which works because each stage carries its own copy of the world's
 * values.
 */
namespace Tomoshibi;

/// <summary>The stages of one special world. Its first one answers for all of them.</summary>
public sealed class SPQuestParamSection
{
    readonly List<SPQuestParam> _QuestParam = [];

    public IReadOnlyList<SPQuestParam> QuestList => _QuestParam;

    public int SectionID => MstStage.instance.Search(First.m_Stage.mst_id)?.mstSectionId ?? 0;
    public int KeyItem => First.m_KeyItem;
    public int Priority => First.m_Priority;
    public WorldType QuestType => First.m_QuestType;

    /// <summary>
    /// Fails on an empty list. Create lets no world without stages through, so a section from there
    /// has at least one.
    /// </summary>
    SPQuestParam First => _QuestParam[0];

    /// <returns>Null for what is no special world, and for one with a stage that the tables don't know.</returns>
    public static SPQuestParamSection? Create(QuestWorld world)
    {
        // The pattern asks for exactly one section with at least one stage; a world with two
        // sections gives null too.
        if (!SPQuestCommon.IsWorldTypeSPQuest(world.world_type) || world.sections is not [{ stages: { Length: > 0 } stages }]) return null;

        var section = new SPQuestParamSection();
        for (var i = 0; i < stages.Length; i++)
        {
            if (SPQuestParam.Create(world, stages[i], i) is not { } quest) return null;

            section.SetParam(quest, i);
        }

        return section;
    }

    public void SetParam(SPQuestParam quest, int index)
    {
        // A stage with the same index is replaced, but the new one goes to the end. Position and
        // m_Index can then differ: GetUserStage goes by position, GetQuestParam by index.
        _QuestParam.RemoveAll(other => other.m_Index == index);
        _QuestParam.Add(quest);
    }

    public SPQuestParam? GetQuestParam(int index) => _QuestParam.Find(quest => quest.m_Index == index);

    public UserStage? GetUserStage(int position) => _QuestParam.ElementAtOrDefault(position)?.m_Stage;

    public bool IsOpen() => First.m_IsOpen;

    public int GetLimitCount() => First.m_LimitCount;

    public bool IsQuestTypeLimitCount() => First.IsQuestTypeLimitCount();

    public bool IsForceOpen(DateTime time) => First.IsForceOpen(time);

    public SPQuestInterval? GetCurrentInterval(DateTime now) => First.GetCurrentInterval(now);

    public DateTime GetCurrentEndTime(DateTime now) => First.GetCurrentEndTime(now);

    /// <summary>A key has opened the world for a while.</summary>
    public void SetForceOpen(SPQuestDateDuration duration)
    {
        foreach (var quest in _QuestParam) (quest.m_DurationForceOpen, quest.m_IsOpen) = (duration, true);
    }

    /// <summary>
    /// Goes by the day's first reward, not by m_IsClear. An index that no stage has counts as
    /// clear.
    /// </summary>
    public bool IsClear(int index) => _QuestParam.TrueForAll(quest => quest.m_Index != index || quest.m_IsGotDayFirstReward);
}
