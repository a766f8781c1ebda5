/*
 * Builds a five-second skill timeline wholly in code, with its motions, effects, cameras and a
 * smaller timeline for the firefly. Write makes the motions and effects first, then places them on
 * tracks through At and Pose, with starts and durations in seconds. The tracks know nothing of
 * each other and agree only by their numbers: a hit, its burst, the slow motion and the camera
 * must be moved together. Clips find what they move by node name, so a renamed node needs its
 * track renamed too.
 */
using static Tomoshibi.Gallery.Puppet;
using EffectType = Tomoshibi.UnitMotionTemplate.EffectType;

namespace Tomoshibi.Gallery;

/// <summary>The score of the skill that the gallery plays.</summary>
static class SkillPiece
{
    public static Timeline Write()
    {
        var run = Move(0.4f, ("Hip", t => (new(0, 0.25f * Arc(t), 0), new(14, 0, 0))), Arm(_ => new(40, 0, 0)));
        // As t goes from 0 to 1, the hip turns from 50 to -50 degrees and the arm from -110 to 60.
        // The square lets the arm start slowly and end fast: halfway it is only at -67.5.
        var slash = Move(0.7f, ("Hip", t => (new(0, 0.1f * Arc(t), 0), new(0, 50 - 100 * t, 0))), Arm(t => new(-110 + 170 * t * t, 0, 0)));
        // Three full turns of 360 degrees, so the keeper ends facing as before.
        var whirl = Move(0.9f, ("Hip", t => (new(0, 0.9f * Arc(t), 0), new(0, -1080 * t, 0))), Arm(_ => new(0, 60, 0)));
        var cheer = Move(0.8f, ("Hip", t => (new(0, 0.3f * Arc(t), 0), Vector3.Zero)), Arm(t => new(-80 - 20 * Arc(t), 0, 0)));
        // Two effect clips share this node. They do not overlap: one runs from 1.3 to 1.9, the
        // other from 4.1 to 4.7.
        var glow = MakeBurst(Page.Lamp, reach: 1.2f);
        var spark = Blocks.Block(Page.Lamp, 0, Vector3.Zero, new(0.22f)).Add(new JustInTimeBullet { m_Gravity = 12 });
        var place = new SkillPositionAsset { skillType = UnitSkillMotionTemplate.SKILLTYPE.FaceToFace, escapeTime = 0.5f };
        var pursuit = new SkillPrefabCameraAsset
        {
            prefabCamera = MakeRise(),
            parentType = SkillMovingCameraAsset.PARENTTYPE.LOOKUP_MAIN_TARGET,
        };
        // Neighbouring poses overlap by 0.1 where the run meets the slash and the slash meets the
        // whirl: 0.3 to 1.0, 0.9 to 1.6, 1.5 to 2.4. The position clip ends at 0.4 + 2.8 = 3.2,
        // just as the cheer starts. The slow motion, from 1.9 to 2.3, lies around the second hit
        // at 2.1.
        return new Timeline
        {
            Duration = 5,
            Tracks =
            [
                new SkillFrameTrack { Clips = [At(0, 5, new SkillFrameAsset())] },
                new SkillPositionTrack { Clips = [At(0.4, 2.8, place)] },
                new SkillAnimationTrack
                {
                    Clips = [Pose(0.3, 0.7, run), Pose(0.9, 0.7, slash), Pose(1.5, 0.9, whirl), Pose(2.4, 0.9, run), Pose(3.2, 1.6, cheer)],
                },
                new SkillAttackTrack
                {
                    Clips =
                    [
                        At(1.3, 0.2, new SkillAttackAsset()), At(2.1, 0.2, new SkillAttackAsset()),
                        At(3.4, 0.8, new SkillAttackAsset { bullet = spark, decayTime = 0.1f }),
                    ],
                },
                new SkillEffectTrack
                {
                    Clips =
                    [
                        At(1.3, 0.6, new SkillEffectAsset { effect = glow, type = EffectType.Targets }),
                        At(2.1, 0.6, new SkillEffectAsset { effect = MakeBurst(Page.Paper, reach: 3), type = EffectType.TargetCenter }),
                        At(4.1, 0.6, new SkillEffectAsset { effect = glow, type = EffectType.InvolvedTargets }),
                    ],
                },
                new SkillSubTimelineTrack { Clips = [At(2.6, 1.2, new SkillSubTimelineAsset { timeline = WriteForFirefly() })] },
                new SkillPathCameraTrack { Clips = [At(1.5, 1.1, new SkillPathCameraAsset { pathCamera = MakeFlight() })] },
                new SkillPrefabCameraTrack { Clips = [At(3.3, 1.3, pursuit)] },
                new SkillTimeDilationTrack { Clips = [At(1.9, 0.4, new SkillTimeDilationAsset { timeScale = 0.25f })] },
            ],
        };
    }

