/*
 * Spreads the battle picture over four hooks. The beads are painted in two parts, one Behind and
 * one Before, so that they can go around him; the far arm goes Beside, and the sleeve with the
 * great fist InFront.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>拳 throws himself forward, his fist larger than his face.</summary>
sealed class KenInBattle() : PersonInBattle(Cast.Ken, new(0xff, 0xd2, 0x3c), new(0xee, 0x8c, 0x14), new(918, 216, -15, 0.93f))
{
    protected override Face Face { get; } = new(Mouth.Roar, 0.95f, 0.95f);

    protected override void Behind(LayeredPicture picture) => picture.Add(canvas => InBody(canvas, Props.BeadsBehind));

    protected override void Beside(LayeredPicture picture) => picture.Add(canvas => PaintArm(canvas, new(new(1030, 430), new(1186, 500), new(1130, 600))));

    protected override void Before(LayeredPicture picture) => picture.Add(canvas => InBody(canvas, Props.Beads));

    protected override void InFront(LayeredPicture picture) => picture.Add(canvas =>
    {
        canvas.Form("M774 336 C846 352 880 420 886 620 L700 620 L690 470 Z", Looks.Cloth, 14);
        canvas.Fold("M852 400 C862 450 862 500 856 560", 14, Looks.Cloth);
        // Moves and enlarges all that follows. The sleeve is given in the picture's own
        // coordinates, so it has to be painted before this.
        canvas.Place(724, 396, -8, 1.22f);
        Hands.FistAtViewer(canvas, Skin, new SKColor(0xb8, 0x48, 0x28), new SKColor(0xe8, 0xb0, 0x50));
    });
}
