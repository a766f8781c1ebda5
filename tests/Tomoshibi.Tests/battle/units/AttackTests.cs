/*
 * Runs a unit's attacks, skills and bullets through the engine's frames and checks what they leave
 * behind: hit points, positions, buffs, cooldowns and camera layers. The constructor sets one
 * player against one enemy on a TestField, with 1000 hit points and an attack of 100 on either
 * side, so a plain hit takes 100. Tests that need to see the middle of an attack hold its Routine
 * and step Runtime themselves; the others let TestField run it to its end. The field starts
 * Runtime, and disposing it stops Runtime again.
 */
using Tomoshibi.Engine;
using static Tomoshibi.UnitSkillMotionTemplate;

namespace Tomoshibi.Tests;

public sealed class AttackTests : IDisposable
{
    readonly TestField _field = new();
    readonly UnitController _attacker;
    readonly UnitController _target;

    /// <summary>
    /// Player and Enemy both rebuild the battlefield around the units made so far, so the one that
    /// holds both units is there only after the second call.
    /// </summary>
    public AttackTests()
    {
        (_attacker, _target) = (_field.Player(), _field.Enemy());
        // The attacker stays at the origin, so the target stands 10 ahead of it along Z, turned
        // half round to face it.
        _target.Node.Position = new(0, 0, 10);
        _target.Node.Rotation = Maths.FromEuler(new(0, 180, 0));
    }

    public void Dispose() => _field.Dispose();

    [Fact]
    public void AnAttackHitsCommitsAndReturns()
    {
        // Just what one hit takes, so it kills, and both kill counters, the unit's own and that of
        // the player's side, go to 1.
        _target.hp = 100;
        _attacker.StartDirectAttack();
        _field.Attack(_attacker);

        Assert.Equal((0, UnitControllerBase.State.Dead), (_target.hp, _target.state));
        Assert.Equal((1, 1), (_attacker.unitScoreBoard.KillCount, _field.Battlefield.scoreBoard.Player.KillCount));
        Assert.Equal((UnitControllerBase.State.Idle, Vector3.Zero), (_attacker.state, _attacker.Node.Position));
        Assert.Null(_field.Battlefield.GetInAttackUnit());
    }

    /// <summary>
    /// At 100 hit points the blow of 100 fells the target and the shot plays; at 101 it leaves 1,
    /// and m_OnlyFinishing holds the shot back for an attacker of size 1.
    /// </summary>
    [Theory]
    [InlineData(100, 1, true)]
    [InlineData(101, 1, false)]
    [InlineData(101, 4, true)] // a giant would stand before the one whom it strikes
    public void OnlyABlowThatFellsSomebodyIsFilmedFromNearby(int hp, float size, bool isFilmed)
    {
        _attacker.modelSize = size;
        BattleView.Build();
        Frames.Run(Frames.Length);
        _target.hp = hp;
        _attacker.normalAttack!.skill = new Clip { Length = 0.5f };
        _attacker.normalAttack.cameraFunction = Templates.Build(static () =>
        {
            var path = new PathCamera { m_Nodes = [new() { m_Duration = 0.3f, m_Anchor = [Mark(3).Add<PathCameraAnchor>()], m_Focus = [Mark(0).Add<PathCameraFocus>()] }] };
            var shot = new BlowShot { m_CameraPath = path, m_Seen = BlowShot.Seen.Both, m_OnlyFinishing = true, m_PositionReset = true, m_DestroyAtLast = true };
            return new("Shot") { Components = { path, shot } };
        }).Get<BlowShot>();

        var routine = _attacker.NormalAttack(noPreAttack: true)!;
        var wasFilmed = false;
        while (!routine.IsDone)
        {
            Runtime.Step(Frames.Length);
            // The path lasts 0.3 s and the clip 0.5 s, so the shot can be gone again when the
            // routine is done. The flag keeps what an earlier frame showed.
            wasFilmed |= CameraController.instance!.GetLayer(CameraController.LAYER_SKILLCAMERA) is BlowShot;
        }

        Assert.Equal(isFilmed, wasFilmed);
        // The shot of the last attack doesn't film the next one.
        _attacker.normalAttack.cameraFunction = null;
        _attacker.NormalAttack(noPreAttack: true);
        Runtime.Step(Frames.Length);
        Assert.Null(CameraController.instance!.GetLayer(CameraController.LAYER_SKILLCAMERA));

        static Node Mark(float x) => new("Mark") { LocalPosition = new(x, 1, 0) };
    }

