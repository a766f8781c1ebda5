namespace Tomoshibi;

/// <summary>The party's support character as it enters a battle.</summary>
public sealed class SupportInfo
{
    public int mst_id;
    public int unit_level;
    public int skill_level;
    public int max_cost;
    public int skill1_cost;
    public int skill2_cost;
    public int skill3_cost;
    public GameEntryUnit? unit;
}
