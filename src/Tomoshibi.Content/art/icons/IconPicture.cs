namespace Tomoshibi.Content.Art;

/// <summary>A picture that comes in a bundle of its own, and what it is a picture of.</summary>
sealed record IconPicture(Picture Picture, UIIconData.TYPE Type);
