namespace Tomoshibi;

/// <summary>In an effect: the attacking unit glows as long as its attack lasts; then the effect goes.</summary>
public sealed class AuraEffect : Component
{
    public Color AuraColor = Color.White;
    public bool Body;
    public bool Weapon;

    UnitController? m_Unit;

    protected override void OnCreated() => m_Unit = Battlefield.instance?.GetInAttackUnit();

    protected override void OnFrame()
    {
        var isAttacking = m_Unit.Alive()
            && m_Unit.state is UnitControllerBase.State.Attack or UnitControllerBase.State.Skill1 or UnitControllerBase.State.Skill2;
        if (isAttacking) EffectController.instance?.UseAura(Body, Weapon, AuraColor);
        else Node.Destroy();
    }
}
