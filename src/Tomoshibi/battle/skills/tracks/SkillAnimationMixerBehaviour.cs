namespace Tomoshibi;

/// <summary>Hands the motions on a skill's timeline to the unit that it moves.</summary>
public sealed class SkillAnimationMixerBehaviour(Director director) : TrackMixer
{
    readonly TimelineBaseUnitLineUp? _tbulu = TimelineBaseUnitLineUp.Of(director);
    AnimationData[]? _motions;

    protected override void OnPrepare(FrameInfo frame)
    {
        if (Inputs.IsEmpty || _tbulu?.unit.OrNull() is not { } unit) return;

        _motions ??= Array.ConvertAll(Inputs.ToArray(), static _ => new AnimationData());
        for (var i = 0; i < _motions.Length; i++) _motions[i].Take((SkillAnimationBehaviour)Inputs[i]);
        unit.SetDirectMotionsBegin(_motions, _motions.Length);
        unit.SetDirectMotionsEnd(_motions, _motions.Length);
    }

    /// <summary>A motion at one moment of the timeline.</summary>
    public sealed class AnimationData
    {
        public Clip? animation;
        public float weight;
        public float t; // seconds into the clip
        public string name = ""; // the clip's key
        public int nameId; // of the clip that the key was made for

        internal void Take(SkillAnimationBehaviour clip)
        {
            (animation, weight, t) = (clip.animation, clip.Weight, (float)clip.Time);
            if (animation is null || nameId == animation.InstanceId) return;

            (name, nameId) = (Util.ClipName(animation), animation.InstanceId);
        }
    }
}
