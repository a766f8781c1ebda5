/*
 * Describes one comrade through her looks, posture, costume and home, and the pictures that show
 * her. Looks is the common source of colour: dress, figure and tail read it when they are asked
 * for or drawn. The four portraits and the battle picture are made on first request and kept,
 * because their constructors name Cast.Momoka and so need her to exist already.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

/// <summary>ももか, the cat of the roofs.</summary>
sealed partial class Momoka() : Comrade(100600, "ももか")
{
    public override Looks Looks { get; } = new(
        Complexion.Fair, Hair: new(0xf0, 0x9c, 0xb0), Eyes: new(0xf0, 0xc8, 0x30), Cloth: new(0x6c, 0x48, 0x94), Trim: new(0xf4, 0x7c, 0xa0),
        Hairstyle.TwoTails, Headgear.Ears)
    {
        // A cat's slanting eyes, far apart.
        Features = new()
        {
            Turn = 35,
            Skull = new(Cheeks: 9, Chin: 7, Long: -6, Wide: 6),
            Eyes = new(1.1f, 1) { Slant = 0.24f, Apart = 1.1f, Down = 2, Iris = 1.05f, HasSlitPupils = true, Lashes = 1.2f, Second = new(0xff, 0xf4, 0x90) },
            Brows = new(Slant: 0.1f, Up: 5, Length: 0.8f, Arch: 2),
            Nose = Nose.Button,
            MouthWidth = 1.08f,
        },
        HasFang = true,
    };

    // About to jump.
    public override Posture Posture { get; } = new(Shoulders: 10, Hips: -11, Sway: 40, Turn: 6) { Build = (0.92f, 0.9f, 1.02f) };

    public override Costume Costume => new FlouncedDress(Looks.Cloth, Looks.Trim, 0.88f);

    public override Person Figure => new(Looks, Costume)
    {
        Rest = new(Mouth.Grin),
        Attire = new(Sign.Paw) { Prop = Prop.Tail, Legs = Legs },
    };

    /// <summary>
    /// Figure hands this colour to the attire, and the dress then uses it for the trousers in place
    /// of its trim.
    /// </summary>
    public override SKColor Legs => new(0xd8, 0x84, 0xa0);

    public override Portrait AtRest => field ??= new MomokaAtRest();

    public override Portrait Lively => field ??= new MomokaLively();

    public override Portrait Low => field ??= new MomokaLow();

    public override Portrait Thankful => field ??= new MomokaThankful();

    /// <summary>
    /// Later requests return this same object, so whatever it holds is shared by those who ask.
    /// </summary>
    public override PersonInBattle InBattle => field ??= new MomokaInBattle();

    public override bool LooksRight => true;

    public override OwnPlace Home => new(RoofTown.Paint);

    // The pagoda's windows.
    public override Lamp Lamp { get; } = new(400, 300, 380, new(0x58, 0x50, 0x8c));

    public override BandSign Band => new(BandPatterns.Scales, "DriftHeart");

    /// <summary>
    /// The tail is painted in the hair's colour, read at the time of drawing. Its path lives only
    /// for that one call.
    /// </summary>
    public override Burden? OnBack => new(0, 0, 0, 1, (canvas, _) =>
    {
        using var tail = Ribbon.Tail("M10 380 C60 560 250 560 222 330", 30, 22);
        canvas.Form(tail, Looks.Hair, 10);
    });

    public override float Lowered => 30;
}
