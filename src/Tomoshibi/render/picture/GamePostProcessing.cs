namespace Tomoshibi;

/// <summary>What skills do to the battle's picture. The effect director says in each frame what is wanted.</summary>
public sealed class GamePostProcessing : ImagePass
{
    /// <summary>What the <see cref="GrabCamera"/> has seen: the glow around figures, and where the air is to shimmer.</summary>
    public RenderTexture? m_TexOverScreen;

    public RenderTexture? m_TexDistortion;

    /// <summary>Lights up the glow.</summary>
    public bool m_OverScreen;

    public Color m_OverScreenColor = Color.White;

    /// <summary>Draws the picture out from a point of the world.</summary>
    public bool m_RadialBlur;

    public Vector3 m_RadialBlurPos;
    public float m_RadialBlurPower;

    public bool m_DistortionEffect;

    readonly Material?[] _materials = new Material?[8];
    Material? _blur;

    protected override void Apply(RenderTexture source, RenderTexture target)
    {
        if (!m_RadialBlur && !m_OverScreen && !m_DistortionEffect)
        {
            Graphics.Copy(source, target);
            return;
        }

        var material = Choose();
        var blurred = m_RadialBlur ? Blur(source, material) : null;
        if (m_OverScreen)
        {
            material.SetColor("_OverScreenColor", m_OverScreenColor);
            material.SetTexture("_OverScreenTex", m_TexOverScreen);
        }

        if (m_DistortionEffect) material.SetTexture("_DistortionTex", m_TexDistortion);
        Graphics.Copy(source, target, material);
        RenderTexture.GiveBack(blurred);
    }

    /// <summary>One material for each set of effects, made when it is first needed.</summary>
    Material Choose()
    {
        var number = (m_RadialBlur ? 1 : 0) + (m_OverScreen ? 2 : 0) + (m_DistortionEffect ? 4 : 0);
        if (_materials[number] is { } known) return known;

        var material = _materials[number] = new Material("GX/PostProcessing");
        if (m_RadialBlur) material.EnableKeyword("GLOBAL_PP_RADIALBLUR_ON");
        if (m_OverScreen) material.EnableKeyword("GLOBAL_PP_OVERSCREEN_ON");
        if (m_DistortionEffect) material.EnableKeyword("GLOBAL_PP_DISTORTION_ON");
        return material;
    }

    // At half size: many looks at each pixel are dear without a graphics card, and the result is soft anyway.
    RenderTexture Blur(RenderTexture source, Material material)
    {
        _blur ??= new Material("GX/RadialBlur");
        var middle = new Vector4(CameraController.instance?.CurrentCamera()?.WorldToViewport(m_RadialBlurPos) ?? new(0.5f, 0.5f, 0), 0);
        var half = RenderTexture.Borrow(source.Width / 2, source.Height / 2);
        foreach (var one in (ReadOnlySpan<Material>)[_blur, material])
        {
            one.SetVector("_RadialBlurPosition", middle);
            one.SetFloat("_RadialBlurPower", m_RadialBlurPower);
        }

        Graphics.Copy(source, half, _blur);
        material.SetTexture("_RadialBlurTex", half);
        return half;
    }
}
