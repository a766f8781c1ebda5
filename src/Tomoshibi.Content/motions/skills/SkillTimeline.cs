using Tomoshibi.Content.Sounds;
using Tomoshibi.Engine;
using static Tomoshibi.UnitMotionTemplate;

namespace Tomoshibi.Content.Motions;

/// <summary>Turns a skill's score into the tracks that the game plays.</summary>
/// <param name="hasBand">Portrait, name and spoken line cut in before the score begins.</param>
sealed class SkillTimeline(SkillScore score, bool hasBand)
{
    // Frames.
    const int Band = 15;
    const int BandLeaves = 4;

    // As long as a sound may take to be loaded; it ends by itself.
    const int SoundLoads = 15;

    // A blow that stops the world for so long throws its target down.
    const int Heavy = 4;

    int Prelude => hasBand ? Band : 0;

    /// <param name="motion">The score's own, already played.</param>
    /// <param name="cries">What the person shouts.</param>
    /// <param name="shadowMotion">That of their shadow.</param>
    public Timeline Write(Clip motion, AttackEffect[] cries, Clip? shadowMotion = null)
    {
        var length = (int)MathF.Round(motion.Length * FramesPerSecond);
        var shout = score.All("cry").FirstOrDefault()?.From ?? -Prelude;
        return new()
        {
            Duration = Seconds(Prelude + length),
            Tracks =
            [
                new SkillFrameTrack { Clips = [Clip(-Prelude, Prelude + length, new SkillFrameAsset())] },
                new SkillPositionTrack { Clips = [.. score.All("goes").Select(Go)] },
                new SkillAnimationTrack { Clips = [Clip(0, length, new SkillAnimationAsset { animation = motion })] },
                new SkillSubTimelineTrack { Clips = [.. score.All("shadow").Select(cue => RaiseShadow(cue, shadowMotion!))] },
                new SkillAttackTrack { Clips = [.. Hits()] },
                new SkillEffectTrack
                {
                    Clips =
                    [
                        .. hasBand ? [Clip(-Prelude, Prelude + BandLeaves, new SkillEffectAsset { effect = CutIn() })] : (TimelineClip[])[],
                        .. cries.Select(cry => Clip(shout, length - shout, new SkillEffectAsset { effect = cry.effect })),
                        .. score.All("shadow").Select(cue => Clip(cue.From, cue.FramesOr(30), new SkillEffectAsset { effect = ShowShadow() })),
                        .. HideBystanders(length),
                        .. score.Pictures.SelectMany(cue => Kit.Show(cue, this)),
                        .. score.Sounds.Select(sound => Clip(sound.Frame, Math.Min(SoundLoads, length - sound.Frame), new SkillEffectAsset { effect = Hear(sound.Sound, sound.Take) })),
                    ],
                },
                new SkillFocusCameraTrack { Clips = [.. Film(length, follows: true)] },
                new SkillPathCameraTrack { Clips = [.. Film(length, follows: false)] },
                new SkillTimeDilationTrack { Clips = [.. Stops(), .. score.All("time").Select(Pace)] },
            ],
        };
    }

    static Node CutIn() => Templates.Build(static () => new("CutIn") { Components = { new TLShowCutin() } });

    static Node ShowShadow() => Templates.Build(static () =>
        new("Shadow") { Components = { new TLSubUnitSwitch { m_SwitchType = TLSubUnitSwitch.SwitchType.SubUnitShow, fadeOutTime = 0.1f, fadeInTime = 0.1f } } });

    static Node Hear(SkillSound sound, int take) => Templates.Build(() => new("Sound")
    {
        Components = { new SEAudioClip { m_ClipName = sound.Name }, new EventSEAudio { threeD = false, useStartSound = true, playCH = take } },
    });

    /// <summary>A clip by the frames of the score.</summary>
    public TimelineClip Clip(double from, double frames, ClipAsset asset) => new() { Start = Seconds(Prelude + from), Duration = Seconds(frames), Asset = asset };

