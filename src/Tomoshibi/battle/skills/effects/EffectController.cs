namespace Tomoshibi;

/// <summary>
/// Gives effects what they need of the scene. Requests hold for one frame: who wants something for longer asks every frame.
/// </summary>
public sealed partial class EffectController : Component
{
    static EffectController? s_instance;

    /// <summary>Needed by auras and distortions.</summary>
    public Node? m_GrabCamera;

    public Node? m_ShakeTarget;

    public GamePostProcessing? m_GamePostProcessing;

    public Node? m_UIEffectCamera;

    bool m_UseAula;
    Color m_AuraColor = Color.White;
    bool m_RadialBlur;
    Vector3 m_RadialBlurPos;
    float m_RadialBlurPower;
    bool m_DistortionEffect;
    bool m_UIEffect;
    Vector3 m_ShakeOffset;

    public static EffectController? instance => s_instance.OrNull();

    /// <summary>Shows the glow around units that have one.</summary>
    public void CheckUseAula() => m_UseAula = true;

    public void UseRadialBlur(Vector3 position, float power) =>
        (m_RadialBlur, m_RadialBlurPos, m_RadialBlurPower) = (true, position, power);

    public void DistortionEffectEnable() => m_DistortionEffect = true;

    /// <summary>Shows the effects that lie over the battle's controls and signs.</summary>
    public void UseUIEffectCamera() => m_UIEffect = true;

    /// <summary>Shakes of one frame add up.</summary>
    public void AddCameraShakeOffset(float x, float y) => m_ShakeOffset += new Vector3(x, y, 0);

    protected override void OnCreated()
    {
        s_instance = this;
        if (Preview) EffectDatabase.Initialize(null);
    }

    protected override void OnFrame()
    {
        var t = (float)Time.RealNow;
        ShaderGlobals.SetVector("_RealTime", new(t / 20, t, t * 2, t * 3));
        if (Preview) SetPreviewSpeed();
    }

    // Late, because the clips of timelines ask for effects in this frame, too.
    protected override void OnLateFrame()
    {
        if (m_ShakeTarget.Alive()) m_ShakeTarget.LocalPosition = m_ShakeOffset;
        if (m_GrabCamera.Alive()) m_GrabCamera.Active = m_UseAula || m_DistortionEffect;
        if (m_UIEffectCamera.Alive()) m_UIEffectCamera.Active = m_UIEffect;
        if (m_GamePostProcessing.Alive()) Apply(m_GamePostProcessing);
        m_ShakeOffset = Vector3.Zero;
        (m_UseAula, m_RadialBlur, m_DistortionEffect, m_UIEffect) = (false, false, false, false);
    }

    protected override void OnDestroyed()
    {
        if (s_instance != this) return;

        s_instance = null;
        EffectDatabase.Detatch();
    }

    void Apply(GamePostProcessing look)
    {
        look.Enabled = m_UseAula || m_RadialBlur || m_DistortionEffect;
        (look.m_OverScreen, look.m_OverScreenColor) = (m_UseAula, m_AuraColor);
        (look.m_RadialBlur, look.m_RadialBlurPos, look.m_RadialBlurPower) = (m_RadialBlur, m_RadialBlurPos, m_RadialBlurPower);
        look.m_DistortionEffect = m_DistortionEffect;
    }
}
