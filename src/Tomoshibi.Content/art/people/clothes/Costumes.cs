/*
 * Keeps one ready costume for each series, so that all who look up the same series share one
 * object. All runs through the painted people and lets Sew choose a class and colours for each,
 * while Townwear is written out by hand. Both tables are filled when the class is initialised.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Who wears what, by series, in all pictures of people.</summary>
static class Costumes
{
    /// <summary>
    /// Whoever is added to PaintedPeople needs a case in Sew too. A missing one throws while this
    /// table is being built, so the class fails to initialise and no costume can be had at all.
    /// </summary>
    public static IReadOnlyDictionary<int, Costume> All { get; } = PaintedPeople.All.ToDictionary(person => person.Key, person => Sew(person.Key, person.Value));

    /// <summary>What the townsfolk wear who pass by in films. There are no portraits of them, but their clothes have icons.</summary>
    public static IReadOnlyDictionary<int, Costume> Townwear { get; } = new Dictionary<int, Costume>
    {
        [3020100] = new Robe(new SKColor(0x4c, 0x70, 0x74), new SKColor(0xe4, 0xd0, 0xa4), new SKColor(0x3c, 0x5a, 0x60), 0.94f),
        [3020200] = new LongCoat(new SKColor(0x40, 0x4c, 0x78), new SKColor(0xe0, 0xdc, 0xd0), new SKColor(0x6c, 0x74, 0x94), 1),
        [3020300] = new LacedDress(new SKColor(0xb8, 0x54, 0x4c), new SKColor(0xf4, 0xe0, 0xb4), 0.9f),
    };

    /// <summary>
    /// Only picks and constructs; nothing is painted or built in 3D here. The numbers from 0.88 to
    /// 1.12 are waist widths, which scale the outlines around the belt.
    /// </summary>
    static Costume Sew(int series, Looks looks)
    {
        // These tones suit most cases. Where a colour is first made lighter or darker, or needs a
        // tone of another kind, the case goes back to looks itself.
        var (cloth, trim) = ((Tone)looks.Cloth, (Tone)looks.Trim);
        return series switch
        {
            100100 => new Tunic(cloth, trim, 0.9f),
            100200 => new Breastplate(cloth, trim, trim, 1.12f),
            100300 => new CourierCoat(cloth, trim, new SKColor(0x86, 0x58, 0x34), 1),
            // White turns violet in the shade, not grey.
            100400 => new ShrineDress(new(looks.Cloth, new(0xc6, 0xbe, 0xe2)), trim, new SKColor(0x34, 0x68, 0xb8), 0.9f),
            100500 => new MonkRobe(cloth, Tone.Warm(looks.Trim), new SKColor(0x54, 0x3c, 0x54), 0.98f),
            100600 => new FlouncedDress(cloth, trim, 0.88f),
            100700 => new FireworkCoat(cloth, trim, new SKColor(0x84, 0x24, 0x34), 0.92f),
            100800 => new ScholarRobe(cloth, Tone.Warm(looks.Trim), new SKColor(0x2c, 0x38, 0x64), 0.92f),
            100900 => new MoonCloak(cloth, trim, 0.9f),
            101000 => new LacedArmour(looks.Cloth.Lighter(0.08f), trim, looks.Cloth.Darker(0.3f), 1),
            101100 => new DawnDress(cloth, trim, 0.88f),
            101200 => new StarDress(cloth, trim, 0.9f),
            3010200 => new InnRobe(cloth, Tone.Warm(looks.Trim), looks.Cloth.Darker(0.15f), 1),
            3010300 => new StudentCoat(cloth, trim, new SKColor(0x5c, 0x64, 0x8c), 0.96f),
            3030100 => new Robe(cloth, Tone.Warm(looks.Trim), new SKColor(0x30, 0x50, 0x5c), 1.06f),
            3030200 => new Robe(cloth, Tone.Warm(looks.Trim), new SKColor(0x9c, 0x38, 0x48), 0.9f, hasShortSleeves: true),
            _ => throw new ArgumentOutOfRangeException(nameof(series), series, "Nobody knows what they wear."),
        };
    }
}
