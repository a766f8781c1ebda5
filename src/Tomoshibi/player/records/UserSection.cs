namespace Tomoshibi;

/// <summary>The player's progress in one section of a quest world.</summary>
public sealed class UserSection : WireRecord
{
    public int mst_section_id;
    public int normal_loop_step; // laps, by difficulty
    public int hard_loop_step;
    public int veryhard_loop_step;
    public int ultrahard_loop_step;
    public UserStage[]? stages;
}

/// <summary>
/// The player's progress in one stage, and what each difficulty costs and gives. Quests start by <see cref="id"/>, not
/// by the master id.
/// </summary>
public sealed class UserStage : WireRecord
{
    public int id;
    public int mst_id;
    public int event_flag;
    public int normal_cost; // action points
    public int hard_cost;
    public int veryhard_cost;
    public int ultrahard_cost;
    public int normal_status;
    public int hard_status;
    public int veryhard_status;
    public int ultrahard_status;
    public bool cleared;
    public bool normal_dayfirstreward; // taken today
    public bool hard_dayfirstreward;
    public bool veryhard_dayfirstreward;
    public bool ultrahard_dayfirstreward;
    public RewardData[]? normal_dayfirstreward_data;
    public RewardData[]? hard_dayfirstreward_data;
    public RewardData[]? veryhard_dayfirstreward_data;
    public RewardData[]? ultrahard_dayfirstreward_data;
    public int stage_signal;
    public string? last_start_at;
    public string? restart_at;
    public RewardData[]? firstreward_data;
}
