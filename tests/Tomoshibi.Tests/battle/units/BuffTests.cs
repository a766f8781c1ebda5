using static Tomoshibi.BuffFuntion;

namespace Tomoshibi.Tests;

public sealed class BuffTests : IDisposable
{
    readonly TestField field = new();
    readonly UnitController unit;
    readonly UnitController other;

    public BuffTests() => (unit, other) = (field.Player(), field.Enemy());

    public void Dispose() => field.Dispose();

    int Cycle => unit.GetCurrentBuff().Single().cycle;

    [Fact]
    public void EveryLastingFunctionFeedsItsValues()
    {
        BuffFuntion[] atOnce =
        [
            None, BuffTurn, PositiveBuffRelease, NegativeBuffRelease, StateBuffRelease, RecoveryMaxHp, RecoveryMagicPower, ReviveMaxHp,
            ReviveRunaway, CoolTimeA, CoolTimeB, DebuffCoolTimeA, DebuffCoolTimeB, RecoveryATK, RateCoolTimeA, RateCoolTimeB,
            DebuffRateCoolTimeA, DebuffRateCoolTimeB,
        ];

        var fed = new HashSet<BuffKind>();
        foreach (var function in Enum.GetValues<BuffFuntion>())
        {
            unit.RemoveAllBuff();
            unit.SumBuffEffect();
            unit.Give(function, 100, 100);

            var kinds = Enum.GetValues<BuffKind>().Where(unit.Has).ToList();
            var lasts = !atOnce.Contains(function);
            Assert.Equal(
                (function, lasts ? 1 : 0, lasts && function != RateMaxHp), (function, unit.GetCurrentBuff().Count, kinds.Count > 0));
            fed.UnionWith(kinds);
        }

        Assert.Equal(Enum.GetValues<BuffKind>(), fed.Order());
    }

    [Fact]
    public void DebuffsTakeFromTheSameValueAsTheirBuffs()
    {
        unit.Give(OffensePower, 50);
        unit.Give(DebuffOffensePower, 20);
        unit.Give(Agility, 5);
        unit.Give(DebuffAgility, 8);

        Assert.Equal((130, -3), (unit.attackPhysical, unit.Net(BuffKind.BuffAddAgility)));
        // Nobody gets slower than without any buffs.
        Assert.Equal((0, 0), (unit.agility, unit._Agility));
    }

    [Fact]
    public void BuffsOfOneIdCanLastLongerInsteadOfAddingUp()
    {
        var buff = BattleKit.Buff(OffensePower, 50, cycle: 2, cycleType: CycleType.Turn);
        unit.FireBuff(unit, 1, buff, null);
        unit.FireBuff(unit, 1, buff, null);
        Assert.Equal(2, unit.GetCurrentBuff().Count);

        unit.RemoveAllBuff();
        buff.separateBuffId = true;
        unit.FireBuff(unit, 1, buff, null);
        unit.FireBuff(unit, 1, buff, null);
        Assert.Equal((4, 150), (Cycle, unit.attackPhysical));
    }

    [Fact]
    public void TurnsAndHitsWearBuffsOff()
    {
        unit.Give(OffensePower, 50, cycle: 2, cycleType: CycleType.Turn);
        unit.TurnEnd();
        Assert.Equal((1, 150), (Cycle, unit.attackPhysical));
        unit.TurnEnd();
        Assert.Equal((0, 100), (unit.GetCurrentBuff().Count, unit.attackPhysical));

        other.normalAttack!.attackCount = 3;
        unit.Give(DefensePower, 50, cycle: 3, cycleType: CycleType.Severe);
        unit.Give(OffensePower, 50, cycle: 1, cycleType: CycleType.Pack);
        other.Hit();
        other.FireSkill(0, 0, 2, false);
        other.FireSkill(0, 1, 2, false);
        Assert.Equal(2, unit.GetCurrentBuff().Count);
        other.FireSkill(0, 2, 2, false);
        Assert.Empty(unit.GetCurrentBuff());
    }

    [Theory]
    [InlineData(OffensePhysical, 1)]
    [InlineData(OffenseMagic, 2)] // the attack never looks at it
    [InlineData(OffensePower, 1)]
    [InlineData(RegenHPRate, 2)]
    public void UsesWearBuffsOff(BuffFuntion function, int left)
    {
        unit.Give(function, 10, cycle: 2, cycleType: CycleType.Effects);

        field.Attack(unit);

        Assert.Equal(left, Cycle);
    }

