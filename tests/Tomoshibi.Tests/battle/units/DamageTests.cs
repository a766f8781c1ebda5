using static Tomoshibi.UnitController;

namespace Tomoshibi.Tests;

public sealed class DamageTests : IDisposable
{
    readonly TestField field = new();
    readonly UnitController attacker;
    readonly UnitController target;

    public DamageTests() => (attacker, target) = (field.Player(), field.Enemy());

    public void Dispose() => field.Dispose();

    HitFlags Flags => attacker.GetCurrentAttack()!.flags[0];

    [Fact]
    public void DefenceHalvesThePowerAt800()
    {
        Assert.Equal(100, attacker.Hit());

        target.baseDefensePhysical = 800;
        Assert.Equal(50, attacker.Hit());

        attacker.normalAttack!.attack1[0].mstAttack.armorPiercingFlag = 1;
        Assert.Equal(100, attacker.Hit());
    }

    [Theory]
    [InlineData(UnitElementType.Powerful, UnitElementType.Tricky, 150, HitFlags.Weak)]
    [InlineData(UnitElementType.Powerful, UnitElementType.Schemer, 67, HitFlags.Resist)]
    [InlineData(UnitElementType.Powerful, UnitElementType.Negative, 100, HitFlags.None)]
    [InlineData(UnitElementType.Negative, UnitElementType.Positive, 150, HitFlags.Weak)]
    [InlineData(UnitElementType.Positive, UnitElementType.Ten, 67, HitFlags.Resist)]
    [InlineData(UnitElementType.Ten, UnitElementType.Powerful, 100, HitFlags.None)]
    [InlineData(UnitElementType.None, UnitElementType.Ten, 100, HitFlags.None)]
    public void ElementsBeatEachOther(UnitElementType attacking, UnitElementType attacked, int damage, HitFlags flags)
    {
        attacker.mstUnit = new() { battleType = attacking };
        target.mstUnit = new() { battleType = attacked };

        Assert.Equal((damage, flags), (attacker.Hit(), Flags));
    }

    [Theory]
    [InlineData(BuffFuntion.OffensePower, 20, 120)]
    [InlineData(BuffFuntion.DebuffOffensePhysical, 20, 80)]
    [InlineData(BuffFuntion.OffenseMagic, 20, 100)]
    [InlineData(BuffFuntion.GrantPhysicalDamage, 20, 120)]
    [InlineData(BuffFuntion.DebuffGrantAllDamage, 20, 80)]
    [InlineData(BuffFuntion.RateCritical, 100, 150)]
    [InlineData(BuffFuntion.RateSmash, 100, 130)]
    [InlineData(BuffFuntion.AdditionalFixedDamage, 7, 107)]
    public void BuffsOfTheAttackerCount(BuffFuntion function, int strength, int damage)
    {
        attacker.Give(function, strength);

        Assert.Equal(damage, attacker.Hit());
    }

    [Theory]
    [InlineData(BuffFuntion.RateGuard, 100, 50, HitFlags.Guard)]
    [InlineData(BuffFuntion.AcceptAllDamage, 30, 70, HitFlags.None)]
    [InlineData(BuffFuntion.DebuffAcceptPhysicalDamage, 30, 130, HitFlags.None)]
    [InlineData(BuffFuntion.DisablePhysical, 100, 0, HitFlags.Shield)]
    [InlineData(BuffFuntion.DisableMagic, 100, 100, HitFlags.None)]
    [InlineData(BuffFuntion.ResistMultiAttack, 50, 100, HitFlags.None)]
    public void BuffsOfTheTargetCount(BuffFuntion function, int strength, int damage, HitFlags flags)
    {
        target.Give(function, strength);

        Assert.Equal((damage, flags), (attacker.Hit(), Flags));
    }

    [Fact]
    public void GuardsAndShieldsBreak()
    {
        target.Give(BuffFuntion.RateGuard);
        target.Give(BuffFuntion.DisableAll);
        attacker.Give(BuffFuntion.ImpairedGuard);
        attacker.Give(BuffFuntion.Penetration);
        Assert.Equal((100, HitFlags.Guard | HitFlags.GuardBreak | HitFlags.Shield | HitFlags.ShieldBreak), (attacker.Hit(), Flags));

        target.Give(BuffFuntion.DisableImpairedGuard);
        target.Give(BuffFuntion.DisablePenetration);
        Assert.Equal((0, HitFlags.Guard | HitFlags.Shield), (attacker.Hit(), Flags));

        attacker.Give(BuffFuntion.DisableDisablePenetration);
        Assert.Equal((50, HitFlags.Guard | HitFlags.Shield | HitFlags.ShieldBreak), (attacker.Hit(), Flags));
    }

    [Fact]
    public void AttacksOnManyAreBorneBetterByWhoeverResistsThem()
    {
        target.Give(BuffFuntion.ResistMultiAttack, 50);
        target.Give(BuffFuntion.ResistWholeAttack, 50);

        // The resistances go by the number of targets that the attack asks for, not by how many there are.
        attacker.Arm(new() { target = AttackTarget.Enemies, targetNumLv1 = 4 }, new MstAttack.Param { powerCoeffLv1 = 100 });
        Assert.Equal(50, attacker.Hit());
        attacker.Arm(new() { target = AttackTarget.Enemies, targetNumLv1 = 5 }, new MstAttack.Param { powerCoeffLv1 = 100 });
        Assert.Equal(25, attacker.Hit());
    }

