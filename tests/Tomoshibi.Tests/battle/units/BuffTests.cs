/*
 * Lays buffs on units and checks the values, hit points, cooldowns and remaining cycles that
 * follow. Most tests use Give, which fires a buff from the unit at itself at level 1; where the
 * giver matters, FireBuff is called with another unit as its source. The buffs that BattleKit
 * makes share the id 1, so they add up unless separateBuffId joins them. Chances are drawn from
 * the field's FixedRandom, which stands at 99 unless a test sets it, so a chance of 100 is sure to
 * pass.
 */
using static Tomoshibi.BuffFuntion;

namespace Tomoshibi.Tests;

public sealed class BuffTests : IDisposable
{
    readonly TestField _field = new();
    readonly UnitController _unit;
    readonly UnitController _other;

    public BuffTests() => (_unit, _other) = (_field.Player(), _field.Enemy());

    public void Dispose() => _field.Dispose();

    /// <summary>
    /// Single throws unless the unit has exactly one buff, so reading the cycle checks their number
    /// too.
    /// </summary>
    int Cycle => _unit.GetCurrentBuff().Single().cycle;

    [Fact]
    public void EveryLastingFunctionFeedsItsValues()
    {
        // These act once and leave no buff behind. A new function of that kind has to be entered
        // here, or the count below fails.
        BuffFuntion[] atOnce =
        [
            None, BuffTurn, PositiveBuffRelease, NegativeBuffRelease, StateBuffRelease, RecoveryMaxHp, RecoveryMagicPower, ReviveMaxHp,
            ReviveRunaway, CoolTimeA, CoolTimeB, DebuffCoolTimeA, DebuffCoolTimeB, RecoveryATK, RateCoolTimeA, RateCoolTimeB,
            DebuffRateCoolTimeA, DebuffRateCoolTimeB,
        ];

        var fed = new HashSet<BuffKind>();
        foreach (var function in Enum.GetValues<BuffFuntion>())
        {
            // Clears what the last function left and sums again, so that Has answers for the new
            // one alone.
            _unit.RemoveAllBuff();
            _unit.SumBuffEffect();
            _unit.Give(function, 100, 100);

            var kinds = Enum.GetValues<BuffKind>().Where(_unit.Has).ToList();
            var lasts = !atOnce.Contains(function);
            // The function stands on both sides so that a failure names it. RateMaxHp is the
            // exception: its buff lasts but feeds no BuffKind.
            Assert.Equal(
                (function, lasts ? 1 : 0, lasts && function != RateMaxHp), (function, _unit.GetCurrentBuff().Count, kinds.Count > 0));
            fed.UnionWith(kinds);
        }

        // Together the functions must reach all kinds, so a BuffKind that nothing feeds fails
        // here.
        Assert.Equal(Enum.GetValues<BuffKind>(), fed.Order());
    }

    [Fact]
    public void DebuffsTakeFromTheSameValueAsTheirBuffs()
    {
        _unit.Give(OffensePower, 50);
        _unit.Give(DebuffOffensePower, 20);
        _unit.Give(Agility, 5);
        _unit.Give(DebuffAgility, 8);

        // 100 + 50 - 20 = 130 per cent of an attack of 100. The net agility may go below zero, 5 -
        // 8 = -3.
        Assert.Equal((130, -3), (_unit.attackPhysical, _unit.Net(BuffKind.BuffAddAgility)));
        // Nobody gets slower than without any buffs.
        Assert.Equal((0, 0), (_unit.agility, _unit._Agility));
    }

    [Fact]
    public void BuffsOfOneIdCanLastLongerInsteadOfAddingUp()
    {
        var buff = BattleKit.Buff(OffensePower, 50, cycle: 2, cycleType: CycleType.Turn);
        _unit.FireBuff(_unit, 1, buff, null);
        _unit.FireBuff(_unit, 1, buff, null);
        Assert.Equal(2, _unit.GetCurrentBuff().Count);

        _unit.RemoveAllBuff();
        buff.separateBuffId = true;
        _unit.FireBuff(_unit, 1, buff, null);
        _unit.FireBuff(_unit, 1, buff, null);
        // One buff is left with the cycles of both, 2 + 2, and its strength counts once: 150, not
        // 200.
        Assert.Equal((4, 150), (Cycle, _unit.attackPhysical));
    }

