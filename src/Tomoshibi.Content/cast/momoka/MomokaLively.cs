using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>ももか has both paws up.</summary>
sealed class MomokaLively() : PersonAtRest(Cast.Momoka, new(0xff, 0xdc, 0xa8),
    new(440, 344, -8, 0.98f, 0.95f), new(458, 532, -4, 0.98f),
    new(new(346, 604), new(204, 668), new(196, 540)), new(new(598, 604), new(744, 660), new(764, 530)))
{
    public override Face Face { get; } = new(Mouth.Grin);

    protected override void Before(LayeredPicture picture)
    {
        Add(picture, Left, canvas => canvas.At(192, 492, -10, 0.94f, paw => RestingHand.Paw(paw, Skin)));
        Add(picture, Right, canvas => canvas.At(768, 482, 14, 0.94f, paw =>
        {
            paw.Scale(-1, 1);
            RestingHand.Paw(paw, Skin);
        }));
        Shoulders(picture);
        picture.Add(canvas => InBody(canvas, Props.Bell), 0.5f);
    }
}
