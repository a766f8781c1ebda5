namespace Tomoshibi.UISA;

/// <summary>
/// The game's image. Its colours and its transparency come from two sprites, which lie alike in textures of their own.
/// </summary>
public class ImageSA : Image
{
    static Material? s_splitAlphaMaterial;

    [Saved] Sprite? m_SpriteAAA;
    [Saved] Material? m_ExplicitMaterial;
    Sprite? m_OverrideSpriteAAA;

    /// <summary>Draws every image that has both sprites and no material of its own.</summary>
    public static Material defaultSplitAlphaGraphicMaterial =>
        s_splitAlphaMaterial.OrNull() ?? (s_splitAlphaMaterial = new Material("UI/DefaultSplitAlpha"));

    public Sprite? spriteAAA
    {
        get => m_SpriteAAA;
        set
        {
            if (SetPropertyUtilitySA.SetClass(ref m_SpriteAAA, value)) SetAllDirty();
        }
    }

    /// <summary>Replaces <see cref="spriteAAA"/> while set: the states of controls. Reads as the sprite that counts.</summary>
    public Sprite? overrideSpriteAAA
    {
        get => activeSpriteAAA;
        set
        {
            if (SetPropertyUtilitySA.SetClass(ref m_OverrideSpriteAAA, value)) SetAllDirty();
        }
    }

    public Sprite? activeSpriteAAA => m_OverrideSpriteAAA.OrNull() ?? m_SpriteAAA.OrNull();

    public override Material Material
    {
        get => m_ExplicitMaterial ?? (OverrideSprite is not null && activeSpriteAAA is not null ? defaultSplitAlphaGraphicMaterial : DefaultMaterial);
        set
        {
            if (SetPropertyUtilitySA.SetClass(ref m_ExplicitMaterial, value)) SetMaterialDirty();
        }
    }

    protected override Sprite? AlphaSprite => activeSpriteAAA;

    public override void UpdateMaterial()
    {
        base.UpdateMaterial();
        if (OverrideSprite is not null && activeSpriteAAA is { } alpha) CanvasRenderer.SetAlphaTexture(alpha.Texture);
    }
}
