using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>Always draws the same place of a range: 0 lets everything happen that can, 99 nothing that need not.</summary>
sealed class FixedRandom(int value) : Random
{
    public int Value { get; set; } = value;

    public override int Next(int maxValue) => Math.Min(Value, maxValue - 1);

    public override int Next(int minValue, int maxValue) => minValue + Next(maxValue - minValue);
}

/// <summary>A battlefield without a map, for units that a test makes up.</summary>
sealed class TestField : IDisposable
{
    readonly List<UnitController?> _players = [];
    readonly List<UnitController?> _enemies = [];
    UnitController? _supporter;

    public TestField(int draw = 99)
    {
        Random = new(draw);
        Runtime.Start(new() { Random = Random });
        MasterDecoder.SetupMaster(TestRules.Fill(new()));
    }

    public FixedRandom Random { get; }

    public Battlefield Battlefield => Battlefield.instance!;

    public void Dispose() => Runtime.Stop();

    /// <summary>A fighter with 1000 hit points whose normal attack hits one enemy once, with its physical attack of 100.</summary>
    public UnitController Player(int x = 1, int z = 1) => Add(_players, new Node().Add<UnitControllerPlayer>(), x, z);

    public UnitController Enemy(int x = 1, int z = 1) => Add(_enemies, new Node().Add<UnitControllerNonePlayer>(), x, z);

    public UnitController Supporter()
    {
        _supporter = Player(0, 0);
        _players.Remove(_supporter);
        Begin();
        return _supporter;
    }

    /// <summary>Lets a unit make its normal attack, from beginning to end.</summary>
    public void Attack(UnitController unit) => Await(unit.NormalAttack(noPreAttack: true));

    public void Await(Routine? routine)
    {
        for (var i = 0; routine is { IsDone: false }; i++)
        {
            Assert.True(i < 1000, "It never ends.");
            Runtime.Step(Frames.Length);
        }
    }

    UnitController Add(List<UnitController?> side, UnitController unit, int x, int z)
    {
        unit.entryUnit = new() { isPlayerSide = side == _players, posX = x, posZ = z, uniqueId = GameStateSave.GenUniqueId() };
        (unit.hp, unit.maxHP, unit.baseAttackPhysical, unit.state) = (1000, 1000, 100, UnitControllerBase.State.Idle);
        unit.Arm(new() { target = AttackTarget.Enemies, targetNumLv1 = 1 }, new MstAttack.Param { powerCoeffLv1 = 100 });
        side.Add(unit);
        Begin();
        return unit;
    }

    void Begin()
    {
        Battlefield.instance?.Node.Destroy();
        new Node("Battlefield").Add<Battlefield>().Initialize(new(), null, _players, _supporter, null, [_enemies], 0);
    }
}

static class BattleKit
{
    /// <summary>Gives the unit another normal attack.</summary>
    public static void Arm(this UnitController unit, MstUnitAttack.Param row, params MstAttack.Param[] parts)
    {
        unit.mstUnitAttackNormalAttack = row;
        unit.normalAttack = new()
        {
            attackCount = 1,
            attackFrame = [new()],
            attack1 = [.. parts.Select(static part => new UnitController.AttackMaster(part, []))],
        };
    }

    /// <summary>Whom the unit would choose.</summary>
    public static UnitController[] Choose(
        this UnitController unit, AttackTarget target, int count = 1, UnitTag tag = UnitTag.None) =>
        [.. unit.PickUpTarget(target, count, false, tag, AttackTargetExtent.None, 0).Select(static chosen => chosen.unit)];

    /// <summary>Lays a buff on the unit, as from itself.</summary>
    public static void Give(
        this UnitController unit, BuffFuntion function, int param1 = 100, int param2 = 0, int cycle = 1,
        CycleType cycleType = CycleType.None) =>
        unit.FireBuff(unit, 1, Buff(function, param1, param2, cycle, cycleType), null);

    public static MstBuff.Param Buff(
        BuffFuntion function, int param1 = 100, int param2 = 0, int cycle = 1, CycleType cycleType = CycleType.None) => new()
    {
        id = 1,
        buffFuntion = function,
        param1Lv1 = param1,
        param2Lv1 = param2,
        cycleLv1 = cycle,
        cycleType = cycleType,
        buffType = function is >= BuffFuntion.AddBurn and <= BuffFuntion.AddDecay ? BuffType.State : BuffType.Good,
    };

    /// <summary>The damage of the unit's normal attack, all targets together.</summary>
    public static int Hit(this UnitController unit)
    {
        unit.BuildAttack(1, UnitController.AttackMode.Normal);
        return unit.BuildSkillDamage(UnitController.AttackMode.Normal, 1);
    }
}
