/*
 * Checks which pieces a unit may wear, how trying one on moves the others, and how the best set is
 * chosen. The constructor fills the master tables and the bag. TriedOutfit.Of then takes over what
 * the unit wears, Put and PutBest change that trial, and Dress makes a unit from it without
 * touching the one it started from.
 */
namespace Tomoshibi.Tests;

/// <summary>What a unit can put on, and what becomes of the piece that was there.</summary>
public sealed class TriedOutfitTests
{
    /// <summary>
    /// Shared by the tests, so it must stay unchanged. It wears the sword 11, the bow 13 beside it
    /// and the head piece 21.
    /// </summary>
    static readonly Unit s_unit = new() { id = 1, mst_id = 1, weapon = 11, cloths = [21], sub_weapons = [13] };

    // Levels don't matter: each piece is worth its first value. A fifth of it counts in the places beside the main ones.
    public TriedOutfitTests()
    {
        TestRules.Set(new()
        {
            mst_units = [new() { id = 1, weaponType1 = WeaponType.Sword, genderType = GenderType.Female }],
            mst_weapons =
            [
                new() { id = 1, weaponType = WeaponType.Sword, attackLv1 = 30 }, new() { id = 2, weaponType = WeaponType.Sword, attackLv1 = 50 },
                new() { id = 3, weaponType = WeaponType.Bow, attackLv1 = 90 }, new() { id = 4, weaponType = WeaponType.StrengthWeapon },
                new() { id = 5, weaponType = WeaponType.Sword, genderType = GenderType.Male, attackLv1 = 99 },
            ],
            mst_avatars =
            [
                new() { id = 1, avatarType = AvatarType.Head },
                new() { id = 2, avatarType = AvatarType.Accessory },
                new() { id = 3, avatarType = AvatarType.StrengthAccessory },
            ],
        });
        // A piece's id is 10 plus its master id, so 13 is the bow. It is the one weapon stored for
        // the place beside the main one.
        for (var mst = 1; mst <= 5; mst++)
        {
            var position = mst == 3 ? EquipmentPosition.SubWeapon1 : EquipmentPosition.Weapon;
            Player.ReceiveEquipments(new Weapon { id = 10 + mst, mst_id = mst, level = 1, position = (int)position });
        }
        // The cloths all carry the head position, yet 22 is expected among the accessories and not
        // for the head: their avatar type decides, not this field.
        for (var mst = 1; mst <= 3; mst++) Player.ReceiveEquipments(new Cloth { id = 20 + mst, mst_id = mst, level = 1, position = (int)EquipmentPosition.Head });
    }

    /// <summary>
    /// The unit is a woman with a sword. That rules out 15, a man's sword, and keeps the bow 13
    /// from the main place, though it may go beside it. The strength pieces 14 and 23 are offered
    /// in none of these places.
    /// </summary>
    [Theory]
    [InlineData(EquipmentPosition.Weapon, new long[] { 11, 12 })]
    [InlineData(EquipmentPosition.SubWeapon1, new long[] { 11, 12, 13 })]
    [InlineData(EquipmentPosition.Head, new long[] { 21 })]
    [InlineData(EquipmentPosition.AccessoryRight, new long[] { 22 })]
    public void OnlyWhatSuitsIsOffered(EquipmentPosition position, long[] expected) =>
        Assert.Equal(expected, TriedOutfit.CandidatesFor(position, MstUnit.instance.Search(1)!).Select(static piece => piece.id));

    [Fact]
    public void APieceIsWornAtOnePlaceOnly()
    {
        var outfit = TriedOutfit.Of(s_unit);
        // The sword gives 30 to all five values. The bow beside it adds a fifth of its 90 to the
        // second one, which makes 48.
        Assert.Equal((30, 30 + 90 / 5, 30, 30, 30), outfit.GetBonus());
        // The bow was worn beside the sword. Moving it to the main place must empty its old one,
        // or it would be worn twice.
        outfit.Put(EquipmentPosition.Weapon, 13);
        var dressed = outfit.Dress(s_unit);
        Assert.Equal((13, 0, 21), (dressed.weapon, dressed.sub_weapons!.Length, dressed.cloths!.Single()));
        Assert.Equal(11, s_unit.weapon);
    }

    [Fact]
    public void TheBestIsChosenFromWhatFits()
    {
        var outfit = TriedOutfit.Of(s_unit);
        outfit.PutBest(MstUnit.instance.Search(1)!);
        // Sword 12 with 50 beats 11 with 30, and 15 with 99 does not fit. The bow's 90 is the
        // highest value allowed beside it.
        Assert.Equal((12, 13), (outfit[EquipmentPosition.Weapon], outfit[EquipmentPosition.SubWeapon1]));
    }
}
