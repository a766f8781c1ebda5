/*
 * Checks the damage that a normal attack works out under elements, buffs, tags and defence, and
 * how it is split and landed. Most tests call Hit, which builds the attack and its damage but
 * takes no hit points, so a test can repeat it on the same target. An attack of 100 at full power
 * against no defence gives 100, so many expected numbers read as per cent. Flags and shares are
 * read from the attacker's current attack, and the tests of landing go on to FireSkill, Damage or
 * a whole attack.
 */
using static Tomoshibi.UnitController;

namespace Tomoshibi.Tests;

public sealed class DamageTests : IDisposable
{
    /// <summary>
    /// Draws 99 unless a test changes it, so a chance of 100 comes off and a lower one doesn't.
    /// </summary>
    readonly TestField _field = new();
    readonly UnitController _attacker;
    readonly UnitController _target;

    public DamageTests() => (_attacker, _target) = (_field.Player(), _field.Enemy());

    public void Dispose() => _field.Dispose();

    /// <summary>
    /// Belongs to the first target of the attack built last. The tuples below name Hit first, and
    /// C# evaluates them from left to right, so the flags are those of that very hit.
    /// </summary>
    HitFlags Flags => _attacker.GetCurrentAttack()!.flags[0];

    [Fact]
    public void DefenceHalvesThePowerAt800()
    {
        Assert.Equal(100, _attacker.Hit());

        // The numbers fit 800 / (800 + defence): none leaves 100, 800 leaves 50.
        _target.baseDefensePhysical = 800;
        Assert.Equal(50, _attacker.Hit());

        // The defence still stands at 800, so the full 100 shows that this part of the attack
        // passes it over.
        _attacker.normalAttack!.attack1[0].mstAttack.armorPiercingFlag = 1;
        Assert.Equal(100, _attacker.Hit());
    }

    /// <summary>
    /// An advantage gives 150 and a disadvantage 67, which is what 100 / 1.5 rounds to. Pairs
    /// without either stay at 100 and set no flag.
    /// </summary>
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
        _attacker.mstUnit = new() { battleType = attacking };
        _target.mstUnit = new() { battleType = attacked };

