/*
 * Describes the keeper of the stall through three values: looks, posture and costume. Looks and
 * Posture are made once with the object, and Costume makes a new robe at each read. The robe takes
 * its cloth from Looks as it is, but its trim passes through Tone.Warm first, so a change of the
 * trim there shows in the robe only after that step.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content;

/// <summary>屋台の娘, who keeps the festival's stall.</summary>
sealed class StallGirl() : Human(3030200, "屋台の娘")
{
    public override Looks Looks { get; } = new(
        Complexion.Tanned, Hair: new(0x70, 0x40, 0x38), Eyes: new(0xe0, 0x80, 0x38), Cloth: new(0xd8, 0x54, 0x5c), Trim: new(0xff, 0xe8, 0xb0),
        Hairstyle.OneTail, Headgear.Headband | Headgear.HairTie)
    {
        // Has a word for everybody.
        Features = new()
        {
            Turn = 34,
            Skull = new(Cheeks: 5, Chin: 17, Jaw: 0.1f),
            Eyes = new(1.04f, 0.94f) { Slant = 0.03f, Apart = 1.03f, Low = 21, Lashes = 0.8f, Second = new(0xff, 0xd0, 0x80) },
            Brows = new(Width: 9, Slant: -0.02f, Length: 0.94f, Arch: 4),
            Nose = Nose.Upturned,
            MouthWidth = 1.24f,
            Lips = new(0xe0, 0x70, 0x60),
            Marks = static (canvas, _) => Marks.Mole(canvas, 26, 112),
        },
    };

    public override Posture Posture { get; } = new(Shoulders: 7, Hips: -8, Sway: 26, Turn: 4) { Build = (0.98f, 0.96f, 1.02f) };

    public override Costume Costume => new Robe(Looks.Cloth, Tone.Warm(Looks.Trim), new SKColor(0x9c, 0x38, 0x48), 0.9f, hasShortSleeves: true);
}
