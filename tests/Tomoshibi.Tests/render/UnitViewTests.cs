/*
 * Drives the two kinds of figure, UnitControllerPose and UnitControllerBridge, through simulated
 * frames and checks what shows of them: attachments, materials, faces, clip weights, bone heights
 * and effects. The constructor starts the engine and puts four synthetic clips into one motion
 * table, which Pose and Bridge hand to the unit they build; a test that needs more in that table
 * adds it before building its unit. A test then gives an order, lets Frames.Run pass some seconds
 * and reads the outcome, often through Skin and StateOf. The engine is static state, so Dispose
 * stops it after each test.
 */
using System.Numerics;
using Tomoshibi.Engine;
using AnimationData = Tomoshibi.SkillAnimationMixerBehaviour.AnimationData;

namespace Tomoshibi.Tests;

public sealed class UnitViewTests : IDisposable
{
    readonly Clip _idle = TestFigure.Motion("idle");
    readonly Clip _relax = TestFigure.Motion("idleRelax", face: 3);
    /// <summary>
    /// The waiting times below count on these lengths: knockdown fills the first 0.5 s, and lying,
    /// where it follows, the next 0.5 s.
    /// </summary>
    readonly Clip _knockdown = TestFigure.Motion("knockdown", 0.5f, ClipWrap.Once, face: 4);
    readonly Clip _lying = TestFigure.Motion("lying", 0.5f, ClipWrap.Once, height: 1.5f);
    readonly UnitDatabase.Unit _motions;

    public UnitViewTests()
    {
        Runtime.Start();
        // Flinch and knockdown share one clip, so a flinch too reports "knockdown" as its active
        // clip.
        var normal = new UnitNormalMotionTemplate
        {
            idle = _idle, idleRelax = _relax, flinch = _knockdown, knockdown = _knockdown, knockdownLoop = _lying,
        };
        _motions = new() { motionSet = [new() { normal = normal }] };
    }

    public void Dispose() => Runtime.Stop();

    /// <summary>
    /// The shadow already hangs under the unit when Initialize receives it. Accessories and bone
    /// names are parallel lists, so one "head_item" is made for each accessory.
    /// </summary>
    UnitControllerPose Pose(Node? rightWeapon = null, Node? leftWeapon = null, params EquipMeshRoot[] accessories)
    {
        var factory = UnitTemplates.CreateFactory();
        var unit = Util.Instantiate(factory.unitPoseTemplate!, null, reverse: false).Get<UnitControllerPose>()!;
        var shadow = Util.Instantiate(factory.unitShadow!, unit.Node, reverse: false);
        unit.Initialize(TestFigure.Model(), rightWeapon, leftWeapon, accessories, [.. accessories.Select(_ => "head_item")], [],
            reverse: false, sizeScale: 1, _motions, shadow);
        return unit;
    }

    UnitControllerBridge Bridge()
    {
        var unit = Util.Instantiate(UnitTemplates.CreateFactory().unitBridgeTemplate!, null, reverse: false).Get<UnitControllerBridge>()!;
        unit.Initialize(TestFigure.Model(), [], reverse: false, _motions);
        return unit;
    }

    /// <summary>
    /// Looks the material up anew at each call, so that a test sees the one in use after an
    /// override has changed the shader.
    /// </summary>
    static Material Skin(UnitControllerBase unit) => unit.model!.GetInChildren<SkinnedMeshRenderer>(includeInactive: true)!.Materials[0]!;

    /// <summary>
    /// States are found by clip name, so clips used in the same test need different names.
    /// </summary>
    static ClipState StateOf(UnitControllerBase unit, Clip clip) => unit.animState[Util.ClipName(clip)];

    [Fact]
    public void WeaponsAndThingsHangWhereTheyBelong()
    {
        // Pose names "head_item" for both, yet only the crown's thing ends up on the figure:
        // "no_bone" leaves the tail's without a place.
        var (crown, tail) = (TestFigure.Rigid("Crown").Get<EquipMeshRoot>()!, TestFigure.Rigid("Tail", "no_bone").Get<EquipMeshRoot>()!);
        var unit = Pose(new Node("Sword"), new Node("Dagger"), crown, tail);
        Assert.Equal(("R_item", "L_item"), (unit.rightWeapon!.Parent!.Name, unit.leftWeapon!.Parent!.Name));
        Assert.Same(unit.leftWeapon.Parent, unit.boneWeapon);
        Assert.Equal(new Vector3(1, -1, 1), unit.leftWeapon.LocalScale);
        Assert.Equal("head_item", Util.FindInChildren(unit.Node, "Crown thing")!.Parent!.Name);
        Assert.Null(Util.FindInChildren(unit.Node, "Tail thing"));
        Assert.Equal(("head", "root"), (unit.boneTarget!.Name, unit.boneRoot!.Name));

        // The dagger beside a sword had its Y scale turned to -1; a left weapon alone keeps its
        // scale.
        var archer = Pose(leftWeapon: new Node("Bow"));
        Assert.Equal(Vector3.One, archer.leftWeapon!.LocalScale);
    }

