/*
 * Paints the angry Jin: the folded right arm goes in first, then the left fist, and the shoulders
 * last, over both.
 */
namespace Tomoshibi.Content.Art;

/// <summary>迅 keeps one arm folded. The other hand is a fist.</summary>
sealed class JinAngry() : JinPortrait(new(new(316, 574), new(222, 744), new(172, 640)), new(new(642, 574), new(700, 796), new(390, 782)))
{
    public override Face Face { get; } = new(Mouth.Calm, 0.8f, 0.35f);

    protected override void Before(LayeredPicture picture)
    {
        Add(picture, Right, canvas => Rest(canvas, Right, 0, 0.2f, 1, glove: Glove));
        Add(picture, Left, canvas => canvas.At(158, 592, -12, 1, hand =>
        {
            // The origin is already at the hand, so this flips the fist in place.
            hand.Scale(-1, 1);
            Hands.Fist(hand, Glove, 104);
        }));
        Shoulders(picture);
    }
}
