using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>迅 keeps one arm folded. The other hand says that it is enough.</summary>
sealed class JinLively() : PersonPortrait(Cast.Jin, new(0xff, 0xb0, 0x70),
    new(446, 303, -3, 0.92f, 1.05f), new(462, 480, 2, 1.08f),
    new(new(316, 574), new(222, 744), new(160, 656)), new(new(642, 574), new(700, 796), new(390, 782)))
{
    public override Face Face { get; } = new(Mouth.Calm, 0.8f, 0.35f);

    protected override void Behind(LayeredPicture picture) => picture.Add(canvas => canvas.At(718, 685, 6.3f, 0.83f, spear => Weapons.Spear(spear, Cast.Jin.InBattle.Light)), 0.8f);

    protected override void Before(LayeredPicture picture)
    {
        Tone glove = Looks.Cloth.Lighter(0.1f);
        Add(picture, Right, canvas => Rest(canvas, Right, 0, 0.2f, 1, glove: glove));
        Add(picture, Left, canvas => canvas.At(144, 616, -18, 1.14f, hand => Hands.Open(hand, glove)));
        Shoulders(picture);
    }
}
