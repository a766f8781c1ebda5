namespace Tomoshibi;

/// <summary>Shows the effects of a skill.</summary>
public sealed class SkillEffectTrack : TimelineTrack;

public sealed class SkillEffectAsset : ClipAsset
{
    public Node? effect;
    public UnitMotionTemplate.EffectType type;

    /// <summary>The number of a position tag, or the name of a bone.</summary>
    public string id = "";

    // Attackers of the enemy's side can have their own.
    public Node? enemySideEffect;
    public string enemySideId = "";

    /// <summary>The effect goes on while the skill stops the battle.</summary>
    public bool runInStoppedTime;

    public override ClipBehaviour Create(Director director) => new SkillEffectBehaviour(director, this);
}
