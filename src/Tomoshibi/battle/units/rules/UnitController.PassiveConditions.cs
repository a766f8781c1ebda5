using static Tomoshibi.PassiveSkillCondition;

namespace Tomoshibi;

public abstract partial class UnitController
{
    // In the order of the conditions that ask for them.
    static readonly WeaponType[] s_countedWeapons =
    [
        WeaponType.Sword, WeaponType.Knife, WeaponType.Club, WeaponType.Bow, WeaponType.Wand, WeaponType.Gun, WeaponType.Spear,
        WeaponType.BigSword, WeaponType.Magic, WeaponType.HandUnit,
    ];

    /// <summary>Whether a condition of a passive skill holds right now.</summary>
    public bool CheckPassiveSkill(PassiveSkillCondition condition, int conditionParam)
    {
        var mine = entryUnit.isPlayerSide;
        return condition switch
        {
            Always => true,
            TurnNumberEqual => unitScoreBoard.TurnNo == conditionParam,
            RestHPGreaterOrEqual => RestHP() >= conditionParam,
            RestHPLessOrEqual => RestHP() <= conditionParam,
            KillsGreaterOrEqual => unitScoreBoard.KillCount >= conditionParam,
            RecvAttackDamageGreaterOrEqual => unitScoreBoard.RecvAttackDamage >= conditionParam,
            LeftUnitsGreaterOrEqual => Units(mine) >= conditionParam,
            LeftUnitsLessOrEqual => Units(mine) <= conditionParam,
            RightUnitsGreaterOrEqual => Units(!mine) >= conditionParam,
            RightUnitsLessOrEqual => Units(!mine) <= conditionParam,
            >= LeftPowerfulElementsGreaterOrEqual and <= LeftTenElementsGreaterOrEqual =>
                Elements(mine, condition - LeftPowerfulElementsGreaterOrEqual) >= conditionParam,
            >= RightPowerfulElementsGreaterOrEqual and <= RightTenElementsGreaterOrEqual =>
                Elements(!mine, condition - RightPowerfulElementsGreaterOrEqual) >= conditionParam,
            >= LeftSwordUsersGreaterOrEqual and <= LeftHandUsersGreaterOrEqual =>
                Users(mine, condition - LeftSwordUsersGreaterOrEqual) >= conditionParam,
            >= RightSwordUsersGreaterOrEqual and <= RightHandUsersGreaterOrEqual =>
                Users(!mine, condition - RightSwordUsersGreaterOrEqual) >= conditionParam,
            >= WeaponSwordEquipped and <= WeaponHandUnitEquipped =>
                mstWeapon.weaponType == s_countedWeapons[condition - WeaponSwordEquipped],
            CoveringKillsGreaterOrEqual => Kills(mine) >= conditionParam,
            _ => false,
        };

        // Per cent.
        long RestHP() => maxHP > 0 ? hp * 100L / maxHP : 0;
    }

    static int Kills(bool playerSide) =>
        Battlefield.instance?.scoreBoard is not { } board ? 0 : playerSide ? board.PlayerKillCount : board.EnemyKillCount;

    static int Units(bool playerSide) =>
        Battlefield.instance?.scoreBoard is not { } board ? 0 : playerSide ? board.PlayerUnits : board.EnemyUnits;

    static int Elements(bool playerSide, int index) => Battlefield.instance?.scoreBoard is not { } board ? 0 : (playerSide, index) switch
    {
        (true, 0) => board.PlayerElementsPowerful,
        (true, 1) => board.PlayerElementsTricky,
        (true, 2) => board.PlayerElementsSchemer,
        (true, 3) => board.PlayerElementsNegative,
        (true, 4) => board.PlayerElementsPositive,
        (true, _) => board.PlayerElementsTen,
        (false, 0) => board.EnemyElementsPowerful,
        (false, 1) => board.EnemyElementsTricky,
        (false, 2) => board.EnemyElementsSchemer,
        (false, 3) => board.EnemyElementsNegative,
        (false, 4) => board.EnemyElementsPositive,
        (false, _) => board.EnemyElementsTen,
    };

    static int Users(bool playerSide, int index) => Battlefield.instance?.scoreBoard is not { } board ? 0 : (playerSide, index) switch
    {
        (true, 0) => board.PlayerSwordUsers,
        (true, 1) => board.PlayerKnifeUsers,
        (true, 2) => board.PlayerClubUsers,
        (true, 3) => board.PlayerBowUsers,
        (true, 4) => board.PlayerWandUsers,
        (true, 5) => board.PlayerGunUsers,
        (true, 6) => board.PlayerSpearUsers,
        (true, 7) => board.PlayerLargeSword,
        (true, 8) => board.PlayerMagicUsers,
        (true, _) => board.PlayerHandUsers,
        (false, 0) => board.EnemySwordUsers,
        (false, 1) => board.EnemyKnifeUsers,
        (false, 2) => board.EnemyClubUsers,
        (false, 3) => board.EnemyBowUsers,
        (false, 4) => board.EnemyWandUsers,
        (false, 5) => board.EnemyGunUsers,
        (false, 6) => board.EnemySpearUsers,
        (false, 7) => board.EnemyLargeSword,
        (false, 8) => board.EnemyMagicUsers,
        (false, _) => board.EnemyHandUsers,
    };
}
