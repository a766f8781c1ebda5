namespace Tomoshibi;

/// <summary>Hands the motions on a skill's timeline to the unit that it moves.</summary>
public sealed class SkillAnimationMixerBehaviour
{
    /// <summary>A motion at one moment of the timeline.</summary>
    public sealed class AnimationData
    {
        public Clip? animation;
        public float weight;
        public float t; // seconds into the clip
        public string name = ""; // the clip's key
        public int nameId; // of the clip that the key was made for
    }
}
