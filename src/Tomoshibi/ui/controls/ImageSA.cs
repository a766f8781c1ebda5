namespace Tomoshibi.UISA;

/// <summary>The game's image. Its colours and its transparency come from two sprites, under the names that its textures carry.</summary>
public class ImageSA : Image
{
    public static Material defaultSplitAlphaGraphicMaterial => SplitAlphaMaterial;

    public Sprite? spriteAAA
    {
        get => AlphaSprite;
        set => AlphaSprite = value;
    }

    public Sprite? overrideSpriteAAA
    {
        get => OverrideAlphaSprite;
        set => OverrideAlphaSprite = value;
    }

    public Sprite? activeSpriteAAA => OverrideAlphaSprite;
}
