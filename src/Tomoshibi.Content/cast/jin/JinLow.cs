using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>迅 pulls at his scarf, as if it were the wind.</summary>
sealed class JinLow() : PersonPortrait(Cast.Jin, new(0xff, 0xb0, 0x70),
    new(446, 303, -3, 0.92f, 1.05f), new(462, 480, 2, 1.08f),
    new(new(316, 574), new(254, 752), new(396, 596)), new(new(642, 574), new(706, 786), new(690, 980)))
{
    public override Face Face { get; } = new(Mouth.Calm, 0.7f, 0.2f);

    protected override void Behind(LayeredPicture picture) => picture.Add(canvas => canvas.At(718, 685, 6.3f, 0.83f, spear => Weapons.Spear(spear, Cast.Jin.InBattle.Light)), 0.8f);

    protected override void Before(LayeredPicture picture)
    {
        Tone glove = Looks.Cloth.Lighter(0.1f);
        Add(picture, Right, canvas => Rest(canvas, Right, 0, 0.3f, 1, hasThumb: false, glove));
        AddSleeve(picture, Left);
        Shoulders(picture);
        AddHand(picture, Left, canvas => canvas.At(422, 554, 30, 1, hand =>
        {
            hand.Scale(-1, 1);
            Hands.Fist(hand, glove, 92);
        }));
    }
}
