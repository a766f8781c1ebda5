/*
 * Checks where the effects of a skill appear, whose clock they follow and when they vanish. The
 * tests build a SkillStage, play a track made by Effect, and then look the spawned nodes up by
 * name with Find. Time moves in two ways: Frames.Run lets the game run on, while At sets the
 * director to a moment and evaluates it. Further bodies with a timeline of their own are covered
 * as well, with the calls noted by each Actor as evidence.
 */
using Tomoshibi.Engine;
using EffectType = Tomoshibi.UnitMotionTemplate.EffectType;
using static Tomoshibi.Tests.SkillStage;

namespace Tomoshibi.Tests;

public sealed class SkillEffectTests : IDisposable
{
    public SkillEffectTests() => Runtime.Start();

    public void Dispose() => Runtime.Stop();

    /// <summary>
    /// The attacker stands at (0, 0, -3) and the targets at (-1, 0, 3) and (1, 0, 3), so each row
    /// can be read off the stage. An empty expectation means that no effect appears, as with tag 8
    /// or the bone Tail, which nobody has. Rows that follow a weapon, a bone or a tag are not
    /// mirrored, the others are.
    /// </summary>
    [Theory]
    [InlineData(EffectType.Zero, "", "(0, 0, -3) mirrored")]
    [InlineData(EffectType.Weapon, "", "(0, 1, -3)")]
    [InlineData(EffectType.OnPositionTag, "7", "(2, 0, -3)")]
    [InlineData(EffectType.AtPositionTag, "7", "(2, 0, -3) mirrored")]
    [InlineData(EffectType.AtPositionTag, "8", "")]
    [InlineData(EffectType.TargetCenter, "", "(0, 0, 3) mirrored")]
    [InlineData(EffectType.Targets, "", "(-1, 0, 3) mirrored")]
    [InlineData(EffectType.InvolvedTargets, "", "(1, 0, 3) mirrored")]
    [InlineData(EffectType.SubTargets, "", "(0, 0, -3) mirrored")]
    [InlineData(EffectType.BoneName, "Hip", "(0, 0, -3)")]
    [InlineData(EffectType.BoneName, "R_item", "(0, 1, -3)")]
    [InlineData(EffectType.BoneName, "Tail", "")]
    [InlineData(EffectType.TargetFieldCenter, "", "(2, 0, 5) mirrored")]
    public void AnEnemysEffectIsPlaced(EffectType type, string id, string expected)
    {
        var stage = new SkillStage(playerSide: false);
        var unit = stage.Attacker.Unit;
        // Lifts the weapon off the body, so that Weapon and R_item give a height of 1 and cannot
        // be mistaken for the Hip or the unit's own place.
        unit.rightWeapon!.LocalPosition = Vector3.UnitY;
        unit.Node.Add(new EffectPositionTag { m_Id = 7, m_Pos = new(2, 0, 0) });
        (stage.LineUp.subTargetUnits, stage.LineUp.involvedSubTargetUnits) = ([unit], [false]);
        // The middle of these two places is (2, 0, 5), which the TargetFieldCenter row expects.
        // The fourth line lies far off at 99 and would pull the middle away if it were counted.
        Node[] front = [new() { Position = new(0, 0, 4) }, new() { Position = new(4, 0, 6) }];
        stage.LineUp.waveSetup = new Node().Add<WaveSetup>();
        var grid = new StageGrid { m_Line1 = front, m_Line4 = [new() { Position = new(99) }] };
        stage.LineUp.waveSetup.m_PlayerPosition = new Node().Add(grid);

        // The enemy side has its own effect and id. "Other" and "none" are decoys: if they were
        // used, no Spark would be found or the id would match nothing.
        stage.Play(Effect(new()
        {
            effect = Template("Other"),
            enemySideEffect = Template("Spark"),
            type = type,
            id = "none",
            enemySideId = id,
        }));
        Frames.Run(0.1);
        var sparks = Find("Spark");
        Assert.Equal(expected, string.Join(", ", sparks.Select(Tell)));
        // Takes the time to 1.1, past the end of the one-second clip, so the effect must be gone.
        Frames.Run(1);
        Assert.Empty(Find("Spark"));

        // A mirrored effect is known by its negative X scale.
        static string Tell(Node spark) =>
            $"({spark.Position.X}, {spark.Position.Y}, {spark.Position.Z}){(spark.LocalScale.X < 0 ? " mirrored" : "")}";
    }

