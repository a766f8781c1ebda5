/*
 * Describes one comrade through fixed values and small factories: looks, posture, costume, lamp,
 * and the pictures that show her. Looks is made with the instance, and Costume and Figure read it
 * at each request, so a colour changed there reaches both robe and figure. Portraits and battle
 * picture are made on first request and then kept. Their constructors name Cast.Mio, so making
 * them late keeps them from needing her while she is still being built.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

/// <summary>澪, the shrine maiden of the water mirror.</summary>
sealed partial class Mio() : Comrade(100400, "澪")
{
    public override Looks Looks { get; } = new(
        Complexion.Pale, Hair: new(0x34, 0x50, 0x8c), Eyes: new(0x3c, 0x9c, 0xe8), Cloth: new(0xf2, 0xf4, 0xfc), Trim: new(0x5a, 0xb0, 0xe4),
        Hairstyle.Long, Headgear.Flower)
    {
        // Long quiet eyes under half-lowered lids.
        Features = new()
        {
            Turn = 38,
            Skull = new(Cheeks: -1, Chin: 16, Long: 5, Wide: -6),
            Eyes = new(1.22f, 0.88f) { Slant = 0.07f, Flat = 0.5f, Apart = 1.04f, Low = 21, Iris = 1.04f, Lashes = 1.4f, Second = new(0x8c, 0xf0, 0xf0), Lid = new(0x9c, 0x70, 0xc0, 120) },
            Brows = new(Width: 4, Slant: 0.06f, Up: 8, Length: 0.96f, Arch: 2),
            Nose = Nose.Slight,
            MouthWidth = 0.8f,
            MouthDown = 2,
            Lips = new(0xe8, 0x8c, 0x94),
            Marks = static (canvas, _) => Marks.Mole(canvas, 18, 78),
        },
    };

    // Upright and slim.
    public override Posture Posture { get; } = new(Shoulders: 2, Hips: -3, Sway: 10, Turn: 14) { Build = (0.92f, 0.92f, 0.96f) };

    // White turns violet in the shade, not grey.
    public override Costume Costume => new ShrineRobe(new(Looks.Cloth, new(0xc6, 0xbe, 0xe2)), Looks.Trim, new SKColor(0x34, 0x68, 0xb8), 0.9f);

    /// <summary>
    /// The mole is set a second time here, at 84, 128 instead of the 18, 78 in Features, so whoever
    /// moves or removes it must change both places.
    /// </summary>
    public override Person Figure => new(Looks, Costume)
    {
        Marks = static (canvas, _) => Marks.Mole(canvas, 84, 128),
        Attire = new(Sign.Wave) { Shoes = Shoes.Sandals, Leather = new(0xc8, 0x4c, 0x58) },
    };

    public override Portrait AtRest => field ??= new MioAtRest();

    public override Portrait Lively => field ??= new MioLively();

    public override Portrait Low => field ??= new MioLow();

    /// <summary>
    /// Drawing the staff in a portrait reads Light from this picture, so that drawing also creates
    /// it if it does not exist yet.
    /// </summary>
    public override PersonInBattle InBattle => field ??= new MioInBattle();

    public override OwnPlace Home => new(MoonBasin.Empty, -124);

    // The moon in the basin.
    public override Lamp Lamp { get; } = new(80, 420, 400, new(0x48, 0x54, 0x88));

    public override BandSign Band => new(BandPatterns.Waves, "DriftDrop");

    public override Action<SKCanvas, SKColor> Staff => Weapons.Staff;

    public override float Lowered => 10;
}
