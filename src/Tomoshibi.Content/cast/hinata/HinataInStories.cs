using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>ひなた holds her fan before her with both hands. A hammer isn't brought to a talk.</summary>
sealed class HinataInStories() : PersonPortrait(Cast.Hinata, new(0xff, 0xdc, 0x90),
    new(440, 338, 2, 0.95f, 0.98f), new(454, 520, 3, 1),
    new(new(338, 596), new(258, 772), new(384, 730)), new(new(598, 596), new(672, 776), new(524, 738)))
{
    public override Face Face { get; } = new(Mouth.Smile, 0.96f, -0.1f);

    protected override void Before(LayeredPicture picture)
    {
        AddSleeve(picture, Left);
        AddSleeve(picture, Right);
        Shoulders(picture);
        Strands(picture, "108 50 178 330 -44 54 -70 / 98 60 130 290 -30 46 -50 / -94 60 -134 270 30 40 52");
        AddHand(picture, Right, canvas => Rest(canvas, Right, 6, 0.2f));
        AddHand(picture, Left, canvas => Hold(canvas, 420, 712, 26, 80, isLeft: true, Props.Fan, heldSize: 0.72f));
    }
}
