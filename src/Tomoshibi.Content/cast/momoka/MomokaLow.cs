/*
 * Paints her tail in front of her, held in both hands. Sleeves come first, then shoulders and
 * bell, then the tail, and the hands last so that they close over it.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>ももか holds on to her own tail.</summary>
sealed class MomokaLow() : MomokaPortrait(new(new(346, 604), new(256, 766), new(380, 672)), new(new(598, 604), new(694, 782), new(560, 722)))
{
    // Her tail is before her.
    protected override void Behind(LayeredPicture picture) { }

    protected override void Before(LayeredPicture picture)
    {
        AddSleeve(picture, Right);
        AddSleeve(picture, Left);
        base.Before(picture);
        picture.Add(canvas =>
        {
            using var root = Ribbon.Along("M760 1060 C790 900 600 880 540 740", t => 38 - 6 * t);
            using var tail = Ribbon.Tail("M542 744 C470 630 330 660 318 530", 32, 22);
            // The root narrows from 38 to 32, just where the tail begins at 32, and the union
            // gives one outline without a seam.
            using var whole = root.Op(tail, SKPathOp.Union);
            canvas.Form(whole, Looks.Hair, 10);
        });
        AddHand(picture, Right, canvas => Hold(canvas, 514, 706, -25, 80, isLeft: false));
        AddHand(picture, Left, canvas => Hold(canvas, 420, 628, -62, 80, isLeft: true));
    }
}
