/*
 * Holds the build, shoes and carried things of each person by number, and makes the skeletons
 * their models move on. A model's number goes through PersonOf first, which rounds it down to the
 * hundred under which the attire is listed. Each skeleton starts from the shared one in Anatomy
 * and gains strands: those of a person's own hair and tail in SkeletonOf, those of all hair styles
 * in Anybody.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Models;

/// <summary>How everybody is dressed and built. Who joins them needs one line here.</summary>
static class Cast
{
    /// <summary>
    /// Keys are full hundreds, because PersonOf yields nothing else: an entry under 100150 would
    /// never be found by IsPerson. What an entry leaves out keeps Attire's defaults, such as boots,
    /// a lantern and a Wide of 1.
    /// </summary>
    public static IReadOnlyDictionary<int, Attire> Attires { get; } = new Dictionary<int, Attire>
    {
        [100100] = new(Sign.Flame),
        [100200] = new(Sign.Bar) { IsMale = true, Wide = 1.28f, Cape = new(0x7c, 0x34, 0x30), Steel = new(0x78, 0x7c, 0x8c), Shoes = Shoes.Greaves },
        [100300] = new(Sign.Feather) { IsMale = true, Hem = 270, Legs = new(0x7a, 0x62, 0x48), Under = new(0x8a, 0x5a, 0x38), Prop = Prop.Satchel },
        [100400] = new(Sign.Wave) { Shoes = Shoes.Sandals, Leather = new(0xc8, 0x4c, 0x58) },
        [100500] = new(Sign.Bell) { IsMale = true, Shoes = Shoes.Wraps, Leather = new(0xd8, 0xb4, 0x70), Prop = Prop.Beads },
        [100600] = new(Sign.Paw) { Prop = Prop.Tail, Legs = new(0xd8, 0x84, 0xa0) },
        [100700] = new(Sign.Spark) { Prop = Prop.Rockets },
        [100800] = new(Sign.Page) { Shoes = Shoes.Slippers, Leather = new(0x5c, 0x48, 0x48) },
        [100900] = new(Sign.Moon),
        [101000] = new(Sign.Lozenge)
        {
            IsMale = true, Wide = 1.08f, Steel = new(0x48, 0x4c, 0x60), Shoes = Shoes.Greaves, HasLantern = false,
        },
        [101100] = new(Sign.Sun) { Hem = 190, Legs = new(0xfa, 0xf0, 0xee), Shoes = Shoes.Slippers, Leather = new(0xd8, 0x6c, 0x64) },
        [101200] = new(Sign.Star) { Leather = new(0x34, 0x48, 0x98) },
        [3010200] = new(Sign.Flame) { Shoes = Shoes.Sandals, Leather = new(0x5c, 0x3c, 0x58) },
        [3010300] = new(Sign.Star) { IsMale = true },
        [3020100] = new(Sign.Wave) { Shoes = Shoes.Sandals },
        [3020200] = new(Sign.Wave) { IsMale = true, Wide = 1.12f, Hem = 330, Legs = new(0x54, 0x50, 0x5c), Under = new(0x6c, 0x74, 0x94), Shoes = Shoes.Wraps },
        [3020300] = new(Sign.Flame) { Shoes = Shoes.Sandals },
    };

    /// <summary>
    /// Evolved models count as well: 100102 becomes 100100, which is listed. The last two digits
    /// aren't checked, so 100199 passes too.
    /// </summary>
    public static bool IsPerson(int model) => Attires.ContainsKey(PersonOf(model));

    /// <summary>Whose model it is: those of the evolved follow the first one's number.</summary>
    public static int PersonOf(int model) => model / 100 * 100;

    /// <summary>Whatever people have that swings: for motions that anybody may play.</summary>
    public static Skeleton Anybody { get; } = Anatomy.Skeleton.With(
        [.. Enum.GetValues<HairBack>().SelectMany(Hair.Strands).Distinct(), CatTail.Strand]);

    /// <summary>
    /// Takes the series itself, not an evolved model's number; that has to go through PersonOf
    /// first. A series without an attire throws KeyNotFoundException.
    /// </summary>
    public static Skeleton SkeletonOf(int series) => SkeletonOf(People.Find(series)!, Attires[series]);

    /// <summary>
    /// The tail's strand is added only for Prop.Tail, the same condition under which Figure builds
    /// the tail, so its bones and its shape come together.
    /// </summary>
    public static Skeleton SkeletonOf(Person person, Attire attire) =>
        Anatomy.Skeleton.With([.. Hair.Strands(person.Back), .. attire.Prop == Prop.Tail ? new[] { CatTail.Strand } : []], attire.Wide);
}
