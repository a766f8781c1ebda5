namespace Tomoshibi;

/// <summary>Gestures of a model in the menus.</summary>
public sealed class UnitEmoteMotionTemplate : UnitMotionTemplate
{
    public Clip? emoCelebration;
    public AttackEffect[] emoCelebrationEffect = [];
    public Clip? emoMainStun;
}
