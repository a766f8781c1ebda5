using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>ひなた lifts her fan, and the other hand with it: all the palace shall see.</summary>
sealed class HinataLively() : PersonPortrait(Cast.Hinata, new(0xff, 0xdc, 0x90),
    new(440, 338, 2, 0.95f, 0.98f), new(454, 520, 3, 1),
    new(new(338, 596), new(234, 716), new(228, 586)), new(new(598, 596), new(706, 706), new(740, 578)))
{
    public override Face Face { get; } = new(Mouth.Joy, 0.96f, -0.1f);

    protected override void Before(LayeredPicture picture)
    {
        Add(picture, Right, canvas => canvas.At(748, 544, 12, 0.8f, hand =>
        {
            hand.Scale(-1, 1);
            Hands.Open(hand, Skin);
        }));
        Add(picture, Left, canvas => Hold(canvas, 222, 548, 22, 84, isLeft: true, Props.Fan, heldSize: 0.76f));
        Shoulders(picture);
        Strands(picture, "108 50 178 330 -44 54 -70 / 98 60 130 290 -30 46 -50 / -94 60 -134 270 30 40 52");
    }
}
