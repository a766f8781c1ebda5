namespace Tomoshibi;

// Sections: which are open, and how far the player has come. Difficulties are 0 normal, 1 hard, 2 very hard and 3 ultra hard.
public static partial class StageManager
{
    /// <summary>The places for stages in a section. Those that aren't needed hold fillers, which nobody plays or sees.</summary>
    public const int MainQuestStageMax = 5;

    const int EpisodeName = 10601;

    public static MstSection.Param? GetMstSection(int mstSectionId) => MstSection.instance.Search(mstSectionId);

    /// <summary>The section's place in its world, from 0; -1 when there is no such section.</summary>
    public static int GetSectionIndex(int mstSectionId) =>
        GetMstSection(mstSectionId) is { } section ? SectionsOf(section.worldId).IndexOf(section) : -1;

    public static MstSection.Param? GetSectionFromIndex(int mstWorldId, int sectionIndex) =>
        SectionsOf(mstWorldId).ElementAtOrDefault(sectionIndex);

    /// <summary>The section to clear before this one.</summary>
    public static UserSection? GetRequireSection(UserSection section, IEnumerable<UserSection> sections) =>
        GetMstSection(section.mst_section_id) is { } row
            ? sections.FirstOrDefault(other => other.mst_section_id == row.requireSections)
            : null;

    public static bool GetSectionOpen(UserSection section, int difficulty, IEnumerable<UserSection> sections)
    {
        if (GetMstSection(section.mst_section_id) is not { } row) return false;
        if (row == GetSectionFromIndex(row.worldId, 0)) return true;
        if (GetRequireSection(section, sections) is { stages: not null } required) return GetSectionClear(required);

        Log.Info($"Invalid require Section mstID: {section.mst_section_id}");
        return true;
    }

    /// <summary>Cleared with its last stage.</summary>
    public static bool GetSectionClear(UserSection? section) =>
        Slots(section).LastOrDefault(static stage => MstStage.instance.Search(stage.mst_id) is { dummyDecision: 0 })?.cleared ?? false;

    public static bool GetSectionClearAll(IEnumerable<UserSection>? sections) => sections is not null && sections.All(GetSectionClear);

    /// <summary>The index of the stage that the player has reached; -1 in a section without stages.</summary>
    public static int GetStageProgressFromSection(UserSection section, int difficulty)
    {
        var step = difficulty switch
        {
            0 => section.normal_loop_step,
            1 => section.hard_loop_step,
            2 => section.veryhard_loop_step,
            3 => section.ultrahard_loop_step,
            _ => 0,
        };
        return Math.Min(step, (section.stages?.Length ?? 0) - 1);
    }

    /// <inheritdoc cref="GetStageProgressFromSection"/>
    public static int GetCurrentLoopProgress(UserSection section, int difficulty) => GetStageProgressFromSection(section, difficulty);

    /// <summary>The same, counting only stages that are played.</summary>
    public static int GetStageProgressFromSectionExceptDummy(UserSection section, int difficulty)
    {
        var progress = GetStageProgressFromSection(section, difficulty);
        return progress - (section.stages ?? []).Take(progress + 1).Count(IsFiller);
    }

    /// <summary>How many stages are played in the section.</summary>
    public static int GetStageNumFromSection(UserSection section, int difficulty) =>
        Slots(section).Count(static stage => MstStage.instance.Search(stage.mst_id) is { dummyDecision: 0 });

    /// <summary>Sections are played once through.</summary>
    public static int GetSectionLoopNum(UserSection section, int difficulty) => 1;

    /// <summary>The stage that the player has reached.</summary>
    public static MstStage.Param? GetStage(UserSection section, int difficulty) =>
        section.stages?.ElementAtOrDefault(GetStageProgressFromSection(section, difficulty)) is { } stage
            ? MstStage.instance.Search(stage.mst_id)
            : null;

    public static int GetSectionIdFromStageId(int mstStageId)
    {
        if (MstStage.instance.Search(mstStageId) is { } stage) return stage.mstSectionId;

        Log.Error($"stageIdから該当のMstStageを見つけられませんでした stageId:{mstStageId}");
        return -1;
    }

    public static int GetWorldIdFromSectionId(int mstSectionId)
    {
        if (GetMstSection(mstSectionId) is { } section) return section.worldId;

        Log.Error($"sectionIdから該当のMstSectionを見つけられませんでした sectionId:{mstSectionId}");
        return -1;
    }

    public static MstSection.Param? GetMstSectionParamFromStageId(int mstStageId)
    {
        var id = GetSectionIdFromStageId(mstStageId);
        if (id == -1) return null;

        var section = GetMstSection(id);
        if (section is null) Log.Error($"mstSectionIdから該当のMstSectionParamを見つけられませんでした mstSectionId:{id}");
        return section;
    }

    public static MstWorld.Param? GetMstWorldParamFromStageId(int mstStageId) =>
        GetWorld(GetWorldIdFromSectionId(GetSectionIdFromStageId(mstStageId)));

    /// <summary>Chapter, episode and name of a stage's section in one line.</summary>
    public static string? GetEpisodeName(int stageId) =>
        MstStage.instance.Search(stageId) is { } stage && GetMstSection(stage.mstSectionId) is { } section
            ? MstMessageManager.GetMstMessageParam(
                EpisodeName, null, [section.worldCountText, section.sectionCountText, section.name], null)?.message
            : null;

    public static bool IsFiller(UserStage stage) => MstStage.instance.Search(stage.mst_id) is { dummyDecision: not 0 };

    static IEnumerable<UserStage> Slots(UserSection? section) => (section?.stages ?? []).Take(MainQuestStageMax);

    static List<MstSection.Param> SectionsOf(int mstWorldId) => MstSection.instance.list.FindAll(section => section.worldId == mstWorldId);
}
