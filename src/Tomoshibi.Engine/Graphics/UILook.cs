namespace Tomoshibi.Engine;

/// <summary>
/// What graphics must have in common to be drawn together. The clip rectangle cuts them in the canvas's own space; none
/// leaves them whole.
/// </summary>
public readonly record struct UILook(Material Material, Texture Texture, Texture? AlphaTexture = null, Rect? Clip = null);
