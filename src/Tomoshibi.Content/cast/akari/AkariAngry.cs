/*
 * Paints 灯 pointing with her left hand while the right one holds the lantern; the cape and the
 * sword on her back come from AkariPortrait.
 */
namespace Tomoshibi.Content.Art;

/// <summary>灯 points at whom she means.</summary>
sealed class AkariAngry() : AkariPortrait(new(new(342, 584), new(240, 746), new(202, 644)), new(new(610, 590), new(726, 712), new(634, 560)))
{
    protected override void Before(LayeredPicture picture)
    {
        Add(picture, Left, canvas => canvas.At(148, 620, 10, 0.98f, hand => Hands.Pointing(hand, Skin)));
        // Between the arms: the cape covers the top of the pointing one, but not the hand with the
        // lantern.
        Shoulders(picture);
        Add(picture, Right, canvas =>
        {
            canvas.At(588, 616, 0, 1.35f, Props.Lantern);
            Hold(canvas, 592, 512, 96, 84, isLeft: false);
        });
    }

    protected override void Over(LayeredPicture picture) => picture.Canvas.Glow(588, 616, 240, Palette.Flame, 0.4f);
}
