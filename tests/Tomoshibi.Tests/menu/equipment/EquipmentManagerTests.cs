/*
 * Checks the lookups and sums behind the equipment menus: attack by level, list entries, type
 * texts, fallbacks for unknown pieces, level costs and a clock text. The constructor fills the
 * master tables and the player's bag before each test, and the tests then call the static managers
 * directly. Master row 9 is left out on purpose, so it serves as the unknown piece throughout.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public class EquipmentManagerTests
{
    public EquipmentManagerTests()
    {
        TestRules.Set(new()
        {
            mst_weapons =
            [
                new()
                {
                    // Attack runs from 10 at level 1 to 40, which the tests expect at level 31,
                    // the cap. The doubled backslash in disp puts a backslash and an n into the
                    // text as two characters, and GetDisp has to turn them into a real line break.
                    id = 1, name = "灯の弓", weaponType = WeaponType.Bow, attackLv1 = 10, attackLv30 = 40, levelCap = 31,
                    modelId = 5, rarity = 3,
                    ability = EnchantAbility.RateGuard, abilityParam = 12, disp = "ガード +#{abilityParam}%\\n",
                },
            ],
            mst_avatars = [new() { id = 2, name = "外套", avatarType = AvatarType.Upper, defenseLv1 = 7, defenseLv30 = 99, levelCap = 1 }],
            mst_equipment_level_exps = [new() { id = 1, level = 1 }, new() { id = 2, level = 2, exp = 30 }],
        });
        Player.ReceiveEquipments(new Weapon { id = 7, mst_id = 1, level = 1 });
        // The cloth shares id 7 with the weapon, so a lookup that went by id alone would find the
        // wrong kind of piece.
        Player.ReceiveEquipments(new Cloth { id = 7, mst_id = 2, level = 9 });
    }

    /// <summary>
    /// The sub value is a fifth of the main one: 10 gives 2 and 40 gives 8. Level 32 lies past the
    /// cap of 31 and still counts as 31, and a weapon without a master row adds 0.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 10, 2)]
    [InlineData(1, 31, 40, 8)]
    [InlineData(1, 32, 40, 8)]
    [InlineData(9, 5, 0, 0)]
    public void AWeaponAddsItsAttackToEveryStat(int mst, int level, int main, int sub)
    {
        var weapon = new Weapon { mst_id = mst, level = level };

        Assert.Equal((main, main), (EquipmentManager.GetTotalAttack(weapon), EquipmentManager.GetTotalHP(weapon)));
        Assert.Equal((sub, sub), (EquipmentManager.GetTotalSubAttack(weapon), EquipmentManager.GetTotalSubSpeed(weapon)));
    }

    [Fact]
    public void AListEntryLeadsBackToThePieceItShows()
    {
        var (weapon, cloth) = (new EquipmentCommon().Set(Player.equipments!.weapons![0]),
            new EquipmentCommon().Set(Player.equipments.cloths![0]));

        // The cloth's level 9 is past its cap of 1, so its value is the first one, 7, and nothing
        // on the way to 99.
        Assert.Equal((10, 0, 0, 7), (weapon.base_attack, weapon.base_defence, cloth.base_attack, cloth.base_mdef));
        // Same, not Equal: the entry must lead to the very object in the player's bag, so that a
        // change made through it is seen there.
        Assert.Same(Player.equipments.weapons[0], EquipmentManager.ConvertToWeapon(weapon));
        Assert.Same(Player.equipments.cloths[0], EquipmentManager.ConvertToCloth(cloth));
        // A weapon's entry gives no cloth, although a cloth with id 7 exists.
        Assert.Null(EquipmentManager.ConvertToCloth(weapon));
        Assert.Equal(("ガード +12%\n", "ガード発生率", 12), (EquipmentManager.GetDisp(weapon),
            EquipmentManager.GetEnchantAbilityName(weapon), EquipmentManager.GetEnchantAbilityParam(weapon)));

        // Without a master row, name and look stay as they were.
        weapon.Set(new Weapon { id = 8, mst_id = 9, level = 3 });
        // The id, level and attack follow the new weapon, while name and model are left over from
        // the entry's earlier piece.
        Assert.Equal((8, 3, "灯の弓", 5, 0), (weapon.id, weapon.level, weapon.name, weapon.model_id, weapon.base_attack));
    }

    /// <summary>
    /// The last row is a value outside the listed kinds: it has no common type and no text, but
    /// still falls under the cloth filter.
    /// </summary>
    [Theory]
    [InlineData(AvatarType.Head, EquipmentCommonType.Head, EquipmentFilterType.Cloth, "頭装備")]
    [InlineData(AvatarType.Buckler, EquipmentCommonType.Buckler, EquipmentFilterType.Accessory, "アクセサリ")]
    [InlineData(AvatarType.EvolveAccessory, EquipmentCommonType.EvolveAccessory, EquipmentFilterType.Material, "進化素材")]
    [InlineData((AvatarType)10, EquipmentCommonType.None, EquipmentFilterType.Cloth, "")]
    public void APieceIsListedByItsKind(AvatarType type, EquipmentCommonType kind, EquipmentFilterType filter, string text) =>
        Assert.Equal((kind, filter, text),
            (EquipmentCommon.ToCommonType(type), EquipmentCommon.ToFilterType(type), ClothManager.GetTypeText(type)));

    [Fact]
    public void UnknownPiecesAreNeutral()
    {
        Assert.Equal((100, 0, 1, 0, "(仮)武器の名前"),
            (WeaponManager.GetModelID(9), WeaponManager.GetEvolveID(9), WeaponManager.GetRarity(9),
                WeaponManager.GetLevelCap(9), WeaponManager.GetName(9)));
        Assert.Equal((100, "(仮)装備の名前"), (ClothManager.GetModelID(9), ClothManager.GetName(9)));
        Assert.Equal(("", "片手剣", "未設定", "最大HP"),
            (WeaponManager.GetTypeText(0), WeaponManager.GetTypeText(WeaponType.Sword),
                EquipmentManager.GetEnchantAbilityName((EnchantAbility)50), EquipmentManager.GetEnchantAbilityName(EnchantAbility.MaxHp)));
        // Row 1 exists among the weapons but not among the avatars, so the same number gives a
        // name for one reward type and null for the other.
        Assert.Equal(("灯の弓", null, 0),
            (EquipmentManager.MakeDummyEquipmentCommon(RewardType.Weapon, 1).name,
                EquipmentManager.MakeDummyEquipmentCommon(RewardType.Avatar, 1).name,
                EquipmentManager.MakeDummyEquipmentCommon(RewardType.Item, 1).mst_id));
        Assert.Null(WeaponManager.GetMstWeapon(0));
    }

    [Fact]
    public void TheNextLevelEndsAtTheCap()
    {
        // The cost is read from the row of the level to be reached: level 1 finds the row for
        // level 2, with exp 30. At the cap there is no next level, and the cloth's cap of 1 is met
        // at once.
        Assert.Equal(30, EquipmentManager.GetNext_EquipLevelExpParam(new Weapon { mst_id = 1, level = 1 })!.exp);
        Assert.Null(EquipmentManager.GetNext_EquipLevelExpParam(new Weapon { mst_id = 1, level = 31 }));
        Assert.Null(EquipmentManager.GetNext_EquipLevelExpParam(new Cloth { mst_id = 2, level = 1 }));
    }

    [Fact]
    public void AUnixTimeIsToldOnThePlayersClock()
    {
        // The clock belongs to the shared runtime, so it is stopped in the finally block even when
        // the assertion fails, or later tests would run in this time zone.
        Runtime.Start(new() { Clock = new Tokyo() });
        try
        {
            Assert.Equal("1970-01-01 09:00:00", EquipmentManager.GetLastActivity(0));
        }
        finally
        {
            Runtime.Stop();
        }
    }

    sealed class Tokyo : TimeProvider
    {
        /// <summary>
        /// Nine hours ahead of UTC, so second 0 reads 09:00:00 whatever zone the machine is set to.
        /// </summary>
        public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.CreateCustomTimeZone("JST", TimeSpan.FromHours(9), null, null);
    }
}
