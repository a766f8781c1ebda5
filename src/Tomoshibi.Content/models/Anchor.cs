namespace Tomoshibi.Content.Models;

/// <summary>The numbered places of a model where effects start and bullets land. All models have all of them.</summary>
enum Anchor
{
    Ground = 1,
    Chest,
    Head,
    AboveHead,
    RightHand,
    LeftHand,

    /// <summary>Where people carry their lantern, or could.</summary>
    Lantern,
}
