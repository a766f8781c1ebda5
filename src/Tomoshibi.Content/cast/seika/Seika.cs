/*
 * Gathers what the rest of the program asks about 星歌: her looks, posture, dress, figure,
 * portraits, home, lamp and band. Looks is made once, and both the costume and the figure take
 * their colours from it, so a change of colour belongs there. The portraits and the battle picture
 * are made when first asked for and then kept.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

/// <summary>星歌, who fell from the sky.</summary>
sealed partial class Seika() : Comrade(101200, "星歌")
{
    public override Looks Looks { get; } = new(
        Complexion.Pale, Hair: new(0xa4, 0xdc, 0xf0), Eyes: new(0x78, 0x60, 0xe0), Cloth: new(0x34, 0x4c, 0x9c), Trim: new(0xb8, 0xdc, 0xff),
        Hairstyle.StarTails, Headgear.Horns)
    {
        // Stars in eyes that look at something far away.
        Features = new()
        {
            Turn = 30,
            Skull = new(Cheeks: 9, Chin: 12, Long: -7),
            Eyes = new(1.14f, 1.14f) { Slant = -0.06f, Flat = 0.45f, Down = 6, Low = 26, Iris = 1.22f, Second = new(0x90, 0xf0, 0xff), Light = EyeLight.Stars, Lash = new(0x38, 0x30, 0x64), Lashes = 0.7f },
            Brows = new(Width: 4, Slant: -0.08f, Up: 6, Length: 0.74f, Arch: 2),
            Nose = Nose.Button,
            MouthWidth = 0.8f,
        },
        Leather = new(0x34, 0x48, 0x98),
    };

    // A child has no waist yet.
    public override Posture Posture { get; } = new(Shoulders: 5, Hips: -5, Sway: 16, Turn: -8) { Build = (0.92f, 1.06f, 0.98f) };

    /// <summary>
    /// A new dress at each reading. The 0.9 is its waist, which draws in the points at the belt and
    /// leaves the hem as wide as it was.
    /// </summary>
    public override Costume Costume => new StarDress(Looks.Cloth, Looks.Trim, 0.9f);

    public override Person Figure => new(Looks, Costume)
    {
        Rest = new(Mouth.Smile, 0.95f, -0.3f),
        Attire = new(Sign.Star),
    };

    public override SKColor Legs => new(0xc4, 0xd4, 0xf0);

    /// <summary>
    /// SeikaPortrait names Cast.Seika in its constructor, so the portraits must not be built while
    /// she herself is still being made. Waiting for the first reading keeps the two apart.
    /// </summary>
    public override Portrait AtRest => field ??= new SeikaAtRest();

    public override Portrait Lively => field ??= new SeikaLively();

    public override Portrait Low => field ??= new SeikaLow();

    /// <summary>
    /// Her portraits read its Light as well, for the crossbow on her back.
    /// </summary>
    public override PersonInBattle InBattle => field ??= new SeikaInBattle();

    public override bool LooksRight => true;

    public override OwnPlace Home => new(StarCrater.Empty);

    // Fireworks behind the hill.
    public override Lamp Lamp { get; } = new(410, 110, 400, new(0x3c, 0x5c, 0x8c));

    public override BandSign Band => new(BandPatterns.Rings, "DriftGlint");

    /// <summary>
    /// The crossbow is handed over as a way to paint, the same one that her portraits and her
    /// battle picture use.
    /// </summary>
    public override Burden? OnBack => new(0, 260, 24, 0.6f, Weapons.Crossbow);

    public override float Lowered => 58;
}