    /// <summary>In the scale of a small attacker, the shot would cut off the target's head.</summary>
    [Fact]
    public void WhoeverIsStruckFromAfarIsFilmedByTheirOwnSize()
    {
        _attacker.Node.LocalScale = new(0.5f);
        _target.modelSize = 1.5f;
        BattleView.Build();
        Frames.Run(Frames.Length);
        _attacker.normalAttack!.skill = new Clip { Length = 0.5f };
        _attacker.normalAttack.cameraFunction = Templates.Build(static () =>
        {
            var shot = new BlowShot { m_CameraPath = new PathCamera { m_Nodes = [new() { m_Duration = 1 }] }, m_Seen = BlowShot.Seen.Target };
            return new("Thrown") { Components = { new CFPairCamera { m_Camera2 = shot } }, Children = { new Node("Shot") { Components = { shot.m_CameraPath, shot } } } };
        }).Get<CFPairCamera>();

        _attacker.NormalAttack(noPreAttack: true);
        CFPairCamera? shots = null;
        // The shot comes up some way into the attack. The limit of 100 frames ends the wait if it
        // doesn't, and the test then fails on the null below.
        for (var i = 0; i < 100 && shots is null; i++)
        {
            Runtime.Step(Frames.Length);
            shots = CameraController.instance!.GetLayer(CameraController.LAYER_SKILLCAMERA) as CFPairCamera;
        }

        Runtime.Step(Frames.Length);
        // Taking over the attacker's scale would give 0.5 here.
        Assert.Equal(1, shots!.m_Camera2!.Node.WorldScale.Y, 0.001f);
    }

