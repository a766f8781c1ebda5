/*
 * Describes Hinata for the painted pictures and for the modelled figure. Looks holds her colours
 * and face, and Costume and Figure draw on it anew at each read. Her portraits and the battle
 * picture are made when first asked for and then kept.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

/// <summary>ひなた, the princess of the palace of dawn.</summary>
sealed partial class Hinata() : Comrade(101100, "ひなた")
{
    public override Looks Looks { get; } = new(
        Complexion.Pale, Hair: new(0xf6, 0xc8, 0x58), Eyes: new(0xf0, 0x78, 0x5c), Cloth: new(0xf4, 0xa0, 0x88), Trim: new(0xf0, 0xc0, 0x50),
        Hairstyle.Waves, Headgear.Crown)
    {
        // The largest eyes and the smallest nose of all.
        Features = new()
        {
            Turn = 26,
            Skull = new(Cheeks: 11, Chin: 16, Long: -9, Wide: 4),
            Eyes = new(1.16f, 1.3f) { Apart = 1.06f, Down = 9, Low = 28, Iris = 1.28f, Lashes = 0.8f, Second = new(0xff, 0xd0, 0x70) },
            Brows = new(Width: 7, Length: 0.62f, Arch: 4),
            Nose = Nose.Button,
            MouthWidth = 0.92f,
            MouthDown = -1,
        },
        Leather = new(0xd8, 0x6c, 0x64),
    };

    // Round and soft.
    public override Posture Posture { get; } = new(Shoulders: -5, Hips: 6, Sway: -20, Turn: 2) { Build = (0.96f, 1.04f, 1.08f) };

    /// <summary>
    /// The 0.88 is the waist, which narrows the top of the painted skirt but not its foot.
    /// </summary>
    public override Costume Costume => new DawnDress(Looks.Cloth, Looks.Trim, 0.88f);

    /// <summary>
    /// The dress takes Hem and Legs from the attire when it is sewn; without them it falls back to
    /// 190 and its own white.
    /// </summary>
    public override Person Figure => new(Looks, Costume)
    {
        Rest = new(Mouth.Smile, 1, -0.1f),
        Attire = new(Sign.Sun) { Hem = 190, Legs = Legs, Shoes = Shoes.Slippers },
    };

    public override SKColor Legs => new(0xfa, 0xf0, 0xee);

    /// <summary>
    /// HinataPortrait asks for Cast.Hinata as it is constructed, so the portrait waits for its
    /// first read instead of being made along with her.
    /// </summary>
    public override Portrait AtRest => field ??= new HinataAtRest();

    /// <summary>
    /// A picture of its own for talks, with the fan and without the hammer that AtRest shows behind
    /// her.
    /// </summary>
    public override Portrait InStories => field ??= new HinataInStories();

    public override Portrait Lively => field ??= new HinataLively();

    public override Portrait Angry => field ??= new HinataAngry();

    public override Portrait Low => field ??= new HinataLow();

    public override PersonInBattle InBattle => field ??= new HinataInBattle();

    public override OwnPlace Home => new(PaintedSun.Alone, -110);

    // The painted sun.
    public override Lamp Lamp { get; } = new(150, 330, 380, new(0x7c, 0x50, 0x64));

    public override BandSign Band => new(BandPatterns.Checks, "DriftGlint");

    /// <summary>
    /// The same Hammer drawing as in AtRest and in battle.
    /// </summary>
    public override Burden? OnBack => new(60, 320, 30, 0.8f, Weapons.Hammer);

    public override float Lowered => 20;
}
