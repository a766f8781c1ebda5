/*
 * Writes a five-second timeline in code: movements for the one who acts, blows, effects and a
 * stretch of slow time, each kind on its own track. `Write` first makes the motions and effect
 * nodes, then places them with `At`. `MakeBurst` builds an effect as a node with twelve blocks and
 * a clip that moves them by name. The times of the tracks are matched by hand, so a shifted blow
 * needs its effect shifted too.
 */
using static Tomoshibi.Gallery.Puppet;

namespace Tomoshibi.Gallery;

/// <summary>The score of the skill that the gallery plays.</summary>
static class SkillPiece
{
    /// <summary>
    /// The blows at 1.3 and 2.1 start together with their effects, and slow time from 1.9 to 2.3
    /// covers the second. The last attack sends its bullets from 3.4 to 4.2, and its effect begins
    /// at 4.1, shortly before they end.
    /// </summary>
    public static Timeline Write()
    {
        var run = Move(0.4f, ("Hip", t => (new(0, 0.25f * Arc(t), 0), new(14, 0, 0))), Arm(_ => new(40, 0, 0)));
        // The square makes the arm start slowly and end fast: from -110 degrees it has come to
        // -67.5 at half time, and reaches 60 at the end, while the hip turns evenly from 50 to
        // -50.
        var slash = Move(0.7f, ("Hip", t => (new(0, 0.1f * Arc(t), 0), new(0, 50 - 100 * t, 0))), Arm(t => new(-110 + 170 * t * t, 0, 0)));
        // -1080 degrees are three whole turns, so the body ends facing as it began.
        var whirl = Move(0.9f, ("Hip", t => (new(0, 0.9f * Arc(t), 0), new(0, -1080 * t, 0))), Arm(_ => new(0, 60, 0)));
        var cheer = Move(0.8f, ("Hip", t => (new(0, 0.3f * Arc(t), 0), Vector3.Zero)), Arm(t => new(-80 - 20 * Arc(t), 0, 0)));
        var glow = MakeBurst(Page.Lamp, reach: 1.2f);
        var spark = Blocks.Block(Page.Lamp, 0, Vector3.Zero, new(0.22f)).Add(new JustInTimeBullet { m_Gravity = 12 });
        return new Timeline
        {
            Duration = 5,
            Tracks =
            [
                new SkillFrameTrack { Clips = [At(0, 5, new SkillFrameAsset())] },
                new SkillPositionTrack
                {
                    Clips = [At(0.4, 2.8, new SkillPositionAsset { skillType = UnitSkillMotionTemplate.SKILLTYPE.FaceToFace, escapeTime = 0.5f })],
                },
                new SkillAnimationTrack
                {
                    Clips =
                    [
                        At(0.3, 0.7, new SkillAnimationAsset { animation = run }), At(0.9, 0.7, new SkillAnimationAsset { animation = slash }),
                        At(1.5, 0.9, new SkillAnimationAsset { animation = whirl }), At(2.4, 0.9, new SkillAnimationAsset { animation = run }),
                        At(3.2, 1.6, new SkillAnimationAsset { animation = cheer }),
                    ],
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
                        At(1.3, 0.6, new SkillEffectAsset { effect = glow, type = UnitMotionTemplate.EffectType.Targets }),
                        At(2.1, 0.6, new SkillEffectAsset { effect = MakeBurst(Page.Paper, reach: 3), type = UnitMotionTemplate.EffectType.TargetCenter }),
                        At(4.1, 0.6, new SkillEffectAsset { effect = glow, type = UnitMotionTemplate.EffectType.InvolvedTargets }),
                    ],
                },
                new SkillTimeDilationTrack { Clips = [At(1.9, 0.4, new SkillTimeDilationAsset { timeScale = 0.25f })] },
            ],
        };
    }

    static TimelineClip At(double start, double duration, ClipAsset asset) => new() { Start = start, Duration = duration, Asset = asset };

    /// <summary>
    /// The arm's position stays fixed and only its turn varies, because a pose gives both.
    /// </summary>
    static (string, Func<float, (Vector3, Vector3)>) Arm(Func<float, Vector3> turn) => ("Arm", t => (new(0.38f, 0.7f, 0), turn(t)));

    /// <summary>Blocks that fly out in a ring and shrink.</summary>
    static Node MakeBurst(Color color, float reach)
    {
        var burst = new Node("Burst");
        var tracks = new List<ClipTrack>();
        for (var i = 0; i < 12; i++)
        {
            // Twelve pieces lie 30 degrees apart: piece 0 flies along Z, piece 3 along X.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            var piece = Blocks.Block(color, 0, Vector3.Zero, new(0.2f));
            piece.Name = $"Piece{i}";
            burst.Children.Add(piece);
            // The track finds its block by name, so the names must differ within the burst. The
            // square root lets a piece shoot out and slow down: at a quarter of the time it is
            // already at half the reach. Its size falls from 0.24 to 0.18 at half time and to 0 at
            // the end.
            tracks.Add(new()
            {
                Node = piece.Name,
                Positions = [.. Steps().Select(t => new Vector3(sin * reach * MathF.Sqrt(t), 0.5f + 0.6f * Arc(t), cos * reach * MathF.Sqrt(t)))],
                Scales = [.. Steps().Select(t => new Vector3(0.24f * (1 - t * t)))],
            });
        }

        // Holding the last key keeps the blocks at size zero; a repeating clip would show them
        // again.
        burst.Add(new ClipPlayer { Clip = new() { Name = "burst", Length = 0.6f, Wrap = ClipWrap.Hold, Tracks = [.. tracks] } });
        return burst;

        // Nineteen samples make eighteen steps, so that both 0 and 1 are among them and the blocks
        // really shrink to nothing.
        static IEnumerable<float> Steps() => Enumerable.Range(0, 19).Select(i => i / 18f);
    }
}
