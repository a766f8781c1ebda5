using SkiaSharp;

namespace Tomoshibi.Content.Art;

enum HairFront { Parted, Straight, Spiky, Swept, Wavy, Open }

enum HairBack { Short, Bob, Long, Ponytail, Twintails, Braid }

enum Outfit { Cloak, Robe, Armour, Coat, Dress }

enum Extra { None, Glasses, Ears, Horns, Flower, Headband, Hood, Beard, Scar, Crown, Years }

enum Mood { Calm, Smile, Grin, Stern, Shy }

/// <summary>How one person of the company looks in 3D. For pictures there are <see cref="Looks"/>.</summary>
sealed record Portrait(
    SKColor Hair, SKColor Eyes, SKColor Skin, HairFront Front, HairBack Back,
    Outfit Outfit, SKColor Cloth, SKColor Trim, Extra Extra = Extra.None, Mood Mood = Mood.Calm);
