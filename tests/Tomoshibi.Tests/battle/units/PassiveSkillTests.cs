/*
 * Checks when passive skills fire, rearm and take their buffs back, and which conditions hold on a
 * prepared field. Learn gives _unit a single strengthening skill, TriggerPassiveSkill sends it
 * events, and the friend's attack shows the outcome: 100 without the buff, 200 with it and 300
 * when it has been given twice. ConditionsLookAtTheField needs no skill, as it asks
 * CheckPassiveSkill directly.
 */
using static Tomoshibi.PassiveSkillCondition;
using static Tomoshibi.PassiveSkillTrigger;

namespace Tomoshibi.Tests;

public sealed class PassiveSkillTests : IDisposable
{
    readonly TestField _field = new();
    readonly UnitController _unit;
    readonly UnitController _friend;

    public PassiveSkillTests() => (_unit, _friend) = (_field.Player(1), _field.Player(2));

    public void Dispose() => _field.Dispose();

    [Fact]
    public void ASkillFiresAgainOnlyAfterItsReset()
    {
        Learn(new()
        {
            trigger = WaveStart, condition = Always, resetTrigger = WaveEnd, resetCondition = Always, target = AttackTarget.AllFriends,
        });

        Assert.True(_unit.TriggerPassiveSkill(WaveStart));
        Assert.Equal((200, 200), (_unit.attackPhysical, _friend.attackPhysical));
        Assert.False(_unit.TriggerPassiveSkill(WaveStart));
        // WaveEnd fires nothing and so returns false, but it rearms the skill for the next
        // WaveStart.
        Assert.False(_unit.TriggerPassiveSkill(WaveEnd));
        Assert.True(_unit.TriggerPassiveSkill(WaveStart));
        // The buff of the first firing was not removed by the reset, so the two add up: 100 + 100
        // + 100.
        Assert.Equal(300, _friend.attackPhysical);

        _unit.ResetPassiveSkills();
        Assert.Equal(100, _friend.attackPhysical);
    }

    [Fact]
    public void ASkillTakesItsBuffsBackWhenItsConditionNoLongerHolds()
    {
        // One AttackEnd event serves firing, deleting and rearming, so the HP share alone decides
        // what happens: 50 or less fires, anything else deletes, and 51 or more rearms.
        Learn(new()
        {
            trigger = AttackEnd, condition = RestHPLessOrEqual, conditionParam = 50, deleteTrigger = AttackEnd, deleteOnNoMatch = true,
            resetTrigger = AttackEnd, resetCondition = RestHPGreaterOrEqual, resetConditionParam = 51, target = AttackTarget.AllFriends,
        });
        _unit.hp = 501;
        _unit.TriggerPassiveSkill(AttackEnd);
        Assert.Equal(200, _friend.attackPhysical); // 50 per cent, rounded down

        // 51 per cent misses the firing limit and meets the reset limit, so this one event both
        // removes the buff and rearms the skill.
        _unit.hp = 510;
        _unit.TriggerPassiveSkill(AttackEnd);
        Assert.Equal(100, _friend.attackPhysical);

        // Firing again at 1 per cent proves that the skill was rearmed above.
        _unit.hp = 10;
        _unit.TriggerPassiveSkill(AttackEnd);
        Assert.Equal(200, _friend.attackPhysical);
    }

    [Fact]
    public void ASkillCanEndWithItsOwner()
    {
        Learn(new() { trigger = WaveStart, condition = Always, deleteOnDead = true, target = AttackTarget.AllFriends });
        _unit.TriggerPassiveSkill(WaveStart);

        _unit.Damage(1000, false, false);
        _unit.CommitDamage();

        // The friend is checked because the owner loses its own buffs by falling, whatever
        // deleteOnDead says.
        Assert.Equal(100, _friend.attackPhysical);
    }

    [Theory]
    [InlineData(Never, 0, false)]
    [InlineData(TurnNumberEqual, 1, true)]
    [InlineData(KillsGreaterOrEqual, 1, false)]
    [InlineData(LeftUnitsGreaterOrEqual, 3, true)]
    [InlineData(RightUnitsLessOrEqual, 1, false)]
    [InlineData(LeftTrickyElementsGreaterOrEqual, 2, true)]
    [InlineData(RightTrickyElementsGreaterOrEqual, 1, false)]
    [InlineData(RightLargeSwordUsersGreaterOrEqual, 2, true)]
    [InlineData(LeftHandUsersGreaterOrEqual, 1, false)]
    [InlineData(WeaponGunEquipped, 0, true)]
    [InlineData(WeaponSpearEquipped, 0, false)]
    [InlineData(CoveringKillsGreaterOrEqual, 5, true)]
    [InlineData((PassiveSkillCondition)54, 0, false)]
    public void ConditionsLookAtTheField(PassiveSkillCondition condition, int param, bool holds)
    {
        // The rows of data rely on this field: turn 1, three units on the left of which two are
        // Tricky, and two on the right with big swords. The 5 kills on the score board count for
        // CoveringKillsGreaterOrEqual but not for KillsGreaterOrEqual, which asks for 1 and still
        // fails.
        _unit.TurnBegin();
        _unit.mstWeapon = new() { weaponType = WeaponType.Gun };
        _field.Player(3);
        UnitController[] enemies = [_field.Enemy(1), _field.Enemy(2)];
        _unit.mstUnit = _friend.mstUnit = new() { battleType = UnitElementType.Tricky };
        foreach (var enemy in enemies) enemy.mstWeapon = new() { weaponType = WeaponType.BigSword };
        _field.Battlefield.UpdateScoreBoard(enemies);
        _field.Battlefield.scoreBoard.Player.KillCount = 5;

        Assert.Equal(holds, _unit.CheckPassiveSkill(condition, param));
    }

    /// <summary>
    /// Replaces whatever passives the unit had and hands over the buff itself, so no table has to
    /// be loaded.
    /// </summary>
    void Learn(MstPassiveSkill.Param skill) =>
        _unit.passiveSkills = [new() { skill = skill, buff = BattleKit.Buff(BuffFuntion.OffensePower) }];
}
