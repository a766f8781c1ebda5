namespace Tomoshibi;

/// <summary>One reward. <see cref="RewardType"/> says which master table <see cref="mst_id"/> names.</summary>
public sealed class RewardData : WireRecord
{
    public long id; // the player's own unit, card or item stack that it concerns
    public int mst_id;
    public RewardType reward_type;
    public int amount;
    public int is_new;
}
