namespace Tomoshibi;

/// <summary>On a template of motions: the templates of each kind that it holds.</summary>
public sealed class UnitDBLink : Component
{
    public Clip? clip;
    public Node? go;
    public UnitNormalMotionTemplate? normal;
    public UnitAttackMotionTemplate? attack;
    public UnitSkillMotionTemplate? skill;
    public UnitEtcMotionTemplate? etc;
    public UnitBuffMotionTemplate? buff;
    public UnitEmoteMotionTemplate? emo;
}
