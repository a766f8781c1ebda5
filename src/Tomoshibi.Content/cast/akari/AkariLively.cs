/*
 * Paints 灯 with both hands thrown up, each arm whole and under the cape's edge.
 */
namespace Tomoshibi.Content.Art;

/// <summary>灯 throws up her lantern, and the other hand as well.</summary>
sealed class AkariLively() : AkariPortrait(new(new(342, 584), new(212, 700), new(238, 568)), new(new(610, 590), new(670, 690), new(728, 558)))
{
    protected override void Before(LayeredPicture picture)
    {
        Add(picture, Left, canvas => Open(canvas, 238, 530, -4, 0.9f, isLeft: true));
        Add(picture, Right, canvas =>
        {
            // The lantern hangs 104 below the hand, at 616 against 512. If one is moved, the other
            // has to follow, and the glow in Over as well.
            canvas.At(768, 616, 0, 1.35f, Props.Lantern);
            Hold(canvas, 760, 512, -96, 84, isLeft: true);
        });
        Shoulders(picture);
    }

    protected override void Over(LayeredPicture picture) => picture.Canvas.Glow(768, 616, 130, Palette.Flame, 0.4f);
}
