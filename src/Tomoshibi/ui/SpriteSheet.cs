namespace Tomoshibi;

/// <summary>
/// Named pictures that come together. Colour and alpha lie in textures of their own; a picture without an alpha sprite
/// has no transparent parts, or carries them itself.
/// </summary>
[Saved]
public sealed class SpriteSheet
{
    public string[] Names = [];
    public Sprite[] Sprites = [];
    public Sprite?[] AlphaSprites = [];
}