    [Fact]
    public void WhatMovesInAnEffectGoesByTheTimeOfItsClip()
    {
        var stage = new SkillStage();
        // One effect with four sorts of inner clocks: particles, an animator, a clip player and a
        // timed destruction. The destroyTime of 0.3 is shorter than the clip, yet Single below
        // must still find the effect at clip time 2.
        var template = Templates.Build(() => new Node("Spark")
        {
            Components = { new ParticleSystem(), new DestroyAtTime { destroyTime = 0.3f } },
            Children =
            {
                new Node("Wing")
                {
                    Components = { new Animator { States = [new() { Name = "Fly", Clip = Rise() }] }, new RealtimeAnimator() },
                },
                new Node("Tail") { Components = { new ClipPlayer { Clip = Rise() } } },
            },
        });
        stage.Play(Effect(new() { effect = template }, start: 1, duration: 3));

        // With game time standing still, whatever moves can only have been moved by the director.
        Time.Scale = 0;
        // The clip starts at 1, so these moments are 0.5, 2 and 0.25 within it. The last one jumps
        // backwards, which a clock that merely adds up frames could not follow.
        foreach (var time in new[] { 1.5, 3, 1.25 })
        {
            At(time);
            Runtime.Step(Frames.Length);
            var spark = Find("Spark").Single();
            Assert.Equal(time - 1, spark.Get<ParticleSystem>()!.Time, 0.001);
            Assert.Equal(time - 1, spark.FindBelow("Wing")!.LocalPosition.Y, 0.001);
            Assert.Equal(time - 1, spark.FindBelow("Tail")!.LocalPosition.Y, 0.001);
        }

        // 91 keys at 30 a second make the height equal to the time in seconds: key 15 lies at 0.5
        // and has the height 0.5. The clip is as long as the effect's, so Hold plays no part in
        // the moments looked at.
        static Clip Rise() => new()
        {
            Name = "rise",
            Length = 3,
            Wrap = ClipWrap.Hold,
            Tracks = [new() { Positions = [.. Enumerable.Range(0, 91).Select(i => new Vector3(0, i / 30f, 0))] }],
        };
    }

    /// <summary>
    /// A scale of 0.001 stands for a battle stopped by the skill, 0 for a pause. An effect without
    /// runInStoppedTime gets 0.5 × 0.001 = 0.0005 seconds, which the tolerance takes for 0.
    /// </summary>
    [Theory]
    [InlineData(0.001f, true, 0.5)]
    [InlineData(0.001f, false, 0)]
    [InlineData(0, true, 0)]
    public void SomeEffectsGoOnWhileTheSkillHasStoppedTheBattleButNoneInAPause(float scale, bool runs, double time)
    {
        var stage = new SkillStage();
        stage.Play(Effect(new() { effect = Template("Spark", new ParticleSystem()), runInStoppedTime = runs }));
        Time.Scale = scale;
        Frames.Run(0.5);
        Assert.Equal(time, Find("Spark").Single().Get<ParticleSystem>()!.Time, 0.001);
    }

    [Fact]
    public void FurtherBodiesPlayTimelinesOfTheirOwnForTheAttacker()
    {
        var stage = new SkillStage();
        var beast = new Actor("Beast", new(0, 0, -5));
        stage.Attacker.Unit.subUnits = [beast.Unit];
        var roar = new Timeline
        {
            Tracks =
            [
                new SkillAttackTrack { Clips = [Clip(new SkillAttackAsset { damageEffectGroupId = 4 }, 0.5, 0.1)] },
                Effect(new() { effect = Template("Roar") }, 0, 0.6),
            ],
        };
        // The inner timeline runs from 1 to 2 of the outer one, so its hit at 0.5 falls at 1.5 and
        // its effect ends at 1.6. The frame track keeps the outer skill going until 3, so that the
        // beast can leave before the attacker does.
        stage.Play(new SkillSubTimelineTrack { Clips = [Clip(new SkillSubTimelineAsset { timeline = roar, subUnitCH = -3 }, 1, 1)] },
            new SkillFrameTrack { Clips = [Clip(new SkillFrameAsset(), 0, 3)] });
        Frames.Run(1.3);
        Assert.Equal(beast.Unit.Node.Position, Find("Roar").Single().Position);
        // Now at 1.8: the effect has ended and the hit has fallen, but the inner timeline still
        // has 0.2 to go.
        Frames.Run(0.5);
        Assert.Empty(Find("Roar"));
        // The blow of the beast's timeline is credited to the attacker; the beast itself is told
        // of nothing but entering and leaving.
        Assert.Equal(["enter", "hit 4"], stage.Attacker.Calls);
        Assert.Equal(["enter"], beast.Calls);
        // At 2.1 the inner clip is over while the outer skill plays on.
        Frames.Run(0.3);
        Assert.Equal(["enter", "leave"], beast.Calls);
    }

    static SkillEffectTrack Effect(SkillEffectAsset asset, double start = 0, double duration = 1) =>
        new() { Clips = [Clip(asset, start, duration)] };

    /// <summary>
    /// Walks the tree below every root of the active scene and returns a finished list, so frames
    /// run later do not change it.
    /// </summary>
    static List<Node> Find(string name) => [.. Scenes.Active.Roots.SelectMany(All).Where(node => node.Name == name)];

    static IEnumerable<Node> All(Node node) => node.Children.SelectMany(All).Prepend(node);

    /// <summary>
    /// Moves the skill to a moment without running a frame, so nothing but the timeline itself
    /// acts.
    /// </summary>
    static void At(double time)
    {
        var director = TimelineBridge.instance!.mainPlayableDirector!;
        director.Time = time;
        director.Evaluate();
    }
}