        Assert.Equal((damage, flags), (_attacker.Hit(), Flags));
    }

    /// <summary>
    /// The attack is physical, so OffenseMagic changes nothing. A critical adds half and a smash 30
    /// per cent.
    /// </summary>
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
        _attacker.Give(function, strength);

        Assert.Equal(damage, _attacker.Hit());
    }

    /// <summary>
    /// A guard halves the blow and a shield takes it whole. DisableMagic doesn't meet a physical
    /// attack, nor ResistMultiAttack one that asks for a single target.
    /// </summary>
    [Theory]
    [InlineData(BuffFuntion.RateGuard, 100, 50, HitFlags.Guard)]
    [InlineData(BuffFuntion.AcceptAllDamage, 30, 70, HitFlags.None)]
    [InlineData(BuffFuntion.DebuffAcceptPhysicalDamage, 30, 130, HitFlags.None)]
    [InlineData(BuffFuntion.DisablePhysical, 100, 0, HitFlags.Shield)]
    [InlineData(BuffFuntion.DisableMagic, 100, 100, HitFlags.None)]
    [InlineData(BuffFuntion.ResistMultiAttack, 50, 100, HitFlags.None)]
    public void BuffsOfTheTargetCount(BuffFuntion function, int strength, int damage, HitFlags flags)
    {
        _target.Give(function, strength);

        Assert.Equal((damage, flags), (_attacker.Hit(), Flags));
    }

    [Fact]
    public void GuardsAndShieldsBreak()
    {
        _target.Give(BuffFuntion.RateGuard);
        _target.Give(BuffFuntion.DisableAll);
        _attacker.Give(BuffFuntion.ImpairedGuard);
        _attacker.Give(BuffFuntion.Penetration);
        // The buffs pile up from step to step. Here both defences come up and both are broken, so
        // the full damage passes.
        Assert.Equal((100, HitFlags.Guard | HitFlags.GuardBreak | HitFlags.Shield | HitFlags.ShieldBreak), (_attacker.Hit(), Flags));

        _target.Give(BuffFuntion.DisableImpairedGuard);
        _target.Give(BuffFuntion.DisablePenetration);
        // The target now forbids the breaking, so the guard and the shield hold and nothing gets
        // through.
        Assert.Equal((0, HitFlags.Guard | HitFlags.Shield), (_attacker.Hit(), Flags));

        _attacker.Give(BuffFuntion.DisableDisablePenetration);
        // Lifts the ban on penetration alone: the shield breaks again, while the guard holds and
        // halves the 100.
        Assert.Equal((50, HitFlags.Guard | HitFlags.Shield | HitFlags.ShieldBreak), (_attacker.Hit(), Flags));
    }

    [Fact]
    public void AttacksOnManyAreBorneBetterByWhoeverResistsThem()
    {
        _target.Give(BuffFuntion.ResistMultiAttack, 50);
        _target.Give(BuffFuntion.ResistWholeAttack, 50);

        // The resistances go by the number of targets that the attack asks for, not by how many there are.
        _attacker.Arm(new() { target = AttackTarget.Enemies, targetNumLv1 = 4 }, new MstAttack.Param { powerCoeffLv1 = 100 });
        // Four targets bring in ResistMultiAttack only.
        Assert.Equal(50, _attacker.Hit());
        _attacker.Arm(new() { target = AttackTarget.Enemies, targetNumLv1 = 5 }, new MstAttack.Param { powerCoeffLv1 = 100 });
        // Five bring in both, one upon the other: half of a half.
        Assert.Equal(25, _attacker.Hit());
    }

    [Fact]
    public void TagsOfTheTargetMakeItHitHarder()
    {
        _target.tags = [UnitTag.Cut];
        _target.unitTags = [new() { tagId = 7 }];
        _attacker.mstJob = new() { weakPoint = UnitTag.Cut };
        // The job's weakPoint is among the target's tags, which adds 30 per cent.
        Assert.Equal((130, HitFlags.TagAttack), (_attacker.Hit(), Flags));

        var part = new MstAttack.Param { powerCoeffLv1 = 100 };
        // Tag 7 is on the target and adds its 50 per cent to the 130 of the job, 130 * 1.5 = 195.
        // Tag 8 isn't and adds nothing.
        _attacker.normalAttack!.attack1 = [new(part, [new() { tagId = 7, param1 = 50 }, new() { tagId = 8, param1 = 50 }])];
        Assert.Equal(195, _attacker.Hit());
    }

    [Fact]
    public void SharesOfHitPointsAndFixedDamageMeetNoDefence()
    {
        _target.baseDefensePhysical = 800;
        _target.mstUnit = new() { battleType = UnitElementType.Ten };
        _attacker.mstUnit = new() { battleType = UnitElementType.Powerful };
        _attacker.Arm(
            new() { target = AttackTarget.Enemies, targetNumLv1 = 1 },
            new MstAttack.Param { powerCoeffLv1 = 10, powerSource = AttackPowerSource.RateDamage },
            new MstAttack.Param { powerCoeffLv1 = 7, powerSource = AttackPowerSource.FixedDamage });

        // 10 per cent of 1000 hit points and 7 fixed points. The defence of 800 would have halved
        // them.
        Assert.Equal(107, _attacker.Hit());
    }

    [Fact]
    public void WhoCannotSeeMisses()
    {
        _attacker.Give(BuffFuntion.AddBlind, 100, 60);
        Assert.True(_attacker.Has(BuffKind.DebuffBlind));
        // A miss doesn't use up this buff.
        _attacker.Give(BuffFuntion.GrantPhysicalDamage, cycleType: CycleType.Effects);
        // Below the blindness of 60, so the attack misses; the usual 99 would hit. It is set after
        // the buffs are laid, so it doesn't bear on them.
        _field.Random.Value = 50;

        _field.Attack(_attacker);
        // The Effects buff has a single cycle, so using it would leave a count of 1.
        Assert.Equal((1000, 2), (_target.hp, _attacker.GetCurrentBuff().Count));
    }

    [Fact]
    public void HitsAddUpToTheWholeDamage()
    {
        _attacker.normalAttack!.attackCount = 3;
        foreach (var (draw, shares) in new[] { (0, "30 30 40"), (99, "36 36 28") })
        {
            _field.Random.Value = draw;
            // 112 less a tenth is 100.8, cut to 100, so both draws share out the same whole.
            _attacker.baseAttackPhysical = draw == 0 ? 112 : 100; // the lowest draw also takes a tenth off the power

            Assert.Equal(100, _attacker.Hit());
            // An even share of 33.3 goes down or up by a tenth with the draw, to 30 or 36, and the
            // last hit takes the rest: 100 - 36 - 36 = 28.
            Assert.Equal(shares, string.Join(' ', _attacker.GetCurrentAttack()!.damagess[0]));
        }
    }

    [Fact]
    public void HugeNumbersStaySound()
    {
        _attacker.normalAttack!.attackCount = 2;
        // Times a coefficient of 100 this is 10,000,000,000, more than an int holds, before the
        // per cent are divided out.
        _attacker.baseAttackPhysical = 100_000_000;
        _target.baseDefensePhysical = 1;

        var damage = _attacker.Hit();

        Assert.InRange(damage, 99_000_000, 100_000_000);
        // Compared exactly, since rounding in the shares must not lose or add a point.
        Assert.Equal(damage, _attacker.GetCurrentAttack()!.damagess[0].Sum());
        // Half of the damage, give or take a tenth.
        Assert.All(_attacker.GetCurrentAttack()!.damagess[0], static hit => Assert.InRange(hit, 45_000_000, 55_000_000));
    }

    [Fact]
    public void ADefenceFarBelowNothingHarmsNobodyElse()
    {
        _target.baseDefensePhysical = 800;
        // 800 less 200 per cent is -800, which would bring a divisor of 800 + defence to 0.
        _target.FireBuff(_target, 1, BattleKit.Buff(BuffFuntion.DebuffDefensePower, 200), null);

        // Fits a divisor kept at 1: 100 * 800 / 1.
        Assert.Equal(80_000, _attacker.Hit());
    }

    [Fact]
    public void TheFirstTargetMayCounter()
    {
        _target.counterAttack = new();
        _target.baseCounterRate = 100;
        _attacker.Hit();
        // The counter is decided while the damage is worked out, before a hit has landed.
        Assert.True(_target.isCounterAttack);

        // Nobody counters a counter attack.
        _target.StartDirectAttack();
        _attacker.BuildAttack(1, AttackMode.Normal);
        // Hit is bound to Normal, so its two steps are called by hand. The flag was set above and
        // has to be cleared on the way for the last assertion to hold.
        _attacker.BuildSkillDamage(AttackMode.Counter, 1);
        Assert.False(_target.isCounterAttack);
    }

    [Fact]
    public void AHitLands()
    {
        _target.Give(BuffFuntion.AddSleep);
        _target.Give(BuffFuntion.ReflectionDamage, 10);
        _attacker.Give(BuffFuntion.AbsorptionDamage, 50);
        _attacker.hp = 500;
        _attacker.Hit();

        // Only this lands the damage that Hit worked out, and it returns what was dealt.
        Assert.Equal(100, _attacker.FireSkill(0, 0, 0, false));

        // The attacker regains half of the 100 dealt and takes a tenth of it back: 500 + 50 - 10 =
        // 540. The blow also wakes the sleeper.
        Assert.Equal((900, 540), (_target.hp, _attacker.hp));
        Assert.False(_target.Has(BuffKind.DebuffSleep));
        Assert.Equal(100, _target.unitScoreBoard.RecvAttackDamage);
        Assert.Equal([_attacker], _target.Choose(AttackTarget.Counter));
        // The attack has a single hit, number 0, so asking for number 1 deals nothing.
        Assert.Equal(0, _attacker.FireSkill(0, 1, 0, false));
    }

    [Fact]
    public void SomeSurviveTheLastHit()
    {
        // Far more than the 1000 there are: hit points stop at 0 and don't go below.
        _target.Damage(5000, false, false);
        Assert.Equal(0, _target.hp);

        _target.hp = 10;
        // With this buff the same blow leaves 1.
        _target.Give(BuffFuntion.WithstandHp);
        _target.Damage(5000, false, false);
        Assert.Equal(1, _target.hp);
    }
}
