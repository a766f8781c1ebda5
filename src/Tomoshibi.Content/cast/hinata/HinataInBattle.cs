/*
 * Paints Hinata for battle in two layers: beside her the arm with the hammer, and in front the
 * forearm and the pointing hand.
 */
namespace Tomoshibi.Content.Art;

/// <summary>ひなた points at whom the dawn shall strike, the hammer over her shoulder.</summary>
sealed class HinataInBattle() : PersonInBattle(Cast.Hinata, new(0xff, 0xe0, 0x7a), new(0xf0, 0x94, 0x38), new(894, 222, -1, 0.9f))
{
    protected override Face Face { get; } = new(Mouth.Joy, 1.02f, 0.12f);

    protected override void Beside(LayeredPicture picture) => picture.Add(canvas =>
    {
        PaintArm(canvas, new(new(1056, 430), new(1140, 480), new(1114, 396)));
        Fist(canvas, new(1098, 344, 20, 84), Skin, held =>
        {
            // Shrinks the hammer alone; the fist keeps its size.
            held.Scale(0.78f);
            Weapons.Hammer(held, Light);
        });
    });

    protected override void InFront(LayeredPicture picture) => picture.Add(canvas =>
    {
        Forearm(canvas, new(850, 540), new(790, 446), 22, Skin, Looks.Cloth);
        // Place moves the canvas itself, so it must come after the forearm, which is given in the
        // picture's own coordinates.
        canvas.Place(742, 424, 8, 0.96f);
        Hands.Pointing(canvas, Skin);
    });
}
