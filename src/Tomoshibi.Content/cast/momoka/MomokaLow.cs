using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>ももか holds on to her own tail.</summary>
sealed class MomokaLow() : PersonAtRest(Cast.Momoka, new(0xff, 0xdc, 0xa8),
    new(440, 344, -8, 0.98f, 0.95f), new(458, 532, -4, 0.98f),
    new(new(346, 604), new(256, 766), new(380, 672)), new(new(598, 604), new(694, 782), new(560, 722)))
{
    public override Face Face { get; } = new(Mouth.Grin);

    protected override void Before(LayeredPicture picture)
    {
        AddSleeve(picture, Right);
        AddSleeve(picture, Left);
        Shoulders(picture);
        picture.Add(canvas => InBody(canvas, Props.Bell), 0.5f);
        picture.Add(canvas =>
        {
            using var tail = Ribbon.Along("M660 1010 C560 800 480 540 312 640", t => 38 - 8 * t);
            using var end = Brush.Circle(312, 640, 15);
            using var whole = tail.Op(end, SKPathOp.Union);
            canvas.Form(whole, Looks.Hair, 10);
        });
        AddHand(picture, Right, canvas => Hold(canvas, 514, 706, -25, 80, isLeft: false));
        AddHand(picture, Left, canvas => Hold(canvas, 420, 628, -62, 80, isLeft: true));
    }
}