    /// <summary>
    /// Either an alpha below 1 or a height clip above 0 is enough for the sheer shader. At an alpha
    /// of 0.002 the renderer is switched off altogether, so the material's values are not compared
    /// in that case.
    /// </summary>
    [Theory]
    [InlineData(1, 0, false, true)]
    [InlineData(0.5f, 0, true, true)]
    [InlineData(1, 0.01f, true, true)]
    [InlineData(0.002f, 0, true, false)]
    public void FadedAndCutFiguresAreDrawnSeeThrough(float alpha, float clip, bool isSheer, bool isSeen)
    {
        var unit = Pose();
        var renderer = unit.model!.GetInChildren<SkinnedMeshRenderer>()!;
        unit.AlphaOverride(alpha);
        unit.HeightClipOverride(clip);
        unit.ShadeOverride(0.3f);
        // The clip height counts from the figure's feet while the shader gets a world height: a
        // clip of 0.01 on a figure at height 2 must arrive as 2.01.
        unit.Node.Position = new Vector3(0, 2, 0);
        Frames.Run(0.1);
        Assert.Equal(isSheer, Skin(unit).Shader.Name.Contains("Sheer/", StringComparison.Ordinal));
        Assert.Equal(isSeen, renderer.Enabled);
        var skin = Skin(unit);
        if (isSeen) Assert.Equal((alpha, 0.3f, clip + 2), (skin.Color.A, skin.GetColor("_AlphaColor").A, skin.GetFloat("_HeightClip")));

        // The plain values must bring back both the opaque shader and a renderer that was switched
        // off.
        unit.AlphaOverride(1);
        unit.HeightClipOverride(0);
        Frames.Run(0.1);
        Assert.Equal(MatCapShaders.Composite, Skin(unit).Shader.Name);
        Assert.True(renderer.Enabled);
    }

    [Fact]
    public void TheFaceIsThatOfTheStrongestMotionUnlessItIsToldAnother()
    {
        var unit = Pose();
        unit.FaceFromAnim(true);
        unit.PlayRelax(0);
        Frames.Run(0.1);
        Assert.Equal(3, Skin(unit).GetFloat("_UVIndex"));

        // A half goes to the even number, so 2.5 gives 2 and 3.5 gives 4. 0.4 comes to 0, which is
        // no override at all, and the 3 of the relax motion shows again.
        foreach (var (face, expected) in new[] { (2.5f, 2), (3.5f, 4), (0.4f, 3) })
        {
            unit.FaceOverride(face);
            Frames.Run(0.05);
            Assert.Equal(expected, Skin(unit).GetFloat("_UVIndex"));
        }

        // Only the plain face blinks: its eyes are shut for a moment, every few seconds.
        unit.FaceOverride(0);
        unit.PlayIdle(0);
        var shut = 0;
        // This counts shut frames, not blinks. At least 8 prove that the eyes do close, and at
        // most 250 of 1200 that they are open for most of the time.
        for (var i = 0; i < 1200; i++)
        {
            Frames.Run(Frames.Length);
            if (Skin(unit).GetFloat("_UVIndex") == 1) shut++;
        }

        Assert.InRange(shut, 8, 250);
    }

    [Fact]
    public void AMotionIsFollowedByWhatHoldsOnAndThenByIdling()
    {
        var unit = Pose();
        unit.PlayMotion("knockdown", autoIdle: true, autoRotate: false, 0.1f, singleMotion: false);
        Assert.Equal("", unit.activeClipName);
        // The clip's name appears only once frames have run. The checks then fall at 0.2 s, inside
        // knockdown, at 0.7 s, inside lying, and at 1.2 s, when both are over.
        Frames.Run(0.2);
        Assert.Equal("knockdown", unit.activeClipName);
        Frames.Run(0.5);
        Assert.Equal("lying", unit.activeClipName);
        Frames.Run(0.5);
        Assert.True(unit.IsIdle);

        // Asked for once more while it plays, it begins anew, and nothing of the first time follows.
        unit.PlayMotion("knockdown", autoIdle: true, autoRotate: false, 0.1f, singleMotion: false);
        Frames.Run(0.3);
        unit.PlayMotion("knockdown", autoIdle: true, autoRotate: false, 0.1f, singleMotion: false);
        // This is 0.6 s after the first request, when its 0.5 s clip would have given way to
        // lying. A clip time of 0.3 shows that the count began again with the second request.
        Frames.Run(0.3);
        Assert.Equal("knockdown", unit.activeClipName);
        Assert.Equal(0.3f, StateOf(unit, _knockdown).Time, 0.05f);
    }

