namespace Tomoshibi;

/// <summary>A reward as drop lists show it.</summary>
public sealed class MstRewardDefaultData : WireRecord
{
    public RewardType type;
    public int mst_id;
    public int amount;
}
