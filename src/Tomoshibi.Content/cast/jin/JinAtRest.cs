using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>迅 has crossed his arms; the spear leans behind his shoulder.</summary>
sealed class JinAtRest() : PersonPortrait(Cast.Jin, new(0xff, 0xb0, 0x70),
    new(446, 303, -3, 0.92f, 1.05f), new(462, 480, 2, 1.08f),
    new(new(316, 574), new(262, 790), new(560, 738)), new(new(642, 574), new(700, 796), new(350, 800)))
{
    public override Face Face { get; } = new(Mouth.Calm, 0.74f, 0.35f);

    protected override void Behind(LayeredPicture picture) => picture.Add(canvas => canvas.At(718, 685, 6.3f, 0.83f, spear => Weapons.Spear(spear, Cast.Jin.InBattle.Light)), 0.8f);

    protected override void Before(LayeredPicture picture)
    {
        Add(picture, Right, _ => { });
        Add(picture, Left, canvas => Rest(canvas, Left, 0, 0.2f, 1, glove: Looks.Cloth.Lighter(0.1f)));
        Shoulders(picture);
    }
}