    /// <summary>
    /// With sizes 1 and 3, FaceToFace puts the attacker at 8, which leaves 2, half the sum of the
    /// sizes, to the target at 10. Fixed leaves it at the origin.
    /// </summary>
    [Theory]
    [InlineData(SKILLTYPE.Fixed, 0)]
    [InlineData(SKILLTYPE.FaceToFace, 8)]
    public void TheAttackerStandsWhereTheSkillWantsIt(SKILLTYPE skillType, float z)
    {
        (_attacker.modelSize, _target.modelSize) = (1, 3);
        _attacker.normalAttack!.skillType = skillType;
        _attacker.normalAttack.attackFrame = [new() { frame = 45 }];
        var routine = _attacker.NormalAttack(true)!;

        // NaN stands for no hit yet. It equals no number, so the last assertion also fails if the
        // blow doesn't land.
        var struckAt = float.NaN;
        var began = 0.0;
        while (!routine.IsDone)
        {
            Runtime.Step(Frames.Length);
            // Set once, when the attacker has reached its place. Under Fixed it stands there from
            // the start, so the bound of 0.3 s picks the moment instead.
            if (began == 0 && _attacker.Node.Position.Z == z && Time.Now >= 0.3) began = Time.Now;
            // Lets only the first frame that shows lost hit points through, so place and time are
            // taken once.
            if (!float.IsNaN(struckAt) || _target.hp == 1000) continue;

            struckAt = _attacker.Node.Position.Z;
            // Frame 45 comes to 1.5 s at 30 frames a second, which lies in this range.
            Assert.InRange(Time.Now - began, 1.2, 1.6);
        }

        Assert.Equal((z, 0), (struckAt, _attacker.Node.Position.Z));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoCannotActLosesTheSkillAllTheSame(bool hasTimeline)
    {
        if (hasTimeline) _attacker.normalAttack!.timeline = new();
        (_target.counterAttack, _target.baseCounterRate) = (new(), 100);
        // Skill 1 borrows the normal attack's row and data, so it would hurt the target if the
        // stun let it through.
        _attacker.mstUnitAttackSkill1 = _attacker.mstUnitAttackNormalAttack;
        _attacker.skill1Attack = _attacker.normalAttack;
        (_attacker.baseSkill1CoolDown, _attacker.skill1CoolDown) = (10, -5);
        _attacker.Give(BuffFuntion.AddStun);
        _attacker.Give(BuffFuntion.BaseCoolTimeA, 3);
        _attacker.Give(BuffFuntion.AddPoison, 100, 10);
        _attacker.Give(BuffFuntion.AddBleed, 100, 5);

        _field.Await(_attacker.Skill1Attack());

        // The cooldown starts although nothing was struck: 10 less the 3 of BaseCoolTimeA is 7.
        // Poison and bleeding take 10 and 5 per cent of the same 1000, so 1000 - 100 - 50 = 850;
        // if one took its share of what the other left, it would be 855.
        Assert.Equal((1000, 7, 850), (_target.hp, _attacker.skill1CoolDown, _attacker.hp));
        Assert.False(_target.isCounterAttack); // to an attack that never came
    }

    [Fact]
    public void BuffsComeWithTheLastHit()
    {
        var data = _attacker.normalAttack!;
        data.attackFrame = [new() { frame = 0 }, new() { frame = 30 }];
        data.attackCount = 2;
        data.buff1 = [BattleKit.Buff(BuffFuntion.DebuffDefensePower)];
        data.subBuff1 = [BattleKit.Buff(BuffFuntion.OffensePower)];
        var row = _attacker.mstUnitAttackNormalAttack!;
        (row.subTarget, row.subTargetNumLv1) = (AttackTarget.Myself, 1);

        var routine = _attacker.NormalAttack(true);
        // Half a second in, the hit of frame 0 has landed and that of frame 30 has not, so hit
        // points are down while the buff is still missing.
        Frames.Run(0.5);
        Assert.Equal((true, 0), (_target.hp < 1000, _target.GetCurrentBuff().Count));
        _field.Await(routine);
        // The two hits share the damage of 100 instead of dealing it twice. The subBuff1 lies on
        // the attacker, since subTarget is Myself.
        Assert.Equal((900, 1, 1), (_target.hp, _target.GetCurrentBuff().Count, _attacker.GetCurrentBuff().Count));
    }

    /// <summary>
    /// The timeline is empty and calls for none of the three hits, so the end of the attack has to
    /// bring them, along with the buff.
    /// </summary>
    [Fact]
    public void HitsThatATimelineDoesNotComeToLandAtItsEnd()
    {
        var data = _attacker.normalAttack!;
        (data.timeline, data.attackCount, data.maxVoicePlayCh, data.maxSEPlayCh) = (new(), 3, 2, 2);
        data.buff1 = [BattleKit.Buff(BuffFuntion.DebuffDefensePower)];
        var fog = Surroundings.Fog = new(true, Color.Black, FogMode.Linear, 0, 1, 2);

        var routine = _attacker.NormalAttack(true);
        _field.Await(routine);

        Assert.Equal((900, 1, fog), (_target.hp, _target.GetCurrentBuff().Count, Surroundings.Fog));
        Assert.Equal((0, 0), (EventVoiceAudio.s_PlayCHMask, EventSEAudio.s_PlayCHMask));
        // A hit called for after the attack has ended must take nothing more.
        _attacker.TimeLineAttackFire(false, 0, false);
        Assert.Equal(900, _target.hp);
    }

    /// <summary>
    /// A way of 5 at a speed of 10 takes 0.5 s. A way can't be divided by a speed of 0, so that
    /// bullet has no flight to wait for.
    /// </summary>
    [Theory]
    [InlineData(10, 0.5)]
    [InlineData(0, 0)] // a fault of the content: it lands at once
    public void BulletsStrikeWhenTheyLand(float speed, double seconds)
    {
        Log.Write = (_, _) => { };
        var bullet = new Node("Arrow");
        bullet.Add<LongRangeBullet>().m_Speed = speed;
        bullet.Active = false;
        _target.Node.Position = new(0, 0, 5);
        var landed = 0;

        var shot = bullet.Copy();
        shot.Active = true;
        var flight = shot.Get<BulletBase>()!.Fire(_target.Node.Position, Vector3.Zero, true, null, () => landed++);
        Frames.Run(seconds / 2);
        if (seconds > 0) Assert.Equal((0, true), (landed, shot.Position.Y > 0));
        // One frame more than the flight takes, so that rounding in the summed frames can't leave
        // the bullet short of its target.
        Frames.Run(seconds / 2 + Frames.Length);

        Assert.Equal((1, true, _target.Node.Position), (landed, flight.IsDone, shot.Position));
        // The bullet outlives its landing by a frame, so its position can still be read above.
        Frames.Run(Frames.Length);
        Assert.True(shot.IsDestroyed);
    }

    [Fact]
    public void BurnsHurtAndRegenerationHealsBeforeAnAttack()
    {
        Assert.Null(_attacker.PreAttack());

        _attacker.hp = 500;
        _attacker.Give(BuffFuntion.RegenHPRate, 5);
        _attacker.Give(BuffFuntion.RecoveryRate, 20);
        _field.Await(_attacker.PreAttack());
        // 5 per cent of 1000 are 50, and RecoveryRate adds a fifth: 60.
        Assert.Equal(560, _attacker.hp);

        _attacker.Give(BuffFuntion.AddBurn, 100, 3);
        _field.Await(_attacker.PreAttack());
        // Again 60 healed, less the burn's 3 per cent of 1000: 560 + 60 - 30.
        Assert.Equal(590, _attacker.hp);
    }

    [Fact]
    public void ADoubleAttackFollowsByChance()
    {
        _attacker.doubleAttack = _attacker.normalAttack;
        _attacker.luck = 1;
        // A luck of 1 makes a chance of 10 in 100, and the draw must be below it: 9 passes, 10
        // doesn't. It is drawn within the call of NormalAttack, so no frame has to run before the
        // flag is read.
        _field.Random.Value = 9;
        _attacker.NormalAttack(true);
        Assert.True(_attacker.isDoubleAttack);

        _field.Random.Value = 10;
        _attacker.NormalAttack(true);
        Assert.False(_attacker.isDoubleAttack);
    }
}
