namespace Tomoshibi;

/// <summary>What effects ask of the battle. Previews of units have none: there only slow motion and domes work.</summary>
public sealed partial class EffectController
{
    public enum DamagePopupType
    {
        HitDamage,
        TotalDamage,
    }

    /// <summary>Set in previews of units, where there is no battle.</summary>
    public bool Preview;

    /// <summary>Whom a preview shows.</summary>
    public UnitControllerBase? PreviewModel;

    float m_BaseTimeScale = 1;
    float m_EffectTimeScale = 1;
    float m_EffectSlow;

    UnitController? Attacker => Preview ? null : Battlefield.instance?.GetInAttackUnit().OrNull();

    StageInterfaceController? Hud => Preview ? null : StageInterfaceController.instance;

    public float GetBaseTimeScale() => Preview ? m_BaseTimeScale : GameController.BaseTimeScale;

    /// <summary>Slows everything down for some seconds.</summary>
    public void EffectSlow(float duration, float speed)
    {
        if (Preview) (m_EffectSlow, m_EffectTimeScale) = (duration, speed);
        else GameController.instance?.EffectSlow(duration, speed);
    }

    /// <summary>Lets the body or the weapon of the attacker glow.</summary>
    public void UseAura(bool body, bool weapon, Color auraColor)
    {
        if (Preview) return;

        Attacker?.BodyAuraOverride(body);
        Attacker?.WeaponAuraOverride(weapon);
        if (body || weapon) m_AuraColor = auraColor;
    }

    public void ShowCutin(int id) => Hud?.ShowCutin(id);

    public void ShowSkillCaption(int id) => Hud?.ShowSkillCaption(id);

    public void DoUnitFadeInOut(UnitFadeInOut ufio) => Hud?.DoUnitFadeInOut(ufio);

    public void ShowDamagePopup(DamagePopupType type) => Attacker?.ShowExtDamagePopup(type);

    /// <summary>The targets of the present attack flinch.</summary>
    public void PlayKnockbackMotion() => Attacker?.PlayKnockbackMotion();

    /// <summary>Puts a place of its own around the attacker until the next request; an unknown effect takes it away.</summary>
    public void ShowSkillDome(int effectId, bool flatBase)
    {
        var attacker = Preview ? PreviewModel.OrNull() : Attacker;
        attacker?.SetSkillDome(attacker.Node, EffectDatabase.Find(effectId)?.effectPrefab, flatBase);
    }

    void SetPreviewSpeed()
    {
        m_EffectSlow -= GameTime.unscaledDeltaTime * m_BaseTimeScale;
        Time.Scale = m_BaseTimeScale * (m_EffectSlow > 0 ? m_EffectTimeScale : 1);
    }
}
