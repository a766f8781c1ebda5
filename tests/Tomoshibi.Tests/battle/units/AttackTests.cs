using Tomoshibi.Engine;
using static Tomoshibi.UnitSkillMotionTemplate;

namespace Tomoshibi.Tests;

public sealed class AttackTests : IDisposable
{
    readonly TestField field = new();
    readonly UnitController attacker;
    readonly UnitController target;

    public AttackTests()
    {
        (attacker, target) = (field.Player(), field.Enemy());
        target.Node.Position = new(0, 0, 10);
        target.Node.Rotation = Maths.FromEuler(new(0, 180, 0));
    }

    public void Dispose() => field.Dispose();

    [Fact]
    public void AnAttackHitsCommitsAndReturns()
    {
        target.hp = 100;
        attacker.StartDirectAttack();
        field.Attack(attacker);

        Assert.Equal((0, UnitControllerBase.State.Dead), (target.hp, target.state));
        Assert.Equal((1, 1), (attacker.unitScoreBoard.KillCount, field.Battlefield.scoreBoard.Player.KillCount));
        Assert.Equal((UnitControllerBase.State.Idle, Vector3.Zero), (attacker.state, attacker.Node.Position));
        Assert.Null(field.Battlefield.GetInAttackUnit());
    }

    [Theory]
    [InlineData(100, 1, true)]
    [InlineData(101, 1, false)]
    [InlineData(101, 4, true)] // a giant would stand before the one whom it strikes
    public void OnlyABlowThatFellsSomebodyIsFilmedFromNearby(int hp, float size, bool isFilmed)
    {
        attacker.modelSize = size;
        BattleView.Build();
        Frames.Run(Frames.Length);
        target.hp = hp;
        attacker.normalAttack!.skill = new Clip { Length = 0.5f };
        attacker.normalAttack.cameraFunction = Templates.Build(static () =>
        {
            var path = new PathCamera { m_Nodes = [new() { m_Duration = 0.3f, m_Anchor = [Mark(3).Add<PathCameraAnchor>()], m_Focus = [Mark(0).Add<PathCameraFocus>()] }] };
            return new("Shot") { Components = { path, new BlowShot { m_CameraPath = path, m_Seen = BlowShot.Seen.Both, m_OnlyFinishing = true, m_PositionReset = true, m_DestroyAtLast = true } } };
        }).Get<BlowShot>();

        var routine = attacker.NormalAttack(noPreAttack: true)!;
        var wasFilmed = false;
        while (!routine.IsDone)
        {
            Runtime.Step(Frames.Length);
            wasFilmed |= CameraController.instance!.GetLayer(CameraController.LAYER_SKILLCAMERA) is BlowShot;
        }

        Assert.Equal(isFilmed, wasFilmed);
        // The shot of the last attack doesn't film the next one.
        attacker.normalAttack.cameraFunction = null;
        attacker.NormalAttack(noPreAttack: true);
        Runtime.Step(Frames.Length);
        Assert.Null(CameraController.instance!.GetLayer(CameraController.LAYER_SKILLCAMERA));

        static Node Mark(float x) => new("Mark") { LocalPosition = new(x, 1, 0) };
    }

    /// <summary>In the scale of a small attacker, the shot would cut off the target's head.</summary>
    [Fact]
    public void WhoeverIsStruckFromAfarIsFilmedByTheirOwnSize()
    {
        attacker.Node.LocalScale = new(0.5f);
        target.modelSize = 1.5f;
        BattleView.Build();
        Frames.Run(Frames.Length);
        attacker.normalAttack!.skill = new Clip { Length = 0.5f };
        attacker.normalAttack.cameraFunction = Templates.Build(static () =>
        {
            var shot = new BlowShot { m_CameraPath = new PathCamera { m_Nodes = [new() { m_Duration = 1 }] }, m_Seen = BlowShot.Seen.Target };
            return new("Thrown") { Components = { new CFPairCamera { m_Camera2 = shot } }, Children = { new Node("Shot") { Components = { shot.m_CameraPath, shot } } } };
        }).Get<CFPairCamera>();

        attacker.NormalAttack(noPreAttack: true);
        CFPairCamera? shots = null;
        for (var i = 0; i < 100 && shots is null; i++)
        {
            Runtime.Step(Frames.Length);
            shots = CameraController.instance!.GetLayer(CameraController.LAYER_SKILLCAMERA) as CFPairCamera;
        }

        Runtime.Step(Frames.Length);
        Assert.Equal(1, shots!.m_Camera2!.Node.WorldScale.Y, 0.001f);
    }

