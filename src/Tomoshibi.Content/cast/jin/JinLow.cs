/*
 * Layers the arms around the shoulders: the right hand and the left sleeve are added before them,
 * the left fist after, so that it ends up in front.
 */
namespace Tomoshibi.Content.Art;

/// <summary>迅 pulls at his scarf, as if it were the wind.</summary>
sealed class JinLow() : JinPortrait(new(new(316, 574), new(254, 752), new(396, 596)), new(new(642, 574), new(706, 786), new(690, 980)))
{
    public override Face Face { get; } = new(Mouth.Calm, 0.7f, 0.2f);

    protected override void Before(LayeredPicture picture)
    {
        Add(picture, Right, canvas => Rest(canvas, Right, 0, 0.3f, 1, hasThumb: false, Glove));
        AddSleeve(picture, Left);
        Shoulders(picture);
        AddHand(picture, Left, canvas => canvas.At(422, 554, 30, 1, hand =>
        {
            // Mirrors the fist left to right about the point where At has set it.
            hand.Scale(-1, 1);
            Hands.Fist(hand, Glove, 92);
        }));
    }
}
