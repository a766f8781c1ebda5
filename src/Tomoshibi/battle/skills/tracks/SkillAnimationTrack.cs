namespace Tomoshibi;

/// <summary>Poses the unit by motions, which blend where clips overlap.</summary>
public sealed class SkillAnimationTrack : TimelineTrack
{
    public override TrackMixer CreateMixer(Director director) => new SkillAnimationMixerBehaviour(director);
}

public sealed class SkillAnimationAsset : ClipAsset
{
    public Clip? animation;

    public override ClipBehaviour Create(Director director) => new SkillAnimationBehaviour { animation = animation };
}

/// <summary>Carries the motion for the mixer.</summary>
public sealed class SkillAnimationBehaviour : ClipBehaviour
{
    public Clip? animation;
}
