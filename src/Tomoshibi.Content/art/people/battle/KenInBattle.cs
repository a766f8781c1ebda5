/*
 * Adds an arm, beads and a fist to the figure that the base class paints for series 100500. Each
 * override only hands a drawing step to the picture; the beads are drawn through InBody, arm and
 * fist straight on the canvas.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>拳 throws himself forward, his fist larger than his face.</summary>
sealed class KenInBattle() : PersonInBattle(100500, new(0xff, 0xd2, 0x3c), new(0xee, 0x8c, 0x14), new(918, 216, -15, 0.93f))
{
    protected override Face Face { get; } = new(Mouth.Roar, 0.95f, 0.95f);

    protected override void Beside(LayeredPicture picture) => picture.Add(canvas =>
    {
        var arm = new Arm(new(new(1050, 430), new(1190, 470), new(1110, 590)), Sleeve.Short, 1);
        arm.Paint(canvas, Skin, Looks.Trim);
        arm.ShortSleeve(canvas, Looks.Cloth, Tone.Warm(Looks.Trim));
    });

    protected override void Before(LayeredPicture picture) => picture.Add(canvas => InBody(canvas, () => Props.Beads(canvas)));

    protected override void InFront(LayeredPicture picture) => picture.Add(canvas =>
    {
        // The sleeve is filled first, so that the fist lies over its upper end.
        canvas.Form("M760 380 C840 400 870 470 880 620 L700 620 L690 470 Z", Looks.Cloth, 14);
        canvas.Place(728, 414, -8, 1.22f);
        Hands.FistAtViewer(canvas, Skin, new SKColor(0xb8, 0x48, 0x28), new SKColor(0xe8, 0xb0, 0x50));
    });
}