    [Fact]
    public void TheShadowShrinksAndFadesWithTheHeight()
    {
        var unit = Pose();
        unit.PlayMotion("knockdown", autoIdle: false, autoRotate: false, 0, singleMotion: false);
        // At 0.8 s the figure is 0.3 s into lying, whose height of 1.5 is what halves the shadow's
        // scale.
        Frames.Run(0.8);
        var shadow = Util.FindInChildren(unit.Node, "Shadow")!;
        Assert.Equal(0.5f, shadow.LocalScale.X, 0.001f);
        Assert.Equal(0.125f, shadow.Get<Renderer>()!.Materials[0]!.GetColor("_TintColor").A, 0.001f);
        // Only the body is lifted; the shadow has to stay on the ground.
        Assert.Equal(0, shadow.Position.Y, 0.001f);
    }

    [Fact]
    public void EffectsComeOneAFrameAndGoWithTheirMotion()
    {
        var spark = new Node("Spark");
        // The one spark is a template: it shows up under both weapons at once, so what hangs there
        // are copies.
        UnitMotionTemplate.AttackEffect Effect(int frame) =>
            new() { frame = frame, effect = spark, type = UnitMotionTemplate.EffectType.Weapon };
        // The table is filled before Pose passes it to the unit.
        _motions.motionSet[0].etc = new() { celebration = _knockdown, celebrationEffect = [Effect(0), Effect(0), Effect(6)] };
        var unit = Pose(new Node("Sword"), new Node("Dagger"));
        unit.PlayMotion(UnitMotionType.Celebration, autoIdle: true, autoRotate: false, 0, singleMotion: false);
        // Two effects are due at frame 0, but only the first is there at once, on each of the two
        // weapons. The second follows within 0.05 s and the one of frame 6 by 0.25 s. At 0.75 s
        // the 0.5 s motion is over and has taken all three along.
        Assert.Equal((1, 1), (unit.rightWeapon!.Children.Count, unit.leftWeapon!.Children.Count));
        Frames.Run(0.05);
        Assert.Equal(2, unit.rightWeapon.Children.Count);
        Frames.Run(0.2);
        Assert.Equal(3, unit.rightWeapon.Children.Count);
        Frames.Run(0.5);
        Assert.Equal(0, unit.rightWeapon.Children.Count);
        Assert.True(unit.IsIdle);
    }

    [Theory]
    [InlineData(UnitControllerBase.State.Damage, true)]
    [InlineData(UnitControllerBase.State.Dead, false)]
    public void AfterASkillOnlyTheLivingGetUp(UnitControllerBase.State state, bool getsUp)
    {
        var rising = TestFigure.Motion("rising");
        _motions.motionSet[0].normal!.skillPickOneselfUp = rising;
        var unit = Bridge();
        // The state is set by hand, without a motion of its own, so the two cases differ in
        // nothing but the state that SkillPickOneselfUp finds.
        unit.state = state;
        unit.SkillPickOneselfUp();
        Frames.Run(0.1);
        Assert.Equal(getsUp, StateOf(unit, rising).Enabled);
    }

    [Fact]
    public void ATimelineMixesItsMotionsOverTheIdleOne()
    {
        var unit = Bridge();
        var leap = TestFigure.Motion("leap", height: 4);
        Frames.Run(0.5);
        unit.EnterTimeline(new());
        Show(0.5f);
        // The two weights add up to 0.75 and not to 1, so the pose is divided by their sum: (0.25
        // * 4 + 0.5 * 0) / 0.75 gives the height of 4/3 below.
        Assert.Equal((0.25f, 0.5f), (StateOf(unit, leap).Weight, StateOf(unit, _idle).Weight));
        Assert.Equal(4 / 3f, unit.boneRoot!.LocalPosition.Y, 0.001f);

        Show(1);
        // Time passes here, yet the clip must stay at 0.4: within a timeline the caller sets the
        // clip's time, and frames don't advance it.
        Frames.Run(0.05);
        Assert.Equal((1, 0), (StateOf(unit, leap).Weight, StateOf(unit, _idle).Weight));
        Assert.Equal(0.4f, StateOf(unit, leap).Time);
        Assert.Equal(4, unit.boneRoot.LocalPosition.Y, 0.001f);

        // Moved away on purpose: on leaving, the position has to come from the posture's base, not
        // from where the node happens to stand.
        unit.Node.Position = new Vector3(9, 0, 0);
        unit.LeaveTimeline(new() { attackPosture = new() { basePosition = new(1, 0, 2), baseRotation = Quaternion.Identity } });
        Frames.Run(0.05);
        Assert.Equal((false, true), (StateOf(unit, leap).Enabled, StateOf(unit, _idle).Enabled));
        Assert.Equal((new Vector3(1, 0, 2), 0), (unit.virtualPosition, unit.boneRoot.LocalPosition.Y));

        void Show(float weight) =>
            unit.SetDirectMotionsBegin([new AnimationData { animation = leap, name = Util.ClipName(leap), weight = weight, t = 0.4f }], 1);
    }