    [Fact]
    public void TurnsAndHitsWearBuffsOff()
    {
        _unit.Give(OffensePower, 50, cycle: 2, cycleType: CycleType.Turn);
        _unit.TurnEnd();
        Assert.Equal((1, 150), (Cycle, _unit.attackPhysical));
        _unit.TurnEnd();
        Assert.Equal((0, 100), (_unit.GetCurrentBuff().Count, _unit.attackPhysical));

        _other.normalAttack!.attackCount = 3;
        _unit.Give(DefensePower, 50, cycle: 3, cycleType: CycleType.Severe);
        _unit.Give(OffensePower, 50, cycle: 1, cycleType: CycleType.Pack);
        // Hit only works the damage out; the FireSkill calls then land its hits, numbered 0 to 2.
        // Severe loses a cycle with a hit, 3 in all, and Pack one with the whole attack, so both
        // buffs end at the last hit.
        _other.Hit();
        _other.FireSkill(0, 0, 2, false);
        _other.FireSkill(0, 1, 2, false);
        Assert.Equal(2, _unit.GetCurrentBuff().Count);
        _other.FireSkill(0, 2, 2, false);
        Assert.Empty(_unit.GetCurrentBuff());
    }

    /// <summary>
    /// An Effects buff loses a cycle only when the attack uses its value. The attack is physical,
    /// which spares OffenseMagic, and it runs without PreAttack, where regeneration would heal.
    /// </summary>
    [Theory]
    [InlineData(OffensePhysical, 1)]
    [InlineData(OffenseMagic, 2)] // the attack never looks at it
    [InlineData(OffensePower, 1)]
    [InlineData(RegenHPRate, 2)]
    public void UsesWearBuffsOff(BuffFuntion function, int left)
    {
        _unit.Give(function, 10, cycle: 2, cycleType: CycleType.Effects);

        _field.Attack(_unit);

        Assert.Equal(left, Cycle);
    }

    [Fact]
    public void ReleasesSpareWhatPassiveSkillsGave()
    {
        var passive = new UnitController.PassiveSkillData();
        _unit.FireBuff(_unit, 1, BattleKit.Buff(OffensePower), passive);
        _unit.Give(DefensePower);
        _unit.Give(AddBurn);

        _unit.Give(PositiveBuffRelease);
        // DefensePower goes, as it doesn't come from a passive skill. The burn stays, because
        // BattleKit gives it the type State, and goes with the next release.
        Assert.Equal([OffensePower, AddBurn], _unit.GetCurrentBuff().Select(static buff => buff.buffFuntion));
        _unit.Give(StateBuffRelease);
        Assert.Equal([OffensePower], _unit.GetCurrentBuff().Select(static buff => buff.buffFuntion));
    }

    /// <summary>
    /// From 100 hit points: 30 per cent of 1000, 50 per cent of the healer's attack of 200, or 50
    /// per cent of its magic of 20. The healer's attack differs from the target's 100, so using the
    /// wrong unit's would show.
    /// </summary>
    [Theory]
    [InlineData(RecoveryMaxHp, 30, 400)]
    [InlineData(RecoveryATK, 50, 200)]
    [InlineData(RecoveryMagicPower, 50, 110)]
    public void HealingFollowsItsSource(BuffFuntion function, int param1, int hp)
    {
        _unit.hp = 100;
        (_other.baseAttackPhysical, _other.baseAttackMagic) = (200, 20);

        _other.FireBuff(_unit, 1, BattleKit.Buff(function, param1), null);

        Assert.Equal(hp, _unit.hp);
    }

    [Fact]
    public void AFullHealHealsFullyHoweverManyHitPointsThereAre()
    {
        (_unit.hp, _unit.maxHP) = (1, 3_000_000);
        _unit.Give(RecoveryMaxHp);
        Assert.Equal(3_000_000, _unit.hp);

        _unit.hp = 1;
        _unit.baseAttackPhysical = 100;
        // Takes the attack below zero, 100 less 500 per cent, so that healing by a share of it
        // would be negative.
        _unit.Give(DebuffOffensePower, 500);
        _unit.Give(RecoveryATK);
        Assert.Equal(1, _unit.hp); // a heal never hurts
    }