    [Fact]
    public void TagsOfTheTargetMakeItHitHarder()
    {
        target.tags = [UnitTag.Cut];
        target.unitTags = [new() { tagId = 7 }];
        attacker.mstJob = new() { weakPoint = UnitTag.Cut };
        Assert.Equal((130, HitFlags.TagAttack), (attacker.Hit(), Flags));

        var part = new MstAttack.Param { powerCoeffLv1 = 100 };
        attacker.normalAttack!.attack1 = [new(part, [new() { tagId = 7, param1 = 50 }, new() { tagId = 8, param1 = 50 }])];
        Assert.Equal(195, attacker.Hit());
    }

    [Fact]
    public void SharesOfHitPointsAndFixedDamageMeetNoDefence()
    {
        target.baseDefensePhysical = 800;
        target.mstUnit = new() { battleType = UnitElementType.Ten };
        attacker.mstUnit = new() { battleType = UnitElementType.Powerful };
        attacker.Arm(
            new() { target = AttackTarget.Enemies, targetNumLv1 = 1 },
            new MstAttack.Param { powerCoeffLv1 = 10, powerSource = AttackPowerSource.RateDamage },
            new MstAttack.Param { powerCoeffLv1 = 7, powerSource = AttackPowerSource.FixedDamage });

        Assert.Equal(107, attacker.Hit());
    }

    [Fact]
    public void WhoCannotSeeMisses()
    {
        attacker.Give(BuffFuntion.AddBlind, 100, 60);
        Assert.True(attacker.Has(BuffKind.DebuffBlind));
        // A miss doesn't use up this buff.
        attacker.Give(BuffFuntion.GrantPhysicalDamage, cycleType: CycleType.Effects);
        field.Random.Value = 50;

        field.Attack(attacker);
        Assert.Equal((1000, 2), (target.hp, attacker.GetCurrentBuff().Count));
    }

    [Fact]
    public void HitsAddUpToTheWholeDamage()
    {
        attacker.normalAttack!.attackCount = 3;
        foreach (var (draw, shares) in new[] { (0, "30 30 40"), (99, "36 36 28") })
        {
            field.Random.Value = draw;
            attacker.baseAttackPhysical = draw == 0 ? 112 : 100; // the lowest draw also takes a tenth off the power

            Assert.Equal(100, attacker.Hit());
            Assert.Equal(shares, string.Join(' ', attacker.GetCurrentAttack()!.damagess[0]));
        }
    }

    [Fact]
    public void HugeNumbersStaySound()
    {
        attacker.normalAttack!.attackCount = 2;
        attacker.baseAttackPhysical = 100_000_000;
        target.baseDefensePhysical = 1;

        var damage = attacker.Hit();

        Assert.InRange(damage, 99_000_000, 100_000_000);
        Assert.Equal(damage, attacker.GetCurrentAttack()!.damagess[0].Sum());
        Assert.All(attacker.GetCurrentAttack()!.damagess[0], static hit => Assert.InRange(hit, 45_000_000, 55_000_000));
    }

    [Fact]
    public void ADefenceFarBelowNothingHarmsNobodyElse()
    {
        target.baseDefensePhysical = 800;
        target.FireBuff(target, 1, BattleKit.Buff(BuffFuntion.DebuffDefensePower, 200), null);

        Assert.Equal(80_000, attacker.Hit());
    }

    [Fact]
    public void TheFirstTargetMayCounter()
    {
        target.counterAttack = new();
        target.baseCounterRate = 100;
        attacker.Hit();
        Assert.True(target.isCounterAttack);

        // Nobody counters a counter attack.
        target.StartDirectAttack();
        attacker.BuildAttack(1, AttackMode.Normal);
        attacker.BuildSkillDamage(AttackMode.Counter, 1);
        Assert.False(target.isCounterAttack);
    }

    [Fact]
    public void AHitLands()
    {
        target.Give(BuffFuntion.AddSleep);
        target.Give(BuffFuntion.ReflectionDamage, 10);
        attacker.Give(BuffFuntion.AbsorptionDamage, 50);
        attacker.hp = 500;
        attacker.Hit();

        Assert.Equal(100, attacker.FireSkill(0, 0, 0, false));

        Assert.Equal((900, 540), (target.hp, attacker.hp));
        Assert.False(target.Has(BuffKind.DebuffSleep));
        Assert.Equal(100, target.unitScoreBoard.RecvAttackDamage);
        Assert.Equal([attacker], target.Choose(AttackTarget.Counter));
        Assert.Equal(0, attacker.FireSkill(0, 1, 0, false));
    }

    [Fact]
    public void SomeSurviveTheLastHit()
    {
        target.Damage(5000, false, false);
        Assert.Equal(0, target.hp);

        target.hp = 10;
        target.Give(BuffFuntion.WithstandHp);
        target.Damage(5000, false, false);
        Assert.Equal(1, target.hp);
    }
}
