using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>拳 lays his palms together, as he does before each bell that he has cracked.</summary>
sealed class KenLow() : KenInCompany(new(new(338, 604), new(240, 774), new(404, 708)), new(new(606, 604), new(702, 780), new(480, 712)))
{
    protected override void Before(LayeredPicture picture)
    {
        base.Before(picture);
        AddBandaged(picture, Left, canvas => Lay(canvas, 424, -82));
        AddBandaged(picture, Right, canvas => Lay(canvas, 446, -92));
    }

    void Lay(SKCanvas canvas, float x, float turn) => canvas.At(x, 706, turn, 1.1f, hand => RestingHand.Paint(hand, Skin, 0, hasThumb: false));
}
