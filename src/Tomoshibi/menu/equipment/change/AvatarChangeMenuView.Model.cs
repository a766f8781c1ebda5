namespace Tomoshibi;

// What the menus show of a unit, on this page and on all others.
public sealed partial class AvatarChangeMenuView
{
    const int MaxAccessories = 2;

    /// <summary>What the menus show of a unit: its own equipment, and its default outfit where it has none.</summary>
    public static UnitModelData GetUnitModelData(Unit unit)
    {
        var row = MstUnit.instance.Search(unit.mst_id);
        if (row is null) Log.Error($"Not Found MstUnit (UnitID :{unit.mst_id})");
        row ??= new();

        var worn = (unit.cloths ?? []).Select(static id => MstAvatar.instance.Search(Player.SearchCloth(id)?.mst_id ?? 0))
            .OfType<MstAvatar.Param>().ToList();
        var outfit = MstDefaultAvatar.instance.Search(unit.mst_id) ?? new();
        var head = worn.Find(static piece => piece.avatarType == AvatarType.Head);
        var body = worn.Find(static piece => piece.avatarType is AvatarType.Whole or AvatarType.Upper or AvatarType.Downer);
        return new()
        {
            nUnit = row,
            nJob = MstJob.instance.Search(row.jobId1),
            nWeapon = MstWeapon.instance.Search(Player.SearchWeapon(unit.weapon)?.mst_id ?? row.weaponId1),
            nAvatar =
            [
                .. head is null ? Defaults(outfit.head) : [head],
                .. body is null ? Defaults(outfit.upper, outfit.downer) : [body],
                .. worn.Where(static piece => piece.avatarType is AvatarType.Accessory or AvatarType.Buckler).Take(MaxAccessories),
            ],
        };

        static IEnumerable<MstAvatar.Param> Defaults(params int[] ids) => ids.Select(MstAvatar.instance.Search).OfType<MstAvatar.Param>();
    }
}
