/*
 * Paints Hinata's sad portrait, with a face of its own in place of the smile that HinataPortrait
 * gives.
 */
namespace Tomoshibi.Content.Art;

/// <summary>ひなた has laid both hands on her heart.</summary>
sealed class HinataLow() : HinataPortrait(new(new(338, 596), new(268, 762), new(396, 676)), new(new(598, 596), new(660, 764), new(506, 680)))
{
    public override Face Face { get; } = new(Mouth.Sad, 0.8f, -0.6f);

    protected override void Before(LayeredPicture picture)
    {
        AddSleeve(picture, Left);
        AddSleeve(picture, Right);
        Shoulders(picture);
        Strands(picture);
        // The hands wait until shoulders and hair are done, so that they lie on top; the right one
        // covers the left.
        AddHand(picture, Left, canvas => Rest(canvas, Left, -16, 0.2f));
        AddHand(picture, Right, canvas => Rest(canvas, Right, 10, 0.3f));
    }
}
