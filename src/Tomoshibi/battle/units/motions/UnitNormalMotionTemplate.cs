namespace Tomoshibi;

/// <summary>How a model stands, walks and takes hits.</summary>
public sealed class UnitNormalMotionTemplate : UnitMotionTemplate
{
    public Clip? idle;
    public Clip? idleRelax;
    public Clip? walk;
    public Clip? run;
    public Clip? dead;
    public Clip? flinch;
    public Clip? knockback;
    public Clip? knockbackLoop;
    public Clip? knockback2;
    public Clip? knockbackLoop2;
    public Clip? knockdown;
    public Clip? knockdownLoop;
    public Clip? skillKnockdown;
    public Clip? skillKnockdownLoop;
    public Clip? skillPickOneselfUp;
    public Clip? enter;
    public Clip? cutin;
    public Clip? jump;
    public Clip? withdraw;
    public float deadFadeStartTime;

    // When the unit is hit.
    public AttackEffect[] damageHitEffect = [];
    public GroupRandomEffect[] randomDamageHitEffect = [];

    // A position tag of 0 or less is the ground.
    public int shieldPosTagId;
    public Node? shieldEffect;
    public Node? shieldBreakEffect;
    public int guardPosTagId;
    public Node? guardEffect;
    public Node? guardBreakEffect;

    /// <summary>The dead vanish where they lie instead of being taken off the field.</summary>
    public bool hideOnDead;

    public AttackEffect[] deadEffect = [];
    public RandomEffect[] randomDeadEffect = [];
    public int auraPosTagId;
    public Node? auraEffect;
}
