using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>ももか has one hand raised as a cat's paw, the other on her hip, and her tail up.</summary>
sealed class MomokaAtRest() : PersonAtRest(Cast.Momoka, new(0xff, 0xdc, 0xa8),
    new(440, 344, -8, 0.98f, 0.95f), new(458, 532, -4, 0.98f),
    new(new(346, 604), new(250, 772), new(236, 668)), new(new(598, 604), new(714, 752), new(630, 838)))
{
    public override Face Face { get; } = new(Mouth.Grin);

    protected override void Behind(LayeredPicture picture) => picture.Add(canvas =>
    {
        using var tail = Ribbon.Along("M620 1000 C800 1010 700 850 768 690", t => 30 - 6 * t);
        using var end = Brush.Circle(768, 690, 12);
        using var whole = tail.Op(end, SKPathOp.Union);
        canvas.Form(whole, Looks.Hair, 10);
    });

    protected override void Before(LayeredPicture picture)
    {
        Add(picture, Left, canvas => canvas.At(230, 620, -6, 0.94f, paw => RestingHand.Paw(paw, Skin)));
        Add(picture, Right, canvas => Rest(canvas, Right, 22, 0.14f, hasThumb: false));
        Shoulders(picture);
        picture.Add(canvas => InBody(canvas, Props.Bell), 0.5f);
    }
}