    /// <summary>Whether another shot begins in that frame.</summary>
    public bool CutsAt(int frame) => score.Camera.Any(shot => shot.From == frame && shot.Part != Shots.Follow);

    static double Seconds(double frames) => frames / FramesPerSecond;

    TimelineClip Go(Cue cue)
    {
        var clip = Clip(cue.From, cue.FramesOr(30), Way(cue));
        cue.Finish();
        return clip;
    }

    static SkillPositionAsset Way(Cue cue) => new()
    {
        skillType = cue.Has("front") ? UnitSkillMotionTemplate.SKILLTYPE.FrontLineToFace : UnitSkillMotionTemplate.SKILLTYPE.FaceToFace,
        approachTime = cue.Number(0) / FramesPerSecond,
        escapeTime = cue.Number(0) / FramesPerSecond,
    };

    /// <summary>It goes by a timeline of its own, and is seen for as long.</summary>
    TimelineClip RaiseShadow(Cue cue, Clip motion)
    {
        var length = Seconds(cue.FramesOr(30));
        var clip = Clip(cue.From, cue.FramesOr(30), new SkillSubTimelineAsset
        {
            timeline = new()
            {
                Duration = length,
                Tracks =
                [
                    new SkillPositionTrack { Clips = [new() { Duration = length, Asset = Way(cue) }] },
                    new SkillAnimationTrack { Clips = [new() { Duration = length, Asset = new SkillAnimationAsset { animation = motion } }] },
                ],
            },
        });
        cue.Finish();
        return clip;
    }

    IEnumerable<TimelineClip> Hits()
    {
        // Frames of a clip, as far as the next hit allows: a short one could lie between two frames of the game at double speed.
        const int Longest = 6;

        var hits = score.Hits;
        for (var i = 0; i < hits.Length; i++)
        {
            var (frame, stop) = hits[i];
            var isLast = i == hits.Length - 1;
            yield return Clip(frame, isLast ? Longest : Math.Min(Longest, hits[i + 1].Frame - frame), new SkillAttackAsset
            {
                playDamageEffect = true,
                skillKnockdown = isLast && stop >= Heavy,
            });
        }
    }

    // First the flash, a frame later the world stands still.
    IEnumerable<TimelineClip> Stops() =>
        from hit in score.Hits where hit.Stop > 0 select Clip(hit.Frame + 1, 4, new SkillTimeDilationAsset { stopTheWorld = hit.Stop / FramesPerSecond });

    TimelineClip Pace(Cue cue)
    {
        var clip = Clip(cue.From, cue.FramesOr(10), new SkillTimeDilationAsset { timeScale = cue.Number(1) });
        cue.Finish();
        return clip;
    }

    IEnumerable<TimelineClip> Film(int length, bool follows) =>
        from shot in ShotsUntil(length)
        where shot.Name != Shots.Wide && follows == (shot.Name == Shots.Follow)
        select Clip(shot.From, shot.Frames, follows ? Shots.Close() : Shots.Film(shot.Name, Seconds(shot.Frames)));

    IEnumerable<TimelineClip> HideBystanders(int length) =>
        from shot in ShotsUntil(length)
        let bystanders = Shots.Bystanders(shot.Name)
        where bystanders is not null
        select Clip(shot.From, shot.Frames, new SkillEffectAsset { effect = Hide(bystanders.Value) });

    static Node Hide(TLUnitFadeOut.SelectType whom) => Templates.Build(() => new("Bystanders") { Components = { new TLUnitFadeOut { m_SelectType = whom } } });

    /// <summary>Each lasts until the next one begins.</summary>
    IEnumerable<(string Name, int From, int Frames)> ShotsUntil(int length)
    {
        Cue[] shots = [.. score.Camera];
        return shots.Select((shot, i) => (shot.Part, shot.From, (i + 1 < shots.Length ? shots[i + 1].From : length) - shot.From));
    }
}
