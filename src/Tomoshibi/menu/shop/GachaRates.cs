namespace Tomoshibi;

/// <summary>The chance of one rarity in a summons.</summary>
public sealed class GachaDetailRare : WireRecord
{
    public int rare;
    public float prob;
}

/// <summary>The chance of one thing in a summons.</summary>
public sealed class GachaDetailItem : WireRecord
{
    public int id;
    public int target_id;
    public int type_id;
    public string? name;
    public int rarity;
    public int rare;
    public float prob;
}
