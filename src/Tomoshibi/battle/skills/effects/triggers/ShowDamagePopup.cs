namespace Tomoshibi;

/// <summary>In an effect: shows what the attack does to its targets when the effect begins.</summary>
public sealed class ShowDamagePopup : Component
{
    public EffectController.DamagePopupType m_Type;

    protected override void OnStarted() => EffectController.instance?.ShowDamagePopup(m_Type);
}
