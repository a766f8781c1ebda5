/*
 * Lists the looks of each character as data: colours, hair, outfit, headgear, painted face,
 * resting expression and Attire. A Figure is built from one such Person. Fighters, companions and
 * passers-by have a table each, and All joins the three for lookups that don't care which kind
 * somebody is. Keys are full hundreds, because SeriesOf rounds a model's number down to one:
 * 100102 leads to 100100. A new person needs an entry in just one table, under a number that none
 * of them has yet. AnybodysSkeleton carries the strands of all hair styles and the tail, whoever
 * is listed here.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Models;

/// <summary>What the people of the company look like in 3D.</summary>
static class People
{
    /// <summary>
    /// Skin colour of the courier, the bell striker and the boatman. It has to stand above the
    /// tables: static fields are set from top to bottom, and a table that is filled earlier would
    /// read the default colour, which is transparent black, without any error.
    /// </summary>
    static readonly SKColor s_tan = new(0xf2, 0xc6, 0xa0);

    /// <summary>The units, by series.</summary>
    public static IReadOnlyDictionary<int, Person> Units { get; } = new Dictionary<int, Person>
    {
        // 灯, the lamp keeper's girl with the last ember
        [100100] = new(
            new(0xd8, 0x5a, 0x34), new(0xf0, 0x94, 0x2c), PaintedPeople.Fair, HairFront.Parted, HairBack.Bob,
            Outfit.Cloak, new(0x33, 0x45, 0x92), new(0xf2, 0x8c, 0x3c))
        {
            Features = PaintedFaces.Akari, Marks = FrontMarks.Akari, Rest = new(Mouth.Smile), HasCowlick = true,
            Attire = new(Sign.Flame),
        },
        // 厳, thirty years at the gate
        [100200] = new(
            new(0x6e, 0x70, 0x7c), new(0x6a, 0x5a, 0x48), PaintedPeople.Weathered, HairFront.Combed, HairBack.Short,
            Outfit.Armour, new(0x4a, 0x4e, 0x5e), new(0x8a, 0x7a, 0x68), Headgear.Beard)
        {
            Features = PaintedFaces.Gen, Marks = FrontMarks.Gen, Rest = new(Mouth.Calm, 0.9f, 0.4f) { Blush = 0 },
            Attire = new(Sign.Bar) { IsMale = true, Wide = 1.28f, Cape = new(0x7c, 0x34, 0x30), Steel = new(0x78, 0x7c, 0x8c), Shoes = Shoes.Greaves },
        },
        // 颯太, the courier
        [100300] = new(
            new(0x8a, 0x5c, 0x34), new(0x4c, 0x9a, 0x5c), s_tan, HairFront.Tousled, HairBack.Short,
            Outfit.Coat, new(0x3f, 0x7a, 0x5a), new(0xe4, 0xc8, 0x7c), Headgear.Headband)
        {
            Features = PaintedFaces.Sota, Marks = FrontMarks.Sota, Rest = new(Mouth.Grin),
            Attire = new(Sign.Feather) { IsMale = true, Hem = 270, Legs = new(0x7a, 0x62, 0x48), Under = new(0x8a, 0x5a, 0x38), Prop = Prop.Satchel },
        },
        // 澪, the shrine maiden of the water mirror
        [100400] = new(
            new(0x2f, 0x45, 0x6e), new(0x3c, 0x8c, 0xd0), PaintedPeople.Pale, HairFront.Straight, HairBack.Long,
            Outfit.ShrineDress, new(0xee, 0xee, 0xf6), new(0x5a, 0xa6, 0xd8), Headgear.Flower)
        {
            Features = PaintedFaces.Mio, Marks = FrontMarks.Mio,
            Attire = new(Sign.Wave) { Shoes = Shoes.Sandals, Leather = new(0xc8, 0x4c, 0x58) },
        },
        // 拳, who strikes the bell with his fists
        [100500] = new(
            new(0x2c, 0x28, 0x30), new(0x8c, 0x4a, 0x2c), s_tan, HairFront.Spiky, HairBack.Short,
            Outfit.MonkRobe, new(0xe2, 0x7c, 0x34), new(0xf6, 0xea, 0xd2), Headgear.Headband)
        {
            Features = PaintedFaces.Ken, Marks = FrontMarks.Ken, Rest = new(Mouth.Grin, 1, 0.1f), HasGap = true,
            Attire = new(Sign.Bell) { IsMale = true, Shoes = Shoes.Wraps, Leather = new(0xd8, 0xb4, 0x70), Prop = Prop.Beads },
        },
        // ももか, the cat of the roofs
        [100600] = new(
            new(0xe8, 0x9c, 0xa8), new(0xe6, 0xc0, 0x3a), PaintedPeople.Fair, HairFront.Wavy, HairBack.Twintails,
            Outfit.FlouncedDress, new(0x5a, 0x3c, 0x78), new(0xf0, 0x8c, 0xa4), Headgear.Ears)
        {
            Features = PaintedFaces.Momoka, Rest = new(Mouth.Grin),
            Attire = new(Sign.Paw) { Prop = Prop.Tail, Legs = new(0xd8, 0x84, 0xa0) },
        },
        // 鈴, the firework maker's daughter
        [100700] = new(
            new(0xb8, 0x3c, 0x3c), new(0x44, 0xa4, 0x8c), PaintedPeople.Fair, HairFront.Swept, HairBack.Ponytail,
            Outfit.FireworkCoat, new(0x2c, 0x2e, 0x44), new(0xe8, 0xa4, 0x30), Headgear.HairTie)
        {
            Features = PaintedFaces.Suzu, Marks = FrontMarks.Suzu, Rest = new(Mouth.Smirk, 0.94f, 0.15f),
            Attire = new(Sign.Spark) { Prop = Prop.Rockets },
        },
        // 綴, the librarian
        [100800] = new(
            new(0xd4, 0xd8, 0xe6), new(0x7a, 0x84, 0xc8), PaintedPeople.Pale, HairFront.Middle, HairBack.Braid,
            Outfit.ScholarRobe, new(0x44, 0x68, 0x94), new(0xe6, 0xdc, 0xc0), Headgear.Glasses)
        {
            Features = PaintedFaces.Tsuzuri, Rest = new(Mouth.Calm, 0.95f, -0.1f),
            Attire = new(Sign.Page) { Shoes = Shoes.Slippers, Leather = new(0x5c, 0x48, 0x48) },
        },
        // 紫乃, who waits for the evening
        [100900] = new(
            new(0x6c, 0x4a, 0x9c), new(0xc0, 0x6c, 0xd8), PaintedPeople.Pale, HairFront.Straight, HairBack.Short,
            Outfit.MoonCloak, new(0x4c, 0x30, 0x78), new(0x9c, 0x74, 0xc4), Headgear.Hood)
        {
            Features = PaintedFaces.Shino, Marks = FrontMarks.Shino, Rest = new(Mouth.Shy, 0.95f, -0.5f) { Blush = 1.2f },
            Attire = new(Sign.Moon),
        },
        // 迅, the spear of black iron
        [101000] = new(
            new(0x24, 0x26, 0x36), new(0xc8, 0x3c, 0x3c), PaintedPeople.Fair, HairFront.Wild, HairBack.Ponytail,
            Outfit.LacedArmour, new(0x26, 0x28, 0x38), new(0xd0, 0x38, 0x38), Headgear.HairTie)
        {
            Features = PaintedFaces.Jin, Marks = FrontMarks.Jin, Tie = new(0xa8, 0x2c, 0x34), Rest = new(Mouth.Firm, 0.92f, 0.35f) { Blush = 0 },
            Attire = new(Sign.Lozenge) { IsMale = true, Wide = 1.08f, Steel = new(0x48, 0x4c, 0x60), Shoes = Shoes.Greaves, HasLantern = false },
        },
        // ひなた, the princess of the palace of dawn
        [101100] = new(
            new(0xf4, 0xc8, 0x60), new(0xe8, 0x7c, 0x5c), PaintedPeople.Pale, HairFront.Wavy, HairBack.Long,
            Outfit.DawnDress, new(0xf2, 0xa8, 0x8c), new(0xf4, 0xd0, 0x74), Headgear.Crown)
        {
            Features = PaintedFaces.Hinata, Rest = new(Mouth.Smile, 1, -0.1f),
            Attire = new(Sign.Sun) { Hem = 190, Legs = new(0xfa, 0xf0, 0xee), Shoes = Shoes.Slippers, Leather = new(0xd8, 0x6c, 0x64) },
        },
        // 星歌, who fell from the sky
        [101200] = new(
            new(0xa8, 0xd8, 0xe8), new(0x6c, 0x5c, 0xd0), PaintedPeople.Pale, HairFront.Parted, HairBack.Twintails,
            Outfit.StarDress, new(0x2c, 0x3c, 0x80), new(0xb8, 0xd8, 0xf4), Headgear.Horns)
        {
            Features = PaintedFaces.Seika, Rest = new(Mouth.Smile, 0.95f, -0.3f),
            Attire = new(Sign.Star) { Leather = new(0x34, 0x48, 0x98) },
        },
    };

    /// <summary>Those who travel along without fighting, by the series that they have in battle.</summary>
    public static IReadOnlyDictionary<int, Person> Companions { get; } = new Dictionary<int, Person>
    {
        // お壱, sixty years beside the fire
        [3010200] = new(
            new(0xd8, 0xd4, 0xdc), new(0x7a, 0x60, 0x50), PaintedPeople.Weathered.Lighter(0.2f), HairFront.Combed, HairBack.Bun,
            Outfit.InnRobe, new(0x6c, 0x4a, 0x6a), new(0xe8, 0xd8, 0xc0), Headgear.Hairpin)
        {
            Features = PaintedFaces.Oichi, Marks = FrontMarks.Oichi, Rest = new(Mouth.Smile, 0.9f, -0.35f),
            Attire = new(Sign.Flame) { Shoes = Shoes.Sandals, Leather = new(0x5c, 0x3c, 0x58) },
        },
        // 宙, whose calendar is always one day late
        [3010300] = new(
            new(0xe0, 0xc0, 0x80), new(0x4a, 0x8c, 0xb8), PaintedPeople.Fair, HairFront.Tousled, HairBack.Short,
            Outfit.StudentCoat, new(0x30, 0x3c, 0x74), new(0xe8, 0xc0, 0x5c), Headgear.Glasses)
        {
            Features = PaintedFaces.Sora, Marks = FrontMarks.Sora, Rest = new(Mouth.Shy, 1, -0.5f) { Blush = 1.2f },
            Attire = new(Sign.Star) { IsMale = true },
        },
    };

    /// <summary>Who passes by in films, by model.</summary>
    public static IReadOnlyDictionary<int, Person> Townsfolk { get; } = new Dictionary<int, Person>
    {
        // Sells oil, and has kept enough for herself
        [3020100] = new(
            new(0x54, 0x3c, 0x34), new(0x6a, 0x50, 0x3c), PaintedPeople.Fair, HairFront.Parted, HairBack.Braid,
            Outfit.Robe, new(0x4c, 0x70, 0x74), new(0xe4, 0xd0, 0xa4))
        {
            Features = new()
            {
                Skull = new(Cheeks: 2, Chin: 20, Jaw: 0.2f, Long: 3),
                Eyes = new(0.96f, 0.82f) { Slant = -0.08f, Low = 20, Lashes = 0.6f },
                Brows = new(Width: 7, Slant: -0.08f, Up: 4),
            },
            Marks = FrontMarks.OilSeller, Rest = new(Mouth.Smile),
            Attire = new(Sign.Wave) { Shoes = Shoes.Sandals },
        },
        // Unloads the boats that still come
        [3020200] = new(
            new(0x3c, 0x34, 0x38), new(0x54, 0x44, 0x38), s_tan, HairFront.Spiky, HairBack.Short,
            Outfit.Coat, new(0x40, 0x4c, 0x78), new(0xe0, 0xdc, 0xd0), Headgear.Headband)
        {
            Features = new()
            {
                Skull = new(Chin: 28, Jaw: 0.9f, Long: 3),
                Eyes = new(0.9f, 0.7f) { Flat = 0.4f, Low = 16, Iris = 0.78f, Lashes = 0, Light = EyeLight.Small },
                Brows = new(Width: 14, Slant: 0.02f, Up: -2, Length: 1.04f),
                Nose = Nose.Broad,
            },
            Attire = new(Sign.Wave) { IsMale = true, Wide = 1.12f, Hem = 330, Legs = new(0x54, 0x50, 0x5c), Under = new(0x6c, 0x74, 0x94), Shoes = Shoes.Wraps },
        },
        // Has never seen a morning
        [3020300] = new(
            new(0x7c, 0x50, 0x38), new(0x5c, 0x74, 0x54), PaintedPeople.Fair, HairFront.Straight, HairBack.Twintails,
            Outfit.Dress, new(0xb8, 0x54, 0x4c), new(0xf4, 0xe0, 0xb4))
        {
            Features = new()
            {
                Skull = new(Cheeks: 10, Chin: 14, Long: -9),
                Eyes = new(1.06f, 1.2f) { Slant = 0.04f, Apart = 1.08f, Down = 8, Low = 27, Iris = 1.14f, Lashes = 0.5f },
                Brows = new(Width: 7, Slant: 0.05f, Up: 2, Length: 0.7f, Arch: 3),
                Nose = Nose.Button,
            },
            Marks = FrontMarks.Child, Rest = new(Mouth.Grin),
            Attire = new(Sign.Flame) { Shoes = Shoes.Sandals },
        },
    };

    /// <summary>
    /// Has to stay below the three tables: static properties are set in the order in which they are
    /// written, and a table not yet filled would be null here, so that Concat throws and the whole
    /// class can't be used. ToDictionary throws as well when two tables share a number, which keeps
    /// each number to one person. The Person objects are the same ones as in the tables, not
    /// copies. Being put together once, it holds only what the tables list at that moment.
    /// </summary>
    public static IReadOnlyDictionary<int, Person> All { get; } = Units.Concat(Companions).Concat(Townsfolk).ToDictionary();

    /// <summary>Whatever people have that swings: for motions that anybody may play.</summary>
    public static Skeleton AnybodysSkeleton { get; } = Anatomy.Skeleton.With([.. Enum.GetValues<HairBack>().SelectMany(Hair.Strands).Distinct(), CatTail.Strand]);

    /// <summary>Whose model it is: those of the evolved follow the first one's number.</summary>
    public static int SeriesOf(int model) => model / 100 * 100;
}
