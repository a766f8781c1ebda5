using SkiaSharp;

namespace Tomoshibi.Content.Models;

enum HairFront { Parted, Straight, Spiky, Swept, Wavy }

enum HairBack { Short, Bob, Long, Ponytail, Twintails, Braid }

enum Outfit { Cloak, Robe, Armour, Coat, Dress }

enum Extra { None, Glasses, Ears, Horns, Flower, Headband, Hood, Beard, Scar, Crown, Cowlick, Years }

enum Mood { Calm, Smile, Grin, Stern, Shy }

/// <summary>How somebody looks in 3D. Pictures have looks of their own, as no light of a place falls on them.</summary>
sealed record Person(
    SKColor Hair, SKColor Eyes, SKColor Skin, HairFront Front, HairBack Back,
    Outfit Outfit, SKColor Cloth, SKColor Trim, Extra Extra = Extra.None, Mood Mood = Mood.Calm);
