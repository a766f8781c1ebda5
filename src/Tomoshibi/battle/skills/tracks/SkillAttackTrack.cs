namespace Tomoshibi;

/// <summary>When the blows of a skill land: each clip is one.</summary>
public sealed class SkillAttackTrack : TimelineTrack;

public sealed class SkillAttackAsset : ClipAsset
{
    /// <summary>Flies to each target, and is gone when it hits.</summary>
    public BulletBase? bullet;

    /// <summary>The same, but stays until the clip ends.</summary>
    public BulletBase? bullet2;

    /// <summary>Bullets hit so many seconds before the end of the clip. Without any, the blow lands at its start.</summary>
    public float decayTime;

    /// <summary>Where on the attacker bullets start; 0 is the weapon.</summary>
    public int positionTag;

    /// <summary>Bullets fly on past the target.</summary>
    public bool blast;

    public bool skillKnockdown;
    public bool playDamageEffect;
    public int damageEffectGroupId;

    public override ClipBehaviour Create(Director director) => new SkillAttackBehaviour(director, this);
}
