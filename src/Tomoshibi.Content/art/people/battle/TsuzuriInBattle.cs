/*
 * Gives the shared battle figure a whispering face with a shifted gaze, a bent arm in Beside and
 * an open-air book in InFront, where no hand is painted.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>綴 reads aloud, and the pages fly.</summary>
sealed class TsuzuriInBattle() : PersonInBattle(100800, new(0x9c, 0xc4, 0xff), new(0x3c, 0x68, 0xa8), new(906, 216, -8, 0.9f))
{
    protected override Face Face { get; } = new(Mouth.Whisper, 0.66f, 0.2f) { Gaze = (5, 5) };

    protected override void Beside(LayeredPicture picture) => picture.Add(canvas =>
        new Arm(new(new(1050, 430), new(1170, 560), new(1080, 640)), Sleeve.Cloth, 1).Paint(canvas, Looks.Cloth, Looks.Trim));

    protected override void InFront(LayeredPicture picture) => picture.Add(canvas =>
    {
        // Book is given no position, so this line decides where it lies, how it tilts and how
        // large it is.
        canvas.Place(704, 440, -9, 0.84f);
        Weapons.Book(canvas);
    });
}
