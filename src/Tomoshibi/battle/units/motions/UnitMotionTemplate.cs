namespace Tomoshibi;

/// <summary>Clips and effects of a unit for one purpose. Frames count thirtieths of a second from the start of a clip.</summary>
public abstract class UnitMotionTemplate : Component
{
    public const float FramesPerSecond = 30;

    /// <summary>Where an effect is placed. A unit on the enemy's side mirrors those that don't hang on it.</summary>
    public enum EffectType
    {
        Zero,
        Weapon,
        OnPositionTag,
        AtPositionTag,
        TargetCenter,
        Targets,
        InvolvedTargets,
        SubTargets,
        InvolvedSubTargets,
        BoneName,
        TargetFieldCenter,
    }

    /// <summary>The moment of a hit.</summary>
    [Saved]
    public sealed class AttackFrame
    {
        public int frame;
        public Node? bullet; // without one the hit lands at once
        public int positionTag; // where the bullet starts
    }

    [Saved]
    public sealed class AttackEffect
    {
        public int frame;
        public Node? effect;
        public EffectType type;
        public string id = ""; // the number of a position tag, or the name of a bone
    }

    /// <summary>One of several possibilities, of which chance takes one.</summary>
    [Saved]
    public sealed class RandomEffect
    {
        public AttackEffect[] effect = [];
    }

    /// <summary>The same, drawn among those of the group that a hit asks for.</summary>
    [Saved]
    public sealed class GroupRandomEffect
    {
        public int groupID;
        public AttackEffect[] effect = [];
    }
}
