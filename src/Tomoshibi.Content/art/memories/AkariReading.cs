/*
 * Draws a reading figure by handing PersonPortrait its colours, points and face, and by adding
 * both hands and the shoulders in Before.
 */
namespace Tomoshibi.Content.Art;

/// <summary>灯 holds her lantern over something that can't be read.</summary>
sealed class AkariReading() : PersonPortrait(Cast.Akari, new(0xff, 0xc2, 0x7a),
    new(438, 318, -10, 0.95f), new(455, 505, -3, 1.04f),
    new(new(342, 584), new(276, 474), new(212, 352)), new(new(610, 590), new(722, 748), new(620, 846)))
{
    public override Face Face { get; } = new(Mouth.Shy, 1.05f, -0.5f) { Gaze = (7, 9), Up = 6 };

    protected override void Before(LayeredPicture picture)
    {
        Add(picture, Right, canvas => Rest(canvas, Right, 0, 0.3f, hasThumb: false));
        Add(picture, Left, canvas =>
        {
            // The lantern comes first, so that the hand in the next call lies over it.
            canvas.At(166, 396, 6, 1.5f, Props.Lantern);
            Hold(canvas, 184, 310, 66, 84, isLeft: true);
        });
        Shoulders(picture);
    }
}
