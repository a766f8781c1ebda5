/*
 * Adds no staff, since both hands rest on her; the left is added after the right, and the strands
 * follow both.
 */
namespace Tomoshibi.Content.Art;

/// <summary>澪 has laid both hands on her heart.</summary>
sealed class MioLow() : MioPortrait(new(new(334, 588), new(256, 784), new(384, 710)), new(new(604, 590), new(680, 790), new(522, 724)))
{
    protected override void Before(LayeredPicture picture)
    {
        Add(picture, Right, canvas => Rest(canvas, Right));
        Add(picture, Left, canvas => Rest(canvas, Left));
        Strands(picture);
    }
}
