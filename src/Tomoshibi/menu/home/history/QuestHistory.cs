namespace Tomoshibi;

/// <summary>The story that the player has cleared in one world.</summary>
public sealed class QuestHistory
{
    public readonly MstWorld.Param? mst_world_param;
    public readonly List<QuestHistoryDetail> clear_data = [];

    public QuestHistory()
    {
    }

    public QuestHistory(MstWorld.Param world, List<QuestHistoryDetail> sections) => (mst_world_param, clear_data) = (world, sections);

    public int count_section => clear_data.Count;
    public int count_stage => clear_data.Sum(section => section.clear_mst_stage_params.Count);
    public List<MstStage.Param> GetMstStageParamList => [.. clear_data.SelectMany(section => section.clear_mst_stage_params)];
}

/// <summary>The cleared stages of one section that tell a story.</summary>
public sealed class QuestHistoryDetail(MstSection.Param section, List<MstStage.Param> stages)
{
    public readonly MstSection.Param mst_section_param = section;
    public readonly List<MstStage.Param> clear_mst_stage_params = stages;
}
