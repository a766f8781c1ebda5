/*
 * Carries the gains of one action as plain data, currencies as numbers and things as nullable
 * arrays, so readers must expect null as well as empty.
 */
namespace Tomoshibi;

/// <summary>What a draw, a sale or an evolution hands out.</summary>
public sealed class GachaReward : WireRecord
{
    public int gold;
    public int vel;
    public int respect; // friend points
    public GachaRewardItem[]? items;
    public Unit[]? units;
    public Equipment? equipments;
    public Equipment? seeds;
    public Memorial[]? memorias;
    public SupportChar[]? supportchars;
    public UserPresentDefaultData[]? presents;
    public int[]? user_icon;
    public int[]? new_series_unit_ids;
    public int[]? new_series_memoria_ids;
}

/// <summary>
/// The entry's own id is a long, apart from mst_item_id, which is an int.
/// </summary>
public sealed class GachaRewardItem : WireRecord
{
    public long id;
    public int mst_item_id;
    public int amount;
}
