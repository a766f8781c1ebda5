namespace Tomoshibi.Engine;

/// <summary>
/// What graphics must have in common to be drawn together. The clip rectangle cuts them in the canvas's own space; none
/// leaves them whole.
/// </summary>
readonly record struct UILook(Material Material, Texture Texture, Texture? AlphaTexture = null, Rect? Clip = null)
{
    // Asked for each moving graphic in each frame, so without the copies and comparers of ==.
    internal bool Matches(in UILook other) =>
        ReferenceEquals(Material, other.Material) && ReferenceEquals(Texture, other.Texture)
        && ReferenceEquals(AlphaTexture, other.AlphaTexture) && Nullable.Equals(Clip, other.Clip);
}
