namespace Tomoshibi;

/// <summary>A blow and its follow-through. Carried by the content; the game attacks with <see cref="UnitSkillMotionTemplate"/>.</summary>
public sealed class UnitAttackMotionTemplate : UnitMotionTemplate
{
    public Clip? attack;
    public Clip? followThrow;
    public AttackFrame[] attackFrame = [];
    public AttackEffect[] attackEffect = [];
}
