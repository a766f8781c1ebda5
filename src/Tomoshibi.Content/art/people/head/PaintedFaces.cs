/*
 * Holds the fixed proportions from which the painted heads are drawn, one set for each person.
 * Each set is built once, when the class is initialised, and the same instance is handed to
 * whoever asks, so a changed number shows wherever that face is painted. Numbers left out fall
 * back to the defaults of the records they fill: Jin names no Chin, so his Skull gets 18.
 * Skull.Outline turns its five values into the path of the face. Marks differ from the rest: they
 * are callbacks that draw straight on the canvas they are given, in fixed coordinates, and hold no
 * state.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>The faces of all people: bold differences, as what is seen most is an icon of sixty pixels.</summary>
static class PaintedFaces
{
    /// <summary>灯: bright eyes, firm brows, a face like a heart.</summary>
    public static Features Akari { get; } = new()
    {
        Turn = 33,
        Skull = new(Cheeks: 5, Chin: 12, Wide: 4),
        Eyes = new(1.1f, 1.12f) { Slant = 0.1f, Iris = 1.1f, Lashes = 0.9f, Second = new(0xff, 0xe0, 0x58) },
        Brows = new(Width: 8, Slant: 0.05f),
        Marks = static (canvas, skin) => Marks.Freckles(canvas, skin, -34, 78),
    };

    /// <summary>厳: deep under heavy brows.</summary>
    public static Features Gen { get; } = new()
    {
        Turn = 39,
        Skull = new(Cheeks: -2, Chin: 30, Jaw: 1, Long: 4, Wide: 6),
        Eyes = new(0.94f, 0.66f) { Flat = 0.7f, Low = 15, Iris = 0.7f, Lashes = 0, Light = EyeLight.Small, Lid = new(0x8c, 0x50, 0x4c, 150), Lash = new(0x30, 0x18, 0x20) },
        Brows = new(Width: 17, Slant: 0.04f, Up: -7, Length: 1.08f, Grey: 0.5f),
        Nose = Nose.Broad,
        Years = 1,
        Lines = "M-18 66 C-4 76 18 76 34 64 M-10 74 C2 81 16 81 26 76 M-98 66 C-90 74 -76 74 -66 66 M46 38 L62 30 M48 46 L66 46 M46 54 L60 62 M-52 8 C-54 14 -54 20 -51 26 M-44 6 C-42 12 -42 18 -44 24 " +
            "M-76 -32 C-54 -41 -20 -41 4 -33 M-66 -16 C-48 -23 -20 -23 -4 -17",
    };

    /// <summary>颯太: always about to laugh.</summary>
    public static Features Sota { get; } = new()
    {
        Turn = 29,
        Skull = new(Cheeks: 1, Chin: 19, Jaw: 0.4f, Wide: 2),
        Eyes = new(1.08f, 0.98f) { Slant = -0.03f, Low = 22, Lashes = 0, Second = new(0xb8, 0xf0, 0x78) },
        Brows = new(Width: 11, Slant: -0.05f, Up: 4, Length: 1.02f, Arch: 3),
        Nose = Nose.Upturned,
        MouthWidth = 1.3f,
        Marks = static (canvas, _) => Marks.Plaster(canvas, -40, 70, -8),
    };

    /// <summary>澪: long quiet eyes under half-lowered lids.</summary>
    public static Features Mio { get; } = new()
    {
        Turn = 38,
        Skull = new(Cheeks: -3, Chin: 15, Long: 8, Wide: -15),
        Eyes = new(1.22f, 0.88f) { Slant = 0.07f, Flat = 0.5f, Apart = 1.04f, Low = 21, Iris = 1.04f, Lashes = 1.4f, Second = new(0x8c, 0xf0, 0xf0), Lid = new(0x9c, 0x70, 0xc0, 120) },
        Brows = new(Width: 4, Slant: 0.06f, Up: 8, Length: 0.96f, Arch: 2),
        Nose = Nose.Slight,
        MouthWidth = 0.8f,
        MouthDown = 2,
        Lips = new(0xe8, 0x8c, 0x94),
        Marks = static (canvas, _) => Marks.Mole(canvas, 18, 78),
    };

    /// <summary>拳: round eyes, round cheeks, and a tooth that hasn't grown yet.</summary>
    public static Features Ken { get; } = new()
    {
        Turn = 27,
        Skull = new(Cheeks: 9, Chin: 20, Jaw: 0.1f, Long: -6, Wide: 4),
        Eyes = new(0.98f, 1.08f) { Apart = 1.08f, Down = 7, Low = 25, Lashes = 0, Iris = 0.94f },
        Brows = new(Width: 13, Slant: 0.14f, Up: -2, Length: 0.86f),
        Nose = Nose.Button,
        MouthWidth = 1.16f,
        Marks = static (canvas, _) => Marks.Plaster(canvas, 46, 92, 28),
    };

    /// <summary>ももか: a cat's slanting eyes, far apart.</summary>
    public static Features Momoka { get; } = new()
    {
        Turn = 35,
        Skull = new(Cheeks: 9, Chin: 7, Long: -6, Wide: 6),
        Eyes = new(1.1f, 1) { Slant = 0.24f, Apart = 1.1f, Down = 2, Iris = 1.05f, HasSlitPupils = true, Lashes = 1.2f, Second = new(0xff, 0xf4, 0x90) },
        Brows = new(Slant: 0.1f, Up: 5, Length: 0.8f, Arch: 2),
        Nose = Nose.Button,
        MouthWidth = 1.08f,
    };

    /// <summary>鈴: half shut with confidence.</summary>
    public static Features Suzu { get; } = new()
    {
        Turn = 44,
        Skull = new(Cheeks: -5, Chin: 9, Jaw: 0.45f, Long: 5, Wide: -3),
        Eyes = new(1.12f, 0.84f) { Slant = 0.2f, Flat = 0.65f, Low = 19, Iris = 0.92f, Lashes = 1.4f, Second = new(0xa8, 0xf8, 0xc8), Lid = new(0xc8, 0x44, 0x50, 140) },
        Brows = new(Width: 6, Slant: 0.2f, Up: 3, Length: 1.04f, Arch: 3),
        Nose = Nose.Pointed,
        MouthWidth = 1.08f,
        MouthDown = 1,
        Lips = new(0xd8, 0x38, 0x48),
        Marks = static (canvas, _) => Marks.Mole(canvas, -14, 132),
    };

    /// <summary>綴: gentle eyes that droop behind her glasses.</summary>
    public static Features Tsuzuri { get; } = new()
    {
        Turn = 37,
        Skull = new(Cheeks: 4, Chin: 19, Long: -1, Wide: -7),
        Eyes = new(1.02f, 0.86f) { Slant = -0.14f, Flat = 0.3f, Low = 21, Lashes = 0.9f, Iris = 0.98f, Second = new(0xc0, 0xd4, 0xff) },
        Brows = new(Width: 4, Slant: -0.14f, Up: 7, Length: 0.96f, Arch: 2),
        Nose = Nose.Fine,
        MouthWidth = 0.9f,
        MouthDown = 4,
        Lips = new(0xec, 0xa8, 0xa4),
        Glasses = new(Tone.Brass.Color, Size: 1.12f, Down: 2, Height: 0.96f, Thick: 3),
    };

    /// <summary>紫乃: nearly all eyes, which ask for pardon.</summary>
    public static Features Shino { get; } = new()
    {
        Turn = 31,
        Skull = new(Cheeks: 4, Chin: 9, Long: -5, Wide: -4),
        Eyes = new(1.12f, 1.24f) { Slant = -0.16f, Down = 4, Low = 26, Iris = 1.2f, Lashes = 0.7f, Second = new(0xff, 0xb8, 0xf0), Lid = new(0xa0, 0x60, 0xa8, 110) },
        Brows = new(Width: 4.5f, Slant: -0.26f, Up: 2, Length: 0.8f),
        Nose = Nose.Button,
        MouthWidth = 0.74f,
        // She sleeps badly.
        Marks = static (canvas, _) =>
        {
            // One path with two open curves, as the second M lifts the pen: the first lies under
            // the near eye, the second under the far one, which is on the negative side of x. The
            // far curve spans 38 units and the near one 50, because the head is turned. Both sag
            // in the middle: halfway along, the near one is at (77 + 3 * 85 + 3 * 85 + 75) / 8,
            // about 83, and the far one at about 81. These are plain numbers that don't follow
            // Eyes, so whoever changes Down, Low or the height there must move them too. The path
            // is built anew at each call and disposed when the callback ends.
            using var tired = Brush.Path("M-8 77 C4 85 28 85 42 75 M-94 75 C-86 82 -66 83 -56 77");
            // Ink's Stroke for strings takes no fourth argument, so the curves have to be a path
            // before they get here. The alpha of 90 out of 255 lets roughly two thirds of the skin
            // show through, which keeps this a shade on the face and not a drawn line. A stroke is
            // centred on its path: with a width of 5 it reaches 2.5 units to either side, so the
            // near one comes down to about 85 at its middle. The colour is fixed and the skin that
            // the callback receives is ignored, so another skin tone changes only what shines
            // through.
            canvas.Stroke(tired, 5, new(0x80, 0x50, 0xa0, 90), 2);
        },
    };

    /// <summary>迅: as sharp as his spear.</summary>
    public static Features Jin { get; } = new()
    {
        Turn = 45,
        Skull = new(Cheeks: -6, Jaw: 0.85f, Long: 6, Wide: 1),
        Eyes = new(1.1f, 0.7f) { Slant = 0.17f, Flat = 0.6f, Low = 16, Iris = 0.74f, Lashes = 0.3f, Light = EyeLight.Small },
        Brows = new(Width: 10, Slant: 0.2f, Up: -3, Length: 1.08f),
        Nose = Nose.Straight,
        MouthDown = 3,
        Marks = static (canvas, _) => Marks.Scar(canvas, "M36 62 L18 104 M16 80 L38 88"),
    };

    /// <summary>ひなた: the largest eyes and the smallest nose of all.</summary>
    public static Features Hinata { get; } = new()
    {
        Turn = 26,
        Skull = new(Cheeks: 11, Chin: 16, Long: -9, Wide: 4),
        Eyes = new(1.16f, 1.3f) { Apart = 1.06f, Down = 9, Low = 28, Iris = 1.28f, Lashes = 0.8f, Second = new(0xff, 0xd0, 0x70) },
        Brows = new(Width: 7, Length: 0.62f, Arch: 4),
        Nose = Nose.Button,
        MouthWidth = 0.92f,
        MouthDown = -1,
    };

    /// <summary>星歌: stars in eyes that look at something far away.</summary>
    public static Features Seika { get; } = new()
    {
        Turn = 30,
        Skull = new(Cheeks: 9, Chin: 12, Long: -7),
        Eyes = new(1.14f, 1.14f) { Slant = -0.06f, Flat = 0.45f, Down = 6, Low = 26, Iris = 1.22f, Second = new(0x90, 0xf0, 0xff), Light = EyeLight.Stars, Lash = new(0x38, 0x30, 0x64), Lashes = 0.7f },
        Brows = new(Width: 4, Slant: -0.08f, Up: 6, Length: 0.74f, Arch: 2),
        Nose = Nose.Button,
        MouthWidth = 0.8f,
    };

    /// <summary>お壱: seventy years of smiling.</summary>
    public static Features Oichi { get; } = new()
    {
        Turn = 35,
        Skull = new(Cheeks: -4, Chin: 15, Jaw: 0.2f, Long: 2, Wide: -6),
        Eyes = new(0.94f, 0.54f) { Slant = -0.08f, Flat = 0, Down = 2, Low = 9, Iris = 0.66f, Lashes = 0, Light = EyeLight.Small, Lid = new(0x9c, 0x60, 0x58, 130), Lash = new(0x48, 0x28, 0x30) },
        Brows = new(Width: 6, Slant: -0.14f, Up: 6, Length: 0.84f, Arch: 3, Grey: 0.56f),
        Nose = Nose.Long,
        MouthWidth = 0.96f,
        MouthDown = 5,
        Years = 1,
        Lines = "M-14 62 C0 70 18 70 32 60 M-8 70 C4 77 18 77 28 71 M-94 62 C-88 69 -78 70 -68 64 M48 44 L64 36 M50 50 L68 50 M48 57 L64 64 " +
            "M-26 90 C-12 100 -8 116 -14 132 M-78 96 C-84 104 -84 116 -79 126 M-70 -26 C-48 -34 -18 -34 4 -28 M-62 -12 C-44 -19 -18 -19 0 -13 M-54 2 C-42 -2 -24 -2 -12 1 " +
            "M30 92 C34 106 28 118 18 128 M-46 108 L-45 112 M-38 107 L-38 111 M-30 108 L-31 112",
    };

    /// <summary>宙: looks at the sky even when it is a ceiling.</summary>
    public static Features Sora { get; } = new()
    {
        Turn = 28,
        Skull = new(Cheeks: 2, Chin: 15, Jaw: 0.15f, Long: 2, Wide: -3),
        Eyes = new(1.02f, 1.06f) { Slant = -0.1f, Apart = 0.98f, Low = 24, Iris = 0.92f, Lashes = 0, Second = new(0xa0, 0xf0, 0xf0) },
        Brows = new(Width: 8, Slant: -0.2f, Up: 7, Length: 0.8f, Arch: 2),
        Nose = Nose.Soft,
        MouthWidth = 0.94f,
        MouthDown = 2,
        Glasses = new(new(0x54, 0x40, 0x70), Size: 1.2f, Down: 3, Thick: 5),
        Marks = static (canvas, skin) => Marks.Freckles(canvas, skin, -30, 82),
    };

    /// <summary>市の主人: over his glasses he sees what you can pay.</summary>
    public static Features Shopkeeper { get; } = new()
    {
        Turn = 36,
        Skull = new(Cheeks: 4, Chin: 26, Jaw: 0.4f),
        Eyes = new(0.88f, 0.72f) { Slant = -0.12f, Low = 16, Iris = 0.72f, Lashes = 0, Light = EyeLight.Small, Lash = new(0x40, 0x24, 0x28) },
        Brows = new(Width: 16, Slant: -0.16f, Up: 2, Length: 0.94f, Arch: 4, Grey: 0.7f),
        Nose = Nose.Round,
        Years = 1,
        Lines = "M50 40 L66 32 M52 48 L70 48 M50 56 L64 63 M-70 -26 C-48 -34 -18 -34 4 -28 M-62 -12 C-44 -19 -18 -19 0 -13",
        Glasses = new(Tone.Brass.Color, Size: 0.86f, Down: 28, Height: 0.6f, Thick: 3.4f),
    };

    /// <summary>屋台の娘: has a word for everybody.</summary>
    public static Features StallGirl { get; } = new()
    {
        Turn = 34,
        Skull = new(Cheeks: 5, Chin: 17, Jaw: 0.1f),
        Eyes = new(1.04f, 0.94f) { Slant = 0.03f, Apart = 1.03f, Low = 21, Lashes = 0.8f, Second = new(0xff, 0xd0, 0x80) },
        Brows = new(Width: 9, Slant: -0.02f, Length: 0.94f, Arch: 4),
        Nose = Nose.Upturned,
        MouthWidth = 1.24f,
        Lips = new(0xe0, 0x70, 0x60),
        Marks = static (canvas, _) => Marks.Mole(canvas, 26, 112),
    };
}
