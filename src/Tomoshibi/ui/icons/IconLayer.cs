namespace Tomoshibi;

/// <summary>A frame or mark that lies over an icon's picture, and which part of the icon it covers.</summary>
[Saved]
public sealed class IconLayer
{
    public Texture? Texture;

    /// <summary>How many times the texture fits into the icon.</summary>
    public Vector2 Scale = Vector2.One;

    /// <summary>Where the icon's lower left corner lies on the texture.</summary>
    public Vector2 Offset;
}
