using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>灯 throws up her lantern, and the other hand as well.</summary>
sealed class AkariLively() : AkariInCompany(new(new(342, 584), new(206, 668), new(164, 540)), new(new(610, 590), new(704, 642), new(722, 474)))
{
    protected override void Before(LayeredPicture picture)
    {
        Add(picture, Left, canvas => canvas.At(152, 502, -16, 0.9f, hand => Hands.Open(hand, Skin)));
        Add(picture, Right, canvas =>
        {
            canvas.At(750, 522, -6, 1.35f, Props.Lantern);
            Hold(canvas, 736, 428, -66, 84, isLeft: false);
        });
        Shoulders(picture);
    }

    protected override void Over(LayeredPicture picture) => picture.Canvas.Glow(750, 522, 140, Palette.Flame, 0.4f);
}
