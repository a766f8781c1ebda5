using static Tomoshibi.UnitControllerBase;

namespace Tomoshibi.Tests;

public sealed class FallAndRevivalTests : IDisposable
{
    readonly TestField field = new();
    readonly UnitController unit;

    public FallAndRevivalTests() => unit = field.Player();

    public void Dispose() => field.Dispose();

    [Fact]
    public void AUnitFallsOnceWhenTheDamageIsCommitted()
    {
        unit.Give(BuffFuntion.OffensePower);
        Assert.True(unit.CommitDamage());

        unit.Damage(1000, false, false);
        Assert.Equal(State.Idle, unit.state);
        Assert.False(unit.CommitDamage());
        Assert.Equal((State.Dead, 0, 100), (unit.state, unit.GetCurrentBuff().Count, unit.attackPhysical));
        Assert.True(unit.CommitDamage());
        Assert.Null(unit.NormalAttack(true));
    }

    [Fact]
    public void ARevivalTakesPlaceOnceTheAttackIsOver()
    {
        Fall();
        unit.FireBuff(unit, 1, BattleKit.Buff(BuffFuntion.ReviveMaxHp, 30), null);
        unit.FireBuff(unit, 1, BattleKit.Buff(BuffFuntion.ReviveMaxHp, 30), null); // a second one at the same time
        unit.FireBuff(unit, 1, BattleKit.Buff(BuffFuntion.OffensePower), null); // the same skill strengthens
        Assert.Equal((0, State.Dead), (unit.hp, unit.state));

        Assert.True(unit.CommitDamage());
        Assert.Equal((300, State.Idle, false, 200), (unit.hp, unit.state, unit.DeadRetire, unit.attackPhysical));
        Assert.False(unit.EnterSkillKnockdown);

        Fall();
        unit.FireBuff(unit, 1, BattleKit.Buff(BuffFuntion.ReviveMaxHp, 30), null);
        unit.CommitDamage();
        Assert.Equal(300, unit.hp);
    }

    [Fact]
    public void AFallenSubstituteCanBeCalledInAgain()
    {
        var substitute = field.Supporter();
        substitute.StartOnDead();

        unit.FireBuff(substitute, 1, BattleKit.Buff(BuffFuntion.ReviveMaxHp, 30), null);

        Assert.Equal((300, State.Idle, false, false), (substitute.hp, substitute.state, substitute.isDead, substitute.DeadRetire));
    }

    [Fact]
    public void TheDeadTakeNothingElse()
    {
        Fall();
        unit.Give(BuffFuntion.RecoveryMaxHp);
        unit.Give(BuffFuntion.OffensePower);
        unit.CommitDamage();

        Assert.Equal((0, 0), (unit.hp, unit.GetCurrentBuff().Count));
        unit.ContinueResurrection();
        unit.CommitDamage();
        Assert.Equal(1000, unit.hp);
    }

    void Fall()
    {
        unit.Damage(1000, false, false);
        unit.CommitDamage();
        unit.DeadRetire = unit.EnterSkillKnockdown = true;
    }
}
