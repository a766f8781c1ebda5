namespace Tomoshibi;

/// <summary>
/// Gives effects what they need of the scene. Requests hold for one frame: who wants something for longer asks every frame.
/// </summary>
public sealed class EffectController : Component
{
    public enum DamagePopupType
    {
        HitDamage,
        TotalDamage,
    }

    static EffectController? s_instance;

    /// <summary>Set in previews of units, where there is no battle.</summary>
    public bool Preview;

    public static EffectController? instance => s_instance.OrNull();

    public void CheckUseAula()
    {
    }

    public void UseAura(bool body, bool weapon, Color auraColor)
    {
    }

    public void UseRadialBlur(Vector3 position, float power)
    {
    }

    public void DistortionEffectEnable()
    {
    }

    public void UseUIEffectCamera()
    {
    }

    public void AddCameraShakeOffset(float x, float y)
    {
    }

    public void EffectSlow(float duration, float speed)
    {
    }

    public float GetBaseTimeScale() => GameController.BaseTimeScale;

    public void ShowCutin(int id)
    {
    }

    public void ShowSkillCaption(int id)
    {
    }

    public void DoUnitFadeInOut(UnitFadeInOut ufio)
    {
    }

    public void ShowDamagePopup(DamagePopupType type)
    {
    }

    public void PlayKnockbackMotion()
    {
    }

    public void ShowSkillDome(int effectId, bool flatBase)
    {
    }

    protected override void OnCreated() => s_instance = this;

    protected override void OnDestroyed()
    {
        if (s_instance == this) s_instance = null;
    }
}
