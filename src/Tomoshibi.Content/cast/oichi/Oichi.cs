/*
 * Describes how お壱 looks, stands and dresses, and where she is at home. Looks and Posture are made
 * once with her, and the costume and the figure are derived from Looks at each read, so a colour
 * changed there reaches both. The portrait at rest is made late and kept.
 */
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

/// <summary>お壱, sixty years beside the fire.</summary>
sealed partial class Oichi() : Human(3010200, "お壱")
{
    public override Looks Looks { get; } = new(
        Complexion.Weathered.Lighter(0.2f), Hair: new(0xdc, 0xd8, 0xe2), Eyes: new(0x8a, 0x6a, 0x54), Cloth: new(0x76, 0x50, 0x6e), Trim: new(0xe8, 0xd8, 0xc0),
        Hairstyle.Bun, Headgear.Hairpin)
    {
        // Seventy years of smiling.
        Features = new()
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
        },
    };

    // A little bent, and as broad as her apron.
    public override Posture Posture { get; } = new(Shoulders: 3, Hips: -2, Sway: 8, Turn: 6) { Build = (0.96f, 1.08f, 1.08f) };

    /// <summary>
    /// The skirt is her own cloth, darker by .15, so it follows when the cloth changes.
    /// </summary>
    public override Costume Costume => new InnRobe(Looks.Cloth, Tone.Warm(Looks.Trim), Looks.Cloth.Darker(0.15f), 1);

    /// <summary>
    /// The lines on her face are the shared old ones plus two strokes of her own, mirrored at x -30
    /// and 30.
    /// </summary>
    public override Person Figure => new(Looks, Costume)
    {
        Marks = static (canvas, skin) => FrontMarks.Lines(canvas, skin, FrontMarks.Old + "M-30 118 C-42 126 -44 142 -36 154 M30 118 C42 126 44 142 36 154"),
        Rest = new(Mouth.Smile, 0.9f, -0.35f),
        Attire = new(Sign.Flame) { Shoes = Shoes.Sandals, Leather = new(0x5c, 0x3c, 0x58) },
    };

    /// <summary>
    /// Made at the first read and then kept. The portrait reads Cast.Oichi itself, so an
    /// initialiser here would reach for her while she is still being built.
    /// </summary>
    public override Portrait AtRest => field ??= new OichiAtRest();

    public override OwnPlace Home => new(Views.Moved(Hearth.Paint, 0, -66));

    public override float Lowered => 45;
}
