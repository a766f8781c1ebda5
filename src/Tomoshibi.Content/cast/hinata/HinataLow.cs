using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>ひなた has laid both hands on her heart.</summary>
sealed class HinataLow() : PersonPortrait(Cast.Hinata, new(0xff, 0xdc, 0x90),
    new(440, 338, 2, 0.95f, 0.98f), new(454, 520, 3, 1),
    new(new(338, 596), new(268, 762), new(396, 676)), new(new(598, 596), new(660, 764), new(506, 680)))
{
    public override Face Face { get; } = new(Mouth.Sad, 0.8f, -0.6f);

    protected override void Before(LayeredPicture picture)
    {
        AddSleeve(picture, Left);
        AddSleeve(picture, Right);
        Shoulders(picture);
        Strands(picture, "108 50 178 330 -44 54 -70 / 98 60 130 290 -30 46 -50 / -94 60 -134 270 30 40 52");
        AddHand(picture, Left, canvas => Rest(canvas, Left, -16, 0.2f));
        AddHand(picture, Right, canvas => Rest(canvas, Right, 10, 0.3f));
    }
}
