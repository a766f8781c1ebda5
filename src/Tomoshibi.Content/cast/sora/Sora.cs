/*
 * Describes one human character as values that the rest of the program reads. Looks and Posture
 * are made once with the object, while Costume, Figure, Headwear and Home are made anew at each
 * read. Costume takes cloth and trim from Looks, and Figure takes both, so a new cloth colour in
 * Looks reaches the coat and the figure without further edits.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

/// <summary>宙, whose calendar is always one day late.</summary>
sealed partial class Sora() : Human(3010300, "宙")
{
    public override Looks Looks { get; } = new(
        Complexion.Fair, Hair: new(0xee, 0xc8, 0x78), Eyes: new(0x4a, 0x9c, 0xd0), Cloth: new(0x3a, 0x4a, 0x88), Trim: new(0xe8, 0xc0, 0x5c),
        Hairstyle.Tousled, Headgear.Glasses)
    {
        // Looks at the sky even when it is a ceiling.
        Features = new()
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
        },
    };

    // One shoulder up.
    public override Posture Posture { get; } = new(Shoulders: -8, Hips: 7, Sway: -24, Turn: 4) { Build = (0.9f, 0.94f, 0.94f) };

    public override Costume Costume => new StudentCoat(Looks.Cloth, Looks.Trim, new SKColor(0x5c, 0x64, 0x8c), 0.96f);

    /// <summary>
    /// Reads Costume, so each read makes a new coat as well.
    /// </summary>
    public override Person Figure => new(Looks, Costume)
    {
        Marks = static (canvas, skin) => FrontMarks.Freckles(canvas, skin, 132),
        Rest = new(Mouth.Shy, 1, -0.5f) { Blush = 1.2f },
        Attire = new(Sign.Star) { IsMale = true },
    };

    /// <summary>
    /// The key is the character's own number plus 30.
    /// </summary>
    public override Dictionary<int, Action<SKCanvas>> Headwear => new() { [3010330] = static canvas => HeadwearIcons.Glasses(canvas, hasMoon: true) };

    /// <summary>
    /// Made at the first read and then kept. An initializer would not do, since SoraAtRest asks for
    /// Cast.Sora in its constructor, while this object would still be under construction.
    /// </summary>
    public override Portrait AtRest => field ??= new SoraAtRest();

    public override OwnPlace Home => new(StarCrater.Empty);

    public override float Lowered => 35;
}