    /// <summary>The firefly that follows the keeper dives into the moths.</summary>
    static Timeline WriteForFirefly()
    {
        // Times in this timeline count from its own start. Its clip in the main score starts at
        // 2.6, so the hit at 0.5 falls at about 3.1, and the clip's 1.2 seconds leave room for the
        // whole dive. The roll of 720 degrees is two full turns.
        var dive = Move(1, ("Hip", t => (new(0, 0.4f * Arc(t), 7 * Arc(t)), new(0, 0, 720 * t))));
        return new Timeline
        {
            Tracks =
            [
                new SkillAnimationTrack { Clips = [At(0, 1, new SkillAnimationAsset { animation = dive })] },
                new SkillAttackTrack { Clips = [At(0.5, 0.2, new SkillAttackAsset())] },
            ],
        };
    }

    /// <summary>A flight around the attacker.</summary>
    static CFPathCamera MakeFlight()
    {
        var node = new Node("Flight");
        var path = node.Add<PathCamera>();
        PathCameraAnchor[] anchors =
            [Mark<PathCameraAnchor>(3, 1, -3), Mark<PathCameraAnchor>(3.4f, 1.6f, 1), Mark<PathCameraAnchor>(1, 2.4f, 4)];
        // One stretch with three anchors to fly along and a single focus, so the camera moves
        // while it keeps looking at the same point.
        path.m_Nodes = [new() { m_Duration = 1, m_Anchor = anchors, m_Focus = [Mark<PathCameraFocus>(0, 0.8f, 0.6f)] }];
        return node.Add(new CFPathCamera { m_CameraPath = path });

        T Mark<T>(float x, float y, float z) where T : Component, new()
        {
            // The markers are children of the flight's node, so their places are relative to it
            // and move along with it.
            var marker = new Node("Mark") { LocalPosition = new(x, y, z) };
            node.Children.Add(marker);
            return marker.Add<T>();
        }
    }

    /// <summary>Follows the sparks from behind, and comes closer.</summary>
    static CFPrefabCamera MakeRise()
    {
        // The track's name must be that of the m_Anchor node. From t = 0 to 1 the anchor goes from
        // (1.2, 1.2, -3.5) to (0.2, 2.2, -0.5), nearer to the focus, which stays at z = 6.
        var shot = new CFPrefabCamera
        {
            m_Anchor = new Node("Anchor"),
            m_Focus = new Node("Focus") { LocalPosition = new(0, 0.6f, 6) },
            m_Animation = Move(1, ("Anchor", t => (new(1.2f - t, 1.2f + t, -3.5f + 3 * t), Vector3.Zero))),
        };
        _ = new Node("Rise") { Components = { shot }, Children = { shot.m_Anchor, shot.m_Focus } };
        return shot;
    }

    static TimelineClip Pose(double start, double duration, Clip motion) =>
        At(start, duration, new SkillAnimationAsset { animation = motion });

    static TimelineClip At(double start, double duration, ClipAsset asset) => new() { Start = start, Duration = duration, Asset = asset };

    /// <summary>
    /// A track sets place as well as turn, so the shoulder's fixed place is repeated for any t and
    /// only the turn varies.
    /// </summary>
    static (string, Func<float, (Vector3, Vector3)>) Arm(Func<float, Vector3> turn) => ("Arm", t => (new(0.38f, 0.7f, 0), turn(t)));

    /// <summary>Blocks that fly out in a ring and shrink.</summary>
    static Node MakeBurst(Color color, float reach)
    {
        var burst = new Node("Burst");
        var tracks = new List<ClipTrack>();
        for (var i = 0; i < 12; i++)
        {
            // The pieces stand 30 degrees apart: piece 3 has sin 1 and cos 0 and flies along x.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            var piece = Blocks.Block(color, 0, Vector3.Zero, new(0.2f));
            // The number makes the name unique, so that a track moves its own piece and not
            // another.
            piece.Name = $"Piece{i}";
            burst.Children.Add(piece);
            // The root makes pieces shoot out and then slow down: at t = 0.25 they have gone half
            // the reach. The scale falls late, from 0.24 to 0.18 at t = 0.5 and to 0 at the end.
            tracks.Add(new()
            {
                Node = piece.Name,
                Positions = [.. Steps().Select(t => new Vector3(0, 0.5f + 0.6f * Arc(t), 0) + new Vector3(sin, 0, cos) * reach * MathF.Sqrt(t))],
                Scales = [.. Steps().Select(t => new Vector3(0.24f * (1 - t * t)))],
            });
        }

        // Hold keeps the last key, where the scale is 0, so the pieces do not come back after 0.6
        // seconds.
        burst.Add(new ClipPlayer { Clip = new() { Name = "burst", Length = 0.6f, Wrap = ClipWrap.Hold, Tracks = [.. tracks] } });
        return burst;

        // Both ends are included: 19 keys make 18 gaps, which over 0.6 seconds is one key for each
        // thirtieth.
        static IEnumerable<float> Steps() => Enumerable.Range(0, 19).Select(i => i / 18f);
    }
}
