/*
 * Checks how TickWave fills the turn gauge, which buffs LeaveWave removes, and how CooldownLock
 * stops the cooldown clocks. The random draw is fixed at 1, so the agility drawn for a turn is
 * known.
 */
namespace Tomoshibi.Tests;

public sealed class TurnGaugeTests : IDisposable
{
    readonly TestField _field = new(draw: 1);

    public void Dispose() => _field.Dispose();

    [Fact]
    public void TheGaugeGrowsByAgility()
    {
        var unit = _field.Player();
        unit.baseAgility = 20;
        unit.mstUnit = new() { minInitAgility = 3, maxInitAgility = 5 };

        unit.InitWave();
        // A draw of 1 above the minimum of 3 gives 4, and the gauge starts at 20 + 4. Four more
        // ticks of 24 make 120.
        Assert.Equal((4, 24), (unit.turnAgility, unit.vitality));
        for (var i = 0; i < 4; i++) unit.TickWave();
        Assert.Equal(120, unit.vitality);

        _field.Random.Value = 99;
        unit.AttackQing();
        // An attack empties the gauge and draws anew, and 99 ends at the maximum of 5.
        Assert.Equal((5, 0), (unit.turnAgility, unit.vitality));

        unit.Give(BuffFuntion.AddCapture, 100, 99);
        unit.TickWave();
        Assert.Equal(20, unit.vitality);
    }

    [Fact]
    public void SomeBuffsStayBehindWithTheWave()
    {
        var unit = _field.Player();
        unit.Give(BuffFuntion.OffensePower);
        unit.FireBuff(unit, 1, new() { buffFuntion = BuffFuntion.OffensePower, param1Lv1 = 50, deleteOnLeaveWave = true }, null);

        unit.LeaveWave();

        // The flagged 50 per cent goes, the plain 100 stays.
        Assert.Equal(200, unit.attackPhysical);
    }

    [Fact]
    public void CooldownsStandStillWhileALockIsHeld()
    {
        Frames.Run(0.05);
        using (new CooldownLock())
        {
            var second = new CooldownLock();
            second.Dispose();
            // A second Dispose must not release the outer lock, or time would run again here.
            second.Dispose();
            Assert.Equal(0, CooldownLock.deltaTime);
        }

        CooldownLock.SkillALock();
        // This lock stops only the clock of skill A.
        Assert.Equal((0.05f, 0), (CooldownLock.deltaTime, CooldownLock.skillADeltaTime));
        // The skill was never finished: a new battle must not suffer from it.
        new Engine.Node().Add<GameController>();
        Assert.Equal(0.05f, CooldownLock.skillADeltaTime);
    }
}
