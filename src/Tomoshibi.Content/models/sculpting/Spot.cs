namespace Tomoshibi.Content.Models;

/// <summary>One point of a surface: where it is, how its colour differs from the rest, and its place in the picture.</summary>
/// <param name="Place">Across and down the look's cell; unless set, it is the spot's own place in its sheet.</param>
readonly record struct Spot(Vector3 Position, Vector3 Tint, Vector2? Place = null)
{
    public Spot(Vector3 position, float shade = 1, Vector2? place = null) : this(position, new Vector3(shade), place)
    {
    }

    public static implicit operator Spot(Vector3 position) => new(position);
}
