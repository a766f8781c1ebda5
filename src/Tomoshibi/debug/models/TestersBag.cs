using System.Globalization;

namespace Tomoshibi;

/// <summary>
/// The testers' own bag: one of each weapon and costume piece, in all the states that the pages tell apart. Players have none.
/// </summary>
public sealed class TestersBag
{
    static readonly DateTime s_firstDay = new(2018, 3, 1, 12, 0, 0);

    readonly Action _giveBack;
    readonly List<(Unit Unit, long Weapon, long[]? Cloths)> _dressed = [];

    /// <summary>Lends it to the player, two of whose units wear something of it.</summary>
    public TestersBag()
    {
        // Both kinds stand in one list, so they are numbered together.
        Weapon[] weapons = [.. MstWeapon.instance.list.Select(static (row, index) => Make<Weapon>(index, row.id, row.levelCap))];
        Cloth[] cloths = [.. MstAvatar.instance.list.Select((row, index) => Make<Cloth>(weapons.Length + index, row.id, row.levelCap))];
        _giveBack = Player.Debug_Lend(new Equipment { weapons = weapons, cloths = cloths });

        if (weapons is [_, _, var locked, ..]) locked.protect = 1;
        if (cloths is [_, _, var lockedToo, ..]) lockedToo.protect = 1;
        if (Player.units is [_, var second, ..]) Wear(second, EquipmentPosition.Weapon);
        if (Player.units is [_, _, var third, ..]) Wear(third, EquipmentPosition.Whole);
    }

    /// <summary>Leaves the player as they came.</summary>
    public void Close()
    {
        foreach (var (unit, weapon, cloths) in _dressed) (unit.weapon, unit.cloths) = (weapon, cloths);
        _giveBack();
    }

    static T Make<T>(int index, int mstId, int cap) where T : EquipmentRecord<T>, new()
    {
        var curve = MstEquipmentLevelExp.instance.list;
        int[] levels = [1, Math.Max(cap / 2, 1), cap];
        var level = levels[index % levels.Length];
        return new()
        {
            id = index + 1,
            mst_id = mstId,
            level = level,
            exp = (curve.AtLevel(level)?.exp ?? 0) + (level < cap ? curve.SpanOf(level) / 3 : 0),
            created_at = s_firstDay.AddDays(index * 7 % 100).ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture),
        };
    }

    void Wear(Unit unit, EquipmentPosition position)
    {
        if (MstUnit.instance.Search(unit.mst_id) is not { } row || TriedOutfit.CandidatesFor(position, row) is not [var piece, ..]) return;

        _dressed.Add((unit, unit.weapon, unit.cloths));
        if (Player.SearchWeapon(piece.id) is { } weapon) (unit.weapon, weapon.unit_id, weapon.position) = (weapon.id, unit.id, (int)position);
        if (Player.SearchCloth(piece.id) is { } cloth) (unit.cloths, cloth.unit_id, cloth.position) = ([cloth.id], unit.id, (int)position);
    }
}
