/*
 * Answers whether a passive skill's condition holds, from the unit's own score board, its hit
 * points and weapon, and the scores of both sides. TriggerPassiveSkill asks it when it decides to
 * take back, reset or cast a skill. Nothing is changed here, and a condition without a case counts
 * as not met.
 */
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

    /// <summary>
    /// Stands in when there is no battlefield, so that the conditions on a side can be compared
    /// without a null check.
    /// </summary>
    static readonly Battlefield.SideScore s_noScore = new();

    /// <summary>Whether a condition of a passive skill holds right now.</summary>
    public bool CheckPassiveSkill(PassiveSkillCondition condition, int conditionParam)
    {
        // Left in a condition's name means the unit's own side and Right the opposing one,
        // whichever side the player is on.
        var (own, other) = (ScoreOf(entryUnit.isPlayerSide), ScoreOf(!entryUnit.isPlayerSide));
        // The range cases turn the distance from the first condition of a group into an element or
        // an index of s_countedWeapons: the condition 3 places after LeftSwordUsersGreaterOrEqual
        // counts bows. The enums and the array must therefore keep the same order. RestHP drops
        // fractions, so 299 of 300 hit points count as 99 per cent and 1 of 300 as 0.
        return condition switch
        {
            Always => true,
            TurnNumberEqual => unitScoreBoard.TurnNo == conditionParam,
            RestHPGreaterOrEqual => RestHP() >= conditionParam,
            RestHPLessOrEqual => RestHP() <= conditionParam,
            KillsGreaterOrEqual => unitScoreBoard.KillCount >= conditionParam,
            RecvAttackDamageGreaterOrEqual => unitScoreBoard.RecvAttackDamage >= conditionParam,
            LeftUnitsGreaterOrEqual => own.Units >= conditionParam,
            LeftUnitsLessOrEqual => own.Units <= conditionParam,
            RightUnitsGreaterOrEqual => other.Units >= conditionParam,
            RightUnitsLessOrEqual => other.Units <= conditionParam,
            >= LeftPowerfulElementsGreaterOrEqual and <= LeftTenElementsGreaterOrEqual =>
                own.Elements(UnitElementType.Powerful + (condition - LeftPowerfulElementsGreaterOrEqual)) >= conditionParam,
            >= RightPowerfulElementsGreaterOrEqual and <= RightTenElementsGreaterOrEqual =>
                other.Elements(UnitElementType.Powerful + (condition - RightPowerfulElementsGreaterOrEqual)) >= conditionParam,
            >= LeftSwordUsersGreaterOrEqual and <= LeftHandUsersGreaterOrEqual =>
                own.Users(s_countedWeapons[condition - LeftSwordUsersGreaterOrEqual]) >= conditionParam,
            >= RightSwordUsersGreaterOrEqual and <= RightHandUsersGreaterOrEqual =>
                other.Users(s_countedWeapons[condition - RightSwordUsersGreaterOrEqual]) >= conditionParam,
            >= WeaponSwordEquipped and <= WeaponHandUnitEquipped =>
                mstWeapon.weaponType == s_countedWeapons[condition - WeaponSwordEquipped],
            CoveringKillsGreaterOrEqual => own.KillCount >= conditionParam,
            _ => false,
        };

        // Per cent.
        long RestHP() => maxHP > 0 ? hp * 100L / maxHP : 0;
    }

    static Battlefield.SideScore ScoreOf(bool playerSide) => Battlefield.instance?.scoreBoard.Of(playerSide) ?? s_noScore;
}
