namespace Tomoshibi;

// What the last quest brought for finishing a section or a chapter, until the quest pages have shown it.
public static partial class StageManager
{
    static RewardData? s_chapterReward;

    /// <summary>For a finished section.</summary>
    public static RewardData? LapReward { get; set; }

    /// <summary>For a finished chapter.</summary>
    public static RewardData? ChapterReward
    {
        get => s_chapterReward;
        set
        {
            s_chapterReward = value;
            if (value is null && LapReward is null) RewardMstStageId = 0;
        }
    }

    /// <summary>The stage that they were won on; 0 for none.</summary>
    public static int RewardMstStageId { get; set; }

    public static void SetRewards(RewardData? lap_reward, RewardData? chapter_reward, int mstStageId) =>
        (LapReward, s_chapterReward, RewardMstStageId) = (lap_reward, chapter_reward, mstStageId);

    public static void SetRewards(JsonRpc.QuestFinishRes response, int mstStageId) =>
        SetRewards(response.lap_reward, response.chapter_reward, mstStageId);

    public static void SetRewards(StageResultData result, int mstStageId) =>
        SetRewards(result.LapReward, result.ChapterReward, mstStageId);

    public static string? GetRewardChapterName()
    {
        Log.Info($"RewardMstStageId:{RewardMstStageId}");
        return GetChapterName(RewardMstStageId);
    }

    public static string? GetRewardEpisodeName()
    {
        Log.Info($"RewardMstStageId:{RewardMstStageId}");
        return GetEpisodeName(RewardMstStageId);
    }
}
