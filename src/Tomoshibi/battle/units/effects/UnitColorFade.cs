/*
 * Moves a unit's sheer value from one alpha to another, a step per frame. Begin clears an earlier
 * fade, adds the component and runs its first step at once, so the 1 that Reset sets is replaced
 * within the same call. At the end the component turns itself off and leaves the last alpha in
 * place.
 */
namespace Tomoshibi;

/// <summary>Lets a unit fade away or come back.</summary>
public sealed class UnitColorFade : Component
{
    const float ShortestDuration = 1e-7f;

    float m_StartAlpha = 1;
    float m_EndAlpha;
    bool m_IgnoreTimeScale = true;
    float m_Duration = ShortestDuration;
    float m_T;
    UnitController? m_Unit;

    /// <param name="ignoreTimeScale">Slow motion does not hold it up.</param>
    public static void Begin(UnitController uc, float startAlpha, float endAlpha, bool ignoreTimeScale, float duration)
    {
        Reset(uc);
        uc.Node.Add<UnitColorFade>().Init(uc, startAlpha, endAlpha, ignoreTimeScale, duration);
    }

    /// <summary>The unit is there as a whole, at once.</summary>
    public static void Reset(UnitController uc)
    {
        uc.SheerOverride(1);
        uc.Node.Get<UnitColorFade>().Destroy();
    }

    public static void FadeIn(UnitController uc)
    {
        // Must be read first, since Begin goes through Reset, which sets it to 1.
        var alpha = uc.SheerOverride();
        if (alpha == 1) Reset(uc);
        else Begin(uc, alpha, 1, true, 0.2f);
    }

    protected override void OnFrame()
    {
        m_T += m_IgnoreTimeScale ? GameTime.unscaledDeltaTime * GameController.BaseTimeScale : GameTime.deltaTime;
        var way = Math.Min(m_T / m_Duration, 1);
        if (m_Unit.Alive()) m_Unit.SheerOverride(Maths.Lerp(m_StartAlpha, m_EndAlpha, way));
        if (way >= 1) Enabled = false;
    }

    void Init(UnitController uc, float startAlpha, float endAlpha, bool ignoreTimeScale, float duration)
    {
        (m_Unit, m_StartAlpha, m_EndAlpha, m_IgnoreTimeScale) = (uc, startAlpha, endAlpha, ignoreTimeScale);
        // Keeps OnFrame from dividing 0 by 0 when the duration is 0 and no time has passed.
        m_Duration = Math.Max(duration, ShortestDuration);
        OnFrame();
    }
}
