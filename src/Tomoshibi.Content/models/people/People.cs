using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Models;

/// <summary>What the people of the company look like in 3D.</summary>
static class People
{
    static readonly SKColor s_fair = new(0xff, 0xe2, 0xcc);
    static readonly SKColor s_pale = new(0xff, 0xec, 0xe0);
    static readonly SKColor s_tan = new(0xf2, 0xc6, 0xa0);
    static readonly SKColor s_weathered = new(0xe2, 0xb0, 0x8c);

    /// <summary>The units, by series.</summary>
    public static IReadOnlyDictionary<int, Person> Units { get; } = new Dictionary<int, Person>
    {
        // 灯, the lamp keeper's girl with the last ember
        [100100] = new(
            new(0xd8, 0x5a, 0x34), new(0xf0, 0x94, 0x2c), s_fair, HairFront.Parted, HairBack.Bob,
            Outfit.Cloak, new(0x33, 0x45, 0x92), new(0xf2, 0x8c, 0x3c), Extra.Cowlick, Mood.Smile),
        // 厳, thirty years at the gate
        [100200] = new(
            new(0x6e, 0x70, 0x7c), new(0x6a, 0x5a, 0x48), s_weathered, HairFront.Swept, HairBack.Short,
            Outfit.Armour, new(0x4a, 0x4e, 0x5e), new(0x8a, 0x7a, 0x68), Extra.Beard, Mood.Stern),
        // 颯太, the courier
        [100300] = new(
            new(0x8a, 0x5c, 0x34), new(0x4c, 0x9a, 0x5c), s_tan, HairFront.Spiky, HairBack.Short,
            Outfit.Coat, new(0x3f, 0x7a, 0x5a), new(0xe4, 0xc8, 0x7c), Extra.Headband, Mood.Grin),
        // 澪, the shrine maiden of the water mirror
        [100400] = new(
            new(0x2f, 0x45, 0x6e), new(0x3c, 0x8c, 0xd0), s_pale, HairFront.Straight, HairBack.Long,
            Outfit.Robe, new(0xee, 0xee, 0xf6), new(0x5a, 0xa6, 0xd8), Extra.Flower, Mood.Calm),
        // 拳, who strikes the bell with his fists
        [100500] = new(
            new(0x2c, 0x28, 0x30), new(0x8c, 0x4a, 0x2c), s_tan, HairFront.Spiky, HairBack.Short,
            Outfit.Robe, new(0xe2, 0x7c, 0x34), new(0xf6, 0xea, 0xd2), Extra.Headband, Mood.Grin),
        // ももか, the cat of the roofs
        [100600] = new(
            new(0xe8, 0x9c, 0xa8), new(0xe6, 0xc0, 0x3a), s_fair, HairFront.Wavy, HairBack.Twintails,
            Outfit.Dress, new(0x5a, 0x3c, 0x78), new(0xf0, 0x8c, 0xa4), Extra.Ears, Mood.Grin),
        // 鈴, the firework maker's daughter
        [100700] = new(
            new(0xb8, 0x3c, 0x3c), new(0x44, 0xa4, 0x8c), s_fair, HairFront.Swept, HairBack.Ponytail,
            Outfit.Coat, new(0x2c, 0x2e, 0x44), new(0xe8, 0xa4, 0x30), Extra.None, Mood.Stern),
        // 綴, the librarian
        [100800] = new(
            new(0xd4, 0xd8, 0xe6), new(0x7a, 0x84, 0xc8), s_pale, HairFront.Parted, HairBack.Braid,
            Outfit.Robe, new(0x3c, 0x52, 0x6c), new(0xe6, 0xdc, 0xc0), Extra.Glasses, Mood.Calm),
        // 紫乃, who waits for the evening
        [100900] = new(
            new(0x6c, 0x4a, 0x9c), new(0xc0, 0x6c, 0xd8), s_pale, HairFront.Straight, HairBack.Short,
            Outfit.Cloak, new(0x3a, 0x2a, 0x58), new(0x9c, 0x74, 0xc4), Extra.Hood, Mood.Shy),
        // 迅, the spear of black iron
        [101000] = new(
            new(0x24, 0x26, 0x36), new(0xc8, 0x3c, 0x3c), s_fair, HairFront.Swept, HairBack.Ponytail,
            Outfit.Armour, new(0x26, 0x28, 0x38), new(0x6a, 0x70, 0x88), Extra.Scar, Mood.Stern),
        // ひなた, the princess of the palace of dawn
        [101100] = new(
            new(0xf4, 0xc8, 0x60), new(0xe8, 0x7c, 0x5c), s_pale, HairFront.Wavy, HairBack.Long,
            Outfit.Dress, new(0xf2, 0xa8, 0x8c), new(0xf4, 0xd0, 0x74), Extra.Crown, Mood.Smile),
        // 星歌, who fell from the sky
        [101200] = new(
            new(0xa8, 0xd8, 0xe8), new(0x6c, 0x5c, 0xd0), s_pale, HairFront.Parted, HairBack.Twintails,
            Outfit.Dress, new(0x2c, 0x3c, 0x80), new(0xb8, 0xd8, 0xf4), Extra.Horns, Mood.Calm),
    };

