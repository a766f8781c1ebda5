/*
 * Describes Gen for the painted pictures and for the modelled figure. Looks is built with the
 * instance, and Costume and Figure are made from it anew at each read. The portraits and the
 * battle picture are made at their first read and then kept.
 */
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

/// <summary>厳, thirty years at the gate.</summary>
sealed partial class Gen() : Comrade(100200, "厳")
{
    public override Looks Looks { get; } = new(
        Complexion.Weathered, Hair: new(0x86, 0x8a, 0x98), Eyes: new(0x8a, 0x74, 0x50), Cloth: new(0x5c, 0x62, 0x78), Trim: new(0x8c, 0x38, 0x38),
        Hairstyle.Veteran, Headgear.Beard)
    {
        // Deep under heavy brows.
        Features = new()
        {
            Turn = 39,
            Skull = new(Cheeks: -2, Chin: 30, Jaw: 1, Long: 4, Wide: 6),
            Eyes = new(0.94f, 0.66f) { Flat = 0.7f, Low = 15, Iris = 0.7f, Lashes = 0, Light = EyeLight.Small, Lid = new(0x8c, 0x50, 0x4c, 150), Lash = new(0x30, 0x18, 0x20) },
            Brows = new(Width: 17, Slant: 0.04f, Up: -7, Length: 1.08f, Grey: 0.5f),
            Nose = Nose.Broad,
            Years = 1,
            Lines = "M-18 66 C-4 76 18 76 34 64 M-10 74 C2 81 16 81 26 76 M-98 66 C-90 74 -76 74 -66 66 M46 38 L62 30 M48 46 L66 46 M46 54 L60 62 M-52 8 C-54 14 -54 20 -51 26 M-44 6 C-42 12 -42 18 -44 24 " +
                "M-76 -32 C-54 -41 -20 -41 4 -33 M-66 -16 C-48 -23 -20 -23 -4 -17",
        },
    };

    // A gate in armour.
    public override Posture Posture { get; } = new(Shoulders: -2, Hips: 2, Sway: -6, Turn: -16) { Build = (1.12f, 1.06f, 1) };

    /// <summary>
    /// Trim is passed twice, so two parts of the armour share the dark red.
    /// </summary>
    public override Costume Costume => new Armour(Looks.Cloth, Looks.Trim, Looks.Trim, 1.12f);

    /// <summary>
    /// The copy made by "with" gives the figure a pale trim, while Looks keeps the red one. Costume
    /// still reads the unchanged Looks.
    /// </summary>
    public override Person Figure => new(Looks with { Trim = new(0x9e, 0x8c, 0x78) }, Costume)
    {
        // Two strokes are joined to the Old ones, mirrored about x = 0, from y 18 down to 46.
        Marks = static (canvas, skin) => FrontMarks.Lines(canvas, skin, FrontMarks.Old + "M-7 18 C-9 28 -9 38 -6 46 M7 18 C9 28 9 38 6 46"),
        Rest = new(Mouth.Calm, 0.9f, 0.4f) { Blush = 0 },
        Attire = new(Sign.Bar) { IsMale = true, Wide = 1.28f, Cape = new(0x7c, 0x34, 0x30), Steel = new(0x78, 0x7c, 0x8c), Shoes = Shoes.Greaves },
    };

    /// <summary>
    /// GenPortrait asks for Cast.Gen as it is constructed, so an initializer here would ask for Gen
    /// while he is still being built.
    /// </summary>
    public override Portrait AtRest => field ??= new GenAtRest();

    public override Portrait Lively => field ??= new GenLively();

    public override Portrait Angry => field ??= new GenAngry();

    public override Portrait Low => field ??= new GenLow();

    public override PersonInBattle InBattle => field ??= new GenInBattle();

    public override bool LooksRight => true;

    public override OwnPlace Home => new(Checkpoint.Shut);

    // Snow in the moonlight.
    public override Lamp Lamp { get; } = new(500, 640, 460, new(0x54, 0x60, 0xa4));

    public override BandSign Band => new(BandPatterns.Tortoise, "DriftChip");

    /// <summary>
    /// The same GreatSword drawing is used in his portraits and in battle, so a change to it shows
    /// there too.
    /// </summary>
    public override Burden? OnBack => new(104, 10, 214, 0.98f, Weapons.GreatSword);
}
