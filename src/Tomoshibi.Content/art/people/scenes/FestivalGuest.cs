/*
 * Holds the cast from which FestivalGuests takes its people by their index in All. A guest is a
 * head, described by Looks and Features, and a few proportions; the robe is not part of it, but is
 * chosen by FestivalGuests, so that one guest can come in several. Waist and HeadSize act while a
 * picture is painted, Tall and Wide only when the finished picture is placed. Wears and InSash are
 * given the canvas and add a hat, a mask or a fan in the units of the head or of the body.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Somebody without a name, whom one meets again and again, each time in another robe: in a crowd, no two neighbours may be the same.</summary>
/// <param name="Waist">Under 1 for women, whose sash has a bow.</param>
sealed record FestivalGuest(Looks Looks, float Waist = 1.04f)
{
    /// <summary>
    /// These colours have to stay above All. Static initialisers run in the order of the text, and
    /// All reads the colours while it is built: one that stood below it would still be the default,
    /// a transparent black.
    /// </summary>
    static readonly SKColor s_black = new(0x4c, 0x3c, 0x58);
    static readonly SKColor s_brown = new(0x88, 0x54, 0x48);
    static readonly SKColor s_white = new(0xdc, 0xd6, 0xe2);
    static readonly SKColor s_dark = new(0x58, 0x40, 0x40);
    static readonly SKColor s_gold = new(0xf0, 0xb4, 0x58);
    static readonly SKColor s_rose = new(0xe8, 0x70, 0x80);

    /// <summary>
    /// Separate short lines in the units of the head, for the two guests whose Years is 1. As a
    /// constant, it may stand anywhere in the type, unlike the colours.
    /// </summary>
    const string Wrinkles = "M-14 62 C0 70 18 70 32 60 M-94 62 C-88 69 -78 70 -68 64 M48 44 L66 36 M50 52 L70 52 M-26 90 C-12 100 -8 116 -14 132 M-70 -26 C-48 -34 -18 -34 4 -28 M-62 -10 C-44 -17 -18 -17 0 -11";

    /// <summary>
    /// The order matters: the index decides who a number means, and also the robe, the pose of the
    /// arms and the tilt of the head from behind. Whoever is put in between changes all who follow.
    /// New guests go well at the end, though the length counts too: with 12 guests, number 12 is
    /// the first one again.
    /// </summary>
    public static FestivalGuest[] All { get; } =
    [
        // Rows the boats, and could carry one.
        new(Of(Complexion.Weathered, s_black, Hairstyle.Bristles, Headgear.Headband, s_gold) with
        {
            Features = new()
            {
                Turn = 33, Skull = new(Chin: 31, Jaw: 1, Long: 5, Wide: 8), Nose = Nose.Broad, MouthWidth = 1.3f,
                Eyes = new(0.86f, 0.7f) { Flat = 0.5f, Low = 15, Iris = 0.74f, Lashes = 0, Light = EyeLight.Small }, Brows = new(Width: 19, Up: -4, Length: 1.1f),
            },
        }) { Wide = 1.16f, Tall = 1.06f },
        // Five years old, and up so late for the first time.
        new(Of(Complexion.Fair, s_brown, Hairstyle.TwoTails, Headgear.None, s_rose) with { Features = Childish(28) with { Marks = static (canvas, skin) => Marks.Freckles(canvas, skin, -30, 74) } }, 0.92f)
        {
            // Tall shrinks the head along with the body, and HeadSize makes up for it: 0.68 * 1.36
            // is about 0.92, not far from the 1.06 of a grown-up with the usual values. The body
            // stays at 0.68, which is what makes her look like a child.
            Tall = 0.68f, Wide = 1.04f, HeadSize = 1.36f,
        },
        // Has seen a thousand mornings, and says so.
        new(Of(Complexion.Weathered, s_white, Hairstyle.Veteran, Headgear.Beard, s_gold) with
        {
            Features = new()
            {
                Turn = 38, Skull = new(Cheeks: -4, Chin: 20, Long: 6), Nose = Nose.Long, Years = 1, Lines = Wrinkles,
                Eyes = new(0.9f, 0.5f) { Slant = -0.16f, Low = 10, Iris = 0.66f, Lashes = 0, Light = EyeLight.Small }, Brows = new(Width: 18, Slant: -0.2f, Up: 2, Grey: 0.8f),
            },
        }) { Tall = 0.95f, Wears = StrawHat },
        // Everybody knows that she sings.
        new(Of(Complexion.Pale, s_black, Hairstyle.Long, Headgear.Flower, s_rose) with
        {
            Features = new()
            {
                Turn = 43, Skull = new(Cheeks: -5, Chin: 9, Long: 7, Wide: -4), Nose = Nose.Fine, MouthWidth = 0.84f, Lips = new(0xd0, 0x30, 0x48),
                Eyes = new(1.12f, 0.74f) { Slant = 0.2f, Flat = 0.6f, Low = 17, Lashes = 1.4f, Lid = new(0xc8, 0x50, 0x60, 150) }, Brows = new(Width: 5, Slant: 0.16f, Up: 5),
                Marks = static (canvas, _) => Marks.Mole(canvas, -10, 134),
            },
        }, 0.88f) { Tall = 1.04f, Wide = 0.94f },
        // Counts the lanterns, for a book.
        new(Of(Complexion.Pale, s_dark, Hairstyle.Parted, Headgear.Glasses, s_gold) with
        {
            Features = new()
            {
                Turn = 41, Skull = new(Cheeks: -6, Chin: 14, Jaw: 0.4f, Long: 16, Wide: -6), Nose = Nose.Pointed, MouthWidth = 0.8f, MouthDown = 6,
                Eyes = new(0.84f, 0.78f) { Slant = -0.1f, Low = 17, Lashes = 0 }, Brows = new(Width: 8, Slant: -0.12f, Up: 8), Glasses = new(new(0x48, 0x38, 0x50), Size: 1.2f, Thick: 7),
            },
        }) { Tall = 1.12f, Wide = 0.92f },
        // One of the cats' people, and hungry for fish.
        new(Of(Complexion.Tanned, new(0xa8, 0x80, 0xb0), Hairstyle.Bob, Headgear.Ears, s_rose) with
        {
            HasFang = true,
            Features = new()
            {
                Turn = 30, Skull = new(Cheeks: 4, Chin: 10, Long: -4, Wide: 3), Nose = Nose.Slight, MouthWidth = 1.3f,
                Eyes = new(1.16f, 1.08f) { Slant = 0.2f, Apart = 1.08f, HasSlitPupils = true, Lashes = 1.2f }, Brows = new(Width: 6, Slant: 0.24f, Up: 3, Length: 0.8f),
            },
        }, 0.92f) { Tall = 0.96f },
        // Laughs so loud that one hears it over the drum.
        new(Of(Complexion.Fair, new(0xc4, 0x5c, 0x3c), Hairstyle.OneTail, Headgear.HairTie, s_gold) with
        {
            Features = new()
            {
                Turn = 32, Skull = new(Cheeks: 6, Chin: 22, Jaw: 0.3f, Wide: 4), Nose = Nose.Upturned, MouthWidth = 1.44f,
                Eyes = new(0.96f, 0.9f) { Low = 21, Lashes = 0.7f }, Brows = new(Width: 11, Slant: -0.04f, Up: 3, Arch: 4), Marks = static (canvas, skin) => Marks.Freckles(canvas, skin, -28, 74),
            },
        }, 0.96f) { Wide = 1.06f },
        // Has lost his sister, and won a mask.
        new(Of(Complexion.Tanned, s_black, Hairstyle.Tousled, Headgear.None, s_gold) with
        {
            HasGap = true, Features = Childish(26) with { Brows = new(Width: 14, Slant: 0.12f, Length: 0.8f), MouthWidth = 1.3f, Marks = static (canvas, _) => Marks.Plaster(canvas, 42, 88, 24) },
        }) { Tall = 0.76f, HeadSize = 1.28f, Wears = FoxMask },
        // Has tasted what each stall sells.
        new(Of(Complexion.Fair, s_brown, Hairstyle.Veteran, Headgear.Cap | Headgear.Beard, s_gold) with
        {
            Features = new()
            {
                Turn = 31, Skull = new(Cheeks: 13, Chin: 30, Long: -2, Wide: 10), Nose = Nose.Round, MouthWidth = 1.2f,
                Eyes = new(0.8f, 0.74f) { Low = 16, Lashes = 0, Iris = 0.76f }, Brows = new(Width: 15, Slant: -0.1f, Up: 4, Length: 0.8f, Arch: 6),
            },
        }, 1.16f) { Tall = 0.95f, Wide = 1.26f, InSash = Fan },
        // Would like to see more, over her glasses.
        new(Of(Complexion.Fair, s_white, Hairstyle.Bun, Headgear.Hairpin | Headgear.Glasses, s_gold) with
        {
            Features = new()
            {
                Turn = 36, Skull = new(Cheeks: 3, Chin: 15, Long: -2, Wide: -4), Nose = Nose.Round, MouthWidth = 0.9f, MouthDown = 5, Years = 1, Lines = Wrinkles,
                Eyes = new(0.9f, 0.52f) { Slant = -0.1f, Low = 9, Iris = 0.66f, Lashes = 0, Light = EyeLight.Small }, Brows = new(Width: 7, Slant: -0.16f, Up: 7, Grey: 0.6f),
                Glasses = new(Tone.Brass.Color, Size: 0.9f, Down: 24, Height: 0.66f, Thick: 5),
            },
        }, 0.98f) { Tall = 0.84f, Wide = 1.1f },
        // Walks slowly, so that everybody keeps up.
        new(Of(Complexion.Fair, s_brown, Hairstyle.Bun, Headgear.Hairpin | Headgear.Flower, s_rose) with
        {
            Features = new()
            {
                Turn = 35, Skull = new(Cheeks: 2, Chin: 18, Wide: -2), Nose = Nose.Soft, MouthWidth = 1, Lips = new(0xe0, 0x80, 0x78),
                Eyes = new(1.04f, 0.92f) { Slant = -0.16f, Low = 22, Lashes = 1 }, Brows = new(Width: 5, Slant: -0.16f, Up: 8),
            },
        }, 0.94f),
        // Looks as if he were on guard. He is waiting for her who sings.
        new(Of(Complexion.Tanned, s_black, Hairstyle.Swept, Headgear.HairTie, s_rose) with
        {
            Features = new()
            {
                Turn = 44, Skull = new(Cheeks: -5, Chin: 13, Jaw: 0.8f, Long: 8), Nose = Nose.Straight,
                Eyes = new(0.98f, 0.66f) { Slant = 0.2f, Flat = 0.8f, Low = 16, Iris = 0.86f, Lashes = 0 }, Brows = new(Width: 13, Slant: 0.24f, Up: -5),
                Marks = static (canvas, _) => Marks.Scar(canvas, "M34 62 L52 92"),
            },
        }) { Tall = 1.08f, InSash = Fan },
    ];

    /// <summary>
    /// Scales the whole picture, in width as in height, with the feet staying on the ground. Bench
    /// reads it as well: 0.68 asks for a bench of (1 - 0.68) * 90 = 28.8 units, and 1 or more for
    /// none.
    /// </summary>
    public float Tall { get; init; } = 1;

    /// <summary>
    /// Multiplies the width on top of Tall: the first guest is 1.06 * 1.16, about 1.23 times as
    /// wide as the picture that was painted. It stretches the head too.
    /// </summary>
    public float Wide { get; init; } = 1;

    /// <summary>Larger for children, whose bodies are small.</summary>
    public float HeadSize { get; init; } = 1.06f;

    /// <summary>
    /// Follows from Waist alone, so a change of the waist across 1 also adds or removes the bow. At
    /// 0.98 there is one; at exactly 1 there is none.
    /// </summary>
    public bool HasBow => Waist < 1;

    /// <summary>On the head, in its units, as one sees it from behind or from the front.</summary>
    public Action<SKCanvas, bool>? Wears { get; init; }

    /// <summary>At the back of the sash.</summary>
    public Action<SKCanvas>? InSash { get; init; }

    /// <summary>
    /// Everybody gets s_dark for their eyes, and one trim fills two places of Looks. What they wear
    /// on the body doesn't come from here, but from the Wear with which they are painted.
    /// </summary>
    static Looks Of(SKColor skin, SKColor hair, Hairstyle style, Headgear wears, SKColor trim) => new(skin, hair, s_dark, trim, trim, style, wears);

    /// <summary>
    /// What children share. Each entry adds its own with another "with", which replaces whole
    /// properties: the boy's Brows take the place of these, and nothing of the Brows here is left.
    /// </summary>
    static Features Childish(float turn) => new()
    {
        Turn = turn, Skull = new(Cheeks: 12, Chin: 17, Long: -10, Wide: 4), Nose = Nose.Button, Brows = new(Width: 6, Up: 3, Length: 0.7f),
        Eyes = new(1.08f, 1.22f) { Apart = 1.08f, Down = 9, Low = 27, Iris = 1.14f, Lashes = 0.3f },
    };

    /// <summary>Put into the sash.</summary>
    static void Fan(SKCanvas canvas) => canvas.At(58, 236, 24, 1, static fan =>
    {
        // The handle comes first, since the leaf reaches down to y = 20 and covers its upper end.
        fan.Form("M-7 0 H7 V110 H-7 Z", new SKColor(0xc8, 0x98, 0x68), 4);
        fan.Form("M0 20 C-70 30 -92 -40 -76 -84 C-56 -128 56 -128 76 -84 C92 -40 70 30 0 20 Z", Tone.Warm(new(0xfa, 0xf0, 0xe0)), 9);
        using var sun = Brush.Circle(0, -50, 34);
        fan.Fill(sun, new SKColor(0xe0, 0x58, 0x58));
    });

    /// <summary>Turned to the back, where it looks at whoever stands in the queue behind. From the front, one sees it over the ear.</summary>
    static void FoxMask(SKCanvas canvas, bool isBehind)
    {
        // Behind, the mask is drawn at full size in the middle of the head. In front, the same
        // drawing is moved to the side, tilted and made smaller, so a change to Mask shows in both
        // views.
        if (isBehind) Mask(canvas);
        else canvas.At(96, -84, 34, 0.62f, Mask);

        static void Mask(SKCanvas canvas)
        {
            // The ribbon runs right across, from -128 to 128, and the mask then covers its middle.
            canvas.Stroke("M-128 -50 C-60 -30 60 -30 128 -50", 9, new(0xc8, 0x40, 0x48));
            canvas.Form("M-92 -128 C-96 -90 -90 -60 -78 -30 C-60 20 -26 74 0 78 C26 74 60 20 78 -30 C90 -60 96 -90 92 -128 C70 -118 48 -100 34 -84 H-34 C-48 -100 -70 -118 -92 -128 Z", Tone.Warm(new(0xff, 0xf6, 0xea)), 12);
            // One drawing for both halves: side turns the sign of each x and leaves y alone, so
            // that -80 and 80 are the tips of the two ears.
            foreach (var side in (float[])[-1, 1])
            {
                canvas.Form($"M{side * 80} -108 C{side * 80} -88 {side * 76} -74 {side * 70} -64 L{side * 50} -84 Z", new SKColor(0xe0, 0x58, 0x58), 0, 0);
                canvas.Stroke($"M{side * 58} -34 C{side * 44} -40 {side * 30} -30 {side * 20} -14", 9, new(0x50, 0x28, 0x38));
                canvas.Stroke($"M{side * 50} 2 L{side * 26} 12 M{side * 40} 22 L{side * 22} 26", 6, new(0xe0, 0x58, 0x58));
            }

            canvas.Ball(0, 52, 11, new SKColor(0x50, 0x28, 0x38), 0);
            canvas.Stroke("M0 -62 V-34", 10, new(0xe0, 0x58, 0x58));
        }
    }

    static void StrawHat(SKCanvas canvas, bool isBehind)
    {
        canvas.Save();
        // The hat is drawn as it sits from behind. From the front it is moved up and made a little
        // smaller; Save and Restore enclose both cases, so that the shift ends with the hat.
        if (!isBehind) canvas.Place(-6, -84, 0, 0.9f);
        Tone straw = new SKColor(0xe8, 0xbc, 0x78);
        using var hat = Brush.Path("M-206 -8 C-130 -44 -70 -166 0 -186 C70 -166 130 -44 206 -8 C120 44 -120 44 -206 -8 Z");
        canvas.Form(hat, straw, 16);
        canvas.Within(hat, _ =>
        {
            // Thirteen straws that start close together at the crown and spread towards the brim:
            // for i = 6, from x = 24 down to 204, just inside the brim's end at 206. The band is
            // drawn after them and lies on top.
            for (var i = -6; i <= 6; i++) canvas.Stroke($"M{i * 4} -186 C{i * 14} -120 {i * 26} -50 {i * 34} 40", 4, straw.Shade.WithAlpha(170));
            canvas.Stroke("M-120 -60 C-60 -30 60 -30 120 -60", 16, new(0xb8, 0x48, 0x58));
        });
        canvas.Restore();
    }
}
