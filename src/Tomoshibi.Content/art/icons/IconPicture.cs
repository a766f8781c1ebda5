namespace Tomoshibi.Content.Art;

/// <summary>A picture that comes in a bundle of its own, and what it is a picture of.</summary>
sealed record IconPicture(Picture Picture, UIIconData.TYPE Type)
{
    /// <summary>Makes what else the game has to know of it.</summary>
    public Func<Engine.Component>? Extra { get; init; }
}
