using Tomoshibi.Engine;
using static Tomoshibi.Tests.SkillStage;

namespace Tomoshibi.Tests;

public sealed class SkillTimelineTests : IDisposable
{
    public SkillTimelineTests() => Runtime.Start();

    public void Dispose() => Runtime.Stop();

    [Fact]
    public void TheUnitIsInTheTimelineUntilItsLastFrameHasBeenSeen()
    {
        var stage = new SkillStage();
        stage.Play(new SkillAttackTrack { Clips = [Clip(new SkillAttackAsset { damageEffectGroupId = 1 }, start: 0.9, duration: 0.1)] });
        Assert.True(TimelineBridge.NowPlaying());
        Run(0.85);
        Assert.Equal(["enter"], stage.Attacker.Calls);
        // A long frame ends exactly on the last moment.
        TimelineBridge.CameraUpdate(5);
        Assert.Equal(["enter", "hit 1", "leave"], stage.Attacker.Calls);
        Assert.False(TimelineBridge.NowPlaying());
    }

    [Theory]
    [InlineData(0.75, "")]
    [InlineData(0.85, "hit 0")]
    public void ABulletStrikesBeforeTheClipEnds(double time, string hits)
    {
        var stage = new SkillStage();
        var (arrow, glow) = (new Arrow(), new Arrow());
        Template("Arrow", arrow);
        Template("Glow", glow);
        stage.Play(new SkillAttackTrack { Clips = [Clip(new SkillAttackAsset { bullet = arrow, bullet2 = glow, decayTime = 0.2f })] });
        Run(time);

        Assert.Equal(hits, string.Join(' ', stage.Attacker.Calls.Skip(1)));
        var arrows = Node.FindComponents<Arrow>(includeInactive: true);
        Assert.Equal(["Arrow", "Glow", "Arrow", "Glow"], arrows.Select(flying => flying.Name));
        Assert.Equal([hits.Length == 0, true], arrows.Take(2).Select(flying => flying.Node.Active));
        Assert.Equal([true, false], arrows.Where(flying => flying.Name == "Glow").Select(flying => flying.MainTarget));
        Assert.Equal((stage.Targets[0].Hip.Position, 0.8f), (arrows[1].Target, arrows[1].Duration));
        Run(1 - time);
        Assert.Equal(["enter", "hit 0", "leave"], stage.Attacker.Calls);
        Assert.Empty(Node.FindComponents<Arrow>(includeInactive: true));
    }

    [Fact]
    public void MotionsBlendAndEndWhereTheyBegan()
    {
        var stage = new SkillStage();
        var (slash, turn) = (Walk(10), Walk(20));
        stage.Play(new SkillAnimationTrack
        {
            Clips = [Clip(new SkillAnimationAsset { animation = slash }, 0, 2), Clip(new SkillAnimationAsset { animation = turn }, 1, 2)],
        });
        Run(0.5);
        Assert.Equal(10, stage.Attacker.Hip.LocalPosition.X, 0.01f);
        Run(1);
        Assert.Equal(15, stage.Attacker.Hip.LocalPosition.X, 0.5f);
        Run(1);
        Assert.Equal(20, stage.Attacker.Hip.LocalPosition.X, 0.01f);

        static Clip Walk(float x) => new() { Length = 1, Tracks = [new() { Node = "Hip", Positions = [new(x, 0, 0)] }] };
    }

    [Fact]
    public void TheUnitGoesToItsTargetAndComesBack()
    {
        var stage = new SkillStage();
        stage.Play(new SkillPositionTrack
        {
            Clips = [Clip(new SkillPositionAsset { skillType = UnitSkillMotionTemplate.SKILLTYPE.FaceToFace }, duration: 2)],
        });
        var (home, inFront) = (stage.LineUp.attackPosture.basePosition, new Vector3(-1, 0, 2));
        foreach (var (time, place) in new[] { (0.25, (home + inFront) / 2), (0.5, inFront), (1.75, inFront), (1.9, Vector3.Lerp(inFront, home, 0.6f)) })
        {
            Run(time - (TimelineBridge.instance!.mainPlayableDirector!.Time));
            Assert.InRange(Vector3.Distance(place, stage.Attacker.Unit.Node.Position), 0, 0.01f);
        }

        // Cut off on the way.
        TimelineBridge.instance!.mainPlayableDirector!.Stop();
        Assert.Equal(home, stage.Attacker.Unit.Node.Position);
    }

    sealed class Arrow : BulletBase
    {
        public bool MainTarget;
        public float Duration;
        public Vector3 Target;

        public override Routine Fire(
            Vector3 target, Vector3 gunner, bool mainTarget, Node? hitEffect, object? etc, OnImpact? onImpact) => throw new NotSupportedException();

        public override void TLFire(int index, float t, float duration, Vector3 target, Vector3 gunner, bool mainTarget, bool blast) =>
            (Duration, Target, MainTarget) = (duration, target, mainTarget);
    }
}
