/*
 * Checks the timing of single tracks: when a unit enters and leaves, when bullets strike, how
 * motions blend and how a unit travels to its target and back. Each test builds a SkillStage,
 * plays one track and compares the attacker's calls or positions at chosen moments. Most of the
 * expected figures follow from the clip times, so changing a start, a duration or a decay time
 * means working them out again.
 */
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
        // The clip covers the last tenth of the skill. The step of 5 seconds below leaps from 0.85
        // over its start and its end, and still the hit must come, and come before the leave.
        stage.Play(new SkillAttackTrack { Clips = [Clip(new SkillAttackAsset { damageEffectGroupId = 1 }, start: 0.9, duration: 0.1)] });
        Assert.True(TimelineBridge.NowPlaying());
        Frames.Run(0.85);
        Assert.Equal(["enter"], stage.Attacker.Calls);
        // A long frame ends exactly on the last moment.
        TimelineBridge.CameraUpdate(5);
        Assert.Equal(["enter", "hit 1", "leave"], stage.Attacker.Calls);
        Assert.False(TimelineBridge.NowPlaying());
    }

    /// <summary>
    /// With a decay of 0.2 the flight takes the first 0.8 of the one-second clip. At 0.4 the bullet
    /// is 0.4 / 0.8 = 0.5 of the way; at 0.85 it has arrived and the hit has been dealt.
    /// </summary>
    [Theory]
    [InlineData(0.4, 0.5f, "")]
    [InlineData(0.85, 1, "hit 0")]
    public void ABulletStrikesBeforeTheClipEnds(double time, float way, string hits)
    {
        var stage = new SkillStage();
        // Without gravity the path is a straight line, so Lerp gives the expected place.
        var (arrow, glow) = (new JustInTimeBullet { m_Gravity = 0 }, new JustInTimeBullet { m_Gravity = 0 });
        Template("Arrow", arrow);
        Template("Glow", glow);
        stage.Play(new SkillAttackTrack { Clips = [Clip(new SkillAttackAsset { bullet = arrow, bullet2 = glow, decayTime = 0.2f })] });
        Frames.Run(time);

        // Skips the "enter" at the head of the list.
        Assert.Equal(hits, string.Join(' ', stage.Attacker.Calls.Skip(1)));
        var bullets = Bullets();
        // One arrow and one glow for each of the two targets, in that order, which makes
        // bullets[3] the glow that flies to the second target.
        Assert.Equal(["Arrow", "Glow", "Arrow", "Glow"], bullets.Select(bullet => bullet.Name));
        // After the strike the arrow is hidden, while the glow stays active through the decay.
        Assert.Equal([hits.Length == 0, true], bullets.Take(2).Select(bullet => bullet.Node.Active));
        var (muzzle, target) = (stage.Attacker.Unit.boneWeapon!.Position, stage.Targets[1].Hip.Position);
        Assert.InRange(Vector3.Distance(Vector3.Lerp(muzzle, target, way), bullets[3].Node.Position), 0, 0.01f);
        Frames.Run(1 - time);
        // Four bullets, but a single hit: it belongs to the clip, not to the bullet.
        Assert.Equal(["enter", "hit 0", "leave"], stage.Attacker.Calls);
        Assert.Empty(Bullets());

        static List<BulletBase> Bullets() => Node.FindComponents<BulletBase>(includeInactive: true);
    }

    [Fact]
    public void MotionsBlendAndEndWhereTheyBegan()
    {
        var stage = new SkillStage();
        var (slash, turn) = (Walk(10), Walk(20));
        // The clips overlap from 1 to 2. At 0.5 the first holds alone with 10, at 1.5 both weigh
        // about half and give 15, and at 2.5 the second is alone with 20.
        stage.Play(new SkillAnimationTrack
        {
            Clips = [Clip(new SkillAnimationAsset { animation = slash }, 0, 2), Clip(new SkillAnimationAsset { animation = turn }, 1, 2)],
        });
        Frames.Run(0.5);
        Assert.Equal(10, stage.Attacker.Hip.LocalPosition.X, 0.01f);
        Frames.Run(1);
        // The wider tolerance allows for a blend that is a frame off the middle.
        Assert.Equal(15, stage.Attacker.Hip.LocalPosition.X, 0.5f);
        Frames.Run(1);
        Assert.Equal(20, stage.Attacker.Hip.LocalPosition.X, 0.01f);

        // A single key makes the pose constant, so the value of the Hip shows nothing but the
        // weights of the blend.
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
        // One unit short of the main target at (-1, 0, 3), on the attacker's side.
        var (home, inFront) = (stage.LineUp.attackPosture.basePosition, new Vector3(-1, 0, 2));
        (double, Vector3)[] way =
            [(0.25, (home + inFront) / 2), (0.5, inFront), (1.75, inFront), (1.9, Vector3.Lerp(inFront, home, 0.6f))];
        // Half of the way is done at 0.25 and all of it at 0.5. The return begins at 1.75 and has
        // 0.25 seconds left, so at 1.9 it has covered 0.15 / 0.25 = 0.6 of the way home.
        foreach (var (time, place) in way)
        {
            // The moments are absolute, so only what is missing from the director's present time
            // is run; that keeps rounding to frames from adding up.
            Frames.Run(time - (TimelineBridge.instance!.mainPlayableDirector!.Time));
            Assert.InRange(Vector3.Distance(place, stage.Attacker.Unit.Node.Position), 0, 0.01f);
        }

        // Cut off on the way.
        TimelineBridge.instance!.mainPlayableDirector!.Stop();
        Assert.Equal(home, stage.Attacker.Unit.Node.Position);
    }
}
