/*
 * Gathers what makes up Jin: his looks and posture, his costume and figure, his portraits, and his
 * place, lamp and band. Looks is the root, as Costume takes its colours from it and Figure is
 * built from both. The portraits are made at their first use and then kept, while Costume, Figure,
 * Home and Band are built anew at each read.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

/// <summary>迅, the spear of black iron.</summary>
sealed partial class Jin() : Comrade(101000, "迅")
{
    public override Looks Looks { get; } = new(
        new(0xf6, 0xd2, 0xb4), Hair: new(0x34, 0x38, 0x4e), Eyes: new(0xe0, 0x3c, 0x3c), Cloth: new(0x3c, 0x40, 0x58), Trim: new(0x8c, 0x24, 0x30),
        Hairstyle.Wild, Headgear.HairTie)
    {
        // As sharp as his spear.
        Features = new()
        {
            Turn = 45,
            Skull = new(Cheeks: -6, Jaw: 0.85f, Long: 6, Wide: 1),
            Eyes = new(1.1f, 0.7f) { Slant = 0.17f, Flat = 0.6f, Low = 16, Iris = 0.74f, Lashes = 0.3f, Light = EyeLight.Small },
            Brows = new(Width: 10, Slant: 0.2f, Up: -3, Length: 1.08f),
            Nose = Nose.Straight,
            MouthDown = 3,
            Marks = static (canvas, _) => Marks.Scar(canvas, "M36 62 L18 104 M16 80 L38 88"),
        },
    };

    // Taut like a bow.
    public override Posture Posture { get; } = new(Shoulders: -5, Hips: 6, Sway: -20, Turn: -8) { Build = (1.06f, 0.94f, 0.94f) };

    public override Costume Costume => new LacedArmour(Looks.Cloth.Lighter(0.08f), Looks.Trim, Looks.Cloth.Darker(0.3f), 1);

    /// <summary>
    /// Only the figure's own looks get the brighter trim. Costume is still built from Looks, so the
    /// armour keeps the dark red.
    /// </summary>
    public override Person Figure => new(Looks with { Trim = new(0xde, 0x3a, 0x3a) }, Costume)
    {
        Marks = static (canvas, _) => Marks.Scar(canvas, "M92 108 L68 152 M64 126 L94 138"),
        Rest = new(Mouth.Firm, 0.92f, 0.35f) { Blush = 0 },
        Attire = new(Sign.Diamond) { IsMale = true, Wide = 1.08f, Steel = new(0x48, 0x4c, 0x60), Shoes = Shoes.Greaves, HasLantern = false },
    };

    public override Portrait AtRest => field ??= new JinAtRest();

    public override Portrait Lively => field ??= new JinLively();

    public override Portrait Angry => field ??= new JinAngry();

    public override Portrait Low => field ??= new JinLow();

    public override Portrait Fighting => field ??= new JinFights();

    /// <summary>
    /// It has to wait for its first use: JinInBattle asks for Cast.Jin while it is being
    /// constructed, so it can't be made along with Jin himself.
    /// </summary>
    public override PersonInBattle InBattle => field ??= new JinInBattle();

    public override OwnPlace Home => new(EatersWood.Paint, -192);

    // What glows in the hollow tree.
    public override Lamp Lamp { get; } = new(130, 330, 380, new(0x70, 0x50, 0x64));

    public override BandSign Band => new(BandPatterns.Scales, "DriftChip");

    /// <summary>
    /// Hands over the method itself, the same one that paints the spear in JinFights and
    /// JinInBattle.
    /// </summary>
    public override Action<SKCanvas, SKColor> Staff => Weapons.Spear;

    public override float Lowered => 2;
}
