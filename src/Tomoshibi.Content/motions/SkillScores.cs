/*
 * Writes the timeline of a skill from its finished attack template. Write first works out when the
 * strike begins, when the blows fall within it and when all ends, then lays the clips of every
 * track against these times, in seconds. A cut-in puts the strike off and makes the dusk and the
 * shaking stronger. The small methods at the end build single clips and the nodes of the effects.
 */
using Tomoshibi.Content.Visuals;
using Tomoshibi.Engine;
using static Tomoshibi.UnitMotionTemplate;

namespace Tomoshibi.Content.Motions;

/// <summary>
/// The skills of the company as scores: the light gathers while the camera leans in and the cut-in crosses the screen, then the blows
/// come in the colours of the fighter's class.
/// </summary>
static class SkillScores
{
    /// <summary>
    /// Approach lies just before the strike and WayBack just after the skill's clip. The position
    /// asset and the dash clips both take their times from these two, which keeps them in step.
    /// </summary>
    const double Approach = 0.25;
    const double WayBack = 0.3;
    /// <summary>
    /// The length of each shake. Its curves come to rest at 0.24, just inside this.
    /// </summary>
    const double Calm = 0.25;

    /// <param name="attack">Has its motions already; the score plays them.</param>
    /// <param name="hasCutIn">The skill that the player fires has one, and takes its time; the other only shines.</param>
    public static Timeline Write(UnitSkillMotionTemplate attack, Clip readiness, UnitElementType element, bool hasCutIn)
    {
        // 1.45 with a cut-in and 0.7 without. The approach is counted in, so the dash begins at
        // 1.2 or 0.45.
        var strike = (hasCutIn ? 1.2 : 0.45) + Approach;
        // Seconds from the start of the skill's clip, so strike is added wherever they are used.
        // There has to be at least one blow, as the dusk lasts until blows[0].
        var blows = Array.ConvertAll(attack.attackFrame, static blow => (double)(blow.frame / FramesPerSecond));
        // With a cut-in and a clip of 1 second this is 1.45 + 1 + 0.3 = 2.75. The skill's clip
        // must be set by now.
        var end = strike + attack.skill!.Length + WayBack;
        return new Timeline
        {
            Duration = end,
            Tracks =
            [
                new SkillFrameTrack { Clips = [At(0, end, new SkillFrameAsset())] },
                new SkillPositionTrack
                {
                    Clips = [At(strike - Approach, end - strike + Approach, new SkillPositionAsset
                    {
                        skillType = attack.skillType, approachTime = (float)Approach, escapeTime = (float)WayBack,
                    })],
                },
                new SkillAnimationTrack
                {
                    Clips =
                    [
                        Pose(0, strike - Approach, readiness),
                        Pose(strike - Approach, Approach, attack.dash ?? readiness),
                        Pose(strike, attack.skill.Length, attack.skill),
                        Pose(end - WayBack, WayBack, attack.dash ?? readiness),
                    ],
                },
                new SkillAttackTrack { Clips = [.. blows.Select(blow => At(strike + blow, 0.1, new SkillAttackAsset { skillKnockdown = hasCutIn }))] },
                new SkillEffectTrack
                {
                    Clips =
                    [
                        At(0, 1.1, new SkillEffectAsset { effect = HitEffects.Gather(element), type = EffectType.Zero }),
                        .. hasCutIn ? [At(0.08, 1.1, new SkillEffectAsset { effect = CutIn() })] : (TimelineClip[])[],
                        At(0, strike + blows[0], new SkillEffectAsset { effect = Dusk(hasCutIn ? 0.45f : 0.25f) }),
                        .. blows.Select(blow => At(strike + blow, Calm, new SkillEffectAsset { effect = Shake(hasCutIn ? 0.12f : 0.05f) })),
                        .. attack.attackEffect.Select(cry => At(strike - Approach, 1, new SkillEffectAsset { effect = cry.effect })),
                    ],
                },
            ],
        };
    }

    /// <summary>
    /// The four poses in Write leave no gap: each starts where the one before it ends, and the last
    /// ends with the timeline.
    /// </summary>
    static TimelineClip Pose(double start, double duration, Clip motion) => At(start, duration, new SkillAnimationAsset { animation = motion });

    /// <summary>
    /// Takes a duration, not an end time, so callers with two times have to subtract.
    /// </summary>
    static TimelineClip At(double start, double duration, ClipAsset asset) => new() { Start = start, Duration = duration, Asset = asset };

    static Node CutIn() => Templates.Build(static () => new("CutIn") { Components = { new TLShowCutin() } });

    /// <summary>Night falls around the fighters until the first blow.</summary>
    static Node Dusk(float strength) => Templates.Build(() => new("Dusk")
    {
        Components =
        {
            new TLGlobalColor
            {
                // The power starts and ends at 0, so the dark comes and goes without a jump;
                // between 0.2 and 0.85 it stays at strength.
                m_TargetColor = Color.FromHex("#060a24"),
                m_Power = new(new CurveKey(0, 0, 0, 0), new CurveKey(0.2f, strength, 0, 0), new CurveKey(0.85f, strength, 0, 0), new CurveKey(1, 0, 0, 0)),
            },
        },
    });

    static Node Shake(float metres) => Templates.Build(() => new("Shake")
    {
        Components =
        {
            new ShakeCamera
            {
                // Each swing goes the other way and is weaker: 0.12 metres gives 0.12, -0.084,
                // 0.048 and then 0. The Y curve starts at 0.6 of that and turns a little earlier,
                // so the two are not in step.
                m_XCurve = new(new CurveKey(0, metres, 0, 0), new CurveKey(0.07f, -metres * 0.7f, 0, 0), new CurveKey(0.14f, metres * 0.4f, 0, 0), new CurveKey(0.24f, 0, 0, 0)),
                m_YCurve = new(new CurveKey(0, metres * 0.6f, 0, 0), new CurveKey(0.05f, -metres * 0.5f, 0, 0), new CurveKey(0.12f, metres * 0.3f, 0, 0), new CurveKey(0.24f, 0, 0, 0)),
            },
        },
    });
}