    /// <summary>Those who travel along without fighting, by the series that they have in battle.</summary>
    public static IReadOnlyDictionary<int, Person> Companions { get; } = new Dictionary<int, Person>
    {
        // お壱, sixty years beside the fire
        [3010200] = new(
            new(0xd8, 0xd4, 0xdc), new(0x7a, 0x60, 0x50), s_weathered.Lighter(0.2f), HairFront.Parted, HairBack.Short,
            Outfit.Robe, new(0x6c, 0x4a, 0x6a), new(0xe8, 0xd8, 0xc0), Extra.Years, Mood.Smile),
        // 宙, whose calendar is always one day late
        [3010300] = new(
            new(0xe0, 0xc0, 0x80), new(0x4a, 0x8c, 0xb8), s_fair, HairFront.Spiky, HairBack.Short,
            Outfit.Coat, new(0x30, 0x3c, 0x74), new(0xe8, 0xc0, 0x5c), Extra.Glasses, Mood.Shy),
    };

    /// <summary>Who passes by in films, by model.</summary>
    public static IReadOnlyDictionary<int, Person> Townsfolk { get; } = new Dictionary<int, Person>
    {
        // Sells oil, and has kept enough for herself
        [3020100] = new(
            new(0x54, 0x3c, 0x34), new(0x6a, 0x50, 0x3c), s_fair, HairFront.Parted, HairBack.Braid,
            Outfit.Robe, new(0x4c, 0x70, 0x74), new(0xe4, 0xd0, 0xa4), Extra.None, Mood.Smile),
        // Unloads the boats that still come
        [3020200] = new(
            new(0x3c, 0x34, 0x38), new(0x54, 0x44, 0x38), s_tan, HairFront.Spiky, HairBack.Short,
            Outfit.Coat, new(0x40, 0x4c, 0x78), new(0xe0, 0xdc, 0xd0), Extra.Headband, Mood.Calm),
        // Has never seen a morning
        [3020300] = new(
            new(0x7c, 0x50, 0x38), new(0x5c, 0x74, 0x54), s_fair, HairFront.Straight, HairBack.Twintails,
            Outfit.Dress, new(0xb8, 0x54, 0x4c), new(0xf4, 0xe0, 0xb4), Extra.None, Mood.Grin),
    };

    /// <param name="model">That of a unit is the number of its series.</param>
    public static Person? Find(int model) =>
        Units.GetValueOrDefault(model) ?? Companions.GetValueOrDefault(model) ?? Townsfolk.GetValueOrDefault(model);
}