    [Fact]
    public void ReleasesSpareWhatPassiveSkillsGave()
    {
        var passive = new UnitController.PassiveSkillData();
        unit.FireBuff(unit, 1, BattleKit.Buff(OffensePower), passive);
        unit.Give(DefensePower);
        unit.Give(AddBurn);

        unit.Give(PositiveBuffRelease);
        Assert.Equal([OffensePower, AddBurn], unit.GetCurrentBuff().Select(static buff => buff.buffFuntion));
        unit.Give(StateBuffRelease);
        Assert.Equal([OffensePower], unit.GetCurrentBuff().Select(static buff => buff.buffFuntion));
    }

    [Theory]
    [InlineData(RecoveryMaxHp, 30, 400)]
    [InlineData(RecoveryATK, 50, 200)]
    [InlineData(RecoveryMagicPower, 50, 110)]
    public void HealingFollowsItsSource(BuffFuntion function, int param1, int hp)
    {
        unit.hp = 100;
        (other.baseAttackPhysical, other.baseAttackMagic) = (200, 20);

        other.FireBuff(unit, 1, BattleKit.Buff(function, param1), null);

        Assert.Equal(hp, unit.hp);
    }

    [Fact]
    public void AFullHealHealsFullyHoweverManyHitPointsThereAre()
    {
        (unit.hp, unit.maxHP) = (1, 3_000_000);
        unit.Give(RecoveryMaxHp);
        Assert.Equal(3_000_000, unit.hp);

        unit.hp = 1;
        unit.baseAttackPhysical = 100;
        unit.Give(DebuffOffensePower, 500);
        unit.Give(RecoveryATK);
        Assert.Equal(1, unit.hp); // a heal never hurts
    }

    [Fact]
    public void AilmentsTakeHoldLessAndLessOften()
    {
        MasterDecoder.SetupMaster(TestRules.Fill(new()
        {
            mst_antibodies = [new() { id = 2, durability = 50 }, new() { id = 4, durability = 0 }],
        }));
        unit.Initialize(null, null, null, null, null, null, null, null, false, new(), unit.entryUnit, false);
        (unit.hp, unit.maxHP) = (1000, 1000);

        // How often it takes hold, in per cent: the draw must be below it.
        var caught = 0;
        foreach (var chance in (int[])[100, 50, 50, 0, 0])
        {
            field.Random.Value = chance;
            if (chance < 100) unit.Give(AddPoison);
            Assert.Equal(caught, unit.GetCurrentBuff().Count);

            field.Random.Value = Math.Max(chance - 1, 0);
            unit.Give(AddPoison);
            if (chance > 0) caught++;
            Assert.Equal(caught, unit.GetCurrentBuff().Count);
        }
    }

    [Fact]
    public void ResistanceWardsAilmentsOff()
    {
        unit.sanity = 61;
        other.charisma = 11;
        field.Random.Value = 39;
        other.FireBuff(unit, 1, BattleKit.Buff(AddSilence), null);
        Assert.False(unit._IsSilence);

        field.Random.Value = 40;
        other.FireBuff(unit, 1, BattleKit.Buff(AddSilence), null);
        Assert.True(unit._IsSilence);

        unit.sanity = 0;
        unit.Give(DisableCharm);
        other.FireBuff(unit, 1, BattleKit.Buff(AddCharm), null);
        Assert.False(unit.isFreeze);
    }

    [Fact]
    public void SkillsCanBeHastenedAndHeldUp()
    {
        (unit.baseSkill1CoolDown, unit.skill1CoolDown) = (20, -0.5f);
        unit.Give(DebuffCoolTimeA, 5);
        Assert.Equal(5, unit.skill1CoolDown);
        unit.Give(DebuffRateCoolTimeA, 90);
        Assert.Equal(20, unit.skill1CoolDown);
        unit.Give(RateCoolTimeA, 50);
        unit.Give(CoolTimeA, 3);
        Assert.Equal(7, unit.skill1CoolDown);
        unit.Give(DisableDebuffCoolTime);
        unit.Give(DebuffCoolTimeA, 5);
        Assert.Equal(7, unit.skill1CoolDown);
    }

    [Fact]
    public void ABattleThatGoesOnGivesEverybodyTheirBuffsBack()
    {
        var passive = new UnitController.PassiveSkillData { uniqueId = 5, skill = new(), buff = BattleKit.Buff(OffensePower) };
        unit.passiveSkills = [passive];
        unit.FireBuff(other, 1, passive.buff, passive);
        var saved = JsonMapper.FromJson<GameUnitInfo>(JsonMapper.ToJson(GameUnitInfo.SnapShot(0, 0, 0, 0, [unit], null, null, [[other]])))!;

        other.RemoveAllBuff();
        unit.passiveSkills = [];
        unit.SideloadPassiveSkill(saved.players![0]!.passiveSkills);
        other.SideloadBuff([unit, other], saved.enemies![0]![0]!.buffs);

        Assert.Equal(200, other.attackPhysical);
        unit.ResetPassiveSkills();
        Assert.Equal(100, other.attackPhysical);
    }
}