    [Fact]
    public void AFigureInAMenuMovesOnAfterATimeline()
    {
        var unit = Pose();
        var leap = TestFigure.Motion("leap");
        // The height rises by 1/3 with each of 30 frames a second, so 0.4 s is frame 12 and height
        // 4. A clip that ran on for the 0.1 s below would reach frame 15 and height 5.
        leap.Tracks[1].Positions = [.. Enumerable.Range(0, 31).Select(static frame => new Vector3(0, frame / 3f, 0))];
        unit.PlayIdle(0);
        unit.SetDirectMotionsBegin([new AnimationData { animation = leap, name = Util.ClipName(leap), weight = 1, t = 0.4f }], 1);
        Assert.Equal(4, unit.boneRoot!.LocalPosition.Y, 0.001f);
        Frames.Run(0.1);
        Assert.Equal(4, unit.boneRoot.LocalPosition.Y, 0.001f);

        unit.LeaveTimeline(new());
        Frames.Run(0.5);
        Assert.Equal((true, 0, 1), (unit.IsIdle, unit.boneRoot.LocalPosition.Y, StateOf(unit, _idle).Weight));
    }

    [Fact]
    public void AGoalGivenRightAfterTheArrivalIsWalkedToAtOnce()
    {
        var unit = Bridge();
        // Within 0.1 s the unit is idle again while its walk is still open. A goal given in that
        // gap reuses the same walk object, which is done only some time after the last goal.
        var walk = unit.SetDestination(Vector3.Zero, Quaternion.Identity);
        Frames.Run(0.1);
        Assert.Equal((UnitControllerBase.State.Idle, false), (unit.state, walk!.IsDone));

        var turned = Maths.FromEuler(new(0, 90, 0));
        Assert.Same(walk, unit.SetDestination(Vector3.Zero, turned));
        Frames.Run(0.1);
        Assert.Equal((UnitControllerBase.State.Idle, turned), (unit.state, unit.Node.Rotation));
        Frames.Run(0.5);
        Assert.True(walk.IsDone);
    }

    [Fact]
    public void RelaxingForAMomentLeavesTheMotionsAlone()
    {
        var unit = Bridge();
        Frames.Run(0.5);
        unit.IdleMotionOverride(true, 0.5f);
        unit.CrossFade(_knockdown, 0.4f);
        // 0.6 s outlasts both the 0.5 of the relaxing and the 0.4 of the cross-fade, so the end of
        // the relaxing has had its chance to disturb the knockdown.
        Frames.Run(0.6);
        Assert.Equal((1, false), (StateOf(unit, _knockdown).Weight, StateOf(unit, _idle).Enabled));
        Assert.False(StateOf(unit, _relax).Enabled);
    }

    [Fact]
    public void AFlinchEndsInTheIdleMotion()
    {
        var unit = Bridge();
        unit.PlayFlinch();
        Assert.Equal(UnitControllerBase.State.Damage, unit.state);
        Frames.Run(0.3);
        Assert.Equal("knockdown", unit.activeClipName);
        Frames.Run(0.5);
        Assert.Equal((UnitControllerBase.State.Idle, true), (unit.state, unit.IsIdle));

        // Whoever is down stays there until he is told.
        unit.PlayKnockdown();
        // Three seconds are far more than the two clips of 0.5 s last, so it is not a running clip
        // that keeps the figure down.
        Frames.Run(3);
        Assert.Equal((UnitControllerBase.State.Damage, "lying"), (unit.state, unit.activeClipName));
        unit.PlayKnockbackStop();
        Frames.Run(0.3);
        Assert.True(unit.IsIdle);
    }

    [Fact]
    public void AFrameOfManyFiguresTakesNoMemory()
    {
        // ToList is needed: the bare query would build twelve new figures each time it is
        // enumerated.
        var figures = Enumerable.Range(0, 12).Select(_ => Bridge()).ToList();
        foreach (var figure in figures)
        {
            figure.FaceFromAnim(true);
            figure.IdleMotionOverride(true, 0.5f);
            figure.BodyAuraOverride(true);
        }

        // The first 60 frames let one-time costs pass, such as compiling methods and growing
        // buffers. After them a single allocation on this thread within 100 frames breaks the
        // equality.
        Run(60);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Run(100);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());

        void Run(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                // A walk asks for its motion in every frame.
                foreach (var figure in figures) figure.XCrossFade(_relax, 0.2f);
                Runtime.Step(0.02);
            }
        }
    }
}
