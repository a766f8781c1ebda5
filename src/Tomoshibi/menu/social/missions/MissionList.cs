namespace Tomoshibi;

/// <summary>The player's progress in one mission.</summary>
public sealed class MissionList : WireRecord
{
    public int mst_mission_id;
    public int event_id; // 0 = no event
    public int score;
    public MissionStatus status;
    public RewardData? reward;
    public string? clear_at;
    public string? receipt_at;
}

public enum MissionStatus
{
    Incompleted = 0,
    Achived = 1, // the reward waits
    Completed = 2,
}
