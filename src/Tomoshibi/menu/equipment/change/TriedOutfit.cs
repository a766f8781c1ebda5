namespace Tomoshibi;

/// <summary>What a unit wears while the player tries things on. Nothing of it is stored.</summary>
public sealed class TriedOutfit
{
    readonly SortedDictionary<EquipmentPosition, long> _pieces;

    TriedOutfit(IDictionary<EquipmentPosition, long> pieces) => _pieces = new(pieces);

    /// <summary>The piece worn there; 0 for none.</summary>
    public long this[EquipmentPosition position] => _pieces.GetValueOrDefault(position);

    public static TriedOutfit Of(Unit unit)
    {
        var outfit = new TriedOutfit(new Dictionary<EquipmentPosition, long>());
        if (unit.weapon > 0) outfit._pieces[EquipmentPosition.Weapon] = unit.weapon;
        foreach (var id in unit.cloths ?? []) outfit.Take(id, Player.SearchCloth(id)?.position, EquipmentPosition.Head, EquipmentPosition.AccessoryRight);
        foreach (var id in unit.sub_weapons ?? []) outfit.Take(id, Player.SearchWeapon(id)?.position, EquipmentPosition.SubWeapon1, EquipmentPosition.SubWeapon2);
        foreach (var id in unit.sub_cloths ?? []) outfit.Take(id, Player.SearchCloth(id)?.position, EquipmentPosition.SubCloth1, EquipmentPosition.SubCloth2);
        return outfit;
    }

    public static bool IsForWeapons(EquipmentPosition position) =>
        position is EquipmentPosition.Weapon or EquipmentPosition.SubWeapon1 or EquipmentPosition.SubWeapon2;

    public static bool IsSub(EquipmentPosition position) => position >= EquipmentPosition.SubWeapon1;

    /// <summary>What a piece is worth there: attack for weapons, defence for all others.</summary>
    public static int ValueOf(EquipmentPosition position, long id) => IsForWeapons(position)
        ? Player.SearchWeapon(id) is not { } weapon ? 0 : IsSub(position) ? EquipmentManager.GetTotalSubAttack(weapon) : EquipmentManager.GetTotalAttack(weapon)
        : Player.SearchCloth(id) is not { } cloth ? 0 : IsSub(position) ? EquipmentManager.GetTotalSubDefense(cloth) : EquipmentManager.GetTotalDefense(cloth);

    /// <summary>The player's pieces that the unit could wear there.</summary>
    public static EquipmentCommon[] CandidatesFor(EquipmentPosition position, MstUnit.Param unit) => IsForWeapons(position)
        ? [.. (Player.equipments?.weapons ?? [])
            .Where(weapon => MstWeapon.instance.Search(weapon.mst_id) is { } row && Suits(row.genderType, unit) && Fits(row.weaponType, position, unit))
            .Select(static weapon => new EquipmentCommon().Set(weapon))]
        : [.. (Player.equipments?.cloths ?? [])
            .Where(cloth => MstAvatar.instance.Search(cloth.mst_id) is { } row && Suits(row.genderType, unit) && Fits(row.avatarType, position))
            .Select(static cloth => new EquipmentCommon().Set(cloth))];

    public TriedOutfit Copy() => new(_pieces);

    /// <summary>Whether a piece is marked among those offered for a place: it is worn there, or for the main weapon, at any place for weapons.</summary>
    public bool Wears(EquipmentPosition position, long id) => position == EquipmentPosition.Weapon
        ? _pieces.Any(piece => IsForWeapons(piece.Key) && piece.Value == id)
        : this[position] == id;

    /// <param name="id">0 leaves the place empty. A piece that was worn elsewhere leaves its old place.</param>
    public void Put(EquipmentPosition position, long id)
    {
        foreach (var (other, worn) in _pieces.ToArray())
            if (worn == id && IsForWeapons(other) == IsForWeapons(position)) _pieces.Remove(other);
        if (id > 0) _pieces[position] = id;
        else _pieces.Remove(position);
    }

    /// <summary>The strongest weapon, head piece and clothes that the player has; of equals, the last.</summary>
    public void PutBest(MstUnit.Param unit)
    {
        foreach (var position in new[] { EquipmentPosition.Weapon, EquipmentPosition.Head, EquipmentPosition.Whole })
            if (CandidatesFor(position, unit).Reverse().MaxBy(piece => ValueOf(position, piece.id)) is { } best) Put(position, best.id);
    }

    /// <summary>A copy of the unit in this outfit.</summary>
    public Unit Dress(Unit unit)
    {
        var dressed = GameCalculation.CopyUnit(unit);
        dressed.weapon = this[EquipmentPosition.Weapon];
        dressed.cloths = Worn(EquipmentPosition.Head, EquipmentPosition.AccessoryRight);
        dressed.sub_weapons = Worn(EquipmentPosition.SubWeapon1, EquipmentPosition.SubWeapon2);
        dressed.sub_cloths = Worn(EquipmentPosition.SubCloth1, EquipmentPosition.SubCloth2);
        return dressed;
    }

    /// <summary>What the whole outfit adds to the unit's values. A main piece adds its own to all of them, another only to one.</summary>
    public (int HP, int Attack, int Defence, int MagicDefence, int Speed) GetBonus()
    {
        var (main, attack, defence) = (0, 0, 0);
        foreach (var (position, id) in _pieces)
        {
            var value = ValueOf(position, id);
            if (!IsSub(position)) main += value;
            else if (IsForWeapons(position)) attack += value;
            else defence += value;
        }

        return (main, main + attack, main + defence, main, main);
    }

    static bool Suits(GenderType gender, MstUnit.Param unit) => gender == GenderType.None || gender == unit.genderType;

    static bool Fits(WeaponType type, EquipmentPosition position, MstUnit.Param unit) =>
        position == EquipmentPosition.Weapon ? type == unit.weaponType1 : type < WeaponType.StrengthWeapon;

    static bool Fits(AvatarType type, EquipmentPosition position) => position switch
    {
        EquipmentPosition.Head => type == AvatarType.Head,
        EquipmentPosition.Whole => type is >= AvatarType.Whole and <= AvatarType.Downer,
        EquipmentPosition.AccessoryLeft or EquipmentPosition.AccessoryRight => type is AvatarType.Accessory or AvatarType.Buckler,
        _ => type <= AvatarType.Downer,
    };

    void Take(long id, int? position, EquipmentPosition first, EquipmentPosition last)
    {
        if ((EquipmentPosition?)position is { } place && place >= first && place <= last) _pieces[place] = id;
    }

    long[] Worn(EquipmentPosition first, EquipmentPosition last) =>
        [.. _pieces.Where(piece => piece.Key >= first && piece.Key <= last).Select(static piece => piece.Value)];
}
