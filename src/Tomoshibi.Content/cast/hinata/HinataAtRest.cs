using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>ひなた has opened her fan and laid a hand on her heart; the hammer is behind her.</summary>
sealed class HinataAtRest() : PersonPortrait(Cast.Hinata, new(0xff, 0xdc, 0x90),
    new(440, 338, 2, 0.95f, 0.98f), new(454, 520, 3, 1),
    new(new(338, 596), new(250, 776), new(254, 706)), new(new(598, 596), new(674, 778), new(526, 708)))
{
    public override Face Face { get; } = new(Mouth.Smile, 0.96f, -0.1f);

    protected override void Behind(LayeredPicture picture) => picture.Add(canvas => canvas.At(638, 684, 20, 0.68f, hammer => Weapons.Hammer(hammer, Light)), 0.8f);

    protected override void Before(LayeredPicture picture)
    {
        Add(picture, Right, canvas => Rest(canvas, Right, 0, 0.1f));
        Add(picture, Left, canvas => Hold(canvas, 250, 664, 20, 84, isLeft: true, Props.Fan, heldSize: 0.76f));
        Shoulders(picture);
        Strands(picture, "108 50 178 330 -44 54 -70 / 98 60 130 290 -30 46 -50 / -94 60 -134 270 30 40 52");
    }
}
