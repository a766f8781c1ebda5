namespace Tomoshibi.Content.Art;

enum HairFront { Parted, Middle, Straight, Spiky, Tousled, Swept, Wild, Wavy, Combed }

enum HairBack { Short, Bob, Long, Ponytail, Twintails, Braid, Bun }

/// <summary>How the hair of figures in 3D is cut.</summary>
/// <param name="HasCowlick">One lock at the crown that no comb holds down.</param>
sealed record Haircut(HairFront Front, HairBack Back, bool HasCowlick = false);
