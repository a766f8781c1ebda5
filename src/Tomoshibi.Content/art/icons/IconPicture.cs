namespace Tomoshibi.Content.Art;

/// <summary>A picture that comes in a bundle of its own, and what it is a picture of.</summary>
sealed record IconPicture(Picture Picture, UIIconData.TYPE Type)
{
    /// <summary>Makes a component that tells the game more about the picture.</summary>
    public Func<Engine.Component>? Extra { get; init; }
}
