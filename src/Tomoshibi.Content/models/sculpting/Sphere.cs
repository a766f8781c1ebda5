namespace Tomoshibi.Content.Models;

/// <summary>
/// How a surface takes the light: each is a painted ball in the common light picture, and a point of the surface looks like the
/// place of the ball that faces the same way.
/// </summary>
enum Sphere
{
    Cloth,
    Hair,
    Skin,
    Metal,

    /// <summary>Shines by itself: lanterns, eyes in the dark.</summary>
    Light,

    /// <summary>Flames: the brightest part always faces the eye.</summary>
    Fire,

    /// <summary>Ink, frogs, noses.</summary>
    Wet,
}
