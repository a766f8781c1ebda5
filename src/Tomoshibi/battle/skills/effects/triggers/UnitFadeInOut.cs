/*
 * Holds the settings of a fade and, when it starts, hands itself to the EffectController, which
 * passes it to the battle's HUD; in a preview nothing fades.
 */
namespace Tomoshibi;

/// <summary>In an effect: fades units when the effect begins.</summary>
public sealed class UnitFadeInOut : Component
{
    public enum SelectType
    {
        FocusUnit,
        NoneFocusUnit,
        FocusAndTargetUnits,
        NoneFocusAndTargetUnits,
    }

    public SelectType m_SelectType;
    public float m_StartAlpha;
    public float m_EndAlpha;
    public bool m_IgnoreTimeScale = true;
    public float m_Duration = 0.5f;

    protected override void OnStarted() => EffectController.instance?.DoUnitFadeInOut(this);
}
