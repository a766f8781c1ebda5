using static Tomoshibi.PassiveSkillCondition;
using static Tomoshibi.PassiveSkillTrigger;

namespace Tomoshibi.Tests;

public sealed class PassiveSkillTests : IDisposable
{
    readonly TestField field = new();
    readonly UnitController unit;
    readonly UnitController friend;

    public PassiveSkillTests() => (unit, friend) = (field.Player(1), field.Player(2));

    public void Dispose() => field.Dispose();

    [Fact]
    public void ASkillFiresAgainOnlyAfterItsReset()
    {
        Learn(new()
        {
            trigger = WaveStart, condition = Always, resetTrigger = WaveEnd, resetCondition = Always, target = AttackTarget.AllFriends,
        });

        Assert.True(unit.TriggerPassiveSkill(WaveStart));
        Assert.Equal((200, 200), (unit.attackPhysical, friend.attackPhysical));
        Assert.False(unit.TriggerPassiveSkill(WaveStart));
        Assert.False(unit.TriggerPassiveSkill(WaveEnd));
        Assert.True(unit.TriggerPassiveSkill(WaveStart));
        Assert.Equal(300, friend.attackPhysical);

        unit.ResetPassiveSkills();
        Assert.Equal(100, friend.attackPhysical);
    }

    [Fact]
    public void ASkillTakesItsBuffsBackWhenItsConditionNoLongerHolds()
    {
        Learn(new()
        {
            trigger = AttackEnd, condition = RestHPLessOrEqual, conditionParam = 50, deleteTrigger = AttackEnd, deleteOnNoMatch = true,
            resetTrigger = AttackEnd, resetCondition = RestHPGreaterOrEqual, resetConditionParam = 51, target = AttackTarget.AllFriends,
        });
        unit.hp = 501;
        unit.TriggerPassiveSkill(AttackEnd);
        Assert.Equal(200, friend.attackPhysical); // 50 per cent, rounded down

        unit.hp = 510;
        unit.TriggerPassiveSkill(AttackEnd);
        Assert.Equal(100, friend.attackPhysical);

        unit.hp = 10;
        unit.TriggerPassiveSkill(AttackEnd);
        Assert.Equal(200, friend.attackPhysical);
    }

    [Fact]
    public void ASkillCanEndWithItsOwner()
    {
        Learn(new() { trigger = WaveStart, condition = Always, deleteOnDead = true, target = AttackTarget.AllFriends });
        unit.TriggerPassiveSkill(WaveStart);

        unit.Damage(1000, false, false);
        unit.CommitDamage();

        Assert.Equal(100, friend.attackPhysical);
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
        unit.TurnBegin();
        unit.mstWeapon = new() { weaponType = WeaponType.Gun };
        field.Player(3);
        UnitController[] enemies = [field.Enemy(1), field.Enemy(2)];
        unit.mstUnit = friend.mstUnit = new() { battleType = UnitElementType.Tricky };
        foreach (var enemy in enemies) enemy.mstWeapon = new() { weaponType = WeaponType.BigSword };
        field.Battlefield.UpdateScoreBoard(enemies);
        field.Battlefield.scoreBoard.Player.KillCount = 5;

        Assert.Equal(holds, unit.CheckPassiveSkill(condition, param));
    }

    void Learn(MstPassiveSkill.Param skill) =>
        unit.passiveSkills = [new() { skill = skill, buff = BattleKit.Buff(BuffFuntion.OffensePower) }];
}
