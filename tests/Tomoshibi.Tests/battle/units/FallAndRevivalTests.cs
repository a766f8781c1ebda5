/*
 * Checks that a death is settled in CommitDamage and not in Damage, and that revival buffs fired
 * after Fall wait for the next commit. The tests drive a player unit on a fresh TestField; Fall
 * leaves it dead with the flags that a revival has to clear.
 */
using static Tomoshibi.UnitControllerBase;

namespace Tomoshibi.Tests;

public sealed class FallAndRevivalTests : IDisposable
{
    readonly TestField _field = new();
    readonly UnitController _unit;

    public FallAndRevivalTests() => _unit = _field.Player();

    public void Dispose() => _field.Dispose();

    [Fact]
    public void AUnitFallsOnceWhenTheDamageIsCommitted()
    {
        _unit.Give(BuffFuntion.OffensePower);
        Assert.True(_unit.CommitDamage());

        _unit.Damage(1000, false, false);
        Assert.Equal(State.Idle, _unit.state);
        // False marks the commit in which the unit falls; the commits before and after it return
        // true, so the fall is reported once.
        Assert.False(_unit.CommitDamage());
        Assert.Equal((State.Dead, 0, 100), (_unit.state, _unit.GetCurrentBuff().Count, _unit.attackPhysical));
        Assert.True(_unit.CommitDamage());
        Assert.Null(_unit.NormalAttack(true));
    }

    [Fact]
    public void ARevivalTakesPlaceOnceTheAttackIsOver()
    {
        Fall();
        _unit.FireBuff(_unit, 1, BattleKit.Buff(BuffFuntion.ReviveMaxHp, 30), null);
        _unit.FireBuff(_unit, 1, BattleKit.Buff(BuffFuntion.ReviveMaxHp, 30), null); // a second one at the same time
        _unit.FireBuff(_unit, 1, BattleKit.Buff(BuffFuntion.OffensePower), null); // the same skill strengthens
        Assert.Equal((0, State.Dead), (_unit.hp, _unit.state));

        Assert.True(_unit.CommitDamage());
        // 30 per cent of 1000 is 300, so the second revival adds nothing, while the strengthening
        // fired on the dead unit still doubles its attack.
        Assert.Equal((300, State.Idle, false, 200), (_unit.hp, _unit.state, _unit.DeadRetire, _unit.attackPhysical));
        Assert.False(_unit.EnterSkillKnockdown);

        Fall();
        _unit.FireBuff(_unit, 1, BattleKit.Buff(BuffFuntion.ReviveMaxHp, 30), null);
        _unit.CommitDamage();
        Assert.Equal(300, _unit.hp);
    }

    [Fact]
    public void AFallenSubstituteCanBeCalledInAgain()
    {
        var substitute = _field.Supporter();
        substitute.StartOnDead();

        // No commit follows: after StartOnDead the revival already works inside FireBuff.
        _unit.FireBuff(substitute, 1, BattleKit.Buff(BuffFuntion.ReviveMaxHp, 30), null);

        Assert.Equal((300, State.Idle, false, false), (substitute.hp, substitute.state, substitute.isDead, substitute.DeadRetire));
    }

    [Fact]
    public void TheDeadTakeNothingElse()
    {
        Fall();
        _unit.Give(BuffFuntion.RecoveryMaxHp);
        _unit.Give(BuffFuntion.OffensePower);
        _unit.CommitDamage();

        // Healing and strengthening are both refused, so the commit finds nothing to revive with.
        Assert.Equal((0, 0), (_unit.hp, _unit.GetCurrentBuff().Count));
        _unit.ContinueResurrection();
        _unit.CommitDamage();
        Assert.Equal(1000, _unit.hp);
    }

    void Fall()
    {
        _unit.Damage(1000, false, false);
        _unit.CommitDamage();
        // Set by hand so that the revival test can see both flags go back to false.
        _unit.DeadRetire = _unit.EnterSkillKnockdown = true;
    }
}
