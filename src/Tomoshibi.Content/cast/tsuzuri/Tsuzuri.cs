/*
 * Describes one character as data and painters: colours, face, stance, clothes, portraits, home
 * and what goes on head and back. Costume, Figure and the braid take their colours from Looks, so
 * a change there reaches them all. Looks, Posture and Lamp are built with the instance, and the
 * portraits and the battle picture at the first request.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

/// <summary>綴, the librarian.</summary>
sealed partial class Tsuzuri() : Comrade(100800, "綴")
{
    public override Looks Looks { get; } = new(
        Complexion.Pale, Hair: new(0xc8, 0xd0, 0xe8), Eyes: new(0x6c, 0x7c, 0xd8), Cloth: new(0x40, 0x60, 0x8c), Trim: new(0xf0, 0xe4, 0xc4),
        Hairstyle.Parted, Headgear.Glasses)
    {
        // Gentle eyes that droop behind her glasses.
        Features = new()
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
        },
    };

    // Closed like her book.
    public override Posture Posture { get; } = new(Shoulders: 3, Hips: -3, Sway: 12, Turn: 18) { Build = (0.88f, 0.92f, 0.94f) };

    /// <summary>
    /// Built anew at each access, also when Figure asks for it, so nothing stored on a costume
    /// outlasts its user.
    /// </summary>
    public override Costume Costume => new ScholarRobe(Looks.Cloth, Tone.Warm(Looks.Trim), new SKColor(0x2c, 0x38, 0x64), 0.92f);

    public override Person Figure => new(Looks, Costume)
    {
        Rest = new(Mouth.Calm, 0.95f, -0.1f),
        Attire = new(Sign.Page) { Shoes = Shoes.Slippers, Leather = new(0x5c, 0x48, 0x48) },
    };

    public override Dictionary<int, Action<SKCanvas>> Headwear => new() { [100830] = static canvas => HeadwearIcons.Glasses(canvas, hasMoon: false) };

    /// <summary>
    /// The first request makes the portrait and later ones get the same object. It isn't an
    /// initializer because the portrait's constructor reads Cast.Tsuzuri, which may not be set
    /// while the character is still being built.
    /// </summary>
    public override Portrait AtRest => field ??= new TsuzuriAtRest();

    public override Portrait InStories => field ??= new TsuzuriInStories();

    public override Portrait Lively => field ??= new TsuzuriLively();

    public override Portrait Low => field ??= new TsuzuriLow();

    public override PersonInBattle InBattle => field ??= new TsuzuriInBattle();

    public override OwnPlace Home => new(NightLibrary.Paint);

    // The library's lanterns.
    public override Lamp Lamp { get; } = new(20, 100, 480, new(0x78, 0x54, 0x68));

    public override BandSign Band => new(BandPatterns.Tortoise, "DriftPage");

    /// <summary>
    /// The braid hangs from y -90 to y 250. Its red is written out again in
    /// TsuzuriPortrait.AddBraid, so change both together.
    /// </summary>
    public override Burden? OnBack => new(0, 0, 0, 1, (canvas, _) => Braid.Paint(canvas, "M0 -90 C36 20 -30 130 14 250", Looks.Hair, new SKColor(0xc8, 0x44, 0x44)));

    public override float Lowered => 11;
}