    [Theory]
    [InlineData(SKILLTYPE.Fixed, 0)]
    [InlineData(SKILLTYPE.FaceToFace, 8)]
    public void TheAttackerStandsWhereTheSkillWantsIt(SKILLTYPE skillType, float z)
    {
        (attacker.modelSize, target.modelSize) = (1, 3);
        attacker.normalAttack!.skillType = skillType;
        attacker.normalAttack.attackFrame = [new() { frame = 45 }];
        var routine = attacker.NormalAttack(true)!;

        var struckAt = float.NaN;
        var began = 0.0;
        while (!routine.IsDone)
        {
            Runtime.Step(Frames.Length);
            if (began == 0 && attacker.Node.Position.Z == z && Time.Now >= 0.3) began = Time.Now;
            if (!float.IsNaN(struckAt) || target.hp == 1000) continue;

            struckAt = attacker.Node.Position.Z;
            Assert.InRange(Time.Now - began, 1.2, 1.6);
        }

        Assert.Equal((z, 0), (struckAt, attacker.Node.Position.Z));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoCannotActLosesTheSkillAllTheSame(bool hasTimeline)
    {
        if (hasTimeline) attacker.normalAttack!.timeline = new();
        (target.counterAttack, target.baseCounterRate) = (new(), 100);
        attacker.mstUnitAttackSkill1 = attacker.mstUnitAttackNormalAttack;
        attacker.skill1Attack = attacker.normalAttack;
        (attacker.baseSkill1CoolDown, attacker.skill1CoolDown) = (10, -5);
        attacker.Give(BuffFuntion.AddStun);
        attacker.Give(BuffFuntion.BaseCoolTimeA, 3);
        attacker.Give(BuffFuntion.AddPoison, 100, 10);
        attacker.Give(BuffFuntion.AddBleed, 100, 5);

        field.Await(attacker.Skill1Attack());

        Assert.Equal((1000, 7, 850), (target.hp, attacker.skill1CoolDown, attacker.hp));
        Assert.False(target.isCounterAttack); // to an attack that never came
    }

    [Fact]
    public void BuffsComeWithTheLastHit()
    {
        var data = attacker.normalAttack!;
        data.attackFrame = [new() { frame = 0 }, new() { frame = 30 }];
        data.attackCount = 2;
        data.buff1 = [BattleKit.Buff(BuffFuntion.DebuffDefensePower)];
        data.subBuff1 = [BattleKit.Buff(BuffFuntion.OffensePower)];
        var row = attacker.mstUnitAttackNormalAttack!;
        (row.subTarget, row.subTargetNumLv1) = (AttackTarget.Myself, 1);

        var routine = attacker.NormalAttack(true);
        Frames.Run(0.5);
        Assert.Equal((true, 0), (target.hp < 1000, target.GetCurrentBuff().Count));
        field.Await(routine);
        Assert.Equal((900, 1, 1), (target.hp, target.GetCurrentBuff().Count, attacker.GetCurrentBuff().Count));
    }

    [Fact]
    public void HitsThatATimelineDoesNotComeToLandAtItsEnd()
    {
        var data = attacker.normalAttack!;
        (data.timeline, data.attackCount, data.maxVoicePlayCh, data.maxSEPlayCh) = (new(), 3, 2, 2);
        data.buff1 = [BattleKit.Buff(BuffFuntion.DebuffDefensePower)];
        var fog = Surroundings.Fog = new(true, Color.Black, FogMode.Linear, 0, 1, 2);

        var routine = attacker.NormalAttack(true);
        field.Await(routine);

        Assert.Equal((900, 1, fog), (target.hp, target.GetCurrentBuff().Count, Surroundings.Fog));
        Assert.Equal((0, 0), (EventVoiceAudio.s_PlayCHMask, EventSEAudio.s_PlayCHMask));
        attacker.TimeLineAttackFire(false, 0, false);
        Assert.Equal(900, target.hp);
    }

    [Theory]
    [InlineData(10, 0.5)]
    [InlineData(0, 0)] // a fault of the content: it lands at once
    public void BulletsStrikeWhenTheyLand(float speed, double seconds)
    {
        Log.Write = (_, _) => { };
        var bullet = new Node("Arrow");
        bullet.Add<LongRangeBullet>().m_Speed = speed;
        bullet.Active = false;
        target.Node.Position = new(0, 0, 5);
        var landed = 0;

        var shot = bullet.Copy();
        shot.Active = true;
        var flight = shot.Get<BulletBase>()!.Fire(target.Node.Position, Vector3.Zero, true, null, () => landed++);
        Frames.Run(seconds / 2);
        if (seconds > 0) Assert.Equal((0, true), (landed, shot.Position.Y > 0));
        Frames.Run(seconds / 2 + Frames.Length);

        Assert.Equal((1, true, target.Node.Position), (landed, flight.IsDone, shot.Position));
        Frames.Run(Frames.Length);
        Assert.True(shot.IsDestroyed);
    }

    [Fact]
    public void BurnsHurtAndRegenerationHealsBeforeAnAttack()
    {
        Assert.Null(attacker.PreAttack());

        attacker.hp = 500;
        attacker.Give(BuffFuntion.RegenHPRate, 5);
        attacker.Give(BuffFuntion.RecoveryRate, 20);
        field.Await(attacker.PreAttack());
        Assert.Equal(560, attacker.hp);

        attacker.Give(BuffFuntion.AddBurn, 100, 3);
        field.Await(attacker.PreAttack());
        Assert.Equal(590, attacker.hp);
    }

    [Fact]
    public void ADoubleAttackFollowsByChance()
    {
        attacker.doubleAttack = attacker.normalAttack;
        attacker.luck = 1;
        field.Random.Value = 9;
        attacker.NormalAttack(true);
        Assert.True(attacker.isDoubleAttack);

        field.Random.Value = 10;
        attacker.NormalAttack(true);
        Assert.False(attacker.isDoubleAttack);
    }
}
