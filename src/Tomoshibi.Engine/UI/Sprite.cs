namespace Tomoshibi.Engine;

/// <summary>A picture to draw on a canvas: a rectangle of a texture with the facts that images need.</summary>
public sealed class Sprite : EngineObject
{
    public Sprite(Texture texture, Rect? rect = null)
    {
        Texture = texture;
        Rect = rect ?? new(0, 0, texture.Width, texture.Height);
        Name = texture.Name;
    }

    public Texture Texture { get; }

    /// <summary>The sprite's place in its texture, in pixels, transparent margins that were cut off included.</summary>
    public Rect Rect { get; }

    /// <summary>The parts that keep their size when a sliced or tiled image grows, in pixels.</summary>
    public Edges Border { get; init; }

    /// <summary>The transparent margins that were cut off, in pixels.</summary>
    public Edges Margins { get; init; }

    /// <summary>Texture pixels for each unit of the canvas.</summary>
    public float PixelsPerUnit { get; init; } = 1;

    /// <summary>Whether the texture holds other sprites too, so that it can't be repeated by its wrap mode.</summary>
    public bool IsPacked { get; init; }

    public bool HasBorder => Border != default;

    /// <summary>What is drawn of the texture: left, bottom, right, top as fractions of its size.</summary>
    public Vector4 OuterUv => Fractions(Margins);

    /// <summary>The same inside the border.</summary>
    public Vector4 InnerUv => Fractions(Border);

    Vector4 Fractions(Edges inset)
    {
        var pixels = new Vector4(
            Rect.X + inset.Left,
            Rect.Y + inset.Bottom,
            Rect.X + Rect.Width - inset.Right,
            Rect.Y + Rect.Height - inset.Top);
        return pixels / new Vector4(Texture.Width, Texture.Height, Texture.Width, Texture.Height);
    }
}
