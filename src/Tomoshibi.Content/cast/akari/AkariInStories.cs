/*
 * Paints 灯 holding up her lantern, with the right arm in three pieces, so that the cape can come
 * between sleeve and forearm.
 */
namespace Tomoshibi.Content.Art;

/// <summary>灯 holds up her lantern.</summary>
sealed class AkariInStories() : AkariPortrait(new(new(342, 584), new(236, 748), new(376, 862)), new(new(610, 590), new(726, 712), new(634, 560)))
{
    protected override void Before(LayeredPicture picture)
    {
        Add(picture, Left, canvas => Rest(canvas, Left, -14, 0.14f, hasThumb: false));
        AddSleeve(picture, Right);
        Shoulders(picture);
        AddForearm(picture, Right);
        AddHand(picture, Right, canvas =>
        {
            // Before the hand, which then closes over the handle. The glow in Over has the same
            // middle, 588 and 616, and must move along with the lantern.
            canvas.At(588, 616, 0, 1.35f, Props.Lantern);
            Hold(canvas, 592, 512, 96, 84, isLeft: false);
        });
    }

    // Her lantern shines up to her chin.
    protected override void Over(LayeredPicture picture) => picture.Canvas.Glow(588, 616, 240, Palette.Flame, 0.4f);
}