    [Fact]
    public void AilmentsTakeHoldLessAndLessOften()
    {
        // From the second time on the chance is 50, from the fourth on 0: a row holds until the
        // next higher id.
        MasterDecoder.SetupMaster(TestRules.Fill(new()
        {
            mst_antibodies = [new() { id = 2, durability = 50 }, new() { id = 4, durability = 0 }],
        }));
        _unit.Initialize(null, null, null, null, null, null, null, null, false, new(), _unit.entryUnit, false);
        (_unit.hp, _unit.maxHP) = (1000, 1000);

        // How often it takes hold, in per cent: the draw must be below it.
        var caught = 0;
        foreach (var chance in (int[])[100, 50, 50, 0, 0])
        {
            // A draw equal to the chance must fail. Trying it before the one that succeeds also
            // shows that a failed try doesn't count as a time.
            _field.Random.Value = chance;
            // FixedRandom cuts a draw of 100 to 99, which would pass, so the first round leaves
            // this try out.
            if (chance < 100) _unit.Give(AddPoison);
            Assert.Equal(caught, _unit.GetCurrentBuff().Count);

            // One below the chance passes. At a chance of 0 even the lowest draw fails.
            _field.Random.Value = Math.Max(chance - 1, 0);
            _unit.Give(AddPoison);
            if (chance > 0) caught++;
            Assert.Equal(caught, _unit.GetCurrentBuff().Count);
        }
    }

    [Fact]
    public void ResistanceWardsAilmentsOff()
    {
        _unit.sanity = 61;
        _other.charisma = 11;
        // The two values above come to a resistance of 40: a draw of 39 wards the ailment off, 40
        // lets it through. A low draw helps the target here.
        _field.Random.Value = 39;
        _other.FireBuff(_unit, 1, BattleKit.Buff(AddSilence), null);
        Assert.False(_unit._IsSilence);

        _field.Random.Value = 40;
        _other.FireBuff(_unit, 1, BattleKit.Buff(AddSilence), null);
        Assert.True(_unit._IsSilence);

        // With no sanity to resist by, DisableCharm has to keep the charm off.
        _unit.sanity = 0;
        _unit.Give(DisableCharm);
        _other.FireBuff(_unit, 1, BattleKit.Buff(AddCharm), null);
        Assert.False(_unit.isFreeze);
    }

    [Fact]
    public void SkillsCanBeHastenedAndHeldUp()
    {
        (_unit.baseSkill1CoolDown, _unit.skill1CoolDown) = (20, -0.5f);
        _unit.Give(DebuffCoolTimeA, 5);
        // A cooldown below zero counts as 0, so this is 5 and not 4.5.
        Assert.Equal(5, _unit.skill1CoolDown);
        _unit.Give(DebuffRateCoolTimeA, 90);
        // 90 per cent of 20 would make 5 + 18 = 23, but the base of 20 is the limit.
        Assert.Equal(20, _unit.skill1CoolDown);
        _unit.Give(RateCoolTimeA, 50);
        _unit.Give(CoolTimeA, 3);
        // 20 less half is 10, less 3 is 7.
        Assert.Equal(7, _unit.skill1CoolDown);
        _unit.Give(DisableDebuffCoolTime);
        _unit.Give(DebuffCoolTimeA, 5);
        Assert.Equal(7, _unit.skill1CoolDown);
    }

    [Fact]
    public void ABattleThatGoesOnGivesEverybodyTheirBuffsBack()
    {
        var passive = new UnitController.PassiveSkillData { uniqueId = 5, skill = new(), buff = BattleKit.Buff(OffensePower) };
        _unit.passiveSkills = [passive];
        _unit.FireBuff(_other, 1, passive.buff, passive);
        var carried = Carried();
        // Going through JSON and back makes sure that only what the save holds can return.
        var saved = JsonMapper.FromJson<GameUnitInfo>(JsonMapper.ToJson(GameUnitInfo.SnapShot(0, 0, 0, 0, [_unit], null, null, [[_other]])))!;

        _other.RemoveAllBuff();
        _unit.passiveSkills = [];
        // The giver gets its skills back before the other unit gets the buff that stems from them.
        _unit.SideloadPassiveSkill(saved.players![0]!.passiveSkills);
        _other.SideloadBuff([_unit, _other], saved.enemies![0]![0]!.buffs);

        Assert.Equal(200, _other.attackPhysical);
        Assert.Equal(carried, Carried());
        // Resetting the giver's skills takes the buff off the other unit, so the loaded buff must
        // be tied to the loaded skill again.
        _unit.ResetPassiveSkills();
        Assert.Equal(100, _other.attackPhysical);

        (BuffFuntion, int, int, CycleType, int)[] Carried() =>
            [.. _other.GetCurrentBuff().Select(static buff => (buff.buffFuntion, buff.param1, buff.param2, buff.cycleType, buff.cycle))];
    }
}
