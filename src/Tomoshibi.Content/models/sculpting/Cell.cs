namespace Tomoshibi.Content.Models;

/// <summary>A part of a model's picture, in fractions of it, from the top left as it is painted.</summary>
readonly record struct Cell(float X, float Y, float Width, float Height)
{
    public static readonly Cell Whole = new(0, 0, 1, 1);

    /// <summary>The texture place of a spot of the cell. Textures begin with the bottom row.</summary>
    public Vector2 At(float across, float down) => new(X + across * Width, 1 - Y - down * Height);
}
