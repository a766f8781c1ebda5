/*
 * Gives the list a read-only view of one GachaGroup and its place, with a null name or array
 * turned into an empty one.
 */
namespace Tomoshibi;

/// <summary>A summons in the page's list.</summary>
public sealed class SummonsListItem(int index, GachaGroup group)
{
    public int Index => index;

    public int GroupID => group.group_id;

    public string Title => group.name ?? "";

    public string? RateURL => group.rate_url;

    public GachaType GachaType => group.gacha_type;

    public GachaDetail[] GachaDetails => group.list ?? [];

    public PickUp[] PickupList => group.pickup_list ?? [];
}
