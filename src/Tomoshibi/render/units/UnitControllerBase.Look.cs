namespace Tomoshibi;

/// <summary>What the figure's materials are told each frame: opacity, shade, face and blinking.</summary>
public abstract partial class UnitControllerBase
{
    const float AlmostSolid = 254 / 255f;
    private protected const float AlmostNothing = 1 / 255f;

    static readonly Color s_plainOutline = Color.Black;
    static readonly Color s_auraOutline = Color.White;

    // Brighter than white: a little of it adds light, where much of a paler one would look like plaster.
    static readonly Color s_blowLight = new(3, 1.9f, 0.7f);

    bool m_EnableSheerShader;
    float m_EyeBlinkTimer;
    float m_EyeBlinkSpeed;

    /// <summary>Mixes the light of the place into the figure's own.</summary>
    /// <param name="level">How much of it: 0 to 1.</param>
    public void UseLightProbe(bool f, float level, float gain)
    {
        foreach (var material in m_Materials)
        {
            material.SetFloat("_LightProbeEnable", f ? level : 0);
            if (f) material.SetFloat("_LightProbeGain", gain);
        }
    }

    public void SetShadowCastingMode(bool f)
    {
        foreach (var renderer in m_Renderers) renderer.CastsShadows = f;
    }

    /// <summary>Shows the figure with that opacity, 0 to 1.</summary>
    /// <returns>Whether there is anything to be seen.</returns>
    private protected bool UpdateLook(float opacity)
    {
        UseSheerShaders(opacity <= AlmostSolid || m_HeightClipOverride >= 0.01f);
        var face = CurrentFace();
        if (m_EyeBlinkTimer <= -m_EyeBlinkSpeed) BlinkLater();

        var isSeen = opacity > AlmostNothing;
        foreach (var renderer in m_Renderers) renderer.Enabled = isSeen;
        if (waterCollider.Alive()) waterCollider.Active = isSeen;
        if (!isSeen) return false;

        var bright = 1 + 0.2f * _blowLight;
        var veil = _blowLight > 0 ? s_blowLight with { A = 0.13f * _blowLight } : new Color(0, 0, 0, m_ShadeOverride);
        foreach (var material in m_Materials)
        {
            material.SetFloat("_UVIndex", face);
            material.SetColor("_Color", new Color(bright, bright, bright, opacity));
            material.SetColor("_AlphaColor", veil);
            material.SetFloat("_HeightClip", m_HeightClipOverride + Node.Position.Y);
        }

        return true;
    }

    /// <summary>Draws the outlines, which an aura lights up.</summary>
    private protected void UpdateAura()
    {
        Outline(m_BodyMaterials, m_BodyAuraOverride);
        Outline(m_WeaponMaterials, m_WeaponAuraOverride);
        if (m_BodyAuraOverride || m_WeaponAuraOverride) EffectController.instance?.CheckUseAula();

        static void Outline(Material[] materials, bool hasAura)
        {
            foreach (var material in materials) material.SetColor("_OutlineColor", hasAura ? s_auraOutline : s_plainOutline);
        }
    }

    private protected void UpdateBlinking() => m_EyeBlinkTimer -= GameTime.deltaTime;

    /// <summary>Shows the face of the present pose at once.</summary>
    private protected void UpdateFace()
    {
        var face = CurrentFace();
        foreach (var material in m_Materials) material.SetFloat("_UVIndex", face);
    }

    void UseSheerShaders(bool isSheer)
    {
        if (isSheer == m_EnableSheerShader) return;

        m_EnableSheerShader = isSheer;
        foreach (var material in m_Materials)
        {
            if (isSheer) EnableSheerShader(material);
            else DisableSheerShader(material);
        }
    }

    /// <summary>The number of the face. Face 0 is the plain one, which blinks: face 1 has its eyes closed.</summary>
    int CurrentFace()
    {
        var face = (int)MathF.Round(m_FaceOverride >= 0.5f ? m_FaceOverride : FaceOfMotion());
        return face == 0 && m_EyeBlinkTimer <= 0 ? 1 : face;
    }

    float FaceOfMotion()
    {
        if (!m_FaceFromAnim || !faceType.Alive()) return 0;

        // Mixed motions would mix the numbers of their faces, so only the strongest one is asked.
        if (StrongestMotion() is not { } motion || !faceSampler.Alive() || !faceSamplerTarget.Alive()) return faceType.LocalScale.X - 1;

        faceSamplerTarget.LocalScale = Vector3.One;
        motion.Clip.Sample(faceSampler, MathF.Floor(motion.Time * Clip.Rate) / Clip.Rate);
        return faceSamplerTarget.LocalScale.X - 1;
    }

    ClipState? StrongestMotion()
    {
        ClipState? strongest = null;
        foreach (var motion in animState.Values)
            if (motion.Enabled && motion.Weight > (strongest?.Weight ?? 0)) strongest = motion;
        return strongest;
    }

    // Not from the game's own source of chance: a fight must not depend on who blinks.
    void BlinkLater()
    {
        m_EyeBlinkTimer = 1 + 9 * Random.Shared.NextSingle();
        m_EyeBlinkSpeed = 0.1f + 0.05f * Random.Shared.NextSingle();
    }
}
