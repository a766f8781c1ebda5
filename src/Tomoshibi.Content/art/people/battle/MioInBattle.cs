/*
 * Adds a calm face and two layers to the shared battle figure: Beside paints a bent arm and the
 * fist that holds the staff, InFront a forearm and the open hand at its end.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>澪 stands still, and the water goes round her open hand.</summary>
sealed class MioInBattle() : PersonInBattle(100400, new(0x6c, 0xd8, 0xff), new(0x2c, 0x7c, 0xd0), new(898, 218, 1, 0.9f))
{
    protected override Face Face { get; } = new(Mouth.Calm, 0.86f, 0.12f);

    protected override void Beside(LayeredPicture picture) => picture.Add(canvas =>
    {
        new Arm(new(new(1050, 430), new(1120, 590), new(1100, 470)), Sleeve.Cloth, 0.9f).Paint(canvas, Costume.Cloth, Looks.Trim);
        Fist(canvas, new(1092, 420, 13, 78), Skin, held =>
        {
            held.Scale(0.86f);
            Weapons.Staff(held, Light);
        });
    });

    protected override void InFront(LayeredPicture picture) => picture.Add(canvas =>
    {
        Forearm(canvas, new(812, 580), new(768, 484), 27, Costume.Cloth, Looks.Trim);
        // Moves the canvas for what is painted after it, so the forearm, given in the picture's
        // units, has to come first.
        canvas.Place(736, 420, -26, 1.08f);
        Hands.Open(canvas, Skin);
    });
}
