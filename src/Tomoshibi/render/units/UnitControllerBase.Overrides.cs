namespace Tomoshibi;

/// <summary>What others want of the figure's look. It shows with the next frame.</summary>
public abstract partial class UnitControllerBase
{
    // Their product is the opacity: the first belongs to the flow of the game, the others to skills and stories.
    private protected float m_VisibleOverride = 1;
    private protected float m_SheerOverride = 1;
    private protected float m_AlphaOverride = 1;

    private protected float m_HeightClipOverride;
    private protected float m_ShadeOverride;

    /// <summary>How much of a blow's light still lies on the figure: 1 to 0.</summary>
    private protected float _blowLight;

    private protected bool m_FaceFromAnim;
    private protected float m_FaceOverride;
    private protected bool m_BodyAuraOverride;
    private protected bool m_WeaponAuraOverride;

    public float VisibleOverride() => m_VisibleOverride;

    public virtual void VisibleOverride(float v) => m_VisibleOverride = v;

    public float SheerOverride() => m_SheerOverride;

    public void SheerOverride(float v) => m_SheerOverride = v;

    public void AlphaOverride(float v) => m_AlphaOverride = v;

    /// <summary>Cuts off what is below that height above the figure's feet.</summary>
    public void HeightClipOverride(float v) => m_HeightClipOverride = v;

    /// <summary>Blackens the figure: 0 to 1.</summary>
    public void ShadeOverride(float v) => m_ShadeOverride = v;

    /// <summary>Lets the motions choose the face.</summary>
    public void FaceFromAnim(bool f) => m_FaceFromAnim = f;

    /// <summary>Chooses the face from 0.5 on; below that the motion does.</summary>
    public void FaceOverride(float v) => m_FaceOverride = v;

    public bool BodyAuraOverride() => m_BodyAuraOverride;

    public void BodyAuraOverride(bool v) => m_BodyAuraOverride = v;

    public bool WeaponAuraOverride() => m_WeaponAuraOverride;

    public void WeaponAuraOverride(bool v) => m_WeaponAuraOverride = v;
}
